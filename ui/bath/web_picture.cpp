/*
 * Puts a picture on an image some time after the call, either from the answer to a web request or
 * from a routine that looks each frame whether Hub() has the player's own.
 */
#include "ui/bath/web_picture.h"

#include "game/core/global_data_manager.h"
#include "platform/bitmap.h"
#include "platform/http.h"
#include "platform/log.h"
#include "platform/routine.h"

void ShowWebPicture(Ref<RawImage> image, const std::string& url) {
    if (url.empty()) return;
    HttpRequest request;
    request.url = url;
    request.post = false;
    Http::Send(std::move(request), [image](const HttpAnswer& answer) {
        auto picture = Bitmap::Read(answer.body);
        if (!picture) return Log::Error("a player's picture does not load: " + answer.error);
        // The image may be gone when the answer comes.
        if (image) image->texture = picture;
    });
}

void ShowOwnPicture(Ref<RawImage> image) {
    StartRoutine(image, [image]() -> Routine {
        while (!Hub().spWechatHead) co_await NextFrame();
        image->texture = Hub().spWechatHead;
    });
}
