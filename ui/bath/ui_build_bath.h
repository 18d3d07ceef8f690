#pragma once

#include "game/core/game_messages.h"
#include "platform/ordered_map.h"
#include "ui/framework/ordinary_page.h"

// The services that a bath centre can have. They are built one after the other, and some wait for
// a larger centre. The page begins with the building that it is opened with, or with the next one.
class UICreateService_Bath : public OrdinaryPage {
public:
    UICreateService_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;

private:
    Ref<Button> ButtonOf(int building) const;
    void RefreshRow(int building, SceneObject& row);

    void OnClickCreateService(int building);
    void OnCreateServiceReply(Game::MessageCenter::SetDetailValueOfPlayerData& message);
    void OnClickClose() override;

    OrderedMap<int, Ref<SceneObject>> rows;  // by building
    int createBuildingId = 0;                // what the player built since the page opened
};
