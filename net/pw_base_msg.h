#pragma once

#include "platform/fields.h"

#include <map>
#include <string>

namespace Pallwick {

// What every signed request begins with. The signature is a digest over the parameters and the
// publisher's keys, so a value goes into the record's field and into the parameters:
//
//     record.AddBaseParam();
//     record.AddParam("user_id", record.user_id = userID);
//     record.Signature();
struct PW_BaseMsg {
    std::string af_id;      // names the device
    std::string bundle_id;  // names the program
    std::string timestamp;  // seconds since 1970
    std::string nonce;
    std::string app_key;
    std::string signature;
    FIELDS(af_id, bundle_id, timestamp, nonce, app_key, signature)

    // Begins the parameters anew.
    void AddBaseParam();
    void AddBaseParamTest();  // the same each time
    // A name can be added once.
    void AddParam(const std::string& name, const std::string& val);
    int NumField() const { return int(paramDict.size()) + 2; }  // with key and signature

    // Signs a request to the publisher.
    const std::string& Signature();
    // Signs a request to the game server: empty values look different in the signed text, and the
    // application key stays out of the record.
    const std::string& SignatureEx();

    // The signature of parameters. Letter case does not count in it.
    static std::string Sign(const std::map<std::string, std::string>& params, bool isGameServer,
                            const std::string& app_key, const std::string& secret_key);

private:
    void AddBaseParam(std::string device, std::string time, std::string random);
    const std::string& Sign(bool isGameServer);

    std::map<std::string, std::string> paramDict;
};

}
