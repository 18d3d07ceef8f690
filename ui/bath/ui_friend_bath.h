#pragma once

#include "ui/framework/ordinary_page.h"

namespace Game::ServerMessage {
struct S2C_RMBFriendShow;
}

// The player's friends, the diamonds that their videos bring, and the way to invite more.
class UIFriend_Bath : public OrdinaryPage {
public:
    UIFriend_Bath() : OrdinaryPage("UIPrefab/Bath/UIFriend_Bath") {}

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Hide() override;

private:
    struct Tab {
        Ref<SceneObject> panel;
        Ref<Button> button;
        Ref<Text> text;
        std::string label;
        std::string format;
        std::vector<Ref<SceneObject>> slots;
    };
    enum : std::size_t { ActiveFriends, OtherFriends, Help };

    void OnRMBFriendShow_Success(const Game::ServerMessage::S2C_RMBFriendShow& reply);
    void Fill(Tab& tab, std::size_t count,
              const std::function<void(std::size_t i, SceneObject& head)>& fillHead);
    void Select(std::size_t chosen);
    void ShowTransfer();
    void OnTransfer();

    std::vector<Tab> tabs;
    Ref<Button> btnTrans;
    Ref<Text> txtRMBToday;
    Ref<Text> txtDiamondTomorrow;
    Ref<Text> txtRMBTomorrow;
    Ref<Text> txtDiamondAccumulate;
    Ref<Text> txtRMBAccumulate;
    Ref<SceneObject> maskGo;  // until the list is there
};
