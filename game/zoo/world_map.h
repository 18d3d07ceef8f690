#pragma once

#include "framework/singleton.h"
#include "game/core/game_module.h"
#include "platform/big_int.h"
#include "platform/ordered_map.h"
#include "platform/vector.h"
#include "ui/framework/animation_curve.h"

#include <string>
#include <vector>

namespace Tessel::MessageCenter {
class Message;
}

namespace Config {
struct sceneCell;
class sceneConfig;
}

namespace Game {

struct SceneStateMSS;
struct ScenePlayerDataMSS;

namespace GlobalData {
struct PlayerData;
}

// The scenes of the zoo as pieces of a map. Stars unlock them; a scene is new until the player has
// looked at it.
class WorldMapModel : public Tessel::Common::Singleton<WorldMapModel> {
public:
    void Init() override;

    void HandlePlayerStarCountChange();
    void UnlockScene(int sceneId);
    void BrowseScene(int sceneId);

    SceneStateMSS* GetSceneState(int sceneId) const;  // or none
    const OrderedMap<std::string, Config::sceneCell>& GetAllSceneCell() const;
    void FilterSceneCell(int sceneType, OrderedMap<int, const Config::sceneCell*>& cells) const;
    bool HasUnlockedSceneByType(int sceneType) const;
    bool HasNewScenes() const;  // besides the first one, which is always open
    BigInt GetSceneEarningsPerMinute(int sceneId) const;

    int playerStarQuantity() const;
    int playerDiamondQuantity() const;
    std::string playerCoinQuantity() const;      // as it is shown
    std::string playerEarningsQuantity() const;  // a minute
    int currSceneId() const;
    const Config::sceneConfig& configInst() const;
    ScenePlayerDataMSS& scenePlayerData() const;

private:
    SceneStateMSS* StateToChange(int sceneId);

    // Dormant: not used by the zoo as it is.

public:
    const std::vector<int>& GetAllSceneType();
    int GetUnbrowsedSceneCount() const;
    BigInt GetLeaveSceneCoins(int sceneId) const;
    GlobalData::PlayerData& playerData() const;

private:
    std::vector<int> allSceneType;
};

// How the page with the map looks.
struct WorldMapConfig {
    Color pieceDarkMaterial{0.45f, 0.52f, 0.62f, 1};  // tints scenes that are locked
    std::string starSprite = "UIAtlas/UIItemIcon/Star";
    std::string goldSprite = "UIAtlas/Main/Gold";
    float unbrowseSymbolAnimDuration = 0.6f;  // seconds
    float unbrowseSymbolAnimRange = 30;
    AnimationCurve unbrowseSymbolAnimCurve{
        {{0, 0}, {0.15f, 0.4f}, {0.3f, -0.4f}, {0.45f, 0.3f}, {0.6f, 0}, {1, 0}}};
    Vector2 unbrowseBubbleOffset;
    float selectedAnimDuration = 0.3f;
    Vector2 selectedScale{1.1f, 1.1f};
    AnimationCurve selectedAnimCurve{{{0, 0}, {0.6f, 1.4f}, {1, 1}}};
    Color selectedShadowColor{0, 0, 0, 0.5f};
    Vector2 selectedShadowDist{0, -5};
    Vector2 currPointerOffset;
};

// Unlocks scenes when the player gets stars.
class WordlMapModule : public GameModule {
public:
    explicit WordlMapModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Tick(int) override {}

private:
    void OnPlayerStarCountChanged(Tessel::MessageCenter::Message& message);
};

}
