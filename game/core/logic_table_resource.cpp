/*
 * Groups the rows of the resource table by type when the object is built, so that a later look-up
 * is one hash search. A type without rows gives null, not an empty list.
 */
#include "game/core/logic_table_resource.h"

#include "game/core/row_id.h"
#include "tables/common/resource.h"

namespace Game::GlobalData {

void LogicTableResource::Init() {
    // This only appends, and the constructor has already called it once: another call would list
    // each row twice.
    for (const auto& [key, row] : Config::resourceConfig::getInstace().AllData)
        resTypeMap[row.restype].push_back({RowID(key, "资源表数据异常 {0}"), &row});
}

const std::vector<ResourceKeyCell>* LogicTableResource::GetResListByResType(int resType) const {
    auto found = resTypeMap.find(resType);
    return found == resTypeMap.end() ? nullptr : &found->second;
}

}
