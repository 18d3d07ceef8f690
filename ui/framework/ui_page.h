#pragma once

#include "framework/message_receiver.h"
#include "framework/tick_base.h"

#include <any>
#include <string>

enum class UIType : int { Normal = 0, Fixed = 1, PopUp = 2, Mask = 3, None = 4 };  // layers
enum class UIMode : int { DoNothing = 0, DoScale = 1 };
enum class UICollider : int { None = 0, Normal = 1, WithBg = 2 };
enum class UITickedMode : int { None = 0, Update = 1 };

// A screen, dialog or overlay. PageMgr makes one of each class, on first use, and keeps it; its
// view is made from a template and then only shown and hidden.
//
// Overrides of Awake, Active and Hide begin with the operation of this class. A page registers its
// message handlers in Active and takes them back in Hide.
class UIPage : public Tessel::TickBase, public Tessel::MessageReceiver {
public:
    UIPage(UIType type, UIMode mode, UICollider collider, UITickedMode tickedMode)
        : type(type), mode(mode), collider(collider), tickedMode(tickedMode) {}

    std::string name;  // its class
    const UIType type;
    const UIMode mode;
    const UICollider collider;
    const UITickedMode tickedMode;  // Update: it is ticked each frame, also while it is hidden
    bool isSavePlayerData = false;  // write the bath centre's save when it hides
    std::string uiPath;             // template of the view
    Ref<SceneObject> gameObject;    // the view
    bool isActived = false;
    std::any m_data;  // what the page was shown with, until it hides

    bool isActive() const { return isActived || (gameObject && gameObject->Active()); }

    void Show();
    virtual void Awake(Ref<SceneObject> view);  // once, when the view was made
    virtual void Active();
    virtual void Refresh() {}  // fills the view from the state of the game
    virtual void Hide();
    void Tick(int deltaTimeMS) override { (void)deltaTimeMS; }
};
