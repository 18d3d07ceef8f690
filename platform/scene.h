#pragma once

#include "platform/object.h"
#include "platform/vector.h"

#include <memory>
#include <string>
#include <string_view>
#include <vector>

class SceneObject;

// A place that changes with time. It is worked out only when somebody looks.
class MovingPlace {
public:
    virtual Vector3 Place() const = 0;

protected:
    ~MovingPlace() = default;
};

// A piece of behaviour or looks on a scene object. A component overrides the hooks it needs; only
// those are ever called. An error that leaves a hook is logged, and the frame goes on.
//
// Cloning an object copies its components, so what a component holds of its own object's parts it
// looks up in OnCreate.
class Component : public Object {
public:
    Component() = default;
    Component(const Component& original) : Object(original), enabled(original.enabled) {}

    SceneObject& Owner() const { return *owner; }

    // A component that is not enabled, or whose object is not active, gets no frame hooks.
    bool Enabled() const { return enabled; }
    void SetEnabled(bool on);

    virtual void OnCreate() {}  // once, as soon as its object is active: mostly when it is added
    virtual void OnEnable() {}  // it begins to take part
    virtual void OnStart() {}   // before its first frame, after everything of its scene was created
    virtual void OnUpdate(float seconds) { (void)seconds; }
    virtual void OnLateUpdate() {}  // after all updates, routines and tweens
    virtual void OnDisable() {}
    virtual void OnDestroy() {}

    virtual void OnPause(bool paused) {
        (void)paused;
    }  // the program went to the background or back
    virtual void OnFocus(bool focused) { (void)focused; }
    virtual void OnQuit() {}

private:
    friend class SceneObject;
    friend class Scenes;

    SceneObject* owner = nullptr;
    const struct ComponentKind* kind = nullptr;
    bool enabled = true;
    bool created = false;
    bool started = false;
    bool takesPart = false;  // enabled, on an active object
};

// What the scene knows of a component class.
struct ComponentKind {
    std::unique_ptr<Component> (*clone)(const Component&);
    bool updates;
    bool updatesLate;

    template <class T>
    static const ComponentKind& Of();
};

// A thing in the scene: a name, a place in space, children and components. Others hold it as
// Ref<SceneObject>. Its place in space is part of it, so a Transform is the same thing.
class SceneObject final : public Object {
public:
    // A new, active object: of the running scene, or below a parent.
    static Ref<SceneObject> Create(std::string name, Ref<SceneObject> parent = nullptr);
    // A copy with all below it; its name gets "(Clone)" behind it.
    static Ref<SceneObject> Instantiate(Ref<SceneObject> original,
                                        Ref<SceneObject> parent = nullptr);
    // Takes the object out of its parent and of all look-ups at once; its components' hooks run,
    // handles read none and its memory goes at the end of the frame. None is ignored.
    static void Destroy(Ref<SceneObject> object);
    // Finds an active object by name, or by a path that begins at an object without parent.
    static Ref<SceneObject> Find(std::string_view path);

    const std::string& Name() const { return name; }
    void SetName(std::string newName) { name = std::move(newName); }

    // Its own switch; it takes part only when its parents are active too.
    bool Active() const { return active; }
    bool ActiveInScene() const { return activeInScene; }
    void SetActive(bool on);

    // Survives scene changes, with all below it. For objects without parent.
    void KeepAcrossScenes() { kept = true; }

    SceneObject* Parent() const { return parent; }
    // keepPlace: stay where it is in the world; otherwise keep its place relative to its parent.
    void SetParent(Ref<SceneObject> newParent, bool keepPlace = true);
    int ChildCount() const { return int(children.size()); }
    Ref<SceneObject> Child(int place) const;
    // A descendant by path, active or not. Nodes named "-" only group: paths look through them.
    Ref<SceneObject> Child(std::string_view path) const;
    const std::vector<SceneObject*>& Children() const { return children; }
    void SetAsFirstSibling() { SetSiblingIndex(0); }
    void SetAsLastSibling() { SetSiblingIndex(-1); }
    void SetSiblingIndex(int place);  // -1: the last

    // Layer of drawing and ray casts, 0 to 31.
    int Layer() const { return layer; }
    void SetLayer(int newLayer, bool withChildren);

    // Place relative to the parent.
    Vector3 LocalPosition() const { return movingPlace ? movingPlace->Place() : localPosition; }
    Quaternion LocalRotation() const { return localRotation; }
    Vector3 LocalScale() const { return localScale; }
    void SetLocalPosition(Vector3 position) {
        movingPlace = nullptr;
        localPosition = position;
    }
    void SetLocalRotation(Quaternion rotation) { localRotation = rotation; }
    void SetLocalScale(Vector3 scale) { localScale = scale; }
    // From now on the object is where this place is, until somebody sets it. It must last so long.
    void SetMovingPlace(const MovingPlace* moving) { movingPlace = moving; }

    // Place in the world.
    Vector3 Position() const {
        return parent ? parent->TransformPoint(LocalPosition()) : LocalPosition();
    }
    Quaternion Rotation() const {
        return parent ? parent->Rotation() * localRotation : localRotation;
    }
    void SetPosition(Vector3 position) {
        SetLocalPosition(parent ? parent->InverseTransformPoint(position) : position);
    }
    void SetRotation(Quaternion rotation) {
        localRotation = parent ? parent->Rotation().Inverse() * rotation : rotation;
    }
    Vector3 Forward() const { return Rotation() * Vector3{0, 0, 1}; }
    Vector3 Right() const { return Rotation() * Vector3{1, 0, 0}; }
    Vector3 Up() const { return Rotation() * Vector3{0, 1, 0}; }
    void SetForward(Vector3 direction) { SetRotation(Quaternion::Look(direction)); }
    // Turns its front to a point; its own place turns nothing.
    void LookAt(Vector3 point);
    // Turns by angles about the axes of the world or its own.
    void Rotate(Vector3 degrees, bool ownAxes);
    Vector3 TransformPoint(Vector3 local) const;
    Vector3 InverseTransformPoint(Vector3 world) const;

    template <class T, class... Args>
    Ref<T> AddComponent(Args&&... args) {
        return static_cast<T*>(
            Attach(std::make_unique<T>(std::forward<Args>(args)...), ComponentKind::Of<T>()));
    }
    // The first component that is a T, or none.
    template <class T>
    Ref<T> GetComponent() const {
        for (const auto& component : components)
            if (T* found = dynamic_cast<T*>(component.get())) return found;
        return nullptr;
    }
    // The same, looking through everything active below as well, parents first.
    template <class T>
    Ref<T> GetComponentInChildren() const {
        if (Ref<T> found = GetComponent<T>()) return found;
        for (SceneObject* child : children)
            if (child->active)
                if (Ref<T> found = child->GetComponentInChildren<T>()) return found;
        return nullptr;
    }
    const std::vector<std::unique_ptr<Component>>& Components() const { return components; }
    template <class T>
    std::vector<Ref<T>> GetComponentsInChildren(bool alsoInactive = false) const {
        std::vector<Ref<T>> found;
        CollectComponents(found, alsoInactive);
        return found;
    }
    template <class T>
    Ref<T> GetComponentInParent() const {
        for (const SceneObject* object = this; object; object = object->parent)
            if (Ref<T> found = object->GetComponent<T>()) return found;
        return nullptr;
    }

    ~SceneObject() override;

private:
    friend class Scenes;

    explicit SceneObject(std::string name) : name(std::move(name)) {}

    template <class T>
    void CollectComponents(std::vector<Ref<T>>& found, bool alsoInactive) const {
        for (const auto& component : components)
            if (T* fits = dynamic_cast<T*>(component.get())) found.push_back(fits);
        for (SceneObject* child : children)
            if (child->active || alsoInactive) child->CollectComponents(found, alsoInactive);
    }

    Component* Attach(std::unique_ptr<Component> component, const ComponentKind& kind);
    SceneObject* Clone() const;
    SceneObject* FindBelow(std::string_view path, bool activeOnly) const;
    SceneObject* FindAnywhereBelow(std::string_view wanted);
    void Insert(SceneObject* newParent);
    void TakeOut();
    void RefreshActive();

    std::string name;
    SceneObject* parent = nullptr;
    std::vector<SceneObject*> children;
    std::vector<std::unique_ptr<Component>> components;
    const MovingPlace* movingPlace = nullptr;
    Vector3 localPosition;
    Quaternion localRotation;
    Vector3 localScale{1, 1, 1};
    int layer = 0;
    bool active = true;
    bool activeInScene = false;
    bool isTemplate = false;  // never takes part itself
    bool kept = false;
    bool destroyed = false;
};

using Transform = SceneObject;

template <class T>
const ComponentKind& ComponentKind::Of() {
    static const ComponentKind kind = {
        [](const Component& original) -> std::unique_ptr<Component> {
            if constexpr (std::is_copy_constructible_v<T>)
                return std::make_unique<T>(static_cast<const T&>(original));
            else
                return std::make_unique<T>();
        },
        !std::is_same_v<decltype(&T::OnUpdate), void (Component::*)(float)>,
        !std::is_same_v<decltype(&T::OnLateUpdate), void (Component::*)()>};
    return kind;
}

// The scenes and the frame. One frame runs, in this order: input, component updates, routines,
// tweens, late updates, the end of the frame with its routines and destructions.
class Scenes {
public:
    // Steps the whole game by one frame.
    static void Frame(float seconds);

    // Objects of the running scene without parent, in their order.
    static const std::vector<SceneObject*>& Roots();

    // Replaces the running scene by an empty one; objects kept across scenes stay.
    static void Clear();

    // A new object that is a template: it never takes part, its copies do.
    static Ref<SceneObject> CreateTemplate(std::string name);

    // Counts up whenever objects and components come, go, are switched or change places in the
    // tree.
    static std::uint64_t Changes() { return changes; }

    // Tells every component: to the background or back, focus, the end of the program.
    static void Pause(bool paused);
    static void Focus(bool focused);
    static void Quit();

private:
    friend class SceneObject;
    friend class Component;

    // Brings a component's part in the frame up to date with its switch and its object.
    static void Refresh(Component& component);

    // What the scene does in a frame.
    static void StartNewComponents();
    static void Update(float seconds);
    static void UpdateLate();
    static void EndFrame();

    static void DestroyMarked();

    static inline std::uint64_t changes = 0;
};
