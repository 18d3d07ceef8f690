#include "ui/zoo/pages.h"

#include "ui/framework/page_mgr.h"
#include "ui/zoo/ui_money_effect_heart.h"
#include "ui/zoo/ui_new_idle_ui_main_page.h"

void RegisterZooPages() {
    PageMgr::Register<UIMoneyEffect_Heart>("UIMoneyEffect_Heart");
    PageMgr::Register<UINewIdleUIMainPage>("UINewIdleUIMainPage");
}
