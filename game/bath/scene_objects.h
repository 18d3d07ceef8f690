#pragma once

#include "platform/scene.h"

namespace Game {

// Switches an object of the scene. A scene may lack one that the tables name; it is skipped.
inline void SwitchObject(Ref<SceneObject> object, bool on) {
    if (object) object->SetActive(on);
}

}
