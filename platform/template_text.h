#pragma once

#include <string>
#include <string_view>
#include <utility>
#include <vector>

// A line of a template, scene or picture list:
//     name | word word=value = text
// A name with "{0..7}" repeats the line, once for each number.
struct TemplateLine {
    struct Name {
        std::string text;
        std::string number;  // "" when the line is there once
    };

    int number = 0;  // in its file, from 1
    int level = 0;   // two blanks each
    std::vector<Name> names;
    std::vector<std::pair<std::string, std::string>> words;  // with their values
    std::string text;
};

// The lines of a file without empty ones and comments ("# " in front). What is wrong with a line is
// logged with file and line, and the rest is read.
std::vector<TemplateLine> ReadTemplateLines(const std::string& file, std::string_view text);

// Puts the number of a repeated line wherever a text has "{}".
std::string FillNumber(std::string text, const std::string& number);

// Logs what is wrong with a line, once: a file is read anew for each picture that is like it.
void ReportTemplateError(const std::string& file, int line, std::string_view error);

// A number of a word's value; anything else is an error.
float ReadNumber(std::string_view text);

// Paths and names of files are told apart without regard to letter case.
std::string LowerCase(std::string text);
