#pragma once

#include "game/core/guide_driver.h"
#include "platform/routine.h"
#include "platform/scene.h"

class Button;

namespace Game {

// Leads a new player through the first bath centre by the steps of the tutorial table: somebody
// explains, a finger points at the button to press, an arrow at the building to tap, the camera
// follows the first guest. Most steps lead on to the next one, some wait for what happens in the
// centre. The last step of a stage lets the server know.
class GuideManager : public GuideDriver {
public:
    // The only one. It makes itself known to the game.
    static GuideManager& Instance();

    static bool CanStartTaskGuide();
    static bool CanStartCameraFocus();  // pages may lead the camera to what was built

    bool isGuiding() const override { return isStepRunning; }
    // The step that began last; it stays when it has ended.
    const Config::bath_guideCell* guideCell() const override { return cell; }
    bool IsCanClickSceneArea() const override;

    void ShowGuide(int stage, int step);
    void ShowNextGuide();  // the text was read
    // The server refused the new centre that the step waits for: the player tries again.
    void RepeatPurchase();
    // It comes all the same: the answers to that had got lost.
    void GoOnToNewCentre();

    // An event in the centre: where a guest is, or 1 for what the step waits for.
    void EnterNextGuideFromScene(int val) override;
    void EnterNextGuideFromSceneClick(int val) override;
    void BeginNewStageGuideFromScene(int stage) override;

private:
    GuideManager() { Set(*this); }

    void EnterGuideState();
    void ExecuteGuideEvent();
    void FocusOnBuilding();
    void ShowText();
    void PointAtButton();
    void LiftButton();
    void ReleaseButton();
    void OnClickGuideUIBtn();
    void WaitForAnswer();

    void ExitCurrGuide();
    void ExecuteTriggerEvent();
    void FinishStage();
    void EnterNextStep();

    bool isStepRunning = false;
    const Config::bath_guideCell* cell = nullptr;
    RoutineID waiting = 0;    // for the time of a text to pass, or for a page to open
    Ref<Button> guideButton;  // lies above the guide page
    int clickListener = 0;
    int currUpgradeNum = 0;  // clicks so far
};

}
