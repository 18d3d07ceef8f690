#pragma once

#include "ui/bath/building_page.h"

// The bathing pool: the better it is, the more guests come through the gate.
class UIBathGateUpgrade_Bath : public BuildingPage {
public:
    UIBathGateUpgrade_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    Upgrade cdLv;
};

// The changing room: its lockers limit how many guests are inside.
class UIBathHouseUpgrade_Bath : public BuildingPage {
public:
    UIBathHouseUpgrade_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    Upgrade numServiceLv;
};
