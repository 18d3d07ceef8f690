/*
 * Holds the tree of scene objects and drives the hooks of their components. Creating, moving,
 * switching or destroying an object leads to RefreshActive, which works out activeInScene from the
 * parent downward and hands each component to Scenes::Refresh; that calls OnCreate, OnEnable or
 * OnDisable and keeps the lists that the updates walk. Destroy takes an object out of the tree at
 * once, but it stays readable until EndFrame has run OnDestroy and frees it.
 */
#include "platform/scene.h"

#include "platform/log.h"

#include <algorithm>
#include <utility>

namespace {

// Components with a frame hook, in the order in which they came. A walk may add to the list and
// leave holes in it; the holes close at the end of the frame.
class HookList {
public:
    void Add(Component* component) { components.push_back(component); }

    // Leaves a null instead of erasing, because a hook may switch components off in the middle of
    // a walk and the places of the others must not shift.
    void Remove(Component* component) {
        auto found = std::find(components.begin(), components.end(), component);
        if (found == components.end()) return;
        *found = nullptr;
        hasHoles = true;
    }

    template <class Call>
    void Walk(const Call& call) {
        // The count is taken first, so a component that a hook adds gets its first call in the
        // next walk. Going by index survives the list growing.
        for (std::size_t i = 0, count = components.size(); i < count; ++i)
            if (components[i]) call(*components[i]);
    }

    void CloseHoles() {
        if (!hasHoles) return;
        std::erase(components, nullptr);
        hasHoles = false;
    }

private:
    std::vector<Component*> components;
    bool hasHoles = false;
};

// The scene lives to the end of the process.
std::vector<SceneObject*>& roots = *new std::vector<SceneObject*>;
auto& marked = *new std::vector<std::unique_ptr<SceneObject>>;  // destroyed in this frame
// Handles, since a component may be gone before its turn to start comes.
std::vector<Ref<Component>>& toStart = *new std::vector<Ref<Component>>;
HookList& updating = *new HookList;
HookList& updatingLate = *new HookList;

// Splits the first name off a path.
std::string_view FirstName(std::string_view& path) {
    // "a/b/c" gives "a" and leaves "b/c"; a path without a slash is given whole and leaves
    // nothing.
    std::size_t slash = path.find('/');
    std::string_view name = path.substr(0, slash);
    path.remove_prefix(slash == std::string_view::npos ? path.size() : slash + 1);
    return name;
}

}

void Component::SetEnabled(bool on) {
    enabled = on;
    Scenes::Refresh(*this);
}

Ref<SceneObject> SceneObject::Create(std::string name, Ref<SceneObject> parent) {
    SceneObject* object = new SceneObject(std::move(name));
    // Placed before RefreshActive, which reads the parent's state.
    object->Insert(parent.Get());
    object->RefreshActive();
    return object;
}

Ref<SceneObject> SceneObject::Instantiate(Ref<SceneObject> original, Ref<SceneObject> parent) {
    // Clone calls no hooks itself: they come from RefreshActive below, when the name and the
    // parent are already set.
    SceneObject* clone = original->Clone();
    clone->name += "(Clone)";
    clone->Insert(parent.Get());
    clone->RefreshActive();
    return clone;
}

void SceneObject::Destroy(Ref<SceneObject> object) {
    SceneObject* gone = object.Get();
    if (!gone || gone->destroyed) return;
    // Set before RefreshActive, which then finds the object and all below it inactive and has
    // OnDisable called. It also makes a second Destroy do nothing.
    gone->destroyed = true;
    // Out of its parent's children, or the parent's destructor would delete it a second time.
    gone->TakeOut();
    gone->RefreshActive();
    marked.emplace_back(gone);
}

// Only active objects are searched. A bare name is looked for at any depth; "A/B" must begin at a
// root named A. A leading slash is dropped first, so "/A" is a bare name too.
Ref<SceneObject> SceneObject::Find(std::string_view path) {
    if (path.starts_with('/')) path.remove_prefix(1);
    bool anywhere = path.find('/') == std::string_view::npos;
    for (SceneObject* root : roots) {
        if (!root->active) continue;
        if (anywhere) {
            if (SceneObject* found = root->FindAnywhereBelow(path)) return found;
            continue;
        }
        std::string_view rest = path;
        if (FirstName(rest) == root->name)
            if (SceneObject* found = root->FindBelow(rest, true)) return found;
    }
    return nullptr;
}

// Depth first, beginning with the object itself: a match deep below the first child comes before
// the second child.
SceneObject* SceneObject::FindAnywhereBelow(std::string_view wanted) {
    if (name == wanted) return this;
    for (SceneObject* child : children)
        if (child->active)
            if (SceneObject* found = child->FindAnywhereBelow(wanted)) return found;
    return nullptr;
}

SceneObject* SceneObject::FindBelow(std::string_view path, bool activeOnly) const {
    std::string_view rest = path;
    std::string_view wanted = FirstName(rest);
    for (SceneObject* child : children) {
        if (activeOnly && !child->active) continue;
        SceneObject* found = nullptr;
        // An object named "-" is looked through as if its children stood in its place: "List/Item"
        // also finds Item in List/-/Item.
        if (child->name == wanted)
            found = rest.empty() ? child : child->FindBelow(rest, activeOnly);
        else if (child->name == "-")
            found = child->FindBelow(path, activeOnly);
        // A namesake that lacks the rest of the path does not end the search; the next sibling is
        // tried.
        if (found) return found;
    }
    return nullptr;
}

// Finds inactive objects too, unlike Find.
Ref<SceneObject> SceneObject::Child(std::string_view path) const { return FindBelow(path, false); }

// A negative place turns into a huge one, so at() throws for it as for one past the end.
Ref<SceneObject> SceneObject::Child(int place) const { return children.at(std::size_t(place)); }

void SceneObject::SetActive(bool on) {
    active = on;
    RefreshActive();
}

void SceneObject::SetParent(Ref<SceneObject> newParent, bool keepPlace) {
    if (destroyed) return;
    // Read before TakeOut clears the parent. Without keepPlace the local values stay and now count
    // from the new parent.
    Vector3 position = Position();
    Quaternion rotation = Rotation();
    TakeOut();
    Insert(newParent.Get());
    if (keepPlace) {
        SetPosition(position);
        SetRotation(rotation);
    }
    // Comes last, so that hooks find the object in its final place.
    RefreshActive();
}

void SceneObject::Insert(SceneObject* newParent) {
    ++Scenes::changes;
    parent = newParent;
    // A template knows its parent but joins no list, so no walk from the roots reaches it.
    if (!isTemplate) (parent ? parent->children : roots).push_back(this);
}

void SceneObject::TakeOut() {
    ++Scenes::changes;
    std::erase(parent ? parent->children : roots, this);
    parent = nullptr;
}

void SceneObject::SetSiblingIndex(int place) {
    std::vector<SceneObject*>& siblings = parent ? parent->children : roots;
    if (!std::erase(siblings, this)) return;  // destroyed, or a template: it stands nowhere
    ++Scenes::changes;
    // The object is already out of the list, so the place is where it ends up: A moved to 1 in A,
    // B, C gives B, A, C. A place out of range means the end.
    if (place < 0 || place > int(siblings.size())) place = int(siblings.size());
    siblings.insert(siblings.begin() + place, this);
}

void SceneObject::SetLayer(int newLayer, bool withChildren) {
    layer = newLayer;
    if (withChildren)
        for (SceneObject* child : children) child->SetLayer(newLayer, true);
}

void SceneObject::LookAt(Vector3 point) {
    Vector3 direction = point - Position();
    // A point at the object's own position gives no direction; the rotation then stays.
    if (direction.SquaredLength() > 0) SetForward(direction);
}

void SceneObject::Rotate(Vector3 degrees, bool ownAxes) {
    Quaternion turn = Quaternion::Euler(degrees);
    // The order of the factors picks the axes: with the turn on the right it goes around the
    // object's own, on the left around the outer ones.
    if (ownAxes)
        localRotation = (localRotation * turn).Normalized();  // or small errors would add up
    else
        SetRotation(turn * Rotation());
}

// Scales, turns, moves, then lets the parent do the same: x = 1 with scale 2, no turn and position
// 5 becomes 7.
Vector3 SceneObject::TransformPoint(Vector3 local) const {
    Vector3 scaled{local.x * localScale.x, local.y * localScale.y, local.z * localScale.z};
    Vector3 placed = LocalPosition() + localRotation * scaled;
    return parent ? parent->TransformPoint(placed) : placed;
}

Vector3 SceneObject::InverseTransformPoint(Vector3 world) const {
    // The steps of TransformPoint are undone in reverse, so the outermost parent comes first.
    Vector3 outer = parent ? parent->InverseTransformPoint(world) : world;
    Vector3 turned = localRotation.Inverse() * (outer - LocalPosition());
    // A scale of 0 cannot be undone; 0 stands in for a division by zero.
    auto unscale = [](float value, float scale) { return scale == 0 ? 0 : value / scale; };
    return {unscale(turned.x, localScale.x), unscale(turned.y, localScale.y),
            unscale(turned.z, localScale.z)};
}

Component* SceneObject::Attach(std::unique_ptr<Component> component, const ComponentKind& kind) {
    Component* added = component.get();
    added->owner = this;
    added->kind = &kind;
    components.push_back(std::move(component));
    // Owner and kind must be set by now, as Refresh reads both. On an active object OnCreate runs
    // inside this call.
    Scenes::Refresh(*added);
    return added;
}

// Copies the object and all below it, and leaves placing the copy to the caller. That the original
// is a template is not carried over, so the copy can become active.
SceneObject* SceneObject::Clone() const {
    SceneObject* clone = new SceneObject(name);
    clone->localPosition = LocalPosition();
    clone->localRotation = localRotation;
    clone->localScale = localScale;
    clone->layer = layer;
    clone->active = active;
    for (const auto& component : components) {
        std::unique_ptr<Component> copy = component->kind->clone(*component);
        copy->owner = clone;
        copy->kind = component->kind;
        clone->components.push_back(std::move(copy));
    }
    for (const SceneObject* child : children) {
        SceneObject* childClone = child->Clone();
        childClone->parent = clone;
        clone->children.push_back(childClone);
    }
    return clone;
}

void SceneObject::RefreshActive() {
    // Parents are worked out before their children, which read this value.
    activeInScene = active && !isTemplate && !destroyed && (parent ? parent->activeInScene : true);
    // The size is read on each turn, because a hook may attach further components.
    for (std::size_t i = 0; i < components.size(); ++i) Scenes::Refresh(*components[i]);
    // A hook may take its object away: then the next one has moved up.
    for (std::size_t i = 0; i < children.size();) {
        SceneObject* child = children[i];
        child->RefreshActive();
        if (i < children.size() && children[i] == child) ++i;
    }
}

// Deletes everything below without calling hooks; DestroyMarked runs OnDestroy before it lets
// objects go.
SceneObject::~SceneObject() {
    for (SceneObject* child : children) delete child;
}

const std::vector<SceneObject*>& Scenes::Roots() { return roots; }

void Scenes::Refresh(Component& component) {
    SceneObject& object = *component.owner;
    // Needs only an active object: a component that is switched off gets its OnCreate too. The
    // flag is set before the hook, so that a Refresh from inside it does not create twice.
    if (object.activeInScene && !component.created) {
        component.created = true;
        Guarded(object.name, [&] { component.OnCreate(); });
    }
    // Worked out after OnCreate, which may have switched the component or its object off.
    bool takesPart = object.activeInScene && component.enabled;
    if (takesPart == component.takesPart) return;
    ++changes;
    // Set before the hooks: if OnEnable switches its own component off, the inner Refresh sees a
    // change and calls OnDisable.
    component.takesPart = takesPart;
    if (takesPart) {
        if (component.kind->updates) updating.Add(&component);
        if (component.kind->updatesLate) updatingLate.Add(&component);
        // A component switched off and on before its start is listed twice; StartNewComponents
        // passes over the second entry.
        if (!component.started) toStart.push_back(&component);
        Guarded(object.name, [&] { component.OnEnable(); });
    } else {
        if (component.kind->updates) updating.Remove(&component);
        if (component.kind->updatesLate) updatingLate.Remove(&component);
        Guarded(object.name, [&] { component.OnDisable(); });
    }
}

// Components that an OnStart hook brings into the scene are started in the same call, since the
// loop reads the size on each turn.
void Scenes::StartNewComponents() {
    // One that was switched off meanwhile comes back to the list when it is switched on.
    for (std::size_t i = 0; i < toStart.size(); ++i) {
        Component* component = toStart[i].Get();
        if (!component || component->started || !component->takesPart) continue;
        component->started = true;
        Guarded(component->owner->name, [&] { component->OnStart(); });
    }
    toStart.clear();
}

void Scenes::Update(float seconds) {
    updating.Walk([seconds](Component& component) {
        Guarded("update", [&] { component.OnUpdate(seconds); });
    });
}

void Scenes::UpdateLate() {
    updatingLate.Walk(
        [](Component& component) { Guarded("late update", [&] { component.OnLateUpdate(); }); });
}

// Destroying comes first, because OnDestroy hooks may switch components off and leave new holes.
// Must not be called from inside a walk: closing the holes moves the entries.
void Scenes::EndFrame() {
    if (!marked.empty()) DestroyMarked();
    updating.CloseHoles();
    updatingLate.CloseHoles();
}

// Clearing created as it is read gives each component one OnDestroy at most, even when a hook
// destroys a child and so lists it a second time. A component that never had OnCreate gets no
// OnDestroy.
void Scenes::DestroyMarked() {
    // Hooks may destroy more, also what is on the way here already; everything stays readable until
    // all of them have run.
    for (std::size_t i = 0; i < marked.size(); ++i)
        for (Ref<Component> component : marked[i]->GetComponentsInChildren<Component>(true))
            if (std::exchange(component->created, false))
                Guarded(component->owner->name, [&] { component->OnDestroy(); });
    marked.clear();
}

void Scenes::Clear() {
    // Walks a copy, as Destroy takes roots out of the list. A root that a hook destroyed meanwhile
    // can still be read, since freeing waits for EndFrame.
    for (SceneObject* root : std::vector<SceneObject*>(roots))
        if (!root->kept) SceneObject::Destroy(root);
}

Ref<SceneObject> Scenes::CreateTemplate(std::string name) {
    SceneObject* object = new SceneObject(std::move(name));
    // Keeps RefreshActive from making it active, so its components get no hooks; those of its
    // instances do.
    object->isTemplate = true;
    return object;
}

template <class Call>
static void ForEveryComponent(const Call& call) {
    // Gathered before the first call, because a hook may change the tree; a component that is gone
    // by its turn is skipped.
    std::vector<Ref<Component>> all;
    for (SceneObject* root : roots)
        for (Ref<Component> component : root->GetComponentsInChildren<Component>())
            all.push_back(component);
    for (Ref<Component> component : all)
        if (component) Guarded(component->Owner().Name(), [&] { call(*component); });
}

void Scenes::Pause(bool paused) {
    ForEveryComponent([paused](Component& component) { component.OnPause(paused); });
}

void Scenes::Focus(bool focused) {
    ForEveryComponent([focused](Component& component) { component.OnFocus(focused); });
}

void Scenes::Quit() {
    ForEveryComponent([](Component& component) { component.OnQuit(); });
}
