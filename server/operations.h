/*
 * Declares the overloads among which the local server chooses by the type of the request; the
 * return type of the chosen one becomes the type of the reply. Each works on the live account,
 * which the caller saves afterwards, even when the answer was a Refusal. For requests that bring
 * check-outs, the caller also fills in the batchID of the reply. Logins have no overload here,
 * because they must work before there is an account.
 */
#pragma once

#include "net/client_messages.h"
#include "net/server_messages.h"
#include "server/account.h"

// One answer for each request of the protocol. They throw a Refusal before they change anything.
// The check-outs that come with a request are paid already.
namespace Server {

using namespace Game::ServerMessage;

// The player's state and account
S2C_CheckOut Answer(Account& account, const C2S_CheckOut& request);
// Hands out a copy of the player and then clears the news of a new level, so asking changes the
// account.
S2C_GetPlayerData Answer(Account& account, const C2S_GetPlayerData& request);
S2C_GuideCompletion Answer(Account& account, const C2S_GuideCompletion& request);
S2C_SwitchMusic Answer(Account& account, const C2S_SwitchMusic& request);
S2C_SpcecialOper Answer(Account& account, const C2S_SpcecialOper& request);
S2C_BathLevelProcessShow Answer(Account& account, const C2S_BathLevelProcessShow& request);
S2C_SendAliyunSession Answer(Account& account, const C2S_SendAliyunSession& request);
S2C_RMBFriendShow Answer(Account& account, const C2S_RMBFriendShow& request);
// Collects one of two shares, from friends or from videos; a share already collected today is
// refused.
S2C_TransTodayDiamond Answer(Account& account, const C2S_TransTodayDiamond& request);
S2C_CashOutShow Answer(Account& account, const C2S_CashOutShow& request);
// Too few diamonds or an offer with no time left is no Refusal: the reply comes back without
// success and with an error text.
S2C_CashOut Answer(Account& account, const C2S_CashOut& request);
S2C_CashOutRecord Answer(Account& account, const C2S_CashOutRecord& request);

// Upgrades and new buildings
S2C_UpgradeBathHouseCDLv Answer(Account& account, const C2S_UpgradeBathHouseCDLv& request);
S2C_UpgradeBathHouseMaxServiceLv Answer(Account& account,
                                        const C2S_UpgradeBathHouseMaxServiceLv& request);
S2C_UpgradeCheckOutCDLv Answer(Account& account, const C2S_UpgradeCheckOutCDLv& request);
S2C_CreateCheckOut Answer(Account& account, const C2S_CreateCheckOut& request);
S2C_UpgradeServiceIncomeFeeLv Answer(Account& account,
                                     const C2S_UpgradeServiceIncomeFeeLv& request);
// Buys as many levels as the coins allow, up to the number asked for, and is refused only when not
// even one is possible.
S2C_UpgradeServiceIncomeFeeLvMax Answer(Account& account,
                                        const C2S_UpgradeServiceIncomeFeeLvMax& request);
S2C_UpgradeServiceCDLv Answer(Account& account, const C2S_UpgradeServiceCDLv& request);
S2C_UpgradeServiceCDLvMax Answer(Account& account, const C2S_UpgradeServiceCDLvMax& request);
S2C_UpgradeServiceMaxServiceLv Answer(Account& account,
                                      const C2S_UpgradeServiceMaxServiceLv& request);
S2C_CreateService Answer(Account& account, const C2S_CreateService& request);
S2C_CreateScene Answer(Account& account, const C2S_CreateScene& request);
// Opens one chest or ten and keeps what was drawn with the account; C2S_Decorate claims it.
S2C_DecorateShow Answer(Account& account, const C2S_DecorateShowEx& request);
S2C_Decorate Answer(Account& account, const C2S_Decorate& request);
S2C_ComposeServiceDecoration Answer(Account& account, const C2S_ComposeServiceDecoration& request);

// Rewards
S2C_OfflineReward Answer(Account& account, const C2S_OfflineRewardEx& request);
S2C_VendingReward Answer(Account& account, const C2S_VendingReward& request);
S2C_ADRewardStart Answer(Account& account, const C2S_ADRewardStart& request);
S2C_ADRewardFinish Answer(Account& account, const C2S_ADRewardFinishEx& request);
S2C_CouldDoubleIncomeCoin Answer(Account& account, const C2S_CouldDoubleIncomeCoin& request);
S2C_DoubleIncomeCoin Answer(Account& account, const C2S_DoubleIncomeCoin& request);
S2C_TaskReward Answer(Account& account, const C2S_TaskReward& request);
S2C_LuckWheelShow Answer(Account& account, const C2S_LuckWheelShow& request);
S2C_LuckWheel Answer(Account& account, const C2S_LuckWheel& request);
S2C_QuickMoneyShow Answer(Account& account, const C2S_QuickMoneyShow& request);
S2C_PickRedPackage Answer(Account& account, const C2S_PickRedPackage& request);

}
