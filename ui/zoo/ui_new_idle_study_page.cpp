/*
 * Shows the skills of the player's genius stage as cells of a scrolling grid, with one more cell
 * for the way to the next stage while there is one. Refresh fills the list of rows from the
 * stage's table, and OnCellUpdate picks what a cell shows by its index in that list, so the list
 * has to be filled before cells are drawn. The buttons change nothing here: they send
 * SetPlayerGenius, and the page redraws when BroadcastSetPlayerGenius arrives.
 */
#include "ui/zoo/ui_new_idle_study_page.h"

#include "framework/miner_big_int.h"
#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/game_point_new.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_logic_tables.h"
#include "tables/zoo/global.h"
#include "tables/zoo/study.h"
#include "tables/zoo/studyexplain.h"

using Game::PlayerGeniusSkill;
using Game::PlayerGeniusType;
using Game::MessageCenter::SetDetailValueOfPlayerData;
using Tessel::MinerBigInt;
using ID = Game::MessageCenter::GameMessageDefine;

static Game::PlayerGenius& Genius() { return Zoo().playerGenius; }

UINewIdleStudyPage::UINewIdleStudyPage() : ZooPage("UIPrefab/NewIdleStudy") {
    HandleWhileShown<&UINewIdleStudyPage::OnBroadcastNeedUpdataUI>(ID::BroadcastSetPlayerGenius);
}

void UINewIdleStudyPage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    NumberGroup_Text = RegistCompent<Text>("UIPage/NumberGroup/Text_1");
    scrollGridVertical =
        AddGrid("UIPage/Studygroup", "Cell", [this](ScrollGridCell& cell) { OnCellUpdate(cell); });
}

void UINewIdleStudyPage::Refresh() {
    // The stage in the save must have rows in the table, since its dictionary is dereferenced
    // directly; the lookup for stage + 1 is the one that may give null.
    const int stage = Genius().geniusStage;
    studyCellList.clear();
    // The need is a sum over the stage's skills: three rows with an upgradelevel of 5 ask for 15
    // levels in total, however the player spreads them.
    stageUpgradeNeedLV = 0;
    for (const auto& [type, row] : *Hub().logicTablePlayerGenius->GetPlayerGeniusStageDic(stage)) {
        studyCellList.push_back(row);
        stageUpgradeNeedLV += row->upgradelevel;
    }
    NumberGroup_Text->SetContent(GetL10NString("Ui_Text_147", stage));
    // One extra cell at the end leads to the next stage: four skills give five cells, and index 4
    // lies past the list. In the last stage there are just the four.
    const bool hasNext = Hub().logicTablePlayerGenius->GetPlayerGeniusStageDic(stage + 1);
    scrollGridVertical->SetCellCount(int(studyCellList.size()) + hasNext);
    scrollGridVertical->RefreshAllCells();
}

// detailVal tells what has changed: 0 is the stage, -1 the points, and another value the type of a
// skill.
void UINewIdleStudyPage::OnBroadcastNeedUpdataUI(SetDetailValueOfPlayerData& message) {
    Refresh();
    auto* analytics = Game::GamePoint_New::GetInstance();
    if (message.detailVal == 0)
        analytics->GamePoint_study_levelup(Genius().geniusStage);
    else if (message.detailVal != -1)  // which adds points
        analytics->GamePoint_skill_levelup(
            message.detailVal, Genius().GetSkill(PlayerGeniusType(message.detailVal)).level);
}

void UINewIdleStudyPage::OnCellUpdate(ScrollGridCell& cell) {
    const auto place = std::size_t(cell.index);
    const bool isSkill = place < studyCellList.size();
    // Both groups are switched each time, so that a cell which showed a skill can turn into the
    // stage cell and back.
    Ref<SceneObject> skill = cell.Owner().Child("StudySkillGroup");
    Ref<SceneObject> stage = cell.Owner().Child("StudyStageGroup");
    skill->SetActive(isSkill);
    stage->SetActive(!isSkill);
    if (isSkill)
        InitStudySkillGroupCellUI(*skill, *studyCellList[place]);
    else
        InitStudyStageGroupCellUI(*stage);
}

// What a level of a skill brings, and what all of them do by now.
static std::string Explain(const Config::studyCell& row, const PlayerGeniusSkill& skill) {
    const std::string& text =
        UIPage::GetL10NString(Config::studyexplainConfig::getInstace().Row(row.studytype).explain);
    const double rate = skill.rateNormalData;
    switch (skill.playerGeniusType) {
        case PlayerGeniusType::GeniusSkillIncreaseAllLittleZooCoin: {
            // The big rate counts in tenths: 15 stands for 1.5 times the coins and gives 15 * 10 -
            // 100, shown as 50%.
            const BigInt percent = skill.rateBigData.coinBigInt * 10 - 100;
            return Format(text, row.advance / 10, MinerBigInt::ToDisplay(percent) + "%");
        }
        case PlayerGeniusType::GeniusSkillReduceUpgradeLittileZoo:
        case PlayerGeniusType::GeniusSkillReduceBuyAnimal:
            // Here the rate is the part of the price that remains, so 0.95 reads as 5.000% saved.
            return Format(text, row.advance * 100, Format("{0:0.000}%", (1 - rate) * 100));
        case PlayerGeniusType::GeniusSkillIncreaseDoubleHeartP:
            return Format(text, row.advance * 100, Format("{0:0}%", rate * 100));
        case PlayerGeniusType::GeniusSkillIncreaseOfflineReward:
            // At level 0 one is taken off, so a rate of 1 reads as 0; from level 1 on the rate is
            // shown as it stands.
            return Format(text, row.advance, skill.level == 0 ? rate - 1 : rate);
        default: return Format(text, row.advance * 100, Format("{0:0.000}%", (rate - 1) * 100));
    }
}

void UINewIdleStudyPage::InitStudySkillGroupCellUI(const SceneObject& form,
                                                   const Config::studyCell& row) {
    const PlayerGeniusSkill& skill = Genius().GetSkill(PlayerGeniusType(row.studytype));
    const auto& words = Config::studyexplainConfig::getInstace().Row(row.studytype);
    Draw(form, "Parameter/Icon", SpriteOf(words.icon));
    Write(form, "Parameter/Text_1", GetL10NString(words.title));
    Write(form, "Parameter/Text_2", Explain(row, skill));
    Write(form, "Parameter/LvNumber", std::to_string(skill.level));
    // The slider covers this stage's share alone: level 12 between the limits 10 and 20 counts as
    // 2 of 10.
    form.Child("Parameter/Slider")
        ->GetComponent<Slider>()
        ->SetValue(AddPercentage(skill.level - row.lowerlimit, row.upperlimit - row.lowerlimit));
    const bool isFull = skill.level >= row.upperlimit;
    Write(form, "StudyButton/Text", isFull ? "MAX" : std::to_string(row.studycast));
    Ref<Button> button = form.Child("StudyButton")->GetComponent<Button>();
    // Type and price are copied into the handler, and the price goes out negative because it is
    // taken from the points.
    BindCellButton(button, [type = row.studytype, price = row.studycast] {
        SetDetailValueOfPlayerData::Send(ID::SetPlayerGenius, type, -price, 0);
    });
    // Despite the function's name, true means that the button can be used.
    SwitchButtonUnClickable(button, !isFull && Genius().geniusPoint >= row.studycast);
}

// Levels up to a row's lowerlimit belong to earlier stages and don't count: skills at 7 and 5,
// both with a lowerlimit of 5, give 2. It reads studyCellList, so Refresh must have run for the
// present stage.
int UINewIdleStudyPage::GetGeniusStageUpgradeLv() const {
    int levels = 0;
    for (const Config::studyCell* row : studyCellList)
        levels += Genius().GetSkill(PlayerGeniusType(row->studytype)).level - row->lowerlimit;
    return levels;
}

void UINewIdleStudyPage::InitStudyStageGroupCellUI(const SceneObject& form) {
    const int price = Config::globalConfig::getInstace().taskupgradecast;
    const int next = Genius().geniusStage + 1, bought = GetGeniusStageUpgradeLv();
    const bool isReady = bought >= stageUpgradeNeedLV;
    Write(form, "Parameter/Text_1", GetL10NString("Ui_Text_157", next));
    Ref<Slider> progress = form.Child("Parameter/Slider")->GetComponent<Slider>();
    progress->SetValue(AddPercentage(bought, stageUpgradeNeedLV));
    // The slider and the price take turns: progress shows until enough levels are bought, then the
    // price.
    progress->Owner().SetActive(!isReady);
    form.Child("Parameter/Study")->SetActive(isReady);
    Write(form, "Parameter/Study/StudyNumber", std::to_string(price));
    Ref<Button> button = form.Child("Parameter")->GetComponent<Button>();
    // The 0 in the place of a skill type means the stage, as in OnBroadcastNeedUpdataUI.
    BindCellButton(button, [] { SetDetailValueOfPlayerData::Send(ID::SetPlayerGenius, 0, -1, 0); });
    SwitchButtonUnClickable(button, isReady && Genius().geniusPoint >= price);
}
