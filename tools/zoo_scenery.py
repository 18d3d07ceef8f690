"""Writes what stands in the zoo: the scene, the ground of each group, pens, car parks and gates.

Lengths in the plan are those of the walking paths. Floors and walls are drawn at an eighth of it
and enlarged, so that their patterns and edges fit the size of the animals.
"""

import math
import random
from itertools import pairwise

import zoo_plan as plan
from ground import corners, crosses, grown, is_in, middle, square
from scene_files import at, node, number, picture

MEASURE = 8

SEA = "#62c7ef,#5bc1eb"
LAWN, PAVING, PLAZA = "#b9e193,#b0db88", "#f2e4c4,#ead9b2", "#f6e9cd,#efdcb6"
ROAD, KERB, LINE, DARK = "#828ca0", "#f3ead6", "#f4f4ee", "#4a5162"
LOCKED = "#c3cfae,#b8c5a2"
WOOD, WHITE, GOLD, HEDGE = "#d99a5b", "#f4ead8", "#ffc94d", "#7fbf62"
SHADOW = "#34405acc"  # of animals that are still to come

# The fences of a pen and what stands on its corners, from stage to stage.
STAGES = [(WOOD, ""), (WHITE, ""), (WHITE, "🌷"), ("#f7b7a3", "🏮"), (GOLD, "⭐")]

# The island from its lawn to the sea: how far each reaches beyond the lawn.
COAST = ((0, LAWN), (11, "#fbe9ba"), (14, "#d2f3fb"), (21, "#86d9f5"))
SOUTH, NORTH = -84, 98  # z where the lawn ends
TALL = "🌴🌲🌳🌵"
GUESTS = [f"scene/guest_{k}" for k in range(1, 7)]  # who stay where they are

ORANGE_SIGN = ("pad=14,4 back=#ffc45c,#ff9a2e edge=#ffffff,3 round=12 shadow=3 "
               "ink=#ffffff,#a4581a,24")
BROWN_SIGN = "pad=7,1 back=#b87a45,#955a2b edge=#ffffff,2 round=7 shadow=2 ink=#ffffff,#6b3f1c,14"
BLUE_SIGN = "pad=8,2 back=#5aa9f2,#3c86dc edge=#ffffff,2 round=9 ink=#ffffff,#255f9f,18"


def ground(box, colours, height=0.0):
    width, depth = (box[2] - box[0]) / MEASURE, (box[3] - box[1]) / MEASURE
    return node("-", f"{at(middle(box), height)} scale={MEASURE} "
                     f"floor={number(width)},{number(depth)},{colours}")


def disc(point, radius, colours, height=0.0):
    return node("-", f"{at(point, height)} scale={MEASURE} "
                     f"disc={number(radius / MEASURE)},{colours}")


def wall(start, end, height, colour, thickness=2.0):
    """A wall or fence along one of the axes."""
    turn = "" if start[1] == end[1] else " turn=90"
    length = math.dist(start, end)
    sizes = ",".join(number(size / MEASURE) for size in (length, height))
    return node("-", f"{at(middle((*start, *end)))}{turn} scale={MEASURE} "
                     f"wall={sizes},{colour},{number(thickness / MEASURE)}")


def fence(box, height, colour):
    west, south, east, north = box
    around = [(west, south), (east, south), (east, north), (west, north)]
    return [wall(around[k - 1], around[k], height, colour) for k in range(4)]


def strip(west, east):
    """Lawn from coast to coast, with its beaches."""
    return [ground((west, SOUTH - reach, east, NORTH + reach), colour, -0.1 * level)
            for level, (reach, colour) in enumerate(COAST, 1)]


def cape(x):
    """A round end of the island."""
    centre, radius = (x, (SOUTH + NORTH) / 2), (NORTH - SOUTH) / 2
    return [disc(centre, radius + reach, colour, -0.1 * level)
            for level, (reach, colour) in enumerate(COAST, 1)]


def board(point, height, look, *parts):
    """A sign that hangs in the scene."""
    return node("-", f"{at(point, height)} scale={MEASURE}",
                node("-", f"inscene notaps tight {look}", *parts))


def counter(names, count, font):
    """Digits of which the game shows one."""
    return node(names, "pile", node(f"{{0..{count - 1}}}", f"off text font={font} = {{}}"))


def tap_target(box):
    size = f"{number(box[2] - box[0])},4,{number(box[3] - box[1])}"
    return node(".", f"box={size} boxat=0,2,0")


def area(box):
    return (box[2] - box[0]) * (box[3] - box[1])


class Garden:
    """Finds places for plants where nobody walks."""

    def __init__(self, zoo):
        self.walks = [line for name, line in zoo.paths.items()
                      if not any(word in name for word in ("animal", "line", "ship_into", "1006"))]
        self.taken = [grown(pen.fence, 3) for pen in zoo.little_zoos.values()]
        self.taken += [square(seat, 3) for pen in zoo.little_zoos.values() for seat in pen.seats]
        self.taken += [square(place, size) for _, place, size in plan.GIFTS.values()]
        self.taken.append(plan.BEHIND_BALLOON)

    def is_free(self, point, room):
        return not any(is_in(point, grown(box, room)) for box in self.taken) and not any(
            crosses(a, b, square(point, room), 1) for line in self.walks for a, b in pairwise(line))

    def spots(self, box, count, rng, room):
        """Free places, which are taken from then on."""
        for _ in range(count * 6):
            point = (rng.uniform(box[0], box[2]), rng.uniform(box[1], box[3]))
            if count and self.is_free(point, room):
                count -= 1
                self.taken.append(square(point, room))
                yield point

    def plant(self, box, count, rng, glyphs, sizes, room=3.0):
        for point in self.spots(box, count, rng, room):
            yield picture(rng.choice(glyphs), point, 0, rng.uniform(*sizes))

    def lawns(self, box, count):
        """Those of the plan, and the largest rectangles of a paved place that nobody crosses."""
        for lawn in plan.LAWNS:
            if is_in(middle(lawn), box):
                yield from self.furnish(lawn)
        for _ in range(count):
            lawn = max(self.free_boxes(box), key=area, default=None)
            if lawn:
                yield from self.furnish(lawn)

    def furnish(self, lawn):
        yield ground(grown(lawn, 0.8), KERB, 0.01)
        yield ground(lawn, LAWN, 0.02)
        rng = random.Random(int(lawn[0]))
        if min(lawn[2] - lawn[0], lawn[3] - lawn[1]) > 15:
            yield from self.stall((lawn[2] - 2, lawn[3] - 3), rng)
            yield from self.plant(grown(lawn, -6), 1, rng, "🎡🎠⛲", (17, 19), 5)
        yield from self.plant(grown(lawn, -4), 1, rng, "🌳🌴⛲", (11, 13), 2)
        yield from self.picnic(grown(lawn, -4), rng)
        yield from self.plant(grown(lawn, -2), 7, rng, "🌷🌼🌿🌺🌻", (3, 4), 1.6)
        self.taken.append(grown(lawn, 1))

    def stall(self, point, rng):
        x, z = point
        self.taken.append(square(point, 4))
        yield wall((x, z - 2.2), (x, z + 2.2), 2.8, rng.choice(("#d8544c", "#3f9cf0", "#f2a63c")))
        yield picture(rng.choice(GUESTS), (x - 2, z - 0.8))
        yield picture(rng.choice("🍦🍿🥤🍩"), (x, z - 1.2), 2.8, 3)
        yield picture("⛱️", (x, z + 1.6), 1.6, 9)

    def picnic(self, lawn, rng):
        for x, z in self.spots(lawn, 1, rng, 3):
            yield picture("🧺", (x, z), 0, 3)
            for guest, place in zip(rng.sample(GUESTS, 2), ((x - 2.5, z - 1), (x + 1, z + 2.5))):
                yield picture(guest, place)

    def free_boxes(self, box, step=3):
        """Boxes on a grid, at least four steps in each direction."""
        west, south, east, north = box
        columns = int((east - west) / step)
        heights = [0] * columns  # free squares in each column up to the row
        for row in range(int((north - south) / step)):
            for k in range(columns):
                cell = (west + (k + 0.5) * step, south + (row + 0.5) * step)
                heights[k] = heights[k] + 1 if self.is_free(cell, 3.5) else 0
            for first in range(columns):
                height = heights[first]
                for last in range(first, columns):
                    height = min(height, heights[last])
                    if height < 4:
                        break
                    if last - first >= 3:
                        yield (west + first * step, south + (row + 1 - height) * step,
                               west + (last + 1) * step, south + (row + 1) * step)

    def beds(self, west, east, seed):
        """Trees in the north, where they hide nothing; flowers and bushes in the south."""
        rng = random.Random(seed)
        yield from self.plant((west, 88, east, NORTH - 2), 5, rng, "🌳🌲🌳🌴", (15, 19), 4)
        yield from self.plant((west, NORTH + 1, east, NORTH + 9), 2, rng, "🌴🐚🪨", (7, 9), 3)
        yield from self.plant((west, SOUTH + 2, east, -60), 8, rng, "🌷🌼🌻🌺🌿🍄", (3, 4.2), 2)
        yield from self.plant((west, SOUTH - 9, east, SOUTH - 2), 2, rng, "🐚🌴🦀", (4, 7), 3)
        yield picture(rng.choice("⛵🐬🐳"), (rng.uniform(west, east), SOUTH - 50), 0, 9)
        yield picture(rng.choice("⛵🐬🦈"), (rng.uniform(west, east), NORTH + 45), 0, 9)
        yield from self.plant((west, -60, east, 86), 7, rng, "🌷🌼🌿🌺", (3, 4), 2)


def guide_hand():
    """Where effects of a little zoo play, with the hand that points new players at it."""
    return node("effect_node", "at=0,2,0", node(
        "Fx_Ui_Hand", f"off at=0,4,0 scale={MEASURE}", node(
            "-", "inscene notaps", node("-", "img 64x64 free by=20,-24 swing=-8,8,0.5 = 👆"))))


def things(pen):
    """What stands in two corners of a pen, and where."""
    width, depth = pen.plan.half
    return zip(pen.plan.things, ((5 - width, depth - 5), (width - 5, depth - 4)))


def is_behind(point, tree):
    """Whether a tree hides somebody from the player."""
    x, z, yaw = point[0] - tree[0], point[1] - tree[1], math.radians(YAW)
    return 0 < x * math.sin(yaw) + z * math.cos(yaw) < 16 and \
        abs(x * math.cos(yaw) - z * math.sin(yaw)) < 5


def onlookers(pen, count):
    """They stand at the far sides of the fence, so that they look at the animals and the player."""
    width, depth = (half + 1.4 for half in pen.plan.half)
    places = [(x, depth) for x in range(-14, 15, 4)] + [(-width, z) for z in range(-10, 11, 4)]
    trees = [place for thing, place in things(pen) if thing in TALL]
    places = [place for place in places if not any(is_behind(place, tree) for tree in trees)]
    rng = random.Random(pen.id)
    who, where = (rng.sample(some, len(GUESTS)) for some in (GUESTS, places))
    for guest, place in list(zip(who, where))[:count]:
        yield picture(guest, place)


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
    for thing, place in things(pen):
        nodes.append(picture(thing, place, 0, 15 if thing in TALL else 6))
    if post:
        nodes += [picture(post, corner, 2.8, 3.4) for corner in corners(box)]
    level = board((width, -depth), 1, BROWN_SIGN, node("level", "text"))
    return tap_target(box) + guide_hand() + \
        node("body", "clips=build:0.6", *nodes) + sum(onlookers(pen, stage + 2), []) + level


def locked_template(pen, animal):
    """A pen that waits for its animals, whose shadow can be seen, behind a golden fence."""
    width, depth = pen.plan.half
    box = (-width, -depth, width, depth)
    lock = board((width, 0), 5, "pad=4,4 back=#fffdf2,#f3ead8 edge=#e2cfae,2 round=14",
                 node("-", "img 24x24 = 🔒"))
    return tap_target(box) + guide_hand() + node(
        "animation", "", node("close", "", lock)) + node(
        "body", "clips=build:0.6", ground(box, LOCKED, 0.02), *fence(box, 3, GOLD),
        node("-", f"at=-3,0,4 pic={animal} paint={SHADOW}"),
        picture("🚧", (width - 5, -depth + 5), 0, 5), picture("🚧", (width - 5, depth - 5), 0, 5))


def group_template(zoo, garden, group):
    """The strip of ground of a group, at the place where the first group's lies."""
    width = float(group["groundsize"])
    offset = zoo.offsets[group["key"]]
    west, east = plan.EAST_EDGE - width, plan.EAST_EDGE
    pens = [zoo.little_zoos[int(key)] for key in group["startid"].split("|")]
    south = min(pen.fence[1] for pen in pens) - 3
    north = max(max(pen.fence[3], pen.arrival[1]) for pen in pens) + 4
    place = (west - offset, south, east - offset, north)
    lawns = garden.lawns(grown(place, -3), int(width / 18))
    plants = garden.beds(place[0], place[2], int(group["key"]))
    return sum(strip(west, east), []) + ground((west, south, east, north), PAVING) + \
        node("-", at((offset, 0)), *lawns, *plants)


def gates():
    """Counters under parasols, each with the number of places that are free in its queue."""
    nodes = []
    for place, (x, z) in enumerate(plan.GATES, 1):
        x -= 17
        free = board((2.5, 0), 1.6, BLUE_SIGN, node(  # eight as long as nobody has come
            "gewei", "pile", node("{0..7}", "off text font=11 = {}"), node("8", "text font=11 = 8")))
        nodes.append(node(str(place), at((x, z + 3.5)),
                          node("damen_shoufei", "", wall((0, -1.3), (0, 1.3), 2.6, "#d8544c", 2.4),
                               picture("⛱️", (0, 0), 1.4, 8), free),
                          node("jinzhitongxing", "off", picture("⛔", (0, 0), 3, 5))))
    centre = (96, sum(z for _, z in plan.GATES) / len(plan.GATES))
    return nodes + [node("Center", at(centre)), node("effect_node", at(centre, 8))]


def arch():
    """The name over the gates, and a hedge on both sides of them."""
    x, south, north = 92, plan.GATES[0][1] - 4, plan.GATES[-1][1] + 8
    posts = [wall((x, z - 0.7), (x, z + 0.7), 13, "#b87a45", 1.4) for z in (south, north)]
    return posts + [
        board((x, (south + north) / 2), 10, ORANGE_SIGN, node("-", "text = 🦁 ZOO")),
        wall((x, north), (x, plan.BOOTHS[3]), 4, HEDGE, 3),
    ]


LOTS = (plan.ROAD_IN - 3, plan.LANES[0] - 12, plan.ROAD_OUT + 4.5, plan.LANES[-1] + 12)
PARK_TREES = [(plan.ROAD_OUT + 17, lane + 4) for lane in plan.LANES]


def parking_template(level):
    """The car park. It gets greener with every level."""
    nodes = ground(grown(LOTS, 1.4), KERB, 0.01) + ground(LOTS, ROAD, 0.02)
    for lane in plan.LANES:
        for side in (-1, 1):
            low, high = sorted((lane + side * 3.5, lane + side * 9.5))
            for space in range(7):
                x = plan.ROAD_IN + plan.FIRST_SPACE + plan.SPACE * (space - 0.5)
                nodes += ground((x - 0.3, low, x + 0.3, high), LINE, 0.03)
    for place in PARK_TREES[:level]:
        nodes += picture("🌳", place, 0, 11)
    for lane in plan.LANES[:max(level - 3, 0)]:
        nodes += picture("🌷", (plan.ROAD_IN + 4, lane + 8), 0, 4)
    return nodes


def car_park():
    point = (plan.CROSSINGS - 6, plan.LANES[0] - 14)
    free = board(point, 9, f"hbox space=1 {BLUE_SIGN}", node("-", "text font=18 = 🅿️"),
                 counter("shiwei", 10, 20), counter("gewei", 10, 20))
    return [node("Center", at(middle(LOTS))), node("effect_node", at(middle(LOTS), 8)), free,
            wall((point[0], point[1] - 0.5), (point[0], point[1] + 0.5), 8, "#9aa3b5", 1)]


def roads():
    wide = 4.5
    ramp = (plan.RAMP_IN - wide, plan.RAMP_END - 3, plan.RAMP_OUT + wide, plan.RAMP_END + 3)
    south, north = sorted((plan.BRIDGE_IN, plan.BRIDGE_OUT))
    sheets = [
        (plan.CROSSINGS - wide, south - wide, plan.ROAD_IN + wide, plan.LANES[-1] + wide),
        (plan.ROAD_OUT - wide, south - wide, plan.ROAD_OUT + wide, plan.LANES[-1] + wide),
        (plan.CROSSINGS - wide, south - wide, plan.MAINLAND, north + wide),
        (plan.RAMP_IN - wide, north, plan.RAMP_OUT + wide, plan.RAMP_END + 3),
    ]
    nodes = [ground(grown(sheet, 1.4), KERB, 0.01) for sheet in sheets]
    nodes += [ground(sheet, ROAD, 0.02) for sheet in sheets]
    nodes.append(ground(ramp, DARK, 0.03))
    for lane in plan.LANES:  # visitors cross here
        for step in range(6):
            x = plan.CROSSINGS - 3.6 + 2.4 * step
            nodes.append(ground((x, lane - 2.4, x + 1.2, lane + 2.4), LINE, 0.03))
    middle_line = (south + north) / 2
    for x in range(150, plan.MAINLAND, 14):
        nodes.append(ground((x, middle_line - 0.4, x + 7, middle_line + 0.4), LINE, 0.03))
    for z in (south - wide - 1.4, north + wide + 1.4):
        nodes.append(wall((205, z), (plan.MAINLAND, z), 2.4, KERB, 1))
    return nodes


# The player looks north-west and down on the ground from so far away.
PITCH, YAW, DISTANCE = 40, -60, 420


def seen_at(x, z):
    level, yaw = DISTANCE * math.cos(math.radians(PITCH)), math.radians(YAW)
    height = DISTANCE * math.sin(math.radians(PITCH))
    return at((x - level * math.sin(yaw), z - level * math.cos(yaw)), height)


def camera():
    first, turn = seen_at(*plan.FIRST_VIEW), f"turn={PITCH},{YAW},0"
    west, south, east, north = plan.VIEWS
    markers = [node(name, seen_at(*place)) for name, place in (
        ("leftdown", (east, south)), ("leftup", (west, south)),
        ("rightup", (west, north)), ("rightdown", (east, north)))]
    nearest, widest = plan.VIEW_SIZES
    return node("Camera", "", node("main_camera", f"off {first} {turn} camera={nearest}"),
                node("nearest", f"off camera={nearest}"), node("widest", f"off camera={widest}"),
                node("RotationCamera", f"off {first} {turn} camera={nearest * 0.75:g} circles"),
                node("AnimalShowCamera", "off at=0,-5000,0 turnsanimal",
                     node("Plane", "at=0,0,20"))) + \
        node("camer_range", "", node("cross_point"), node("try_point"), node("moveto_point"),
             node("init_pos", first), node("editor_pos_range", "", *markers),
             node("game_pos_range", "", *markers))


def scene(garden):
    lines = ["# Written by tools/zoo_layout.py."] + camera()
    lines += node("sea", f"at=-100,-2,0 scale={MEASURE} water=260,200,{SEA}")
    cape_x = plan.EAST_EDGE + 44
    square_box = (plan.EAST_EDGE, -52, plan.CROSSINGS - 6, 62)
    garden.taken += [grown(square_box, 1), grown(LOTS, 4), (128, -62, 420, -30),
                     (plan.CROSSINGS - 6, -40, plan.ROAD_IN + 6, 46),
                     *(square(place, 5) for place in PARK_TREES)]
    rng = random.Random(1)
    plants = [*garden.plant((80, 64, 180, 94), 14, rng, "🌳🌲🌳🌴", (15, 19), 4),
              *garden.plant((80, -82, 200, -50), 16, rng, "🌷🌼🌻🌺🌿", (3, 4.2), 2),
              *garden.plant((198, -30, 212, 50), 8, rng, "🌴🌳🌲", (11, 15), 4)]
    lines += node("garden", "", *cape(cape_x), *strip(plan.EAST_EDGE, cape_x),
                  ground(square_box, PLAZA), *roads(), *arch(), *plants)
    lines += node("damen", "", node("damen_02", "", *gates()), node("parking_01", "", *car_park()))
    lines += node("ParckingSencePos", "", parking_template(0))
    lines += node("LittleZoo") + node("GiftBox", at(plan.GIFTS["liwu01"][1])) + \
        node("SceneClick")
    mount = "SceneUIMountPoint/MountPointGameObject"
    lines += node(f"{mount}/LittleZooMountPoint") + node(f"{mount}/TicketMountPoint")
    gifts = [picture(glyph, place, 0, size, "", name)
             for name, (glyph, place, size) in plan.GIFTS.items()]
    return lines + node("start", "", *gifts)


def end_template():
    """The west end of the island, with a wood, and out of sight the gates to the shuttles."""
    edge = plan.EAST_EDGE
    lines = sum(cape(edge), [])
    rng = random.Random(4)
    for _ in range(26):
        angle, far = rng.uniform(-1.3, 1.3), rng.uniform(20, 84)
        point = (edge - far * math.cos(angle), 7 + far * math.sin(angle))
        lines += picture(rng.choice("🌳🌲🌲🌳🌴"), point, 0, rng.uniform(14, 19))
    stops = []
    for k, (x, z) in enumerate(plan.EXIT_GATES):
        name = "ggchezhan_01" + (f" ({k})" if k else "")
        digits = [node(unit, "", node("{0..9}", "off")) for unit in ("shiwei", "gewei")]
        stops.append(node(name, at((x - 14, z)), *digits, node("ggchezhan_03")))
    return lines + node("ggchezhan", "", node("effect_node", "at=50,8,0"), *stops)


def write_scenery(zoo, read, write):
    def template(resource, lines):
        path = resources[resource]["prefabpath"].lower()
        write(f"assets/{path}.tpl", ["# Written by tools/zoo_layout.py."] + lines)

    resources = {row["key"]: row for row in read("common/resource")}
    animals = {row["key"]: resources[row["resourceload"]]["prefabpath"]
               for row in read("zoo/animalup")}
    garden = Garden(zoo)
    write("assets/scenes/dwy_9.tpl", scene(garden))
    for pen in zoo.little_zoos.values():
        animal = animals[pen.row["ReserveAnimal"]]
        template(pen.row["lowresource"], locked_template(pen, animal))
        for stage, resource in enumerate(pen.row["loadresource"].split("|")):
            template(resource, pen_template(pen, stage))
    for group in read("zoo/group"):
        template(group["zoopartresID"], group_template(zoo, garden, group))
    for level, resource in enumerate(read("zoo/parking")[0]["openggroup"].split("|")):
        template(resource, parking_template(level))
    template("9401", end_template())
