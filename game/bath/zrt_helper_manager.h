#pragma once

#include "framework/singleton.h"
#include "net/model_server.h"
#include "net/service_request.h"
#include "platform/big_int.h"
#include "platform/routine.h"
#include "platform/vector.h"

#include <functional>
#include <string>
#include <vector>

namespace Game {

namespace GlobalData {
struct BathLevel;
struct SplitDiamond;
}
namespace ServerMessage {
struct S2C_GetPlayerData;
}

// Turns the game server's answers into the player's coins and diamonds. The balance that counts is
// the server's word and never worked out here; the screen shows on top of it what the server has
// not heard of. Coins are decimal texts where the answers have them so.
class ZRTHelperManager : public Tessel::Common::SingletonMono<ZRTHelperManager> {
public:
    // Groups of requests that can be switched off.
    bool isOffline = true;     // income of the time away
    bool isCheckOut = true;    // reports of check-outs and refreshes of the save
    bool isVending = true;     // vending machine
    bool isQuickMoney = true;  // videos for quick money
    bool isLuck = true;        // lucky wheel

    static void SetLogicCoin(const std::string& coin);
    static void SetLogicCoinAddDisplayCoin(const std::string& setCoin, const std::string& addCoin);
    // After the video for the time away: the balance comes without the reward.
    static void SetLogicCoinAtOfflineAD(const std::string& setCoin, const std::string& addCoin);
    static void AddCoinWithOutMsg(const BigInt& coin);
    static void AddCoin(const std::string& coin, bool isLogicMsg, bool isDisplayMsg);
    // Coins fly across the main screen; no balance changes.
    static void OnlyMoneyEff(const BigInt& coin);
    static void OnlyModifyMainCoinDiamondByLogic();

    // tomorrowDiamond: what videos will pay tomorrow; -1 when the answer does not tell.
    static void SetLogicDimondAddDisplayDiamond(int setDiamond, int addDiamond, bool isEffect,
                                                int tomorrowDiamond);
    // The diamonds fly from a point of the scene.
    static void SetLogicDimondAddDisplayDiamondEx(int setDiamond, int addDiamond, Vector3 worldPos,
                                                  bool isEffect);

    // Shows the progress of the centre's level, and congratulates on a new one unless the tutorial
    // or the cash-out page is in the way.
    static void TriggerBathLevelUpgrade(const GlobalData::BathLevel& bathLevel);

    // Replaces the save by the server's, and the running centre follows. So a request that failed
    // is caught up with, for its answer alone may have got lost. The server is asked until it
    // answers. Whoever waits for that in this scene hears when the save is there, before pages are
    // drawn anew; and who cannot wait long, when a try fails.
    static void RefreshSave(std::function<void()> then = nullptr,
                            std::function<void()> onFailure = nullptr);
    // The same after a pause, for what may fail again and again.
    static void RefreshSaveSoon();
    // For a request of the player that failed: says so, and refreshes the save. What the server
    // refuses was done before, so nothing is said.
    static void CatchUp(int sendId, const Skelmir::Common::Service::ServiceError& error);
    // The same, and then opens what the player asks for, mostly a page that spends money. Only the
    // last one that waits is opened.
    void C2S_GetPlayerData(std::function<void()> open);
    bool IsPageWanted() const { return pageAfterSave || pageAfterNews; }

    // Builder for the queue: collects today's diamonds from friends or from videos.
    static void C2S_TransTodayDiamond(const GlobalData::ModelServer::ParamTransTodayDiamond& param);

    static int GetSplitDiamond(const GlobalData::SplitDiamond& share);

private:
    struct Waiting {
        std::function<void()> then;
        std::function<void()> onFailure;
    };

    void AskForSave();
    void OnGetPlayerData_Success(const ServerMessage::S2C_GetPlayerData& reply,
                                 const std::vector<Waiting>& reached);
    void OnGetPlayerData_Failure();

    bool HasNews() const;
    bool IsNewsFirst() const;
    Routine OpenAfterNews();

    std::vector<Waiting> waiting;  // for the next save
    bool isQueued = false;         // the request for it
    bool isPausing = false;        // after a failure

    std::function<void()> news;           // of a new level
    std::function<void()> pageAfterSave;  // what the player wants to open
    std::function<void()> pageAfterNews;  // the same, when news come first
    int toldLevel = 0;  // the server repeats it until it hears of the next request
};

}
