#pragma once

#include "ui/framework/ordinary_page.h"

// The player's invitation: a QR code beside their picture. It is shared as a picture of this page.
class UIShare_Bath : public OrdinaryPage {
public:
    UIShare_Bath() : OrdinaryPage("UIPrefab/Bath/UIShare_Bath", UIType::PopUp) {}

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

    static std::string MakeCode();
    void NormalCreate();
    void OnShare();

private:
    Routine TakePicture();

    std::string code;
    Ref<RawImage> rawImage;
    Ref<SceneObject> NoCap;  // not in the picture
};
