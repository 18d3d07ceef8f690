/*
 * Collects the parameters of a report and computes the signature over them. AddBaseParam clears
 * paramDict and adds the four values common to the reports, AddParam adds the rest, and Signature
 * or SignatureEx then joins them by name, appends the keys and hashes the text. The order matters:
 * what is added after signing is not covered.
 */
#include "net/pw_base_msg.h"

#include "framework/math_f.h"
#include "net/digest.h"
#include "net/pallwick_manager.h"
#include "platform/device.h"
#include "platform/log.h"
#include "platform/text.h"

#include <algorithm>

namespace Pallwick {

namespace {

// A value as web forms write it: a space becomes "+", other characters their bytes.
std::string FormEncode(const std::string& value) {
    // Letters, digits and these signs stay as they are. "a b/c" becomes "a+b%2fc".
    constexpr std::string_view plain =
        "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_.!*()";
    std::string text;
    for (char c : value) {
        if (c == ' ') {
            text += '+';
        } else if (plain.find(c) != std::string_view::npos) {
            text += c;
        } else {
            text += '%';
            // Without the cast, a char above 127 could be negative and would index before the
            // digits. The UTF-8 bytes of "é" give "%c3%a9".
            text += "0123456789abcdef"[static_cast<unsigned char>(c) >> 4];
            text += "0123456789abcdef"[c & 15];
        }
    }
    return text;
}

std::string Lower(std::string text) {
    // Changes ASCII letters only, whatever the locale is.
    for (char& c : text)
        if (c >= 'A' && c <= 'Z') c = char(c - 'A' + 'a');
    return text;
}

std::string Upper(std::string text) {
    for (char& c : text)
        if (c >= 'a' && c <= 'z') c = char(c - 'a' + 'A');
    return text;
}

std::string Names(const std::map<std::string, std::string>& params) {
    std::string names;
    // Leaves the values out, so that the log shows the order of the parameters but not their
    // contents.
    for (const auto& [name, value] : params) names += name + "&";
    return names;
}

}

void PW_BaseMsg::AddBaseParam() {
    AddBaseParam(Device::UniqueID(), Tessel::Math_F::GetTimeStampS(),
                 Tessel::Math_F::GetRandomStr(false, 6, 16));
}

void PW_BaseMsg::AddBaseParamTest() {
    // Fixed values instead of device, time and random text, so that the same parameters and keys
    // give the same signature on each run.
    AddBaseParam("0123456789abcdef0123456789abcdef", "1631775736", "abc123def");
}

void PW_BaseMsg::AddBaseParam(std::string device, std::string time, std::string random) {
    paramDict.clear();
    AddParam("af_id", af_id = std::move(device));
    AddParam("bundle_id", bundle_id = "com.quorrelbay.cn");
    AddParam("timestamp", timestamp = std::move(time));
    AddParam("nonce", nonce = std::move(random));
}

void PW_BaseMsg::AddParam(const std::string& name, const std::string& val) {
    // emplace keeps an existing entry and reports false, so a repeated name fails instead of
    // replacing a value unnoticed.
    if (!paramDict.emplace(name, val).second) Fail("parameter {0} is added twice", name);
}

const std::string& PW_BaseMsg::Signature() {
    // Only the record's member is set. app_key stays out of paramDict, because the static Sign
    // appends it after the sorted parameters.
    app_key = PallwickManager::Get().app_key;
    return Sign(false);
}

const std::string& PW_BaseMsg::SignatureEx() { return Sign(true); }

const std::string& PW_BaseMsg::Sign(bool isGameServer) {
    const PallwickManager& manager = PallwickManager::Get();
    Log::Info(Format("KDV sortParam before appkey [{0}]", Names(paramDict)));
    Log::Info(Format("KDV sortParam after appkey [{0}app_key]", Names(paramDict)));
    signature = Sign(paramDict, isGameServer, manager.app_key, manager.secret_key);
    // Two hex digits make one byte, so 32 digits are logged as 16 and 32.
    Log::Info(Format("KDV signature [{0}], {1}, {2}", signature, int(signature.size() / 2),
                     int(signature.size())));
    return signature;
}

std::string PW_BaseMsg::Sign(const std::map<std::string, std::string>& params, bool isGameServer,
                             const std::string& app_key, const std::string& secret_key) {
    std::string text;
    for (const auto& [name, value] : params) {
        text += name;
        // An empty value is written as a bare name unless the game server is meant, which gets
        // "name=". With a = "X y", b empty, app_key "K" and secret_key "S", the text is
        // "a=X+y&b&app_key=KS", or "a=X+y&b=&app_key=KS" for the game server.
        if (isGameServer || !value.empty()) text += "=" + FormEncode(value);
        text += "&";
    }
    // The secret key follows directly, without a separator and unencoded. Then the whole text is
    // lowered before hashing, keys included, and the digest is raised to capitals.
    text += "app_key=" + FormEncode(app_key) + secret_key;
    return Upper(Md5(Lower(std::move(text))));
}

}
