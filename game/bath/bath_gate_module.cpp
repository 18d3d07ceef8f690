/*
 * Spawns bathers by two countdowns. The regular one starts itself again after each bather, for as
 * long as the module runs; the second one serves the opening burst and stops when enough have
 * come. Both are advanced by Tick and dropped in Release, and their callbacks point to this
 * module, so Release has to come before it is destroyed.
 */
#include "game/bath/bath_gate_module.h"

#include "framework/math_f.h"
#include "game/bath/bather_helper.h"
#include "game/bath/bather_state.h"
#include "game/bath/model_bath_house.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "tables/bath/bath_global.h"
#include "tables/bath/bath_guide.h"

namespace Game {

static const GlobalData::ModelBathHouse& LockerRoom() { return *Hub().modelBathHouseS->GetModel(); }

static void SpawnBather() {
    BatherHelper::Spawn(ResType::Bather, EntityFuncType::Bather_Normal,
                        BatherState::EnterBathCenter);
}

void BathGateModule::Init() {
    SpawnBather();
    spawnCDs.AddCD(LockerRoom().serviceCD, nullptr,
                   [this](Tessel::IntCD& cd, Tessel::IVoidParam*) { SpawnBatherFinishCB(cd); });
    spawnCDs.Run();

    // Without the burst, spSpawnCDs stays empty. Tick and Release still call it.
    if (Hub().bathPlayerData->guideStage <= Config::GuideStage_Enum::Stage_1) return;
    SpSpawnBather();
    int frequency = Config::bath_globalConfig::getInstace().offline_addpeople_frequency;
    // The frequency is in bathers per second, so 4 gives an interval of 0.25 seconds. The cast
    // matters: in whole numbers 1 / 4 would be 0.
    spSpawnCDs.AddCD(Tessel::Math_F::FloatToInt1000(1 / float(frequency)), nullptr,
                     [this](Tessel::IntCD& cd, Tessel::IVoidParam*) { SpSpawnBatherFinishCB(cd); });
    spSpawnCDs.Run();
}

void BathGateModule::Release() {
    spawnCDs.Release();
    spSpawnCDs.Release();
}

void BathGateModule::Tick(int deltaTimeMS) {
    spawnCDs.Tick(deltaTimeMS);
    spSpawnCDs.Tick(deltaTimeMS);
}

// A new interval holds from the next bather on.
void BathGateModule::SpawnBatherFinishCB(Tessel::IntCD& cd) {
    SpawnBather();
    // ResetOrg takes over a new length, so an upgrade of the gate takes effect here. The burst
    // uses Reset, which keeps the length it began with.
    cd.ResetOrg(LockerRoom().serviceCD);
    cd.Run();
}

void BathGateModule::SpSpawnBather() {
    BatherHelper::SpawnSpEnter(ResType::Bather, EntityFuncType::Bather_Normal);
    ++spSpCount;
}

void BathGateModule::SpSpawnBatherFinishCB(Tessel::IntCD& cd) {
    SpSpawnBather();
    float share = Config::bath_globalConfig::getInstace().offline_addpeople_number;
    // With a share of 0.5 and 10 places the burst ends at 5 bathers, the one from Init included;
    // fractions are cut off. The check follows the spawn, so one more bather comes after the first
    // even if the limit is lower. Returning without Run is what ends the burst.
    if (spSpCount >= int(share * float(LockerRoom().maxServiceQueue))) return;
    cd.Reset();
    cd.Run();
}

}
