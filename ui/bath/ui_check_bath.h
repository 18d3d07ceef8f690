#pragma once

#include "game/core/game_messages.h"
#include "ui/framework/ordinary_page.h"

namespace Game::GlobalData {
class ModelCheckOut;
}

// The check-out counters of the scene: how fast each is, who waits there, and what the next level
// or another counter costs.
class UICheckOut_Bath : public OrdinaryPage {
public:
    UICheckOut_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void Hide() override;

private:
    void RefreshCreate();
    void RefreshRow(Game::GlobalData::ModelCheckOut& counter);
    Ref<Button> ButtonOf(int idx) const;
    void CreateCheckOut();
    void UpgradeCheckOut(int idx);
    void OnCreateCheckOutReply(Game::MessageCenter::SetDetailValueOfPlayerData& message);

    Ref<Button> btnCreate;
    std::vector<Ref<SceneObject>> rows;  // by the counter's number
};
