"""Paper and scissors. Sizes are in seconds, low and high in hertz; another seed gives another take."""
import numpy as np

from studio.audio import RATE
from studio.props.joinery import band, dice, hiss, level, mix, put, shape, struck


def grains(seconds, per_second, low, high, curve, seed=1, size=(0.001, 0.006)):
    """The crackle of a sheet: many tiny bursts, a few of them strong, each in its own band."""
    chance, samples = dice(seed), int(seconds * RATE)
    sound, strength = np.zeros(samples), shape(samples, curve)
    colours = [
        band(chance.standard_normal(RATE // 2), hertz * 0.75, hertz * 1.5) for hertz in np.geomspace(low, high, 7)
    ]
    for _ in range(int(seconds * per_second)):
        at = chance.integers(0, samples)
        if chance.random() > strength[at]:
            continue
        length = int(chance.uniform(*size) * RATE * 4)
        colour = colours[chance.integers(0, 7)]
        start = chance.integers(0, len(colour) - length)
        gain = min(4, chance.pareto(2.2) + 0.3) * strength[at]
        put(sound, struck(colour[start : start + length], 6, 20), at / RATE, gain)
    return sound


def rub(seconds, low, high, curve, seed=2, rough=90):
    """A sheet gliding over a sheet; the hand is never even."""
    chance, samples = dice(seed), int(seconds * RATE)
    bumps = int(seconds * rough) + 2
    pressure = np.interp(np.linspace(0, bumps - 1, samples), np.arange(bumps), chance.random(bumps) ** 2)
    return band(chance.standard_normal(samples), low, high, 1) * (0.35 + 1.1 * pressure) * shape(samples, curve)


def rustle(seconds=0.4, bumps=2, low=900, high=5200, seed=1):
    curve = [(0, 0)]
    for bump in range(bumps):
        curve += [((bump + 0.4) / bumps, 1 - 0.25 * bump), ((bump + 0.95) / bumps, 0.12)]
    curve += [(1, 0)]
    crackle, brush = grains(seconds, 520, low, high, curve, seed), rub(seconds, 700, 3200, curve, seed + 9)
    return level(crackle, 0.08) + 0.35 * level(brush, 0.08)


def slide(seconds=0.35, low=500, high=3000, seed=3, up=True):
    """Brighter as it comes (up), duller as it goes."""
    curve = [(0, 0), (0.25, 0.7), (0.7, 1), (1, 0)] if up else [(0, 0), (0.2, 1), (0.6, 0.6), (1, 0)]
    middle = (low + high) / 2
    dull, bright = rub(seconds, low, middle, curve, seed), rub(seconds, middle, high, curve, seed + 1)
    light = np.linspace(0, 1, len(dull)) if up else np.linspace(1, 0, len(dull))
    crackle = grains(seconds, 160, 900, 3600, curve, seed)
    return level(dull * (1 - 0.7 * light) + bright * (0.2 + 0.6 * light), 0.08) + 0.4 * level(crackle, 0.05)


def puff(seconds=0.09, low=170, high=760, seed=5):
    samples = int(seconds * RATE)
    return level(hiss(samples, low, high, seed) * np.hanning(samples), 0.16)


def flick(seed=6, low=900, high=3600):
    return level(struck(hiss(int(0.03 * RATE), low, high, seed), 7, 30), 0.12)


def flap(count=1, gap=0.11, seed=7):
    def beat(take):
        return mix((puff(0.085, seed=take), 0, 0.9), (flick(take), 0.035, 0.55))

    return mix(*[(beat(seed + index), index * gap, 0.85**index) for index in range(count)])


def flaps(count, seed=7):
    """So many different flaps, for a pattern."""
    return [flap(1, seed=seed + index) for index in range(count)]


def paper_pop(seed=49):
    return mix((slide(0.12, 700, 3400, seed), 0, 0.8), (flap(1, seed=seed + 1), 0.09))


def tear(seconds=0.4, seed=11):
    curve = [(0, 0), (0.1, 0.7), (0.6, 0.8), (0.92, 1), (1, 0)]
    return level(grains(seconds, 1500, 900, 4800, curve, seed, (0.0008, 0.003)), 0.09)
