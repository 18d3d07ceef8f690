#pragma once

#include "framework/ring.h"

#include <cstdint>
#include <functional>
#include <string>
#include <type_traits>

namespace Game::ServerMessage {
struct S2C_ADRewardFinish;
struct S2C_ADRewardStart;
struct S2C_PickRedPackage;
struct S2C_TransTodayDiamond;
}

namespace Game::GlobalData {

// The requests to the game server, one after the other: the next one leaves when the last was
// answered, or after five seconds without an answer. Whoever handles an answer or a failure sets
// isFree first, and so does a builder that sends nothing after all.
class ModelServer {
public:
    // What a request is about.
    struct ParamInt {
        int val = 0;
    };
    struct ParamInt2 {
        int val1 = 0;
        int val2 = 0;
    };
    struct ParamString {
        std::string val;
    };
    struct ParamADStart {
        int adID = 0;
        std::function<void(int sendId, const ServerMessage::S2C_ADRewardStart&)> cbSuccess;
        std::function<void()> cbFailure = nullptr;
    };
    struct ParamADFinish {
        int adID = 0;
        std::function<void(int sendId, const ServerMessage::S2C_ADRewardFinish&)> cbSuccess;
        std::string extra;
        std::function<void()> cbFailure = nullptr;
    };
    struct ParamPickRedPackage {
        std::int64_t id = 0;
        bool pick = false;
        std::function<void(int sendId, const ServerMessage::S2C_PickRedPackage&)> cb;
    };
    struct ParamTransTodayDiamond {
        int transType = 0;
        std::function<void(int sendId, const ServerMessage::S2C_TransTodayDiamond&)> cbSuccess;
    };

    bool isFree = true;

    void Init() {}
    void Release() {}  // requests outlive the scene

    // Queues a request: its builder makes and posts the record once it is its turn.
    template <class Param>
    void PushSend(std::type_identity_t<std::function<void(const Param&)>> action, Param param) {
        sendQueue.Push([action = std::move(action), param = std::move(param)] { action(param); });
    }
    // Lets the next request go if it may; once a frame.
    void Send();
    // Keeps the others waiting for a request that goes on.
    void Hold();
    bool IsDone() const { return isFree && sendQueue.Empty(); }

private:
    bool isNeedWait() const;

    Tessel::Ring<std::function<void()>> sendQueue;
    double lastSend = 0;  // real seconds
};

}
