#pragma once

namespace Game {

// What a rewarded video is watched for. The numbers go to the game server and to the publisher.
enum class ADType_Enum : int {
    QuickMoney = 1,
    DoubleInCome = 2,
    OfflineReward = 3,
    CDSpeedAdd = 4,
    DoubleTaskReward = 5,
    LuckyWheelAD = 6,
    PassengersAD = 7,
    LootDiamondAD = 8,
    Decorate = 9,
    PickRedPackage = 10,
};

}
