/*
 * Runs the game in a window, or the game server alone on a port. PlayInWindow opens the settings
 * first, then finds its game server, either its own or the one from --server, and chooses the mode
 * before it creates the first scene. After that each turn of the loop plays one frame and shows it
 * until the window closes. Progress lies in the folder from --data or in the user's own.
 */
#include "app/play.h"

#include "app/options.h"
#include "game/start/crossroad_start.h"
#include "game/start/first_scene.h"
#include "net/service_accounts.h"
#include "platform/draw/window.h"
#include "platform/log.h"
#include "platform/native_layer.h"
#include "platform/random.h"
#include "platform/settings.h"
#include "platform/speaker.h"
#include "platform/text.h"
#include "platform/text_store.h"
#include "server/front.h"
#include "ui/bath/pages.h"
#include "ui/crossroad/pages.h"
#include "ui/zoo/pages.h"

#include <cstdlib>
#include <iostream>
#include <pwd.h>
#include <unistd.h>

namespace {

// Where programs keep what belongs to the user.
std::string UserFolder() {
    // An empty variable counts as unset, here and for HOME below.
    if (const char* folder = std::getenv("XDG_DATA_HOME"); folder && *folder)
        return std::string(folder) + "/bathcentre";
    const char* home = std::getenv("HOME");
    // Without HOME the user database is asked. It may know no such user; then home stays null or
    // empty, and the next check fails.
    if (!home || !*home)
        if (const passwd* user = getpwuid(getuid())) home = user->pw_dir;
    if (!home || !*home) Fail("you have no home folder; name one for the progress with --data");
    return std::string(home) + "/.local/share/bathcentre";
}

std::string Folder(const Options& options) {
    return options.data.empty() ? UserFolder() : options.data;
}

std::string Accounts(const Options& options) { return Folder(options) + "/server.db"; }

void OpenSettings(const std::string& folder) {
    try {
        Settings::Open(folder);
    } catch (const TextStore::InUse&) {
        Fail(
            "somebody plays in {0} already; name another folder with --data, and to play together "
            "both name the same game server with --server",
            folder);
    }
}

// Whoever plays in this folder already holds the settings, so only a server can hold the accounts.
std::shared_ptr<Server::LocalServer> ServerInside(const std::string& accounts) {
    // Only InUse gets its own text here; other exceptions pass on to main.
    try {
        return std::make_shared<Server::LocalServer>(accounts);
    } catch (const TextStore::InUse&) {
        Fail(
            "a game server runs in this folder; join it with --server, or name another folder "
            "with --data");
    }
}

}

int PlayInWindow(const Options& options) {
    Log::PrintFrom(Log::Kind::Error);
    // A new seed for each start, unlike the headless runs, which take theirs from --seed.
    Random::Seed(std::uint64_t(Random::Secret()));
    // Must come before ServerInside, whose message takes it for granted that no other player holds
    // this folder.
    OpenSettings(Folder(options));
    if (options.server.empty()) {
        const std::string inside = "http://127.0.0.1:8086";
        // The zoo keeps its progress by itself. Only its videos are reported.
        const std::string accounts = options.zoo ? "" : Accounts(options);
        Server::ServeInside(ServerInside(accounts), inside);
        ServiceAccounts::ConnectTo(inside);
    } else {
        ServiceAccounts::ConnectTo(options.server);
    }
    // Asked before zoo, because --crossroad sets both flags.
    if (options.crossroad)
        GameMode::Choose(std::make_unique<CrossRoadMode>(options.stage));
    else if (options.zoo)
        GameMode::Choose(std::make_unique<ZooMode>());
    NativeLayer::friendCode = options.friendCode;
    Window window(options.zoo ? "Zoo" : "Bath Centre");
    // Without sound the game still plays, so this is only a notice.
    if (!Speaker::Open()) std::cerr << "There is no sound device; the game is silent.\n";
    RegisterPages();
    RegisterZooPages();
    RegisterCrossRoadPages();
    CreateFirstScene({});
    while (window.Open()) {
        Scenes::Frame(window.FrameSeconds());
        window.Show();
    }
    return 0;
}

int ServeAlone(const Options& options) {
    Server::LocalServer server(Accounts(options));
    auto announce = [&] {
        // std::endl flushes, so the line is seen at once although the server goes on running.
        std::cout << "The game server listens on http://127.0.0.1:" << options.servePort
                  << std::endl;
    };
    if (Server::ServePort(server, options.servePort, announce)) return 0;
    std::cerr << "Port " << options.servePort << " cannot be used; choose another one.\n";
    return 1;
}
