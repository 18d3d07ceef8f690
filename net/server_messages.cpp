/*
 * Checks number lists and saves from the server before the game uses them.
 */
#include "net/server_messages.h"

#include "platform/log.h"
#include "platform/text.h"

namespace Game::ServerMessage {

std::vector<BigInt> Amounts(const std::string& text, std::size_t count) {
    std::vector<BigInt> amounts;
    const auto fields = Split(text, '|');
    for (std::string_view field : fields)
        if (const std::string digits(field); IsAmount(digits)) amounts.emplace_back(digits, 10);
    // Both sizes must fit: with count 2, "5|x|7" yields two amounts but has three fields, so it is
    // refused.
    if (amounts.size() == count && fields.size() == count) return amounts;
    Log::Error(Format("the server's answer has no {0} numbers: \"{1}\"", int(count), text));
    return {};
}

bool IsUsable(const std::shared_ptr<GlobalData::BathPlayerData>& playerData) {
    return playerData && GlobalData::FitToTables(*playerData);
}

}
