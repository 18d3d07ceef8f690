#pragma once

#include "game/core/bath_player_data.h"
#include "server/local_server.h"

#include <functional>

// The whole game as a player starts it, logged in at a local server inside the program. Of the
// pages there is only a bare main screen.
class ServedCentre {
public:
    static constexpr char address[] = "http://127.0.0.1:8086";
    static constexpr std::int64_t start = 638'553'024'000'000'000;  // noon, in UTC ticks
    using Furnish = std::function<void(Server::Account& account)>;

    // The account is that of a new player who has done the tutorial; more is up to the caller.
    explicit ServedCentre(const Furnish& furnish = nullptr);

    static void Play(float seconds, float frame = 0.05f);
    // Takes over what the server knows, as a tap on a building does.
    static void Refresh();

    // The game's word for the player's coins, the one that the screen shows, and the server's.
    static std::string Coins();
    static std::string ShownCoins();
    std::string ServerCoins() const;

    std::shared_ptr<Server::LocalServer> server;
};
