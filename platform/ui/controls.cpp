/*
 * Turns presses and typed text into clicks, switched toggles and finished lines. At most one field
 * is written in at a time, and edited holds it: a click on a field begins that, Type and Erase
 * change its content, and EndEdit, which also runs when the field is disabled, tells the
 * listeners.
 */
#include "platform/ui/controls.h"

#include "platform/clock.h"

#include <algorithm>

static Ref<InputField> edited;

void Button::Wait() {
    // Of several calls in a row the first sets the time, so waiting again does not put off the
    // grey.
    if (std::exchange(interactable, false)) waitsSince = Clock::GameSeconds();
}

bool Button::IsGrey() const {
    constexpr double patience = 0.15;  // seconds
    return !interactable && Clock::GameSeconds() - waitsSince >= patience;
}

void Button::OnPointerClick(const PointerEvent& event) {
    isDoubleTapped = event.tap == 2;
    if (interactable) onClick.Invoke();
}

void Toggle::OnCreate() { Show(); }

void Toggle::Set(bool on) {
    if (isOn == on) return;
    isOn = on;
    Show();
    onValueChanged.Invoke(on);
}

void Toggle::Show() {
    if (Ref<SceneObject> child = Owner().Child("on")) child->SetActive(isOn);
    if (Ref<SceneObject> child = Owner().Child("off")) child->SetActive(!isOn);
}

void InputField::SetContent(std::string newContent) {
    content = std::move(newContent);
    Show();
}

void InputField::Show() {
    bool isEdited = edited == Ref<InputField>(this);
    std::vector<Ref<Text>> texts = Owner().GetComponentsInChildren<Text>(true);
    if (!texts.empty()) texts[0]->SetContent(isEdited ? content + "|" : content);
}

void InputField::OnPointerClick(const PointerEvent&) {
    edited = this;
    Show();
}

void InputField::OnDisable() {
    if (edited == Ref<InputField>(this)) EndEdit();
}

Ref<InputField> InputField::Edited() { return edited; }

void InputField::Type(const std::string& text) {
    if (edited) edited->SetContent(edited->content + text);
}

void InputField::Erase() {
    if (!edited || edited->content.empty()) return;
    std::string rest = edited->content;
    // In UTF-8 the bytes after the first one of a character look like 10xxxxxx: of the two bytes
    // of "é" the loop takes the second, and the pop_back after it the first.
    while (rest.size() > 1 && (static_cast<unsigned char>(rest.back()) & 0xc0) == 0x80)
        rest.pop_back();
    rest.pop_back();
    edited->SetContent(rest);
}

void InputField::EndEdit() {
    // Cleared first, so that Show leaves out the "|" and a listener can begin a new edit.
    Ref<InputField> field = std::exchange(edited, nullptr);
    if (!field) return;
    field->Show();
    field->onEndEdit.Invoke(field->content);
}

void Slider::SetValue(float value) { fillAmount = std::clamp(value, 0.0f, 1.0f); }
