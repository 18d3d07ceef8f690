"""Finds places for the names and prices of rooms: where they hide neither people nor each other, and the
buttons at the sides of the screen do not hide them.
"""

from camera_files import SCREEN, buttons, common, frames, ground, on_screen, seen
from ground import grown, is_in
from tables import read

OUTER, INNER = 2.1, 0.7  # heights of walls: behind all, between rooms

COIN = 66  # over the vending machine
ARROW = 54  # over the next shower to buy, or aside of the first one, which is in use
EARNINGS = 60  # how far they rise over the counters
LETTER, HEIGHT = 9.6, 26  # of a plate
GAP = 12  # between two of them
NAMES = {row["key"]: row["en_US"]
         for sheet in ("common/translate", "common/more_text") for row in read(sheet)}


class Plates:
    def __init__(self, plan):
        self.rooms = [area.box for area in plan.areas + plan.rooms]
        self.frames = list(frames(plan))
        self.buttons = buttons(plan)
        self.showers = plan.rooms[0]
        self.vending = plan.vending
        self.desks = plan.desks
        self.taken = []  # top-level object, boxes by frame, place and name

    def is_outside(self, point):
        return not any(is_in(point, box) for box in self.rooms)

    def places(self, box):
        """Places with their height, how far aside a plate hangs in pixels, and what speaks against
        them. Nobody walks behind those on a wall behind the room, or outside before it.
        """
        west, south, east, north = box
        for k, share in enumerate((0.35, 0.55, 0.75, 0.95, 0.15)):
            z = south + (north - south) * share
            if self.is_outside((east + 0.8, z)):
                yield (east, z), OUTER, (0, 12), 0.03 * k
            x = east - (east - west) * share
            if self.is_outside((x, south - 0.8)):
                yield (x, south), OUTER, (0, 16), 0.03 * k
                yield (x, south), OUTER, (0, -12), 0.05 + 0.03 * k
        # Higher still, where amounts rise before the wall.
        for share in (0.35, 0.55, 0.75, 0.95):
            z = south + (north - south) * share
            if self.is_outside((east + 0.8, z)):
                yield (east, z), OUTER, (0, 60), 0.15
        for k, share in enumerate((0.5, 0.3, 0.7)):
            z = south + (north - south) * share
            if self.is_outside((west - 0.8, z)):
                yield (west - 0.4, z), 0, (20, -46), 0.4 + 0.03 * k
            x = west + (east - west) * share
            if self.is_outside((x, north + 0.8)):
                yield (x, north + 0.4), 0, (-20, -46), 0.4 + 0.03 * k
        # With rooms all around, on a low wall between them.
        for k, share in enumerate((0, 0.25, 0.5, 0.75)):
            for up in (10, 28):
                against = 0.1 + 0.03 * k + 0.01 * (up - 10)
                yield (east, south + (north - south) * share), INNER + 0.4, (0, up), against
                yield (east - (east - west) * share, south), INNER + 0.4, (0, up), against

    def coin(self, frame):
        x, y = on_screen(self.vending, 2.5, frame)
        return x - COIN / 2, y - COIN / 2, x + COIN / 2, y + COIN / 2

    def arrows(self, frame):
        for k, seat in enumerate(self.showers.seats):
            aside = 0 if k else 1.1
            x, y = on_screen((seat[0] + aside, seat[1] + aside), 3.2, frame)
            yield x - ARROW / 2, y - ARROW / 2, x + ARROW / 2, y + ARROW / 2

    def earnings(self, frame):
        desks = [on_screen(desk, 1.5, frame) for desk in self.desks]
        xs, ys = zip(*desks)
        return min(xs) - COIN / 2, min(ys) - EARNINGS, max(xs) + COIN / 2, max(ys)

    def box(self, place, name, frame):
        point, height, (right, up), _ = place
        x, y = on_screen(point, height, frame)
        half = (38 + LETTER * len(NAMES[name])) / 2
        return x + right - half, y - up - HEIGHT / 2, x + right + half, y - up + HEIGHT / 2

    def over_rooms(self, box, frame):
        """How much of a plate has a floor behind it."""
        size, centre = frame[:2]
        unit = SCREEN[1] / 2 / size
        left, up = seen(centre)
        y = (box[1] + box[3]) / 2
        places = [ground(left - (x - SCREEN[0] / 2) / unit, up - (y - SCREEN[1] / 2) / unit)
                  for x in (box[0], (box[0] + box[2]) / 2, box[2])]
        return sum(not self.is_outside(place) for place in places) / 3

    def cost(self, top, place, name):
        """How much of a plate is hidden, or hides something else. The worst frame counts as much as
        all together.
        """
        costs = []
        for k, frame in enumerate(self.frames):
            if top in frame[2]:
                continue
            box = self.box(place, name, frame)
            whole = (box[2] - box[0]) * HEIGHT
            hidden = sum(common(box, other) for other in [*self.buttons, self.coin(frame)])
            hidden += 0.5 * common(box, self.earnings(frame))
            hidden += 2 * max(common(box, arrow) for arrow in self.arrows(frame))
            hidden += 3 * (whole - common(box, (4, 0, SCREEN[0] - 4, SCREEN[1])))
            hidden += sum(common(box, boxes[k]) for other, boxes, *_ in self.taken
                          if other not in frame[2])
            if place[1] != OUTER:
                hidden += 0.4 * whole * self.over_rooms(box, frame)
            costs.append(hidden / whole)
        return sum(costs) / len(costs) + max(costs) + place[3]

    def put(self, top, box, name):
        """The place of a plate over the room of an object, with its height and pixels aside."""
        best = min(self.places(box), key=lambda place: self.cost(top, place, name))
        boxes = [grown(self.box(best, name, frame), GAP) for frame in self.frames]
        self.taken.append((top, boxes, best, name))
        return best[:3]

    def seen_in(self, view, services):
        """The boxes of the plates that show in a view when there are so many services."""
        return [self.box(place, name, view) for top, _, place, name in self.taken
                if top not in self.frames[services - 1][2]]
