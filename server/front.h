#pragma once

#include "server/local_server.h"

#include <functional>
#include <memory>
#include <string>

// The two ways to a server.
namespace Server {

// Answers requests to an address ("http://127.0.0.1:8086") inside the program, on the game's own
// clock.
void ServeInside(std::shared_ptr<LocalServer> server, const std::string& address);

// Answers requests to a port of this machine until the program is ended. False when the port
// cannot be used; otherwise it says so as soon as it listens. Web pages are turned away: one that
// knows a user ID could play for that player.
bool ServePort(LocalServer& server, int port, const std::function<void()>& onListening = nullptr);

}
