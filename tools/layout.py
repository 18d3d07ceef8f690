#!/usr/bin/env python3
"""Lays out the bath centres: writes their walking paths, their places and their scene files.

    tools/layout.py

The floor plans stand in floor_plans.py: rooms, doors, seats, counters. This script builds walls
around the rooms, finds the ways through the doors and puts the furniture where the seats are. Run
it after a change of a plan and commit what it writes. All points are (x, z) on the ground.
"""

import math
from itertools import combinations, pairwise
from pathlib import Path

from floor_plans import PLANS
from scene_files import camera_file, scene_file

ROOT = Path(__file__).resolve().parent.parent

BODY = 0.25  # how far a bather keeps from walls and furniture
DOOR = 1.8  # width of a doorway


class PlanError(Exception):
    pass


# --- Geometry ------------------------------------------------------------------------------------


STEPS = ((0, 0.6), (0, -0.6), (0.6, 0), (-0.6, 0))


def shift(point, x, z):
    return (round(point[0] + x, 3), round(point[1] + z, 3))


def overlap(a, b):
    return a[0] < b[2] and b[0] < a[2] and a[1] < b[3] and b[1] < a[3]


def blend(a, b, share):
    return shift(a, (b[0] - a[0]) * share, (b[1] - a[1]) * share)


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


def spread(line, count):
    """Points at even distances from the beginning of a line to its end."""
    step = sum(math.dist(a, b) for a, b in pairwise(line)) / (count - 1)
    points, left = [line[0]], step
    for a, b in pairwise(line):
        length = math.dist(a, b)
        while left < length - 1e-6:
            points.append(blend(a, b, left / length))
            left += step
        left -= length
    return points + [line[-1]]


def split(path, count):
    """The same way with more points: the longest stretch is halved until there are enough."""
    path = list(path)
    while len(path) < count:
        i = max(range(len(path) - 1), key=lambda i: math.dist(path[i], path[i + 1]))
        path.insert(i + 1, blend(path[i], path[i + 1], 0.5))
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
            raise PlanError(f"no way leads from {a} to {b} with {most} points")
        return best[1]


# --- Centres -------------------------------------------------------------------------------------


def around(box, gap):
    """The corners to turn at on the way around a box."""
    x0, z0, x1, z1 = box
    return [(x, z) for x in (x0 - gap, x1 + gap) for z in (z0 - gap, z1 + gap)]


def square(point, half):
    x, z = point[:2]
    return (x - half, z - half, x + half, z + half)


class Centre:
    """A bath centre, built from its plan."""

    def __init__(self, plan):
        self.plan = plan
        doors = plan.doors + [room.door for room in plan.rooms if room.door]
        self.walls = build_walls(plan.areas + plan.rooms, doors)
        self.walls += [wall for room in plan.rooms for wall in self.screens(room)]
        solids = [wall.box for wall in self.walls] + [plan.pool.box, square(plan.vending, 0.4)]
        solids += [square(blend(*ends, 0.7), 0.3) for ends in zip(plan.counters, plan.desks)]
        for room in plan.rooms:
            if room.id != 1013:  # dancers have the floor to themselves
                solids += [square(self.faced(seat, 0.8), 0.35) for seat in room.seats]
        corners = [shift(door, *step) for door in doors for step in STEPS]
        self.ways = Ways(solids, corners + around(plan.pool.box, 0.6))
        self.paths = {}
        self.add_fixed()
        self.add_links()
        for room in plan.rooms:
            self.add_ways_to_seats(room)
        self.add_points()

    def screens(self, room):
        """Walls between the seats of services whose guests want to be alone."""
        if room.id not in (1008, 1012, 1014):
            return
        for seat, other in pairwise(room.seats):
            if seat.look != other.look:
                continue
            x, z = blend(seat, other, 0.5)
            is_level = seat.look[1] == 0
            place = x + seat.look[0] / 2 if is_level else z + seat.look[1] / 2
            yield Wall(room.shown_by, is_level, z if is_level else x, place - 1.2, place + 1.2)

    def gap(self, door):
        """The doorway as a piece of wall."""
        is_level = any(wall.is_level and wall.line == door[1] for wall in self.walls)
        place, line = door if is_level else reversed(door)
        return Wall("", is_level, line, place - DOOR / 2, place + DOOR / 2).box

    def is_quiet(self, point):
        """Whether nobody walks or waits near a point."""
        box = square(point, 0.6)
        ways = list(self.paths.values()) + [room.queue for room in self.plan.rooms]
        ways.append(self.plan.changing_queue)
        return not any(crosses(a, b, box, 0) for way in ways for a, b in pairwise(way))

    def faced(self, seat, share=1):
        return shift(seat, seat.look[0] * share, seat.look[1] * share)

    def add(self, name, ways, start, end):
        path = self.plan.paths.get(name)
        if not path:
            most = self.plan.path_points.get(name, self.plan.longest)
            path = ways.find(start, end, most)
        self.paths[name] = path

    def add_fixed(self):
        """The ways that all bathers take."""
        plan = self.plan
        for name in ("1000_1001", "1000_1001_sp", "1000_1005"):
            self.paths[name] = plan.paths[name]
        self.add("1001_1002", self.ways, plan.changing_in, plan.pool.ladder)
        self.add("1005_1080", self.ways, plan.changing_out, plan.pay)
        for k, counter in enumerate(plan.counters):
            # Whoever comes joins the end of the queue.
            self.paths[f"1080_in_{k}"] = [plan.pay, shift(counter, -plan.tail, 0)]
            out = f"1080_out_{k}"
            self.paths[out] = plan.paths.get(out) or [counter] + plan.way_out

    def add_links(self):
        """From each building to the others."""
        arrive = {1002: self.plan.pool.exit, 1005: self.plan.changing_out}
        leave = dict(arrive)
        for room in self.plan.rooms:
            arrive[room.id] = room.enter
            leave[room.id] = room.onward or room.leave or room.enter
        for a, b in combinations(sorted(arrive), 2):
            # Those who change at last come from a service, whichever of the two counts first.
            end = leave[b] if a == 1005 else arrive[b]
            self.add(f"{a}_{b}", self.ways, leave[a], end)

    def add_ways_to_seats(self, room):
        west, south, east, north = room.box
        near = (west - 3, south - 3, east + 3, north + 3)
        solids = [box for box in self.ways.solids if overlap(box, near)]
        corners = [shift(room.door, *step) for step in STEPS] if room.door else []
        for seat in room.seats:
            corners += around(square(seat, 0.2), 0.45)
        for k, seat in enumerate(room.seats):
            others = [square(other, 0.2) for other in room.seats if other != seat]
            ways = Ways(solids + others, corners)
            end = shift(seat, *seat.reach)
            self.add(f"{room.id}_in_{k}", ways, room.enter, end)
            if room.leave:
                self.add(f"{room.id}_out_{k}", ways, end, room.leave)

    def add_points(self):
        """Divides long stretches until the paths have their number of points."""
        for name, count in self.plan.path_points.items():
            if name in self.paths:
                self.paths[name] = split(self.paths[name], count)
        for room in self.plan.rooms:
            for k in range(0 if room.leave else len(room.seats)):
                self.paths[f"{room.id}_out_{k}"] = self.paths[f"{room.id}_in_{k}"][::-1]
        if self.plan.points:
            missing = self.plan.points - sum(map(len, self.paths.values()))
            if missing < 0:
                raise PlanError(f"scene {self.plan.scene}: {-missing} points too many")
            for _ in range(missing):
                name = max(self.paths, key=self.longest_stretch)
                self.paths[name] = split(self.paths[name], len(self.paths[name]) + 1)

    def longest_stretch(self, name):
        path = self.paths[name]
        is_done = name in self.plan.paths or len(path) >= self.plan.longest
        if is_done or "_in_" in name or "_out_" in name:
            return 0
        return max(math.dist(a, b) for a, b in pairwise(path))

    def places(self):
        """The places of every building: where it serves, where people wait, what it faces."""
        plan, pool = self.plan, self.pool_places()
        places = {
            1001: ([plan.changing_in], spread(plan.changing_queue, 9),
                   [plan.changing_in] if plan.scene else []),
            1002: (pool, [], [shift(place, 1 if k % 2 else -1, 0) for k, place in enumerate(pool)]),
            1005: UNREAD_PLACES,
            1079: ([], [], [plan.vending]),
            1080: (plan.counters, plan.packets, plan.desks),
        }
        for room in plan.rooms:
            spots = [(seat.x, seat.z) for seat in room.seats]
            faced = [] if room.id == 1003 else [self.faced(seat) for seat in room.seats]
            places[room.id] = (spots + faced, spread(room.queue, 9), spots)
        return dict(sorted(places.items()))

    def pool_places(self):
        """Fifteen places in the water. Newcomers take the first, so these lie by the ladder."""
        west, south, east, north = self.plan.pool.box
        places = [
            (round(west + (east - west) * (column + 0.5 + 0.2 * (row % 2)) / 5.2, 2),
             round(south + (north - south) * (row + 0.5) / 3, 2))
            for column in range(5) for row in range(3)
        ]
        return sorted(places, key=lambda place: math.dist(place, self.plan.pool.ladder))


# The way-out changing room's places lie in a row of their own: nobody stands there.
UNREAD_PLACES = tuple(
    spread([(column, 14.12), (column, 81.7)], count)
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
