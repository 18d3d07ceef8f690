/*
 * Shows one animal of the player's album with its name, story and a turning picture. The animal's
 * ID in m_data decides what is shown: Turn replaces it with a neighbour from Animals and calls
 * Refresh, which writes the texts and starts the AnimalShow anew.
 */
#include "ui/zoo/ui_collect_window_page.h"

#include "game/zoo/player_data.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buildup.h"
#include "ui/framework/page_mgr.h"

#include <algorithm>

void UICollectWindowPage::Awake(Ref<SceneObject> view) {
    ZooPage::Awake(view);
    stage = AddCompentInChildren<AnimalShow>("RawImage");
    RegistBtnAndClick("TurnGroup/PreviousButton", [this] { Turn(-1); });
    RegistBtnAndClick("TurnGroup/NextButton", [this] { Turn(1); });
}

std::vector<int> UICollectWindowPage::Animals() {
    std::vector<int> animals;
    for (const auto& littleZoo : Zoo().penguinLittleZooModuleDatas) {
        const Config::buildupCell& row =
            Config::buildupConfig::getInstace().Row(littleZoo.littleZooID);
        // A little zoo adds up to two animals: the reserve animal once it is open, and the normal
        // one once it has any.
        if (littleZoo.level > 0) animals.push_back(row.ReserveAnimal);
        if (littleZoo.numNormalAnimal > 0) animals.push_back(row.NormalAnimal);
    }
    return animals;
}

// After the last animal comes the first.
void UICollectWindowPage::Turn(int step) {
    const std::vector<int> animals = Animals();
    const int count = int(animals.size());
    const int place = int(std::ranges::find(animals, std::any_cast<int>(m_data)) - animals.begin());
    // Adding count keeps the place from going below 0: with 3 animals, back from place 0 gives (0
    // - 1 + 3) % 3 = 2. Refresh hides the arrows unless there are two animals or more, so a tap
    // does not meet a count of 0.
    m_data = animals[std::size_t((place + step + count) % count)];
    Refresh();
}

void UICollectWindowPage::Refresh() {
    const auto& animal = Config::animalupConfig::getInstace().Row(std::any_cast<int>(m_data));
    Write("TitleText", GetL10NString(animal.nametranslate));
    Write("WordText/WordBg/Scroll View/Viewport/Content", GetL10NString(animal.desctranslate));
    gameObject->Child("TurnGroup")->SetActive(Animals().size() > 1);
    stage->Begin(animal.resourceload);
}

void UICollectWindowPage::Hide() {
    ZooPage::Hide();
    // Switches off the show camera, which would otherwise stay on behind the closed page.
    stage->End();
}

void UICollectWindowPage::OnClickClose() {
    PageMgr::ClosePage(this);
    ShowMainButtons(true);
}
