"""Writes the camera of a bath centre, which opens on what stands there and the next room."""

import math

from ground import corners
from scene_words import at, node, number
from tables import read

# The player looks south-east and down on the ground from so far away.
PITCH, YAW, DISTANCE = 43, 135, 60
SCREEN = (720, 1280)
MARGIN = 8  # pixels at both sides
TOP, BOTTOM = 100, 1036  # between the balances and the card of the task
WIDEST = 44  # half the height of the largest view: people stay large enough to be seen
WALL = 2.1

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
    """The frames by number of services, with how far the view may have widened until then, and the
    objects that are not there yet.
    """
    rows = {int(row["build"]): row for row in read("bath/bath_scenebuild")
            if int(row["scene"]) == plan.scene}
    hidden, wider = set(), [0, 0]
    for room in plan.rooms:
        row = rows[room.id]
        hidden |= set(row["hide"].split("|"))
        hidden -= set(row["show"].split("|"))
        wider = [wider[0] + float(row["camExX"]), wider[1] + float(row["camExZ"])]
        everything = plan.areas + plan.rooms
        always = sum(not area.shown_by for area in plan.areas)
        whole = frame([area.box for area in everything], always)
        size, place = frame([area.box for area in everything if area.shown_by not in hidden],
                            always)
        # Rooms to come are in the picture when that costs next to nothing.
        is_small = whole[0] < min(size * 1.1, WIDEST)
        yield *(whole if is_small else (size, place)), tuple(wider), frozenset(hidden)


def camera_file(centre):
    west, south, east, north = centre.plan.view
    level = DISTANCE * math.cos(math.radians(PITCH)) * math.sqrt(0.5)
    height = DISTANCE * UP

    def seen_at(x, z):
        return at((x - level, z + level), height)

    views = list(frames(centre.plan))
    for _, (x, z), (wider_x, wider_z), _ in views:
        west, east = min(west, x - 1), max(east, x + 1 - wider_x)
        south, north = min(south, z - 1 - wider_z), max(north, z + 1)
    focus = views[0][1]
    return [
        "# Written by tools/layout.py.",
        f"camera | {seen_at(*focus)} turn={PITCH},{YAW},0 camera=16",
        f"transCameraMinXMinZ | {seen_at(west, south)}",
        f"transCameraMaxXMaxZ | {seen_at(east, north)}",
        f"cameraFoucs | {at(focus)}",
        "# What the camera opens on, by the number of services.",
        *[line for k, (size, point, *_) in enumerate(views, 1)
          for line in node(f"frame_{k}", f"off {at(point)} camera={number(size)}")],
    ]
