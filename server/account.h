#pragma once

#include "game/core/bath_player_data.h"
#include "platform/text.h"

#include <cstdint>
#include <limits>
#include <memory>
#include <string>
#include <vector>

// The game server that comes with the game, for players without another one.
namespace Server {

using Game::GlobalData::BathPlayerData;
using Game::GlobalData::BathServiceData;

// Why a request is refused: the codes of the answer. The check-outs that came with it are paid all
// the same; nothing else has changed.
enum class Refused : int {
    UnknownAccount = 1001,
    BadSignature = 1002,
    BadRequest = 1003,
    TooPoor = 1004,
    AtLimit = 1005,
    NotThere = 1006,  // a building, packet or offer that the player does not have
};

struct Refusal {
    Refused code;
    std::string text;
};

template <class... T>
[[noreturn]] void Refuse(Refused code, std::string_view text, const T&... values) {
    throw Refusal{code, Format(text, values...)};
}

// The random numbers of one account: the same requests always get the same answers.
struct Dice {
    using result_type = std::uint64_t;
    std::int64_t state = 0;
    FIELDS(state)

    static constexpr result_type min() { return 0; }
    static constexpr result_type max() { return std::numeric_limits<result_type>::max(); }
    result_type operator()();

    int Roll(int from, int to);                   // both ends included
    int Draw(const std::vector<float>& weights);  // the place drawn
};

// Money that was cashed out. It is play money: nobody gets any.
struct CashOutDone {
    int id = 0;
    std::int64_t time = 0;  // local ticks
    int diamond = 0;
    FIELDS(id, time, diamond)
};

// Quick money on offer. Its kind and size stay until its video is watched; what they are worth
// follows the centre.
struct QuickOffer {
    int kind = 0;
    int size = 0;       // minutes of income, or diamonds; 0 while there is no offer
    std::string shown;  // kind | amount, as the player saw it last
    FIELDS(kind, size, shown)
};

// Another player: one of the two came with the other's invitation.
struct Friend {
    std::string uid;
    std::string name;
    bool hasCashedOut = false;
    int today = 0;  // diamonds that their videos brought
    int total = 0;
    FIELDS(uid, name, hasCashedOut, today, total)
};

// What the server keeps of a player: the save that the game gets, and what the game need not know.
struct Account {
    std::shared_ptr<BathPlayerData> player = std::make_shared<BathPlayerData>();
    Dice dice;

    std::string gsSession;
    std::vector<int> paidBatches;  // of this session

    // Times are UTC ticks, 0 for never.
    std::int64_t seen = 0;        // last request of a player who is logged in
    std::int64_t away = 0;        // length of the absences that are not paid yet
    std::int64_t buffsSeen = 0;   // when the times of the buffs were right
    std::int64_t vended = 0;      // last reward of the vending machine
    std::int64_t bonusTaken = 0;  // for videos that promote the centre
    std::int64_t day = 0;         // the local day that the daily counts belong to

    int video = 0;        // advert type that was announced
    int bonusVideos = 0;  // promotions since the last bonus
    std::string offline;  // coins of the last time away, for a video to pay again
    QuickOffer quickOffer;
    std::vector<std::string> wheelPrizes;  // as shown
    std::vector<int> drawnDecorations;     // not claimed yet
    int freeChests = 0;                    // 1 or 10: a video paid for the next draw of so many
    bool isOverviewSeen = false;
    std::int64_t redPackages = 0;  // handed out so far
    int redDiamonds = 0;           // in packets handed out today
    std::vector<CashOutDone> cashOuts;
    std::string inviteCode;  // ends the player's invitation; their user ID must stay a secret
    std::vector<Friend> friends;

    FIELDS(player, dice, gsSession, paidBatches, seen, away, buffsSeen, vended, bonusTaken, day,
           video, bonusVideos, offline, quickOffer, wheelPrizes, drawnDecorations, freeChests,
           isOverviewSeen, redPackages, redDiamonds, cashOuts, inviteCode, friends)

    int forFriends = 0;  // diamonds that the last request brings each friend tomorrow

    // A fresh player at a stage of the tutorial.
    void Create(int guideStage);
    // Brings up to date what goes on by itself: the day, the buffs, the progress of the task.
    void Refresh();

    // Pays what bathers paid for, once for each batch: a service for every bather who used it.
    void PayCheckOuts(int batchID, const std::vector<int>& services);

    BigInt Coins() const { return player->GetCoin().GetBigInt(); }
    void Earn(const BigInt& coins);  // also counts for the level of the centre
    void Pay(const BigInt& coins);   // refuses when there are too few
    // Adds what was drawn from chests to the decorations.
    void ClaimDecorations();
    void AddDiamonds(int count) { player->SetDiamond(player->diamond.GetInt() + count); }

    // The service, which must be built.
    BathServiceData& Service(int building) const;
    BigInt Income(const BathServiceData& service) const;  // coins from one bather
    BigInt IncomePerMinute() const;
    // What a permanent upgrade adds at its level; 0 while it is not bought.
    float Upgrade(Game::TypePermanentBuff type, int building = -1) const;

    // The game sells permanent upgrades by itself and reports what the player has. Levels that are
    // new here are paid here as well, as far as the diamonds go.
    void TakeOver(const std::vector<Game::GlobalData::PermanentBuffData>& upgrades);

    // News of a friend, whose video brings diamonds tomorrow: so many a day, and so many in all.
    void HearOf(const std::string& uid, bool hasCashedOut, int diamonds);

    // Starts a timed buff, or makes a running one stronger or longer.
    void AddBuff(int buffID);

private:
    void RefreshDay();
    void RefreshBuffs();
    void RefreshTask();
    void RefreshLevel();
    // Buys the next level of a permanent upgrade; false when there is none or it is too dear.
    bool Buy(Game::GlobalData::PermanentBuffData& upgrade);
};

}
