#pragma once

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
    struct CreateSceneUIData {
        Ref<Button> btnCreate;
        Ref<SceneObject> alreadyCreate;
        Ref<SceneObject> currScene;
        Ref<SceneObject> moves;  // tells that the old centre is left behind
    };
    CreateSceneUIData BindRow(int sceneID);

    void OnClickCreateScene(int sceneID);
    void C2S_CreateScene();
    void OnService_CreateScene_Success(const Game::ServerMessage::S2C_CreateScene& reply);
    void OnService_CreateScene_Failure();
    void OnCreateSceneReply(Tessel::MessageCenter::Message& message);
    void FinishCreateScene();

    std::vector<CreateSceneUIData> rows;  // by scene
    Ref<SceneObject> goMask;              // while a centre is opened
    int newScene = -1;                    // that one
};
