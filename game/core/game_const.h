#pragma once

#include "game/core/game_types.h"
#include "platform/vector.h"

#include <string>

namespace Game {

// Fixed values of the game.
struct GameConst {
    static constexpr int Place_Holder_ID = -2;  // a reserved slot among entity IDs
    static constexpr int First_SceneID = 0;
    static constexpr int First_CoinTypeID = 0;
    static constexpr int First_LittleZooID = 1001;
    static constexpr int Second_LittleZooID = 1002;
    static constexpr int First_TaskID = 1;
    static constexpr int UnOpenLittleZooLevel = 0;
    static constexpr int firstSceneID = 0;            // of the bath centre
    static constexpr int firstDecorationSceneID = 1;  // its first scene with decorations
    static constexpr int maxDecorationPerService = 4;
    static constexpr BathBuilding firstServiceBuilding = BathBuilding::ShowerRoom;

    // Keys of the settings store.
    static constexpr const char* PNWeChat = "PNWeChat";  // user ID of the last login
    static constexpr const char* Aliyun = "Aliyun";      // what the server thinks of this device

    // Results of an authorisation by WeChat.
    static constexpr const char* ERR_OK = "1";
    static constexpr const char* ERR_USER_CANCEL = "2";
    static constexpr const char* ERR_AUTH_DENIED = "3";
    static constexpr const char* ERR_UNKOWN = "4";

    // Where requests to the game server go. The login pages choose the outer or the inner server.
    static inline std::string gameServerURL_outer =
        "https://game.bathcentre.example/Tallowmere/option.do";
    static inline std::string gameServerURL_inner = "http://127.0.0.1:8086/Tallowmere/option.do";
    static inline std::string gameServerURL = gameServerURL_inner;

    // Sounds
    static constexpr const char* soundButton = "music/button";
    static constexpr const char* soundSceneMoney = "music/SceneMoneyMusic";
    static constexpr const char* BGM = "music/zoogame_bgm_01_mp3";

    // Places in the bath centre.
    static constexpr int maxBathPoolService = 15;
    static constexpr int maxServiceWait = 6;  // of a service and of the bath house
    static constexpr int maxServiceQueue = 5;
    static constexpr int maxCheckOutService = 1;
    static constexpr int maxCheckOutWait = 6;
    static constexpr float checkOutSpace = 0.3f;  // between those who wait there, along x
    static constexpr int minBathHouse = 6;

    // Times and speeds
    static constexpr int minCDValMS = 100;            // shortest service and payment
    static constexpr float moveSpeed = 1.8f;          // of a bather, in units a second
    static constexpr float changeClothCD = 1.2f;      // seconds
    static constexpr float changeClothAnimCD = 1.1f;  // seconds in the bath house
    static constexpr int bathAnimCount = 3;
    static constexpr float showMaxPerMinuCD = 500;  // rate shown while everything is sped up
    static constexpr int doubleInComeMaxTime = 21600;
    static constexpr int offlineMaxTime = 7200;
    static constexpr int angleIntervarTime = 60000;

    // Templates and names of what hangs over buildings and bathers.
    static constexpr const char* flutterTxtRes = "uiprefab/Bath/UIFlutterText";
    static constexpr const char* fxGoldRes = "uiprefab/Bath/Fx_gold";
    static constexpr const char* cycleProRes = "uiprefab/Bath/CycleProgress";
    static constexpr const char* sceneArrowRes = "uiprefab/Bath/fx_jiantou";
    static constexpr const char* worldUIRes = "uiprefab/Bath/WorldUI";
    static constexpr Vector3 cycleProcess_offset{0, 1.5f, 0};
    static constexpr const char* eff_fog = "Eff/fx_fog";
    static constexpr const char* eff_shower = "Eff/fx_shower";
    static constexpr const char* checkOutNPC = "casher_";  // then the counter's number
    static constexpr const char* nullStr = "NULL";         // no name, in lists of the tables

    // What bathers play.
    static constexpr const char* anim_walk = "walk";
    static constexpr const char* anim_idle = "idle";
    static constexpr const char* anim_bath = "bath_";  // then a number from 1 to bathAnimCount
    static constexpr const char* anim_shower = "shower";
    static constexpr const char* anim_massage = "massage";
    static constexpr const char* anim_lay_up = "tang";
    static constexpr const char* anim_lay_down = "pa";
    static constexpr const char* anim_set_eat = "set_eat";
    static constexpr const char* anim_set_sauna = "set_sauna";
    static constexpr const char* anim_change_cloth = "bianshen";
    static constexpr const char* anim_playgame = "jieji";
    static constexpr const char* anim_drinking = "hejiu";
    static constexpr const char* anim_watchMovie = "kandianying";
    static constexpr const char* anim_disco_1 = "dance_02";
    static constexpr const char* anim_disco_2 = "dance_03";
    static constexpr const char* anim_sing = "sing";

    // Accounts at the advertising networks.
    static constexpr const char* PangoliniosSlotID = "100000001";
    static constexpr const char* TD_UNION_IOS_Noraml_APP_KEY = "5829046053";
    static constexpr const char* TD_UNION_Android_Noraml_APP_KEY = "6093528405";
    static constexpr const char* TD_UNION_Android_TT_APP_KEY = "7305629184";
    static constexpr const char* TD_UNION_Android_CloudTest_APP_KEY = "4938260719";
    static constexpr const char* TD_UNION_IOS_Noraml_REWARD = "1000000000000001";
    static constexpr const char* TD_UNION_Android_Noraml_REWARD = "1000000000000002";
    static constexpr const char* TD_UNION_Android_TT_REWARD = "1000000000000003";
    static constexpr const char* TD_UNION_Android_CloudTest_REWARD = "1000000000000004";
    static constexpr const char* TD_UNION_IOS_Noraml_Splash = "1000000000000005";
    static constexpr const char* TD_UNION_Android_Noraml_Splash = "1000000000000006";
    static constexpr const char* TD_UNION_Android_TT_Splash = "1000000000000007";
    static constexpr const char* TD_UNION_Android_CloudTest_Splash = "107";
};

}
