/*
 * Draws the player's link as a QR code and shares a picture of the page. Refresh makes the code
 * and shows the buttons, while OnShare starts a routine that hides them, saves the screen, closes
 * the page and passes the file on.
 */
#include "ui/bath/ui_share_bath.h"

#include "framework/run_coroutine.h"
#include "game/core/global_data_manager.h"
#include "net/we_chat_manager.h"
#include "platform/draw/painter.h"
#include "platform/log.h"
#include "platform/settings.h"
#include "ui/bath/web_picture.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/qr_code_tool.h"

void UIShare_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    NoCap = RegistObject("NoCap");
    RegistBtnAndClick("NoCap/btnShare", [this] { OnShare(); });
    BindClose("NoCap/close/Button");
    rawImage = RegistCompent<RawImage>("QRImg");
    ShowOwnPicture(RegistCompent<RawImage>("touxiang"));
}

std::string UIShare_Bath::MakeCode() { return Hub().shareUrl; }

void UIShare_Bath::Refresh() {
    code = MakeCode();
    if (!code.empty()) NormalCreate();
    // Shows what follows the last equals sign: a link ending in id=7 shows 7. Without one, rfind
    // gives npos, adding 1 wraps to 0, and the whole text is shown.
    Write("code", code.substr(code.rfind('=') + 1));
    NoCap->SetActive(true);
}

void UIShare_Bath::NormalCreate() {
    constexpr int pixels = 180;
    rawImage->texture = QRCodeTool::NormalEncodeQRCode(code, pixels, pixels);
}

void UIShare_Bath::OnShare() {
    Tessel::Common::RunCoroutine::Run([this] { return TakePicture(); });
}

Routine UIShare_Bath::TakePicture() {
    NoCap->SetActive(false);
    // The buttons are gone only from a frame drawn after they were hidden, so the picture has to
    // wait for its end.
    co_await EndOfFrame();
    const std::string file = Settings::Folder() + "/Screenshot.png";
    Painter::SavePng(file);
    Log::Info(Format("截屏了一张图片: {0}", file));
    PageMgr::ClosePage(this);
    WeChatManager::GetInstance()->SharePICByPath(file);
}
