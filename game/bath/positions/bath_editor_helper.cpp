/*
 * Loads a scene's prefabs by its ID and places them at the origin, ahead of their siblings; the
 * camera also gets the components that move, zoom and trace it.
 */
#include "game/bath/positions/bath_editor_helper.h"

#include "framework/resource_manager.h"
#include "game/bath/camera_frame.h"
#include "game/bath/easy_camera_trace.h"
#include "ui/framework/camer_view_zone.h"
#include "ui/framework/easy_camera_move.h"
#include "ui/framework/easy_camera_zoom.h"

namespace Game {

// The scene ID replaces the {0} in path: ID 3 loads prefabs/path_root_3.
static Ref<SceneObject> Place(const char* path, int sceneID) {
    Ref<SceneObject> object =
        Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(Format(path, sceneID));
    // Cuts the "(Clone)" suffix off the name. Without one, find gives npos and substr keeps the
    // whole name.
    object->SetName(object->Name().substr(0, object->Name().find("(Clone)")));
    object->SetPosition({});
    object->SetAsFirstSibling();
    return object;
}

void BathEditorHelper::LoadBuildIn(int sceneID) {
    Place("prefabs/littlezoo_buildinpos_root_{0}", sceneID);
}

void BathEditorHelper::LoadPath(int sceneID) { Place("prefabs/path_root_{0}", sceneID); }

void BathEditorHelper::LoadCamera(int sceneID) {
    // The markers around the camera stay where they are when it moves.
    Ref<SceneObject> camera = Place("prefabs/EasyCamera_{0}", sceneID)->Child("camera");
    camera->AddComponent<CameraFrame>();
    camera->AddComponent<EasyCameraMove>();
    camera->AddComponent<EasyCameraZoom>();
    camera->AddComponent<EasyCameraTrace>();
    camera->AddComponent<CamerViewZone>();
}

}
