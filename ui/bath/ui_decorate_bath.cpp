/*
 * Shows the decorations of one service as cards and asks for the next level of a slot when its
 * button is pressed. The base page reads each slot from the save, the table and the service model,
 * and writes what both forms share. Compose sends a message and changes no level itself; the reply
 * message makes the shown form read everything again. One form also keeps a chosen slot, whose
 * objects it lights in the scene and turns the view to, and it puts the scene back when the
 * service changes or the page hides.
 */
#include "ui/bath/ui_decorate_bath.h"

#include "framework/const.h"
#include "framework/message_manager.h"
#include "framework/simple_animation.h"
#include "game/bath/model_service.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/ta_manager.h"
#include "platform/log.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_decorate.h"
#include "ui/bath/room_view.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/shader_helper.h"

using Game::GameConst;
using Game::ShaderHelper;
using Game::GlobalData::ModelService;
using Game::MessageCenter::SetDetailValueOfPlayerData;
using ID = Game::MessageCenter::GameMessageDefine;

static constexpr int slots = GameConst::maxDecorationPerService;

DecorationPage::DecorationPage(const char* path) : BuildingPage(path) { isSavePlayerData = true; }

// CardPath(2, "unlock") gives decorate/zswcard_2/unlock.
std::string DecorationPage::CardPath(int slot, const char* part) {
    return Format("decorate/zswcard_{0}/{1}", slot, part);
}

void DecorationPage::Awake(Ref<SceneObject> view) {
    BuildingPage::Awake(view);
    BindClose("decorate/close");
    BindServices();
}

void DecorationPage::OnClickClose() {
    TAManager::TAUserSet();
    BuildingPage::OnClickClose();
}

bool DecorationPage::Slot::IsMaxLv() const { return lv >= row->pricelvmax; }

const std::string& DecorationPage::Slot::Caption() const {
    return GetL10NString(lv ? "decorate_upgrade" : "decorate_merge");
}

// A snapshot, so it has to be fetched anew after a level is made. The values follow the order of
// the fields in Slot.
DecorationPage::Slot DecorationPage::GetSlot(int slot) const {
    const auto& state = Hub().bathPlayerData->GetBathStageData().GetDecoration(Building(), slot);
    return {&Config::bath_decorateConfig::getInstace().Row(
                ModelService::GetDecorationPK(Building(), slot)),
            state.lv, state.fragment,
            Hub().modelServiceS->GetModel(Building())->GetComposeDecorationConsume(slot)};
}

void DecorationPage::Refresh() {
    const ModelService& service = *Hub().modelServiceS->GetModel(Building());
    const std::string& title = GetL10NString("decorate_title");
    // Looks at the first byte of the title: in UTF-8, 装 starts with 0xE8, while ASCII letters are
    // below 0x80. The cast matters where char is signed, since 0xE8 would be negative there and
    // never reach 0x80.
    const bool isChinese = static_cast<unsigned char>(title[0]) >= 0x80;  // without blanks
    Write("decorate/Image/title", service.name + (isChinese ? "" : " ") + title);
    ShowServices();
    for (int slot = 0; slot < slots; ++slot) {
        const Slot state = GetSlot(slot);
        Write(CardPath(slot, "Imagetitle/title"), GetL10NString(state.row->decoratename));
        Write(CardPath(slot, "Imagelevel/leveltxt"), std::to_string(state.lv));
        Write(CardPath(slot, "content/Text"), Format("X{0}", service.GetDecorationProfit(slot)));
        Write(CardPath(slot, "jindutiaobg/profitnumber"),
              Format("{0}/{1}", state.fragment, state.need));
        // 5 fragments of 20 fill a quarter of the bar, and 30 of 20 stay at a full one.
        RegistCompent<Image>(CardPath(slot, "jindutiaobg/bar"))->fillAmount =
            std::min(float(state.fragment) / float(state.need), 1.0f);
        Draw(CardPath(slot, "Imagezsw"), SpriteOf(service.GetDecorationIconPath(slot)));
        RegistObject(CardPath(slot, "unlock"))->SetActive(state.lv <= 0);
    }
}

// The buttons guard this call: both forms show theirs when CanCompose holds. The glow plays at
// once, without waiting for the reply.
void DecorationPage::Compose(int slot) {
    Log::Info(Format("装饰物合成 {0}, {1}", Building(), slot));
    Tessel::SimpleParticle glow;
    glow.Init(RegistObject(CardPath(slot, "Fx_Glow")));
    glow.Play();
    SetDetailValueOfPlayerData::Send(ID::ComposeServiceDecoration, Building(), slot, 0);
}

void DecorationPage::Hide() {
    BuildingPage::Hide();
    Tessel::MessageManager::GetInstance()->Send(ID::RefreshRedDotTips);
}

UIServiceDecorationNew_Bath::UIServiceDecorationNew_Bath()
    : DecorationPage("UIPrefab/Bath/UIdecoratenew_Bath") {
    // A plain refresh is not enough here, because the scene objects have to change with the level
    // too.
    HandleWhileShown<&UIServiceDecorationNew_Bath::OnUpgrade>(ID::ComposeServiceDecorationReply);
}

void UIServiceDecorationNew_Bath::Awake(Ref<SceneObject> view) {
    DecorationPage::Awake(view);
    for (int slot = 0; slot < slots; ++slot)
        RegistBtnAndClick(Format("decorate/zswcard_{0}/Button_{0}", slot),
                          [=, this] { OnClickDecoration(slot); });
    // Reads the chosen slot at the click, whereas the card buttons above each keep their own
    // number.
    RegistBtnAndClick("decorate/infobg/okButton", [this] { Compose(currDecoration); });
}

void UIServiceDecorationNew_Bath::Active() {
    DecorationPage::Active();
    // Each showing starts at slot 0, whatever was chosen before.
    OnClickDecoration(0);
}

void UIServiceDecorationNew_Bath::SwitchTo(int building) {
    // Must come before the base call: the objects are found through Building(), which still names
    // the old service here.
    for (int slot = 0; slot < slots; ++slot) ShowEff(slot, false);
    DecorationPage::SwitchTo(building);
    OnClickDecoration(0);
}

void UIServiceDecorationNew_Bath::Refresh() {
    DecorationPage::Refresh();
    for (int slot = 0; slot < slots; ++slot) {
        RegistObject(CardPath(slot, "lvup"))->SetActive(GetSlot(slot).CanCompose());
        RegistObject(CardPath(slot, "choose"))->SetActive(slot == currDecoration);
    }
    const Slot state = GetSlot(currDecoration);
    const std::string info = "decorate/infobg/";
    RegistObject(info + "okButton")->SetActive(state.CanCompose());
    Write(info + "okButton/tips", state.Caption());
    RegistObject(info + "lvmax")->SetActive(state.IsMaxLv());
    Draw(
        info + "iconbg/icon",
        SpriteOf(Hub().modelServiceS->GetModel(Building())->GetDecorationIconPath(currDecoration)));
    Write(info + "levelbg/levenumber", std::to_string(state.lv));
    Write(info + "title", GetL10NString(state.row->decoratename));
    Write(info + "info", GetL10NString(state.row->decorateinfo));
}

void UIServiceDecorationNew_Bath::OnClickDecoration(int slot) {
    Log::Info(Format("装饰物合成 {0}, {1}", Building(), slot));
    // Refresh reads the chosen slot for its mark and its details, so it is set first.
    currDecoration = slot;
    Refresh();
    for (int i = 0; i < slots; ++i) ShowEff(i, i == slot);
    // Last, because ShowEff may just have moved the objects back from the invisible place, and the
    // view goes to the position of the first one.
    LookAt(slot);
}

void UIServiceDecorationNew_Bath::LookAt(int slot) {
    const std::vector<SceneObject*> objects = SceneObjects(slot);
    if (!objects.empty())
        RoomView::ShowPlace(*this, *RegistObject("decorate"), objects.front()->Position());
}

// A slot has one object in the scene, or one in the room of each seat.
std::vector<SceneObject*> UIServiceDecorationNew_Bath::SceneObjects(int slot) const {
    std::vector<SceneObject*> found;
    auto add = [&](Ref<SceneObject> root) {
        if (!root) return;
        for (SceneObject* object : root->Children())
            if (object->Active()) found.push_back(object);
    };
    Ref<SceneObject> root = Hub().modelServiceS->GetDecorationRoot(Building(), slot);
    if (Config::bath_buildupConfig::getInstace().Row(Building()).room != 1) {
        add(root);
    } else if (root) {
        // With a queue of 3, the children named 0, 1 and 2 are searched.
        const int rooms = Hub().modelServiceS->GetModel(Building())->maxServiceQueue;
        for (int room = 0; room < rooms; ++room) add(root->Child(std::to_string(room)));
    }
    return found;
}

// What the player does not have yet shows only while it is chosen.
void UIServiceDecorationNew_Bath::ShowEff(int slot, bool isShowSelect) const {
    const bool isOwned = GetSlot(slot).lv > 0;
    const char* keyword = isOwned ? "USE_Normal_ON" : "USE_Trans_ON";
    // An owned slot changes between Normal and Emissive, one not owned between Trans and Pure.
    if (isShowSelect) keyword = isOwned ? "USE_Emissive_ON" : "USE_Pure_ON";
    for (SceneObject* object : SceneObjects(slot)) {
        // Set on each call, in both directions: a slot at level 0 comes back to its parent's
        // origin when chosen and goes away again when another one is.
        object->SetLocalPosition(isOwned || isShowSelect ? Vector3()
                                                         : Tessel::Const::Invisible_Postion);
        std::vector<std::string> others{"USE_Normal_ON", "USE_Trans_ON", "USE_Emissive_ON",
                                        "USE_Pure_ON"};
        std::erase(others, keyword);
        ShaderHelper::EnableKeyword(object, "FX/Fresnel", keyword, others);
    }
}

void UIServiceDecorationNew_Bath::OnUpgrade(Tessel::MessageCenter::Message&) {
    Refresh();
    // Refresh does not call ShowEff, so the look is set here: a first level turns USE_Pure_ON into
    // USE_Emissive_ON.
    ShowEff(currDecoration, true);
    for (SceneObject* object : SceneObjects(currDecoration)) {
        Tessel::SimpleParticle sparks;
        sparks.Init(object);
        sparks.Play();
    }
}

void UIServiceDecorationNew_Bath::Hide() {
    // Without this the chosen slot would keep shining after the page is gone, and one at level 0
    // would stay in sight.
    for (int slot = 0; slot < slots; ++slot) ShowEff(slot, false);
    DecorationPage::Hide();
}

UIServiceDecoration_Bath::UIServiceDecoration_Bath()
    : DecorationPage("UIPrefab/Bath/UIDecorate_Bath") {
    // This form touches no scene objects, so redrawing the cards is enough.
    RefreshOn({ID::ComposeServiceDecorationReply});
}

void UIServiceDecoration_Bath::Awake(Ref<SceneObject> view) {
    DecorationPage::Awake(view);
    BindPagePoints();
    for (int slot = 0; slot < slots; ++slot)
        RegistBtnAndClick(Format("decorate/zswcard_{0}/okButton_{0}", slot),
                          [=, this] { Compose(slot); });
}

void UIServiceDecoration_Bath::Refresh() {
    DecorationPage::Refresh();
    for (int slot = 0; slot < slots; ++slot) {
        const Slot state = GetSlot(slot);
        const std::string button = Format("decorate/zswcard_{0}/okButton_{0}", slot);
        RegistObject(button)->SetActive(state.CanCompose());
        Write(button + "/tips", state.Caption());
    }
}
