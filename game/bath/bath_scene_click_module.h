#pragma once

#include "framework/int_cd.h"
#include "game/core/game_messages.h"
#include "game/core/game_module.h"
#include "net/model_server.h"
#include "platform/scene.h"

namespace Game {

namespace ServerMessage {
struct S2C_PickRedPackage;
struct S2C_VendingReward;
}

// Answers taps on the scene: opens the page of a building, with the player's data fresh from the
// server, takes red packets, and collects the coins of the vending machine. The machine shows when
// it has some again.
class BathSceneClickModule : public GameModule {
public:
    explicit BathSceneClickModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int deltaTimeMS) override { vendingCDs.Tick(deltaTimeMS); }

    // Builder for the queue: takes a red packet or leaves it.
    static void C2S_PickRedPackage(const GlobalData::ModelServer::ParamPickRedPackage& param);

private:
    void OnBathSceneClicked(MessageCenter::BathSceneClicked& clicked);
    void OnBathRedPackageClicked(MessageCenter::BathRedPackageClicked& message);
    static void OnSendPickRedPackage_Success(const ServerMessage::S2C_PickRedPackage& result);

    void C2S_VendingReward();
    void OnSendVending_Success(const ServerMessage::S2C_VendingReward& result);

    Tessel::VoidParamIntCDs vendingCDs;
    std::shared_ptr<Tessel::IntCD> vendingCD;
    Ref<SceneObject> vendingGo;  // the coin over the machine
};

}
