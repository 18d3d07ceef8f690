#pragma once

#include "framework/message_manager.h"

#include <memory>

namespace Tessel {

namespace BehaviourFloat {
class BehaviourBase;
class FollowPath;
}

// IDs of the framework's own messages; those of the game begin at 10001.
struct TesselBuildinMessage {
    enum : int {
        None = 0,
        Arrived = 1,        // a path follower is at the end of its path
        WanderArrived = 2,  // a wanderer finished a pass
        ArrivedEx = 3,
        ArrivedRightAngle = 4,  // a vehicle is at the end of its path
        ArrivedSuperMarket = 5,
        CameraDebug = 6,
        ModifyMoveSpeed = 7  // everybody on foot reads its walking speed again
    };
};

namespace MessageCenter {

// Base of every message class. A class gives it an Init that sets ID and payload, and a Send:
//
//     struct MessageInt : PooledMessage<MessageInt> {
//         int val = 0;
//         void Init(int messageID, int val);
//         static MessageInt& Send(int messageID, int val) { return SendPooled(messageID, val); }
//     };
//
// A message comes out of the pool as it went in: Init sets all that a receiver reads. A class with
// an ID of its own sets it once, in its constructor.
template <class T>
class PooledMessage : public Message {
public:
    static ObjectPool<T>& pool() {
        static auto& pool = *new ObjectPool<T>;
        return pool;
    }
    void Release() override { pool().Delete(static_cast<T*>(this)); }
    void Discard() override { pool().Discard(static_cast<T*>(this)); }

protected:
    template <class... Payload>
    static T& SendPooled(Payload&&... payload) {
        T& message = *pool().New();
        message.Init(std::forward<Payload>(payload)...);
        MessageManager::GetInstance()->Send(message);
        return message;
    }
};

struct OnlyMessageID : PooledMessage<OnlyMessageID> {
    void Init(int messageID) { this->messageID = messageID; }
};

}

struct MessageInt : MessageCenter::PooledMessage<MessageInt> {
    int val = 0;

    static MessageInt& Send(int messageID, int val) { return SendPooled(messageID, val); }
    void Init(int messageID, int val);
    std::string ToString() const override;
};

struct MessageString : MessageCenter::PooledMessage<MessageString> {
    std::string str;

    static MessageString& Send(int messageID, const std::string& str) {
        return SendPooled(messageID, str);
    }
    void Init(int messageID, const std::string& str);
    std::string ToString() const override;
};

// A path follower is at the end of its path.
struct MessageArrived : MessageCenter::PooledMessage<MessageArrived> {
    std::shared_ptr<BehaviourFloat::FollowPath> followPath;

    MessageArrived() { messageID = TesselBuildinMessage::Arrived; }
    static MessageArrived& Send(std::shared_ptr<BehaviourFloat::FollowPath> followPath) {
        return SendPooled(std::move(followPath));
    }
    void Init(std::shared_ptr<BehaviourFloat::FollowPath> followPath);
    void OnDeathToPool() override { followPath = nullptr; }
    std::string ToString() const override;
};

// Another mover is at the end of its path.
struct MessageArrivedEx : MessageCenter::PooledMessage<MessageArrivedEx> {
    std::shared_ptr<BehaviourFloat::BehaviourBase> followPath;

    static MessageArrivedEx& Send(int messageID,
                                  std::shared_ptr<BehaviourFloat::BehaviourBase> followPath) {
        return SendPooled(messageID, std::move(followPath));
    }
    void Init(int messageID, std::shared_ptr<BehaviourFloat::BehaviourBase> followPath);
    void OnDeathToPool() override { followPath = nullptr; }
    std::string ToString() const override { return "MessageArrivedEx"; }
};

// A wanderer finished a pass.
struct WanderArrived : MessageCenter::PooledMessage<WanderArrived> {
    int entityID = 0;

    WanderArrived() { messageID = TesselBuildinMessage::WanderArrived; }
    static WanderArrived& Send(int entityID) { return SendPooled(entityID); }
    void Init(int entityID) { this->entityID = entityID; }
    std::string ToString() const override;
};

}
