/*
 * Follows a bather with the camera in two stages: BeginTrace glides to it, and OnArrived then
 * fixes the offset that OnLateUpdate keeps. SetTraceEntity has to come before BeginTrace. The
 * bather is looked up by ID each time, so no pointer to one that left is held.
 */
#include "game/bath/easy_camera_trace.h"

#include "game/bath/entity_bather.h"
#include "game/core/entity_manager.h"
#include "platform/log.h"
#include "ui/framework/easy_camera_move.h"

void EasyCameraTrace::SetTraceEntity(Game::EntityBather& entity) {
    traceEntityID = entity.entityID;
}

Ref<Transform> EasyCameraTrace::Traced() const {
    auto* bather = EntityManager::GetInstance()->GetEntityMovable(traceEntityID);
    return bather ? bather->GetTrans() : nullptr;
}

void EasyCameraTrace::BeginTrace(float dur) {
    Log::Info("BeginTrace");
    Ref<Transform> bather = Traced();
    if (!bather) return;
    Owner().GetComponent<EasyCameraMove>()->FocusOnWorldPointAnimated(bather->Position(), dur,
                                                                      [this] { OnArrived(); });
}

void EasyCameraTrace::OnArrived() {
    Ref<Transform> bather = Traced();
    if (!bather) return;
    isTrace = true;
    beginTraceOffset = bather->Position() - Owner().Position();
    Ref<EasyCameraMove> movement = Owner().GetComponent<EasyCameraMove>();
    // If panning was already off, the flag stays unset and FinishTrace will not turn it on.
    if (!movement->ListeningEvents) return;
    wasCameraMovementEnabled = true;
    movement->DisablePanning();
}

void EasyCameraTrace::OnLateUpdate() {
    if (!isTrace) return;
    Ref<Transform> bather = Traced();
    // A hidden bather stands at this far-off place; the camera stays put instead of going after
    // it.
    if (bather && !(bather->Position() == Tessel::Const::Invisible_Postion))
        Owner().SetPosition(bather->Position() - beginTraceOffset);
}

void EasyCameraTrace::FinishTrace() {
    if (std::exchange(wasCameraMovementEnabled, false))
        Owner().GetComponent<EasyCameraMove>()->EnablePanning();
    isTrace = false;
}
