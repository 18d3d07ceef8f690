#pragma once

#include "ui/zoo/zoo_page.h"

// Announces a new scene, over the map. It is shown with the scene's ID. Its button marks the scene
// as seen; the back key leaves it new.
class UISceneUnlockPage : public ZooPage {
public:
    UISceneUnlockPage() : ZooPage("uiprefab/UISceneOpen", UIType::PopUp) {}

    void Awake(Ref<SceneObject> view) override;
    void Active() override { UIPage::Active(); }  // the map stays
    void Refresh() override;
    void OnClickClose() override;

private:
    void OnConfirmButtonClick();
};
