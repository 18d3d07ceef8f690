"""The floor plans of the bath centres. All points are (x, z), all boxes (west, south, east, north).

Streets lie north of a centre, and the player looks at it from the north-west: walls in the south
and in the east stand behind the rooms.
"""

from dataclasses import dataclass, field


@dataclass
class Area:
    """A floor with walls around it, shown and hidden with a scene object."""

    shown_by: str
    box: tuple
    floor: str
    open: str = ""  # sides without a wall, of "nesw"


@dataclass
class Room(Area):
    """The room of a service."""

    id: int = 0
    door: tuple = ()
    enter: tuple = ()  # where bathers arrive, beside the head of the queue
    leave: tuple = ()  # the same when it is not given
    queue: list = ()  # a line, from the head on
    seats: list = ()
    closed_by: tuple = ()  # objects that bar its door until it is built


@dataclass
class Pool:
    box: tuple
    ladder: tuple  # where bathers get in
    exit: tuple  # where they are after it


@dataclass
class Counters:
    """The check-out counters: a row of desks, whose queues grow westward."""

    first: tuple
    step: float  # from one counter to the next, along z
    count: int
    enter: tuple
    way_out: list  # from any counter to the street


@dataclass
class Plan:
    scene: int
    areas: list
    rooms: list
    doors: list  # gaps in walls that no room names
    pool: Pool
    changing_in: tuple
    changing_queue: list
    changing_out: tuple
    counters: Counters
    packets: list  # the camera's point first
    vending: tuple
    view: tuple  # where the player may look before services widen it
    points: int  # in all walking paths
    longest: int  # points of the longest
    paths: dict = field(default_factory=dict)  # those that are drawn by hand
    corners: list = ()  # further points that ways may turn at
    paving: list = ()
    things: list = ()  # pictures with their place, height and size


SMALL = Plan(
    scene=0,
    points=236,
    longest=8,
    view=(-11, -1, -1, 13),
    paving=[(-36, 16.9, 30, 20.7), (-9.5, 14.7, -6.3, 16.9)],
    things=[
        ("🪴", (-2.2, 14.0), 0, 1.2), ("🪴", (-12.2, 14.1), 0, 1.2), ("🪴", (-10.2, 14.1), 0, 1.2),
        ("🗄", (-7.6, 5.0), 0, 1.2), ("🗄", (-7.6, 6.0), 0, 1.2), ("🗄", (-7.6, 7.0), 0, 1.2),
        ("🗄", (-2.1, 5.4), 0, 1.2), ("🗄", (-2.1, 6.4), 0, 1.2), ("🗄", (-2.1, 7.4), 0, 1.2),
        ("🪴", (-12.2, 3.6), 0, 1.2), ("🪴", (-12.2, -4.4), 0, 1.2), ("🦆", (-3.8, 1.2), 0, 0.5),
        ("⛲", (3.6, 10.4), 0, 3), ("🚏", (-10.2, 21.2), 0, 1.8), ("🚏", (7.6, 21.2), 0, 1.8),
    ],
    areas=[
        Area("", (-12.8, 8.2, -1.6, 14.6), "lobby"),
        Area("", (-12.8, 4.2, -7.0, 8.2), "changing"),
        Area("", (-7.0, 4.2, -1.6, 8.2), "changing"),
        Area("", (-12.8, -8.2, 1.2, 4.2), "pool"),
    ],
    doors=[(-7.9, 14.6), (-11.3, 8.2), (-4.5, 8.2), (-10.9, 4.2), (-3.2, 4.2)],
    changing_in=(-11.0, 5.7),
    changing_queue=[(-11.9, 8.7), (-11.9, 11.4), (-10.2, 11.4)],
    changing_out=(-4.49, 6.37),
    pool=Pool((-10.0, -3.4, -3.2, 1.6), (-10.7, 1.9), (-8.39, -4.22)),
    vending=(-0.4, 3.5),
    counters=Counters(
        first=(-5.0, 12.021),
        step=-0.8,
        count=4,
        enter=(-7.2, 9.0),
        way_out=[(-7.95, 13.02), (-7.95, 17.57), (-7.34, 19.43), (-2.44, 18.22), (7.03, 18.22)],
    ),
    packets=[(-8.2, 10.6), (-9.6, 11.9), (-10.3, 9.9), (-8.6, 8.9), (-2.3, 11.9), (-6.3, 8.9)],
    rooms=[
        Room("", (-12.8, -8.2, -1.6, -4.9), "shower", "nesw", id=1003,
             enter=(-5.08, -5.57), leave=(-7.37, -4.8),
             queue=[(-4.3, -4.9), (0.2, -4.9)],
             seats=[(-4.09, -6.9), (-5.8, -6.9), (-7.5, -6.9), (-9.2, -6.9), (-10.9, -6.9)]),
        Room("", (1.2, -2.0, 8.0, 4.2), "massage", id=1004,
             closed_by=("scenes01_fz02_wall",),
             door=(1.2, 1.1), enter=(0.5, 1.1), queue=[(0.6, 2.0), (0.6, 2.9), (-2.6, 2.9)],
             seats=[(2.9, -0.5), (4.7, -0.5), (6.5, -0.5), (4.2, 3.0), (6.5, 3.0)]),
        Room("scenes01_fz03", (1.2, -8.2, 8.0, -2.0), "sauna", id=1006,
             closed_by=("scenes01_fz01_wall01",),
             door=(1.2, -5.2), enter=(0.5, -5.2), queue=[(0.6, -4.3), (0.6, 0.2)],
             seats=[(2.9, -6.9), (4.7, -6.9), (6.5, -6.9), (4.2, -3.4), (6.5, -3.4)]),
        Room("scenes01_fz04", (-6.5, -14.8, 8.0, -8.2), "dining", id=1007,
             closed_by=("scenes01_fz01_wall02", "scenes01_fz03_wall01"),
             door=(-0.6, -8.2), enter=(-0.6, -9.4), queue=[(0.4, -9.1), (5.0, -9.1)],
             seats=[(-4.6, -13.18), (-1.9, -13.18), (0.8, -13.18), (3.5, -13.18), (6.2, -13.18)]),
    ],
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
)

PLANS = [SMALL]
