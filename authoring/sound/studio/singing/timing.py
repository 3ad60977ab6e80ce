"""Fits spoken syllables to notes: a vowel begins on its note and is held; consonants keep their spoken length."""
from typing import NamedTuple

import numpy as np

from studio.singing.phonemes import PAUSES, VOWELS

LONGEST = dict(f=0.12, s=0.14, z=0.14, ʃ=0.13, ʧ=0.17, θ=0.13, p=0.11, t=0.11, k=0.11, n=0.12)  # seconds
LONGEST_OTHERS = 0.085
SHORTEST_VOWEL = 0.11


class Syllable(NamedTuple):
    onset: list
    vowel_start: float
    vowel_end: float
    coda: list

    @property
    def start(self):
        return self.onset[0].start if self.onset else self.vowel_start

    @property
    def end(self):
        return self.coda[-1].end if self.coda else self.vowel_end


def syllable_of(phonemes):
    sounds = [phoneme for phoneme in phonemes if phoneme.letter not in PAUSES]
    vowels = [index for index, phoneme in enumerate(sounds) if phoneme.letter in VOWELS]
    first, last = vowels[0], vowels[-1]
    return Syllable(sounds[:first], sounds[first].start, sounds[last].end, sounds[last + 1 :])


def lengths_of(consonants):
    return [min(end - start, LONGEST.get(letter, LONGEST_OTHERS)) for letter, start, end in consonants]


def timing(spoken_syllables, notes):
    """Two rows of seconds: when the singer is there, and where in the speech. Notes are (start, end, pitch)."""
    syllables, knots = [syllable_of(phonemes) for phonemes in spoken_syllables], []

    def pronounce(consonants, lengths, at):
        for consonant, seconds in zip(consonants, lengths):
            knots.append((at, consonant.start))
            at += seconds
        return at

    onset = lengths_of(syllables[0].onset)
    knots.append((notes[0][0] - sum(onset) - 0.25, syllables[0].start - 0.25))
    pronounce(syllables[0].onset, onset, notes[0][0] - sum(onset))

    next_starts = [start for start, *_ in notes[1:]] + [notes[-1][1] + 1]
    for syllable, following, (start, end, _), next_start in zip(syllables, syllables[1:] + [None], notes, next_starts):
        coda, onset = lengths_of(syllable.coda), lengths_of(following.onset if following else [])
        if (
            min(end, next_start - sum(onset)) - start - sum(coda) < SHORTEST_VOWEL
        ):  # a crowded note: consonants give way
            squeeze = min(1, (next_start - start - SHORTEST_VOWEL) / (sum(coda) + sum(onset)))
            coda, onset = [seconds * squeeze for seconds in coda], [seconds * squeeze for seconds in onset]
        upbeat = next_start - sum(onset)
        held = min(end, upbeat) - start - sum(coda)
        knots += vowel_knots(syllable, start, held)
        done = pronounce(syllable.coda, coda, start + held)
        knots.append((done, syllable.end))
        if following:
            if upbeat - done > 0.04:  # a breath
                rest = min(0.08, (upbeat - done) / 2, max(0, following.start - syllable.end) / 2)
                knots += [(done + rest, syllable.end + rest), (upbeat - rest, following.start - rest)]
            pronounce(following.onset, onset, upbeat)
    knots.append((done + 0.3, syllables[-1].end + 0.3))
    return np.array(knots).T


def vowel_knots(syllable, start, held):
    """Only the middle of a vowel is drawn out."""
    spoken = syllable.vowel_end - syllable.vowel_start
    knots = [(start, syllable.vowel_start)]
    if held > spoken:
        knots.append((start + 0.25 * spoken, syllable.vowel_start + 0.25 * spoken))
        knots.append((start + held - 0.45 * spoken, syllable.vowel_end - 0.45 * spoken))
    return knots
