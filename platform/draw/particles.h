#pragma once

#include "platform/draw/brush.h"
#include "platform/draw/picture_store.h"
#include "platform/effects.h"

// Draws the small pictures of a particle system around a place on the screen. Scale is pixels for a
// unit of the user interface; sharpness is pixels of the pictures for one of the screen.
void DrawParticles(Brush& brush, PictureStore& pictures, const ParticleSystem& system,
                   Vector2 place, float scale, float sharpness);
