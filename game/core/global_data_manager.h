#pragma once

#include "framework/singleton.h"
#include "game/core/game_const.h"
#include "game/core/server_records.h"
#include "platform/scene.h"

#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

class Camera;
struct Bitmap;

namespace Game {

class Buff;
class LeaveSceneCoinData;
class LittleSceneUI;
class ModelCommond;
class ModelExpress;
class ZooIncomeData;

namespace GlobalData {

class AnimalAnimation;
struct BathLogicToGuide;
struct BathPlayerData;
class I18N;
class LogicAnimalAtlasData;
class LogicTableBathBuildUp;
class LogicTableBathBuildUpInfo;
class LogicTableBathCasher;
class LogicTableEntryGate;
class LogicTableExitGate;
class LogicTableGroup;
class LogicTableParkingData;
class LogicTablePlayerGenius;
class LogicTableResource;
class LogicTableSceneData;
class LogicTableVisitorAction;
class ModelBathChest;
class ModelBathHouseS;
class ModelBathPoolS;
class ModelCheckOutS;
class ModelDisplay;
class ModelPermanentBuff;
class ModelRedPackage;
class ModelServer;
class ModelServiceS;
struct PlayerData;
class SceneStaticData;
class ZooGameAnimalData;
class ZooGameSceneData;

// What the whole game shares: the saves, the indexes over the tables, the models of the running
// scene and what login and device told about the player. It lives as long as the program; a scene
// change empties the models and leaves the rest.
class GlobalDataManager : public Tessel::Common::Singleton<GlobalDataManager> {
public:
    GlobalDataManager();
    ~GlobalDataManager() override;
    void Init() override;
    void Release();  // what belongs to the scene that ends

    const std::string& UID();  // "123456" while nobody has logged in
    void UID(const std::string& value) { uid = value; }
    Vector3 SceneForward() const;
    Ref<Camera> GetUICamera();

    // Saves. Logins, refreshes and new scenes replace the one of the bath centre: ask anew each
    // time, never keep it over a frame.
    std::shared_ptr<BathPlayerData> bathPlayerData;
    std::shared_ptr<PlayerData> playerData;  // of the zoo

    // Texts and indexes over the tables.
    std::unique_ptr<I18N> i18n;
    std::unique_ptr<LogicTableResource> logicTableResource;
    std::unique_ptr<LogicTableBathBuildUp> logicTableBathBuildUp;
    std::unique_ptr<LogicTableBathBuildUpInfo> logicTableBathBuildUpInfo;
    std::unique_ptr<LogicTableBathCasher> logicTableBathCasher;
    std::unique_ptr<LogicTableGroup> logicTableGroup;
    std::unique_ptr<LogicTableExitGate> logicTableExitGate;
    std::unique_ptr<LogicTableEntryGate> logicTableEntryGate;
    std::unique_ptr<LogicTableParkingData> logicTableParkingData;
    std::unique_ptr<LogicTableSceneData> logicTableSceneData;
    std::unique_ptr<LogicTableVisitorAction> logicTableVisitorAction;
    std::unique_ptr<LogicTablePlayerGenius> logicTablePlayerGenius;
    std::unique_ptr<LogicAnimalAtlasData> logicAnimalAtlasData;

    // Models of the bath centre.
    std::unique_ptr<ModelCommond> modelCommond;
    std::unique_ptr<ModelBathPoolS> modelBathPoolS;
    std::unique_ptr<ModelServiceS> modelServiceS;
    std::unique_ptr<ModelCheckOutS> modelCheckOutS;
    std::unique_ptr<ModelBathHouseS> modelBathHouseS;
    std::unique_ptr<ModelExpress> modelExpress;
    std::unique_ptr<ModelPermanentBuff> modelPermanentBuff;
    std::unique_ptr<ModelDisplay> modelDisplay;
    std::unique_ptr<ModelRedPackage> modelRedPackage;
    std::unique_ptr<ModelServer> modelServer;
    std::unique_ptr<ModelBathChest> modelBathChest;
    std::unique_ptr<SceneStaticData> sceneStaticData;
    std::unique_ptr<BathLogicToGuide> bathLogicToGuide;
    std::vector<std::shared_ptr<Buff>> currBuffs;  // live ones

    // Data of the zoo.
    std::unique_ptr<AnimalAnimation> animalAnimation;
    std::unique_ptr<ZooGameSceneData> zooGameSceneData;
    std::unique_ptr<ZooGameAnimalData> zooGameAnimalData;
    std::unique_ptr<ZooIncomeData> zooIncomeData;
    std::unique_ptr<LittleSceneUI> littleSceneUI;
    std::unique_ptr<LeaveSceneCoinData> leaveSceneCoinData;
    int FirstUnOpenPenguinLittleZooID = GameConst::Second_LittleZooID;
    NewBieGuide newBieGuide_step = NewBieGuide::Step_1;  // only rises
    int GuidePresentClickNum = 0;

    // The load of a scene.
    bool isLoginLoadScene = true;  // until the first scene change
    bool isLoadingScene = true;
    bool isLoadedModule = false;  // modules were built once

    // Time away
    double offlineSeconds = 0;
    std::int64_t realOfflineSeconds = 0;
    bool isTestOfflineRewardPage = false;  // a test page sets the seconds away
    int isTestOfflineRewardTime = -1;

    // What login, device and advertising told.
    BathWechatInfo wc;
    std::string nickName;
    std::string shareUrl;
    std::string gsSession;  // at the game server
    bool isLoginOuter = false;
    int loginMode = 0;
    std::shared_ptr<const Bitmap> spWechatHead;
    std::string oaid;
    std::string AliyunSession;
    std::string androidid;
    std::string mac;
    std::string imei;
    std::string idfa;
    double ecpm = 0;  // revenue of the last rewarded video
    std::string network_placement_id;
    std::vector<ServerMessage::CashOutCell> cashOutcellList;

    // Waits for the server to hear of a finished tutorial stage.
    std::function<void()> cbWarpIncreaseGuide;

private:
    void InitLogicTable();
    void InitLogicRes();
    void InitModel();
    void ReleaseModel();

    bool isInit = false;
    std::string uid;
    Ref<Camera> _uiCam;
};

}
}

// The hub, for everybody.
inline Game::GlobalData::GlobalDataManager& Hub() {
    return *Game::GlobalData::GlobalDataManager::GetInstance();
}
