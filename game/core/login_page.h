#pragma once

// What the login asks of the page on which players log in by WeChat.
class WechatLoginPage {
public:
    virtual ~WechatLoginPage() = default;
    virtual void ShowLoginInfo() = 0;  // the player has to log in again
    virtual void WaitForAnswer() = 0;  // the button rests until then
};
