#pragma once

#include "ui/framework/ordinary_page.h"

// The loading page. Making it starts the first load; while it is shown it drives the loader and
// shows how far the load is.
class UILoading : public OrdinaryPage {
public:
    UILoading() : OrdinaryPage("uiprefab/UILoading", UIType::PopUp, UITickedMode::Update) {}

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void Tick(int deltaTimeMS) override;
    // Moves the bar on by a share of its length. It stays full after the first load.
    void SliderValueLoading(float value);

    float sliderValue = 0;

private:
    void EditorLoadSceneCallBack();

    Ref<Image> m_Slider;
    Ref<Text> m_ValueText;
    Ref<Image> m_TitleImage;
};
