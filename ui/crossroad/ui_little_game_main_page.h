#pragma once

#include "platform/ui/rect.h"
#include "ui/crossroad/stage_page.h"

// Lies over a stage: which one it is, how many roads are behind the line, and before it begins the
// button that starts it. Until then nothing behind it hears a finger.
class UILittleGameMainPage : public StagePage {
public:
    UILittleGameMainPage() : StagePage("UIPrefab/UIGame") {}

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Hide() override;

private:
    using Message = Tessel::MessageCenter::Message;
    void IninCompentData();
    void ShowProgress(float share);
    void ShowStrength();
    void OnClickReceiveButton();
    void OnGetCrossRoadCameraStopMove(Message&);
    void OnGetCrossRoadAnimalTeamArrived(Message&);
    void OnStrength(Message&) { ShowStrength(); }
    void OnCoin(Message&);
    void OnFirstStep(Message&) { holdTips->SetActive(false); }
    void OnBackKey() override;

    Ref<SceneObject> uIBackgroundImage;
    Ref<Button> reviveButton;  // starts the stage
    Ref<Slider> scheduleSlider;
    Ref<Text> scheduleSlider_text;
    Ref<Rect> marker;  // runs along the bar
    Ref<Text> numberText;
    Ref<Text> coinText;
    Ref<SceneObject> tipsGroup;
    Ref<SceneObject> holdTips;  // from the start to the first step
    int singleRoadSucceed = 0;  // roads that are behind the line
    bool hasWon = false;        // the page that says so is about to come
};
