/*
 * Lets a message class state its fields once, as a tuple of references through which they are both
 * filled and described. Send passes its values to the pool, Init assigns them through the tuple,
 * and ToString reads the tuple back for the log text.
 */
#pragma once

#include "framework/messages.h"
#include "game/core/game_message_define.h"
#include "platform/big_int.h"
#include "platform/fields.h"
#include "platform/text.h"
#include "platform/vector.h"

#include <tuple>
#include <typeinfo>

namespace Game::MessageCenter {

std::string DescribeMessage(const std::type_info& type, std::string_view names,
                            const std::vector<std::string>& values);

// The order of the tests matters: pointers must be caught before the general formatting, so that
// they give only "set" or "none". What fits no other case must have a size, so a vector of three
// IDs gives "3".
template <class T>
std::string PayloadText(const T& value) {
    if constexpr (std::is_same_v<T, BigInt>)
        return value.get_str();
    else if constexpr (std::is_same_v<T, Vector3>)
        return Format("{0},{1},{2}", value.x, value.y, value.z);
    else if constexpr (std::is_enum_v<T>)
        return std::to_string(int(value));
    else if constexpr (requires { *value; } || std::is_same_v<T, std::shared_ptr<void>>)
        return value ? "set" : "none";
    else if constexpr (std::is_constructible_v<FormatValue, const T&>)
        return FormatValue(value).text;
    else
        return std::to_string(value.size());
}

// Base of the game's messages. A message names its fields once, in order:
//
//     struct BathRedPackageClicked
//         : GameMessage<BathRedPackageClicked, GameMessageDefine::BathRedPackageClicked> {
//         std::int64_t id = 0;
//         PAYLOAD(id)
//     };
//
//     BathRedPackageClicked::Send(package.id);
//
// Send takes a value for each field, copies them and queues the message. A class without an ID of
// its own takes the ID first.
template <class T, int ownID = 0>
class GameMessage : public Tessel::MessageCenter::PooledMessage<T> {
public:
    GameMessage() { this->messageID = ownID; }

    template <class... Values>
    static T& Send(const Values&... values) {
        return GameMessage::SendPooled(values...);
    }

    template <class... Values>
    void Init(const Values&... values) {
        // With ownID 0 the first value is the message ID and the fields start at the second.
        if constexpr (ownID)
            Fill(values...);
        else
            InitWithID(values...);
    }

    std::string ToString() const override {
        // Payload is not const because it ties the fields for writing too; here they are only
        // read.
        return std::apply(
            [](const auto&... fields) {
                return DescribeMessage(typeid(T), T::payloadNames, {PayloadText(fields)...});
            },
            const_cast<T*>(static_cast<const T*>(this))->Payload());
    }

private:
    template <class... Values>
    void InitWithID(int messageID, const Values&... values) {
        this->messageID = messageID;
        Fill(values...);
    }
    template <class... Values>
    void Fill(const Values&... values) {
        // Assigning to a tuple of references writes into the fields themselves. The number of
        // values must match the number of fields, or this does not compile.
        static_cast<T*>(this)->Payload() = std::forward_as_tuple(values...);
    }
};

// The names are the argument list as text, such as "detailVal, deltaVal, channelID", and so stand
// in the same order as the tied fields.
#define PAYLOAD(...)                                 \
    auto Payload() { return std::tie(__VA_ARGS__); } \
    static constexpr std::string_view payloadNames = #__VA_ARGS__;

}
