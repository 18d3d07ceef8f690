#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

// Field lists: a record names its fields once, in order, and that list writes it as JSON, reads it
// from JSON and reads it from a row of a sheet.
//
//     struct BathCheckOutData {
//         int buildingID = 0;
//         int cdLv = 1;
//         FIELDS(buildingID, cdLv)
//     };

// One pass over the fields of a record. A walk either reads the values or sets them.
class FieldWalk {
public:
    virtual ~FieldWalk() = default;

    // Announces the next member; false leaves the member as it is.
    virtual bool Member(std::string_view name) = 0;

    virtual void Value(bool& value) = 0;
    virtual void Value(int& value) = 0;
    virtual void Value(std::int64_t& value) = 0;
    virtual void Value(float& value) = 0;
    virtual void Value(double& value) = 0;
    virtual void Value(std::string& value) = 0;
    virtual void Amount(std::string& value) { Value(value); }  // the text of a whole number

    // A nested record; false leaves it as it is.
    virtual bool BeginRecord() = 0;
    virtual void EndRecord() = 0;

    // A list: takes the length it has, answers the length it shall have. Item precedes each
    // element.
    virtual std::size_t BeginList(std::size_t length) = 0;
    virtual void Item(std::size_t place) = 0;
    virtual void EndList() = 0;
};

template <class T>
void WalkValue(FieldWalk& walk, T& value);

template <class T>
void WalkValue(FieldWalk& walk, std::vector<T>& list) {
    list.resize(walk.BeginList(list.size()));
    for (std::size_t i = 0; i < list.size(); ++i) {
        walk.Item(i);
        WalkValue(walk, list[i]);
    }
    walk.EndList();
}

// A shared record is never none in a save: it is made on the way in, and written as its defaults.
template <class T>
void WalkValue(FieldWalk& walk, std::shared_ptr<T>& record) {
    if (!record) record = std::make_shared<T>();
    WalkValue(walk, *record);
}

template <class T>
void WalkValue(FieldWalk& walk, T& value) {
    if constexpr (std::is_enum_v<T>) {
        int number = int(value);
        walk.Value(number);
        value = T(number);
    } else if constexpr (requires { value.Each(walk); }) {
        if (!walk.BeginRecord()) return;
        value.Each(walk);
        walk.EndRecord();
    } else {
        walk.Value(value);
    }
}

// Takes the first name off a list of names parted by commas.
std::string_view NextFieldName(std::string_view& names);

template <class... T>
void WalkFields(FieldWalk& walk, std::string_view names, T&... fields) {
    auto one = [&](auto& field) {
        if (walk.Member(NextFieldName(names))) WalkValue(walk, field);
    };
    (one(fields), ...);
}

#define FIELDS(...) \
    void Each(FieldWalk& walk) { WalkFields(walk, #__VA_ARGS__, __VA_ARGS__); }

// The same for a record that goes on where its base ends; the base's fields come first.
#define FIELDS_AFTER(Base, ...)                      \
    void Each(FieldWalk& walk) {                     \
        Base::Each(walk);                            \
        WalkFields(walk, #__VA_ARGS__, __VA_ARGS__); \
    }
