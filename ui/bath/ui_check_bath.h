#pragma once

#include "game/core/game_messages.h"
#include "ui/framework/ordinary_page.h"

namespace Game::GlobalData {
class ModelCheckOut;
}

// The check-out counters of the scene: how fast each is, who waits there, and what the next level
// or another counter costs.
class UICheckOut_Bath : public OrdinaryPage {
public:
    UICheckOut_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void Hide() override;

private:
    // The row of a counter.
    struct CheckOutUIData {
        Ref<SceneObject> goCell;
        Ref<Text> txtbuilding;
        Ref<Text> txtLv;
        Ref<Text> txtCD;
        std::string transCD;
        Ref<Text> txtwait;
        Ref<Button> btnCreate;
        Ref<Text> txtUpgradeFee;
        Ref<SceneObject> imgMaxLv;
    };

    CheckOutUIData BindRow(int idx);
    void RefreshCreate();
    void RefreshRow(const CheckOutUIData& row, Game::GlobalData::ModelCheckOut& counter);
    void CreateCheckOut();
    void UpgradeCheckOut(int idx);
    void OnCreateCheckOutReply(Game::MessageCenter::SetDetailValueOfPlayerData& message);

    std::vector<CheckOutUIData> checkOutUIDataList;  // by the counter's number

    // What the next counter takes.
    Ref<Button> btnCreate;
    Ref<Text> txtCreateCheckOutFee;
    Ref<Text> txtCreateInfo;
    std::string orgCreateInfo;
    Ref<SceneObject> imgCreateMax;

    Ref<Text> txtNumCheckOut;
    Ref<Text> txtCheckOutCD;
    std::string transCheckOutCD;
};
