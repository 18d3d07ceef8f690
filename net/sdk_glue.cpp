/*
 * Counts the rows of the scene table whose active is 1; changes after the first count go
 * unnoticed.
 */
#include "net/sdk_glue.h"

#include "tables/bath/bath_scene.h"

int UnionSDKSTDetectorProxy::Max_Play_ID() {
    if (max_play_id == Tessel::Const::Invalid_Int) {
        max_play_id = 0;
        for (const auto& [key, scene] : Config::bath_sceneConfig::getInstace().AllData)
            max_play_id += scene.active == 1;
    }
    return max_play_id;
}
