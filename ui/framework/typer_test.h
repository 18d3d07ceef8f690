#pragma once

#include "platform/routine.h"
#include "platform/ui/graphics.h"

// Writes the text of its widget letter by letter, at most one a frame.
class TyperTest : public Component {
public:
    float charsPerSeconds = 0.2f;  // hundredths of a second between two letters, at least 0.2

    void TyperEffect();

private:
    Routine Write(Ref<Text> text, std::string content);

    RoutineID writing = 0;
};
