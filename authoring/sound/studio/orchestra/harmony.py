"""Notes and chords. A pitch is a MIDI number, a tone its place in the octave; time is counted in quarter notes."""
import re
from typing import NamedTuple

WHITE_KEYS = dict(C=0, D=2, E=4, F=5, G=7, A=9, B=11)
PENTATONIC = 0, 2, 4, 7, 9
CHORD_SHAPES = {
    "": (0, 4, 7),
    "m": (0, 3, 7),
    "7": (0, 4, 7, 10),
    "m7": (0, 3, 7, 10),
    "maj7": (0, 4, 7, 11),
    "6": (0, 4, 7, 9),
    "m6": (0, 3, 7, 9),
    "dim": (0, 3, 6),
    "sus4": (0, 5, 7),
    "7sus4": (0, 5, 7, 10),
    "sus2": (0, 2, 7),
    "add9": (0, 4, 7, 2),
    "9": (0, 4, 7, 10, 2),
    "m7b5": (0, 3, 6, 10),
}


class Note(NamedTuple):
    player: str
    pitch: int
    start: float
    length: float
    velocity: int

    @property
    def end(self):
        return self.start + self.length


class Chord(NamedTuple):
    start: float
    length: float
    name: str
    root: int
    bass: int
    tones: list
    mark: str  # ! stops the band, ~ lets the chord ring


def tone_of(name):
    return (WHITE_KEYS[name[0]] + name.count("#") - name[1:].count("b")) % 12


def pitch_of(name):
    """C4 is 60."""
    return tone_of(name[:-1]) + 12 * (int(name[-1]) + 1)


def name_of(pitch):
    return "C C# D Eb E F F# G Ab A Bb B".split()[pitch % 12] + str(pitch // 12 - 1)


def chord_of(name, start, length):
    match = re.fullmatch(r"([A-G][#b]?)([^/!~]*)(?:/([A-G][#b]?))?([!~]?)", name)
    if not match or match[2] not in CHORD_SHAPES:
        raise ValueError(f"no chord {name}")
    root = tone_of(match[1])
    tones = [(root + step) % 12 for step in CHORD_SHAPES[match[2]]]
    return Chord(start, length, name, root, tone_of(match[3] or match[1]), tones, match[4])
