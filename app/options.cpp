/*
 * Turns the command line into an Options value and writes the help text, both from one table. Read
 * looks each word up with Find, takes a value where the table entry asks for one and lets the
 * entry's set function store it. When all words are read, CheckTogether refuses combinations in
 * which an option would do nothing. Errors go through Fail with a text for the player.
 */
#include "app/options.h"

#include "platform/text.h"

#include <algorithm>
#include <charconv>
#include <functional>
#include <string_view>
#include <vector>

namespace {

// The type follows from the bounds: 0.0 and 1e9 make it a double. The whole text must be used up:
// "16x" gives 16 but stops before the x, so it fails, as does an empty text.
template <class T>
T Number(std::string_view option, std::string_view text, T least, T most) {
    T number{};
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc() || end != text.data() + text.size() || number < least || number > most)
        Fail("{0} takes a number from {1} to {2}, not \"{3}\"", option, least, most, text);
    return number;
}

struct Option {
    std::string_view name;
    std::string_view value;  // what it takes; "": nothing; "[...]": something or nothing
    std::string_view help;
    std::function<void(Options&, std::string_view value)> set;
};

// A new option needs an entry here and, if it depends on others, a place in CheckTogether. The
// help keeps this order. --friend stores what follows the last '='; without one, rfind gives npos,
// and npos + 1 is 0, so the whole value stays.
const Option options[] = {
    {"--help", "", "this text", [](Options& o, std::string_view) { o.help = true; }},
    {"--zoo", "", "play the zoo instead of the bath centre",
     [](Options& o, std::string_view) { o.zoo = true; }},
    {"--crossroad", "[N]", "play the crossroad game, from the next stage on or from stage N",
     [](Options& o, std::string_view v) {
         // Sets zoo as well, so code that asks for both must ask for crossroad first.
         o.zoo = o.crossroad = true;
         if (!v.empty()) o.stage = Number("--crossroad", v, 1, 500);
     }},
    {"--data", "DIR", "keep the progress in this folder; with --server it lies at the server",
     [](Options& o, std::string_view v) { o.data = v; }},
    {"--server", "URL", "play against this game server, such as http://127.0.0.1:8086",
     [](Options& o, std::string_view v) {
         const bool isWhole = v.find("://") != std::string_view::npos;
         o.server = (isWhole ? "" : "http://") + std::string(v);
     }},
    {"--friend", "CODE", "come with the invitation of a friend: its code, or the whole link",
     [](Options& o, std::string_view v) { o.friendCode = v.substr(v.rfind('=') + 1); }},
    {"--serve", "PORT", "run only the game server, for other players on this machine",
     [](Options& o, std::string_view v) { o.servePort = Number("--serve", v, 1, 65535); }},
    {"--headless", "SECONDS", "play so much game time without a window, as fast as it goes",
     [](Options& o, std::string_view v) { o.headless = Number("--headless", v, 0.0, 1e9); }},
    {"--seed", "N", "seed of the random numbers of a headless run",
     [](Options& o, std::string_view v) { o.seed = Number("--seed", v, 0, 2'000'000'000); }},
    {"--frame", "MS", "length of its frames",
     [](Options& o, std::string_view v) { o.frame = Number("--frame", v, 1, 1000); }},
    {"--scene", "N", "bath centre that it plays in, 0 to 6",
     [](Options& o, std::string_view v) { o.scene = Number("--scene", v, 0, 6); }},
    {"--built", "all", "everything there is built, at its last level",
     [](Options& o, std::string_view v) {
         if (v != "all") Fail("--built takes \"all\", not \"{0}\"", v);
         o.builtAll = true;
     }},
    {"--tutorial", "", "let it begin with the tutorial",
     [](Options& o, std::string_view) { o.tutorial = true; }},
    {"--check", "", "check after each frame that everybody is where they belong",
     [](Options& o, std::string_view) { o.check = true; }},
    {"--rough", "", "let frames be uneven and the server be late, refuse and fail at times",
     [](Options& o, std::string_view) { o.rough = true; }},
    {"--shot", "FILE.png", "draw its last frame into a file",
     [](Options& o, std::string_view v) { o.shot = v; }},
    {"--without", "ROW", "leave out a row of a sheet, such as bath/changecloth.csv:2",
     [](Options& o, std::string_view v) { o.without = v; }},
    {"--tap", "BUILDING", "tap a building before, such as 1003, the shower room",
     [](Options& o, std::string_view v) { o.tapped = Number("--tap", v, 1001, 1080); }},
};

const Option& Find(std::string_view name) {
    for (const Option& option : options)
        if (option.name == name) return option;
    Fail("there is no option \"{0}\"; --help lists them", name);
}

// An option without effect is a mistake that the player should hear of.
void CheckTogether(const std::vector<std::string_view>& given) {
    using Pairs = std::vector<std::pair<std::string_view, std::vector<std::string_view>>>;
    // Each option in the inner list fails unless the one before the list is given too.
    const Pairs needed = {{"--headless",
                           {"--seed", "--frame", "--scene", "--built", "--tutorial", "--check",
                            "--rough", "--shot", "--tap"}},
                          {"--server", {"--friend"}}};
    // The options in the inner list fail beside the one before it. Names count here, not flags, so
    // --crossroad needs its own list although it sets zoo.
    const Pairs alone = {
        {"--serve", {"--server", "--zoo", "--crossroad", "--headless"}},
        {"--zoo", {"--server", "--scene"}},
        {"--crossroad", {"--server", "--scene", "--built", "--tutorial", "--tap"}}};
    auto isGiven = [&](std::string_view name) { return std::ranges::count(given, name) > 0; };
    for (const auto& [name, others] : needed)
        for (std::string_view other : others)
            if (isGiven(other) && !isGiven(name)) Fail("{0} needs {1}", other, name);
    for (const auto& [name, others] : alone)
        for (std::string_view other : others)
            if (isGiven(other) && isGiven(name)) Fail("{0} has no effect with {1}", other, name);
}

}

Options Options::Read(int count, char** words) {
    Options read;
    std::vector<std::string_view> given;
    for (int i = 1; i < count; ++i) {
        const Option& option = Find(words[i]);
        given.push_back(option.name);
        if (option.value.empty()) {
            option.set(read, "");
            continue;
        }
        // An optional value is taken only if the next word does not begin with '-': "--crossroad
        // 12" takes 12, "--crossroad --check" takes nothing.
        if (option.value[0] == '[' && (i + 1 == count || words[i + 1][0] == '-')) {
            option.set(read, "");
            continue;
        }
        // Moves on to the value, so the loop does not read it as an option. A needed value may
        // begin with '-': "--seed -1" gets as far as Number, which refuses it as below 0.
        if (++i == count) Fail("{0} needs its {1}", option.name, option.value);
        option.set(read, words[i]);
    }
    // Waits for the last word, so the order of the options does not matter.
    CheckTogether(given);
    return read;
}

std::string Options::Help() {
    std::string text = "Runs a bath centre or a zoo: ./play [options]\n\n";
    for (const Option& option : options) {
        std::string call = std::string(option.name) + " " + std::string(option.value);
        // Pads the column to 21 characters and would cut a longer call. The longest, "--headless
        // SECONDS", has 18.
        call.resize(21, ' ');
        text.append("  ").append(call).append(option.help).append("\n");
    }
    return text;
}
