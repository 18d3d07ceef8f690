/*
 * Makes pages by name at their first showing, keeps them, and opens and closes them. ShowPage and
 * ClosePage do the work that the other calls build on, with all state in one Pages object. Besides
 * the pages it holds a list of pages to go back to and a count of wishes, by which a delayed
 * opening learns that it has been overtaken.
 */
#include "ui/framework/page_mgr.h"

#include "framework/sound_manager.h"
#include "platform/clock.h"
#include "platform/log.h"

#include <algorithm>
#include <set>

namespace {

constexpr char MainPage[] = "UIMain_Bath";
const std::string FlyingCoins = "UIMoneyEffect";

struct Pages {
    OrderedMap<std::string, PageMgr::Factory> factories;
    // Owns the pages. Nothing here takes one out again, so the plain pointers in active and nodes
    // stay good.
    OrderedMap<std::string, std::unique_ptr<UIPage>> shownOnce;
    std::vector<UIPage*> active;
    std::vector<UIPage*> nodes;  // to go back to, the last one first
    int wishes = 0;              // for a page, of the player: the last one counts
    std::set<std::string> unknown;
    std::string buttonSound;
    double lastButtonSound = -1;  // in game seconds
};

Pages& All() {
    // Never destroyed, so pages can still be reached while other static objects are torn down at
    // exit.
    static auto& pages = *new Pages;
    return pages;
}

// The page of a name, which is made when it was never shown.
UIPage* PageOf(const std::string& pageName) {
    if (UIPage* page = PageMgr::GetPage(pageName)) return page;
    Pages& pages = All();
    PageMgr::Factory* factory = pages.factories.Find(pageName);
    if (!factory) {
        // The insertion succeeds only the first time, so each unknown name is logged once.
        if (pages.unknown.insert(pageName).second)
            Log::Error("[UI] show page error with :" + pageName + " maybe null instance.");
        return nullptr;
    }
    std::unique_ptr<UIPage> page = (*factory)();
    // Closing and comparing go by this name, so it is set before the page can be found by others.
    page->name = pageName;
    return pages.shownOnce.Add(pageName, std::move(page)).get();
}

// Other layers hold notes and what lies over all pages.
bool IsWished(const UIPage& page) {
    return page.type == UIType::Fixed && page.caller == UICaller::Player;
}

// Closing a page may show others.
template <class Condition>
void CloseIf(const Condition& closes) {
    const auto& pages = All().shownOnce;
    // Goes by index and reads the size anew each time, because a page that is made during the loop
    // would upset iterators. Such a page is then checked too.
    for (std::size_t i = 0; i < pages.size(); ++i)
        if (UIPage* page = pages.Entry(i).second.get(); closes(page->name))
            PageMgr::ClosePage(page);
}

}

void PageMgr::Register(const std::string& pageName, Factory factory) {
    // Registering a name again replaces the factory, but a page that was already made stays.
    All().factories[pageName] = std::move(factory);
}

std::vector<std::string> PageMgr::RegisteredPages() {
    std::vector<std::string> names;
    for (const auto& [name, factory] : All().factories) names.push_back(name);
    return names;
}

void PageMgr::ShowPage(const std::string& pageName, std::any pageData) {
    UIPage* page = PageOf(pageName);
    if (!page) return;
    // A closed page gets the new data even when it is empty, so nothing old is shown. An open page
    // is refreshed only if data came with the call; without any, nothing happens.
    if (!page->isActive()) {
        if (IsWished(*page)) ++All().wishes;
        page->m_data = std::move(pageData);
        page->Show();
    } else if (pageData.has_value()) {
        page->m_data = std::move(pageData);
        page->Refresh();
    }
}

void PageMgr::ShowPageAsync(const std::string& pageName, std::function<void()> callback) {
    UIPage* page = PageOf(pageName);
    // If the page is open already or unknown, the callback is not called.
    if (page && !page->isActive()) page->Show(std::move(callback));
}

std::function<void()> PageMgr::Late(std::function<void()> open) {
    // Each call draws a new number. If this one drew 5 and the player then opens a page, or Late
    // is called again, the count is 6 and open is dropped.
    return [open = std::move(open), wish = ++All().wishes] {
        if (wish == All().wishes) open();
    };
}

void PageMgr::ClosePage(UIPage* target) {
    if (!target) return;
    std::vector<UIPage*>& nodes = All().nodes;
    // Must be found out before the page is erased from the list. Only closing the top one brings
    // back the page before it.
    const bool isTop = !nodes.empty() && nodes.back() == target;
    // Done even for a page that is not active, so that it cannot be returned to later.
    std::erase(nodes, target);
    if (!target->isActive()) return;
    if (isTop && !nodes.empty()) ShowPage(nodes.back()->name);
    target->Hide();
}

void PageMgr::CloseElsePage(const std::string& pageName) {
    CloseIf(
        [&](const std::string& name) { return name != pageName && name != "UINewIdleUIMainPage"; });
}

void PageMgr::CloseAllPage(bool isAll, const std::string& exceptPage) {
    ++All().wishes;  // what was to come does not come either
    // With isAll the exception does not count.
    CloseIf([&](const std::string& name) { return isAll || name != exceptPage; });
}

UIPage* PageMgr::GetPage(const std::string& pageName) {
    auto* page = All().shownOnce.Find(pageName);
    return page ? page->get() : nullptr;
}

const OrderedMap<std::string, std::unique_ptr<UIPage>>& PageMgr::allPages() {
    return All().shownOnce;
}

const std::vector<UIPage*>& PageMgr::GetActivePages() {
    Pages& pages = All();
    // The list is built anew in the same vector at each call, so a reference from an earlier call
    // changes with it.
    pages.active.clear();
    for (const auto& [name, page] : pages.shownOnce)
        if (page->isActive()) pages.active.push_back(page.get());
    return pages.active;
}

bool PageMgr::OnlyHaveOneActivePage(const std::string& pageName) {
    const UIPage* page = GetPage(pageName);
    if (!page || !page->isActive()) return false;
    // The flying coins do not count as a page here.
    for (const UIPage* other : GetActivePages())
        if (other != page && other->name != FlyingCoins) return false;
    return true;
}

void PageMgr::PopNode(UIPage& page) {
    if (page.type != UIType::Normal || page.mode == UIMode::DoNothing) return;
    // Taken out first, so a page that is opened again moves to the end instead of standing there
    // twice.
    std::erase(All().nodes, &page);
    All().nodes.push_back(&page);
}

void PageMgr::RefreshUIEffectOrder(const std::string& pageName, bool isOpen) {
    if (pageName == FlyingCoins || !GetPage(MainPage)) return;
    // Found out before the loop, because OnlyHaveOneActivePage rebuilds the very list that the
    // loop runs over.
    const bool isMainAlone = !isOpen && OnlyHaveOneActivePage(MainPage);
    for (UIPage* page : GetActivePages()) {
        // When a page opens, only that page gets true. When one closes and others remain, all but
        // the main page do. When the main page is left alone, it gets true, unless it is the one
        // that is closing.
        bool isShown = page->name != MainPage;
        if (isOpen) isShown = page->name == pageName;
        if (isMainAlone) isShown = pageName != MainPage;
        page->RefreshParticalSystemsOrder(isShown);
    }
}

void PageMgr::SetButtonSound(const std::string& path) { All().buttonSound = path; }

// At most ten times a second: more would be a buzz.
void PageMgr::PlayButtonSound() {
    Pages& pages = All();
    const double now = Clock::GameSeconds();
    // A press that is dropped does not move the time on, so quick tapping still sounds at
    // intervals instead of falling silent.
    if (pages.buttonSound.empty() || now < pages.lastButtonSound + 0.1) return;
    pages.lastButtonSound = now;
    Tessel::MiniGame::SoundManager::Play(pages.buttonSound);
}
