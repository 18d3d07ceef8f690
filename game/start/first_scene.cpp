/*
 * Builds the objects that exist before any scene of the game: a root with the LoadingMgr, and
 * below it one object for each manager. The caller gets the LoadingMgr back.
 */
#include "game/start/first_scene.h"

#include "framework/sound_manager.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/game_manager.h"
#include "game/start/ui_loading.h"
#include "net/pallwick_manager.h"
#include "net/sdk_glue.h"
#include "net/topon_manager.h"
#include "net/we_chat_manager.h"
#include "platform/text_store.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/prompt_text.h"

template <class Manager>
static void Add(const char* name, Ref<SceneObject> root) {
    SceneObject::Create(name, root)->AddComponent<Manager>();
}

Ref<LoadingMgr> CreateFirstScene(const LoadingSettings& settings) {
    // Set before the managers are created, so that a failed write is told to the player from the
    // start.
    TextStore::onNotWritten = [] { PromptText::TellNotSaved("not_saved_disk"); };
    PageMgr::Register<UILoading>("UILoading");
    Ref<SceneObject> root = SceneObject::Create("LoadingMgr");
    // The settings go to the LoadingMgr alone; the managers below are added without arguments.
    Ref<LoadingMgr> loading = root->AddComponent<LoadingMgr>(settings);
    Add<GameManager>("GameManager", root);
    Add<Tessel::MiniGame::SoundManager>("SoundManager", root);
    Add<WeChatManager>("WeChatManager", root);
    Add<Game::ZRTHelperManager>("ZRTHelperManager", root);
    Add<Pallwick::PallwickManager>("PallwickManager", root);
    Add<ToponManager>("ToponManager", root);
    Add<Game::ReyunProxyManager>("ReyunProxyManager", root);
    return loading;
}
