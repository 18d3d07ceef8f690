/*
 * Shows a number on digits built into the scene by switching one object on for each, once Init has
 * found them.
 */
#include "game/bath/digital_screen.h"

#include "game/bath/scene_objects.h"
#include "platform/log.h"

#include <cmath>

namespace Game {

DigitalScreen::OneBit::OneBit(Ref<SceneObject> root) {
    for (int digit = 0; digit < 10; ++digit) {
        if (root) goList[std::size_t(digit)] = root->Child(std::to_string(digit));
        SwitchObject(goList[std::size_t(digit)], false);
    }
}

// The old digit goes off before the new one comes on. The other way round, showing the same digit
// twice would leave it dark.
void DigitalScreen::OneBit::Show(int idx) {
    SwitchObject(goList[std::size_t(lastIdx)], false);
    SwitchObject(goList[std::size_t(idx)], true);
    lastIdx = idx;
}

void DigitalScreen::Init(const std::vector<std::string>& bitRootPath) {
    bit = int(bitRootPath.size());
    bitList.clear();
    for (const std::string& path : bitRootPath) {
        bitList.emplace_back(SceneObject::Find(path));
        bitList.back().Show(0);
    }
}

void DigitalScreen::Show(int num) {
    // Three digits take 0 to 999.
    if (num < 0 || num >= int(std::pow(10.0f, float(bit)))) return;
    for (OneBit& digit : bitList) {
        // On three digits 42 is dealt out as 2, 4, 0, so leading zeros are shown.
        digit.Show(num % 10);
        num /= 10;
    }
}

void DigitalScreen::ShowTest(int num, int bit) {
    // Highest digit first: 1234 with 3 digits writes 2, 3, 4.
    for (int i = bit - 1; i >= 0; --i) Log::Error(std::to_string(num / int(std::pow(10, i)) % 10));
}

}
