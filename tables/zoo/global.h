#pragma once

#include "tables/config_table.h"

namespace Config {

// The constants of the zoo mode and of the crossroad mini-game. Names that start with a folder are
// resource paths; lengths and heights are in scene units.
struct globalConfig {
    // Animations
    std::string AnimalIdle;
    std::string AnimalWalk;
    std::string AnimalPose;
    std::string VisitorIdle;
    std::string VisitorWalk;     // of bathers too
    std::string BuildClickAnim;  // of a little zoo that opens or gets a better fence

    // A new save
    int DefaultOpenGroup;      // it holds the little zoos of the first
    int ExtendLoadGroup;       // DefaultOpenGroup + ExtendLoadGroup groups
    int DefaultOpenLittleZoo;  // and this many of them are open
    int InitialStarNumber;
    int InitialrmbNumber;    // diamonds
    int InitialStudyNumber;  // study points

    // Paths of visitors on foot
    std::string EntryQueueObservePath;    // from the parking to the entry queue
    std::string AdvertVisitorInto_2;      // from the ship to the entry
    std::string FirstPathOfZoo;           // from the entry to the first little zoo
    std::string EntryGoBackPath;          // out of the entry building
    std::string NaturalVisitorOut_1;      // from the entry out of the zoo
    std::string AdvertVisitorOut;         // to the ship, when the entry queue is full
    std::string ShuttleVisitorLeavePath;  // from the shuttle to the car
    std::string AdvertVisitorLeavePath;   // home, for those who came without a car

    // Paths of cars and of the shuttle
    std::string NaturalVisitorInto;         // cars that arrive
    std::string NaturalVisitorOut_2;        // cars that leave
    std::string Path_ShuttleGotoDynamic;    // unused: first leg of a trip; moves with the exit gate
    std::string Path_ShuttleGobackStatic;   // unused: the leg that never changes
    std::string Path_ShuttleGobackDynamic;  // unused: last leg; moves with the exit gate

    // Ground parking. A "line" path has one reference point a group of spaces; space k of a group
    // lies GroundParkingFristSpaceOffset + k * GroundParkingSpace behind it.
    std::string GroundParkingBaseInPath;  // how every car's way in begins
    std::string GroundParkingBaseInLine;
    std::string GroundParkingVisitorObserveBaseLine;  // of the visitors on foot
    std::string GroundParkingBaseOutLine;
    std::string GroundParkingBaseOutPath;     // how every car's way out ends
    std::string GroundParkingVistorBasePath;  // on foot to the zoo; its end starts the way back
    float GroundParkingFristSpaceOffset;
    float GroundParkingSpace;
    float GroundParkingSpacePosOffset;  // how deep a car drives into its space
    float CarRightAnglesRadius;         // room to turn when leaving a space
    int NumGroundParkingGroupSpace;     // spaces a group
    int MaxNumGroundParkingGroup;       // groups

    // Parking sign and car traffic
    std::string ParkingNumber0;  // scene object of the sign's units digit
    std::string ParkingNumber1;  // of its tens digit
    int MaxParkingNumber;        // most free spaces that the sign shows
    int visitorcreate1;          // a car comes every (open little zoos + visitorcreate2) *
    int visitorcreate2;          // (6000 / visitorcreate1) milliseconds
    int maxvisitor1;             // the parking holds maxvisitor1 *
    int maxvisitor2;             // (open little zoos + maxvisitor2) visitors, at least 48

    // Speeds, in lengths a second
    float ZooVisitorSpeed;
    float ZooVisitorQueueSpeed;  // in the entry and exit queues
    float ZooVisitorBackSpeed;   // of visitors who give up and leave
    float ZooCarSpeed;
    float ShuttleBaseSpeed;       // unused
    float AnimalShowRotateSpeed;  // degrees a frame, of the animal on show in a page

    // Scene
    std::vector<float> SceneForward;  // x, y, z: the direction in which the zoo grows
    float BuildingViewRatioY;  // share of the screen's height at which a focused building stands
    float ZooPartResLen;       // length of one extension of the ground
    float EntryQueueFirstPosOffset;  // from a queue place to where its visitor lines up
    float ZooFirstPosOffset;         // steps of a visitor past the head of the entry queue
    std::string BuildVisitEffect;    // scene object that holds the widgets of visit seats
    std::string TicketsQueueEffect;  // unused: and those of entry gates

    // Countdowns and coin effects at visit seats and entry gates
    std::string VisitSeatCDGameObject;       // template of a countdown
    std::string SceneFlutterTextGameObject;  // template of the floating text beside it
    float VisitSeatCDScale;                  // unused: scale of its text
    float CdTimeZoom;                        // scale of the countdown
    float CdTimeOffset_x;                    // unused: from the seat to its countdown
    float CdTimeOffset_y;                    // unused
    float CdTimeOffset_z;                    // unused
    float LittleZooCoinEffectOffsetY;        // height of the coins over a seat
    float TicketEffectOffsetY;               // height of the coins over a gate

    // Little zoos
    int SightseeingSeat;      // visit seats, and as many waiting places
    int SightseeingTime;      // length of a visit, seconds
    float VisitorMinAnimLen;  // shortest visit in which a visitor does more than idle, seconds
    float TouristSpeed;       // check-in time of an entry gate at the start, seconds
    int lovecollectiontime;   // seconds from a collected heart to the animal's next bubble
    std::string ExclamatoryEffectRes;         // flag over the next little zoo to open
    float LittleZooExclamatoryEffectOffsetY;  // its height
    std::string BuildOpenMusic;
    std::string BuildUpEffect;            // fireworks of the page that shows a new little zoo
    std::string BuildUpEffect2;           // a little zoo opens
    std::string BuildGradeUpEffectWay_1;  // its fence gets better
    float BuildUpShowQQTime;              // seconds from that effect to BuildClickAnim
    float BuildUpTextTime;                // seconds from a new stage to its floating text
    std::string ParkingUpEffect;          // unused
    int AnimalPriceBase;                  // unused
    int AnimalupgradingNeed;              // reward that the animal tips show
    int taskupgradecast;                  // study points for the next study stage

    // Anger over the head of a visitor who finds the entry queue full
    float ExpressionScaleOrg;       // scale at the start
    float ExpressionScaleMax;       // and at its peak
    float ExpressionScaleDuration;  // seconds
    float ExpressionPosY;           // height
    float ExpressionDuration;       // seconds on show

    // Shuttle and ship
    int MaxShuttleVisitor;               // unused: visitors a trip
    float MaxShuttleInterval;            // unused: least seconds between two trips
    float ShuttleVisitorGetOffInterval;  // unused: seconds between two visitors who get off
    float ShipVisitorGetOffInterval;     // unused

    // Rewards. Those in coins are multiples of what the little zoos earn in a minute.
    int AdvertRewardNumber;  // watched adverts that bring one AdvertGoldReward
    int AdvertGoldReward;
    int goldboxcoefficient;         // gift box
    int MoneyAcceleratekReward;     // balloon
    int Retailstorecoefficient;     // shop
    int loveboxcoefficient;         // heart advert: multiple of the first little zoo's hearts
    int AdvertVisitorMin;           // unused: least visitors that an advert brings
    int AdvertVisitorMax;           // unused: and one more than most
    std::string AdvertAddFreeItem;  // pictures of the rewards
    std::string AdvertAddLoveItem;
    std::string ScreenGoldEffect;  // coins that land on their counter

    // Hot-air balloon
    int AdvertFreeItemTime;         // seconds of play until it first comes
    int AdvertFreeItemCD;           // seconds until it comes again
    std::string AdvertFreeItemPos;  // "x,y,z" where its flight ends

    // Time away
    int MinOfflineSecond;  // shorter absences bring nothing
    int WaitingADTimeMax;  // longest rewarded absence: this / 60, in minutes
    int WaitingADProfit;   // times the reward after an advert
    int LeaveSceneCoinCD;  // seconds between two incomes of the scenes left behind

    // Newbie guide
    std::string GuideUiClickEffect;  // hand that points at a button
    int GuideGoldClaimNumber;        // animals to tap in the third step
    float GuideBrightSpeed;          // seconds in which the light circle closes in
    float GuideBuildUpShowTime;      // seconds that the guide waits for a new little zoo

    // Crossroad mini-game
    int MaxStrength;            // most stamina
    float IncreaseOnePointSec;  // seconds until one point of it is back
    std::string CrossRoadScene;
    std::string CrossRoadSceneEnd;  // template of the finish

    // What the designers keep but nothing reads
    std::string AdvertVisitorInto_1, ZooSceneName, ParkingButton, StationButton, ElephantButton,
        ShuttleGotoPath, ShuttleGobackPath, Path_ShuttleGotoStatuc, UiButtonSoynd, ZooSceneBGM,
        AnimalOpenMusic, BuildUpButtonMusic, UIMoneyMusic, SceneMoneyMusic, CarWalk,
        ExitgateNumber0, ExitgateNumber1, ParkingNumberCoinEffectNode, CoinEffectRes,
        InitialGoldNumber, GuideParking, GuideBuild_1001, GuideBuild_1002, GuideExitgate, GuideHand,
        GuideSceneClickEffect, GuideTicket, AnimalLvUpBase, AddTicketIcon, LvUpTicketIcon,
        AdvertShipOut_1, CurrencyButtonGray, AdvertAddTourist, AdvertAddTicket, AdvertAddVisit,
        AdvertProfitDouble, AppsFlyerDevKey, AttributeUpEffect, TicketCdEffect, closeGameObjectPath,
        AnimalKindCellPath, SceneUI_AnimalLove, SceneUI_GoldGift, SceneUI_GoldShop, SceneUI_LoveAD,
        SceneUI_Slider;
    int EndPartResID, InitMaxGroupNum, AnimalLvUpLimit, IncreaseTouristRatio, IncreaseTouristTime,
        IncreaseTouristCD, VisitAccelerateRatio, VisitAccelerateTime, VisitAccelerateCD,
        TicketAccelerateRatio, TicketAccelerateTime, TicketAccelerateCD, GoldRewardMaxNumber,
        AdvertRewardRmbNumber, MoneyAcceleratekOutput, BuildUpShowTime, animalpricebase,
        RetailstoreCD, goldboxCD, loveboxCD;
    float LittleGameAnimalSpeed, ZooShipSpeed, WaitingADUITime, GuideZooVisitorSpeed,
        GuideZooCarSpeed, GuideTouristSpeed, GoldBoxTime, LoveBoxTime;

    FIELDS(AnimalIdle, AnimalWalk, AnimalPose, VisitorIdle, VisitorWalk, BuildClickAnim,
           DefaultOpenGroup, ExtendLoadGroup, DefaultOpenLittleZoo, InitialStarNumber,
           InitialrmbNumber, InitialStudyNumber, EntryQueueObservePath, AdvertVisitorInto_2,
           FirstPathOfZoo, EntryGoBackPath, NaturalVisitorOut_1, AdvertVisitorOut,
           ShuttleVisitorLeavePath, AdvertVisitorLeavePath, NaturalVisitorInto, NaturalVisitorOut_2,
           Path_ShuttleGotoDynamic, Path_ShuttleGobackStatic, Path_ShuttleGobackDynamic,
           GroundParkingBaseInPath, GroundParkingBaseInLine, GroundParkingVisitorObserveBaseLine,
           GroundParkingBaseOutLine, GroundParkingBaseOutPath, GroundParkingVistorBasePath,
           GroundParkingFristSpaceOffset, GroundParkingSpace, GroundParkingSpacePosOffset,
           CarRightAnglesRadius, NumGroundParkingGroupSpace, MaxNumGroundParkingGroup,
           ParkingNumber0, ParkingNumber1, MaxParkingNumber, visitorcreate1, visitorcreate2,
           maxvisitor1, maxvisitor2, ZooVisitorSpeed, ZooVisitorQueueSpeed, ZooVisitorBackSpeed,
           ZooCarSpeed, ShuttleBaseSpeed, AnimalShowRotateSpeed, SceneForward, BuildingViewRatioY,
           ZooPartResLen, EntryQueueFirstPosOffset, ZooFirstPosOffset, BuildVisitEffect,
           TicketsQueueEffect, VisitSeatCDGameObject, SceneFlutterTextGameObject, VisitSeatCDScale,
           CdTimeZoom, CdTimeOffset_x, CdTimeOffset_y, CdTimeOffset_z, LittleZooCoinEffectOffsetY,
           TicketEffectOffsetY, SightseeingSeat, SightseeingTime, VisitorMinAnimLen, TouristSpeed,
           lovecollectiontime, ExclamatoryEffectRes, LittleZooExclamatoryEffectOffsetY,
           BuildOpenMusic, BuildUpEffect, BuildUpEffect2, BuildGradeUpEffectWay_1,
           BuildUpShowQQTime, BuildUpTextTime, ParkingUpEffect, AnimalPriceBase,
           AnimalupgradingNeed, taskupgradecast, ExpressionScaleOrg, ExpressionScaleMax,
           ExpressionScaleDuration, ExpressionPosY, ExpressionDuration, MaxShuttleVisitor,
           MaxShuttleInterval, ShuttleVisitorGetOffInterval, ShipVisitorGetOffInterval,
           AdvertRewardNumber, AdvertGoldReward, goldboxcoefficient, MoneyAcceleratekReward,
           Retailstorecoefficient, loveboxcoefficient, AdvertVisitorMin, AdvertVisitorMax,
           AdvertAddFreeItem, AdvertAddLoveItem, ScreenGoldEffect, AdvertFreeItemTime,
           AdvertFreeItemCD, AdvertFreeItemPos, MinOfflineSecond, WaitingADTimeMax, WaitingADProfit,
           LeaveSceneCoinCD, GuideUiClickEffect, GuideGoldClaimNumber, GuideBrightSpeed,
           GuideBuildUpShowTime, MaxStrength, IncreaseOnePointSec, CrossRoadScene,
           CrossRoadSceneEnd, AdvertVisitorInto_1, ZooSceneName, ParkingButton, StationButton,
           ElephantButton, ShuttleGotoPath, ShuttleGobackPath, Path_ShuttleGotoStatuc,
           UiButtonSoynd, ZooSceneBGM, AnimalOpenMusic, BuildUpButtonMusic, UIMoneyMusic,
           SceneMoneyMusic, CarWalk, ExitgateNumber0, ExitgateNumber1, ParkingNumberCoinEffectNode,
           CoinEffectRes, InitialGoldNumber, GuideParking, GuideBuild_1001, GuideBuild_1002,
           GuideExitgate, GuideHand, GuideSceneClickEffect, GuideTicket, AnimalLvUpBase,
           AddTicketIcon, LvUpTicketIcon, AdvertShipOut_1, CurrencyButtonGray, AdvertAddTourist,
           AdvertAddTicket, AdvertAddVisit, AdvertProfitDouble, AppsFlyerDevKey, AttributeUpEffect,
           TicketCdEffect, closeGameObjectPath, AnimalKindCellPath, SceneUI_AnimalLove,
           SceneUI_GoldGift, SceneUI_GoldShop, SceneUI_LoveAD, SceneUI_Slider, EndPartResID,
           InitMaxGroupNum, AnimalLvUpLimit, IncreaseTouristRatio, IncreaseTouristTime,
           IncreaseTouristCD, VisitAccelerateRatio, VisitAccelerateTime, VisitAccelerateCD,
           TicketAccelerateRatio, TicketAccelerateTime, TicketAccelerateCD, GoldRewardMaxNumber,
           AdvertRewardRmbNumber, MoneyAcceleratekOutput, BuildUpShowTime, animalpricebase,
           RetailstoreCD, goldboxCD, loveboxCD, LittleGameAnimalSpeed, ZooShipSpeed,
           WaitingADUITime, GuideZooVisitorSpeed, GuideZooCarSpeed, GuideTouristSpeed, GoldBoxTime,
           LoveBoxTime)

    static const globalConfig& getInstace();
};
CONFIG_CONSTANTS(global, "zoo/global")

}

// The constants of the zoo, for everybody.
inline const Config::globalConfig& Constants() { return Config::globalConfig::getInstace(); }
