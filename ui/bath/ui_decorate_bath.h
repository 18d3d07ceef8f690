#pragma once

#include "ui/bath/building_page.h"

namespace Config {
struct bath_decorateCell;
}

// The decorations of a service. A slot collects fragments; with enough of them the player makes its
// first or its next level, which raises the income.
class DecorationPage : public BuildingPage {
public:
    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
    void Hide() override;

protected:
    explicit DecorationPage(const char* path);

    struct Slot {
        const Config::bath_decorateCell* row;
        int lv;
        int fragment;
        int need;  // fragments for the next level

        bool IsMaxLv() const;
        bool CanCompose() const { return !IsMaxLv() && fragment >= need; }
        const std::string& Caption() const;  // of the button that does it
    };
    Slot GetSlot(int slot) const;
    static std::string CardPath(int slot, const char* part);
    void Compose(int slot);

private:
    void OnClickClose() override;
};

// Shows one slot at a time: the camera looks at it, and its objects shine in the scene.
class UIServiceDecorationNew_Bath : public DecorationPage {
public:
    UIServiceDecorationNew_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;
    void Hide() override;

private:
    void SwitchTo(int building) override;
    void OnClickDecoration(int slot);
    void OnUpgrade(Tessel::MessageCenter::Message& message);
    void LookAt(int slot);
    void ShowEff(int slot, bool isShowSelect) const;
    std::vector<SceneObject*> SceneObjects(int slot) const;

    int currDecoration = 0;
};

// An older form, where each slot has a button of its own. Nothing opens it.
class UIServiceDecoration_Bath : public DecorationPage {
public:
    UIServiceDecoration_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;
};
