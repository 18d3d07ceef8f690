#pragma once

#include "framework/simple_animation.h"
#include "game/core/game_messages.h"
#include "game/core/game_module.h"
#include "game/zoo/little_zoo_prices.h"
#include "game/zoo/zoo_messages.h"
#include "platform/big_int.h"
#include "platform/ordered_map.h"

#include <memory>
#include <vector>

namespace Config {
struct groupCell;
}

namespace Game {

class EntityAnimalWander;
class EntityVisitor;
class LittleZoo;
enum class AnimalType : int;
namespace GlobalData {
struct PlayerData;
}

// The little zoos of the scene. For visitors it says which one to see next and which seat is free
// there; for the player it shows what he opens and improves: pens, animals, further ground, and the
// mark over the little zoo that he can open next.
class LittleZooModule : public GameModule, public LittleZooPrices {
public:
    using Message = Tessel::MessageCenter::Message;
    using LittleZooMap = OrderedMap<int, std::shared_ptr<LittleZoo>>;

    explicit LittleZooModule(int orderID);
    void Init() override;
    void Release() override;
    void Tick(int deltaTimeMS) override;

    // Visits

    // Makes the record of a little zoo, or adds the seats that it lacks.
    static void ModifyLittleZooMap(int littleZooID, LittleZooMap& map);
    static BigInt GetVisitPrice(int littleZooID);  // at its ticket level, which is at least 1

    // The price that floats up over a visit seat.
    static Ref<SceneObject> GetFlutterTextGameObject(int littleZooID, Vector3 vector, int idx);

    // The scene. A little zoo stands under its ID below the given parent, or else below the scene's
    // node for little zoos.

    // One of its looks, from 0; shown to the player when he has just brought it about.
    static void LoadLittleZoo(int sceneID, int littleZooID, int idx, Ref<Transform> partnet,
                              bool isUpLevelShow);
    static void LoadUnOpenLittleZoo(int sceneID, int littleZooID, Ref<Transform> partnet,
                                    bool isUpLevelShow);
    // Adds the ground of a group, once; answers how far the scene reaches with it.
    static float LoadExtendGroup(int groupID);
    static void MoveExitGate(float extendLen);
    static void LoadExitGate(int sceneID, int idx, float offset);
    static void PlayerSimpleParticle_Open(Ref<SceneObject> littleZoo);
    static void PlayerSimpleParticle(Ref<SceneObject> littleZoo);
    static void ShowBuildFutterText(int littleZooID);

    // Animals

    static void LoadPenguinAnimal(AnimalType animalType, int littleZooID, int animalID,
                                  float animalWanderradius,
                                  const std::vector<float>& animalWanderoffset, int senceID);

    LittleZooMap littleZooMap;  // the opened ones

private:
    void InitLittleZooData();
    void OnLittleZooData(MessageCenter::LittleZooData& message);
    void OnVisitorVisitCDFinshed(MessageCenter::VisitorVisitCDFinshed& message);
    void OnVisitorGetRandomLittleZooApply(MessageCenter::VisitorGetRandomLittleZooApply& message);
    void OnVisitorGetVisitSeatApply(MessageCenter::VisitorGetVisitSeatApply& message);

    void OnBroadcastOpenNewLittleZoo(MessageCenter::BroadcastOpenNewLittleZoo& message);
    void OnBroadcastPenguinLittleZooStage(MessageCenter::BroadcastDetailValueOfPlayerData& message);
    void OnBroadcastPenguinLittleZooLevel(MessageCenter::BroadcastDetailValueOfPlayerData& message);
    void TickOpenNewPenguinLittleZooFlag(int deltaTimeMS);

    int ChoseLittleZoo(const EntityVisitor& visitor, int& groupID);
    bool GetOpenedLittleZooIDs(const Config::groupCell& group);
    void GetWouldGotoLittleZooIDs(const Config::groupCell& group, const std::vector<int>* visited);

    // For one choice of a visitor, kept for the next.
    std::vector<int> openedLittleZooIDs;
    std::vector<int> wouldGotoLittleZooIDs;
    std::vector<int> wouldGotoWeights;

    // The mark over the little zoo that can be opened.
    int newLittleZooFlagInterval = 1000;  // ms
    int newLittleZooFlagAccumulate = 0;
    int flaggedLittleZooID = -1;
    Ref<SceneObject> flaggedClose;  // its lock
    BigInt flaggedPrice = -1;       // on its board
    Ref<Transform> newLittleZooFlagTrans;
    Tessel::SimpleParticle newLittleZooFlagSp;

    std::shared_ptr<GlobalData::PlayerData> playerData;
    int sceneID = 0;

    // Dormant: not used by the zoo as it is.

public:
    static int MapToFirstSceneLittleZooID(int littleZooID);
    void TickBroadcast(int deltaTimeMS);  // tells of all little zoos once a second
    // Keeps those that have a free place to wait; answers whether there are any.
    static bool GetFreeLittleZooIDs(const std::vector<int>& openedLittleZooIDs,
                                    const LittleZooMap& map, std::vector<int>& freeLittleZooIDs);
    static bool WouldGotoGroupByGotoweight(int groupID);
    static bool WouldGotoGroupByAgainweight(int groupID);
    // The countdown over a visit seat.
    static Ref<SceneObject> GetVisitCDGameObject(int littleZooID, Vector3 vector, int idx);

    // Shift the ways that go with the exit gate; false at the first that is not there.
    static bool ModifyExitGateEntryPath(Vector3 offset);
    static bool ModifyExitGateShuttlePath(Vector3 offset);

    static void LoadAnimal(int littleZooID, int animalID, float animalWanderradius,
                           const std::vector<float>& animalWanderoffset, int senceID);
    static void AddSenceUIToEntity(int littleZooID, EntityAnimalWander* entity,
                                   AnimalType animalType);
    static void ShowReserveAnimalFutterText(EntityAnimalWander* entitys);
    // Whether the player owns this kind; then the animal counts as his.
    static bool GetExamineAnimalShowToLittleZooScene(int animalID);

private:
    void OnBroadcastLittleZooTicketsLevelPlayerData(Message&) {}
    void OnBroadcastLittleZooVisitorLocationLevelOfPlayerData(
        MessageCenter::BroadcastDetailValueOfPlayerData& message);
    void OnBroadcastLittleZooEnterVisitorSpawnLevelOfPlayerData(
        MessageCenter::BroadcastDetailValueOfPlayerData& message);

    int broadcastAccumulate = 0;  // ms
};

}
