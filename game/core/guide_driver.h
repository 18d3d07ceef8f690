#pragma once

namespace Config {
struct bath_guideCell;
}

// What the game asks of the tutorial. Its driver derives from it and makes itself known; until then
// no tutorial runs.
class GuideDriver {
public:
    virtual ~GuideDriver() = default;

    static GuideDriver& Get();
    static void Set(GuideDriver& driver);

    // The player has done the stages that nobody can skip.
    static bool ForceGuideFinished();

    virtual const Config::bath_guideCell* guideCell() const { return nullptr; }  // the running step
    virtual bool isGuiding() const { return false; }
    // The tutorial lets the player tap buildings now.
    virtual bool IsCanClickSceneArea() const { return true; }
    virtual void EnterNextGuideFromScene(int val) { (void)val; }
    virtual void EnterNextGuideFromSceneClick(int val) { (void)val; }
    virtual void BeginNewStageGuideFromScene(int stage) { (void)stage; }
};
