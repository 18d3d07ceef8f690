#pragma once

#include <vector>

namespace Game::GlobalData {

// Not in use: no page shows them.
//
// The kinds of animals that the player owns: a row for each species, a column for each variant.
class LogicAnimalAtlasData {
public:
    LogicAnimalAtlasData();

    void GetAnimalAtlasData();  // marks what the save of the zoo owns
    void SetAnimalAtlasData(int a, int b);
    int GetAnimalAtlasData(int a, int b) const;  // 1: owned; -1: there is no such kind

    int animalAtlasNambe = 0;  // kinds owned

private:
    bool IsInside(int a, int b) const;

    std::vector<std::vector<int>> animalAtlasData;
};

}
