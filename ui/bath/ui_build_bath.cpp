/*
 * Lists the buildings of the build-up table and lets the player order the next one. Awake binds
 * one row of the prefab to each table entry, and Refresh sets the rows by what is built, what
 * comes next and what the coins allow. A tap sends the order as a message, and the reply draws the
 * rows again. The building last ordered is remembered, so that closing the page can send the
 * camera there.
 */
#include "ui/bath/ui_build_bath.h"

#include "framework/miner_big_int.h"
#include "game/bath/bath_scene_tags.h"
#include "game/bath/model_display.h"
#include "game/bath/model_service.h"
#include "game/core/bath_logic_tables.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/row_id.h"
#include "net/ta_manager.h"
#include "tables/bath/bath_buildinfo.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_scene.h"
#include "tables/common/TAEvent.h"
#include "ui/bath/building_page.h"
#include "ui/bath/guide_manager.h"
#include "ui/framework/easy_camera_move.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>

using Game::MessageCenter::SetDetailValueOfPlayerData;
using Tessel::MinerBigInt;
using ID = Game::MessageCenter::GameMessageDefine;

static const Config::bath_buildupCell& Cell(int building) {
    return Config::bath_buildupConfig::getInstace().Row(building);
}

UICreateService_Bath::UICreateService_Bath() : OrdinaryPage("UIPrefab/Bath/UIBuild_Bath") {
    isSavePlayerData = true;
    // Coins decide whether the next building can be ordered, so the rows are drawn again when they
    // change.
    RefreshOn({ID::BroadcastFinishModifyCoin});
    HandleWhileShown<&UICreateService_Bath::OnCreateServiceReply>(ID::CreateServiceReply);
}

void UICreateService_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    // The prefab needs a matching row for each table entry: building 3 is looked up as service_3
    // with Button_3 inside.
    for (const auto& [key, cell] : Config::bath_buildupConfig::getInstace().AllData) {
        const int building = Game::RowID(key);
        const std::string path = Format("Scroll View/Viewport/Content/service_{0}", building);
        const std::string button = Format("{0}/Button_{1}", path, building);
        RegistObject(path)->SetActive(true);
        Write(path + "/name", GetL10NString(cell.buildname));
        Draw(path + "/icon",
             SpriteOf(Hub().logicTableBathBuildUpInfo->GetLevelInfoList(building).front()->icon));
        Write(button + "/content/Text", MinerBigInt::ToDisplay(cell.opencost));
        RegistBtnAndClick(button, [=, this] { OnClickCreateService(building); });
        rows.Add(building, RegistObject(path));
    }
}

Ref<Button> UICreateService_Bath::ButtonOf(int building) const {
    return PartOf<Button>(*rows.At(building), Format("Button_{0}", building));
}

void UICreateService_Bath::Active() {
    UIPage::Active();
    // Forgets the order of an earlier showing, or closing the page without an order would send the
    // camera to that building again.
    createBuildingId = 0;
    Refresh();
    // Given a pointer, any_cast returns null instead of throwing when the page was opened without
    // a building. The list then begins at the first row without a model, and stays where it is if
    // there is none.
    const int* tapped = std::any_cast<int>(&m_data);
    const auto first = std::ranges::find_if(rows, [tapped](const auto& row) {
        return tapped ? row.first == *tapped : !Hub().modelServiceS->GetModel(row.first);
    });
    if (first != rows.end()) BeginListAt(*first->second);
}

void UICreateService_Bath::Refresh() {
    for (const auto& [building, row] : rows) RefreshRow(building, *row);
}

void UICreateService_Bath::RefreshRow(int building, SceneObject& row) {
    const int sceneID = Hub().bathPlayerData->sceneID;
    const bool isBuilt = Hub().modelServiceS->GetModel(building);
    auto& order = *Hub().logicTableBathBuildUp;
    // The next building follows from the scene and the last one built, so at most one row can be
    // ordered at a time.
    const bool isNext =
        order.GetNextBuilding(sceneID, Hub().modelServiceS->currLastBuilding) == building;
    const Ref<Button> button = ButtonOf(building);
    row.Child("lvmax")->SetActive(isBuilt);
    button->Owner().SetActive(!isBuilt);
    OfferOrder(*button, {ID::CreateService, building},
               isNext && Hub().modelDisplay->CanPay(BigInt(Cell(building).opencost)));

    std::string info = GetL10NString(Cell(building).buildname + "_tips");
    // A building of a larger centre names that centre, even if its predecessor is missing too: in
    // scene 1, a building of scene 2 asks for scene 2. Otherwise a row that is neither built nor
    // next names the building before it, where -1 means there is none. The remaining rows keep
    // their own tip.
    if (const int scene = Cell(building).scene; scene > sceneID) {
        const auto& larger = Config::bath_sceneConfig::getInstace().Row(scene);
        info = GetL10NString("Build_tips_2", GetL10NString(larger.scenename));
    } else if (const int before = order.GetPreBuilding(sceneID, building);
               !isBuilt && !isNext && before != -1) {
        info = GetL10NString("Build_tips_1", GetL10NString(Cell(before).buildname));
    }
    Write(row, "txt", info);
}

void UICreateService_Bath::OnClickCreateService(int building) {
    // Set at the tap and not at the reply, so the camera also finds the place when the page closes
    // before the answer.
    createBuildingId = building;
    ButtonOf(building)->Wait();
    SetDetailValueOfPlayerData::Send(ID::CreateService, building, 0, 0);
}

void UICreateService_Bath::OnCreateServiceReply(SetDetailValueOfPlayerData& message) {
    // The new building now counts as built, so its row loses the button and the next one can be
    // offered.
    Refresh();
    TAManager::TADot(EventName(Config::Bath_TaEventNameEnumConfig::build_success),
                     {{"buildingId", message.detailVal}});
}

// The camera goes to see what was built.
void UICreateService_Bath::OnClickClose() {
    // The page closes in any case; the guide can just hold back the camera.
    PageMgr::ClosePage(this);
    if (!Game::GuideManager::CanStartCameraFocus()) return;
    const Vector3 place =
        Game::BathSceneEffectTagManager::GetInstance()->GetEffectTagPos(createBuildingId);
    // A zero vector stands for no place. The camera then stays where it is, as when nothing was
    // ordered and the ID is still 0.
    if (place != Vector3{})
        EasyCameraMove::GetInstance()->FocusOnWorldPointAnimated_Speed(place, nullptr);
}
