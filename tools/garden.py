"""What lies around a bath centre, in strips along its walls.

Sea, sand and grass lie behind it, a flower bed and streets before it. The player looks south-east:
what stands farther north or west is nearer to him. Nothing tall stands before a room.
"""

import math
import random

from ground import grown, is_in, overlap
from scene_words import at, floor, node, number, picture

GRASS = "#b9e193,#b0db88"
SAND = "#f8e4b6,#f3dba6"
PAVING = "#efe2c0,#e6d6ae"
ASPHALT = "#8b90a6"
LINES = "#ffffff"
KERB = "#f6ecd4"
SEA = "#5cc3ee,#7fd3f4"
SURF = "#c9eefb"

LAWN, BEACH = 5.5, 5.5  # how wide the strips behind the centre are
STREET = 4.6
FLOWERS = "🌿🌷🌿🌻🌿🌺🌿🌼"
# How far behind its foot something tall still hides the ground, for each unit of its height.
HIDES = 1.5


class Garden:
    def __init__(self, plan, areas, is_free):
        self.plan, self.areas, self.is_free = plan, areas, is_free
        self.random = random.Random(plan.scene)
        boxes = [area.box for area in areas]
        self.west, self.south = min(box[0] for box in boxes), min(box[1] for box in boxes)
        self.east, self.north = max(box[2] for box in boxes), max(box[3] for box in boxes)
        self.nodes = []
        # Points with how far others keep away.
        self.taken = [(point, size * 0.6) for _, point, size, *_ in plan.things]
        self.add_ground()
        self.add_streets()
        self.add_entrance()
        self.add_flower_beds()
        self.add_beach()
        self.add_trees()

    def put(self, *nodes):
        self.nodes += nodes

    def add_ground(self):
        far = 70
        grass = (self.west - far, self.south - LAWN, self.east + LAWN, self.north + far)
        self.shore = (grass[0], grass[1] - BEACH, grass[2] + BEACH, grass[3])
        sea = grown(self.shore, far)
        x, z = (sea[0] + sea[2]) / 2, (sea[1] + sea[3]) / 2
        size = f"{number(sea[2] - sea[0])},{number(sea[3] - sea[1])}"
        self.put(node("-", f"{at((x, z), -0.09)} water={size},{SEA}"))
        for rim, colour, level in ((1.6, SURF, -0.08), (0.5, "#ffffff", -0.075), (0, SAND, -0.07)):
            west, south, east, north = self.shore
            self.put(floor((west, south - rim, east + rim, north), colour, level))
        self.put(floor(grass, GRASS, -0.06))
        self.grass = grass

    def add_streets(self):
        """Guests come along the northern street; the western one frames the picture."""
        paving = self.plan.paving[0]
        north = (self.grass[0], paving[3], self.grass[2], paving[3] + STREET)
        right = self.west - 4.6
        west = (right - STREET, self.grass[1], right, north[3] + 60)
        self.streets = [north, west]
        self.street_corner = (west[2], north[1])
        for box in (north, west):
            self.put(floor(grown(box, 0.35), KERB, -0.05))
        for box in (north, west):
            self.put(floor(box, ASPHALT, -0.04))
        x, z = (west[0] + west[2]) / 2, (north[1] + north[3]) / 2
        for k in range(60):
            a, b = west[2] + 1.5 + k * 3, north[1] - 1.5 - k * 3
            if a + 1.4 < north[2]:
                self.put(floor((a, z - 0.08, a + 1.4, z + 0.08), LINES, -0.03))
            if b - 1.4 > west[1]:
                self.put(floor((x - 0.08, b - 1.4, x + 0.08, b), LINES, -0.03))
        self.put(floor((west[2] + 0.3, paving[1], self.grass[2], paving[3] - 0.3), PAVING, -0.03))
        traffic = ((1.2, -9, "🚕", 1.5), (3.4, -20, "🚌", 2.6), (1.3, -28, "🛵", 1.4),
                   (3.4, -36, "🚙", 1.5), (1.2, -44, "🚐", 1.9), (3.3, -55, "🚕", 1.5))
        for aside, along, glyph, size in traffic:
            point = (west[0] + aside, north[1] + along)
            if point[1] > west[1]:
                self.put(picture(glyph, point, 0, size))
        # Guests come and go by bus. It stands where it hides none of them.
        for x, z in (self.plan.paths["1000_1001"][0], self.plan.way_out[-1]):
            place = (x + z + 3 - (north[1] + 1.6), north[1] + 1.6)
            self.put(picture("🚌", place, 0, 2.6), picture("🚏", (x + 1.4, north[1] - 0.3), 0, 1.7))
            self.taken.append((place, 4))

    def add_entrance(self):
        """A carpet between lanterns, from the gate to the street."""
        gate = self.plan.areas[0].box[3]
        _, south, _, north = self.plan.paving[1]
        doors = [door[0] for door in self.plan.doors if door[1] == gate]
        x = sum(doors) / len(doors)
        half = (max(doors) - min(doors)) / 2 + 0.9
        self.put(floor((x - half - 0.6, south, x + half + 0.6, north + 0.3), PAVING, -0.025))
        end = gate + 3
        self.put(floor((x - half + 0.1, gate + 0.1, x + half - 0.1, end), "#e9b65c", -0.02))
        self.put(floor((x - half + 0.25, gate + 0.1, x + half - 0.25, end - 0.15), "#cf5148", -0.015))
        for side in (-half - 0.35, half + 0.35):
            self.put(picture("🏮", (x + side, gate + 0.5), 0, 1.4))
        for k in range(1, int((north - gate) / 4) + 1):
            for side in (-half - 1.4, half + 1.4):
                self.add_low("🪴" if k % 2 else "🌳", (x + side, gate + 4 * k), 1.3)

    def add_low(self, glyph, point, size):
        if self.is_clear(point, 0.5):
            self.put(picture(glyph, point, 0, size))
            self.taken.append((point, 0.8))

    def is_clear(self, point, gap):
        """Whether nothing is there: no room, no way, no street, nothing planted."""
        x, z = point
        box = (x - gap, z - gap, x + gap, z + gap)
        west, south, east, north = self.shore
        return (
            west < x < east - 0.6 and south + 0.6 < z < north
            and not any(overlap(box, area.box) for area in self.areas)
            and not any(overlap(box, grown(street, 0.4)) for street in self.streets)
            and not any(overlap(box, paving) for paving in self.plan.paving)
            and all(math.dist(point, other) > gap + far for other, far in self.taken)
            and self.is_free(box)
        )

    def hides_a_room(self, point, height):
        x, z = point
        return any(
            is_in((x + way + side, z - way + side), grown(area.box, 0.3))
            for way in (height * HIDES * k / 8 / math.sqrt(2) for k in range(9))
            for side in (-height * 0.3, 0, height * 0.3)
            for area in self.areas
        )

    def add_flower_beds(self):
        """Along all walls that look to the player."""
        for area in self.areas:
            west, south, east, north = area.box
            sides = [((west - 0.8, z), k) for k, z in enumerate(self.steps(south, north))]
            sides += [((x, north + 0.8), k) for k, x in enumerate(self.steps(west, east))]
            for point, k in sides:
                if self.is_clear(point, 0.35):
                    glyph = FLOWERS[k % len(FLOWERS)]
                    self.put(picture(glyph, point, 0, 0.95 if glyph == "🌿" else 0.85))
                    self.taken.append((point, 0.1))

    @staticmethod
    def steps(start, end):
        count = max(int((end - start) / 1.05), 1)
        return [start + (end - start) * (k + 0.5) / count for k in range(count)]

    def add_beach(self):
        """Palms, parasols and boats, at even distances along the shore."""
        _, south, east, _ = self.shore
        for k in range(40):
            way = 2 + 4.2 * k
            glyph, size = (("🌴", 4), ("🏖", 2.6), ("🌴", 3.6), ("⛱", 1.9))[k % 4]
            inland = 3.2 if glyph == "🌴" else 2
            for point in ((east - way, south + inland), (east - inland, south + way)):
                if self.is_clear(point, 0.6) and not self.hides_a_room(point, size):
                    self.put(picture(glyph, point, 0, size))
                    self.taken.append((point, 1.2))
        for x, z, glyph, size in ((-14, -6, "⛵", 3.6), (5, 17, "⛵", 3), (-34, -8, "🚤", 2),
                                  (7, 40, "🛥", 3), (-52, -9, "⛵", 3.4)):
            self.put(picture(glyph, (east + x, south + z), -0.09, size))

    def add_trees(self):
        """Trees on the lawn where they hide nothing, and small plants elsewhere."""
        for _ in range(6000):
            spot = (self.random.uniform(self.west - 16, self.grass[2] - 1),
                    self.random.uniform(self.grass[1] + 1, self.north + 30))
            glyph, size = self.random.choice((("🌳", 3.6), ("🌳", 3.2), ("🌲", 3.4), ("🌴", 3.6)))
            if self.hides_a_room(spot, size):
                glyph, size = self.random.choice("🌷🌼🌻🌺🌿🌿"), 0.8
            if self.is_clear(spot, 1.2 if size > 1 else 0.9):
                self.put(picture(glyph, spot, 0, size * self.random.uniform(0.9, 1.1)))
                self.taken.append((spot, 2.6 if size > 1 else 1.3))
        for glyph, point, size, *name in self.plan.things:
            self.put(picture(glyph, point, 0, size, "", *name))
