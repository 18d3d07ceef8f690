/*
 * Holds the one current guide driver and tells from the save whether the forced guide is over.
 */
#include "game/core/guide_driver.h"

#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "tables/bath/bath_guide.h"

static GuideDriver*& Driver() {
    static GuideDriver none;
    static GuideDriver* driver = &none;
    return driver;
}

GuideDriver& GuideDriver::Get() { return *Driver(); }

// Only the address is kept, so the driver must outlive its time as the current one.
void GuideDriver::Set(GuideDriver& driver) { Driver() = &driver; }

bool GuideDriver::ForceGuideFinished() {
    auto* hub = Game::GlobalData::GlobalDataManager::GetInstance();
    // Stage_7 itself still counts as unfinished.
    return hub->bathPlayerData->guideStage > Config::GuideStage_Enum::Stage_7;
}
