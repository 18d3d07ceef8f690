#include "ui/framework/prompt_text.h"

#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "platform/log.h"

void PromptText::CreatePromptText(const std::string& key) {
    const std::string& text =
        Game::GlobalData::GlobalDataManager::GetInstance()->i18n->GetL10N(key);
    Log::Info(text.empty() ? key : text);
}
