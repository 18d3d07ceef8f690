#pragma once

#include "platform/scene.h"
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
    Ref<SceneObject> promptRoot;

    Ref<SceneObject> Layer(UIType type) const;

private:
    static inline Ref<UIRoot> m_Instance;
};
