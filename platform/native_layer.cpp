#include "platform/native_layer.h"

#include "platform/device.h"
#include "platform/log.h"
#include "platform/routine.h"
#include "platform/text.h"

#include <algorithm>

namespace {

Ref<Object> host;
NativeLayer::Answer& answer = *new NativeLayer::Answer;  // lives to the end of the process

void Send(const std::string& operation, const std::string& text) {
    StartRoutine(host, [operation, text]() -> Routine {
        co_await NextFrame();
        answer(operation, text);
    });
}

}

void NativeLayer::Connect(Ref<Object> newHost, Answer newAnswer) {
    host = newHost;
    answer = std::move(newAnswer);
    const std::string device = Device::UniqueID();
    Send("OAIDCallBack", "oaid-" + device);
    Send("GetAndroidIDFACallBack", "idfa-" + device);
    Send("GetDeviceInfoCallBack", Format("android-{0}|imei-{0}|mac-{0}", device));
}

void NativeLayer::Call(const std::string& method, const std::vector<std::string>& arguments) {
    const std::string device = Device::UniqueID();
    if (method == "weChatAuth")
        // The code stands for the player, so that each login finds the same account.
        Send("LoginCallBack", loginError.empty() ? "1|wechat-" + device : loginError);
    else if (method == "getRMBFriendCode")
        Send("GetRMBFriendCallBack", friendCode);
    else if (method == "AliyunGetSession")
        Send("AliyunCallBack", "session-" + device);
    else if (method == "shareWeb" || method == "sharePic" || method == "sharePicByPath") {
        shared = arguments;
        // There is no WeChat here: the picture stays where it is, and the player may want it.
        if (method == "sharePicByPath") {
            Log::Info(Format("Here is no WeChat; the picture to share is {0}", arguments.at(1)));
            Send("PictureLies", arguments[1]);
        }
    } else if (method != "setUserID_AppLog")
        Fail("the device has no method {0}", method);
}
