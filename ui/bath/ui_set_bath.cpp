/*
 * Keeps the two switches, the sound manager and the save in step, and sends each change to the
 * server. Refresh sets the switches from the save, and the listeners from Awake handle what the
 * player changes. The server's answer is logged and changes nothing here.
 */
#include "ui/bath/ui_set_bath.h"

#include "framework/sound_manager.h"
#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "net/client_messages.h"
#include "net/game_server.h"
#include "net/model_server.h"
#include "net/publish_manager.h"
#include "net/server_messages.h"
#include "platform/log.h"
#include "ui/framework/page_mgr.h"

using namespace Game::ServerMessage;
using Game::GlobalData::ModelServer;
using Tessel::MiniGame::SoundManager;

void UISeting_Bath::Awake(Ref<SceneObject> view) {
    OrdinaryPage::Awake(view);
    swBGM = RegistCompent<Toggle>("Switch_BGM");
    swBGM->onValueChanged.AddListener([this](bool isOn) { OnBGM(isOn); });
    swSound = RegistCompent<Toggle>("Switch_SOUND");
    swSound->onValueChanged.AddListener([this](bool isOn) { OnSound(isOn); });
}

void UISeting_Bath::Refresh() {
    swBGM->Set(BathSave().bGM);
    swSound->Set(BathSave().sound);
    Write("version", Format("{0}:V{1}", GetL10NString("set_version"),
                            Game::PublishManager::GetInstance()->version));
}

// What the switches are when their turn comes goes to the server.
static void SendSwitches() {
    Hub().modelServer->PushSend<ModelServer::ParamInt>(
        [](const ModelServer::ParamInt&) {
            // The save is read here and not when the tap came. After two quick taps, both requests
            // can carry the final state.
            C2S_SwitchMusic request;
            request.bGM = BathSave().bGM;
            request.sound = BathSave().sound;
            AskGameServer<S2C_SwitchMusic>(request, [](int, const S2C_SwitchMusic& reply) {
                Log::Info(Format("server = {0} {1}, client = {2}, {3}", reply.bGM, reply.sound,
                                 BathSave().bGM, BathSave().sound));
            });
        },
        {});
}

// The switches also hear of it when they are set to what the save says.
void UISeting_Bath::OnBGM(bool isOn) {
    // Without this return, a switch set by Refresh could flip the music and send a request
    // although the player changed nothing.
    if (isOn == BathSave().bGM) return;
    // The save takes what the sound manager returns, not the position of the switch.
    BathSave().bGM = SoundManager::GetInstance()->PauseBGMusic();
    SendSwitches();
}

void UISeting_Bath::OnSound(bool isOn) {
    if (isOn == BathSave().sound) return;
    BathSave().sound = SoundManager::GetInstance()->SwitchSound();
    SendSwitches();
}
