/*
 * Lets the settings of the FingerCamera be seen and changed on a page, and lists the CameraDebug
 * messages. Refresh copies camera values into the fields and OnOK copies three of them back; the
 * two size limits are instead taken from the camera's current size by buttons. The camera is
 * fetched anew for each action, and without one no setting changes.
 */
#include "ui/framework/ui_editor.h"

#include "framework/messages.h"
#include "framework/orthographic_camera.h"

#include <charconv>

using Tessel::OrthographicCamera::FingerCamera;

static float Number(const std::string& text) {
    float number = 0;
    // Reads as far as the text is a number: "12.5x" gives 12.5. Text that begins with anything
    // else, even a space or a plus sign, leaves 0.
    std::from_chars(text.data(), text.data() + text.size(), number);
    return number;
}

void UIEditor::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    Tessel::MessageManager::GetInstance()->Regist<&UIEditor::OnCameraDebug>(
        Tessel::TesselBuildinMessage::CameraDebug, this);
    ipt_dragSensitivity = RegistCompent<InputField>("Editor/ipt_DragSensitivity");
    ipt_CrossSensitivity = RegistCompent<InputField>("Editor/ipt_CrossSensitivity");
    ipt_dragSmoothDurationMS = RegistCompent<InputField>("Editor/ipt_dragSmoothDurationMS");
    ipt_minPinch = RegistCompent<InputField>("Editor/ipt_minPinch");
    ipt_maxPinch = RegistCompent<InputField>("Editor/ipt_maxPinch");
    txt_Log = RegistCompent<Text>("Editor/txt_Log");
    RegistBtnAndClick("Editor/btn_OK", [this] { OnOK(); });
    RegistBtnAndClick("Editor/btn_Clean", [this] { txt_Log->SetContent(""); });
    // The member pointer chooses which limit takes the current size; Refresh then shows it in its
    // field.
    auto takeSize = [this](float FingerCamera::*limit) {
        FingerCamera* camera = FingerCamera::GetInstance();
        if (camera) camera->*limit = camera->cacheCam->orthographicSize;
        Refresh();
    };
    RegistBtnAndClick("Editor/btn_Min", [=] { takeSize(&FingerCamera::minOrthographicSize); });
    RegistBtnAndClick("Editor/btn_Max", [=] { takeSize(&FingerCamera::maxOrthographicSize); });
}

void UIEditor::Refresh() {
    const FingerCamera* camera = FingerCamera::GetInstance();
    if (!camera) return;
    ipt_dragSensitivity->SetContent(Format("{0}", camera->dragSensitivity));
    ipt_CrossSensitivity->SetContent(Format("{0}", camera->crossSensitivity));
    ipt_dragSmoothDurationMS->SetContent(Format("{0}", camera->dragSmoothDurationMS));
    ipt_minPinch->SetContent(Format("{0}", camera->minOrthographicSize));
    ipt_maxPinch->SetContent(Format("{0}", camera->maxOrthographicSize));
}

void UIEditor::OnOK() {
    FingerCamera* camera = FingerCamera::GetInstance();
    if (!camera) return;
    camera->dragSensitivity = Number(ipt_dragSensitivity->Content());
    camera->crossSensitivity = Number(ipt_CrossSensitivity->Content());
    // The cast cuts off the fraction: 120.9 becomes 120.
    camera->dragSmoothDurationMS = int(Number(ipt_dragSmoothDurationMS->Content()));
}

void UIEditor::OnCameraDebug(Tessel::MessageString& message) {
    // The log grows with each message until btn_Clean empties it.
    txt_Log->SetContent(txt_Log->Content() + "\n" + message.str);
}
