#pragma once

#include "game/core/game_messages.h"
#include "game/core/game_module.h"
#include "net/model_server.h"
#include "net/server_messages.h"

namespace Game {

namespace GlobalData {
struct BathBuffData_S;
struct BuffRatios;
}

// Runs the timed buffs. The game server grants them and says what they are worth; here they count
// down, and what a kind of buff is worth holds while one of it is live. The module also asks for
// the income of the time away, and begins with the buffs only when it has the answer. The time in
// which the computer slept, or the window was minimised, counts as well.
class BathBuffModule_S : public GameModule {
public:
    explicit BathBuffModule_S(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Tick(int deltaTimeMS) override;

    // Take over what the server sent: into the save, and from there to the live buffs.
    static void BathBuffData_S2C(const GlobalData::BathBuffData_S& server);
    static void BathBuffDataToLogic();

    // Keeps a ratio in the save. A new one is announced, and incomes follow it.
    static void StoreRatio(float& saved, float ratio, int messageID);

    // Builders for the queue: a page announces a rewarded video, and tells that it was watched.
    static void C2S_ADRewardStart(const GlobalData::ModelServer::ParamADStart& param);
    static void C2S_ADRewardFinish(const GlobalData::ModelServer::ParamADFinish& param);

private:
    void OnAddBuff(MessageCenter::BroadcastNum& message);
    int TimePassed(int deltaTimeMS);
    GlobalData::BuffRatios TickBuffs(int ms);

    void CalcOffline(bool forceCalc);
    void AskForTimeAway();
    void C2S_OfflineReward(int adID);
    void OnSendOffline_Success(const ServerMessage::S2C_OfflineReward& result);
    void ProcessOffline(const ServerMessage::S2C_OfflineReward& result);
    static void OnADFailure(bool isRefused, const std::function<void()>& tellPage);

    std::int64_t lastTick = 0;          // UTC ticks
    double behind = 0;                  // ms that the game's time is behind the time of day
    int untilAskingMS = 0;              // for the time away, after a sleep or a failure
    bool isLoadScene = false;           // the buffs run
    bool isNeedProcessOffline = false;  // the answer waits for the main screen
    ServerMessage::S2C_OfflineReward serverResult;
};

}
