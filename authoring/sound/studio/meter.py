"""Loudness in the manner of ITU-R BS.1770, as heard on two loudspeakers."""
import numpy as np
from scipy.signal import lfilter, resample_poly

from studio.audio import RATE, fitted, gain_of, stereo


def as_heard(sound):
    """The head lifts the highs; the ear ignores rumble."""
    lift, turn = 10 ** (3.9998 / 40), 2 * np.pi * 1681.97 / RATE
    cosine, slope = np.cos(turn), np.sqrt(lift) * np.sin(turn) / 0.7072
    more, less = lift + 1, lift - 1
    forward = [more + less * cosine + slope, -2 * (less + more * cosine), more + less * cosine - slope]
    backward = [more - less * cosine + slope, 2 * (less - more * cosine), more - less * cosine - slope]
    lifted = lfilter(lift * np.array(forward), backward, sound, axis=0)

    turn = 2 * np.pi * 38.135 / RATE
    cosine, damping = np.cos(turn), np.sin(turn) / 2 / 0.5003
    return lfilter((1 + cosine) * np.array([0.5, -1, 0.5]), [1 + damping, -2 * cosine, 1 - damping], lifted, axis=0)


def powers(sound, seconds=0.4, step=0.1):
    """The heard power of each stretch of so many seconds."""
    size = int(seconds * RATE)
    sound = fitted(stereo(sound), max(size, len(sound)))
    energy = np.concatenate(([0], np.cumsum((as_heard(sound) ** 2).sum(1))))
    starts = np.arange(0, len(sound) - size + 1, int(step * RATE))
    return (energy[starts + size] - energy[starts]) / size


def lufs(power):
    return -0.691 + 10 * np.log10(np.maximum(power, 1e-12))


def loudest(sound, seconds=0.4):
    return lufs(powers(sound, seconds, seconds / 4).max())


def loudness(sound):
    """Of the whole, pauses left out; under three seconds of the loudest moment."""
    if len(sound) < 3 * RATE:
        return loudest(sound)
    blocks = powers(sound)
    blocks = blocks[lufs(blocks) > -70]
    return lufs(blocks[blocks > blocks.mean() * 0.1].mean()) if len(blocks) else -99.0


def true_peak(sound):
    """In decibels, with the peaks that lie between samples."""
    return 20 * np.log10(max(np.abs(resample_poly(sound, 4, 1, axis=0)).max(), 1e-9))


def brought_to(sound, target, ceiling=-1.9):
    """Peaks are rounded off, never ducked, so a loop stays seamless."""
    top = gain_of(ceiling)
    knee = top * 0.6
    for _ in range(3):
        sound = sound * gain_of(target - loudness(sound))
        height = np.abs(sound)
        rounded = knee + (top - knee) * np.tanh((height - knee) / (top - knee))
        sound = np.where(height > knee, np.sign(sound) * rounded, sound)
    return sound
