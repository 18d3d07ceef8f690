#pragma once

#include "game/core/game_types.h"
#include "platform/big_int.h"
#include "ui/framework/ordinary_page.h"
#include "ui/framework/scroll_grid_vertical.h"

namespace Game::GlobalData {
struct PlayerZoo;
}

// What the pages over the zoo have in common. One at a time is open; meanwhile the buttons of the
// main page are out of the way. Most cannot be closed while the guide leads the player.
//
// What a page registers in Awake it hears for good, also while it is hidden.
class ZooPage : public OrdinaryPage {
public:
    void Active() override;
    void OnClickClose() override;

    static bool IsGuiding();  // the guide leads the player
    static bool IsGuidingAt(Game::NewBieGuide step);
    static void ShowMainButtons(bool isShown);

    static const std::string& AnimalName(int animalID);
    static std::shared_ptr<const Sprite> AnimalIcon(int animalID);
    static std::shared_ptr<const Sprite> CoinIcon();  // of the current scene
    static const BigInt& Coins();
    static const BigInt& Hearts();

    // The little zoos of the current scene, in the order of the save.
    static std::vector<int> LittleZooIDs();

protected:
    using OrdinaryPage::OrdinaryPage;

    // A long list in a widget, which has the cell as a child.
    Ref<ScrollGridVertical> AddGrid(const std::string& path, const std::string& cell,
                                    ScrollGridVertical::CellListener onUpdate);
    // From now on a button of a cell does this and nothing else.
    static void BindCellButton(Ref<Button> button, std::function<void()> onClick);
};
