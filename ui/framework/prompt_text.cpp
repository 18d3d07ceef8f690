/*
 * Puts a note from a template under promptRoot and leaves the rest of its life to tweens. The rise
 * moves the note itself, while making room for a newer one moves its panel, child 0, so the two
 * add up and do not overwrite each other. The tween that fades the note out also destroys it at
 * its end.
 */
#include "ui/framework/prompt_text.h"

#include "platform/assets.h"
#include "platform/clock.h"
#include "platform/ui/rect.h"
#include "ui/framework/ui_root.h"

#include <utility>

namespace {

constexpr float ColorTime = 0.1f;  // seconds that a note takes to come into sight, and to fade

void Rise(Ref<SceneObject> note, float from, float way, float seconds, float delay, Ease ease) {
    Tween{.owner = note,
          .seconds = seconds,
          .ease = ease,
          .delay = delay,
          .onUpdate =
              [=](float t) {
                  note->SetLocalPosition({0, from + way * t, 0});
              }}
        .Start();
}

// Those that are there already make room for the last one. They go on rising as they do.
void MakeRoomForLast(const SceneObject& notes) {
    constexpr float space = 6;
    // The new note must be among the children by now: with none, size() - 1 would wrap around.
    const std::size_t last = notes.Children().size() - 1;
    const float height = notes.Children()[last]->Child(0)->GetComponent<Rect>()->Size().y + space;
    for (std::size_t i = 0; i < last; ++i) {
        Ref<SceneObject> panel = notes.Children()[i]->Child(0);
        Tween{.owner = panel,
              .seconds = ColorTime,
              .onUpdate =
                  [=, done = 0.0f](float t) mutable {
                      // Adds only the step since the last call, so that when notes come close
                      // together their tweens on one panel all count. With a height of 46, t at
                      // 0.5 and then 1 moves the panel by 23 and 23.
                      const float way = height * (t - std::exchange(done, t));
                      panel->SetLocalPosition(panel->LocalPosition() + Vector3{0, way, 0});
                  }}
            .Start();
    }
}

}

void PromptText::CreatePromptText(const std::string& langeKey) {
    const std::string& text = UIPage::GetL10NString(langeKey);
    CreatePromptTextPure(text.empty() ? langeKey : text);
}

void PromptText::TellNotSaved(const std::string& reasonKey) {
    constexpr double pause = 59;  // seconds; a report fails each minute
    // Begins one pause in the past, so that the first call passes even at second 0. All reasons
    // share it: another key within the 59 seconds is dropped too.
    static double told = -pause;
    if (Clock::RealSeconds() - told < pause) return;
    told = Clock::RealSeconds();
    CreatePromptText(reasonKey);
}

void PromptText::CreatePromptTextPure(const std::string& str) {
    Ref<SceneObject> note = SceneObject::Instantiate(Assets::LoadTemplate("uiprefab/TitleText"),
                                                     UIRoot::Instance().promptRoot);
    note->GetComponentInChildren<Text>()->SetContent(str);
    MakeRoomForLast(*UIRoot::Instance().promptRoot);
    Ref<CanvasGroup> look = note->GetComponent<CanvasGroup>();
    auto fadeIn = [=](float t) { look->alpha = t; };
    Tween{.owner = note, .seconds = ColorTime, .ease = Ease::Linear, .onUpdate = fadeIn}.Start();
    Rise(note, 0, 150, 1, 0.1f, Ease::OutSine);
    // The first rise ends at 1.1 seconds. The note stands at 150 until 2.1 and reaches 250 at 2.6,
    // just when the fade begins.
    Rise(note, 150, 100, 0.5f, 2.1f, Ease::InSine);
    Tween{.owner = note,
          .seconds = ColorTime,
          .ease = Ease::Linear,
          .delay = 2.6f,
          .onUpdate = [=](float t) { look->alpha = 1 - t; },
          .onComplete = [=] { SceneObject::Destroy(note); }}
        .Start();
}
