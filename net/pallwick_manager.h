#pragma once

#include "framework/singleton.h"

#include <string>

namespace Pallwick {

// Reports to the publisher who plays, on what device, and what the videos earned. Nothing in the
// game waits for its answers.
class PallwickManager : public Tessel::Common::SingletonMono<PallwickManager> {
public:
    // The account at the publisher. The secret key is never sent and never logged.
    std::string url;
    std::string app_key;
    std::string secret_key;

    void OnCreate() override;

    // The manager of the scene, which must be there.
    static PallwickManager& Get();

    void PW_Login(const std::string& user_id, int serverVersion, const std::string& idfa,
                  const std::string& oaid);
    void PW_Device(const std::string& mac, const std::string& imei, const std::string& android_id,
                   const std::string& user_id, const std::string& udid, const std::string& oaid,
                   int version, const std::string& media_source, const std::string& device_info);
    void PW_ADWorth(const std::string& placementID, const std::string& ad_source, int type,
                    double revenue, const std::string& extra_id);
    void PW_ADClick(const std::string& placementID, const std::string& ad_source, int type,
                    double revenue);
    void PW_BindWechat(const std::string& open_id, const std::string& union_id,
                       const std::string& email, const std::string& picture,
                       const std::string& name);

private:
    template <class Record>
    void Send(Record& record, const std::string& path, const std::string& name);
};

}
