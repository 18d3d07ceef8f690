#pragma once

#include <functional>
#include <utility>
#include <vector>

// Those who want to hear of an event. Listeners may come and go while it is raised. A copy, as of a
// cloned component, begins without any.
template <class... T>
class EventList {
public:
    using Listener = std::function<void(T...)>;

    EventList() = default;
    EventList(const EventList&) {}
    EventList& operator=(const EventList&) = delete;

    // Answers a number by which the listener can be removed.
    int AddListener(Listener listener) {
        listeners.emplace_back(++lastNumber, std::move(listener));
        return lastNumber;
    }
    void RemoveListener(int number) {
        std::erase_if(listeners, [number](const auto& entry) { return entry.first == number; });
    }
    void RemoveAllListeners() { listeners.clear(); }

    void Invoke(T... values) const {
        for (const auto& [number, listener] : std::vector(listeners)) listener(values...);
    }

private:
    std::vector<std::pair<int, Listener>> listeners;
    int lastNumber = 0;
};
