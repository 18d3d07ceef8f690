#pragma once

namespace Game::GlobalData {

struct PlayerZoo;

// Opens everything in the zoo's first scene, at its last level.
void BuildFullZoo(PlayerZoo& zoo);

}
