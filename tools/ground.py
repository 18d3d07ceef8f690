"""Ground plans: points, boxes, walls, and ways between them.

Points are (x, z), boxes (west, south, east, north).
"""

import math
from itertools import pairwise

BODY = 0.25  # how far people keep from walls and furniture
DOOR = 1.8  # width of a doorway


class PlanError(Exception):
    pass


def shift(point, x, z):
    return (round(point[0] + x, 3), round(point[1] + z, 3))


def blend(a, b, share):
    return shift(a, (b[0] - a[0]) * share, (b[1] - a[1]) * share)


def middle(box):
    return ((box[0] + box[2]) / 2, (box[1] + box[3]) / 2)


def grown(box, gap):
    return (box[0] - gap, box[1] - gap, box[2] + gap, box[3] + gap)


def square(point, half):
    return grown((*point[:2], *point[:2]), half)


def corners(box):
    return [(x, z) for x in (box[0], box[2]) for z in (box[1], box[3])]


def is_in(point, box):
    return box[0] < point[0] < box[2] and box[1] < point[1] < box[3]


def overlap(a, b):
    return a[0] < b[2] and b[0] < a[2] and a[1] < b[3] and b[1] < a[3]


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


def beside(door):
    """Points to turn at on both sides of a door."""
    return [shift(door, *step) for step in ((0, 0.6), (0, -0.6), (0.6, 0), (-0.6, 0))]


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


class Ways:
    """Finds the shortest ways between points that keep clear of solid things."""

    def __init__(self, solids, turns):
        self.solids = solids
        self.turns = turns  # where a way may turn
        self.seen = {}

    def is_free(self, a, b):
        if (a, b) not in self.seen:
            self.seen[a, b] = not any(crosses(a, b, box, BODY) for box in self.solids)
        return self.seen[a, b]

    def find(self, a, b, most):
        """The shortest way with at most so many points."""
        ways = {a: (0.0, [a])}  # by where they end; each round adds a point
        best = None
        for _ in range(most - 1):
            for end, (length, way) in ways.items():
                if self.is_free(end, b):
                    total = length + math.dist(end, b)
                    if best is None or total < best[0] - 0.05:
                        best = (total, way + [b])
            further = {}
            for end, (length, way) in ways.items():
                for turn in self.turns:
                    total = length + math.dist(end, turn)
                    is_shorter = turn not in further or total < further[turn][0]
                    if is_shorter and turn not in way and self.is_free(end, turn):
                        further[turn] = (total, way + [turn])
            ways = further
        if not best:
            raise PlanError(f"no way leads from {a} to {b} with {most} points")
        return best[1]
