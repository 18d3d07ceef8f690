#pragma once

#include "platform/ui/rect.h"
#include "tables/bath/bath_guide.h"
#include "ui/framework/guide_masks.h"
#include "ui/framework/ordinary_page.h"

// What the tutorial shows above all pages: somebody who explains, a dark screen while time passes,
// or a finger at the button to press. It is shown with the step of the tutorial table. Whatever
// else the player taps goes to it.
class UIGuide_Bath : public OrdinaryPage {
public:
    UIGuide_Bath() : OrdinaryPage("UIPrefab/Bath/UIGuide_Bath", UIType::Mask) {}
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void Hide() override;

private:
    void PointAt(Ref<SceneObject> target, Config::GuideArrowDir_Enum arrowDir);

    Ref<SceneObject> guideParent;  // home of the finger
    Ref<SceneObject> guideObj;
    Ref<Rect> dialogue;
    Ref<SceneObject> ImgGuide;
    Ref<CircleShaderController> spotlight;
    Ref<SceneObject> fingerTrans;
    Ref<SceneObject> ImgFinger;
};
