/*
 * Brings a loaded save into the ranges of the tables before it is played. FitToTables first goes
 * through the scenes, where FitStage drops services and counters that cannot stay and FitService
 * limits the levels of the rest; buffs and counters of the player follow only if the current scene
 * is still there. In each part, entries without a row are removed first, because the limits after
 * that dereference the row unchecked. The changes go straight into the save, and the Fitting
 * object gathers the notes that are logged at the end.
 */
#include "game/core/fit_to_tables.h"

#include "game/core/bath_logic_tables.h"
#include "game/core/bath_player_data.h"
#include "game/core/fitting.h"
#include "platform/clock.h"
#include "platform/log.h"
#include "tables/bath/bath_buff.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_decorate.h"
#include "tables/bath/bath_guide.h"
#include "tables/bath/bath_house.h"
#include "tables/bath/bath_level.h"
#include "tables/bath/bath_passengers.h"
#include "tables/bath/bath_scene.h"
#include "tables/bath/bath_superupgrade.h"
#include "tables/bath/bath_task.h"

#include <algorithm>
#include <limits>

namespace Game::GlobalData {

namespace {

void FitService(Fitting& fit, BathServiceData& service) {
    // The row must exist: FitStage calls this only for services that passed its filter.
    const auto& row = *Row<Config::bath_buildupConfig>(service.buildingID);
    fit.Limit(service.inComeLv, 1, row.pricelvmax, "income level");
    fit.Limit(service.cdLv, 1, row.efficiencylvmax, "speed level");
    fit.Limit(service.numServiceLv, 1, row.seatnumber, "number of seats");
    // A list that is too short gets empty slots and one that is too long loses its last ones, so
    // that GetDecoration finds every slot.
    service.decorationList.resize(GameConst::maxDecorationPerService);
    // Decoration rows are numbered by building and slot: building 3, slot 2 is row 302.
    int key = service.buildingID * 100;
    for (BathServiceDecoration& slot : service.decorationList) {
        const auto* decoration = Row<Config::bath_decorateConfig>(key++);
        // A slot without a row can only have level 0, that is, not bought.
        fit.Limit(slot.lv, 0, decoration ? decoration->pricelvmax : 0, "decoration level");
        fit.LimitCount(slot.fragment, "number of fragments");
    }
}

// A centre needs a service, a counter and coins that can be counted.
bool FitStage(Fitting& fit, BathStageData& stage) {
    // Unreadable coins cost the whole scene, as the caller drops it on false.
    if (!IsAmount(stage.coin.coinStr)) return false;
    std::vector<int> known;
    fit.Keep(stage.serviceList, "services", [&](const auto& service) {
        const auto* row = Row<Config::bath_buildupConfig>(service->buildingID);
        // Of two services with the same number the first is kept, the one that GetService would
        // find.
        const bool isNew = !std::ranges::count(known, service->buildingID);
        known.push_back(service->buildingID);
        // Buildings of lower-numbered scenes are allowed here as well, those of higher ones are
        // not.
        return row && row->scene <= stage.sceneID && isNew;
    });
    for (const auto& service : stage.serviceList) FitService(fit, *service);

    // Counters are bought in their order, so each number is its place.
    int number = 0;
    const int counters = LogicTableBathCasher().GetNumCheckOut(stage.sceneID);
    // Only the count matters, not the saved number: with 4 counters in the tables, the fifth entry
    // and those after it go. This relies on Keep asking once for each entry, in order.
    fit.Keep(stage.checkOutList, "counters", [&](const auto&) { return number++ < counters; });
    number = 0;
    for (const auto& counter : stage.checkOutList) {
        // The place replaces the saved number, so 0, 2, 3 become 0, 1, 2. The number then picks
        // the row for the level limit.
        counter->buildingID = number++;
        fit.Limit(counter->cdLv, 1, Row<Config::bath_casherConfig>(counter->buildingID)->lvmax,
                  "counter's level");
    }
    fit.Limit(stage.bathHouse->cdLv, 1, Row<Config::bath_passengersConfig>(0)->lvmax, "gate level");
    // The number of rows in the table is the highest locker level.
    fit.Limit(stage.bathHouse->numServiceLv, 1, Config::bath_houseConfig::getInstace().RowNum,
              "locker level");
    // Checked last, since the filters above may have emptied either list.
    return !stage.serviceList.empty() && !stage.checkOutList.empty();
}

void FitBuffs(Fitting& fit, BathPlayerData& save) {
    // The lower bound is above zero, so neither a speed factor nor a strength can end up as 0.
    constexpr float strongest = 100, fastest = 0.001f;
    constexpr double longest = 1e7;  // seconds
    auto isKnown = [](int id) { return Row<Config::bath_buffConfig>(id) != nullptr; };
    auto fitRatios = [&](auto& buffs) {
        fit.Limit(buffs.buffRatioCoinInComeMul, 1.0f, strongest, "income factor");
        fit.Limit(buffs.buffRatioCoinInComeAdd, 0.0f, strongest, "income share");
        fit.Limit(buffs.buffRatioPassengerMul, 1.0f, strongest, "passenger factor");
        fit.Limit(buffs.buffRatioCDSpeedAdd, fastest, 1.0f, "speed factor");
    };
    fitRatios(save.buffData_S);
    fit.Keep(save.buffData_S.buffList, "buffs",
             [&](const Buff_S& buff) { return isKnown(buff.buffID); });
    for (Buff_S& buff : save.buffData_S.buffList) {
        // The type is taken from the table, whatever the save says, so it always agrees with the
        // buff's ID.
        buff.buffType = BuffType(Row<Config::bath_buffConfig>(buff.buffID)->bufftype);
        fit.Limit(buff.buffVal, fastest, strongest, "strength of a buff");
        fit.Limit(buff.cd.cd, 0.0, longest, "time of a buff");
        fit.Limit(buff.cd.org, 0.0, longest, "time of a buff");
    }
    fitRatios(save.buffData);
    // The running buffs and those held for the time away get the same treatment. They are shared
    // pointers, unlike the server's plain records above.
    for (auto* list : {&save.buffData.buffList, &save.buffData.offlineBuffList}) {
        fit.Keep(*list, "buffs", [&](const auto& buff) { return isKnown(buff->buffID); });
        for (const auto& buff : *list) fit.Limit(buff->CD.cd, 0.0, longest, "time of a buff");
    }
    fit.Keep(save.permanentBuff.buffList, "permanent upgrades", [](const PermanentBuffData& buff) {
        return Row<Config::bath_superupgradeConfig>(buff.ID) != nullptr;
    });
    for (PermanentBuffData& buff : save.permanentBuff.buffList)
        fit.Limit(buff.LV, 0, Row<Config::bath_superupgradeConfig>(buff.ID)->levelmax,
                  "permanent upgrade's level");
}

void FitCounts(Fitting& fit, BathPlayerData& save) {
    fit.Limit(save.guideStage, 1, int(Config::GuideStage_Enum::Finish), "tutorial stage");
    // The ID after the last task says that all are done.
    fit.Limit(save.taskData.taskId, 1, Config::bath_taskConfig::getInstace().RowNum + 1, "task");
    fit.LimitCount(save.taskData.currTaskFinishNum, "task's progress");
    fit.LimitCount(save.diamond.diamondInt, "number of diamonds");
    for (SplitDiamond* share : {&save.friendSplitDiamond, &save.adSplitDiamond})
        for (int* count :
             {&share->diamondTomorrow, &share->diamondToday, &share->diamondAccumulate})
            fit.LimitCount(*count, "share of diamonds");
    for (int* count : {&save.chestNum, &save.numADQuickMoney, &save.numADTotal})
        fit.LimitCount(*count, "count");
    for (ServerMessage::RedPackage& package : save.redPackList)
        fit.LimitCount(package.diamond, "red packet's diamonds");
    fit.Limit(save.bathLevel.lv, 1, Config::bath_levelConfig::getInstace().RowNum, "level");
    // Here bad coins only cost the progress towards the next level, not the save.
    if (!IsAmount(save.bathLevel.accumulateCoin)) save.bathLevel.accumulateCoin = "0";
    // Half of the range, so that two such times can be added without an overflow.
    constexpr std::int64_t latest = std::numeric_limits<std::int64_t>::max() / 2;
    for (std::int64_t* time : {&save.lastRefreshTime, &save.buffData.lastLogoutTime})
        fit.Limit(*time, std::int64_t(0), latest, "time");
}

}

// set_str answers 0 only if it could read the text as a decimal whole number, so "12a" and "1.5"
// are refused.
bool IsAmount(const std::string& text) { return BigInt().set_str(text, 10) == 0; }

bool FitToTables(BathPlayerData& save) {
    Fitting fit;
    fit.Keep(save.bathStageDataList, "scenes", [&](const auto& stage) {
        const auto* row = Row<Config::bath_sceneConfig>(stage->sceneID);
        // The order counts: FitStage runs only for scenes that have a row and are active, and it
        // mends the stage while deciding whether to keep it.
        return row && row->active && FitStage(fit, *stage);
    });
    // Other scenes may have survived, but without the current one the answer is false. Buffs and
    // counts are then left unmended and nothing is logged, though the scene list is already
    // changed.
    if (!save.GetBathStageData(save.sceneID)) return false;
    FitBuffs(fit, save);
    FitCounts(fit, save);
    if (!fit.notes.empty()) Log::Error(Format("the save is mended: {0}", fit.notes));
    return true;
}

}
