#pragma once

#include "ui/zoo/zoo_page.h"

namespace Game::MessageCenter {
struct SetDetailValueOfPlayerData;
}

namespace Config {
struct studyCell;
}

// The skills that the player can study in his stage, and below them the way to the next stage.
class UINewIdleStudyPage : public ZooPage {
public:
    UINewIdleStudyPage();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    void OnBroadcastNeedUpdataUI(Game::MessageCenter::SetDetailValueOfPlayerData& message);
    void OnCellUpdate(ScrollGridCell& cell);
    void InitStudySkillGroupCellUI(const SceneObject& form, const Config::studyCell& row);
    void InitStudyStageGroupCellUI(const SceneObject& form);
    int GetGeniusStageUpgradeLv() const;  // levels that the player has bought in this stage

    std::vector<const Config::studyCell*> studyCellList;
    int stageUpgradeNeedLV = 1;
    Ref<ScrollGridVertical> scrollGridVertical;
    Ref<Text> NumberGroup_Text;
};
