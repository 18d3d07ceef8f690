/*
 * Draws one step of the tutorial as a spoken text, a waiting screen or a finger at a button.
 * Refresh reads the step from m_data and switches on exactly one of these forms. For a finger,
 * PointAt hangs it under the target in another page, and Hide has to bring it home.
 */
#include "ui/bath/ui_guide_bath.h"

#include "tables/bath/bath_guide.h"
#include "ui/bath/guide_manager.h"
#include "ui/framework/page_mgr.h"

using Config::bath_guideCell;
using Game::GuideManager;

void UIGuide_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    auto next = [] { GuideManager::Instance().ShowNextGuide(); };
    const std::string screen = "GameObject/UiBg";
    // The backdrop takes taps and is also the parent to which Hide returns the finger.
    guideParent = &RegistBtnAndClick(screen, next, false)->Owner();
    guideObj = RegistObject(screen + "/MainMesh");
    RegistBtnAndClick(screen + "/MainMesh/GuideGroup", next, false);
    dialogue = RegistCompent<Rect>(screen + "/MainMesh/GuideGroup");
    ImgGuide = RegistObject(screen + "/ImageBlack");
    AddCompentInChildren<EventPenetrate>(screen + "/Spotlight");
    spotlight = AddCompentInChildren<CircleShaderController>(screen + "/Spotlight");
    spotlight->color = {0.17f, 0.1f, 0.06f, 0.5f};
    fingerTrans = RegistObject(screen + "/FingerObj");
    ImgFinger = RegistObject(screen + "/FingerObj/Finger");
}

void UIGuide_Bath::Refresh() {
    using Type = Config::GuideType_Enum;
    // The page must be shown with exactly this pointer type, const included; any_cast throws on
    // another.
    const auto& step = *std::any_cast<const bath_guideCell*>(m_data);
    const bool isText = step.guideType == Type::immediate || step.guideType == Type::delay;
    const bool isWait = step.guideType == Type::wait || step.guideType == Type::waitEvent;
    // Every type that is neither text nor wait counts as a finger step, and so needs a page and a
    // target name in its row.
    const bool isFinger = !isText && !isWait;
    guideObj->SetActive(isText);
    ImgGuide->SetActive(isWait);
    spotlight->Owner().SetActive(isFinger);
    fingerTrans->SetActive(isFinger);
    if (isText)
        Write("GameObject/UiBg/MainMesh/GuideGroup/GuideText", GetL10NString(step.guidetext));
    // It hides neither the guests nor, later, the buttons of the main screen.
    constexpr float low = 70, aboveButtons = 250;
    dialogue->shift.y = GuideDriver::ForceGuideFinished() ? aboveButtons : low;
    if (isWait) Write("GameObject/UiBg/ImageBlack/GuideWaitText", GetL10NString(step.guidetext));
    // The page of the target must exist by now, for the result of GetPage is used at once.
    if (isFinger)
        PointAt(PageMgr::GetPage(step.uiName)->gameObject->Child(step.targetName), step.arrowDir);
}

// The finger points at the button from below. It comes from above when the step says so, or when
// the edge of the screen is too near.
void UIGuide_Bath::PointAt(Ref<SceneObject> target, Config::GuideArrowDir_Enum arrowDir) {
    const float height = ImgFinger->GetComponent<Rect>()->Size().y;
    // The size of the finger is in units and the area in pixels, hence the factor. With a height
    // of 100 and 2 pixels per unit, a target whose lower edge is under 100 pixels gets the finger
    // from above.
    const bool isLow = Ui::AreaOf(*target).low.y < height / 2 * Ui::PixelsPerUnit();
    const bool isAbove = arrowDir == Config::GuideArrowDir_Enum::Down || isLow;
    spotlight->ChangeTarget(target);
    fingerTrans->SetParent(target);
    fingerTrans->SetLocalRotation(Quaternion::Euler({isAbove ? 180.0f : 0.0f, 0, 0}));
    // Relative to the target, so it follows when the target moves. A height of 100 gives 80 above
    // or -80 below.
    fingerTrans->SetLocalPosition({0, isAbove ? height - 20 : 20 - height, 0});
}

void UIGuide_Bath::Hide() {
    UIPage::Hide();
    // Otherwise the finger would stay a child of the button it pointed at, and share the fate of
    // that page.
    fingerTrans->SetParent(guideParent);
}
