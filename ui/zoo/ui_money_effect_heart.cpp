/*
 * Chooses the icon for the money effect and delays its start: hearts use the base page's icon,
 * coins that of the current scene's currency.
 */
#include "ui/zoo/ui_money_effect_heart.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "tables/zoo/money.h"
#include "tables/zoo/scene.h"
#include "ui/framework/timer_mgr.h"

std::string UIMoneyEffect_Heart::IconPath(MoneyType type) const {
    if (type == MoneyType::Heart) return MoneyEffectPage::IconPath(type);
    if (type != MoneyType::Money) return "UIAtlas/main/Gold";
    const int scene = Hub().playerData->playerZoo.currSceneID;
    // The scene row names the currency row, which holds the icon.
    const int money = Config::sceneConfig::getInstace().Row(scene).moneyid;
    return Config::moneyConfig::getInstace().Row(money).moneyicon;
}

void UIMoneyEffect_Heart::WaitToGo() {
    TimerMgr::Instance().AddTimer("DelayHide1", 0.6f, [this] { StartTweenMoney(); });
}
