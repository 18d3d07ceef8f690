/*
 * Fetches pictures over HTTP and puts them into images. The answer comes later, so the image and
 * the component are tested again before either is touched, and a body that cannot be read as a
 * picture leaves the image as it is.
 */
#include "ui/bath/login_ui.h"

#include "net/we_chat_manager.h"
#include "platform/http.h"

static void Load(const std::string& url,
                 std::function<void(std::shared_ptr<const Bitmap> picture)> then) {
    HttpRequest request;
    request.url = url;
    request.post = false;
    Http::Send(std::move(request), [then = std::move(then)](const HttpAnswer& answer) {
        if (auto picture = Bitmap::Read(answer.body)) then(picture);
    });
}

void LoginUI::OnStart() {
    btn->onClick.AddListener([ctr = ctr] { ctr->SendWxLogin(); });
}

void LoginUI::OnUpdate(float) {
    if (isLoadingImg || !ctr || ctr->user.headimgurl.empty()) return;
    // Set before the request and not cleared here, so a load that fails is not tried again each
    // frame.
    isLoadingImg = true;
    LoadIcon(img, ctr->user.headimgurl, false);
}

void LoginUI::SetPlayerIcon(Ref<RawImage> image, const std::string& url) {
    if (!image) return;
    Load(url, [image](std::shared_ptr<const Bitmap> picture) {
        if (image) image->texture = picture;
    });
}

void LoginUI::LoadIcon(Ref<RawImage> image, const std::string& url, bool cache) {
    Load(url, [=, self = Ref<LoginUI>(this)](std::shared_ptr<const Bitmap> picture) {
        if (image) image->texture = picture;
        if (self && cache) self->selfIcon = picture;
    });
}
