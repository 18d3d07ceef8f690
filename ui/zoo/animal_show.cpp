/*
 * Shows an animal as a flat picture that seems to turn and hop. Begin puts the animal's model on
 * the plane before the show camera, and makes the picture and its shadow on the first call. From
 * then on OnUpdate reads how the model faces the camera and shapes the picture after it, until End
 * switches the camera off. Begin has to come first, since End leaves the model where it is and the
 * next Begin clears it away.
 */
#include "ui/zoo/animal_show.h"

#include "framework/resource_manager.h"
#include "game/core/global_data_manager.h"
#include "game/zoo/show_cameras.h"
#include "game/zoo/zoo_game_scene_data.h"
#include "platform/assets.h"
#include "platform/ui/graphics.h"
#include "tables/common/resource.h"

#include <cmath>
#include <numbers>

Ref<SceneObject> AnimalShow::ShowCamera() {
    return Hub().zooGameSceneData->camera->Child("AnimalShowCamera");
}

// In the place of the one before.
Ref<SceneObject> AnimalShow::PutOnPlane(int resourceID) {
    const Config::resourceCell& row = Config::resourceConfig::getInstace().Row(resourceID);
    Ref<SceneObject> plane = ShowCamera()->Child("Plane");
    while (plane->ChildCount()) SceneObject::Destroy(plane->Child(0));
    Ref<SceneObject> animal =
        Tessel::MiniGame::ResourceManager::GetInstance()->LoadGameObject(row.prefabpath);
    animal->SetParent(plane, false);
    animal->SetLocalScale(animal->LocalScale() * row.zoomratio);
    // After SetParent, since the shift is added to the place that the animal has on the plane.
    animal->SetPosition(animal->Position() + Vector3{row.Xoffset, row.Yoffset, row.Zoffset});
    return animal;
}

void AnimalShow::Begin(int resourceID) {
    ShowCamera()->SetActive(true);
    model = PutOnPlane(resourceID);
    ShowCamera()->GetComponent<ShowAnimelCamera>()->ShowAnimal();
    if (!picture) {
        Ref<SceneObject> stage =
            SceneObject::Instantiate(Assets::LoadTemplate("uiprefab/AnimalStage"), &Owner());
        picture = stage->Child("picture");
        shadow = stage->Child("shadow");
    }
    picture->GetComponent<Image>()->sprite = model->GetComponentInChildren<Renderer>()->picture;
    time = 0;
    // Sets the pose at once, so that the new animal does not appear in that of the last one.
    OnUpdate(0);
}

void AnimalShow::End() {
    Ref<SceneObject> camera = ShowCamera();
    camera->GetComponent<ShowAnimelCamera>()->ShowBool = false;
    camera->SetActive(false);
}

// A picture has two sides. It shows each for a while, and little of its edge.
void AnimalShow::OnUpdate(float seconds) {
    if (!model) return;
    constexpr float hopSeconds = 0.9f, hopHeight = 30, rest = 10, leastWidth = 0.12f;
    time = std::fmod(time + seconds, hopSeconds);
    const float facing = Dot(model->Forward(), ShowCamera()->Forward());
    // The power keeps the picture wide for most of a turn: a facing of 0.5 still gives a width of
    // about 0.78. Edge on, it would vanish without leastWidth.
    const float width = std::max(std::pow(std::fabs(facing), 0.35f), leastWidth);
    // Half a sine wave: 0 on the ground, 1 after 0.45 s, and 0 again after 0.9 s.
    const float hop = std::fabs(std::sin(time / hopSeconds * std::numbers::pi_v<float>));
    // On the ground the picture is 0.95 high and 1.05 times as wide; at the top of the hop both
    // are 1.
    const float squash = 1 - 0.05f * (1 - hop);
    picture->SetLocalRotation(Quaternion::Euler({0, facing < 0 ? 180.0f : 0.0f, 0}));
    picture->SetLocalScale({width * (2 - squash), squash, 1});
    picture->SetLocalPosition({0, rest + hop * hopHeight, 0});
    shadow->SetLocalScale({width * (1 - 0.25f * hop), 1, 1});
}
