"""The ways to make a letter sound of a cut-out one. Each gives the sound, and its loudness in dB beside a vowel."""
import numpy as np

from measuring import RATE, band, loudness, narrowest, periods, steady

LOUDEST = 0.8
random = np.random.default_rng()


def sing(sound, seconds, pitch, next_period, fall=0.05):
    """says the sound again, period by period, at an even loudness; the pitch falls a little"""
    middles, loud = periods(sound), loudness(sound, 1)
    half = int(np.median(np.diff(middles)))
    result = np.zeros(int(seconds * RATE) + 1200)
    at, chosen = 300.0, None
    while at < len(result) - 600:
        done = at / len(result)
        chosen = next_period(done, chosen, len(middles))
        middle = middles[chosen]
        result[int(at) - half:int(at) + half + 1] += sound[middle - half:middle + half + 1] * np.hanning(2 * half + 1) / loud[middle]
        at += RATE / (pitch * (1 + fall * (0.5 - done))) * random.normal(1, 0.002)
    return result[300:-900]


def to_and_fro():
    """wanders through the periods, so that no loop is heard"""
    step = 1

    def next_period(done, chosen, count):
        nonlocal step
        if chosen is None:
            return count // 2
        if not 0 <= chosen + step < count or random.random() < 0.05:
            step = -step
        return min(max(chosen + step, 0), count - 1)
    return next_period


def slowly(done, chosen, count):
    """once through all periods; the scatter keeps the breath in the voice alive"""
    return int(np.clip(done * count + random.uniform(-1.5, 1.5), 0, count - 1))


def hiss(sound, seconds):
    """noise of the same colour"""
    frames = np.array([sound[i:i + 480] * np.hanning(480) for i in range(0, len(sound) - 480, 120)])
    colour = np.sqrt((np.abs(np.fft.rfft(frames)) ** 2).mean(0))
    colour = np.convolve(np.pad(colour, 2, mode="edge"), [0.1, 0.2, 0.4, 0.2, 0.1], "valid")
    noise = np.fft.rfft(random.normal(size=int(seconds * RATE)))
    result = np.fft.irfft(noise * np.interp(np.linspace(0, 1, len(noise)), np.linspace(0, 1, len(colour)), colour))
    return result / np.sqrt(np.mean(result ** 2))


def fade(sound, rise, fall):
    rise, fall = int(rise * RATE), int(fall * RATE)
    shape = np.ones(len(sound))
    shape[:rise] = (1 - np.cos(np.pi * np.arange(rise) / rise)) / 2
    shape[-fall:] = (1 + np.cos(np.pi * np.arange(fall) / fall)) / 2
    return sound * shape


def soften(sound):
    """a burst must not drown the breath behind it"""
    most = 3 * np.std(sound)
    return most * np.tanh(sound / most)


def audible(sound, share):
    """from where it gets louder than a share of its loudest place to where it gets softer again"""
    loud = np.flatnonzero(loudness(sound) > share * loudness(sound).max())
    return sound[loud[0] * 120:loud[-1] * 120 + 120]


def hold(sound, seconds, pitch):
    return fade(sing(steady(sound), seconds, pitch, to_and_fro()), 0.03, 0.12), 0


def glide(sound, seconds, pitch):
    return fade(sing(audible(sound, 0.35), seconds, pitch, slowly), 0.02, 0.12), 0


def buzz(sound, seconds, pitch):
    """z, v: a hum below and above it a hiss that trembles with the hum"""
    hum = sing(steady(band(sound, 60, 800)), seconds, pitch, to_and_fro())
    breath = band(narrowest(sound), 1500, RATE)
    share = min((np.std(breath) / loudness(sound).max()) ** 0.25, 0.6)
    return fade(hum + share * hiss(breath, len(hum) / RATE) * (1 + hum / np.abs(hum).max()), 0.04, 0.12), -4


def held_hiss(sound, seconds, pitch):
    return fade(hiss(steady(sound), seconds), 0.05, 0.15), -6


def breath(sound, seconds, pitch):
    return fade(hiss(steady(sound, 0.04), seconds), 0.05, 0.22), -7


def puff(sound, seconds, pitch):
    """p, t, k: from the burst to the end of the breath"""
    loud = loudness(sound)
    closed = int(np.argmin(loud[:np.argmax(loud) + 1])) * 120
    return fade(soften(audible(sound[closed:], 0.06)[:int(seconds * RATE)]), 0.002, 0.03), -2


def tap(sound, seconds, pitch):
    """b, d, st: up to the vowel behind it and as little of that as can be"""
    sound = audible(sound, 0.04)
    loud = loudness(band(sound, 300, 3000))
    vowel = int(np.argmax(loud > 0.6 * loud.max())) * 120
    return fade(sound[:vowel + int(seconds * RATE)], 0.004, 0.04), 0


def ending(sound, seconds, pitch):
    """mp, nt: as at the end of a word"""
    loud = np.flatnonzero(loudness(sound) > 0.05 * loudness(sound).max())
    return fade(soften(sound[:min(loud[-1] * 120, int(seconds * RATE))]), 0.03, 0.04), 0


def word(sound, seconds, pitch):
    """as it is said when it is a whole word"""
    return fade(sing(audible(sound, 0.35), seconds, pitch, slowly, fall=0.25), 0.015, 0.12), 0


WAYS = {"hold": hold, "glide": glide, "buzz": buzz, "hiss": held_hiss, "breath": breath, "puff": puff, "tap": tap, "ending": ending,
        "word": word}


def level(sound, decibels):
    """the same loudness for all, as a tablet's small speaker gives it; a hum that would be too strong gives way"""
    padded = np.pad(sound, 2400)
    gain = 10 ** (decibels / 20) / loudness(band(padded, 180, RATE, 2), 240, 2400).max()
    clear = band(padded, 350, RATE)[2400:-2400]
    for share in 1, 0.7, 0.5, 0.35:
        result = gain * (clear + share * (sound - clear))
        if np.abs(result).max() < LOUDEST:
            return result
    return result * LOUDEST / np.abs(result).max()


def letter_sound(sound, way, seconds, pitch):
    """the same sound always gives the same samples"""
    random.bit_generator.state = np.random.PCG64(7).state
    held, softer = WAYS[way](sound, seconds, pitch)
    return level(held, softer - 16.5)
