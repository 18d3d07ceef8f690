#include "ui/framework/page_mgr.h"

#include "platform/log.h"

#include <set>

namespace {

struct Pages {
    std::unordered_map<std::string, PageMgr::Factory> factories;
    OrderedMap<std::string, std::unique_ptr<UIPage>> shownOnce;
    std::set<std::string> unknown;
    std::string buttonSound;
};

Pages& All() {
    static auto& pages = *new Pages;
    return pages;
}

UIPage* Make(const std::string& pageName) {
    Pages& pages = All();
    auto factory = pages.factories.find(pageName);
    if (factory == pages.factories.end()) {
        if (pages.unknown.insert(pageName).second) Log::Error("[UI] there is no page " + pageName);
        return nullptr;
    }
    std::unique_ptr<UIPage> page = factory->second();
    page->name = pageName;
    return pages.shownOnce.Add(pageName, std::move(page)).get();
}

}

void PageMgr::Register(const std::string& pageName, Factory factory) {
    All().factories[pageName] = std::move(factory);
}

void PageMgr::ShowPage(const std::string& pageName, std::any pageData) {
    UIPage* page = GetPage(pageName);
    if (!page) page = Make(pageName);
    if (!page) return;
    if (!page->isActive()) {
        page->m_data = std::move(pageData);
        page->Show();
    } else if (pageData.has_value()) {
        page->m_data = std::move(pageData);
        page->Refresh();
    }
}

UIPage* PageMgr::GetPage(const std::string& pageName) {
    auto* page = All().shownOnce.Find(pageName);
    return page ? page->get() : nullptr;
}

void PageMgr::ClosePage(UIPage* target) {
    if (target && target->isActive()) target->Hide();
}

const OrderedMap<std::string, std::unique_ptr<UIPage>>& PageMgr::allPages() {
    return All().shownOnce;
}

void PageMgr::SetButtonSound(const std::string& path) { All().buttonSound = path; }
