#pragma once

#include "ui/framework/ordinary_page.h"

// Tells what animals need to grow. Nobody opens it yet.
class UIAnimalTipsPage : public OrdinaryPage {
public:
    UIAnimalTipsPage() : OrdinaryPage("uiprefab/UIAnimalTips") {}

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    Ref<Text> rewardText;
};
