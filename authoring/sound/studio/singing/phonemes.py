"""Finds where each single sound lies in spoken words."""
from typing import NamedTuple

import numpy as np
from scipy.signal import stft

STRESS_MARKS = "ˈˌ"
VOWELS = "aeiouAIOQWYæɑɐɒɔəɚɛɜɪʊʌᵊᵻɨ"
PAUSES = ",.:;!?…"
VOICELESS = "fhkpstʃʧθ"
HUMMING = VOWELS + "jlmnŋɹw"
TWOFOLD = "bdɡkptʤʧAIOQWY"  # closure and release, or one vowel gliding into another
STEP = 0.005  # seconds


class Phoneme(NamedTuple):
    letter: str
    start: float
    end: float


class Piece(NamedTuple):
    """A stretch to be found, counted in steps."""

    letter: str
    guessed_start: int
    unfit: np.ndarray  # the steps that do not suit it
    shortest: int


def band_levels(audio, rate, count=26):
    hertz, _, spectrum = stft(audio, rate, nperseg=480, noverlap=480 - int(STEP * rate), nfft=1024)
    edges = 700 * np.expm1(np.linspace(np.log1p(60 / 700), np.log1p(9500 / 700), count + 2))
    rising = (hertz - edges[:-2, None]) / np.diff(edges)[:-1, None]
    falling = (edges[2:, None] - hertz) / np.diff(edges)[1:, None]
    return np.log(np.clip(np.minimum(rising, falling), 0, None) @ np.abs(spectrum) ** 2 + 1e-9).T


def hums(audio, rate, steps):
    """For each step, whether the sound repeats itself 70 to 400 times a second."""
    size = int(0.04 * rate)
    window, lags = np.hanning(size), slice(rate // 400, rate // 70)

    def likeness(parts):
        return np.fft.irfft(np.abs(np.fft.rfft(parts, 2 * size)) ** 2)

    parts = np.lib.stride_tricks.sliding_window_view(np.pad(audio, size), size)[size // 2 :: int(STEP * rate)][:steps]
    again, of_window = likeness(parts * window), likeness(window)
    return (again[:, lags] / (again[:, :1] + 1e-9) * of_window[0] / of_window[lags]).max(1) > 0.7


def find_phonemes(audio, rate, letters, lengths):
    """The model's lengths say roughly where a sound begins: as the letter before it does."""
    levels = band_levels(audio, rate)
    loud = levels.max(1)
    usual = np.percentile(loud, 90)
    heard, humming = loud >= usual - 9.5, hums(audio, rate, len(levels)) & (loud > usual - 7)

    def unfit(letter):
        if letter in PAUSES:
            return heard
        return humming if letter in VOICELESS else ~humming if letter in HUMMING else loud > usual - 3

    starts = np.cumsum(lengths)
    pieces, begins = [Piece("", 0, heard, 0)], starts[0] - 0.12
    for letter, start in zip(letters, starts):
        if letter in STRESS_MARKS:
            continue
        if letter != " ":
            pieces.append(Piece(letter, int(begins / STEP), unfit(letter), 0 if letter in PAUSES else 4))
        if letter in TWOFOLD:
            pieces.append(Piece("", int(begins / STEP) + 10, unfit(letter), 2))
        begins = start

    cuts = evenest_cuts(np.maximum(levels, usual - 11), pieces)
    found = [(piece.letter, cut * STEP) for piece, cut in zip(pieces, cuts) if piece.letter]
    ends = [start for _, start in found[1:]] + [len(audio) / rate]
    return [Phoneme(letter, start, end) for (letter, start), end in zip(found, ends)]


def evenest_cuts(levels, pieces, reach=36, pull=0.12, penalty=60):
    """Where each piece starts: near its guess, and so that every piece is as even in itself as can be."""
    size = len(levels)
    sums = np.vstack([np.zeros(levels.shape[1]), np.cumsum(levels, 0)])
    squares = np.concatenate(([0], np.cumsum((levels**2).sum(1))))
    cost_until, ways_back = {0: 0.0}, []
    for piece, guess in zip(pieces, [piece.guessed_start for piece in pieces[1:]] + [size]):
        misfit = penalty * np.concatenate(([0], np.cumsum(piece.unfit)))
        costs, way_back = {}, {}
        for end in range(max(1, guess - reach), min(size, guess + reach) + 1) if guess < size else [size]:
            starts = np.array([start for start in cost_until if end - start >= piece.shortest])
            if len(starts):
                steady = ((sums[end] - sums[starts]) ** 2).sum(1) / np.maximum(end - starts, 1)
                before = np.array([cost_until[start] for start in starts])
                cost = before + squares[end] - squares[starts] - steady + misfit[end] - misfit[starts]
                costs[end], way_back[end] = cost.min() + pull * (end - guess) ** 2, starts[cost.argmin()]
        cost_until = costs
        ways_back.append(way_back)
    cuts = [size]
    for way_back in reversed(ways_back):
        cuts.insert(0, way_back[cuts[0]])
    return cuts[:-1]
