#pragma once

#include "net/digest.h"
#include "platform/json.h"

#include <functional>
#include <string>
#include <utility>
#include <vector>

// Tools for services that want their requests written or signed in another way.

class RFC3986Encoder {
public:
    // Writes every other character than letters, digits and "-._~" as "%" and its UTF-16 number in
    // upper-case hexadecimal digits, two or more.
    static std::string Encode(const std::string& input);
    // The same by bytes, in lower-case digits.
    static std::string UrlEncode(const std::string& strSrc);
};

class Encryption {
public:
    static std::string Sha1(const std::string& str) { return ::Sha1(str); }
    // Signs the values of a JSON document: answers the time in seconds since 1970 and the
    // signature.
    static std::pair<std::string, std::string> getEncryptionResults(const std::string& data);
    static std::string Sign(const std::string& data, const std::string& timestamp,
                            const std::string& salt);
};

class ReactiveHttpHelper {
public:
    using OnText = std::function<void(const std::string& text)>;
    using HeaderMap = std::vector<std::pair<std::string, std::string>>;

    static const HeaderMap& Headers();  // for JSON

    template <class T>
    static std::string ObjToJson(const T& record) {
        return ToJson(record);
    }
    template <class T>
    static T JsonToObj(const std::string& json) {
        T record;
        FromJson(json, record);
        return record;
    }

    static void Post(const std::string& url, std::string data, OnText onSuceess, OnText onFail,
                     const HeaderMap& headers);
    static void Get(const std::string& url, OnText onSuceess, OnText onFail);
};
