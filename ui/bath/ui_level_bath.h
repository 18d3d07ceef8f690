#pragma once

#include "ui/framework/ordinary_page.h"

namespace Game::GlobalData {
struct BathLevel;
}

// The levels of the bath centre: those that are under way, with the coins still to earn, and those
// whose diamonds were paid.
class UILevelProcess_Bath : public OrdinaryPage {
public:
    UILevelProcess_Bath() : OrdinaryPage("UIPrefab/Bath/UILevelUp_Bath") {}

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;

private:
    void FullGrid(const Game::GlobalData::BathLevel& level);
    void FullCell(bool isAlready, int id, const std::string& accumulateCoin, SceneObject& cell);

    std::vector<Ref<SceneObject>> cells;
};

// Congratulates on a new level, and leads on to its diamonds. It is shown with the level.
class UILevelUpTips_Bath : public OrdinaryPage {
public:
    UILevelUpTips_Bath() : OrdinaryPage("UIPrefab/Bath/UILevelUpTips_Bath", UIType::PopUp) {
        caller = UICaller::News;
    }

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void OnGoto();

private:
    int lv = 0;
};
