/*
 * Lets the player turn diamonds into money, and holds the pages for past payments, for the outcome
 * and for the news of a new level. The cash-out page asks the server for its offers, fills one
 * cell for each and chooses the first that is left. A payment sends the ID of the chosen offer,
 * and its reply brings the new balance and a new list. The outcome goes to the feedback page as a
 * text whose prefix tells good from bad.
 */
#include "ui/bath/ui_cash_out_bath.h"

#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/server_messages.h"
#include "net/ta_manager.h"
#include "platform/ui/scroll_view.h"
#include "tables/bath/bath_hongbao_cash_out.h"
#include "tables/bath/bath_level.h"
#include "tables/common/TAEvent.h"
#include "ui/bath/ui_main_bath.h"
#include "ui/bath/web_picture.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>

using namespace Game;
using namespace Game::ServerMessage;
using GlobalData::BathDiamond;

static constexpr char chosen[] = "UIAtlas/Bath_cashout/cashout_btn_6";
static constexpr char notChosen[] = "UIAtlas/Bath_cashout/cashout_btn_7";

static const std::string content = "cashout/huadongquyu/Scroll View/Viewport/Content/";

static BathDiamond& Diamonds() { return Hub().bathPlayerData->diamond; }

// Null unless the main page is being shown, so callers test it before use.
static UIMain_Bath* MainPage() {
    auto* page = PageMgr::GetPage<UIMain_Bath>();
    return page && page->isActive() ? page : nullptr;
}

void UICashOut_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("cashout/title/fanhui");
    RegistBtnAndClick("cashout/title/tixianjilu",
                      [] { PageMgr::ShowPage("UICashOutRecord_Bath"); });
    btnCashOut = RegistBtnAndClick("cashout/tixian/bg/Button", [this] { OnBtnCashOutClick(); });
    mask = RegistObject("mask");
    // Starts with the one cell of the prefab. FullGrid counts on ShowCells to bring the list up to
    // the number of offers.
    cells = {RegistObject(content + "Comp_Cell/Content_Cell/task")};
    if (!Hub().wc.nickName.empty()) Write(content + "vx/nameText", Hub().wc.nickName);
    ShowOwnPicture(RegistCompent<RawImage>(content + "vx/touxiang"));
}

void UICashOut_Bath::Refresh() {
    // Hide undoes this, so the two belong together: without it the main page would stay without
    // its money group.
    if (auto* main = MainPage()) main->ShowMoneyGroup(false);
    btnCashOut->interactable = false;  // until there is an offer
    isPaying = false;
    ShowBalance();
    // Old offers must not be tapped while new ones are on their way, so the cells go and the mask
    // comes before the request. Both outcomes lift the mask. After a failure no offer gets chosen,
    // and the button stays off.
    ShowCells(cells, 0);
    mask->SetActive(true);
    QueueForScene<S2C_CashOutShow>(
        C2S_CashOutShow(),
        [this](int, const S2C_CashOutShow& reply) {
            mask->SetActive(false);
            ShowBalance();
            FullGrid(reply.cellList);
        },
        [this](int, const auto&) { mask->SetActive(false); });
}

void UICashOut_Bath::Hide() {
    OrdinaryPage::Hide();
    if (auto* main = MainPage()) main->ShowMoneyGroup(true);
}

void UICashOut_Bath::ShowBalance() {
    Write(content + "header/Text", Diamonds().IntToRMB());
    Write(content + "header/group/Text", Diamonds().GetDisPlay());
}

// The first offer that is left is chosen, whether the player can pay it or not.
void UICashOut_Bath::FullGrid(const std::vector<Cell>& list) {
    // The taps look up their offer by index in this copy, long after the reply is gone.
    cellList = list;
    Hub().cashOutcellList = list;
    if (auto* main = MainPage()) main->ShowCashOutTips();
    ShowCells(cells, list.size());
    for (std::size_t i = 0; i < list.size(); ++i) {
        FullCell(list[i], *cells[i]);
        Ref<Button> button = cells[i]->Child("bg")->GetComponent<Button>();
        // Cells are used again for the next list. Without this a tap would also run the listeners
        // of earlier fillings.
        button->onClick.RemoveAllListeners();
        button->onClick.AddListener([=, this] {
            BtnScaleAnim(&button->Owner());
            PageMgr::PlayButtonSound();
            OnBtnSelectCashOutClick(i);
        });
    }
    // An unlimited offer has -1 here and counts as left. Just 0 is skipped.
    auto first = std::ranges::find_if(list, [](const Cell& offer) { return offer.leftTime != 0; });
    if (first != list.end()) OnBtnSelectCashOutClick(std::size_t(first - list.begin()));
}

static std::string State(const CashOutCell& offer, bool canPay) {
    constexpr int perDay = 2, unlimited = -1;
    // The order matters: a used-up offer says so even if the balance would cover it, and the
    // remaining count matters just for offers that cannot be paid yet. With 3 left of type 2 and
    // too few diamonds, the text is info_7 with a 3 in it.
    const char* key = offer.leftTime == 0           ? "kx_cash_out_task_info_8"
                      : canPay                      ? "kx_cash_out_task_info_4"
                      : offer.leftTime == unlimited ? "kx_cash_out_task_info_6"
                      : offer.leftType == perDay    ? "kx_cash_out_task_info_7"
                                                    : "kx_cash_out_task_info_5";
    return UIPage::GetL10NString(key, offer.leftTime);
}

void UICashOut_Bath::FullCell(const Cell& offer, SceneObject& cell) {
    const bool canPay = Diamonds().GetInt() >= offer.diamond;
    const std::string state = State(offer, canPay);
    // Both labels get the same text, but one is visible, depending on whether the balance reaches
    // the price. An equal amount is enough.
    for (auto [label, isShown] :
         {std::pair("bg/infobg_ketixian", canPay), {"bg/infobg_buketixian", !canPay}}) {
        cell.Child(label)->SetActive(isShown);
        Write(cell, std::string(label) + "/infotext", state);
    }
    const auto* row = Config::bath_hongbao_cash_outConfig::getInstace().getCell(offer.id);
    // The table's reward is the amount on the cell; an offer that the table does not know shows
    // its price in diamonds as money.
    Write(cell, "bg/tixiantext", BathDiamond::IntToRMB(row ? row->reward : offer.diamond));
    // An offer that is too dear can still be chosen, so that the player sees its condition.
    PartOf<Button>(cell, "bg")->interactable = offer.leftTime != 0;
    // This clears the mark of the chosen cell, so a choice has to follow the filling.
    Draw(cell, "bg", SpriteOf(notChosen));
}

void UICashOut_Bath::OnBtnSelectCashOutClick(std::size_t index) {
    // The index must lie within cellList. Going through the whole list takes the mark from the
    // cell chosen before.
    for (std::size_t i = 0; i < cellList.size(); ++i)
        Draw(*cells[i], "bg", SpriteOf(i == index ? chosen : notChosen));
    const Cell& offer = cellList[index];
    currCashOutID = offer.id;
    // Choosing another offer during a payment must not switch the button on again.
    btnCashOut->interactable = !isPaying;
    const std::string task = content + "Comp_Cell/taskinformation/";
    Write(task + "jindutiaobg/jinduText", Format("{0}/{1}", offer.currNum, offer.needNum));
    RegistCompent<Image>(task + "jindutiaobg/bar")->fillAmount =
        offer.needNum > 0 ? std::min(float(offer.currNum) / float(offer.needNum), 1.0f) : 1;
    if (const auto* row = Config::bath_hongbao_cash_outConfig::getInstace().getCell(offer.id))
        Write(task + "infoText",
              GetL10NString(row->tips, offer.needNum, BathDiamond::IntToRMB(offer.needNum)));
}

void UICashOut_Bath::SetPaying(bool isPaying) {
    this->isPaying = isPaying;
    btnCashOut->interactable = !isPaying;
}

void UICashOut_Bath::OnBtnCashOutClick() {
    // The button goes off before the request leaves, so a second tap cannot order the same payment
    // again.
    SetPaying(true);
    C2S_CashOut request;
    request.id = currCashOutID;
    QueueForScene<S2C_CashOut>(
        request, [this](int, const S2C_CashOut& reply) { OnCashOut_Success(reply); },
        [this](int, const auto&) {
            // It may be paid all the same: the save tells.
            ZRTHelperManager::RefreshSave([this] {
                SetPaying(false);
                if (isActive()) Refresh();
            });
        });
}

static std::string Reason(const S2C_CashOut& reply) {
    // The values for the text come joined by bars: "5|20" fills its first two places with 5 and
    // 20.
    const auto values = Split(reply.errVal, '|');
    return FormatText(UIPage::GetL10NString(reply.error),
                      std::vector<FormatValue>(values.begin(), values.end()));
}

// Who has left the page meanwhile is not followed.
void UICashOut_Bath::ShowResult(const std::string& news) const {
    if (isActive()) PageMgr::ShowPage("UICashOut_Feedback_Bath", news);
}

void UICashOut_Bath::OnCashOut_Success(const S2C_CashOut& reply) {
    // Has to come before FullGrid, whose choice leaves the button off as long as a payment is
    // open.
    SetPaying(false);
    TAManager::TADot(EventName(Config::Bath_TaEventNameEnumConfig::hongbao_cashout),
                     {{"NickName", Hub().nickName},
                      {"UserID", Hub().UID()},
                      {"Amount", std::to_string(reply.consumeDiamond)},
                      {"TaskID", reply.id},
                      {"FeedBack", reply.success ? "success" : reply.error}});
    // A refusal arrives as an ordinary reply with success unset. Balance and offers stay as they
    // are, and the reason is shown.
    if (!reply.success) return ShowResult("1|" + Reason(reply));
    // The balance is set before FullGrid, because each cell compares its price with it.
    Diamonds().SetDiamond(reply.leftDiamond);
    FullGrid(reply.cellList);
    ShowBalance();
    MainScreen::Shown().OnlyModifyMainDiamondByLogic();
    // The change is sent with its sign: 300 spent with 700 left gives 700 and -300.
    MessageCenter::BroadcastValueOfPlayerData::Send(
        MessageCenter::GameMessageDefine::BroadcastFinishModifyDiamond, reply.leftDiamond,
        -reply.consumeDiamond, 0, 0);
    ShowResult("0|" +
               GetL10NString("kx_cash_out_task_suc", BathDiamond::IntToRMB(reply.consumeDiamond)));
}

void UICashOutRecord_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("biaoti/fanhui");
    rows = {RegistObject("cashoutlist/Scroll View/Viewport/Content/tixianlist")};
}

void UICashOutRecord_Bath::Active() {
    OrdinaryPage::Active();
    // While a guide is running, the list goes back to offset zero, wherever it was scrolled
    // before.
    if (GuideDriver::Get().isGuiding())
        RegistCompent<ScrollView>("cashoutlist/Scroll View")->SetOffset({});
}

void UICashOutRecord_Bath::Refresh() {
    ShowCells(rows, 0);
    // The note for an empty list waits for the reply, so it does not flash up while the records
    // are still on their way.
    RegistObject("cashoutlist/none")->SetActive(false);
    QueueForScene<S2C_CashOutRecord>(
        C2S_CashOutRecord(), [this](int, const S2C_CashOutRecord& reply) {
            constexpr int paid = 1;
            std::vector<CashOutRecord> shown = reply.record;
            // Records in another state are dropped before the empty check, so the note can appear
            // although records came. States 1, 0, 1 leave the first and the third, shown as third,
            // first.
            std::erase_if(shown, [](const CashOutRecord& record) { return record.state != paid; });
            std::ranges::reverse(shown);  // the newest comes first
            RegistObject("cashoutlist/none")->SetActive(shown.empty());
            ShowCells(rows, shown.size());
            for (std::size_t i = 0; i < shown.size(); ++i) {
                Write(*rows[i], "bg/timeText", shown[i].time);
                Write(*rows[i], "bg/cashText",
                      Format("{0:0.00} {1}", shown[i].rmb, GetL10NString("kx_bighongbao_company")));
            }
        });
}

void UICashOut_Feedback_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    BindClose("info_group/Button");
}

void UICashOut_Feedback_Bath::Refresh() {
    // The page must be shown with a std::string, or any_cast throws. The reference points into
    // m_data and makes no copy.
    const auto& news = std::any_cast<const std::string&>(m_data);
    const bool isGood = news.starts_with("0|");
    for (auto [group, isShown] :
         {std::pair("info_group/suc", isGood), {"info_group/fail", !isGood}}) {
        RegistObject(group)->SetActive(isShown);
        // Cuts at the first bar, so later ones stay in the text: "1|a|b" shows "a|b". A text
        // without a bar is shown whole, as bad news.
        Write(std::string(group) + "/info/txt", news.substr(news.find('|') + 1));
    }
}

void UICashOutTips_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    RegistBtnAndClick("info_group/Button", [this] { OnGoto(); });
}

void UICashOutTips_Bath::Refresh() {
    // The reward stands in the row of the level just completed: on reaching level 5, row 4 is
    // read. Without such a row the amount is 0.
    const auto* done =
        Config::bath_levelConfig::getInstace().getCell(std::any_cast<int>(m_data) - 1);
    Write("info_group/group/cashtext", BathDiamond::IntToRMB(done ? done->reward : 0));
}

void UICashOutTips_Bath::OnGoto() {
    PageMgr::ClosePage(this);
    // The cash-out page opens from the callback, after the player data was asked for, because it
    // draws its balance from the save as soon as it shows.
    ZRTHelperManager::GetInstance()->C2S_GetPlayerData([] { PageMgr::ShowPage("UICashOut_Bath"); });
}
