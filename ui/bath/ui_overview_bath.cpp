/*
 * Compares the areas and services of the centre and marks what holds it back. Awake makes one row
 * for each building of the build-up table, and Refresh fills the rows and the areas from the live
 * models. A tap closes the page before the view moves to the building and its own page opens.
 * Becoming active also reports the visit to the server, until an answer has confirmed it.
 */
#include "ui/bath/ui_overview_bath.h"

#include "framework/messages.h"
#include "game/bath/model_bath_house.h"
#include "game/bath/model_check_out.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_display.h"
#include "game/bath/model_service.h"
#include "game/core/bath_logic_tables.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/core/row_id.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/model_server.h"
#include "net/server_messages.h"
#include "tables/bath/bath_buildinfo.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_passengers.h"
#include "ui/bath/room_view.h"
#include "ui/framework/page_mgr.h"

using namespace Game::ServerMessage;
using Game::BathBuilding;
using Game::GlobalData::BathCoin;
using Game::GlobalData::ModelBathHouse;
using Game::GlobalData::ModelServer;
using ID = Game::MessageCenter::GameMessageDefine;

UIOverview_Bath::UIOverview_Bath() : OrdinaryPage("UIPrefab/Bath/UIOverview_Bath") {
    RefreshOn({ID::BroadcastFinishModifyCoin});
}

void UIOverview_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    for (int area :
         {BathBuilding::BathPool, BathBuilding::ChangeClothRight, BathBuilding::CheckOutCounter})
        RegistBtnAndClick(Format("info_group/{0}", area), [=, this] { OnClickService(area); });
    // The prefab needs an object for each building of the table, named by its number: building 5
    // is looked up as service_5. Rows of services that are not built are made too, and hidden by
    // RefreshServices.
    for (const auto& [key, cell] : Config::bath_buildupConfig::getInstace().AllData) {
        const int building = Game::RowID(key);
        const std::string service = Format("Scroll View/Viewport/Content/service_{0}", building);
        RegistBtnAndClick(service, [=, this] { OnClickService(building); });
        Write(service + "/name", GetL10NString(cell.buildname));
        // The icon is that of the first level entry, so it stays the same when the service is
        // raised.
        Draw(service + "/icon",
             SpriteOf(Hub().logicTableBathBuildUpInfo->GetLevelInfoList(building).front()->icon));
        rows.Add(building, RegistObject(service));
    }
}

void UIOverview_Bath::Active() {
    UIPage::Active();
    // The flag is set by the answer and not by the sending. A request that fails is therefore made
    // again the next time the page becomes active.
    if (!alreaySend)
        Hub().modelServer->PushSend<ModelServer::ParamInt>(
            [this](const ModelServer::ParamInt&) { C2S_SpcecialOper(); }, {});
}

void UIOverview_Bath::Refresh() {
    RefreshAreas();
    RefreshServices();
}

// An area gets its mark when it holds the centre back, or when raising it costs next to nothing.
void UIOverview_Bath::RefreshAreas() {
    const ModelBathHouse& house = *Hub().modelBathHouseS->GetModel();
    const BigInt& coins = Hub().modelDisplay->GetCoin().GetBigInt();
    // The share of places in use. With 20 places, 18 guests give 0.9, which is just enough for the
    // mark below.
    const float taken = float(house.currServiceQueue) / float(house.maxServiceQueue);
    float payments = 0;
    bool isCrowded = false;
    for (const auto& [number, counter] : Hub().modelCheckOutS->GetModelDict()) {
        payments += counter->serviceCDPerMinu;
        // Both queues count together: 2 waiting and 1 hidden make 3 and set the mark, 2 alone do
        // not. One such counter is enough for the whole area.
        isCrowded |= counter->currWaitQueue() + counter->hideQueue > 2;
    }
    const bool canRaisePool = house.cdLv < Config::bath_passengersConfig::getInstace().Row(0).lvmax;
    // The level is tested first, so no fee is asked for a level beyond the last one. The coins
    // must cover the fee five times: a fee of 200 sets the mark from 1000 coins on.
    RegistObject("info_group/1002/group/bad")
        ->SetActive(canRaisePool &&
                    coins >= house.GetUpgradeCDLvFee(house.cdLv + 1).GetBigInt() * 5);
    RegistObject("info_group/1001/group/bad")->SetActive(taken >= 0.9f);
    RegistObject("info_group/1080/group/bad")->SetActive(isCrowded);

    const std::string perMinute = "efficiencynum";
    Write("info_group/MoneyST/SText",
          GetL10NString(perMinute, Hub().modelCommond->inComePerMin.GetDisPlay()));
    Write("info_group/1002/content/Text", GetL10NString(perMinute, house.serviceCDPerMinu));
    // More guests than places would give more than 100, so the text is capped: 22 of 20 reads
    // 100.00 %.
    Write("info_group/1001/Text", Format("{0:F2} %", std::min(taken * 100, 100.0f)));
    Write("info_group/1080/content/Text", GetL10NString(perMinute, payments));
}

static std::string Describe(const Game::GlobalData::ModelService& service) {
    const std::string perMinute = "efficiencynum";
    // The rate is that of one place, so it is multiplied by the places: 1.5 a minute at 4 places
    // makes 6.
    const float served = service.serviceCDPerMinu * float(service.maxServiceQueue);
    return Format("{0} {1}\n{2} {3}\n{4} {5}", UIPage::GetL10NString("overview_info1"),
                  service.inCome.GetDisPlay(), UIPage::GetL10NString("overview_info2"),
                  UIPage::GetL10NString(perMinute, service.inComePerMin.GetDisPlay()),
                  UIPage::GetL10NString("overview_info3"),
                  UIPage::GetL10NString(perMinute, served));
}

// Of services that earn the same, the first one is marked as the best and the last one as the
// weakest. What earns nothing yet is not marked.
void UIOverview_Bath::RefreshServices() {
    BathCoin inComePerBather;
    BigInt sum, least, most;
    Ref<SceneObject> weakest, best;
    int built = 0;
    for (const auto& [building, row] : rows) {
        const auto* service = Hub().modelServiceS->GetModel(building);
        // A service without a model is not built. Its row is hidden and takes no part in the sum
        // or the comparison.
        row->SetActive(service);
        if (!service) continue;
        ++built;
        Write(*row, "txt", Describe(*service));
        // The rows are kept between refreshes, so the marks of the last one must go before new
        // ones are set.
        row->Child("bad")->SetActive(false);
        row->Child("good")->SetActive(false);
        sum += service->inCome.GetBigInt();
        const BigInt& earned = service->inComePerMin.GetBigInt();
        // Zero means that no amount has been noted yet. Earnings of 30, 80, 80 and 30 mark the
        // fourth row as the weakest and the second as the best.
        if (least == 0 || earned <= least) least = earned, weakest = row;
        if (most == 0 || earned > most) most = earned, best = row;
    }
    inComePerBather.SetCoin(sum);
    Write("info_group/jindutiao1bg/content/Text", inComePerBather.GetDisPlay());
    // A single service would be best and weakest at once, and with none built both references are
    // still empty.
    if (built < 2) return;
    weakest->Child("bad")->SetActive(true);
    best->Child("good")->SetActive(true);
}

void UIOverview_Bath::OnClickService(int building) {
    PageMgr::ClosePage(this);
    // The callback holds just the number, and OpenPage is static, so nothing here depends on the
    // page that was closed above.
    RoomView::GoTo(building, [building] { OpenPage(building); });
}

void UIOverview_Bath::OpenPage(int building) {
    if (building == BathBuilding::BathPool)
        PageMgr::ShowPage("UIBathGateUpgrade_Bath");
    else if (building == BathBuilding::ChangeClothRight)
        PageMgr::ShowPage("UIBathHouseUpgrade_Bath");
    else if (building == BathBuilding::CheckOutCounter)
        PageMgr::ShowPage("UICheckOut_Bath");
    else
        PageMgr::ShowPage("UIServiceUpgrade_Bath", building);
}

// Looking at the overview is a task of the player.
void UIOverview_Bath::C2S_SpcecialOper() {
    constexpr int looked = 1;
    constexpr int overviewTask = 10;
    Game::ServerMessage::C2S_SpcecialOper request;
    request.operID = looked;
    AskGameServer<S2C_SpcecialOper>(request, [this](int, const S2C_SpcecialOper& reply) {
        // An answer to another operation leaves the flag alone, and the task is not reported as
        // finished.
        if (reply.operID != looked) return;
        alreaySend = true;
        Tessel::MessageInt::Send(ID::FinishTask, overviewTask);
    });
}
