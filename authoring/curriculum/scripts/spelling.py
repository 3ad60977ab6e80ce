"""Cuts a word into parts, each of which spells one taught sound: sh-i-p."""

from functools import cache
from typing import NamedTuple

import dictionary
import files

LONGEST_PART = 4

# The dictionary's phones as taught sounds. Two may stand for either of two: the spelling decides.
SINGLE_PHONES = {
    "AE": "a", "EH": "e", "IH": "i", "AA": "o", "AO": "aw o", "AH": "u", "AH0": "uh u", "EY": "ai", "IY": "ee",
    "AY": "igh", "OW": "oa", "UW": "oo", "UH": "uu", "AW": "ow", "OY": "oi", "ER": "er",
    "B": "b", "CH": "ch", "D": "d", "DH": "dh", "F": "f", "G": "g", "HH": "h", "JH": "j", "K": "k", "L": "l",
    "M": "m", "N": "n", "NG": "ng", "P": "p", "R": "r", "S": "s", "SH": "sh", "T": "t", "TH": "th", "V": "v",
    "W": "w", "Y": "y", "Z": "z", "ZH": "zh",
}
# Two phones that a child learns as one sound.
PAIRED_PHONES = {
    "AO R": "or", "UH R": "or", "AA R": "ar", "EH R": "air", "IH R": "ear", "IY R": "ear", "AY ER": "ire",
    "AY R": "ire", "AW ER": "ower", "Y UW": "yoo", "Y UH": "yoo", "Y AH": "yuh", "W AH": "wu", "AH L": "ul",
    "K S": "ks", "K W": "kw", "G Z": "gz", "T S": "ts",
}

COSTS = {}
FIRST_SOUND = {}
for row in files.table("phonics/spellings"):
    COSTS[row["letters"], row["sound"]] = float(row["cost"])
    if row["cost"] == "1":
        FIRST_SOUND[row["letters"]] = row["sound"]


class Part(NamedTuple):
    letters: str
    sound: str  # in the American accent
    phones: list

    @property
    def stress(self):
        """1 for the main stress, 2 for the second, 0 for a weak vowel, and empty without a vowel."""
        return max((phone[-1] for phone in self.phones if phone[-1].isdigit()), default="")


class Cut(NamedTuple):
    cost: float
    parts: list


@cache
def parts_of(word):
    """The parts by the pronunciation that suits the spelling best."""
    pronunciations = dictionary.pronunciations(word)
    cuts = [cut for phones in pronunciations if (cut := cheapest_cut(word, phones))]
    if not cuts:
        raise files.Mistake(f'phonics/spellings.txt has no way to spell {" ".join(pronunciations[0])} as "{word}".')
    return min(cuts, key=lambda cut: cut.cost).parts


def cheapest_cut(word, phones):
    """Searches through all places (letters read, phones heard). None if no way leads to the end."""
    best = {(0, 0): Cut(0, [])}
    for read in range(len(word)):
        for heard in range(len(phones)):
            if (read, heard) not in best:
                continue
            so_far = best[read, heard]
            for part, cost in first_parts(word[read:], phones[heard:]):
                place = read + len(part.letters), heard + len(part.phones)
                if place not in best or so_far.cost + cost < best[place].cost:
                    best[place] = Cut(so_far.cost + cost, so_far.parts + [part])
    return best.get((len(word), len(phones)))


def first_parts(letters, phones):
    """Each part with which these letters and phones can begin, with its cost."""
    for length in range(1, min(LONGEST_PART, len(letters)) + 1):
        for sound, count in first_sounds(phones):
            # apple, camel, goggles: this sound only ends a word.
            misplaced = sound == "ul" and letters[length:] not in ("", "s")
            if (letters[:length], sound) in COSTS and not misplaced:
                tie_break = 0.01 * (count - 1)
                yield Part(letters[:length], sound, phones[:count]), COSTS[letters[:length], sound] + tie_break


def first_sounds(phones):
    """Each taught sound with which these phones can begin, with the number of phones it takes."""
    unstressed = [phone.rstrip("012") for phone in phones[:2]]
    if paired := PAIRED_PHONES.get(" ".join(unstressed)):
        yield paired, 2
    for sound in SINGLE_PHONES.get(phones[0], SINGLE_PHONES[unstressed[0]]).split():
        yield sound, 1


def clip_of(letters, sound):
    """A sound's clip is named like the letters that first teach it; other spellings use the sound's own name."""
    return letters if FIRST_SOUND.get(letters) == sound else sound


def sound_of(clip):
    return "kw" if clip == "q" else FIRST_SOUND.get(clip, clip)
