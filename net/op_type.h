/*
 * Names the operations of the game server as string constants. OPERATION makes the text of each
 * constant from its own identifier, so the name used in the code and the string in the protocol
 * cannot drift apart.
 */
#pragma once

namespace Game::ServerMessage {

// The game server's operations, as they stand in its protocol. Those that build or upgrade are
// named like the game's own messages about it.
struct OpType {
// OPERATION(Login) becomes static constexpr char Login[] = "Login". Renaming an entry therefore
// changes its string as well, so an identifier has to keep the exact spelling that the server
// expects.
#define OPERATION(name) static constexpr char name[] = #name
    OPERATION(Login);
    OPERATION(CheckOut);
    OPERATION(UpgradeBathHouseCDLv);
    OPERATION(UpgradeBathHouseMaxServiceLv);
    OPERATION(UpgradeCheckOutCDLv);
    OPERATION(CreateCheckOut);
    OPERATION(UpgradeServiceIncomeFeeLv);
    OPERATION(UpgradeServiceCDLv);
    OPERATION(UpgradeServiceMaxServiceLv);
    OPERATION(CreateService);
    OPERATION(GuideCompletion);
    OPERATION(SwitchMusic);
    OPERATION(OfflineReward);
    OPERATION(OfflineRewardEx);
    OPERATION(VendingReward);
    OPERATION(CreateScene);
    OPERATION(ADStart);
    OPERATION(ADFinish);
    OPERATION(ADFinishEx);
    OPERATION(CouldDoubleIncomeCoin);
    OPERATION(DoubleIncomeCoin);
    OPERATION(TaskReward);
    OPERATION(SpcecialOper);
    OPERATION(LuckWheelShow);
    OPERATION(LuckWheel);
    OPERATION(QuickMoneyShow);
    OPERATION(DecorateShow);
    OPERATION(Decorate);
    OPERATION(ComposeServiceDecoration);
    OPERATION(PickRedPackage);
    OPERATION(BathLevelProcessShow);
    OPERATION(CashOutShow);
    OPERATION(CashOut);
    OPERATION(CashOutRecord);
    OPERATION(UpgradeServiceCDLvMax);
    OPERATION(UpgradeServiceIncomeFeeLvMax);
    OPERATION(GetPlayerData);
    OPERATION(SendAliyunSession);
    OPERATION(RMBFriendShow);
    OPERATION(TransTodayDiamond);
#undef OPERATION
};

}
