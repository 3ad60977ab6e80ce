"""Throats: a buzz and some breath, through a mouth that moves."""
import numpy as np
from scipy.signal import istft, stft

from studio.audio import RATE, times
from studio.props.joinery import dice, level, phase_of, shaped, sweep, wander

HIGHEST = 6500


def hollows(hertz, centres, widths, gains):
    """How well a mouth lets these hertz through."""
    peaks = (gain / (1 + ((hertz - centre) / (width / 2)) ** 2) for centre, width, gain in zip(centres, widths, gains))
    return sum(peaks) * np.clip((HIGHEST - hertz) / 1500, 0, 1)


def through_mouth(samples, mouth, widths, gains, seed):
    """Breath alone."""
    hertz, moments, spectrum = stft(dice(seed).standard_normal(samples), RATE, nperseg=512)
    centres = [sweep(len(moments), curve) for curve in mouth]
    return level(istft(spectrum * hollows(hertz[:, None], centres, widths, gains), RATE, nperseg=512)[1][:samples])


def throat(seconds, pitch, mouth, widths, gains, loud, breath=0.1, rough=0.0, tremble=(0, 0), seed=1):
    """Pitch and loud are curves; mouth has a curve of hertz for each hollow, with its width and gain.
    Rough makes the folds flap unevenly; tremble is (times a second, depth)."""
    time = times(seconds)
    samples = len(time)
    shake = tremble[1] * np.sin(2 * np.pi * tremble[0] * time)
    unsteady = 0.004 * wander(samples, 35, seed) + 0.05 * rough * wander(samples, 420, seed + 1)
    hertz = sweep(samples, pitch) * (1 + shake + unsteady)
    phase, centres = phase_of(hertz), [sweep(samples, curve) for curve in mouth]
    numbers = range(1, int(HIGHEST / hertz.min()) + 1)
    buzz = sum(
        hollows(number * hertz, centres, widths, gains) * np.sin(number * phase + number**2 * 0.2)
        for number in numbers
    )
    buzz *= 1 + rough * (0.5 * np.sin(phase / 2) + 0.3 * wander(samples, 260, seed + 2))
    air = through_mouth(samples, mouth, widths, gains, seed + 3) * (1 + 0.6 * np.sin(phase))
    return shaped((level(buzz) + breath * air) * (1 + 7 * shake), loud)


def held(hertz):
    return [(0, hertz), (1, hertz)]


def scaled(curve, factor):
    return [(place, hertz * factor) for place, hertz in curve]


def meow(seconds=0.85, hertz=700, seed=1):
    """The lips open on 'ee', gape on 'ah' and close on 'oo', while the voice arches."""
    pitch = scaled([(0, 0.72), (0.1, 0.88), (0.3, 1.03), (0.5, 1), (0.75, 0.88), (1, 0.66)], hertz)
    mouth = [
        [(0, 480), (0.1, 600), (0.24, 900), (0.45, 1500), (0.62, 1350), (0.85, 760), (1, 560)],
        [(0, 2300), (0.14, 3100), (0.28, 2900), (0.48, 2250), (0.66, 1800), (0.85, 1250), (1, 1000)],
        [(0, 3900), (0.25, 4300), (0.55, 3700), (1, 2900)],
    ]
    loud = [(0, 0), (0.03, 0.25), (0.09, 0.35), (0.2, 0.8), (0.45, 1), (0.72, 0.8), (0.92, 0.35), (1, 0)]
    return throat(seconds, pitch, mouth, (520, 620, 900), (1, 0.65, 0.22), loud, 0.05, 0.05, (7, 0.006), seed)


def bark(hertz=440, seconds=0.22, seed=1):
    """The jaw snaps open and shut: the voice leaps up hoarsely and falls."""
    pitch = scaled([(0, 0.6), (0.14, 0.97), (0.28, 1.05), (0.55, 0.82), (1, 0.48)], hertz)
    mouth = [
        [(0, 380), (0.18, 760), (0.42, 720), (0.75, 450), (1, 330)],
        [(0, 850), (0.18, 1450), (0.42, 1350), (0.75, 950), (1, 780)],
        [(0, 2200), (0.25, 2600), (1, 2200)],
    ]
    loud = [(0, 0), (0.04, 0.45), (0.13, 1), (0.38, 0.85), (0.62, 0.3), (0.85, 0.08), (1, 0)]
    return throat(seconds, pitch, mouth, (300, 380, 600), (1, 0.6, 0.14), loud, 0.35, 0.4, seed=seed)


def quack(hertz=225, seconds=0.22, size=1.0, seed=1):
    """A low rasp through a flat bill: nearly all nose and no chest. Ducklings have a size under 1."""
    pitch = scaled([(0, 0.85), (0.15, 1.04), (0.6, 0.98), (1, 0.78)], hertz)
    mouth = [
        [(0, 620), (0.2, 1080), (0.7, 1050), (1, 820)],
        [(0, 1100), (0.2, 1720), (0.7, 1750), (1, 1600)],
        [(0, 2200), (0.2, 2650), (1, 2500)],
    ]
    loud = [(0, 0), (0.04, 0.5), (0.18, 1), (0.62, 0.9), (0.88, 0.45), (1, 0)]
    return throat(
        seconds,
        pitch,
        [scaled(curve, 1 / size) for curve in mouth],
        (260, 320, 450),
        (1, 0.85, 0.5),
        loud,
        0.22,
        0.35,
        seed=seed,
    )


def whinny(seconds=0.7, hertz=880, seed=1):
    """A squeal that shakes itself down into a chuckle."""
    pitch = scaled([(0, 0.6), (0.12, 1), (0.3, 0.98), (0.65, 0.68), (1, 0.42)], hertz)
    mouth = [[(0, 750), (0.3, 950), (1, 520)], [(0, 1900), (0.3, 2100), (1, 1250)]]
    loud = [(0, 0), (0.08, 0.9), (0.35, 1), (0.8, 0.55), (1, 0)]
    return throat(seconds, pitch, mouth, (600, 700), (1, 0.35), loud, 0.14, 0.12, (11.5, 0.06), seed)


def bleat(seconds=0.6, hertz=330, seed=1):
    pitch = scaled([(0, 0.88), (0.15, 1.03), (0.7, 1), (1, 0.9)], hertz)
    mouth = [[(0, 380), (0.12, 780), (1, 740)], [(0, 1100), (0.12, 1850), (1, 1750)], held(2800)]
    loud = [(0, 0), (0.1, 1), (0.75, 0.8), (1, 0)]
    return throat(seconds, pitch, mouth, (300, 400, 600), (1, 0.55, 0.15), loud, 0.12, 0.15, (9, 0.05), seed)


def cluck(hertz=392, seconds=0.09, seed=1):
    """A hen's 'bok'; drawn out, her 'b-gawk'."""
    pitch = scaled([(0, 0.8), (0.2, 1.02), (0.7, 1), (1, 0.85)], hertz)
    mouth = [[(0, 450), (0.25, 800), (1, 620)], [(0, 950), (0.25, 1350), (1, 1150)], held(2500)]
    return throat(
        seconds,
        pitch,
        mouth,
        (300, 400, 600),
        (1, 0.6, 0.12),
        [(0, 0), (0.08, 1), (0.7, 0.7), (1, 0)],
        0.15,
        0.25,
        seed=seed,
    )


def squawk(pitch, seconds=0.16, seed=1):
    """A friendly parrot's 'rah', along a curve of hertz."""
    mouth = [[(0, 700), (0.3, 1150), (1, 950)], [(0, 1400), (0.3, 2000), (1, 1750)]]
    return throat(
        seconds, pitch, mouth, (550, 600), (1, 0.5), [(0, 0), (0.12, 1), (0.7, 0.8), (1, 0)], 0.12, 0.22, seed=seed
    )


def pant(hertz=700, seconds=0.18, seed=1):
    """One breath; in is higher than out."""
    mouth = [[(0, hertz * 1.08), (1, hertz * 0.9)], held(hertz * 2.1)]
    air = through_mouth(int(seconds * RATE), mouth, (hertz * 0.4, hertz * 0.6), (1, 0.4), seed)
    return shaped(air, [(0, 0), (0.3, 1), (0.55, 0.7), (1, 0)])
