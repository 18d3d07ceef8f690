#include "net/service_accounts.h"

#include "game/core/game_const.h"
#include "platform/json.h"
#include "platform/settings.h"

ServiceAccounts ServiceAccounts::Load() {
    ServiceAccounts accounts;
    if (std::string text = Settings::Get("ServiceAccounts"); !text.empty())
        FromJson(text, accounts);
    return accounts;
}

void ServiceAccounts::ConnectTo(const std::string& address) {
    using Game::GameConst;
    serverAddress = address;
    GameConst::gameServerURL = address + "/Tallowmere/option.do";
    GameConst::gameServerURL_outer = GameConst::gameServerURL_inner = GameConst::gameServerURL;
}
