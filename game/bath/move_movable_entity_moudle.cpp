/*
 * Drives the EntityManager while CouldRun allows it, and stops before closing its mail.
 */
#include "game/bath/move_movable_entity_moudle.h"

#include "game/core/entity_manager.h"

namespace Game {

void MoveMovableEntityMoudle::Release() {
    Stop();
    mail.Close();
}

void MoveMovableEntityMoudle::Tick(int deltaTimeMS) {
    if (CouldRun()) EntityManager::GetInstance()->Tick(deltaTimeMS);
}

}
