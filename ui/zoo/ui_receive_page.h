#pragma once

#include "ui/zoo/animal_show.h"
#include "ui/zoo/zoo_page.h"

// Presents a new animal. It is shown with the ID of the animal's model.
class UIReceivePage : public ZooPage {
public:
    UIReceivePage();

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;
    void Hide() override;
    void OnClickClose() override;

private:
    Ref<AnimalShow> stage;
};
