#pragma once

#include "platform/ordered_map.h"
#include "ui/framework/ui_page.h"

#include <functional>
#include <memory>

// Shows, finds and closes pages by the name of their class.
class PageMgr {
public:
    // Tells how a page is made. Pages that nobody made known are not shown.
    using Factory = std::function<std::unique_ptr<UIPage>()>;
    static void Register(const std::string& pageName, Factory factory);
    template <class Page>
    static void Register(const std::string& pageName) {
        Register(pageName, [] { return std::make_unique<Page>(); });
    }

    // Shows a page with its data. A page that is shown already takes new data, and nothing else.
    static void ShowPage(const std::string& pageName, std::any pageData = {});
    static UIPage* GetPage(const std::string& pageName);  // none until it was shown once
    static void ClosePage(const std::string& pageName) { ClosePage(GetPage(pageName)); }
    static void ClosePage(UIPage* target);

    // The pages that were ever shown, in the order of their first time.
    static const OrderedMap<std::string, std::unique_ptr<UIPage>>& allPages();

    static void SetButtonSound(const std::string& path);
};
