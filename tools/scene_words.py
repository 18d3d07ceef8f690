"""Lines of scene files. assets/README.md explains their words."""

from ground import middle


def number(value):
    return repr(round(value, 2) + 0).removesuffix(".0")


def at(point, height=0):
    return f"at={number(point[0])},{number(height)},{number(point[1])}"


def node(name, words="", *children):
    lines = [f"{name} | {words}" if words else name]
    return lines + ["  " + line for child in children for line in child]


def picture(glyph, point, height=0, size=1, words="", name="-"):
    return node(name, f"{at(point, height)} pic={glyph} scale={number(size)} {words}".strip())


def floor(box, colours, height=0):
    width, depth = number(box[2] - box[0]), number(box[3] - box[1])
    return node("-", f"{at(middle(box), height)} floor={width},{depth},{colours}")


def tap(building, width, height, depth):
    """Words for something upright: a tap on it is one on its building."""
    size = f"{number(width)},{number(height)},{number(depth)}"
    return f"box={size} boxat=0,{number(height / 2)},0 click={building}"


def wall(box, height, colour, name="-", level=0, building=None):
    """A block of its box's size."""
    width, depth = box[2] - box[0], box[3] - box[1]
    turn = "" if width > depth else " turn=90"
    # Drawn walls reach half their thickness beyond both ends.
    thick = min(width, depth)
    size = f"{number(max(width, depth) - thick)},{number(height)},{colour},{number(thick)}"
    words = " " + tap(building, max(width, depth), height, thick) if building else ""
    return node(name, f"{at(middle(box), level)}{turn} wall={size}{words}")
