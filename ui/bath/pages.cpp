#include "ui/bath/pages.h"

#include "ui/bath/ui_check_bath.h"
#include "ui/framework/page_mgr.h"

void RegisterPages() { PageMgr::Register<UICheckOut_Bath>("UICheckOut_Bath"); }
