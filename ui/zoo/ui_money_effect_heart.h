#pragma once

#include "ui/framework/money_effect_pages.h"

// Hearts, and other currencies of the zoo.
class UIMoneyEffect_Heart : public MoneyEffectPage {
public:
    UIMoneyEffect_Heart() : MoneyEffectPage("prefabs/Effect/UIMoneyEffect_Heart") {}

private:
    std::string IconPath(MoneyType type) const override;
    void WaitToGo() override;
};
