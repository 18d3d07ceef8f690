/*
 * Draws the world map and lets the player choose a scene and travel there. Awake collects the
 * pieces of the map from the names of the view's children, and Refresh draws them from the states
 * that WorldMapModel holds. A tap on a piece selects it; it then leads to the unlock page if the
 * scene is unlocked but not yet browsed, or else shows a hint and perhaps the enter button. Both
 * ways of entering end in OnEnterSceneButtonClick, which closes the map and changes the scene.
 */
#include "ui/zoo/ui_map_page.h"

#include "framework/miner_big_int.h"
#include "framework/run_coroutine.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/start/zoo_game_loader.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_messages.h"
#include "platform/effects.h"
#include "platform/ui/canvas.h"
#include "tables/zoo/money.h"
#include "tables/zoo/scene.h"
#include "ui/framework/page_mgr.h"

#include <charconv>

using Game::SceneStateMSS;
using Game::WorldMapModel;
using Tessel::MinerBigInt;
using Tessel::Common::RunCoroutine;
using ID = Game::MessageCenter::GameMessageDefine;

// The view must have children SceneGroup_1 to SceneGroup_5 to match.
static constexpr int pieceGroupCount = 5;
static const std::string money = "MapBg/MoneyGroup/Money_";

static WorldMapModel& Map() { return *WorldMapModel::GetInstance(); }

static const Config::sceneCell& SceneRow(int sceneId) {
    return Config::sceneConfig::getInstace().Row(sceneId);
}

static const Config::moneyCell& MoneyRow(int sceneId) {
    return Config::moneyConfig::getInstace().Row(SceneRow(sceneId).moneyid);
}

// The number at the end of a name, or -1.
static int ExtraPieceId(const std::string& name) {
    // "Scene_12" gives 12. Where no number follows the last underscore, from_chars leaves id as it
    // is, so -1 comes back. Without an underscore, npos + 1 is 0 and the name is read from its
    // start.
    int id = -1;
    const char* end = name.data() + name.size();
    std::from_chars(name.data() + name.rfind('_') + 1, end, id);
    return id;
}

UIMapPage::UIMapPage() : ZooPage("uiprefab/UIMap", UIType::PopUp) {
    // Coins, stars and diamonds share one handler. ShowTotals is overloaded, so the cast has to
    // pick the form that takes a message.
    for (int change : {ID::BroadcastCoinOfPlayerDataMSSC, ID::BroadcastStarOfPlayerData,
                       ID::BroadcastDiamondOfPlayerData})
        HandleWhileShown<static_cast<void (UIMapPage::*)(Tessel::MessageCenter::Message&)>(
            &UIMapPage::ShowTotals)>(change);
    HandleWhileShown<&UIMapPage::OnLeaveSceneCoinChanged>(ID::BroadcastLeaveSceneCoin);
}

void UIMapPage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    BindClose("MapBg/CloseButton");
    enterSceneButton =
        &RegistBtnAndClick("MapBg/GetIntoButton", [this] { OnEnterSceneButtonClick(); })->Owner();
    enterSceneButton->SetActive(false);
    pieceInfoHint = RegistObject("SceneInfo");
    pieceInfoHint->SetActive(false);
    for (int i = 1; i <= pieceGroupCount; ++i)
        AddGroup(*RegistObject(Format("MapBg/SceneGroup_{0}", i)));
}

void UIMapPage::AddGroup(const SceneObject& view) {
    // The number in the group's name is also the scene type by which the model is asked later on.
    MapPieceGroup& group = pieceGroupDict[ExtraPieceId(view.Name())];
    group.lockedSymbol = view.Child("BigLock");
    for (SceneObject* child : view.Children()) {
        // The group has other children too, such as its big lock.
        if (!child->Name().starts_with("Scene")) continue;
        const int sceneId = ExtraPieceId(child->Name());
        // The index creates the piece. The listener keeps the sceneId by value, as it outlives
        // this loop.
        group.pieceDict[sceneId].view = child;
        child->GetComponent<Button>()->onClick.AddListener(
            [=, this] { OnPieceActButtonClick(sceneId); });
    }
}

// Searches all groups, since an ID does not tell its group. The result is null for a scene without
// a piece on the map, and callers have to check for it.
UIMapPage::MapPiece* UIMapPage::GetMapPiece(int pieceId) {
    for (auto& [type, group] : pieceGroupDict)
        if (MapPiece* piece = group.pieceDict.Find(pieceId)) return piece;
    return nullptr;
}

std::string UIMapPage::SceneName(int sceneId) {
    return GetL10NString(SceneRow(sceneId).scenename, SceneRow(sceneId).sceneorder);
}

// Drawing

void UIMapPage::Refresh() {
    UpdatePieceInfoDisplay();
    UpdatePieceStatesDisplay();
    SetCurrScenePointer();
    Draw(money + "1/GoldIcon", CoinIcon());
    ShowTotals();
}

void UIMapPage::ShowTotals() {
    Write(money + "1/Text", Map().playerCoinQuantity());
    Write(money + "2/Text", std::to_string(Map().playerStarQuantity()));
    // Stars are hidden as long as there are no new scenes to spend them on; DrawStars follows the
    // same rule.
    gameObject->Child(money + "2")->SetActive(Map().HasNewScenes());
    Write(money + "3/Text", std::to_string(Map().playerDiamondQuantity()));
    const std::string earnings = Map().playerEarningsQuantity();
    Write(money + "1/MText", earnings + GetL10NString("Ui_Text_67"));
    // Compared as text, because the model hands the earnings over ready for display.
    gameObject->Child(money + "1/MText")->SetActive(earnings != "0");
}

void UIMapPage::UpdatePieceInfoDisplay() {
    for (auto& [type, group] : pieceGroupDict) {
        OrderedMap<int, const Config::sceneCell*> scenes;
        Map().FilterSceneCell(type, scenes);
        // A type without scenes in the table has no first row to take the stars from.
        if (scenes.begin() == scenes.end()) continue;
        // The big lock stands for the whole group and asks for the stars of its first scene.
        DrawStars(*group.lockedSymbol, scenes.begin()->second->openstar);
        for (auto& [sceneId, piece] : group.pieceDict)
            Write(*piece.view, "MapName", SceneName(sceneId));
    }
}

void UIMapPage::UpdatePieceStatesDisplay() {
    for (auto& [type, group] : pieceGroupDict) {
        // While a type has no unlocked scene, its big lock is shown and DrawPiece hides the small
        // locks and star fields of its pieces.
        const bool isUnlocked = Map().HasUnlockedSceneByType(type);
        group.lockedSymbol->SetActive(!isUnlocked);
        for (auto& [sceneId, piece] : group.pieceDict) DrawPiece(sceneId, piece, isUnlocked);
    }
}

void UIMapPage::DrawPiece(int sceneId, MapPiece& piece, bool isTypeUnlocked) {
    // A piece is locked, unlocked or open, and open means both unlocked and browsed. A scene
    // without a state counts as locked. With unlocked 1 and browsed 0 the picture is bright, but
    // the lock stays, shaking under a bubble, and the name is hidden.
    const SceneStateMSS* state = Map().GetSceneState(sceneId);
    const bool isUnlocked = state && state->unlocked > 0;
    const bool isOpen = isUnlocked && state->browsed > 0;
    const SceneObject& view = *piece.view;
    view.Child("LockIcon")->SetActive(isTypeUnlocked && !isOpen);
    view.Child("StarBg")->SetActive(isTypeUnlocked);
    view.Child("MapName")->SetActive(isOpen);
    view.Child("Picture")->GetComponent<Image>()->color =
        isUnlocked ? Color{} : mapConfig.pieceDarkMaterial;
    MarkNew(piece, isUnlocked && !isOpen);
    // Among the open scenes, the one that the player's stars have reached shows its earnings; the
    // others show Perfecttext instead.
    const bool isNewest = isOpen && sceneId == Hub().playerData->GetcurrSceneIDByStar();
    view.Child("Perfecttext")->SetActive(isOpen && !isNewest);
    if (!isOpen) return DrawStars(view, SceneRow(sceneId).openstar);
    // Replaces what was set above for the whole type. It must come before DrawEarnings, which
    // hides the field again when the scene earns nothing.
    view.Child("StarBg")->SetActive(isNewest);
    if (isNewest) DrawEarnings(sceneId, piece);
}

// What a closed scene asks for. Nobody can earn stars as long as they have opened nothing.
void UIMapPage::DrawStars(const SceneObject& view, int stars) {
    const bool asksForStars = Map().HasNewScenes();
    view.Child("StarBg/StarIcon")->SetActive(asksForStars);
    Draw(view, "StarBg/StarIcon", SpriteOf(mapConfig.starSprite));
    Write(view, "StarBg/StarNum",
          asksForStars ? std::to_string(stars) : GetL10NString("Ui_Text_113"));
}

// Scenes that earn nothing by themselves say nothing about it.
void UIMapPage::DrawEarnings(int sceneId, const MapPiece& piece) {
    const BigInt perMinute = Map().GetSceneEarningsPerMinute(sceneId);
    // The star's icon doubles as the money's icon here, and DrawStars may have switched it off.
    piece.view->Child("StarBg/StarIcon")->SetActive(true);
    Draw(*piece.view, "StarBg/StarIcon", SpriteOf(MoneyRow(sceneId).moneyicon));
    Write(*piece.view, "StarBg/StarNum",
          MinerBigInt::ToDisplay(perMinute) + GetL10NString("Ui_Text_67"));
    if (perMinute == 0) piece.view->Child("StarBg")->SetActive(false);
}

// Writes the earnings of all open scenes, yet the field stays hidden where DrawPiece has hidden
// it, since DrawEarnings never switches StarBg on.
void UIMapPage::UpdatePieceCoinDisplay() {
    for (auto& [type, group] : pieceGroupDict)
        for (auto& [sceneId, piece] : group.pieceDict) {
            const SceneStateMSS* state = Map().GetSceneState(sceneId);
            if (state && state->unlocked > 0 && state->browsed > 0) DrawEarnings(sceneId, piece);
        }
}

// The lock of a new scene shakes, below a bubble that asks for a tap.
void UIMapPage::MarkNew(MapPiece& piece, bool isNew) {
    // The bubble itself records whether the piece is marked. Without this check, each Refresh
    // would add another bubble and another tween.
    if (isNew == bool(piece.tipsBubble)) return;
    Ref<SceneObject> lock = piece.view->Child("LockIcon");
    if (!isNew) {
        // The tween repeats without end, so it has to be stopped by hand.
        Tween::Stop(piece.unbrowseTween);
        // Leaves the piece with no bubble, so that it can be marked again.
        SceneObject::Destroy(std::exchange(piece.tipsBubble, nullptr));
        return;
    }
    piece.tipsBubble = SceneObject::Instantiate(gameObject->Child("TipsBubble"),
                                                piece.view->Child("TipsBubbleNode"));
    piece.tipsBubble->SetLocalPosition(
        {mapConfig.unbrowseBubbleOffset.x, mapConfig.unbrowseBubbleOffset.y, 0});
    piece.tipsBubble->SetActive(true);
    auto shake = [this, lock](float t) {
        // The range is the full width of the shake, hence the half: at a range of 10, a curve
        // value of 1 moves the lock by 5.
        const float x = mapConfig.unbrowseSymbolAnimCurve.Evaluate(t);
        lock->SetLocalPosition({x * mapConfig.unbrowseSymbolAnimRange * 0.5f, 0, 0});
    };
    piece.unbrowseTween = Tween{.owner = lock,
                                .seconds = mapConfig.unbrowseSymbolAnimDuration,
                                .ease = Ease::Linear,
                                .passes = -1,
                                .onUpdate = shake}
                              .Start();
}

void UIMapPage::SetCurrScenePointer() {
    const MapPiece* piece = GetMapPiece(Map().currSceneId());
    if (!piece) return;
    // There is one pointer, made on first use; later calls hang it on the piece of the current
    // scene.
    if (!currScenePointer)
        currScenePointer = SceneObject::Instantiate(gameObject->Child("TipsPointer"), gameObject);
    currScenePointer->SetParent(piece->view->Child("TipsBubbleNode"), false);
    currScenePointer->SetLocalPosition(
        {mapConfig.currPointerOffset.x, mapConfig.currPointerOffset.y, 0});
    currScenePointer->SetActive(true);
}

// Selecting

void UIMapPage::Select(int pieceId, bool isSelected) {
    const MapPiece* piece = GetMapPiece(pieceId);
    // An ID without a piece is passed over, so the caller can deselect the old piece without
    // knowing whether there was one.
    if (!piece) return;
    Ref<SceneObject> view = piece->view;
    Look& look = view->GetComponent<Image>()->look;
    look.lip = mapConfig.selectedShadowColor;
    // The sign is turned: a shadow distance of -4 gives a lip 4 high.
    look.lipHeight = isSelected ? -mapConfig.selectedShadowDist.y : 0;
    if (!isSelected) return view->SetLocalScale({1, 1, 1});
    // Growth is what goes beyond normal size: a scale of 1.2 gives 0.2, and a curve value of 0.5
    // then shows the piece at 1.1.
    const Vector3 growth{mapConfig.selectedScale.x - 1, mapConfig.selectedScale.y - 1, 0};
    Tween{.owner = view,
          .seconds = mapConfig.selectedAnimDuration,
          .ease = Ease::Linear,
          .onUpdate =
              [=, this](float t) {
                  const float share = mapConfig.selectedAnimCurve.Evaluate(t);
                  view->SetLocalScale(Vector3{1, 1, 1} + growth * share);
              }}
        .Start();
}

void UIMapPage::OnPieceActButtonClick(int pieceId) {
    PageMgr::PlayButtonSound();
    if (pieceId != selectedPieceId) {
        // Stores the new ID and hands the old one to Select in one step. A second tap on the same
        // piece leaves the selection alone and runs just the rest below.
        Select(std::exchange(selectedPieceId, pieceId), false);
        Select(pieceId, true);
    }
    const SceneStateMSS* state = Map().GetSceneState(pieceId);
    // A scene that is unlocked but not browsed goes to its unlock page first, with no hint and no
    // enter button. Things go on in OnSceneUnlockPageClose.
    if (state && state->unlocked > 0 && state->browsed <= 0) {
        PageMgr::ShowPage("UISceneUnlockPage", pieceId);
        PageMgr::GetPage("UISceneUnlockPage")->onClose.AddListener([this](int detail) {
            OnSceneUnlockPageClose(detail);
        });
        return;
    }
    enterSceneButton->SetActive(CouldEnter());
    // A hint still waiting from the last tap would otherwise wake up and send the new one away too
    // early.
    RunCoroutine::Stop(pieceInfoHintAnimCoroutine);
    pieceInfoHintAnimCoroutine = RunCoroutine::Run([this] { return FinishShowPieceInfoHint(); });
}

Routine UIMapPage::FinishShowPieceInfoHint() {
    const Config::sceneCell& scene = SceneRow(selectedPieceId);
    // A scene that is not open in the table keeps its name to itself and shows the same text as
    // DrawStars without stars.
    Write(*pieceInfoHint, "NameText",
          scene.israwopen > 0 ? SceneName(selectedPieceId) : GetL10NString("Ui_Text_113"));
    Write(*pieceInfoHint, "SceneTipsText", GetL10NString(scene.scenetips));
    pieceInfoHint->SetActive(true);
    FloatHint(0, 60, false);
    // Counted from the start of the rise, which takes 0.3 s, so the hint stands still for about
    // 1.7 s. Then it floats on from 60 to 120 and fades.
    co_await Seconds(2);
    FloatHint(60, 120, true);
}

void UIMapPage::FloatHint(float from, float to, bool isLeaving) {
    // A hint that is just leaving would switch the object off when its tween ends, even though a
    // new hint is using it by then.
    Tween::StopAll(pieceInfoHint);
    auto move = [=, hint = pieceInfoHint](float t) {
        hint->SetLocalPosition({0, from + (to - from) * t, 0});
        // Set on the way in as well, since the last hint left with an alpha of 0.
        hint->GetComponent<CanvasGroup>()->alpha = isLeaving ? 1 - t : 1;
    };
    Tween{.owner = pieceInfoHint,
          .seconds = 0.3f,
          .onUpdate = move,
          .onComplete =
              [=, this] {
                  if (isLeaving) pieceInfoHint->SetActive(false);
              }}
        .Start();
}

// Entering

bool UIMapPage::CouldEnter() const {
    // The player can enter a scene that is open and is not the one they are in.
    const SceneStateMSS* state = Map().GetSceneState(selectedPieceId);
    return state && state->unlocked > 0 && state->browsed > 0 &&
           selectedPieceId != Map().currSceneId();
}

void UIMapPage::OnEnterSceneButtonClick() {
    const SceneStateMSS* state = Map().GetSceneState(selectedPieceId);
    // Does not ask for browsed, unlike CouldEnter, so when the unlock page closes an unlocked
    // scene passes whether or not it is marked as browsed.
    if (!state || state->unlocked <= 0 || selectedPieceId == Map().currSceneId()) return;
    enterSceneButton->SetActive(false);
    // The map closes before the scene changes, and only if it is still showing.
    if (isActive()) OnClickClose();
    ZooGameLoader::GetInstance()->ChangeScene(selectedPieceId, true);
}

void UIMapPage::OnSceneUnlockPageClose(int) {
    enterSceneButton->SetActive(CouldEnter());
    // Goes straight into the scene, as if the enter button had been tapped; if the scene is still
    // locked, the checks there stop it.
    OnEnterSceneButtonClick();
}

// Coins rise from the scenes that earned some while the player was elsewhere.
void UIMapPage::OnLeaveSceneCoinChanged(Game::MessageCenter::BroadcastLeaveSceneCoin& message) {
    for (const auto& [sceneId, coins] : message.sceneCoinDict) {
        // Scenes that earned coins but have no piece on the map are skipped.
        const MapPiece* piece = GetMapPiece(sceneId);
        if (!piece) continue;
        Ref<SceneObject> effect =
            SceneObject::Instantiate(gameObject->Child(MoneyRow(sceneId).mapmoneyeffect),
                                     piece->view->Child("TipsBubbleNode"));
        effect->SetActive(true);
        effect->GetComponentInChildren<ParticleSystem>()->Play();
        Write(*effect, "UIFlutterText/Text", MinerBigInt::ToDisplay(coins));
        effect->Child("UIFlutterText/Text")->GetComponent<Animator>()->Play("UINumber");
        // Each effect has a routine of its own that removes it after a second, so the loop goes on
        // to the next scene without waiting.
        RunCoroutine::Run([effect]() -> Routine {
            co_await Seconds(1);
            SceneObject::Destroy(effect);
        });
    }
}
