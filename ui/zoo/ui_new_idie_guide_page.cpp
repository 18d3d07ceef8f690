/*
 * Drives the newcomer's guide from one step number kept in Hub(), which the build and animal pages
 * read and advance too. SetInItCompent, run by a refresh or a tap, first passes steps whose deed
 * is done and then handles the current one. A step with a row in the guide table speaks and moves
 * the number on at once; one without goes to a switch that may move the camera, show a hand or
 * close the page. GetGuideStageEventHandling, Wait and the build page show the page again once a
 * deed is done, and Step_27 gives the camera back.
 */
#include "ui/zoo/ui_new_idie_guide_page.h"

#include "framework/messages.h"
#include "framework/run_coroutine.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/game_point_new.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_camera.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "tables/zoo/global.h"
#include "tables/zoo/guide.h"
#include "tables/zoo/scene.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/prompt_text.h"

#include <cmath>
#include <numbers>

using Game::ClickedType;
using Game::GameConst;
using Game::NewBieGuide;
using Tessel::OrthographicCamera::FingerCamera;
using Tessel::OrthographicCamera::TraceCamera;
using ID = Game::MessageCenter::GameMessageDefine;

static const std::string screen = "GameObject/UiBg";
static const std::string box = screen + "/MainMesh/GuideGroup";

void UINewIdieGuidePage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    auto click = [this] { OnClickDialogBoxButton(); };
    uibg = &RegistBtnAndClick(screen, click, false)->Owner();
    RegistBtnAndClick(box, click, false);
    dialogText = RegistCompent<Text>(box + "/GuideText");
    RegistCompent<Text>(box + "/NpcNameBg/NpcNameText")->SetContent(GetL10NString("Guide_Text_1"));
    curtain = RegistCompent<Image>("Image");
    // Dragging is off from here until RecoverCamera turns it back on.
    SetMoveCamera(false);
    LookAt(GameConst::First_LittleZooID, 0.1f);
}

const std::string& UINewIdieGuidePage::AcquireData(int number) {
    return GetL10NString(Config::guideConfig::getInstace().Row(number).guidetext);
}

void UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide step) {
    // A step at or below the current one is dropped, so callers may repeat a step while they
    // redraw without reporting it again.
    if (Hub().newBieGuide_step >= step) return;
    Hub().newBieGuide_step = step;
    Game::GamePoint_New::GetInstance()->GamePoint_GuidaStep(step);
}

// With the sentences that ask for it.
void UINewIdieGuidePage::PassWhatIsDone() {
    auto& zoo = Zoo();
    const auto first = zoo.GetPenguinLittleZooModuleData(GameConst::First_LittleZooID);
    const auto second = zoo.GetPenguinLittleZooModuleData(GameConst::Second_LittleZooID);
    const struct {
        NewBieGuide step;
        bool isDone;
        NewBieGuide next;
    } deeds[] = {{NewBieGuide::Step_2, first.level > 4, NewBieGuide::Step_6},
                 {NewBieGuide::Step_6, first.numNormalAnimal > 0, NewBieGuide::Step_10},
                 {NewBieGuide::Step_10, second.level > 0, NewBieGuide::Step_16},
                 {NewBieGuide::Step_16, second.numNormalAnimal > 0, NewBieGuide::Step_19},
                 {NewBieGuide::Step_19, first.stage > 0, NewBieGuide::Step_25}};
    // The order of the table lets one call pass several deeds, since a hit sets the step that the
    // next row tests. With the first little zoo at level 5 with one animal and the second still
    // closed, Step_2 becomes Step_6, then Step_10, and stops there.
    for (const auto& deed : deeds)
        if (deed.isDone && IsGuidingAt(deed.step)) GamePoint_GuidaStep(deed.next);
}

void UINewIdieGuidePage::SetInItCompent() {
    PassWhatIsDone();
    const NewBieGuide step = Hub().newBieGuide_step;
    if (Config::guideConfig::getInstace().getCell(int(step))) {
        dialogText->SetContent(AcquireData(int(step)));
        if (step == NewBieGuide::Step_19) LookAt(GameConst::First_LittleZooID, 1);
        if (step == NewBieGuide::Step_25) {
            DestroyEffectChild(effectNode);
            Tessel::MessageInt::Send(ID::GuidePageEvent_Step, int(step));
        }
        // The number moves on while the sentence is still on screen: with sentence 1 showing, the
        // step is already 2, and the next tap starts from there.
        return GamePoint_GuidaStep(NewBieGuide(int(step) + 1));
    }
    switch (step) {
        case NewBieGuide::Step_3: LeavePlayerTo(false); break;
        case NewBieGuide::Step_5:
        case NewBieGuide::Step_7:
        case NewBieGuide::Step_8:
        case NewBieGuide::Step_16:
        case NewBieGuide::Step_20: LeavePlayerTo(true); break;
        case NewBieGuide::Step_11:
            // The qualifier is needed because this class's own SetMoveCamera(bool) hides the base
            // overloads.
            UIPage::SetMoveCamera(Hub().zooGameSceneData->giftBoxParentNode, 1);
            LeavePlayerTo(true);
            break;
        case NewBieGuide::Step_13:
            PointAt(GameConst::Second_LittleZooID);
            LookAt(GameConst::Second_LittleZooID, 0.3f);
            PageMgr::ClosePage(this);
            GamePoint_GuidaStep(NewBieGuide::Step_14);
            break;
        case NewBieGuide::Step_22:
            PointAt(GameConst::First_LittleZooID);
            LeavePlayerTo(true);
            // Comes after LeavePlayerTo, whose message carries the step of that moment, Step_22;
            // the build page then looks for Step_23.
            GamePoint_GuidaStep(NewBieGuide::Step_23);
            break;
        case NewBieGuide::Step_24:
            PageMgr::ClosePage(this);
            Tessel::Common::RunCoroutine::Run(
                [] { return Wait(Config::globalConfig::getInstace().GuideBuildUpShowTime); });
            break;
        case NewBieGuide::Step_27:
            Zoo().isNewGuide = false;
            RecoverCamera();
            break;
        default: break;
    }
}

// The scene and the main page point at what the step asks for.
void UINewIdieGuidePage::LeavePlayerTo(bool isWithMainButtons) {
    if (isWithMainButtons) ShowMainButtons(true);
    Tessel::MessageInt::Send(ID::GuidePageEvent_Step, int(Hub().newBieGuide_step));
    PageMgr::ClosePage(this);
}

// Keeps the node because Step_25 clears the effect there, after the page has been closed and shown
// again. The hand is optional.
void UINewIdieGuidePage::PointAt(int littleZooID) {
    effectNode = Hub().zooGameSceneData->GetLittleZooTransform(littleZooID)->Child("effect_node");
    if (Ref<SceneObject> hand = effectNode->Child("Fx_Ui_Hand")) hand->SetActive(true);
}

void UINewIdieGuidePage::LookAt(int littleZooID, float seconds) {
    UIPage::SetMoveCamera(Hub().zooGameSceneData->GetLittleZooTransform(littleZooID), seconds);
}

// The trace is ended first so that it does not pull against the tween. Start and goal are read
// once: a target that moves meanwhile is followed only when BeginTrace takes over at the end.
void UINewIdieGuidePage::SetMoveCamera01(Ref<SceneObject> trans, float time) {
    TraceCamera::GetInstance()->FinishTrace();
    Ref<SceneObject> camera = &Camera::Main()->Owner();
    const Vector3 from = camera->Position(), to = trans->Position();
    Tween{.owner = camera,
          .seconds = time,
          .onUpdate = [=](float t) { camera->SetPosition(from + (to - from) * t); },
          .onComplete = [=] { TraceCamera::GetInstance()->BeginTrace(trans); }}
        .Start();
}

void UINewIdieGuidePage::SetMoveCamera(bool isFree) {
    FingerCamera::GetInstance()->SetEnabled(isFree);
}

void UINewIdieGuidePage::Hide() {
    // Once isGuide is off, the drag target and the camera are put on the same start position, so
    // that no old target is left to move towards.
    if (!Zoo().isGuide) {
        auto* camera = FingerCamera::GetInstance();
        camera->dragMoveTo = camera->editorInitPos;
        camera->cacheTrans->SetPosition(camera->editorInitPos);
    }
    ZooPage::Hide();
}

// The tap that a step has asked for.
void UINewIdieGuidePage::GetGuideStageEventHandling(ClickedType clickedType,
                                                    Ref<SceneObject> handGo) {
    if (clickedType == ClickedType::NormalAnimal && IsGuidingAt(NewBieGuide::Step_20)) {
        GamePoint_GuidaStep(NewBieGuide::Step_21);
    } else if (clickedType == ClickedType::GiftBoxCoin && IsGuidingAt(NewBieGuide::Step_11)) {
        GamePoint_GuidaStep(NewBieGuide::Step_12);
    } else if (clickedType == ClickedType::ReserveAnimal && IsGuidingAt(NewBieGuide::Step_3)) {
        // Taps are counted in Hub(), not in the page. If GuideGoldClaimNumber were 3, taps one and
        // two would show a prompt with the count and the third would lead to Step_4.
        const int wanted = Config::globalConfig::getInstace().GuideGoldClaimNumber;
        int& taps = Hub().GuidePresentClickNum;
        if (taps > wanted) return;
        if (++taps != wanted)
            return PromptText::CreatePromptText_TestUI(GetL10NString("Ui_Text_192", taps));
        GamePoint_GuidaStep(NewBieGuide::Step_4);
    } else {
        return;
    }
    PageMgr::ShowPage(name);
    if (handGo) handGo->SetActive(false);
}

bool UINewIdieGuidePage::IsNeedGuideEvent() {
    const Config::sceneCell& scene =
        Config::sceneConfig::getInstace().Row(int(GameConst::First_SceneID));
    return IsGuiding() && Coins() == BigInt(scene.scenelnitialgoldnum);
}

// The player looks at the finer fence for a while.
Routine UINewIdieGuidePage::Wait(float t) {
    co_await Seconds(t);
    // Set before the page is shown, so that it finds Step_25 and not Step_24, which would start
    // the wait again.
    GamePoint_GuidaStep(NewBieGuide::Step_25);
    PageMgr::ShowPage("UINewIdieGuidePage");
}

void UINewIdieGuidePage::RecoverCamera() {
    SetMoveCamera(true);
    TraceCamera::GetInstance()->FinishTrace();
    uibg->SetActive(false);
    ChangeImage();
}

// The lights go down and up again, and the island is the player's.
void UINewIdieGuidePage::ChangeImage() {
    curtain->color.a = 0;
    curtain->Owner().SetActive(true);
    auto darken = [=, this](float t) {
        // The sine goes from 0 at t = 0 through 0.6 at t = 0.5 back to 0 at t = 1, so the curtain
        // never turns fully dark.
        curtain->color.a = 0.6f * std::sin(t * std::numbers::pi_v<float>);
    };
    Tween{.owner = curtain,
          .seconds = 1.5f,
          .ease = Ease::InSine,
          .onUpdate = darken,
          .onComplete =
              [this] {
                  PageMgr::ClosePage(this);
                  ShowMainButtons(true);
              }}
        .Start();
}
