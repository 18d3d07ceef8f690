#pragma once

#include <unordered_map>
#include <vector>

namespace Config {
struct resourceCell;
}

namespace Game::GlobalData {

struct ResourceKeyCell {
    int key;
    const Config::resourceCell* cell;
};

// Resources by their type: entities draw their figure from such a list.
class LogicTableResource {
public:
    LogicTableResource() { Init(); }
    void Init();
    const std::vector<ResourceKeyCell>* GetResListByResType(int resType) const;  // or none

private:
    std::unordered_map<int, std::vector<ResourceKeyCell>> resTypeMap;
};

}
