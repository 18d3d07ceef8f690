/*
 * Gathers the time in which the zoo could run and, for each full second, first sends a click for
 * every bubble worth collecting and then tries one purchase per purse.
 */
#include "game/zoo/zoo_keeper.h"

#include "game/core/game_modules.h"
#include "game/zoo/scene_click_module.h"
#include "game/zoo/zoo_offers.h"

namespace Game {

void ZooKeeper::Tick(int deltaTimeMS) {
    constexpr int pauseMS = 1000;
    if (!CouldRun()) return;
    idleMS += deltaTimeMS;
    if (idleMS < pauseMS) return;
    // Keeps the remainder instead of starting from 0: after 1016 ms, 16 count towards the next
    // round. A tick of 2500 ms acts once and leaves 1500 for the next.
    idleMS -= pauseMS;
    Collect();
    Buy();
}

// The box with hearts only leads to an advert.
void ZooKeeper::Collect() {
    for (const auto& module : GameModuleManager::GetInstance()->gameModules)
        if (const auto* clicks = dynamic_cast<const SceneClickModule*>(module.get()))
            for (const auto& bubble : clicks->Bubbles())
                if (bubble->clickObj->isShown && bubble->clickedType != ClickedType::GiftBoxHeart)
                    MessageCenter::PenguinSceneClicked::Send(bubble->clickedType,
                                                             bubble->littleZooID);
}

void ZooKeeper::Buy() {
    for (CoinType purse : {CoinType::Cash, CoinType::Heart})
        if (const auto offer = CheapestOffer(purse); offer && offer->isEnough) offer->Buy();
}

}
