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
    void RefreshAreas();
    void RefreshServices();

    void OnClickService(int building);
    static void OpenPage(int building);
    void C2S_SpcecialOper();

    OrderedMap<int, Ref<SceneObject>> rows;  // by service
    bool alreaySend = false;                 // the server knows that the player has looked
};
