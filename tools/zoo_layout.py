#!/usr/bin/env python3
"""Lays out the zoo: writes its ways, its places, its scene and what stands in it.

    tools/zoo_layout.py

The plan stands in zoo_plan.py. Run this after a change of the plan and commit what it writes.
"""

import csv
import math
import random
from pathlib import Path

import zoo_plan as plan
from ground import Ways, blend, corners, grown, shift
from layout import points, write
from zoo_scenery import write_scenery

ROOT = Path(__file__).resolve().parent.parent


def read(name):
    with open(ROOT / "tables" / f"{name}.csv", newline="") as file:
        return list(csv.DictReader(file))


# Places along a fence, in the order in which they fill: few visitors stand apart.
ORDER = (4, 7, 1, 9, 5, 2, 8, 0, 6, 3)
SEAT_WIDTH = 3.4


class LittleZoo:
    """A pen, the places around it, and the strolls of its animals."""

    def __init__(self, row, position, given):
        self.id = int(row["key"])
        self.row = row
        self.centre = (float(position["x"]), float(position["z"]))
        self.plan = plan.PENS[self.id]
        self.random = random.Random(self.id)
        (x, z), (width, depth) = self.centre, self.plan.half
        self.fence = (x - width, z - depth, x + width, z + depth)
        if self.plan.side == "n":
            (first, seats), (spot, spots) = (
                (tuple(map(float, given[column].split("|")[:2])), given[column].count("|") // 2 + 1)
                for column in ("visitPosList", "animalPosList"))
            self.seats = self.beside_the_first(first, seats)
            self.arrival = (x, first[1] + 5.5)
            self.spots = [spot] + self.anywhere(spots - 1)
        else:
            self.seats = [shift(self.centre, width + 3, SEAT_WIDTH * (k - 4.5)) for k in ORDER]
            self.arrival = shift(self.centre, width + 8, 0)
            self.spots = [shift(self.centre, 3, -5)] + self.anywhere(12)

    def beside_the_first(self, first, count):
        """In rows along the fence."""
        west = first[0] - (first[0] - self.fence[0]) // SEAT_WIDTH * SEAT_WIDTH
        row = [west + SEAT_WIDTH * k for k in ORDER]
        row.remove(min(row, key=lambda x: abs(x - first[0])))
        places = [first] + [(x, first[1]) for x in row]
        while len(places) < count:
            places.append(shift(places[len(places) - 10], 0, 3))
        return places

    def anywhere(self, count):
        """Spots all around the pen, close to the fence."""
        steps = [4 * k / count for k in range(count)]
        self.random.shuffle(steps)
        return [self.beside_fence(step) for step in steps]

    def beside_fence(self, way, gap=5.5):
        """A place on the round along the fence, which has four sides."""
        side, share = divmod(way % 4, 1)
        width, depth = (half - gap for half in self.plan.half)
        ends = [(width, -depth), (width, depth), (-width, depth), (-width, -depth)]
        return shift(blend(ends[int(side)], ends[(int(side) + 1) % 4], share), *self.centre)

    def strolls(self):
        """Named ways. The animal that comes with the pen has its middle, the others walk along the
        fence, each on a part of the round."""
        first, *others = self.row["path"].split("|")
        yield first, [shift(self.centre, -5, -2), shift(self.centre, 6, 3)]
        for number, name in enumerate(others):
            start, way = 4 * number / len(others), 1 if number % 2 else -1
            turns = [math.floor(start) + 1, math.floor(start) + 2] if way > 0 else \
                [math.ceil(start) - 1, math.ceil(start) - 2]
            gap = (5.5, 10, 7.5)[number % 3]
            yield name, [self.beside_fence(step, gap) for step in (start, *turns)]


class Zoo:
    def __init__(self):
        positions = {row["littlezoo"]: row for row in read("zoo/little_zoo_pos")}
        given = {row["littlezoo"]: row for row in read("zoo/little_zoo_place")}
        self.little_zoos = {
            int(row["key"]): LittleZoo(row, positions[row["key"]], given.get(row["key"]))
            for row in read("zoo/buildup") if int(row["key"]) in plan.PENS
        }
        self.offsets = {}  # how far west of the first group's each other ground lies
        width = 0
        for group in read("zoo/group"):
            self.offsets[group["key"]] = width
            width += float(group["groundsize"])
        self.paths = {}
        self.add_ways_between_pens()
        self.add_ways_at_the_entrance()
        self.add_roads()
        self.add_ways_to_the_exit_gates()
        self.add_ships_and_shuttles()
        for little_zoo in self.little_zoos.values():
            self.paths.update(little_zoo.strolls())

    def add_ways_between_pens(self):
        """Visitors keep different distances from the fences, so that they don't walk in a row."""
        solids = [grown(zoo.fence, 1.5) for zoo in self.little_zoos.values()]
        solids += [plan.BOOTHS, *plan.LAWNS]
        self.guides = guides = [
            Ways(solids, [point for box in solids for point in corners(grown(box, gap))])
            for gap in (1, 2.2, 3.4)
        ]
        ends = {zoo.id: zoo.arrival for zoo in self.little_zoos.values()}
        ends[1006] = (2, 30)  # was never built
        for number, row in enumerate(read("common/path")):
            start = ends.get(int(row["startid"]), plan.ENTRY)
            end = ends.get(int(row["endid"]), plan.EXIT)
            self.paths[row["path"]] = guides[number % 3].find(start, end, 12)
        self.paths["path_1000_out"] = guides[0].find(plan.ENTRY, plan.EXIT, 12)

    def add_ways_at_the_entrance(self):
        self.paths["path_touristwalk_into0"] = [plan.STAIRS, plan.SQUARE]
        for number, gate in enumerate(plan.GATES, 1):
            self.paths[f"path_touristwalk_into{number}"] = [plan.SQUARE, gate]
        self.paths["path_touristwalk_out"] = [plan.EXIT, plan.STAIRS]
        self.paths["path_touristwalk_ground"] = [plan.EXIT, (plan.KERB, -34)]
        self.paths["path_tourist_intoupline"] = self.beside_lanes(plan.KERB)

    def beside_lanes(self, x):
        return [(x, plan.LANES[lane]) for lane in plan.GROUP_LANES]

    def add_roads(self):
        """Cars turn at right angles only, and need room for it."""
        bridge_in = (plan.MAINLAND, plan.BRIDGE_IN)
        bridge_out = (plan.MAINLAND, plan.BRIDGE_OUT)
        self.paths["path_touristcar_into"] = [
            bridge_in, (plan.RAMP_IN, plan.BRIDGE_IN), (plan.RAMP_IN, plan.RAMP_END)]
        self.paths["path_touristcar_out"] = [
            (plan.RAMP_OUT, plan.RAMP_END), (plan.RAMP_OUT, plan.BRIDGE_OUT), bridge_out]
        self.paths["path_touristcar_intoup1"] = [bridge_in, (plan.ROAD_IN, plan.BRIDGE_IN)]
        self.paths["path_touristcar_intoupline"] = self.beside_lanes(plan.ROAD_IN)
        self.paths["path_touristcar_outupline"] = self.beside_lanes(plan.ROAD_OUT)
        self.paths["path_touristcar_outline"] = [(plan.ROAD_OUT, plan.BRIDGE_OUT), bridge_out]

    def add_ways_to_the_exit_gates(self):
        for zoo in self.little_zoos.values():
            street = (zoo.fence[0] - 6, zoo.centre[1])
            self.paths[zoo.row["outpath"]] = self.guides[0].find(zoo.arrival, street, 6)
        for row, gate in zip(read("zoo/exitgate"), plan.EXIT_GATES):
            for name in (row["positiveexitgate"], row["negativeexitgate"]):
                self.paths[name] = [plan.WEST_SQUARE, gate]

    def add_ships_and_shuttles(self):
        x, z = plan.LANDING
        self.paths["path_ship_into"] = [(x, 400), (x, z + 16)]
        self.paths["path_train_into"] = [(plan.MAINLAND, z), (x + 30, z)]
        self.paths["path_shiptouristwalk_into"] = [plan.LANDING, plan.SQUARE]
        self.paths["path_shiptouristwalk_out"] = [plan.SQUARE, plan.LANDING]
        self.paths["path_advertlevisitorleave"] = [plan.EXIT, plan.SQUARE, plan.LANDING]
        stop, road = plan.SHUTTLE_STOP, plan.SHUTTLE_ROAD
        west = plan.EXIT_GATES[0][0]
        self.paths["path_shuttlepath1"] = [(west, road + 20), (west, road)]
        self.paths["path_shuttlepath2"] = [stop, shift(stop, 12, 0), (stop[0] + 12, road)]
        self.paths["path_shuttlepath3"] = [(west, road - 6), (west, road - 200)]
        self.paths["path_shuttlevisitorleave"] = [stop, plan.STAIRS]


def write_places(zoo):
    """The places of two pens belong into the table that the bath centre's buildings share."""
    shared = read("zoo/little_zoo_place")
    island = ["littlezoo,visitPosList,animalPosList"]
    for pen in zoo.little_zoos.values():
        if pen.plan.side == "n":
            row = next(row for row in shared if row["littlezoo"] == str(pen.id))
            row |= {"visitPosList": points(pen.seats), "animalPosList": points(pen.spots)}
        else:
            island.append(f"{pen.id},{points(pen.seats)},{points(pen.spots)}")
    write("tables/zoo/island_place.csv", island)
    write("tables/zoo/little_zoo_place.csv",
          [",".join(shared[0])] + [",".join(row.values()) for row in shared])


def main():
    zoo = Zoo()
    write("tables/zoo/zoo_path.csv",
          ["path,points"] + [f"{name},{points(line)}" for name, line in sorted(zoo.paths.items())])
    write_places(zoo)
    write_scenery(zoo, read, write)


if __name__ == "__main__":
    main()
