#pragma once

#include "ui/framework/money_flight.h"
#include "ui/framework/ordinary_page.h"

#include <memory>

// Pages on which a currency flies to its counter. Each is shown with a UIMoneyEffectData and closes
// by itself. One that is shown while it is busy books the new amount at once.
class MoneyEffectPage : public OrdinaryPage {
public:
    explicit MoneyEffectPage(const char* path) : OrdinaryPage(path, UIType::PopUp) {}
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

protected:
    virtual std::string IconPath(MoneyType type) const;
    virtual void WaitToGo();  // lets the icons burst out first
    virtual void OnLanded();
    void StartTweenMoney();

private:
    std::unique_ptr<MoneyFlight> flight;
};

class UIMoneyEffect : public MoneyEffectPage {
public:
    UIMoneyEffect() : MoneyEffectPage("prefabs/Effect/UIMoneyEffect") {}
};

// Diamonds for the bank. Now and then a hint follows that they can be cashed out.
class UIMoneyEffect2 : public MoneyEffectPage {
public:
    UIMoneyEffect2() : MoneyEffectPage("prefabs/Effect/UIMoneyEffect2") {}

private:
    void OnLanded() override;
};

// Diamonds that come from a place in the bath centre. Any number of flights can be under way; the
// page closes with the last.
class UIMoneyEffect_Bath : public OrdinaryPage {
public:
    UIMoneyEffect_Bath() : OrdinaryPage("UIPrefab/Bath/UIMoneyEffect_Bath", UIType::PopUp) {}
    void Refresh() override;

private:
    MoneyFlight& GenEff();

    std::vector<std::unique_ptr<MoneyFlight>> flights;
};
