#pragma once

namespace Game {

// Places the templates that belong to a scene: its camera, and for those who build scenes the roots
// of its places and paths. Each stands first in the scene and at its origin.
struct BathEditorHelper {
    static void LoadBuildIn(int sceneID);
    static void LoadPath(int sceneID);
    static void LoadCamera(int sceneID);
};

}
