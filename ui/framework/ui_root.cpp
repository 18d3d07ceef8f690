/*
 * Builds the scene objects of the user interface on the first call of Instance: a root, one
 * camera, a canvas for each layer and an event system. CreateSubCanvasForRoot needs root and
 * uiCamera, so both are set before the layers are made. Layer then gives pages their parent, and
 * the Enable methods switch the event system, some layers or the whole root.
 */
#include "ui/framework/ui_root.h"

#include "framework/orthographic_camera.h"
#include "platform/input.h"
#include "platform/ui/rect.h"

static constexpr int UILayer = 5;  // of drawing

UIRoot& UIRoot::Instance() {
    if (m_Instance) return *m_Instance;
    Ref<SceneObject> root = SceneObject::Create("UIRoot");
    root->KeepAcrossScenes();
    m_Instance = root->AddComponent<UIRoot>();
    UIRoot& ui = *m_Instance;
    ui.root = root;

    Ref<SceneObject> camera = SceneObject::Create("UICamera", root);
    camera->SetLocalPosition({0, 0, -100});
    ui.uiCamera = camera->AddComponent<Camera>();
    ui.uiCamera->nearPlane = -50;
    ui.uiCamera->farPlane = 200;
    // 1 << 5 is 32: this camera draws layer 5 and nothing else, so the SetLayer below must come
    // after the canvases are made.
    ui.uiCamera->cullingMask = 1u << UILayer;

    ui.normalRoot = ui.CreateSubCanvasForRoot("NormalRoot", 0);
    ui.fixedRoot = ui.CreateSubCanvasForRoot("FixedRoot", 10);
    ui.popupRoot = ui.CreateSubCanvasForRoot("PopupRoot", 20);
    ui.maskRoot = ui.CreateSubCanvasForRoot("MaskRoot", 30);
    ui.promptRoot = ui.CreateSubCanvasForRoot("promptRoot", 700);

    ui.m_Sys = SceneObject::Create("EventSystem", root);
    ui.m_Sys->AddComponent<EventSystem>();
    root->SetLayer(UILayer, true);
    Tessel::OrthographicCamera::FingerCamera::IsPointerOverUIObject = [] {
        return bool(Ui::Raycast(Input::PointerPosition()));
    };
    return ui;
}

Ref<SceneObject> UIRoot::CreateSubCanvasForRoot(const char* name, int sort) {
    Ref<SceneObject> layer = SceneObject::Create(name, root);
    layer->AddComponent<Rect>()->flow = Flow::Pile;
    Ref<Canvas> canvas = layer->AddComponent<Canvas>();
    canvas->sortingOrder = sort;
    canvas->camera = uiCamera;
    layer->AddComponent<Raycaster>();
    return layer;
}

Ref<SceneObject> UIRoot::Layer(UIType type) const {
    switch (type) {
        case UIType::Normal: return normalRoot;
        case UIType::Fixed: return fixedRoot;
        case UIType::PopUp: return popupRoot;
        case UIType::Mask: return maskRoot;
        // Pages of type None have no layer; their parent is null.
        case UIType::None: break;
    }
    return nullptr;
}

void UIRoot::EnableEventSystem(bool enable) {
    m_Sys->SetActive(enable);
    EnableOtherRoot(enable);
}

void UIRoot::EnableOtherRoot(bool enable) {
    for (Ref<SceneObject> layer : {normalRoot, popupRoot, maskRoot}) layer->SetActive(enable);
}

void UIRoot::EnableUICamera(bool enable) {
    // An earlier switching off may still wait its 0.1 s; left running, it would turn the root off
    // after it was turned on.
    StopRoutine(hiding);
    if (enable) return root->SetActive(true);
    hiding = StartRoutine(this, [this]() -> Routine {
        co_await Seconds(0.1f);
        root->SetActive(false);
    });
}
