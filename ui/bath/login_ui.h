#pragma once

#include "platform/ui/controls.h"

class WeChatManager;

// A bare login with WeChat for a scene of its own: a button, and the player's picture beside it.
// Who puts it into a scene sets its parts.
class LoginUI : public Component {
public:
    Ref<WeChatManager> ctr;
    Ref<Button> btn;
    Ref<RawImage> img;
    std::shared_ptr<const Bitmap> selfIcon;  // the picture that was loaded last, if it was kept

    void OnStart() override;
    void OnUpdate(float) override;

    // Load a picture from the web into an image, which stays as it is when there is none.
    static void SetPlayerIcon(Ref<RawImage> image, const std::string& url);
    void LoadIcon(Ref<RawImage> image, const std::string& url, bool cache);

private:
    bool isLoadingImg = false;
};
