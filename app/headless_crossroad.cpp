/*
 * Plays stages of the crossroad game without a window and prints how many were won and lost.
 * PlayCrossRoadHeadless prepares the save and the mode before the first scene is created, since
 * the scene starts from them. PlayStages then lets a SteadyHand act before each frame, while
 * StageBook counts results from the message bus. With --check, a broken rule or a logged exception
 * ends the run.
 */
#include "app/headless.h"
#include "app/headless_run.h"
#include "app/options.h"
#include "framework/message_manager.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/crossroad/crossroad_invariants.h"
#include "game/crossroad/steady_hand.h"
#include "game/start/crossroad_start.h"
#include "game/start/first_scene.h"
#include "game/zoo/player_data.h"
#include "platform/clock.h"
#include "platform/draw/painter.h"
#include "platform/json.h"
#include "platform/random.h"
#include "tables/zoo/global.h"
#include "ui/bath/pages.h"
#include "ui/crossroad/pages.h"
#include "ui/zoo/pages.h"

using Game::MessageCenter::GameMessageDefine;

namespace {

class StageBook : public Tessel::MessageReceiver {
public:
    int won = 0;
    int lost = 0;

    StageBook() {
        auto* bus = Tessel::MessageManager::GetInstance();
        bus->Regist<&StageBook::OnWon>(GameMessageDefine::CrossRoadAnimalTeamArrived, this);
        bus->Regist<&StageBook::OnLost>(GameMessageDefine::CrossRoadGameFailure, this);
    }

private:
    using Message = Tessel::MessageCenter::Message;
    void OnWon(Message&) { ++won; }
    void OnLost(Message&) { ++lost; }
};

// Plays frame by frame to the end; answers the real seconds that it took.
double PlayStages(const Options& options) {
    using Watch = std::chrono::steady_clock;
    CrossRoadGame::SteadyHand hand;
    CrossRoadGame::CrossRoadInvariants invariants;
    Troubles uneven(options.seed);
    Game::GlobalData::PlayerLittleGame& save = Hub().playerData->playerLittleGame;
    const auto start = Watch::now();
    const double end = Clock::GameSeconds() + options.headless;
    while (Clock::GameSeconds() < end) {
        const int ms = options.rough ? uneven.From(1, 40) : options.frame;
        // Lifts the strength to 1 before the hand plays; a higher one stays as it is.
        save.strength = std::max(save.strength, 1);  // there is no time to rest
        // The dice flip the mood: true != false makes a calm hand hasty, true != true calms it
        // again, and a false draw keeps it. Calm lasts 3000 frames on average, haste 20.
        if (options.rough) hand.isHasty = uneven.Happen(hand.isHasty ? 20 : 3000) != hand.isHasty;
        hand.Play();
        Scenes::Frame(FrameOf(ms));
        if (!options.check) continue;
        invariants.Check(ms);
        // Names the seed, so that the same options can bring the failure back.
        if (!invariants.broken.empty()) Fail("seed {0}, {1}", options.seed, invariants.broken);
    }
    return std::chrono::duration<double>(Watch::now() - start).count();
}

}

int PlayCrossRoadHeadless(const Options& options) {
    Log::PrintFrom(Log::Kind::Exception);
    Clock::Step(Morning);
    Random::Seed(std::uint64_t(options.seed));
    RegisterPages();
    RegisterZooPages();
    RegisterCrossRoadPages();
    Game::GlobalData::PlayerLittleGame& save = Hub().playerData->playerLittleGame;
    save.isFirst = false;
    // --crossroad 5 stores 4, and the mode then goes on with the next stage. Without a number the
    // save keeps its own stage.
    if (options.stage) save.stageID = options.stage - 1;
    GameMode::Choose(std::make_unique<CrossRoadMode>(0));
    StageBook dayBook;
    CreateFirstScene({.isExcuteGuide = false});
    // Comes after the scene is created, so exceptions logged until then do not end the run.
    if (options.check) StopAtErrors();
    const double took = PlayStages(options);
    if (!options.shot.empty()) Painter::SavePng(options.shot);

    Say("won", dayBook.won);
    Say("lost", dayBook.lost);
    Say("speed", std::int64_t(options.headless / took));
    Say("state", std::hash<std::string>()(ToJson(*Hub().playerData)));
    return 0;
}
