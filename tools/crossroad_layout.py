#!/usr/bin/env python3
"""Writes the scene of the crossroad game and the parts that its stages are put together from: roads
of one to six lanes, the strips between them and the platform at the end.

A stage runs along z, its roads along x. The line of animals walks at x = 0.
"""

import math
import random
from pathlib import Path

from scene_files import at, node, number, picture

ASSETS = Path(__file__).resolve().parent.parent / "assets"
PARTS = ASSETS / "prefabs/little_scene_prefabs"

SPACING = 2  # of the animals in their line
LONGEST = 15  # animals in it
LANE = 2
WIDTH = 60
STRIP = (LONGEST + 0.3) * SPACING  # holds the whole line
END = 36
BEHIND = 12  # more lawn, for at the finish the camera looks beyond the end

LAWN, KERB, ROAD, LINE = "#b9e193,#b0db88", "#f3ead6", "#828ca0", "#f4f4ee"
SHADE = "#d9cba8"  # the side of a kerb

# How the player looks at the first road: so far down and to the right, half the height of the view,
# and what is in its middle.
PITCH, YAW, VIEW, MIDDLE, DISTANCE = 50, 17, 15.5, (0.2, 0.5), 60


def floor(x, z, width, depth, colours, height):
    return node("-", f"{at((x, z), height)} floor={number(width)},{number(depth)},{colours}")


def road(lanes):
    depth = lanes * LANE
    parts = [
        floor(0, -depth / 2 - 0.34, WIDTH, 0.16, SHADE, 0.01),
        floor(0, 0, WIDTH, depth + 0.6, KERB, 0.02),
        floor(0, 0, WIDTH, depth, ROAD, 0.03),
    ]
    for lane in range(1, lanes):
        parts += [floor(x, lane * LANE - depth / 2, 1.5, 0.1, LINE, 0.04)
                  for x in range(-18, 19, 3) if abs(x) > 2]
    bars = lanes * 2
    parts += [floor(0, (k + 0.5) * depth / bars - depth / 2, 3.4, 0.5, LINE, 0.05)
              for k in range(bars)]
    return node(".", f"box={WIDTH},0.2,{depth}", *parts)


def spread(dice, signs, count, size, places, fits):
    """Pictures at random places that fit and keep away from each other."""
    found = []
    for _ in range(4000):
        if len(found) == count:
            break
        spot = dice.uniform(-16, 16), dice.uniform(-STRIP / 2 + 0.8, STRIP / 2 - 0.8)
        if fits(spot) and all(math.dist(spot, place) > 2.4 for place in places):
            places.append(spot)
            found.append(picture(dice.choice(signs), spot, 0, dice.uniform(*size)))
    return found


def strip(seed, flowers, trees, pond):
    """Lawn. What is tall stands far before the next road, or it would hide cars."""
    dice = random.Random(seed)
    places = [(pond + x, -3.5 + z) for x in (-2, 0, 2) for z in (-4, -2, 0, 2)] if pond else []
    parts = [floor(0, 0, WIDTH, STRIP, LAWN, 0)]
    if pond:
        parts.append(node("-", f"{at((pond, -3.5), 0.01)} water=5,4"))
        parts += [picture("🦆", (pond + x, -3.5 + z), 0, 1) for x, z in ((-1, 0.3), (1.1, -0.6))]
    parts += spread(dice, trees, 14, (3, 3.8), places,
                    lambda spot: abs(spot[0]) > 7 and spot[1] < STRIP / 2 - 6)
    parts += spread(dice, flowers, 46, (0.9, 1.3), places, lambda spot: abs(spot[0]) > 2.2)
    return node(".", f"box={WIDTH},0.2,{number(STRIP)}", *parts)


def lamp():
    return node(".", "", node("-", "pic=🚨 tint=#6f7686 scale=0.75"),
                node("light", "at=0,0,-0.05 off", node("-", "pic=🚨 scale=1.35")))


def end():
    """The animals gather before the middle and line up in rows, the first ones at the back."""
    front = -END / 2
    rows = [(x * 2.6, front + 17.5 - row * 3.2) for row in range(3) for x in (0, -1, 1, -2, 2)]
    parts = [
        floor(0, BEHIND / 2, WIDTH, END + BEHIND, LAWN, 0),
        floor(0, front + 13.5, 16, 13, "#f6e9cd,#efdcb6", 0.01),
        floor(0, front + 4, 16, 2, "#ffffff,#3a3f4c", 0.02),
    ]
    for x in (-8.4, 8.4):
        parts += [picture("🏁", (x, front + 4), 0, 2.6), picture("🎈", (x, front + 9), 0.6, 1.8),
                  picture("🎈", (x, front + 15), 0.6, 1.8), picture("🌷", (x, front + 12), 0, 1)]
    parts += [picture("🏆", (0, front + 22), 0, 3.4), picture("🌴", (-6, front + 23), 0, 4),
              picture("🌴", (6, front + 23), 0, 4), picture("🌳", (-11, front + 20), 0, 4),
              picture("🌳", (11, front + 20), 0, 4)]
    dice = random.Random(4)
    parts += [picture(dice.choice("🌷🌼🌻🌺"), (x, z), 0, 1)
              for x in range(-14, 15, 3) for z in (front + 27 + dice.uniform(-1, 1),)]
    bursts = [node("-", f"{at((x, front + 7 + y), 3)} scale=3 fx={sign} waits")
              for x, y, sign in ((-4, 0, "🎊"), (4, 0, "🎉"), (0, 6, "✨"))]
    return node(".", f"box={WIDTH},0.2,{END}", *parts,
                node("EndEffectNodeName", "", *bursts),
                node("AnimalGatherSpot", at((0, front + 7))),
                node("AnimalStopSpot", "", *(node(str(k), at(row)) for k, row in enumerate(rows))))


def scene():
    pitch, yaw = math.radians(PITCH), math.radians(YAW)
    level = DISTANCE * math.cos(pitch)
    eye = MIDDLE[0] - level * math.sin(yaw), MIDDLE[1] - level * math.cos(yaw)
    length = 6 * (STRIP + 6 * LANE) + END
    return (
        node("Camera", f"{at(eye, DISTANCE * math.sin(pitch))} turn={PITCH},{YAW},0 camera={VIEW}")
        + node("StartPos")
        + node("StandardAnimalBox", f"box={SPACING},{SPACING},{SPACING}")
        + floor(0, length / 2 - STRIP - 20, 1.5 * WIDTH, length + 60, LAWN, -0.02)
    )


def write(path, lines):
    path.write_text("\n".join(["# Written by tools/crossroad_layout.py.", *lines]) + "\n")


for lanes in range(1, 7):
    write(PARTS / f"chedao_0{lanes}.tpl", road(lanes))
write(PARTS / "little_water.tpl", strip(1, "🌷🌼🌻🌿", "🌳🌳🌲", -7.5))
write(PARTS / "little_water_02.tpl", strip(2, "🌺🌼🌿🪨", "🌴🌴🌳", 0))
write(PARTS / "little_water_03.tpl", strip(3, "🌸🌻🌿🍄", "🌲🌲🌳", 8))
write(PARTS / "little_end.tpl", end())
write(PARTS / "lamp.tpl", lamp())
write(ASSETS / "scenes/CrossRoadScene.tpl", scene())
