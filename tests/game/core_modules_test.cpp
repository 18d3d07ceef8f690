/*
 * Runs sets of game modules through their life and sends messages through the message manager,
 * comparing both as text. The modules append what they do to one shared story, which is cleared
 * before each step. For messages, a Listener turns what was delivered into a line with the ID, the
 * type and the fields, so a field that is lost or swapped on the way shows up.
 */
#include "game/core/game_messages.h"
#include "game/core/game_modules.h"
#include "game/zoo/zoo_messages.h"
#include "tests/game/listener.h"

#include <gtest/gtest.h>

using namespace Game::MessageCenter;
using Game::BathBuilding;
using Game::TypeQueue;

namespace {

std::string story;  // what the modules did

class Module : public Game::GameModule {
public:
    explicit Module(int orderID) : GameModule(orderID, Game::ModuleType::Scene) {}
    void Init() override { story += "i" + std::to_string(orderID) + " "; }
    void Release() override { story += "r" + std::to_string(orderID) + " "; }
    // Writes nothing unless the module could run, so a set that is paused, stopped or not yet run
    // shows as silence.
    void Tick(int ms) override {
        if (CouldRun()) story += std::to_string(orderID) + ":" + std::to_string(ms) + " ";
    }
};

TEST(CoreModules, TickInTheOrderOfTheirIDs) {
    GameModules modules;
    // The cases share one set, and each starts in the state that the one before left, so their
    // order matters. The actions are lambdas so that they run in the loop, after the story is
    // cleared.
    struct {
        const char* what;
        std::function<void()> action;
        const char* expected;
    } cases[] = {
        {"each is initialised when it comes",
         [&] {
             // Added out of order on purpose: initialising follows the order of adding, ticking
             // and releasing follow the IDs.
             for (int id : {2, 0, 1}) modules.AddMoudle(std::make_shared<Module>(id));
         },
         "i2 i0 i1 "},
        {"a set that was not run ticks nothing", [&] { modules.Tick(16); }, ""},
        {"a run runs them all",
         [&] {
             modules.Run();
             modules.Tick(16);
         },
         "0:16 1:16 2:16 "},
        {"a pause holds them",
         [&] {
             modules.Pause();
             modules.Tick(1);
             // Pause() is a switch, so the second call lets the modules go on. Of the two ticks
             // only the one of 2 ms is heard.
             modules.Pause();
             modules.Tick(2);
         },
         "0:2 1:2 2:2 "},
        {"stopped ones come back",
         [&] {
             modules.Stop();
             modules.Tick(3);
             modules.Run();
             modules.Tick(4);
         },
         "0:4 1:4 2:4 "},
        {"the end",
         [&] {
             modules.Release();
             // Released modules have left the set, so running and ticking it again does nothing.
             modules.Run();
             modules.Tick(5);
         },
         "r0 r1 r2 "},
    };
    for (const auto& c : cases) {
        story.clear();
        c.action();
        EXPECT_EQ(story, c.expected) << c.what;
    }
}

// A module that ends its own scene while it is ticked.
class LastModule : public Module {
public:
    using Module::Module;
    GameModules* modules = nullptr;
    void Tick(int) override {
        // This ends the set while the set is still going through its modules. The next line reads
        // a member, so the set must keep the module alive until its Tick() returns.
        modules->Release();
        story += "still here " + std::to_string(orderID);
    }
};

TEST(CoreModules, AModuleMayEndItsOwnScene) {
    GameModules modules;
    auto last = std::make_shared<LastModule>(1);
    last->modules = &modules;
    std::weak_ptr<LastModule> seen = last;
    // Moved, not copied: a pointer kept here would hold the module alive by itself and prove
    // nothing about the set. Only the weak one stays behind.
    modules.AddMoudle(std::move(last));
    modules.AddMoudle(std::make_shared<Module>(2));
    modules.Run();
    story.clear();
    modules.Tick(16);
    // Module 2 is released but no longer ticked, although its turn was still to come.
    EXPECT_EQ(story, "r1 r2 still here 1");
    // With this tick over, the set must have let go of the released modules.
    modules.Tick(16);
    EXPECT_TRUE(seen.expired());
}

// Sends one message and answers what arrived.
template <class Send>
std::string Arrived(int id, const Send& send) {
    // The listener has to exist before the message is sent. Delivery happens in Tick(), so the
    // text is read after that.
    Listener listener({id});
    send();
    Tessel::MessageManager::GetInstance()->Tick();
    return listener.seen;
}

TEST(CoreMessages, CarryWhatWasSent) {
    std::vector<int> list = {1003, 1004};
    UIPage* page = nullptr;
    // The messages are sent while this array is being filled, from top to bottom, and each is
    // delivered before the next is sent. Enumerators arrive as numbers, lists as their length, and
    // a null page as none.
    struct {
        std::string arrived;
        const char* expected;
    } cases[] = {
        {Arrived(10164,
                 [] {
                     BathService::Send(GameMessageDefine::BatherApplyBathHouseHold, 7, -1,
                                       TypeQueue::Hide, -1);
                 }),
         "10164 BathService entityID=7 buildingID=-1 typeQueue=3 idx=-1"},
        {Arrived(10172,
                 [&] {
                     BathEntityAndIntList::Send(GameMessageDefine::BatherApplyServiceHold, 7, list);
                     list.clear();  // the message has a copy
                 }),
         "10172 BathEntityAndIntList entityID=7 intList=2"},
        {Arrived(10157,
                 [] {
                     BathSceneClicked::Send(Game::BathClickedType::CheckOut,
                                            BathBuilding::CheckOutCounter);
                 }),
         "10157 BathSceneClicked clickedType=1 building=1080"},
        {Arrived(10092, [&] { UIMessage_AddToTick::Send(page); }),
         "10092 UIMessage_AddToTick page=none"},
        {Arrived(10045, [] { BroadcastNum::Send(GameMessageDefine::AddBuff, 2, 0.5f, 0); }),
         "10045 BroadcastNum currNum=2 fCurrNum=0.5 bigCurrNum=0"},
        {Arrived(10097, [] { GameSendMissionSpecificMessage::Send(1, 2, 3, 4); }),
         "10097 GameSendMissionSpecificMessage taskType=1 taskparam1=2 taskparam2=3 nowVal=4"},
        {Arrived(10105,
                 [] {
                     // This message is filled in before it is sent: PreSend() gives the pending
                     // one, and Send() takes no arguments and sends that.
                     BroadcastLeaveSceneCoin::PreSend().AddSceneCoin(3, 50);
                     BroadcastLeaveSceneCoin::Send();
                 }),
         "10105 BroadcastLeaveSceneCoin sceneCoinDict=1"},
        {Arrived(10089,
                 [] {
                     VisitorGetRandomLittleZooReply::Send(1, true, 2, 1001, false,
                                                          std::vector<int>{1002});
                 }),
         "10089 VisitorGetRandomLittleZooReply entityID=1 result=True groupID=2 littleZooID=1001 "
         "isCrossGroup=False crossLittleZooIDs=0"},
        {Arrived(7,
                 [] {
                     CrossRoadGameAnimalMoveMessage::Send(7, 3, Vector3{1, 0, -2.5f}, true);
                 }),
         "7 CrossRoadGameAnimalMoveMessage location=3 vector=1,0,-2.5 isFinally=True"},
    };
    for (const auto& c : cases) EXPECT_EQ(c.arrived, std::string(c.expected) + "\n");
    // One object is enough, because a delivered message goes back to its pool.
    EXPECT_EQ(BathService::pool().GetCount(), 1) << "back in its pool";
    EXPECT_EQ(&BroadcastLeaveSceneCoin::PreSend(), &BroadcastLeaveSceneCoin::PreSend());
    // The pending message stays the same until it is sent. After sending, the coins added above
    // must be gone, or they would be paid out again with the next one.
    EXPECT_TRUE(BroadcastLeaveSceneCoin::PreSend().sceneCoinDict.empty());
}

}
