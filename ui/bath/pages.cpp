#include "ui/bath/pages.h"

#include "ui/bath/ui_build_bath.h"
#include "ui/bath/ui_check_bath.h"
#include "ui/bath/ui_decorate_bath.h"
#include "ui/bath/ui_gate_bath.h"
#include "ui/bath/ui_guide_bath.h"
#include "ui/bath/ui_main_bath.h"
#include "ui/bath/ui_newcity_bath.h"
#include "ui/bath/ui_overview_bath.h"
#include "ui/bath/ui_superupgrade_bath.h"
#include "ui/bath/ui_upgrade_bath.h"
#include "ui/framework/money_effect_pages.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/system_pages.h"
#include "ui/framework/ui_editor.h"
#include "ui/framework/widget_words.h"

void RegisterPages() {
    AddWidgetWords();

    PageMgr::Register<UIQuitGamePage>("UIQuitGamePage");
    PageMgr::Register<UIShowException>("UIShowException");
    PageMgr::Register<UIEditor>("UIEditor");
    PageMgr::Register<UIMoneyEffect>("UIMoneyEffect");
    PageMgr::Register<UIMoneyEffect2>("UIMoneyEffect2");
    PageMgr::Register<UIMoneyEffect_Bath>("UIMoneyEffect_Bath");
    PageMgr::Register<UIMoneyEffect_Heart>("UIMoneyEffect_Heart");

    PageMgr::Register<UIMain_Bath>("UIMain_Bath");
    PageMgr::Register<UIGuide_Bath>("UIGuide_Bath");
    PageMgr::Register<UICheckOut_Bath>("UICheckOut_Bath");
    PageMgr::Register<UIServiceUpgrade_Bath>("UIServiceUpgrade_Bath");
    PageMgr::Register<UIBathGateUpgrade_Bath>("UIBathGateUpgrade_Bath");
    PageMgr::Register<UIBathHouseUpgrade_Bath>("UIBathHouseUpgrade_Bath");
    PageMgr::Register<UICreateService_Bath>("UICreateService_Bath");
    PageMgr::Register<UICreateScene_Bath>("UICreateScene_Bath");
    PageMgr::Register<UIServiceDecorationNew_Bath>("UIServiceDecorationNew_Bath");
    PageMgr::Register<UIServiceDecoration_Bath>("UIServiceDecoration_Bath");
    PageMgr::Register<UIOverview_Bath>("UIOverview_Bath");
    PageMgr::Register<UIPermanentBuff_Bath>("UIPermanentBuff_Bath");
}
