/*
 * Looks about once a second for an affordable purchase and moves its sign there. OnUpdate counts
 * down to Refresh, which asks ChooseService for a service and a seat, then switches the child
 * sign, gives its click tag the building and places the owner. Nothing is remembered between
 * looks, so a sign whose price can no longer be paid disappears at the next one.
 */
#include "game/bath/scene_invitation.h"

#include "game/bath/bath_scene_tags.h"
#include "game/bath/model_display.h"
#include "game/bath/model_service.h"
#include "game/bath/scene_objects.h"
#include "game/core/global_data_manager.h"
#include "game/core/guide_driver.h"
#include "tables/bath/bath_buildup.h"

namespace Game {

using GlobalData::ModelService;

namespace {

// The service with the most recent seat to buy, or else the latest whose price can be raised.
ModelService* ChooseService(const GlobalData::ModelServiceS& services, int& seat) {
    const GlobalData::ModelDisplay& coins = *Hub().modelDisplay;
    ModelService* raised = nullptr;
    // The first affordable seat ends the search at once, whereas a price raise is merely noted and
    // overwritten by later ones. A seat therefore wins even over a raise found earlier.
    for (const auto& [building, model] : services.modelDict) {
        const auto& row = Config::bath_buildupConfig::getInstace().Row(building);
        if (model->maxServiceQueue < row.seatnumber &&
            coins.CanPay(model->GetUpgradeMaxServiceFee().GetBigInt())) {
            // Seats count from 0, so the number owned is the index of the next: with 2 owned it is
            // seat 2.
            seat = model->maxServiceQueue;
            return model.get();
        }
        if (model->inComeLv < row.pricelvmax &&
            coins.CanPay(model->GetUpgradeIncomeFee().GetBigInt()))
            raised = model.get();
    }
    seat = 0;
    return raised;
}

}

void SceneInvitation::OnStart() { BathSceneSign::Add(&Owner()); }

void SceneInvitation::OnUpdate(float seconds) {
    rest -= seconds;
    if (rest < 0) Refresh();
}

void SceneInvitation::Refresh() {
    // Set before the early return below, so that a look without result also waits a second.
    rest = 1;
    // The child is switched, not the owner that carries this component and its countdown.
    const Ref<SceneObject> sign = Owner().Child(0);
    const auto* hub = &Hub();
    ModelService* service = nullptr;
    int seat = 0;
    if (hub->isLoadedModule && GuideDriver::ForceGuideFinished() &&
        !hub->modelServiceS->CanBuildNext())
        service = ChooseService(*hub->modelServiceS, seat);
    SwitchObject(sign, service);
    if (!service) return;
    sign->GetComponent<BathSceneClickTag>()->building = BathBuilding(service->buildingID);
    // Over a seat in use hangs the ring of the service: it keeps to the left of it.
    const float aside = seat ? 0 : 1.1f;
    // If there is no such place, the owner stays where it was.
    if (const auto place = hub->modelServiceS->GetCreateNPC(service->buildingID, seat))
        Owner().SetPosition(place->Position() + Vector3{aside, 3.2f, aside});
}

}
