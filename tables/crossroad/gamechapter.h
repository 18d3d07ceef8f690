/*
 * Describes one row of the crossroad/gamechapter sheet, with FIELDS naming the columns in the
 * order in which the titles have to stand.
 */
#pragma once

#include "tables/config_table.h"

namespace Config {

// The chapters of an earlier form of the mini-game, which nothing reads.
struct gamechapterCell {
    int animalnum;
    int animalmax;
    int roadnum;
    // One cell holds the whole list with its elements parted by bars, as "2|3|3"; an empty cell
    // has no elements.
    std::vector<int> laneweight;
    int speedstar;
    int speedend;
    int Intervalstar;
    int Intervalend;
    int win;
    int lose;
    int firstgoldreward;
    int repeatgoldreward;
    std::string diamondreward;
    int firstdropward;
    int firstdropnum;
    int repeatdropward;
    int warddouble;
    std::string decorate1;
    std::string decorate2;
    std::string decorate3;
    std::string road;
    std::string ground;
    std::string scene;
    FIELDS(animalnum, animalmax, roadnum, laneweight, speedstar, speedend, Intervalstar,
           Intervalend, win, lose, firstgoldreward, repeatgoldreward, diamondreward, firstdropward,
           firstdropnum, repeatdropward, warddouble, decorate1, decorate2, decorate3, road, ground,
           scene)
};
CONFIG_TABLE(gamechapter, "crossroad/gamechapter")

}
