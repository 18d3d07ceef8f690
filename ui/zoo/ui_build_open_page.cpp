/*
 * Offers a little zoo with its price and its income, and orders it to be opened. Refresh takes the
 * ID from the page's data and keeps it with the price, and both serve the click later. The page
 * itself takes no coins: it sends OpenNewLittleZoo and leaves the rest to whoever receives it.
 */
#include "ui/zoo/ui_build_open_page.h"

#include "framework/miner_big_int.h"
#include "framework/sound_manager.h"
#include "game/core/game_message_define.h"
#include "game/zoo/income_module.h"
#include "game/zoo/little_zoo_prices.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_messages.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"

using Game::LittleZooPrices;
using Tessel::MinerBigInt;
using ID = Game::MessageCenter::GameMessageDefine;

static const std::string group = "UpButtonGroup/";

UIBuildOpenPage::UIBuildOpenPage() : ZooPage("uiprefab/UIBuildOpen") {
    // A change in coins can make the zoo affordable while the page is open, so the button has to
    // be judged again.
    RefreshOn({ID::BroadcastCoinOfPlayerDataMSSC});
}

void UIBuildOpenPage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    BindClose(group + "CloseButton");
    openButton = RegistBtnAndClick(group + "AdvertPalyButton", [this] { OnClickAddLittleZoo(); });
}

void UIBuildOpenPage::Refresh() {
    // The page must be shown with an int; std::any_cast throws on anything else.
    littleZooID = std::any_cast<int>(m_data);
    needCoin = LittleZooPrices::AddNewPenguinLittleZooCoin(littleZooID);
    const Config::buildupCell& row = Config::buildupConfig::getInstace().Row(littleZooID);
    Draw(group + "TouristIcon", SpriteOf(row.icon));
    Draw(group + "GameObject/RewardIcon", CoinIcon());
    // What its first level will bring.
    const BigInt income = Game::InComeModule::CalcPerTimeLittleZooIncomeCoin(
        Zoo().GetPenguinLittleZooModuleData(littleZooID), 1);
    // From income per goldgettime to income per minute: 50 in 10 seconds become 300.
    Write(group + "GameObject/RewardText",
          MinerBigInt::ToDisplay(BigInt(income / row.goldgettime * 60)) +
              GetL10NString("Ui_Text_67"));
    Write(group + "AdvertPalyButton/NeedNumText", MinerBigInt::ToDisplay(needCoin));
    SwitchButtonUnClickable(openButton, IsAffordable());
    openButton->Owner().Child("effectNode")->SetActive(IsGuiding());
}

// The page that shows the new little zoo off closes this one.
void UIBuildOpenPage::OnClickAddLittleZoo() {
    // Asked again at the click against the coins of this moment. A level above 0 means that the
    // zoo is open already, so another tap orders nothing.
    if (!IsAffordable() || Zoo().GetPenguinLittleZooModuleData(littleZooID).level > 0) return;
    Game::MessageCenter::OpenNewLittleZoo::Send(littleZooID);
    Tessel::MiniGame::SoundManager::Play(Config::globalConfig::getInstace().BuildOpenMusic);
}
