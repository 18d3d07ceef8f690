/*
 * Copies the positions of child objects into line renderers, so that paths laid out in a scene can
 * be seen; a hidden path gets an empty list of points instead.
 */
#include "framework/path_line.h"

#include "platform/effects.h"

namespace Tessel::Path::StraightLine {

static std::vector<Vector3> ChildPositions(const SceneObject& path) {
    std::vector<Vector3> points;
    for (const SceneObject* child : path.Children()) points.push_back(child->Position());
    return points;
}

void ShowPathLine::DrawPathLineRender() {
    std::vector<Vector3> points;
    if (isShowPath) points = ChildPositions(Owner());
    // Repeating the first point closes the loop: A, B, C becomes A, B, C, A. A hidden path has no
    // first point to repeat.
    if (isClose && !points.empty()) points.push_back(points[0]);
    Owner().GetComponent<LineRenderer>()->points = points;
}

void ShowPathLines::DrawPathLineRender() {
    ProtecteRoot();
    for (const SceneObject* path : Owner().Children())
        path->GetComponent<LineRenderer>()->points =
            isShowPath ? ChildPositions(*path) : std::vector<Vector3>();
}

void ShowPathLines::ProtecteRoot() {
    ProtecteNode(&Owner());
    for (SceneObject* path : Owner().Children()) ProtecteNode(path);
}

void ShowPathLines::ProtecteNode(Ref<Transform> node) {
    node->SetPosition({});
    node->SetRotation({});
    node->SetLocalScale({1, 1, 1});
}

}
