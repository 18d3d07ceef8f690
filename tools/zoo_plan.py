"""The plan of the zoo's island. All points are (x, z), all boxes (west, south, east, north).

Cars and visitors come from the east; the zoo grows to the west, group by group, each on a strip of
ground of its own. The player looks north-west. Where the little zoos stand is said by
tables/zoo/little_zoo_pos.csv, how wide the strips are by group.csv.
"""

from typing import NamedTuple

EAST_EDGE = 79.5  # of the first group's ground


class Pen(NamedTuple):
    """What a little zoo looks like, and on which side of it its visitors stand."""

    ground: str
    things: str  # in its corners
    side: str = "e"
    half: tuple = (18, 18)
    pool: tuple = ()  # its size


SAVANNA, MEADOW, DESERT = "#f6dc9c,#efd08a", "#a5d86f,#98cf62", "#f7c98b,#f0bd7b"
JUNGLE, ICE, ROSE, WOOD = "#8fce7c,#80c46f", "#e4f4fb,#d3ebf6", "#f9d3cf,#f3c4c2", "#b7cf8d,#abc481"

PENS = {
    1001: Pen(SAVANNA, "🪨🌴", "n"),  # tigers
    1002: Pen(WOOD, "🌲🪨"),  # wolves
    1003: Pen(SAVANNA, "🌳🪨"),  # lions
    1004: Pen(JUNGLE, "🌲🪵"),  # bears
    1005: Pen(MEADOW, "🌿🌷", "n", (18, 15), (22, 14)),  # swans
    1011: Pen(DESERT, "🌵🪨"),  # kangaroos
    1012: Pen(JUNGLE, "🌴🍌"),  # monkeys
    1013: Pen(MEADOW, "🌳🍄"),  # deer
    1014: Pen(SAVANNA, "🪨🌿", pool=(14, 12)),  # rhinoceroses
    1015: Pen(WOOD, "🌳🪵"),  # raccoons
    1016: Pen(ROSE, "🌺🌷"),  # peacocks
    1017: Pen(MEADOW, "🌿🌿", pool=(20, 16)),  # storks
    1018: Pen(ICE, "🪨🌲"),  # eagles
    1019: Pen(SAVANNA, "🌿🪨"),  # ostriches
    1020: Pen(MEADOW, "🥕🌷"),  # rabbits
    1007: Pen(JUNGLE, "🌳🌿", pool=(14, 12)),  # elephants
    1008: Pen(DESERT, "🌵🌴"),  # camels
    1009: Pen(SAVANNA, "🌳🌿"),  # zebras
    1010: Pen(SAVANNA, "🌳🌴"),  # giraffes
}

# Visitors: where they stand who have come in, where they come together who leave, and between the
# car park and the gates the square where they look for a free gate.
ENTRY = (84, -8)
EXIT = (119, -43)
SQUARE = (121, -8)
STAIRS = (126, -40)  # to the cars below the ground
KERB = 126  # x where those stand who come from the car park
# Where the way to each gate ends. The queue goes on from there, its head 14 further west.
GATES = [(113, -32.5 + 7 * gate) for gate in range(8)]
BOOTHS = (91, -38, 112, 90)  # the gates and the hedge beside them

# Lawns between the pens, around which visitors walk.
LAWNS = [
    (-14, -4, 14, 20), (-66, 22, -40, 30), (-118, -8, -92, 18), (-224, -19, -198, 27),
    (-306, -3, -280, 18), (-411, 8, -383, 30),
]

# The car park: four lanes that run east from the road in to the road out, spaces on both sides.
ROAD_IN, ROAD_OUT = 140, 184  # x
CROSSINGS = 133  # x where visitors cross the lanes, between the car park and the square
LANES = (-24, -1, 22, 45)  # z
FIRST_SPACE, SPACE = 7, 6  # from the road in, and from one to the next: as in tables/zoo/global.csv
GROUP_LANES = (0, 0, 1, 1, 2, 2, 3, 3)  # the lane of each group of spaces
BRIDGE_IN, BRIDGE_OUT = -55, -47  # z of the road from the mainland
MAINLAND = 420  # x
RAMP_IN, RAMP_OUT, RAMP_END = 160, 170, -38  # x, x, z of the ways below the ground

# Ships land in the north-east, shuttles stop in the south-east.
LANDING = (116, 84)
SHUTTLE_STOP = (118, -72)
SHUTTLE_ROAD = -78  # z

# The exit gates stand at the west end, which moves with every group.
EXIT_GATES = [(62, -21 + 6 * gate) for gate in range(8)]
WEST_SQUARE = (72, 0)

# What the player taps beside the animals: glyph, place, size.
GIFTS = {
    "liwu01": ("🎁", (100, -60), 8),
    "liwu02": ("🎁", (88, -78), 8),
    "liwu03": ("🏪", (-8, 1), 14),
}

# What stands here is hidden by the balloon that comes now and then.
BEHIND_BALLOON = (0, 3, 18, 15)

# The player sees these places at first, and may look around in this box, which grows with every
# group; the middle of every little zoo is in it. Sizes: half the height of the view, nearest and
# widest.
FIRST_VIEW = (86, -37)
VIEWS = (-10, -54, 150, 68)
VIEW_SIZES = (78, 150)
