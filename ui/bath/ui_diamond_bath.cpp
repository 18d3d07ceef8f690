/*
 * Offers the day's diamonds, which the player can take as they are or try to multiply by watching
 * a video. The number of wins lives in the save as lootIndex, and Refresh works out the amount and
 * the next chance from it. A watched video leads to Draw: a win moves index, amount and chance on
 * together, while a loss leaves all three as they were, so the same offer stands again.
 */
#include "ui/bath/ui_diamond_bath.h"

#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "game/core/main_screen.h"
#include "net/ta_manager.h"
#include "platform/random.h"
#include "tables/bath/bath_global.h"
#include "ui/bath/reward_video.h"
#include "ui/framework/page_mgr.h"

#include <cmath>

using Game::ADType_Enum;
using Game::RewardVideo;

static Game::GlobalData::LootData& Loot() { return Hub().bathPlayerData->lootData; }

// The chance of the next doubling, after so many of the day.
static float Chance(int lootIndex) {
    // The first try is certain, and from index 5 on there is none, so the amount can grow five
    // times at most.
    switch (lootIndex) {
        case 0: return 1;
        case 1: return BathConstants().daily_diamond_probability2;
        case 2: return BathConstants().daily_diamond_probability3;
        case 3: return BathConstants().daily_diamond_probability4;
        case 4: return float(BathConstants().daily_diamond_probability5);
        default: return 0;
    }
}

UIdiamond_Bath::UIdiamond_Bath()
    : OrdinaryPage("UIPrefab/Bath/UIdiamond_Bath", UIType::Fixed, UITickedMode::Update) {
    isSavePlayerData = true;
}

void UIdiamond_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("close");
    BtnAD = RegistBtnAndClick("diamondreward/Content/2xButton", [this] { OnWatchAD(); });
    RegistBtnAndClick("diamondreward/Content/okButton", [this] { OnClickOKBtn(); });
    TxtDiamondNum = RegistCompent<Text>("diamondreward/diamond/number");
    EffectDiamondNum = TxtDiamondNum->Owner().Child(0);
    particleSystems = view->GetComponentsInChildren<ParticleSystem>(true);
}

void UIdiamond_Bath::Refresh() {
    const int doublings = std::max(Loot().lootIndex, 0);
    // With a base of 10 and a multiple of 2, three doublings give 10 * 8 = 80.
    lootRewardNum = BathConstants().daily_diamond_number *
                    int(std::pow(float(BathConstants().daily_diamond_multiple), float(doublings)));
    nextLootProbability = Chance(doublings);
    EffectDiamondNum->SetActive(false);
    TxtDiamondNum->SetContent(std::to_string(lootRewardNum));
    ShowOffer(true);
}

void UIdiamond_Bath::ShowOffer(bool isWon) {
    // Before the first win the title is the same whatever isWon says.
    const bool isFirst = Loot().lootIndex <= 0;
    const std::string chance = Format("{0}%", nextLootProbability * 100);
    Write("diamondreward/tips1", GetL10NString(isFirst ? "diamond_title1"
                                               : isWon ? "diamond_title2"
                                                       : "diamond_title3"));
    Write("diamondreward/tipsbg/tips2", GetL10NString(isFirst                   ? "diamond_tips1"
                                                      : nextLootProbability > 0 ? "diamond_tips2"
                                                                                : "diamond_tips3",
                                                      chance));
    BtnAD->Owner().SetActive(nextLootProbability > 0);
}

void UIdiamond_Bath::OnWatchAD() {
    RewardVideo::PlayDirectly(ADType_Enum::QuickMoney, [this](bool isWatched) {
        // The waiting page closes in either case, so this comes before the test for an unwatched
        // video.
        PageMgr::ClosePage("UIWaitAd_Bath");
        if (!isWatched) return;
        Draw();
        TAManager::TADot("RewardAD", {{"ADType", int(ADType_Enum::LootDiamondAD)}});
    });
}

void UIdiamond_Bath::Draw() {
    const bool isWon = Random::Range(0.0f, 1.0f) <= nextLootProbability;
    if (isWon) {
        // The index goes up before the lookup, so the chance is that of the next try: going from 1
        // to 2 selects daily_diamond_probability3.
        nextLootProbability = Chance(++Loot().lootIndex);
        lootRewardNum *= BathConstants().daily_diamond_multiple;
        CountUp(std::to_string(lootRewardNum));
    }
    ShowOffer(isWon);
}

// The number swells and shrinks back as the new one.
void UIdiamond_Bath::CountUp(const std::string& number) {
    constexpr float large = 1.5f;
    // Copied into locals so that the tweens hold the objects themselves and not the page.
    Ref<Text> text = TxtDiamondNum;
    Ref<SceneObject> object = &text->Owner();
    Ref<SceneObject> effect = EffectDiamondNum;
    auto scale = [=](float size) { object->SetLocalScale(Vector3{1, 1, 1} * size); };
    // The old number is read from the label, so lootRewardNum may already hold the new one.
    const int from = std::stoi(text->Content()), to = std::stoi(number);
    Tween::StopAll(object);
    Tween{.owner = object,
          .seconds = 0.5f,
          .ease = Ease::InBack,
          .onUpdate = [=](float t) { scale(1 + (large - 1) * t); },
          .onComplete =
              [=] {
                  effect->SetActive(true);
                  Tween{.owner = object,
                        .seconds = 0.5f,
                        .ease = Ease::Linear,
                        .onUpdate =
                            [=](float t) {
                                scale(large + (1 - large) * t);
                                // From 20 to 40, the label reads 30 halfway and 40 at the end.
                                text->SetContent(std::to_string(from + int(float(to - from) * t)));
                            },
                        .onComplete = [=] { effect->SetActive(false); }}
                      .Start();
              }}
        .Start();
}

void UIdiamond_Bath::OnClickOKBtn() {
    Loot().ReceiveLootDiamond();
    // The amount comes from the page, not from the loot data, which ReceiveLootDiamond has just
    // handled.
    MainScreen::Shown().OnMoneyEffect(lootRewardNum, MoneyType::Diamond, true);
    PageMgr::ClosePage(this);
}
