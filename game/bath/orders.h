#pragma once

#include <algorithm>
#include <utility>
#include <vector>

namespace Game {

// What the player ordered and the server has not answered yet, by the message that asks for it and
// the building it is for. Buttons wait meanwhile, or a second tap would buy it twice.
class Orders {
public:
    using Order = std::pair<int, int>;

    void Add(Order order) { underWay.push_back(order); }
    void Remove(Order order) {
        auto found = std::ranges::find(underWay, order);
        if (found != underWay.end()) underWay.erase(found);
    }
    bool Has(Order order) const { return std::ranges::count(underWay, order); }
    bool Any() const { return !underWay.empty(); }
    void Clear() { underWay.clear(); }

private:
    std::vector<Order> underWay;
};

}
