/*
 * Runs the bubbles over the shop, the gift boxes and the animals, which pay coins or hearts. Each
 * has a countdown in spawnCDs; when it ends a callback shows the bubble, and a tap hides it,
 * restarts the countdown and hands out the reward. Coins of little zoos above stage 0 come without
 * a tap, and a heart left alone is collected by a second countdown in existCDs. Rewards go out as
 * messages. While the guide runs, its step decides which taps count.
 */
#include "game/zoo/scene_click_module.h"

#include "framework/miner_big_int.h"
#include "framework/resource_manager.h"
#include "game/core/global_data_manager.h"
#include "game/core/i18n.h"
#include "game/zoo/entity_animal_wander.h"
#include "game/zoo/game_point_new.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "game/zoo/zoo_game_animal_data.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "game/zoo/zoo_income.h"
#include "game/zoo/zoo_pages.h"
#include "game/zoo/zoo_scene_click.h"
#include "tables/zoo/Bubble.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/global.h"
#include "ui/framework/page_mgr.h"
#include "ui/framework/prompt_text.h"

#include <map>

using Tessel::IntCD;
using Tessel::MessageManager;

namespace Game {

using namespace MessageCenter;

namespace {

using ID = GameMessageDefine;

const Config::BubbleCell& BubbleRow(ClickedType clickedType) {
    return Config::BubbleConfig::getInstace().Row(int(clickedType));
}

void Park(SceneClickObject& bubble) {
    bubble.clickGo->SetPosition(Tessel::Const::Invisible_Postion);
    bubble.isShown = false;
}

void Write(Text& text, const std::string& content) {
    if (text.Content() != content) text.SetContent(content);
}

// Counts a tap for the events that it is reported with.
void CountTap(PenguinTaskType type, int broadcast) {
    MessageManager::GetInstance()->Send(broadcast);
    // The count is raised before it is reported, so the fourth tap goes out as 4. A task of this
    // type has to exist, since the result is used without a test.
    const int taps = ++Zoo().penguinTaskModuleData.GetTaskByType(type)->taskProcess2;
    GamePoint_New::GetInstance()->GamePoint_gold_draw(int(type), taps);
}

// How long shop and gift boxes still take. The crossroad game takes the module down for a while,
// and that must not fill them.
std::map<ClickedType, IntCD>& FixedCDs() {
    // Kept for as long as the program runs and not in the save, so after a restart the boxes and
    // the shop begin with the table's times.
    static auto& left = *new std::map<ClickedType, IntCD>;
    return left;
}

const PerTimeOneLittleZooIncome& IncomeOf(int littleZooID) {
    const auto* income = Hub().zooIncomeData->perTimeLittleZooIncome.GetIncome(littleZooID);
    if (!income) Fail("little zoo {0} has no income", littleZooID);
    return *income;
}

}

std::shared_ptr<SceneClickObject> SceneClickObject::Create(ClickedType clickedType,
                                                           Ref<SceneObject> relationGo,
                                                           Ref<SceneObject> parent) {
    const Config::BubbleCell& row = BubbleRow(clickedType);
    auto bubble = std::make_shared<SceneClickObject>(row);
    bubble->relationGo = relationGo;
    bubble->root = Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(row.ResPath);
    bubble->root->SetParent(parent, false);
    // Parts start active but out of view, and later calls move them into place. A path that the
    // prefab lacks is reported with its name.
    auto part = [&](const std::string& path) {
        Ref<SceneObject> child = bubble->root->Child(path);
        if (!child) Fail("{0} has no {1}", row.ResPath, path);
        child->SetPosition(Tessel::Const::Invisible_Postion);
        return child;
    };
    bubble->clickGo = part(row.ClickPath);
    bubble->collider = bubble->clickGo->GetComponentInChildren<BoxCollider>();
    bubble->UIGo = part(row.UiPath);
    bubble->flutterTxtGo = part(row.FlutterTxtPath);
    bubble->flutterTxt = bubble->flutterTxtGo->GetComponent<Text>();
    bubble->flutterEffGo = part(row.FlutterEffPath);
    bubble->flutterEffSp.Init(bubble->flutterEffGo);
    bubble->handGo = bubble->root->Child(row.HandPath);
    bubble->handGo->SetActive(false);
    // A slider is optional at this point, but the callbacks for ReserveAnimal use it without a
    // test, so the prefab of that type must have one.
    bubble->sliderTrans = bubble->UIGo->Child("Slider");
    if (bubble->sliderTrans) {
        bubble->sliderUI = bubble->sliderTrans->GetComponent<Slider>();
        bubble->sliderTxt = bubble->sliderTrans->Child("Text")->GetComponent<Text>();
        // The slider follows the animal from the start, while the bubble itself is led only once
        // its countdown has ended.
        bubble->sliderPlace.Lead(bubble->sliderTrans);
    }
    return bubble;
}

SceneClickObject::SceneClickObject(const Config::BubbleCell& row)
    : clickPlace(*this, row.ClickObjOffsetY), sliderPlace(*this, row.SliderOffsetY) {}

SceneClickObject::~SceneClickObject() {
    // Lead handed these two parts pointers to clickPlace and sliderPlace, which are members and
    // end with this object.
    for (Ref<SceneObject> part : {clickGo, sliderTrans})
        if (part) part->SetPosition(Tessel::Const::Invisible_Postion);
}

// Reads relationGo anew on each call, so a bubble moves over to another animal as soon as
// CollectHeart changes it. An animal at (2, 0, 5) with a height of 3 gives (2, 3, 5), which is
// then turned into the parent's own coordinates.
Vector3 SceneClickObject::OverAnimal::Place() const {
    const Vector3 place = bubble.Above(height);
    return parent ? parent->InverseTransformPoint(place) : place;
}

void SceneClickObject::OverAnimal::Lead(Ref<SceneObject> part) {
    // The parent is taken once, here. A part that is moved under another parent later has to be
    // led again, or Place would convert for the old one.
    parent = part->Parent();
    part->SetMovingPlace(this);
}

Vector3 SceneClickObject::Above(int height) const {
    return relationGo->Position() + Vector3{0, float(height), 0};
}

void SceneClickModule::Init() {
    auto* bus = MessageManager::GetInstance();
    bus->Regist<&SceneClickModule::OnPenguinSceneClicked>(ID::PenguinSceneClicked, this);
    bus->Regist<&SceneClickModule::OnBroadcastOpenNewLittleZoo>(ID::BroadcastOpenNewLittleZoo,
                                                                this);
    bus->Regist<&SceneClickModule::OnBroadcastBuyPenguinNormalAnimal>(
        ID::BroadcastBuyPenguinNormalAnimal, this);
    bus->Regist<&SceneClickModule::OnBroadcastPenguinLittleZooStage>(
        ID::BroadcastPenguinLittleZooStage, this);
    bus->Regist<&SceneClickModule::OnGuidaPageEvent_Step>(ID::GuidePageEvent_Step, this);

    // Has to be found before the first bubble is created, because CreateClickObject hangs each one
    // under it.
    transSceneClickRoot = SceneObject::Find("SceneClick");
    // The shop waits its regular CdTime from the start. The gift boxes first wait
    // StartGameShowTime and change to CdTime when they are tapped.
    CreateStaticClickObject(ClickedType::ClickShop, BubbleRow(ClickedType::ClickShop).CdTime);
    for (ClickedType box : {ClickedType::GiftBoxCoin, ClickedType::GiftBoxHeart})
        CreateStaticClickObject(box, BubbleRow(box).StartGameShowTime);
    for (const PenguinLittleZooModuleData& data : Zoo().penguinLittleZooModuleDatas) {
        // Closed little zoos get their bubble later, from OnBroadcastOpenNewLittleZoo.
        if (data.sceneID != Zoo().currSceneID || data.level <= 0) continue;
        CreateReserveAnimalClickObject(data.littleZooID);
        if (data.numNormalAnimal > 0) CreateNoramlAnimalClickObject(data.littleZooID);
    }
    spawnCDs.Run();
    existCDs.Run();
}

void SceneClickModule::Release() {
    spawnCDs.Release();
    existCDs.Release();
    for (const Bubble& bubble : bubbles) {
        // The bubbles still hold their countdowns after spawnCDs has been released, so the time
        // left can be copied here. Only the fixed bubbles, which belong to no little zoo, are
        // kept; those over animals start afresh.
        if (bubble->littleZooID == Tessel::Const::Invalid_Int)
            FixedCDs().insert_or_assign(bubble->clickedType, *bubble->cd);
        bubble->cd = nullptr;  // which keeps its bubble
    }
    bubbles.clear();
    cdExistNormalAnimals.Clear();
    Stop();
}

void SceneClickModule::Tick(int deltaTimeMS) {
    if (!CouldRun()) return;
    spawnCDs.Tick(deltaTimeMS);
    existCDs.Tick(deltaTimeMS);
}

// Type and little zoo together identify a bubble, and the fixed ones carry Invalid_Int as their
// little zoo. Gives null when there is none, which callers have to expect.
SceneClickModule::Bubble SceneClickModule::Find(ClickedType clickedType, int littleZooID) const {
    for (const Bubble& bubble : bubbles)
        if (bubble->clickedType == clickedType && bubble->littleZooID == littleZooID) return bubble;
    return nullptr;
}

SceneClickModule::Bubble SceneClickModule::CreateClickObject(ClickedType clickedType,
                                                             Ref<SceneObject> relationGo,
                                                             int littleZooID, int seconds,
                                                             Callback callback,
                                                             Callback tickCallback) {
    auto bubble = std::make_shared<ClickCDParam>();
    bubble->clickObj = SceneClickObject::Create(clickedType, relationGo, transSceneClickRoot);
    bubble->clickedType = clickedType;
    bubble->littleZooID = littleZooID;
    // Turns a member function into the callback that the countdown wants. A missing one stays
    // null, so a bubble without a tick callback gets none. The cast holds because AddCD below is
    // given this very bubble as its parameter.
    auto bound = [this](Callback call) -> Tessel::VoidParamIntCD::Callback {
        if (!call) return nullptr;
        return [this, call](IntCD& cd, Tessel::IVoidParam* param) {
            (this->*call)(cd, *static_cast<ClickCDParam*>(param));
        };
    };
    // The tables count in seconds and the countdowns in milliseconds, so 8 becomes 8000. The
    // countdown now holds the bubble and the bubble the countdown, a ring that Release has to
    // break.
    bubble->cd = spawnCDs.AddCD(seconds * 1000, bubble, bound(callback), bound(tickCallback));
    // The tag carries the same two values that Find searches by. One that the prefab already has
    // is reused.
    Ref<ZooSceneClickTag> tag = bubble->clickObj->clickGo->GetComponent<ZooSceneClickTag>();
    if (!tag) tag = bubble->clickObj->clickGo->AddComponent<ZooSceneClickTag>();
    tag->clickedType = clickedType;
    tag->littleZooID = littleZooID;
    bubbles.push_back(bubble);
    return bubble;
}

void SceneClickModule::CreateStaticClickObject(ClickedType clickedType, int seconds) {
    const Bubble bubble =
        CreateClickObject(clickedType, SceneObject::Find(BubbleRow(clickedType).RelationPath),
                          Tessel::Const::Invalid_Int, seconds, &SceneClickModule::CD_Callback_Base);
    // Restores the full length along with the time left, since a gift box may have changed from
    // StartGameShowTime to CdTime before the module was taken down.
    if (auto left = FixedCDs().find(clickedType); left != FixedCDs().end())
        bubble->cd->ResetAll(left->second.org, left->second.cd);
}

void SceneClickModule::CreateReserveAnimalClickObject(int littleZooID) {
    // The reserve animal must already be there, as it is used without a test.
    EntityAnimalWander* animal = Hub().zooGameAnimalData->GetReserveAnimals(littleZooID);
    Bubble bubble = CreateClickObject(
        ClickedType::ReserveAnimal, animal->mainGameObject, littleZooID,
        Config::buildupConfig::getInstace().Row(littleZooID).goldgettime,
        &SceneClickModule::CDCallback_ReserveAnimal, &SceneClickModule::TickCallback_ReserveAnimal);
    Write(*bubble->clickObj->sliderTxt, IncomeOf(littleZooID).coin.coinShow);
}

void SceneClickModule::CreateNoramlAnimalClickObject(int littleZooID) {
    EntityAnimalWander* animal = Hub().zooGameAnimalData->GetOneNormalAnimal(littleZooID);
    // Without an animal there is nothing to float over. The next purchase in this little zoo tries
    // again, because Find still has no bubble for it.
    if (!animal) return;
    CreateClickObject(ClickedType::NormalAnimal, animal->mainGameObject, littleZooID,
                      Config::buildupConfig::getInstace().Row(littleZooID).lovegettime,
                      &SceneClickModule::CDCallback_NoramlAnimal);
}

// The guide wants the first little zoo tapped; what floats over it must let fingers through.
static bool IsInGuidesWay(const ClickCDParam& bubble) {
    const NewBieGuide step = Hub().newBieGuide_step;
    return Zoo().isNewGuide && bubble.littleZooID == GameConst::First_LittleZooID &&
           (step == NewBieGuide::Step_22 || step == NewBieGuide::Step_23);
}

// It shows.
void SceneClickModule::CD_Callback_Base(IntCD&, ClickCDParam& bubble) {
    SceneClickObject& object = *bubble.clickObj;
    // A tap switches the collider off, so it has to come back on here each time the bubble shows,
    // unless the guide needs the place below it.
    object.collider->SetEnabled(!IsInGuidesWay(bubble));
    object.clickGo->SetPosition(object.Above(BubbleRow(bubble.clickedType).ClickObjOffsetY));
    // Ends the flutter of the last payment, which would otherwise still be active when the bubble
    // returns.
    object.flutterTxtGo->GetComponent<Animator>()->SetEnabled(false);
    object.flutterTxtGo->SetActive(false);
    object.isShown = true;
}

void SceneClickModule::CDCallback_ReserveAnimal(IntCD& cd, ClickCDParam& bubble) {
    SceneClickObject& object = *bubble.clickObj;
    CD_Callback_Base(cd, bubble);
    object.clickPlace.Lead(object.clickGo);
    // At stage 0 the bubble stays up and its countdown stands still until a tap restarts it in
    // OnClickDetail_Base.
    if (Zoo().GetPenguinLittleZooModuleData(bubble.littleZooID).stage <= 0) {
        object.sliderTrans->SetActive(false);
        return;
    }
    // Above stage 0 the countdown restarts itself and the coins are paid at once. The bubble is
    // hidden again within the same call, so there is nothing to tap.
    cd.Reset();
    cd.Run();
    Park(object);
    IncomeAnimalCoin(bubble);
}

void SceneClickModule::TickCallback_ReserveAnimal(IntCD& cd, ClickCDParam& bubble) {
    // Fills up as the time runs out: with 2000 of 8000 ms left the slider stands at 0.75.
    bubble.clickObj->sliderUI->SetValue(1 - float(cd.cd) / float(cd.org));
}

void SceneClickModule::CDCallback_NoramlAnimal(IntCD& cd, ClickCDParam& bubble) {
    CD_Callback_Base(cd, bubble);
    bubble.clickObj->clickPlace.Lead(bubble.clickObj->clickGo);
    // Each little zoo has one such countdown, made when its first heart shows and started over at
    // full length for later ones.
    if (auto* known = cdExistNormalAnimals.Find(bubble.littleZooID)) {
        (*known)->ResetOrg((*known)->org);
        (*known)->Run();
        return;
    }
    // The countdown wants the shared pointer, and this callback has only a reference, so the
    // bubble is looked up again.
    auto exist = existCDs.AddCD(
        Config::globalConfig::getInstace().lovecollectiontime * 1000,
        Find(bubble.clickedType, bubble.littleZooID), [this](IntCD&, Tessel::IVoidParam* param) {
            CDCallback_NoramlAnimal_Exist(*static_cast<ClickCDParam*>(param));
        });
    cdExistNormalAnimals.Add(bubble.littleZooID, exist);
    // The heart that the guide is about waits for the player.
    if (Zoo().isNewGuide && Hub().newBieGuide_step <= NewBieGuide::Step_20) exist->Stop();
}

void SceneClickModule::CDCallback_NoramlAnimal_Exist(ClickCDParam& bubble) {
    if (!bubble.cd) Fail("spawn cd 异常");
    // The spawn countdown is restarted here, so OnClickDetail_Base gets null instead of a
    // countdown. From there on a heart left alone goes the same way as a tapped one.
    bubble.cd->Reset();
    bubble.cd->Run();
    OnClickDetail_Base(nullptr, bubble);
    CollectHeart(bubble);
}

// Outside the guide every tap counts. Within it, a kind of tap counts only at the steps that ask
// for it, and the shop, the heart box and the balloon not at all. Which little zoo it was matters
// only for LittleZoo itself, so at step 3 the coins of any open one will do.
bool SceneClickModule::IsGuideSceneClick(ClickedType clickedType, int littleZooID) {
    if (!Zoo().isNewGuide) return true;
    const NewBieGuide step = Hub().newBieGuide_step;
    switch (clickedType) {
        case ClickedType::ClickShop:
        case ClickedType::GiftBoxHeart:
        case ClickedType::Balloon: return false;
        case ClickedType::GiftBoxCoin: return step == NewBieGuide::Step_11;
        case ClickedType::ReserveAnimal: return step == NewBieGuide::Step_3;
        case ClickedType::NormalAnimal: return step == NewBieGuide::Step_20;
        case ClickedType::LittleZoo:
            return (step == NewBieGuide::Step_14 && littleZooID == GameConst::Second_LittleZooID) ||
                   (step == NewBieGuide::Step_23 && littleZooID == GameConst::First_LittleZooID);
    }
    return true;
}

void SceneClickModule::OnPenguinSceneClicked(PenguinSceneClicked& message) {
    const int littleZooID = message.littleZooID;
    if (message.clickedType == ClickedType::Balloon) return;  // MiscModule answers
    if (!IsGuideSceneClick(message.clickedType, littleZooID)) return;
    // A little zoo has no bubble of its own, so this has to leave before the search below, which
    // fails when it finds none.
    if (message.clickedType == ClickedType::LittleZoo) return OnClickLittleZoo(littleZooID);

    const Bubble bubble = Find(message.clickedType, littleZooID);
    if (!bubble) Fail("there is no bubble {0} over {1}", int(message.clickedType), littleZooID);
    // Hides the bubble and restarts its countdown before the reward, because the steps that follow
    // place the number and may change the countdown's length.
    OnClickDetail_Base(bubble->cd.get(), *bubble);
    if (littleZooID == Tessel::Const::Invalid_Int)
        OnClickDetail_Static(*bubble);
    else
        OnClickDetail_Animal(*bubble);
}

void SceneClickModule::OnClickDetail_Base(IntCD* cd, ClickCDParam& bubble) {
    // Null means that the caller has already restarted the countdown, as
    // CDCallback_NoramlAnimal_Exist does.
    if (cd) {
        cd->Reset();
        cd->Run();
    }
    SceneClickObject& object = *bubble.clickObj;
    // Takes no further taps until CD_Callback_Base shows the bubble again, so one bubble isn't
    // paid twice.
    object.collider->SetEnabled(false);
    Park(object);
    object.flutterTxtGo->SetActive(true);
    object.flutterTxtGo->GetComponent<Animator>()->SetEnabled(true);
    object.UIGo->SetPosition(object.Above(BubbleRow(bubble.clickedType).ClickObjOffsetY));
}

void SceneClickModule::OnClickDetail_Static(ClickCDParam& bubble) {
    const int period = BubbleRow(bubble.clickedType).CdTime * 1000;
    switch (bubble.clickedType) {
        case ClickedType::GiftBoxHeart:
            // The restart in OnClickDetail_Base still used the old length, which on the first tap
            // is StartGameShowTime. This sets the regular one. The heart box opens a page and pays
            // nothing here.
            bubble.cd->ResetOrg(period);
            PageMgr::ShowPage("UINewIdleAdvertPage", AdTagFM::Add_Heart_Advert);
            break;
        case ClickedType::GiftBoxCoin:
            bubble.cd->ResetOrg(period);
            PayCoins(bubble, Hub().zooIncomeData->perMinsGiftBoxReward.GetRefreshData());
            CountTap(PenguinTaskType::GiftBoxTimes, ID::BroadcastCompleteOneGiftBox);
            GetGuideStageEventHandling(bubble);
            break;
        // The shop was created with CdTime, so its length needs no change.
        default:
            PayCoins(bubble, Hub().zooIncomeData->perMinsClickShop.GetRefreshData());
            CountTap(PenguinTaskType::ClickShopTimes, ID::BroadcastCompleteOneClickShop);
    }
}

void SceneClickModule::OnClickDetail_Animal(ClickCDParam& bubble) {
    if (bubble.clickedType == ClickedType::NormalAnimal) {
        CollectHeart(bubble);
        // The heart is already collected. Left running, this countdown would collect it a second
        // time.
        if (auto* exist = cdExistNormalAnimals.Find(bubble.littleZooID)) (*exist)->Stop();
    } else {
        // From the first stage on they come by themselves.
        if (Zoo().GetPenguinLittleZooModuleData(bubble.littleZooID).stage > 0) return;
        IncomeAnimalCoin(bubble);
    }
    GetGuideStageEventHandling(bubble);
}

static void TellWhatOpensFirst() {
    const int next = Hub().FirstUnOpenPenguinLittleZooID;
    const std::string& name = Config::buildupConfig::getInstace().Row(next).buildname;
    PromptText::CreatePromptTextPure(
        Format(Hub().i18n->GetL10N("Ui_Text_145"), Hub().i18n->GetL10N(name)));
}

void SceneClickModule::OnClickLittleZoo(int littleZooID) {
    // The guide's hand goes on pointing on the page.
    Ref<SceneObject> littleZoo = Hub().zooGameSceneData->GetLittleZooTransform(littleZooID);
    if (Ref<SceneObject> hand = littleZoo->Child("effect_node/Fx_Ui_Hand")) hand->SetActive(false);
    // An open little zoo shows its own page and the next one in line the page for opening it. Any
    // other only gets a text naming the one that comes first, and during the guide not even that.
    if (Zoo().GetPenguinLittleZooModuleData(littleZooID).level > 0)
        PageMgr::ShowPage("UINewIdleBuildPage", littleZooID);
    else if (littleZooID == Hub().FirstUnOpenPenguinLittleZooID)
        PageMgr::ShowPage("UIBuildOpenPage", littleZooID);
    else if (!Zoo().isNewGuide)
        TellWhatOpensFirst();
}

// The guide's hand points at a bubble of the first little zoo, whichever was tapped.
void SceneClickModule::GetGuideStageEventHandling(const ClickCDParam& bubble) const {
    if (!Zoo().isNewGuide) return;
    auto* guide = PageMgr::GetPage<ZooGuidePage>();
    if (!guide) return;
    const bool isFixed = bubble.littleZooID == Tessel::Const::Invalid_Int;
    // The guide accepts the coins or the heart of any little zoo, but the hand was switched on
    // over the first one, so that is the one to hand over. A fixed bubble is looked up as itself.
    const Bubble pointed =
        Find(bubble.clickedType, isFixed ? bubble.littleZooID : GameConst::First_LittleZooID);
    guide->GetGuideStageEventHandling(bubble.clickedType,
                                      pointed ? pointed->clickObj->handGo : nullptr);
}

void SceneClickModule::ShowIncome(const ClickCDParam& bubble, const std::string& amount) {
    SceneClickObject& object = *bubble.clickObj;
    // The number and the effect are placed once and not led, so they stay where the payment
    // happened while the animal walks on.
    const Vector3 place = object.Above(BubbleRow(bubble.clickedType).ClickObjOffsetY);
    Write(*object.flutterTxt, amount);
    object.UIGo->SetPosition(place);
    object.flutterTxtGo->SetActive(true);
    Ref<Animator> animator = object.flutterTxtGo->GetComponent<Animator>();
    animator->SetEnabled(true);
    animator->Play("UINumber");
    object.flutterEffGo->SetPosition(place);
    object.flutterEffSp.Play();
}

void SceneClickModule::PayCoins(const ClickCDParam& bubble, const MultiCoin& coins) {
    ShowIncome(bubble, coins.coinShow);
    SetValueOfPlayerData::Send(ID::AddCoinOfPlayerDataMSSC, 0, coins.coinBigInt, 0);
}

void SceneClickModule::IncomeAnimalCoin(const ClickCDParam& bubble) {
    const MultiCoin& coins = IncomeOf(bubble.littleZooID).coin;
    Write(*bubble.clickObj->sliderTxt, coins.coinShow);
    PayCoins(bubble, coins);
    // CDCallback_ReserveAnimal hides the slider while a bubble waits for its tap. With the payment
    // the next round begins, so it shows again from 0.
    bubble.clickObj->sliderTrans->SetActive(true);
    bubble.clickObj->sliderUI->SetValue(0);
}

// The next heart is over another animal.
void SceneClickModule::CollectHeart(ClickCDParam& bubble) {
    const MultiCoin& hearts = IncomeOf(bubble.littleZooID).heart;
    // Drawn once and used for both the text and the amount, so what is shown is what is paid.
    const bool isDouble = PlayerDataModule::IsGetAnimalHeartDouble();
    const BigInt amount = hearts.coinBigInt * (isDouble ? 2 : 1);
    // The ready text fits only the plain amount; a doubled one, say 10 instead of 5, has to be
    // written out anew.
    ShowIncome(bubble, isDouble ? Tessel::MinerBigInt::ToDisplay(amount) : hearts.coinShow);
    SetValueOfPlayerData::Send(ID::AddHeartOfPlayerData, 0, amount, 0);
    MessageManager::GetInstance()->Send(ID::BroadcastCompleteOneHeart);
    // Comes after ShowIncome, so the number still rises over the animal that gave this heart.
    // Without another animal the bubble stays with the old one.
    if (auto* animal = Hub().zooGameAnimalData->GetOneNormalAnimal(bubble.littleZooID))
        bubble.clickObj->relationGo = animal->mainGameObject;
}

void SceneClickModule::OnBroadcastOpenNewLittleZoo(
    MessageCenter::BroadcastOpenNewLittleZoo& message) {
    CreateReserveAnimalClickObject(message.littleZooID);
}

void SceneClickModule::OnBroadcastBuyPenguinNormalAnimal(Tessel::MessageInt& message) {
    // One heart bubble serves a little zoo however many animals it has, so only a purchase that
    // finds none creates it.
    if (!Find(ClickedType::NormalAnimal, message.val)) CreateNoramlAnimalClickObject(message.val);
}

// At the first stage a bubble that waits for a tap goes on by itself.
void SceneClickModule::OnBroadcastPenguinLittleZooStage(BroadcastDetailValueOfPlayerData& message) {
    // The new stage equals the change only when it rose from 0: 1 after a step of 1 passes, 2
    // after a step of 1 doesn't.
    if (message.currVal != message.deltaVal) return;
    const Bubble bubble = Find(ClickedType::ReserveAnimal, message.detailVal);
    // A countdown that still runs needs no help, since CDCallback_ReserveAnimal reads the new
    // stage when it ends. Only one that stopped to wait for a tap has to be started again.
    if (!bubble || bubble->cd->IsRunning()) return;
    bubble->cd->Reset();
    bubble->cd->Run();
}

void SceneClickModule::OnGuidaPageEvent_Step(Tessel::MessageInt& message) {
    const Bubble coin = Find(ClickedType::ReserveAnimal, GameConst::First_LittleZooID);
    const Bubble heart = Find(ClickedType::NormalAnimal, GameConst::First_LittleZooID);
    auto pointAt = [](const Bubble& bubble) {
        // Either bubble may be missing, for instance the heart when the little zoo has no normal
        // animal yet.
        if (bubble) bubble->clickObj->handGo->SetActive(true);
    };
    const auto step = NewBieGuide(message.val);
    if (step == NewBieGuide::Step_3) pointAt(coin);
    if (step == NewBieGuide::Step_11) pointAt(Find(ClickedType::GiftBoxCoin));
    if (step == NewBieGuide::Step_20) pointAt(heart);
    // CD_Callback_Base sets the collider only when a bubble comes up, so one that is already up
    // has to be switched here: off at step 22, on at later steps.
    if (step >= NewBieGuide::Step_22)
        for (const Bubble& bubble : {coin, heart})
            if (bubble) bubble->clickObj->collider->SetEnabled(step > NewBieGuide::Step_22);
}

// Dormant: not used by the zoo as it is.

std::shared_ptr<GlobalData::PlayerData> SceneClickModule::playerData() const {
    return Hub().playerData;
}

}
