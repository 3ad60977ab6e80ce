"""Noise, filters and curves, and ways of putting sounds together.
A curve is a list of (place, value), the places going from 0 at the start of a sound to 1 at its end."""
import numpy as np
from scipy.signal import butter, sosfilt, sosfiltfilt

from studio.audio import RATE, fitted, gain_of
from studio.meter import loudest

FLAT = [(0, 1), (1, 1)]


def silence(seconds):
    return np.zeros(int(seconds * RATE))


def dice(seed):
    return np.random.default_rng(seed)


def band(sound, low, high, order=2):
    """Keeps what lies between so many hertz."""
    return sosfiltfilt(butter(order, [max(20, low), min(high, RATE * 0.48)], "band", fs=RATE, output="sos"), sound)


def hiss(samples, low, high, seed, order=2):
    return band(dice(seed).standard_normal(samples), low, high, order)


def muffled(sound, roof=2000):
    """Far away, or behind a door."""
    return sosfilt(butter(4, roof, "low", fs=RATE, output="sos"), sound)


def along(samples, curve):
    return np.interp(np.linspace(0, 1, samples), *zip(*curve))


def sweep(samples, curve):
    """A curve of hertz, moving evenly for the ear."""
    return np.exp(along(samples, [(place, np.log(hertz)) for place, hertz in curve]))


def shape(samples, curve):
    """A curve with rounded corners."""
    rounding = np.hanning(int(0.004 * RATE))
    return np.convolve(along(samples, curve), rounding / rounding.sum(), "same")


def shaped(sound, curve):
    return sound * shape(len(sound), curve)


def struck(sound, decay, attack):
    """Rises within so many samples, then dies away."""
    return sound * np.exp(-np.linspace(0, decay, len(sound))) * np.minimum(1, np.arange(len(sound)) / attack)


def wander(samples, per_second, seed):
    """Drifts about 0, mostly within 1 of it."""
    turns = int(samples / RATE * per_second) + 2
    return np.interp(np.linspace(0, turns - 1, samples), np.arange(turns), dice(seed).standard_normal(turns))


def phase_of(hertz):
    return 2 * np.pi * np.cumsum(hertz) / RATE


def level(sound, strength=0.1):
    return sound * strength / (np.sqrt(np.mean(sound**2)) or 1)


def speed(sound, factor):
    """Faster and higher above 1, slower and lower below."""
    return np.interp(np.arange(0, len(sound) - 1, factor), np.arange(len(sound)), sound)


def cut(sound, seconds):
    """The first seconds of a sound, closed softly."""
    return shaped(fitted(sound, int(seconds * RATE)), [(0, 1), (0.8, 1), (1, 0)])


def put(onto, sound, at, gain=1.0):
    start = int(at * RATE)
    size = max(0, min(len(sound), len(onto) - start))
    onto[start : start + size] += gain * sound[:size]


def mix(*parts):
    """Lays parts (sound, at, gain) over each other; the gain may be left out."""
    whole = silence(max(len(sound) / RATE + at for sound, at, *_ in parts) + 0.01)
    for part in parts:
        put(whole, *part)
    return whole


def layers(*parts):
    """Like mix, for parts (sound, at, decibels): at 0 dB all are equally loud, whatever they are made of."""
    return mix(*[(sound, at, gain_of(decibels - 20 - loudest(sound, 0.1))) for sound, at, decibels in parts])


def wrapped(sound, samples):
    """What rings over the end is heard at the start."""
    turns = -(-len(sound) // samples)
    return fitted(sound, turns * samples).reshape(turns, samples).sum(0)


def cycle(seconds, *parts):
    """Layers that repeat without a seam after so many seconds."""
    return wrapped(layers(*parts), int(seconds * RATE))


def pattern(sounds, moments, loud=FLAT, seed=1):
    """A sound, or a list of them in turn, at these seconds. No two strokes are quite alike, as no two of a hand are."""
    sounds, chance = sounds if isinstance(sounds, list) else [sounds], dice(seed)
    gains = along(len(moments), loud) * chance.uniform(0.8, 1, len(moments))
    strokes = [speed(sounds[index % len(sounds)], chance.uniform(0.98, 1.02)) for index in range(len(moments))]
    return mix(*zip(strokes, moments, gains))


def every(gap, count, last_gap=None):
    """Moments for a pattern: even, or with the gap changing to the last one."""
    return np.concatenate(([0], np.cumsum(np.geomspace(gap, last_gap or gap, count - 1))))


def paired(moments, gap):
    """Every moment is followed by a second one."""
    return np.array([[moment, moment + gap] for moment in moments]).ravel()
