#pragma once

#include "framework/message_manager.h"
#include "framework/tick_base.h"
#include "platform/effects.h"
#include "platform/event_list.h"
#include "platform/routine.h"
#include "platform/text.h"
#include "platform/tween.h"
#include "platform/ui/controls.h"

#include <any>
#include <string>

enum class UIType : int { Normal = 0, Fixed = 1, PopUp = 2, Mask = 3, None = 4 };  // layers
enum class UIMode : int { DoNothing = 0, DoScale = 1 };
enum class UICollider : int { None = 0, Normal = 1, WithBg = 2 };
enum class UITickedMode : int { None = 0, Update = 1 };
enum class UITopMode : int { None = 0, AddTop = 1 };
enum class UIAlphaBackground : int { None = 0, DoAlpha = 1 };
enum class UICaller : int { Player = 0, Game = 1, News = 2 };
enum class UIRedraw : int { None = 0, NewDay = 1, NewSave = 2 };

// A screen, dialog or overlay. PageMgr makes one of each class, on first use, and keeps it; its
// view is made from a template and then only shown and hidden.
//
// A page sets its template in the constructor, translates its view and binds the buttons in Awake,
// and writes all of it from the state of the game in Refresh. Overrides of Awake, Active and Hide
// begin with the operation of this class. ui/bath/ui_check_bath.cpp shows a whole page.
class UIPage : public Tessel::TickBase, public Tessel::MessageReceiver {
public:
    UIPage(UIType type, UIMode mode, UICollider collider, UITickedMode tickedMode)
        : type(type), mode(mode), collider(collider), tickedMode(tickedMode) {}

    std::string name;  // its class
    const UIType type;
    const UIMode mode;  // DoScale: it pops up and shrinks away
    const UICollider collider;
    const UITickedMode tickedMode;        // Update: it is ticked, also while it is hidden
    UITopMode topmode = UITopMode::None;  // AddTop: with the bar of currencies
    UIAlphaBackground alphaBackground = UIAlphaBackground::None;  // DoAlpha: its "bg" fades
    // Game: it opens by itself, and what the player has asked for opens all the same. News: the
    // same, but first this page must be closed.
    UICaller caller = UICaller::Player;
    // NewSave: it shows what the game server counts, and is drawn anew with each of its saves.
    // NewDay: only with the first one of a day.
    UIRedraw redraw = UIRedraw::None;
    bool isSavePlayerData = false;  // write the bath centre's save when it hides
    std::string uiPath;             // template of the view
    Ref<SceneObject> gameObject;    // the view
    bool isActived = false;
    std::any m_data;  // what the page was shown with, until it hides

    std::vector<Ref<ParticleSystem>> particleSystems;  // off while another page lies above

    // These forget who listens when the page hides.
    EventList<int> onClose;
    EventList<int, const std::any&> onViewAction;
    int closeDetail = -1;  // what the listeners of onClose hear

    bool isActive() const { return isActived || (gameObject && gameObject->Active()); }
    std::string ToString() const;

    // For PageMgr. The second form goes on over frames and ends with the callback.
    void Show();
    void Show(std::function<void()> callback);

    virtual void Awake(Ref<SceneObject> view);  // once, when the view was made
    virtual void Active();                      // it comes into sight
    virtual void Refresh() {}                   // fills the view from the state of the game
    virtual void Hide();
    virtual void OnClickClose();  // the player leaves it, by its cross or by the back key
    virtual void RefreshParticalSystemsOrder(bool isShow);
    void Tick(int deltaTimeMS) override { (void)deltaTimeMS; }

    // Texts in the player's language; "" when there is none.
    static const std::string& GetL10NString(const std::string& key);
    template <class... T>
    static std::string GetL10NString(const std::string& key, const T&... args) {
        return Format(GetL10NString(key), args...);
    }
    // The Chinese text whatever the player's language is, for what is reported. Nobody uses it yet.
    static const std::string& TAGetL10NString(const std::string& key);
    // Templates write a text key as "#key". These put the text in its place.
    static void GetTransPrefabAllTextShow(Ref<SceneObject> transform, bool includeInactive = true);
    static const std::string& GetTransPrefabText(Text& text);

    // A button jumps a little when it is pressed.
    static void BtnScaleAnim(Ref<SceneObject> button, float bigScale = 1.1f,
                             float smallScale = 0.95f);
    // Buttons that show one picture while they can be pressed and another while they cannot.
    static void SwitchButtonUnClickable(Ref<Button> button, bool isBool);
    static void DestroyEffectChild(Ref<SceneObject> transform);
    static float AddPercentage(int number, int number1);  // their ratio, to three decimals
    static std::shared_ptr<const Sprite> SpriteOf(const std::string& path);
    // Brings the zoo's camera to a building, which it then follows.
    static void SetMoveCamera(Ref<SceneObject> transform, float time);

protected:
    // Parts of the view, or of a cell in it, by path. A missing one is logged, and a stand-in takes
    // its place that nobody sees.
    Ref<SceneObject> RegistObject(const std::string& path);
    template <class T>
    Ref<T> RegistCompent(const std::string& path) {
        return PartOf<T>(*gameObject, path);
    }
    template <class T>
    static Ref<T> PartOf(const SceneObject& cell, const std::string& path) {
        if (Ref<SceneObject> child = cell.Child(path))
            if (Ref<T> component = child->GetComponent<T>()) return component;
        return StandIn(path)->AddComponent<T>();
    }
    // Fill them. Only what changes in every frame is kept in a field.
    void Write(const std::string& path, const std::string& text);
    void Draw(const std::string& path, std::shared_ptr<const Sprite> sprite);
    static void Write(const SceneObject& cell, const std::string& path, const std::string& text);
    static void Draw(const SceneObject& cell, const std::string& path,
                     std::shared_ptr<const Sprite> sprite);
    template <class T>
    Ref<T> AddCompentInChildren(const std::string& path) {
        return RegistObject(path)->AddComponent<T>();
    }
    // The same for a button, with what a press does.
    Ref<Button> RegistBtnAndClick(const std::string& path, std::function<void()> onClick,
                                  bool isScaleAnim = true);

    // From now on the page handles a message whenever it is shown.
    template <auto Operation>
    void HandleWhileShown(int messageID) {
        handlers.push_back([messageID, this](bool isShown) {
            auto* bus = Tessel::MessageManager::GetInstance();
            if (isShown)
                bus->Regist<Operation>(messageID, this);
            else
                bus->UnRegist<Operation>(messageID, this);
        });
    }
    // The same for messages that only make it draw itself anew.
    void RefreshOn(std::initializer_list<int> messageIDs);

private:
    Routine AsyncShow(std::function<void()> callback);
    bool CreateView(Ref<SceneObject> seed);
    void Appear();
    void FinishHide();
    void Fade(float from, float to, float seconds);
    // Scales the page over one size to another.
    void Pop(Vector3 from, float seconds, Ease ease, Vector3 to, float secondsThen,
             std::function<void()> then);
    void OnRefresh(Tessel::MessageCenter::Message&) { Refresh(); }
    static Ref<SceneObject> StandIn(const std::string& path);

    Ref<Image> bgImg;                 // child "bg"
    Ref<SceneObject> m_ContentTrans;  // child "Content": pops up instead of the whole view
    TweenID fading = 0;
    TweenID scaling = 0;
    std::vector<std::function<void(bool isShown)>> handlers;
};
