#pragma once

#include "platform/big_int.h"
#include "platform/vector.h"

namespace Game::GlobalData {
struct BathLevel;
}

// A currency that flies across the screen.
enum class MoneyType : int { Money = 0, Diamond = 1, Physic = 2, Heart = 3 };

// What the game asks of the main screen. The page derives from it; while there is no such page, or
// it is hidden, nothing happens.
class MainScreen {
public:
    virtual ~MainScreen() = default;

    // The main screen while it is shown, otherwise one that does nothing.
    static MainScreen& Shown();
    static bool Exists();  // shown or hidden
    static bool IsShown();

    virtual void BathLvProcess(const Game::GlobalData::BathLevel& bathLevel) { (void)bathLevel; }
    // Shows diamonds from a red packet, if they are many.
    virtual void FloatRedPackage(int diamond) { (void)diamond; }
    virtual void OnMoneyEffect(const BigInt& coin, MoneyType money, bool isCallback) {
        (void)coin, (void)money, (void)isCallback;
    }
    virtual void OnDiamondEffect(const BigInt& diamond, MoneyType money, bool isCallback,
                                 bool isShowBankEff) {
        (void)diamond, (void)money, (void)isCallback, (void)isShowBankEff;
    }
    virtual void OnDiamondEffectEx(const BigInt& coin, MoneyType money, Vector3 startWorldPos,
                                   bool isCallback) {
        (void)coin, (void)money, (void)startWorldPos, (void)isCallback;
    }
    // Write the balances that the server gave, not those that still count up.
    virtual void OnlyModifyMainCoinByLogic() {}
    virtual void OnlyModifyMainDiamondByLogic() {}

    // The bubble that leads to red packets out of view.
    virtual bool isMovingRedPackage() const { return false; }
    virtual void ShowPickRedPackage() {}
    virtual void HidePickRedPackage() {}
};
