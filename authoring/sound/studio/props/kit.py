"""Things that are struck, cut and plucked, and the drummer's kit that is made of them."""
import numpy as np
from scipy.signal import lfilter

from studio.audio import RATE, times
from studio.props.joinery import dice, hiss, level, mix, phase_of, put, shaped, silence, struck
from studio.props.paper import flap, flick, grains, rub


def modes(hertz, decays, gains):
    """Something solid that is struck: a few tones, each dying away in its own time."""
    time = times(max(decays) * 6)
    tones = sum(
        gain * np.exp(-time / decay) * np.sin(2 * np.pi * pitch * time)
        for pitch, decay, gain in zip(hertz, decays, gains)
    )
    return tones * np.minimum(1, time / 0.0008)


def box(size=1.0):
    """A finger on a cardboard box."""
    time = times(0.28)
    phase = phase_of((182 + 70 * np.exp(-time / 0.015)) / max(0.5, size) ** 0.45)
    body = np.sin(phase) * np.exp(-time / (0.05 * size)) + 0.4 * np.sin(2.31 * phase) * np.exp(-time / 0.022)
    slap = struck(hiss(int(0.035 * RATE), 250, 1700, 12), 6, 40)
    return mix((body * np.minimum(1, time / 0.002), 0, 0.55), (level(slap, 0.1), 0, 0.6))


def knock(hertz=420.0, hard=1.0):
    block = modes([hertz, hertz * 2.42, hertz * 4.1], [0.035, 0.016, 0.007], [0.6, 0.25 * hard, 0.09 * hard])
    return mix((block, 0), (flick(13, 500, 2400), 0, 0.18 * hard))


def footstep(size=0.5, seed=1):
    """A paper foot: the bigger, the lower."""
    return mix((box(size), 0, 0.7), (flick(seed, 350 / size, 1300 / size), 0.004, 0.7))


def feet(size=0.5, seed=1):
    """Left and right, for a pattern."""
    return [footstep(size, seed), footstep(size * 1.2, seed + 1)]


def hoof(hertz=520, seed=1):
    """Half a coconut on a board: hollow, and the heel lands just after the toe."""
    shell = modes([hertz, hertz * 1.58, hertz * 2.9], [0.02, 0.012, 0.005], [0.6, 0.3, 0.15])
    return mix((shell, 0, 0.45), (shell, 0.014), (flick(seed, 700, 2600), 0.014, 0.35), (box(0.5), 0.014, 0.15))


def snip(seed=8, size=1.0):
    """Scissors through paper: a short rising scrape, then the blades meet softly."""
    scrape = rub(0.10 * size, 1500, 4600, [(0, 0), (0.5, 0.6), (0.9, 1), (1, 0)], seed, 220)
    blades = modes([1850 / size, 2930 / size, 4100], [0.012, 0.009, 0.005], [0.5, 0.3, 0.12])
    return mix((level(scrape, 0.06), 0), (blades, 0.085 * size, 0.28), (flick(seed, 1200, 4200), 0.085 * size, 0.4))


def fold(seconds=0.32, seed=10):
    crease = grains(seconds, 480, 800, 4200, [(0, 0), (0.2, 0.3), (0.8, 1), (1, 0)], seed)
    return mix((level(crease, 0.07), 0), (box(0.6), seconds - 0.02, 0.5), (flick(seed, 600, 2200), seconds - 0.02, 0.5))


def pluck(hertz=262.0, seconds=0.7, soft=0.5, bend=0.0):
    """A rubber band or thread: a burst that runs up and down it and loses its brightness."""
    samples, period = int(seconds * RATE * (1 + bend)), RATE / hertz
    whole, part = int(period), period % 1
    burst = hiss(whole * 6, 60, 900 + 2600 * (1 - soft), int(hertz))[whole : 2 * whole]
    burst -= burst.mean()
    string = np.zeros(samples)
    string[:whole] = burst / np.abs(burst).max()
    way_back = 0.994 * np.convolve([1 - soft / 2, soft / 2], [1 - part, part])
    string = lfilter([1.0], np.concatenate(([1.0], np.zeros(whole - 1), -way_back)), string)
    if bend:
        places = np.cumsum(1 + bend * np.exp(-np.arange(samples) / RATE / 0.07))
        string = np.interp(places, np.arange(samples), string, right=0)[: int(seconds * RATE)]
    return 0.5 * shaped(string, [(0, 1), (0.75, 0.8), (1, 0)]) / np.abs(string).max()


def creak(seconds=0.5, slow=38, fast=62, seed=14):
    """A little wooden door: so many slips a second, heard through a small plank."""
    chance, sound, time = dice(seed), silence(seconds), 0.0
    slip = modes([480, 830, 1340], [0.006, 0.005, 0.003], [0.6, 0.4, 0.2])
    while time < seconds - 0.02:
        swing = np.pi * time / seconds
        put(sound, slip, time, (0.5 + 0.5 * chance.random()) * np.sin(swing) ** 0.7)
        time += chance.uniform(0.88, 1.12) / (slow + (fast - slow) * np.sin(swing * 0.8))
    return level(sound, 0.07)


def ratchet(clicks=9, first_gap=0.075, last_gap=0.05, hertz=950):
    chance, time, parts = dice(16), 0.0, []
    for click in range(clicks):
        parts.append((knock(hertz * chance.uniform(0.94, 1.06), 0.8), time, 0.5 + 0.3 * click / clicks))
        time += first_gap + (last_gap - first_gap) * click / clicks
    return mix(*parts)


def rice(seconds=0.07, seed=21):
    """One shake of rice in a paper cup."""
    return level(grains(seconds, 900, 1500, 4200, [(0, 0), (0.25, 1), (1, 0)], seed, (0.0006, 0.002)), 0.05)


def paper_kit():
    return dict(
        box=box(1.0),
        tup=mix((box(0.5), 0, 0.7), (knock(230, 0.4), 0, 0.5)),
        snip=snip(22, 0.8),
        brush=level(rub(0.13, 700, 3400, [(0, 0), (0.25, 1), (1, 0)], 23), 0.07),
        flap=mix((flap(1, seed=24), 0, 0.8), (flick(25, 700, 2600), 0.035, 0.7)),
        wood=knock(560, 0.7),
        rice=rice(),
    )
