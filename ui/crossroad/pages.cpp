/*
 * Registers the crossroad pages with PageMgr under fixed strings; ShowPage and ClosePage find a
 * page by the same string, so a rename must change both.
 */
#include "ui/crossroad/pages.h"

#include "game/crossroad/ui_crossroad_loading.h"
#include "ui/crossroad/ui_game_end_pages.h"
#include "ui/crossroad/ui_little_game_main_page.h"
#include "ui/framework/page_mgr.h"

void RegisterCrossRoadPages() {
    PageMgr::Register<UICrossRoadLoading>("UICrossRoadLoading");
    PageMgr::Register<UILittleGameMainPage>("UILittleGameMainPage");
    PageMgr::Register<UIGameFailPage>("UIGameFailPage");
    PageMgr::Register<UIGameVictoryPage>("UIGameVictoryPage");
}
