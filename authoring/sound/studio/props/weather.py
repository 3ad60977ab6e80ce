"""Wind and water."""
import numpy as np

from studio.audio import RATE, times
from studio.props.joinery import FLAT, along, dice, level, mix, phase_of, put, silence
from studio.props.paper import grains, puff


def breeze(seconds, low, high, seed=1, gusts=0.35, gust_seconds=4.0):
    """Moving air whose end is its beginning. Gusts make it louder and brighter."""
    chance, samples = dice(seed), int(seconds * RATE)
    hertz = np.maximum(np.fft.rfftfreq(samples, 1 / RATE), 1e-3)

    def noise(weights):
        return level(np.fft.irfft(np.fft.rfft(chance.standard_normal(samples)) * weights, samples), 1)

    def between(floor, roof):
        return noise(1 / np.sqrt((1 + (floor / hertz) ** 4) * (1 + (hertz / roof) ** 6)))

    swell = np.exp(gusts * np.tanh(noise((hertz > 1e-3) / (1 + (hertz * gust_seconds) ** 4))))
    middle = np.sqrt(low * high)
    return level(between(low, middle) * swell + 0.6 * between(middle, high) * swell**2)


def bubble(hertz=600, seconds=0.09, rise=0.6):
    """A bubble rings, and its tone climbs as it nears the surface."""
    time = times(seconds)
    age = time / seconds
    return (
        0.4
        * np.sin(phase_of(hertz * (1 + rise * age)))
        * np.exp(-4 * age)
        * (1 - age**4)
        * np.minimum(1, time / 0.0015)
    )


def bubbles(seconds, per_second, low, high, loud=FLAT, seed=1):
    """Running water is many bubbles, the big ones lower, longer and louder."""
    chance, sound = dice(seed), silence(seconds + 0.2)
    strength = along(1000, loud)
    for place in chance.random(int(seconds * per_second)):
        hertz = low * (high / low) ** chance.random()
        gain = strength[int(place * 1000)] * chance.uniform(0.3, 1) ** 2 * (low / hertz) ** 0.5
        put(sound, bubble(hertz, min(0.18, 42 / hertz), chance.uniform(0.25, 0.9)), place * seconds, gain)
    return sound


def splash(seconds=0.6, size=1.0, seed=1):
    """The slap, the hollow closing, and the spray coming down."""
    dying = [(0, 0), (0.05, 1), (0.35, 0.5), (1, 0)]
    spray = level(grains(seconds, 1100, 800 / size, 3400, dying, seed, (0.001, 0.004)), 0.05)
    drops = level(bubbles(seconds, 45, 550 / size, 1700, [(0, 1), (1, 0.3)], seed), 0.035)
    return mix(
        (puff(0.1, 200, 1100, seed), 0, 0.8), (bubble(210 / size, 0.16, 1), 0.04, 0.8), (spray, 0.02), (drops, 0.08)
    )


def patter(seconds, per_second=300, seed=1):
    """Drops on a paper roof."""
    return level(grains(seconds, per_second, 900, 4200, FLAT, seed, (0.0004, 0.0016)))
