/*
 * Sells chests singly or by ten, turns the drawn cards over one at a time and then claims them
 * from the server. The draw itself stays in the chest model; the page keeps counters for the show
 * and isDrawn, which is set when a draw arrives and cleared when it is claimed. An open-chest
 * message starts the show, Tick deals the cards, and a routine ends it: a single card waits for a
 * button, several go on to the result panel. Decorations are added to the save when the claim is
 * answered.
 */
#include "ui/bath/ui_chest_bath.h"

#include "framework/run_coroutine.h"
#include "framework/sound_manager.h"
#include "game/bath/model_bath_chest.h"
#include "game/bath/model_display.h"
#include "game/bath/model_service.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "platform/log.h"
#include "tables/bath/bath_chest.h"
#include "tables/bath/bath_decorate.h"
#include "tables/bath/bath_global.h"
#include "ui/framework/page_mgr.h"

using namespace Game;
using namespace Game::ServerMessage;
using GlobalData::ModelBathChest;
using Tessel::Common::RunCoroutine;
using ID = MessageCenter::GameMessageDefine;

static constexpr int interverTime = 1500;  // ms between two cards
static constexpr char numberLeft[] = "chestopen/chestbg/chest/numberbg/number";

static ModelBathChest& Chest() { return *Hub().modelBathChest; }
// A reference into the model, not a copy: each use sees the current draw, while chestSumNum keeps
// the count from when the show began.
static const std::vector<int>& Drawn() { return Chest().decorates; }

// With a limit of 50 and 43 chests opened, 7 are left: single buys can stay on while both buys of
// ten go off.
static int ChestsLeft() {
    const auto& save = *Hub().bathPlayerData;
    return Config::bath_chestConfig::getInstace().Row(save.sceneID).pricelvmax - save.chestNum;
}

UIChest_Bath::UIChest_Bath()
    : VideoPage("UIPrefab/Bath/UIchest_Bath", UIType::Fixed, UITickedMode::Update) {
    redraw = UIRedraw::NewSave;
    // Also while the page is hidden: an answer may be slow.
    for (int messageID : {ID::OpenChest, ID::OpenChestWithOutLimitChestNum})
        Tessel::MessageManager::GetInstance()->Regist<&UIChest_Bath::OnOpenChest>(messageID, this);
    RefreshOn({ID::OpenChestReply, ID::BroadcastFinishModifyCoin, ID::BroadcastViewFinishModifyCoin,
               ID::BroadcastFinishModifyDiamond});
}

void UIChest_Bath::Awake(Ref<SceneObject> view) {
    VideoPage::Awake(view);
    BindClose("diamondreward/close");
    RegistBtnAndClick("diamondreward/m1xButton", [this] { OnClickOneCoinBtn(); });
    RegistBtnAndClick("diamondreward/m10xButton", [this] { OnClickTenCoinBtn(); });
    RegistBtnAndClick("diamondreward/d1xButton", [this] { OnClickOneDiamondBtn(); });
    RegistBtnAndClick("diamondreward/d10xButton", [this] { OnClickTenDiamondBtn(); });
    btnChestopenButton = RegistBtnAndClick("chestopen/Button", [this] { OnColseChest_Open(); });
    btnAD = RegistBtnAndClick("chestopen/Button_re", [this] { OnClickAD(); });

    RegistBtnAndClick("chestfinish/Button_re", [this] { OnClickAD(); });
    RegistBtnAndClick("chestfinish/okButton", [this] { OnReceiveDecorates(); });
    cells = {RegistObject("chestfinish/Scroll View/Viewport/Content")->Child(0)};
    particleSystems = view->GetComponentsInChildren<ParticleSystem>(true);
}

void UIChest_Bath::Active() {
    VideoPage::Active();
    Show(Panel::Prices);
}

// Who leaves with the back key takes what was drawn.
void UIChest_Bath::Hide() {
    VideoPage::Hide();
    if (isDrawn) TakeUnseen();
}

// Stops the show before claiming, so no routine goes on to open the result panel for cards already
// claimed. isDrawn is cleared on the way, which keeps a later Hide from claiming again.
void UIChest_Bath::TakeUnseen() {
    CloseChest_Open();
    OnReceiveDecorates();
}

void UIChest_Bath::Refresh() {
    auto& save = *Hub().bathPlayerData;
    // A scene without a row in the chest table leaves the page as it is. The test comes before
    // ChestsLeft, which reads the same row without one.
    const auto* row = Config::bath_chestConfig::getInstace().getCell(save.sceneID);
    if (!row) return;
    Write("diamondreward/Image/title", GetL10NString(row->chestname));
    Write("diamondreward/tips1", GetL10NString("chest_number", ChestsLeft()));
    auto offer = [&](const char* button, int count, const auto& price, bool canPay) {
        const std::string path = std::string("diamondreward/") + button;
        Write(path + "/content/Text", price.GetDisPlay());
        RegistCompent<Button>(path)->interactable =
            canPay && ChestsLeft() >= count && !Chest().isDrawing;
    };
    const ModelBathChest& chest = Chest();
    const auto& coins = *Hub().modelDisplay;
    const int diamonds = save.GetDiamond().GetInt();
    offer("m1xButton", 1, chest.CostCoin, coins.CanPay(chest.CostCoin.GetBigInt()));
    offer("m10xButton", 10, chest.CostTenCoin, coins.CanPay(chest.CostTenCoin.GetBigInt()));
    offer("d1xButton", 1, chest.CostDiamond, diamonds >= chest.CostDiamond.GetInt());
    offer("d10xButton", 10, chest.CostTenDiamond, diamonds >= chest.CostTenDiamond.GetInt());
    // While a video draws anew, nobody takes what comes unseen.
    for (const Ref<Button>& button : {btnChestopenButton, btnAD})
        if (chest.isDrawing)
            button->Wait();
        else
            button->interactable = true;
}

void UIChest_Bath::Buy(int count, bool isDiamonds) {
    Chest().CatchDecorate(count, true, isDiamonds);
    Refresh();
}

// The opening: the cards turn over, one after the other.

void UIChest_Bath::OnOpenChest(Tessel::MessageInt&) {
    if (!isActive()) return TakeUnseen();
    // Zero makes the first Tick deal the first card at once instead of after a full interval.
    currTime = 0;
    playNum_Open = 0;
    chestSumNum = int(Drawn().size());
    isDrawn = true;
    const bool isOne = chestSumNum == 1;
    RegistObject("chestopen/tips")->SetActive(false);
    btnAD->Owner().SetActive(false);
    // With several cards the button is there from the start and skips the rest of the show; a
    // single card gets it from DelayPlayAniEnd, once it has turned.
    btnChestopenButton->Owner().SetActive(!isOne);
    btnChestopenButton->Owner().GetComponentInChildren<Text>()->SetContent(
        GetL10NString(isOne ? "chest_button" : "chest_tips2"));
    Show(Panel::Opening);
    Refresh();
}

void UIChest_Bath::Tick(int deltaTimeMS) {
    if (Hub().isLoadingScene || !isActive_Open || playNum_Open >= int(Drawn().size())) return;
    // Ten cards take nine intervals, at least 13.5 s, from the first to the last. Time past zero
    // is dropped, as ShowNextCard sets a full interval: at 16 ms a tick, a card comes every 94
    // ticks, or 1504 ms.
    currTime -= deltaTimeMS;
    if (currTime <= 0) ShowNextCard();
}

void UIChest_Bath::ShowNextCard() {
    // Written before the count goes up, so the card being turned is still included: ten cards read
    // from 10 down to 1.
    Write(numberLeft, std::to_string(chestSumNum - playNum_Open));
    Fill(*RegistObject("chestopen/zswcard"), Drawn()[std::size_t(playNum_Open)]);
    ++playNum_Open;
    currTime = interverTime;
    PlayChestAni();
}

// First its back, then what is on it.
static void TurnOver(Ref<SceneObject> card, float delay) {
    constexpr float seconds = 0.22f;
    Ref<SceneObject> back = card->Child("back");
    auto widen = [=](float width) { card->SetLocalScale({width, 1, 1}); };
    // One card object serves the whole opening, so a turn still running must not hide the back or
    // set the width of the new one.
    Tween::StopAll(card);
    back->SetActive(true);
    Tween{.owner = card,
          .seconds = seconds,
          .ease = Ease::InSine,
          .delay = delay,
          .onUpdate = [=](float t) { widen(1 - t); },
          .onComplete =
              [=] {
                  // The back goes while the card has no width, so the swap is not seen. The turn
                  // takes 0.22 s each way, and with the 0.3 s delay of a first card 0.74 s, less
                  // than the 1 s that DelayPlayAniEnd waits.
                  back->SetActive(false);
                  Tween{.owner = card, .seconds = seconds, .ease = Ease::OutBack, .onUpdate = widen}
                      .Start();
              }}
        .Start();
}

void UIChest_Bath::PlayChestAni() {
    RegistCompent<Animator>("chestopen")->Play(playNum_Open <= 1 ? "UIchest_1" : "UIchest_2");
    constexpr float opening = 0.3f;  // the first card waits for the chest
    TurnOver(RegistObject("chestopen/zswcard"), playNum_Open <= 1 ? opening : 0);
    Tessel::MiniGame::SoundManager::Play("music/BuildUpButtonMusic");
    if (playNum_Open == int(Drawn().size()))
        aniEndCorotine = RunCoroutine::Run([this] { return DelayPlayAniEnd(); });
}

// Once the last card lies there, one waits to be taken, and ten are shown together.
Routine UIChest_Bath::DelayPlayAniEnd() {
    co_await Seconds(1.0f);
    if (chestSumNum == 1) {
        Write(numberLeft, "0");
        btnAD->Owner().SetActive(true);
        btnChestopenButton->Owner().SetActive(true);
        co_return;
    }
    // Cleared first because CloseChest_Open stops the routine with this id, which is the one
    // running here.
    aniEndCorotine = 0;
    CloseChest_Open();
    ShowChestDecorates();
}

void UIChest_Bath::CloseChest_Open() {
    RunCoroutine::Stop(std::exchange(aniEndCorotine, 0));
    // Also turns isActive_Open off, so Tick deals no more cards. Whoever wants the result panel
    // must show it after this call.
    Show(Panel::Prices);
    Tessel::MessageManager::GetInstance()->Send(ID::RefreshChestRemainNum);
}

void UIChest_Bath::OnColseChest_Open() {
    CloseChest_Open();
    if (chestSumNum == 1)
        OnReceiveDecorates();
    else
        ShowChestDecorates();
}

void UIChest_Bath::ShowChestDecorates() {
    ShowCells(cells, Drawn().size());
    for (std::size_t i = 0; i < Drawn().size(); ++i) Fill(*cells[i], Drawn()[i]);
    Show(Panel::Result);
}

void UIChest_Bath::Show(Panel panel) {
    isActive_Open = panel == Panel::Opening;
    RegistObject("diamondreward")->SetActive(panel == Panel::Prices);
    // Not a part of the chest, which fades in, also right after another one.
    RegistObject("dark")->SetActive(panel == Panel::Opening);
    RegistObject("chestopen")->SetActive(panel == Panel::Opening);
    RegistObject("chestfinish")->SetActive(panel == Panel::Result);
}

// As it is before this draw is taken.
void UIChest_Bath::Fill(SceneObject& card, int key) {
    const auto& row = Config::bath_decorateConfig::getInstace().Row(key);
    const auto& state = Hub().bathPlayerData->GetBathStageData().GetDecoration(row.BuildID, row.ID);
    const auto& service = *Hub().modelServiceS->GetModel(row.BuildID);
    const int need = service.GetComposeDecorationConsume(row.ID);
    const auto& global = Config::bath_globalConfig::getInstace();
    const std::string* backgrounds[] = {&global.chest_bg1, &global.chest_bg2, &global.chest_bg3,
                                        &global.chest_bg4};
    // IDs 0 to 3 have a background each, and higher ones share the fourth: ID 5 gives index 3.
    card.GetComponent<Image>()->sprite = SpriteOf(*backgrounds[std::min(row.ID, 3)]);
    Write(card, "Imagetitle/title", GetL10NString(row.decoratename));
    Write(card, "content/Text", Format("X{0}", service.GetDecorationProfit(row.ID)));
    Write(card, "Imagelevel/leveltxt", std::to_string(state.lv));
    Write(card, "jindutiaobg/profitnumber", Format("{0}/{1}", state.fragment, need));
    // Without the casts, 3 of 5 fragments would divide to 0; the cap holds 7 of 5 at a full bar.
    PartOf<Image>(card, "jindutiaobg/bar")->fillAmount =
        std::min(float(state.fragment) / float(need), 1.0f);
    // Finds the last band whose start the level has reached. With starts 0, 10 and 20, level 12
    // passes 10 but not 20 and takes icon 1. The first start is not tested, so a lower level still
    // gets icon 0.
    std::size_t band = 0;
    while (band + 1 < row.icon.size() && row.levelrange[band + 1] <= state.lv) ++band;
    Draw(card, "Imagezsw", SpriteOf(row.icon[band]));
}

// What was drawn becomes the player's, or a video draws anew.

void UIChest_Bath::OnReceiveDecorates() {
    // Cleared when the claim is sent, not when it is answered, so that leaving the page in between
    // does not send a second one.
    isDrawn = false;
    QueueForScene<S2C_Decorate>(
        [] {
            C2S_Decorate request;
            request.is10x = Drawn().size() == 10;
            return request;
        }(),
        [this](int, const S2C_Decorate& reply) { OnDecorate(reply); },
        [this](int, const auto& error) {
            // A server that refuses has given it already: only its answer got lost.
            if (error.IsRefusal() && RegistObject("chestfinish")->Active()) Show(Panel::Prices);
            ZRTHelperManager::RefreshSave();
        });
}

void UIChest_Bath::OnDecorate(const S2C_Decorate& reply) {
    // Bars separate the keys: 3|7|7 has two bars and so three keys, and the decoration of key 7 is
    // added twice. Keys without a row in the table are passed over.
    const std::size_t count = std::size_t(std::ranges::count(reply.decorate, '|')) + 1;
    const std::vector<BigInt> keys = Amounts(reply.decorate, count);
    for (const BigInt& key : keys)
        if (const auto* row = Config::bath_decorateConfig::getInstace().getCell(int(key.get_si())))
            Hub().bathPlayerData->GetBathStageData().AddDecoration(row->BuildID, row->ID, 1);
    // A single card went back to the prices before its claim, so it has no result panel to close.
    if (keys.size() > 1) Show(Panel::Prices);
    Tessel::MessageManager::GetInstance()->Send(ID::RefreshRedDotTips);
}

RewardVideo UIChest_Bath::Video() {
    const int count = chestSumNum == 1 ? 1 : 10;
    return {.type = ADType_Enum::Decorate,
            .extra = std::to_string(count),
            .onClosedEarly = [] { Log::Info("Play ad error"); },
            .onReward =
                [=, this](const S2C_ADRewardFinish& reply) {
                    RewardVideo::TakeDiamonds(reply);
                    // Ten are offered again from the result panel, which has to make way; a single
                    // card is offered from the opening panel, which stays up for the next one.
                    if (count > 1) Show(Panel::Prices);
                    Chest().CatchDecorate(count, false);
                    Refresh();
                }};
}
