/*
 * Moves the animals of the line over the roads and on to their places at the end. An animal walks
 * until it is behind the road, then turns to face those still coming; the arrival of the tail
 * turns the line forward again, and the head, which finishes last, advances the team. Behind the
 * last road the second state takes over and hands the way to a RunThroughPoints component. The
 * animals share the team's currentRoad and its counters, so a step of one animal can change what
 * the others do in their ticks.
 */
#include "game/crossroad/states_crossroad_animal.h"

#include "framework/message_manager.h"
#include "framework/sound_manager.h"
#include "game/core/game_message_define.h"
#include "game/crossroad/crossroad_camera_controller.h"
#include "game/crossroad/crossroad_model_manager.h"
#include "game/crossroad/crossroad_stage_manager.h"
#include "game/crossroad/run_through_points.h"
#include "tables/crossroad/crossroadstage.h"

#include <algorithm>

using Game::MessageCenter::GameMessageDefine;
using Tessel::MiniGame::SoundManager;

namespace CrossRoadGame {

static CrossRoadAnimalTeamModel& Team() { return Stage().animalTeamModel; }

void StateCrossRoadAnimalCrossRoad::Tick(int deltaTimeMS) {
    // Moving comes first, so an animal that arrives behind a road begins to turn in the same tick.
    Tick_Move(deltaTimeMS);
    Tick_RotateBack(deltaTimeMS);
    Tick_RotateForward(deltaTimeMS);
}

// Puts the animal exactly on its target, so that small errors do not add up from road to road.
void StateCrossRoadAnimalCrossRoad::Stand() {
    owner().position(owner().targetPos);
    owner().isMoving = false;
    owner().PlayIdle();
}

void StateCrossRoadAnimalCrossRoad::Tick_Move(int ms) {
    EntityCrossRoadAnimal& animal = owner();
    if (!animal.isMoving || animal.arrivedLastPos) return;
    if (animal.isRotateForward || animal.isRotateback) return animal.PlayIdle();
    const int lastRoad = animal.cellStage().roadnum - 1;
    // The tail raises currentRoad beyond the last road when it starts its final run. No road area
    // has that index.
    if (Team().currentRoad > lastRoad) return;

    const bool isOnRoad = animal.IsPassed(animal.firstPos());
    // The flag lets an animal enter the set once for a road, though this test is true in many
    // ticks.
    if (isOnRoad && !animal.isPassedRoad) {
        animal.isPassedRoad = true;
        Team().passedCurrRoadSet.insert(animal.idxInTeam);
    }
    // Behind the last road there is no next line to form, so the animal leaves this state instead
    // of turning round. Both this and the arrival behind a road are checked before targetPos,
    // since Stand alone would merely stop the animal.
    if (Team().currentRoad == lastRoad) {
        if (animal.IsPassed(animal.lastRoadPos())) {
            animal.PlayWalk();
            animal.isMoving = false;
            animal.position(animal.lastRoadPos());
            animal.arrivedLastPos = true;
            GoOnTo(FSMCrossRoadAnimal::RunToEndPoint);
            return;
        }
    } else if (!animal.isArrivedNextRoadPos && animal.IsPassed(animal.nextRoadPos())) {
        return ArriveBehindRoad();
    }
    if (animal.IsPassed(animal.targetPos)) return Stand();

    // The gain is added once a tick, whatever ms is, and only beyond the head's place. SteadyHand
    // counts on both when it works out crossing times.
    if (isOnRoad) animal.moveSpeed += animal.animalAccelerationMS;
    const float from = animal.position().z;
    const float to = std::min(from + animal.moveSpeed * float(ms), animal.targetPos.z);
    animal.position({animal.position().x, animal.StepHeight(animal.idxInTeam), to});
    const RoadArea& road = Stage().roadModel.crossRoadRectArea[std::size_t(Team().currentRoad)];
    const float farEdge = road.y + road.height / 2;
    // True in just the one tick that steps over the far edge. For a road at 8 with a depth of 6
    // the edge is 11, so a step from 10.9 to 11.1 plays the sound.
    if (from < farEdge && to >= farEdge)
        SoundManager::Play(Format("music/CrossRoadSafe{0}", animal.idxInTeam));
    animal.PlayWalk();
}

void StateCrossRoadAnimalCrossRoad::ArriveBehindRoad() {
    EntityCrossRoadAnimal& animal = owner();
    animal.isArrivedNextRoadPos = true;
    Stand();
    // With five animals, 0 to 3 turn back as they arrive, and the arrival of 4 turns the line
    // forward.
    if (animal.idxInTeam < animal.maxIdxInTeam())
        animal.isRotateback = true;
    else
        TurnLineForward();
}

void StateCrossRoadAnimalCrossRoad::TurnLineForward() {
    CrossRoadCameraController::GetInstance()->MoveCamera(owner().nextFirstPos());
    const auto& line = Team().entityCrossRoadAnimalList;
    // The time the head needs for its turn, later used as a number of ticks: 180 degrees at 0.5 a
    // millisecond give 360.
    Team().maxWaitRotateForward = int(line[0]->rotateAngle / owner().rotateSpeedMS);
    for (EntityCrossRoadAnimal* animal : line) {
        animal->isMoving = false;
        // Drops the speed gained on the road, for the tail too, so this stands before the
        // continue. The tail has not turned back and needs no turn; an animal already turning
        // keeps its count.
        animal->moveSpeed = animal->moveSpeedBak;
        if (animal->idxInTeam == animal->maxIdxInTeam() || animal->isRotateForward) continue;
        animal->isRotateForward = true;
        animal->waitFrameCount = 0;
    }
}

void StateCrossRoadAnimalCrossRoad::Tick_RotateBack(int ms) {
    EntityCrossRoadAnimal& animal = owner();
    if (!animal.isRotateback || animal.idxInTeam == animal.maxIdxInTeam()) return;
    // A turn back that is not finished is given up. Tick_RotateForward then undoes just the angle
    // reached, say 120 degrees.
    if (animal.isRotateForward) {
        animal.isRotateback = false;
        return;
    }
    const float left = 180 - animal.rotateAngle;
    const float step = std::min(animal.rotateSpeedMS * float(ms), left);
    animal.Rotate({0, step, 0}, true);
    animal.rotateAngle += step;
    if (step < left) return;
    // Set outright, so that rounding in the added steps leaves no remainder.
    animal.rotateAngle = 180;
    animal.isRotateback = false;
}

int StateCrossRoadAnimalCrossRoad::GetWaitRotateForward() const {
    // The wait grows with the number of animals behind. With a ratio of 0.01 and a
    // maxWaitRotateForward of 360, the animal before the tail waits 3 ticks and one with four
    // behind it waits 14.
    const int behind = owner().maxIdxInTeam() - owner().idxInTeam;
    return int(CrossRoadStageManager::GetInstance()->waitRotateRatio *
               (Team().maxWaitRotateForward * behind));
}

void StateCrossRoadAnimalCrossRoad::Tick_RotateForward(int ms) {
    EntityCrossRoadAnimal& animal = owner();
    if (!animal.isRotateForward || animal.idxInTeam == animal.maxIdxInTeam()) return;
    if (animal.rotateAngle > 0) {
        if (animal.waitFrameCount < GetWaitRotateForward()) {
            ++animal.waitFrameCount;
            return;
        }
        const float step = std::min(animal.rotateSpeedMS * float(ms), animal.rotateAngle);
        animal.Rotate({0, -step, 0}, true);
        animal.rotateAngle -= step;
        if (animal.rotateAngle > 0) return;
    }
    animal.isRotateForward = false;
    // The head has the longest wait, so the team advances once for a road, after the turns of the
    // others.
    if (animal.idxInTeam == 0) Team().Advance();
}

static void LookBack(EntityCrossRoadAnimal& animal) { animal.forward({0, 0, -1}); }

static void ArriveAtEnd(EntityCrossRoadAnimal& animal) {
    LookBack(animal);
    animal.PlayPose();
    animal.runEffSp.Stop();
    // Indices start at 0, so with a highest index of 4 the fifth arrival passes this line and ends
    // the stage. Earlier ones return here.
    if (++Team().numArrivedEndPoint != animal.maxIdxInTeam() + 1) return;
    Tessel::MessageManager::GetInstance()->Send(GameMessageDefine::CrossRoadAnimalTeamArrived);
    Stage().endPosEffectSp.Play();
    SoundManager::Play("music/CrossRoadWon");
    for (EntityCrossRoadAnimal* other : Team().entityCrossRoadAnimalList)
        other->mainGameObject->Child("Effect/MoveEffect")->SetActive(false);
}

void StateCrossRoadRunToEndPoint::Enter(int preStateName) {
    FSMState::Enter(preStateName);
    EntityCrossRoadAnimal& animal = static_cast<FSMCrossRoadAnimal*>(fsmCtr)->owner;
    Ref<RunThroughPoints> run = animal.mainGameObject->GetComponent<RunThroughPoints>();
    if (!run) run = animal.mainGameObject->AddComponent<RunThroughPoints>();
    // Point 0 is where the animal stands, 1 the gather spot and 2 its own place. The speed is kept
    // per millisecond and Start wants it per second. The callback holds a reference, so the animal
    // must exist until the run is over.
    run->Start({animal.position(), Stage().endAnimalTransferPos,
                Stage().endAnimalPos.at(std::size_t(animal.idxInTeam))},
               animal.moveSpeedBak * 1000, [&animal](std::size_t point) {
                   if (point == 1) Stage().endPosEffectSp.Play();
                   if (point == 2) ArriveAtEnd(animal);
               });
    if (animal.idxInTeam != animal.maxIdxInTeam()) return;
    // Done by the tail alone, as it leaves the road last. From now on SteadyHand finds no road to
    // cross and Tick_Move does nothing.
    ++Team().currentRoad;
    CrossRoadCameraController::GetInstance()->MoveCamera(Stage().endPos);
}

}
