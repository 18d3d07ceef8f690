/*
 * Keeps the income figures of the zoo up to date by marking them, not by computing them. Init
 * enters the open little zoos of the current scene and then listens; the handlers lead to Refresh,
 * which marks five figures as dirty and sends one message. The static functions work out the
 * income of a single little zoo from its config row, the number of animals and the player's
 * skills.
 */
#include "game/zoo/income_module.h"

#include "game/core/game_messages.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/zoo_income.h"
#include "game/zoo/zoo_messages.h"
#include "game/zoo/zoo_prices.h"
#include "tables/zoo/buildup.h"

using Tessel::MessageManager;

namespace Game {

using namespace MessageCenter;
using ID = GameMessageDefine;

void InComeModule::Init() {
    Refresh(true);
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&InComeModule::OnOpenNewLittleZoo>(ID::BroadcastOpenNewLittleZoo, this);
    // One handler serves three messages, because it needs nothing from their content.
    bus->Regist<&InComeModule::OnIncomeChanged>(ID::BroadcastBuyPenguinNormalAnimal, this);
    bus->Regist<&InComeModule::OnBroadcastSetPlayerGenius>(ID::BroadcastSetPlayerGenius, this);
    bus->Regist<&InComeModule::OnIncomeChanged>(ID::BroadcastPenguinLittleZooStage, this);
    bus->Regist<&InComeModule::OnIncomeChanged>(ID::BroadcastPenguinLittleZooLevel, this);
}

void InComeModule::Release() { Hub().zooIncomeData->Release(); }

// The offset lets a caller see another level without changing the data: at level 10 an offset of 1
// gives the income of level 11, and 0 that of today.
BigInt InComeModule::CalcPerTimeLittleZooIncomeCoin(const PenguinLittleZooModuleData& littleZoo,
                                                    int levelOffset) {
    return ZooPrices::IncomeCoin(
        Config::buildupConfig::getInstace().Row(littleZoo.littleZooID),
        littleZoo.level + levelOffset, littleZoo.stage, Zoo().GetTotalNormalAnimalNum(),
        Zoo().playerGenius.GetSkill(PlayerGeniusType::GeniusSkillIncreaseAllLittleZooCoin));
}

// Unlike coins, hearts do not depend on the level or stage.
BigInt InComeModule::CalcPerTimeLittleZooIncomeHeart(const PenguinLittleZooModuleData& littleZoo) {
    return ZooPrices::IncomeHeart(
        Config::buildupConfig::getInstace().Row(littleZoo.littleZooID),
        Zoo().GetTotalNormalAnimalNum(),
        Zoo().playerGenius.GetSkill(PlayerGeniusType::GeniusSkillIncreaseHeart));
}

void InComeModule::Refresh(bool shouldInitPerTimeLittleZoo) {
    ZooIncomeData& income = *Hub().zooIncomeData;
    if (shouldInitPerTimeLittleZoo) {
        // Emptied first, so that no little zoo of another scene stays among the entries.
        income.Release();
        // Level 0 counts as not open. The entries are added empty, and the mark set below shows
        // that they have yet to be worked out.
        for (const PenguinLittleZooModuleData& littleZoo : Zoo().penguinLittleZooModuleDatas)
            if (littleZoo.sceneID == Zoo().currSceneID && littleZoo.level > 0)
                income.perTimeLittleZooIncome.Add(littleZoo.littleZooID, {});
    }
    for (RefreshData* figures : std::initializer_list<RefreshData*>{
             &income.perTimeLittleZooIncome, &income.perMinsLittleZooIncome,
             &income.perMinsballoonReward, &income.perMinsGiftBoxReward, &income.perMinsClickShop})
        figures->isDirty = true;
    // Sent after all marks are set, so a listener that asks for a figure finds it marked.
    MessageManager::GetInstance()->Send(ID::BroadcastCalcLittleZooIncome);
}

void InComeModule::OnOpenNewLittleZoo(BroadcastOpenNewLittleZoo& message) {
    // The entry has to be added here, as Refresh without the flag does not look for newly opened
    // little zoos.
    Hub().zooIncomeData->perTimeLittleZooIncome.Add(message.littleZooID, {});
    Refresh(false);
}

// New study points and a new stage earn nothing yet.
void InComeModule::OnBroadcastSetPlayerGenius(SetDetailValueOfPlayerData& message) {
    if (message.detailVal > 0) Refresh(false);
}

void InComeModule::OnIncomeChanged(Tessel::MessageCenter::Message&) { Refresh(false); }

}
