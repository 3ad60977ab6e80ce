"""The word table of each accent: which letters, blends and sounds a word can practise."""

import files
from accents import sounds_of
from spelling import FIRST_SOUND, clip_of, parts_of

VOWELS = set("aeiou")
DIGRAPHS = "sh ch th ck ng tch ph wh".split()
CLUSTERS = "bl cl fl gl pl sl br cr dr fr gr pr tr sk sm sn sp st sw nd nt mp ft lk lf lt".split()
DIFFICULTY_BY_LETTERS = {3: "Easy", 4: "Medium", 5: "Hard"}
NOTHING = "#"


def word_table(words, accent):
    taught = [word for word in words if word.is_taught and accent in word.accents]
    twins = twins_among([word.text for word in taught])
    return [
        HeardWord(word, accent).row() | {"Age": word.age, "Look-alikes": options(twins[word.text])} for word in taught
    ]


def twins_among(texts):
    """For each word those whose pictures could answer for its own."""
    groups = [group for line in files.lines("teaching/twins") for group in groups_of(line)]
    return {
        text: sorted({twin for group in groups if text in group for twin in group if twin != text and twin in texts})
        for text in texts
    }


def groups_of(line):
    """Before a colon stands a word that is the twin of all others, which are none of each other."""
    one, colon, others = line.rpartition(":")
    return [[one, other] for other in others.split()] if colon else [line.split()]


class HeardWord:
    """A word in one accent."""

    def __init__(self, word, accent):
        self.text, self.beats = word.text, word.beats
        self.one_beat = len(word.beats) == 1
        self.graphemes = [part.letters for part in parts_of(word.text)]
        self.clips = list(map(clip_of, self.graphemes, sounds_of(word.text, accent)))
        # A plain part is a single letter that says its first sound.
        self.plain = [len(letters) == 1 and letters == clip for letters, clip in zip(self.graphemes, self.clips)]
        # A regular word can be sounded out with first sounds alone, here and in America.
        first_sounds = [FIRST_SOUND.get(letters) for letters in self.graphemes]
        self.regular = first_sounds == sounds_of(word.text, accent) == sounds_of(word.text, "US")

    def row(self):
        digraphs = [letters for letters in self.graphemes if letters in DIGRAPHS]
        vowels = self.short_vowels()
        return {
            "Word": self.text,
            "Vocabulary Difficulty": options(self.difficulties()),
            "Vocabulary No. of Letters": str(len(self.text)),
            "Vocabulary No. of sounds": str(len(self.graphemes)),
            "Letter Sounds": options(self.letters_practised()),
            "2 letter blends": options(self.blends_practised()),
            "Phoneme Segmentation - short vowels": ",".join(vowels) if any(vowels) else NOTHING,
            "Phoneme segmentation - Consonant Digraphs": options(digraphs),
            "grapheme breakdown": "/".join(self.graphemes),
            "phoneme breakdown": "/".join(self.clips),
            "Growing words": "/".join(self.growing_chunks()) or NOTHING,
            "Syllables No. of sounds": str(len(self.beats)),
            "syllable chunks": "/".join(self.beats),
        }

    def difficulties(self):
        """Xtra holds every word, the others only words that can be sounded out."""
        letters = len(self.text)
        if self.regular and letters in DIFFICULTY_BY_LETTERS and (letters > 3 or all(self.plain)):
            yield DIFFICULTY_BY_LETTERS[letters]
        yield "Xtra"

    def letters_practised(self):
        """The first sound; vowels inside short words; x and z anywhere, since few words begin so.

        The q never stands alone, and is practised with its u.
        """
        if self.graphemes[0] == "qu":
            yield "q"
        letters = len(self.text)
        for i, letter in enumerate(self.graphemes):
            heard_inside = (
                (letter in VOWELS and self.one_beat and letters <= 4)
                or (letter in ("x", "z") and letters <= 6)
            )
            if self.plain[i] and (i == 0 or heard_inside):
                yield letter

    def blends_practised(self):
        """Two neighbouring letters that are both heard: at in cat, fl in flag, nd in hand."""
        for i, (first, second) in enumerate(zip(self.graphemes, self.graphemes[1:])):
            blend = first + second
            if not (self.plain[i] and self.plain[i + 1]) or blend in FIRST_SOUND:
                continue
            at_end = self.one_beat and i + 2 == len(self.graphemes)
            vowel_first = first in VOWELS and self.one_beat and (at_end or len(self.text) <= 4)
            if vowel_first or (blend in CLUSTERS and (i == 0 or at_end)):
                yield blend

    def short_vowels(self):
        """A cell for each sound of a word of one beat, or for each beat of a longer one."""
        vowels = [letter if plain and letter in VOWELS else "" for letter, plain in zip(self.graphemes, self.plain)]
        if self.one_beat:
            return vowels
        beat_of_letter = [number for number, beat in enumerate(self.beats) for _ in beat]
        cells = [""] * len(self.beats)
        for i, vowel in enumerate(vowels):
            cells[beat_of_letter[len("".join(self.graphemes[:i]))]] += vowel
        return cells

    def growing_chunks(self):
        """c, ca, cat."""
        if not (self.regular and self.one_beat and len(self.graphemes) in (3, 4)):
            return []
        return ["".join(self.graphemes[: i + 1]) for i in range(len(self.graphemes))]


def options(texts):
    return ",".join(dict.fromkeys(texts)) or NOTHING
