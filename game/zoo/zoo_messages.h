/*
 * Defines the data that visitors, gates, little zoos, car park and pages exchange over the message
 * bus. A visitor's messages follow its way: it spawns, has a place kept at a gate, queues and
 * checks in, is given little zoos and seats, and finally learns where its car is. Most structs fix
 * their message ID as the second argument of GameMessage; those without one carry only a shape, as
 * MessageGroundParkingSpace does for LetGroundParingCarLeave. PAYLOAD lists the fields in the
 * order in which values are passed, so a new field belongs there too.
 */
#pragma once

#include "game/core/game_message.h"
#include "game/core/game_types.h"
#include "platform/ordered_map.h"
#include "platform/vector.h"

#include <memory>

namespace Game {

// Declared only, as the messages carry pointers to them. Code that looks inside needs the full
// headers.
class EntryGate;
class LittleZoo;

struct Animal {
    int animalID = 0;
    int animalLevel = 0;
    int animalPartNum = 0;
};

// Who rides in a shuttle.
struct ShuttleVisitor {
    int entityID = 0;
    EntityFuncType entityFuncType = EntityFuncType::Visitor_From_Car;
};

}

// What travels with the messages of the zoo and the crossroad mini-game. Visitors ask with an Apply
// and are answered with a Reply, which reaches all who wait.
namespace Game::MessageCenter {

// Visitors come

struct SpawnVisitorFromCar
    : GameMessage<SpawnVisitorFromCar, GameMessageDefine::SpawnVisitorFromCar> {
    VisitorStage stage = VisitorStage::GotoZoo;
    EntityFuncType funcType = EntityFuncType::Visitor_From_Car;
    PAYLOAD(stage, funcType)
};

// Names the space by groupID and idx, unlike SpawnVisitorFromCar. ZooInvariants counts only the
// visitor here and takes the place off the sign with ParkingCarInGroundParking.
struct SpawnVisitorFromGroundParking
    : GameMessage<SpawnVisitorFromGroundParking, GameMessageDefine::SpawnVisitorFromGroundParking> {
    VisitorStage stage = VisitorStage::GotoZoo;
    EntityFuncType funcType = EntityFuncType::Visitor_From_Car;
    int groupID = 0;
    int idx = 0;
    PAYLOAD(stage, funcType, groupID, idx)
};

// They enter through the gates

// A visitor wants a place kept at a gate.
struct AddVisitorToEntryQueuePlaceHolderApply
    : GameMessage<AddVisitorToEntryQueuePlaceHolderApply,
                  GameMessageDefine::AddVisitorToEntryQueuePlaceHolderApply> {
    int entityID = 0;
    PAYLOAD(entityID)
};

// From a granted request until the visitor arrives, the gate's queue holds a place holder for it.
// ZooInvariants matches these place holders against the visitors in GotoZooEntry. Since every
// waiting visitor receives the reply, each must compare entityID before it acts.
struct AddVisitorToEntryQueuePlaceHolderReply
    : GameMessage<AddVisitorToEntryQueuePlaceHolderReply,
                  GameMessageDefine::AddVisitorToEntryQueuePlaceHolderReply> {
    bool result = false;
    int entityID = 0;
    std::string pathName;
    int entryID = 0;
    PAYLOAD(result, entityID, pathName, entryID)
};

// The second step, in which the visitor also names the gate. It could not do so in the first,
// where the gate only came with the reply.
struct AddVisitorToEntryQueueApply
    : GameMessage<AddVisitorToEntryQueueApply, GameMessageDefine::AddVisitorToEntryQueueApply> {
    int entityID = 0;
    int entryID = 0;
    PAYLOAD(entityID, entryID)
};

// Has no result to test, unlike the reply about the place holder: all it brings is the index in
// the queue.
struct AddVisitorToEntryQueueReply
    : GameMessage<AddVisitorToEntryQueueReply, GameMessageDefine::AddVisitorToEntryQueueReply> {
    int entityID = 0;
    int indexInQueue = 0;
    PAYLOAD(entityID, indexInQueue)
};

struct GetEntryGateDataApply
    : GameMessage<GetEntryGateDataApply, GameMessageDefine::GetEntryGateDataApply> {
    int entityID = 0;
    int entryID = 0;
    PAYLOAD(entityID, entryID)
};

struct GetEntryGateDataReply
    : GameMessage<GetEntryGateDataReply, GameMessageDefine::GetEntryGateDataReply> {
    int entityID = 0;
    // Borrowed: the message does not own the gate, so a receiver must not use the pointer longer
    // than the gate lives.
    EntryGate* entryGate = nullptr;
    PAYLOAD(entityID, entryGate)
};

struct EntryGateCheckInCDFinshedApply
    : GameMessage<EntryGateCheckInCDFinshedApply,
                  GameMessageDefine::EntryGateCheckInCDFinshedApply> {
    int entityID = 0;
    int entryID = 0;
    PAYLOAD(entityID, entryID)
};

// Carries no gate, because the visitor named it in the request and knows it already.
struct EntryGateCheckInCDFinshedReply
    : GameMessage<EntryGateCheckInCDFinshedReply,
                  GameMessageDefine::EntryGateCheckInCDFinshedReply> {
    int entityID = 0;
    PAYLOAD(entityID)
};

// Those behind a visitor move up.
struct BroadcastForwardOneStepInQueue : GameMessage<BroadcastForwardOneStepInQueue> {
    // The visitor the others stand behind, not one of those who move. With entryID the step stays
    // within a single queue.
    int entityID = 0;
    int entryID = 0;
    PAYLOAD(entityID, entryID)
};

// They visit the little zoos

struct VisitorGetRandomLittleZooApply
    : GameMessage<VisitorGetRandomLittleZooApply,
                  GameMessageDefine::VisitorGetRandomLittleZooApply> {
    int entityID = 0;
    bool isFirstApply = false;
    PAYLOAD(entityID, isFirstApply)
};

struct VisitorGetRandomLittleZooReply
    : GameMessage<VisitorGetRandomLittleZooReply,
                  GameMessageDefine::VisitorGetRandomLittleZooReply> {
    int entityID = 0;
    bool result = false;
    int groupID = 0;
    int littleZooID = 0;
    bool isCrossGroup = false;
    std::vector<int> crossLittleZooIDs;  // to pass on the way
    PAYLOAD(entityID, result, groupID, littleZooID, isCrossGroup, crossLittleZooIDs)

    // The list belongs to a choice across groups only.
    template <class... Values>
    void Init(const Values&... values) {
        // The fields must be filled first, since only then does isCrossGroup hold the new value,
        // and a list cleared earlier would be filled again. With isCrossGroup false and a list of
        // 11 and 12, the message ends up with an empty list; with true it keeps both.
        GameMessage::Init(values...);
        if (!isCrossGroup) crossLittleZooIDs.clear();
    }
};

struct VisitorGetVisitSeatApply
    : GameMessage<VisitorGetVisitSeatApply, GameMessageDefine::VisitorGetVisitSeatApply> {
    int entityID = 0;
    int groupID = 0;
    int littleZooID = 0;
    PAYLOAD(entityID, groupID, littleZooID)
};

// Read result before idxOfQueue: 0 is its default and also the first index of a queue, so the
// index alone cannot tell a refusal.
struct VisitorGetVisitSeatReply
    : GameMessage<VisitorGetVisitSeatReply, GameMessageDefine::VisitorGetVisitSeatReply> {
    int entityID = 0;
    bool result = false;
    int littleZooID = 0;
    int idxOfQueue = 0;
    PAYLOAD(entityID, result, littleZooID, idxOfQueue)
};

// Says which place in the visit queue is meant, so the receiver need not search the queue for the
// visitor.
struct VisitorVisitCDFinshed
    : GameMessage<VisitorVisitCDFinshed, GameMessageDefine::VisitorVisitCDFinshed> {
    int entityID = 0;
    int indexInVisitQueue = 0;
    int littleZooID = 0;
    PAYLOAD(entityID, indexInVisitQueue, littleZooID)
};

// Repeats the fields of the request in the same order, so a visitor can recognise its own answer
// among those for others.
struct VisitorVisitCDFinshedReply
    : GameMessage<VisitorVisitCDFinshedReply, GameMessageDefine::VisitorVisitCDFinshedReply> {
    int entityID = 0;
    int indexInVisitQueue = 0;
    int littleZooID = 0;
    PAYLOAD(entityID, indexInVisitQueue, littleZooID)
};

struct VisitorReceiveComplete
    : GameMessage<VisitorReceiveComplete, GameMessageDefine::VisitorReceiveComplete> {
    // Spelled littleZooId here but littleZooID in the other messages, which matters when searching
    // for uses.
    int littleZooId = 0;
    PAYLOAD(littleZooId)

    void OnDeathToPool() override { littleZooId = 0; }
};

// The request of the pair, despite its name: it holds only IDs, and the little zoo itself comes
// with LittleZooDataReply.
struct LittleZooData : GameMessage<LittleZooData, GameMessageDefine::LittleZooData> {
    int entityID = 0;
    int littleZooID = 0;
    PAYLOAD(entityID, littleZooID)
};

struct LittleZooDataReply : GameMessage<LittleZooDataReply, GameMessageDefine::LittleZooDataReply> {
    int entityID = 0;
    // Borrowed like the gate in GetEntryGateDataReply; the message does not keep the little zoo
    // alive.
    LittleZoo* littleZoo = nullptr;
    PAYLOAD(entityID, littleZoo)
};

// They leave

struct VisitorWhereLeaveFromApply
    : GameMessage<VisitorWhereLeaveFromApply, GameMessageDefine::VisitorWhereLeaveFromApply> {
    int entityID = 0;
    PAYLOAD(entityID)
};

// ZooInvariants uses groupID and idx only if isFromGround is true, and then marks that space as
// claimed. In both cases it counts one visitor fewer who still has a car to claim.
struct VisitorWhereLeaveFromReply
    : GameMessage<VisitorWhereLeaveFromReply, GameMessageDefine::VisitorWhereLeaveFromReply> {
    int entityID = 0;
    bool isFromGround = false;
    int groupID = 0;
    int idx = 0;
    PAYLOAD(entityID, isFromGround, groupID, idx)
};

// A space of the ground parking.
struct MessageGroundParkingSpace : GameMessage<MessageGroundParkingSpace> {
    // Both numbers together identify a space; ZooInvariants keys its claims on the pair.
    int groupID = 0;
    int idx = 0;
    PAYLOAD(groupID, idx)
};

// The player builds

struct OpenNewLittleZoo : GameMessage<OpenNewLittleZoo, GameMessageDefine::OpenNewLittleZoo> {
    int littleZooID = 0;
    PAYLOAD(littleZooID)
};

// ZooInvariants takes this as a sign that something was bought, which allows a purse to hold less
// than expected in that frame.
struct BroadcastOpenNewLittleZoo
    : GameMessage<BroadcastOpenNewLittleZoo, GameMessageDefine::BroadcastOpenNewLittleZoo> {
    int littleZooID = 0;
    bool isTriggerExtend = false;  // the next group comes with it
    // Belongs with isTriggerExtend, like the list after it. With the flag false, 0 is merely the
    // default and names no group.
    int triggerLoadGroupID = 0;
    std::vector<int> triggerLoadLittleZooIDs;
    PAYLOAD(littleZooID, isTriggerExtend, triggerLoadGroupID, triggerLoadLittleZooIDs)
};

struct BuildingUnlock : GameMessage<BuildingUnlock, GameMessageDefine::BuildingUnlock> {
    int buildingType = 0;
    int buildingId = 0;
    // The type is erased, so a receiver must know what was put in before casting it back. The
    // pointer shares ownership, which is why OnDeathToPool lets go of it: a message resting in the
    // pool would otherwise keep the object alive.
    std::shared_ptr<void> others;
    PAYLOAD(buildingType, buildingId, others)

    void OnDeathToPool() override { others = nullptr; }
};

// ZooKeeper sends this for each bubble it collects, so a receiver cannot tell its clicks from
// those of a player.
struct PenguinSceneClicked
    : GameMessage<PenguinSceneClicked, GameMessageDefine::PenguinSceneClicked> {
    ClickedType clickedType = ClickedType::ClickShop;
    int littleZooID = 0;
    PAYLOAD(clickedType, littleZooID)
};

// Adverts and missions

struct AdWatchComplete : GameMessage<AdWatchComplete, GameMessageDefine::AdWatchComplete> {
    // The two values meant for adType. Its default 0 is neither of them.
    static constexpr int AdType_Interstitial = 1;
    static constexpr int AdType_RewardedVideo = 2;

    int adType = 0;
    std::string adTag;
    PAYLOAD(adType, adTag)
};

struct GuideMissionStateChanged
    : GameMessage<GuideMissionStateChanged, GameMessageDefine::GuideMissionStateChanged> {
    // Values for detail, which goes back to 0 with taskId in OnDeathToPool, so a reused message
    // does not start with the old change.
    static constexpr int ChangeDetail_NewTask = 1;
    static constexpr int ChangeDetail_TaskProgress = 2;

    int taskId = 0;
    int detail = 0;
    PAYLOAD(taskId, detail)

    void OnDeathToPool() override { taskId = detail = 0; }
};

// Dormant: not used by the zoo as it is.

struct SpawnShuttle : GameMessage<SpawnShuttle, GameMessageDefine::SpawnShuttle> {
    // Held by value, so the message has its own list and the sender's may change afterwards.
    std::vector<ShuttleVisitor> shuttleVisitorList;
    PAYLOAD(shuttleVisitorList)
};

// Queues in a single step, without a place holder before it: the result brings path, gate and
// index together.
struct AddVisitorToEntryQueue
    : GameMessage<AddVisitorToEntryQueue, GameMessageDefine::AddVisitorToEntryQueue> {
    int entityID = 0;
    PAYLOAD(entityID)
};

// Unites what the two steps in use split, where pathName and entryID come first and indexInQueue
// only on arrival.
struct AddVisitorToEntryQueueResult
    : GameMessage<AddVisitorToEntryQueueResult, GameMessageDefine::AddVisitorToEntryQueueResult> {
    bool result = false;
    int entityID = 0;
    std::string pathName;
    int indexInQueue = 0;
    int entryID = 0;
    PAYLOAD(result, entityID, pathName, indexInQueue, entryID)
};

// The gate comes before the visitor here, the other way round from EntryGateCheckInCDFinshedApply.
// Both are ints, so the compiler accepts swapped values without a word.
struct ZooEntryCDFinshed : GameMessage<ZooEntryCDFinshed, GameMessageDefine::ZooEntryCDFinshed> {
    int entryID = 0;
    int entityID = 0;
    bool isHead = false;
    PAYLOAD(entryID, entityID, isHead)
};

// The visitor comes last here, while most messages about visitors begin with it.
struct AddVisitorToLittleZoo
    : GameMessage<AddVisitorToLittleZoo, GameMessageDefine::AddVisitorToLittleZoo> {
    int groupID = 0;
    int littleZooID = 0;
    int entityID = 0;
    PAYLOAD(groupID, littleZooID, entityID)
};

// indexInQueue stands between the group and the little zoo, whereas
// AddVisitorToLittleZooApplyReply has it after both. Values cannot be carried over from one to the
// other by position.
struct AddVisitorToLittleZooResult
    : GameMessage<AddVisitorToLittleZooResult, GameMessageDefine::AddVisitorToLittleZooResult> {
    bool result = false;
    int groupID = 0;
    int indexInQueue = 0;
    int littleZooID = 0;
    int entityID = 0;
    Vector3 waitPos;
    PAYLOAD(result, groupID, indexInQueue, littleZooID, entityID, waitPos)
};

struct AddVisitorToLittleZooApply
    : GameMessage<AddVisitorToLittleZooApply, GameMessageDefine::AddVisitorToLittleZooApply> {
    int entityID = 0;
    bool isFirstApply = false;
    PAYLOAD(entityID, isFirstApply)
};

// Answers in one message what is otherwise asked twice, first for a little zoo with
// VisitorGetRandomLittleZooReply and then for a seat with VisitorGetVisitSeatReply.
struct AddVisitorToLittleZooApplyReply
    : GameMessage<AddVisitorToLittleZooApplyReply,
                  GameMessageDefine::AddVisitorToLittleZooApplyReply> {
    int entityID = 0;
    bool result = false;
    int groupID = 0;
    int littleZooID = 0;
    int indexInQueue = 0;
    Vector3 waitPos;
    bool isCrossGroup = false;
    std::vector<int> crossLittleZooIDs;
    PAYLOAD(entityID, result, groupID, littleZooID, indexInQueue, waitPos, isCrossGroup,
            crossLittleZooIDs)

    // The list belongs to a choice across groups only.
    template <class... Values>
    void Init(const Values&... values) {
        // As in VisitorGetRandomLittleZooReply, the fields must be filled before isCrossGroup can
        // decide about the list.
        GameMessage::Init(values...);
        if (!isCrossGroup) crossLittleZooIDs.clear();
    }
};

struct WaitSeatToVisitSeat
    : GameMessage<WaitSeatToVisitSeat, GameMessageDefine::WaitSeatToVisitSeat> {
    int entityID = 0;
    int indexInVisitQueue = 0;
    int littleZooID = 0;
    PAYLOAD(entityID, indexInVisitQueue, littleZooID)
};

struct BroadcastAllLittleZooData
    : GameMessage<BroadcastAllLittleZooData, GameMessageDefine::BroadcastAllLittleZooData> {
    // The sender's own map, not a copy, so it must live until all receivers are done. They cannot
    // add or remove entries through it, but the little zoos it holds are not const.
    const OrderedMap<int, std::shared_ptr<LittleZoo>>* littleZooMap = nullptr;
    PAYLOAD(littleZooMap)
};

struct AddVisitorToExitGateQueueApply
    : GameMessage<AddVisitorToExitGateQueueApply,
                  GameMessageDefine::AddVisitorToExitGateQueueApply> {
    int entityID = 0;
    PAYLOAD(entityID)
};

// Gives path, gate and index at once; at the exit no place holder comes first.
struct AddVisitorToExitGateQueueApplyReply
    : GameMessage<AddVisitorToExitGateQueueApplyReply,
                  GameMessageDefine::AddVisitorToExitGateQueueApplyReply> {
    bool result = false;
    int entityID = 0;
    std::string pathName;
    int indexInQueue = 0;
    int entryID = 0;
    PAYLOAD(result, entityID, pathName, indexInQueue, entryID)
};

// These visitors move up.
struct BroadcastForwardOneStepInExitGateQueue
    : GameMessage<BroadcastForwardOneStepInExitGateQueue,
                  GameMessageDefine::BroadcastForwardOneStepInExitGateQueue> {
    // Lists those who move themselves, so a receiver looks for its own ID.
    // BroadcastForwardOneStepInQueue instead names the one visitor they stand behind.
    std::vector<int> entityIDs;
    PAYLOAD(entityIDs)
};

struct SendExitGateCheckinCDFinish
    : GameMessage<SendExitGateCheckinCDFinish, GameMessageDefine::SendExitGateCheckinCDFinish> {
    int entityID = 0;
    int entryID = 0;
    PAYLOAD(entityID, entryID)
};

// Leaves out the gate, which the visitor gave in SendExitGateCheckinCDFinish.
struct SendExitGateCheckinCDFinishReply
    : GameMessage<SendExitGateCheckinCDFinishReply,
                  GameMessageDefine::SendExitGateCheckinCDFinishReply> {
    int entityID = 0;
    PAYLOAD(entityID)
};

struct AddGroundParkingReply
    : GameMessage<AddGroundParkingReply, GameMessageDefine::AddGroundParkingReply> {
    int groupID = 0;
    int idx = 0;
    PAYLOAD(groupID, idx)
};

// Type 3 with buildingProperty 2 and currLevel 5 says that the second level of a little zoo now
// stands at 5.
struct BuildingLevelup : GameMessage<BuildingLevelup, GameMessageDefine::BuildingLevelup> {
    int buildingType = 0;  // 1 parking, 2 entry gate, 3 little zoo
    int buildingId = 0;
    int buildingProperty = 0;  // which of its levels, from 1
    int currLevel = 0;
    std::shared_ptr<void> others;
    PAYLOAD(buildingType, buildingId, buildingProperty, currLevel, others)

    void OnDeathToPool() override { others = nullptr; }
};

// Carries copies of the animals, so changing them does not change the player's data.
struct GetUnlockAnimalsReply
    : GameMessage<GetUnlockAnimalsReply, GameMessageDefine::GetUnlockAnimalsReply> {
    std::vector<Animal> animals;
    PAYLOAD(animals)
};

struct GetAddNewAnimalData : GameMessage<GetAddNewAnimalData> {
    int animalID = 0;
    int littleZooID = 0;
    PAYLOAD(animalID, littleZooID)
};

// PAYLOAD puts costVal before littleZooID, against the order of the fields. Both are ints, so
// values passed in the order of the fields would compile and end up in each other's place.
struct SetBuyAnimalObjectData : GameMessage<SetBuyAnimalObjectData> {
    int belongID = 0;
    int goodsID = 0;
    int purchaseQuantity = 0;
    BigInt bigIntCostVal;
    int littleZooID = 0;
    int costVal = 0;
    PAYLOAD(belongID, goodsID, purchaseQuantity, bigIntCostVal, costVal, littleZooID)
};

// Carries nothing: its arrival is the whole news.
struct GuideTaskActionButtonClick
    : GameMessage<GuideTaskActionButtonClick, GameMessageDefine::GuideTaskActionButtonClick> {
    PAYLOAD()
};

// The struct and its ID put the words Send and Game in a different order, so a search for one does
// not find the other.
struct GameSendMissionSpecificMessage
    : GameMessage<GameSendMissionSpecificMessage,
                  GameMessageDefine::SendGameMissionSpecificMessage> {
    int taskType = 0;
    int taskparam1 = 0;
    int taskparam2 = 0;
    int nowVal = 0;
    PAYLOAD(taskType, taskparam1, taskparam2, nowVal)
};

// Coins that scenes earned while the player was elsewhere. One message serves for the whole run:
//
//     BroadcastLeaveSceneCoin::PreSend().AddSceneCoin(scene, coins);
//     BroadcastLeaveSceneCoin::Send();
struct BroadcastLeaveSceneCoin
    : GameMessage<BroadcastLeaveSceneCoin, GameMessageDefine::BroadcastLeaveSceneCoin> {
    OrderedMap<int, BigInt> sceneCoinDict;
    PAYLOAD(sceneCoinDict)

    static BroadcastLeaveSceneCoin& PreSend() {
        // Drops the coins of the previous round, as the same object is used again. Call this once
        // before the first AddSceneCoin; a second call in between would lose what was added.
        msg().sceneCoinDict.Clear();
        return msg();
    }
    void AddSceneCoin(int sceneID, const BigInt& coin) { sceneCoinDict.Add(sceneID, coin); }
    static BroadcastLeaveSceneCoin& Send() {
        Tessel::MessageManager::GetInstance()->Send(msg());
        return msg();
    }
    // This and Discard do nothing on purpose: the single object must stay ready for the next round
    // instead of being given back after sending.
    void Release() override {}
    void Discard() override {}

private:
    static BroadcastLeaveSceneCoin& msg() {
        // Created at the first call and never deleted, so it is still there for anything that runs
        // while the program shuts down.
        static auto& msg = *new BroadcastLeaveSceneCoin;
        return msg;
    }
};

// Crossroad mini-game
struct CrossRoadGameAnimalMoveMessage : GameMessage<CrossRoadGameAnimalMoveMessage> {
    int location = 0;
    Vector3 vector;
    bool isFinally = false;
    PAYLOAD(location, vector, isFinally)
};

}
