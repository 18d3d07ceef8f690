#pragma once

#include "ui/framework/ordinary_page.h"

// The piggy bank: diamonds that videos earned yesterday are collected here; those of today wait for
// midnight.
class UIBank_Bath : public OrdinaryPage {
public:
    UIBank_Bath() : OrdinaryPage("UIPrefab/Bath/UIBank_Bath", UIType::Fixed, UITickedMode::Update) {
        redraw = UIRedraw::NewSave;
    }

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void Tick(int deltaTimeMS) override;

    void OnClose() { OnClickClose(); }
    void OnGoto();

private:
    Ref<Text> txtTime;
};
