#pragma once

#include "platform/ui/canvas.h"
#include "ui/framework/ui_page.h"

// The top of the user interface: a layer for each type of page, later ones above. It is made on
// first use and outlives scene changes, with all views below it.
class UIRoot : public Component {
public:
    static UIRoot& Instance();

    Ref<SceneObject> root;
    Ref<SceneObject> normalRoot;
    Ref<SceneObject> fixedRoot;
    Ref<SceneObject> popupRoot;
    Ref<SceneObject> maskRoot;
    Ref<SceneObject> promptRoot;  // notes above all pages
    Ref<Camera> uiCamera;
    Ref<SceneObject> m_Sys;  // brings fingers to the widgets

    Ref<SceneObject> Layer(UIType type) const;

    // Take fingers away from the pages, and all layers but those of fixed pages and notes.
    void EnableEventSystem(bool enable);
    void EnableOtherRoot(bool enable);
    // Takes everything away, after a moment.
    void EnableUICamera(bool enable);

private:
    Ref<SceneObject> CreateSubCanvasForRoot(const char* name, int sort);

    static inline Ref<UIRoot> m_Instance;
    RoutineID hiding = 0;
};
