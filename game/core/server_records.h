#pragma once

#include "platform/fields.h"

#include <cstdint>
#include <string>

// Records of the game server's answers that the save and the hub keep.

namespace Game::ServerMessage {

// A red packet that lies in the scene.
struct RedPackage {
    std::int64_t id = 0;
    bool big = false;
    int diamond = 0;
    FIELDS(id, big, diamond)
};

// An offer to cash out.
struct CashOutCell {
    int id = 0;  // row of the cash-out table
    int currNum = 0;
    int needNum = 0;
    int diamond = 0;   // what it costs
    int leftTime = 0;  // 0: not now; -1: a fixed hint stands there instead of the time
    int leftType = 0;
    FIELDS(id, currNum, needNum, diamond, leftTime, leftType)
};

}

namespace Game::GlobalData {

// The player's profile at WeChat.
struct BathWechatInfo {
    bool result = false;  // false: the authorisation has expired
    std::string nickName;
    std::string headImgUrl;
    FIELDS(result, nickName, headImgUrl)
};

// The player at the publisher.
struct PallwickInfo {
    std::string wcOpenid;
    std::string user_id;
    int server_version = 0;
    FIELDS(wcOpenid, user_id, server_version)
};

}
