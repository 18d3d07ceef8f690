#pragma once

#include "framework/int_cd.h"
#include "framework/simple_animation.h"
#include "game/core/game_module.h"
#include "game/core/game_types.h"
#include "platform/ordered_map.h"
#include "platform/ui/controls.h"

#include <memory>

class UIPage;

namespace Game {

namespace GlobalData {
struct PlayerData;
}

// A bubble that waits over something in the scene to be tapped.
struct SceneClickObject {
    Ref<SceneObject> relationGo;  // what it stands over
    Ref<SceneObject> root;
    Ref<SceneObject> clickGo;       // takes the tap
    Ref<SceneObject> UIGo;          // what shows after it
    Ref<SceneObject> flutterTxtGo;  // the amount, rising
    Ref<Text> flutterTxt;
    Ref<SceneObject> flutterEffGo;
    Tessel::SimpleParticle flutterEffSp;
    Ref<SceneObject> handGo;  // the guide's hand; maybe none
    // How far the coins of a little zoo are; only over its own animal.
    Ref<SceneObject> sliderTrans;
    Ref<Slider> sliderUI;
    Ref<Text> sliderTxt;
    bool couldMove = false;  // goes with what it stands over
};

// Whose timer it is.
struct ClickCDParam : Tessel::IVoidParam {
    std::shared_ptr<SceneClickObject> clickObj;
    int littleZooID = -1;
    ClickedType clickedType = ClickedType::ClickShop;
};

// The bubbles over shop, gift boxes and animals, which pay coins and hearts, and the taps on little
// zoos. While the guide runs, only the tap that it asks for counts.
class SceneClickModule : public GameModule {
public:
    explicit SceneClickModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int deltaTimeMS) override;

    std::shared_ptr<GlobalData::PlayerData> playerData() const;
};

}
