"""Writes the scene file and the camera of a bath centre.

Figures and furniture are pictures that stand upright; the player looks south-east, so that what
stands in the south and in the east is behind.
"""

import csv
import math
import random
from collections import defaultdict
from pathlib import Path

TABLES = Path(__file__).resolve().parent.parent / "tables/bath"

FLOORS = {
    "lobby": "#f7e4c3,#f1d9b2",
    "changing": "#f9d5dc,#f4c8d1",
    "pool": "#e8ecf2,#dce3ec",
    "shower": "#cfe8f6,#bfdff2",
    "massage": "#e4dcf5,#d8cdef",
    "sauna": "#f6d2ac,#efc396",
    "dining": "#dcedc4,#cfe5b1",
    "paving": "#efe2c0,#e6d6ae",
}
WALL = "#f3e2c7"
BACK_WALL = "#fbf0dc"

# What stands at a seat: picture, way from the seat towards what it faces, height, size. A picture
# with clips is staff.
FURNITURE = {
    1003: [("🚿", 1.0, 1.2, 1)],
    1004: [("🛏", 0.1, 0, 1.6), ("🧑‍⚕️", 1.1, 0, 1.5, "clips=massage:2,idle clip=idle")],
    1006: [("🪵", 0.2, 0, 0.9)],
    1007: [("🍲", 0.8, 0.5, 0.7), ("🧑‍🍳", 1.3, 0, 1.5, "clips=idle clip=idle")],
}
# What plays at a seat while somebody is served there.
SERVICE_EFFECTS = {1003: "💦", 1008: "💗", 1012: "🎞", 1013: "🎶", 1014: "🎵"}


def number(value):
    return repr(round(value, 2) + 0).removesuffix(".0")


def at(point, height=0):
    return f"at={number(point[0])},{number(height)},{number(point[1])}"


def node(name, words="", *children):
    lines = [f"{name} | {words}" if words else name]
    return lines + ["  " + line for child in children for line in child]


def picture(glyph, point, height=0, size=1, words=""):
    return node("-", f"{at(point, height)} pic={glyph} scale={number(size)} {words}".strip())


def middle(box):
    return ((box[0] + box[2]) / 2, (box[1] + box[3]) / 2)


def floor(box, colours, height=0):
    width, depth = number(box[2] - box[0]), number(box[3] - box[1])
    return node("-", f"{at(middle(box), height)} floor={width},{depth},{colours}")


def rows(name):
    with open(TABLES / f"{name}.csv", newline="") as file:
        return list(csv.DictReader(file))


class Scene:
    """The objects of a scene, by the top-level object that they stand under."""

    def __init__(self, centre):
        self.centre = centre
        self.plan = centre.plan
        self.services = {int(row["key"]): row for row in rows("bath_buildup")}
        self.random = random.Random(self.plan.scene)
        self.roots = defaultdict(list)
        self.add_garden()
        self.add_building()
        self.add_counters()
        self.add_digits()
        for room in self.plan.rooms:
            self.add_room(room)
        self.add_markers()

    def put(self, root, *nodes):
        self.roots[root or "centre"] += nodes

    def add_garden(self):
        garden = [floor(box, FLOORS["paving"], -0.02) for box in self.plan.paving]
        west, south, east, north = self.extent()
        lawn = (west - 40, south - 40, east + 40, north + 40)
        garden.insert(0, floor(lawn, "#b9e193,#b0db88", -0.04))
        garden += self.plants()
        self.put("garden", *garden)

    def extent(self):
        boxes = [area.box for area in self.plan.areas + self.plan.rooms]
        return (*map(min, *(box[:2] for box in boxes)), *map(max, *(box[2:] for box in boxes)))

    def plants(self):
        """Trees and flowers around the building; tall ones do not stand before its rooms."""
        taken = [area.box for area in self.plan.areas + self.plan.rooms]
        west, south, east, north = self.extent()
        spots = []
        for _ in range(4000):
            spot = (self.random.uniform(west - 12, east + 12),
                    self.random.uniform(south - 12, north + 14))
            is_flower = self.random.random() < 0.3
            is_free = all(math.dist(spot, other) > 2.2 for other, _ in spots)
            front = 1.2 if is_flower else 4.5
            if is_free and not any(
                box[0] - front < spot[0] < box[2] + 1.6 and box[1] - 1.6 < spot[1] < box[3] + front
                for box in taken
            ) and not any(
                box[0] - 0.9 < spot[0] < box[2] + 0.9 and box[1] - 0.9 < spot[1] < box[3] + 0.9
                for box in self.plan.paving
            ):
                spots.append((spot, is_flower))
        return [
            picture(self.random.choice("🌷🌼🌻🌺"), spot, 0, 0.6) if is_flower
            else picture(self.random.choice("🌳🌳🌲🌲🌴"), spot, 0, self.random.uniform(2.6, 3.4))
            for spot, is_flower in spots
        ]

    def add_building(self):
        for area in self.plan.areas + self.plan.rooms:
            self.put(area.shown_by, floor(area.box, FLOORS[area.floor]))
        for wall in self.centre.walls:
            self.put(wall.shown_by, self.wall(wall))
        pool = self.plan.pool
        width, depth = pool.box[2] - pool.box[0], pool.box[3] - pool.box[1]
        self.put("", node("-", f"{at(middle(pool.box))} water={number(width)},{number(depth)}"))
        self.put("", *(picture(*thing) for thing in self.plan.things))
        self.put("", self.click(1001, self.plan.areas[1].box), self.click(1002, pool.box))

    def wall(self, wall):
        """A wall with nothing behind it is high, the others are low."""
        back = (middle(wall.box)[0], wall.line - 0.5) if wall.is_level else (
            wall.line + 0.5, middle(wall.box)[1])
        has_room_behind = any(
            area.box[0] < back[0] < area.box[2] and area.box[1] < back[1] < area.box[3]
            for area in self.plan.areas + self.plan.rooms
        )
        look = f"0.5,{WALL}" if has_room_behind else f"1.4,{BACK_WALL}"
        return self.wall_node("-", wall.box, look)

    def wall_node(self, name, box, look):
        width, depth = box[2] - box[0], box[3] - box[1]
        turn = "" if width > depth else " turn=90"
        return node(name, f"{at(middle(box))}{turn} wall={number(max(width, depth))},{look}")

    def click(self, building, box):
        """What a tap hits. The tutorial's arrow points to its centre."""
        size = f"{number(box[2] - box[0])},0.4,{number(box[3] - box[1])}"
        return node(f"click_{building}", f"{at(middle(box))} box={size} click={building}",
                    node("centerPoint", "at=0,0.5,0"))

    def add_counters(self):
        counters = self.centre.counters
        for k, (x, z) in enumerate(counters):
            self.put("", self.wall_node("-", (x + 0.9, z - 0.33, x + 1.05, z + 0.33), "0.6,#c88a50"),
                     picture("🛎", (x + 1.05, z), 0.6, 0.35),
                     node(f"casher_{k}", f"{at((x + 1.7, z))} pic=💁‍♀️ scale=1.5"))
        (x, north), (_, south) = counters[0], counters[-1]
        self.put("", self.click(1080, (x - 2, south - 0.4, x + 2.2, north + 0.4)))
        vending = self.plan.vending
        self.put("", picture("🏧", vending, 0, 1.4),
                 node("s01_qian", f"{at(vending, 1.6)} pic=🪙 scale=0.7"),
                 self.click(1079, (vending[0] - 0.6, vending[1] - 0.6, vending[0] + 0.6,
                                   vending[1] + 0.6)))

    def add_digits(self):
        """How many lockers are free, over the door: the units on the player's right."""
        x, z = self.plan.doors[0][:2]
        self.roots["jishupai_01"] = [
            node(f"bit_{bit}", at((x + (bit - 1) * 0.7, z), 2.2),
                 node("{0..9}", "pic=scene/digit_{} scale=0.7"))
            for bit in range(3)
        ]

    def add_room(self, room):
        service = self.services[room.id]
        self.put(room.shown_by, self.click(room.id, room.box))
        for name in room.closed_by:
            self.roots[name] = [self.wall_node("-", self.centre.gap(room.door), "0.9,#e0a060"),
                                picture("🚧", room.door, 0, 0.9)]
        if room.id == 1006:
            self.put(room.shown_by, node("s01_sangna", at(middle(room.box)), picture("🔥", (0, 0))))
            self.put("effect", node("fx_sauna", f"{at(middle(room.box), 1)} fx=♨ loop"))
        for k, seat in enumerate(room.seats):
            parts = []
            for glyph, way, height, size, *words in FURNITURE[room.id]:
                parts.append(picture(glyph, self.centre.faced(room, (0, 0), way), height, size, *words))
            self.put(room.shown_by, node(service["create_npc"] + str(k), at(seat), *parts))
            if service["service_npc"]:
                name = service["service_npc"].removeprefix("effect/") + str(k)
                effect = f"{at(seat, 0.6)} fx={SERVICE_EFFECTS[room.id]} loop"
                self.put("effect", node(name, effect))

    def add_markers(self):
        """What shows the next service to build, and what speeds up while the speed buff runs."""
        for number_of_service, room in enumerate(self.plan.rooms[1:], 1):
            self.put("effect", node(f"fx_unlock{number_of_service}",
                                    f"{at(middle(room.box), 1)} fx=🔒 loop"))
        for room in self.plan.rooms:
            self.put("effect", node(f"speed_{room.id}",
                                    f"{at(middle(room.box), 1)} fx=⚡ loop effect={room.id}"))

    def lines(self):
        lines = ["# Written by tools/layout.py.", "Camera"]
        for root, nodes in self.roots.items():
            lines += node(root, "", *nodes)
        return lines


def scene_file(centre):
    return Scene(centre).lines()


# The player looks south-east and down. The camera slides along this line to its distance.
PITCH, YAW, DISTANCE = 40, 135, 60


def camera_file(centre):
    west, south, east, north = centre.plan.view
    level = DISTANCE * math.cos(math.radians(PITCH)) * math.sqrt(0.5)
    height = DISTANCE * math.sin(math.radians(PITCH))

    def seen_at(x, z):
        return at((x - level, z + level), height)

    focus = centre.plan.counters.enter
    return [
        "# Written by tools/layout.py.",
        f"camera | {seen_at(*focus)} turn={PITCH},{YAW},0 camera=12",
        f"transCameraMinXMinZ | {seen_at(west, south)}",
        f"transCameraMaxXMaxZ | {seen_at(east, north)}",
        f"cameraFoucs | {at(focus)}",
    ]
