#include "ui/framework/ui_root.h"

#include "platform/camera.h"

UIRoot& UIRoot::Instance() {
    if (m_Instance) return *m_Instance;
    Ref<SceneObject> root = SceneObject::Create("UIRoot");
    root->KeepAcrossScenes();
    SceneObject::Create("UICamera", root)->AddComponent<Camera>();
    m_Instance = root->AddComponent<UIRoot>();
    m_Instance->root = root;
    m_Instance->normalRoot = SceneObject::Create("NormalRoot", root);
    m_Instance->fixedRoot = SceneObject::Create("FixedRoot", root);
    m_Instance->popupRoot = SceneObject::Create("PopupRoot", root);
    m_Instance->maskRoot = SceneObject::Create("MaskRoot", root);
    m_Instance->promptRoot = SceneObject::Create("promptRoot", root);
    return *m_Instance;
}

Ref<SceneObject> UIRoot::Layer(UIType type) const {
    switch (type) {
        case UIType::Normal: return normalRoot;
        case UIType::Fixed: return fixedRoot;
        case UIType::PopUp: return popupRoot;
        case UIType::Mask: return maskRoot;
        case UIType::None: break;
    }
    return nullptr;
}
