/*
 * Answers the requests that read the player's state, change settings or move diamonds about. The
 * answers work straight on the account and build their replies from it, while the caller does the
 * saving. Diamonds come in from the shares of friends and videos and go out by cashing out, which
 * leaves an entry in cashOuts. That list in turn feeds the record, and its first entry makes the
 * server tell the player's friends.
 */
#include "platform/clock.h"
#include "server/operations.h"
#include "server/rules.h"
#include "tables/bath/bath_guide.h"

#include <algorithm>

namespace Server {

using Game::GlobalData::SplitDiamond;

// Pays nothing itself: it shows how the account stands after Run has paid the batch.
S2C_CheckOut Answer(Account& account, const C2S_CheckOut&) {
    S2C_CheckOut reply;
    reply.redPackages = Rules::RedPackages(account);
    reply.coin = account.player->GetCoin();
    reply.diamond = account.player->diamond.GetInt();
    reply.bathLevel = account.player->bathLevel;
    return reply;
}

// The news of a new level goes out once: the game asks again whenever it reads it.
S2C_GetPlayerData Answer(Account& account, const C2S_GetPlayerData&) {
    S2C_GetPlayerData reply;
    // Copied before the flag is cleared, so this reply still carries the news and the next one
    // does not.
    reply.playerData = std::make_shared<BathPlayerData>(*account.player);
    account.player->bathLevel.triggerUpgrade = false;
    return reply;
}

S2C_GuideCompletion Answer(Account& account, const C2S_GuideCompletion& request) {
    if (request.stage > Config::GuideStage_Enum::Finish)
        Refuse(Refused::BadRequest, "the tutorial has no stage {0}", request.stage);
    int& stage = account.player->guideStage;
    // The tutorial never goes back: at stage 5 a late request for stage 3 leaves it at 5, and the
    // reply says 5.
    stage = std::max(stage, request.stage);
    return {stage};
}

S2C_SwitchMusic Answer(Account& account, const C2S_SwitchMusic& request) {
    account.player->bGM = request.bGM;
    account.player->sound = request.sound;
    return {request.bGM, request.sound};
}

S2C_SpcecialOper Answer(Account& account, const C2S_SpcecialOper& request) {
    constexpr int openedOverview = 1;
    // The only operation with an effect here; other IDs are just sent back.
    if (request.operID == openedOverview) account.isOverviewSeen = true;
    return {request.operID, request.extra};
}

S2C_BathLevelProcessShow Answer(Account& account, const C2S_BathLevelProcessShow&) {
    S2C_BathLevelProcessShow reply;
    reply.bathLevel = account.player->bathLevel;
    return reply;
}

S2C_SendAliyunSession Answer(Account&, const C2S_SendAliyunSession&) {
    return {"", "200", "no_tag"};
}

// Friends count as active once they have cashed out.
S2C_RMBFriendShow Answer(Account& account, const C2S_RMBFriendShow&) {
    S2C_RMBFriendShow reply;
    reply.friendSplitDiamond = account.player->friendSplitDiamond;
    for (const Friend& other : account.friends) {
        const RMBFriendBase shown{"", other.name};
        // An inactive friend is listed with 0, whatever today holds.
        if (other.hasCashedOut)
            reply.friendActive.push_back({shown, other.today});
        else
            reply.friendInactive.push_back({shown, 0});
    }
    return reply;
}

S2C_TransTodayDiamond Answer(Account& account, const C2S_TransTodayDiamond& request) {
    constexpr int fromFriends = 1, fromVideos = 2;
    // Tested first, because the choice below would take any other number for the videos.
    if (request.transType != fromFriends && request.transType != fromVideos)
        Refuse(Refused::BadRequest, "there is no share of type {0}", request.transType);
    BathPlayerData& player = *account.player;
    SplitDiamond& share =
        request.transType == fromFriends ? player.friendSplitDiamond : player.adSplitDiamond;
    if (!share.IsShowToday()) Refuse(Refused::NotThere, "today's diamonds are collected");
    account.AddDiamonds(share.diamondToday);
    share.diamondAccumulate += share.diamondToday;
    // The amount in diamondToday stays as it is; this mark records that it was collected.
    share.transTodayDiamond = true;
    return {request.transType, player.diamond, player.friendSplitDiamond, player.adSplitDiamond};
}

S2C_CashOutShow Answer(Account& account, const C2S_CashOutShow&) {
    return {Rules::CashOutOffers(account)};
}

S2C_CashOut Answer(Account& account, const C2S_CashOut& request) {
    S2C_CashOut reply;
    reply.id = request.id;
    // The price is taken from the server's own offers, and the request only names one by its ID.
    reply.cellList = Rules::CashOutOffers(account);
    auto offer = std::ranges::find(reply.cellList, request.id, &CashOutCell::id);
    if (offer == reply.cellList.end())
        Refuse(Refused::NotThere, "there is no offer {0}", request.id);
    if (offer->leftTime == 0) {
        reply.error = "kx_cash_out_task_error_6";
        reply.errVal = "24:00";
    } else if (account.player->diamond.GetInt() < offer->diamond) {
        reply.error = "kx_cash_out_task_error_4";
    } else {
        reply.success = true;
        reply.consumeDiamond = offer->diamond;
        account.AddDiamonds(-offer->diamond);
        account.cashOuts.push_back({request.id, Clock::LocalTicks(), offer->diamond});
        // The offers are worked out again now that the cash-out is on the list. This replaces the
        // cells that offer points into, so offer must not be used afterwards.
        reply.cellList = Rules::CashOutOffers(account);
    }
    reply.leftDiamond = account.player->diamond.GetInt();
    return reply;
}

S2C_CashOutRecord Answer(Account& account, const C2S_CashOutRecord&) {
    // 3000 diamonds are shown as 0.3. Each entry is reported with the same state, paid.
    constexpr float diamondsPerMoney = 10000;
    constexpr int paid = 1;
    S2C_CashOutRecord reply;
    for (const CashOutDone& done : account.cashOuts)
        reply.record.push_back(
            {Clock::Text(done.time), float(done.diamond) / diamondsPerMoney, paid});
    return reply;
}

}
