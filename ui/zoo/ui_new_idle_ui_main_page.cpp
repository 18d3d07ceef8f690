/*
 * Runs the main screen of the island: the counters of what the player owns, the offer of the next
 * little zoo level, the buttons to other pages with their red points, and the guide's pointing at
 * those buttons. Messages drive it while it is shown, and a change in the player's goods goes
 * through CheckGuide and then Refresh. InitCompent_Upgrade stores which little zoo is offered and
 * whether the coins suffice; BuyLevel relies on these two fields and sends a message instead of
 * changing the save itself. The offline reward is held back by a flag until no guide is running.
 */
#include "ui/zoo/ui_new_idle_ui_main_page.h"

#include "framework/miner_big_int.h"
#include "framework/resource_manager.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/start/crossroad_start.h"
#include "game/zoo/income_module.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/zoo_income.h"
#include "net/sdk_glue.h"
#include "platform/camera.h"
#include "platform/clock.h"
#include "platform/input.h"
#include "platform/log.h"
#include "platform/ui/canvas.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "ui/framework/hold_buttons.h"
#include "ui/framework/money_effect_pages.h"
#include "ui/framework/page_mgr.h"
#include "ui/zoo/ui_collect_window_page.h"
#include "ui/zoo/ui_new_idie_guide_page.h"

#include <map>

using Game::NewBieGuide;
using Game::PlayerDataModule;
using Tessel::MinerBigInt;
using ID = Game::MessageCenter::GameMessageDefine;

static const std::string upperButtons = "SetMainShow/UpButtonGroup/";
static const std::string upgrade = "SetMainShow/LowerButtonGroup/LvUpGroup/";

static UIMoneyEffectData FlightTo(Ref<Text> counter, MoneyType type) {
    // Arrange comes before the position is read, so that the flight aims at where the counter
    // stands after the layout.
    Ui::Arrange();
    const Vector3 place = counter->Owner().Position();
    UIMoneyEffectData flight;
    flight.v = {place.x, place.y};
    flight.type = type;
    return flight;
}

UINewIdleUIMainPage::UINewIdleUIMainPage()
    : ZooPage("UIPrefab/NewIdleUIMain", UIType::Fixed, UITickedMode::Update) {
    using Page = UINewIdleUIMainPage;
    HandleWhileShown<&Page::OnUIMessage_ActiveButHidePart>(ID::UIMessage_ActiveButHidePart);
    HandleWhileShown<&Page::OnUIMessage_ActiveButShowPart>(ID::UIMessage_ActiveButShowPart);
    HandleWhileShown<&Page::OnOpenOfflineUIPage>(ID::UIMessage_OpenOfflinePage);
    // Income, animals and genius are listed beside the balances because the counters and the
    // upgrade offer are drawn from them too.
    for (int change : {ID::BroadcastCoinOfPlayerDataMSSC, ID::BroadcastHeartOfPlayerData,
                       ID::BroadcastDiamondOfPlayerData, ID::BroadcastCalcLittleZooIncome,
                       ID::BroadcastBuyPenguinNormalAnimal, ID::BroadcastSetPlayerGenius})
        HandleWhileShown<&Page::OnGetUpDataUI>(change);
    HandleWhileShown<&Page::SetTaskButton_TipsRed>(ID::BroadcastCompletePenguinTask);
    HandleWhileShown<&Page::SetTaskButton_TipsRed>(ID::ShowPenguinTaskRedPoint);
    HandleWhileShown<&Page::OnGetShowPenguinAnimalRedPoint>(ID::ShowPenguinAnimalRedPoint);
    HandleWhileShown<&Page::OnGetShowPenguinBuildRedPoint>(ID::ShowPenguinBuildRedPoint);
    HandleWhileShown<&Page::OnGetShowPenguinGeniusRedPoin>(ID::ShowPenguinGeniusRedPoin);
    HandleWhileShown<&Page::OnGuidaPageEvent_Step>(ID::GuidePageEvent_Step);
}

void UINewIdleUIMainPage::Awake(Ref<SceneObject> view) {
    // Goes straight to OrdinaryPage, so whatever ZooPage does in an Awake of its own is not run
    // for this page.
    OrdinaryPage::Awake(view);
    setMainShow = RegistObject("SetMainShow");
    animals = RegistCompent<Text>("MoneyGroup/AnimalNumber/Text");
    hearts = RegistCompent<Text>("MoneyGroup/LoveNumber/Text");
    coinsPerSecond = RegistCompent<Text>("MoneyGroup/MoneyNumber/SText");
    coins = RegistCompent<Text>("MoneyGroup/MoneyNumber/GoldText");
    geniusPoints = RegistCompent<Text>("MoneyGroup/StudyNumber/Text");
    diamonds = RegistCompent<Text>("MoneyGroup/RmbNumber/Text");

    // The name serves twice, as the path of the button below UpButtonGroup and as the key that
    // OnClickUIPageButton looks up. A new button needs an entry in that map as well, because at()
    // throws on an unknown name.
    auto leadsToPage = [this](const std::string& name) {
        return RegistBtnAndClick(upperButtons + name, [=, this] { OnClickUIPageButton(name); });
    };
    studyButton = leadsToPage("StudyButton");
    taskButton = leadsToPage("TaskButton");
    animalBuyButton = leadsToPage("AnimalBuyButton");
    buildUpButton = leadsToPage("BuildUpButton");
    ownButtons = RegistObject("SetMainShow/OwnButtonGroup");
    RegistBtnAndClick("SetMainShow/OwnButtonGroup/MapButton",
                      [] { PageMgr::ShowPage("UIMapPage"); });
    RegistBtnAndClick("SetMainShow/OwnButtonGroup/CollectButton", [] { OpenCollection(); });
    RegistBtnAndClick("SetMainShow/OwnButtonGroup/CrossRoadButton", [] { PlayCrossRoad(); });

    upgradeIcon = RegistCompent<Image>(upgrade + "IconBg");
    upgradeName = RegistCompent<Text>(upgrade + "Text_1");
    upgradeLevel = RegistCompent<Text>(upgrade + "LvText");
    upgradeGain = RegistCompent<Text>(upgrade + "Text_3");
    upgradePrice = RegistCompent<Text>(upgrade + "LvUpButton/Text_2");
    lvUpButton = RegistCompent<Button>(upgrade + "LvUpButton");
    // A click that closes a hold buys nothing more, as the hold has bought its levels through
    // OnLongPressLvUpButton.
    lvUpButton->onClick.AddListener([this] {
        if (!rhythm.EndsHold()) BuyLevel();
    });
    Ref<RepeatButton> repeat = AddCompentInChildren<RepeatButton>(upgrade + "LvUpButton");
    // Holding does nothing during the guide, so there levels come from single clicks.
    repeat->onPress.AddListener([this] {
        if (!IsGuiding()) OnLongPressLvUpButton();
    });
    repeat->onRelease.AddListener([this] { OnReleaseLvUpButton(); });

    AddCompentInChildren<EventPenetrate>("BG_Dark");
    darkness = AddCompentInChildren<CircleShaderController>("BG_Dark");
    darkness->color = {0.17f, 0.1f, 0.06f, 0.5f};
    darkness->_shrinkTime = Config::globalConfig::getInstace().GuideBrightSpeed;
    BindDebug();
}

// Ways to see far ends of the island, for those who develop the game.
void UINewIdleUIMainPage::BindDebug() {
    // Kept from the start, so that the third button can bring the camera back to where it stood.
    CameraPos = Camera::Main()->Owner().Position();
    const std::pair<const char*, Vector3> places[] = {{"Btn_Extend", {59, 0.2f, 5.9f}},
                                                      {"Btn_Extend01", {150, 0.4f, 6.2f}},
                                                      {"Btn_Extend02", CameraPos}};
    // The place is copied into the handler, because the loop variable is gone by the time of a
    // click.
    for (const auto& [button, place] : places)
        RegistBtnAndClick(std::string("SetMainShow/Debug/") + button, [to = place] {
            Ref<SceneObject> camera = &Camera::Main()->Owner();
            // Read at the click and not at binding, so a flight starts wherever the camera is by
            // then. From x = 0 to x = 59, t = 0.5 puts it at 29.5.
            const Vector3 from = camera->Position();
            auto move = [=](float t) { camera->SetPosition(from + (to - from) * t); };
            Tween{.owner = camera, .seconds = 1, .ease = Ease::InSine, .onUpdate = move}.Start();
        });
}

void UINewIdleUIMainPage::Active() {
    UIPage::Active();
    // The part may still be hidden by an earlier UIMessage_ActiveButHidePart.
    setMainShow->SetActive(true);
    ownButtons->SetActive(!IsGuiding());
    SetMainButtonOnClick(!IsGuiding());
    // The task is asked about only once the player has a little zoo; without one the red point
    // stays off.
    const bool isTaskDone = !Zoo().penguinLittleZooModuleDatas.empty() &&
                            Zoo().penguinTaskModuleData.IsCurrTaskComplete();
    ShowRedPoint(taskButton, isTaskDone);
    Game::GlobalData::PlayerData& save = *Hub().playerData;
    ShowRedPoint(animalBuyButton, PlayerDataModule::Judage_Animal(save));
    ShowRedPoint(buildUpButton, PlayerDataModule::Judage_Build(save));
    ShowRedPoint(studyButton, PlayerDataModule::JUdage_Genius(save));
    using Game::Event_SDK::AppsFlyerEvent;
    AppsFlyerEvent::GetInstance()->SendEvent(Game::AppsFlyerEnum::enter_game);
    // Last, so that the reward page opens after the buttons and red points are set.
    ShowOffline();
}

// What came in while the player was away waits until the guide has nothing more to say.
void UINewIdleUIMainPage::ShowOffline() {
    // The order of the two tests matters. During the guide the exchange is not reached and the
    // flag stays set for a later call; otherwise it is read and cleared in one step, so that a
    // flag opens the reward page once.
    if (!IsGuiding() && std::exchange(Zoo().isLoadingShowOffline, false))
        PageMgr::ShowPage("UIOfflineRewardPage");
}

void UINewIdleUIMainPage::Refresh() {
    InitCompent();
    InitCompent_Upgrade();
}

void UINewIdleUIMainPage::Tick(int) {
    // On Android the Back key arrives as Escape. It is ignored while a scene loads or this page is
    // not active.
    if (!Hub().isLoadingScene && isActive() && Input::KeyWentDown(Key::Escape)) SetAndroidQuit();
}

// Closes what lies above the main page as its own button would, or asks whether to leave the game.
void UINewIdleUIMainPage::SetAndroidQuit() {
    if (IsGuiding()) return;
    // While the page that waits for a video is up, the key must not close anything beneath it.
    const UIPage* video = PageMgr::GetPage("UIWaitAd_Bath");
    if (video && video->isActive()) return;
    if (PageMgr::OnlyHaveOneActivePage(name)) return PageMgr::ShowPage("UIQuitGamePage");
    // Works on a copy, since closing pages changes which are active. The test in the loop is
    // repeated for the same reason: closing one page may have closed another that comes later in
    // the list.
    const std::vector<UIPage*> pages = PageMgr::GetActivePages();
    for (UIPage* page : pages) {
        if (page == this || !page->isActive()) continue;
        if (auto* ordinary = dynamic_cast<OrdinaryPage*>(page))
            ordinary->OnClickClose();
        else
            PageMgr::ClosePage(page);
    }
}

// The ways to other pages

void UINewIdleUIMainPage::OnClickUIPageButton(const std::string& name) {
    static const std::map<std::string, std::string> pages = {
        {"StudyButton", "UINewIdleStudyPage"},
        {"TaskButton", "UIPenguinTask"},
        {"AnimalBuyButton", "UINewIdleAnimalBuyPage"},
        {"BuildUpButton", "UINewIdleBuildPage"}};
    // The player has followed the hand, so it goes away before the page opens.
    EndPointing();
    if (name == "TaskButton") ShowTaskEffect(false);
    // In the guide a click locks the four buttons again; PointAt unlocks the one that a later step
    // needs.
    if (IsGuiding()) SetMainButtonOnClick(false);
    PageMgr::ShowPage(pages.at(name));
}

// Begins with the animal that came last.
void UINewIdleUIMainPage::OpenCollection() {
    // Needs at least one animal in the list, since back() has no meaning on an empty one.
    PageMgr::ShowPage("UICollectWindowPage", UICollectWindowPage::Animals().back());
}

// Sets both interactable and the enabled state; PointAt sets the same two to open a single button,
// so the two places must stay in step.
void UINewIdleUIMainPage::SetMainButtonOnClick(bool isClick) {
    for (Ref<Button> button : {studyButton, taskButton, animalBuyButton, buildUpButton}) {
        button->interactable = isClick;
        button->SetEnabled(isClick);
    }
}

void UINewIdleUIMainPage::OnUIMessage_ActiveButHidePart(Message&) { setMainShow->SetActive(false); }

// During the guide the four buttons keep their state, or one that the guide has locked would open.
// ShowOffline is tried again here because the guide may have ended while the part was hidden.
void UINewIdleUIMainPage::OnUIMessage_ActiveButShowPart(Message&) {
    setMainShow->SetActive(true);
    ownButtons->SetActive(!IsGuiding());
    if (!IsGuiding()) SetMainButtonOnClick(true);
    InitCompent_Upgrade();
    ShowOffline();
}

void UINewIdleUIMainPage::OnOpenOfflineUIPage(Message&) {
    // The flag is set first and the page opened through ShowOffline, so that a message during the
    // guide is kept for later instead of lost.
    Zoo().isLoadingShowOffline = true;
    ShowOffline();
}

void UINewIdleUIMainPage::ShowRedPoint(Ref<Button> button, bool isShown) {
    button->Owner().Child("TipsRed")->SetActive(isShown);
}

void UINewIdleUIMainPage::SetTaskButton_TipsRed(Message&) {
    ShowRedPoint(taskButton, Zoo().penguinTaskModuleData.IsCurrTaskComplete());
}

// The text is compared exactly: "True" shows the point, and other text, "true" included, hides it.
// The handlers for builds and genius work the same way.
void UINewIdleUIMainPage::OnGetShowPenguinAnimalRedPoint(Tessel::MessageString& message) {
    ShowRedPoint(animalBuyButton, message.str == "True");
}

void UINewIdleUIMainPage::OnGetShowPenguinBuildRedPoint(Tessel::MessageString& message) {
    ShowRedPoint(buildUpButton, message.str == "True");
}

void UINewIdleUIMainPage::OnGetShowPenguinGeniusRedPoin(Tessel::MessageString& message) {
    ShowRedPoint(studyButton, message.str == "True");
}

// What the player owns

void UINewIdleUIMainPage::OnGetUpDataUI(Message&) {
    // Before Refresh, because the guide's step decides whether the upgrade button can be used, and
    // CheckGuide may open the page that leads on from it.
    CheckGuide();
    Refresh();
}

void UINewIdleUIMainPage::InitCompent() {
    Game::GlobalData::PlayerZoo& zoo = Zoo();
    int owned = 0;
    for (const auto& littleZoo : zoo.penguinLittleZooModuleDatas)
        owned += littleZoo.numNormalAnimal;
    animals->SetContent(std::to_string(owned));
    // The income is kept per minute and divided in whole numbers: 150 a minute shows as 2 a
    // second, and less than 60 shows as 0.
    const BigInt& perMinute =
        Hub().zooIncomeData->perMinsLittleZooIncome.GetRefreshCoin().coinBigInt;
    coinsPerSecond->SetContent(
        GetL10NString("Ui_Text_189", MinerBigInt::ToDisplay(BigInt(perMinute / 60))));
    coins->SetContent(zoo.playerCoin.Balance().coinShow);
    hearts->SetContent(zoo.playerHeart.Balance().coinShow);
    geniusPoints->SetContent(std::to_string(zoo.playerGenius.geniusPoint));
    diamonds->SetContent(std::to_string(zoo.diamond));
}

void UINewIdleUIMainPage::OnMoneyEffect() {
    PageMgr::ShowPage("UIMoneyEffect", FlightTo(coins, MoneyType::Money));
}

void UINewIdleUIMainPage::OnHeardEffect() {
    PageMgr::ShowPage("UIMoneyEffect_Heart", FlightTo(hearts, MoneyType::Heart));
}

// The next level

void UINewIdleUIMainPage::InitCompent_Upgrade() {
    std::vector<Game::UpgradeLittleZooCoin> list;
    PlayerDataModule::GetUpgradeLittleZooLevelList(list);
    // Little zoos at their highest level are removed before the front one is taken, so that a full
    // one doesn't block the offer: with an lvmax of 100, level 100 goes and level 99 stays.
    std::erase_if(list, [](const auto& offered) {
        const int littleZooID = offered.littleZooID;
        return Zoo().GetPenguinLittleZooModuleData(littleZooID).level >=
               Config::buildupConfig::getInstace().Row(littleZooID).lvmax;
    });
    // Set before the returns below, so that an empty list also stops BuyLevel. The test for empty
    // must come first, as front() needs an entry.
    Upgrade_IsBool = !list.empty() && list.front().isEnough;
    lvUpButton->Owner().Parent()->SetActive(!list.empty());
    if (list.empty()) return;
    Upgrade_littleZooID = list.front().littleZooID;
    const auto* income = Hub().zooIncomeData->perTimeLittleZooIncome.GetIncome(Upgrade_littleZooID);
    // Without a calculated income there is no gain to show, and the texts stay as they are;
    // BroadcastCalcLittleZooIncome leads here again through Refresh.
    if (!income) return;
    const auto& littleZoo = Zoo().GetPenguinLittleZooModuleData(Upgrade_littleZooID);
    // A little zoo appears under the icon and name of its ReserveAnimal.
    const int animalID = Config::buildupConfig::getInstace().Row(Upgrade_littleZooID).ReserveAnimal;
    upgradeIcon->sprite = AnimalIcon(animalID);
    upgradeName->SetContent(GetL10NString("Ui_Text_140", AnimalName(animalID)));
    upgradeLevel->SetContent(std::to_string(littleZoo.level));
    // The gain is the income with one more level less the present one: 150 against 120 shows as
    // +30.
    const BigInt gain =
        Game::InComeModule::CalcPerTimeLittleZooIncomeCoin(littleZoo, 1) - income->coin.coinBigInt;
    upgradeGain->SetContent("+" + MinerBigInt::ToDisplay(gain));
    upgradePrice->SetContent(MinerBigInt::ToDisplay(list.front().coin));
    ShowRedPoint(lvUpButton, Upgrade_IsBool);
    // In the guide the button works at Step_5 alone, and even then the coins must suffice.
    SwitchButtonUnClickable(lvUpButton,
                            Upgrade_IsBool && (!IsGuiding() || IsGuidingAt(NewBieGuide::Step_5)));
}

// The press repeats while the button is held, and the rhythm decides which of these calls buys a
// level.
void UINewIdleUIMainPage::OnLongPressLvUpButton() {
    if (rhythm.IsDue()) BuyLevel();
}

void UINewIdleUIMainPage::BuyLevel() {
    // Shared by click and hold. Upgrade_IsBool dates from the last draw, so a hold stops buying
    // once a refresh finds too few coins or nothing left to raise.
    if (!Upgrade_IsBool) return;
    PageMgr::PlayButtonSound();
    BtnScaleAnim(&lvUpButton->Owner());
    Game::MessageCenter::SetDetailValueOfPlayerData::Send(ID::SetPenguinLittleZooLevel,
                                                          Upgrade_littleZooID, 1, 0);
}

// Clearing isPointerDown ends the repeating, and the reset lets the next hold begin its rhythm
// afresh.
void UINewIdleUIMainPage::OnReleaseLvUpButton() {
    lvUpButton->Owner().GetComponent<RepeatButton>()->isPointerDown = false;
    rhythm.Reset();
}

// The guide

void UINewIdleUIMainPage::OnGuidaPageEvent_Step(Message&) {
    // Clears the last hand first, so that two never point at once and a step without a button of
    // its own leaves none behind.
    EndPointing();
    const NewBieGuide step = Hub().newBieGuide_step;
    if (step == NewBieGuide::Step_5)
        PointAt(lvUpButton, true);
    else if (step == NewBieGuide::Step_7 || step == NewBieGuide::Step_16)
        PointAt(animalBuyButton, true);
    else if (step == NewBieGuide::Step_14)
        PointAt(buildUpButton, false);
    else if (step >= NewBieGuide::Step_24)
        ShowTaskEffect(true);
}

void UINewIdleUIMainPage::ShowTaskEffect(bool isShown) {
    taskButton->Owner().Child("Fx_Ui_Bth")->SetActive(isShown);
}

// With a hand, and darkness around the button.
void UINewIdleUIMainPage::PointAt(Ref<Button> button, bool isDark) {
    // Remembered so that EndPointing can find the hand again and remove it.
    effectNode = button->Owner().Child("effectNode");
    Tessel::MiniGame::ResourceManager::GetInstance()
        ->LoadGameObject(Config::globalConfig::getInstace().GuideUiClickEffect)
        ->SetParent(effectNode, false);
    // The guide keeps the main buttons locked, so the one pointed at has to be opened here or the
    // player could not follow.
    button->interactable = true;
    button->SetEnabled(true);
    darkness->Owner().SetActive(isDark);
    if (isDark) darkness->ChangeTarget(&button->Owner());
}

// Also runs when nothing is pointed at, as on a click on a main button after the guide.
void UINewIdleUIMainPage::EndPointing() {
    DestroyEffectChild(effectNode);
    darkness->Owner().SetActive(false);
}

// The guide goes on once the first little zoo has grown.
void UINewIdleUIMainPage::CheckGuide() {
    // Level 4 still waits and level 5 goes on. The test for empty stands before front(), which
    // needs an entry.
    if (!IsGuidingAt(NewBieGuide::Step_5) || Zoo().penguinLittleZooModuleDatas.empty() ||
        Zoo().penguinLittleZooModuleDatas.front().level <= 4)
        return;
    EndPointing();
    UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_6);
    PageMgr::ShowPage("UINewIdieGuidePage");
}

// Logs the rate of each skill, from the big number's text where isRateBigData is set and from the
// plain number otherwise.
void UINewIdleUIMainPage::TestTask() {
    for (const Game::PlayerGeniusSkill& skill : Zoo().playerGenius.skills) {
        const std::string rate =
            skill.isRateBigData ? skill.rateBigData.coinStr : Format("{0}", skill.rateNormalData);
        Log::Info(Format("skill {0} rate = {1}", int(skill.playerGeniusType), rate));
    }
}
