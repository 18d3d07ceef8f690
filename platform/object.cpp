#include "platform/object.h"

#include <vector>

namespace {

// Lives to the end of the process, like everything that objects lean on when they go.
std::vector<std::uint32_t>& freeSlots = *new std::vector<std::uint32_t>;

}

Object::Slot Object::none;
Object::Slot* Object::slots = &Object::none;

ObjectID Object::Register() {
    static std::vector<Slot>& table = *new std::vector<Slot>(1);
    if (freeSlots.empty()) {
        std::size_t known = table.size();
        table.resize(known * 2 + 1023);
        slots = table.data();
        freeSlots.reserve(table.size());  // so that giving a slot back never allocates
        for (std::size_t place = table.size(); place-- > known;)
            freeSlots.push_back(std::uint32_t(place));
    }
    std::uint32_t place = freeSlots.back();
    freeSlots.pop_back();
    slots[place].object = this;
    return ObjectID(++slots[place].uses) << 32 | place;
}

Object::Object() : id(Register()) {}

Object::Object(const Object&) : id(Register()) {}

Object::~Object() {
    slots[std::uint32_t(id)].object = nullptr;
    freeSlots.push_back(std::uint32_t(id));
}

GoneError::GoneError() : std::runtime_error("the object is none or gone") {}
