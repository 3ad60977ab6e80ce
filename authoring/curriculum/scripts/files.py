"""Where things lie, and how they are read and written."""

import json
import subprocess
from pathlib import Path

HERE = Path(__file__).resolve().parents[1]
AUTHORING = HERE.parent
PROJECT = AUTHORING.parent
CONTENT = PROJECT / "content"


class Mistake(Exception):
    """Something in the hand-kept files that their author must mend."""


def lines(name):
    """The lines of a hand-kept file, as in "teaching/words", without comments and blank lines."""
    return lines_of((HERE / f"{name}.txt").read_text(encoding="utf8"))


def lines_of(text):
    return [line for line in text.splitlines() if line.strip() and not line.startswith("#")]


def table(name):
    """The rows of a hand-kept table, each by its headings. Cells that are left away at the end are empty."""
    return by_heading(f"{name}.txt", lines(name))


def table_with_games(name):
    """The same, and what games say of themselves: in their curriculum.txt, below the same headings."""
    found = table(name)
    for path in sorted((PROJECT / "src/Games").glob("*/*/curriculum.txt")):
        for part in map(lines_of, path.read_text(encoding="utf8").split("\n\n")):
            if part[:1] == lines(name)[:1]:
                found += by_heading(path.relative_to(PROJECT), part)
    return found


def by_heading(file, lines):
    headings, *rows = [line.split("|") for line in lines]
    for row in rows:
        if len(row) > len(headings):
            raise Mistake(f"{file} has too many cells in: {'|'.join(row)}")
    return [dict.fromkeys(headings, "") | dict(zip(headings, row)) for row in rows]


def write(path, text):
    """Leaves a file alone that says this already."""
    if path.exists() and path.read_text(encoding="utf8") == text:
        return
    path.parent.mkdir(parents=True, exist_ok=True)
    path.write_text(text, encoding="utf8", newline="\n")
    print("wrote", path.relative_to(PROJECT), flush=True)


def write_table(address, rows):
    """One row a line, so that changes can be read."""
    text = json.dumps(rows, ensure_ascii=False).replace(', {"', ',\n{"').replace('[{"', '[\n{"')
    write(CONTENT / f"{address}.json", text + "\n")


def read_package_file(name):
    """A file of a package that package.json names; the packages are fetched when one is first needed."""
    path = HERE / "node_modules" / name
    if not path.exists():
        subprocess.run(["npm", "install", "--no-package-lock", "--no-audit", "--no-fund"], cwd=HERE, check=True)
    return path.read_text(encoding="utf8")
