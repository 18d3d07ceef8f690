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

    void LoadCell(bool isByBuilding);
    Ref<SceneObject> CreateCell(int buffID, const Row& row);
    void RefreshGridCell(SceneObject& cell, int buffID, const Row& row);

    void OnUpgrade(Game::MessageCenter::BroadcastValueOfPlayerData& bought);

    Ref<SceneObject> gridCellSeedGo;
    OrderedMap<int, Ref<SceneObject>> uiModelDict;  // by upgrade
    int sceneID = 0;                                // whose services have cells
};
