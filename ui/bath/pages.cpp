#include "ui/bath/pages.h"

#include "ui/bath/ui_check_bath.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/system_pages.h"

void RegisterPages() {
    PageMgr::Register<UIQuitGamePage>("UIQuitGamePage");
    PageMgr::Register<UIShowException>("UIShowException");

    PageMgr::Register<UICheckOut_Bath>("UICheckOut_Bath");
}
