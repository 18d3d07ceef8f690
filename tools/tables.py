"""The tables of the bath centre, as the tools read them."""

import csv
from pathlib import Path

TABLES = Path(__file__).resolve().parent.parent / "tables"


def read(name):
    with open(TABLES / f"{name}.csv", newline="") as file:
        return list(csv.DictReader(file))
