#pragma once

#include "ui/framework/ordinary_page.h"

// The daily treasure hunt: some diamonds, which each video may double until the player takes them.
// The chances fall.
class UIdiamond_Bath : public OrdinaryPage {
public:
    UIdiamond_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

    void OnWatchAD();
    void OnClickOKBtn();
    void OnClosePage() { OnClickClose(); }

private:
    void Draw();
    void ShowOffer(bool isWon);
    void CountUp(const std::string& number);

    int lootRewardNum = 0;
    float nextLootProbability = 1;  // that the next video doubles it

    Ref<Button> BtnAD;
    Ref<Text> TxtDiamondNum;
    Ref<SceneObject> EffectDiamondNum;
};
