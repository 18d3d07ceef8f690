#pragma once

#include "ui/zoo/zoo_page.h"

// Hands out money and levels to those who develop the zoo and the crossroad game. Nobody opens it
// yet.
class UITestToolWindowPage : public ZooPage {
public:
    UITestToolWindowPage() : ZooPage("uiprefab/UITestToolWindow") {}

    void Awake(Ref<SceneObject> view) override;

    // Levels from this one to the end of its range.
    static int GetNeedUpLv(const std::vector<int>& array, int level);

private:
    void BindMoney();
    void BindLevels();
    void ParkingUpLv();
    void TicketUpLv();
    void LittleZooUpLv();
    void CalcOffline();
    void SetCrossRoadStage();

    Ref<InputField> OfflineTimeText;       // seconds
    Ref<InputField> CrossRoadStageIDText;  // the next one to play
    int littleZooID = -1;                  // nobody chooses one yet
};
