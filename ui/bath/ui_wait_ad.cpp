/*
 * Turns an image while the page is up: Active starts a tween without end, and Hide stops it by the
 * ID kept in turning.
 */
#include "ui/bath/ui_wait_ad.h"

void UIWaitAd::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    _rotImg = RegistCompent<Image>("bg/rotImg");
    bgGo = RegistObject("bg");
    RegistObject("titleText")->SetActive(false);
}

void UIWaitAd::Active() {
    UIPage::Active();
    Ref<SceneObject> image = &_rotImg->Owner();
    turning = Tween{
        .owner = image,
        .seconds = 1.2f,
        .ease = Ease::Linear,
        .passes = -1,
        .onUpdate = [image](float t) {
            // A full turn ends where it began, so the repeat shows no jump.
            image->SetLocalRotation(Quaternion::Euler({0, 0, -360 * t}));
        }}.Start();
}

void UIWaitAd::Refresh() { bgGo->SetActive(true); }

void UIWaitAd::Hide() {
    Tween::Stop(turning);
    UIPage::Hide();
}
