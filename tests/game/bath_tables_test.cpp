/*
 * Compares chosen rows of the tables with the text they should give, so that a changed value, type
 * or field order shows up. Row turns the row with a given key into one line of JSON, or gives
 * "none" where the table has no such key; ToJson does the same for a table of constants. The
 * tables are reached through their types alone, and no centre is built. Whoever changes a table on
 * purpose has to change the text here with it, and bath_rates_test.cpp counts on some of the same
 * numbers, such as those of building 1003.
 */
#include "tables/bath/bath_ad_red_diamond_formula.h"
#include "tables/bath/bath_buff.h"
#include "tables/bath/bath_buildinfo.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_chest.h"
#include "tables/bath/bath_decorate.h"
#include "tables/bath/bath_global.h"
#include "tables/bath/bath_guide.h"
#include "tables/bath/bath_hongbao_cash_out.h"
#include "tables/bath/bath_house.h"
#include "tables/bath/bath_level.h"
#include "tables/bath/bath_notice.h"
#include "tables/bath/bath_passengers.h"
#include "tables/bath/bath_publish_global.h"
#include "tables/bath/bath_quickmoney.h"
#include "tables/bath/bath_recharge.h"
#include "tables/bath/bath_red_diamond.h"
#include "tables/bath/bath_scene.h"
#include "tables/bath/bath_scenebuild.h"
#include "tables/bath/bath_spin.h"
#include "tables/bath/bath_superupgrade.h"
#include "tables/bath/bath_task.h"
#include "tables/bath/bath_translate.h"
#include "tables/bath/changecloth.h"
#include "tables/common/TAEvent.h"
#include "tables/common/monitor.h"
#include "tables/common/path.h"
#include "tables/common/resource.h"
#include "tests/tables/rows.h"

#include <gtest/gtest.h>

using namespace Config;

namespace {

// Five keys have no row: building 1005, chest 0, the text ktvname_3, event 11 and path 63. They
// show that a missing key is told apart from a row with empty fields. Keys are passed as text even
// where they are numbers, and bath_translate is looked up by words such as sangnaname_25. The key
// is not repeated in the JSON; an ID in there is a field of its own, as in bath_buildinfo, where
// row 264 has ID 1014.
TEST(BathTables, HoldTheRowsOfTheDesign) {
    // Some rows hang together, so a change in one touches others. Decoration 100602 is made of its
    // BuildID and ID, 1006 x 100 + 2, and chest 1 has the same number in its dropgroup. Its
    // levelrange, icon and resources have six entries each; the last icon and resource repeat the
    // fifth, which keeps the lists equally long. Building 1014 is also the taskparam1 of task 65,
    // whose need of 5000 equals the pricelvmax of the building.
    struct {
        // Filled while the array is built, so all rows are read before the first comparison. The
        // values of a case go by position, and swapped they would not compile, because a
        // std::string does not turn into a const char*.
        std::string row;
        // Raw strings spare the backslashes before the quotes of the JSON. Neighbouring literals
        // are joined with nothing between them, so a line may be broken anywhere, but a comma lost
        // at the seam changes the text. A whole float ends in .0, as the 30.0 of efficiencybase,
        // while the 14 of casherefficiencybase is printed without. Amounts too large for 64 bits,
        // such as seat5 of building 1014, stand in quotes as text.
        const char* expected;
    } cases[] = {
        {Row<bath_buildupConfig>("1003"),
         R"({"buildname":"Build_1","buildtype":1,"scene":0,"opencost":"0","pricebase":"200",)"
         R"("pricen":0.1,"pricelvmax":5000,"costbase":"200","costn":1.06,"efficiencybase":30.0,)"
         R"("efficiencyn":0.05,"efficiencylvmax":100,"efficiencycostbase":"10000",)"
         R"("efficiencycostn":1.8,"seat0":1,"seatnumber":5,"seat1":0,"seat2":"100000",)"
         R"("seat3":"50000000","seat4":"25000000000","seat5":"12500000000000",)"
         R"("service_npc":"effect/water_","create_npc":"linyu_","create_zsw":"linyuzs_",)"
         R"("room":0})"},
        {Row<bath_buildupConfig>("1014"),
         R"({"buildname":"Build_11","buildtype":1,"scene":6,)"
         R"("opencost":"800000000000000000000000000000000000000000000000000000",)"
         R"("pricebase":"800000000000000000000000000000000","pricen":0.1,"pricelvmax":5000,)"
         R"("costbase":"5000000000000000000000000000000000000","costn":1.082,)"
         R"("efficiencybase":0.0020833334,"efficiencyn":0.05,"efficiencylvmax":100,)"
         R"("efficiencycostbase":"50000000000000000000000000000000000000000",)"
         R"("efficiencycostn":1.95,"seat0":1,"seatnumber":5,"seat1":0,)"
         R"("seat2":"200000000000000000000000000000000000000000000000000",)"
         R"("seat3":"1200000000000000000000000000000000000000000000000000000",)"
         R"("seat4":"7200000000000000000000000000000000000000000000000000000000",)"
         R"("seat5":"43200000000000000000000000000000000000000000000000000000000000",)"
         R"("service_npc":"effect/fx_ktv_","create_npc":"ktv_","create_zsw":"ktvzs_","room":1})"},
        {Row<bath_buildupConfig>("1005"), "none"},
        {Row<bath_casherConfig>("7"),
         R"({"name":"casher_8","open":1011,"opencost":"10000000000000000000",)"
         R"("casherefficiencybase":14,"casherefficiencyn":0.28,"cashercostbase":1000000,)"
         R"("cashercostn":2.2,"lvmax":50})"},
        {Row<bath_houseConfig>("13"),
         R"({"addnumber":8,"number":104,"cost":"2500000000000000000"})"},
        {Row<bath_passengersConfig>("0"), R"({"pnb":10,"pn":0.8,"costn":2,"lvmax":150})"},
        {Row<bath_levelConfig>("4"), R"({"accumulateCoin":"20000000000000","reward":5000})"},
        {Row<bath_sceneConfig>("1"),
         R"({"active":1,"scenename":"newcity_name2","sceneinfo":"newcity_tips2",)"
         R"("resname":"scenes02","openprice":"28000000000","profit":"50","freecash":20000,)"
         R"("coinres":""})"},
        {Row<bath_superupgradeConfig>("5"),
         R"({"name":"upgrade_6","tips":"upgradetips_6","icon":"UIAtlas/Bath_qh/qh_006",)"
         R"("buildtype":5,"buildid":-1,"active":1,"levelmax":5,"lv1effect":1440.0,"lv1cost":100,)"
         R"("lv2effect":2880.0,"lv2cost":200,"lv3effect":4320.0,"lv3cost":400,"lv4effect":5760.0,)"
         R"("lv4cost":800,"lv5effect":7200.0,"lv5cost":1600,"lv6effect":1.0,"lv6cost":1,)"
         R"("lv7effect":1.0,"lv7cost":1,"lv8effect":1.0,"lv8cost":1,"lv9effect":1.0,"lv9cost":1,)"
         R"("lv10effect":1.0,"lv10cost":1})"},
        {Row<bath_buffConfig>("2"),
         R"({"nametranslate":"Speed_1","nameremark":"2倍速度","icon":"",)"
         R"("desctranslate":"所有服务区域服务效率和收银员收银速度大幅提升","bufftype":2,)"
         R"("multiple":0.001,"time":180,"merge":1,"relation":"相乘"})"},
        {Row<changeclothConfig>("30002"), R"({"normal":30001,"swimsuit":30002,"naked":30003})"},
        {Row<bath_scenebuildConfig>("4"),
         R"({"scene":0,"build":1007,"show":["NULL"],)"
         R"("hide":["effect/fx_unlock3","scenes01_fz03_wall01"],"camExX":0.0,"camExZ":-12.0})"},
        {Row<resourceConfig>("30001"),
         R"({"remarks":"正常模型（bath）","restype":17,"loadtype":1,)"
         R"("prefabpath":"prefabs/bather_actor/role_man_01_1","texturepath":"","zoomratio":-1.0,)"
         R"("Xoffset":-1.0,"Yoffset":-1.0,"Zoffset":-1.0})"},
        {Row<bath_buildinfoConfig>("264"),
         R"({"ID":1014,"lvmax":5000,"name":"ktvname_24","info":"ktvinfo_24",)"
         R"("icon":"UIAtlas/Bath_icon_ktv/ktv_icon24",)"
         R"("profit":"23328000000000000000000000000000000000000000000000000000000000000",)"
         R"("profitnext":"1000000"})"},
        {Row<bath_decorateConfig>("100602"),
         R"({"BuildID":1006,"ID":2,"decoratename":"decorate_11","decorateinfo":"decorateinfo_11",)"
         R"("pricelvmax":99,"dn":1,"dpb":10.0,"dpn":0,"levelrange":[0,10,20,30,40,99],)"
         R"("icon":["UIAtlas/Bath_zs_Icon/zs011_lv01","UIAtlas/Bath_zs_Icon/zs011_lv02",)"
         R"("UIAtlas/Bath_zs_Icon/zs011_lv03","UIAtlas/Bath_zs_Icon/zs011_lv04",)"
         R"("UIAtlas/Bath_zs_Icon/zs011_lv05","UIAtlas/Bath_zs_Icon/zs011_lv05"],)"
         R"("resources":["prefabs/bath_decoration/zs011_lv01",)"
         R"("prefabs/bath_decoration/zs011_lv02","prefabs/bath_decoration/zs011_lv03",)"
         R"("prefabs/bath_decoration/zs011_lv04","prefabs/bath_decoration/zs011_lv05",)"
         R"("prefabs/bath_decoration/zs011_lv05"],"chance":10})"},
        {Row<bath_guideConfig>("18"),
         R"({"stage":3,"step":4,"uiName":"UIServiceUpgrade_Bath",)"
         R"("targetName":"upgrade_group/price_up/Button","clickNum":4,"createValue":-1,)"
         R"("arrowDir":1,"guideType":5,"eventType":8,"triggerEventType":0,"cameraPos":"",)"
         R"("guidetext":"","des":"点击升级按钮","time":8.0})"},
        {Row<bath_noticeConfig>("0"), R"({"tips":"notice_1","timer":21600})"},
        {Row<bath_chestConfig>("1"),
         R"({"sceneID":1,"chestname":"chest_1","pricelvmax":15,"cmn":"5000000000000","ccmb":2.0,)"
         R"("cdn":10,"ccdb":5.0,"dropgroup":[100300,100301,100302,100303,100400,100401,100402,)"
         R"(100403,100600,100601,100602,100603,100700,100701,100702,100703,100800,100801,100802,)"
         R"(100803,100900,100901,100902,100903]})"},
        {Row<bath_chestConfig>("0"), "none"},
        {Row<bath_spinConfig>("4"), R"({"id":1,"spin_probability":0.25,"spin_time":300})"},
        {Row<bath_quickmoneyConfig>("1"),
         R"({"quickmoney_cdtime":30,"chance":0.0,"quickmoney1_probability":0.6,)"
         R"("quickmoney1_time":5000,"quickmoney2_probability":0.3,"quickmoney2_time":8000,)"
         R"("quickmoney3_probability":0.1,"quickmoney3_time":10000,"quickmoney_cdLimit":10})"},
        {Row<bath_taskConfig>("10"),
         R"({"title":"task_title_10","tips":"task_tips_10","tasktype":5,"taskparam1":1004,)"
         R"("nameremarks":"修建1个搓澡区","need":1,"rewardtype":1,"skip":1,"scene":0,)"
         R"("taskparam2":2,"nametranslate":"Ui_Text_92","reward":500})"},
        {Row<bath_taskConfig>("65"),
         R"({"title":"task_title_65","tips":"task_tips_65","tasktype":2,"taskparam1":1014,)"
         R"("nameremarks":"将KTV区的价格等级升到5000级","need":5000,"rewardtype":1,"skip":-1,)"
         R"("scene":-1,"taskparam2":-1,"nametranslate":"","reward":10000})"},
        {Row<bath_hongbao_cash_outConfig>("1"),
         R"({"nameremarks":"提现0.3元","taskpre":-1,"tasktype":4,"need":3000,)"
         R"("tips":"kx_cash_out_task_tips_4","info":"kx_cash_out_task_info_1","reward":3000,)"
         R"("order":99,"times":1,"times_day":-1,"timestype":1})"},
        {Row<bath_rechargeConfig>("0"), R"({"val":"-1","itemType":0,"price":"9.9"})"},
        {Row<bath_red_diamondConfig>("1"),
         R"({"littleRedDiamondMin":5,"littleRedDiamondMax":10,"littleRedDiamondNum":3,)"
         R"("littleRedDiamondProbability":50,"bigRedDiamondMin":3000,"bigRedDiamondMax":6000,)"
         R"("bigRedDiamondNum":1,"bigRedDiamondAd":1,"bigRedDiamondProbability":100,)"
         R"("dayRedDiamondMax":30000})"},
        {Row<bath_ad_red_diamond_formulaConfig>("3"),
         R"({"nameremarks":"看视频41+次系数","times_min":41,"times_max":9999,)"
         R"("hongbao_cash_out_formul":1000,"kx_share_cash_out_times":300,)"
         R"("kx_bank_cash_out_times":300})"},
        {Row<bath_translateConfig>("sangnaname_25"),
         R"({"value":"info","zh_CN":"红外桑拿","zh_TW":"","en_US":"","de_DE":"","es_ES":"",)"
         R"("fr_FR":"","it_IT":"","pt_PT":"","ru_RU":"","th_TH":"","tr_TR":"","jpn_JPN":"",)"
         R"("kr_KR":""})"},
        {Row<bath_translateConfig>("ktvname_3"), "none"},
        {Row<TAEventConfig>("5"),
         R"({"isName":"动物栏升级","attribute1_key":"build_id","attribute1_value":"{0}",)"
         R"("attribute2_key":"build_stage_level","attribute2_value":"{0}",)"
         R"("attribute3_key":"build_level","attribute3_value":"{0}","attribute4_key":"",)"
         R"("attribute4_value":"","attribute5_key":"","attribute5_value":""})"},
        {Row<TAEventConfig>("11"), "none"},
        {Row<monitorConfig>("26"),
         R"({"keytype":"video_type_offlinereward_finish","valuetype":"离线翻倍广告"})"},
        {Row<pathConfig>("62"), R"({"startid":1015,"endid":1014,"path":"path_1015_1014"})"},
        {Row<pathConfig>("63"), "none"},
        {Row<resourceConfig>("2402"),
         R"({"remarks":"美洲狮","restype":4,"loadtype":1,"prefabpath":"prefabs/Animal/animal_003b",)"
         R"("texturepath":"textures/animal_003b","zoomratio":0.6,"Xoffset":0.0,"Yoffset":0.0,)"
         R"("Zoffset":0.0})"},
        {Row<resourceConfig>("9509"),
         R"({"remarks":"城市场景组1地块资源","restype":5,"loadtype":1,)"
         R"("prefabpath":"prefabs/Probe/city_scene/citykuozhan_08","texturepath":"",)"
         R"("zoomratio":-1.0,"Xoffset":-1.0,"Yoffset":-1.0,"Zoffset":-1.0})"},
    };
    // The left side is a std::string, so the characters are compared and not the addresses. The
    // match is exact: another order of fields, an extra space, or 1 instead of 1.0 fails.
    // EXPECT_EQ goes on after a failure, so one run shows all rows that differ. Its message has
    // both texts but not the key, so the row has to be found by its contents.
    for (const auto& c : cases) EXPECT_EQ(c.row, c.expected);
}

// A constant without a value still has its field, and reading it gives 0 and no error. From the
// field alone nobody can tell a missing value from a zero that was entered.
TEST(BathTables, ConstantsWithoutAValueAreZero) {
    const auto& global = bath_globalConfig::getInstace();
    // The f matters: the float nearest to 0.8 is not equal to the double 0.8, and EXPECT_EQ allows
    // no difference.
    EXPECT_EQ(global.offline_addpeople_number, 0.8f);
    // The outer parentheses keep the macro from taking the commas in the braces for separators of
    // its arguments. Length and order of the list count too.
    EXPECT_EQ(global.TaskTrigerRank, (std::vector<int>{5, 32, 43}));
    // Just the length is checked, not the entries.
    EXPECT_EQ(global.BathHouse_Digit.size(), 3u);
    EXPECT_EQ(global.daily_diamond_probability5, 0);
    EXPECT_EQ(global.hongbao_cash_out_rv_cd, 0);
    // This one has a value, so zero is not simply the answer for every field.
    EXPECT_EQ(global.kx_share_cash_out_everyone_max, 2000);
    // The whole table is printed, so names, order and number of the constants are checked too: a
    // sixth one would fail here even with these five unchanged.
    EXPECT_EQ(ToJson(bath_publish_globalConfig::getInstace()),
              R"({"REYUN_ON":0,"AD_CSC_ON":0,"AD_TDUNION_ON":1,"TestModel":0,"PublishChannel":1})");
}

}
