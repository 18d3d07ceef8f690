#!/usr/bin/env python3
"""Lays out the bath centres: writes their walking paths, their places and their scene files.

    tools/layout.py

The floor plans stand in floor_plans.py: rooms, doors, seats, counters. This script builds walls
around the rooms, finds the ways through the doors and puts the furniture where the seats are. Run
it after a change of a plan and commit what it writes. All points are (x, z) on the ground.
"""

import math
from itertools import pairwise
from pathlib import Path

from floor_plans import PLANS
from scene_files import camera_file, scene_file

ROOT = Path(__file__).resolve().parent.parent

BODY = 0.25  # how far a bather keeps from walls and furniture
QUEUE_SPACE = 0.5
DOOR = 1.8  # width of a doorway


class PlanError(Exception):
    pass


# --- Geometry ------------------------------------------------------------------------------------


STEPS = ((0, 0.6), (0, -0.6), (0.6, 0), (-0.6, 0))


def shift(point, x, z):
    return (point[0] + x, point[1] + z)


def crosses(a, b, box, gap):
    """Whether the straight line from a to b comes closer than the gap to a box."""
    x0, z0, x1, z1 = box
    start, end = 0.0, 1.0
    for p, q, low, high in ((a[0], b[0], x0 - gap, x1 + gap), (a[1], b[1], z0 - gap, z1 + gap)):
        if abs(q - p) < 1e-9:
            if p <= low or p >= high:
                return False
            continue
        enter, leave = sorted(((low - p) / (q - p), (high - p) / (q - p)))
        start, end = max(start, enter), min(end, leave)
        if start >= end:
            return False
    return True


def along(line, count, space):
    """Points at even distances along a line."""
    points, left = [], 0.0
    for a, b in pairwise(line):
        length = math.dist(a, b)
        while left <= length + 1e-6 and len(points) < count:
            share = left / length
            points.append((a[0] + (b[0] - a[0]) * share, a[1] + (b[1] - a[1]) * share))
            left += space
        left -= length
    if len(points) < count:
        raise PlanError(f"the line {line} is too short for {count} places")
    return points


def split(path, count):
    """The same way with more points: the longest stretch is halved until there are enough."""
    path = list(path)
    while len(path) < count:
        i = max(range(len(path) - 1), key=lambda i: math.dist(path[i], path[i + 1]))
        (ax, az), (bx, bz) = path[i], path[i + 1]
        path.insert(i + 1, ((ax + bx) / 2, (az + bz) / 2))
    return path


# --- Walls ---------------------------------------------------------------------------------------


class Wall:
    """A straight piece of wall with the scene object that shows it."""

    THICK = 0.2

    def __init__(self, shown_by, is_level, line, start, end):
        self.shown_by = shown_by
        self.is_level = is_level  # runs along x
        self.line, self.start, self.end = line, start, end

    @property
    def box(self):
        low, high = self.line - self.THICK / 2, self.line + self.THICK / 2
        if self.is_level:
            return (self.start, low, self.end, high)
        return (low, self.start, high, self.end)


def cut(pieces, start, end):
    """Takes an interval out of a list of intervals."""
    left = [(a, min(b, start)) for a, b in pieces] + [(max(a, end), b) for a, b in pieces]
    return [(a, b) for a, b in left if b - a > 0.05]


def build_walls(areas, doors):
    """Walls around the areas, without doors. Neighbours share the wall of the earlier one."""
    walls = []
    for area in areas:
        west, south, east, north = area.box
        for side, is_level, line, start, end in (
            ("n", True, north, west, east),
            ("s", True, south, west, east),
            ("e", False, east, south, north),
            ("w", False, west, south, north),
        ):
            if side in area.open:
                continue
            pieces = [(start, end)]
            for wall in walls:
                if wall.is_level == is_level and wall.line == line:
                    pieces = cut(pieces, wall.start, wall.end)
            for x, z in doors:
                place, on_line = (x, z) if is_level else (z, x)
                if on_line == line:
                    pieces = cut(pieces, place - DOOR / 2, place + DOOR / 2)
            walls += [Wall(area.shown_by, is_level, line, a, b) for a, b in pieces]
    return walls


# --- Ways ----------------------------------------------------------------------------------------


class Ways:
    """Finds the shortest ways between points that keep clear of solid things."""

    def __init__(self, solids, corners):
        self.solids = solids
        self.corners = corners
        self.seen = {}

    def is_free(self, a, b):
        if (a, b) not in self.seen:
            self.seen[a, b] = not any(crosses(a, b, box, BODY) for box in self.solids)
        return self.seen[a, b]

    def find(self, a, b, most):
        """The shortest way with at most so many points."""
        ways = {a: (0.0, [a])}  # to every corner within the points so far
        best = None
        for _ in range(most - 1):
            for end, (length, way) in ways.items():
                if self.is_free(end, b):
                    total = length + math.dist(end, b)
                    if best is None or total < best[0] - 0.05:
                        best = (total, way + [b])
            further = {}
            for end, (length, way) in ways.items():
                for corner in self.corners:
                    if corner in way or not self.is_free(end, corner):
                        continue
                    total = length + math.dist(end, corner)
                    if corner not in further or total < further[corner][0]:
                        further[corner] = (total, way + [corner])
            ways = further
        if not best:
            raise PlanError(f"there is no way from {a} to {b} with {most} points")
        return best[1]


# --- Centres -------------------------------------------------------------------------------------


def around(box, gap):
    """The corners to turn at on the way around a box."""
    x0, z0, x1, z1 = box
    return [(x, z) for x in (x0 - gap, x1 + gap) for z in (z0 - gap, z1 + gap)]


def square(point, half):
    x, z = point
    return (x - half, z - half, x + half, z + half)


class Centre:
    """A bath centre, built from its plan."""

    def __init__(self, plan):
        self.plan = plan
        doors = plan.doors + [room.door for room in plan.rooms if room.door]
        self.walls = build_walls(plan.areas + plan.rooms, doors)
        x, z = plan.counters.first
        self.counters = [(x, z + k * plan.counters.step) for k in range(plan.counters.count)]
        solids = [wall.box for wall in self.walls] + [plan.pool.box]
        solids += [square(shift(counter, 1.1, 0), 0.3) for counter in self.counters]
        for room in plan.rooms:
            solids += [square(self.faced(room, seat, 1), 0.35) for seat in room.seats]
        corners = [shift(door, *step) for door in doors for step in STEPS]
        corners += around(plan.pool.box, 0.6) + list(plan.corners)
        self.ways = Ways(solids, corners)
        self.paths = {}
        self.add_links()
        self.add_ways_to_seats()
        self.add_points()

    def gap(self, door):
        """The doorway as a piece of wall."""
        is_level = any(wall.is_level and wall.line == door[1] for wall in self.walls)
        place, line = door if is_level else reversed(door)
        return Wall("", is_level, line, place - DOOR / 2, place + DOOR / 2).box

    def faced(self, room, seat, far):
        """What a seat faces: away from the way that leads through the room."""
        is_north = room.door and seat[1] > room.door[1]
        return shift(seat, 0, far if is_north else -far)

    def add(self, name, ways, start, end, most=7):
        drawn = self.plan.paths.get(name)
        self.paths[name] = drawn or ways.find(start, end, most)

    def add_links(self):
        plan = self.plan
        for name in ("1000_1001", "1000_1001_sp", "1000_1005"):
            self.paths[name] = plan.paths[name]
        self.add("1001_1002", self.ways, plan.changing_in, plan.pool.ladder)
        enter = {1002: plan.pool.exit, 1005: plan.changing_out}
        leave = dict(enter)
        for room in plan.rooms:
            enter[room.id] = room.enter
            leave[room.id] = room.leave or room.enter
        for a in sorted(enter):
            for b in sorted(enter):
                # Who changes at last comes from a service, whichever of the two counts first.
                end = leave[b] if a == 1005 else enter[b]
                if a < b:
                    self.add(f"{a}_{b}", self.ways, leave[a], end)
        self.add("1005_1080", self.ways, plan.changing_out, plan.counters.enter)

    def add_ways_to_seats(self):
        for room in self.plan.rooms:
            for k, seat in enumerate(room.seats):
                ways = self.ways_past_others(room, seat)
                self.add(f"{room.id}_in_{k}", ways, room.enter, seat)
                self.add(f"{room.id}_out_{k}", ways, seat, room.leave or room.enter)
        counters = self.plan.counters
        for k, counter in enumerate(self.counters):
            drawn = self.plan.paths
            tail = shift(counter, -1.45, 0)
            self.paths[f"1080_in_{k}"] = [counters.enter, tail]
            self.paths[f"1080_out_{k}"] = drawn.get(f"1080_out_{k}", [counter] + counters.way_out)

    def ways_past_others(self, room, own):
        solids = self.ways.solids + [square(seat, 0.2) for seat in room.seats if seat != own]
        corners = [shift(room.door, *step) for step in STEPS] if room.door else []
        for seat in room.seats:
            corners += around(square(seat, 0.2), 0.45)
        return Ways(solids, corners)

    def add_points(self):
        """Divides the longest stretches until the paths have their number of points."""
        missing = self.plan.points - sum(map(len, self.paths.values()))
        if missing < 0:
            raise PlanError(f"scene {self.plan.scene}: the paths have {-missing} points too many")
        for _ in range(missing):
            name = max(self.paths, key=self.longest_stretch)
            self.paths[name] = split(self.paths[name], len(self.paths[name]) + 1)

    def longest_stretch(self, name):
        path = self.paths[name]
        if name in self.plan.paths or len(path) >= self.plan.longest:
            return 0
        return max(math.dist(a, b) for a, b in pairwise(path))

    def places(self):
        """The places of every building: where it serves, where people wait, what it faces."""
        plan, pool = self.plan, self.pool_places()
        places = {
            1001: ([plan.changing_in], along(plan.changing_queue, 9, QUEUE_SPACE),
                   [plan.changing_in] if plan.scene else []),
            1002: (pool, [], [shift(place, 1 if k % 2 else -1, 0) for k, place in enumerate(pool)]),
            1005: UNREAD_PLACES,
            1079: ([], [], [plan.vending]),
            1080: (self.counters, plan.packets, [shift(place, 1.6, 0) for place in self.counters]),
        }
        for room in plan.rooms:
            faced = [self.faced(room, seat, 1.3) for seat in room.seats] if room.id != 1003 else []
            places[room.id] = (room.seats + faced, along(room.queue, 9, QUEUE_SPACE), room.seats)
        return dict(sorted(places.items()))

    def pool_places(self):
        """Fifteen places in the water. Newcomers take the first, so these lie by the ladder."""
        west, south, east, north = self.plan.pool.box
        places = [
            (west + (east - west) * (column + 0.5 + 0.2 * (row % 2)) / 5.2,
             south + (north - south) * (row + 0.5) / 3)
            for column in range(5) for row in range(3)
        ]
        return sorted(places, key=lambda place: math.dist(place, self.plan.pool.ladder))


# The way-out changing room's places lie in a row of their own: nobody stands there.
UNREAD_PLACES = tuple(
    [(column, 14.12 + (81.7 - 14.12) * k / (count - 1)) for k in range(count)]
    for column, count in enumerate((21, 20, 25))
)


# --- Files ---------------------------------------------------------------------------------------


def number(value):
    return repr(round(value, 6) + 0).removesuffix(".0")


def points(line):
    return "|".join(f"{number(x)}|{number(z)}" for x, z in line)


def write(path, lines):
    (ROOT / path).write_text("\n".join(lines) + "\n")


def main():
    centres = [Centre(plan) for plan in PLANS]
    write("tables/bath/scene_path.csv", ["path,scene,points"] + [
        f"{name},{centre.plan.scene},{points(path)}"
        for centre in centres for name, path in centre.paths.items()
    ])
    write("tables/bath/scene_place.csv", ["building,scene,visitPosList,waitPosList,animalPosList"] + [
        f"{building},{centre.plan.scene},{','.join(map(points, lists))}"
        for centre in centres for building, lists in centre.places().items()
    ])
    for centre in centres:
        write(f"assets/scenes/scenes{centre.plan.scene + 1:02}.tpl", scene_file(centre))
        write(f"assets/prefabs/easycamera_{centre.plan.scene}.tpl", camera_file(centre))


if __name__ == "__main__":
    main()
