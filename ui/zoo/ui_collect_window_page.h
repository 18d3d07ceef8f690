#pragma once

#include "ui/zoo/animal_show.h"
#include "ui/zoo/zoo_page.h"

// An animal of the album, in the round, with its story. It is shown with the animal's ID.
class UICollectWindowPage : public ZooPage {
public:
    UICollectWindowPage() : ZooPage("uiprefab/UICollectWindow", UIType::PopUp) {}

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void OnClickClose() override;

private:
    Ref<AnimalShow> stage;
};
