#pragma once

#include "platform/object.h"

#include <functional>
#include <string>
#include <vector>

// The phone's own services around the game: logging in and sharing with WeChat, what the device
// is called, an invitation. Methods are called by name; answers come in a later frame, as the name
// of an operation and a text. Here is no phone: the answers are those of a friendly device.
class NativeLayer {
public:
    using Answer = std::function<void(const std::string& operation, const std::string& text)>;

    // Who gets the answers. The names of the device come right away.
    static void Connect(Ref<Object> host, Answer answer);

    // A method that does not exist is an error.
    static void Call(const std::string& method, const std::vector<std::string>& arguments = {});

    // The invitation that the player came with; "": none.
    static inline std::string friendCode;
    // For tests: what logging in answers instead, "2" cancelled, "3" denied, "4" another error.
    static inline std::string loginError;
    // What the player shared last: a user ID and a picture's path, or a title and a text.
    static inline std::vector<std::string> shared;
};
