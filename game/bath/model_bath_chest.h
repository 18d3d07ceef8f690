#pragma once

#include "game/core/bath_money.h"
#include "net/model_server.h"

#include <vector>

namespace Game {
namespace ServerMessage {
struct S2C_DecorateShow;
}

namespace GlobalData {

struct BathStageData;

// The treasure chests of the scene: what they cost, more with every chest opened today, and what
// was in them. The game server draws the decorations.
class ModelBathChest {
public:
    std::vector<int> decorates;  // of the last draw: rows of the decoration table
    BathCoin CostCoin;
    BathCoin CostTenCoin;
    BathDiamond CostDiamond;
    BathDiamond CostTenDiamond;
    bool isLimitChestNum = false;  // the draw counts for the chests of the day

    bool isDrawing = false;  // the price is off the shown balances until the answer

    void Init();
    void Release() {}
    void SetChestCost();

    // The decorations that chests can hold, by their keys, and how often each is drawn: those of
    // services that are built, up to their last level.
    static std::vector<int> Drops(const BathStageData& stage, std::vector<float>& chances);

    // Opens one chest or ten, for coins or for diamonds. Those that a video paid for do not count
    // for the day.
    void CatchDecorate(int num, bool isLimitChestNum, bool payDiamond = false);
    // The same without the server, from the services that are built.
    void CatchDecorate_old(int num, bool isLimitChestNum);

private:
    bool CouldCatch(bool isLimitChestNum) const;
    void C2S_DecorateShow(int num, bool payDiamond);
    void Hold(const BigInt& coins, int diamonds);
    void EndDraw(bool isPaid);
    void OnSendDecorateShow_Failure(int num);
    void OnSendDecorateShow_Success(const ServerMessage::S2C_DecorateShow& result);

    BigInt price;  // of the draw under way; only one of the two is set
    int priceDiamonds = 0;
};

}
}
