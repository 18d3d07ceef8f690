#pragma once

#include "ui/zoo/zoo_page.h"

// Sells one more animal for each open little zoo, until it is full.
class UINewIdleAnimalBuyPage : public ZooPage {
public:
    UINewIdleAnimalBuyPage();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    void OnCellUpdate(ScrollGridCell& cell);
    void InitOpenGroupCellUI(const SceneObject& form, int place);
    void InitLockGroupCellUI(const SceneObject& form, int place);
    void SendUpgrade(int littleZooID);

    Ref<ScrollGridVertical> scrollGridVertical;
    std::vector<int> littleZooIDList;
    Ref<Text> Text_2;  // all animals
};
