#include "game/start/crossroad_start.h"

#include "ui/framework/prompt_text.h"

void PlayCrossRoad() { PromptText::CreatePromptText("crossroad_closed"); }
