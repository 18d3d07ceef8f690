/*
 * Builds the reports to the publisher, signs them and posts them as JSON. Each PW_ method follows
 * the same path: AddBaseParam starts the parameter list, AddParam adds the report's own values,
 * and Send signs the record and posts it to its path below url. AddBaseParam has to come first,
 * because it clears the list. The answers end in the log and change nothing here.
 */
#include "net/pallwick_manager.h"

#include "net/pallwick_messages.h"
#include "net/service_accounts.h"
#include "net/service_request.h"
#include "platform/log.h"
#include "platform/text.h"

namespace Pallwick {

using Skelmir::Common::HeaderType;
using Skelmir::Common::Service;
using Skelmir::Common::ServiceRequest;

// Until this has run, url and both keys are empty, and a report would go to a bare path such as
// /api/login.
void PallwickManager::OnCreate() {
    SingletonMono::OnCreate();
    const ServiceAccounts accounts = ServiceAccounts::Load();
    url = accounts.pallwickUrl;
    app_key = accounts.pallwickAppKey;
    secret_key = accounts.pallwickSecretKey;
}

PallwickManager& PallwickManager::Get() {
    if (PallwickManager* manager = GetInstance()) return *manager;
    Fail("no scene object carries the PallwickManager");
}

template <class Record>
void PallwickManager::Send(Record& record, const std::string& path, const std::string& name) {
    // Signing writes app_key and signature into the record, so it must come before ToJson turns
    // the record into text. Parameters added after it would not be covered by the signature.
    record.Signature();
    Log::Info(Format("Send {0}, {1} fields", path, record.NumField()));
    // The answer is read as PW_Login_S2C whatever the report was. The handlers copy name, since
    // they may run after this method has returned.
    ServiceRequest::Send<PW_Login_S2C>(
        url + path, ToJson(record),
        [name](int, const PW_Login_S2C&) { Log::Info(Format("PW On_{0}_Success", name)); },
        [name](int, const Service::ServiceError& error) {
            Log::Error(Format("PW On_{0}_Failure {1}, {2} , {3}", name, error.message,
                              error.TypeName(), error.code));
        },
        HeaderType::Pallwick);
}

void PallwickManager::PW_Login(const std::string& user_id, int serverVersion,
                               const std::string& idfa, const std::string& oaid) {
    // The namespace is spelled out because inside the class PW_Login alone means this method.
    Pallwick::PW_Login record;
    record.AddBaseParam();
    // The assignment inside the call stores the value in the record and hands the same value to
    // the signature, so the JSON and the signed text cannot differ.
    record.AddParam("user_id", record.user_id = user_id);
    // Parameters are signed as text: a version of 12 stays a number in the record and is signed as
    // "12".
    record.AddParam("version", std::to_string(record.version = serverVersion));
    record.AddParam("idfa", record.idfa = idfa);
    record.AddParam("oaid", record.oaid = oaid);
    Send(record, "/api/login", "Login");
}

void PallwickManager::PW_Device(const std::string& mac, const std::string& imei,
                                const std::string& android_id, const std::string& user_id,
                                const std::string& udid, const std::string& oaid, int version,
                                const std::string& media_source, const std::string& device_info) {
    Pallwick::PW_Device record;
    // The order of these calls does not affect the signature, since paramDict sorts by name.
    record.AddBaseParam();
    record.AddParam("mac", record.mac = mac);
    record.AddParam("imei", record.imei = imei);
    record.AddParam("android_id", record.android_id = android_id);
    record.AddParam("user_id", record.user_id = user_id);
    record.AddParam("udid", record.udid = udid);
    record.AddParam("oaid", record.oaid = oaid);
    record.AddParam("version", std::to_string(record.version = version));
    record.AddParam("media_source", record.media_source = media_source);
    record.AddParam("device_info", record.device_info = device_info);
    Send(record, "/api/device", "Device");
}

void PallwickManager::PW_ADWorth(const std::string& placementID, const std::string& ad_source,
                                 int type, double revenue, const std::string& extra_id) {
    Pallwick::PW_ADWorth record;
    record.AddBaseParam();
    record.AddParam("network_id", record.network_id = placementID);
    record.AddParam("ad_source", record.ad_source = ad_source);
    record.AddParam("type", std::to_string(record.type = type));
    // Not std::to_string, which writes six decimals: a revenue of 0.0000001 would be signed as
    // 0.000000.
    record.AddParam("revenue", Format("{0}", record.revenue = revenue));
    record.AddParam("extra_id", record.extra_id = extra_id);
    Send(record, "/api/ad_worth", "AdWorth");
}

void PallwickManager::PW_ADClick(const std::string& placementID, const std::string& ad_source,
                                 int type, double revenue) {
    Pallwick::PW_ADClick record;
    record.AddBaseParam();
    record.AddParam("network_id", record.network_id = placementID);
    record.AddParam("ad_source", record.ad_source = ad_source);
    record.AddParam("type", std::to_string(record.type = type));
    record.AddParam("revenue", Format("{0}", record.revenue = revenue));
    Send(record, "/api/ad_click", "AdClicked");
}

void PallwickManager::PW_BindWechat(const std::string& open_id, const std::string& union_id,
                                    const std::string& email, const std::string& picture,
                                    const std::string& name) {
    Pallwick::PW_BindWechat record;
    record.AddBaseParam();
    record.AddParam("open_id", record.open_id = open_id);
    record.AddParam("union_id", record.union_id = union_id);
    record.AddParam("email", record.email = email);
    record.AddParam("picture", record.picture = picture);
    record.AddParam("name", record.name = name);
    // The last argument serves only the log, here as "PW On_WechatBind_Success".
    Send(record, "/api/bind_wechat", "WechatBind");
}

}
