#include "ui/bath/ui_main_bath.h"

#include "game/bath/positions/scene_buildin_pos_manager.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/core/loading_mgr.h"
#include "platform/bitmap.h"
#include "platform/http.h"
#include "platform/input.h"
#include "platform/log.h"
#include "tables/bath/bath_guide.h"
#include "ui/bath/guide_manager.h"
#include "ui/bath/room_view.h"
#include "ui/framework/easy_camera_move.h"
#include "ui/framework/easy_camera_zoom.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>

using Game::GuideManager;
using ID = Game::MessageCenter::GameMessageDefine;

// A button that leads to another page. Without further rules it does so once the forced part of the
// tutorial is over.
struct PageLink {
    enum Rule : int {
        Always = 1,
        AfterTaskGuide = 2,
        BetweenGuides = 4,
        AsksServer = 8,  // first: the player may spend money there
        HasService = 16  // shows the page with the first service
    };
    const char* button;
    const char* page;
    int rules = 0;
    bool Has(Rule rule) const { return rules & rule; }
};

static constexpr PageLink links[] = {
    {"BuildUpButton", "UICreateService_Bath", PageLink::AsksServer},
    {"NewcityBtn", "UICreateScene_Bath", PageLink::AsksServer},
    {"ZLButton", "UIOverview_Bath", PageLink::AsksServer},
    {"SuperButton", "UIPermanentBuff_Bath"},
    {"ZSButton", "UIServiceDecorationNew_Bath", PageLink::BetweenGuides | PageLink::HasService},
    {"SetButton", "UISeting_Bath"},
    {"TaskButton", "UItask_Bath", PageLink::AfterTaskGuide},
    {"Profit*2Button", "UI2xbuff_Bath"},
    {"SpinButton", "UILuckyWheelPanel_Bath", PageLink::AsksServer},
    {"chestButton", "UIChest_Bath", PageLink::AsksServer},
    {"levelUp", "UILevelProcess_Bath", PageLink::AsksServer},
    {"bank", "UIBank_Bath", PageLink::BetweenGuides | PageLink::AsksServer},
    {"ShareButton", "UIFriend_Bath", PageLink::Always},
};
static constexpr PageLink cashOut = {"MoneyGroup/DiamondNumber/TXButton", "UICashOut_Bath",
                                     PageLink::BetweenGuides | PageLink::AsksServer};

UIMain_Bath::UIMain_Bath()
    : OrdinaryPage("UIPrefab/Bath/UIMain_Bath", UIType::Fixed, UITickedMode::Update) {
    caller = UICaller::Game;
    redraw = UIRedraw::NewDay;  // it asks the server for more
    for (int upgrade :
         {ID::UpgradeServiceIncomeFeeLvReply, ID::UpgradeServiceCDLvReply,
          ID::UpgradeServiceMaxServiceLvReply, ID::CreateServiceReply, ID::UpgradeCheckOutCDLvReply,
          ID::CreateCheckOutReply, ID::UpgradeBathHouseCDLvReply,
          ID::UpgradeBathHouseMaxServiceLvReply, ID::DoubleInComeADReward})
        HandleWhileShown<&UIMain_Bath::OnUpgrade>(upgrade);
    HandleWhileShown<&UIMain_Bath::OnCoinChanged>(ID::BroadcastViewFinishModifyCoin);
    HandleWhileShown<&UIMain_Bath::OnIncomeChanged>(ID::BroadcastBathModifyInComePerMin);
    HandleWhileShown<&UIMain_Bath::OnDiamondChanged>(ID::BroadcastFinishModifyDiamond);
    HandleWhileShown<&UIMain_Bath::OnPermanentBuff>(ID::UpgradePermanentBuffReply);
    HandleWhileShown<&UIMain_Bath::OnRefreshRedDotTips>(ID::RefreshRedDotTips);
    HandleWhileShown<&UIMain_Bath::OnRefreshTask>(ID::RefreshTask);
    HandleWhileShown<&UIMain_Bath::OnRefreshChestRemainNum>(ID::RefreshChestRemainNum);
    HandleWhileShown<&UIMain_Bath::OnADPlayEnd>(ID::ADPlayEnd);
    HandleWhileShown<&UIMain_Bath::OnRewardADFinish>(ID::RewardADFinishReply);
    HandleWhileShown<&UIMain_Bath::OnOpenMainUIBtn>(ID::OpenMainUIBtn);
    RefreshOn({ID::LoadMoudleFinish});
}

void UIMain_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    mainUIBtnBox = RegistObject("SetMainShow");
    BindLinks();
    BindBalances();
    BindOffers();
    BindTask();
    BindTestPanel();
    particleSystems = view->GetComponentsInChildren<ParticleSystem>(true);
    StartGuide();
}

void UIMain_Bath::BindLinks() {
    for (const PageLink& link : links)
        RegistBtnAndClick(buttons + link.button, [&link, this] { OpenPage(link); });
    RegistBtnAndClick(cashOut.button, [this] { OpenPage(cashOut); });
    btnPickRedPackage =
        RegistBtnAndClick(buttons + "redDiamondButton/qipao", [this] { OnPickRedPackage(); });
    HidePickRedPackage();
}

bool UIMain_Bath::IsForcedGuideOver() const {
    return !LoadingMgr::Inst()->isExcuteGuide || GuideDriver::ForceGuideFinished();
}

// The tutorial may keep the player here.
bool UIMain_Bath::IsOpen(const PageLink& link) const {
    if (link.Has(PageLink::Always)) return true;
    if (link.Has(PageLink::AfterTaskGuide) && GuideManager::CanStartTaskGuide()) return true;
    if (link.Has(PageLink::BetweenGuides) && GuideDriver::Get().isGuiding()) return false;
    return IsForcedGuideOver();
}

void UIMain_Bath::OpenPage(const PageLink& link) {
    if (!IsOpen(link)) return;
    auto open = [&link] {
        std::any data;
        if (link.Has(PageLink::HasService)) data = int(Game::GameConst::firstServiceBuilding);
        PageMgr::ShowPage(link.page, data);
    };
    if (link.Has(PageLink::AsksServer))
        Game::ZRTHelperManager::GetInstance()->C2S_GetPlayerData(open);
    else
        open();
}

// Without the tutorial nothing is locked. Its last stages wait until the player has the coins.
void UIMain_Bath::StartGuide() {
    using Stage = Config::GuideStage_Enum;
    GuideManager& guide = GuideManager::Instance();
    int& stage = Hub().bathPlayerData->guideStage;
    if (!LoadingMgr::Inst()->isExcuteGuide) stage = Stage::Finish;
    if (GuideDriver::ForceGuideFinished()) return;
    SetMainUIBtnActive(false);
    // The second stage waits for a bather.
    if (stage != Stage::Stage_2) guide.ShowGuide(stage, 1);
}

// A page that rises over the lower half takes all taps, and darkens nothing.
static bool LeavesAllBright(const UIPage& page) {
    if (page.type != UIType::Fixed || !page.gameObject || !page.isActive()) return false;
    return std::ranges::any_of(
        page.gameObject->GetComponentsInChildren<Image>(true),
        [](Ref<Image> image) { return image->look.TakesAllTaps() && !image->look.IsVeilSeen(); });
}

// Who sees them beside such a page would tap them in vain, unless the guide lifts one of them.
void UIMain_Bath::SetMainUIBtnActive(bool isActive) {
    isMainUIBtnActive = isActive;
    const GuideDriver& guide = GuideDriver::Get();
    const bool isNeeded =
        guide.isGuiding() && guide.guideCell() && guide.guideCell()->uiName == name;
    const bool isCovered = std::ranges::any_of(
        PageMgr::allPages(), [](auto& entry) { return LeavesAllBright(*entry.second); });
    mainUIBtnBox->SetActive(isActive && (isNeeded || !isCovered));
}

// Comes whenever a page opens or closes.
void UIMain_Bath::RefreshParticalSystemsOrder(bool isShow) {
    OrdinaryPage::RefreshParticalSystemsOrder(isShow);
    SetMainUIBtnActive(isMainUIBtnActive);
}

void UIMain_Bath::Active() {
    UIPage::Active();
    StopRoutine(waitingForAvatar);
    waitingForAvatar = StartRoutine(gameObject, [this] { return WaitForAvatar(); });
}

void UIMain_Bath::Refresh() {
    RefreshBalances();
    RefreshTask();
    RefreshChest();
    SetWheelRemianNumFromServer();
    RefreshRedPoint();
    RefreshRedPoint_PermanentBuff();
    InitSpeedBuffEffect();
}

void UIMain_Bath::Tick(int deltaTimeMS) {
    if (Hub().isLoadingScene) return;
    if (isActive() && Input::KeyWentDown(Key::Escape)) OnBackKey();
    RefreshBuffs();
    SetLootDiamondRemaindTime(deltaTimeMS);
    SetSpinWheelADRemainTime(deltaTimeMS);
    RefreshADBtnState(deltaTimeMS);
    RefreshBankTime();
}

// Closes what lies above the main screen, or asks whether to leave the game. There is no way back
// from the page that sends players to the login, nor from a video: a second one would have no
// reward.
void UIMain_Bath::OnBackKey() {
    if (!IsForcedGuideOver() || GuideDriver::Get().isGuiding()) return;
    const std::vector<UIPage*> pages = PageMgr::GetActivePages();
    if (std::ranges::count(pages, "UIWaitAd_Bath", &UIPage::name)) return;
    if (pages.size() == 1 && pages[0] == this) return PageMgr::ShowPage("UIQuitGamePage");
    for (UIPage* page : pages)
        if (page != this && page->name != "UILogin_feedback_Bath") page->OnClickClose();
}

// The player's picture comes from WeChat, which may tell its address late or never.
Routine UIMain_Bath::WaitForAvatar() {
    while (Hub().wc.headImgUrl.empty()) co_await NextFrame();
    LoadAvatar();
}

void UIMain_Bath::LoadAvatar() {
    HttpRequest request;
    request.url = Hub().wc.headImgUrl;
    request.post = false;
    Http::Send(std::move(request), [this](const HttpAnswer& answer) {
        auto picture = Bitmap::Read(answer.body);
        if (!picture) return Log::Error("the player's picture does not load: " + answer.error);
        Hub().spWechatHead = picture;
        imgWechatHead->texture = picture;
    });
}

// The bubble shows while red packets lie out of the player's view, not that of a page.
void UIMain_Bath::ShowPickRedPackage() {
    if (!RoomView::IsOpen()) btnPickRedPackage->Owner().SetActive(true);
}

// They are most likely at the counters.
void UIMain_Bath::OnPickRedPackage() {
    EasyCameraMove* camera = EasyCameraMove::GetInstance();
    const auto* counters =
        Game::SceneBuildinPosManager::GetInstance()->GetLittleZooBuildinPos(Game::CheckOutCounter);
    if (GuideDriver::Get().isGuiding() || !camera || !counters) return;
    isMovingToPackage = true;
    camera->Owner().GetComponent<EasyCameraZoom>()->SetMinZoomAnimated(0.5f);
    camera->FocusOnWorldPointAnimated(counters->waitPosList[0], 0.5f, [this] {
        isMovingToPackage = false;
        HidePickRedPackage();
    });
}
