/*
 * Ties words in templates to components. AddWidgetWords registers a function for each word; the
 * function adds a component to the node that bears the word and, where needed, sets it up from the
 * word's value. Add serves words whose value does not matter, AddTween those that swing between
 * two values, and the others bring functions of their own.
 */
#include "ui/framework/widget_words.h"

#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "platform/assets.h"
#include "platform/template_text.h"
#include "platform/text.h"
#include "ui/framework/auto_pool_eff.h"
#include "ui/framework/fps.h"
#include "ui/framework/hold_buttons.h"
#include "ui/framework/movers.h"
#include "ui/framework/scene_fade.h"
#include "ui/framework/typer_test.h"
#include "ui/framework/ui_tweener.h"
#include "ui/framework/vertical_scroll_move.h"
#include "ui/framework/wheel_rotate.h"

namespace {

// Tells how much the player owns.
class OwnedMoney : public Component {
public:
    void OnUpdate(float) override {
        auto& save = *Hub().bathPlayerData;
        const std::string amount =
            isDiamonds ? std::to_string(save.GetDiamond().GetInt()) : save.GetCoin().GetDisPlay();
        Ref<Text> text = Owner().GetComponent<Text>();
        // Looked at on every update, but set only when the amount has changed.
        if (text->Content() != amount) text->SetContent(amount);
    }

    bool isDiamonds = false;  // or coins
};

template <class T>
void Add(const char* word) {
    Templates::AddWord(word, [](SceneObject& node, const std::string&) { node.AddComponent<T>(); });
}

// "from,to,seconds", endless back and forth.
template <class T, class Value>
void AddTween(const char* word, Value (*valueOf)(float)) {
    // The function runs after AddTween has returned, so it holds valueOf by value.
    Templates::AddWord(word, [valueOf](SceneObject& node, const std::string& value) {
        const auto parts = Split(value, ',');
        // "0.5,1,2" goes from 0.5 to 1 in 2 seconds; with a part too few or too many the template
        // is refused.
        if (parts.size() != 3) Fail("\"{0}\" is not from, to and seconds", value);
        Ref<T> tween = node.AddComponent<T>();
        tween->from = valueOf(ReadNumber(parts[0]));
        tween->to = valueOf(ReadNumber(parts[1]));
        tween->duration = ReadNumber(parts[2]);
        tween->method = UITweener::EaseInOut;
        tween->style = UITweener::PingPong;
    });
}

void AddHoldEffect(SceneObject& node, const std::string& path) {
    node.AddComponent<Game::AutoPoolEff>()->resPath = path;
}

}

void AddWidgetWords() {
    Add<LongClickButton>("hold");
    Templates::AddWord("holdfx", AddHoldEffect);
    Add<BtnEffect>("breathe");
    Templates::AddWord("wheel", [](SceneObject& node, const std::string&) {
        Ref<WheelRotate> wheel = node.AddComponent<WheelRotate>();
        // SpinTo asks for times from 0 to 1, so only the second half of this curve is used. It has
        // to begin there with 0, or the wheel would jump at the start.
        wheel->curve.keys = {{-1, -1}, {1, 1}};  // at once at full speed, then ever slower
        wheel->time = 4;
    });
    Add<Rotate>("spin");
    Templates::AddWord("columns", [](SceneObject& node, const std::string& value) {
        node.AddComponent<VerticalScrollMove>()->colCount = int(ReadNumber(value));
    });
    Templates::AddWord("owned", [](SceneObject& node, const std::string& money) {
        // Any other value, even a misspelt one, shows coins.
        node.AddComponent<OwnedMoney>()->isDiamonds = money == "diamonds";
    });
    Add<TyperTest>("typed");
    Add<FPS>("fps");
    Add<Game::SceneFade>("daylight");
    AddTween<TweenAlpha, float>("blink", [](float alpha) { return alpha; });
    AddTween<TweenRotation, Vector3>("swing", [](float degrees) { return Vector3{0, 0, degrees}; });
    // One number scales all three axes alike, so "1,1.2,0.5" swells the node by a fifth.
    AddTween<TweenScale, Vector3>("pulse", [](float scale) { return Vector3{1, 1, 1} * scale; });
}
