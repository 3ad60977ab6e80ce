"""Finds places in a cut-out sound."""
import numpy as np
import parselmouth
from parselmouth.praat import call

RATE = 24000


def loudness(sound, step=120, width=480):
    padded = np.pad(sound, width // 2)
    return np.array([np.sqrt(np.mean(padded[i:i + width] ** 2)) for i in range(0, len(sound), step)])


def band(sound, low, high, steep=8):
    """only the frequencies from low to high"""
    spectrum = np.fft.rfft(sound)
    hertz = np.fft.rfftfreq(len(sound), 1 / RATE)
    return np.fft.irfft(spectrum / (1 + (low / (hertz + 1)) ** steep) / (1 + (hertz / high) ** steep), len(sound))


def steady(sound, seconds=0.045):
    """the stretch that changes least, among the loud ones"""
    step, width = 120, 600
    frames = np.array([sound[i:i + width] * np.hanning(width) for i in range(0, len(sound) - width, step)])
    colour = np.log(np.abs(np.fft.rfft(frames, 1024))[:, 4:260].reshape(len(frames), -1, 4).mean(2) + 1e-4)
    loud = np.sqrt((frames ** 2).mean(1))
    count = min(int(seconds * RATE / step), len(frames) - 1)
    change = [colour[i:i + count].std(0).mean() - np.log(loud[i:i + count].min()) / 3 for i in range(len(frames) - count)]
    start = int(np.argmin(change)) * step
    return sound[start:start + count * step + width]


def narrowest(sound):
    """where the mouth is nearly shut and the vowels around are least heard"""
    middle = int(np.argmin(loudness(band(sound, 300, 1500))[6:-6]) + 6) * 120
    return sound[max(middle - 600, 0):middle + 600]


def periods(sound):
    """the middle of every pitch period"""
    points = call(parselmouth.Sound(sound, RATE), "To PointProcess (periodic, cc)", 120, 350)
    middles = [call(points, "Get time from index", i + 1) * RATE for i in range(int(call(points, "Get number of points")))]
    return [int(round(middle)) for middle in middles if 200 < middle < len(sound) - 200]
