/*
 * Reads the moments of each state from MotionFile and works out how far a widget is moved, scaled
 * and faded at the present time of its animator. MotionOf reads the file once, on its first call,
 * and then blends between the two moments around that time.
 */
#include "platform/ui/motion.h"

#include "platform/embedded.h"
#include "platform/template_text.h"

#include <algorithm>
#include <sstream>
#include <unordered_map>

namespace {

const char* const MotionFile = "assets/motions.txt";

struct Moment {
    float seconds = 0;
    Motion motion;
};

// "0.5=x,y,scale,alpha"
Moment ReadMoment(const std::string& seconds, const std::string& values) {
    Moment moment{ReadNumber(seconds), {}};
    std::istringstream parts(values);
    float* const fields[] = {&moment.motion.way.x, &moment.motion.way.y, &moment.motion.scale,
                             &moment.motion.alpha};
    std::string part;
    // Parts that are left out keep the defaults of Motion: "0.5=10,20" moves by 10, 20 and leaves
    // scale and alpha at 1.
    for (float* field : fields)
        if (std::getline(parts, part, ',')) *field = ReadNumber(part);
    return moment;
}

using Moments = std::vector<Moment>;

std::unordered_map<std::string, Moments> ReadMotions() {
    std::unordered_map<std::string, Moments> motions;
    for (const TemplateLine& line : ReadTemplateLines(MotionFile, EmbeddedFile(MotionFile))) {
        try {
            // Moments are kept as they are read, and lines of the same name add to one list.
            // MotionOf takes the first later one, so times must rise.
            for (const auto& [seconds, values] : line.words)
                motions[line.names[0].text].push_back(ReadMoment(seconds, values));
        } catch (const std::exception& error) {
            ReportTemplateError(MotionFile, line.number, error.what());
        }
    }
    return motions;
}

}

Motion MotionOf(const Animator& animator) {
    static const auto& motions = *new std::unordered_map(ReadMotions());
    auto known = motions.find(animator.State());
    if (known == motions.end()) return {};
    const Moments& moments = known->second;
    float now = animator.StateSeconds();
    auto next = std::find_if(moments.begin(), moments.end(),
                             [now](const Moment& moment) { return moment.seconds > now; });
    if (next == moments.begin()) return next->motion;
    const Motion& from = std::prev(next)->motion;
    if (next == moments.end()) return from;
    const Motion& to = next->motion;
    // The moment before next is not later than now, so the divisor is above 0. Between 0.5 and 1.5
    // seconds, now at 0.75 gives a share of 0.25.
    float share = (now - std::prev(next)->seconds) / (next->seconds - std::prev(next)->seconds);
    auto between = [share](float a, float b) { return a + (b - a) * share; };
    return {from.way + (to.way - from.way) * share, between(from.scale, to.scale),
            between(from.alpha, to.alpha)};
}
