"""Reads a score: ABC notation for the tunes, and our own %% lines for the band."""
import re
import subprocess
import tempfile
from pathlib import Path
from typing import NamedTuple

from studio.orchestra.harmony import Note, chord_of
from studio.orchestra.midi import read_midi
from studio.orchestra.players import player_named
from studio.places import SOUND


class Bar(NamedTuple):
    patterns: dict  # by player
    has_fill: bool


class Stave(NamedTuple):
    player: str
    music: str
    words: str = ""


class Cue:
    def __init__(self, name):
        self.name = name
        self.text = (SOUND / "music" / f"{name}.abc").read_text(encoding="utf-8")
        self.loops = self.option("loop", "no") == "yes"
        self.swings = self.option("feel", "straight") == "swing"
        self.loudness = float(self.option("loudness", -24))
        self.room = float(self.option("room", 1))
        self.levels = {player: float(level) for player, level in pairs(self.option("level", "")).items()}

        self.metre = re.search(r"^M: *(\S+)", self.text, re.M)[1]
        beats, unit = map(int, self.metre.split("/"))
        self.bar_length = beats * 4 / unit
        self.beat = 1.5 if unit == 8 else 1

        self.chords, self.bars, self.soloists, self.staves = [], [], [], []
        self.read_band()
        self.length = len(self.bars) * self.bar_length
        self.tunes, self.tempos, self.complaints = self.compiled(self.read_staves())

    def option(self, name, usual):
        match = re.search(rf"^%%{name} +(.*\S)", self.text, re.M)
        return match[1] if match else usual

    def read_band(self):
        patterns = {}
        for kind, rest in re.findall(r"^%%(band|chords)(.*)", self.text, re.M):
            if kind == "band":
                patterns = pairs(rest)
                continue
            cells = rest.strip().strip("|").split("|")
            for number, cell in enumerate(cells, 1):
                self.read_chords(cell.split())
                self.bars.append(Bar(patterns, has_fill=number == len(cells) > 3))

    def read_chords(self, names):
        """The names share one bar; a dot holds the chord before it."""
        changes = [index for index, name in enumerate(names) if name != "."]
        for index, following in zip(changes, changes[1:] + [len(names)]):
            start = (len(self.bars) + index / len(names)) * self.bar_length
            self.chords.append(chord_of(names[index], start, (following - index) * self.bar_length / len(names)))

    def read_staves(self):
        """Gives the score as abc2midi wants it."""
        plain, player = [], None
        for line in self.text.splitlines():
            if line.startswith("w:"):
                self.staves[-1] = self.staves[-1]._replace(words=line[2:])
            elif line.startswith("V:"):
                player = line[2:].split()[0]
                if player not in self.soloists:
                    self.soloists.append(player)
                number = self.soloists.index(player) + 1
                plain += [f"V:{number}", f"%%MIDI channel {number + (number > 9)}"]  # channel 10 is for drums
            elif not line.startswith("%%"):
                plain.append(line)
                if player and "|" in line:
                    self.staves.append(Stave(player, line))
        return "\n".join(plain) + "\n"

    def compiled(self, plain):
        with tempfile.TemporaryDirectory() as folder:
            score, midi = Path(folder, "cue.abc"), Path(folder, "cue.mid")
            score.write_text(plain, encoding="utf-8")
            log = subprocess.run(["abc2midi", score, "-o", midi], capture_output=True, text=True).stdout
            played, tempos = read_midi(midi.read_bytes())
        notes = []
        for channel, pitch, *rest in played:
            player = player_named(self.soloists[channel - (channel > 9)])
            notes.append(Note(player.name, pitch + player.shift, *rest))
        complaints = [
            line for line in log.splitlines() if re.search("rror|arning", line) and not re.search("track|lyrics", line)
        ]
        return notes, tempos or [(0, 0.5)], complaints

    def chord_at(self, time):
        return next((chord for chord in reversed(self.chords) if chord.start <= time + 1e-6), None)

    def second(self, time):
        """Quarter notes to seconds, with swing and changes of tempo."""
        if self.swings:
            beat, part = divmod(time + 1e-9, 1)
            time = beat + (part * 1.26 if part < 0.5 else 0.63 + (part - 0.5) * 0.74)
        passed = 0.0
        for (start, quarter), (end, _) in zip(self.tempos, self.tempos[1:] + [(float("inf"), 0)]):
            if time + 1e-9 < end:
                return passed + (time - start) * quarter
            passed += (end - start) * quarter

    def syllables(self, player):
        """(time, syllable) for the words under a player's staves."""
        starts = sorted({note.start for note in self.tunes if note.player == player})
        sung = []
        for stave in self.staves:
            if stave.player == player:
                music = re.sub(r"!.*?!|\[\w:.*?\]", "", stave.music)
                count = len(re.findall(r"\[.*?\]|[A-Ga-g]", music)) - music.count("-")
                sung += zip(starts[:count], re.findall(r"[^\s-]+-?", stave.words))
                starts = starts[count:]
        return [(time, syllable) for time, syllable in sung if syllable not in "*_"]


def pairs(text):
    return dict(pair.split("=") for pair in text.split())
