/*
 * Pays out what players claim: coins go into the account at once, while diamonds are gathered and
 * added at the end. A claim comes either as a plain request or through a video, which is first
 * announced, remembered in the account and then settled once when it finishes. Offers that were
 * already shown, such as quick money and the wheel's prizes, are kept in the account so that the
 * payment matches what the player saw. Checks end in Refuse, which must not return, because the
 * code after it relies on the condition having held.
 */
#include "net/advert_type.h"
#include "platform/clock.h"
#include "server/operations.h"
#include "server/rules.h"
#include "tables/bath/bath_global.h"
#include "tables/bath/bath_spin.h"
#include "tables/bath/bath_task.h"

#include <algorithm>
#include <charconv>
#include <utility>

namespace Server {

using Game::ADType_Enum;
using Game::BuffType;
using Game::GlobalData::BathTaskData;

namespace {

constexpr int Diamonds = 1;  // a kind of reward; 0 are coins

// Pays a reward. Diamonds are left to the caller, which may add more of them.
int Pay(Account& account, int kind, const BigInt& amount) {
    // For diamonds the account is not touched, so a caller that drops the returned number loses
    // the reward. The amount has to fit an int.
    if (kind == Diamonds) return int(amount.get_si());
    account.Earn(amount);
    return 0;
}

// What a player has of videos, and the level.
template <class Reply>
void TellVideos(const BathPlayerData& player, Reply& reply) {
    // Copies the present values, so it must run after every change that the reply should show.
    reply.bathLevel = player.bathLevel;
    reply.leftDiamond = player.diamond.GetInt();
    reply.leftDiamondTomorrow = player.adSplitDiamond.diamondTomorrow;
    reply.numADQuickMoney = player.numADQuickMoney;
    reply.numADTotal = player.numADTotal;
}

// Pays diamonds and what the video earned on top, and tells both.
template <class Reply>
void PayVideo(Account& account, int diamonds, int revenue, Reply& reply) {
    BathPlayerData& player = *account.player;
    // The video is counted before its share is looked up, so after 4 videos this one is paid as
    // the fifth. With a counted revenue of 5000 and a table factor of 20, the share is 5000 * 20 /
    // 1000 = 100 diamonds.
    const Rules::VideoShare share = Rules::ShareOfVideo(++player.numADTotal, revenue);
    account.AddDiamonds(diamonds + share.now);
    player.adSplitDiamond.diamondTomorrow += share.tomorrow;
    // Set, not added up: it holds the share of the latest video alone.
    account.forFriends = share.forFriends;
    reply.rewardDiamond = diamonds + share.now;
    reply.rewardDiamondTomorrow = share.tomorrow;
    TellVideos(player, reply);
}

// Ends the current task, which must be done, and begins the next. The ID after the last one has no
// task: all are done.
const Config::bath_taskCell& FinishTask(Account& account) {
    // A reference, so the assignment below changes the player's own data. The finished row is
    // therefore looked up first and returned, and the caller must pay from it, because afterwards
    // the account knows only the next task.
    BathTaskData& data = account.player->taskData;
    const auto* done = Config::bath_taskConfig::getInstace().getCell(data.taskId);
    if (!done) Refuse(Refused::AtLimit, "all tasks are done");
    if (data.currTaskFinishNum < done->need)
        Refuse(Refused::NotThere, "task {0} is not done", data.taskId);
    // Progress beyond the need is not carried over: task 7 with 5 of 3 done becomes task 8 with 0.
    data = {data.taskId + 1, 0};
    account.Refresh();
    return *done;
}

// A size of 0 means that no offer is open. An open one stays until a video takes it, so asking
// again does not draw anew; only its worth is worked out afresh, since an offer of coins follows
// the income.
const std::string& ShowQuickMoney(Account& account) {
    if (!account.quickOffer.size) account.quickOffer = Rules::DrawQuickMoney(account);
    return account.quickOffer.shown = Rules::QuickMoney(account);
}

// Turns the wheel and pays what it showed at the slot.
int TurnWheel(Account& account, int& diamonds) {
    // Slots count from 1, so slot 3 has its kind in row 3 and its prize at index 2. The callers
    // take off the turn and credit the diamonds.
    const int slot = Rules::TurnWheel(account);
    if (!slot) Refuse(Refused::AtLimit, "the wheel is empty for today");
    // Prizes from an earlier show are kept even if the income has changed since; they are worked
    // out here only if there are none yet.
    if (account.wheelPrizes.empty()) account.wheelPrizes = Rules::WheelPrizes(account);
    diamonds = Pay(account, Config::bath_spinConfig::getInstace().Row(slot).id,
                   BigInt(account.wheelPrizes.at(std::size_t(slot - 1)), 10));
    auto& today = account.player->adData;
    today.AddGetList(slot);
    return slot;
}

// The packet is copied before the erase, which invalidates the iterator. Once removed it cannot be
// found again, so no packet pays twice.
RedPackage TakeRedPackage(Account& account, std::int64_t id) {
    std::vector<RedPackage>& lying = account.player->redPackList;
    auto found = std::ranges::find(lying, id, &RedPackage::id);
    if (found == lying.end()) Refuse(Refused::NotThere, "there is no red packet {0}", id);
    RedPackage taken = *found;
    lying.erase(found);
    return taken;
}

// The buff that a video starts, or 0. Buffs are numbered by their type.
int BuffOf(ADType_Enum video) {
    // Used at the start of a video to tell the buff and at its end to grant it, so both replies
    // name the same one.
    switch (video) {
        case ADType_Enum::CDSpeedAdd: return int(BuffType::RatioFastTimeAdd);
        case ADType_Enum::DoubleInCome: return int(BuffType::RatioCoinInComeAdd);
        case ADType_Enum::PassengersAD: return int(BuffType::RatioPassengerMul);
        default: return 0;
    }
}

// A bonusTaken of 0 means that no bonus was taken yet, so there is no wait. Part seconds are
// dropped from the time passed: with a wait of 3600 seconds, 3599.5 seconds later 1 is still left.
int SecondsToBonus(const Account& account) {
    if (!account.bonusTaken) return 0;
    const std::int64_t passed = (Clock::UtcTicks() - account.bonusTaken) / Clock::TicksPerSecond;
    return int(std::max<std::int64_t>(
        0, Config::bath_globalConfig::getInstace().buff2x_diamondcd - passed));
}

constexpr int VideosForBonus = 6;

}

// Without a video it pays the time away; a video then pays the same once more. The balance that it
// tells is the one before, for the game adds the reward itself.
S2C_OfflineReward Answer(Account& account, const C2S_OfflineRewardEx& request) {
    S2C_OfflineReward reply;
    reply.adID = request.adID;
    if (request.adID == int(ADType_Enum::OfflineReward)) {
        if (account.offline.empty()) Refuse(Refused::NotThere, "the time away is paid");
        // The amount was stored when the time away was paid without a video. Emptying it here
        // makes a second video for the same absence fail the check above.
        reply.rewardCoin = std::exchange(account.offline, "");
        reply.leftCoin = account.Coins().get_str();
        account.Earn(BigInt(reply.rewardCoin, 10));
        PayVideo(account, 0, request.ecpm, reply);
        return reply;
    }
    constexpr int withoutVideo = -1;
    if (request.adID != withoutVideo)
        Refuse(Refused::BadRequest, "videos of type {0} pay no time away", request.adID);
    // Must come before the time is cleared, since it is worked out from account.away. An absence
    // of 120 seconds or less earns nothing and is cleared all the same.
    const Rules::Away away = Rules::TimeAway(account);
    account.away = 0;
    account.Earn(away.coins);
    // A new amount replaces one that no video has claimed; an absence that earned nothing leaves
    // the older one in place.
    if (away.coins > 0) account.offline = away.coins.get_str();
    reply.rewardCoin = away.coins.get_str();
    reply.leftCoin = account.Coins().get_str();
    reply.offlineSecond = away.seconds;
    reply.logicOfflineSecond = away.counted;
    reply.maxOfflineSecond = away.most;
    TellVideos(*account.player, reply);
    return reply;
}

S2C_VendingReward Answer(Account& account, const C2S_VendingReward&) {
    const BigInt reward = Rules::VendingReward(account);
    // The wait starts again only when something was paid, so tapping too early does not lengthen
    // it.
    if (reward > 0) account.vended = Clock::UtcTicks();
    account.Earn(reward);
    S2C_VendingReward reply;
    reply.rewardCoin = reward.get_str();
    reply.leftCoin = account.Coins().get_str();
    reply.bathLevel = account.player->bathLevel;
    return reply;
}

S2C_ADRewardStart Answer(Account& account, const C2S_ADRewardStart& request) {
    // Relies on the video types forming one unbroken run of numbers between these two.
    if (request.adID < int(ADType_Enum::QuickMoney) ||
        request.adID > int(ADType_Enum::PickRedPackage))
        Refuse(Refused::BadRequest, "there are no videos of type {0}", request.adID);
    // There is room for one announcement, so a new one replaces the one before.
    account.video = request.adID;
    return {request.adID, BuffOf(ADType_Enum(request.adID))};
}

// A video counts once, and only when it was announced.
S2C_ADRewardFinish Answer(Account& account, const C2S_ADRewardFinishEx& request) {
    // 0 stands for no announcement. Without the second test, a request with adID 0 would match it.
    if (request.adID != account.video || !account.video)
        Refuse(Refused::NotThere, "no video of type {0} was announced", request.adID);
    BathPlayerData& player = *account.player;
    // A lambda, so that the balance is read where it is called, after the coins were paid.
    auto leftCoins = [&] { return account.Coins().get_str(); };
    const ADType_Enum video = ADType_Enum(request.adID);
    S2C_ADRewardFinish reply;
    int diamonds = 0;
    switch (video) {
        case ADType_Enum::QuickMoney: {
            if (account.quickOffer.shown.empty()) ShowQuickMoney(account);
            // Taking the offer out lets the next request draw a new one. The text is kind |
            // amount, so "0|1500" pays 1500 coins, as shown, whatever the income is by now.
            const auto [kind, size, offer] = std::exchange(account.quickOffer, {});
            diamonds = Pay(account, kind, BigInt(offer.substr(offer.find('|') + 1), 10));
            ++player.numADQuickMoney;
            reply.strVal = Format("{0}|{1}", offer, leftCoins());
            break;
        }
        case ADType_Enum::DoubleTaskReward: {
            const auto& task = FinishTask(account);
            diamonds = Pay(account, task.rewardtype, 2 * task.reward);
            reply.strVal =
                Format("{0}|{1}|{2}|{3}|{4}", task.rewardtype, 2 * task.reward,
                       player.taskData.taskId, player.taskData.currTaskFinishNum, leftCoins());
            break;
        }
        case ADType_Enum::LuckyWheelAD: {
            const int slot = TurnWheel(account, diamonds);
            --player.adData.LuckyWheelADRemainNum;
            reply.strVal = Format("{0}|{1}", slot, leftCoins());
            break;
        }
        case ADType_Enum::PickRedPackage: {
            // Stays 0 if the text does not begin with a number, and the search then runs for
            // packet 0.
            std::int64_t id = 0;
            std::from_chars(request.extra.data(), request.extra.data() + request.extra.size(), id);
            diamonds = TakeRedPackage(account, id).diamond;
            break;
        }
        case ADType_Enum::DoubleInCome: ++account.bonusVideos; break;
        case ADType_Enum::Decorate: account.freeChests = request.extra == "10" ? 10 : 1; break;
        default: break;
    }
    // Cleared only after the reward was found: a refusal in the switch does not get here and
    // leaves the announcement standing.
    account.video = 0;
    reply.adID = request.adID;
    reply.buffID = BuffOf(video);
    if (reply.buffID) account.AddBuff(reply.buffID);
    reply.buffData_S = player.buffData_S;
    PayVideo(account, diamonds, request.ecpm, reply);
    // Has to wait for PayVideo, which adds the diamonds and fills in leftDiamond.
    if (video == ADType_Enum::PickRedPackage)
        reply.strVal = Format("{0}|{1}", request.extra, reply.leftDiamond);
    return reply;
}

S2C_CouldDoubleIncomeCoin Answer(Account& account, const C2S_CouldDoubleIncomeCoin&) {
    const int seconds = SecondsToBonus(account);
    // Further videos are counted but not told: after 8 videos and no wait left, the reply is true,
    // 0, 6.
    const int count = std::min(account.bonusVideos, VideosForBonus);
    return {seconds == 0 && count == VideosForBonus, seconds, count};
}

S2C_DoubleIncomeCoin Answer(Account& account, const C2S_DoubleIncomeCoin&) {
    if (SecondsToBonus(account) > 0 || account.bonusVideos < VideosForBonus)
        Refuse(Refused::NotThere, "the bonus is not earned yet");
    // Starts from nothing again, so videos beyond the sixth are not carried over to the next
    // bonus.
    account.bonusVideos = 0;
    account.bonusTaken = Clock::UtcTicks();
    const int diamonds = Config::bath_globalConfig::getInstace().buff2x_diamond;
    account.AddDiamonds(diamonds);
    return {diamonds, account.player->diamond.GetInt()};
}

S2C_TaskReward Answer(Account& account, const C2S_TaskReward& request) {
    const auto& task = FinishTask(account);
    // For a task that pays coins, Pay has already credited them and returns 0 diamonds.
    account.AddDiamonds(Pay(account, task.rewardtype, task.reward));
    S2C_TaskReward reply;
    reply.opType = request.opType;
    reply.uid = request.uid;
    reply.taskData = account.player->taskData;
    reply.reward = Format("{0}|{1}", task.rewardtype, task.reward);
    reply.leftCoin = account.Coins().get_str();
    reply.leftDiamond = account.player->diamond.GetInt();
    reply.bathLevel = account.player->bathLevel;
    return reply;
}

S2C_LuckWheelShow Answer(Account& account, const C2S_LuckWheelShow&) {
    // Worked out anew at each show and kept, so that later turns pay these amounts.
    account.wheelPrizes = Rules::WheelPrizes(account);
    return {account.player->adData.getList, account.wheelPrizes};
}

// Without a video the wheel turns only while the save has free turns.
S2C_LuckWheel Answer(Account& account, const C2S_LuckWheel&) {
    int& freeTurns = account.player->adData.LuckyWheelRemainNum;
    if (freeTurns <= 0) Refuse(Refused::NotThere, "there is no free turn");
    S2C_LuckWheel reply;
    int diamonds = 0;
    reply.rewardIdx = TurnWheel(account, diamonds);
    // Taken off only after the turn, so a refusal because the wheel is empty costs no free turn.
    --freeTurns;
    account.AddDiamonds(diamonds);
    reply.leftCoin = account.Coins().get_str();
    reply.leftDiamond = account.player->diamond.GetInt();
    reply.bathLevel = account.player->bathLevel;
    return reply;
}

S2C_QuickMoneyShow Answer(Account& account, const C2S_QuickMoneyShow&) {
    return {ShowQuickMoney(account)};
}

// A big packet takes a video.
S2C_PickRedPackage Answer(Account& account, const C2S_PickRedPackage& request) {
    std::vector<RedPackage>& lying = account.player->redPackList;
    // Only picking up a big packet is refused; leaving it is allowed without a video. An unknown
    // ID passes here and is refused by TakeRedPackage.
    if (request.pick && std::ranges::any_of(lying, [&](const RedPackage& package) {
            return package.id == request.id && package.big;
        }))
        Refuse(Refused::BadRequest, "red packet {0} takes a video", request.id);
    const RedPackage taken = TakeRedPackage(account, request.id);
    // The packet is removed either way, but one that is not picked up adds 0 diamonds. The last
    // field is filled in once the diamonds are credited.
    S2C_PickRedPackage reply{request.id, request.pick, request.pick ? taken.diamond : 0, 0};
    account.AddDiamonds(reply.addDiamond);
    reply.leftDiamond = account.player->diamond.GetInt();
    return reply;
}

}
