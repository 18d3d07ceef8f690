#pragma once

#include <cstddef>
#include <utility>
#include <vector>

namespace Tessel {

// A first-in first-out queue that keeps its room: once it was as long as it gets, it allocates
// nothing more.
template <class T>
class Ring {
public:
    bool Empty() const { return first == last; }
    std::size_t Size() const { return last - first; }

    void Push(T value) {
        if (Size() == slots.size()) Grow();
        slots[last++ & (slots.size() - 1)] = std::move(value);
    }
    T Pop() { return std::move(slots[first++ & (slots.size() - 1)]); }

private:
    void Grow() {
        std::vector<T> wider(slots.empty() ? 16 : slots.size() * 2);
        std::size_t size = Size();
        for (std::size_t i = 0; i < size; ++i) wider[i] = Pop();
        slots = std::move(wider);
        first = 0;
        last = size;
    }

    std::vector<T> slots;  // as many as a power of two
    std::size_t first = 0;
    std::size_t last = 0;
};

}
