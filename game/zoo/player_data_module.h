#pragma once

#include "framework/int_cd.h"
#include "framework/messages.h"
#include "game/core/buff.h"
#include "game/core/game_messages.h"
#include "game/core/game_module.h"
#include "game/zoo/player_genius.h"
#include "game/zoo/zoo_messages.h"
#include "game/zoo/zoo_prices.h"

namespace Config {
struct buildupCell;
struct parkingCell;
struct ticketCell;
}

namespace Game {

struct PenguinLittleZooModuleData;

namespace GlobalData {
struct PlayerData;
}

// The next level of a little zoo. The cheapest comes first.
struct UpgradeLittleZooCoin {
    int littleZooID = 0;
    BigInt coin;
    bool isEnough = false;  // the player has the coins

    friend bool operator<(const UpgradeLittleZooCoin& a, const UpgradeLittleZooCoin& b) {
        return a.coin < b.coin;
    }
};

// Keeps the purses and levels of the zoo. Whoever wants to buy or to give something asks by a
// message; the module looks whether the level can rise, takes the price, changes the save and tells
// everybody. Nobody else writes them.
class PlayerDataModule : public GameModule {
public:
    explicit PlayerDataModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Tick(int) override {}

    // Prices of the zoo as it stands
    static BigInt GetUpgradeLittleZooLevelCoin(const PenguinLittleZooModuleData& littleZoo);
    static BigInt GetUpgradeLittleZooStageCoin(const PenguinLittleZooModuleData& littleZoo);
    static BigInt GetBuyNormalAnimalCoin();
    // The next level of every open little zoo; answers whether the player has the coins for one.
    static bool GetUpgradeLittleZooLevelList(std::vector<UpgradeLittleZooCoin>& list);

    // Factors of income
    static float PlayerRatioCoinInComeAll(int sceneID, bool isNeedMulBuff);
    static float PlayerRatioCoinInComeMul();

    // Rewards
    static BigInt OnGetAdvertGoldCoin();                   // for a number of watched adverts
    static bool IsGetAnimalHeartDouble();                  // drawn anew each time
    static BigInt CurrScenePerMinCoin(bool) { return 0; }  // the scenes themselves earn nothing
    static BigInt LeaveScenePerMinCoin(int, bool) { return 0; }

    int OnGetAllNormalAnimal() const;  // of all scenes

    // What a study skill is worth some levels on. It is a big rate when the answer is true.
    static bool CalcPlayerGeniusIncrease(int levelOffset, BigInt& bigRate, double& rate,
                                         PlayerGeniusType type);
    static bool CalcPlayerGeniusReduce(int levelOffset, BigInt& bigRate, double& rate,
                                       PlayerGeniusType type);
    static bool CalcPlayerGeniusDirectAdd(int levelOffset, BigInt& bigRate, double& rate,
                                          PlayerGeniusType type);
    static bool CalcPlayerGeniusIncreaseLittleZooCoin(int levelOffset, BigInt& bigRate,
                                                      double& rate, PlayerGeniusType type);

    // Whether the player can afford something that deserves a red point: an animal, a level, a
    // skill.
    static bool Judage_Animal(GlobalData::PlayerData& playerData);
    static bool Judage_Build(GlobalData::PlayerData& playerData);
    static bool JUdage_Genius(GlobalData::PlayerData& playerData);
    void IsUpdataJudge_Coin();

    void GetShowUIReceivePage(int animalID);

private:
    void OnSetPenguinLittleZooLevel(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnSetPenguinLittleZooStage(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnOpenNewLittleZoo(MessageCenter::OpenNewLittleZoo& message);
    void OnBuyPenguinNormalAnimal(Tessel::MessageInt& message);

    void OnSetCoinOfPlayerDataMSSC(MessageCenter::SetValueOfPlayerData& message);
    void OnAddHeartOfPlayerData(MessageCenter::SetValueOfPlayerData& message);
    void OnSetDiamondOfPlayerData(MessageCenter::SetValueOfPlayerData& message);
    void OnSetStarOfPlayerData(MessageCenter::SetValueOfPlayerData& message);
    void OnIncreaseCrossRoadStageID(Tessel::MessageCenter::Message& message);

    void OnSetPlayerGenius(MessageCenter::SetDetailValueOfPlayerData& message);
    bool BuyGenius(PlayerGeniusType type, int& price);

    // Dormant: not used by the zoo as it is.

public:
    // Factors
    static ComputePowFloatToBigInteger GetComputePowFloatToBigInteger(float baseVar, int exponent);
    static int GetUpperInteger(float number);
    // The range of a level, where each mark ends one, itself excluded; or where each begins one.
    static int FindLevelRangIndex(const std::vector<int>& levels, int level);
    static int FindLevelRangIndex01(const std::vector<int>& levels, int level);
    static float GetAdditionExpect(int sceneID, int level);
    static float GetAdditionExpect_Animal(int level);
    static float GetAdditionExpect_Parking(int level);
    static float PlayerRatioCoinInComeAdd(int sceneID);

    // Rewards
    static int SteameVisitorNameber();  // visitors that an advert brings
    static bool OnGetAnimalHeartDoubleProbability() { return IsGetAnimalHeartDouble(); }
    // What earns some coins a second brings while buffs of income last, from some second on until
    // the longest ends.
    static BigInt OnCalculateCoin(const BigInt& coin, BuffList buffs, double previous);
    static void OnGetBuffCoefficient(BuffList& buffs);  // the shortest first
    static float PlayerRatioCoinInComeAll_Calculate(const BuffList& buffs);

    const Config::buildupCell& GetBuildupCell(int littleZooID);
    const Config::ticketCell& GetTicketCell() const;

    bool WarpAddCoin(int expendDelta);  // diamonds, if there are enough
    void PlaySceneMoneyMusic() {}

    // Coins of the scenes that the player left
    void InitLeaveSceneCD();
    void Tick_LeaveSceneCD(int deltaTimeMs);
    void Tick_LeaveSceneCoin(int deltaTimeMs);

private:
    void OnSetParkingProfitLevelOfPlayerData(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnSetParkingSpaceLevelOfPlayerData(MessageCenter::SetValueOfPlayerData& message);
    void OnSetParkingEnterCarSpawnLevelOfPlayerData(MessageCenter::SetValueOfPlayerData& message);
    void OnSetEntryGateLevelOfPlayerData(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnSetEntryGatePureLevelOfPlayerData(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnSetEntryGateNumOfPlayerData(MessageCenter::SetValueOfPlayerData& message);
    void OnSetLittleZooTicketsLevelPlayerData(MessageCenter::SetDetailValueOfPlayerData& message);
    void OnSetLittleZooVisitorLocationLevelOfPlayerData(
        MessageCenter::SetDetailValueOfPlayerData& message);
    void OnSetLittleZooEnterVisitorSpawnLevelOfPlayerData(
        MessageCenter::SetDetailValueOfPlayerData& message);

    // Some ticket and profit levels bring an item or, in a little zoo, an animal; and always a
    // star.
    void GiveLevelReward(const std::vector<int>& marks, const std::vector<int>& types,
                         const std::vector<int>& rewards, int level, int littleZooID = -1);
    void GiveAnimal(int littleZooID, int animalID);

    int currSceneID = GameConst::First_SceneID;
    std::vector<int> sortGateIDs;
    const Config::parkingCell* parkingCell = nullptr;
    const Config::buildupCell* buildupCell = nullptr;  // the one looked up last
    Tessel::IntCD leaveSceneCD{0};
};

}
