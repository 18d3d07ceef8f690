#pragma once

#include "ui/framework/ordinary_page.h"

// Covers the screen while a stage is built, and shows how far that is.
class UICrossRoadLoading : public OrdinaryPage {
public:
    UICrossRoadLoading() : OrdinaryPage("uiprefab/UICrossRoadLoading", UIType::PopUp) {}

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override { m_TitleImage->SetNativeSize(); }
    void SliderValueLoading(float value);  // moves the bar on by a share of its length

    float sliderValue = 0;

private:
    Ref<Image> m_Slider;
    Ref<Text> m_ValueText;
    Ref<Text> m_AlertText;
    Ref<Image> m_TitleImage;
    Ref<Text> m_VersionText;
};
