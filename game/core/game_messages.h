#pragma once

#include "game/core/game_message.h"
#include "game/core/game_types.h"

class UIPage;
namespace Game {
class EntityBather;
}

// What travels with the messages of the bath centre and of the pages. The messages of the zoo
// stand in zoo_messages.h.
namespace Game::MessageCenter {

// How bathers ask for a place and hear of it: every reply reaches all who wait, and each takes only
// its own.
struct BathService : GameMessage<BathService> {
    int entityID = 0;
    int buildingID = 0;  // a service, the number of a counter, or -1 for bath house and pool
    TypeQueue typeQueue = TypeQueue::NA;
    int idx = 0;  // seat, queue place or pool slot; -1: none
    PAYLOAD(entityID, buildingID, typeQueue, idx)
};

// A bather and a list of buildings.
struct BathEntityAndIntList : GameMessage<BathEntityAndIntList> {
    int entityID = 0;
    std::vector<int> intList;
    PAYLOAD(entityID, intList)
};

struct BathEntityMsg : GameMessage<BathEntityMsg> {
    EntityBather* entity = nullptr;
    PAYLOAD(entity)
};

// A tap on a building.
struct BathSceneClicked : GameMessage<BathSceneClicked, GameMessageDefine::BathSceneClicked> {
    BathClickedType clickedType = BathClickedType::Service;
    BathBuilding building = BathBuilding::Gate;
    PAYLOAD(clickedType, building)
};

// A tap on a red packet.
struct BathRedPackageClicked
    : GameMessage<BathRedPackageClicked, GameMessageDefine::BathRedPackageClicked> {
    std::int64_t id = 0;
    PAYLOAD(id)
};

// Asks to change one of several values, and tells that it was done: which one, and by how much.
struct SetDetailValueOfPlayerData : GameMessage<SetDetailValueOfPlayerData> {
    int detailVal = 0;  // a building, a counter, an account
    int deltaVal = 0;   // levels, or a decoration
    int channelID = 0;  // who asks; 0 in the bath centre
    PAYLOAD(detailVal, deltaVal, channelID)
};

// Asks to change a value of the player, small or big.
struct SetValueOfPlayerData : GameMessage<SetValueOfPlayerData> {
    int deltaVal = 0;
    BigInt bigIntDeltaVal;
    int channelID = 0;
    PAYLOAD(deltaVal, bigIntDeltaVal, channelID)
};

// A value of the player changed: what it is now and by how much it changed, small or big.
struct BroadcastValueOfPlayerData : GameMessage<BroadcastValueOfPlayerData> {
    int currVal = 0;
    int deltaVal = 0;
    BigInt bigIntCurrVal;
    BigInt bigIntDeltaVal;
    PAYLOAD(currVal, deltaVal, bigIntCurrVal, bigIntDeltaVal)
};

// One of several values changed: which one, what it is now and by how much it changed.
struct BroadcastDetailValueOfPlayerData : GameMessage<BroadcastDetailValueOfPlayerData> {
    int detailVal = 0;
    int currVal = 0;
    int deltaVal = 0;
    PAYLOAD(detailVal, currVal, deltaVal)
};

// A number of whatever size; the bath centre sends IDs of buffs.
struct BroadcastNum : GameMessage<BroadcastNum> {
    int currNum = 0;
    float fCurrNum = 0;
    BigInt bigCurrNum;
    PAYLOAD(currNum, fCurrNum, bigCurrNum)
};

struct BroadcastDeBuffMessage : GameMessage<BroadcastDeBuffMessage> {
    int deBuffType = 0;
    float deBuffValue = 0;
    double deBuffCD = 0;  // seconds
    PAYLOAD(deBuffType, deBuffValue, deBuffCD)
};

// A page wants to be ticked from now on.
struct UIMessage_AddToTick
    : GameMessage<UIMessage_AddToTick, GameMessageDefine::UIMessage_AddToTick> {
    UIPage* page = nullptr;
    PAYLOAD(page)
};

}
