/*
 * Holds two ways of percent-encoding, a signature over JSON values, and thin wrappers for HTTP
 * requests. Encoding and signing share Units, because both depend on how a text reads in UTF-16
 * and not on its bytes.
 */
#include "net/encoders.h"

#include "framework/math_f.h"
#include "net/digest.h"
#include "net/service_accounts.h"
#include "platform/http.h"

#include <algorithm>
#include <cstdio>
#include <filesystem>
#include <nlohmann/json.hpp>

namespace {

// The range check comes first because isalnum is undefined for values beyond an unsigned char.
bool IsPlain(unsigned unit) {
    return unit < 128 &&
           (std::isalnum(int(unit)) || unit == '-' || unit == '.' || unit == '_' || unit == '~');
}

// Paths know how texts read in UTF-16. Of a text that is no UTF-8 each byte counts as a unit.
std::u16string Units(const std::string& text) {
    try {
        return std::filesystem::path(text).u16string();
    } catch (const std::exception&) {
        std::u16string units;
        for (unsigned char byte : text) units += byte;
        return units;
    }
}

// The type of the text decides the unit: "é" becomes "%E9" from UTF-16 with the upper-case format,
// but "%c3%a9" from UTF-8 bytes with the lower-case one.
template <class Text>
std::string Escape(const Text& text, const char* format) {
    std::string escaped;
    for (auto c : text) {
        // Without the unsigned step a negative char would be sign-extended, and 0xC3 would print
        // as ffffffc3.
        const unsigned unit = std::make_unsigned_t<decltype(c)>(c);
        char digits[8];
        std::snprintf(digits, sizeof digits, format, unit);
        escaped += IsPlain(unit) ? std::string(1, char(unit)) : digits;
    }
    return escaped;
}

}

std::string RFC3986Encoder::Encode(const std::string& input) {
    return Escape(Units(input), "%%%02X");
}

std::string RFC3986Encoder::UrlEncode(const std::string& strSrc) {
    return Escape(strSrc, "%%%02x");
}

std::pair<std::string, std::string> Encryption::getEncryptionResults(const std::string& data) {
    const std::string timestamp = Tessel::Math_F::GetTimeStampS();
    return {timestamp, Sign(data, timestamp, ServiceAccounts::Load().encryptionSalt)};
}

// Keys do not enter the signature, nulls are left out, and nested values go in as JSON text. For
// {"b":"x","a":true,"c":null} with salt "s" and timestamp "5", the sorted texts join to "5Truesx",
// which is hashed.
std::string Encryption::Sign(const std::string& data, const std::string& timestamp,
                             const std::string& salt) {
    CheckJsonSize(data);
    std::vector<std::string> texts;
    for (const auto& value : nlohmann::ordered_json::parse(data)) {
        if (value.is_string())
            texts.push_back(value);
        else if (value.is_boolean())
            texts.push_back(value ? "True" : "False");
        else if (!value.is_null())
            texts.push_back(value.dump());
    }
    texts.push_back(salt);
    texts.push_back(timestamp);
    // Sorting by UTF-16 units differs from sorting by bytes for characters beyond U+FFFF, whose
    // surrogates come before U+E000. Another order gives another signature.
    std::ranges::sort(texts, {}, &Units);
    std::string joined;
    for (const std::string& text : texts) joined += text;
    return Sha1(joined);
}

const ReactiveHttpHelper::HeaderMap& ReactiveHttpHelper::Headers() {
    // Never deleted, so the reference stays valid even while other statics are destroyed at exit.
    static const auto& headers = *new HeaderMap{{"Content-Type", "application/json"}};
    return headers;
}

// At most one callback runs, with the body if the error text is empty and with the error
// otherwise; an empty callback is skipped.
static void Send(HttpRequest request, ReactiveHttpHelper::OnText onSuceess,
                 ReactiveHttpHelper::OnText onFail) {
    Http::Send(std::move(request), [=](const HttpAnswer& answer) {
        const bool isAnswered = answer.error.empty();
        if (const auto& callback = isAnswered ? onSuceess : onFail)
            callback(isAnswered ? answer.body : answer.error);
    });
}

void ReactiveHttpHelper::Post(const std::string& url, std::string data, OnText onSuceess,
                              OnText onFail, const HeaderMap& headers) {
    Send({.url = url, .body = std::move(data), .headers = headers}, std::move(onSuceess),
         std::move(onFail));
}

void ReactiveHttpHelper::Get(const std::string& url, OnText onSuceess, OnText onFail) {
    Send({.url = url, .body = "", .headers = {}, .post = false}, std::move(onSuceess),
         std::move(onFail));
}
