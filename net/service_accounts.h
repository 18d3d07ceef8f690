#pragma once

#include "platform/fields.h"

#include <string>

// The program's accounts at the services around the game. They stand as JSON in the settings store
// under "ServiceAccounts"; what is missing there keeps the values here, which the local server and
// the stand-ins take.
struct ServiceAccounts {
    std::string pallwickUrl = serverAddress;
    std::string pallwickAppKey = "local";
    std::string pallwickSecretKey = "local";
    std::string toponAppID = "a0000000000000";
    std::string toponAppKey = "00000000000000000000000000000000";
    std::string toponPlacementID = "b0000000000000";
    std::string encryptionSalt = "00000000000000000000000000000000";
    std::string httpTestUrl = serverAddress;
    FIELDS(pallwickUrl, pallwickAppKey, pallwickSecretKey, toponAppID, toponAppKey,
           toponPlacementID, encryptionSalt, httpTestUrl)

    static ServiceAccounts Load();

    // Sends everything that is meant for the game server, and for the publisher unless it has an
    // address of its own, to this address; before the first scene is made.
    static void ConnectTo(const std::string& address);

private:
    static inline std::string serverAddress = "http://127.0.0.1:8086";
};
