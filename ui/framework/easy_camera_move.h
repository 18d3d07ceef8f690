#pragma once

#include "framework/singleton.h"

// The camera that looks down on the bath centre. Its template brings the markers that bound it.
class EasyCameraMove : public Tessel::Common::SingletonMono<EasyCameraMove> {
public:
    void OnCreate() override;

    Ref<Transform> transCameraMinXMinZ;
    Ref<Transform> transCameraMaxXMaxZ;
};
