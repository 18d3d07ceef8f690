/*
 * Copies the clip names from the global table at construction and, for a pause, picks the pose on
 * a draw above 0.5, otherwise idle.
 */
#include "game/zoo/animal_animation.h"

#include "platform/random.h"
#include "tables/zoo/global.h"

namespace Game::GlobalData {

AnimalAnimation::AnimalAnimation() {
    const auto& constants = Config::globalConfig::getInstace();
    walkName = constants.AnimalWalk;
    poseName = constants.AnimalPose;
    idleName = constants.AnimalIdle;
}

const std::string& AnimalAnimation::GetRandomName() const {
    return Random::Value() > 0.5f ? poseName : idleName;
}

}
