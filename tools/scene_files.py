"""Writes the scene file of a bath centre.

Everything is a picture that stands upright. What the tables name stands under that name: rooms and
what bars them, staff and effects of each seat, places for decorations. A room is seen in three
steps: a pale plot, then the room with the dark shapes of what could be there, then all in colour.
"""

import math
from collections import defaultdict

from camera_files import OFFERS, PRICE, PRICE_UP, buttons, place_for, views
from furniture import DARK, PALE, ROOMS, SERVICE_EFFECTS, SYMBOLS, furniture, mixed
from garden import Garden
from ground import corners, grown, is_in, middle, overlap, shift
from plates import INNER, OUTER, Plates
from scene_words import at, floor, node, number, picture, tap, wall
from tables import read

FRONT = 0.35  # height of the walls before all rooms
CREAM = "#f6e6cc"
GOLD = "#f4b942"


def tap_box(building, box, height=0.4, name=""):
    """What a tap on a building hits. The tutorial's arrow points to its centre."""
    size = f"{number(box[2] - box[0])},{number(height)},{number(box[3] - box[1])}"
    centre = [node("centerPoint", "at=0,0.5,0")] if not name else []
    return node(name or f"click_{building}",
                f"{at(middle(box))} box={size} boxat=0,{number(height / 2 - 0.2)},0 "
                f"click={building}", *centre)


def border(box, width, colour, level):
    """Four strips along the inner sides of a box."""
    west, south, east, north = box
    return [
        floor(strip, colour, level)
        for strip in ((west, south, east, south + width), (west, north - width, east, north),
                      (west, south + width, west + width, north - width),
                      (east - width, south + width, east, north - width))
    ]


class Scene:
    """The objects of a scene, by the top-level object that they stand under."""

    def __init__(self, centre):
        self.centre = centre
        self.plan = centre.plan
        self.areas = self.plan.areas + self.plan.rooms
        self.services = {int(row["key"]): row for row in read("bath/bath_buildup")}
        self.objects = defaultdict(list)
        self.words = {}  # of top-level objects
        self.plates = Plates(self.plan)
        self.views = views(self.plan)
        self.objects["garden"] = Garden(self.plan, self.areas, centre.is_free).nodes
        self.put("plots")  # they lie below all else, but their prices keep clear of all names
        self.add_building()
        self.add_pool()
        self.add_changing_rooms()
        self.add_lobby()
        self.put("invitation", node("-", "upwards off click=1003", node("-", "text = ▲")))
        self.words["invitation"] = "invites"
        for place, room in enumerate(self.plan.rooms):
            self.add_room(room)
            self.add_seats(room)
            if self.plan.scene:
                self.add_decorations(room)
            if place:
                self.add_offer(place, room)
        self.add_plots()

    def put(self, top, *nodes):
        self.objects[top or "centre"] += nodes

    def is_room(self, point):
        return any(is_in(point, area.box) for area in self.areas)

    def building(self, point):
        """The building whose page opens for what one sees there, or none."""
        rooms = [(room.id, room.box) for room in self.plan.rooms]
        rooms += [(1001, area.box) for area in self.plan.areas if area.floor == "changing"]
        return next((building for building, box in rooms if is_in(point, box)), None)

    # What is locked.

    def add_plots(self):
        """What shows where a room is to come."""
        for area in self.plan.areas:
            if area.shown_by:
                self.put("plots", floor(area.box, "#e9edd2,#e2e8c9", -0.012))
        for place, room in enumerate(self.plan.rooms):
            if not room.shown_by:
                continue
            colour, other = ROOMS[room.id][0].split(",")
            pale = f"{mixed(colour, '#ffffff', 0.35)},{mixed(other, '#ffffff', 0.35)}"
            things = [floor(room.box, pale, -0.011), *border(room.box, 0.22, "#ffffff", -0.01)]
            for k, seat in enumerate(room.seats):
                things.append(node("-", at(seat), *furniture(room.id, k, seat.look, PALE)))
            sign = self.sign_for((130, 34), room.box, 0, range(1, max(place, 2)))
            things += [
                picture(SYMBOLS[room.id], middle(room.box), 0, 3.2, "paint=#ffffff50"),
                node("-", f"{at(sign, 0)} locked price={room.id} click={room.id}",
                     node("-", "img 20x20 = 🔒"), node("price", "text")),
                tap_box(room.id, room.box, name="-"),
            ]
            self.put("plots", node(f"plot_{room.id}", "", *things))
            self.words[room.shown_by] = f"replaces=plot_{room.id}"

    def sign_for(self, size, box, height, services):
        """Where in a room a price can be read while there are so many services."""
        def covers(count):
            return [*buttons(self.plan), OFFERS, *self.plates.seen_in(self.views[count - 1], count)]

        covered = [(self.views[count - 1], covers(count)) for count in services]
        return place_for(size, box, height, covered)[0]

    def add_offer(self, place, room):
        """Marks the next service to build."""
        things = border(room.box, 0.3, GOLD, 0.012)
        for k, seat in enumerate(room.seats):
            things.append(node("-", at(seat), *furniture(room.id, k, seat.look, DARK)))
        sign = self.sign_for(PRICE, room.box, PRICE_UP, [place])
        things += [
            node("-", f"{at(sign, PRICE_UP)} inscene=steady tight price={room.id} click={room.id}",
                 *(node(name, look, node("-", "img 34x34 = 🪙"), node("price", "text"))
                   for name, look in (("no", "offer"), ("yes", "offer green off")))),
            node("-", f"{at(middle(room.box), 1)} fx=✨ loop"),
        ]
        self.put("effect", node(f"fx_unlock{place}", "", *things))

    # The building.

    def add_building(self):
        for area in self.areas:
            colours = ROOMS[area.id if hasattr(area, "id") else area.floor][0]
            self.put(area.shown_by, floor(area.box, colours))
        for piece in self.centre.walls:
            for box in self.parts(piece):
                x, z = middle(box)
                behind = (x, z - 0.5) if piece.is_level else (x + 0.5, z)
                before = (x, z + 0.5) if piece.is_level else (x - 0.5, z)
                side = next((area for area in self.areas if is_in(before, area.box)), None)
                colour = CREAM
                if side:
                    colour = ROOMS[side.id if hasattr(side, "id") else side.floor][1]
                height = INNER if self.is_room(behind) else OUTER
                if not side:
                    height = FRONT
                self.put(piece.shown_by, wall(box, height, colour, building=self.building(before)))

    def parts(self, piece):
        """A wall, cut where another room begins before it."""
        places = {piece.start, piece.end}
        for area in self.areas:
            west, south, east, north = area.box
            ends = (west, east) if piece.is_level else (south, north)
            places |= {end for end in ends if piece.start + 0.4 < end < piece.end - 0.4}
        places = sorted(places)
        for start, end in zip(places, places[1:]):
            low, high = piece.line - 0.12, piece.line + 0.12
            start, end = start - 0.12, end + 0.12
            yield (start, low, end, high) if piece.is_level else (low, start, high, end)

    def put_low(self, top, glyph, point, size, words=""):
        """Something small, unless somebody walks there."""
        if self.centre.is_free((point[0] - 0.35, point[1] - 0.35, point[0] + 0.35, point[1] + 0.35)):
            self.put(top, picture(glyph, point, 0, size, words))

    def put_block(self, top, box, height, colour):
        if not self.centre.is_free(box):
            return False
        self.put(top, wall(box, height, colour, building=self.building(middle(box))))
        return True

    def add_pool(self):
        plan = self.plan
        pool = plan.pool.box
        hall = next(area.box for area in plan.areas if area.floor == "pool")
        self.put("", floor(grown(pool, 0.95), "#9fd6f5", 0.004),
                 floor(grown(pool, 0.8), "#d6f0fd,#bfe5fa", 0.006))
        size = f"{number(pool[2] - pool[0])},{number(pool[3] - pool[1])}"
        self.put("", node("-", f"{at(middle(pool), 0.01)} water={size}"))
        self.put("", tap_box(1002, pool))
        # A mosaic on the larger free side.
        x, z = (pool[2] + hall[2]) / 2, (pool[1] + pool[3]) / 2
        half = min((hall[2] - pool[2]) / 2 - 0.6, 1.9)
        for k, colour in enumerate(("#8fcdf1", "#ffffff", "#f6c667", "#8fcdf1", "#ffffff")):
            if half - 0.4 * k > 0.2:
                rim = half - 0.4 * k
                self.put("", floor((x - rim, z - rim, x + rim, z + rim), colour, 0.004 + k * 0.001))
        for point in corners(grown(hall, -0.8)):
            if not any(is_in(point, room.box) for room in plan.rooms):  # of the showers
                self.put_low("", "🪴", point, 1.7)
        for k in range(4):
            self.put_low("", "🧺", (pool[0] - 1.5, pool[1] + 1 + 1.3 * k), 0.9)

    def add_changing_rooms(self):
        """Lockers along the walls behind, benches before them."""
        rooms = [area.box for area in self.plan.areas if area.floor == "changing"]
        for west, south, east, north in rooms:
            for k in range(int((east - west - 0.3) / 0.95)):
                x = west + 0.3 + 0.95 * k
                box = (x, south + 0.16, x + 0.88, south + 0.62)
                if self.put_block("", box, 1.35, ("#3fbdb6", "#35aca8")[k % 2]):
                    self.put("", picture("🟡", (x + 0.65, south + 0.66), 0.6, 0.16))
            for k in range(int((north - south - 1) / 0.95)):
                z = south + 0.75 + 0.95 * k
                box = (east - 0.62, z, east - 0.16, z + 0.88)
                if self.put_block("", box, 1.35, ("#35aca8", "#3fbdb6")[k % 2]):
                    self.put("", picture("🟡", (east - 0.66, z + 0.25), 0.6, 0.16))
            x, z = (west + east) / 2, (south + north) / 2
            for place in (x, x + 1.6, x - 1.6):
                box = (place - 0.7, z - 0.2, place + 0.7, z + 0.2)
                if self.put_block("", box, 0.4, "#d8995c"):
                    self.put("", picture("🧺", (place - 0.3, z), 0.4, 0.6),
                             picture("👕", (place + 0.35, z), 0.4, 0.5))
                    break
        self.put("", tap_box(1001, rooms[0]), *(tap_box(1001, room, name="-") for room in rooms[1:]))
        self.add_plate("", 1001, "locker_title", rooms[0])

    def add_lobby(self):
        plan = self.plan
        for k, ((x, z), desk) in enumerate(zip(plan.counters, plan.desks)):
            self.put("", wall((x + 0.75, z - 0.36, x + 1.15, z + 0.36), 0.75, "#c88a50"),
                     picture("🛎", (x + 0.95, z), 0.75, 0.45),
                     picture("scene/cashier", desk, 0, 1, tap(1080, 0.5, 2.4, 0.5), f"casher_{k}"))
        (x, north), (_, south) = plan.counters[0], plan.counters[-1]
        self.put("", tap_box(1080, (x - 2, south - 0.4, x + 2.2, north + 0.4)))
        lobby = plan.areas[0].box
        self.add_plate("", 1080, "casher_title", lobby)
        for point in corners(grown(lobby, -0.8)):
            self.put_low("", "🪴", point, 1.7)
        x, z = plan.vending
        self.put("", wall((x - 0.45, z - 0.2, x + 0.45, z + 0.2), 1.7, "#e0564d"),
                 picture("🥤", (x, z + 0.25), 0.75, 0.75),
                 node("s01_qian", at((x, z), 2.5),
                      node("-", "bubble click=1079", node("-", "img 44x44 = 🪙"))),
                 tap_box(1079, (x - 0.6, z - 0.6, x + 0.6, z + 0.6), 1.9))
        # Free lockers are counted over the gate, the units on the player's right.
        z = lobby[3]
        gate = [door[0] for door in plan.doors if door[1] == z]
        x = sum(gate) / len(gate)
        for bit in range(3):
            self.put("jishupai_01", node(f"bit_{bit}", at((x + (bit - 1) * 0.7, z), 2.2),
                                         node("{0..9}", "pic=scene/digit_{} scale=0.7")))
        for building, point in ((1001, plan.changing_in), (1002, middle(plan.pool.box)),
                                (1080, plan.counters[len(plan.counters) // 2])):
            self.add_effect(f"speed_{building}", point, "⚡", f"effect={building}")

    def add_effect(self, name, point, glyph, words=""):
        self.put("effect", node(name, f"{at(point, 1)} fx={glyph} loop {words}".strip()))

    # Rooms of services.

    def add_plate(self, top, building, key, box):
        """A small wooden plate with the room's name."""
        point, height, (right, up) = self.plates.put(top, box, key)
        self.put(top, node("-", f"{at(point, height)} plate by={right},{up} click={building}",
                           node("-", f"img 20x20 = {SYMBOLS[building]}"),
                           node("-", f"text says={key}")))

    def add_room(self, room):
        top = room.shown_by
        self.put(top, tap_box(room.id, room.box))
        self.add_plate(top, room.id, self.services[room.id]["buildname"], room.box)
        self.add_effect(f"speed_{room.id}", middle(room.box), "⚡", f"effect={room.id}")
        for name in room.closed_by:
            bar = wall(self.centre.gap(room.door), 0.9, "#e0a060", "-")
            root, _, child = name.partition("/")
            sign = picture("🚧", room.door, 0, 1.1)
            self.put(root, *([node(child, "", bar, sign)] if child else [bar, sign]))
        x, z = middle(room.box)
        if room.id == 1003:
            self.add_showers(room)
        if room.id == 1006:
            self.put(top, picture("🔥", (x, z), 0, 1.6, "", "s01_sangna"))
            for side in (-0.7, 0.7):
                self.put_low(top, "🪨", (x + side, z), 0.8)
            self.add_effect("fx_sauna", (x, z), "♨")
        if room.id == 1013:
            self.add_dance_floor(room)
        if room.id == 1010:
            self.add_stage(room)

    def add_showers(self, room):
        """Glass between the seats, as long as the ways allow."""
        seats = sorted(room.seats)
        step = seats[1].x - seats[0].x
        # Whoever taps between two showers means them, too.
        row = (seats[0].x - step / 2, seats[0].z - 1.2, seats[-1].x + step / 2, seats[0].z - 0.9)
        self.put("", tap_box(room.id, row, 2.5, name="-"))
        for k in range(len(seats) + 1):
            x = seats[0].x + step * (k - 0.5)
            back = seats[0].z - 1.2
            for length in (1.6, 1.3, 1, 0.7):
                if self.put_block("", (x - 0.05, back, x + 0.05, back + length), 1.1, "#e9f7ffc0"):
                    break

    def add_dance_floor(self, room):
        x, z = middle(room.box)
        colours = ("#ff8ac2", "#7ad7ff", "#ffe07a", "#a58bff")
        for column in range(-2, 2):
            for row in range(-2, 2):
                west, south = x + column * 1.3, z + row * 1.3
                self.put(room.shown_by, floor((west, south, west + 1.24, south + 1.24),
                                              colours[(column + 2 * row) % 4], 0.01))
        self.put(room.shown_by, picture("🪩", (x, z), 2.4, 1.5))

    def add_stage(self, room):
        faced = [self.centre.faced(seat) for seat in room.seats]
        x, z = (sum(places) / len(faced) for places in zip(*faced))
        self.put(room.shown_by, floor((x - 2.5, z - 1.5, x + 2.5, z + 1.5), GOLD, 0.009),
                 floor((x - 2.3, z - 1.3, x + 2.3, z + 1.3), "#c9524e", 0.01))
        for k, dancer in enumerate("💃🕺💃"):
            place = (x + (k - 1) * 1.3, z)
            self.put(room.shown_by, picture(dancer, place, 0, 1.9, "", f"npc_dance_0{k + 1}"))

    def add_seats(self, room):
        service = self.services[room.id]
        for k, seat in enumerate(room.seats):
            name = f"{service['create_npc']}{k}"
            self.put(room.shown_by,
                     node(f"pale_{name}", at(seat), *furniture(room.id, k, seat.look, PALE)),
                     node(name, f"{at(seat)} replaces=pale_{name}",
                          *furniture(room.id, k, seat.look),
                          # Whoever buys it is cheered, and more for a new room.
                          node("-", f"at=0,1.5,0 scale={1 if k else 2.5} fx=🎉")))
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
            lines += node(top, self.words.get(top, ""), *nodes)
        return lines


def scene_file(centre):
    return Scene(centre).lines()
