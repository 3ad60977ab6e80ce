"""The players of orchestra.txt, and how they sound."""
import subprocess
import tempfile
from functools import cache
from pathlib import Path
from typing import NamedTuple

from studio.audio import RATE, fitted, read_audio
from studio.meter import loudness
from studio.orchestra.harmony import PENTATONIC
from studio.orchestra.midi import midi_file
from studio.places import SOUNDFONT, table_lines


class Player(NamedTuple):
    name: str
    bank: int
    program: int
    level: float
    place: float
    shift: int
    low: int
    high: int
    chord_size: int

    def pitches(self, tones):
        """All within the player's range that are one of these tones."""
        return [pitch for pitch in range(self.low, self.high + 1) if pitch % 12 in tones]


@cache
def player_named(name):
    for line in table_lines("music/orchestra.txt"):
        first, bank, program, level, place, *numbers = line.split()
        if first == name:
            instrument = (None, None) if bank == "-" else (int(bank), int(program))
            return Player(name, *instrument, float(level), float(place), *map(int, numbers[:4]))
    raise ValueError(f"no player {name}")


def play(player, notes, seconds):
    """Notes (pitch, start, length, velocity), in seconds, played dry."""
    with tempfile.TemporaryDirectory() as folder:
        score, recording = Path(folder, "notes.mid"), Path(folder, "notes.wav")
        score.write_bytes(midi_file(player.bank, player.program, notes, seconds))
        command = [
            "fluidsynth",
            "-ni",
            "-q",
            "-R",
            "0",
            "-C",
            "0",
            "-g",
            "0.5",
            "-r",
            str(RATE),
            "-O",
            "float",
            "-T",
            "wav",
        ]
        command += ["-o", "synth.dynamic-sample-loading=1", "-o", "synth.midi-bank-select=gs"]
        subprocess.run([*command, "-F", recording, SOUNDFONT, score], check=True, capture_output=True)
        return fitted(read_audio(recording), int(seconds * RATE))


@cache
def trim(player):
    """The decibels that bring a player's scale to -20 LUFS, so that all start equally loud."""
    scale = player.pitches(PENTATONIC)
    notes = [(pitch, index * 0.3, 0.28, 84) for index, pitch in enumerate(scale)]
    return round(-20 - loudness(play(player, notes, len(scale) * 0.3 + 0.5)), 2)
