#pragma once

#include "tables/config_table.h"

namespace Config {

// Settings of the bath centre that belong to no row of a table.
struct bath_globalConfig {
    // Bathers that fill the centre again when the player returns.
    float offline_addpeople_number;   // share of the lockers that they fill
    int offline_addpeople_frequency;  // how many come in a second

    int quickmoney_cdtime;          // seconds between two offers of quick money
    float quickmoney1_probability;  // unused, as the next five: the server draws the reward
    int quickmoney1_time;
    float quickmoney2_probability;
    int quickmoney2_time;
    float quickmoney3_probability;
    int quickmoney3_time;

    int offlinemoney_maxtime;      // seconds away that earn at most, before permanent upgrades
    float offlinemoney_moneybase;  // share of the usual income earned while away

    std::string Vendingmachine_money;  // scene object: the money to collect at the machine
    int Vendingmachine_fristmoney;     // seconds to the first reward of a new game
    int Vendingmachine_cd;             // seconds between later rewards
    int Vendingmachine_moneynumber;    // reward in seconds of the current income

    std::string Version;  // unused

    int buff2x_timemax;    // seconds of double income that can be stored up
    int buff2x_diamond;    // diamonds for six promotions
    int buff2x_diamondcd;  // seconds until the next present of them

    std::vector<std::string> BathHouse_Digit;  // scene objects of the bather counter, ones first
    int speed_cdtime;                          // seconds between two speed-up offers

    // The bubble over a bather's head: it pops from its first size to the largest and back.
    float exp_orgScale;
    float exp_maxScale;
    float exp_animDuration;  // seconds of the pop
    float exp_expDuration;   // seconds on show
    float exp_offsetY;       // height above the bather

    std::vector<int> TaskTrigerRank;  // tasks after which the game asks for a rating
    int spin_maxcount;                // turns of the lucky wheel that can be stored up
    int spin_cdtime;                  // seconds between two turns
    int comment_reward;               // diamonds for a rating

    // Tints of the scene through the day.
    std::string color_day;
    std::string color_evening;
    std::string color_night;
    int color_time;  // seconds from one tint to the next

    int keliuliangtime;       // seconds between two offers of more passengers
    float keliuliangpercent;  // offered only while a smaller share of the lockers is taken

    // The daily diamond loot: each success doubles the stake, the next chance is smaller.
    int daily_diamond_open;    // unused
    int daily_diamond_number;  // first stake in diamonds
    int daily_diamond_multiple;
    int daily_diamond_probability1;  // unused
    float daily_diamond_probability2;
    float daily_diamond_probability3;
    float daily_diamond_probability4;
    int daily_diamond_probability5;

    int versioncode;  // unused

    // Card backgrounds of a chest's decorations by slot.
    std::string chest_bg1;
    std::string chest_bg2;
    std::string chest_bg3;
    std::string chest_bg4;

    // Cash-out; its limits stand in bath_hongbao_cash_out.
    int hongbao_show_tips;       // fewest diamonds that the main screen announces with a "+"
    int hongbao_cash_out;        // unused
    int hongbao_cash_out_cd;     // unused
    int hongbao_cash_out_max;    // unused
    int hongbao_cash_out_rv_cd;  // unused
    int hongbao_cash_out_ali_sdk_testing;             // unused
    std::string hongbao_cash_out_ali_sdk_white_list;  // unused
    int hongbao_cash_out_formula;                     // unused
    int hongbao_cash_out_gukedashang;                 // unused

    int quickmoney_times_excess;   // after so many quick-money videos the offers grow rarer:
    int quickmoney_cdtime_excess;  // seconds between two from then on
    int kx_ad_tips_times_max;      // a tip follows every so many rewarded videos

    // Settings of the publisher.
    int kx_ad_cd;  // unused
    float kx_ecpm_max;
    std::string kx_version_min;   // unused
    std::string kx_url;           // unused
    int kx_share_cash_out_times;  // unused
    int kx_share_cash_out_everyone_cumulative_max;
    int kx_share_cash_out_everyone_max;

    static const bath_globalConfig& getInstace();
    FIELDS(offline_addpeople_number, offline_addpeople_frequency, quickmoney_cdtime,
           quickmoney1_probability, quickmoney1_time, quickmoney2_probability, quickmoney2_time,
           quickmoney3_probability, quickmoney3_time, offlinemoney_maxtime, offlinemoney_moneybase,
           Vendingmachine_money, Vendingmachine_fristmoney, Vendingmachine_cd,
           Vendingmachine_moneynumber, Version, buff2x_timemax, buff2x_diamond, buff2x_diamondcd,
           BathHouse_Digit, speed_cdtime, exp_orgScale, exp_maxScale, exp_animDuration,
           exp_expDuration, exp_offsetY, TaskTrigerRank, spin_maxcount, spin_cdtime, comment_reward,
           color_day, color_evening, color_night, color_time, keliuliangtime, keliuliangpercent,
           daily_diamond_open, daily_diamond_number, daily_diamond_multiple,
           daily_diamond_probability1, daily_diamond_probability2, daily_diamond_probability3,
           daily_diamond_probability4, daily_diamond_probability5, versioncode, chest_bg1,
           chest_bg2, chest_bg3, chest_bg4, hongbao_show_tips, hongbao_cash_out,
           hongbao_cash_out_cd, hongbao_cash_out_max, hongbao_cash_out_rv_cd,
           hongbao_cash_out_ali_sdk_testing, hongbao_cash_out_ali_sdk_white_list,
           hongbao_cash_out_formula, hongbao_cash_out_gukedashang, quickmoney_times_excess,
           quickmoney_cdtime_excess, kx_ad_tips_times_max, kx_ad_cd, kx_ecpm_max, kx_version_min,
           kx_url, kx_share_cash_out_times, kx_share_cash_out_everyone_cumulative_max,
           kx_share_cash_out_everyone_max)
};
CONFIG_CONSTANTS(bath_global, "bath/bath_global")

}

// The constants of the bath centre, for everybody.
inline const Config::bath_globalConfig& BathConstants() {
    return Config::bath_globalConfig::getInstace();
}
