#pragma once

#include "platform/big_int.h"
#include "ui/zoo/zoo_page.h"

// Offers to open a little zoo, whose ID it is shown with.
class UIBuildOpenPage : public ZooPage {
public:
    UIBuildOpenPage();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

private:
    bool IsAffordable() const { return needCoin <= Coins(); }
    void OnClickAddLittleZoo();

    int littleZooID = -1;
    BigInt needCoin;
    Ref<Button> openButton;
};
