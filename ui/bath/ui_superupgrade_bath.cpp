/*
 * Lists the permanent upgrades and sends the player's purchases on. Refresh makes missing cells
 * from a hidden seed, keeps them by upgrade, and fills each from the player's level and the table.
 * A tap only sends a message; the reply comes back to OnUpgrade, which refreshes the list and
 * records the purchase.
 */
#include "ui/bath/ui_superupgrade_bath.h"

#include "game/bath/model_service.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/model_permanent_buff.h"
#include "game/core/row_id.h"
#include "net/ta_manager.h"
#include "platform/color.h"
#include "platform/ui/scroll_view.h"
#include "tables/bath/bath_superupgrade.h"
#include "tables/common/TAEvent.h"
#include "ui/framework/page_mgr.h"

using Game::GlobalData::ModelPermanentBuff;
using Game::MessageCenter::BroadcastValueOfPlayerData;
using ID = Game::MessageCenter::GameMessageDefine;

static constexpr int NoBuilding = -1;

UIPermanentBuff_Bath::UIPermanentBuff_Bath() : OrdinaryPage("UIPrefab/Bath/UISuperupgrade_Bath") {
    isSavePlayerData = true;
    HandleWhileShown<&UIPermanentBuff_Bath::OnUpgrade>(ID::UpgradePermanentBuffReply);
}

void UIPermanentBuff_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    gridCellSeedGo = RegistObject("Scroll View/Viewport/Content/city_0");
    gridCellSeedGo->SetActive(false);
}

void UIPermanentBuff_Bath::Active() {
    UIPage::Active();
    RegistCompent<ScrollView>("Scroll View")->SetOffset({});
}

void UIPermanentBuff_Bath::Refresh() {
    // Another scene has other services, so all cells are thrown away and made anew. Within a scene
    // they are kept and just filled again.
    if (sceneID != Hub().bathPlayerData->sceneID) {
        for (auto& [buffID, cell] : uiModelDict) SceneObject::Destroy(cell);
        uiModelDict.Clear();
        sceneID = Hub().bathPlayerData->sceneID;
    }
    LoadCell(false);
    LoadCell(true);
}

// What serves the whole centre comes first; services that are built later follow at the end.
void UIPermanentBuff_Bath::LoadCell(bool isByBuilding) {
    for (const auto& [key, row] : Config::bath_superupgradeConfig::getInstace().AllData) {
        // Each pass takes one kind of row: those without a building, then those with one. Rows
        // that are not active are left out of both.
        if (row.active != 1 || isByBuilding != (row.buildid != NoBuilding)) continue;
        if (isByBuilding && !Hub().modelServiceS->GetModel(row.buildid)) continue;
        const int buffID = Game::RowID(key);
        if (!uiModelDict.Contains(buffID)) uiModelDict.Add(buffID, CreateCell(buffID, row));
        RefreshGridCell(*uiModelDict.At(buffID), buffID, row);
    }
}

Ref<SceneObject> UIPermanentBuff_Bath::CreateCell(int buffID, const Row& row) {
    Ref<SceneObject> cell = SceneObject::Instantiate(gridCellSeedGo, gridCellSeedGo->Parent());
    // The name must be set before the button is registered, because the path to the button
    // contains it.
    cell->SetName(std::to_string(buffID));
    cell->SetActive(true);
    // The row is held by reference, so the table's rows must stay in place as long as the cell can
    // be tapped.
    RegistBtnAndClick(Format("Scroll View/Viewport/Content/{0}/Button_0", buffID), [&row] {
        BroadcastValueOfPlayerData::Send(ID::UpgradePermanentBuff, row.buildtype, row.buildid,
                                         BigInt(-1), BigInt(-1));
    });
    Write(*cell, "name", GetL10NString(row.name));
    Draw(*cell, "icon", SpriteOf(row.icon));
    return cell;
}

// Most upgrades are shares; some add time or lockers, and one makes something cheaper.
static std::string FormatBuffVal(Game::TypePermanentBuff type, float val) {
    using enum Game::TypePermanentBuff;
    // A value of 1800 reads +30, a share of 0.25 reads +25%, and the same share on the upgrade fee
    // reads -25%.
    if (type == OfflineRewardDuration) return Format("+{0}", val / 60);  // minutes
    if (type == CDSpeedBuff || type == AddBathHouseMaxService) return Format("+{0}", val);
    return Format(type == ServiceUpgradeInComeFee ? "-{0}%" : "+{0}%", val * 100);
}

void UIPermanentBuff_Bath::RefreshGridCell(SceneObject& cell, int buffID, const Row& row) {
    const int lv = Hub().bathPlayerData->permanentBuff.GetBuff(row.buildtype, row.buildid)->LV;
    const bool isMaxLv = lv >= row.levelmax;
    int price;
    // This price is not shown. The call for the next level below writes its own price into the
    // same variable.
    const float value = ModelPermanentBuff::GetBuffValFromTab(buffID, lv, price);
    Write(cell, "xiaoguo", FormatBuffVal(Game::TypePermanentBuff(row.buildtype), value));
    Write(cell, "lvtxt/lvnumber", std::to_string(lv));
    // Level 3 of 12 fills a quarter of the bar.
    PartOf<Image>(cell, "jindutiaobg/bar")->fillAmount = float(lv) / float(row.levelmax);
    cell.Child("lvmax")->SetActive(isMaxLv);
    cell.Child("Button_0")->SetActive(!isMaxLv);

    // The tip promises the value of the next level; at the last level there is none, so it repeats
    // the present value.
    float promised = value;
    if (!isMaxLv) {
        promised = ModelPermanentBuff::GetBuffValFromTab(buffID, lv + 1, price);
        Write(cell, "Button_0/content/Text", std::to_string(price));
        PartOf<Button>(cell, "Button_0")->interactable =
            Hub().bathPlayerData->GetDiamond().GetInt() >= price;
    }
    Write(cell, "txt",
          GetL10NString(row.tips, FormatBuffVal(Game::TypePermanentBuff(row.buildtype), promised)));

    // A cell at level 0 keeps the colours of the seed. From level 1 on it gets those of an upgrade
    // the player has.
    if (lv == 0) return;
    PartOf<Text>(cell, "lvtxt/lvnumber")->color = ColorOf("#40130a");
    const Ref<Image> badge = PartOf<Image>(cell, "lvtxt/Image");
    badge->look.top = badge->look.bottom = ColorOf("#ffc24b");
    PartOf<Text>(cell, "xiaoguo")->color = ColorOf("#d2690a");
}

void UIPermanentBuff_Bath::OnUpgrade(BroadcastValueOfPlayerData& bought) {
    // The whole list is refreshed and not just the bought cell, because fewer diamonds can disable
    // other buttons.
    Refresh();
    // In this message the two values are not amounts: they are the type and the building of the
    // upgrade, in the order GetBuff takes them.
    const auto& buff =
        *Hub().bathPlayerData->permanentBuff.GetBuff(bought.currVal, bought.deltaVal);
    TAManager::TADot(EventName(Config::Bath_TaEventNameEnumConfig::PermanentBuffEvent),
                     {{"buffId", buff.ID}, {"buffLevel", buff.LV}});
}
