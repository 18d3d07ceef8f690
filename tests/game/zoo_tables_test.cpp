/*
 * Pins the design tables down by sample. Row<Table>(id) turns one row into compact JSON, which the
 * first test compares with text kept here, while the second test reads fields of globalConfig
 * directly. A changed, lost or renamed column therefore shows up as a difference in text, and so
 * does a changed number format. The rows come from low and high IDs of several tables, so that
 * both short and very long values are covered. When the design data changes on purpose, the
 * expected text has to change with it.
 */
#include "tables/crossroad/crossroadstage.h"
#include "tables/zoo/Bubble.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "tables/zoo/guide.h"
#include "tables/zoo/item.h"
#include "tables/zoo/mission.h"
#include "tables/zoo/parking.h"
#include "tables/zoo/scene.h"
#include "tables/zoo/stagecoefficient.h"
#include "tables/zoo/study.h"
#include "tables/zoo/task.h"
#include "tables/zoo/ticket.h"
#include "tests/tables/rows.h"

#include <gtest/gtest.h>

using namespace Config;

namespace {

// Money is text in quotes, since values such as the pricebase of ticket 159 are far larger than a
// 64-bit integer can hold. Other numbers show their kind by their form: in buildup 1004
// animalwanderradius is 10.0, a fraction, while maxanimal is 12, a whole number. A column read as
// the wrong kind fails here even if its value is right.
TEST(ZooTables, HoldTheRowsOfTheDesign) {
    // Some lists go in step: lvshage, lvrewardtype, lvreward and lvshagecoefficient have nine
    // entries each in ticket 0 and six each in buildup 1004. The star list need not follow them,
    // as it is longer in buildup 1004. Nor is starsum simply the sum of that list: it is 8 in
    // ticket 0, where the ones add up to 8, but 0 in buildup 1004, whose list holds ones too.
    struct {
        // Each Row call runs while the array is built, so all these rows are read before the first
        // comparison. An exception from one of them would end the test with no row compared.
        std::string row;
        // The pieces of raw string are joined with nothing between them, so a long row may be
        // broken anywhere, even inside a list as in the lvreward of ticket 159. A space or line
        // break within the brackets would become part of the text and fail. An ID without a row
        // gives "none", which the last two cases expect for buildup 1006 and guide 3.
        const char* expected;
    } cases[] = {
        {Row<sceneConfig>(12),
         R"({"scenename":"Ui_Text_105","tascenename":"沙漠3","scenetips":"Ui_Text_117",)"
         R"("sceneanimal":[130101,130201,130401,130601,131001],"scenetype":3,"sceneorder":3,)"
         R"("openstar":1076,"icon":"UIAtlas/UIIcon/Tiger","resourceid":"west_scene",)"
         R"("doublenum":50,"israwopen":1,"missionstart":0,"scenelv":0,"moneyid":0,)"
         R"("lvcoefficient":[228,12,380,15,10],"visitorpath":1,"adcoefficient":9,)"
         R"("scenelnitialgoldnum":"415573437500000000000000000",)"
         R"("scenelnitiallovenum":"415573437500000000000000000","expefficient":95})"},
        {Row<buildupConfig>(1004),
         R"({"buildname":"Build_6","buildtype":3,"scene":0,"ReserveAnimal":10404,)"
         R"("NormalAnimal":10401,"defaultnum":0,"pricebase":"17530000","lovebase":"10",)"
         R"("castbase":"8280000","lvmax":5000,"stagecastbase":"1000000","stagelvmax":30,)"
         R"("goldgettime":7,"lovegettime":25,"icon":"UIAtlas/UIIcon/Bear","open":0,)"
         R"("number":"6900000000","animalid":[10401,10402,10403,10404,10405],)"
         R"("lowresource":501,"lvmodel":[0,1,2,3,4],"loadresource":[502,503,504,505,506],)"
         R"("animalwanderradius":10.0,"animalwanderoffset":[0.0,0.0,4.0],)"
         R"("outpath":"path_1004_out","pathtype":1,"maxanimal":12,"affirmopen":1,)"
         R"("lvshagecoefficient":[1,2,3,3,3,30],"lvcoefficient1":1.113,)"
         R"("lvanimal":[0,25,50,75,100],"lvshage":[0,10,25,50,100,130],)"
         R"("lvrewardtype":[2,2,2,2,2,1],"lvreward":[10401,10402,10403,10404,10405,2001],)"
         R"("lvcoefficient":145,"star":[0,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1],"priceformula":6,)"
         R"("basenumber":1.0675,"castformula":5,"watchbase":10,"watchformula":7,)"
         R"("watchmaxlv":15,"watchupbase":"2","watchlvbase":225,"watchlvcoefficient":25,)"
         R"("watchupformula":24,"timebase":30.0,"timeformula":14,"itemmaxlv":100,)"
         R"("timeupbase":"100000","basenumber1":1.8,"timelvbase":176,"timelvcoefficient":10,)"
         R"("timeupformula":26,"starsum":0,"needstar":36,"path":["path_animal_10401",)"
         R"("path_animal_10402","path_animal_10403","path_animal_10404","path_animal_10405",)"
         R"("path_animal_10406","path_animal_10407","path_animal_10408","path_animal_10409",)"
         R"("path_animal_10410","path_animal_10411","path_animal_10412","path_animal_10413",)"
         R"("path_animal_10414","path_animal_10415"]})"},
        {Row<stagecoefficientConfig>(48),
         R"({"coefficient":5,"coefficientproduct":"4526227712631220000000000000000000"})"},
        {Row<animalupConfig>(60502),
         R"({"nametranslate":"Swan_2","nameremarks":"黑天鹅","bigtype":14,"smalltype":1,)"
         R"("desctranslate":"Swan_2_desc","lvmax":100,"open":"2","number":1,"sikllid":5,)"
         R"("outputbase":["1","1","1","1","1"],"upformula":[1,2,3,4,5],"movespeed":5.0,)"
         R"("moveradius":12.0,"icon":"UIAtlas/UIAnimalImage/animal_020b",)"
         R"("resourceload":4102,"animalwanderspeed":3.0,"carrybuff":-1,"levelupeffect":9201,)"
         R"("walkingpath":"path_animal_10502","animallvbase":2000,"Dvalue":10.0,"scene":5,)"
         R"("openscene":0,"animalbubblezoom":0.3,"animalprogresszoom":0.3,"animaluiy":0.3})"},
        {Row<ticketConfig>(0),
         R"({"name":"1号售票口","scene":0,"open":1,"number":"0","pricebase":"3",)"
         R"("priceupformula":"10","depbase":"2","depformula":13,"speedupformula":"8",)"
         R"("speedbase":5,"speedratio":0.1,"speedmaxlv":50,"lvupcastbase":"2",)"
         R"("lvupcastformula":9,"lvupcastratio":1.6,)"
         R"("touristwalkinto":"path_touristwalk_into1","maxnumofperqueue":8,"space":1,)"
         R"("spaceformula":9,"spacemaxlv":8,"lvmax":350,"gameobjectpath":"TestDaMen/1",)"
         R"("prohibitroute":"damen_02/1","prefabsname":"damen_02",)"
         R"("lvshage":[0,25,50,75,100,150,200,300,350],"lvrewardtype":[1,1,1,1,1,1,1,1,1],)"
         R"("lvreward":[3004,3004,3004,3004,3005,3006,3007,3010,3011],"lvratio":8.0,)"
         R"("lvratio1":8,"star":[0,1,1,1,1,1,1,1,1],"starsum":8,"basenumber":1.06,)"
         R"("lvshagecoefficient":[1,2,3,4,5,4,5,12,80]})"},
        {Row<ticketConfig>(159),
         R"({"name":"8号售票口","scene":19,"open":1,)"
         R"("number":"5882812500000000000000000000000000000000000000000",)"
         R"("pricebase":"5859375000000000000000000000","priceupformula":"10",)"
         R"("depbase":"3906250000000000000000000000","depformula":13,"speedupformula":"8",)"
         R"("speedbase":14,"speedratio":0.28,"speedmaxlv":50,)"
         R"("lvupcastbase":"3906250000000000000000000000","lvupcastformula":9,)"
         R"("lvupcastratio":2.2,"touristwalkinto":"path_touristwalk_into8",)"
         R"("maxnumofperqueue":8,"space":8,"spaceformula":9,"spacemaxlv":8,"lvmax":1550,)"
         R"("gameobjectpath":"TestDaMen/8","prohibitroute":"damen_02/8",)"
         R"("prefabsname":"damen_02",)"
         R"("lvshage":[0,25,50,75,100,150,200,300,400,500,600,700,800,900,1000,1250,1550],)"
         R"("lvrewardtype":[1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1],"lvreward":[2001,2001,2001,)"
         R"(2001,2001,2001,2001,2001,2001,2001,2001,2001,2001,2001,2001,2001,2001],)"
         R"("lvratio":13.5,"lvratio1":133,"star":[0,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1],)"
         R"("starsum":16,"basenumber":1.06,)"
         R"("lvshagecoefficient":[1,2,3,4,5,4,5,6,8,10,20,30,50,200,300,2500,76000]})"},
        {Row<parkingConfig>(20),
         R"({"buildname":"停车场","scene":19,"price":0,"priceformula":4,"touristbase":8,)"
         R"("touristformula":1,"touristmaxlv":100,)"
         R"("touristcastbase":"3906250000000000000000000000","touristcastformula":2,)"
         R"("spacebase":6,"spaceformula":2,"spacemaxlv":23,)"
         R"("spaceupcastbase":"3906250000000000000000000000","spaceupcastformula":4,)"
         R"("depletebase":"3906250000000000000000000000","depleteformula":3,"lvmax":1550,)"
         R"("openlv":[1,2,3,4,5,6,7,8],"prefabsname":"parking_01",)"
         R"("openggroup":["9001","9002","9003","9004","9005","9006","9007","9008"],)"
         R"("openseatdir":[-1,1,1,-1,1,-1,1,-1],)"
         R"("lvshage":[0,25,50,75,100,150,200,300,400,500,600,700,800,900,1000,1250,1550],)"
         R"("lvrewardtype":[1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1],"lvreward":[2001,2001,2001,)"
         R"(2001,2001,2001,2001,2001,2001,2001,2001,2001,2001,2001,2001,2001,2001],)"
         R"("star":[0,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1,1],"starsum":16,"basenumber":1.06})"},
        {Row<studyConfig>(15),
         R"({"studystage":3,"studytype":5,"lowerlimit":2,"upperlimit":4,"upgradelevel":2,)"
         R"("studycast":3,"advance":500.0,"value":"3500","previousvalue":"1250"})"},
        {Row<studyConfig>(31),
         R"({"studystage":7,"studytype":1,"lowerlimit":2,"upperlimit":3,"upgradelevel":1,)"
         R"("studycast":1,"advance":0.1,"value":"0.584","previousvalue":"0.44"})"},
        {Row<studyConfig>(105),
         R"({"studystage":21,"studytype":5,"lowerlimit":80,"upperlimit":85,"upgradelevel":5,)"
         R"("studycast":3,"advance":500.0,"value":"5987556337",)"
         R"("previousvalue":"1710730381000"})"},
        {Row<itemConfig>(4), R"({"itemtype":4,"nametranslate":"Star","nameremarks":"星星",)"
                             R"("icon":"UIAtlas/UIItemIcon/Star","model":"","quality":4,)"
                             R"("desctranslate":"Gold_desc","itemval":"1","use":1})"},
        {Row<taskConfig>(10),
         R"({"nextid":11,"description":"Ui_Text_178",)"
         R"("icon":"UIAtlas/NewIdleUIMain/PhysicalIcon","tasktype":1,"taskparam1":1001,)"
         R"("nameremarks":"钓台等级到达50级","need":50,"reward":6,"isrerecordtime":0,"skip":1,)"
         R"("scene":0,"taskparam2":2,"nametranslate":"Ui_Text_92"})"},
        {Row<taskConfig>(537),
         R"({"nextid":-1,"description":"Ui_Text_183",)"
         R"("icon":"UIAtlas/NewIdleUIMain/PhysicalIcon","tasktype":6,"taskparam1":-1,)"
         R"("nameremarks":"完成拍照任务90次","need":18,"reward":6,"isrerecordtime":1,"skip":-1,)"
         R"("scene":-1,"taskparam2":-1,"nametranslate":""})"},
        {Row<missionConfig>(9),
         R"({"nextid":10,"nametranslate":"Ui_Text_92","nameremarks":"9 开启某个动物栏（等级达到1级？）",)"
         R"("description":"Ui_Text_92","tasktype":9,"taskparam1":"1002","need":1,)"
         R"("reward":"3004","skip":1,"scene":0,"taskparam2":1,"isrerecordtime":0})"},
        {Row<BubbleConfig>(3),
         R"({"Text":"专属动物",)"
         R"("ResPath":"prefabs/SceneClickPrefabs/SceneUI_GiftBox_Coin_Slider",)"
         R"("ClickPath":"Fx_jinbi_Modle","UiPath":"SceneButton",)"
         R"("FlutterTxtPath":"SceneButton/FlutterText",)"
         R"("FlutterEffPath":"SceneButton/moneyeffect",)"
         R"("HandPath":"Fx_jinbi_Modle/effectNode","RelationPath":"","StartGameShowTime":-1,)"
         R"("CdTime":-1,"LoveAutDraw":-1,"ClickObjOffsetY":10,"SliderOffsetY":10})"},
        {Row<crossroadstageConfig>(51),
         R"({"level":51,"animalnum":15,"roadnum":6,"animalspeed":5.0,"roadweightmin":3,)"
         R"("roadweightmax":4,"speedmin":11.0,"speedmax":13.0,"Intervalmin":4.592,)"
         R"("Intervalmax":5.69,"rewardtype":2,"firstgoldreward":1,"warddouble":2})"},
        {Row<buildupConfig>(1006), "none"},
        {Row<guideConfig>(3), "none"},
    };
    // The row is a std::string, so this compares characters; two plain char pointers would be
    // compared by address. EXPECT_EQ goes on after a failure, so one run reports each row that
    // differs.
    for (const auto& c : cases) EXPECT_EQ(c.row, c.expected);
    // One scene has the entry price of the scenes before it.
    EXPECT_EQ(ticketConfig::getInstace().getCell(120)->pricebase, "4687500000000000000");
}

// These constants are fields of a single record and need no row ID. The literal on the right
// follows the kind of the field: a list of floats, text, a float or a whole number. Giving a field
// another kind can fail the comparison or keep it from compiling, for instance a number against
// text.
TEST(ZooTables, ConstantsKeepTheirKinds) {
    const globalConfig& global = globalConfig::getInstace();
    // Read as a list of three numbers. They are whole, so a float holds them exactly and no
    // tolerance is needed.
    EXPECT_EQ(global.SceneForward, (std::vector<float>{-1, 0, 0}));
    // Also three numbers with commas, but kept as one text, so whoever needs the numbers has to
    // split it.
    EXPECT_EQ(global.AdvertFreeItemPos, "16,4,4.4");
    // The f matters: 0.04 has no exact binary form, and a float widened to double would differ
    // from a plain 0.04 in the later digits.
    EXPECT_EQ(global.VisitSeatCDScale, 0.04f);
    EXPECT_EQ(global.InitialrmbNumber, 0);
    // Text for the same reason as the prices in the tables: this 1 with its zeros goes well beyond
    // 64 bits, while the 0 above fits a plain number.
    EXPECT_EQ(global.InitialGoldNumber, "10000000000000000000000000000");
    // Checks the length alone, which shows that the value was neither lost nor cut short. The u
    // keeps both sides of the comparison unsigned.
    EXPECT_EQ(global.AppsFlyerDevKey.size(), 22u);
    EXPECT_EQ(global.LoveBoxTime, 10);
}

}
