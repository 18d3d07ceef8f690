#pragma once

#include "ui/framework/ordinary_page.h"

namespace Game::ServerMessage {
struct S2C_RMBFriendShow;
}

// The player's friends, the diamonds that their videos bring, and the way to invite more.
class UIFriend_Bath : public OrdinaryPage {
public:
    UIFriend_Bath() : OrdinaryPage("UIPrefab/Bath/UIFriend_Bath") { redraw = UIRedraw::NewSave; }

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;
    void Hide() override;

private:
    struct Tab {
        Ref<SceneObject> panel;
        Ref<Button> button;
        std::string label;    // a key, with room for their number
        std::string friends;  // their number, once it is known
        std::vector<Ref<SceneObject>> slots;
    };
    enum : std::size_t { ActiveFriends, OtherFriends, Help };

    void OnRMBFriendShow_Success(const Game::ServerMessage::S2C_RMBFriendShow& reply);
    void Fill(Tab& tab, std::size_t count,
              const std::function<void(std::size_t i, SceneObject& head)>& fillHead);
    void Select(std::size_t chosen);
    void ShowShare();
    void OnTransfer();

    std::vector<Tab> tabs;
    Ref<Button> btnTrans;
    Ref<SceneObject> maskGo;  // until the list is there
};
