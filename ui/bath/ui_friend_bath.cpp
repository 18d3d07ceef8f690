/*
 * Shows three tabs fed by one server reply: the active friends, the other friends and a help
 * panel. Awake builds the tabs and the first look, Active covers the page with a mask, and Refresh
 * asks the server. The reply lifts the mask, stores the shared sums in the player data, fills both
 * lists and opens the first tab that has something to show. Between Active and Hide the money
 * group of the main page is hidden.
 */
#include "ui/bath/ui_friend_bath.h"

#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "ui/bath/diamond_share.h"
#include "ui/bath/ui_main_bath.h"
#include "ui/bath/web_picture.h"
#include "ui/framework/page_mgr.h"

using namespace Game;
using namespace Game::ServerMessage;
using GlobalData::BathDiamond;

// Does nothing when the main page does not exist or is not active, so Active and Hide need not
// check.
static void ShowMoneyGroup(bool isShown) {
    auto* main = PageMgr::GetPage<UIMain_Bath>();
    if (main && main->isActive()) main->ShowMoneyGroup(isShown);
}

static void OpenShare() { PageMgr::ShowPage("UIShare_Bath"); }

static void SetLook(Ref<Button> button, const std::string& sprite) {
    button->Owner().GetComponent<Image>()->sprite =
        UIPage::SpriteOf("UIAtlas/Bath_share/" + sprite);
}

void UIFriend_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("title/fanhui");
    Ref<SceneObject> help = RegistObject("gonglue");
    RegistBtnAndClick("title/tixianjilu", [help] { help->SetActive(true); });
    RegistBtnAndClick("gonglue/close", [help] { help->SetActive(false); });
    RegistBtnAndClick("tixian/Button", OpenShare);
    for (const char* name : {"a", "b", "c"}) {
        const std::string button = std::string("ToggleGroup/Button_") + name;
        // The size before the push is the index of the new tab, so a, b and c become 0, 1 and 2.
        // That must match the enum, by which the rest of the page picks its tabs.
        const std::size_t number = tabs.size();
        Tab tab;
        tab.panel = RegistObject(std::string("ToggleGroup/Panel_") + name);
        tab.button = RegistBtnAndClick(button, [=, this] { Select(number); });
        tab.label = std::string("friend_tab_") + name;
        // Only the lists get a first slot; ShowCells brings the vector to the length that Fill
        // asks for. The help tab keeps an empty one.
        if (number != Help) tab.slots = {tab.panel->Child("Scroll View/Viewport/Content/touxiang")};
        tabs.push_back(tab);
    }
    btnTrans = RegistBtnAndClick("ToggleGroup/Panel_a/Image/Button", [this] { OnTransfer(); });
    maskGo = RegistObject("mask");
    // Until the list is there.
    for (Tab& tab : tabs) ShowCells(tab.slots, 0);
    ShowShare();
    // Opens the first tab until the reply decides. The labels have no number yet, as friends is
    // still empty.
    Select(ActiveFriends);
}

void UIFriend_Bath::Active() {
    OrdinaryPage::Active();
    RegistObject("gonglue")->SetActive(false);
    maskGo->SetActive(true);
    ShowMoneyGroup(false);
}

void UIFriend_Bath::Refresh() {
    // A failed request closes the page, because the mask is lifted only by a reply.
    QueueForScene<S2C_RMBFriendShow>(
        C2S_RMBFriendShow(),
        [this](int, const S2C_RMBFriendShow& reply) {
            maskGo->SetActive(false);
            OnRMBFriendShow_Success(reply);
        },
        [this](int, const auto&) { PageMgr::ClosePage(this); });
}

void UIFriend_Bath::Hide() {
    OrdinaryPage::Hide();
    ShowMoneyGroup(true);
}

void UIFriend_Bath::OnRMBFriendShow_Success(const S2C_RMBFriendShow& reply) {
    // Must come before ShowShare, which reads the sums from the player data and not from the
    // reply.
    Hub().bathPlayerData->friendSplitDiamond = reply.friendSplitDiamond;
    ShowShare();
    Fill(tabs[ActiveFriends], reply.friendActive.size(), [&](std::size_t i, SceneObject& head) {
        const RMBFriendActive& other = reply.friendActive[i];
        ShowWebPicture(head.GetComponentInChildren<RawImage>(), other.headUrl);
        Write(head, "name", other.nickName);
        Write(head, "hongbaobi", std::to_string(other.diamondToday));
    });
    // These friends get one common text in place of a name, and no sum of the day.
    Fill(tabs[OtherFriends], reply.friendInactive.size(), [&](std::size_t i, SceneObject& head) {
        ShowWebPicture(head.GetComponentInChildren<RawImage>(), reply.friendInactive[i].headUrl);
        Write(head, "name", GetL10NString("kx_share_type_1"));
    });
    // Runs after both calls of Fill, since Select also writes the new numbers into the labels.
    // With no active friend and two others the second tab opens; with no friends at all, the help.
    Select(!reply.friendActive.empty()     ? ActiveFriends
           : !reply.friendInactive.empty() ? OtherFriends
                                           : Help);
}

// The friends, and behind them slots that invite more.
void UIFriend_Bath::Fill(Tab& tab, std::size_t count,
                         const std::function<void(std::size_t i, SceneObject& head)>& fillHead) {
    // Three friends make eight slots: 0 to 2 show heads, 3 to 7 invite.
    constexpr std::size_t invitations = 5;
    tab.friends = std::to_string(count);
    ShowCells(tab.slots, count + invitations);
    for (std::size_t i = 0; i < count + invitations; ++i) {
        SceneObject& slot = *tab.slots[i];
        const bool isFriend = i < count;
        slot.Child("dianjiyaoqing")->SetActive(!isFriend);
        slot.Child("touxiang")->SetActive(isFriend);
        Ref<Button> button = slot.GetComponent<Button>();
        // Slots are used again by the next reply. Without this a slot that turned from an
        // invitation into a friend would still open the share page, and one that stayed an
        // invitation would open it twice.
        button->onClick.RemoveAllListeners();
        if (isFriend)
            fillHead(i, *slot.Child("touxiang"));
        else
            button->onClick.AddListener(OpenShare);
    }
}

// Redraws every tab, not only the two that change, so calling it again with the same index brings
// the labels up to date.
void UIFriend_Bath::Select(std::size_t chosen) {
    for (std::size_t i = 0; i < tabs.size(); ++i) {
        const Tab& tab = tabs[i];
        const bool isChosen = i == chosen;
        SetLook(tab.button, isChosen ? "kx_share_tab_1" : "kx_share_tab_2");
        Write(tab.button->Owner(), "Text",
              Format(isChosen ? "<color=#FFFFFF>{0}</color>" : "<color=#3F79CF>{0}</color>",
                     GetL10NString(tab.label, tab.friends)));
        tab.panel->SetActive(isChosen);
    }
}

void UIFriend_Bath::ShowShare() {
    const auto& share = Hub().bathPlayerData->friendSplitDiamond;
    auto writeSum = [this](const std::string& part, int sum) {
        Write("mingrikeling/" + part + "/hongbaobi", std::to_string(sum));
        Write("mingrikeling/" + part + "/xianjin", BathDiamond::IntToRMB(sum));
    };
    writeSum("mingrikeling", share.diamondTomorrow);
    writeSum("leijilingqu", share.diamondAccumulate);
    // Without a share for today the sum reads as 0 and the button can't be pressed, whatever
    // diamondToday holds.
    const bool isThere = share.IsShowToday();
    Write("ToggleGroup/Panel_a/Image/Text",
          BathDiamond::IntToRMB(isThere ? share.diamondToday : 0));
    btnTrans->interactable = isThere;
    SetLook(btnTrans, isThere ? "kx_share_btn_1" : "kx_share_btn_2");
}

void UIFriend_Bath::OnTransfer() {
    CollectShare(DiamondShare::Friends, [this] { ShowShare(); });
}
