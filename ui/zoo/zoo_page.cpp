/*
 * Gives the zoo's pages their common opening and closing, and small lookups in the save and the
 * tables. Opening closes the other pages and hides the main buttons; closing brings them back, but
 * is refused while the guide leads. The static helpers read the current save on each call, so
 * their answers follow the current scene and balances.
 */
#include "ui/zoo/zoo_page.h"

#include "framework/messages.h"
#include "game/core/game_message_define.h"
#include "game/core/global_data_manager.h"
#include "game/core/row_id.h"
#include "game/zoo/player_data.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/money.h"
#include "tables/zoo/scene.h"
#include "ui/framework/page_mgr.h"

using Game::NewBieGuide;
using ID = Game::MessageCenter::GameMessageDefine;

bool ZooPage::IsGuiding() { return Zoo().isNewGuide; }

bool ZooPage::IsGuidingAt(NewBieGuide step) {
    // The step counts only while the guide is running, so a value left from earlier matches
    // nothing.
    return IsGuiding() && step == Hub().newBieGuide_step;
}

void ZooPage::ShowMainButtons(bool isShown) {
    // The message comes with the next frame, and until then there would be neither the page that
    // closed nor the buttons.
    const UIPage* main = PageMgr::GetPage("UINewIdleUIMainPage");
    // Only showing is done at once, and only if the main page already has its view. Hiding waits
    // for the message, which names the page it is meant for.
    if (isShown && main && main->gameObject)
        main->gameObject->Child("SetMainShow")->SetActive(true);
    Tessel::MessageString::Send(
        isShown ? ID::UIMessage_ActiveButShowPart : ID::UIMessage_ActiveButHidePart,
        "UINewIdleUIMainPage");
}

void ZooPage::Active() {
    UIPage::Active();
    PageMgr::CloseElsePage(name);
    ShowMainButtons(false);
    // Pages keep their close button in one of two places, and a page with neither is passed over.
    // The state is set on each opening, so buttons locked by the guide work again after it.
    for (const char* path : {"CloseButton", "UpButtonGroup/CloseButton"})
        if (Ref<SceneObject> button = gameObject->Child(path))
            button->GetComponent<Button>()->interactable = !IsGuiding();
    // Lists stand still, so that the guide's hand stays in sight.
    for (Ref<ScrollView> list : gameObject->GetComponentsInChildren<ScrollView>(true))
        list->vertical = !IsGuiding();
}

void ZooPage::OnClickClose() {
    // Asked here as well, because a locked button does not stop other callers of this method.
    if (IsGuiding()) return;
    PageMgr::ClosePage(this);
    ShowMainButtons(true);
}

static const Config::animalupCell& Animal(int animalID) {
    return Config::animalupConfig::getInstace().Row(animalID);
}

const std::string& ZooPage::AnimalName(int animalID) {
    return GetL10NString(Animal(animalID).nametranslate);
}

std::shared_ptr<const Sprite> ZooPage::AnimalIcon(int animalID) {
    return SpriteOf(Animal(animalID).icon);
}

std::shared_ptr<const Sprite> ZooPage::CoinIcon() {
    // The scene's row names its money, and the money's row names the icon.
    const int money = Config::sceneConfig::getInstace().Row(Zoo().currSceneID).moneyid;
    return SpriteOf(Config::moneyConfig::getInstace().Row(money).moneyicon);
}

const BigInt& ZooPage::Coins() { return Zoo().playerCoin.Balance().coinBigInt; }
const BigInt& ZooPage::Hearts() { return Zoo().playerHeart.Balance().coinBigInt; }

std::vector<int> ZooPage::LittleZooIDs() {
    std::vector<int> littleZooIDs;
    // The table covers other scenes and building types too, so both are checked. The result is
    // empty if no row fits.
    for (const auto& [key, row] : Config::buildupConfig::getInstace().AllData)
        if (row.scene == Zoo().currSceneID && row.buildtype == int(Game::BuildingType::LittleZoo))
            littleZooIDs.push_back(Game::RowID(key));
    return littleZooIDs;
}

Ref<ScrollGridVertical> ZooPage::AddGrid(const std::string& path, const std::string& cell,
                                         ScrollGridVertical::CellListener onUpdate) {
    Ref<ScrollGridVertical> grid = AddCompentInChildren<ScrollGridVertical>(path);
    // The cell is looked for below the list's own path, so it must be a child of that widget.
    grid->tempCell = RegistObject(path + "/" + cell);
    grid->AddCellListener(std::move(onUpdate));
    return grid;
}

void ZooPage::BindCellButton(Ref<Button> button, std::function<void()> onClick) {
    // A cell may be bound again for another row. Without this, handlers would pile up, and after
    // three bindings one click would do three things.
    button->onClick.RemoveAllListeners();
    // Captures copies, because the handler runs long after this call has returned and its
    // parameters are gone.
    button->onClick.AddListener([=] {
        BtnScaleAnim(&button->Owner());
        PageMgr::PlayButtonSound();
        onClick();
    });
}
