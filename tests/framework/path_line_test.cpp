/*
 * Checks that path objects turn the positions of their children into the points of a line, and
 * that a dictionary can be saved as two lists and read back. Drawing is called by hand after each
 * change, since the points are compared right after it.
 */
#include "framework/path_line.h"

#include "platform/effects.h"
#include "platform/json.h"

#include <gtest/gtest.h>

namespace {

using namespace Tessel::Path::StraightLine;

TEST(ShowPathLine, DrawsThroughItsChildren) {
    Ref<SceneObject> path = SceneObject::Create("path");
    Ref<LineRenderer> line = path->AddComponent<LineRenderer>();
    Ref<ShowPathLine> show = path->AddComponent<ShowPathLine>();
    show->isClose = true;
    // A closed path repeats its first point at the end, so without children there is nothing to
    // repeat.
    show->DrawPathLineRender();
    EXPECT_EQ(line->points.size(), 0u);
    for (float x : {1.0f, 2.0f, 3.0f}) SceneObject::Create("", path)->SetPosition({x, 0, 0});
    show->DrawPathLineRender();
    EXPECT_EQ(line->points, (std::vector<Vector3>{{1, 0, 0}, {2, 0, 0}, {3, 0, 0}, {1, 0, 0}}));
    show->isShowPath = false;
    show->DrawPathLineRender();
    EXPECT_EQ(line->points.size(), 0u);
}

TEST(ShowPathLines, PutsPathsBackToTheOriginFirst) {
    Ref<SceneObject> root = SceneObject::Create("root");
    Ref<SceneObject> path = SceneObject::Create("path", root);
    path->AddComponent<LineRenderer>();
    root->SetPosition({5, 0, 5});
    // With root at (5, 0, 5) this child stands at (6, 0, 5), yet the point drawn is (1, 0, 0).
    SceneObject::Create("", path)->SetLocalPosition({1, 0, 0});
    root->AddComponent<ShowPathLines>()->DrawPathLineRender();
    EXPECT_EQ(path->GetComponent<LineRenderer>()->points, (std::vector<Vector3>{{1, 0, 0}}));
}

TEST(ScriptableObjectDictionary, ComesBackFromItsLists) {
    ScriptableObjectDictionary<std::string, int> saved, loaded;
    OrderedMap<std::string, int> map;
    map["b"] = 1;
    map["a"] = 2;
    saved.Target(map);
    EXPECT_EQ(ToJson(saved), R"({"keys":["b","a"],"values":[1,2]})");
    // The second a is ignored and c has no value at its index, so two entries remain of four keys.
    FromJson(R"({"keys":["a","b","a","c"],"values":[1,2,3]})", loaded);
    EXPECT_EQ(loaded.Target().size(), 2u);
    EXPECT_EQ(loaded.Target().At("a"), 1) << "the first of equal keys counts";
}

}
