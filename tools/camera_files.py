"""Writes the camera of a bath centre, which opens on what stands there and the next room."""

import math

from ground import corners, middle
from scene_words import at, node, number
from tables import read

# The player looks south-east and down on the ground from so far away.
PITCH, YAW, DISTANCE = 43, 135, 60
SCREEN = (720, 1280)
MARGIN = 8  # pixels at both sides
TOP, BOTTOM = 100, 1036  # between the balances and the card of the task
WIDEST = 44  # half the height of the largest view: people stay large enough to be seen
REACH = 52  # of one that has to show the price of a far room
WALL = 2.1

# What lies over the scene, in pixels from the upper left: buttons, balances, the card of the task.
BUTTONS = [(0, 80, 116, 420), (604, 80, 720, 538), (0, 0, 720, 72), (0, 1046, 720, 1280)]
CHEST = (604, 538, 720, 650)  # from the second centre on
OFFERS = (0, 420, 116, 640)  # come and go; they may hide names, but no price
PRICE, PRICE_UP = (230, 60), 1.2  # of the next room: its pixels, and how high it hangs

UP = math.sin(math.radians(PITCH))


def seen(point, height=0):
    """How far left and how far up a point shows, in units."""
    x, z = point
    left, ahead = (x + z) / math.sqrt(2), (x - z) / math.sqrt(2)
    return left, ahead * UP + height * math.cos(math.radians(PITCH))


def ground(left, up):
    """The point of the ground that shows there."""
    ahead = up / UP
    return ((left + ahead) / math.sqrt(2), (left - ahead) / math.sqrt(2))


def on_screen(point, height, frame):
    size, centre = frame[:2]
    unit = SCREEN[1] / 2 / size
    left, up = seen(point, height)
    centre_left, centre_up = seen(centre)
    return SCREEN[0] / 2 - (left - centre_left) * unit, SCREEN[1] / 2 - (up - centre_up) * unit


def common(a, b):
    """The area that two boxes of pixels share."""
    width = min(a[2], b[2]) - max(a[0], b[0])
    height = min(a[3], b[3]) - max(a[1], b[1])
    return max(width, 0) * max(height, 0)


def buttons(plan):
    return BUTTONS + [CHEST] if plan.scene else BUTTONS


def place_for(size, box, height, views):
    """Where in a room a sign of so many pixels can be read, near the middle if possible, and what
    share of it is hidden there: each view comes with the boxes of pixels that cover it.
    """
    west, south, east, north = box
    area = size[0] * size[1]

    def place(shares):
        point = west + (east - west) * shares[0], south + (north - south) * shares[1]
        hidden = 0
        for view, covers in views:
            x, y = on_screen(point, height, view)
            sign = x - size[0] / 2, y - size[1] / 2, x + size[0] / 2, y + size[1] / 2
            hidden += sum(common(sign, other) for other in covers)
            hidden += area - common(sign, (4, 0, SCREEN[0] - 4, SCREEN[1]))
        hidden /= len(views) * area
        aside = abs(shares[0] - 0.5) + abs(shares[1] - 0.5)
        return hidden + 0.03 * aside, hidden, point

    shares = (0.5, 0.4, 0.6, 0.3, 0.7, 0.2, 0.8)
    _, hidden, point = min(place((a, b)) for a in shares for b in shares)
    return point, hidden


def reach(size, centre, room, covers):
    """A view, widened towards a room until its price can be read, and then moved there."""
    step = 0.5
    side = 1 if seen(middle(room.box))[0] > seen(centre)[0] else -1
    for _ in range(100):
        if place_for(PRICE, room.box, PRICE_UP, [((size, centre), covers)])[1] < 0.01:
            break
        wider = min(step, REACH - size)
        size += wider
        left, up = seen(centre)
        # The other side and the lower edge of the building stay where they are.
        centre = ground(left + side * (wider * SCREEN[0] / SCREEN[1] if wider else step),
                        up + wider * (BOTTOM / SCREEN[1] * 2 - 1))
    return size, centre


def frame(boxes, always):
    """Half the height of a view of boxes, and the point in its middle. What does not fit on the
    screen is left out; the first boxes never are.
    """
    width, height = SCREEN
    spans = [sorted(seen(corner)[0] for corner in corners(box)) for box in boxes]
    ends = [(min(span), max(span)) for span in spans]
    widest = WIDEST * 2 * (width - 2 * MARGIN) / height

    def whole(right):
        return [right <= low and high <= right + widest for low, high in ends]

    right = max((low for low, _ in ends),
                key=lambda low: (all(whole(low)[:always]), sum(whole(low)), low))
    shown = [box for box, fits in zip(boxes, whole(right)) if fits]
    points = [seen(corner) for box in shown for corner in corners(box)]
    right, left = min(x for x, _ in points), max(x for x, _ in points)
    low, high = min(y for _, y in points), max(y for _, y in points) + WALL * 0.7
    size = max((left - right) / (width - 2 * MARGIN), (high - low) / (BOTTOM - TOP)) * height / 2
    size = min(size, WIDEST)
    unit = height / 2 / size
    # A low building does not leave all the room above it.
    spare = BOTTOM - TOP - (high - low) * unit
    bottom = BOTTOM - max(spare - 200, 0) / 3
    return size, ground((left + right) / 2, low + (bottom - height / 2) / unit)


def frames(plan):
    """The frames by number of services, with the objects that are not there yet."""
    rows = {int(row["build"]): row for row in read("bath/bath_scenebuild")
            if int(row["scene"]) == plan.scene}
    hidden = set()
    for room in plan.rooms:
        hidden |= set(rows[room.id]["hide"].split("|"))
        hidden -= set(rows[room.id]["show"].split("|"))
        everything = plan.areas + plan.rooms
        always = sum(not area.shown_by for area in plan.areas)
        whole = frame([area.box for area in everything], always)
        size, place = frame([area.box for area in everything if area.shown_by not in hidden],
                            always)
        # Rooms to come are in the picture when that costs next to nothing.
        is_small = whole[0] < min(size * 1.1, WIDEST)
        yield *(whole if is_small else (size, place)), frozenset(hidden)


def views(plan):
    """What the camera opens on, by the number of services: the frame with the price of the next."""
    next_rooms = plan.rooms[1:] + [None]
    return [reach(*view, room, buttons(plan) + [OFFERS]) if room else tuple(view)
            for (*view, _), room in zip(frames(plan), next_rooms)]


def camera_file(centre):
    west, south, east, north = centre.plan.view
    level = DISTANCE * math.cos(math.radians(PITCH)) * math.sqrt(0.5)
    height = DISTANCE * UP

    def seen_at(x, z):
        return at((x - level, z + level), height)

    opening = views(centre.plan)
    for _, (x, z) in opening:
        west, east = min(west, x - 1), max(east, x + 1)
        south, north = min(south, z - 1), max(north, z + 1)
    focus = opening[0][1]
    return [
        "# Written by tools/layout.py.",
        f"camera | {seen_at(*focus)} turn={PITCH},{YAW},0 camera=16",
        f"transCameraMinXMinZ | {seen_at(west, south)}",
        f"transCameraMaxXMaxZ | {seen_at(east, north)}",
        f"cameraFoucs | {at(focus)}",
        "# What the camera opens on, by the number of services.",
        *[line for k, (size, point) in enumerate(opening, 1)
          for line in node(f"frame_{k}", f"off {at(point)} camera={number(size)}")],
    ]
