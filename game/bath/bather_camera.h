#pragma once

namespace Game {

class EntityBather;

// The scene camera as the bathers know it: in the tutorial it follows one of them. The camera
// derives from this and makes itself known; until then nobody is followed.
class BatherCamera {
public:
    virtual ~BatherCamera() = default;

    static BatherCamera& Get() { return *Current(); }
    static void Set(BatherCamera& camera) { Current() = &camera; }

    virtual void SetTraceEntity(EntityBather& bather) {
        (void)bather;
    }  // whom to follow from now on
    virtual void FinishTrace() {}

private:
    static BatherCamera*& Current() {
        static BatherCamera none;
        static BatherCamera* camera = &none;
        return camera;
    }
};

}
