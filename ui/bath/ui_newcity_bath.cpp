/*
 * Lists the bath centres and moves the player to the next one. A tap blocks the page, saves, stops
 * further saving and asks the server after half a second. On success the save from the reply
 * replaces the local one, and the CreateScene message leads to OnCreateSceneReply, which changes
 * the scene. On failure the save is fetched again before the page is given back. newScene holds
 * the centre in progress and is -1 otherwise; both ways end in FinishCreateScene.
 */
#include "ui/bath/ui_newcity_bath.h"

#include "framework/message_manager.h"
#include "framework/messages.h"
#include "framework/miner_big_int.h"
#include "framework/run_coroutine.h"
#include "game/bath/model_display.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/start/zoo_game_loader.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/model_server.h"
#include "net/server_messages.h"
#include "platform/log.h"
#include "platform/text.h"
#include "tables/bath/bath_scene.h"
#include "ui/bath/guide_manager.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>
#include <utility>

using namespace Game::ServerMessage;
using Game::GlobalData::BathPlayerData;
using Game::GlobalData::ModelServer;
using Tessel::MessageManager;
using Tessel::MinerBigInt;
using ID = Game::MessageCenter::GameMessageDefine;

UICreateScene_Bath::UICreateScene_Bath() : OrdinaryPage("UIPrefab/Bath/UINewcity_Bath") {
    // The coins can change while the page is open, and with them whether the next centre can be
    // paid.
    RefreshOn({ID::BroadcastFinishModifyCoin});
}

void UICreateScene_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    goMask = RegistObject("bg");
    // The row index is the scene id and also part of the object names, so each row of the table
    // needs its city and button in the prefab.
    for (int sceneID = 0; sceneID < Config::bath_sceneConfig::getInstace().RowNum; ++sceneID) {
        const auto& scene = Config::bath_sceneConfig::getInstace().Row(sceneID);
        const std::string city = Format("Scroll View/Viewport/Content/city_{0}", sceneID);
        const std::string button = Format("{0}/Button_{1}", city, sceneID);
        RegistObject(city)->SetActive(true);
        Write(city + "/name", GetL10NString(scene.scenename));
        Write(city + "/info", GetL10NString(scene.sceneinfo));
        Write(city + "/jindutiaobg/content/Text", "x" + MinerBigInt::ToDisplay(scene.profit));
        Write(button + "/content/Text", MinerBigInt::ToDisplay(scene.openprice));
        RegistBtnAndClick(button, [=, this] { OnClickCreateScene(sceneID); });
        // Added in the order of the ids, because Refresh and Active use the scene id as the index.
        rows.push_back(RegistObject(city));
    }
}

void UICreateScene_Bath::Active() {
    UIPage::Active();
    Refresh();
    const auto next = std::size_t(Hub().bathPlayerData->sceneID + 1);
    // From centre 2 the list begins at row 3. In the last centre the next index would lie past the
    // end, so the last row is taken.
    BeginListAt(*rows[std::min(next, rows.size() - 1)]);
}

void UICreateScene_Bath::Refresh() {
    const int current = Hub().bathPlayerData->sceneID;
    const BigInt& coins = Hub().modelDisplay->GetCoin().GetBigInt();
    for (int sceneID = 0; sceneID < int(rows.size()); ++sceneID) {
        const SceneObject& row = *rows[std::size_t(sceneID)];
        const auto& scene = Config::bath_sceneConfig::getInstace().Row(sceneID);
        // With centre 1 as the current one, row 0 is sold out and row 1 is marked as the present
        // one. Row 2 is the next step if its scene is active, and rows after it show a button that
        // can't be pressed.
        row.Child("soldout")->SetActive(sceneID < current);
        row.Child("nowcity")->SetActive(sceneID == current);
        row.Child("moves")->SetActive(sceneID == current + 1 && scene.active);
        const Ref<Button> button = PartOf<Button>(row, Format("Button_{0}", sceneID));
        button->Owner().SetActive(sceneID > current && scene.active);
        // Centres are opened strictly in order, so enough coins for a later one don't help.
        // Exactly the price is enough.
        button->interactable = sceneID == current + 1 && coins >= BigInt(scene.openprice);
    }
}

// What the player does until the new centre is there would be lost: the page takes all taps, and
// the save of the old centre stays as it is.
void UICreateScene_Bath::OnClickCreateScene(int sceneID) {
    newScene = sceneID;
    goMask->SetActive(true);
    // Has to come before the next line, which holds back further saving until FinishCreateScene.
    BathPlayerData::Save(*Hub().bathPlayerData);
    Hub().bathPlayerData->SetReadySave(false);
    // Also when the page was hidden meanwhile.
    MessageManager::GetInstance()->Regist<&UICreateScene_Bath::OnCreateSceneReply>(ID::CreateScene,
                                                                                   this);
    Tessel::Common::RunCoroutine::Run([this]() -> Routine {
        co_await Seconds(0.5f);
        Hub().modelServer->PushSend<ModelServer::ParamInt>(
            [this](const ModelServer::ParamInt&) { C2S_CreateScene(); }, {});
    });
}

void UICreateScene_Bath::C2S_CreateScene() {
    // Within the class the plain name means this method, so the message needs its full name.
    AskForScene<S2C_CreateScene>(
        Game::ServerMessage::C2S_CreateScene(),
        [this](int, const S2C_CreateScene& reply) {
            // An answer without an error isn't enough: the save must contain the centre that was
            // asked for. This is tested before the local save is replaced, so a failure leaves
            // that one in place.
            if (reply.playerData->GetBathStageData(newScene))
                return OnService_CreateScene_Success(reply);
            Log::Error(Format("the server's save is without scene {0}", newScene));
            OnService_CreateScene_Failure();
        },
        [this](int, const auto&) { OnService_CreateScene_Failure(); });
}

// The centre may be built all the same: then the save tells, and opens it. Without a save nobody
// knows which centre would be sold next: the page opens again when there is one.
void UICreateScene_Bath::OnService_CreateScene_Failure() {
    auto giveBack = [this](bool isCertain) {
        // OnCreateSceneReply resets newScene, so -1 means that the centre was opened after all and
        // there is nothing to give back.
        if (newScene == -1) return;
        TellFailure(isCertain);
        FinishCreateScene();
        if (isActive()) Refresh();
        Game::GuideManager::Instance().RepeatPurchase();
    };
    auto onSave = [=] { giveBack(true); };
    // The first callback runs with a fetched save and reports a certain failure, the second
    // without one. Both copy giveBack, as they may run after this function has returned.
    Game::ZRTHelperManager::RefreshSave(onSave, [=, this] {
        PageMgr::ClosePage(this);
        giveBack(false);
    });
}

void UICreateScene_Bath::OnService_CreateScene_Success(const S2C_CreateScene& reply) {
    // The hub points to the new save from here on, while the old one is held until KeepGuide has
    // taken over the tutorial's progress.
    const auto before = std::exchange(Hub().bathPlayerData, reply.playerData);
    BathPlayerData& save = *reply.playerData;
    save.KeepGuide(*before);
    // The coins arrive as text and have to be numbers before the display takes them over and the
    // price is deducted.
    save.AllCoinStrToBigint();
    save.permanentBuff.Init();
    Hub().modelDisplay->SyncFromPlayerData(false);
    // The price is booked as a negative sum: a consumeCoin of 5000 adds -5000.
    Hub().modelDisplay->WarpAddCoin(-BigInt(reply.consumeCoin), true);
    // Comes last, because the listeners, this page among them, go on with the new save.
    Tessel::MessageInt::Send(ID::CreateScene, save.sceneID);
}

// By now everybody else has heard of it.
void UICreateScene_Bath::OnCreateSceneReply(Tessel::MessageInt& message) {
    const int sceneID = message.val;
    // Each tap registers again, so without this the next purchase would run the handler twice.
    MessageManager::GetInstance()->UnRegist<&UICreateScene_Bath::OnCreateSceneReply>(
        ID::CreateScene, this);
    Game::GuideManager::Instance().GoOnToNewCentre();
    // The page is released and saving resumes before the scene changes.
    FinishCreateScene();
    ZooGameLoader::GetInstance()->ChangeScene(sceneID, false);
}

void UICreateScene_Bath::FinishCreateScene() {
    newScene = -1;
    goMask->SetActive(false);
    // After a success the hub already holds the new save, so saving is switched on there and not
    // on the one that was stopped.
    Hub().bathPlayerData->SetReadySave(true);
}
