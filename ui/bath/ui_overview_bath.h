#pragma once

#include "platform/ordered_map.h"
#include "ui/framework/ordinary_page.h"

// The whole centre at a glance: what it earns, what each service earns, and what holds it back. A
// tap leads to the building and to its page.
class UIOverview_Bath : public OrdinaryPage {
public:
    UIOverview_Bath();

    void Awake(Ref<SceneObject> view) override;
    void Active() override;
    void Refresh() override;

private:
    struct Row {
        Ref<SceneObject> cell;
        Ref<Text> txt;
        Ref<SceneObject> bad;
        Ref<SceneObject> good;
    };
    Row BindRow(int building);
    void RefreshAreas();
    void RefreshServices();

    void OnClickService(int building);
    static void OpenPage(int building);
    void C2S_SpcecialOper();

    Ref<Text> TxtST;  // income of the centre
    Ref<Text> TxtBatherInCome;
    Ref<Text> TxtBatherNum;
    Ref<Text> TxtLockerRate;
    Ref<Text> TxtSumCashierEfficiency;
    OrderedMap<int, Row> rows;  // by service

    bool alreaySend = false;  // the server knows that the player has looked
};
