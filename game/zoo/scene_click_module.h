#pragma once

#include "framework/const.h"
#include "framework/int_cd.h"
#include "framework/simple_animation.h"
#include "game/core/game_messages.h"
#include "game/core/game_module.h"
#include "game/zoo/zoo_messages.h"
#include "platform/camera.h"
#include "platform/ui/controls.h"

#include <memory>

namespace Config {
struct BubbleCell;
}

namespace Game {

struct MultiCoin;
namespace GlobalData {
struct PlayerData;
}

// A bubble that waits over something in the scene to be tapped.
struct SceneClickObject {
    // Where a part of it is while it goes with an animal.
    struct OverAnimal : MovingPlace {
        OverAnimal(const SceneClickObject& bubble, int height) : bubble(bubble), height(height) {}
        Vector3 Place() const override;
        void Lead(Ref<SceneObject> part);

        const SceneClickObject& bubble;
        const int height;
        Ref<SceneObject> parent;
    };

    explicit SceneClickObject(const Config::BubbleCell& row);
    SceneClickObject(const SceneClickObject&) = delete;
    ~SceneClickObject();  // its parts leave the sight, but not the scene

    // From a template, below a parent; its parts stay out of sight until they are needed.
    static std::shared_ptr<SceneClickObject> Create(ClickedType clickedType,
                                                    Ref<SceneObject> relationGo,
                                                    Ref<SceneObject> parent);

    Vector3 Above(int height) const;  // a place over what it stands over

    Ref<SceneObject> relationGo;  // what it stands over
    Ref<SceneObject> root;
    Ref<SceneObject> clickGo;  // takes the tap
    Ref<BoxCollider> collider;
    Ref<SceneObject> UIGo;          // what shows after it
    Ref<SceneObject> flutterTxtGo;  // the amount, rising
    Ref<Text> flutterTxt;
    Ref<SceneObject> flutterEffGo;
    Tessel::SimpleParticle flutterEffSp;
    Ref<SceneObject> handGo;  // the guide's hand
    // How far the coins of a little zoo are; only over its own animal.
    Ref<SceneObject> sliderTrans;
    Ref<Slider> sliderUI;
    Ref<Text> sliderTxt;
    OverAnimal clickPlace;
    OverAnimal sliderPlace;
    bool isShown = false;  // and waits for a tap
};

// Whose timer it is.
struct ClickCDParam : Tessel::IVoidParam {
    std::shared_ptr<SceneClickObject> clickObj;
    int littleZooID = Tessel::Const::Invalid_Int;
    ClickedType clickedType = ClickedType::ClickShop;
    std::shared_ptr<Tessel::IntCD> cd;  // until it shows
};

// The bubbles over shop, gift boxes and animals, which pay coins and hearts, and the taps on little
// zoos. While the guide runs, only the tap that it asks for counts.
//
// A little zoo's own animal brings its coins, and from the first stage on they need no tap. One of
// its other animals carries a heart; it is collected by itself when nobody takes it.
class SceneClickModule : public GameModule {
public:
    explicit SceneClickModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int deltaTimeMS) override;

    const std::vector<std::shared_ptr<ClickCDParam>>& Bubbles() const { return bubbles; }

private:
    using Bubble = std::shared_ptr<ClickCDParam>;

    void OnPenguinSceneClicked(MessageCenter::PenguinSceneClicked& message);
    void OnBroadcastOpenNewLittleZoo(MessageCenter::BroadcastOpenNewLittleZoo& message);
    void OnBroadcastBuyPenguinNormalAnimal(Tessel::MessageInt& message);
    void OnBroadcastPenguinLittleZooStage(MessageCenter::BroadcastDetailValueOfPlayerData& message);
    void OnGuidaPageEvent_Step(Tessel::MessageInt& message);

    using Callback = void (SceneClickModule::*)(Tessel::IntCD& cd, ClickCDParam& bubble);
    Bubble CreateClickObject(ClickedType clickedType, Ref<SceneObject> relationGo, int littleZooID,
                             int seconds, Callback callback, Callback tickCallback = nullptr);
    void CreateStaticClickObject(ClickedType clickedType, int seconds);
    void CreateReserveAnimalClickObject(int littleZooID);
    void CreateNoramlAnimalClickObject(int littleZooID);

    void CD_Callback_Base(Tessel::IntCD& cd, ClickCDParam& bubble);
    void CDCallback_ReserveAnimal(Tessel::IntCD& cd, ClickCDParam& bubble);
    void TickCallback_ReserveAnimal(Tessel::IntCD& cd, ClickCDParam& bubble);
    void CDCallback_NoramlAnimal(Tessel::IntCD& cd, ClickCDParam& bubble);
    void CDCallback_NoramlAnimal_Exist(ClickCDParam& bubble);

    static bool IsGuideSceneClick(ClickedType clickedType, int littleZooID);
    static void OnClickDetail_Base(Tessel::IntCD* cd, ClickCDParam& bubble);
    void OnClickDetail_Static(ClickCDParam& bubble);
    void OnClickDetail_Animal(ClickCDParam& bubble);
    static void OnClickLittleZoo(int littleZooID);
    void GetGuideStageEventHandling(const ClickCDParam& bubble) const;

    static void ShowIncome(const ClickCDParam& bubble, const std::string& amount);
    static void PayCoins(const ClickCDParam& bubble, const MultiCoin& coins);
    static void IncomeAnimalCoin(const ClickCDParam& bubble);
    static void CollectHeart(ClickCDParam& bubble);

    Bubble Find(ClickedType clickedType, int littleZooID = Tessel::Const::Invalid_Int) const;

    Ref<SceneObject> transSceneClickRoot;
    Tessel::VoidParamIntCDs spawnCDs;  // until bubbles show
    Tessel::VoidParamIntCDs existCDs;  // until hearts are collected by themselves
    std::vector<Bubble> bubbles;
    OrderedMap<int, std::shared_ptr<Tessel::IntCD>> cdExistNormalAnimals;  // by little zoo

    // Dormant: not used by the zoo as it is.

public:
    std::shared_ptr<GlobalData::PlayerData> playerData() const;
};

}
