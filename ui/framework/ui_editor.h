/*
 * Declares a page on the template "uiprefab/UIEditor" that holds five input fields and one text as
 * members, with one operation without arguments and one that takes a string message.
 */
#pragma once

#include "framework/messages.h"
#include "ui/framework/ordinary_page.h"

// Tunes the zoo's camera, for those who develop the game.
class UIEditor : public OrdinaryPage {
public:
    UIEditor() : OrdinaryPage("uiprefab/UIEditor") {}
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    void OnOK();
    void OnCameraDebug(Tessel::MessageString& message);

    Ref<InputField> ipt_dragSensitivity;
    Ref<InputField> ipt_CrossSensitivity;
    Ref<InputField> ipt_dragSmoothDurationMS;
    Ref<InputField> ipt_minPinch;
    Ref<InputField> ipt_maxPinch;
    Ref<Text> txt_Log;
};
