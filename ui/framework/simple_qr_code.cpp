/*
 * Puts a QR code on rawImage, made at once or by codeTool in the background, and writes PNG files
 * of the whole screen or of one widget's area. The waits run in routines, so the methods return
 * before the files, or the code of AsyncCreate, are there.
 */
#include "ui/framework/simple_qr_code.h"

#include "platform/draw/painter.h"
#include "platform/log.h"
#include "platform/routine.h"
#include "platform/settings.h"
#include "platform/text.h"
#include "platform/ui/canvas.h"

#include <algorithm>
#include <fstream>

// The part of a picture of the screen that an area covers.
static Bitmap Part(const Bitmap& screen, const Ui::Area& area) {
    const int left = std::clamp(int(area.low.x), 0, screen.width);
    // Areas count y from the bottom, bitmap rows from the top. On a screen 1000 high, an area from
    // 700 to 900 begins at row 100 and is 200 high.
    const int top = std::clamp(screen.height - int(area.high.y), 0, screen.height);
    Bitmap part;
    part.width = std::min(int(area.high.x - area.low.x), screen.width - left);
    part.height = std::min(int(area.high.y - area.low.y), screen.height - top);
    for (int y = top; y < top + part.height; ++y) {
        auto row = screen.pixels.begin() + y * screen.width + left;
        part.pixels.insert(part.pixels.end(), row, row + part.width);
    }
    return part;
}

void SimpleQRCode::NormalCreate() {
    Ref<SceneObject> controls = Owner().Child("NoCap");
    // Hidden before the end of the frame is awaited, so that the picture is taken without them;
    // they come back after SavePng.
    controls->SetActive(false);
    rawImage->texture = QRCodeTool::NormalEncodeQRCode(code, codeSize, codeSize);
    StartRoutine(this, [=]() -> Routine {
        co_await EndOfFrame();
        const std::string file = Settings::Folder() + "/Screenshot.png";
        Painter::SavePng(file);
        Log::Info(Format("截屏了一张图片: {0}", file));
        controls->SetActive(true);
    });
}

void SimpleQRCode::AsyncCreate() {
    // While a code is under way this begins no other, and the routine below shows the one being
    // made.
    codeTool.EncodeQRCode(code, float(codeSize), float(codeSize));
    StartRoutine(this, [this]() -> Routine {
        while (codeTool.isEncodeing()) co_await NextFrame();
        if (auto image = codeTool.GetQRimage()) rawImage->texture = image;
    });
}

void SimpleQRCode::CaptureByUI(Ref<SceneObject> rectTransform) {
    StartRoutine(this, [=]() -> Routine {
        co_await EndOfFrame();
        const Ui::Area area = Ui::AreaOf(*rectTransform);
        std::ofstream file(Settings::Folder() + "/PartUI.png", std::ios::binary);
        file << Part(*Painter::Capture(), area).ToPng();
    });
}
