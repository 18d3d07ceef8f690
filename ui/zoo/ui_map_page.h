#pragma once

#include "framework/messages.h"
#include "game/zoo/world_map.h"
#include "game/zoo/zoo_pages.h"
#include "ui/zoo/zoo_page.h"

namespace Game::MessageCenter {
struct BroadcastLeaveSceneCoin;
}

// The map of the world: all scenes of the zoo, in a group for each of their kinds. Stars open them;
// a scene that is new has to be looked at before the player can go there.
class UIMapPage : public ZooPage, public Game::ZooMapPage {
public:
    UIMapPage();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void UpdatePieceInfoDisplay();
    void UpdatePieceStatesDisplay() override;
    void UpdatePieceCoinDisplay();  // what open scenes earn; nobody asks for it yet

    void OnPieceActButtonClick(int pieceId);
    void OnEnterSceneButtonClick();
    void OnSceneUnlockPageClose(int detail);
    static std::string SceneName(int sceneId);

private:
    struct MapPiece {
        Ref<SceneObject> view;
        Ref<SceneObject> tipsBubble;
        TweenID unbrowseTween = 0;  // shakes the lock
    };
    struct MapPieceGroup {
        Ref<SceneObject> lockedSymbol;
        OrderedMap<int, MapPiece> pieceDict;  // by scene
    };

    void AddGroup(const SceneObject& view);
    MapPiece* GetMapPiece(int pieceId);  // or none
    void DrawPiece(int sceneId, MapPiece& piece, bool isTypeUnlocked);
    void DrawStars(const SceneObject& view, int stars);
    void DrawEarnings(int sceneId, const MapPiece& piece);
    void MarkNew(MapPiece& piece, bool isNew);
    void SetCurrScenePointer();
    void Select(int pieceId, bool isSelected);
    bool CouldEnter() const;
    void ShowTotals(Tessel::MessageCenter::Message&) { ShowTotals(); }
    void ShowTotals();
    void OnLeaveSceneCoinChanged(Game::MessageCenter::BroadcastLeaveSceneCoin& message);
    void FloatHint(float from, float to, bool isLeaving);
    Routine FinishShowPieceInfoHint();

    Game::WorldMapConfig mapConfig;
    OrderedMap<int, MapPieceGroup> pieceGroupDict;  // by scene type
    int selectedPieceId = -1;
    Ref<SceneObject> enterSceneButton;
    Ref<SceneObject> pieceInfoHint;
    Ref<SceneObject> currScenePointer;
    RoutineID pieceInfoHintAnimCoroutine = 0;
};
