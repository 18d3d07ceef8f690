#pragma once

#include "platform/event_list.h"
#include "platform/ui/events.h"
#include "platform/ui/graphics.h"

#include <string>

class Button : public PressTarget {
public:
    bool interactable = true;  // otherwise it looks grey and does not click
    EventList<> onClick;

    // For an answer: it does not click until it is interactable again, but turns grey only when
    // that takes a while.
    void Wait();
    bool IsGrey() const;

    bool IsPressed() const { return isPressed; }
    // The last click was the second one of a double tap.
    bool IsDoubleTapped() const { return isDoubleTapped; }

    void OnDisable() override { isPressed = false; }
    void OnPointerDown(const PointerEvent&) override { isPressed = interactable; }
    void OnPointerUp(const PointerEvent&) override { isPressed = false; }
    void OnPointerExit(const PointerEvent&) override { isPressed = false; }
    void OnPointerClick(const PointerEvent&) override;

private:
    bool isPressed = false;
    bool isDoubleTapped = false;
    double waitsSince = -1;  // in game seconds
};

// On or off. Its children "on" and "off", where there are some, show which.
class Toggle : public PressTarget {
public:
    EventList<bool> onValueChanged;  // not raised when it is set to what it is

    bool IsOn() const { return isOn; }
    void Set(bool on);

    void OnCreate() override;
    void OnPointerClick(const PointerEvent&) override { Set(!isOn); }

private:
    void Show();

    bool isOn = false;
};

// A line to write in. It shows its content in the text on or below its object. A tap lets the
// player write; a tap elsewhere or the enter key ends that.
class InputField : public PressTarget {
public:
    EventList<const std::string&> onEndEdit;

    const std::string& Content() const { return content; }
    void SetContent(std::string newContent);

    void OnPointerClick(const PointerEvent&) override;
    void OnDisable() override;

    // The field in which the player writes, or none. The window and tests report what comes from
    // the keyboard.
    static Ref<InputField> Edited();
    static void Type(const std::string& text);
    static void Erase();  // the last character
    static void EndEdit();

private:
    void Show();

    std::string content;
};

// A bar that shows how far something is, 0 to 1.
class Slider : public Image {
public:
    float Value() const { return fillAmount; }
    void SetValue(float value);
};
