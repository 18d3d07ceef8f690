#include "platform/clock.h"
#include "tests/server/player.h"

using Server::LocalServer;

namespace {

C2S_CheckOut Batch(int batchID, std::vector<int> services) {
    C2S_CheckOut request;
    request.batchID = batchID;
    request.serviceBuilding = std::move(services);
    return request;
}

}

TEST(LocalServer, givesANewPlayerTheFirstBathCentre) {
    LocalServer server;
    Player player(server, "100000");
    S2C_Login login = player.Login();
    ASSERT_TRUE(IsUsable(login.playerData));
    EXPECT_EQ(login.uid, "100000");
    EXPECT_TRUE(login.wc.result);
    EXPECT_TRUE(login.playerData->firstRunGame);
    EXPECT_EQ(login.playerData->guideStage, 1);
    EXPECT_EQ(login.playerData->GetCoin().GetStr(), "20000");
    EXPECT_EQ(login.playerData->GetBathStageData().serviceList.at(0)->buildingID, 1003);
    EXPECT_EQ(login.playerData->bathLevel.accumulateCoin, "0");
    EXPECT_FALSE(player.Login().playerData->firstRunGame);
}

TEST(LocalServer, paysEachBatchOfCheckOutsOnce) {
    LocalServer server;
    Player player(server, "1");
    player.Login();
    S2C_CheckOut reply = player.Ask<S2C_CheckOut>(Batch(1, {1003, 1003, 1003, 1014}));
    EXPECT_EQ(reply.batchID, 1);
    EXPECT_EQ(reply.coin.coinStr, "20600") << "200 a bather; the centre has no service 1014";
    EXPECT_EQ(reply.bathLevel.accumulateCoin, "600");
    EXPECT_EQ(player.Ask<S2C_CheckOut>(Batch(1, {1003})).coin.coinStr, "20600");
    EXPECT_EQ(player.Ask<S2C_CheckOut>(Batch(-1, {1003})).coin.coinStr, "20600");
    player.Login();
    EXPECT_EQ(player.Ask<S2C_CheckOut>(Batch(1, {1003})).coin.coinStr, "20800")
        << "the game counts anew after a start";
}
