/*
 * Defines the records that PallwickManager fills, signs and posts, and the shapes of answers. A
 * report adds its own members to those of PW_BaseMsg, and FIELDS_AFTER lists them for the JSON
 * text. A new member also needs an AddParam call under the same name in PallwickManager, or it
 * would be sent without being covered by the signature.
 */
#pragma once

#include "net/pw_base_msg.h"

// What the game tells the publisher, and the answers.
namespace Pallwick {

struct PW_Login : PW_BaseMsg {
    std::string idfa;
    std::string oaid;
    std::string user_id;
    int version = 0;
    FIELDS_AFTER(PW_BaseMsg, idfa, oaid, user_id, version)
};

struct PW_Device : PW_BaseMsg {
    std::string mac;
    std::string imei;
    std::string android_id;
    std::string user_id;
    std::string udid;
    std::string oaid;
    int version = 0;
    std::string media_source;
    std::string device_info;
    FIELDS_AFTER(PW_BaseMsg, mac, imei, android_id, user_id, udid, oaid, version, media_source,
                 device_info)
};

struct PW_ADWorth : PW_BaseMsg {
    // Filled from the argument that PallwickManager calls placementID.
    std::string network_id;
    std::string ad_source;
    int type = 0;
    double revenue = 0;
    std::string extra_id;
    FIELDS_AFTER(PW_BaseMsg, network_id, ad_source, type, revenue, extra_id)
};

struct PW_ADClick : PW_BaseMsg {
    std::string network_id;
    std::string ad_source;
    int type = 0;
    double revenue = 0;
    FIELDS_AFTER(PW_BaseMsg, network_id, ad_source, type, revenue)
};

struct PW_BindWechat : PW_BaseMsg {
    std::string open_id;
    std::string union_id;
    std::string email;
    std::string picture;
    std::string name;
    FIELDS_AFTER(PW_BaseMsg, open_id, union_id, email, picture, name)
};

// PallwickManager::Send expects this shape for each report, not just for a login.
struct PW_Login_S2C {
    std::string info;
    std::string status;
    FIELDS(info, status)
};

struct PW_ADWorth_S2C {
    float worth = 0;
    FIELDS(worth)
};

}
