/*
 * Checks what the bath house shows: digits on a screen, looks of decorations, coins, perks and the
 * bubbles over bathers. The screen is built from plain scene objects, while the other tests work
 * on the models that Hub offers once a BareCentre exists. They change saved data, call a model or
 * send a message, and play frames where the answer takes time.
 */
#include "game/bath/bare_centre.h"
#include "game/bath/digital_screen.h"
#include "game/bath/model_display.h"
#include "game/bath/model_express.h"
#include "game/bath/model_service.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/model_permanent_buff.h"
#include "tests/game/listener.h"

#include <gtest/gtest.h>

using namespace Game;
using namespace Game::GlobalData;
using ID = Game::MessageCenter::GameMessageDefine;

TEST(BathDisplay, TheScreenKeepsItsDigitsWhenANumberDoesNotFit) {
    Ref<SceneObject> board = SceneObject::Create("board");
    // Digit 0 creates the parent of its place, and the other nine digits find it there.
    for (const char* bit : {"ones", "tens", "hundreds"})
        for (int digit = 0; digit < 10; ++digit)
            SceneObject::Create(std::to_string(digit), board->Child(bit)
                                                           ? board->Child(bit)
                                                           : SceneObject::Create(bit, board));
    DigitalScreen screen;
    screen.Init({"board/ones", "board/tens", "board/hundreds"});
    // The cases run on one screen, so the two numbers that do not fit into three digits must leave
    // the 045 of the first case.
    struct {
        int number;
        const char* shown;
    } cases[] = {{45, "045"}, {-1, "045"}, {1000, "045"}, {999, "999"}, {7, "007"}};
    for (const auto& c : cases) {
        screen.Show(c.number);
        std::string shown;
        // Joins the names of the active digits from left to right; a place with two active digits
        // or none would change the length.
        for (const char* bit : {"hundreds", "tens", "ones"})
            for (SceneObject* digit : board->Child(bit)->Children())
                if (digit->Active()) shown += digit->Name();
        EXPECT_EQ(shown, c.shown) << c.number;
    }
}

TEST(BathDisplay, ADecorationChangesItsLookAtSomeLevels) {
    BareCentre centre(1);
    auto& shower = *Hub().modelServiceS->GetModel(ShowerRoom);
    // This is a reference into the saved data, so the lv set below is what the shower model sees.
    auto& decoration = Hub().bathPlayerData->GetBathStageData().GetDecoration(ShowerRoom, 0);
    // Levels 1 and 2 share a look; the change is reported at 1 and not at 2, where the path comes
    // back empty.
    struct {
        int lv;
        const char* look;  // end of the path
        bool changes;
    } cases[] = {{0, "_lv01", true},  {1, "_lv01", true},   {2, "_lv01", false},
                 {10, "_lv02", true}, {45, "_lv05", false}, {99, "_lv05", true}};
    for (const auto& c : cases) {
        decoration.lv = c.lv;
        EXPECT_TRUE(shower.GetDecorationScenePath(0).ends_with(c.look)) << c.lv;
        EXPECT_EQ(shower.GetChangeDecorationScene(0).empty(), !c.changes) << c.lv;
    }
}

TEST(BathDisplay, ShownCoinsMoveAtOnce) {
    BareCentre centre(0);
    Hub().modelDisplay->SyncFromPlayerData(true);
    BigInt before = Hub().modelDisplay->GetCoin().GetBigInt();
    Hub().modelDisplay->WarpAddCoin(-500, true);
    EXPECT_EQ(Hub().modelDisplay->GetCoin().GetBigInt(), before - 500);
    EXPECT_EQ(Hub().bathPlayerData->GetCoin().GetBigInt(), before) << "the server has not answered";
    // With false the shown amount is not overwritten, so coins already taken off the display do
    // not jump back.
    Hub().modelDisplay->SyncFromPlayerData(false);
    EXPECT_EQ(Hub().modelDisplay->GetCoin().GetBigInt(), before - 500);
}

TEST(BathDisplay, PerksAreNeutralUntilTheyAreBought) {
    BareCentre centre(0);
    for (int factor : {0, 1, 2, 6})
        EXPECT_EQ(Hub().modelPermanentBuff->GetBuffVal(TypePermanentBuff(factor)), 1);
    for (int extra : {3, 4, 5, 9})
        EXPECT_EQ(Hub().modelPermanentBuff->GetBuffVal(TypePermanentBuff(extra)), 0);
    EXPECT_EQ(Hub().modelPermanentBuff->GetBuffVal(TypePermanentBuff::ServiceUpgradeInComeFee,
                                                   ShowerRoom),
              1);
    EXPECT_EQ(Hub().modelPermanentBuff->GetBuffVal(TypePermanentBuff::SerivceCD, BathPool), -1)
        << "there is no such perk";

    Listener bus({ID::UpgradePermanentBuffReply, ID::ModifyBathHouseByPermanentBuff});
    int price;
    auto& save = *Hub().bathPlayerData;
    // Fills price through its last parameter; the loop then tries one diamond too few and after
    // that the exact price.
    ModelPermanentBuff::GetBuffValFromTab(save.permanentBuff.GetBuffID(9, -1), 1, price);
    for (int diamonds : {price - 1, price}) {
        // Stands at the top of the loop, so the second round confirms that the first one bought
        // nothing.
        EXPECT_EQ(bus.seen, "") << "too few diamonds buy nothing";
        save.SetDiamond(diamonds);
        MessageCenter::BroadcastValueOfPlayerData::Send(ID::UpgradePermanentBuff, 9, -1, BigInt(),
                                                        BigInt());
        centre.Frame(16);
    }
    EXPECT_EQ(save.GetDiamond().GetInt(), 0);
    EXPECT_GT(Hub().modelPermanentBuff->GetBuffVal(TypePermanentBuff::AddBathHouseMaxService), 0);
    EXPECT_NE(bus.seen, "");
}

// Bubbles of one queue come one after the other. One whose bather is gone stays where it was, and
// those of bathers who are elsewhere by then do not come.
TEST(BathDisplay, BubblesOfAQueueTakeTurns) {
    BareCentre centre(0);
    Ref<SceneObject> bather = SceneObject::Create("bather");
    Ref<SceneObject> walker = SceneObject::Create("walker");
    Ref<SceneObject> last = SceneObject::Create("last");
    for (auto [queue, who] :
         {std::pair(100, bather), {100, bather}, {100, walker}, {100, last}, {101, bather}})
        Hub().modelExpress->AddRequest({queue, ResType::BatherExp_Sad, who});
    // The walker moves after its request was made, so its bubble is due to be skipped.
    walker->SetPosition({4, 0, 0});
    auto& groups = Hub().modelExpress->GetExpRequestDict();
    auto play = [&](int ms) {
        for (; ms > 0; ms -= 16) centre.Frame(16);
    };
    play(16);
    EXPECT_TRUE(groups.At(100)->isPlaying && groups.At(101)->isPlaying);
    EXPECT_FALSE(groups.At(100)->queue.Empty()) << "the others wait";
    SceneObject::Destroy(bather);
    // 1300 ms are enough for one bubble. The second request of the destroyed bather and that of
    // the walker are passed over, so the bubble of last is playing and the queue is empty.
    play(1300);
    EXPECT_TRUE(groups.At(100)->isPlaying && groups.At(100)->queue.Empty()) << "the last one";
    EXPECT_FALSE(groups.At(101)->isPlaying);
    play(1300);
    EXPECT_FALSE(groups.At(100)->isPlaying);
}
