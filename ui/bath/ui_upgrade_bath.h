#pragma once

#include "ui/bath/building_page.h"

namespace Config {
struct bath_buildinfoCell;
struct bath_buildupCell;
}
namespace Game::GlobalData {
class ModelService;
}

// A service: what a guest pays, how many it serves and how fast, and what raises that. Its income
// levels lie in bands; the first level of a band brings much more.
class UIServiceUpgrade_Bath : public BuildingPage {
public:
    UIServiceUpgrade_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;

private:
    using Bands = std::vector<const Config::bath_buildinfoCell*>;

    // Where the income level stands in its band.
    struct Progress {
        const Bands* bands = nullptr;
        std::size_t band = 0;
        int begin = 0;  // its first level, less one
        int end = 0;    // the first level of the next one, or the last of all
        float share = 0;
    };
    Progress GetProgress() const;

    void RefreshInfo();
    void RefreshUpgrades();
    void RefreshUpgradeIncomeFeeMax();
    void CelebrateLevel() override;

    void OnClickClose() override;
    void OnClickInfo();
    void ShowBand(SceneObject& cell, std::size_t band, const Progress& progress);

    Game::GlobalData::ModelService* modleService = nullptr;  // of this Refresh
    const Config::bath_buildupCell* row = nullptr;

    Upgrade incomeLv;
    Upgrade numService;
    Upgrade cdLv;

    // As many income levels as the player can pay, at most up to the next band.
    Ref<Button> btnUpgradeIncomeLvMax;
    int inComeFeeLvTry = 0;

    // All bands of the service, side by side.
    Ref<SceneObject> levelList;
    std::vector<Ref<SceneObject>> goInfoList;
};
