#pragma once

#include "platform/ui/graphics.h"

#include <string>

// Pictures of players. What does not load leaves the old one.

// Loads a picture from the web.
void ShowWebPicture(Ref<RawImage> image, const std::string& url);
// The player's own one, as soon as the main screen has loaded it.
void ShowOwnPicture(Ref<RawImage> image);
