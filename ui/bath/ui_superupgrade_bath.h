#pragma once

#include "game/core/game_messages.h"
#include "platform/ordered_map.h"
#include "ui/framework/ordinary_page.h"

namespace Config {
struct bath_superupgradeCell;
}

// Upgrades that are bought with diamonds and last for good. Those of a service show once it is
// built.
class UIPermanentBuff_Bath : public OrdinaryPage {
public:
    UIPermanentBuff_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;

private:
    using Row = Config::bath_superupgradeCell;

    struct UIModel {
        Ref<SceneObject> go;
        Ref<Text> txtName;
        Ref<Text> txtDesc;
        Ref<Button> btn;
        Ref<Text> txtEffctive;  // what it does now
        Ref<Text> txtLV;
        Ref<Image> imgLVBG;
        Ref<Text> txtFee;
        Ref<Image> imgLvProcess;
        Ref<SceneObject> goMaxLv;
    };
    void LoadCell(bool isByBuilding);
    UIModel CreateCell(int buffID, const Row& row);
    void RefreshGridCell(const UIModel& cell, int buffID, const Row& row);

    void OnUpgrade(Game::MessageCenter::BroadcastValueOfPlayerData& bought);

    Ref<SceneObject> gridCellSeedGo;
    OrderedMap<int, UIModel> uiModelDict;  // by upgrade
    int sceneID = 0;                       // whose services have cells
};
