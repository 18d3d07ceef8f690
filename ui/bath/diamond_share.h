#pragma once

#include <functional>

// Diamonds that the videos of the player and of friends earn are paid the day after.
enum class DiamondShare : int { Friends = 1, Videos = 2 };

// Collects those of yesterday; then the save has the new shares.
void CollectShare(DiamondShare share, std::function<void()> then);
