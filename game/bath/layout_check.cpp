/*
 * Goes through all scenes of the scene table and asks for the paths and places that a visit there
 * can need. The names of paths come from BatherHelper, apart from a few fixed ones, so a change in
 * how it forms names changes what the sheets must contain.
 */
#include "game/bath/layout_check.h"

#include "game/bath/bather_helper.h"
#include "game/bath/paths/scene_path_manager.h"
#include "game/bath/positions/scene_buildin_pos_manager.h"
#include "game/core/bath_logic_tables.h"
#include "game/core/row_id.h"
#include "platform/text.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_scene.h"

namespace Game {

namespace {

void NeedPath(int scene, const std::string& name) {
    // A scene without any paths fails like a missing row, with the name first asked for.
    const auto* paths = Path::StraightLine::ScenePathManager::GetInstance()->paths.Find(scene);
    if (!paths || !paths->Contains(name))
        Fail("tables/bath/scene_path.csv has no row {0} for scene {1}", name, scene);
}

void NeedWaysToSeats(int scene, int building, int seats) {
    for (int seat = 0; seat < seats; ++seat) {
        NeedPath(scene, BatherHelper::FindServiceInPath(building, seat));
        NeedPath(scene, BatherHelper::FindServiceOutPath(building, seat));
    }
}

void CheckScene(int scene) {
    for (const char* name : {"1000_1001", "1000_1001_sp", "1000_1005", "1001_1002", "1005_1080"})
        NeedPath(scene, name);
    NeedWaysToSeats(scene, CheckOutCounter,
                    GlobalData::LogicTableBathCasher().GetNumCheckOut(scene));
    std::vector<int> places = {ChangeClothRight, BathPool, CheckOutCounter};
    std::vector<int> stops = {BathPool, ChangeClothLeft};  // bathers go from each to each
    for (const auto& [key, service] : Config::bath_buildupConfig::getInstace().AllData) {
        if (service.scene > scene) continue;
        const int building = RowID(key);
        // The highest number of seats is checked, so the paths also suffice for services that are
        // not fully upgraded.
        NeedWaysToSeats(scene, building, service.seatnumber);
        places.push_back(building);
        stops.push_back(building);
    }
    bool isReverse;
    // Both directions of a pair are asked for, as FindPath may answer them differently: 2 fixed
    // stops and 3 services make 5 * 4 = 20 lookups. Its isReverse is not needed here.
    for (int from : stops)
        for (int to : stops)
            if (from != to) NeedPath(scene, BatherHelper::FindPath(from, to, isReverse));
    for (int building : places)
        if (!SceneBuildinPosManager::GetInstance()->GetLittleZooBuildinPos(scene, building))
            Fail("tables/bath/scene_place.csv has no row {0} for scene {1}", building, scene);
}

}

void CheckLayout() {
    for (const auto& [key, scene] : Config::bath_sceneConfig::getInstace().AllData)
        CheckScene(RowID(key));
}

}
