/*
 * Works out how much strength has grown back and pays the cost of stages from it. The save holds
 * the strength and the start of the period that runs, and GrownStrength::At derives the present
 * strength from these and the clock, so time in which nothing ticked counts too. The strength
 * module writes that result back on its first Run, then adds a point whenever its countdown ends.
 * A second module sends coins to the player data each time a countdown of its own runs out.
 */
#include "game/crossroad/crossroad_strength.h"

#include "framework/messages.h"
#include "game/core/game_const.h"
#include "game/core/game_message_define.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "platform/clock.h"
#include "tables/zoo/global.h"
#include "ui/framework/prompt_text.h"

#include <algorithm>

using Game::GlobalData::PlayerLittleGame;
using Game::MessageCenter::GameMessageDefine;
using Tessel::MessageManager;

namespace CrossRoadGame {

static PlayerLittleGame& Save() { return Hub().playerData->playerLittleGame; }
static int maxStrength() { return Config::globalConfig::getInstace().MaxStrength; }
static int increaseOnePointSec() {
    return int(Config::globalConfig::getInstace().IncreaseOnePointSec);
}

// With a period of 300 s, a start 700 s ago and a strength of 1, two points have grown: the result
// is 3, and the period that runs began 100 s ago. The grown strength is not written to the save
// here; that is up to the caller.
GrownStrength GrownStrength::At(PlayerLittleGame& save, std::int64_t now) {
    save.increaseStrengthTicks = std::min(save.increaseStrengthTicks, now);
    const std::int64_t elapsed = now - save.increaseStrengthTicks;
    const std::int64_t period = increaseOnePointSec() * Clock::TicksPerSecond;
    const int strength = std::clamp(save.strength, 0, maxStrength());
    // Capped while still 64 bits wide, so that a very long absence fits the int below.
    const std::int64_t grown = std::min<std::int64_t>(elapsed / period, maxStrength());
    return {std::min(strength + int(grown), maxStrength()), now - elapsed % period};
}

bool HasStrengthFor(int stageID) {
    return stageID <= 1 || GrownStrength::At(Save(), Clock::LocalTicks()).strength > 0;
}

bool HasStrengthOrPrompt(int stageID) {
    if (HasStrengthFor(stageID)) return true;
    PromptText::CreatePromptText("Ui_Text_133");
    return false;
}

void CrossRoadStrengthModule::Init() {
    MessageManager::GetInstance()->Regist<&CrossRoadStrengthModule::OnAddStrength>(
        GameMessageDefine::AddStrength, this);
}

void CrossRoadStrengthModule::Run() {
    GameModule::Run();
    if (multiCD) return;
    multiCD = std::make_unique<Tessel::MultiIntCD>();
    // Needs multiCD, as it adds the countdown there.
    AddStrengthCD();
    multiCD->Run();
}

void CrossRoadStrengthModule::Tick(int deltaTimeMS) {
    if (CouldRun() && multiCD) multiCD->Tick(deltaTimeMS);
}

void CrossRoadStrengthModule::Stop() {
    GameModule::Stop();
    if (multiCD) multiCD->Stop();
}

void CrossRoadStrengthModule::Pause() {
    GameModule::Pause();
    if (multiCD) multiCD->Pause();
}

// Stops the old countdown first, or two of them would give points for the same time. At full
// strength none is started.
void CrossRoadStrengthModule::AddStrengthCD() {
    const std::int64_t now = Clock::LocalTicks();
    const GrownStrength grown = GrownStrength::At(Save(), now);
    Save().strength = grown.strength;
    if (Save().intCD) Save().intCD->Stop();
    if (grown.strength >= maxStrength()) return;
    Save().increaseStrengthTicks = grown.periodStart;
    // Less than a whole period, so at least one second is left to count. If 100 s of 300 s have
    // gone by, the countdown takes 200,000 ms.
    const auto waited = int((now - grown.periodStart) / Clock::TicksPerSecond);
    Save().intCD = multiCD->AddCD((increaseOnePointSec() - waited) * 1000,
                                  [this](int, Tessel::IntCD&) { CallbackStrengthCD(); });
}

// Strength may have been filled by a message meanwhile, so it is checked again before the point is
// given.
void CrossRoadStrengthModule::CallbackStrengthCD() {
    if (Save().strength >= maxStrength()) return;
    ++Save().strength;
    MessageManager::GetInstance()->Send(GameMessageDefine::BroadcastChangedStrength);
    OnAddMultiCD();
}

void CrossRoadStrengthModule::OnAddMultiCD() {
    if (Save().strength >= maxStrength()) return;
    Save().intCD = multiCD->AddCD(increaseOnePointSec() * 1000,
                                  [this](int, Tessel::IntCD&) { CallbackStrengthCD(); });
    // Saved along with the new countdown, so that At measures the same period from the clock.
    Save().increaseStrengthTicks = Clock::LocalTicks();
}

void CrossRoadStrengthModule::OnAddStrength(Tessel::MessageInt& message) {
    // A reference into the save: the second check sees what AddStrengthCD has just written.
    int& strength = Save().strength;
    // The clock may be a moment ahead of the countdown.
    if (strength + message.val < 0) AddStrengthCD();
    if (strength + message.val < 0) Fail("体力小于0  之前{0},  增加{1}", strength, message.val);
    strength += message.val;
    MessageManager::GetInstance()->Send(GameMessageDefine::BroadcastChangedStrength);
    // The first point that is missing begins to grow; with more of them one grows already.
    if (message.val < 0 && maxStrength() - strength == 1) OnAddMultiCD();
}

void CrossRoadLeaveZooCoinModule::Init() {
    CD.ResetOrg(Config::globalConfig::getInstace().LeaveSceneCoinCD * 1000);
    CD.Run();
}

void CrossRoadLeaveZooCoinModule::Tick_CD(int ms) {
    CD.Tick(ms);
    if (!CD.IsRunning() || CD.cd > 0) return;
    // Read before the reset, and measured rather than assumed: if cd stands at -16 with an org of
    // 60,000, then 60,016 ms are paid.
    const int elapsed = CD.org - CD.cd;
    CD.Reset();
    ZooAddCoin(elapsed);
}

void CrossRoadLeaveZooCoinModule::ZooAddCoin(int deltaTimeMs) {
    const BigInt perMinute =
        Game::PlayerDataModule::LeaveScenePerMinCoin(Game::GameConst::First_SceneID, true);
    Game::MessageCenter::SetValueOfPlayerData::Send(GameMessageDefine::AddCoinOfPlayerDataMSSC, 0,
                                                    BigInt(perMinute * deltaTimeMs / 60'000), 0);
}

}
