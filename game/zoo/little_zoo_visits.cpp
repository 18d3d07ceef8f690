/*
 * Keeps the open little zoos of the current scene in littleZooMap and answers the visitors, who
 * reach it by message. Init fills the map and registers the handlers. A visitor then applies for a
 * little zoo, applies for a seat there, and gives the seat up when its visit ends, and the replies
 * carry its entity ID. The choice of a little zoo works on member lists that are refilled for each
 * group tried, so their contents hold only within one application.
 */
#include "framework/math_f.h"
#include "game/core/entity_manager.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/entity_visitor.h"
#include "game/zoo/little_scene_ui.h"
#include "game/zoo/little_zoo.h"
#include "game/zoo/little_zoo_module.h"
#include "game/zoo/little_zoo_places.h"
#include "game/zoo/little_zoo_prices.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_logic_tables.h"
#include "game/zoo/zoo_messages.h"
#include "platform/random.h"
#include "tables/zoo/global.h"
#include "tables/zoo/group.h"

#include <algorithm>

namespace Game {

using namespace MessageCenter;
using ID = GameMessageDefine;

LittleZooModule::LittleZooModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}

void LittleZooModule::Init() {
    playerData = Hub().playerData;
    // Needed before InitLittleZooData, which enters only the little zoos of this scene. The map in
    // turn is filled before the handlers are registered, so the first request already finds its
    // little zoo.
    sceneID = playerData->playerZoo.currSceneID;
    InitLittleZooData();

    auto* bus = Tessel::MessageManager::GetInstance();
    bus->Regist<&LittleZooModule::OnLittleZooData>(ID::LittleZooData, this);
    bus->Regist<&LittleZooModule::OnVisitorVisitCDFinshed>(ID::VisitorVisitCDFinshed, this);
    bus->Regist<&LittleZooModule::OnBroadcastOpenNewLittleZoo>(ID::BroadcastOpenNewLittleZoo, this);
    bus->Regist<&LittleZooModule::OnBroadcastPenguinLittleZooLevel>(
        ID::BroadcastPenguinLittleZooLevel, this);
    bus->Regist<&LittleZooModule::OnBroadcastPenguinLittleZooStage>(
        ID::BroadcastPenguinLittleZooStage, this);
    bus->Regist<&LittleZooModule::OnVisitorGetRandomLittleZooApply>(
        ID::VisitorGetRandomLittleZooApply, this);
    bus->Regist<&LittleZooModule::OnVisitorGetVisitSeatApply>(ID::VisitorGetVisitSeatApply, this);

    // Dormant: not used by the zoo as it is.
    bus->Regist<&LittleZooModule::OnBroadcastLittleZooTicketsLevelPlayerData>(
        ID::BroadcastLittleZooTicketsLevelPlayerData, this);
    bus->Regist<&LittleZooModule::OnBroadcastLittleZooVisitorLocationLevelOfPlayerData>(
        ID::BroadcastLittleZooVisitorLocationLevelOfPlayerData, this);
    bus->Regist<&LittleZooModule::OnBroadcastLittleZooEnterVisitorSpawnLevelOfPlayerData>(
        ID::BroadcastLittleZooEnterVisitorSpawnLevelOfPlayerData, this);
}

void LittleZooModule::Release() {
    // Realse comes before Clear, because afterwards the map no longer leads to the little zoos.
    for (const auto& [littleZooID, littleZoo] : littleZooMap) littleZoo->Realse();
    littleZooMap.Clear();
    newLittleZooFlagTrans = nullptr;
    newLittleZooFlagSp.Release();
    Stop();
}

void LittleZooModule::Tick(int deltaTimeMS) {
    // While the module may not run, no time is gathered for the flag either.
    if (CouldRun()) TickOpenNewPenguinLittleZooFlag(deltaTimeMS);
}

// Adds a little zoo or brings a known one up to date, so it can be called repeatedly for the same
// ID.
void LittleZooModule::ModifyLittleZooMap(int littleZooID, LittleZooMap& map) {
    const int seats = Constants().SightseeingSeat;
    // From seconds to milliseconds: 5 becomes 5000.
    const int visitCDValue = Constants().SightseeingTime * 1000;
    // Find gives a pointer to the map's shared pointer, or null, hence the two dereferences
    // further down.
    const std::shared_ptr<LittleZoo>* known = map.Find(littleZooID);
    if (!known) {
        map.Add(littleZooID,
                std::make_shared<LittleZoo>(
                    littleZooID,
                    LittleZooBuildinPosManager::GetInstance()->GetLittleZooBuildinPos(littleZooID),
                    visitCDValue, seats, seats));
        return;
    }
    LittleZoo& littleZoo = **known;
    littleZoo.visitCDValue = visitCDValue;
    // The queues only ever grow here. Shortening them would cut off the visitors in the last
    // places.
    if (littleZoo.maxLenthOfVisitQueue >= seats) return;
    littleZoo.maxLenthOfVisitQueue = littleZoo.maxLenthOfWaitQueue = seats;
    // Those already queued keep their places, and the new ones are filled with Invalid_Int, which
    // stands for nobody. Going from 3 seats to 5 leaves places 0 to 2 alone and adds 3 and 4 as
    // free ones.
    littleZoo.visitQueue.resize(std::size_t(seats), Tessel::Const::Invalid_Int);
    littleZoo.waitQueue.resize(std::size_t(seats), Tessel::Const::Invalid_Int);
}

void LittleZooModule::InitLittleZooData() {
    for (const PenguinLittleZooModuleData& data : playerData->playerZoo.penguinLittleZooModuleDatas)
        if (data.level > 0 && data.sceneID == sceneID)
            ModifyLittleZooMap(data.littleZooID, littleZooMap);
}

void LittleZooModule::OnLittleZooData(LittleZooData& message) {
    const std::shared_ptr<LittleZoo>* littleZoo = littleZooMap.Find(message.littleZooID);
    if (!littleZoo) Fail("没找到动物栏信息 {0}", message.littleZooID);
    // The map keeps the ownership. The receiver gets a bare pointer that is good only as long as
    // the entry exists, so it must not be used after Release.
    LittleZooDataReply::Send(message.entityID, littleZoo->get());
}

void LittleZooModule::OnVisitorVisitCDFinshed(VisitorVisitCDFinshed& message) {
    const std::shared_ptr<LittleZoo>* littleZoo = littleZooMap.Find(message.littleZooID);
    if (!littleZoo) Fail("查不到LittleZoo {0}", message.littleZooID);
    (*littleZoo)->RemoveVisitorFromVisitQueue(message.entityID);
    // Sent after the seat has been given up, so whoever reacts to the reply finds it free. The
    // visitor was removed by its entity ID, and the index is merely passed on.
    VisitorVisitCDFinshedReply::Send(message.entityID, message.indexInVisitQueue,
                                     message.littleZooID);
}

void LittleZooModule::OnVisitorGetVisitSeatApply(VisitorGetVisitSeatApply& message) {
    const std::shared_ptr<LittleZoo>* littleZoo = littleZooMap.Find(message.littleZooID);
    if (!littleZoo) return;
    int idx = Tessel::Const::Invalid_Int;
    // idx receives the free seat. The visitor is entered there before the reply goes out, so that
    // the next applicant can't be given the same one.
    if (!(*littleZoo)->IsFreeVisitQueue(idx)) {
        VisitorGetVisitSeatReply::Send(message.entityID, false, idx, idx);
        return;
    }
    (*littleZoo)->AddVisitorToVisitQueue(message.entityID, idx);
    VisitorGetVisitSeatReply::Send(message.entityID, true, message.littleZooID, idx);
}

void LittleZooModule::OnVisitorGetRandomLittleZooApply(VisitorGetRandomLittleZooApply& message) {
    static const std::vector<int> none;
    // The cast is unchecked, so only a visitor that the entity manager still knows may send this
    // message.
    auto& visitor = static_cast<EntityVisitor&>(
        *EntityManager::GetInstance()->GetEntityMovable(message.entityID));
    // A first application starts at the scene's first group, a later one at the group where the
    // visitor stays. ChoseLittleZoo may move groupID on, and the record and the reply below use
    // the moved value.
    int groupID = message.isFirstApply ? Hub().logicTableGroup->GetSortedGroupIDs(sceneID).front()
                                       : visitor.stayGroupID;
    const int littleZooID = ChoseLittleZoo(visitor, groupID);
    const bool isFound = littleZooID != Tessel::Const::Invalid_Int;
    // Recorded when it is handed out, not on arrival, so the next application already leaves this
    // little zoo out.
    if (isFound) EntityVisitor::RecordVisitedLittleZoo(visitor, groupID, littleZooID);
    VisitorGetRandomLittleZooReply::Send(visitor.entityID, isFound,
                                         isFound ? groupID : Tessel::Const::Invalid_Int,
                                         littleZooID, false, none);
}

// Where a visitor goes next, or -1: in its group, or in the first one after it where it has not
// seen everything.
int LittleZooModule::ChoseLittleZoo(const EntityVisitor& visitor, int& groupID) {
    while (true) {
        const Config::groupCell& group = Config::groupConfig::getInstace().Row(groupID);
        // A group with nothing open ends the search, and the groups after it are not looked at.
        if (!GetOpenedLittleZooIDs(group)) return Tessel::Const::Invalid_Int;
        GetWouldGotoLittleZooIDs(group, EntityVisitor::GetVisitedLittleZooIDs(visitor, groupID));
        if (!wouldGotoLittleZooIDs.empty()) break;
        // groupID goes in as the current group and comes back as the next one, which is also how
        // the caller learns the group of the find.
        if (!Hub().logicTableGroup->GetNextGroupID(sceneID, groupID, groupID))
            return Tessel::Const::Invalid_Int;
    }
    // Set to the last candidate beforehand, which stands if the draw sets no other. The list isn't
    // empty here, so the index is at least 0.
    int chosen = int(wouldGotoLittleZooIDs.size()) - 1;
    Tessel::Math_F::TableProbability(wouldGotoWeights, chosen);
    return wouldGotoLittleZooIDs[std::size_t(chosen)];
}

bool LittleZooModule::GetOpenedLittleZooIDs(const Config::groupCell& group) {
    openedLittleZooIDs.clear();
    int idx = 0;
    for (int littleZooID : group.startid)
        if (playerData->playerZoo.GetPenguinOpenedLittleZooIDIndexOfData(littleZooID, idx))
            openedLittleZooIDs.push_back(littleZooID);
    return !openedLittleZooIDs.empty();
}

// Fills two lists in step, so that an index drawn from the weights fits the IDs. For startid 11,
// 12, 13 with weights 5, 3, 2 and 12 already visited, they hold 11, 13 and 5, 2. visited is null
// if there is no record for the group.
void LittleZooModule::GetWouldGotoLittleZooIDs(const Config::groupCell& group,
                                               const std::vector<int>* visited) {
    wouldGotoLittleZooIDs.clear();
    wouldGotoWeights.clear();
    const auto holds = [](const std::vector<int>& ids, int id) {
        return std::find(ids.begin(), ids.end(), id) != ids.end();
    };
    for (std::size_t i = 0; i < group.startid.size(); ++i) {
        const int littleZooID = group.startid[i];
        if (!holds(openedLittleZooIDs, littleZooID) || (visited && holds(*visited, littleZooID)))
            continue;
        wouldGotoLittleZooIDs.push_back(littleZooID);
        // The weight is taken by the place in startid, so groupweight needs an entry for every ID
        // there.
        wouldGotoWeights.push_back(group.groupweight.at(i));
    }
}

BigInt LittleZooModule::GetVisitPrice(int littleZooID) {
    // Level 1 is the least: it holds if the player has no record of the little zoo, and also if
    // the record says 0.
    int level = 1;
    for (const LittleZooModuleDataMSS& data : Hub().playerData->playerZoo.littleZooModuleDatasMSS)
        if (data.littleZooID == littleZooID) level = std::max(1, data.littleZooTicketsLevel);
    return LittleZooPrices::GetLittleZooPrice(littleZooID, level, true);
}

Ref<SceneObject> LittleZooModule::GetFlutterTextGameObject(int littleZooID, Vector3, int idx) {
    // The last argument tells the widgets of a seat apart: 1 for the amount here, 0 for the
    // countdown in GetVisitCDGameObject.
    Ref<SceneObject> widget =
        Hub().littleSceneUI->GetLittleZooVisitSeatGameObject(littleZooID, idx, 1);
    // Worked out at every call, so a new ticket level shows from the next payment on.
    LittleSceneUI::FloatAmount(widget, GetVisitPrice(littleZooID));
    VisitorReceiveComplete::Send(littleZooID);
    return widget;
}

// Dormant: not used by the zoo as it is.

int LittleZooModule::MapToFirstSceneLittleZooID(int littleZooID) {
    // Without the qualifier the method would call itself without end.
    return Game::MapToFirstSceneLittleZooID(littleZooID);
}

void LittleZooModule::TickBroadcast(int deltaTimeMS) {
    broadcastAccumulate += deltaTimeMS;
    if (broadcastAccumulate < 1000) return;
    broadcastAccumulate -= 1000;
    // Receivers get the address of the live map, not a copy.
    BroadcastAllLittleZooData::Send(&littleZooMap);
}

void LittleZooModule::OnBroadcastLittleZooVisitorLocationLevelOfPlayerData(
    BroadcastDetailValueOfPlayerData& message) {
    ModifyLittleZooMap(message.detailVal, littleZooMap);
}

void LittleZooModule::OnBroadcastLittleZooEnterVisitorSpawnLevelOfPlayerData(
    BroadcastDetailValueOfPlayerData& message) {
    ModifyLittleZooMap(message.detailVal, littleZooMap);
}

bool LittleZooModule::GetFreeLittleZooIDs(const std::vector<int>& openedLittleZooIDs,
                                          const LittleZooMap& map,
                                          std::vector<int>& freeLittleZooIDs) {
    freeLittleZooIDs.clear();
    // Works on the list passed in, which hides the member of the same name. Each ID in it needs an
    // entry in the map, as the pointer is used untested.
    for (int littleZooID : openedLittleZooIDs)
        if (map.At(littleZooID)->IsFreeWaitQueue()) freeLittleZooIDs.push_back(littleZooID);
    return !freeLittleZooIDs.empty();
}

static bool WouldGotoGroup(int groupID, int Config::groupCell::*percent, const char* error) {
    const Config::groupCell* group = Config::groupConfig::getInstace().getCell(groupID);
    if (!group) Fail(error, groupID);
    // The chosen column is a percentage: at 30, a draw of 0.25 gives 25 and passes, while 0.4
    // gives 40 and doesn't.
    return Random::Value() * 100 <= float(group->*percent);
}

bool LittleZooModule::WouldGotoGroupByGotoweight(int groupID) {
    return WouldGotoGroup(groupID, &Config::groupCell::gotoweight,
                          "WouldGotoGroupByGotoweight 没找到组{0}");
}

bool LittleZooModule::WouldGotoGroupByAgainweight(int groupID) {
    return WouldGotoGroup(groupID, &Config::groupCell::againweight,
                          "WouldGotoGroupByAgainweight 没找到组{0}");
}

Ref<SceneObject> LittleZooModule::GetVisitCDGameObject(int littleZooID, Vector3 vector, int idx) {
    Ref<SceneObject> widget =
        Hub().littleSceneUI->GetLittleZooVisitSeatGameObject(littleZooID, idx, 0);
    widget->SetPosition(vector + Vector3{Constants().CdTimeOffset_x, Constants().CdTimeOffset_y,
                                         Constants().CdTimeOffset_z});
    LittleSceneUI::SetCountdown(widget, 1);
    return widget;
}

}
