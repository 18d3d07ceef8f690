#pragma once

#include "framework/messages.h"
#include "ui/framework/ordinary_page.h"

namespace Game::ServerMessage {
struct S2C_CreateScene;
}

// The bath centres, each larger than the one before. The player moves on to the next one.
class UICreateScene_Bath : public OrdinaryPage {
public:
    UICreateScene_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;

private:
    void OnClickCreateScene(int sceneID);
    void C2S_CreateScene();
    void OnService_CreateScene_Success(const Game::ServerMessage::S2C_CreateScene& reply);
    void OnService_CreateScene_Failure();
    void OnCreateSceneReply(Tessel::MessageInt& message);
    void FinishCreateScene();

    std::vector<Ref<SceneObject>> rows;  // by scene
    Ref<SceneObject> goMask;             // while a centre is opened
    int newScene = -1;                   // that one
};
