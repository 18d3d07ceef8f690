#pragma once

#include "game/core/game_module.h"
#include "platform/big_int.h"

namespace Tessel::MessageCenter {
class Message;
}

namespace Game {

struct PenguinLittleZooModuleData;

namespace MessageCenter {
struct BroadcastOpenNewLittleZoo;
struct SetDetailValueOfPlayerData;
}

// Marks the income of the zoo after everything that changes it, so that it is worked out anew when
// somebody asks.
class InComeModule : public GameModule {
public:
    explicit InComeModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int) override {}

    // What a little zoo earns in one period, its level changed by an offset.
    static BigInt CalcPerTimeLittleZooIncomeCoin(const PenguinLittleZooModuleData& littleZoo,
                                                 int levelOffset);
    static BigInt CalcPerTimeLittleZooIncomeHeart(const PenguinLittleZooModuleData& littleZoo);

    // Marks all figures. With the flag it looks anew which little zoos are open.
    void Refresh(bool shouldInitPerTimeLittleZoo);

private:
    void OnOpenNewLittleZoo(MessageCenter::BroadcastOpenNewLittleZoo& message);
    void OnBroadcastSetPlayerGenius(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnIncomeChanged(Tessel::MessageCenter::Message& message);
};

}
