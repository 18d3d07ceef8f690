/*
 * Adds up the shares of loading work reported to it and shows the sum as a bar and a percentage.
 */
#include "game/crossroad/ui_crossroad_loading.h"

#include <algorithm>

void UICrossRoadLoading::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    m_Slider = RegistCompent<Image>("Slider/bar");
    m_ValueText = RegistCompent<Text>("Slider/FillArea/ValueText");
    m_AlertText = RegistCompent<Text>("AlertText");
    m_TitleImage = RegistCompent<Image>("title");
    m_VersionText = RegistCompent<Text>("versions");
}

void UICrossRoadLoading::Active() {
    OrdinaryPage::Active();
    sliderValue = 0;
    SliderValueLoading(0);
}

void UICrossRoadLoading::SliderValueLoading(float value) {
    // Stops at a full bar: 0.95 and another 0.1 give 1 and "100%". The text cuts off fractions, so
    // 0.456 reads "45%".
    sliderValue = std::min(sliderValue + value, 1.0f);
    m_Slider->fillAmount = sliderValue;
    m_ValueText->SetContent(std::to_string(int(sliderValue * 100)) + "%");
}
