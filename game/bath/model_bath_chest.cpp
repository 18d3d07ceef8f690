/*
 * Sells draws of decorations, with the price taken off the shown balances at once and settled when
 * the server answers. CatchDecorate holds the price and queues the request. A success books the
 * balances; a failure makes a second request, a claim, and then loads the save again. Each of
 * these ways ends in EndDraw, which lifts the hold and admits the next draw. CatchDecorate_old
 * draws by itself with the chances of the tables and involves neither price nor server.
 */
#include "game/bath/model_bath_chest.h"

#include "framework/const.h"
#include "framework/math_f.h"
#include "framework/messages.h"
#include "game/bath/bath_server_module.h"
#include "game/bath/model_display.h"
#include "game/bath/rates.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "tables/bath/bath_chest.h"
#include "tables/bath/bath_decorate.h"
#include "ui/framework/prompt_text.h"

#include <algorithm>

namespace Game::GlobalData {

using namespace ServerMessage;
using MessageCenter::GameMessageDefine;

// The chests of the running scene; the first scene has none.
static const Config::bath_chestCell* Chest() {
    return Config::bath_chestConfig::getInstace().getCell(Hub().bathPlayerData->sceneID);
}

void ModelBathChest::Init() {
    // A draw left over from before is closed as paid, so its price leaves the held sums without a
    // message to the screen.
    EndDraw(true);
    SetChestCost();
}

void ModelBathChest::SetChestCost() {
    const Config::bath_chestCell* chest = Chest();
    if (!chest) return;
    const int opened = Hub().bathPlayerData->chestNum;
    BigInt tenCoins;
    int tenDiamonds = 0;
    // Each chest has its own price. With 3 opened, one chest costs the price for 3, and ten cost
    // the sum of the prices for 3 to 12.
    for (int i = 0; i < 10; ++i) {
        tenCoins += Rates::ChestCoins(*chest, opened + i);
        tenDiamonds += Rates::ChestDiamonds(*chest, opened + i);
    }
    CostCoin.SetCoin(Rates::ChestCoins(*chest, opened));
    CostTenCoin.SetCoin(tenCoins);
    CostDiamond.SetDiamond(Rates::ChestDiamonds(*chest, opened));
    CostTenDiamond.SetDiamond(tenDiamonds);
}

bool ModelBathChest::CouldCatch(bool isLimitChestNum) const {
    const Config::bath_chestCell* chest = Chest();
    return chest && (!isLimitChestNum || Hub().bathPlayerData->chestNum <= chest->pricelvmax);
}

// Tells how many decorations there are to show.
static void TellOpened(bool isLimitChestNum, int num) {
    Tessel::MessageInt::Send(isLimitChestNum ? GameMessageDefine::OpenChest
                                             : GameMessageDefine::OpenChestWithOutLimitChestNum,
                             num);
}

void ModelBathChest::CatchDecorate(int num, bool isLimitChestNum, bool payDiamond) {
    // A second draw is refused while one is under way, because price, priceDiamonds and
    // isLimitChestNum can describe only one.
    if (!CouldCatch(isLimitChestNum) || isDrawing) return;
    this->isLimitChestNum = isLimitChestNum;
    const bool isOne = num == 1;
    // The price that is not set here is still 0 from the last EndDraw. Without the limit both are
    // 0, and Hold changes nothing and sends nothing.
    if (isLimitChestNum && payDiamond)
        priceDiamonds = (isOne ? CostDiamond : CostTenDiamond).GetInt();
    if (isLimitChestNum && !payDiamond) price = (isOne ? CostCoin : CostTenCoin).GetBigInt();
    Hold(price, priceDiamonds);
    isDrawing = true;
    // A draw cannot take along what the server has not heard of.
    BathServerModule::Report();
    Hub().modelServer->PushSend<ModelServer::ParamInt>(
        [this, payDiamond](const ModelServer::ParamInt& param) {
            C2S_DecorateShow(param.val, payDiamond);
        },
        {num});
}

// The screen shows the change; the balances themselves follow with the answer.
void ModelBathChest::Hold(const BigInt& coins, int diamonds) {
    using MessageCenter::BroadcastValueOfPlayerData;
    // Negative amounts undo a hold: the sums fall and the messages announce a gain.
    Hub().modelDisplay->heldCoins += coins;
    Hub().modelDisplay->heldDiamonds += diamonds;
    if (coins != 0)
        BroadcastValueOfPlayerData::Send(GameMessageDefine::BroadcastViewFinishModifyCoin, 0, 0, 0,
                                         -coins);
    if (diamonds != 0)
        BroadcastValueOfPlayerData::Send(GameMessageDefine::BroadcastFinishModifyDiamond, 0,
                                         -diamonds, 0, 0);
}

void ModelBathChest::EndDraw(bool isPaid) {
    isDrawing = false;
    // The prices are cleared as they are read, so ending a draw twice does not change the held
    // sums a second time.
    const BigInt coins = std::exchange(price, 0);
    const int diamonds = std::exchange(priceDiamonds, 0);
    // An unpaid price is given back visibly. A paid one only leaves the held sums, since by then
    // the balance itself has the cost.
    if (!isPaid) return Hold(-coins, -diamonds);
    Hub().modelDisplay->heldCoins -= coins;
    Hub().modelDisplay->heldDiamonds -= diamonds;
}

void ModelBathChest::C2S_DecorateShow(int num, bool payDiamond) {
    C2S_DecorateShowEx request;
    request.is10x = num == 10;
    request.payDiamond = payDiamond;
    auto show = [this](int, const S2C_DecorateShow& result) { OnSendDecorateShow_Success(result); };
    auto fail = [=, this](int, const auto&) { OnSendDecorateShow_Failure(num); };
    // The request type for coins needs its namespace, because the member function of the same name
    // hides it here.
    if (payDiamond)
        AskForScene<S2C_DecorateShow>(request, show, fail);
    else
        AskForScene<S2C_DecorateShow, ServerMessage::C2S_DecorateShow>(request, show, fail);
}

// Those that the tables know, from their keys with a bar between them.
static std::vector<int> Decorations(const std::string& text) {
    std::vector<int> keys;
    // There is one key more than there are bars: "3|7|12" has two bars and three keys. An empty
    // text would count as one key, so it is left out.
    const auto count = std::ranges::count(text, '|') + 1;
    if (!text.empty())
        for (const BigInt& key : Amounts(text, std::size_t(count)))
            if (Config::bath_decorateConfig::getInstace().getCell(int(key.get_si())))
                keys.push_back(int(key.get_si()));
    return keys;
}

void ModelBathChest::OnSendDecorateShow_Success(const S2C_DecorateShow& result) {
    decorates = Decorations(result.decorate);
    if (result.decorate.empty()) PromptText::CreatePromptText("chest_full");
    // With nothing to show the price goes back, and the balances stay untouched.
    if (decorates.empty()) return EndDraw(false);
    ZRTHelperManager::SetLogicCoin(result.leftCoin);
    // The price must be subtracted before EndDraw, which sets it to 0. Coins need no such sum, as
    // the answer brings what is left of them.
    Hub().bathPlayerData->SetDiamond(Hub().bathPlayerData->GetDiamond().GetInt() - priceDiamonds);
    EndDraw(true);
    TellOpened(isLimitChestNum, int(decorates.size()));
}

// The chest may be paid and open all the same, when only the answer got lost. Then the server hands
// out what was in it, and its save has the balances and counts the chest.
void ModelBathChest::OnSendDecorateShow_Failure(int num) {
    C2S_Decorate claim;
    claim.is10x = num == 10;
    auto show = [this](int, const S2C_Decorate& reply) {
        decorates = Decorations(reply.decorate);
        ZRTHelperManager::RefreshSave([this] {
            EndDraw(true);
            TellOpened(false, int(decorates.size()));
        });
    };
    auto fail = [this](int, const auto& error) {
        TellFailure(error.IsRefusal());
        // Whether the server took the price or not, the save just loaded has its balances, so the
        // hold is dropped and not given back.
        ZRTHelperManager::RefreshSave([this] { EndDraw(true); });
    };
    PushToQueue([=] { AskGameServer<S2C_Decorate>(claim, show, fail); });
}

std::vector<int> ModelBathChest::Drops(const BathStageData& stage, std::vector<float>& chances) {
    std::vector<int> keys;
    for (int key : Config::bath_chestConfig::getInstace().Row(stage.sceneID).dropgroup) {
        const auto& row = Config::bath_decorateConfig::getInstace().Row(key);
        const auto service = stage.GetService(row.BuildID);
        // A decoration at its last level is left out, and so is one whose service is not built.
        if (!service || service->decorationList.at(std::size_t(row.ID)).lv >= row.pricelvmax)
            continue;
        // Both lists grow together, so an index drawn from the chances finds its key. As chances
        // is not cleared, it has to come in empty.
        chances.push_back(float(row.chance));
        keys.push_back(key);
    }
    return keys;
}

void ModelBathChest::CatchDecorate_old(int num, bool isLimitChestNum) {
    if (!CouldCatch(isLimitChestNum)) return;
    decorates.clear();
    std::vector<float> chances;
    const std::vector<int> keys = Drops(Hub().bathPlayerData->GetBathStageData(), chances);
    if (keys.empty()) return PromptText::CreatePromptText("chest_full");
    // The list of drops is made once for all draws, so the same decoration can come up several
    // times.
    for (int i = 0; i < num; ++i) {
        const int drawn = Tessel::Math_F::TableProbability(chances);
        if (drawn != Tessel::Const::Invalid_Int) decorates.push_back(keys[std::size_t(drawn)]);
    }
    TellOpened(isLimitChestNum, num);
}

}
