#pragma once

#include "game/core/bath_player_data.h"
#include "server/local_server.h"

#include <functional>

// The whole game as a player starts it, logged in at a local server inside the program. Pages are
// there when they were registered before; otherwise there is only a bare main screen.
class ServedCentre {
public:
    static constexpr char address[] = "http://127.0.0.1:8086";
    static constexpr std::int64_t start = 638'553'456'000'000'000;  // noon, in UTC ticks

    // The account is that of a new player who has done the tutorial; more is up to the caller.
    // Without a file for accounts they are gone with the centre.
    explicit ServedCentre(const std::function<void(Server::Account& account)>& furnish = nullptr,
                          const std::string& file = "");

    static void Play(float seconds, float frame = 0.05f);
    // Takes over what the server knows, as a tap on a building does. Meanwhile the centre stands
    // still, so that nobody pays.
    static void Refresh();

    // Asks for an upgrade or a building, as the pages do, and waits for the answer.
    static void Ask(int messageID, int detailVal, int deltaVal = 0);

    // All levels, as the running centre has them and as the save does: of the gate, the lockers and
    // the counters; of the services income, speed and seats.
    static std::string Levels();
    static std::string SavedLevels();

    // The game's word for the player's coins, the one that the screen shows, and the server's.
    static std::string Coins();
    static std::string ShownCoins();
    std::string ServerCoins() const;

    int ServerDiamonds() const;

    // From now on the requests of one operation get lost, or none with ""; the others are answered
    // after some seconds.
    void Lose(const std::string& opType, float delay = 0);

    // The next request of an operation is carried out, but its answer gets lost. All come after
    // some seconds.
    void LoseAnswer(const std::string& opType, float delay = 0);

    std::shared_ptr<Game::GlobalData::BathPlayerData> ServerSave() const;

    std::shared_ptr<Server::LocalServer> server;
};
