#pragma once

#include "game/core/server_records.h"
#include "ui/framework/ordinary_page.h"

namespace Game::ServerMessage {
struct S2C_CashOut;
}

// Turns diamonds into money: the offers that the game server grants, their conditions, and the
// button that takes one.
class UICashOut_Bath : public OrdinaryPage {
public:
    UICashOut_Bath() : OrdinaryPage("UIPrefab/Bath/UICashOut_Bath 3") {}

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void Hide() override;

    void OnBtnCashOutClick();

private:
    using Cell = Game::ServerMessage::CashOutCell;

    void ShowBalance();
    void FullGrid(const std::vector<Cell>& list);
    void FullCell(const Cell& offer, SceneObject& cell);
    void OnBtnSelectCashOutClick(std::size_t index);
    void SetPaying(bool isPaying);
    void ShowResult(const std::string& news) const;
    void OnCashOut_Success(const Game::ServerMessage::S2C_CashOut& reply);

    std::vector<Cell> cellList;
    std::vector<Ref<SceneObject>> cells;
    int currCashOutID = 0;
    bool isPaying = false;  // until the outcome shows

    Ref<Button> btnCashOut;
    Ref<SceneObject> mask;  // until the offers are there
};

// What was paid out so far.
class UICashOutRecord_Bath : public OrdinaryPage {
public:
    UICashOutRecord_Bath() : OrdinaryPage("UIPrefab/Bath/UICashOutList_Bath") {}
    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;

private:
    std::vector<Ref<SceneObject>> rows;
};

// The server's word on a cash-out. It is shown with a text: "0|" before good news, "1|" before bad.
class UICashOut_Feedback_Bath : public OrdinaryPage {
public:
    UICashOut_Feedback_Bath() : OrdinaryPage("UIPrefab/Bath/UICashOut_feedback_Bath") {}
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
};

// What a new level brought, and the way to cash it out. It is shown with the level.
class UICashOutTips_Bath : public OrdinaryPage {
public:
    UICashOutTips_Bath() : OrdinaryPage("UIPrefab/Bath/UICashOutTips_Bath") {
        caller = UICaller::News;
    }
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void OnGoto();
};
