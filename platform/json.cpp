/*
 * Writes a record as JSON and reads it back by walking its fields; JsonWriter and JsonReader are
 * two FieldWalks that the same kind of walk function can drive. The writer appends to one text and
 * decides on commas by its last character. The reader keeps a stack of the records and lists it is
 * in, and a current value, which Start, Member or Item must set before a value, record or list is
 * read. ReadJson checks length and depth before it parses, and a value of the wrong type throws a
 * JsonError.
 */
#include "platform/json.h"

#include <charconv>
#include <cmath>
#include <limits>
#include <nlohmann/json.hpp>

namespace {

using Json = nlohmann::json;

class JsonWriter : public FieldWalk {
public:
    std::string text;

    bool Member(std::string_view name) override {
        Separate();
        // The name goes in without escapes, so it must contain no quote, backslash or control
        // character.
        text += '"';
        text += name;
        text += "\":";
        return true;
    }

    void Value(bool& value) override { text += value ? "true" : "false"; }
    void Value(int& value) override { Number(value); }
    void Value(std::int64_t& value) override { Number(value); }
    void Value(float& value) override { Fraction(value); }
    void Value(double& value) override { Fraction(value); }
    void Value(std::string& value) override { Quote(value); }

    bool BeginRecord() override {
        text += '{';
        return true;
    }
    void EndRecord() override { text += '}'; }
    std::size_t BeginList(std::size_t length) override {
        text += '[';
        return length;
    }
    void Item(std::size_t) override { Separate(); }
    void EndList() override { text += ']'; }

private:
    void Separate() {
        // A comma follows anything but an opening bracket. A string value that ends in one does no
        // harm, as its closing quote comes last. The text must not be empty, so a record or list
        // has to be open.
        if (char last = text.back(); last != '{' && last != '[') text += ',';
    }

    template <class T>
    void Number(T value) {
        // The longest 64-bit integer takes 20 characters, the longest shortest-form double 24.
        char digits[32];
        text.append(digits, std::to_chars(digits, digits + sizeof digits, value).ptr);
    }

    // The shortest text that reads back the same; whole values keep a ".0", so that a reader sees
    // that the field is no integer. JSON has no word for infinity: the largest number stands in.
    template <class T>
    void Fraction(T value) {
        if (std::isnan(value)) value = 0;
        if (std::isinf(value)) value = std::copysign(std::numeric_limits<T>::max(), value);
        std::size_t start = text.size();
        Number(value);
        // Looks at the new number alone: 3 becomes 3.0, while 0.5 and 1e+30 stay as they are.
        if (text.find_first_of(".e", start) == std::string::npos) text += ".0";
    }

    void Quote(const std::string& value) {
        static const char* hex = "0123456789abcdef";
        text += '"';
        for (char c : value) {
            switch (c) {
                case '"': text += "\\\""; break;
                case '\\': text += "\\\\"; break;
                case '\n': text += "\\n"; break;
                case '\r': text += "\\r"; break;
                case '\t': text += "\\t"; break;
                default:
                    if (static_cast<unsigned char>(c) < 0x20) {
                        text += "\\u00";
                        text += hex[c >> 4];
                        text += hex[c & 15];
                    } else {
                        text += c;
                    }
            }
        }
        text += '"';
    }
};

class JsonReader : public FieldWalk {
public:
    explicit JsonReader(const Json& root) { levels.push_back(&root); }

    bool Member(std::string_view name) override {
        field = name;
        const Json& record = *levels.back();
        auto found = record.find(name);
        if (found == record.end() || found->is_null()) return false;
        current = &*found;
        return true;
    }

    void Value(bool& value) override {
        Expect(current->is_boolean());
        value = current->get<bool>();
    }
    void Value(int& value) override { Integer(value); }
    void Value(std::int64_t& value) override { Integer(value); }
    void Value(float& value) override {
        Expect(current->is_number());
        value = current->get<float>();
    }
    void Value(double& value) override {
        Expect(current->is_number());
        value = current->get<double>();
    }
    void Value(std::string& value) override {
        // Member passes over nulls, so a null arrives here as a list item or as the root.
        if (current->is_null()) {
            value.clear();
        } else if (current->is_number()) {
            value = current->dump();
        } else {
            Expect(current->is_string());
            value = current->get_ref<const std::string&>();
        }
    }

    bool BeginRecord() override {
        // Nothing is pushed for a null, so EndRecord must not follow, or it would remove the level
        // around it.
        if (current->is_null()) return false;
        Expect(current->is_object());
        levels.push_back(current);
        return true;
    }
    void EndRecord() override { levels.pop_back(); }

    std::size_t BeginList(std::size_t) override {
        Expect(current->is_array());
        levels.push_back(current);
        return current->size();
    }
    // The place must lie below the count that BeginList returned; the const access of nlohmann
    // does not check it.
    void Item(std::size_t place) override { current = &(*levels.back())[place]; }
    void EndList() override { levels.pop_back(); }

    void Start() { current = levels.front(); }

private:
    void Expect(bool fits) const {
        if (!fits) throw JsonError("JSON member \"" + field + "\" has the wrong type");
    }

    template <class T>
    void Integer(T& value) {
        Expect(current->is_number_integer());
        // Unsigned values are checked before the conversion: 18446744073709551615 would turn into
        // -1 and pass the range test below.
        if (current->is_number_unsigned())
            Expect(current->get<std::uint64_t>() <= std::uint64_t(std::numeric_limits<T>::max()));
        std::int64_t number = current->get<std::int64_t>();
        Expect(number >= std::numeric_limits<T>::min() && number <= std::numeric_limits<T>::max());
        value = T(number);
    }

    std::vector<const Json*> levels;  // the records and lists around the current value
    const Json* current = nullptr;
    std::string field;
};

}

void CheckJsonSize(std::string_view text) {
    if (text.size() > JsonMaxLength) throw JsonError("JSON text is too long");
    int depth = 0;
    bool quoted = false;
    for (std::size_t i = 0; i < text.size(); ++i) {
        char c = text[i];
        if (quoted) {
            // Skips the escaped character, so that an escaped quote does not end the string.
            if (c == '\\') ++i;
            if (c == '"') quoted = false;
        } else if (c == '"') {
            quoted = true;
        } else if (c == '{' || c == '[') {
            // The 65th open level throws. Whether brackets match is left to the parser.
            if (++depth > JsonMaxDepth) throw JsonError("JSON text is nested too deep");
        } else if (c == '}' || c == ']') {
            --depth;
        }
    }
}

std::string WriteJson(void (*walkRecord)(FieldWalk&, void*), void* record) {
    JsonWriter writer;
    walkRecord(writer, record);
    return std::move(writer.text);
}

void ReadJson(std::string_view text, void (*walkRecord)(FieldWalk&, void*), void* record) {
    CheckJsonSize(text);
    // With false the parser throws nothing and returns a discarded value, so callers get a
    // JsonError and no exception of nlohmann's own.
    Json root = Json::parse(text, nullptr, false);
    if (root.is_discarded()) throw JsonError("text is no JSON");
    JsonReader reader(root);
    reader.Start();
    walkRecord(reader, record);
}
