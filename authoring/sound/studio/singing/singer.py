"""One voice sings one line. Notes are (start, end, pitch), in seconds."""
import numpy as np
from scipy.signal import resample_poly

from studio.audio import RATE, gain_of
from studio.singing.phonemes import PAUSES, STEP, STRESS_MARKS, VOWELS, Phoneme
from studio.singing.timing import timing
from studio.singing.voices import COLUMN, VOICE_RATE

VIBRATO, DRIFT = 0.2, 0.04  # semitones
GLIDE = 0.055  # seconds
PLOSIVES = "bdɡkpt"
UNDER_VOWELS = {
    "h": 19,
    "fθ": 13,
    "k": 11,
    "spt": 10,
    "bdɡ": 9,
    "ʃvðʤ": 8,
    "ʧ": 6,
    "mnŋ": 5,
    "zl": 4,
    "ɹwj": 3,
}  # decibels


def syllables_in(words):
    return words.replace("-", " ").split()


def melody(time, notes, chance):
    """The tune as a child sings it: sliding, scooping and never quite steady."""
    tune = np.full(len(time), float(notes[0][2]))
    for (_, _, old), (start, _, new) in zip(notes, notes[1:]):
        tune += (new - old) * (0.5 - 0.5 * np.cos(np.pi * np.clip((time - start) / GLIDE + 0.75, 0, 1)))
    for start, end, _ in notes:
        held = np.clip((time - start - 0.25) / 0.25, 0, 1) * np.clip((end - time) / 0.1, 0, 1)
        tune += VIBRATO * held * np.sin(2 * np.pi * chance.uniform(5.3, 5.9) * (time - start - 0.25))
        scoop = chance.uniform(0.1, 0.35) * np.exp(-np.clip(time - start, 0, None) / 0.035)
        tune -= scoop * (time >= start) * (time < end)
    wander = np.convolve(chance.standard_normal(len(time) + 80), np.hanning(81), "valid")[: len(time)]
    return tune + DRIFT * wander / wander.std()


def phrasing(time, notes):
    """High notes carry, held notes ebb away; in decibels."""
    middle, level = np.mean([pitch for *_, pitch in notes]), np.zeros(len(time))
    for start, end, pitch in notes:
        here = (time >= start - 0.06) & (time < end)
        level[here] = 0.3 * (pitch - middle) - 4 * np.clip(time[here] - start - 0.25, 0, 1)
    smooth = np.hanning(int(0.06 / (time[1] - time[0])))
    return np.convolve(level, smooth / smooth.sum(), "same")


def evened(audio, rate, time, phonemes):
    """Makes every sound as loud as a singer would."""
    size = int(STEP * rate)
    energy = np.concatenate(([0], np.cumsum((audio[: len(audio) // size * size].reshape(-1, size) ** 2).mean(1))))

    def level(letter, start, end):
        first, last = (int(np.clip((second - time[0]) / STEP, 0, len(energy) - 4)) for second in (start, end))
        last = max(last, first + 3)
        if letter in PLOSIVES:
            return 10 * np.log10(np.diff(energy[first : last + 1]).max() / 2 + 1e-9)
        return 10 * np.log10((energy[last] - energy[first]) / (last - first) + 1e-9)

    moments, gains, of_vowels = [], [], []
    for letter, start, end in phonemes:
        if letter in PAUSES or end - start < 0.012:
            continue
        cuts = np.linspace(start, end, 1 + (max(1, round((end - start) / 0.08)) if letter in VOWELS else 1))
        levels = [level(letter, *stretch) for stretch in zip(cuts, cuts[1:])]
        if letter in VOWELS:
            of_vowels += levels
        edge = min(0.012, (end - start) / 3)
        under = next((decibels for letters, decibels in UNDER_VOWELS.items() if letter in letters), 0)
        moments += [start + edge, *(cuts[1:] + cuts[:-1])[1:-1] / 2, end - edge]
        gains += [-under - found for found in (levels if len(levels) > 2 else [np.mean(levels)] * 2)]
    usual = np.median(of_vowels)
    gains = np.clip(0.85 * (np.array(gains) + usual), -16, 16) - usual
    fade = np.clip((time - moments[0]) / 0.03 + 1, 0, 1) * np.clip((moments[-1] - time) / 0.12 + 1, 0, 1)
    return audio * fade * gain_of(np.interp(time, moments, gains))


def spoken_syllables(speech, verse, number):
    """The phonemes of each syllable of one line."""
    phonemes = iter(speech.phonemes)

    def of(words):
        return [
            [next(phonemes) for letter in syllable if letter not in STRESS_MARKS] for syllable in syllables_in(words)
        ]

    return [of(words) for words in verse][number]


def sing_line(voices, verse, number, notes, voice, body, chance):
    """Gives the sound and the second at which it begins. The whole verse is spoken first: a voice needs company."""
    speech = voices.say(" ".join(verse), voice)
    syllables = spoken_syllables(speech, verse, number)
    if len(syllables) != len(notes):
        raise ValueError(f"{len(syllables)} syllables on {len(notes)} notes: {verse[number]}")
    sung, spoken = timing(syllables, notes)

    # A smaller body: sung lower and slower, then played faster.
    columns = np.arange(sung[0], sung[-1], COLUMN / body)
    hertz = 440 * 2 ** ((melody(columns, notes, chance) - 69) / 12) / body
    audio = voices.sing(speech, np.interp(columns, sung, spoken), hertz)
    rate = round(VOICE_RATE * body / 100) * 100

    time = np.arange(len(audio)) / rate + sung[0]
    phonemes = [Phoneme(letter, *np.interp(span, spoken, sung)) for syllable in syllables for letter, *span in syllable]
    audio = evened(audio, rate, time, phonemes) * gain_of(phrasing(time, notes))
    return resample_poly(audio, RATE, rate), sung[0]
