"""Renders the recipes of effects.txt."""
import re
from functools import cache
from typing import NamedTuple

import numpy as np

from studio.audio import RATE, audible, faded_out, gain_of, write_ogg
from studio.meter import loudest, true_peak
from studio.places import table_lines
from studio.props import animals, joinery, kit, noises, paper, toys, weather
from studio.props.joinery import wrapped
from studio.theatre import in_theatre, paper_tone

SHELVES = joinery, paper, kit, toys, animals, weather, noises
ONSET = 40  # samples
SEAM = 220


class Kind(NamedTuple):
    name: str
    loudness: float
    peak: float
    room: float
    plays: str


class Effect(NamedTuple):
    kind: Kind
    recipe: str


@cache
def effect_book():
    """Every effect by its name. 'name-# kind [a b c] recipe' makes name-1 to name-3, with X standing for a, b and c."""
    rows = map(str.split, table_lines("kinds.txt"))
    kinds = {name: Kind(name, *map(float, numbers), plays) for name, *numbers, plays in rows}
    book = {}
    for line in table_lines("effects.txt"):
        match = re.fullmatch(r"(\S+) +(\w+) +(?:\[(.*?)\] *)?(.+)", line)
        if not match or match[2] not in kinds:
            raise SystemExit(f"effects.txt: a line is a name, one of {', '.join(kinds)}, and a recipe: {line}")
        for number, item in enumerate((match[3] or "X").split(), 1):
            name = match[1].replace("#", str(number))
            if name in book:
                raise SystemExit(f"effects.txt: {name} is there twice")
            value = item if re.fullmatch(r"[\d.]+", item) else repr(item.replace("_", " "))
            book[name] = Effect(kinds[match[2]], re.sub(r"\bX\b", value, match[4]))
    return book


def like(name):
    """Another effect, dry, as an ingredient."""
    props = {prop: thing for shelf in SHELVES for prop, thing in vars(shelf).items()}
    return eval(effect_book()[name].recipe, props | {"like": like})


def played_once(dry, room):
    """Starts at once, and ends when it has faded."""
    sound = paper_tone(in_theatre(dry, room), 120, 8000)
    first, last = audible(sound)
    sound = sound[max(0, first - ONSET) : last + 1]
    sound[:ONSET] *= np.linspace(0, 1, ONSET)[:, None]
    return faded_out(sound, min(len(sound) // 3, int(0.04 * RATE))).mean(1)


def cycled(dry, room):
    """Vorbis is least exact at a file's ends, so the seam lies before the first beat, in a dip of 10 ms."""
    sound = np.roll(wrapped(paper_tone(in_theatre(dry, room), 120, 8000).mean(1), len(dry)), 2 * SEAM)
    rising = np.hanning(2 * SEAM)[:SEAM]
    sound[:SEAM] *= rising
    sound[-SEAM:] *= rising[::-1]
    return sound


def blended(dry, _):
    """The end fades into the start, and the loop begins where it is quietest."""
    sound, size = paper_tone(np.tile(dry, 2), 120)[len(dry) :], int(0.25 * RATE)
    rising = np.sqrt(np.linspace(0, 1, size))
    loop = sound[size:].copy()
    loop[-size:] = loop[-size:] * rising[::-1] + sound[:size] * rising
    calm = np.convolve(np.concatenate((loop, loop[:1000])) ** 2, np.ones(1000), "valid")
    return np.roll(loop, -int(calm.argmin()) - 500)


def render_effect(name, paths):
    kind = effect_book()[name].kind
    finish = dict(once=played_once, cycle=cycled, blended=blended)[kind.plays]
    sound = finish(like(name), kind.room)
    gain = min(kind.loudness - loudest(sound), kind.peak - true_peak(sound))
    quality = 7 if kind.plays == "cycle" else 4  # what the encoder gets wrong would tick at the seam
    for path in paths:
        write_ogg(path, sound * gain_of(gain), quality)
