/*
 * Fills the registry of PageMgr, which from then on can make a page from its name. Most classes
 * are registered by type alone. A class that serves several templates goes through the local
 * helper, which stores a factory with the path of one template, so the same class can stand under
 * several names. Nothing is built here: the factories of the helper make a new page object each
 * time they are called. RegisterPages has to run before the first page is asked for by name.
 */
#include "ui/bath/pages.h"

#include "ui/bath/ui_2xbuff_bath.h"
#include "ui/bath/ui_bank_bath.h"
#include "ui/bath/ui_big_red_package_bath.h"
#include "ui/bath/ui_build_bath.h"
#include "ui/bath/ui_cash_out_bath.h"
#include "ui/bath/ui_check_bath.h"
#include "ui/bath/ui_chest_bath.h"
#include "ui/bath/ui_decorate_bath.h"
#include "ui/bath/ui_diamond_bath.h"
#include "ui/bath/ui_friend_bath.h"
#include "ui/bath/ui_gate_bath.h"
#include "ui/bath/ui_guide_bath.h"
#include "ui/bath/ui_level_bath.h"
#include "ui/bath/ui_login_bath.h"
#include "ui/bath/ui_login_notice_bath.h"
#include "ui/bath/ui_lucky_wheel_panel_bath.h"
#include "ui/bath/ui_main_bath.h"
#include "ui/bath/ui_main_tips_bath.h"
#include "ui/bath/ui_newcity_bath.h"
#include "ui/bath/ui_offers_bath.h"
#include "ui/bath/ui_offline_bath.h"
#include "ui/bath/ui_overview_bath.h"
#include "ui/bath/ui_rank_bath.h"
#include "ui/bath/ui_set_bath.h"
#include "ui/bath/ui_share_bath.h"
#include "ui/bath/ui_superupgrade_bath.h"
#include "ui/bath/ui_task_bath.h"
#include "ui/bath/ui_upgrade_bath.h"
#include "ui/bath/ui_wait_ad.h"
#include "ui/framework/money_effect_pages.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/system_pages.h"
#include "ui/framework/ui_editor.h"

// Registers a page whose class serves several templates.
template <class Page>
static void Register(const char* name, const char* path) {
    // The factory keeps the bare pointer and reads it whenever a page is made, long after this
    // call has returned. The path must therefore live as long as the program, as the string
    // literals below do. A c_str() of a local string would dangle.
    PageMgr::Register(name, [path] { return std::make_unique<Page>(path); });
}

void RegisterPages() {
    PageMgr::Register<UIQuitGamePage>("UIQuitGamePage");
    PageMgr::Register<UIShowException>("UIShowException");
    PageMgr::Register<UIEditor>("UIEditor");
    PageMgr::Register<UIMoneyEffect>("UIMoneyEffect");
    PageMgr::Register<UIMoneyEffect2>("UIMoneyEffect2");
    PageMgr::Register<UIMoneyEffect_Bath>("UIMoneyEffect_Bath");

    // The compiler checks the class but not the string beside it. Whoever renames a page has to
    // change both, and the callers that show it by name as well. Odd capitals, as in UItask_Bath
    // or UIdiamond_Bath, belong to the name.
    PageMgr::Register<UIMain_Bath>("UIMain_Bath");
    PageMgr::Register<UIMain_Tips_Bath>("UIMain_Tips_Bath");
    PageMgr::Register<UIRank_Bath>("UIRank_Bath");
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
    PageMgr::Register<UItask_Bath>("UItask_Bath");
    PageMgr::Register<UILevelProcess_Bath>("UILevelProcess_Bath");
    PageMgr::Register<UILevelUpTips_Bath>("UILevelUpTips_Bath");
    PageMgr::Register<UIBank_Bath>("UIBank_Bath");
    PageMgr::Register<UIoffline_Bath>("UIoffline_Bath");
    PageMgr::Register<UIdiamond_Bath>("UIdiamond_Bath");
    PageMgr::Register<UIBigRedPackage_Bath>("UIBigRedPackage_Bath");
    PageMgr::Register<UI2xbuff_Bath>("UI2xbuff_Bath");
    PageMgr::Register<UIspeed_Bath>("UIspeed_Bath");
    PageMgr::Register<UIpassengers_Bath>("UIpassengers_Bath");
    PageMgr::Register<UIquickmoney_Bath>("UIquickmoney_Bath");
    PageMgr::Register<UILuckyWheelPanel_Bath>("UILuckyWheelPanel_Bath");
    PageMgr::Register<UIChest_Bath>("UIChest_Bath");
    PageMgr::Register<UICashOut_Bath>("UICashOut_Bath");
    PageMgr::Register<UICashOutRecord_Bath>("UICashOutRecord_Bath");
    PageMgr::Register<UICashOut_Feedback_Bath>("UICashOut_Feedback_Bath");
    PageMgr::Register<UICashOutTips_Bath>("UICashOutTips_Bath");
    PageMgr::Register<UIFriend_Bath>("UIFriend_Bath");
    PageMgr::Register<UIShare_Bath>("UIShare_Bath");

    PageMgr::Register<UILogin_Mode_Bath>("UILogin_Mode_Bath");
    PageMgr::Register<UILogin_Account>("UILogin_Account");
    PageMgr::Register<UILogin_Wechat>("UILogin_Wechat");
    PageMgr::Register<UILogin_Test_Bath>("UILogin_Test_Bath");
    PageMgr::Register<UILogin_feedback_Bath>("UILogin_feedback_Bath");
    PageMgr::Register<UILogin_forced_update_Bath>("UILogin_forced_update_Bath");
    // Both names make a LoginTextPage; the path handed to its constructor is what tells them
    // apart. Another text of this kind needs a template and a line here, but no new class.
    Register<LoginTextPage>("UILogin_User_Agreement", "UIPrefab/Bath/UILogin_User_Agreement");
    Register<LoginTextPage>("UILogin_Privacy_Policy", "UIPrefab/Bath/UILogin_Privacy_Policy");

    PageMgr::Register<UISeting_Bath>("UISeting_Bath");
    // RewardVideo shows and closes its waiting page by exactly this name, so the two strings have
    // to change together. The entry below gives the same class another template under another
    // name.
    Register<UIWaitAd>("UIWaitAd_Bath", "UIPrefab/Bath/UIWaitAd_Bath");
    Register<UIWaitAd>("UIWaitAd", "uiprefab/UIWaitAd");
}
