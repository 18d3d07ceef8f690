/*
 * Binds test buttons that change money, stars, buffs and levels, try out an absence and choose a
 * crossroad stage. Awake ties each button to a small handler; some send the messages that carry
 * changes of player data, others write to the save directly. Typed numbers pass through ReadNumber
 * first, and the three level buttons get their step from GetNeedUpLv.
 */
#include "ui/zoo/ui_test_tool_window_page.h"

#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/zoo_income.h"
#include "game/zoo/zoo_logic_tables.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "tables/zoo/parking.h"
#include "tables/zoo/ticket.h"
#include "ui/framework/prompt_text.h"

#include <charconv>
#include <optional>

using namespace Game::MessageCenter;
using ID = GameMessageDefine;

static const std::string panel = "TestToolButtonPanel/Panel/";
static const std::string cells = "TestToolTablePanel/CellGroup/";

static Game::GlobalData::PlayerData& Save() { return *Hub().playerData; }

template <class... T>
static void Prompt(const std::string& text, const T&... args) {
    PromptText::CreatePromptText_TestUI(Format(text, args...));
}

// Clears a field that holds anything but a whole number.
static std::optional<int> ReadNumber(InputField& field) {
    const std::string& text = field.Content();
    const char* end = text.data() + text.size();
    int number = 0;
    const auto read = std::from_chars(text.data(), end, number);
    // Both checks are needed: "12a" reads as 12 without an error but stops before the end, while
    // empty or overflowing text sets the error. A minus sign is accepted, a plus sign or a leading
    // space is not.
    if (read.ec == std::errc() && read.ptr == end) return number;
    Prompt("输入字符串不是纯数字");
    field.SetContent("");
    return {};
}

void UITestToolWindowPage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    OfflineTimeText = RegistCompent<InputField>(cells + "OfflineTime/OfflineTimeText");
    CrossRoadStageIDText = RegistCompent<InputField>(cells + "CrossRoadTest/CrossRoadStageID");
    BindMoney();
    BindLevels();
    RegistBtnAndClick(cells + "OfflineTime/TestOfflineTime", [this] { CalcOffline(); });
    RegistBtnAndClick(cells + "CrossRoadTest/CrossRoadStageSet", [this] { SetCrossRoadStage(); });
    RegistBtnAndClick(cells + "CrossRoadTest01/CrossRoadStrengthSet", [] {
        Tessel::MessageInt::Send(ID::AddStrength, Config::globalConfig::getInstace().MaxStrength);
    });
}

void UITestToolWindowPage::BindMoney() {
    RegistBtnAndClick(panel + "TestAddCoin", [] {
        // Adds the balance to itself, so 500 coins become 1000 and an empty purse stays empty.
        SetValueOfPlayerData::Send(ID::AddCoinOfPlayerDataMSSC, 0, Coins(), 0);
    });
    RegistBtnAndClick(panel + "TestClearCoin", [] {
        // Adding the negated balance brings it to zero. The coins noted for scenes the player has
        // left are held apart, so they are cleared separately.
        SetValueOfPlayerData::Send(ID::AddCoinOfPlayerDataMSSC, 0, BigInt(-Coins()), 0);
        Hub().leaveSceneCoinData->LeaveSceneCoinDict.Clear();
    });
    RegistBtnAndClick(panel + "TestAddStar", [] {
        // The save is changed at once and the broadcast carries the new total, so that open pages
        // which listen for it, such as UIReceivePage, draw it.
        BroadcastValueOfPlayerData::Send(ID::BroadcastStarOfPlayerData, Zoo().star += 10, 0, 0, 0);
    });
    RegistBtnAndClick(panel + "TestClearBuffTime", [] {
        constexpr int shortened = 14;
        for (const auto& buff : Zoo().buffList)
            if (buff->buffID == shortened) buff->CD.cd -= 3600;
    });
    RegistBtnAndClick(cells + "TestUpgrade/TestAddDiamond",
                      [] { SetValueOfPlayerData::Send(ID::SetDiamondOfPlayerData, 1000, 0, 0); });
}

// Levels

int UITestToolWindowPage::GetNeedUpLv(const std::vector<int>& array, int level) {
    // The array holds the level at which each range ends. In {10, 25, 50}, if level 12 is placed
    // in the second range, the result is 25 - 12 = 13. An index outside the array throws, a
    // negative one too, since the cast makes it huge.
    return array.at(std::size_t(Game::PlayerDataModule::FindLevelRangIndex(array, level))) - level;
}

void UITestToolWindowPage::BindLevels() {
    RegistBtnAndClick(cells + "TestUpgrade/ParkingUpLv", [this] { ParkingUpLv(); });
    RegistBtnAndClick(cells + "TestUpgrade/TicketUpLv", [this] { TicketUpLv(); });
    RegistBtnAndClick(cells + "TestUpgrade/LittleZooUpLv", [this] { LittleZooUpLv(); });
}

void UITestToolWindowPage::ParkingUpLv() {
    const int level = Save().GetParkingCenterDataIDIndexOfDataIdx(-1).parkingProfitLevel;
    const int levels =
        GetNeedUpLv(Hub().logicTableParkingData->Row(Zoo().currSceneID).lvshage, level);
    // What is sent is the number of levels to gain, not the level to reach.
    SetDetailValueOfPlayerData::Send(ID::SetParkingProfitLevelOfPlayerData, levels, 0, 0);
    Prompt("开始升级停车场门票等级= {0}  增加= {1}", level, levels);
}

void UITestToolWindowPage::TicketUpLv() {
    // The ranges are read from the first gate of the current scene, so the scene needs at least
    // one gate.
    const int gateID = Hub().logicTableEntryGate->GetSortGateIDs(Zoo().currSceneID)->front();
    const int levels = GetNeedUpLv(Config::ticketConfig::getInstace().Row(gateID).lvshage,
                                   Save().GetEntryDateDataIDIndexOfDataIdx(-1).entryTicketsLevel);
    SetDetailValueOfPlayerData::Send(ID::SetEntryGateLevelOfPlayerData, levels, 0, 0);
    Prompt("开始升级售票口门票等级+{0}", levels);
}

void UITestToolWindowPage::LittleZooUpLv() {
    // -1 means that no little zoo is chosen; leaving here keeps it from being looked up in the
    // table.
    if (littleZooID == -1) return Prompt("升级动物栏前先点击下动物栏");
    const int levels =
        GetNeedUpLv(Config::buildupConfig::getInstace().Row(littleZooID).lvshage,
                    Save().GetLittleZooModuleData(littleZooID).littleZooTicketsLevel);
    // Here the ID takes the first place and the levels the second; the parking and ticket messages
    // carry the levels first.
    SetDetailValueOfPlayerData::Send(ID::SetLittleZooTicketsLevelPlayerData, littleZooID, levels,
                                     0);
    Prompt("开始升级动物栏门票等级+{0}", levels);
}

// The rest

void UITestToolWindowPage::CalcOffline() {
    const auto seconds = ReadNumber(*OfflineTimeText);
    if (!seconds) return;
    // The flag and the time have to be in place before the message below asks for the calculation.
    // UIOfflineRewardPage resets both when it hides.
    Hub().isTestOfflineRewardPage = true;
    Hub().isTestOfflineRewardTime = *seconds;
    Tessel::MessageManager::GetInstance()->Send(ID::CalcOffline);
}

void UITestToolWindowPage::SetCrossRoadStage() {
    const auto stage = ReadNumber(*CrossRoadStageIDText);
    if (!stage) return;
    // The field names the stage to play next, while the save holds the one before it: typing 5
    // stores 4.
    Save().playerLittleGame.stageID = *stage - 1;
    Prompt("设置成功");
    OnClickClose();
}
