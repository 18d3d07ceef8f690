#pragma once

#include <cstddef>
#include <functional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <type_traits>
#include <unordered_map>
#include <utility>
#include <vector>

// Lets a map keyed by text be asked with a text view.
template <class K>
struct KeyHash : std::hash<K> {};
template <>
struct KeyHash<std::string> {
    using is_transparent = void;
    std::size_t operator()(std::string_view text) const {
        return std::hash<std::string_view>()(text);
    }
};

// Raises the error of a key that a map must have and has not.
[[noreturn]] void NoSuchKey(const std::string& key);

// A map that is walked in the order in which its keys came. Removing keeps the order of the rest.
// References into it hold until the next insertion or removal.
template <class K, class V>
class OrderedMap {
public:
    using value_type = std::pair<K, V>;
    using iterator = typename std::vector<value_type>::iterator;
    using const_iterator = typename std::vector<value_type>::const_iterator;

    iterator begin() { return entries.begin(); }
    iterator end() { return entries.end(); }
    const_iterator begin() const { return entries.begin(); }
    const_iterator end() const { return entries.end(); }
    std::size_t size() const { return entries.size(); }
    bool empty() const { return entries.empty(); }

    // The entry in the given place of the walk, for walks that change the map.
    value_type& Entry(std::size_t place) { return entries.at(place); }
    const value_type& Entry(std::size_t place) const { return entries.at(place); }

    template <class Q>
    V* Find(const Q& key) {
        auto found = places.find(key);
        return found == places.end() ? nullptr : &entries[found->second].second;
    }
    template <class Q>
    const V* Find(const Q& key) const {
        return const_cast<OrderedMap*>(this)->Find(key);
    }
    template <class Q>
    bool Contains(const Q& key) const {
        return places.find(key) != places.end();
    }

    // The value of a key that must be there.
    template <class Q>
    V& At(const Q& key) {
        if (V* value = Find(key)) return *value;
        if constexpr (std::is_convertible_v<Q, std::string_view>)
            NoSuchKey(std::string(std::string_view(key)));
        else
            NoSuchKey(std::to_string(key));
    }
    template <class Q>
    const V& At(const Q& key) const {
        return const_cast<OrderedMap*>(this)->At(key);
    }

    // Adds a new key; a key that is already there is an error.
    V& Add(K key, V value) {
        if (!places.emplace(key, entries.size()).second)
            throw std::invalid_argument("OrderedMap: key added twice");
        return entries.emplace_back(std::move(key), std::move(value)).second;
    }

    // Finds the value of a key, or adds a default one at the end.
    V& operator[](const K& key) {
        if (V* value = Find(key)) return *value;
        return Add(key, V());
    }

    bool Remove(const K& key) {
        auto found = places.find(key);
        if (found == places.end()) return false;
        std::size_t place = found->second;
        places.erase(found);
        entries.erase(entries.begin() + std::ptrdiff_t(place));
        for (; place < entries.size(); ++place) places[entries[place].first] = place;
        return true;
    }

    // Makes room for so many entries at once.
    void Reserve(std::size_t count) {
        entries.reserve(count);
        places.reserve(count);
    }

    void Clear() {
        entries.clear();
        places.clear();
    }

private:
    std::vector<value_type> entries;
    std::unordered_map<K, std::size_t, KeyHash<K>, std::equal_to<>> places;
};
