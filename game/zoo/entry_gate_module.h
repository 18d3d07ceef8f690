#pragma once

#include "game/core/game_messages.h"
#include "game/core/game_module.h"
#include "game/zoo/dormant/entry_gate_prices.h"
#include "game/zoo/entry_gate.h"
#include "game/zoo/zoo_messages.h"
#include "game/zoo/zoo_records.h"
#include "platform/ordered_map.h"
#include "platform/scene.h"

namespace Game {

// The ticket gates of the zoo. Visitors reserve a place in a queue, take it, check in at its head
// and let the others move up. The signs of the gates show how many places are free.
class EntryGateModule : public GameModule, public EntryGatePrices {
public:
    explicit EntryGateModule(int orderID) : GameModule(orderID, ModuleType::Scene) {}
    void Init() override;
    void Release() override;
    void Tick(int) override {}

    void InitEntryData();         // the gates that the save has
    void AlterValue(int number);  // shows the free places of a gate

    static inline std::vector<int> sortEntryGateIDs;  // of the scene

    OrderedMap<int, std::shared_ptr<EntryGate>> entryGates;  // by ID
    bool isRandomEntry = true;    // else visitors take the first gate with a free place
    bool isOnlyOneEntry = false;  // only gate 1 lets in
    int entryNum = 0;

private:
    void OnAddVisitorToEntryQueuePlaceHolderApply(
        MessageCenter::AddVisitorToEntryQueuePlaceHolderApply& message);
    void OnAddVisitorToEntryQueueApply(MessageCenter::AddVisitorToEntryQueueApply& message);
    void OnGetEntryGateDataApply(MessageCenter::GetEntryGateDataApply& message);
    void OnEntryGateCheckInCDFinshedApply(MessageCenter::EntryGateCheckInCDFinshedApply& message);

    void AddGate(const GateData& data, int checkInCDVal);

    std::vector<EntryGate*> idleGates;  // with a free place

    // Dormant: not used by the zoo as it is.

public:
    // Takes the no-entry sign away from a gate, by its place among the gates.
    void OpenEntryGate(int number);

    static int GetPresentSceneTicketCell(int id);  // place of a gate among those of the scene
    static float GetCheckinSpeed(int entryID, int level);                    // visitors a minute
    static float GetCheckinSpeed(int entryID, int level, int changeNumber);  // gain of more levels
    static int GetCheckinCDValMs(int entryID, int level);
    static float GetAllEntryChargeValMs(int senceID);  // visitors a minute at all gates

private:
    void OnBroadcastEntryGatePureLevelOfPlayerData(
        MessageCenter::SetDetailValueOfPlayerData& message);
    void OnBroadcastEntryGateNumOfPlayerData(MessageCenter::SetValueOfPlayerData& message);
};

}
