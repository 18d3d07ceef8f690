/*
 * Sells levels and stages of open little zoos and opens new ones, with one grid cell for each
 * little zoo. Cells are drawn from the player's data, and the buttons only send requests; the
 * broadcasts registered in Awake then redraw the page or close it. A level can be bought by a tap
 * or by holding the button, with rhythm timing the hold and IsLongOnClick keeping a second request
 * back until the level broadcast has come. During the guide Offer shuts the buttons it does not
 * point at, and drawing the wanted button can move the guide on.
 */
#include "ui/zoo/ui_new_idle_build_page.h"

#include "framework/miner_big_int.h"
#include "framework/sound_manager.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/income_module.h"
#include "game/zoo/little_zoo_prices.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "tables/zoo/stagecoefficient.h"
#include "ui/framework/page_mgr.h"
#include "ui/zoo/ui_new_idie_guide_page.h"

#include <algorithm>

using Game::InComeModule;
using Game::NewBieGuide;
using Game::PlayerDataModule;
using Game::MessageCenter::SetDetailValueOfPlayerData;
using Tessel::MinerBigInt;
using ID = Game::MessageCenter::GameMessageDefine;

static const Config::buildupCell& Row(int littleZooID) {
    return Config::buildupConfig::getInstace().Row(littleZooID);
}

// A button that the guide may have freed. It stays free until its deed is done.
static void Offer(const SceneObject& button, bool isAffordable, bool isGuidedTo) {
    // Outside the guide the price alone decides. During it both must hold, so other buttons stay
    // shut even for a player who can pay.
    UIPage::SwitchButtonUnClickable(button.GetComponent<Button>(),
                                    isAffordable && (isGuidedTo || !ZooPage::IsGuiding()));
    // Follows the guide alone, so it also marks a button the player cannot afford yet.
    button.Child("effectNode")->SetActive(isGuidedTo);
}

void UINewIdleBuildPage::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    littleZooIDList = LittleZooIDs();
    scrollGridVertical =
        AddGrid("UIPage", "OpenInfogroup", [this](ScrollGridCell& cell) { OnCellUpdate(cell); });
    scrollGridVertical->SetCellCount(int(littleZooIDList.size()));

    using Page = UINewIdleBuildPage;
    auto* bus = Tessel::MessageManager::GetInstance();
    bus->Regist<&Page::OnBroadcastNeedUpdataUI>(ID::BroadcastCoinOfPlayerDataMSSC, this);
    // Stages cost hearts, so a change of hearts redraws the cells as a change of coins does.
    bus->Regist<&Page::OnBroadcastNeedUpdataUI>(ID::BroadcastHeartOfPlayerData, this);
    bus->Regist<&Page::OnBroadcastPenguinLittleZooLevel>(ID::BroadcastPenguinLittleZooLevel, this);
    bus->Regist<&Page::OnBroadcastPenguinLittleZooStage>(ID::BroadcastPenguinLittleZooStage, this);
}

// If m_data holds an ID, its place in littleZooIDList is the cell to centre: with a list of 11,
// 12, 13, a tapped 12 gives cell 1.
void UINewIdleBuildPage::Active() {
    ZooPage::Active();
    // A request left unanswered when the page was last open would otherwise block the next hold.
    IsLongOnClick = false;
    if (IsGuidingAt(NewBieGuide::Step_5))
        UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_6);
    // Who has tapped a little zoo looks for it.
    if (const int* tapped = std::any_cast<int>(&m_data))
        scrollGridVertical->CenterToSelected(
            int(std::ranges::find(littleZooIDList, *tapped) - littleZooIDList.begin()));
}

void UINewIdleBuildPage::Refresh() { scrollGridVertical->RefreshAllCells(); }

void UINewIdleBuildPage::OnCellUpdate(ScrollGridCell& cell) {
    const auto& littleZoos = Zoo().penguinLittleZooModuleDatas;
    const auto place = std::size_t(cell.index);
    // One index serves littleZooIDList and the player's data, so their order must match; no entry
    // or level 0 means locked.
    const bool isOpen = place < littleZoos.size() && littleZoos[place].level > 0;
    Ref<SceneObject> open = cell.Owner().Child("UIBuild_LvUp");
    Ref<SceneObject> locked = cell.Owner().Child("LockInfogroup");
    open->SetActive(isOpen);
    locked->SetActive(!isOpen);
    if (isOpen)
        InitUpgradeCellUI(*open, cell.index);
    else
        InitNoUpgradeCellUI(*locked, cell.index);
}

void UINewIdleBuildPage::InitUpgradeCellUI(const SceneObject& form, int place) {
    const auto& littleZoo = Zoo().penguinLittleZooModuleDatas[std::size_t(place)];
    const Config::buildupCell& row = Row(littleZoo.littleZooID);
    const BigInt income = InComeModule::CalcPerTimeLittleZooIncomeCoin(littleZoo, 0);
    const std::string part = "ParameterGroup/Parameter/Parameter_";
    Draw(form, part + "1/Icon", AnimalIcon(row.NormalAnimal));
    Write(form, part + "1/Text_1", GetL10NString(row.buildname));
    Write(form, part + "1/Text_2",
          GetL10NString("Ui_Text_188", MinerBigInt::ToDisplay(income), row.goldgettime));

    Draw(form, part + "2/Icon", AnimalIcon(row.ReserveAnimal));
    Write(form, part + "2/Text_1", GetL10NString("Ui_Text_140", AnimalName(row.ReserveAnimal)));
    Write(form, part + "2/Level/LvText", std::to_string(littleZoo.level));
    // The second argument is the number of levels ahead, so this is what one more level adds: 150
    // against 120 now shows +30.
    const BigInt gain = InComeModule::CalcPerTimeLittleZooIncomeCoin(littleZoo, 1) - income;
    Write(form, part + "2/Text_3", "+" + MinerBigInt::ToDisplay(gain));
    form.Child(part + "2/Text_3")->SetActive(littleZoo.level < row.lvmax);
    InitLevelButton(*form.Child(part + "2/Button"), place);

    const int stage = littleZoo.stage;
    Write(form, part + "3/Level/LvText", std::to_string(stage));
    Write(form, part + "3/Text_2", GetL10NString(stage > 0 ? "Ui_Text_139" : "Ui_Text_186"));
    // Stage 0 has no bonus to raise and the last stage no next one, so Row(stage + 1) is read only
    // in between.
    const bool earnsMore = stage > 0 && stage < row.stagelvmax;
    form.Child(part + "3/Text_3")->SetActive(earnsMore);
    if (earnsMore) {
        const auto& next = Config::stagecoefficientConfig::getInstace().Row(stage + 1);
        // A coefficient of 2 shows as +100%.
        Write(form, part + "3/Text_3", Format("+{0}%", (next.coefficient - 1) * 100));
    }
    InitStageButton(*form.Child(part + "3/Button"), place);
}

void UINewIdleBuildPage::InitLevelButton(SceneObject& button, int place) {
    const auto& littleZoo = Zoo().penguinLittleZooModuleDatas[std::size_t(place)];
    const int littleZooID = littleZoo.littleZooID;
    const BigInt price = PlayerDataModule::GetUpgradeLittleZooLevelCoin(littleZoo);
    const bool isGrown = littleZoo.level >= Row(littleZooID).lvmax;
    Write(button, "NeedGoldNum", isGrown ? "MAX" : MinerBigInt::ToDisplay(price));
    Ref<Button> control = button.GetComponent<Button>();
    // The button is set up again at each redraw; without this, one tap would buy a level for every
    // redraw so far.
    control->onClick.RemoveAllListeners();
    control->onClick.AddListener([=, this] {
        // A click that only ends a hold must not buy one level more.
        if (rhythm.EndsHold()) return;
        BtnScaleAnim(&control->Owner());
        BuyLevel(littleZooID);
    });
    Ref<RepeatButton> repeat = button.GetComponent<RepeatButton>();
    if (!repeat) {
        repeat = button.AddComponent<RepeatButton>();
        repeat->onRelease.AddListener([this] { rhythm.Reset(); });
    }
    repeat->onPress.RemoveAllListeners();
    repeat->onPress.AddListener([=, this] {
        // The hold comes through RepeatButton, a component of its own, so it has to ask whether
        // the Button is shut.
        if (!IsGuiding() && control->interactable) OnLongPressButton_New(littleZooID);
    });

    // Level 5 ends this deed. The same bound stands in OnBroadcastPenguinLittleZooLevel and in the
    // guide's PassWhatIsDone, so the three must change together.
    const bool isGuided = (IsGuidingAt(NewBieGuide::Step_6) || IsGuidingAt(NewBieGuide::Step_7)) &&
                          littleZoo.level < 5;
    Offer(button, !isGrown && Coins() >= price, isGuided);
    if (isGuided) UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_7);
}

void UINewIdleBuildPage::InitStageButton(const SceneObject& button, int place) {
    const auto& littleZoo = Zoo().penguinLittleZooModuleDatas[std::size_t(place)];
    const int littleZooID = littleZoo.littleZooID;
    const BigInt price = PlayerDataModule::GetUpgradeLittleZooStageCoin(littleZoo);
    const bool isFinest = littleZoo.stage >= Row(littleZooID).stagelvmax;
    Write(button, "NeedGoldNum", isFinest ? "MAX" : MinerBigInt::ToDisplay(price));
    BindCellButton(button.GetComponent<Button>(), [=] {
        SetDetailValueOfPlayerData::Send(ID::SetPenguinLittleZooStage, littleZooID, 1, 0);
    });
    const bool isGuided =
        (IsGuidingAt(NewBieGuide::Step_23) || IsGuidingAt(NewBieGuide::Step_24)) && place == 0 &&
        littleZoo.stage < 1;
    Offer(button, !isFinest && Hearts() >= price, isGuided);
    if (isGuided) UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_24);
}

void UINewIdleBuildPage::InitNoUpgradeCellUI(const SceneObject& form, int place) {
    const int littleZooID = littleZooIDList[std::size_t(place)];
    const Config::buildupCell& row = Row(littleZooID);
    const BigInt price = Game::LittleZooPrices::AddNewPenguinLittleZooCoin(littleZooID);
    const std::string parts = "UIBuild_LvUp/ParameterGroup/";
    Write(form, parts + "Text_Name", GetL10NString(row.buildname));
    Draw(form, parts + "AnimalIcon", AnimalIcon(row.NormalAnimal));
    Write(form, parts + "OpenButton/Text_2", MinerBigInt::ToDisplay(price));
    const SceneObject& button = *form.Child(parts + "OpenButton");
    BindCellButton(button.GetComponent<Button>(),
                   [=, this] { SendGetUpgradeLittleZooOpenShow(littleZooID); });
    const bool isGuided =
        (IsGuidingAt(NewBieGuide::Step_14) || IsGuidingAt(NewBieGuide::Step_15)) && place == 1;
    // The ground comes with the last little zoo before it.
    const bool isNear = Zoo().GetPenguinLittleZooIDIndexOfDataIdx(littleZooID) >= 0;
    // Without an entry in the player's data the cell cannot be opened, and Text_First names the
    // first little zoo still closed; with next at 0 or below there is nothing to name.
    const int next = Zoo().GetFirstUnopenPenguinLittleZooID();
    form.Child(parts + "Text_First")->SetActive(!isNear && next > 0);
    if (!isNear && next > 0)
        Write(form, parts + "Text_First",
              GetL10NString("Ui_Text_145", GetL10NString(Row(next).buildname)));
    Offer(button, isNear && Coins() >= price, isGuided);
    if (isGuided) UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_15);
}

void UINewIdleBuildPage::SendGetUpgradeLittleZooOpenShow(int littleZooID) {
    Game::MessageCenter::OpenNewLittleZoo::Send(littleZooID);
    Tessel::MiniGame::SoundManager::Play(Config::globalConfig::getInstace().BuildOpenMusic);
    PageMgr::ClosePage(this);
}

// One level at a time: the next one when this one is there.
void UINewIdleBuildPage::OnLongPressButton_New(int littleZooID) {
    // IsDue is asked first, so the flag is set only when a request really goes out. std::exchange
    // returns the old value: false lets this level through, true holds it back until
    // OnBroadcastPenguinLittleZooLevel clears the flag.
    if (rhythm.IsDue() && !std::exchange(IsLongOnClick, true)) BuyLevel(littleZooID);
}

void UINewIdleBuildPage::BuyLevel(int littleZooID) {
    PageMgr::PlayButtonSound();
    SetDetailValueOfPlayerData::Send(ID::SetPenguinLittleZooLevel, littleZooID, 1, 0);
}

// A little zoo without an entry gives 0, as the first one does, so the result cannot tell them
// apart.
int UINewIdleBuildPage::OnGetLittleZooIDToDataSubscript(int littleZooID) {
    return std::max(Zoo().GetPenguinLittleZooIDIndexOfDataIdx(littleZooID), 0);
}

void UINewIdleBuildPage::OnBroadcastNeedUpdataUI(Tessel::MessageCenter::Message&) {
    if (isActive()) Refresh();
}

void UINewIdleBuildPage::OnBroadcastPenguinLittleZooLevel(Tessel::MessageCenter::Message&) {
    // Cleared before the guide's checks, since a hold waits for it outside the guide as well.
    IsLongOnClick = false;
    if (!IsGuidingAt(NewBieGuide::Step_7) || !isActive() ||
        Zoo().penguinLittleZooModuleDatas.front().level <= 4)
        return;
    PageMgr::ClosePage(this);
    PageMgr::ShowPage("UINewIdieGuidePage");
}

// The finer fence is worth a look.
void UINewIdleBuildPage::OnBroadcastPenguinLittleZooStage(Tessel::MessageCenter::Message&) {
    // The step is still Step_24 when the guide page is shown; there it closes, waits and goes on
    // to Step_25.
    if (IsGuidingAt(NewBieGuide::Step_24) && Zoo().penguinLittleZooModuleDatas.front().stage > 0)
        PageMgr::ShowPage("UINewIdieGuidePage");
    // Runs after each stage broadcast, with or without the guide.
    PageMgr::ClosePage(this);
}
