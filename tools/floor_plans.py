"""The floor plans of the bath centres. All points are (x, z), all boxes (west, south, east, north).

Streets lie north of a centre. The player looks south-east, so that the walls in the south and in
the east stand behind the rooms.
"""

from dataclasses import dataclass, field
from typing import NamedTuple

NORTH, SOUTH, EAST, WEST = (0, 1.3), (0, -1.3), (1.3, 0), (-1.3, 0)


class Seat(NamedTuple):
    x: float
    z: float
    look: tuple  # from the seat to what it faces
    reach: tuple = (0, 0)  # from the seat to where the way there ends


def seats(look, *places, behind=0.0):
    """Seats that look the same way and are reached from behind."""
    reach = (-look[0] * behind / 1.3, -look[1] * behind / 1.3)
    return [Seat(x, z, look, reach) for x, z in places]


def between(first, last, count):
    """Points at even distances on a line."""
    steps = [k / (count - 1) for k in range(count)]
    return [tuple(round(a + (b - a) * s, 3) for a, b in zip(first, last)) for s in steps]


@dataclass
class Area:
    """A floor with walls around it, shown and hidden with a scene object."""

    shown_by: str
    box: tuple
    floor: str
    open: str = ""  # sides without a wall, of "nesw"


@dataclass
class Room:
    """The room of a service."""

    id: int
    box: tuple
    door: tuple
    enter: tuple  # where bathers arrive, beside the head of the queue
    queue: list  # a line, from the head on
    seats: list
    leave: tuple = ()  # where they leave, when that is another place than where they arrive
    onward: tuple = ()  # where their ways to other services begin, when that is not there
    closed_by: tuple = ()  # objects that bar its door until it is built
    shown_by: str = ""

    @property
    def open(self):
        return "" if self.door else "nesw"


@dataclass
class Pool:
    box: tuple
    ladder: tuple  # where bathers get in
    exit: tuple  # where they are after it


@dataclass
class Plan:
    scene: int
    view: tuple  # where the player may look before services widen it
    areas: list
    doors: list  # gaps in walls that no room names
    rooms: list
    changing_in: tuple
    changing_queue: list
    changing_out: tuple
    pool: Pool
    counters: list
    desks: list
    tail: float = field(default=1.45, kw_only=True)  # from a counter to where its queue is joined
    pay: tuple  # from here bathers go to their counter
    way_out: list  # from any counter to the street
    packets: list  # red packets; first the point that the camera shows them from
    vending: tuple
    paths: dict  # those that are drawn by hand
    points: int = 0  # in all walking paths
    longest: int = 0  # points of the longest
    path_points: dict = field(default_factory=dict)  # for each path, where that is fixed
    paving: list = ()
    things: list = ()  # pictures in the garden with their place and size, and a name if they need one

    def __post_init__(self):
        """From the second centre on, rooms are named by their order."""
        for number, room in enumerate(self.rooms if self.scene else [], 1):
            room.shown_by = f"s{self.scene + 1:02}_fj{number:02}"
            if self.scene > 1 and number > 1:
                room.closed_by = (f"{room.shown_by}/wall01",)


SMALL = Plan(
    scene=0,
    view=(-11, -1, 3, 13),
    areas=[
        Area("", (-12.8, 8.2, -1.6, 14.6), "lobby"),
        Area("", (-12.8, 4.2, -7.0, 8.2), "changing"),
        Area("", (-7.0, 4.2, -1.6, 8.2), "changing"),
        Area("", (-12.8, -8.2, 1.2, 4.2), "pool"),
    ],
    doors=[(-7.9, 14.6), (-11.3, 8.2), (-4.5, 8.2), (-10.9, 4.2), (-3.2, 4.2)],
    changing_in=(-11.0, 5.7),
    changing_queue=[(-11.9, 8.7), (-11.9, 11.4), (-10.6, 11.4)],
    changing_out=(-4.49, 6.37),
    pool=Pool((-10.0, -3.4, -3.2, 1.6), (-10.7, 1.9), (-8.39, -4.22)),
    counters=between((-5.0, 12.021), (-5.0, 9.621), 4),
    desks=between((-3.4, 12.0), (-3.4, 9.6), 4),
    pay=(-7.2, 9.0),
    way_out=[(-7.95, 13.02), (-7.95, 17.57), (-7.34, 19.43), (-2.44, 18.22), (7.03, 18.22)],
    packets=[(-8.2, 10.6), (-9.6, 11.9), (-10.3, 9.9), (-8.6, 8.9), (-2.3, 11.9), (-6.3, 8.9)],
    vending=(-0.4, 3.5),
    rooms=[
        Room(1003, (-12.8, -8.2, -1.6, -4.9), (), (-5.08, -5.57), leave=(-7.37, -4.8),
             queue=[(-4.3, -4.9), (-0.3, -4.9)],
             seats=seats(SOUTH, *between((-4.09, -6.9), (-10.9, -6.9), 5))),
        Room(1004, (1.2, -2.0, 8.0, 4.2), (1.2, 1.1), (0.5, 1.1),
             queue=[(0.6, 2.0), (0.6, 2.9), (-2.4, 2.9)],
             seats=seats(SOUTH, (2.9, -0.5), (4.7, -0.5), (6.5, -0.5))
             + seats(NORTH, (4.2, 2.7), (6.5, 2.7)),
             closed_by=("scenes01_fz02_wall",)),
        Room(1006, (1.2, -8.2, 8.0, -2.0), (1.2, -5.2), (0.5, -5.2),
             queue=[(0.6, -4.3), (0.6, -0.3)],
             seats=seats(SOUTH, (2.9, -6.8), (4.7, -6.8), (6.5, -6.8))
             + seats(NORTH, (4.2, -3.4), (6.5, -3.4)),
             closed_by=("scenes01_fz01_wall01",), shown_by="scenes01_fz03"),
        Room(1007, (-6.5, -14.8, 8.0, -8.2), (-0.6, -8.2), (-0.6, -9.4),
             queue=[(0.5, -9.1), (4.5, -9.1)],
             seats=seats(SOUTH, *between((-4.6, -13.18), (6.2, -13.18), 5)),
             closed_by=("scenes01_fz01_wall02", "scenes01_fz03_wall01"), shown_by="scenes01_fz04"),
    ],
    points=236,
    longest=8,
    paths={
        "1000_1001": [(-8.48, 19.42), (-8.1, 17.6), (-7.55, 12.16), (-8.86, 9.55), (-11.05, 8.76),
                      (-11.11, 6.63)],
        "1000_1001_sp": [(-11.05, 8.76), (-11.11, 6.64)],
        "1000_1005": [(7.03, 18.22), (-2.44, 18.22), (-7.34, 19.43), (-7.95, 17.57),
                      (-7.95, 13.02), (-6.486, 8.82), (-4.49, 8.34), (-4.49, 6.37)],
        "1002_1003": [(-8.39, -4.22)],
        "1003_in_0": [(-5.08, -5.57), (-4.09, -6.53)],
        "1003_out_0": [(-4.67, -6.06), (-7.37, -4.8)],
        "1080_out_0": [(-5.6, 11.926), (-7.95, 13.02), (-7.95, 17.57), (-7.34, 19.43),
                       (-2.44, 18.22), (7.03, 18.22)],
    },
    paving=[(-36, 16.9, 30, 20.7), (-9.5, 14.7, -6.3, 16.9)],
    things=[("⛲", (3.6, 10.4), 3), ("🚏", (-10.2, 21.4), 1.8), ("🚏", (7.6, 21.4), 1.8)],
)

FAMILY = Plan(
    scene=1,
    view=(-13, -29, 9, 11),
    areas=[
        Area("", (-15.4, 7.2, 2.6, 13.4), "lobby"),
        Area("", (-15.4, 1.6, -5.4, 7.2), "changing"),
        Area("", (-5.4, 1.6, 2.6, 7.2), "changing"),
        Area("", (-16.4, -12.4, 2.6, 1.6), "pool"),
        Area("s02_dt01", (2.6, -12.4, 5.8, 1.6), "corridor", "s"),
        Area("s02_dt02", (2.6, -35.8, 5.8, -12.4), "corridor", "n"),
    ],
    doors=[(-7.2, 13.4), (-5.4, 13.4), (-10.78, 7.2), (-1.6, 7.2), (-10.5, 1.6), (0.8, 1.6),
           (2.6, -6.6)],
    changing_in=(-10.78, 3.9),
    changing_queue=[(-11.3, 4.6), (-11.3, 8.6)],
    changing_out=(-1.6, 4.4),
    pool=Pool((-13.4, -5.6, -3.2, -0.2), (-10.3, 0.6), (-5.6, -6.4)),
    counters=between((-0.4, 11.9), (-0.4, 8.3), 6),
    desks=between((1.2, 11.9), (1.2, 8.3), 6),
    tail=2.5,
    pay=(-3.4, 8.2),
    way_out=[(-5.4, 12.4), (-5.2, 16.2), (13.78, 16.4)],
    packets=[(-7.6, 10.2), (-9.6, 11.6), (-12.4, 10.8), (-8.4, 8.4), (-5.2, 9.4), (-13.6, 11.9),
             (-6.4, 11.0)],
    vending=(1.6, -9.6),
    rooms=[
        Room(1003, (-16.4, -12.4, -3.2, -8.2), (), (-6.6, -8.4), leave=(-4.2, -8.6),
             queue=[(-7.6, -7.4), (-11.6, -7.4)],
             seats=seats(SOUTH, *between((-6.2, -10.9), (-15.0, -10.9), 5))),
        Room(1004, (5.8, -5.4, 14.8, 1.6), (5.8, -1.9), (4.9, -1.9),
             queue=[(5.2, -0.8), (5.2, 0.9), (3.1, 0.9)],
             seats=seats(SOUTH, (8, -3.9), (10.6, -3.9), (13.2, -3.9))
             + seats(NORTH, (9.3, 0), (11.9, 0)),
             closed_by=("s02_fz01_wall02",)),
        Room(1006, (5.8, -12.4, 14.8, -5.4), (5.8, -8.9), (4.9, -8.9),
             queue=[(5.2, -7.8), (5.2, -3.8)],
             seats=seats(SOUTH, (8, -11), (10.6, -11), (13.2, -11))
             + seats(NORTH, (9.3, -6.8), (11.9, -6.8)),
             closed_by=("s02_fz02_wall01",)),
        Room(1007, (-10.4, -23.6, 2.6, -12.4), (2.6, -18), (3.5, -18), onward=(3.7, -15.27),
             queue=[(3.2, -19.2), (3.2, -23.2)],
             seats=seats(SOUTH, (0.2, -21.4), (-3.6, -21.4), (-7.4, -21.4))
             + seats(NORTH, (-1.7, -14.8), (-5.5, -14.8)),
             closed_by=("s02_fz03_wall01",)),
        Room(1008, (5.8, -23.6, 15, -12.4), (5.8, -18), (4.9, -18),
             queue=[(5.2, -19.2), (5.2, -23.2)],
             seats=seats(SOUTH, (8, -21.2), (10.6, -21.2), (13.1, -21.2))
             + seats(NORTH, (9.3, -14.8), (11.9, -14.8)),
             closed_by=("s02_fz04_wall01",)),
        Room(1009, (-10.4, -35.8, 2.6, -23.6), (2.6, -29.6), (3.5, -29.6),
             queue=[(3.2, -30.8), (3.2, -34.8)],
             seats=seats(SOUTH, *between((0.6, -34.01), (-8.4, -34.01), 5)),
             closed_by=("s02_fj05_03",)),
    ],
    points=340,
    longest=7,
    paths={
        "1000_1001": [(-16.12, 17.02), (-9.6, 16.4), (-7.3, 14.6), (-7.3, 11.6), (-10.2, 9.6),
                      (-10.78, 8.49), (-10.78, 3.9)],
        "1000_1001_sp": [(-10.78, 8.23), (-10.78, 3.9)],
        "1000_1005": [(13.78, 16.4), (-5.2, 16.2), (-5.4, 12.4), (-3.2, 8.4), (-1.6, 7.9),
                      (-1.6, 4.4)],
    },
    paving=[(-50, 15, 50, 18.4), (-8.4, 13.5, -4.2, 15)],
    things=[("⛲", (9, 8), 3.4), ("🚏", (-17.2, 19.2), 1.8), ("🚏", (14.4, 19.2), 1.8),
            ("🪧", (5.2, -3.4), 1, "s02_fz01_wall01")],
)

PALACE = Plan(
    scene=2,
    view=(-13, -34, 7, 10),
    areas=[
        Area("", (-14.6, 0.6, 5.4, 12.6), "lobby"),
        Area("", (-14.6, -6.8, -3.2, 0.6), "changing"),
        Area("", (-3.2, -6.8, 5.4, 0.6), "changing"),
        Area("", (-19.8, -22.4, 5.4, -6.8), "pool"),
        Area("s03_dt01", (5.4, -22.4, 9, -2.2), "corridor", "s"),
        Area("s03_dt02", (9, -14.6, 20.4, -11), "corridor", "e"),
        Area("s03_dt03", (20.4, -14.6, 33.4, -11), "corridor", "w"),
        Area("s03_dt04", (5.4, -51, 9, -22.4), "corridor", "n"),
    ],
    doors=[(-8.6, 12.6), (-6.8, 12.6), (-8.6, 0.6), (1.6, 0.6), (-6.4, -6.8), (2.4, -6.8),
           (5.4, -15.4), (9, -12.8)],
    changing_in=(-6.5, -4.6),
    changing_queue=[(-7.4, -3.6), (-9, -3.6), (-9, -1.2)],
    changing_out=(1.6, -2.4),
    pool=Pool((-14.4, -15.6, -1.4, -9), (-6.4, -8.3), (-3.4, -16.5)),
    counters=between((2.6, 11.2), (2.6, 5.8), 7),
    desks=between((4.2, 11.2), (4.2, 5.8), 7),
    pay=(-0.6, 4.6),
    way_out=[(-6.4, 10.6), (-6.2, 28.4), (-2.6, 31.6), (9.4, 31.8)],
    packets=[(-6.8, 6.2), (-9.8, 8.4), (-11.8, 5.2), (-3.6, 7.4), (-4.2, 3.4), (-12.6, 10.8),
             (-2.2, 10.6)],
    vending=(4.4, -19.8),
    rooms=[
        Room(1003, (-19.8, -22.4, -1.4, -17.8), (), (-6.4, -18.4), leave=(-3.2, -18.6),
             queue=[(-7.6, -17.2), (-11.6, -17.2)],
             seats=seats(SOUTH, *between((-6.2, -20.9), (-18.706, -20.9), 5))),
        Room(1004, (9, -11, 20.4, -2.2), (9, -6.6), (8, -6.6),
             queue=[(8.4, -5.4), (8.4, -2.9), (6.9, -2.9)],
             seats=seats(SOUTH, (11.6, -9.3), (14.8, -9.3), (18, -9.3))
             + seats(NORTH, (13.2, -4), (16.4, -4))),
        Room(1006, (9, -25.4, 20.4, -14.6), (9, -19.8), (8, -19.8),
             queue=[(8.4, -18.6), (8.4, -14.6)],
             seats=seats(SOUTH, (11.6, -23.4), (14.8, -23.4), (18, -23.4))
             + seats(NORTH, (13.2, -16.6), (16.4, -16.6))),
        Room(1007, (20.4, -11, 33.4, -0.6), (22, -11), (22, -12),
             queue=[(23.2, -11.6), (27.2, -11.6)],
             seats=seats(NORTH, *between((22.6, -2.8), (31.2, -2.8), 5))),
        Room(1008, (20.4, -26, 33.4, -14.6), (22, -14.6), (22, -13.6),
             queue=[(23.2, -14), (27.2, -14)],
             seats=seats(SOUTH, *between((21.9, -23.2), (29.2, -23.2), 4))
             + [Seat(31.6, -23.2, SOUTH, (0.381, 0))]),
        Room(1009, (-9.4, -36.6, 5.4, -25), (5.4, -30.8), (6.3, -30.8),
             queue=[(6, -32), (6, -36)],
             seats=seats(SOUTH, *between((3.2, -34.6), (-7.2, -34.6), 5))),
        Room(1010, (9, -51.4, 23.4, -37.8), (9, -44.4), (8, -44.4),
             queue=[(8.4, -45.6), (8.4, -49.6)],
             seats=seats(NORTH, (12.4, -49.1), (16.2, -49.1), (20, -49.1), behind=0.55)
             + seats(SOUTH, (14.3, -39.6), (18.1, -39.6), behind=0.55)),
    ],
    points=475,
    longest=10,
    paths={
        "1000_1001": [(-18.4, 33.8), (-10.4, 31.4), (-8.7, 28.6), (-8.6, 10.8), (-8.6, -0.7),
                      (-8.6, -4.0), (-6.5, -4.4)],
        "1000_1001_sp": [(-8.61, -0.72), (-8.61, -4.05), (-6.54, -4.39)],
        "1000_1005": [(9.4, 31.8), (-2.6, 31.6), (-6.2, 28.4), (-6.4, 10.6), (-0.8, 4.4),
                      (1.6, 1.6), (1.6, -2.4)],
    },
    paving=[(-60, 29.6, 60, 35), (-10, 12.7, -5, 29.6)],
    things=[("⛲", (-1.6, 21), 3.6), ("⛲", (-13.4, 21), 3.6), ("🚏", (-19.4, 35.8), 1.8),
            ("🚏", (10.2, 35.8), 1.8)],
)

RESORT = Plan(
    scene=3,
    view=(-20, -20, -2, 10),
    areas=[
        Area("", (-13.6, 1.4, 7, 12.8), "lobby"),
        Area("", (-13.6, -6.2, -2.4, 1.4), "changing"),
        Area("", (-2.4, -6.2, 7, 1.4), "changing"),
        Area("", (-17.6, -23.8, 7, -6.2), "pool"),
        Area("s04_dt01", (7, -23.8, 10.6, -1), "corridor", "s"),
        Area("s04_dt02", (7, -37, 10.6, -23.8), "corridor", "ns"),
        Area("s04_dt03", (10.6, -23.8, 32.2, -20.2), "corridor"),
        Area("s04_dt04", (7, -49.8, 10.6, -37), "corridor", "n"),
        Area("s04_dt04", (-25, -27.4, 7, -23.8), "corridor"),
    ],
    doors=[(-7.6, 12.8), (-5.8, 12.8), (-7.8, 1.4), (2.4, 1.4), (-6.6, -6.2), (3.4, -6.2),
           (7, -16.6), (10.6, -22), (7, -25.6)],
    changing_in=(-6.6, -3.8),
    changing_queue=[(-7.9, -2.9), (-8.1, 1.1)],
    changing_out=(2.4, -2.2),
    pool=Pool((-14.2, -15.8, -0.2, -8.4), (-6.4, -7.7), (-2.6, -16.8)),
    counters=between((4.2, 11.6), (4.2, 6), 8),
    desks=between((5.8, 11.6), (5.8, 6), 8),
    pay=(0.8, 5),
    way_out=[(-5.6, 10.8), (-5.4, 28), (-1.4, 31.4), (12, 31.6)],
    packets=[(-5.8, 6.4), (-9.2, 8.2), (-11.6, 5.4), (-2.8, 7.6), (-3.2, 3.8), (-12.2, 11.2),
             (-1.4, 11)],
    vending=(5.9, -21.2),
    rooms=[
        Room(1003, (-17.6, -23.8, -0.4, -19), (), (-5.6, -19.6), leave=(-2.2, -19.8),
             queue=[(-6.8, -18.4), (-10.8, -18.4)],
             seats=seats(SOUTH, *between((-5.4, -22.2), (-16.4, -22.2), 5))),
        Room(1004, (10.6, -9.8, 21.6, -1), (10.6, -5.4), (9.6, -5.4),
             queue=[(10, -4.2), (10, -1.7), (8.5, -1.7)],
             seats=seats(SOUTH, (13, -8), (16.1, -8), (19.2, -8))
             + seats(NORTH, (14.5, -2.8), (17.6, -2.8))),
        Room(1006, (10.6, -20.2, 21.6, -9.8), (10.6, -15), (9.6, -15),
             queue=[(10, -13.8), (10, -9.8)],
             seats=seats(SOUTH, (13, -18.2), (16.1, -18.2), (19.2, -18.2))
             + seats(NORTH, (14.5, -11.8), (17.6, -11.8))),
        Room(1007, (10.6, -36, 22, -23.8), (10.6, -30), (9.6, -30),
             queue=[(10, -31.2), (10, -35.2)],
             seats=seats(SOUTH, (13.2, -33.8), (16.4, -33.8), (19.6, -33.8))
             + seats(NORTH, (14.8, -26), (18, -26))),
        Room(1008, (21.6, -20.2, 32.2, -7), (23, -20.2), (23, -21.2),
             queue=[(24.2, -20.9), (28.2, -20.9)],
             seats=seats(EAST, *between((29.772, -17.8), (29.772, -8.6), 5))),
        Room(1009, (22, -38, 32.2, -23.8), (23.4, -23.8), (23.4, -22.8),
             queue=[(24.6, -23.2), (28.6, -23.2)],
             seats=seats(SOUTH, *between((23.4, -35.8), (29.4, -35.8), 5))),
        Room(1010, (-25, -40, -13.6, -27.4), (-22.8, -27.4), (-23.61, -25.46),
             queue=[(-21.4, -26.6), (-17.4, -26.6)],
             seats=seats(NORTH, (-23.8, -38.2), (-19.7, -38.2), (-15.6, -38.2))
             + seats(SOUTH, (-15.2, -32.6), (-18.507, -32.82))),
        Room(1011, (10.6, -49.8, 24.4, -38), (10.6, -42.6), (9.6, -42.6),
             queue=[(10, -43.8), (10, -47.8)],
             seats=seats(SOUTH, *between((13, -47.312), (22, -47.312), 5))),
    ],
    points=575,
    longest=9,
    paths={
        "1000_1001": [(-17.2, 33.8), (-9.4, 31.2), (-7.7, 28.4), (-7.6, 11), (-7.8, 2.4),
                      (-6.6, -3.8)],
        "1000_1001_sp": [(-7.8, 2.4), (-6.6, -3.8)],
        "1000_1005": [(12, 31.6), (-1.4, 31.4), (-5.4, 28), (-5.6, 10.8), (0.2, 4.8), (2.4, 2.4),
                      (2.4, -2.2)],
        "1010_in_4": [(-23.61, -25.46), (-22.46, -28.02), (-20.13, -28.02), (-20.13, -31.33),
                      (-18.507, -32.82)],
    },
    paving=[(-60, 29.2, 60, 35), (-9, 12.9, -4.2, 29.2)],
    things=[("⛲", (-0.8, 20), 4), ("⛲", (-12.4, 20), 4), ("🚏", (-18.2, 35.8), 1.8),
            ("🚏", (12.8, 35.8), 1.8)],
)

# Points of the ways in the three largest centres: from a building to each one of a higher ID, and
# to and from each seat.
LINK_POINTS = {
    1002: (2, 5, 6, 4, 6, 5, 7, 6, 8, 8, 6, 7),
    1003: (5, 6, 4, 6, 5, 7, 6, 8, 8, 6, 7),
    1004: (7, 2, 3, 2, 4, 3, 5, 6, 3, 4),
    1005: (6, 8, 7, 9, 8, 10, 10, 8, 9),
    1006: (3, 2, 4, 3, 5, 6, 3, 4),
    1007: (3, 5, 4, 6, 6, 3, 5),
    1008: (4, 2, 5, 5, 2, 3),
    1009: (5, 5, 5, 4, 6),
    1010: (6, 6, 3, 3),
    1011: (3, 4, 6),
    1012: (5, 7),
    1013: (4,),
}
SEAT_POINTS = {
    1003: (2, 2, 2, 2, 2),
    1004: (2, 2, 4, 4, 4),
    1006: (3, 4, 3, 4, 4),
    1007: (4, 3, 5, 4, 3),
    1008: (4, 4, 4, 4, 4),
    1009: (2, 3, 3, 3, 3),
    1010: (4, 3, 4, 3, 4),
    1011: (3, 4, 4, 4, 4),
    1012: (7, 7, 7, 7, 7),
    1013: (3, 3, 3, 3, 4),
    1014: (3, 4, 4, 4, 4),
}


def grand_points():
    points = {"1001_1002": 4, "1005_1080": 2}
    for a, counts in LINK_POINTS.items():
        points |= {f"{a}_{b}": count for b, count in zip(range(a + 1, 1015), counts)}
    for room, counts in SEAT_POINTS.items():
        for k, count in enumerate(counts):
            points[f"{room}_in_{k}"] = points[f"{room}_out_{k}"] = count
    return points


def grand(scene, rooms, pool, packets):
    """The three largest centres share one plan; each has one service more than the last."""
    name = f"s{scene + 1:02}"
    plan = Plan(
        scene=scene,
        view=(-22 if rooms == 11 else -12, -32 if rooms == 9 else -42, -2, 4),
        areas=[
            Area("", (-13, -5.6, 5.8, 6.4), "lobby"),
            Area("", (-13, -12.4, -2.6, -5.6), "changing"),
            Area("", (-2.6, -12.4, 5.8, -5.6), "changing"),
            Area("", (-15.8, -27.4, 7.4, -12.4), "pool"),
            Area(f"{name}_dt01", (7.4, -27.4, 11, -3.8), "corridor", "s"),
            Area(f"{name}_dt02", (5.6, -39, 11, -27.4), "corridor", "ns"),
            Area(f"{name}_dt03", (5.6, -49.5, 11, -39), "corridor", "ns"),
            Area(f"{name}_dt03", (11, -27.4, 24.6, -23.4), "corridor", "e"),
            Area(f"{name}_dt04", (5.6, -60.4, 11, -49.5), "corridor", "n"),
            Area(f"{name}_dt05", (24.6, -27.4, 34.4, -23.4), "corridor", "w"),
            Area(f"{name}_dt06", (-14, -50.5, 5.6, -46.6), "corridor"),
        ],
        doors=[(-7.2, 6.4), (-5.6, 6.4), (-6.6, -5.6), (0.3, -5.6), (-5.9, -12.4), (1.6, -12.4),
               (7.4, -21), (11, -25.25), (5.6, -48.5)],
        changing_in=(-5.94, -11.02),
        changing_queue=[(-5.9, -10.49), (-5.6, -6.53)],
        changing_out=(0.3, -9.4),
        pool=Pool(pool, (-5.9, -13.7), (-2.42, -21.46)),
        counters=[(3.24, 0.94), (3.24, 0.212), (3.231, -0.543), (3.231, -1.294), (3.202, -1.983),
                  (3.176, -2.679), (3.176, -3.439), (3.176, -4.199)],
        desks=[(4.896, 0.91), (4.863, 0.201), (4.879, -0.525), (4.865, -1.262), (4.844, -2.009),
               (4.848, -2.734), (4.883, -3.432), (4.883, -4.179)],
        pay=(0.3, -4.7),
        way_out=[(-6.4, 3.8), (-6.1, 17.6), (3.1, 20.4), (13.8, 20.6)],
        packets=packets,
        vending=(2.95, -23.474),
        rooms=[
            Room(1003, (-15.8, -27.4, -1.4, -22.6), (), (-6.22, -23.28), leave=(-3.71, -23.28),
                 queue=[(-7.0, -22.4), (-11.0, -22.4)],
                 seats=seats(SOUTH, (-5.467, -25.574), (-7.68, -25.57), (-9.89, -25.58),
                             (-12.1, -25.58), (-14.31, -25.583), behind=0.674)),
            Room(1004, (11, -12.2, 23, -3.8), (11, -7.2), (9.68, -6.672),
                 queue=[(10.4, -8.6), (10.4, -12.6)],
                 seats=[Seat(17.35, -9.47, (-1.28, -0.08), (0, 0.8)),
                        Seat(20.74, -9.53, (-1.28, 0), (0, 0.8)),
                        Seat(13.98, -5.84, (-1.29, -0.02), (0, -0.8)),
                        Seat(17.36, -5.911, (-1.41, -0.009), (0, -0.8)),
                        Seat(20.71, -5.882, (-1.34, -0.038), (0, -0.8))]),
            Room(1006, (11, -23.4, 22.6, -12.2), (11, -17), (9.9, -17),
                 queue=[(10.4, -18.2), (10.4, -22.2)],
                 seats=seats(SOUTH, (14, -21), (17, -21), (20, -21))
                 + seats(NORTH, (15.5, -14.4), (18.5, -14.4))),
            Room(1007, (-7, -39, 5.6, -27.4), (5.6, -33), (6.6, -33),
                 queue=[(6.2, -34.2), (6.2, -38.2)],
                 seats=seats(SOUTH, (2.6, -36.4), (-0.8, -36.4), (-4.2, -36.4))
                 + seats(NORTH, (0.9, -30), (-2.5, -30))),
            Room(1008, (11, -49.5, 23.5, -39), (11, -44), (9.9, -44),
                 queue=[(10.4, -45.2), (10.4, -49.2)],
                 seats=seats(SOUTH, (14, -47), (17.5, -47), (21, -47))
                 + seats(NORTH, (15.8, -41.2), (19.3, -41.2))),
            Room(1009, (22.6, -23.4, 34.4, -12.2), (23.8, -23.4), (23.8, -24.4),
                 queue=[(22.4, -24.1), (18.4, -24.1)],
                 seats=seats(NORTH, *between((24.4, -14.8), (31.6, -14.8), 5))),
            Room(1010, (11, -60.4, 23.5, -49.5), (11, -54.6), (9.9, -54.6),
                 queue=[(10.4, -55.8), (10.4, -58.71), (9.3, -58.71)],
                 seats=seats(NORTH, (14, -58.59), (17.5, -58.59), (21, -58.59), behind=0.53)
                 + seats(SOUTH, (15.8, -51.2), (19.3, -51.2), behind=0.53)),
            Room(1011, (11, -39, 24.6, -27.4), (19.3, -27.4), (19.43, -31.19),
                 queue=[(18.2, -30.2), (14.2, -30.2)],
                 seats=seats(SOUTH, *between((13, -35.6), (22.6, -35.6), 5))),
            Room(1012, (24.6, -39, 34.4, -27.4), (32.6, -27.4), (32.4, -26.2),
                 queue=[(31.2, -26.8), (27.2, -26.8)],
                 seats=seats(WEST, *between((31.822, -29.2), (31.822, -37.8), 5), behind=0.968)),
            Room(1013, (-8, -60.4, 5.6, -50.5), (5.6, -57.44), (6.51, -57.44),
                 queue=[(6.2, -56.2), (6.2, -52.2)],
                 seats=seats(SOUTH, (1.85, -54.09), (-1.3, -54.4), (-4.6, -55.9), (0.3, -51.9),
                             (-3, -51.9))),
            Room(1014, (-27.4, -57.5, -14, -43), (-14, -48.5), (-13, -48.5),
                 queue=[(-12.4, -47.2), (-8.4, -47.2)],
                 seats=seats((-1.19, 0), *between((-25.25, -44.8), (-25.25, -55.7), 5))),
        ],
        path_points=grand_points(),
        paths={
            "1000_1001": [(-16.4, 24.18), (-6.1, 20.02), (-6.430001, 4.03), (-8.8, -1.3),
                          (-5.8, -7.1), (-5.85, -10.909)],
            "1000_1001_sp": [(-5.8, -7.1), (-5.85, -10.909)],
            "1000_1005": [(13.9, 20.8), (3.1, 20.4), (-6.1, 17.6), (-6.4, 3.8), (-1.6, -2.2),
                          (0.3, -4.8), (0.3, -9.4)],
            "1002_1003": [(-2.42, -21.46), (-6.17, -23.27)],
            "1003_in_0": [(-6.22, -23.28), (-5.41, -24.9)],
            "1003_out_0": [(-5.41, -24.9), (-3.71, -23.28)],
            "1004_1011": [(9.679999, -6.672), (9.1, -25.15), (19.23, -25.33), (19.43, -31.19),
                          (19.43, -31.19)],
            "1013_in_0": [(6.51, -57.44), (2.14, -57.45), (1.85, -54.09)],
                "1080_out_0": [(3.08, 0.86), (-6.4, 3.8), (-6.1, 17.6), (3.1, 20.4), (13.8, 20.6)],
        },
        paving=[(-70, 18.6, 70, 25.4), (-8.6, 6.4, -4.2, 18.6)],
        things=[("⛲", (-0.4, 12.4), 4), ("⛲", (-12.4, 12.4), 4), ("🚏", (-17.2, 26.2), 1.8),
                ("🚏", (14.6, 26.2), 1.8)],
    )
    if rooms < len(plan.rooms):  # without the last wing
        plan.areas.pop()
        plan.doors.pop()
    plan.rooms = plan.rooms[:rooms]
    return plan


PLANS = [
    SMALL,
    FAMILY,
    PALACE,
    RESORT,
    grand(4, rooms=9, pool=(-11.6, -20.3, -0.4, -14.4),
          packets=[(-6.2, -1.2), (-2.8, 1.4), (-10.6, 0.6), (-7.2, 3.2), (-2.4, -3.4), (-0.8, -1.2),
                   (-9.2, -2.8)]),
    grand(5, rooms=10, pool=(-12.4, -20.3, -0.4, -14.4),
          packets=[(-6.8, -1.4), (-2.2, 1.8), (-11.2, 2.2), (-9.4, 4.6), (-1.9, -3.2), (-0.6, -0.9),
                   (-10.2, -3.6)]),
    grand(6, rooms=11, pool=(-12.4, -20.3, -0.4, -14.4),
          packets=[(-6.51, -1.76), (-2.39, 0.68), (-10.29, 0.08), (-6.46, 2.83), (-2.09, -3.9),
                   (-0.47, -1.69), (-9.57, -3.19)]),
]
