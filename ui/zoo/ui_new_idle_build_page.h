#pragma once

#include "game/zoo/zoo_messages.h"
#include "ui/framework/hold_buttons.h"
#include "ui/zoo/zoo_page.h"

// The little zoos of the island. Coins raise the level of an open one, also as long as the button
// is held, and hearts its stage; the others wait to be opened.
class UINewIdleBuildPage : public ZooPage {
public:
    UINewIdleBuildPage() : ZooPage("UIPrefab/NewIdleBuild") {}

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;

    void OnLongPressButton_New(int littleZooID);
    static int OnGetLittleZooIDToDataSubscript(int littleZooID);  // its place in the save, or 0

private:
    void OnCellUpdate(ScrollGridCell& cell);
    void InitUpgradeCellUI(const SceneObject& form, int place);
    void InitLevelButton(SceneObject& button, int place);
    void InitStageButton(const SceneObject& button, int place);
    void InitNoUpgradeCellUI(const SceneObject& form, int place);
    static void BuyLevel(int littleZooID);
    void SendGetUpgradeLittleZooOpenShow(int littleZooID);

    void OnBroadcastNeedUpdataUI(Tessel::MessageCenter::Message& message);
    void OnBroadcastPenguinLittleZooLevel(Tessel::MessageCenter::Message& message);
    void OnBroadcastPenguinLittleZooStage(Tessel::MessageCenter::Message& message);

    Ref<ScrollGridVertical> scrollGridVertical;
    std::vector<int> littleZooIDList;
    bool IsLongOnClick = false;  // a held button waits for its level
    HoldRhythm rhythm;
};
