"""The one small wooden room in which everything sounds."""
import numpy as np
from scipy.signal import butter, fftconvolve, sosfilt

from studio.audio import RATE, fitted, stereo, times

WALLS = (5.3, 0.30), (8.9, -0.2), (12.7, 0.2), (17.9, -0.13), (24.1, 0.1)  # milliseconds, strength


def echo():
    chance, time = np.random.default_rng(4), times(0.42)
    answer = np.zeros((len(time), 2))
    for side in 0, 1:
        tail = chance.standard_normal(len(time)) * np.exp(-time / 0.062) * np.minimum(1, time / 0.012)
        answer[:, side] = sosfilt(butter(1, [220, 3200], "band", fs=RATE, output="sos"), tail) * 0.02
        for milliseconds, strength in WALLS:
            answer[int((milliseconds + side * 0.9) / 1000 * RATE), side] += strength * 0.6
    return answer / np.sqrt((answer**2).sum())


def in_theatre(sound, room):
    """Adds the room; 1 is the usual amount, 14 dB under the sound."""
    sound, answer = stereo(sound), echo()
    heard = np.stack([fftconvolve(sound[:, side], answer[:, side]) for side in (0, 1)], 1)
    return fitted(sound, len(heard)) + 0.2 * room * heard


def paper_tone(sound, floor=60, roof=9000):
    """Nothing below the floor, and ever less above the roof."""
    sound = sosfilt(butter(2, floor, "high", fs=RATE, output="sos"), sound, axis=0)
    return sosfilt(butter(1, roof, "low", fs=RATE, output="sos"), sound, axis=0)
