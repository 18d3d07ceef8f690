/*
 * Gives the states of a bather their common tools: requests to the command centre that carry the
 * bather's ID, and tutorial steps that are each guarded by a flag of the caller.
 */
#include "game/bath/fsm_bather.h"

#include "game/bath/bath_logic_to_guide.h"
#include "game/bath/easy_camera_trace.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "platform/log.h"
#include "tables/bath/bath_guide.h"

#include <utility>

namespace Game {

// bather() dereferences this pointer, so no state may ask for its bather once the machine is
// released.
void FSMBather::Release() {
    ownerEntity = nullptr;
    FSMMachine::Release();
}

StateBather* FSMBather::CurrentState() const {
    return static_cast<StateBather*>(GetCurrentState());
}

void StateBather::Send(int messageID, int buildingID, TypeQueue typeQueue, int idx) const {
    MessageCenter::BathService::Send(messageID, bather().entityID, buildingID, typeQueue, idx);
}

GlobalData::BathLogicToGuide& StateBather::Guide() { return *Hub().bathLogicToGuide; }

bool StateBather::IsFirstStage() {
    return Hub().bathPlayerData->guideStage <= Config::GuideStage_Enum::Stage_1;
}

void StateBather::Trace(bool& isDone, int number) const {
    // The exchange sets the flag first, so a later call with the same flag does nothing, even if
    // there was no camera trace to tell.
    if (std::exchange(isDone, true)) return;
    Log::Info(Format("SetTraceEntity {0}", number));
    if (auto* trace = EasyCameraTrace::GetInstance()) trace->SetTraceEntity(bather());
}

void StateBather::TellGuide(bool& isDone, int buildingID) {
    if (std::exchange(isDone, true)) return;
    Tessel::MessageInt::Send(MessageCenter::GameMessageDefine::EnterNextGuide, buildingID);
}

}
