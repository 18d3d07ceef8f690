#pragma once

#include "tables/config_table.h"

namespace Config {

// The services of the bath centre, keyed by building ID: 1003 shower, 1004 scrubbing, 1006 sauna,
// 1007 dining, 1008 massage, 1009 arcade, 1010 stage, 1011 bar, 1012 private cinema, 1013 club,
// 1014 karaoke. Amounts of coins are decimal texts; they outgrow every number type.
struct bath_buildupCell {
    std::string buildname;  // text key of the name
    int buildtype;          // always 1: has a progress marker in the scene, named by the row's key
    int scene;              // first scene with this service
    Amount opencost;        // coins to build it

    Amount pricebase;  // coins from one bather at income level 1
    float pricen;      // growth a level, as a share of pricebase
    int pricelvmax;
    Amount costbase;  // coins from income level 1 to 2
    float costn;      // growth factor of that fee a level

    float efficiencybase;  // bathers a minute in one seat at speed level 1
    float efficiencyn;     // growth a level, as a share of efficiencybase
    int efficiencylvmax;
    Amount efficiencycostbase;
    float efficiencycostn;

    int seat0;       // seats of a new service
    int seatnumber;  // most seats
    int seat1;       // unused: the first seat comes with the service
    Amount seat2;    // coins for the second seat, and so on
    Amount seat3;
    Amount seat4;
    Amount seat5;

    // Scene objects of a seat: these beginnings of their names, then the seat's number from 0.
    std::string service_npc;  // shown while a bather is served; may be empty
    std::string create_npc;   // staff or furniture, shown once the seat is bought
    std::string create_zsw;   // where decorations stand: numbered by decoration, not by seat
    int room;                 // 1: each seat is a room with decorations of its own

    FIELDS(buildname, buildtype, scene, opencost, pricebase, pricen, pricelvmax, costbase, costn,
           efficiencybase, efficiencyn, efficiencylvmax, efficiencycostbase, efficiencycostn, seat0,
           seatnumber, seat1, seat2, seat3, seat4, seat5, service_npc, create_npc, create_zsw, room)
};
CONFIG_TABLE(bath_buildup, "bath/bath_buildup")

}
