#pragma once

#include "ui/framework/ui_page.h"

// Switches music and sounds, and tells the version.
class UISeting_Bath : public UIPage {
public:
    UISeting_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    void OnBGM(bool isOn);
    void OnSound(bool isOn);

    Ref<Toggle> swBGM;
    Ref<Toggle> swSound;
    Ref<Text> txtVersion;
};
