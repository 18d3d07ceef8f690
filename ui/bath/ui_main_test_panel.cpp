/*
 * Wires up the test panel of the main screen and carries out its buttons and typed commands.
 * BindTestPanel connects the two icons and the buttons, which change the balances in the local
 * save. OnClickGM reads a line from the input field and changes decoration fragments in the
 * current stage.
 */
#include "game/core/bath_player_data.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "net/publish_manager.h"
#include "ui/bath/ui_main_bath.h"

#include <algorithm>
#include <sstream>

using Game::GameConst;
using Game::GlobalData::BathStageData;
using Game::MessageCenter::BroadcastValueOfPlayerData;
using ID = Game::MessageCenter::GameMessageDefine;

// In test builds the pictures beside the balances open a panel that hands out money. The next
// answer of the server takes it back.
void UIMain_Bath::BindTestPanel() {
    const std::string panel = "SetMainShow/Debug";
    Ref<SceneObject> ObjDebug = RegistObject(panel);
    ObjDebug->SetActive(false);
    // Makes a click handler that flips the object between shown and hidden. The handler keeps its
    // own Ref, since it runs after this function has ended.
    auto toggle = [](Ref<SceneObject> object) {
        return [object] { object->SetActive(!object->Active()); };
    };
    // The handlers are bound in any build; this flag decides whether the two icons are enabled.
    const bool isTestBuild = Game::PublishManager::GetInstance()->isTestModel;
    RegistBtnAndClick("MoneyGroup/MoneyNumber/Icon", toggle(mainUIBtnBox))->SetEnabled(isTestBuild);
    RegistBtnAndClick("MoneyGroup/MoneyST/Icon", toggle(ObjDebug))->SetEnabled(isTestBuild);

    RegistBtnAndClick(panel + "/Btn_moneyx2", [] {
        const BigInt& coins = BathSave().GetCoin().GetBigInt();
        // Adds twice the balance: 500 coins bring 1000 more. An empty balance counts as 1000 and
        // brings 2000, since twice nothing would add nothing.
        BathSave().WarpAddCoin((coins > 0 ? coins : BigInt(1000)) * 2, true);
    });
    RegistBtnAndClick(panel + "/Btn_money0", [] {
        BathSave().SetCoin(0);
        // Pages such as UICreateScene_Bath refresh on this message, so the new balance has to be
        // announced.
        BroadcastValueOfPlayerData::Send(ID::BroadcastFinishModifyCoin, 0, 0, 0, 0);
    });
    RegistBtnAndClick(panel + "/Btn_diamondx2", [] {
        const int diamonds = BathSave().GetDiamond().GetInt();
        // Works as for the coins, but an empty balance counts as 10 and brings 20.
        BathSave().WarpAddDiamond((diamonds > 0 ? diamonds : 10) * 2, true);
    });
    RegistBtnAndClick(panel + "/Btn_diamond0", [] {
        BathSave().SetDiamond(0);
        BroadcastValueOfPlayerData::Send(ID::BroadcastFinishModifyDiamond, 0, 0, 0, 0);
    });
    RegistBtnAndClick(panel + "/GM/Button", [this] { OnClickGM(); });
}

// Commands for decorations: "ADDDC building slot fragments", "ADDDCALL fragments" and "ZERODCALL".
// A command that lacks a number does nothing.
void UIMain_Bath::OnClickGM() {
    // Scenes before the first one with decorations ignore all commands.
    if (BathSave().sceneID < GameConst::firstDecorationSceneID) return;
    std::istringstream words(
        RegistCompent<Text>("SetMainShow/Debug/GM/InputField/Text")->Content());
    std::string command;
    words >> command;
    // Small letters work too: "adddc 3 1 20" is read as ADDDC for building 3, slot 1, 20
    // fragments.
    std::ranges::transform(command, command.begin(), [](char c) { return char(std::toupper(c)); });

    BathStageData& stage = BathSave().GetBathStageData();
    // The amount comes from a function that is asked for each slot, so a command can give all
    // slots the same or each its own.
    auto forAllSlots = [&](auto fragments) {
        for (const auto& service : stage.GetServiceList())
            for (int slot = 0; slot < GameConst::maxDecorationPerService; ++slot)
                stage.AddDecoration(service->buildingID, slot, fragments(*service, slot));
    };
    int building, slot, fragments;
    // When a number is missing the reading fails, and none of the other branches matches the
    // command, so nothing changes.
    if (command == "ADDDC" && words >> building >> slot >> fragments) {
        // Slots count from 0: with a maximum of 4 they run from 0 to 3. The building has to exist
        // in this stage as well.
        const bool isSlot = slot >= 0 && slot < GameConst::maxDecorationPerService;
        if (isSlot && stage.GetService(building)) stage.AddDecoration(building, slot, fragments);
    } else if (command == "ADDDCALL" && words >> fragments) {
        forAllSlots([=](const auto&, int) { return fragments; });
    } else if (command == "ZERODCALL") {
        forAllSlots([](const auto& service, int number) {
            // Adding the negative of what the slot holds empties it: 7 and -7 give 0.
            return -service.decorationList[std::size_t(number)].fragment;
        });
    }
}
