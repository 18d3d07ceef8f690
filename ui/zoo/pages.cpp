/*
 * Registers the page classes of the zoo with PageMgr, each under a text that other code passes to
 * ShowPage or GetPage. Nothing is shown here.
 */
#include "ui/zoo/pages.h"

#include "ui/framework/page_mgr.h"
#include "ui/zoo/ui_animal_tips_page.h"
#include "ui/zoo/ui_build_open_page.h"
#include "ui/zoo/ui_build_show_page.h"
#include "ui/zoo/ui_collect_window_page.h"
#include "ui/zoo/ui_map_page.h"
#include "ui/zoo/ui_money_effect_heart.h"
#include "ui/zoo/ui_new_idie_guide_page.h"
#include "ui/zoo/ui_new_idle_advert_page.h"
#include "ui/zoo/ui_new_idle_animal_buy_page.h"
#include "ui/zoo/ui_new_idle_build_page.h"
#include "ui/zoo/ui_new_idle_study_page.h"
#include "ui/zoo/ui_new_idle_ui_main_page.h"
#include "ui/zoo/ui_offline_reward_page.h"
#include "ui/zoo/ui_penguin_task.h"
#include "ui/zoo/ui_receive_page.h"
#include "ui/zoo/ui_scene_unlock_page.h"
#include "ui/zoo/ui_test_tool_window_page.h"

// A new page needs a line here before it can be shown by name. Class and text are given separately
// and the compiler does not compare them, so a renamed class needs both changed, along with the
// calls that use the text.
void RegisterZooPages() {
    PageMgr::Register<UIMoneyEffect_Heart>("UIMoneyEffect_Heart");
    PageMgr::Register<UINewIdleUIMainPage>("UINewIdleUIMainPage");
    PageMgr::Register<UIBuildOpenPage>("UIBuildOpenPage");
    PageMgr::Register<UIBuildShowPage>("UIBuildShowPage");
    PageMgr::Register<UINewIdleAnimalBuyPage>("UINewIdleAnimalBuyPage");
    PageMgr::Register<UINewIdleBuildPage>("UINewIdleBuildPage");
    PageMgr::Register<UIOfflineRewardPage>("UIOfflineRewardPage");
    PageMgr::Register<UIReceivePage>("UIReceivePage");
    PageMgr::Register<UIPenguinTask>("UIPenguinTask");
    PageMgr::Register<UINewIdleStudyPage>("UINewIdleStudyPage");
    // UIBuildShowPage opens the guide by this very spelling.
    PageMgr::Register<UINewIdieGuidePage>("UINewIdieGuidePage");
    PageMgr::Register<UINewIdleAdvertPage>("UINewIdleAdvertPage");
    PageMgr::Register<UICollectWindowPage>("UICollectWindowPage");
    PageMgr::Register<UIAnimalTipsPage>("UIAnimalTipsPage");
    PageMgr::Register<UIMapPage>("UIMapPage");
    // UIMapPage uses this name twice: to show the page and to fetch it for its close event.
    PageMgr::Register<UISceneUnlockPage>("UISceneUnlockPage");
    PageMgr::Register<UITestToolWindowPage>("UITestToolWindowPage");
}
