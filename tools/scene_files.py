"""Writes the scene file and the camera of a bath centre.

Everything is a picture that stands upright. What the tables name stands under that name: rooms and
what bars them, staff and effects of each seat, places for decorations.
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
    "corridor": "#f3ead8,#eadfc8",
    "paving": "#efe2c0,#e6d6ae",
    1003: "#cfe8f6,#bfdff2",
    1004: "#e4dcf5,#d8cdef",
    1006: "#f6d2ac,#efc396",
    1007: "#dcedc4,#cfe5b1",
    1008: "#f8d3e0,#f2c3d4",
    1009: "#cfd8f2,#c0cbec",
    1010: "#f5dcc0,#eccdaa",
    1011: "#e9d3bd,#dfc4a8",
    1012: "#c9cfe0,#bac2d6",
    1013: "#d6cbef,#c8bae8",
    1014: "#f0cfe8,#e6bfdd",
}
WALL = "#f3e2c7"
BACK_WALL = "#fbf0dc"

# What stands at a seat: picture, way towards what the seat faces (1: there), height, size, words.
FURNITURE = {
    1003: [("🚿", 0.7, 1.1, 1)],
    1004: [("🛏", 0, 0, 1.2), ("scene/masseur", 0.8, 0, 1, "clips=massage:2,idle:1 clip=idle")],
    1006: [("🪵", 0.15, 0, 0.9)],
    1007: [("🍲", 0.55, 0.4, 0.7), ("scene/cook", 1, 0, 1)],
    1008: [("🛏", 0, 0, 1.2), ("🕯", 0.8, 0, 0.6)],
    1009: [("🎰", 0.7, 0, 1.4)],
    1010: [("🍽", 0.6, 0.3, 0.7)],
    1011: [("🍸", 0.55, 0.5, 0.5), ("scene/barkeeper", 1, 0, 1)],
    1012: [("🛋", 0, 0, 1.2), ("📺", 0.9, 0.2, 1.2)],
    1013: [("🔊", 0.8, 0, 0.9)],
    1014: [("🛋", 0, 0, 1.2), ("📺", 0.9, 0.2, 1.2)],
}
# What plays at a seat while somebody is served there.
SERVICE_EFFECTS = {1003: "💦", 1008: "💗", 1012: "🍿", 1013: "🎶", 1014: "🎵"}


def number(value):
    return repr(round(value, 2) + 0).removesuffix(".0")


def at(point, height=0):
    return f"at={number(point[0])},{number(height)},{number(point[1])}"


def node(name, words="", *children):
    lines = [f"{name} | {words}" if words else name]
    return lines + ["  " + line for child in children for line in child]


def picture(glyph, point, height=0, size=1, words="", name="-"):
    return node(name, f"{at(point, height)} pic={glyph} scale={number(size)} {words}".strip())


def middle(box):
    return ((box[0] + box[2]) / 2, (box[1] + box[3]) / 2)


def grown(box, gap):
    return (box[0] - gap, box[1] - gap, box[2] + gap, box[3] + gap)


def is_in(point, box):
    return box[0] < point[0] < box[2] and box[1] < point[1] < box[3]


def floor(box, colours, height=0):
    width, depth = number(box[2] - box[0]), number(box[3] - box[1])
    return node("-", f"{at(middle(box), height)} floor={width},{depth},{colours}")


def wall(box, look, name="-"):
    width, depth = box[2] - box[0], box[3] - box[1]
    turn = "" if width > depth else " turn=90"
    return node(name, f"{at(middle(box))}{turn} wall={number(max(width, depth))},{look}")


def tap_box(building, box):
    """What a tap on a building hits. The tutorial's arrow points to its centre."""
    size = f"{number(box[2] - box[0])},0.4,{number(box[3] - box[1])}"
    return node(f"click_{building}", f"{at(middle(box))} box={size} click={building}",
                node("centerPoint", "at=0,0.5,0"))


class Scene:
    """The objects of a scene, by the top-level object that they stand under."""

    def __init__(self, centre):
        self.centre = centre
        self.plan = centre.plan
        self.areas = self.plan.areas + self.plan.rooms
        self.random = random.Random(self.plan.scene)
        with open(TABLES / "bath_buildup.csv", newline="") as file:
            self.services = {int(row["key"]): row for row in csv.DictReader(file)}
        self.objects = defaultdict(list)
        self.add_garden()
        self.add_building()
        self.add_lobby()
        for place, room in enumerate(self.plan.rooms):
            self.add_room(room)
            self.add_seats(room)
            if self.plan.scene:
                self.add_decorations(room)
            if place:  # marks the next service to build
                self.put("effect", node(f"fx_unlock{place}", f"{at(middle(room.box), 1)} fx=🔒 loop"))

    def put(self, top, *nodes):
        self.objects[top or "centre"] += nodes

    def add_garden(self):
        """Lawn and paths, trees and flowers. Tall ones keep away from where the player looks in."""
        west, south, east, north = self.extent = (
            min(area.box[0] for area in self.areas), min(area.box[1] for area in self.areas),
            max(area.box[2] for area in self.areas), max(area.box[3] for area in self.areas))
        self.put("garden", floor(grown(self.extent, 45), "#b9e193,#b0db88", -0.04))
        self.put("garden", *(floor(box, FLOORS["paving"], -0.02) for box in self.plan.paving))
        spots = []
        for _ in range(6000):
            spot = (self.random.uniform(west - 14, east + 14),
                    self.random.uniform(south - 14, north + 24))
            is_flower = self.random.random() < 0.3
            front = 1 if is_flower else 4.5
            if (
                any(math.dist(spot, other) < 2.3 for other in spots)
                or any(is_in(spot, grown(box, 1)) for box in self.plan.paving)
                or any(is_in(spot, (box[0] - front, box[1] - 1.5, box[2] + 1.5, box[3] + front))
                       for box in (area.box for area in self.areas))
            ):
                continue
            spots.append(spot)
            if is_flower:
                self.put("garden", picture(self.random.choice("🌷🌼🌻🌺"), spot, 0, 0.6))
            else:
                size = self.random.uniform(2.6, 3.4)
                self.put("garden", picture(self.random.choice("🌳🌳🌲🌲🌴"), spot, 0, size))
        for glyph, point, size, *name in self.plan.things:
            self.put("garden", picture(glyph, point, 0, size, "", *name))

    def add_building(self):
        for area in self.areas:
            colours = FLOORS[area.id if hasattr(area, "id") else area.floor]
            self.put(area.shown_by, floor(area.box, colours))
            if not hasattr(area, "id") and area.floor != "corridor":
                self.put(area.shown_by, *self.furnish(area))
        for piece in self.centre.walls:
            x, z = middle(piece.box)
            back = (x, z - 0.5) if piece.is_level else (x + 0.5, z)
            # Where no room lies behind it, a wall can be high.
            is_low = any(is_in(back, area.box) for area in self.areas)
            self.put(piece.shown_by, wall(piece.box, f"0.5,{WALL}" if is_low else f"1.4,{BACK_WALL}"))
        box = self.plan.pool.box
        size = f"{number(box[2] - box[0])},{number(box[3] - box[1])}"
        self.put("", node("-", f"{at(middle(box))} water={size}"))
        self.put("", tap_box(1001, self.plan.areas[1].box), tap_box(1002, box))

    def furnish(self, area):
        """Plants in the corners and lockers along the sides, where nobody walks."""
        west, south, east, north = grown(area.box, -0.7)
        glyph, places = "🪴", [(x, z) for x in (west, east) for z in (south, north)]
        if area.floor == "changing":
            rows = int(north - south)
            glyph, places = "🚪", [(x, south + k) for x in (west, east) for k in range(rows + 1)]
        return [picture(glyph, place, 0, 1.2) for place in places if self.centre.is_quiet(place)]

    def add_lobby(self):
        plan = self.plan
        for k, ((x, z), desk) in enumerate(zip(plan.counters, plan.desks)):
            self.put("", wall((x + 0.9, z - 0.33, x + 1.05, z + 0.33), "0.6,#c88a50"),
                     picture("🛎", (x + 1.1, z), 0.6, 0.35),
                     picture("scene/cashier", desk, 0, 1, "", f"casher_{k}"))
        (x, north), (_, south) = plan.counters[0], plan.counters[-1]
        self.put("", tap_box(1080, (x - 2, south - 0.4, x + 2.2, north + 0.4)))
        x, z = plan.vending
        self.put("", wall((x - 0.4, z - 0.1, x + 0.4, z + 0.1), "1.5,#d8544c"),
                 picture("🥤", (x, z + 0.1), 0.7, 0.6), picture("🪙", (x, z), 1.7, 0.7, "", "s01_qian"),
                 tap_box(1079, (x - 0.6, z - 0.6, x + 0.6, z + 0.6)))
        # Free lockers are counted over the door, the units on the player's right.
        x, z = plan.doors[0]
        for bit in range(3):
            self.put("jishupai_01", node(f"bit_{bit}", at((x + (bit - 1) * 0.7, z), 2.2),
                                         node("{0..9}", "pic=scene/digit_{} scale=0.7")))
        for building, point in ((1001, plan.changing_in), (1002, middle(plan.pool.box)),
                                (1080, plan.counters[len(plan.counters) // 2])):
            self.add_speed_effect(building, point)

    def add_speed_effect(self, building, point):
        """Plays over a building while everything runs faster."""
        self.put("effect", node(f"speed_{building}", f"{at(point, 1)} fx=⚡ loop effect={building}"))

    def add_room(self, room):
        self.put(room.shown_by, tap_box(room.id, room.box))
        self.add_speed_effect(room.id, middle(room.box))
        for name in room.closed_by:
            bar = wall(self.centre.gap(room.door), "0.9,#e0a060", "-")
            top, _, child = name.partition("/")
            sign = picture("🚧", room.door, 0, 0.9)
            self.put(top, *([node(child, "", bar, sign)] if child else [bar, sign]))
        if room.id == 1006:
            self.put(room.shown_by, picture("🔥", middle(room.box), 0, 1, "", "s01_sangna"))
            self.put("effect", node("fx_sauna", f"{at(middle(room.box), 1)} fx=♨ loop"))
        if room.id == 1010:
            x, z = middle(room.box)
            self.put(room.shown_by, floor((x - 2.2, z - 1.2, x + 2.2, z + 1.2), "#c9524e", 0.01))
            for k, dancer in enumerate("💃🕺💃"):
                place = (x + (k - 1) * 1.2, z)
                self.put(room.shown_by, picture(dancer, place, 0, 1.5, "", f"npc_dance_0{k + 1}"))

    def add_seats(self, room):
        service = self.services[room.id]
        for k, seat in enumerate(room.seats):
            things = [
                picture(glyph, (seat.look[0] * way, seat.look[1] * way), height, size, *words)
                for glyph, way, height, size, *words in FURNITURE[room.id]
            ]
            self.put(room.shown_by, node(f"{service['create_npc']}{k}", at(seat), *things))
            if service["service_npc"]:
                name = service["service_npc"].removeprefix("effect/")
                effect = f"{at(seat, 0.6)} fx={SERVICE_EFFECTS[room.id]} loop"
                self.put("effect", node(f"{name}{k}", effect))

    def add_decorations(self, room):
        """Places for what players collect: the corners of a room, or a spot beside each seat."""
        service = self.services[room.id]
        west, south, east, north = grown(room.box, -1)
        corners = [(west, south), (east, south), (west, north), (east, north)]
        for slot, corner in enumerate(corners):
            name = f"{service['create_zsw']}{slot}"
            if service["room"] == "0":
                self.put(room.shown_by, node(name, at(corner)))
                continue
            aside = (0.8 if slot % 2 else -0.8, 0.6 if slot < 2 else -0.6)
            seats = [node(str(k), at((seat.x + aside[0], seat.z + aside[1])))
                     for k, seat in enumerate(room.seats)]
            self.put(room.shown_by, node(name, "", *seats))

    def lines(self):
        lines = ["# Written by tools/layout.py.", "Camera"]
        for top, nodes in self.objects.items():
            lines += node(top, "", *nodes)
        return lines


def scene_file(centre):
    return Scene(centre).lines()


# The player looks south-east and down on the ground from so far away.
PITCH, YAW, DISTANCE = 40, 135, 60


def camera_file(centre):
    west, south, east, north = centre.plan.view
    level = DISTANCE * math.cos(math.radians(PITCH)) * math.sqrt(0.5)
    height = DISTANCE * math.sin(math.radians(PITCH))

    def seen_at(x, z):
        return at((x - level, z + level), height)

    (x, z), (other_x, other_z) = centre.plan.pay, centre.plan.pool.exit
    focus = ((x + other_x) / 2, (z + other_z) / 2)
    return [
        "# Written by tools/layout.py.",
        f"camera | {seen_at(*focus)} turn={PITCH},{YAW},0 camera=16",
        f"transCameraMinXMinZ | {seen_at(west, south)}",
        f"transCameraMaxXMaxZ | {seen_at(east, north)}",
        f"cameraFoucs | {at(focus)}",
    ]
