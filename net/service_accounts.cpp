/*
 * Reads the accounts from the settings and sets the game server's address. ConnectTo has to come
 * before Load, because a ServiceAccounts copies serverAddress into its default URLs when it is
 * made.
 */
#include "net/service_accounts.h"

#include "game/core/game_const.h"
#include "platform/json.h"
#include "platform/log.h"
#include "platform/settings.h"
#include "platform/text.h"

ServiceAccounts ServiceAccounts::Load() {
    const std::string text = Settings::Get("ServiceAccounts");
    if (text.empty()) return {};
    try {
        ServiceAccounts accounts;
        FromJson(text, accounts);
        return accounts;
    } catch (const JsonError& error) {
        Log::Error(
            Format("the setting ServiceAccounts is damaged: {0}; the game goes on without it",
                   error.what()));
        // Fields read before the error are dropped with accounts; the caller gets the defaults,
        // never a mixture.
        return {};
    }
}

void ServiceAccounts::ConnectTo(const std::string& address) {
    using Game::GameConst;
    serverAddress = address;
    // The path brings its own slash, so address must not end in one.
    GameConst::gameServerURL = address + "/Tallowmere/option.do";
    GameConst::gameServerURL_outer = GameConst::gameServerURL_inner = GameConst::gameServerURL;
}
