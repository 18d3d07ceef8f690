/*
 * Pages that start a MoneyFlight, give its icons time to burst out, send them off and close when
 * they have landed. Refresh is the entry each time a page is shown with data. MoneyEffectPage owns
 * a single flight and lets derived pages change the steps around it, while UIMoneyEffect_Bath
 * keeps a pool of flights that can overlap.
 */
#include "ui/framework/money_effect_pages.h"

#include "framework/math_f.h"
#include "framework/run_coroutine.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "platform/ui/canvas.h"
#include "tables/bath/bath_global.h"
#include "ui/framework/easy_camera_move.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>

using Tessel::Common::RunCoroutine;

static constexpr char IconsName[] = "UIHuoBi";
static constexpr float OpeningTime = 0.3f;  // seconds that icons take to burst out

static std::string PathOfIcon(MoneyType type) {
    switch (type) {
        case MoneyType::Money:
        case MoneyType::Physic: return "UIAtlas/Bath_Main/lobby_icon1";
        case MoneyType::Diamond: return "UIAtlas/Bath_qh/qh_img9";
        case MoneyType::Heart: return "UIAtlas/NewIdleBuild/LoveIcon";
    }
    return "";
}

void MoneyEffectPage::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    flight = std::make_unique<MoneyFlight>(RegistObject(IconsName), view);
}

void MoneyEffectPage::Refresh() {
    auto data = std::any_cast<UIMoneyEffectData>(m_data);
    // The flight under way keeps its own data. The new amount is booked here without icons of its
    // own.
    if (flight->IsFlying()) return data.CallBack();
    flight->Open(data, IconPath(data.type));
    WaitToGo();
}

std::string MoneyEffectPage::IconPath(MoneyType type) const { return PathOfIcon(type); }

void MoneyEffectPage::WaitToGo() {
    RunCoroutine::Run([this]() -> Routine {
        co_await Seconds(OpeningTime);
        StartTweenMoney();
    });
}

void MoneyEffectPage::StartTweenMoney() {
    flight->Go([this] { OnLanded(); });
}

void MoneyEffectPage::OnLanded() { PageMgr::ClosePage(this); }

void UIMoneyEffect2::OnLanded() {
    // The page closes first, so the hint opens after it is gone.
    MoneyEffectPage::OnLanded();
    const int videos = Hub().bathPlayerData->numADTotal;
    const int period = Config::bath_globalConfig::getInstace().kx_ad_tips_times_max;
    // With a period of 5 the hint comes after 5, 10 and 15 videos. The first test keeps it away at
    // 0, which also divides evenly.
    if (videos >= period && videos % period == 0)
        PageMgr::ShowPage("UIMain_Tips_Bath", std::string("kx_cash_out_desc_1"));
}

void UIMoneyEffect_Bath::Refresh() {
    const auto data = std::any_cast<UIMoneyEffectData>(m_data);
    MoneyFlight& flight = GenEff();
    // GenEff hides the template, and a flight that ends hides its icons, so they have to be
    // switched on for each use.
    flight.spawnGo->SetActive(true);
    flight.spawnGo->SetPosition(Tessel::Math_F::WorldPosToUIPos(
        data.startWorldPos, EasyCameraMove::GetInstance()->CurrentCamera(), Hub().GetUICamera(),
        gameObject));
    flight.Open(data, PathOfIcon(data.type));
    // The reference stays good while the routine waits: the vector holds pointers, so a new flight
    // that makes it grow does not move this one.
    RunCoroutine::Run([this, &flight]() -> Routine {
        co_await Seconds(OpeningTime);
        flight.Go([this, &flight] {
            flight.spawnGo->SetActive(false);
            // This flight no longer counts as flying when it calls back, so only the others can
            // keep the page open.
            const bool isBusy = std::any_of(flights.begin(), flights.end(),
                                            [](const auto& other) { return other->IsFlying(); });
            if (!isBusy) PageMgr::ClosePage(this);
        });
    });
}

// A flight that is over, or a new one.
MoneyFlight& UIMoneyEffect_Bath::GenEff() {
    // Open marks the flight as busy in the same Refresh, so the next one cannot be given the same
    // flight.
    for (const auto& flight : flights)
        if (!flight->IsFlying()) return *flight;
    Ref<SceneObject> icons = RegistObject(IconsName);
    // The template itself never flies. It stays hidden and only serves to be copied.
    icons->SetActive(false);
    flights.push_back(
        std::make_unique<MoneyFlight>(SceneObject::Instantiate(icons, gameObject), gameObject));
    return *flights.back();
}
