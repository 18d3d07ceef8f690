/*
 * Compares the running stage with a set of rules and keeps the first breach as text, with the
 * stage, road and running time. Check starts afresh when a new line appears, adds up the time,
 * then looks at the line, the player's strength and the cars. The road and the cars are compared
 * with what the previous call saw, so it has to be called after each frame. The stage itself is
 * only read.
 */
#include "game/crossroad/crossroad_invariants.h"

#include "game/core/game_types.h"
#include "game/core/global_data_manager.h"
#include "game/crossroad/crossroad_cars.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/crossroad_stage_manager.h"
#include "game/zoo/player_data.h"
#include "platform/clock.h"
#include "platform/text.h"
#include "tables/crossroad/crossroadstage.h"
#include "tables/zoo/global.h"

#include <cmath>
#include <utility>

namespace CrossRoadGame {

void CrossRoadInvariants::Expect(bool holds, const std::string& rule) {
    if (!holds && broken.empty())
        broken = Format("stage {0}, road {1}, {2} ms: {3}", stageID, currentRoad, runMS, rule);
}

void CrossRoadInvariants::BeginStage(CrossRoadModelManager& stage) {
    stageID = stage.stageID;
    firstEntity = stage.animalTeamModel.entityCrossRoadAnimalList[0]->entityID;
    runMS = currentRoad = 0;
    cars.clear();
    lastCar = -1;
    sentCars.assign(stage.roadModel.crossRoadList.size(), 0);
}

void CrossRoadInvariants::Check(int frameMS) {
    auto* manager = CrossRoadStageManager::GetInstance();
    CrossRoadModelManager& stage = *CrossRoadModelManager::GetInstance();
    if (!manager || stage.animalTeamModel.entityCrossRoadAnimalList.empty()) return;
    // A replay has the same stageID, so the entity ID of the line's head is what tells one stage
    // from the next.
    if (stage.animalTeamModel.entityCrossRoadAnimalList[0]->entityID != firstEntity)
        BeginStage(stage);
    // Time in which the stage doesn't run counts neither towards the longest stage nor towards the
    // cars that are due.
    if (manager->isRunning()) runMS += frameMS;
    Expect(runMS < longestStageMS, "it does not end");
    CheckLine(stage);
    CheckCars(stage, manager->isRunning());
}

void CrossRoadInvariants::CheckLine(CrossRoadModelManager& stage) {
    CrossRoadAnimalTeamModel& team = stage.animalTeamModel;
    const int road = team.currentRoad;
    // Between two checks the line may stay or go on by one road: from 3 to 4 is fine, from 3 to 5
    // is not.
    Expect(road == currentRoad || road == currentRoad + 1, "a road was left out");
    Expect(road <= stage.cellStage().roadnum, "there is no such road");
    currentRoad = road;
    int place = 0;
    // The numbers must run 0, 1, 2 without a gap. With 0 and 2 in the set, 2 meets place 1 and is
    // reported.
    for (int passed : team.passedCurrRoadSet)
        Expect(passed == place++, Format("animal {0} went out of turn", passed));
    const auto& line = team.entityCrossRoadAnimalList;
    for (std::size_t i = 1; i < line.size(); ++i) {
        // Once the one before has arrived at its last place, the order along z no longer has to
        // hold for this pair.
        if (line[i - 1]->arrivedLastPos) continue;
        Expect(line[i]->position().z < line[i - 1]->position().z,
               Format("animal {0} is before the one before it", i));
    }
    const int strength = Hub().playerData->playerLittleGame.strength;
    Expect(strength >= 0 && strength <= Config::globalConfig::getInstace().MaxStrength,
           Format("the strength is {0}", strength));
}

void CrossRoadInvariants::CheckCars(CrossRoadModelManager& stage, bool isRunning) {
    std::map<int, float> before;
    // The swap leaves cars empty, so those that are gone drop out and only cars seen now are kept
    // for the next check.
    before.swap(cars);
    const double now = Clock::GameSeconds();
    // Cars move in whole ticks, so time left over from an earlier frame can add one. With ticks of
    // 20 ms and 15 ms left over, a frame of 30 ms runs two ticks, 40 ms of driving; 30 + 20 allows
    // for that.
    const float driveMS =
        float(now - std::exchange(lastSeen, now)) * 1000 + float(CrossRoadStageManager::tickMS);
    for (const auto& [entityID, entity] : stage.entityModel.entityMovables) {
        if (entity->entityFuncType != int(Game::EntityFuncType::CrossRoadCar)) continue;
        const auto& car = static_cast<EntityCrossRoadCar&>(*entity);
        const float way = Dot(entity->position() - car.startPos, car.moveDir);
        cars.emplace(entityID, way);
        const auto known = before.find(entityID);
        // A car seen for the first time is measured from its start, where its way is 0.
        const float lastWay = known == before.end() ? 0 : known->second;
        // While the stage runs, a car may neither go back nor outrun its speed, with 0.01 for
        // rounding. Otherwise it must stand exactly still.
        Expect(isRunning ? way >= lastWay && way <= lastWay + car.moveSpeed * driveMS + 0.01f
                         : way == lastWay,
               Format("car {0} moves wrongly", entityID));
        Expect(way <= (car.endPos - car.startPos).Length() + 1, "a car left its road");
        // Relies on later cars having higher entity IDs: a higher one than the last counted is a
        // new car, and each is counted once.
        if (entityID <= lastCar) continue;
        lastCar = entityID;
        ++sentCars[car.lane];
    }
    for (std::size_t lane = 0; lane < sentCars.size() && runMS; ++lane) {
        // One car at the start and one per full interval: after 4500 ms at 2000 ms each, 1 + 2 = 3
        // are due, and 2 to 4 pass.
        const int due = 1 + runMS / stage.roadModel.crossRoadList[lane].spawnCarCDVal;
        Expect(std::abs(sentCars[lane] - due) <= 1,
               Format("lane {0} got {1} cars instead of {2}", lane, sentCars[lane], due));
    }
}

}
