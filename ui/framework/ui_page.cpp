/*
 * Carries a page from its template to the screen and off again. The first Show makes the view
 * under the layer of the page's type, either at once or over frames, and later ones reuse it; both
 * ways end in Appear. Active switches the view and the message handlers on, Hide switches the
 * handlers off first, and FinishHide does the rest, for a shrinking page only when the shrinking
 * is over. The remaining methods help to find and fill parts of the view by path, translate texts,
 * and animate buttons and the camera.
 */
#include "ui/framework/ui_page.h"

#include "framework/orthographic_camera.h"
#include "framework/resource_manager.h"
#include "framework/simple_animation.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "platform/clock.h"
#include "platform/log.h"
#include "tables/common/translate.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/ui_root.h"

#include <cmath>

namespace {

constexpr double LoadSeconds = 10;  // how long a template may take to load
constexpr Vector3 FullSize{1, 1, 1};
constexpr Vector3 Swollen{1.15f, 1.15f, 1};

TweenID Scale(Ref<SceneObject> object, Vector3 from, Vector3 to, float seconds, Ease ease,
              std::function<void()> then) {
    return Tween{.owner = object,
                 .seconds = seconds,
                 .ease = ease,
                 .onUpdate = [=](float t) { object->SetLocalScale(from + (to - from) * t); },
                 .onComplete = std::move(then)}
        .Start();
}

}

std::string UIPage::ToString() const {
    // The numbers of the enums index these tables, so their order must follow the enumerators, and
    // a new enumerator needs an entry.
    static constexpr const char* types[] = {"Normal", "Fixed", "PopUp", "Mask", "None"};
    static constexpr const char* modes[] = {"DoNothing", "DoScale"};
    static constexpr const char* colliders[] = {"None", "Normal", "WithBg"};
    return Format(">Name:{0},ID:-1,Type:{1},ShowMode:{2},Collider:{3}", name, types[int(type)],
                  modes[int(mode)], colliders[int(collider)]);
}

// A page without uiPath appears without a view. A failed load leaves gameObject null, so the next
// Show tries again.
void UIPage::Show() {
    if (!gameObject && !uiPath.empty() && !CreateView(Assets::LoadTemplate(uiPath))) return;
    Appear();
}

void UIPage::Show(std::function<void()> callback) {
    StartRoutine(&UIRoot::Instance(), [=, this] { return AsyncShow(callback); });
}

Routine UIPage::AsyncShow(std::function<void()> callback) {
    if (!gameObject && !uiPath.empty()) {
        // Shared with the loader's callback, which may answer after a timeout has ended this
        // routine. The outer optional tells "no answer yet" from an answer of null, which
        // CreateView turns down.
        auto seed = std::make_shared<std::optional<Ref<SceneObject>>>();
        PageMgr::delegateAsyncLoadUI(uiPath, [seed](Ref<SceneObject> loaded) { *seed = loaded; });
        const double start = Clock::RealSeconds();
        while (!*seed) {
            // Measured in real seconds: asked at 100, it gives up in the first frame from 110 on,
            // and neither Appear nor the callback runs.
            if (Clock::RealSeconds() - start >= LoadSeconds) {
                Log::Error("[UI] WTF async load your ui prefab timeout!");
                co_return;
            }
            co_await NextFrame();
        }
        if (!CreateView(**seed)) co_return;
    }
    Appear();
    if (callback) callback();
}

bool UIPage::CreateView(Ref<SceneObject> seed) {
    if (!seed) {
        Log::Error("[UI] Cant sync load your ui prefab.uiPath = " + uiPath);
        return false;
    }
    // gameObject must be set before Awake, whose overrides look up their parts through it. "bg"
    // and "Content" are looked up after it, so those that Awake adds count too.
    gameObject = SceneObject::Instantiate(seed, UIRoot::Instance().Layer(type));
    Awake(gameObject);
    if (Ref<SceneObject> bg = gameObject->Child("bg")) bgImg = bg->GetComponent<Image>();
    m_ContentTrans = gameObject->Child("Content");
    return true;
}

void UIPage::Appear() {
    Active();
    Refresh();
    PageMgr::PopNode(*this);
}

void UIPage::Awake(Ref<SceneObject> view) {
    if (topmode == UITopMode::AddTop)
        if (Ref<SceneObject> bar = Assets::LoadTemplate("UIPrefab/UICurrency"))
            SceneObject::Instantiate(bar, view);
    if (tickedMode == UITickedMode::Update) Game::MessageCenter::UIMessage_AddToTick::Send(this);
}

void UIPage::Active() {
    if (gameObject) {
        gameObject->SetAsLastSibling();
        gameObject->SetActive(true);
    }
    isActived = true;
    if (alphaBackground == UIAlphaBackground::DoAlpha) Fade(0, 1, 0.28f);
    // Grows from 0 to 1.15 in 0.12 s and settles at 1 in 0.16 s, together the 0.28 s of the fade.
    if (mode == UIMode::DoScale) Pop({}, 0.12f, Ease::InOutSine, FullSize, 0.16f, nullptr);
    PageMgr::RefreshUIEffectOrder(name, true);
    for (const auto& handle : handlers) handle(true);
}

void UIPage::Hide() {
    // Off before the animations, so that no message redraws the page while it fades or shrinks.
    for (const auto& handle : handlers) handle(false);
    if (alphaBackground == UIAlphaBackground::DoAlpha) Fade(1, 0, 0.25f);
    // Without a view Pop would return and never call FinishHide, so such a page finishes at once.
    // Otherwise it stays active for 0.08 + 0.17 = 0.25 s more.
    if (mode == UIMode::DoScale && gameObject)
        Pop(FullSize, 0.08f, Ease::InSine, {0, 0, 1}, 0.17f, [this] { FinishHide(); });
    else
        FinishHide();
}

void UIPage::OnClickClose() { PageMgr::ClosePage(this); }

void UIPage::FinishHide() {
    if (gameObject) gameObject->SetActive(false);
    isActived = false;
    // The data is gone before the listeners of onClose run; they get closeDetail instead. They are
    // removed only after the call, so each hears one hiding. Saving comes last, so that it
    // includes what they changed in the player's data.
    m_data.reset();
    onClose.Invoke(closeDetail);
    onClose.RemoveAllListeners();
    onViewAction.RemoveAllListeners();
    PageMgr::RefreshUIEffectOrder(name, false);
    if (isSavePlayerData) Game::GlobalData::BathPlayerData::Save(*Hub().bathPlayerData);
}

void UIPage::Fade(float from, float to, float seconds) {
    if (!bgImg) return;
    Tween::Stop(fading);
    fading = Tween{
        .owner = bgImg, .seconds = seconds, .ease = Ease::Linear, .onUpdate = [=, this](float t) {
            bgImg->color.a = from + (to - from) * t;
        }}.Start();
}

void UIPage::Pop(Vector3 from, float seconds, Ease ease, Vector3 to, float secondsThen,
                 std::function<void()> then) {
    Ref<SceneObject> target = m_ContentTrans ? m_ContentTrans : gameObject;
    if (!target) return;
    Tween::Stop(scaling);
    scaling = Scale(target, from, Swollen, seconds, ease, [=, this] {
        // The second half takes over the ID, so that a later Pop stops whichever half is running.
        scaling = Scale(target, Swollen, to, secondsThen, Ease::InOutSine, then);
    });
}

void UIPage::RefreshParticalSystemsOrder(bool isShow) {
    for (Ref<ParticleSystem> particles : particleSystems) particles->Owner().SetActive(isShow);
}

const std::string& UIPage::GetL10NString(const std::string& key) {
    return Hub().i18n->GetL10N(key);
}

const std::string& UIPage::TAGetL10NString(const std::string& key) {
    static const std::string none;
    const auto* row = Config::translateConfig::getInstace().getCell(key);
    return row ? row->zh_CN : none;
}

void UIPage::GetTransPrefabAllTextShow(Ref<SceneObject> transform, bool includeInactive) {
    for (Ref<Text> text : transform->GetComponentsInChildren<Text>(includeInactive))
        if (text->Content().starts_with('#')) GetTransPrefabText(*text);
}

const std::string& UIPage::GetTransPrefabText(Text& text) {
    // Drops the first character without a look at it: "#ok" becomes the text of "ok". The caller
    // must have checked for the "#".
    text.SetContent(GetL10NString(text.Content().substr(1)));
    return text.Content();
}

void UIPage::BtnScaleAnim(Ref<SceneObject> button, float bigScale, float smallScale) {
    const Vector3 big = FullSize * bigScale;
    Scale(button, FullSize, big, 0.1f, Ease::InSine, [=] {
        Scale(button, big, FullSize * smallScale, 0.1f, Ease::InSine,
              [=] { button->SetLocalScale(FullSize); });
    });
}

void UIPage::SwitchButtonUnClickable(Ref<Button> button, bool isBool) {
    for (auto [picture, isShown] : {std::pair("ButtonBg_1", isBool), {"ButtonBg_2", !isBool}})
        if (Ref<SceneObject> child = button->Owner().Child(picture)) child->SetActive(isShown);
    button->interactable = isBool;
    button->SetEnabled(isBool);
}

void UIPage::DestroyEffectChild(Ref<SceneObject> transform) {
    while (transform && transform->ChildCount()) SceneObject::Destroy(transform->Child(0));
}

float UIPage::AddPercentage(int number, int number1) {
    // 2 of 3 gives 666.67, rounded 667, so 0.667. The division is in double: number1 = 0 gives
    // infinity or NaN, not a crash.
    return float(std::round(double(number) / number1 * 1000) / 1000);
}

std::shared_ptr<const Sprite> UIPage::SpriteOf(const std::string& path) {
    return Tessel::MiniGame::ResourceManager::LoadSpriteFromPrefab(path);
}

void UIPage::SetMoveCamera(Ref<SceneObject> transform, float time) {
    using namespace Tessel::OrthographicCamera;
    TraceCamera* trace = TraceCamera::GetInstance();
    // The old following must end first, or it would pull against the tween. The goal is worked out
    // once, from where the building stands now.
    trace->FinishTrace();
    Ref<SceneObject> camera = &Camera::Main()->Owner();
    const Vector3 from = camera->Position();
    const Vector3 to = trace->PointAtScreenCenterPos(transform->Position());
    Tween{.owner = camera,
          .seconds = time,
          .onUpdate = [=](float t) { camera->SetPosition(from + (to - from) * t); },
          .onComplete =
              [=] {
                  trace->BeginTrace(transform);
                  FingerCamera::GetInstance()->dragMoveTo = to;
              }}
        .Start();
}

Ref<SceneObject> UIPage::StandIn(const std::string& path) {
    // Nothing is remembered here, so each miss logs again and asks for another object.
    Log::Error(path);
    return Scenes::CreateTemplate(path);
}

Ref<SceneObject> UIPage::RegistObject(const std::string& path) {
    Ref<SceneObject> child = gameObject->Child(path);
    return child ? child : StandIn(path);
}

void UIPage::Write(const std::string& path, const std::string& text) {
    Write(*gameObject, path, text);
}

void UIPage::Draw(const std::string& path, std::shared_ptr<const Sprite> sprite) {
    Draw(*gameObject, path, std::move(sprite));
}

void UIPage::Write(const SceneObject& cell, const std::string& path, const std::string& text) {
    PartOf<Text>(cell, path)->SetContent(text);
}

void UIPage::Draw(const SceneObject& cell, const std::string& path,
                  std::shared_ptr<const Sprite> sprite) {
    PartOf<Image>(cell, path)->sprite = std::move(sprite);
}

Ref<Button> UIPage::RegistBtnAndClick(const std::string& path, std::function<void()> onClick,
                                      bool isScaleAnim) {
    Ref<Button> button = RegistCompent<Button>(path);
    button->onClick.RemoveAllListeners();
    button->onClick.AddListener([=] {
        // The action runs before the effects, which still use the button, so it must not destroy
        // it.
        onClick();
        Ref<SceneObject> object = &button->Owner();
        if (isScaleAnim) BtnScaleAnim(object);
        PageMgr::PlayButtonSound();
        if (Ref<SceneObject> effect = object->Child("fx_ui_click")) {
            Tessel::SimpleParticle particles;
            particles.Init(effect);
            particles.Play();
        }
    });
    return button;
}

void UIPage::RefreshOn(std::initializer_list<int> messageIDs) {
    // Only stores handlers; the next Active registers them. Called in Awake, which comes before
    // Active, that is the same showing.
    for (int messageID : messageIDs) HandleWhileShown<&UIPage::OnRefresh>(messageID);
}
