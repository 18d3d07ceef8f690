/*
 * Builds the check-out counters of a stage, picks the least busy one for a bather and keeps count
 * of payments that the server has yet to confirm. ModelCheckOutS owns a ModelCheckOut for each
 * counter, made from the save and the cashier table and keyed by the counter's number. A payment
 * enters through AddCheckOutServiceToReadySend, and its coins are part of UnconfirmedCoins, which
 * the display adds to the saved balance. CouldCreate decides whether the next counter can be
 * bought.
 */
#include "game/bath/model_check_out.h"

#include "game/bath/model_display.h"
#include "game/bath/model_service.h"
#include "game/bath/positions/scene_buildin_pos_manager.h"
#include "game/bath/rates.h"
#include "game/bath/scene_objects.h"
#include "game/core/bath_logic_tables.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "game/core/model_permanent_buff.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_scene.h"

namespace Game::GlobalData {

static const Config::bath_casherCell& CasherCell(int counter) {
    return Config::bath_casherConfig::getInstace().Row(counter);
}

void ModelCheckOut::Init(int counter, int seats, int waitCount, int speedLv, float distance) {
    // The fee and the speed below are looked up by idxQueue and cdLv, so both are set first.
    idxQueue = counter;
    cdLv = speedLv;
    space = distance;
    Open(seats, waitCount);
    Vector3 place = SceneBuildinPosManager::GetInstance()
                        ->Places(CheckOutCounter)
                        .visitPosList.at(std::size_t(counter));
    // The queue runs from the counter towards smaller x: at x 10 with a space of 1.5, the head
    // waits at 8.5 and the next at 7.
    for (int i = 1; i <= waitCount; ++i)
        queuePos.push_back({place.x - float(i) * space, 0, place.z});
    GetUpgradeCDLvFee();
    RefreshCD();
}

void ModelCheckOut::RefreshCD() {
    serviceCDPerMinu =
        Rates::CheckOuts(CasherCell(idxQueue), cdLv,
                         Hub().modelPermanentBuff->GetBuffVal(TypePermanentBuff::CheckOutCD));
    serviceCD = Rates::ServiceMS(serviceCDPerMinu);
}

BathCoin& ModelCheckOut::GetUpgradeCDLvFee() {
    upgradeCDLvFee.SetCoin(Rates::CheckOutFee(CasherCell(idxQueue), cdLv));
    return upgradeCDLvFee;
}

void ModelCheckOutS::Init() {
    // Finds the cashiers and hides all but the first, so that the loop can show one for each
    // counter owned. They are matched by position in the list, not by building ID.
    AddServiceNPC(GameConst::checkOutNPC);
    int place = 0;
    for (const auto& counter : Hub().bathPlayerData->GetBathStageData().GetCheckOutList()) {
        AddModel(counter->buildingID, GameConst::maxCheckOutService, GameConst::maxCheckOutWait,
                 counter->cdLv, GameConst::checkOutSpace);
        SwitchObject(GetServiceNPC(place++), true);
    }
}

void ModelCheckOutS::Release() {
    serviceNPCList.clear();
    // Destroys the counters, so pointers from GetModel must not be kept past this.
    modelDict.Clear();
    // Reports outlive the scene, but the next one has coins of its own.
    sendCoinDict.Clear();
    readySendCoin = 0;
}

bool ModelCheckOutS::AddModel(int idxQueue) {
    auto counter = Hub().bathPlayerData->GetBathStageData().GetCheckOut(idxQueue);
    // A counter that already stands keeps its queue; asking for it again gives false.
    if (!counter || modelDict.Contains(idxQueue)) return false;
    AddModel(idxQueue, GameConst::maxCheckOutService, GameConst::maxCheckOutWait, counter->cdLv,
             GameConst::checkOutSpace);
    return true;
}

void ModelCheckOutS::AddModel(int idxQueue, int seats, int waitCount, int cdLv, float space) {
    auto model = std::make_unique<ModelCheckOut>();
    model->Init(idxQueue, seats, waitCount, cdLv, space);
    modelDict.Add(idxQueue, std::move(model));
}

ModelCheckOut* ModelCheckOutS::GetModel(int buildingID) {
    auto* model = modelDict.Find(buildingID);
    return model ? model->get() : nullptr;
}

ModelCheckOut* ModelCheckOutS::ChooseHoldModle() {
    ModelCheckOut* best = nullptr;
    for (const auto& [counter, model] : modelDict) {
        if (!model->isActive) continue;
        // On equal load the lower number wins: loads 3, 2, 2 for counters 0, 1, 2 give counter 1.
        // Bathers being served do not count.
        if (!best || std::pair(model->Load(), counter) < std::pair(best->Load(), best->idxQueue))
            best = model.get();
    }
    return best;
}

BathCoin ModelCheckOutS::GetCreateCheckOutFee(int buildingID) const {
    BathCoin fee;
    fee.SetCoin(BigInt(CasherCell(buildingID).opencost));
    return fee;
}

// A text with the name of what it speaks of.
static std::string Tip(const char* key, const std::string& nameKey) {
    return Format(Hub().i18n->GetL10N(key), Hub().i18n->GetL10N(nameKey));
}

void ModelCheckOutS::AddCheckOutServiceToReadySend(int buildingID) {
    readySendCheckOutList.push_back(buildingID);
    // The price is added as it stands at payment, so a later change of inCome leaves this sum
    // alone. The service must have a model.
    readySendCoin += Hub().modelServiceS->GetModel(buildingID)->inCome.GetBigInt();
}

BigInt ModelCheckOutS::UnconfirmedCoins() const {
    BigInt sum = readySendCoin;
    for (const auto& [batchID, coins] : sendCoinDict) sum += coins;
    return sum;
}

// The checks run in order and the first that fails decides the answer. The info stays orgInfo
// unless a tip replaces it, which happens for -1 when a further scene exists and for -3.
int ModelCheckOutS::CouldCreate(int sceneID, const std::string& orgInfo, std::string& info) {
    info = orgInfo;
    int built = int(modelDict.size());
    if (built >= Hub().logicTableBathCasher->GetNumCheckOut(sceneID)) {
        int nextScene = Hub().bathPlayerData->sceneID + 1;
        if (const auto* scene = Config::bath_sceneConfig::getInstace().getCell(nextScene))
            info = Tip("Build_tips_2", scene->scenename);
        return -1;
    }
    // Counters are numbered from 0, so the count of those built is the row of the next: with 2
    // built, row 2.
    const auto* cell = Config::bath_casherConfig::getInstace().getCell(built);
    if (!cell) return -2;
    // An open of 0 asks for no service.
    if (cell->open && !Hub().modelServiceS->GetModel(cell->open)) {
        info =
            Tip("Build_tips_1", Config::bath_buildupConfig::getInstace().Row(cell->open).buildname);
        return -3;
    }
    return Hub().modelDisplay->CanPay(BigInt(cell->opencost)) ? 0 : -4;
}

void ModelCheckOutS::AddServiceNPC(const std::string& mark) {
    int count = Hub().logicTableBathCasher->GetNumCheckOut(Hub().bathPlayerData->sceneID);
    for (int i = 0; i < count; ++i) {
        serviceNPCList.push_back(SceneObject::Find(mark + std::to_string(i)));
        if (i) SwitchObject(serviceNPCList.back(), false);
    }
}

Ref<SceneObject> ModelCheckOutS::GetServiceNPC(int idx) {
    return idx >= 0 && idx < int(serviceNPCList.size()) ? serviceNPCList[std::size_t(idx)]
                                                        : nullptr;
}

}
