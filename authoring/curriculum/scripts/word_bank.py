"""The word bank, and the drawings of its words."""

import json
import re
from typing import NamedTuple

import files
from accents import ACCENTS
from spelling import parts_of

DRAWINGS = files.AUTHORING / "pictures/svg"
PICTURE_SOURCES = files.AUTHORING / "pictures/pictures.tsv"


class Word(NamedTuple):
    text: str
    age: str
    beats: list
    accents: list
    picture: str

    @property
    def is_taught(self):
        return self.picture != "none"

    @property
    def drawing(self):
        return DRAWINGS / f"{self.text}.svg"


def read():
    words, seen = [], set()
    for row in files.table("teaching/words"):
        accents = row["accents"].split() or list(ACCENTS)
        word = Word(row["beats"].replace("-", ""), row["age"], row["beats"].split("-"), accents, row["picture"])
        if fault := fault_of(word, seen):
            raise files.Mistake(f'teaching/words.txt: "{row["beats"]}" {fault}.')
        seen |= {(word.text, accent) for accent in accents}
        words.append(word)
    return sorted(words, key=lambda word: word.text)


def fault_of(word, seen):
    if not all(re.fullmatch("[a-z]+", beat) for beat in word.beats):
        return "must be small letters, with a hyphen between the beats"
    if not re.fullmatch("[2-7]", word.age):
        return "needs an age from 2 to 7"
    if not set(word.accents) <= set(ACCENTS):
        return f"has other accents than {' '.join(ACCENTS)}"
    if any((word.text, accent) in seen for accent in word.accents):
        return "is there twice"
    if not re.fullmatch("|none|noto:.+", word.picture):
        return "has a picture cell that is neither empty, none nor noto:NAME"
    if not word.picture and not word.drawing.exists():
        return f"needs noto:NAME as its picture, or the drawing {word.drawing.relative_to(files.PROJECT)}"
    if (heard := beats_heard(word)) != len(word.beats):
        return f"is cut into {len(word.beats)} but heard as {heard} beats"
    return None


def beats_heard(word):
    """A beat for each vowel; fire and flower count as they are written."""
    parts = parts_of(word.text)
    vowels = sum(phone[-1].isdigit() for part in parts for phone in part.phones)
    return vowels - sum(part.sound in ("ire", "ower") and part.phones[-1] == "ER0" for part in parts)


def copy_missing_drawings(words):
    for word in words:
        if word.picture.startswith("noto:") and not word.drawing.exists():
            files.write(word.drawing, noto_picture(word.picture.removeprefix("noto:")))
            record_source(word)


def noto_picture(name):
    noto = json.loads(files.read_package_file("@iconify-json/noto/icons.json"))
    if name not in noto["icons"]:
        near = [other for other in noto["icons"] if name in other]
        raise files.Mistake(f'Noto has no picture "{name}". Names that hold it: {", ".join(near[:12]) or "none"}.')
    picture = noto | noto["icons"][name]
    view = f"0 0 {picture['width']} {picture['height']}"
    return f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{view}">{picture["body"]}</svg>\n'


def record_source(word):
    heading, *rows = PICTURE_SOURCES.read_text(encoding="utf8").splitlines()
    cells = {"word": word.text, "source": word.picture}
    own = "\t".join(cells.get(column, "") for column in heading.split("\t"))
    others = [row for row in rows if not row.startswith(word.text + "\t")]
    files.write(PICTURE_SOURCES, "\n".join([heading, *sorted([own, *others])]) + "\n")
