#pragma once

#include "platform/scene.h"

#include <array>
#include <string>
#include <vector>

namespace Game {

// A row of digits built into the scene, each with ten scene objects of which one is shown.
class DigitalScreen {
public:
    struct OneBit {
        explicit OneBit(Ref<SceneObject> root);
        void Show(int idx);

        int lastIdx = 0;
        std::array<Ref<SceneObject>, 10> goList;
    };

    int bit = 0;
    std::vector<OneBit> bitList;  // the ones first

    // Takes the roots of the digits by their scene paths, and shows 0.
    void Init(const std::vector<std::string>& bitRootPath);
    // A number that does not fit leaves the screen as it is.
    void Show(int num);
    // Writes the last digits of a number to the log.
    static void ShowTest(int num, int bit);
};

}
