/*
 * Plays the zoo without a window while a ZooKeeper module runs in it, then prints visitor counts,
 * balances and a hash of the save. PlayZooHeadless prepares save and mode, creates the first scene
 * and lets OpenZoo wait until the modules are loaded. Only then does PlayZoo add its own modules
 * and step the frames. VisitorBook listens from before the scene exists, so its counts include
 * visitors who come while the zoo opens.
 */
#include "app/headless.h"
#include "app/headless_run.h"
#include "app/options.h"
#include "game/core/game_modules.h"
#include "game/core/global_data_manager.h"
#include "game/start/first_scene.h"
#include "game/start/zoo_start.h"
#include "game/zoo/full_zoo.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_income.h"
#include "game/zoo/zoo_invariants.h"
#include "game/zoo/zoo_keeper.h"
#include "platform/clock.h"
#include "platform/draw/painter.h"
#include "platform/json.h"
#include "platform/random.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"
#include "ui/zoo/pages.h"

#include <map>

using namespace Game;
using Game::MessageCenter::GameMessageDefine;

namespace {

// Counts what visitors do.
class VisitorBook : public Tessel::MessageReceiver {
public:
    int arrived = 0;
    int left = 0;
    std::map<int, int> visits;  // by little zoo

    VisitorBook() {
        using ID = GameMessageDefine;
        auto* bus = Tessel::MessageManager::GetInstance();
        // Arrivals come under two ids and departures under two others. Each pair shares a method,
        // so the totals cover both ways.
        bus->Regist<&VisitorBook::OnArrived>(ID::SpawnVisitorFromCar, this);
        bus->Regist<&VisitorBook::OnArrived>(ID::SpawnVisitorFromGroundParking, this);
        bus->Regist<&VisitorBook::OnVisited>(ID::VisitorVisitCDFinshedReply, this);
        bus->Regist<&VisitorBook::OnLeft>(ID::SpawnVisitorCarLeaveZoo, this);
        bus->Regist<&VisitorBook::OnLeft>(ID::BroadcastLetGroundParingCarLeave, this);
    }

private:
    using Message = Tessel::MessageCenter::Message;
    void OnArrived(Message&) { ++arrived; }
    void OnVisited(MessageCenter::VisitorVisitCDFinshedReply& visit) {
        // A little zoo gets its entry with its first visit, so those without visits are not
        // printed.
        ++visits[visit.littleZooID];
    }
    void OnLeft(Message&) { ++left; }
};

// Waits until the zoo runs.
bool OpenZoo(float frame) {
    // At most 1000 frames, 16 seconds of game time at the default 16 ms. If that is not enough,
    // PlayZooHeadless returns 1.
    for (int frames = 0; frames < 1000 && !Hub().isLoadedModule; ++frames) Scenes::Frame(frame);
    return Hub().isLoadedModule;
}

// Hands the module to the manager and runs it at once, as the other modules are already loaded by
// then. The caller may keep the pointer to read from the module later.
template <class Module>
std::shared_ptr<Module> Add(int orderID) {
    auto module = std::make_shared<Module>(orderID);
    GameModuleManager::GetInstance()->AddMoudle(module);
    module->Run();
    return module;
}

// Plays frame by frame to the end; answers the real seconds that it took.
double PlayZoo(const Options& options) {
    using Watch = std::chrono::steady_clock;
    // Passed on as orderID: the check takes the low end and the keeper the high end.
    constexpr int first = -1, last = 1000;  // among the modules
    Add<ZooKeeper>(last);
    // Null without --check, which the loop below asks for before it looks at broken.
    const auto invariants = options.check ? Add<ZooInvariants>(first) : nullptr;
    Troubles uneven(options.seed);
    const auto start = Watch::now();
    const double end = Clock::GameSeconds() + options.headless;
    const float frame = FrameOf(options.frame);
    while (Clock::GameSeconds() < end) {
        Scenes::Frame(options.rough ? FrameOf(uneven.From(1, 100)) : frame);
        // The module does its checking by itself; the loop only reads what it found and names the
        // seed, so that the run can be repeated.
        if (invariants && !invariants->broken.empty())
            Fail("seed {0}, {1}", options.seed, invariants->broken);
    }
    return std::chrono::duration<double>(Watch::now() - start).count();
}

// Taps a little zoo and waits until its page stands still.
void TapLittleZoo(int littleZooID, float frame) {
    MessageCenter::PenguinSceneClicked::Send(ClickedType::LittleZoo, littleZooID);
    // The page gets 3 seconds of game time, about 188 frames of 16 ms.
    for (const double end = Clock::GameSeconds() + 3; Clock::GameSeconds() < end;)
        Scenes::Frame(frame);
}

}

int PlayZooHeadless(const Options& options) {
    Log::PrintFrom(Log::Kind::Exception);
    Clock::Step(Morning);
    Random::Seed(std::uint64_t(options.seed));
    if (!options.shot.empty()) {
        RegisterPages();
        RegisterZooPages();
    }
    // Built before the scene is created, so that the zoo opens with everything in place.
    if (options.builtAll) GlobalData::BuildFullZoo(Hub().playerData->playerZoo);
    GameMode::Choose(std::make_unique<ZooMode>());
    VisitorBook dayBook;
    CreateFirstScene({.isExcuteGuide = options.tutorial});
    if (options.check) StopAtErrors();
    if (!OpenZoo(FrameOf(options.frame))) {
        std::cerr << "The zoo did not open.\n";
        return 1;
    }
    const double took = PlayZoo(options);
    // Must come before the tap, or it would close the page that the tap has opened.
    PageMgr::CloseElsePage("UINewIdleUIMainPage");  // what purchases have opened
    if (options.tapped) TapLittleZoo(options.tapped, FrameOf(options.frame));
    if (!options.shot.empty()) Painter::SavePng(options.shot);

    GlobalData::PlayerZoo& zoo = Hub().playerData->playerZoo;
    int visits = 0;
    for (auto [littleZooID, count] : dayBook.visits) visits += count;
    Say("arrived", dayBook.arrived);
    Say("visits", visits);
    Say("left", dayBook.left);
    for (auto [littleZooID, count] : dayBook.visits)
        Say("visits " + std::to_string(littleZooID), count);
    Say("coins", zoo.playerCoin.Balance().coinStr);
    Say("hearts", zoo.playerHeart.Balance().coinStr);
    Say("income per minute", Hub().zooIncomeData->perMinsLittleZooIncome.GetRefreshCoin().coinStr);
    // Game seconds for each real second: 600 seconds played in 2 give 300.
    Say("speed", std::int64_t(options.headless / took));
    Say("state", std::hash<std::string>()(ToJson(*Hub().playerData)));
    return 0;
}
