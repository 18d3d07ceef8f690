#pragma once

#include <map>
#include <set>
#include <string>
#include <vector>

namespace CrossRoadGame {

class CrossRoadModelManager;

// What holds in every stage. Long runs and tests look after each frame.
class CrossRoadInvariants {
public:
    void Check(int frameMS);  // how long the frame was

    std::string broken;  // the first thing that was wrong; "" while everything holds

private:
    void BeginStage(CrossRoadModelManager& stage);
    void CheckLine(CrossRoadModelManager& stage);
    void CheckCars(CrossRoadModelManager& stage, bool isRunning);
    void Expect(bool holds, const std::string& rule);

    static constexpr int longestStageMS = 900'000;

    int stageID = 0;
    int firstEntity = -1;  // of the stage
    int runMS = 0;
    int currentRoad = 0;
    std::map<int, float> cars;  // where they were, by entity ID
    double lastSeen = 0;        // in seconds of the game
    std::vector<int> sentCars;  // by lane
    int lastCar = -1;           // the last one that was counted
};

}
