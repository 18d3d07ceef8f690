#pragma once

#include "framework/messages.h"
#include "game/zoo/zoo_pages.h"
#include "ui/framework/guide_masks.h"
#include "ui/framework/hold_buttons.h"
#include "ui/zoo/zoo_page.h"

// The main page of the zoo: what the player owns, the ways to other pages, and the cheapest next
// level of a little zoo, which goes on while its button is held. It stays while other pages are
// open; only its buttons go.
class UINewIdleUIMainPage : public ZooPage, public Game::ZooMainPage {
public:
    UINewIdleUIMainPage();

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;
    void Tick(int deltaTimeMS) override;

    void OnMoneyEffect() override;
    void OnHeardEffect() override;
    void SetMainButtonOnClick(bool isClick);
    static void TestTask();  // logs what the study skills are worth

private:
    using Message = Tessel::MessageCenter::Message;

    void BindDebug();
    void OnClickUIPageButton(const std::string& name);
    static void OpenCollection();
    static void ShowRedPoint(Ref<Button> button, bool isShown);
    void SetAndroidQuit();
    void ShowOffline();

    void InitCompent();          // the counters
    void InitCompent_Upgrade();  // the offered level
    void BuyLevel();
    void OnLongPressLvUpButton();
    void OnReleaseLvUpButton();

    void OnUIMessage_ActiveButHidePart(Message& message);
    void OnUIMessage_ActiveButShowPart(Message& message);
    void OnOpenOfflineUIPage(Message& message);
    void OnGetUpDataUI(Message& message);
    void SetTaskButton_TipsRed(Message& message);
    void OnGetShowPenguinAnimalRedPoint(Tessel::MessageString& message);
    void OnGetShowPenguinBuildRedPoint(Tessel::MessageString& message);
    void OnGetShowPenguinGeniusRedPoin(Tessel::MessageString& message);
    void OnGuidaPageEvent_Step(Message& message);
    void CheckGuide();
    void ShowTaskEffect(bool isShown);
    void PointAt(Ref<Button> button, bool isDark);
    void EndPointing();

    Ref<SceneObject> setMainShow;
    Ref<Text> animals, hearts, coinsPerSecond, coins, geniusPoints, diamonds;
    Ref<Button> studyButton, taskButton, animalBuyButton, buildUpButton;

    Ref<Image> upgradeIcon;
    Ref<Text> upgradeName, upgradeLevel, upgradeGain, upgradePrice;
    Ref<Button> lvUpButton;
    int Upgrade_littleZooID = -1;
    bool Upgrade_IsBool = false;  // the player has the coins
    HoldRhythm rhythm;

    Ref<SceneObject> ownButtons;  // hidden from new players
    Ref<SceneObject> effectNode;  // of the button that the guide's hand points at
    Ref<CircleShaderController> darkness;
    Vector3 CameraPos;
};
