#pragma once

#include "ui/framework/ordinary_page.h"

// Switches music and sounds, and tells the version.
class UISeting_Bath : public OrdinaryPage {
public:
    UISeting_Bath() : OrdinaryPage("UIPrefab/Bath/UISet_Bath") {}

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    void OnBGM(bool isOn);
    void OnSound(bool isOn);

    Ref<Toggle> swBGM;
    Ref<Toggle> swSound;
};
