#include "net/server_messages.h"

#include "platform/log.h"
#include "platform/text.h"

#include <algorithm>
#include <sstream>

namespace Game::ServerMessage {

std::vector<BigInt> Amounts(const std::string& text, std::size_t count) {
    std::vector<BigInt> amounts;
    std::istringstream fields(text);
    for (std::string field; std::getline(fields, field, '|');)
        if (IsAmount(field)) amounts.emplace_back(field, 10);
    if (amounts.size() == count && std::ranges::count(text, '|') == long(count) - 1) return amounts;
    Log::Error(Format("the server's answer has no {0} numbers: \"{1}\"", int(count), text));
    return {};
}

bool IsUsable(const std::shared_ptr<GlobalData::BathPlayerData>& playerData) {
    return playerData && GlobalData::FitToTables(*playerData);
}

}
