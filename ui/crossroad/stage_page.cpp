/*
 * Gives the crossroad pages their common parts. Awake hangs a BackKey on the view, which polls
 * Escape each frame and calls the page's own OnBackKey; the static helpers write balances from the
 * zoo save and show the hand.
 */
#include "ui/crossroad/stage_page.h"

#include "framework/resource_manager.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "platform/input.h"
#include "tables/zoo/global.h"
#include "ui/framework/page_mgr.h"

namespace {

// Hears the back key while its page is the one on top.
class BackKey : public Component {
public:
    explicit BackKey(std::function<void()> onPress) : onPress(std::move(onPress)) {}
    void OnUpdate(float) override {
        if (!Input::KeyWentDown(Key::Escape)) return;
        // Later siblings lie on top, so the search runs from the back and ends at the first active
        // one. If that is another page, this one ignores the key.
        const auto& siblings = Owner().Parent()->Children();
        for (auto page = siblings.rbegin(); page != siblings.rend(); ++page)
            if ((*page)->Active()) {
                if (*page == &Owner()) onPress();
                return;
            }
    }

private:
    std::function<void()> onPress;
};

}

void StagePage::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    view->AddComponent<BackKey>([this] { OnBackKey(); });
}

void StagePage::ShowHand(Ref<SceneObject> anchor, bool isShown) {
    // The effect is loaded at the first showing only; later calls just switch the anchor.
    if (isShown && !anchor->ChildCount()) {
        const std::string& path = Config::globalConfig::getInstace().GuideUiClickEffect;
        Ref<SceneObject> hand =
            Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(path);
        hand->SetParent(anchor, false);
    }
    anchor->SetActive(isShown);
}

void StagePage::ShowCoin(Text& text, int sceneID) {
    Game::GlobalData::PlayerZoo& zoo = Hub().playerData->playerZoo;
    const auto* coin = zoo.playerCoin.GetCoinByScene(sceneID == -1 ? zoo.currSceneID : sceneID);
    text.SetContent(coin ? coin->coinShow : "0");
}

void StagePage::ShowDiamond(Text& text) {
    text.SetContent(std::to_string(Hub().playerData->playerZoo.diamond));
}
