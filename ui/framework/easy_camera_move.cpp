#include "ui/framework/easy_camera_move.h"

#include "platform/assets.h"

void EasyCameraMove::OnCreate() {
    SingletonMono::OnCreate();
    transCameraMinXMinZ = Owner().Parent()->Child("transCameraMinXMinZ");
    transCameraMaxXMaxZ = Owner().Parent()->Child("transCameraMaxXMaxZ");
}
