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
    static std::vector<std::string> RegisteredPages();

    // Shows a page with its data. A page that is shown already takes new data, and nothing else.
    static void ShowPage(const std::string& pageName, std::any pageData = {});
    // Lets other things go on while the template loads; calls back when the page is there.
    static void ShowPageAsync(const std::string& pageName, std::function<void()> callback);
    // For a page that the player asks for now and that opens later, after an answer or a flight of
    // the camera: what opens it then, unless the player has asked for another one meanwhile.
    static std::function<void()> Late(std::function<void()> open);

    static void ClosePage(const std::string& pageName) { ClosePage(GetPage(pageName)); }
    static void ClosePage(UIPage* target);
    static void CloseElsePage(const std::string& pageName);  // also the zoo's main screen stays
    static void CloseAllPage(bool isAll, const std::string& exceptPage);

    static UIPage* GetPage(const std::string& pageName);  // none until it was shown once
    template <class Page>
    static Page* GetPage() {
        for (const auto& [name, page] : allPages())
            if (auto* found = dynamic_cast<Page*>(page.get())) return found;
        return nullptr;
    }
    // The pages that were ever shown, in the order of their first time.
    static const OrderedMap<std::string, std::unique_ptr<UIPage>>& allPages();
    // Those of them that are shown now. The next call reuses the list.
    static const std::vector<UIPage*>& GetActivePages();
    // Nothing but this page is shown, coins that fly over it aside.
    static bool OnlyHaveOneActivePage(const std::string& pageName);

    // For UIPage. A page of the lowest layer that pops up shows the one before it when it closes.
    static void PopNode(UIPage& page);
    // Only the page on top shows its effects.
    static void RefreshUIEffectOrder(const std::string& pageName, bool isOpen);

    static void SetButtonSound(const std::string& path);
    static void PlayButtonSound();

    // Loads a template over several frames and hands it over, or none.
    using Loaded = std::function<void(Ref<SceneObject> seed)>;
    static inline std::function<void(const std::string& path, Loaded loaded)> delegateAsyncLoadUI =
        [](const std::string& path, Loaded loaded) { loaded(Assets::LoadTemplate(path)); };
};
