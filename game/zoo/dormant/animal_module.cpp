/*
 * Answers each GetUnlockAnimals message with a list of ten entries, built anew from constants.
 */
#include "game/zoo/dormant/animal_module.h"

namespace Game {

using MessageCenter::GameMessageDefine;

void AnimalModule::Init() {
    Tessel::MessageManager::GetInstance()->Regist<&AnimalModule::OnGetUnlockAnimals>(
        GameMessageDefine::GetUnlockAnimals, this);
    unLockAnimals.clear();
}

void AnimalModule::Release() {
    unLockAnimals.clear();
    Stop();
}

void AnimalModule::OnGetUnlockAnimals(Tessel::MessageCenter::Message&) {
    // The IDs run from 10101 over 10201 up to 11001.
    constexpr int first = 10101, species = 10, step = 100;
    unLockAnimals.clear();
    for (int i = 0; i < species; ++i) unLockAnimals.push_back({first + step * i, 1, 0});
    MessageCenter::GetUnlockAnimalsReply::Send(unLockAnimals);
}

}
