#pragma once

#include "net/service_accounts.h"
#include "platform/text_store.h"
#include "server/account.h"

#include <functional>
#include <string>
#include <unordered_map>

namespace Server {

// The game server of a player without one. It answers the whole protocol, the publisher's reports
// too, and keeps an account for each user ID. Text in, text out: whoever calls it brings the two.
class LocalServer {
public:
    // Keeps the accounts in a file, or in memory when it has no name. New players begin at a stage
    // of the tutorial; at 10 it is over. What else they shall have is up to the caller.
    explicit LocalServer(const std::string& file = "", int guideStage = 1,
                         std::function<void(Account&)> furnish = nullptr);

    // Answers what was posted to a path; any bytes get at least a refusal.
    std::string Answer(const std::string& path, const std::string& body);

private:
    std::string Play(const std::string& body);
    std::string Login(const std::string& body);
    // The account of a user ID, or none. One that cannot be read is set aside.
    Account* Find(const std::string& uid);
    void Save(const std::string& uid);

    void Befriend(const std::string& uid, const std::string& inviteCode);
    // Brings an account's friends up to date with it, and pays them for its video.
    void TellFriends(const std::string& uid, int diamonds);

    int guideStage;
    std::function<void(Account&)> furnish;
    TextStore store;
    ServiceAccounts keys;
    std::unordered_map<std::string, Account> accounts;  // those that were asked for
};

}
