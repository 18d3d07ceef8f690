#pragma once

#include "game/bath/orders.h"
#include "ui/framework/ordinary_page.h"

namespace Game::GlobalData {
struct BathCoin;
}

// Lets the player press a button that orders something, or makes it wait for what is ordered.
void OfferOrder(Button& button, Game::Orders::Order order, bool canPress);

// What the pages of buildings share: upgrades with their prices, the bar of a level, and the way
// from one service to the next.
class BuildingPage : public OrdinaryPage {
protected:
    using OrdinaryPage::OrdinaryPage;
    void Hide() override;

    // The building that the page was opened with, or -1.
    int Building() const;

    // An upgrade on offer. At the last level a mark takes the place of its button.
    struct Upgrade {
        std::string path;
        int messageID;  // asks for it
        Ref<Button> button;
    };
    Upgrade BindUpgrade(const std::string& section, int messageID);
    void ShowUpgrade(const Upgrade& upgrade, bool isMaxLv, const Game::GlobalData::BathCoin& fee);
    // Asks for something that costs. Its button waits until the answer is there.
    void Order(Ref<Button> button, int messageID, int amount = 0);

    // The bar between two levels, and how many bathers a minute the building takes.
    void ShowLevel(int lv, int endLv, float share, float bathersPerMinute);
    // The level that the bar shows rose.
    void OnLevelRaised(Tessel::MessageCenter::Message& message);
    virtual void CelebrateLevel();  // sparks rise where the bar ends

    // The buttons to the services built before and after this one; and a dot for each service.
    void BindServices();
    void BindPagePoints();
    void ShowServices();
    virtual void SwitchTo(int building);

private:
    int Neighbour(int step) const;  // -1: there is none

    std::uint64_t lastRaised = 0;  // frame
    Ref<Button> btnNext;
    Ref<Button> btnPre;
    std::vector<Ref<SceneObject>> pagePoints;
};
