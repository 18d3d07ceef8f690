#pragma once

#include "game/zoo/zoo_pages.h"
#include "ui/zoo/zoo_page.h"

// Leads a new player through his first twenty-seven steps. At some somebody speaks, and a tap
// anywhere leads on; at others the page makes room, and a hand in the scene or on another page
// points at what to do. Whoever notices that it was done leads the guide on and shows the page
// again.
//
// The step is not saved. After a restart the guide begins anew and passes what the player has done.
class UINewIdieGuidePage : public ZooPage, public Game::ZooGuidePage {
public:
    UINewIdieGuidePage() : ZooPage("uiprefab/UIGuide") {}

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override { SetInItCompent(); }
    void Hide() override;
    void OnClickClose() override {}

    void OnClickDialogBoxButton() { SetInItCompent(); }
    void SetInItCompent();                              // does what the step asks for
    static const std::string& AcquireData(int number);  // what somebody says at a step

    // Leads the guide on to a step. It never goes back.
    static void GamePoint_GuidaStep(Game::NewBieGuide step);
    void GetGuideStageEventHandling(Game::ClickedType clickedType,
                                    Ref<SceneObject> handGo) override;
    static bool IsNeedGuideEvent();  // nothing has been earned or spent yet
    // Brings the camera to the very place of something, which it then follows.
    static void SetMoveCamera01(Ref<SceneObject> trans, float time);

private:
    static void PassWhatIsDone();
    void LeavePlayerTo(bool isWithMainButtons);
    void PointAt(int littleZooID);
    static void LookAt(int littleZooID, float seconds);
    static void SetMoveCamera(bool isFree);
    void RecoverCamera();
    void ChangeImage();
    static Routine Wait(float t);

    Ref<SceneObject> uibg;
    Ref<Text> dialogText;
    Ref<Image> curtain;
    Ref<SceneObject> effectNode;  // of the little zoo with the hand
};
