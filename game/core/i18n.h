#pragma once

#include "platform/app.h"

#include <string>

namespace Game::GlobalData {

// Texts in the player's language, which is chosen once.
class I18N {
public:
    I18N() { Init(); }
    void Init();
    // The text of a key; "" when there is none. Its placeholders are the caller's to fill.
    const std::string& GetL10N(const std::string& key) const;

    // While the zoo or the crossroad game runs, the texts of its own sheet come first.
    bool isZooRunning = false;

private:
    SystemLanguage currLanguage;
};

}
