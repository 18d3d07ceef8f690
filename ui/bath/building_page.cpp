/*
 * Holds what the pages of buildings have in common: offering upgrades, ordering them, showing the
 * level bar and moving between services. The building shown is kept in m_data alone, and orders,
 * prices and neighbours are all looked up through it. A tap makes the button wait and sends a
 * message; ShowUpgrade later decides from the list of open orders whether the button goes on
 * waiting. BindServices has to run before ShowServices, which uses the buttons it binds.
 */
#include "ui/bath/building_page.h"

#include "framework/simple_animation.h"
#include "game/bath/model_commond.h"
#include "game/bath/model_display.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/ta_manager.h"
#include "platform/clock.h"
#include "platform/ui/rect.h"
#include "ui/bath/room_view.h"
#include "ui/framework/page_mgr.h"

using Game::BathBuilding;
using Game::GlobalData::BathCoin;
using Game::MessageCenter::SetDetailValueOfPlayerData;
using ID = Game::MessageCenter::GameMessageDefine;

// While the order is open, canPress is ignored.
void OfferOrder(Button& button, Game::Orders::Order order, bool canPress) {
    if (Hub().modelCommond->orders.Has(order))
        button.Wait();
    else
        button.interactable = canPress;
}

void BuildingPage::Hide() {
    OrdinaryPage::Hide();
    RoomView::Leave(*this);
}

int BuildingPage::Building() const {
    // any_cast needs the exact type and does not convert, so both are tried: a page may be opened
    // with a BathBuilding, while SwitchTo stores an int.
    if (auto* building = std::any_cast<BathBuilding>(&m_data)) return *building;
    auto* building = std::any_cast<int>(&m_data);
    return building ? *building : -1;
}

BuildingPage::Upgrade BuildingPage::BindUpgrade(const std::string& section, int messageID) {
    const std::string path = "upgrade_group/" + section;
    const Ref<Button> button = RegistCompent<Button>(path + "/Button");
    RegistBtnAndClick(path + "/Button", [=, this] { Order(button, messageID); });
    return {path, messageID, button};
}

void BuildingPage::ShowUpgrade(const Upgrade& upgrade, bool isMaxLv, const BathCoin& fee) {
    upgrade.button->Owner().SetActive(!isMaxLv);
    RegistObject(upgrade.path + "/lvmax")->SetActive(isMaxLv);
    // The order is looked up by message and building together, so the same upgrade under way in
    // another building does not block this one.
    OfferOrder(*upgrade.button, {upgrade.messageID, Building()},
               !isMaxLv && Hub().modelDisplay->CanPay(fee.GetBigInt()));
    if (!isMaxLv) Write(upgrade.path + "/Button/content/Text", fee.GetDisPlay());
}

// The next ones cost many times as much, so a double tap means one. Who goes on tapping wants more.
static bool IsMeantOnce(int messageID) {
    return messageID == ID::UpgradeServiceMaxServiceLv ||
           messageID == ID::UpgradeServiceIncomeFeeLvMax ||
           messageID == ID::UpgradeBathHouseMaxServiceLv;
}

void BuildingPage::Order(Ref<Button> button, int messageID, int amount) {
    if (IsMeantOnce(messageID) && button->IsDoubleTapped()) return;
    // The button waits before the message goes out, so whatever the handling does to it comes
    // afterwards.
    button->Wait();
    SetDetailValueOfPlayerData::Send(messageID, Building(), amount, 0);
}

void BuildingPage::ShowLevel(int lv, int endLv, float share, float bathersPerMinute) {
    Write("info_group/efficiency/number", GetL10NString("efficiencynum", bathersPerMinute));
    Write("info_group/jindutiaobg/nowlv", std::to_string(lv));
    Write("info_group/jindutiaobg/nextlv", std::to_string(endLv));
    RegistCompent<Image>("info_group/jindutiaobg/bar")->fillAmount = share;
}

// Levels that were bought together are announced one by one, when all of them count already.
void BuildingPage::OnLevelRaised(Tessel::MessageCenter::Message&) {
    // Three messages in one frame lead to one redraw and one burst of sparks.
    if (lastRaised == Clock::FrameNumber()) return;
    lastRaised = Clock::FrameNumber();
    // The redraw comes first, because CelebrateLevel places the sparks by the bar's fillAmount.
    Refresh();
    CelebrateLevel();
}

void BuildingPage::CelebrateLevel() {
    const Ref<Image> bar = RegistCompent<Image>("info_group/jindutiaobg/bar");
    const Ref<SceneObject> end = bar->Owner().Child("fx_ui_jindutiao");
    const float width = bar->Owner().GetComponent<Rect>()->Size().x;
    Vector3 place = end->LocalPosition();
    // Counted from the middle of the bar: with a width of 200 and a fill of 0.75, the end lies at
    // 150 - 100 = 50.
    place.x = width * bar->fillAmount - width / 2;
    end->SetLocalPosition(place);
    Tessel::SimpleParticle sparks;
    sparks.Init(end);
    sparks.Play();
}

void BuildingPage::BindServices() {
    btnPre = RegistBtnAndClick("table/previousButton", [this] { SwitchTo(Neighbour(-1)); });
    btnNext = RegistBtnAndClick("table/nextButton", [this] { SwitchTo(Neighbour(1)); });
}

void BuildingPage::BindPagePoints() { pagePoints = {RegistObject("label_group/content")}; }

void BuildingPage::ShowServices() {
    btnPre->interactable = Neighbour(-1) != -1;
    btnNext->interactable = Neighbour(1) != -1;
    // Pages that did not call BindPagePoints have no dots.
    if (pagePoints.empty()) return;
    const auto& services = BathSave().GetBathStageData().GetServiceList();
    ShowCells(pagePoints, services.size());
    for (std::size_t i = 0; i < services.size(); ++i) {
        const bool isShown = services[i]->buildingID == Building();
        pagePoints[i]->Child("huang")->SetActive(isShown);
        pagePoints[i]->Child("bai")->SetActive(!isShown);
    }
}

// Goes by the order of the service list. From the first of three, -1 leads to place -1 and so
// gives -1, while 1 gives the second. A building that is not in the list has no neighbours.
int BuildingPage::Neighbour(int step) const {
    const auto& services = BathSave().GetBathStageData().GetServiceList();
    const int count = int(services.size());
    for (int i = 0; i < count; ++i) {
        if (services[std::size_t(i)]->buildingID != Building()) continue;
        const int place = i + step;
        return place >= 0 && place < count ? services[std::size_t(place)]->buildingID : -1;
    }
    return -1;
}

void BuildingPage::SwitchTo(int building) {
    m_data = building;
    Refresh();
    TAManager::TAUserSet();
}
