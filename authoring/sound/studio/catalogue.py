"""All that the studio makes: where each sound goes, and a stamp of everything it is made from."""
import ast
import csv
import re
from typing import Callable, NamedTuple

from studio.effects import SHELVES, effect_book, render_effect
from studio.fingerprint import code_behind, names_in, stamp_of
from studio.orchestra.performance import render_cue
from studio.places import AUTHORING, CONTENT, SOUND, table_lines
from studio.singing.song import render_song


class Job(NamedTuple):
    name: str
    render: Callable
    addresses: list
    stamp: str

    @property
    def paths(self):
        return [CONTENT / address for address in self.addresses]


def all_jobs():
    songs = [sheet.stem for sheet in sorted((SOUND / "songs").glob("*.txt"))]
    cues = [score.stem for score in sorted((SOUND / "music").glob("*.abc")) if score.stem not in songs]
    return [*map(song_job, songs), *map(cue_job, cues), *map(effect_job, effect_book())]


def rows_named_in(text, table):
    words = set(re.findall(r"[\w-]+", text))
    return [" ".join(row[:9]) for row in map(str.split, table_lines(table)) if row[0].rstrip("+") in words]


def score_texts(name):
    score = (SOUND / "music" / f"{name}.abc").read_text(encoding="utf-8")
    cast = " ".join(re.findall(r"^(?:%%band|V:).*", score, re.M))
    return [score, *rows_named_in(cast, "music/orchestra.txt"), *rows_named_in(cast, "music/patterns.txt")]


def cue_job(name):
    code = code_behind(render_cue.__module__, render_cue.__name__)
    return Job(name, render_cue, [f"Music/{name}.ogg"], stamp_of(score_texts(name), code))


def song_job(name):
    texts = [*score_texts(name.partition(".")[0]), *table_lines(f"songs/{name}.txt")]
    code = code_behind(render_song.__module__, render_song.__name__)
    return Job(name, render_song, [f"Music/{name}.ogg", f"Music/{name}.voices.ogg"], stamp_of(texts, code))


def effect_job(name):
    kind, recipes = effect_book()[name].kind, recipes_behind(name)
    props = {prop for recipe in recipes for prop in names_in(ast.parse(recipe, f"the recipe of {name}"))}
    code = code_behind(render_effect.__module__, render_effect.__name__).union(
        *(code_behind(shelf.__name__, prop) for shelf in SHELVES for prop in props)
    )
    texts = [str(tuple(kind)), *recipes, *rows_named_in(" ".join(recipes), "music/orchestra.txt")]
    addresses = noise_addresses(name) if kind.name == "noise" else [f"Effects/{name}.ogg"]
    return Job(name, render_effect, addresses, stamp_of(texts, code))


def recipes_behind(name):
    if name not in effect_book():
        raise SystemExit(f"effects.txt: there is no {name} to be like")
    recipe = effect_book()[name].recipe
    return [recipe] + [inner for other in re.findall(r"like\('(.*?)'\)", recipe) for inner in recipes_behind(other)]


def noise_addresses(name):
    """The curriculum says where it wants a noise: once for each game that plays it."""
    with open(AUTHORING / "curriculum" / "media.csv", encoding="utf-8", newline="") as file:
        rows = [row for row in csv.DictReader(file) if row["what it says or shows"] == f"noise: {name}"]
    if not rows:
        raise SystemExit(f"effects.txt: the curriculum asks for no noise {name}")
    return [f"{row['folder']}/{row['file name']}.ogg" for row in rows]
