/*
 * Ties the kinds of entity to the classes that play them, so that code which asks the
 * EntityManager for a kind gets an object of the matching class. Several kinds may share a class.
 */
#include "game/bath/entity_bather.h"
#include "game/core/entity_manager.h"
#include "game/crossroad/crossroad_cars.h"
#include "game/crossroad/entity_crossroad_animal.h"
#include "game/zoo/dormant/entity_ship.h"
#include "game/zoo/dormant/entity_shuttle.h"
#include "game/zoo/entity_animal_wander.h"
#include "game/zoo/entity_visitor.h"
#include "game/zoo/zoo_cars.h"

using Game::EntityFuncType;

// Who plays what.
void EntityManager::Init() {
    SetEntityClass<Game::EntityBather>(EntityFuncType::Bather_Normal);
    SetEntityClass<Game::EntityAnimalWander>(EntityFuncType::Animal_Wander);
    // Visitors differ here only in how they come, so one class serves three kinds.
    SetEntityClass<Game::EntityVisitor>(EntityFuncType::Visitor_From_Car);
    SetEntityClass<Game::EntityVisitor>(EntityFuncType::Visitor_From_Ship);
    SetEntityClass<Game::EntityVisitor>(EntityFuncType::Visitor_From_GroundParking);
    SetEntityClass<Game::EntityVisitorCar>(EntityFuncType::VisitorCar_EnterZoo);
    SetEntityClass<Game::EntityVisitorCar>(EntityFuncType::VisitorCar_LeaveZoo);
    SetEntityClass<Game::EntityGroundParkingCar>(EntityFuncType::GroundParkingCar);
    SetEntityClass<Game::EntityShuttle>(EntityFuncType::Shuttle);
    SetEntityClass<Game::EntityShip>(EntityFuncType::Ship);
    SetEntityClass<Game::EntityShip>(EntityFuncType::Train);
    SetEntityClass<CrossRoadGame::EntityCrossRoadCar>(EntityFuncType::CrossRoadCar);
    // StateLoadAnimal::SpawnLine casts to this class without a check, so the two must change
    // together.
    SetEntityClass<CrossRoadGame::EntityCrossRoadAnimal>(EntityFuncType::Animal_LittleGame);
    // Called once the classes are set.
    Run();
}
