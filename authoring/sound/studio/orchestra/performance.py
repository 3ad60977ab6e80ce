"""Plays a cue: notes, players, theatre, loudness."""
import random

import numpy as np

from studio.audio import RATE, audible, faded_out, fitted, gain_of, panned, write_ogg
from studio.meter import brought_to, loudness
from studio.orchestra.band import DRUMMER, Band
from studio.orchestra.cue import Cue
from studio.orchestra.players import play, player_named, trim
from studio.props.joinery import put
from studio.props.kit import paper_kit
from studio.theatre import in_theatre, paper_tone

TAIL = 2.5  # seconds in which the last chord dies away
BAND_UNDER_TUNES = 4  # decibels
JOIN = int(0.03 * RATE)
KIT_PLACES = dict(snip=0.35, rice=-0.4, brush=0.3, wood=-0.3, flap=0.15, tup=-0.15)


class Performance:
    """A loop is played twice, so that its second pass begins with the tails of the first."""

    def __init__(self, cue):
        self.cue = cue
        self.seconds = cue.second(cue.length)
        self.passes = [0, self.seconds] if cue.loops else [0]
        self.total = self.seconds + (self.seconds if cue.loops else TAIL)
        self.soloists = {note.player for note in cue.tunes}
        notes = cue.tunes + Band(cue).notes()
        names = sorted({note.player for note in notes})
        stems = {name: self.stem(name, [note for note in notes if note.player == name]) for name in names}
        self.tunes = {name: stem for name, stem in stems.items() if name in self.soloists}
        self.band = self.under_tunes([stem for name, stem in stems.items() if name not in self.soloists])

    def stem(self, name, notes):
        chance = random.Random(name)
        if name.startswith(DRUMMER):
            piece = name.partition(":")[2]
            sound, place = self.drummed(paper_kit()[piece], notes, chance), KIT_PLACES.get(piece, 0)
            level = player_named(DRUMMER).level + 6
        else:
            player = player_named(name)
            sound, place = self.played(player, notes, chance), player.place
            level = player.level + self.cue.levels.get(name, 0) + trim(player)
        return panned(fitted(sound, int(self.total * RATE)) * gain_of(level), place) * 1.4

    def drummed(self, hit, notes, chance):
        sound = np.zeros(int(self.total * RATE))
        for note in notes:
            gain = (note.velocity / 100) ** 1.6 * chance.uniform(0.86, 1.0)
            second = self.cue.second(note.start) + chance.uniform(0, 0.006)
            for offset in self.passes:
                put(sound, hit, second + offset, gain)
        return sound

    def played(self, player, notes, chance):
        """As a person would: never quite on time, and swelling over every four bars."""
        early = 0.02 if 50 < player.program < 80 or player.program == 21 else 0  # breath needs a moment to speak
        phrase, strokes = 4 * self.cue.bar_length, []
        for note in notes:
            start, end = self.cue.second(note.start), self.cue.second(note.end)
            late = 0 if note.start < 1e-6 else chance.uniform(-0.004, 0.007) - early
            swell = 5 * np.sin(np.pi * (note.start % phrase) / phrase)
            velocity = note.velocity * (0.86 if player.name in self.soloists else 1) + swell + chance.uniform(-3, 3)
            strokes += [
                (note.pitch, max(0, start + late + offset), (end - start) * 0.97, velocity) for offset in self.passes
            ]
        return play(player, strokes, self.total).mean(1)

    def under_tunes(self, stems):
        tunes = sum(self.tunes.values())
        band = sum(stems, np.zeros_like(tunes))
        return band * gain_of(np.clip(loudness(tunes) - BAND_UNDER_TUNES - loudness(band), -6, 6))

    def heard(self):
        """All of it in the theatre, as long as its file."""
        sound = paper_tone(in_theatre(sum(self.tunes.values()) + self.band, self.cue.room))
        if not self.cue.loops:
            return faded_out(sound[: audible(sound)[1] + 3 * JOIN], 6 * JOIN)
        size = round(self.seconds * RATE)
        second_pass = faded_out(sound[size : 2 * size], JOIN)
        lead_in = sound[size - JOIN : size]
        second_pass[-JOIN:] += lead_in - faded_out(lead_in, JOIN)
        return second_pass


def write_words(cue, path):
    """When each syllable is sung: seconds, a tab, the syllable."""
    sung = sorted(syllable for player in cue.soloists for syllable in cue.syllables(player))
    if sung:
        lines = "".join(f"{cue.second(time):.2f}\t{syllable}\n" for time, syllable in sung)
        path.with_name(f"{cue.name}.words.txt").write_text(lines, encoding="utf-8")


def render_cue(name, paths):
    cue = Cue(name)
    if cue.complaints:
        raise ValueError("; ".join(cue.complaints))
    sound = brought_to(Performance(cue).heard(), cue.loudness)
    loop_tags = ["LOOPSTART=0", f"LOOPLENGTH={len(sound)}"] if cue.loops else []
    write_ogg(paths[0], sound, 3, [f"title={name}", *loop_tags])
    write_words(cue, paths[0])
