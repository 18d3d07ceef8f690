/*
 * Shows the name, multiplier and coin icon of the scene whose ID is in m_data. Confirming records
 * the scene as browsed, updates the map and closes.
 */
#include "ui/zoo/ui_scene_unlock_page.h"

#include "game/zoo/world_map.h"
#include "game/zoo/zoo_pages.h"
#include "tables/zoo/money.h"
#include "tables/zoo/scene.h"
#include "ui/framework/page_mgr.h"

static const std::string gift = "ReceiveBg/SortCanvas/";

void UISceneUnlockPage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    RegistBtnAndClick(gift + "CloseButton", [this] { OnConfirmButtonClick(); });
}

void UISceneUnlockPage::Refresh() {
    const auto& scene = Config::sceneConfig::getInstace().Row(std::any_cast<int>(m_data));
    const auto& money = Config::moneyConfig::getInstace().Row(scene.moneyid);
    Write(gift + "NumText", Format("X{0}", scene.doublenum));
    Write(gift + "NameText", GetL10NString(scene.scenename, scene.sceneorder));
    Draw(gift + "GoldIcon", SpriteOf(money.bigmoneyicon));
}

void UISceneUnlockPage::OnConfirmButtonClick() {
    Game::WorldMapModel::GetInstance()->BrowseScene(std::any_cast<int>(m_data));
    // Must follow BrowseScene, or the map would draw the scene's earlier state. The map page has
    // to exist.
    PageMgr::GetPage<Game::ZooMapPage>()->UpdatePieceStatesDisplay();
    OnClickClose();
}

// Does not bring the main buttons back as the base method does, because the map is still open
// below.
void UISceneUnlockPage::OnClickClose() { PageMgr::ClosePage(this); }
