#pragma once

#include "ui/zoo/animal_show.h"
#include "ui/zoo/zoo_page.h"

#include <vector>

// An animal of the album, in the round, with its story. It is shown with the animal's ID; arrows
// turn to the others that the player has.
class UICollectWindowPage : public ZooPage {
public:
    UICollectWindowPage() : ZooPage("uiprefab/UICollectWindow", UIType::PopUp) {}

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void Hide() override;
    void OnClickClose() override;

    // The animals that the player has, in the order in which they came to their little zoos.
    static std::vector<int> Animals();

private:
    void Turn(int step);

    Ref<AnimalShow> stage;
};
