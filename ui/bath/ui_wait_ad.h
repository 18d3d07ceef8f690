#pragma once

#include "ui/framework/ordinary_page.h"

// Covers the screen while a rewarded video is fetched.
class UIWaitAd : public OrdinaryPage {
public:
    explicit UIWaitAd(const std::string& path) : OrdinaryPage(path, UIType::PopUp) {}

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;
    void Hide() override;

private:
    Ref<Image> _rotImg;
    Ref<SceneObject> bgGo;
    TweenID turning = 0;
};
