#include "net/service_accounts.h"

#include "platform/json.h"
#include "platform/settings.h"

ServiceAccounts ServiceAccounts::Load() {
    ServiceAccounts accounts;
    if (std::string text = Settings::Get("ServiceAccounts"); !text.empty())
        FromJson(text, accounts);
    return accounts;
}
