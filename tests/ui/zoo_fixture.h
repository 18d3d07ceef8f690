#pragma once

#include "game/core/game_messages.h"
#include "platform/log.h"
#include "tests/game/running_zoo.h"
#include "tests/ui/finger.h"
#include "tests/ui/shot.h"
#include "ui/bath/pages.h"
#include "ui/framework/page_mgr.h"
#include "ui/zoo/pages.h"

// The zoo with its pages, as a player has it before him. An exception that is caught on the way
// counts against the test.
class PlayedZoo : public testing::Test {
protected:
    PlayedZoo() {
        Screen::SetSize(720, 1280);
        RegisterPages();
        RegisterZooPages();
        zoo = std::make_unique<RunningZoo>();
        Log::SetHook([this](const std::string& text, const std::string&, Log::Kind kind) {
            if (kind == Log::Kind::Exception) exceptions += text + "\n";
        });
        zoo->Play(0.1);
    }
    ~PlayedZoo() override {
        zoo = nullptr;
        Log::SetHook(nullptr);
        EXPECT_EQ(exceptions, "");
    }

    void GiveCoins(const BigInt& coins) {
        using namespace Game::MessageCenter;
        SetValueOfPlayerData::Send(GameMessageDefine::AddCoinOfPlayerDataMSSC, 0, coins, 0);
        zoo->Play(0.05);
    }

    std::unique_ptr<RunningZoo> zoo;
    std::string exceptions;
};
