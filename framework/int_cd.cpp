/*
 * Runs sets of countdowns that call back when they end. Both sets keep finished entries in their
 * list, stopped, until Release, so the holder of a countdown can reset and run it again. Callbacks
 * may change the set that is calling them, and each Tick guards against that in its own way.
 */
#include "framework/int_cd.h"

namespace Tessel {

std::shared_ptr<IntCD> MultiIntCD::AddCD(int cdVal, Callback callback) {
    auto cd = std::make_shared<IntCD>(cdVal);
    cd->Run();
    cdCallbackDict.push_back({cd, std::move(callback)});
    return cd;
}

void MultiIntCD::Tick(int deltaTimeMS) {
    if (!CouldRun()) return;
    for (const Entry& entry : cdCallbackDict) {
        entry.cd->Tick(deltaTimeMS);
        if (!entry.cd->IsRunning() || entry.cd->cd > 0) continue;
        // Stopped before the callback, so that the callback can run it again for another period.
        entry.cd->Stop();
        Entry finished = entry;  // the callback may add countdowns or release all
        // The elapsed time includes the overshoot: a period of 1000 that ends with cd at -6
        // reports 1006.
        if (finished.callback) finished.callback(finished.cd->org - finished.cd->cd, *finished.cd);
        // The callback may have changed the list, which would make the loop's iterator invalid.
        return;
    }
}

void MultiIntCD::Release() {
    for (const Entry& entry : cdCallbackDict) entry.cd->Stop();
    cdCallbackDict.clear();
}

std::shared_ptr<IntCD> VoidParamIntCDs::AddCD(int cdVal, std::shared_ptr<IVoidParam> voidParam,
                                              VoidParamIntCD::Callback cdCallback,
                                              VoidParamIntCD::Callback tickCallback) {
    CDs.push_back(std::make_shared<VoidParamIntCD>(VoidParamIntCD{
        IntCD(cdVal), std::move(voidParam), std::move(cdCallback), std::move(tickCallback)}));
    IntCD& cd = CDs.back()->CD;
    cd.Run();
    // This pointer leads to the countdown but shares ownership of the whole entry, so it stays
    // valid after Release.
    return {CDs.back(), &cd};
}

void VoidParamIntCDs::Tick(int deltaTimeMS) {
    if (!CouldRun()) return;
    isTicking = true;
    // Goes by index and reads the size anew each time, because a callback may add entries or clear
    // the list.
    for (std::size_t i = 0; i < CDs.size(); ++i) {
        VoidParamIntCD& entry = *CDs[i];
        entry.CD.Tick(deltaTimeMS);
        if (!entry.CD.IsRunning()) continue;
        if (entry.CD.cd > 0) {
            if (entry.tickCB) entry.tickCB(entry.CD, entry.cbParam.get());
        } else {
            entry.CD.Stop();
            if (entry.cb) entry.cb(entry.CD, entry.cbParam.get());
        }
    }
    isTicking = false;
    released.clear();
}

void VoidParamIntCDs::Release() {
    for (auto& entry : CDs) {
        entry->CD.Stop();
        // Keeps the entry alive whose callback may be running right now; Tick drops it after its
        // loop.
        if (isTicking) released.push_back(entry);
    }
    CDs.clear();
    Stop();
}

}
