/*
 * Lists the little zoos in a grid and sells normal animals for coins. OnCellUpdate shows a cell as
 * open or locked from the player's data, and a change of coins or animals redraws them all. A
 * purchase is only asked for by message, after which the page closes; nothing here changes coins
 * or animals itself. Drawing an open cell can also lead the guide on, which redraws may repeat
 * because GamePoint_GuidaStep never goes back.
 */
#include "ui/zoo/ui_new_idle_animal_buy_page.h"

#include "framework/messages.h"
#include "framework/miner_big_int.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/player_data.h"
#include "game/zoo/player_data_module.h"
#include "tables/zoo/buildup.h"
#include "ui/framework/page_mgr.h"
#include "ui/zoo/ui_new_idie_guide_page.h"

using Game::NewBieGuide;
using Game::PlayerDataModule;
using Tessel::MinerBigInt;
using ID = Game::MessageCenter::GameMessageDefine;

UINewIdleAnimalBuyPage::UINewIdleAnimalBuyPage() : ZooPage("UIPrefab/NewIdleAnimalBuy") {
    RefreshOn({ID::BroadcastCoinOfPlayerDataMSSC, ID::BroadcastBuyPenguinNormalAnimal});
}

void UINewIdleAnimalBuyPage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    // Filled before the grid exists, because drawing a cell looks its ID up here by index.
    littleZooIDList = LittleZooIDs();
    Text_2 = RegistCompent<Text>("UIPage/NumberGroup/Text_2");
    scrollGridVertical = AddGrid("UIPage/AnimalBuygroup", "Cell",
                                 [this](ScrollGridCell& cell) { OnCellUpdate(cell); });
    scrollGridVertical->SetCellCount(int(littleZooIDList.size()));
}

void UINewIdleAnimalBuyPage::Refresh() {
    int animals = 0;
    for (const auto& littleZoo : Zoo().penguinLittleZooModuleDatas)
        animals += littleZoo.numNormalAnimal;
    Text_2->SetContent(std::to_string(animals));
    scrollGridVertical->RefreshAllCells();
}

void UINewIdleAnimalBuyPage::OnCellUpdate(ScrollGridCell& cell) {
    const auto& littleZoos = Zoo().penguinLittleZooModuleDatas;
    const auto place = std::size_t(cell.index);
    // The cell index counts in littleZooIDList and in the player's data alike, so both must keep
    // the same order. A little zoo with no entry yet, or at level 0, is locked.
    const bool isOpen = place < littleZoos.size() && littleZoos[place].level > 0;
    Ref<SceneObject> open = cell.Owner().Child("OpenGroup");
    Ref<SceneObject> locked = cell.Owner().Child("LockGroup");
    open->SetActive(isOpen);
    locked->SetActive(!isOpen);
    if (isOpen)
        InitOpenGroupCellUI(*open, cell.index);
    else
        InitLockGroupCellUI(*locked, cell.index);
}

void UINewIdleAnimalBuyPage::InitOpenGroupCellUI(const SceneObject& form, int place) {
    const int littleZooID = littleZooIDList[std::size_t(place)];
    const Config::buildupCell& row = Config::buildupConfig::getInstace().Row(littleZooID);
    const int animals = Zoo().GetNormalAnimalNum(littleZooID);
    const bool isFull = animals >= row.maxanimal;
    // The call takes no little zoo, so the cells share one price.
    const BigInt price = PlayerDataModule::GetBuyNormalAnimalCoin();
    Draw(form, "Parameter/AnimalIcon", AnimalIcon(row.NormalAnimal));
    Write(form, "Parameter/Text_1", AnimalName(row.NormalAnimal));
    Write(form, "Parameter/NumberText", Format("{0}/{1}", animals, row.maxanimal));
    Write(form, "BuyButton/Text", isFull ? "MAX" : MinerBigInt::ToDisplay(price));

    // The guide asks for a first animal of each of the first two little zoos.
    const bool isGuided =
        IsGuiding() && animals == 0 &&
        (place == 0 || (place == 1 && Hub().newBieGuide_step >= NewBieGuide::Step_16));
    Ref<Button> button = form.Child("BuyButton")->GetComponent<Button>();
    BindCellButton(button, [=, this] { SendUpgrade(littleZooID); });
    // During the guide only a cell it points at can sell, however many coins there are; at
    // maxanimal none can.
    SwitchButtonUnClickable(button, !isFull && Coins() > price && (isGuided || !IsGuiding()));
    button->Owner().Child("effectNode")->SetActive(isGuided);
    // For the first cell isGuided asks for no single step, so the effect stays on after Step_7 has
    // become Step_8, until the animal is there.
    if (isGuided && place == 0 && IsGuidingAt(NewBieGuide::Step_7))
        UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_8);
    if (isGuided && place == 1 && IsGuidingAt(NewBieGuide::Step_16))
        UINewIdieGuidePage::GamePoint_GuidaStep(NewBieGuide::Step_17);
}

// Names the cell's own building; the build page names the next one to open instead.
void UINewIdleAnimalBuyPage::InitLockGroupCellUI(const SceneObject& form, int place) {
    const Config::buildupCell& row =
        Config::buildupConfig::getInstace().Row(littleZooIDList[std::size_t(place)]);
    Draw(form, "Parameter/AnimalIcon", AnimalIcon(row.NormalAnimal));
    Write(form, "Parameter/Text_1", AnimalName(row.NormalAnimal));
    Write(form, "Parameter/Text_3", GetL10NString("Ui_Text_145", GetL10NString(row.buildname)));
}

// The page that shows the new animal brings the buttons of the main page back.
void UINewIdleAnimalBuyPage::SendUpgrade(int littleZooID) {
    Tessel::MessageInt::Send(ID::BuyPenguinNormalAnimal, littleZooID);
    PageMgr::ClosePage(this);
}
