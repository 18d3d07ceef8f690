#pragma once

#include "platform/ui/graphics.h"
#include "ui/framework/qr_code_tool.h"

// Shows a text as a QR code, and keeps pictures of the screen in the folder of the settings store.
// Its operations are for the controls around it; those of its child "NoCap" stay out of the
// picture.
class SimpleQRCode : public Component {
public:
    SimpleQRCode() = default;
    SimpleQRCode(const SimpleQRCode& original)
        : Component(original), code(original.code), codeSize(original.codeSize) {}

    std::string code;
    int codeSize = 180;  // pixels
    Ref<RawImage> rawImage;

    void NormalCreate();  // and takes a picture
    void AsyncCreate();
    void CaptureByUI(Ref<SceneObject> rectTransform);  // of a widget alone

private:
    QRCodeTool codeTool;
};
