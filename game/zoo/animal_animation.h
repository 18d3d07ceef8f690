#pragma once

#include <string>

namespace Game::GlobalData {

// The names of the clips that every animal has.
class AnimalAnimation {
public:
    AnimalAnimation();
    const std::string& GetRandomName() const;  // of a clip for a pause

    std::string walkName;
    std::string poseName;
    std::string idleName;
};

}
