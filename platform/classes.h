#pragma once

#include "platform/scene.h"

#include <typeinfo>
#include <unordered_map>

// Which of some classes components belong to, one bit each. Each class of components is asked once.
template <class... Classes>
unsigned ClassesOf(const Component& component) {
    static auto& known = *new std::unordered_map<const std::type_info*, unsigned>;
    auto [entry, isNew] = known.try_emplace(&typeid(component));
    if (isNew) {
        unsigned bit = 1;
        ((entry->second |= dynamic_cast<const Classes*>(&component) ? bit : 0, bit <<= 1), ...);
    }
    return entry->second;
}

// Lets those of the pointers that fit its class point to the component.
template <class... Classes>
void PointTo(Component& component, Classes*&... pointers) {
    unsigned classes = ClassesOf<Classes...>(component);
    ((classes & 1 ? void(pointers = static_cast<Classes*>(&component)) : void(), classes >>= 1),
     ...);
}
