"""The everyday noises that children are asked to recognise. Here likeness comes before paper."""
import numpy as np
from scipy.signal import fftconvolve

from studio.audio import RATE, times
from studio.props.joinery import dice, hiss, layers, level, mix, phase_of, shaped, struck, sweep, wander
from studio.props.kit import modes
from studio.props.paper import flick
from studio.props.toys import glide


def rounded(sound, drive=2.0):
    """Takes the tips off a sharp sound, so that it can be as loud as a sung one."""
    return np.tanh(drive * sound / np.abs(sound).max())


def hand_bell(hertz=880, side=1):
    """One stroke of the clapper. No bell is quite round: each tone has a twin, and the two beat."""
    ratios, decays, gains = (
        np.array([1, 2.01, 2.76, 4.07, 5.43]),
        [0.42, 0.26, 0.11, 0.07, 0.04],
        np.array([1, 0.5, 0.6, 0.3, 0.2]),
    )
    twins = modes(hertz * ratios + 4.5 * ratios, decays, gains * (0.45 + 0.2 * side))
    return mix((modes(hertz * ratios, decays, gains), 0), (twins, 0), (flick(3, 2000, 6000), 0, 1.2))


def clap(hertz=1100, seed=1):
    """The crack of the skin, and the air caught between the palms."""
    samples = int(0.09 * RATE)
    crack = level(struck(hiss(samples, 900, 6000, seed, 1), 13, 8))
    hollow = level(struck(hiss(samples, hertz * 0.7, hertz * 1.35, seed + 1), 9, 14))
    return rounded(hollow + 0.75 * crack)


def claps(seed=1):
    """Three children clap together, as nearly as they can."""
    chance = dice(seed)
    hands = (1000, 0, 1), (1400, chance.uniform(0.006, 0.012), 0.7), (800, chance.uniform(0.016, 0.026), 0.55)
    return mix(*[(clap(hertz, seed + hertz), at, gain) for hertz, at, gain in hands])


def door_panel(size=1.0, seed=1):
    """Knuckles on a door: a plank has many short tones and no pitch."""
    chance = dice(seed)
    hertz = np.geomspace(130, 1900, 16) / size * dice(5).uniform(0.92, 1.08, 16)
    plank = modes(hertz, 0.024 * size * (200 / hertz) ** 0.55, chance.uniform(0.5, 1, 16) * chance.choice([-1, 1], 16))
    return rounded(mix((plank, 0), (flick(seed, 600, 2600), 0, 2)), 1.6)


def hinge(seconds=0.85, seed=1):
    """A dry hinge: its slips come faster until they are a tone, catch, and slow down."""
    samples = int(seconds * RATE)
    slips = sweep(
        samples, [(0, 32), (0.2, 85), (0.32, 240), (0.55, 380), (0.58, 300), (0.8, 460), (0.92, 260), (1, 90)]
    )
    turns = np.floor(phase_of(slips * (1 + 0.035 * wander(samples, 45, seed))) / (2 * np.pi))
    pulses = np.diff(turns, prepend=0) * (1 + 0.25 * wander(samples, 120, seed + 1)) / slips**0.4
    plank = modes([520, 890, 1370, 1950, 2750], [0.005, 0.005, 0.004, 0.003, 0.002], [0.6, 0.9, 1, 0.7, 0.35])
    return shaped(fftconvolve(pulses, plank), [(0, 0.4), (0.15, 0.8), (0.75, 1), (1, 0)])


def door_shut():
    latch = modes([1750, 2600, 3500], [0.008, 0.006, 0.004], [1, 0.7, 0.4])
    return layers((latch, 0, -13), (door_panel(1.5, 9), 0.035, 0), (latch, 0.075, -11))


def drum_beat(hertz=165, ring=0.16, snares=0.5, seed=1):
    """A stick on a toy drum: the skin sags as it swings, and the strings under it rattle."""
    time = times(ring * 5)
    phase = phase_of(hertz * (1 + 0.28 * np.exp(-time / 0.025)))
    skin_tones = (1, 1, 1), (1.59, 0.7, 0.7), (2.14, 0.55, 0.5), (2.65, 0.35, 0.4), (3.5, 0.2, 0.25)
    skin = sum(gain * np.sin(ratio * phase) * np.exp(-time / (ring * lasts)) for ratio, gain, lasts in skin_tones)
    rattle = level(hiss(len(time), 1100, 5200, seed, 1), snares) * np.exp(-time / 0.06)
    return shaped(
        mix(((skin + rattle) * np.minimum(1, time / 0.001), 0), (flick(seed, 700, 3200), 0, 2)),
        [(0, 1), (0.8, 1), (1, 0)],
    )


def chuff(strong=True, seed=1):
    """One breath of a steam engine."""
    samples = int(0.2 * RATE)
    steam = level(hiss(samples, *((450, 2600) if strong else (900, 3800)), seed, 1))
    chimney = level(hiss(samples, 150, 450, seed + 1), 0.08 if strong else 0.03)
    return shaped(steam + chimney, [(0, 0), (0.07, 1), (0.3, 0.55), (0.65, 0.14), (1, 0)]) * (1 if strong else 0.6)


def steam_whistle(seconds, chord=(440, 523, 659), seed=1):
    """The pipes scoop up to their notes as the steam comes, and sag as it goes."""
    scoop = (0, 0.88), (0.07 / seconds, 0.99), (1 - 0.09 / seconds, 1), (1, 0.92)
    pipes = sum(
        glide([(place, hertz * bend) for place, bend in scoop], seconds, (1, 0.25, 0.3, 0.06), 0.9, 0.002, seed + hertz)
        for hertz in chord
    )
    return shaped(pipes, [(0, 0), (0.04 / seconds, 0.9), (1 - 0.08 / seconds, 1), (1, 0)])
