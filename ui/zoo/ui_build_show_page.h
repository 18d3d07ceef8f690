#pragma once

#include "ui/zoo/zoo_page.h"

// Shows off a little zoo that has just opened, from all sides and with balloons. It is shown with
// the ID.
class UIBuildShowPage : public ZooPage {
public:
    UIBuildShowPage() : ZooPage("UIPrefab/UIBuildShow") {}

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;
    void Hide() override;
    void OnClickClose() override;

    Routine Wait(float t);  // closes it after some seconds

private:
    static void ShowRotationCamera(bool isShown);

    Ref<SceneObject> BuildUpEffect;
};
