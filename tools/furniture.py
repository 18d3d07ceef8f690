"""What stands in the rooms of the bath centres, and their colours."""

import math
from typing import NamedTuple

from scene_words import at, number, picture, tap, wall

# Floor, walls.
ROOMS = {
    "lobby": ("#fbe6bd,#f6dba8", "#e9b877"),
    "changing": ("#fbd3de,#f7c2d1", "#f29db8"),
    "pool": ("#f6fafe,#e4eef8", "#a9d3f2"),
    "corridor": ("#f7efdd,#efe3cb", "#e6d3b0"),
    1003: ("#c4e8fb,#aedcf7", "#8accf0"),
    1004: ("#dccff6,#cdbcf0", "#a58ee0"),
    1006: ("#f3c492,#ecb37b", "#c27c48"),
    1007: ("#dff0c2,#cce6a6", "#a4cf77"),
    1008: ("#fbcfe0,#f6b9d1", "#ec8db4"),
    1009: ("#bccbf8,#a6b8f2", "#7f93e4"),
    1010: ("#fbdcb4,#f5cb98", "#d9614f"),
    1011: ("#e6c7a6,#dab78f", "#a5714b"),
    1012: ("#bcc2e0,#aab1d6", "#6d74ad"),
    1013: ("#cbb7f7,#b9a1f1", "#8a6be0"),
    1014: ("#f7bfe6,#f0a8da", "#dd74bd"),
}

PALE = "#ffffffb4"  # laid over what is not bought yet
DARK = "#4a3a66b8"  # the shapes in a room that can be built next


class Thing(NamedTuple):
    """A picture at a seat. Ways lead towards what the seat faces and to its right. What guests sit
    or lie on stands a little behind them.
    """

    glyph: str
    ahead: float = 0
    aside: float = 0
    height: float = 0
    size: float = 1
    words: str = ""
    is_staff: bool = False
    is_seat: bool = False


class Block(NamedTuple):
    """A counter, a table or a pane."""

    ahead: float
    width: float
    depth: float
    height: float
    colour: str
    aside: float = 0
    level: float = 0


def staff(name, ahead, words=""):
    return Thing(f"scene/{name}", ahead, words=words, is_staff=True)


MASSEUR = staff("masseur", 0.95, "clips=massage:2,idle:1 clip=idle")
FOOD = ("🍜", "🍣", "🍱", "🥟", "🍛")
DRINKS = ("🍸", "🍹", "🍷", "🍺", "🥂")


def at_seat(service, number_):
    """What stands at a seat."""
    k = number_
    return {
        1003: [Block(1.08, 1.3, 0.1, 1.7, "#ffffff"), Thing("🚿", 0.95, 0, 1.05, 1.35)],
        1004: [Thing("🛏", size=1.7, is_seat=True), MASSEUR],
        1006: [Thing("🪵", size=1.25, is_seat=True), Thing("🪣", 0.5, 0.65, 0, 0.6)],
        1007: [Thing("🪑", size=1.3, is_seat=True), Block(0.62, 1.45, 0.42, 0.7, "#d8995c"),
               Thing(FOOD[k], 0.62, 0, 0.7, 0.85), staff("cook", 1.2)],
        1008: [Thing("🛏", size=1.7, is_seat=True), Thing("💐", 0.95, 0, 0, 1)],
        1009: [Thing("🎰" if k % 2 else "🕹️", 0.75, 0, 0, 1.7)],
        1010: [Block(0.62, 1, 0.6, 0.6, "#fff4e4"), Thing("🍾" if k % 2 else "🍰", 0.62, 0, 0.6, 0.7)],
        1011: [Block(0.62, 1.7, 0.42, 0.85, "#96623c"), Thing(DRINKS[k], 0.62, 0, 0.85, 0.75),
               staff("barkeeper", 1.2)],
        1012: [Thing("🛋️", size=1.8, is_seat=True), Thing("📺", 0.95, 0, 0.1, 1.5)],
        1013: [Thing("🔊", 0.8, 0, 0, 1.1)],
        1014: [Thing("🛋️", size=1.8, is_seat=True), Thing("📺", 0.95, 0, 0.1, 1.4),
               Thing("🎤", 0.4, 0.6, 0.2, 0.7)],
    }[service]


# What plays at a seat while somebody is served there.
SERVICE_EFFECTS = {1003: "💦", 1008: "💗", 1012: "🍿", 1013: "🎶", 1014: "🎵"}

# What a room is known by, on its name plate and while it is locked.
SYMBOLS = {1001: "🔑", 1003: "🚿", 1004: "🧽", 1006: "🔥", 1007: "🍜", 1008: "💆", 1009: "🕹️",
           1010: "🎭", 1011: "🍸", 1012: "🎬", 1013: "🪩", 1014: "🎤", 1080: "🪙"}


def mixed(colour, other, share):
    """A colour with so much of another."""
    parts = [(int(colour[i:i + 2], 16), int(other[i:i + 2], 16)) for i in (1, 3, 5)]
    return "#" + "".join(f"{round(a + (b - a) * share):02x}" for a, b in parts)


def furniture(service, place, look, paint=""):
    """The things of a seat, relative to it: as they are, pale or dark."""
    length = math.hypot(*look)
    x, z = look[0] / length, look[1] / length

    def spot(ahead, aside):
        return (x * ahead - z * aside, z * ahead + x * aside)

    nodes = []
    for thing in at_seat(service, place):
        if isinstance(thing, Block):
            a = spot(thing.ahead - thing.depth / 2, thing.aside - thing.width / 2)
            b = spot(thing.ahead + thing.depth / 2, thing.aside + thing.width / 2)
            box = (min(a[0], b[0]), min(a[1], b[1]), max(a[0], b[0]), max(a[1], b[1]))
            colour = thing.colour
            if paint:
                colour = mixed(colour, paint[:7], 0.65 if paint == PALE else 1)
            nodes.append(wall(box, thing.height, colour, level=thing.level, building=service))
        elif paint != PALE or not thing.is_staff:
            words = f"paint={paint}" if paint else thing.words
            place = (0.15, -0.15) if thing.is_seat else spot(thing.ahead, thing.aside)
            if thing.is_staff:
                words += " " + tap(service, 0.5, 2.4, 0.5)
            elif not thing.is_seat:
                words += " " + tap(service, 0.6, 1, 0.6)
            nodes.append(picture(thing.glyph, place, thing.height, thing.size, words))
    return nodes
