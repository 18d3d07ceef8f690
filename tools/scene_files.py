"""Writes the scene file and the camera of a bath centre.

Everything is a picture that stands upright. What the tables name stands under that name: rooms and
what bars them, staff and effects of each seat, places for decorations.
"""

import csv
import math
import random
from collections import defaultdict
from pathlib import Path

from ground import corners, grown, is_in, middle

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


def room_sign(key, box):
    """Names a room, over its corner that is farthest from the player."""
    west, south, east, north = box
    place = (west + (east - west) * 0.7, south + (north - south) * 0.3)
    return node("-", f"{at(place, 3.3)} sign", node("-", f"text says={key}"))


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
                self.add_effect(f"fx_unlock{place}", middle(room.box), "🔒")

    def put(self, top, *nodes):
        self.objects[top or "centre"] += nodes

    def add_garden(self):
        """Lawn, street and trees around the centre."""
        boxes = [area.box for area in self.areas]
        west, south = min(box[0] for box in boxes), min(box[1] for box in boxes)
        east, north = max(box[2] for box in boxes), max(box[3] for box in boxes)
        lawn = grown((west, south, east, north), 45)
        self.put("garden", floor(lawn, "#b9e193,#b0db88", -0.04))
        self.put("garden", *(floor(box, FLOORS["paving"], -0.02) for box in self.plan.paving))
        # Bathers come and go by bus.
        stops = [self.plan.paths["1000_1001"][0], self.plan.way_out[-1]]
        things = list(self.plan.things)
        for x, z in stops:
            things += [("🚌", (x, z + 0.9), 2.4), ("🚏", (x - 2.2, z + 1), 1.8)]
        for glyph, point, size, *name in things:
            self.put("garden", picture(glyph, point, 0, size, "", *name))
        garden = (west - 20, south - 20, east + 20, north + 30)
        self.add_plants(garden, [point for _, point, *_ in things])

    def add_plants(self, garden, taken):
        """Trees and flowers. Tall ones keep away from where the player looks into the rooms."""
        for _ in range(9000):
            spot = (self.random.uniform(garden[0], garden[2]),
                    self.random.uniform(garden[1], garden[3]))
            is_flower = self.random.random() < 0.3
            front = 1 if is_flower else 4.5
            if (
                any(math.dist(spot, other) < 3 for other in taken)
                or any(is_in(spot, grown(box, 1)) for box in self.plan.paving)
                or any(is_in(spot, (area.box[0] - front, area.box[1] - 1.5, area.box[2] + 1.5,
                                    area.box[3] + front)) for area in self.areas)
            ):
                continue
            taken.append(spot)
            glyph = self.random.choice("🌷🌼🌻🌺" if is_flower else "🌳🌳🌲🌲🌴")
            size = 0.6 if is_flower else self.random.uniform(2.6, 3.4)
            self.put("garden", picture(glyph, spot, 0, size))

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
            look = f"0.5,{WALL}" if is_low else f"1.4,{BACK_WALL}"
            self.put(piece.shown_by, wall(piece.box, look))
        box = self.plan.pool.box
        size = f"{number(box[2] - box[0])},{number(box[3] - box[1])}"
        self.put("", node("-", f"{at(middle(box))} water={size}"))
        self.put("", tap_box(1001, self.plan.areas[1].box), tap_box(1002, box))
        self.put("", room_sign("locker_title", self.plan.areas[1].box))

    def furnish(self, area):
        """Plants in the corners and lockers along the sides, where nobody walks."""
        west, south, east, north = inside = grown(area.box, -0.7)
        glyph, places = "🪴", corners(inside)
        if area.floor == "changing":
            rows = range(int(north - south) + 1)
            glyph, places = "🚪", [(x, south + row) for x in (west, east) for row in rows]
        return [picture(glyph, place, 0, 1.2) for place in places if self.centre.is_quiet(place)]

    def add_lobby(self):
        plan = self.plan
        for k, ((x, z), desk) in enumerate(zip(plan.counters, plan.desks)):
            self.put("", wall((x + 0.9, z - 0.33, x + 1.05, z + 0.33), "0.6,#c88a50"),
                     picture("🛎", (x + 1.1, z), 0.6, 0.35),
                     picture("scene/cashier", desk, 0, 1, "", f"casher_{k}"))
        (x, north), (_, south) = plan.counters[0], plan.counters[-1]
        self.put("", tap_box(1080, (x - 2, south - 0.4, x + 2.2, north + 0.4)))
        self.put("", room_sign("casher_title", self.plan.areas[0].box))
        x, z = plan.vending
        self.put("", wall((x - 0.4, z - 0.1, x + 0.4, z + 0.1), "1.5,#d8544c"),
                 picture("🥤", (x, z + 0.1), 0.7, 0.6),
                 picture("🪙", (x, z), 1.7, 0.7, "", "s01_qian"),
                 tap_box(1079, (x - 0.6, z - 0.6, x + 0.6, z + 0.6)))
        # Free lockers are counted over the gate, the units on the player's right.
        z = plan.areas[0].box[3]
        gate = [door[0] for door in plan.doors if door[1] == z]
        x = sum(gate) / len(gate)
        for side in (min(gate) - 1.4, max(gate) + 1.4):
            self.put("", picture("🏮", (side, z + 0.4), 0, 1.2))
        for bit in range(3):
            self.put("jishupai_01", node(f"bit_{bit}", at((x + (bit - 1) * 0.7, z), 2.2),
                                         node("{0..9}", "pic=scene/digit_{} scale=0.7")))
        for building, point in ((1001, plan.changing_in), (1002, middle(plan.pool.box)),
                                (1080, plan.counters[len(plan.counters) // 2])):
            self.add_effect(f"speed_{building}", point, "⚡", f"effect={building}")

    def add_effect(self, name, point, glyph, words=""):
        self.put("effect", node(name, f"{at(point, 1)} fx={glyph} loop {words}".strip()))

    def add_room(self, room):
        self.put(room.shown_by, tap_box(room.id, room.box))
        self.put(room.shown_by, room_sign(self.services[room.id]["buildname"], room.box))
        self.add_effect(f"speed_{room.id}", middle(room.box), "⚡", f"effect={room.id}")
        for name in room.closed_by:
            bar = wall(self.centre.gap(room.door), "0.9,#e0a060", "-")
            top, _, child = name.partition("/")
            sign = picture("🚧", room.door, 0, 0.9)
            self.put(top, *([node(child, "", bar, sign)] if child else [bar, sign]))
        if room.id == 1006:
            self.put(room.shown_by, picture("🔥", middle(room.box), 0, 1, "", "s01_sangna"))
            self.add_effect("fx_sauna", middle(room.box), "♨")
        if room.id == 1013:
            self.put(room.shown_by, picture("🪩", middle(room.box), 2.2, 1))
        if room.id == 1010:
            faced = [self.centre.faced(seat) for seat in room.seats]
            x, z = (sum(places) / len(faced) for places in zip(*faced))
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
                self.add_effect(f"{name}{k}", seat, SERVICE_EFFECTS[room.id])

    def add_decorations(self, room):
        """Places for what players collect: the corners of a room, or a spot beside each seat."""
        service = self.services[room.id]
        for slot, corner in enumerate(corners(grown(room.box, -1))):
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
