#pragma once

#include "framework/singleton.h"
#include "game/core/game_types.h"
#include "platform/analytics.h"

namespace Config {
struct TAEventCell;
}

namespace Game {

enum class AdTagFM : int;

// Makes the properties of an event from its row of the event table.
class PlayerMonitorEnumUtility : public Tessel::Common::Singleton<PlayerMonitorEnumUtility> {
public:
    Analytics::Properties gameEventDic;  // of the last event

    void Init() override { InitGameEventDic(); }
    void InitGameEventDic() { gameEventDic.clear(); }
    const Analytics::Properties& GetAddDictionary(const Config::TAEventCell& row);
};

// The zoo's analytics events. They end at services that this edition goes without.
class GamePoint_New : public Tessel::Common::Singleton<GamePoint_New> {
public:
    void Init() override {}

    void GamePoint_GuidaStep(NewBieGuide step);
    void GamePoint_newanimal_buy(int animelID, int level);
    void GamePoint_newbuild_levelup(int build_id, int build_stage_level, int build_level);
    void GamePoint_gold_draw(int draw_id, int draw_number);
    void GamePoint_study_levelup(int study_level);
    void GamePoint_skill_levelup(int skill_id, int skill_level);
    void GamePoint_task_reward(int task_id);
    // Only videos for the time away, the balloon and the heart box count.
    void GamePoint_AD_Start(AdTagFM tag);
    void GamePoint_AD_Finish(AdTagFM tag);
};

// Names of events from before there was a table of them.
struct TAEventsMonitorEnum {
    static constexpr const char* register_ = "register";
    static constexpr const char* gamestart = "gamestart";
    static constexpr const char* guide_start = "guide_start";
    static constexpr const char* guide_process = "guide_process";
    static constexpr const char* guide_finish = "guide_finish";
    static constexpr const char* parking_upgrade = "parking_upgrade";
    static constexpr const char* ticket_upgrade = "ticket_upgrade";
    static constexpr const char* build_upgrade = "build_upgrade";
    static constexpr const char* animal_upgrade = "animal_upgrade";
    static constexpr const char* mission_finish = "mission_finish";
    static constexpr const char* video_start = "video_start";
    static constexpr const char* video_finish = "video_finish";
    static constexpr const char* open_scene = "open_scene";
    static constexpr const char* start_star = "start_star";
    static constexpr const char* level_star = "level_star";
};

}
