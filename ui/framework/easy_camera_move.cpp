#include "ui/framework/easy_camera_move.h"

#include "platform/assets.h"

void EasyCameraMove::OnCreate() {
    SingletonMono::OnCreate();
    transCameraMinXMinZ = Owner().Child("min_x_min_z");
    transCameraMaxXMaxZ = Owner().Child("max_x_max_z");
}
