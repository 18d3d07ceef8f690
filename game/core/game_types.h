#pragma once

// The game's small enumerations. Their numbers stand in saves, tables and messages.
namespace Game {

// The buildings of a bath centre.
enum BathBuilding : int {
    Gate = 1000,
    ChangeClothRight = 1001,  // changing room on the way in
    BathPool = 1002,
    ShowerRoom = 1003,
    MassageRoom = 1004,
    ChangeClothLeft = 1005,  // changing room on the way out
    SaunaRoom = 1006,
    Restaurant = 1007,
    RedMassageRoom = 1008,
    GameRoom = 1009,
    DanceArena = 1010,
    Bar = 1011,
    Cinema = 1012,
    Disco = 1013,
    KTV = 1014,
    Vending = 1079,
    CheckOutCounter = 1080,
};

// Where a bather stands at a building.
enum class TypeQueue : int {
    NA = 0,       // nowhere, or refused
    Service = 1,  // on a seat
    Wait = 2,     // in the wait queue
    Hide = 3,     // on its way there, counted among the arrivals
};

// What a permanent upgrade of the bath centre improves.
enum class TypePermanentBuff : int {
    BatherMoveSpeed = 0,
    Vending = 1,
    QuickMoney = 2,
    CDSpeedBuff = 3,       // seconds of the faster centre
    DoubleInComeBuff = 4,  // seconds of the double income
    OfflineRewardDuration = 5,
    CheckOutCD = 6,
    SerivceCD = 7,
    ServiceUpgradeInComeFee = 8,  // cheaper levels of a service
    AddBathHouseMaxService = 9,
};

// What a tap in the bath centre hit.
enum class BathClickedType : int {
    Service = 0,
    CheckOut = 1,
    BathHouse = 2,
    BathPool = 3,
    CleckReward = 4,  // the reward of the vending machine
};

// What a tap in the penguin zoo hit; also the row key of the bubble table.
enum class ClickedType : int {
    ClickShop = 0,
    GiftBoxCoin = 1,
    GiftBoxHeart = 2,
    ReserveAnimal = 3,  // the coin bubble over a little zoo's special animal
    NormalAnimal = 4,   // the heart bubble over another of its animals
    LittleZoo = 5,      // the building itself
    Balloon = 6,        // with its offer; the table has no row for it
};

// The role of an entity. It decides the entity's class.
enum class EntityFuncType : int {
    VisitorCar_EnterZoo = 1,
    VisitorCar_LeaveZoo = 2,
    Car_LittleGame = 3,
    Shuttle = 4,
    Ship = 5,
    GroundParkingCar = 6,
    Train = 7,
    CrossRoadCar = 8,
    Visitor_From_Car = 101,
    Visitor_From_Ship = 102,
    Visitor_From_GroundParking = 103,
    Bather_Normal = 104,
    Animal_Wander = 501,
    Animal_LittleGame = 601,
    Building_Zoo = 701,
    Building_LittleGame = 801,
};

// Groups of the resource table; entities draw their figure from one.
enum class ResType : int {
    Car = 1,
    Visitor = 2,
    LittleZoo = 3,
    Animal = 4,
    ZooPart = 5,
    Shuttle = 6,
    AnimalShowPreb = 7,
    Ship = 8,
    GroundParking = 9,
    VisitorCameraEff = 10,
    VisitorHandEff = 11,
    Train = 14,
    CrossRoadCarRoad = 15,
    CrossRoadAnimalRoad = 16,
    Bather = 17,
    BatherExp_Sad = 30,
    BatherExp_Happy = 31,
};

// Steps of the zoo's first tutorial.
enum class NewBieGuide : int {
    Step_0,
    Step_1,
    Step_2,
    Step_3,
    Step_4,
    Step_5,
    Step_6,
    Step_7,
    Step_8,
    Step_9,
    Step_10,
    Step_11,
    Step_12,
    Step_13,
    Step_14,
    Step_15,
    Step_16,
    Step_17,
    Step_18,
    Step_19,
    Step_20,
    Step_21,
    Step_22,
    Step_23,
    Step_24,
    Step_25,
    Step_26,
    Step_27
};

// The buildings of a zoo scene.
enum class BuildingType : int { Parking = 1, EntryGate = 2, LittleZoo = 3, LastBuilding = 4 };

// What the guide missions of the zoo ask for.
enum class TaskType : int {
    Unknown = 0,
    ParkingLevelup = 1,
    EntryGateLevelup = 2,
    LittleZooLevelup = 3,
    LittleZooVisit = 4,
    AdWatch = 5,
    OpenNewLittleZoo = 6,
};

// What an item of the zoo is, and when it works.
enum class ItemType : int {
    Diamond = 1,
    Coin = 2,
    Buff = 3,
    Star = 4,
    Heart = 5,
    GeniusPoint = 6,
};
enum class ItemUse : int { Get_Effective = 1, Use_Effective = 2 };

// Where a new zoo visitor goes first.
enum class VisitorStage : int { GotoZoo = 0, GotoParking = 1 };

}
