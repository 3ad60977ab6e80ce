"""Squeakers, whistles, the bots' voices, and notes borrowed from the orchestra."""
import re

import numpy as np

from studio.audio import RATE, gain_of, times
from studio.orchestra.harmony import pitch_of
from studio.orchestra.players import play, player_named, trim
from studio.props.joinery import along, band, hiss, level, mix, muffled, phase_of, shaped, sweep

EH, OH, OO = (620, 1850), (480, 950), (380, 800)  # a bot's vowels: the two hollows of its paper face, in hertz


def tune(name, notes, step=0.1, ring=0.5, velocity=84):
    """A player's notes, a step apart: in 'G5 C6 . E5+G5' the dot is a rest and the plus a chord."""
    player, words = player_named(name), notes.split()
    strokes = [
        (pitch_of(note), index * step + 0.002, ring, velocity)
        for index, word in enumerate(words)
        if word != "."
        for note in word.split("+")
    ]
    return play(player, strokes, len(words) * step + ring + 1.2).mean(1) * gain_of(trim(player))


def sung(voice, notes, step):
    """A voice(hertz, seconds) sings notes a step apart: in 'G4 - C5 .' the dash holds a note and the dot is a rest."""
    parts = []
    for held in re.finditer(r"([A-G]\S+)((?: -)*)", notes):
        hertz, steps = 440 * 2 ** ((pitch_of(held[1]) - 69) / 12), 1 + held[2].count("-")
        parts.append((voice(hertz, steps * step), len(notes[: held.start()].split()) * step))
    return mix(*parts)


def glide(curve, seconds, harmonics=(1, 0.3, 0.1), air=0.02, vibrato=0.0, seed=15):
    """A tone that follows a curve of hertz."""
    time = times(seconds)
    hertz = sweep(len(time), curve) * (1 + vibrato * np.sin(2 * np.pi * 6.2 * time))
    phase = phase_of(hertz)
    tone = sum(gain * np.sin(number * phase) for number, gain in enumerate(harmonics, 1))
    return (tone + air * hiss(len(time), hertz.mean(), hertz.mean() * 3, seed)) * 0.3


def squeak(low=520, top=880, seconds=0.16):
    tone = glide([(0, low), (0.55, top), (1, low * 1.15)], seconds, (1, 0.45, 0.2, 0.08), 0.05)
    return shaped(tone, [(0, 0), (0.12, 1), (0.7, 0.7), (1, 0)])


def hop(hertz, seconds=0.17):
    """A leap up an octave."""
    return shaped(glide([(0, hertz), (0.6, hertz * 1.9), (1, hertz * 2)], seconds), [(0, 0), (0.1, 1), (1, 0)])


def chirp(curve, seconds):
    tone = glide(curve, seconds, (1, 0.12))
    return tone * np.hanning(len(tone))


def comb(hertz, vowel, seed):
    """Comb and paper behind a paper face, humming these hertz."""
    turns = np.cumsum(hertz) / RATE
    buzz = 2 * np.abs(2 * (turns % 1) - 1) - 1 + 0.25 * np.sign(np.sin(2 * np.pi * turns))
    low, high = vowel
    voice = (
        0.6 * band(buzz, low * 0.7, low * 1.4, 1)
        + 0.9 * band(buzz, high * 0.8, high * 1.25, 1)
        + 0.3 * band(buzz, 150, 900, 1)
    )
    voice += 0.05 * hiss(len(hertz), 1200, 3200, seed)
    return level(shaped(voice, [(0, 0), (0.15, 1), (0.6, 0.7), (1, 0)]), 0.12)


def say(pitches, gap=0.11, seconds=0.085, vowel=EH):
    """A bot says one syllable on each pitch."""
    lilt = along(int(seconds * RATE), [(0, 0.94), (0.25, 1.06), (1, 0.9)])
    return mix(
        *[(comb(hertz * lilt, vowel, int(hertz)), index * gap, 1 - 0.06 * index) for index, hertz in enumerate(pitches)]
    )


def croon(curve, seconds, vowel=EH):
    """A bot draws one syllable along a curve of hertz, with a little tremble."""
    time = times(seconds)
    return comb(sweep(len(time), curve) * (1 + 0.012 * np.sin(2 * np.pi * 5.5 * time)), vowel, 17)


def hum(hertz, seconds):
    """One note with the mouth closed."""
    return muffled(croon([(0, hertz * 0.96), (0.15, hertz), (1, hertz)], seconds, OO), 1100)
