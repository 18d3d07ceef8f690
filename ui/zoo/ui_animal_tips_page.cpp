/*
 * Writes the number AnimalupgradingNeed from the global table into the page's text when it
 * refreshes; two buttons close the page.
 */
#include "ui/zoo/ui_animal_tips_page.h"

#include "tables/zoo/global.h"

void UIAnimalTipsPage::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("UpButtonGroup/CloseButton");
    BindClose("UpButtonGroup/AdvertPalyButton");
    rewardText = RegistCompent<Text>("UpButtonGroup/GameObject/RewardText");
}

void UIAnimalTipsPage::Refresh() {
    rewardText->SetContent(std::to_string(Config::globalConfig::getInstace().AnimalupgradingNeed));
}
