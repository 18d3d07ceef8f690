#include "ui/bath/ui_superupgrade_bath.h"

#include "framework/resource_manager.h"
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
    if (sceneID != Hub().bathPlayerData->sceneID) {
        for (auto& [buffID, cell] : uiModelDict) SceneObject::Destroy(cell.go);
        uiModelDict.Clear();
        sceneID = Hub().bathPlayerData->sceneID;
    }
    LoadCell(false);
    LoadCell(true);
}

// What serves the whole centre comes first; services that are built later follow at the end.
void UIPermanentBuff_Bath::LoadCell(bool isByBuilding) {
    for (const auto& [key, row] : Config::bath_superupgradeConfig::getInstace().AllData) {
        if (row.active != 1 || isByBuilding != (row.buildid != NoBuilding)) continue;
        if (isByBuilding && !Hub().modelServiceS->GetModel(row.buildid)) continue;
        const int buffID = Game::RowID(key);
        if (!uiModelDict.Contains(buffID)) uiModelDict.Add(buffID, CreateCell(buffID, row));
        RefreshGridCell(uiModelDict.At(buffID), buffID, row);
    }
}

UIPermanentBuff_Bath::UIModel UIPermanentBuff_Bath::CreateCell(int buffID, const Row& row) {
    UIModel cell;
    cell.go = SceneObject::Instantiate(gridCellSeedGo, gridCellSeedGo->Parent());
    cell.go->SetName(std::to_string(buffID));
    cell.go->SetActive(true);
    const std::string path = Format("Scroll View/Viewport/Content/{0}/", buffID);
    cell.txtName = RegistCompent<Text>(path + "name");
    cell.txtDesc = RegistCompent<Text>(path + "txt");
    cell.btn = RegistBtnAndClick(path + "Button_0", [&row] {
        BroadcastValueOfPlayerData::Send(ID::UpgradePermanentBuff, row.buildtype, row.buildid,
                                         BigInt(-1), BigInt(-1));
    });
    cell.txtEffctive = RegistCompent<Text>(path + "xiaoguo");
    cell.txtLV = RegistCompent<Text>(path + "lvtxt/lvnumber");
    cell.imgLVBG = RegistCompent<Image>(path + "lvtxt/Image");
    cell.txtFee = RegistCompent<Text>(path + "Button_0/content/Text");
    cell.imgLvProcess = RegistCompent<Image>(path + "jindutiaobg/bar");
    cell.goMaxLv = RegistObject(path + "lvmax");
    cell.txtName->SetContent(GetL10NString(row.name));
    RegistCompent<Image>(path + "icon")->sprite =
        Tessel::MiniGame::ResourceManager::LoadSpriteFromPrefab(row.icon);
    return cell;
}

// Most upgrades are shares; some add time or lockers, and one makes something cheaper.
static std::string FormatBuffVal(Game::TypePermanentBuff type, float val) {
    using enum Game::TypePermanentBuff;
    if (type == OfflineRewardDuration) return Format("+{0}", val / 60);  // minutes
    if (type == CDSpeedBuff || type == AddBathHouseMaxService) return Format("+{0}", val);
    return Format(type == ServiceUpgradeInComeFee ? "-{0}%" : "+{0}%", val * 100);
}

void UIPermanentBuff_Bath::RefreshGridCell(const UIModel& cell, int buffID, const Row& row) {
    const int lv = Hub().bathPlayerData->permanentBuff.GetBuff(row.buildtype, row.buildid)->LV;
    const bool isMaxLv = lv >= row.levelmax;
    int price;
    const float value = ModelPermanentBuff::GetBuffValFromTab(buffID, lv, price);
    cell.txtEffctive->SetContent(FormatBuffVal(Game::TypePermanentBuff(row.buildtype), value));
    cell.txtLV->SetContent(std::to_string(lv));
    cell.imgLvProcess->fillAmount = float(lv) / float(row.levelmax);
    cell.goMaxLv->SetActive(isMaxLv);
    cell.btn->Owner().SetActive(!isMaxLv);

    float promised = value;
    if (!isMaxLv) {
        promised = ModelPermanentBuff::GetBuffValFromTab(buffID, lv + 1, price);
        cell.txtFee->SetContent(std::to_string(price));
        cell.btn->interactable = Hub().bathPlayerData->GetDiamond().GetInt() >= price;
    }
    cell.txtDesc->SetContent(
        GetL10NString(row.tips, FormatBuffVal(Game::TypePermanentBuff(row.buildtype), promised)));

    if (lv == 0) return;
    cell.txtLV->color = ColorOf("#40130a");
    cell.imgLVBG->look.top = cell.imgLVBG->look.bottom = ColorOf("#ffc24b");
    cell.txtEffctive->color = ColorOf("#d2690a");
}

void UIPermanentBuff_Bath::OnUpgrade(BroadcastValueOfPlayerData& bought) {
    Refresh();
    const auto& buff =
        *Hub().bathPlayerData->permanentBuff.GetBuff(bought.currVal, bought.deltaVal);
    TAManager::TADot(EventName(Config::Bath_TaEventNameEnumConfig::PermanentBuffEvent),
                     {{"buffId", buff.ID}, {"buffLevel", buff.LV}});
}
