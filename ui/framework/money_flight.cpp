/*
 * Flies a group of icons to a counter in two steps. Open puts them back at their start and plays
 * the burst; Go, which the owner calls once the burst has had its time, sends them off one by one.
 * Launch counts the landings, and Land shows the effect at the counter and reports the end. The
 * object is used again for later flights, and its routines and tweens refer to it, so it must
 * outlive them.
 */
#include "ui/framework/money_flight.h"

#include "framework/resource_manager.h"
#include "framework/run_coroutine.h"
#include "framework/sound_manager.h"
#include "game/core/game_const.h"
#include "platform/tween.h"
#include "platform/ui/canvas.h"
#include "tables/zoo/global.h"

using Tessel::Common::RunCoroutine;
using Tessel::MiniGame::ResourceManager;

// Seconds
static constexpr float intervalTime = 0.05f;  // between two icons
static constexpr float moveTime = 0.18f;      // that an icon flies
static constexpr float landingTime = 0.54f;   // that it shows at the counter

void UIMoneyEffectData::CallBack() {
    // The callback is taken out before it runs, so further calls do nothing, even one made from
    // within it.
    if (auto call = std::exchange(callback, nullptr)) call(val, type);
}

MoneyFlight::MoneyFlight(Ref<SceneObject> icons, Ref<SceneObject> root)
    : spawnGo(icons), m_Animator(icons->GetComponent<Animator>()) {
    Ui::Arrange();
    // The places are noted here, before a flight has moved the icons, so that Open can put them
    // back.
    for (SceneObject* icon : icons->Children())
        m_MoneyEffectChildList.push_back(
            {icon, icon->GetComponent<Image>(), icon->LocalPosition()});
    landing = ResourceManager::GetInstance()->LoadGameObject(
        Config::globalConfig::getInstace().ScreenGoldEffect);
    landing->SetParent(root, false);
    landing->SetActive(false);
}

void MoneyFlight::Open(const UIMoneyEffectData& data, const std::string& spritePath) {
    isFlying = true;
    mData = data;
    m_CurPlayCount = 0;
    auto sprite = ResourceManager::GetInstance()->LoadObject<Sprite>(spritePath);
    // The last flight left the icons at the counter with another scale, so both place and scale
    // are set anew.
    for (const MoneyEffectData& icon : m_MoneyEffectChildList) {
        if (sprite) icon.m_Icon->sprite = sprite;
        icon.Trans->SetLocalPosition(icon.home);
        icon.Trans->SetLocalScale({1, 1, 1});
    }
    landing->SetActive(false);
    landing->SetPosition({data.v.x, data.v.y, 0});
    m_Animator->SetEnabled(true);
    m_Animator->Play("UIHuoBi");
}

void MoneyFlight::Go(std::function<void()> newOnEnd) {
    onEnd = std::move(newOnEnd);
    // From here on the tweens alone set the icons' places; the animator would work against them.
    m_Animator->SetEnabled(false);
    RunCoroutine::Run([this]() -> Routine {
        for (std::size_t i = 0; i < m_MoneyEffectChildList.size(); ++i) {
            Launch(m_MoneyEffectChildList[i]);
            co_await Seconds(intervalTime);
            // Called after every icon, but it only books the first time, about 0.05 s after the
            // first icon left.
            mData.CallBack();
        }
    });
}

void MoneyFlight::Launch(const MoneyEffectData& data) {
    Ref<SceneObject> icon = data.Trans;
    icon->SetLocalScale({0.5f, 0.5f, 0.5f});
    const Vector3 from = icon->Position();
    const Vector3 to{mData.v.x, mData.v.y, 0};
    auto land = [=, this] {
        icon->SetLocalScale({});
        // Does not wait for the last icon. Of 8 icons the seventh landing triggers it, about 6 *
        // 0.05 + 0.18 = 0.48 s after Go; with one or two icons it is the first. The test for
        // equality makes it happen once in a flight.
        if (++m_CurPlayCount == std::max<std::size_t>(m_MoneyEffectChildList.size() - 1, 1)) Land();
    };
    Tween{.owner = icon,
          .seconds = moveTime,
          .ease = Ease::InSine,
          .onUpdate = [=](float t) { icon->SetPosition(from + (to - from) * t); },
          .onComplete = land}
        .Start();
}

void MoneyFlight::Land() {
    // Hearts arrive without the effect, and only Money has a sound.
    landing->SetActive(mData.type != MoneyType::Heart);
    if (mData.type == MoneyType::Money)
        Tessel::MiniGame::SoundManager::Play(Game::GameConst::soundSceneMoney);
    RunCoroutine::Run([this]() -> Routine {
        co_await Seconds(landingTime);
        // Has to come before onEnd, whose receiver may ask IsFlying to decide whether its page can
        // close.
        isFlying = false;
        onEnd();
    });
}
