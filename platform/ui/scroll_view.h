#pragma once

#include "platform/event_list.h"
#include "platform/tween.h"
#include "platform/ui/events.h"

// Shows a part of a content that is larger than itself: its child "Viewport/Content", or its first
// child. It follows the finger and glides on.
class ScrollView : public DragTarget {
public:
    bool vertical = true;
    bool horizontal = false;
    EventList<Vector2> onValueChanged;  // with the offset

    // How far the content is scrolled: to the right and down, in units, from its beginning.
    Vector2 Offset() const { return offset; }
    void SetOffset(Vector2 newOffset);  // as far as there is content
    Vector2 MaxOffset() const;
    Ref<SceneObject> Content() const;

    bool OnCatch() override;
    void OnBeginDrag(const PointerEvent&) override;
    void OnDrag(const PointerEvent& event) override;
    void OnEndDrag(const PointerEvent&) override;
    void OnWheel(float turns) override;

private:
    friend class Layout;

    void Scroll(Vector2 way);

    Vector2 offset;
    Vector2 maxOffset;
    Vector2 speed;  // of the finger or the glide, in units a second
    double draggedAt = 0;
    TweenID glide = 0;
};
