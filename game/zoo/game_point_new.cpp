/*
 * Turns game events into analytics records. Send takes the event's row from the table, formats the
 * caller's values into its attribute texts, has PlayerMonitorEnumUtility collect the filled
 * attributes as properties and passes them to ThirdPartTA. The property list is a single shared
 * one, refilled for each event.
 */
#include "game/zoo/game_point_new.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "net/sdk_glue.h"
#include "tables/common/TAEvent.h"

namespace Game {

using Config::TaEventNameEnumConfig;

const Analytics::Properties& PlayerMonitorEnumUtility::GetAddDictionary(
    const Config::TAEventCell& row) {
    // Without this, the properties of the previous event would be sent along with the new ones.
    // The returned reference therefore holds an event's data only until the next call.
    InitGameEventDic();
    auto add = [&](const std::string& key, const std::string& value) {
        // An attribute with an empty value is left out, so a row that fills two of its five
        // attributes gives two properties.
        if (!value.empty()) gameEventDic.emplace_back(key, value);
    };
    add(row.attribute1_key, row.attribute1_value);
    add(row.attribute2_key, row.attribute2_value);
    add(row.attribute3_key, row.attribute3_value);
    add(row.attribute4_key, row.attribute4_value);
    add(row.attribute5_key, row.attribute5_value);
    return gameEventDic;
}

// Fills the values of the event's row in turn.
template <class... Values>
static void Send(TaEventNameEnumConfig event, const Values&... values) {
    // This must be a copy, because the texts are overwritten below and the table has to keep its
    // placeholders for the next event.
    Config::TAEventCell row = Config::TAEventConfig::getInstace().Row(int(event));
    // There is room for three values, and a fourth would run past the array. With the values 7 and
    // 3, a first text of "{0}" becomes "7" and a second one "3", while the third stays as the
    // table has it.
    std::string* texts[] = {&row.attribute1_value, &row.attribute2_value, &row.attribute3_value};
    std::string** text = texts;
    ((** text = Format(**text, values), ++text), ...);
    ThirdPartTA::Track(EventName(event),
                       PlayerMonitorEnumUtility::GetInstance()->GetAddDictionary(row), "");
}

static void SendAppsFlyerEvent(const std::string&) { Event_SDK::AppsFlyerEvent::GetInstance(); }

void GamePoint_New::GamePoint_GuidaStep(NewBieGuide step) {
    Send(TaEventNameEnumConfig::newguide_end, int(step));
    // The inner call turns step 3 into "Step_3", which the outer one then puts into the event's
    // name.
    SendAppsFlyerEvent(Format(AppsFlyerEnum::newguide_end_step, Format("Step_{0}", int(step))));
}

void GamePoint_New::GamePoint_newanimal_buy(int animelID, int level) {
    Send(TaEventNameEnumConfig::newanimal_buy, animelID, level);
    SendAppsFlyerEvent(Format(AppsFlyerEnum::newanimal_buy_id_number, animelID, level));
}

void GamePoint_New::GamePoint_newbuild_levelup(int build_id, int build_stage_level,
                                               int build_level) {
    // The order of the arguments decides where they go: the id into the first attribute, the stage
    // level into the second and the level into the third.
    Send(TaEventNameEnumConfig::newbuild_levelup, build_id, build_stage_level, build_level);
    SendAppsFlyerEvent(Format(AppsFlyerEnum::newbuild_levelup_id_type_lv, build_id,
                              build_stage_level, build_level));
}

void GamePoint_New::GamePoint_gold_draw(int draw_id, int draw_number) {
    Send(TaEventNameEnumConfig::gold_draw, draw_id, draw_number);
    SendAppsFlyerEvent(Format(AppsFlyerEnum::gold_draw_id_number, draw_id, draw_number));
}

void GamePoint_New::GamePoint_study_levelup(int study_level) {
    Send(TaEventNameEnumConfig::study_levelup, study_level);
    SendAppsFlyerEvent(Format(AppsFlyerEnum::study_levelup_lv, study_level));
}

void GamePoint_New::GamePoint_skill_levelup(int skill_id, int skill_level) {
    Send(TaEventNameEnumConfig::skill_levelup, skill_id, skill_level);
    SendAppsFlyerEvent(Format(AppsFlyerEnum::skill_levelup_id_lv, skill_id, skill_level));
}

void GamePoint_New::GamePoint_task_reward(int task_id) {
    Send(TaEventNameEnumConfig::task_reward, task_id);
    SendAppsFlyerEvent(Format(AppsFlyerEnum::task_reward_id, task_id));
}

static const PlayerNumberOfVideosWatched& Watched() {
    // Read from the save at each call, so an event carries the count as it stands at that moment.
    // The player data must be loaded by then.
    return GlobalData::GlobalDataManager::GetInstance()
        ->playerData->playerZoo.playerNumberOfVideosWatched;
}

void GamePoint_New::GamePoint_AD_Start(AdTagFM tag) {
    constexpr auto event = TaEventNameEnumConfig::video_finish;
    if (tag == AdTagFM::Add_Offline_Advert)
        Send(event, "video_type_offlinereward_star", "离线翻倍广告",
             Watched().playerFreeItemAdsVideoCount);
    if (tag == AdTagFM::Add_Viptiming_Advert)
        Send(event, "video_type_viptiming_star", "贵宾定时广告",
             Watched().playerFreeItemAdsVideoCount);
    if (tag == AdTagFM::Add_Heart_Advert)
        Send(event, "video_type_Love_star", "爱心礼品箱广告", Watched().playerHeartAdsVideoCount);
}

void GamePoint_New::GamePoint_AD_Finish(AdTagFM tag) {
    constexpr auto event = TaEventNameEnumConfig::video_finish;
    // The tests exclude each other, so a call sends at most one event, and a tag that matches none
    // of them sends nothing.
    if (tag == AdTagFM::Add_Offline_Advert)
        Send(event, "video_type_offlinereward_finish", "离线翻倍广告",
             Watched().playerLockOfflineAdsVideoCount);
    if (tag == AdTagFM::Add_Viptiming_Advert)
        Send(event, "video_type_viptiming_finish", "贵宾定时广告",
             Watched().playerFreeItemAdsVideoCount);
    if (tag == AdTagFM::Add_Heart_Advert)
        Send(event, "video_type_Love_finish", "爱心礼品箱广告",
             Watched().playerLockOfflineAdsVideoCount);
}

}
