#pragma once

#include "tables/config_table.h"

namespace Config {

// Places for rewarded videos in three advert networks, the dearest first, which the game does not
// use. The sheet holds dummies: whoever publishes the game enters the accounts' own numbers and
// keys.
struct bath_kx_networkCell {
    std::string network_name;
    std::string network_id;  // digits, and a tab behind them
    std::string secret_key;
    int worth;
    FIELDS(network_name, network_id, secret_key, worth)
};
CONFIG_TABLE(bath_kx_network, "bath/bath_kx_network")

}
