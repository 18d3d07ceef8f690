/*
 * Offers a red packet for a video, or gives it up. The page keeps just the packet's ID and looks
 * the packet up whenever it needs it, because it can vanish while the page is open. Both ways out
 * close the page first, and free the packet that the server's reply names.
 */
#include "ui/bath/ui_big_red_package_bath.h"

#include "game/bath/bath_scene_click_module.h"
#include "game/bath/model_red_package.h"
#include "game/bath/zrt_helper_manager.h"
#include "game/core/global_data_manager.h"
#include "net/model_server.h"
#include "net/server_messages.h"
#include "ui/framework/page_mgr.h"

using namespace Game;
using namespace Game::ServerMessage;
using GlobalData::ModelServer;

void UIBigRedPackage_Bath::Awake(Ref<SceneObject> view) {
    VideoPage::Awake(view);
    RegistBtnAndClick("info_group/2xButton", [this] { OnWatchAD(); });
    RegistBtnAndClick("info_group/Button", [this] { OnCancel(); });
}

void UIBigRedPackage_Bath::Refresh() {
    // The page must be shown with exactly a std::int64_t: any_cast throws on a plain int.
    redpackageID = std::any_cast<std::int64_t>(m_data);
    const auto package = Hub().modelRedPackage->GetPackage(redpackageID);
    // A new save redraws the page too, so a packet that has gone or become free in the meantime
    // closes it here.
    if (!package || package->isFree) return PageMgr::ClosePage(this);
    Write("info_group/txtid", std::to_string(redpackageID));
    Write("info_group/jindutiaobg/content/Text", package->diamond.GetDisPlay());
}

RewardVideo UIBigRedPackage_Bath::Video() {
    return {.type = ADType_Enum::PickRedPackage,
            .extra = std::to_string(redpackageID),
            .onReward = [this](const S2C_ADRewardFinish& reply) { TakeReward(reply); }};
}

// The packet may be gone by now: then the balance alone changes.
void UIBigRedPackage_Bath::TakeReward(const S2C_ADRewardFinish& reply) {
    PageMgr::ClosePage(this);
    const std::vector<BigInt> taken = Amounts(reply.strVal, 2);
    // Without the two amounts there is neither a packet nor a balance to set, so just the closing
    // remains. With 7 and 120, packet 7 is freed and 120 becomes the balance.
    if (taken.empty()) return;
    const std::int64_t id = taken[0].get_si();
    auto package = Hub().modelRedPackage->GetPackage(id);
    if (package && package->isFree) package = nullptr;
    // Read before FreePackage, so the packet is not touched after it was freed. A missing packet
    // counts as a gain of 0.
    const int diamonds = package ? package->diamond.GetInt() : 0;
    if (package) Hub().modelRedPackage->FreePackage(id);
    ZRTHelperManager::SetLogicDimondAddDisplayDiamond(int(taken[1].get_si()), diamonds, true,
                                                      reply.leftDiamondTomorrow);
    RewardVideo::TellReward(ADType_Enum::PickRedPackage, ADRewardType::Diamond,
                            std::to_string(diamonds));
}

void UIBigRedPackage_Bath::OnCancel() {
    PageMgr::ClosePage(this);
    Hub().modelServer->PushSend<ModelServer::ParamPickRedPackage>(
        BathSceneClickModule::C2S_PickRedPackage,
        {redpackageID, false, [](int, const S2C_PickRedPackage& reply) {
             if (Hub().modelRedPackage->GetPackage(reply.id))
                 Hub().modelRedPackage->FreePackage(reply.id);
         }});
}
