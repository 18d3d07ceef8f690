/*
 * Turns the moments of a player's session into analytics calls. Init names the device and sets
 * what goes with later events; a login then runs TALogin, directly or through TARegist, whose
 * StartTrack lets queued reports be written. TAUserSet instead reads the levels of the scene's
 * services from the hub.
 */
#include "net/ta_manager.h"

#include "game/core/bath_player_data.h"
#include "game/core/global_data_manager.h"
#include "net/publish_manager.h"
#include "platform/clock.h"
#include "platform/device.h"
#include "tables/common/TAEvent.h"

#include <algorithm>

using Config::Bath_TaEventNameEnumConfig;

void TAManager::Init() {
    Analytics::Identify(Device::UniqueID());
    Analytics::TrackAppInstall();
    Analytics::ClearSuperProperties();
    Analytics::SetDynamicSuperProperties(&DynamicProp::GetDynamicSuperProperties);
    Analytics::SetSuperProperties(
        {{"super_date", Clock::Text(Clock::LocalTicks() + Clock::TicksPerDay)}});
}

void TAManager::TARegist() {
    Analytics::Identify(Device::UniqueID());
    // Without an earlier login this event only queues, still with an empty account, and StartTrack
    // within TALogin writes it out.
    TADot(EventName(Bath_TaEventNameEnumConfig::game_start_first),
          {{"RegistTime", Clock::Text(Clock::LocalTicks())}});
    TALogin();
}

void TAManager::TALogin() {
    Analytics::TrackAppInstall();
    Analytics::Login(Device::UniqueID());
    Analytics::StartTrack();
    TAGameTime();
}

void TAManager::TAGameTime() {
    Analytics::TimeEvent("GameTIME_EVENT");
    TADot(EventName(Bath_TaEventNameEnumConfig::game_start));
}

void TAManager::TAUserSet() {
    const auto& stage = Hub().bathPlayerData->GetBathStageData();
    Properties properties;
    for (const auto& service : stage.GetServiceList()) {
        // Building 5 of scene 2 with levels 3, 1 and 4 becomes bathScene2_service5 with the value
        // 3_1_4.
        std::string key = Format("bathScene{0}_service{1}", stage.sceneID, service->buildingID);
        // The first service with a key wins, so no service key stands twice in the report.
        if (std::ranges::count(properties, key, &Properties::value_type::first)) continue;
        properties.emplace_back(std::move(key), Format("{0}_{1}_{2}", service->inComeLv,
                                                       service->numServiceLv, service->cdLv));
    }
    properties.emplace_back("Channel", Game::PublishManager::GetInstance()->ChannelName());
    TAUserSet(properties);
}

TAManager::Properties DynamicProp::GetDynamicSuperProperties() {
    return {{"KEY_UTCTime", Clock::Text(Clock::UtcTicks())}};
}
