#include "ui/framework/ui_page.h"

#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "platform/assets.h"
#include "platform/log.h"
#include "ui/framework/ui_root.h"

void UIPage::Show() {
    if (!gameObject && !uiPath.empty()) {
        Ref<SceneObject> seed = Assets::LoadTemplate(uiPath);
        if (!seed) {
            Log::Error("[UI] Cant sync load your ui prefab.uiPath = " + uiPath);
            return;
        }
        gameObject = SceneObject::Instantiate(seed, UIRoot::Instance().Layer(type));
        Awake(gameObject);
    }
    Active();
    Refresh();
}

void UIPage::Awake(Ref<SceneObject>) {
    if (tickedMode == UITickedMode::Update) Game::MessageCenter::UIMessage_AddToTick::Send(this);
}

void UIPage::Active() {
    if (gameObject) {
        gameObject->SetAsLastSibling();
        gameObject->SetActive(true);
    }
    isActived = true;
}

void UIPage::Hide() {
    if (gameObject) gameObject->SetActive(false);
    isActived = false;
    m_data.reset();
    if (!isSavePlayerData) return;
    auto* hub = Game::GlobalData::GlobalDataManager::GetInstance();
    Game::GlobalData::BathPlayerData::Save(*hub->bathPlayerData);
}
