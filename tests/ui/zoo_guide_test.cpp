#include "platform/assets.h"
#include "platform/settings.h"
#include "platform/ui/controls.h"
#include "tests/game/own_process.h"
#include "tests/test_folder.h"
#include "tests/ui/zoo_fixture.h"

#include <iostream>

namespace {

constexpr char guide[] = "UINewIdieGuidePage";

// A new player who cannot read yet: he taps what somebody says to get on, and otherwise where a
// hand points.
class NewPlayer {
public:
    explicit NewPlayer(const std::string& folder, std::int64_t start = RunningZoo::Morning) {
        Screen::SetSize(720, 1280);
        Settings::Open(folder);
        Log::SetHook([this](const std::string& text, const std::string&, Log::Kind kind) {
            if (kind != Log::Kind::Info) errors += text + "\n";
        });
        RegisterPages();
        RegisterZooPages();
        zoo = std::make_unique<RunningZoo>(true, start);
        zoo->Play(0.5);
    }

    // Goes on until a step, or to the end; answers what went wrong.
    std::string PlayTo(int step) {
        double idle = 0;
        while (zoo->Save().isNewGuide && int(Hub().newBieGuide_step) < step) {
            if (TapSomewhere()) {
                idle = 0;
                zoo->Play(0.7);
            } else {
                idle += 0.5;
                zoo->Play(0.5);
            }
            if (idle > 30 || ++taps > 600)
                return Format("stuck at step {0} with {1} coins, {2} hearts\n{3}",
                              int(Hub().newBieGuide_step), zoo->Coins().get_str(),
                              zoo->Hearts().get_str(), errors);
        }
        return errors;
    }

    std::unique_ptr<RunningZoo> zoo;

private:
    bool TapSomewhere() {
        Shot(Format("guide_{0:00}_{1:000}", int(Hub().newBieGuide_step), taps));
        if (Finger::IsOpen(guide)) {
            Finger::TapAt({360, 500});
            return true;
        }
        for (SceneObject* root : Scenes::Roots())
            if (Ref<SceneObject> hand = FindHand(*root)) {
                const Ui::Area area = Ui::AreaOf(*hand);
                const Vector2 middle = (area.low + area.high) * 0.5f;
                const Vector2 size = area.high - area.low;
                Finger::TapAt(middle + Vector2{-0.08f * size.x, 0.42f * size.y});
                return true;
            }
        return false;
    }

    static Ref<SceneObject> FindHand(SceneObject& object) {
        if (!object.Active()) return nullptr;
        Ref<Image> image = object.GetComponent<Image>();
        if (image && image->sprite && image->sprite->glyph == "👆") return &object;
        for (SceneObject* child : object.Children())
            if (Ref<SceneObject> hand = FindHand(*child)) return hand;
        return nullptr;
    }

    int taps = 0;  // and looks around
    std::string errors;
};

}

TEST(ZooGuide, LeadsThroughTheFirstSteps) {
    TestFolder folder;
    NewPlayer player(folder.path);
    EXPECT_EQ(Finger::Read(guide, "GameObject/UiBg/MainMesh/GuideGroup/GuideText"),
              UIPage::GetL10NString("Guide_Text_2"));
    ASSERT_EQ(player.PlayTo(99), "");
    player.zoo->Play(2);
    const auto& littleZoos = player.zoo->Save().penguinLittleZooModuleDatas;
    EXPECT_EQ(littleZoos[0].level, 5);
    EXPECT_EQ(littleZoos[0].stage, 1);
    EXPECT_EQ(littleZoos[0].numNormalAnimal, 1);
    EXPECT_EQ(littleZoos[1].level, 1);
    EXPECT_EQ(littleZoos[1].numNormalAnimal, 1);
    EXPECT_FALSE(Finger::IsOpen(guide));
    EXPECT_TRUE(Finger::Find("UINewIdleUIMainPage", "SetMainShow/OwnButtonGroup")->ActiveInScene());
    Shot("guide_end");
}

// The player leaves the game at any step, and comes back.
TEST(ZooGuide, GoesOnAfterARestart) {
    for (int step = 2; step <= 27; ++step) {
        TestFolder folder;
        auto begin = [&] {
            NewPlayer player(folder.path);
            std::string errors = player.PlayTo(step);
            Scenes::Pause(true);
            return errors;
        };
        auto end = [&] {
            NewPlayer player(folder.path, RunningZoo::Morning + 60 * Clock::TicksPerSecond);
            return player.PlayTo(99);
        };
        EXPECT_EQ(InOwnProcess(begin), "") << step;
        EXPECT_EQ(InOwnProcess(end), "") << "after a restart at step " << step;
    }
}
