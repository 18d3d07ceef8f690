/*
 * Runs the game's server inside the program: a posted text enters at Answer, which sends publisher
 * reports to a signature check and everything else to Play. Play reads the head of the request,
 * finds the operation in a table and lets Run parse the body, pay the check-outs, call the
 * matching answer and write the reply. A login goes its own way because it may create the account,
 * and it has to come first, since Play refuses a user ID without one. Accounts are loaded from the
 * text store on demand, and a change lasts only once Save has written it. Errors travel as
 * exceptions up to Answer, which turns them into a reply.
 */
#include "server/local_server.h"

#include "framework/math_f.h"
#include "net/pallwick_messages.h"
#include "net/service_request.h"
#include "platform/clock.h"
#include "platform/json.h"
#include "platform/log.h"
#include "platform/random.h"
#include "server/operations.h"
#include "server/rules.h"

#include <algorithm>
#include <map>
#include <optional>
#include <utility>

namespace Server {

using Pallwick::PW_BaseMsg;
using Skelmir::Common::Service;

namespace {

// Collects the fields of a signed record as texts, the way its signature saw them.
class SignedFields : public FieldWalk {
public:
    std::map<std::string, std::string> fields;

    // Value is not told a name, so it is kept here for the value that follows. The two exceptions
    // stay out of the signed texts: a signature cannot cover itself, and Sign gets the app key
    // separately.
    bool Member(std::string_view member) override {
        name = member;
        return name != "app_key" && name != "signature";
    }
    void Value(bool& value) override { Add(value); }
    void Value(int& value) override { Add(value); }
    void Value(std::int64_t& value) override { Add(value); }
    void Value(float& value) override { Add(value); }
    void Value(double& value) override { Add(value); }
    void Value(std::string& value) override { Add(value); }
    // Signed records hold plain values only.
    bool BeginRecord() override { return false; }
    void EndRecord() override {}
    std::size_t BeginList(std::size_t) override { return 0; }
    void Item(std::size_t) override {}
    void EndList() override {}

private:
    template <class T>
    void Add(const T& value) {
        // The map sorts by name, so the order in which a record lists its fields does not reach
        // Sign.
        fields[name] = Format("{0}", value);
    }

    std::string name;
};

// Computes the signature again from the record's own fields and the server's keys and compares it
// with the one sent. Requests of the game pass true for isForGameServer, reports to the publisher
// pass false.
template <class Record>
void NeedSignature(Record& record, bool isForGameServer, const ServiceAccounts& keys) {
    SignedFields signedFields;
    record.Each(signedFields);
    if (record.signature != PW_BaseMsg::Sign(signedFields.fields, isForGameServer,
                                             keys.pallwickAppKey, keys.pallwickSecretKey))
        Refuse(Refused::BadSignature, "the signature is wrong");
}

// All that Play has to know before the kind of request is settled. Run reads the same body a
// second time, then with all its fields.
struct RequestHead {
    std::string opType;
    std::string uid;
    FIELDS(opType, uid)
};

struct RefusedResult {
    std::string STATE;
    int code = 0;
    std::string Error;
    FIELDS(STATE, code, Error)
};

// Refusals of game requests are wrapped in the same response as ordinary replies, so the game
// unpacks both alike.
template <class Reply>
std::string Write(Reply reply) {
    return ToJson(Service::Response<Reply>{std::move(reply), "", ""});
}

// Reads a request of one kind, pays the check-outs that came with it and answers it.
template <class Request>
std::string Run(Account& account, const std::string& body, const ServiceAccounts& keys) {
    Request request;
    FromJson(body, request);
    using Reply = decltype(Answer(account, request));
    // The signature and the session are tested before anything is paid, so a request that fails
    // here leaves the account as it was.
    if constexpr (std::is_base_of_v<PW_BaseMsg, Request>) NeedSignature(request, true, keys);
    if constexpr (requires { request.gsSession; })
        if (request.gsSession != account.gsSession) {
            Reply reply;
            reply.retCode = RetCodeOtherDevice;
            return Write(std::move(reply));
        }
    // Guests paid the incomes of then: the game reports them as soon as a promotion ends.
    if constexpr (std::is_base_of_v<CheckOutBatch, Request>)
        account.PayCheckOuts(request.batchID, request.serviceBuilding);
    account.Refresh();
    if constexpr (std::is_base_of_v<CheckOutBatch, Request>) {
        // Upgrades sent along are taken over once the check-outs are paid and before the answer
        // looks at the account.
        if constexpr (requires { request.upgrades; }) account.TakeOver(request.upgrades);
        Reply reply = Answer(account, request);
        reply.batchID = request.batchID;
        return Write(std::move(reply));
    } else {
        return Write(Answer(account, request));
    }
}

using Operation = std::string (*)(Account&, const std::string& body, const ServiceAccounts& keys);

// Makes a default request of each type just to read its opType, which becomes the key. Two types
// with the same opType would leave only one entry.
template <class... Requests>
std::map<std::string, Operation> OperationsFor() {
    return {{Requests().opType, &Run<Requests>}...};
}

// The table is built at the first call and lives as long as the program, so the pointer stays
// valid; null means an unknown operation. A new request needs its type in this list and an
// overload of Answer. Login is absent because Play handles it earlier.
const Operation* FindOperation(const std::string& opType) {
    static const auto operations = OperationsFor<
        C2S_CheckOut, C2S_GetPlayerData, C2S_GuideCompletion, C2S_SwitchMusic, C2S_SpcecialOper,
        C2S_BathLevelProcessShow, C2S_SendAliyunSession, C2S_RMBFriendShow, C2S_TransTodayDiamond,
        C2S_CashOutShow, C2S_CashOut, C2S_CashOutRecord, C2S_UpgradeBathHouseCDLv,
        C2S_UpgradeBathHouseMaxServiceLv, C2S_UpgradeCheckOutCDLv, C2S_CreateCheckOut,
        C2S_UpgradeServiceIncomeFeeLv, C2S_UpgradeServiceIncomeFeeLvMax, C2S_UpgradeServiceCDLv,
        C2S_UpgradeServiceCDLvMax, C2S_UpgradeServiceMaxServiceLv, C2S_CreateService,
        C2S_CreateScene, C2S_DecorateShowEx, C2S_Decorate, C2S_ComposeServiceDecoration,
        C2S_OfflineRewardEx, C2S_VendingReward, C2S_ADRewardStart, C2S_ADRewardFinishEx,
        C2S_CouldDoubleIncomeCoin, C2S_DoubleIncomeCoin, C2S_TaskReward, C2S_LuckWheelShow,
        C2S_LuckWheel, C2S_QuickMoneyShow, C2S_PickRedPackage>();
    auto found = operations.find(opType);
    return found == operations.end() ? nullptr : &found->second;
}

// Reports to the publisher are only checked.
template <class Record>
void Check(const std::string& body, const ServiceAccounts& keys) {
    Record record;
    FromJson(body, record);
    NeedSignature(record, false, keys);
}

void CheckReport(const std::string& path, const std::string& body, const ServiceAccounts& keys) {
    static const std::map<std::string, void (*)(const std::string&, const ServiceAccounts&)> checks{
        {"/api/login", &Check<Pallwick::PW_Login>},
        {"/api/device", &Check<Pallwick::PW_Device>},
        {"/api/ad_worth", &Check<Pallwick::PW_ADWorth>},
        {"/api/ad_click", &Check<Pallwick::PW_ADClick>},
        {"/api/bind_wechat", &Check<Pallwick::PW_BindWechat>}};
    auto check = checks.find(path);
    if (check == checks.end()) Refuse(Refused::BadRequest, "nobody lives at {0}", path);
    check->second(body, keys);
}

// A word of a request, fit for a line of the log.
std::string Printable(std::string text) {
    constexpr std::size_t longest = 300;
    if (text.size() > longest) text.resize(longest);
    for (std::size_t i = 0; i < text.size(); ++i) {
        const auto c = static_cast<unsigned char>(text[i]);
        // U+0085 is c2 85, and as 85 is below a0 its first byte becomes a question mark. U+00A9 is
        // c2 a9 and stays.
        const bool isHighControl =  // U+0080 to U+009F, two bytes in UTF-8
            c == 0xc2 && i + 1 < text.size() && static_cast<unsigned char>(text[i + 1]) < 0xa0;
        if (c < 0x20 || c == 0x7f || isHighControl) text[i] = '?';
    }
    return text;
}

// User IDs name the texts of the store; others of its names begin with a control character.
bool IsUserID(const std::string& uid) {
    constexpr std::size_t longest = 200;
    // Equality means that Printable found no control character. Its cut at 300 bytes cannot
    // interfere, because 200 is the most that gets this far.
    return !uid.empty() && uid.size() <= longest && Printable(uid) == uid;
}

// The leading line break is what IsUserID rejects, so no user ID can name an invitation. The text
// stored under the key is the host's user ID.
std::string InviteKey(const std::string& inviteCode) { return "\ninvite " + inviteCode; }

}

LocalServer::LocalServer(const std::string& file, int guideStage,
                         std::function<void(Account&)> furnish)
    : guideStage(guideStage),
      furnish(std::move(furnish)),
      store(file),
      keys(ServiceAccounts::Load()) {}

std::string LocalServer::Answer(const std::string& path, const std::string& body) {
    const bool isReport = path.starts_with("/api/");
    // The code stays BadRequest for ordinary exceptions, such as those from a body that cannot be
    // parsed; only a Refusal brings its own.
    Refusal refusal{Refused::BadRequest, ""};
    try {
        if (!isReport) return Play(body);
        CheckReport(path, body, keys);
        return ToJson(Service::ResponseErrorPallwick{"", "1", "{}"});
    } catch (const Refusal& refused) {
        refusal = refused;
    } catch (const std::exception& error) {
        refusal.text = error.what();
    }
    Log::Info(Format("the server refuses a request: {0}", Printable(refusal.text)));
    if (isReport) return ToJson(Service::ResponseErrorPallwick{refusal.text, "-1", ""});
    return Write(RefusedResult{"FAIL", int(refusal.code), refusal.text});
}

std::string LocalServer::Play(const std::string& body) {
    RequestHead head;
    FromJson(body, head);
    if (head.opType == OpType::Login) return Login(body);
    const Operation* operation = FindOperation(head.opType);
    if (!operation) Refuse(Refused::BadRequest, "there is no operation {0}", head.opType);
    Account* account = Find(head.uid);
    if (!account) Refuse(Refused::UnknownAccount, "nobody has logged in with this user ID");

    // The time in seen is moved to the present further down, so here it is still the one from
    // before this request.
    Rules::CountSilence(*account);
    const bool hadCashedOut = !account->cashOuts.empty();
    std::string answer;
    std::optional<Refusal> refusal;
    try {
        // A refusal is held back, not passed on at once: Run may have paid check-outs before the
        // answer refused, and these must be saved. Other exceptions, a failed Save among them,
        // drop the account from memory, and the next Find reads it from the store.
        try {
            answer = (*operation)(*account, body, keys);
        } catch (const Refusal& refused) {
            refusal = refused;
        }
        account->seen = Clock::UtcTicks();
        Save(head.uid);
    } catch (...) {
        accounts.erase(head.uid);  // as it was last written
        throw;
    }
    // Friends hear of it when there are diamonds for them or when the first cash-out was made.
    // With one cash-out before and two after, both sides are true and that alone sends no news.
    // The exchange sets the amount to zero so that it is not paid again.
    const int forFriends = std::exchange(account->forFriends, 0);
    if (forFriends || hadCashedOut != !account->cashOuts.empty()) TellFriends(head.uid, forFriends);
    if (refusal) throw *refusal;
    return answer;
}

// Whoever names a new user ID begins a new game. The last login is the one that counts.
std::string LocalServer::Login(const std::string& body) {
    C2S_Login request;
    FromJson(body, request);
    if (!IsUserID(request.uid)) Refuse(Refused::BadRequest, "a login needs a user ID");
    Account* account = Find(request.uid);
    if (!account) {
        account = &accounts[request.uid];
        account->Create(guideStage);
        if (furnish) furnish(*account);
    }
    // A new session shuts out the device that logged in before: Run answers its requests that
    // carry the old session with RetCodeOtherDevice, before their check-outs are paid.
    account->gsSession = Tessel::Math_F::GetRandomStr(false, 32);
    account->paidBatches.clear();
    account->Refresh();
    Rules::CountAbsence(*account);
    account->ClaimDecorations();
    // The remainder is at most 89,999,999, so the code lies between 10,000,000 and 99,999,999 and
    // has eight digits. It is stored before the account takes it, so a failed write leaves no code
    // that leads nowhere.
    if (account->inviteCode.empty()) {
        // Digits alone, for friends read it from a screen.
        const std::string code = std::to_string(10'000'000 + Random::Secret() % 90'000'000);
        store.Set(InviteKey(code), request.uid);  // a full disk has no room for it
        account->inviteCode = code;
    }
    // Comes after the invite code is settled, because the host's list of friends records it.
    Befriend(request.uid, request.friendRMBCode);

    S2C_Login reply;
    reply.uid = request.uid;
    // A copy, so the reply still shows firstRunGame as it was before the line below clears it for
    // later logins.
    reply.playerData = std::make_shared<BathPlayerData>(*account->player);
    reply.wc = {true, account->inviteCode, ""};  // friends know the player by it, too
    reply.pw = {request.uid, request.uid, 1};
    reply.gsSession = account->gsSession;
    reply.shareUrl = "https://game.bathcentre.example/invite?friend=" + account->inviteCode;
    account->player->firstRunGame = false;
    Save(request.uid);
    return Write(std::move(reply));
}

void LocalServer::Befriend(const std::string& uid, const std::string& inviteCode) {
    // Invitations are public, and strangers must not make an account too long to be read.
    constexpr std::size_t most = 500;
    if (inviteCode.empty()) return;
    const std::string host = store.Get(InviteKey(inviteCode));
    // Find also loads the host into memory, which accounts.at below relies on. The other side was
    // loaded by Login.
    if (host.empty() || !Find(host)) {
        Log::Info(Format("nobody has the invitation {0}", Printable(inviteCode)));
        return;
    }
    if (host == uid) return;
    // Each side is treated on its own: if one list is full or already holds the friend, the other
    // can still gain its entry.
    for (const auto& [here, there] : {std::pair(uid, host), std::pair(host, uid)}) {
        const Account& other = accounts.at(there);
        std::vector<Friend>& friends = accounts.at(here).friends;
        if (friends.size() < most && !std::ranges::count(friends, there, &Friend::uid))
            friends.push_back({there, other.inviteCode, !other.cashOuts.empty()});
        Save(here);
    }
}

void LocalServer::TellFriends(const std::string& uid, int diamonds) {
    const Account& account = accounts.at(uid);
    for (const Friend& other : account.friends) {
        // Find may add accounts to the map while the loop runs. References into an unordered_map
        // survive that, so account stays valid.
        Account* there = Find(other.uid);
        if (!there) continue;
        there->Refresh();
        there->HearOf(uid, !account.cashOuts.empty(), diamonds);
        Save(other.uid);
    }
}

Account* LocalServer::Find(const std::string& uid) {
    if (auto known = accounts.find(uid); known != accounts.end()) return &known->second;
    // An ID that breaks the rules never reaches the store, so a request cannot read an invitation
    // as if it were an account.
    const std::string text = IsUserID(uid) ? store.Get(uid) : "";
    if (text.empty()) return nullptr;
    try {
        // Filled apart from the map and moved in only when every step has worked, so a damaged
        // text leaves no half-read account behind.
        Account account;
        FromJson(text, account);
        if (!IsUsable(account.player)) Fail("it has no bath centre that can be run");
        account.player->AllCoinStrToBigint();
        account.Refresh();
        return &(accounts[uid] = std::move(account));
    } catch (const std::exception& error) {
        // The copy is made while this message is put together, before the text is deleted; if
        // copying throws, the original remains. With null returned, Login creates a new account
        // while Play refuses.
        Log::Error(
            Format("the account {0} is damaged: {1}; it is kept as {2}, and the player "
                   "begins anew",
                   Printable(uid), error.what(), store.KeepCopy(uid)));
        store.Delete(uid);
        return nullptr;
    }
}

// Writes the whole account each time. It must be in memory already, or at throws.
void LocalServer::Save(const std::string& uid) { store.Set(uid, ToJson(accounts.at(uid))); }

}
