#pragma once

#include "framework/simple_animation.h"
#include "ui/zoo/zoo_page.h"

// The task in hand: what to do, how far it is, and its reward.
class UIPenguinTask : public ZooPage {
public:
    UIPenguinTask();

    void Awake(Ref<SceneObject> view) override;
    void Refresh() override;

    std::string GetTaskInfo() const;
    static const std::string& GetLittleZooName(int littleZooID);

private:
    void OnClickedReward();

    Ref<Button> btn_Reward;
    Tessel::SimpleParticle shower;  // of the reward
};
