#!/usr/bin/env python3
"""Lays out the bath centres: writes their walking paths, their places and their scene files.

    tools/layout.py

The floor plans stand in floor_plans.py: rooms, doors, seats, counters. From them this script builds
walls, finds the ways through the doors and furnishes the rooms. Run it after a change of a plan and
commit what it writes.
"""

import math
from functools import cached_property
from itertools import combinations, pairwise
from pathlib import Path

from camera_files import camera_file
from floor_plans import PLANS
from ground import (
    DOOR, PlanError, Wall, Ways, beside, blend, build_walls, corners, crosses, grown, overlap,
    shift, split, spread, square,
)
from scene_files import scene_file

ROOT = Path(__file__).resolve().parent.parent

# The places of the changing room on the way out lie by themselves: nobody stands there.
UNREAD_PLACES = tuple(
    spread([(column, 14.12), (column, 81.7)], count) for column, count in enumerate((21, 20, 25))
)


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
        turns = [point for door in doors for point in beside(door)]
        self.ways = Ways(solids, turns + corners(grown(plan.pool.box, 0.6)))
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

    @cached_property
    def walks(self):
        """Every straight piece that somebody walks: along paths, and into and along queues."""
        ways, places = list(self.paths.values()), self.places()
        for room in [None] + self.plan.rooms:
            arrival = self.paths[f"{room.id}_in_0"][0] if room else self.plan.changing_in
            _, queue, _ = places[room.id if room else 1001]
            ways += [[self.paths["1000_1001"][-1] if not room else arrival, place]
                     for place in queue]
            ways.append([arrival] + queue)
        for k, counter in enumerate(self.plan.counters):
            arrival = self.paths[f"1080_in_{k}"][-1]
            ways.append([arrival, shift(counter, -1.8, 0), counter])
        return [piece for way in ways for piece in pairwise(way)]

    def is_free(self, box):
        """Whether nobody walks there."""
        return not any(crosses(a, b, box, 0.1) for a, b in self.walks)

    def faced(self, seat, share=1):
        return shift(seat, seat.look[0] * share, seat.look[1] * share)

    def add(self, name, ways, start, end):
        most = self.plan.path_points.get(name, self.plan.longest)
        self.paths[name] = self.plan.paths.get(name) or ways.find(start, end, most)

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
        solids = [box for box in self.ways.solids if overlap(box, grown(room.box, 3))]
        turns = beside(room.door) if room.door else []
        turns += [point for seat in room.seats for point in corners(square(seat, 0.65))]
        for k, seat in enumerate(room.seats):
            others = [square(other, 0.2) for other in room.seats if other != seat]
            ways = Ways(solids + others, turns)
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
        is_done = (name in self.plan.paths or name in self.plan.path_points
                   or len(path) >= self.plan.longest)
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
        """Fifteen places in the water. Newcomers take the first, which lie on the way out."""
        west, south, east, north = self.plan.pool.box
        places = [
            (round(west + (east - west) * (column + 0.5 + 0.2 * (row % 2)) / 5.2, 2),
             round(south + (north - south) * (row + 0.5) / 3, 2))
            for column in range(5) for row in range(3)
        ]
        pool = self.plan.pool
        return sorted(places, key=lambda p: math.dist(p, pool.ladder) + math.dist(p, pool.exit))


def number(value):
    return repr(round(value, 6) + 0).removesuffix(".0")


def points(line):
    return "|".join(f"{number(x)}|{number(z)}" for x, z in line)


def write(path, lines):
    (ROOT / path).write_text("\n".join(lines) + "\n")


def main():
    paths = ["path,scene,points"]
    places = ["building,scene,visitPosList,waitPosList,animalPosList"]
    for plan in PLANS:
        centre = Centre(plan)
        for name, path in centre.paths.items():
            paths.append(f"{name},{plan.scene},{points(path)}")
        for building, lists in centre.places().items():
            places.append(f"{building},{plan.scene},{','.join(map(points, lists))}")
        write(f"assets/scenes/scenes{plan.scene + 1:02}.tpl", scene_file(centre))
        write(f"assets/prefabs/easycamera_{plan.scene}.tpl", camera_file(centre))
    write("tables/bath/scene_path.csv", paths)
    write("tables/bath/scene_place.csv", places)


if __name__ == "__main__":
    main()
