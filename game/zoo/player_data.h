#pragma once

#include "game/core/buff.h"
#include "game/zoo/player_genius.h"
#include "game/zoo/zoo_animal_records.h"
#include "game/zoo/zoo_money.h"
#include "game/zoo/zoo_records.h"
#include "platform/scene.h"

#include <cstdint>
#include <memory>

namespace Game::GlobalData {

// The state of the zoo.
struct PlayerZoo {
    int currSceneID = GameConst::First_SceneID;
    int lastUnLockSceneID = GameConst::First_SceneID;  // the highest that was ever entered
    PlayerCoin playerCoin;
    PlayerCoin playerHeart;
    int diamond = 0;
    int star = 0;
    std::vector<int> itemList;
    PlayerAnimal_MSS_15 animalMSS15;

    // Records of each scene
    std::vector<LittleZooModuleDataMSS> littleZooModuleDatasMSS;
    std::vector<PenguinLittleZooModuleData> penguinLittleZooModuleDatas;
    std::vector<EntryGateData_MS> entryGateList_MS;
    std::vector<ParkingCenterData_MS> parkingCenterDataList;
    int numEntryGate = 1;
    int exitGateLevel = -1;
    int littleGameLevel = 1;
    int allZooNumber = 0;

    PlayerGenius playerGenius;
    PenguinTaskModuleData penguinTaskModuleData;
    GuideMissionPlayerDataMSS guideMissionPlayerDataMSS;
    ScenePlayerDataMSS scenePlayerDataMSS;
    PlayerNumberOfVideosWatched playerNumberOfVideosWatched;

    std::vector<std::shared_ptr<Buff>> buffList;
    std::vector<std::shared_ptr<Buff>> offlineBuffList;
    float buffExitEntryCDVal = -1;  // seconds; -1 without such a buff
    float buffVisitCDVal = -1;
    float buffEntryGateCDVal = -1;
    float buffRatioCoinInComeAdd = 1;
    float buffRatioCoinInComeMul = 1;

    std::int64_t lastLogoutTime = 0;  // local ticks
    int LastLogingDate_Day = 0;       // day of the month
    bool isLoadingShowOffline = false;
    bool isSound = true;
    bool isGuide = false;
    bool isNewGuide = false;
    bool isGuide_CrossRoad = false;
    bool isShowAnimalCultivate = true;
    Ref<SceneObject> BuildShowTransform;  // what the camera turns around; not saved

    // Where earlier formats kept what stands above. A load moves it on.
    PlayerAnimal playerAnimal;
    std::vector<PlayerAnimal_MS> playerAnimalDatas;
    std::vector<PlayerAnimal_MSS> playerAnimalDatasMSS;
    std::vector<LittleZooModuleData> littleZooModuleDatas;
    int entryTicketsLevel = 1;
    std::vector<EntryGateData> entryGateList;
    ParkingCenterData parkingCenterData;
    GuideMissionPlayerData guideMissionPlayerData;
    ScenePlayerData scenePlayerData;
    std::string coin = "0";

    FIELDS(playerAnimal, playerAnimalDatas, playerAnimalDatasMSS, littleZooModuleDatas,
           littleZooModuleDatasMSS, entryTicketsLevel, entryGateList, entryGateList_MS,
           parkingCenterData, parkingCenterDataList, guideMissionPlayerData,
           guideMissionPlayerDataMSS, scenePlayerData, scenePlayerDataMSS, coin, playerCoin,
           diamond, star, itemList, lastLogoutTime, exitGateLevel, littleGameLevel, allZooNumber,
           isSound, isGuide, isNewGuide, isGuide_CrossRoad, buffExitEntryCDVal, buffVisitCDVal,
           buffEntryGateCDVal, buffRatioCoinInComeAdd, buffRatioCoinInComeMul,
           isShowAnimalCultivate, buffList, offlineBuffList, numEntryGate,
           playerNumberOfVideosWatched, LastLogingDate_Day, isLoadingShowOffline, currSceneID,
           lastUnLockSceneID, animalMSS15, playerHeart, playerGenius, penguinLittleZooModuleDatas,
           penguinTaskModuleData)

    void SetDefault();  // a fresh save
    // Add what a scene has at first.
    void SetDefaultParkingCenterData(int sceneID);
    void SetDefaultEntryGateData(int sceneID);
    void SetDefaultlittleZooData(int sceneID);
    void SetDefaultPlayerAnimalData(int sceneID);
    void SetDefaultPenguinLittleZooData(int sceneID);

    bool IsExistPenguinLittleZooModuleDatas(int sceneID) const;

    int GetPenguinLittleZooIDIndexOfDataIdx(int littleZooID) const;  // or -1
    PenguinLittleZooModuleData& GetPenguinLittleZooModuleData(int littleZooID);
    bool GetPenguinOpenedLittleZooIDIndexOfData(int littleZooID, int& idx) const;
    int GetFirstUnopenPenguinLittleZooID() const;  // in the current scene, or -1
    int GetTotalNormalAnimalNum() const;           // in the current scene
    int GetNormalAnimalNum(int littleZooID) {
        return GetPenguinLittleZooModuleData(littleZooID).numNormalAnimal;
    }

    // Dormant: not used by the zoo as it is.
    bool IsExistlittleZooModuleDatas(int sceneID) const;
    bool IsExistPackingModuleDatas(int sceneID) const;
    bool IsExistEntryModuleDatas(int sceneID) const;
    bool IsExistPlayerAnimalModuleDatas(int sceneID) const;
};

// Progress in the crossroad mini-game.
struct PlayerLittleGame {
    bool isFirst = true;  // until the first reward
    int stageID = 0;      // the last one cleared
    int strength;
    std::int64_t increaseStrengthTicks = 0;  // when the next point of strength began to grow
    std::int64_t countDownTicks = 0;
    std::shared_ptr<Tessel::IntCD> intCD;  // until that point is there; not saved
    FIELDS(isFirst, stageID, strength, increaseStrengthTicks, countDownTicks)

    PlayerLittleGame();
};

// The save of the zoo and of the crossroad game. While the bath centre runs it is only written when
// it is made. A scene of -1 means the current one.
struct PlayerData {
    static constexpr const char* prefsName = "PlayerData";

    bool isFirst = false;  // made in this run
    PlayerZoo playerZoo;
    PlayerLittleGame playerLittleGame;
    FIELDS(isFirst, playerZoo, playerLittleGame)

    // The hub's save, read from the settings store on first use and brought to today's format.
    static std::shared_ptr<PlayerData> Load();
    static std::shared_ptr<PlayerData> LoadFromPlayerPrefs();
    static void Save(const PlayerData& playerData);

    double GetOfflineSecond() const;  // seconds away that earn something
    double GetRealOfflineSecond() const;
    void Logout();

    ParkingCenterData_MS& GetParkingCenterDataIDIndexOfDataIdx(int sceneID);
    EntryGateData_MS& GetEntryDateDataIDIndexOfDataIdx(int sceneID);
    bool GetOpenedLittleZooIDIndexOfData(int littleZooID, int& idx) const;
    PlayerAnimal_MSS* GetPlayerAnimalData(int sceneID);  // or none
    int GetcurrSceneIDByStar() const;                    // the scene that the stars have reached

    // Dormant: not used by the zoo as it is.
    int GetSceneIDGoToEntryDataListSubscript() const;
    GateData& GetEntryGateIDIndexOfDataIdx(int entryID);
    int GetLittleZooIDIndexOfDataIdx(int littleZooID) const;
    LittleZooModuleDataMSS& GetLittleZooModuleData(int littleZooID);
    int GetFirstUnopenLittleZooID() const;  // in the current scene, or -1
    PlayerAnimal_MSS* GetPlayerAnimalData();
};

}

// The zoo of the save, for everybody.
Game::GlobalData::PlayerZoo& Zoo();
