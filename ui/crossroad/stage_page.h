#pragma once

#include "ui/framework/ordinary_page.h"

// What the pages of a stage have in common: hearts for the player's strength, his coins and
// diamonds, a hand that shows a new player where to press, and the back key, which leads to the
// zoo.
class StagePage : public OrdinaryPage {
protected:
    using OrdinaryPage::OrdinaryPage;

    void Awake(Ref<SceneObject> view) override;
    virtual void OnBackKey() = 0;

    static void ShowHand(Ref<SceneObject> anchor, bool isShown);
    static void ShowCoin(Text& text, int sceneID = -1);  // -1: the current one
    static void ShowDiamond(Text& text);
};
