#include "ui/zoo/ui_new_idie_guide_page.h"

#include "game/core/global_data_manager.h"
#include "game/zoo/game_point_new.h"

void UINewIdieGuidePage::GamePoint_GuidaStep(Game::NewBieGuide step) {
    if (Hub().newBieGuide_step >= step) return;
    Hub().newBieGuide_step = step;
    Game::GamePoint_New::GetInstance()->GamePoint_GuidaStep(step);
}
