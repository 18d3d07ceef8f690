#pragma once

#include "framework/int_cd.h"
#include "game/core/game_module.h"

#include <functional>
#include <vector>

namespace Game::ServerMessage {
struct S2C_CheckOut;
}

namespace Game {

// Keeps the game server informed: lets the queued requests go, one a frame at most, and reports
// every minute which services were paid for, and as a higher income ends. The server's answer holds
// the balance that counts, and now and then red packets. When all of these lie out of view, the
// main screen offers to go there.
class BathServerModule : public GameModule {
public:
    explicit BathServerModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Tick(int deltaTimeMS) override;

    // Whether payments count and are reported; a switch of the server link.
    static bool IsCheckOut();
    // Moves the paid services into a request that is about to leave, under a batch ID of their own;
    // with nothing to report that is -1, and also while the server has not confirmed the last ones,
    // unless they would become too many for one request.
    static void BuildSendCheckOut(int& batchID, std::vector<int>& buildList);
    // The server has taken a batch.
    static void ClearSendCheckOut(int batchID);
    // Sends the batches that were never confirmed once more, the oldest first, each under its old
    // ID, and goes on. The server counts each once. When one fails again, it and those after it
    // wait for the next request.
    static void ReportAgain(std::function<void()> then);
    // Reports what was paid for, if anything, without waiting for the minute to end.
    static void Report();
    // Sends a report in any case: it also tells which permanent upgrades the player has.
    static void QueueReport();
    // The same when no frame may follow: sees to it that the report leaves, and waits for each
    // answer, at most so many seconds.
    static void ReportBeforeLeaving(double seconds);

private:
    void CB_FinishSendCheckOut(Tessel::IntCD& cd);
    void ReportFallOfIncomes();
    void RefreshOnNewDay();
    static void ReportUpTo(int last, std::function<void()> then);
    static void C2S_CheckOut();
    static void OnSendCheckOutSuccess(const ServerMessage::S2C_CheckOut& result);
    static void CheckRedPackageInView();

    static inline int sendServerbatchID = 0;  // counts up for the whole run

    std::int64_t day = 0;    // the local one that the save belongs to
    bool isFalling = false;  // a higher income is about to end
    float incomeRatio = 0;   // of buffs
    Tessel::VoidParamIntCDs sendCheckOutCDs;
    Tessel::VoidParamIntCDs checkRedPackageInViewCDs;
};

}
