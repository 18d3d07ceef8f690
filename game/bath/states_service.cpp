/*
 * Leads a bather out of the pool and through one service after another until there is none left
 * for it. ServiceHold asks for a service, walks there and asks to be admitted; the reply leads to
 * a seat, directly or through the queue. Once served, the bather walks out and returns to
 * ServiceHold, and a reply of type NA ends this loop by sending it to the changing room. The
 * states share their data through the bather: holdBuildingList grows with each service assigned,
 * stayBuildingID names where it is, and serviceWaitIdx and serviceIdx give its place or seat.
 */
#include "game/bath/states_service.h"

#include "framework/math_f.h"
#include "game/bath/bath_logic_to_guide.h"
#include "game/bath/bather_helper.h"
#include "game/bath/model_service.h"
#include "game/bath/positions/scene_buildin_pos_manager.h"
#include "game/bath/scene_objects.h"
#include "game/core/game_const.h"
#include "game/core/global_data_manager.h"
#include "platform/effects.h"
#include "platform/log.h"
#include "platform/random.h"
#include "tables/bath/changecloth.h"

using Tessel::Const;

namespace Game {

using namespace MessageCenter;

static GlobalData::ModelServiceS& Services() { return *Hub().modelServiceS; }

static const LittleZooBuildinPos& Places(int building) {
    return SceneBuildinPosManager::GetInstance()->Places(building);
}

void StateBatherInBathPool::Enter(int preStateName) {
    StateBather::Enter(preStateName);
    bathedCD.Set(ShortestMS);
    leaveCD.Stop();
    TellGuide(Guide().isSendArriveBathPool, bather().stayBuildingID);
    // The notice to leave may have come before the bather was in the pool; the flag has kept it,
    // and exchange clears it so that it acts once. bathedCD must be set and leaveCD stopped before
    // this, as the handler reads the one and sets the other.
    if (std::exchange(bather().isRevFinshedBathPoolInBathHouse, false)) OnBatherFinishInBathPool();
}

void StateBatherInBathPool::OnBatherFinishInBathPool() {
    // Only the rest of the shortest stay is waited for: a notice 500 ms after Enter leaves 1500 ms
    // to go. If that time is already past, max makes it 0 and the bather leaves at the next
    // chance.
    leaveCD.Set(std::max(0, bathedCD.LeftMS()));
}

void StateBatherInBathPool::Tick(int) {
    if (!leaveCD.GoesOff()) return;
    // The way to the shower begins at the first point of this path, not where the bather lay. The
    // path must exist and hold at least one point.
    bather().position(BatherHelper::PathBetween(BathPool, ShowerRoom)->front());
    bather().PlayActionAnim(GameConst::anim_walk);
    GoOnTo(BatherState::ServiceHold);
    Trace(Guide().isTraceInServiceHold, 3);
    if (std::exchange(Guide().isSendLevelBathPool, true)) return;
    Log::Info("Send NewStageGuide");
    Tessel::MessageInt::Send(GameMessageDefine::NewStageGuide, 2);
}

void StateBatherServiceHold::Enter(int preStateName) {
    StateBather::Enter(preStateName);
    isGotoChangeClothLeft = false;
    bather().typeQueue = TypeQueue::NA;
    bather().serviceWaitIdx = Const::Invalid_Int;
    BathEntityAndIntList::Send(GameMessageDefine::BatherApplyServiceHold, bather().entityID,
                               bather().holdBuildingList);
}

void StateBatherServiceHold::OnReply(const BathService& reply) {
    if (reply.messageID == GameMessageDefine::BatherApplyServiceHoldReply) {
        // Type NA means that there is no further service for it. It is sad only if it never got
        // one at all; with an entry in the list it goes to change without complaint.
        isGotoChangeClothLeft = reply.typeQueue == TypeQueue::NA;
        if (isGotoChangeClothLeft) {
            BatherHelper::GoBetween(bather(), bather().stayBuildingID, ChangeClothLeft, false);
            if (bather().holdBuildingList.empty()) bather().PlayExpression(ResType::BatherExp_Sad);
            return;
        }
        holdBuildingID = reply.buildingID;
        // The service is put down when it is assigned, not when it is done, and this list is what
        // the counter charges for later. stayBuildingID must still name the old building here,
        // because the walk starts from it.
        bather().holdBuildingList.push_back(holdBuildingID);
        bather().PlayActionAnim(GameConst::anim_walk);
        BatherHelper::GoBetween(bather(), bather().stayBuildingID, holdBuildingID, false);
    }
    // This answers the request made in OnArrived. The same idx field is a place in the queue for
    // Wait and a seat for Service, so each goes into its own member, which the next state reads.
    if (reply.messageID == GameMessageDefine::BatherApplyServiceReply) {
        bather().typeQueue = reply.typeQueue;
        if (reply.typeQueue == TypeQueue::Wait) {
            bather().serviceWaitIdx = reply.idx;
            GoOnTo(BatherState::ServiceWaitQueue);
        }
        if (reply.typeQueue == TypeQueue::Service) {
            bather().serviceIdx = reply.idx;
            GoOnTo(BatherState::InService);
        }
    }
}

void StateBatherServiceHold::OnArrived() {
    // Both walks of this state end here, and the flag set by the reply tells which of them it was.
    if (isGotoChangeClothLeft) {
        bather().stayBuildingID = ChangeClothLeft;
        GoOnTo(BatherState::ChangeCloth);
        return;
    }
    bather().stayBuildingID = holdBuildingID;
    Send(GameMessageDefine::BatherApplyService, holdBuildingID, TypeQueue::Hide,
         Const::Invalid_Int);
}

void StateBatherSerivceWaitQueue::Enter(int preStateName) {
    StateBatherWaiting::Enter(preStateName);
    StartWaiting(bather().serviceWaitIdx);
}

const GlobalData::ModelQueue& StateBatherSerivceWaitQueue::Queue() const {
    return *Services().GetModel(bather().stayBuildingID);
}

Vector3 StateBatherSerivceWaitQueue::QueuePlace(int place) const {
    return Places(bather().stayBuildingID).waitPosList.at(std::size_t(place));
}

// Everybody faces the place ahead; the head looks on in the line of the queue.
void StateBatherSerivceWaitQueue::OnReachedPlace(bool isFirstTime) {
    // At step 2 it looks at place 1. The head has no place ahead, so the direction from place 1 to
    // place 0 is carried on: with place 0 at x = 4 and place 1 at x = 5 it looks at x = 3. That
    // takes at least two places in the list.
    if (stepToFirstPos > 0)
        bather().LookAt(QueuePlace(stepToFirstPos - 1));
    else if (isFirstTime)
        bather().LookAt(QueuePlace(0) + (QueuePlace(0) - QueuePlace(1)).Normalized());
}

void StateBatherSerivceWaitQueue::Ask() {
    Send(GameMessageDefine::BatherWaitOnTopApplyService, bather().stayBuildingID,
         bather().typeQueue, 0);
}

void StateBatherSerivceWaitQueue::OnReply(const BathService& reply) {
    if (reply.messageID != GameMessageDefine::BatherWaitOnTopApplyServiceReply ||
        reply.buildingID != bather().stayBuildingID)
        return;
    // The reply reaches everybody who waits here. If another bather was admitted, the line has
    // moved and this one is owed a step.
    if (reply.entityID != bather().entityID) {
        ++forwardOne;
        return;
    }
    GoOnTo(BatherState::InService);
    bather().serviceIdx = reply.idx;
}

void StateBatherInService::Enter(int preStateName) {
    StateBather::Enter(preStateName);
    // Must be false before the walk starts, since OnArrived tells the way in from the way out by
    // it.
    isDoService = false;
    int building = bather().stayBuildingID;
    bather().PlayActionAnim(GameConst::anim_walk);
    BatherHelper::GoIn(bather(), building, bather().serviceIdx);
    serviceCD.Prepare(Services().GetModel(building)->serviceCD);
}

void StateBatherInService::Leave() {
    serviceCD.Release();
    nakedCD.Stop();
    swimCD.Stop();
    eff = nullptr;
    anim = nullptr;
    showerEff = nullptr;
    StateBather::Leave();
}

void StateBatherInService::Tick(int) {
    // nakedCD and swimCD are set in the shower only, where undressing, the service and drying
    // follow each other. Elsewhere serviceCD is the only one to run.
    if (nakedCD.GoesOff()) NakedCDFinishCB();
    if (serviceCD.Tick()) ServiceCDFinishCB();
    if (swimCD.GoesOff()) SwimCDFinishCB();
}

void StateBatherInService::OnArrived() {
    if (isDoService) {
        GoOnTo(BatherState::ServiceHold);
        return;
    }
    TellGuide(Guide().isSendArriveService, bather().stayBuildingID);
    SitDown();
}

namespace {

// What a bather does on its seat.
struct Pose {
    int building;
    const char* clip;
    const char* otherClip;  // drawn as often; none: there is only one
    bool isFacing = true;   // turns to what its seat faces
    bool isInUse = false;   // the seat shows that it is in use
};

// A building that is not listed falls back to standing. The shower is one of these: the bather
// idles there without turning until it has undressed.
constexpr Pose poses[] = {
    {MassageRoom, GameConst::anim_lay_down, GameConst::anim_lay_up},
    {SaunaRoom, GameConst::anim_set_sauna, nullptr},
    {Restaurant, GameConst::anim_set_eat, nullptr},
    {RedMassageRoom, GameConst::anim_lay_up, nullptr, false},
    {GameRoom, GameConst::anim_playgame, nullptr},
    {DanceArena, GameConst::anim_set_eat, nullptr},
    {Bar, GameConst::anim_drinking, nullptr},
    {Cinema, GameConst::anim_watchMovie, nullptr, true, true},
    {Disco, GameConst::anim_disco_1, GameConst::anim_disco_2, true, true},
    {KTV, GameConst::anim_sing, nullptr, true, true},
};
constexpr Pose standing = {0, GameConst::anim_idle, nullptr, false};

const Pose& PoseAt(int building) {
    for (const Pose& pose : poses)
        if (pose.building == building) return pose;
    return standing;
}

}

void StateBatherInService::SitDown() {
    int building = bather().stayBuildingID;
    std::size_t seat = std::size_t(bather().serviceIdx);
    const LittleZooBuildinPos& places = Places(building);
    const Pose& pose = PoseAt(building);

    bather().position(places.visitPosList.at(seat));
    // The list holds the seats first and, maxServiceQueue entries further on, what each of them
    // faces. If that were 6, seat 2 would face entry 8.
    if (pose.isFacing) bather().LookAt(places.visitPosList.at(seat + GameConst::maxServiceQueue));
    bool isOther = pose.otherClip && Random::Range(0, 2) == 1;
    bather().PlayActionAnim(isOther ? pose.otherClip : pose.clip);

    if (building == ShowerRoom) {
        // The shower service has not begun yet. NakedCDFinishCB starts its countdown once the
        // clothes are off, hence the return before RunServiceCD.
        nakedCD.Set(Tessel::Math_F::FloatToInt1000(GameConst::changeClothCD));
        return;
    }
    if (building == MassageRoom) {
        // There may be no staff, or staff without an Animation. anim then stays empty and the
        // service runs all the same.
        if (Ref<SceneObject> staff = Services().GetCreateNPC(building, int(seat)))
            anim = staff->GetComponentInChildren<Animation>();
        if (anim) anim->Play(GameConst::anim_massage);
    }
    if (pose.isInUse) {
        showerEff = Services().GetServiceNPC(building, int(seat));
        SwitchObject(showerEff, true);
    }
    RunServiceCD();
}

void StateBatherInService::RunServiceCD() {
    // From here on an arrival means that the bather has walked out again.
    isDoService = true;
    serviceCD.Run(bather().stayBuildingID, bather().serviceIdx);
}

void StateBatherInService::NakedCDFinishCB() {
    bather().ChangeCloth(&Config::changeclothCell::naked);
    bather().PlayActionAnim(GameConst::anim_shower);
    eff = bather().ShowEffect(GameConst::eff_shower);
    showerEff = Services().GetServiceNPC(ShowerRoom, bather().serviceIdx);
    SwitchObject(showerEff, true);
    RunServiceCD();
}

void StateBatherInService::ServiceCDFinishCB() {
    // showerEff is still empty for seats that show nothing, so SwitchObject has to accept an empty
    // reference.
    SwitchObject(showerEff, false);
    if (bather().stayBuildingID == ShowerRoom) {
        bather().PlayActionAnim(GameConst::anim_idle);
        // The water must be switched off before eff is turned over to the fog, since eff is the
        // only hold this state has on it. The finish is asked for in SwimCDFinishCB, after drying.
        SwitchObject(eff, false);
        eff = bather().ShowEffect(GameConst::eff_fog);
        swimCD.Set(Tessel::Math_F::FloatToInt1000(GameConst::changeClothCD));
        return;
    }
    if (anim) anim->Play(GameConst::anim_idle);
    SendApplyFinishService();
}

void StateBatherInService::SwimCDFinishCB() {
    SwitchObject(eff, false);
    bather().ChangeCloth(&Config::changeclothCell::swimsuit);
    Trace(Guide().isTraceServiceFinish, 4);
    SendApplyFinishService();
}

void StateBatherInService::SendApplyFinishService() {
    bather().PlayActionAnim(GameConst::anim_walk);
    Send(GameMessageDefine::BatherApplyFinishService, bather().stayBuildingID, TypeQueue::NA,
         Const::Invalid_Int);
}

void StateBatherInService::OnReply(const BathService& reply) {
    if (reply.messageID != GameMessageDefine::BatherApplyFinishServiceReply ||
        reply.buildingID != bather().stayBuildingID)
        return;
    bather().PlayExpression(ResType::BatherExp_Happy);
    // The state does not end with the reply: the bather first walks out, and OnArrived then moves
    // it on to ServiceHold.
    BatherHelper::GoOut(bather(), bather().stayBuildingID, bather().serviceIdx);
}

}
