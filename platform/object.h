#pragma once

#include <cstddef>
#include <cstdint>
#include <stdexcept>
#include <type_traits>

// Names an object for good: its slot in the object table and how often that slot was used. An ID is
// never given twice; 0 names none.
using ObjectID = std::uint64_t;

// What the scene owns: scene objects and their components.
class Object {
public:
    Object();
    Object(const Object&);  // a copy is an object of its own
    Object& operator=(const Object&) = delete;
    virtual ~Object();

    ObjectID ID() const { return id; }
    static Object* Find(ObjectID id);

private:
    struct Slot {
        Object* object = nullptr;
        std::uint32_t uses = 0;
    };
    static Slot none;  // slot 0 is never given away: the ID 0 finds none
    static Slot* slots;

    ObjectID Register();

    const ObjectID id;
};

inline Object* Object::Find(ObjectID id) {
    const Slot& slot = slots[std::uint32_t(id)];
    return slot.uses == std::uint32_t(id >> 32) ? slot.object : nullptr;
}

// Use of an object that is none or gone.
class GoneError : public std::runtime_error {
public:
    GoneError();
};

// How everybody but the scene holds its objects: a handle that reads as none once the object is
// gone. T may be only declared where the handle is.
template <class T>
class Ref {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* object) : id(object ? object->ID() : 0) {}
    template <class U, class = std::enable_if_t<std::is_convertible_v<U*, T*>>>
    Ref(const Ref<U>& other) : id(other.ID()) {}

    // The object, or none.
    T* Get() const { return static_cast<T*>(Object::Find(id)); }
    T* operator->() const {
        if (T* object = Get()) return object;
        throw GoneError();
    }
    T& operator*() const { return *operator->(); }
    explicit operator bool() const { return Object::Find(id); }
    ObjectID ID() const { return id; }

    // An object that is gone equals none.
    friend bool operator==(const Ref& a, const Ref& b) {
        return Object::Find(a.id) == Object::Find(b.id);
    }

private:
    ObjectID id = 0;
};
