/*
 * Finds the main page by name. Shown() returns a plain MainScreen if the page is missing, hidden
 * or of another type, so callers need no null check.
 */
#include "game/core/main_screen.h"

#include "ui/framework/page_mgr.h"

static const std::string pageName = "UIMain_Bath";

MainScreen& MainScreen::Shown() {
    static MainScreen none;
    UIPage* page = PageMgr::GetPage(pageName);
    auto* screen = page && page->isActive() ? dynamic_cast<MainScreen*>(page) : nullptr;
    return screen ? *screen : none;
}

bool MainScreen::Exists() { return PageMgr::GetPage(pageName); }

bool MainScreen::IsShown() {
    UIPage* page = PageMgr::GetPage(pageName);
    return page && page->isActive();
}
