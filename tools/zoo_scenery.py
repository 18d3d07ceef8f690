"""Writes what stands in the zoo: the scene, the ground of each group, pens, car parks and gates.

Lengths in the plan are those of the walking paths. Floors and walls are drawn at an eighth of it
and enlarged, so that their patterns and edges fit the size of the animals.
"""

import math
import random

import zoo_plan as plan
from ground import corners, grown, is_in, middle
from scene_files import at, node, number, picture

MEASURE = 8

SEA, SHALLOWS, FOAM, SAND = "#62c7ef,#5bc1eb", "#86d9f5", "#d2f3fb", "#fbe9ba"
LAWN, PAVING = "#b9e193,#b0db88", "#f2e4c4,#ead9b2"
ROAD, KERB, LINE = "#828ca0", "#f3ead6", "#f4f4ee"
LOCKED = "#c9d3b4,#bfcaa9"
WOOD, WHITE, GOLD, HEDGE = "#d99a5b", "#f4ead8", "#ffc94d", "#7fbf62"

# The fences of a pen and what stands on its corners, from stage to stage.
STAGES = [(WOOD, ""), (WHITE, ""), (WHITE, "🌷"), ("#f7b7a3", "🏮"), (GOLD, "⭐")]

COAST = ((0, LAWN), (12, SAND), (16, FOAM), (22, SHALLOWS))  # how far each reaches beyond the lawn
SOUTH_COAST, NORTH_COAST = -84, 98  # z where the lawn ends


def ground(box, colours, height=0.0):
    width, depth = (box[2] - box[0]) / MEASURE, (box[3] - box[1]) / MEASURE
    return node("-", f"{at(middle(box), height)} scale={MEASURE} "
                     f"floor={number(width)},{number(depth)},{colours}")


def wall(start, end, height, colour):
    """A wall or fence along one of the axes."""
    turn = "" if start[1] == end[1] else " turn=90"
    length = math.dist(start, end) / MEASURE
    return node("-", f"{at(middle((*start, *end)))}{turn} scale={MEASURE} "
                     f"wall={number(length)},{number(height / MEASURE)},{colour}")


def fence(box, height, colour):
    west, south, east, north = box
    around = [(west, south), (east, south), (east, north), (west, north)]
    return [wall(around[k - 1], around[k], height, colour) for k in range(4)]


def strip(west, east):
    """Lawn from coast to coast, with its beaches."""
    for level, (reach, colour) in enumerate(COAST):
        box = (west, SOUTH_COAST - reach, east, NORTH_COAST + reach)
        yield ground(box, colour, -0.1 * (level + 1))


def moved(nodes, x, z):
    """The same things around a place of their own."""
    return node("-", at((x, z)), *nodes)


class Scenery:
    def __init__(self, zoo):
        self.zoo = zoo
        self.random = random.Random(7)
        self.walks = [line for name, line in zoo.paths.items() if "animal" not in name]


def pen_template(pen, stage):
    """An opened pen around its own centre. Its fence tells how far it has come."""
    width, depth = pen.plan.half
    colour, post = STAGES[stage]
    box = (-width, -depth, width, depth)
    nodes = [ground(box, pen.plan.ground, 0.02)]
    if pen.plan.pool:
        x, z = pen.plan.pool
        nodes.append(node("-", f"at=0,0.03,0 scale={MEASURE} "
                               f"water={number(x / MEASURE)},{number(z / MEASURE)}"))
    nodes += fence(box, 3, colour)
    for thing, (x, z) in zip(pen.plan.things, ((-width + 5, depth - 5), (width - 5, depth - 4))):
        nodes.append(picture(thing, (x, z), 0, 15 if thing in "🌴🌲🌳🌵" else 6))
    if post:
        nodes += [picture(post, corner, 2.6, 3) for corner in corners(box)]
    return tap_target(box) + node("effect_node", "at=0,2,0") + \
        node("body", "clips=build:0.6", *nodes)


def tap_target(box):
    size = f"{number(box[2] - box[0])},4,{number(box[3] - box[1])}"
    return node(".", f"box={size} boxat=0,2,0")


def locked_template(pen):
    """A pen that waits for its animals behind a golden fence."""
    width, depth = pen.plan.half
    box = (-width, -depth, width, depth)
    return tap_target(box) + node("effect_node", "at=0,2,0") + node(
        "animation", "", node("close", "", picture("🔒", (0, 0), 5, 8))) + node(
        "body", "clips=build:0.6", ground(box, LOCKED, 0.02), *fence(box, 3, GOLD))


def group_template(zoo, group):
    """The strip of ground of a group, at the place where the first group's lies."""
    width = float(group["groundsize"])
    west = plan.EAST_EDGE - width
    pens = [zoo.little_zoos[int(key)] for key in group["startid"].split("|")]
    south = min(pen.fence[1] for pen in pens) - 3
    north = max(max(pen.fence[3] for pen in pens), max(pen.arrival[1] for pen in pens)) + 3
    lines = []
    for part in strip(west, plan.EAST_EDGE):
        lines += part
    return lines + ground((west, south, plan.EAST_EDGE, north), PAVING, 0)


def digits(count, size=6):
    return node(f"{{0..{count - 1}}}", f"off pic=scene/digit_{{}} scale={size}")


def entrance():
    """Gates, square and car park in the east."""
    east = 215
    lines = []
    for part in strip(plan.EAST_EDGE, east):
        lines += node("-", "", part)
    square = (plan.EAST_EDGE, -50, 130, 60)
    nodes = [ground(square, PAVING, 0)]
    gates = []
    for number_, (x, z) in enumerate(plan.GATES, 1):
        gates.append(node(
            str(number_), at((x - 18, z)),
            node("damen_shoufei", "", picture("🎪", (0, 0), 0, 7),
                 node("gewei", "at=0,8,0", digits(9, 3))),
            node("jinzhitongxing", "off", picture("⛔", (0, 0), 0, 5))))
    west, south, _, north = plan.BOOTHS
    nodes.append(wall((97, north), (97, plan.GATES[-1][1] + 4), 4, HEDGE))
    centre = (95, sum(z for _, z in plan.GATES) / 8)
    gates += [node("Center", at(centre)), node("effect_node", at(centre, 8))]
    lots = (plan.ROAD_IN - 3, plan.LANES[0] - 12, 185, plan.LANES[-1] + 12)
    centre = middle(lots)
    sign = (plan.ROAD_OUT - 6, plan.LANES[0] - 14)
    parking = [
        node("Center", at(centre)), node("effect_node", at(centre, 8)),
        picture("🅿️", sign, 6, 6),
        node("shiwei", at((sign[0] + 3, sign[1] + 3), 6), digits(10, 5)),
        node("gewei", at((sign[0] + 6, sign[1] + 6), 6), digits(10, 5)),
    ]
    return nodes, gates, parking, lots


def parking_template(level):
    nodes = []
    lots = (plan.ROAD_IN - 3, plan.LANES[0] - 12, 185, plan.LANES[-1] + 12)
    lines = ground(lots, ROAD, 0.02)
    for lane in plan.LANES:
        for side in (-1, 1):
            for space in range(7):
                x = plan.ROAD_IN + 8 + 5 * space - 2.5
                low, high = sorted((lane + side * 3.5, lane + side * 9.5))
                lines += ground((x - 0.2, low, x + 0.2, high), LINE, 0.03)
    return lines


def roads():
    wide = 4
    sheets = [
        (plan.ROAD_OUT - wide, plan.BRIDGE_OUT - wide, plan.ROAD_IN + wide, plan.LANES[-1] + wide),
        (plan.ROAD_OUT - wide, plan.BRIDGE_OUT - wide, plan.MAINLAND, plan.BRIDGE_IN + wide),
        (plan.RAMP_IN - wide, plan.BRIDGE_IN, plan.RAMP_OUT + wide, plan.RAMP_END + 2),
    ]
    return [ground(grown(sheet, 1.2), KERB, 0.01) for sheet in sheets] + \
        [ground(sheet, ROAD, 0.02) for sheet in sheets]


# The player looks north-west and down on the ground from so far away.
PITCH, YAW, DISTANCE = 40, -45, 420


def seen_at(x, z):
    level, yaw = DISTANCE * math.cos(math.radians(PITCH)), math.radians(YAW)
    height = DISTANCE * math.sin(math.radians(PITCH))
    return at((x - level * math.sin(yaw), z - level * math.cos(yaw)), height)


def camera(zoo):
    x, z = zoo.little_zoos[1001].centre
    first = seen_at(x + 12, z + 12)
    turn = f"turn={PITCH},{YAW},0"
    box = (-60, -70, 150, 80)
    west, south, east, north = box
    markers = [node(name, seen_at(*place)) for name, place in (
        ("leftdown", (east, south)), ("leftup", (west, south)),
        ("rightup", (west, north)), ("rightdown", (east, north)))]
    return node("Camera", "", node("main_camera", f"{first} {turn} camera=80"),
                node("nearest", "off camera=60"), node("widest", "off camera=150"),
                node("RotationCamera", f"off {first} {turn} camera=60")) + \
        node("camer_range", "", node("cross_point"), node("try_point"), node("moveto_point"),
             node("init_pos", first), node("editor_pos_range", "", *markers),
             node("game_pos_range", "", *markers))


def scene(zoo):
    lines = ["# Written by tools/zoo_layout.py."]
    lines += camera(zoo)
    lines += node("sea", "", ground((-900, -700, 700, 700), SEA, -2))
    nodes, gates, parking, lots = entrance()
    lines += node("garden", "", *strip(plan.EAST_EDGE, 215), *nodes, *roads())
    lines += node("damen", "", node("damen_02", "", *gates), node("parking_01", "", *parking))
    lines += node("ParckingSencePos", "", parking_template(0))
    lines += node("LittleZoo") + node("GiftBox") + node("SceneClick")
    mount = "SceneUIMountPoint/MountPointGameObject"
    lines += node(f"{mount}/LittleZooMountPoint") + node(f"{mount}/TicketMountPoint")
    lines += node("start", "", *(picture("🎁", place, 0, 8, "", name) for name, place in (
        ("liwu01", (84, -66)), ("liwu02", (26, 6)))), picture("🏪", (24, 30), 0, 14, "", "liwu03"))
    return lines


def end_template():
    """The west end of the island, with the gates to the shuttles."""
    edge = plan.EAST_EDGE
    lines = []
    for part in strip(edge - 40, edge):
        lines += part
    gates = []
    for k, (x, z) in enumerate(plan.EXIT_GATES):
        name = "ggchezhan_01" + (f" ({k})" if k else "")
        gates.append(node(name, at((x - 14, z)), picture("🚏", (0, 0), 0, 6),
                          node("shiwei", "at=0,6,0", digits(10, 3)),
                          node("gewei", "at=2,6,2", digits(10, 3)),
                          node("ggchezhan_03", "", picture("⛔", (0, 0), 0, 4))))
    return lines + node("ggchezhan", "", node("effect_node", "at=50,8,0"), *gates)


def write_scenery(zoo, read, write):
    def template(resource, lines):
        path = resources[resource]["prefabpath"].lower()
        write(f"assets/{path}.tpl", ["# Written by tools/zoo_layout.py."] + lines)

    resources = {row["key"]: row for row in read("common/resource")}
    write("assets/scenes/dwy_9.tpl", scene(zoo))
    for pen in zoo.little_zoos.values():
        template(pen.row["lowresource"], locked_template(pen))
        for stage, resource in enumerate(pen.row["loadresource"].split("|")):
            template(resource, pen_template(pen, stage))
    for group in read("zoo/group"):
        template(group["zoopartresID"], group_template(zoo, group))
    car_park = read("zoo/parking")[0]
    for level, resource in enumerate(car_park["openggroup"].split("|")):
        template(resource, parking_template(level))
    template("9401", end_template())
