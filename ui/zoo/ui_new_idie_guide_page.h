#pragma once

#include "ui/zoo/zoo_page.h"

class UINewIdieGuidePage {
public:
    // Leads the guide on to a step. It never goes back.
    static void GamePoint_GuidaStep(Game::NewBieGuide step);
};
