/*
 * Opens the registered pages one after another and closes them again, looking for parts that are
 * not found, texts without a translation and errors in the log. DataFor supplies what a page has
 * to be shown with, and MissingTexts checks the template apart from the living page. The second
 * test goes through the same pages on the largest centre while rows are left out of the tables.
 */
#include "ui/bath/pages.h"

#include "game/bath/full_stage.h"
#include "net/server_messages.h"
#include "platform/assets.h"
#include "platform/log.h"
#include "platform/settings.h"
#include "platform/ui/graphics.h"
#include "tables/bath/bath_guide.h"
#include "tests/server/served_centre.h"
#include "tests/ui/shot.h"
#include "tests/ui/without_rows.h"
#include "ui/framework/money_flight.h"
#include "ui/framework/page_mgr.h"

#include <gtest/gtest.h>
#include <map>

// What pages are shown with that need it.
static std::any DataFor(const std::string& page) {
    Game::ServerMessage::S2C_OfflineReward away;
    away.rewardCoin = "999999000000";
    // The type in each std::any has to be exactly the one that the page takes out, hence
    // std::string around the literals and std::int64_t around the 1. A page that is not listed
    // gets an empty value.
    const std::map<std::string, std::any> data = {
        {"UIShowException", std::string("something went wrong\n\nin a test")},
        {"UIMoneyEffect", UIMoneyEffectData()},
        {"UIMoneyEffect2", UIMoneyEffectData()},
        {"UIMoneyEffect_Bath", UIMoneyEffectData()},
        {"UIMain_Tips_Bath", std::string("kx_cash_out_desc_1")},
        {"UIRank_Bath", 5},
        {"UIGuide_Bath", Config::bath_guideConfig::getInstace().getCell(1)},
        {"UILogin_Account", true},
        {"UILogin_Wechat", true},
        {"UILogin_feedback_Bath", std::string("kx_login_err_vx_repeat_info")},
        {"UILogin_forced_update_Bath", std::string("https://bathcentre.example")},
        {"UIServiceUpgrade_Bath", 1003},
        {"UIServiceDecorationNew_Bath", Game::ShowerRoom},
        {"UIServiceDecoration_Bath", 1003},
        {"UIoffline_Bath", away},
        {"UIBigRedPackage_Bath", std::int64_t(1)},
        {"UILevelUpTips_Bath", 12},
        {"UICashOut_Feedback_Bath", std::string("1|No")},
        {"UICashOutTips_Bath", 12},
    };
    auto found = data.find(page);
    return found == data.end() ? std::any() : found->second;
}

// Keys in a template that the text table does not have.
static std::string MissingTexts(const std::string& path) {
    // Reads the template and not the open page, because a page may have written over its texts by
    // then. The '#' marks a key and is cut off before the lookup.
    std::string missing;
    for (Ref<Text> text : Assets::LoadTemplate(path)->GetComponentsInChildren<Text>(true)) {
        const std::string& key = text->Content();
        if (key.starts_with('#') && UIPage::GetL10NString(key.substr(1)).empty()) missing += key;
    }
    return missing;
}

// Parts that a page does not find are logged; its texts are all in the player's language.
TEST(Pages, OpenFromTheirTemplatesAndClose) {
    ServedCentre centre([](Server::Account& account) {
        // Buildings, coins and a red packet give the pages something to list.
        for (int building : {1004, 1006}) account.player->GetBathStageData().AddService(building);
        account.player->SetCoin(1'234'567);
        account.player->redPackList = {{1, true, 300}};
    });
    RegisterPages();
    Settings::Delete(Game::GameConst::PNWeChat);  // nobody logs in again
    std::string errors;
    bool isOpening = false;  // afterwards others may log as well
    Log::SetHook([&](const std::string& text, const std::string&, Log::Kind kind) {
        // Exceptions count at any time, plain errors only while ShowPage runs.
        if (kind == Log::Kind::Exception || (kind == Log::Kind::Error && isOpening))
            errors += text + "\n";
    });
    ServedCentre::Play(2);
    Shot("scene");
    for (const std::string& name : PageMgr::RegisteredPages()) {
        UIPage* before = PageMgr::GetPage(name);
        // What is open already, like the main screen, is left alone: closing it would take it from
        // under the pages that follow.
        if (before && before->isActive()) continue;
        isOpening = true;
        PageMgr::ShowPage(name, DataFor(name));
        isOpening = false;
        ServedCentre::Play(0.1f);
        // Fetched again, since before is null for a page that had not been created yet.
        UIPage* page = PageMgr::GetPage(name);
        EXPECT_TRUE(page->isActive()) << name;
        Shot(name);
        // A text that still starts with '#' on the open page is a key that nobody has translated.
        for (Ref<Text> text : page->gameObject->GetComponentsInChildren<Text>(true))
            EXPECT_FALSE(text->Content().starts_with('#')) << name << ": " << text->Content();
        EXPECT_EQ(MissingTexts(page->uiPath), "") << name;
        PageMgr::ClosePage(page);
        ServedCentre::Play(0.1f);
        EXPECT_FALSE(page->isActive()) << name;
        // Checked after closing, so exceptions from closing count for this page too. The text is
        // then emptied, or the next page would be blamed for it.
        EXPECT_EQ(errors, "") << name;
        errors.clear();
    }
}

TEST(Pages, OpenWithoutAnyRowThatIsNotNeeded) {
    // Sets up pages and centre by itself, so that each run begins with a new account.
    auto openAll = [] {
        RegisterPages();
        constexpr int largest = 6;  // the last rows of most sheets are for it
        ServedCentre centre([](Server::Account& account) {
            Game::GlobalData::BathPlayerData& save = *account.player;
            save.AddBathStageData(largest);
            // Needs the old sceneID, so it comes before the line that overwrites it. The full
            // stage is built last, when the largest scene is the current one.
            save.SetStageFromSceneID(largest, save.sceneID);
            save.sceneID = largest;
            Game::GlobalData::BuildFullStage(save);
        });
        // There are no checks in here: the pages only have to get through opening, a few frames
        // and closing.
        for (const std::string& name : PageMgr::RegisteredPages()) {
            PageMgr::ShowPage(name, DataFor(name));
            ServedCentre::Play(0.1f);
            PageMgr::ClosePage(name);
        }
    };
    for (const char* folder : {"bath/", "common/"}) PlayWithoutRows(folder, openAll);
}
