#pragma once

#include "ui/framework/ui_page.h"

// A page without anything on it.
struct EmptyPage : UIPage {
    EmptyPage() : UIPage(UIType::Fixed, UIMode::DoNothing, UICollider::None, UITickedMode::None) {}
};
