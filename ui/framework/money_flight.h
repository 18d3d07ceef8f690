#pragma once

#include "game/core/main_screen.h"
#include "platform/effects.h"
#include "platform/ui/graphics.h"

#include <functional>
#include <string>
#include <vector>

// What flies, and where to. The pages below are shown with it.
struct UIMoneyEffectData {
    Vector2 v;  // the counter's place in the world of the user interface
    MoneyType type = MoneyType::Money;
    BigInt val;
    std::function<void(const BigInt& val, MoneyType type)> callback;  // books it; runs once
    Vector3 startWorldPos;  // where in the bath centre it comes from, for UIMoneyEffect_Bath

    void CallBack();
};

// Icons of a currency that burst out and then go, one after the other, to the counter that receives
// them. The amount is booked while they are on their way.
class MoneyFlight {
public:
    // The icons lie below an object with an animator; what shows at the counter comes below the
    // root.
    MoneyFlight(Ref<SceneObject> icons, Ref<SceneObject> root);

    // The icons burst out where they lie. Without a path they keep the picture that they have.
    void Open(const UIMoneyEffectData& data, const std::string& spritePath);
    // They leave. Calls back when all is over.
    void Go(std::function<void()> onEnd);
    bool IsFlying() const { return isFlying; }

    Ref<SceneObject> spawnGo;  // the icons' parent

private:
    struct MoneyEffectData {
        Ref<SceneObject> Trans;
        Ref<Image> m_Icon;
        Vector3 home;  // in its parent
    };

    void Launch(const MoneyEffectData& icon);
    void Land();

    Ref<Animator> m_Animator;
    std::vector<MoneyEffectData> m_MoneyEffectChildList;
    Ref<SceneObject> landing;
    UIMoneyEffectData mData;
    std::size_t m_CurPlayCount = 0;  // icons that have landed
    std::function<void()> onEnd;
    bool isFlying = false;
};
