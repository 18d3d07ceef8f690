#pragma once

#include "server/account.h"

// What the server gives away beyond the prices and incomes that the game works out as well: simple
// rules whose numbers come from the tables.
namespace Server::Rules {

// The player comes back: the time since the last request was an absence.
void CountAbsence(Account& account);
// The game goes on. A long silence before that was an absence, too: its computer slept.
void CountSilence(Account& account);

// The income of the time away.
struct Away {
    int seconds = 0;  // away
    int counted = 0;  // of them, those that earn
    int most = 0;     // that can earn
    BigInt coins;
};
Away TimeAway(const Account& account);

BigInt VendingReward(const Account& account);  // 0 while the machine is not ready

// A new offer of quick money, and what the current one is worth now: kind | amount.
QuickOffer DrawQuickMoney(Account& account);
std::string QuickMoney(const Account& account);

// What the slots of the wheel pay, and the slot at which it stops; 0 when all are won today.
std::vector<std::string> WheelPrizes(const Account& account);
int TurnWheel(Account& account);

// Diamonds that a video of so much revenue, in thousandths, pays now and tomorrow, and each friend
// tomorrow.
struct VideoShare {
    int now = 0;
    int tomorrow = 0;
    int forFriends = 0;
};
VideoShare ShareOfVideo(int videosToday, int revenue);

// The red packets that come with a report of check-outs.
std::vector<Game::ServerMessage::RedPackage> RedPackages(Account& account);

// Decorations from a chest of the scene, by their keys; none when all are at their last level.
std::vector<int> DrawDecorations(Account& account, int count);

std::vector<Game::ServerMessage::CashOutCell> CashOutOffers(const Account& account);

}
