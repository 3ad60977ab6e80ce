"""How a word sounds in each accent, as taught sounds and in IPA."""

import re

import files
from spelling import parts_of

ACCENTS = ("US", "UK", "AUS")
LONG_VOWELS = "ai ee igh oa oo aw ow oi yoo ar or er air ear ire ower".split()
VOWEL_SIGNS = "aæɐɑɒɔeɛəɜɝɚiɪoʊuʉʌ"
STRESS_MARKS = {"0": "", "1": "ˈ", "2": "ˌ"}

SOUNDS = {row["sound"]: row for row in files.table("phonics/sounds")}
IRREGULAR = {(row["word"], row["accent"]): row["ipa"] for row in files.table("phonics/irregular")}
CHANGES = {
    (accent, word, row["letters"], row["American sound"]): row["their sound"]
    for row in files.table("phonics/accents")
    for accent in row["accents"].split()
    for word in row["words"].split()
}


def sounds_of(word, accent):
    """The taught sound of each part."""
    sounds = []
    for part in parts_of(word):
        sound = CHANGES.get((accent, word, part.letters, part.sound), part.sound)
        # dog, frog: children learn one sound for o.
        sounds.append("o" if (part.letters, sound) == ("o", "aw") else sound)
    return sounds


def word_ipa(beats, accent):
    """A word of one beat bears no stress mark. An r that only a following vowel wakes stays as (ɹ): see `linked`."""
    if ipa := IRREGULAR.get(("".join(beats), accent)):
        return ipa.replace(".", "") if "." in ipa else ipa.lstrip("ˈ")
    spoken = [beat.stress + beat.own for beat in spoken_beats(beats, accent)]
    if len(spoken) == 1:
        return without_stress(spoken[0])
    # As in dictionaries, no mark follows the main stress.
    before, mark, after = "".join(spoken).partition("ˈ")
    return before + mark + without_stress(after)


def clapped_ipa(beats, accent):
    """Each beat as it sounds when the word is clapped."""
    ipa = IRREGULAR.get(("".join(beats), accent))
    ipa = ipa or ".".join(beat.lent_before + beat.own + beat.lent_after for beat in spoken_beats(beats, accent))
    # fai-ry: a waking r opens the next beat.
    ipa = re.sub(rf"\(ɹ\)\.(?=[{VOWEL_SIGNS}])", ".ɹ", ipa)
    return [without_stress(linked(beat)) for beat in ipa.split(".")]


def linked(ipa):
    """Sounds each (ɹ) that stands before a vowel, also of the next word, and drops the others."""
    return re.sub(rf"(\(ɹ\))+(?=[ˈˌ ]*[{VOWEL_SIGNS}])", "ɹ", ipa).replace("(ɹ)", "")


def without_stress(ipa):
    return re.sub("[ˈˌ]", "", ipa)


class SpokenBeat:
    """Its own sounds, and those that its neighbours lend when it is clapped alone: rab-bit, stor-ry, but ba-lloon."""

    stress = own = lent_before = lent_after = ""


def spoken_beats(beats, accent):
    word = "".join(beats)
    parts, sounds = parts_of(word), sounds_of(word, accent)
    spoken = [SpokenBeat() for _ in beats]
    beat_of_letter = [beat for beat, letters in zip(spoken, beats) for _ in letters]
    read = 0
    for i, (part, sound, following) in enumerate(zip(parts, sounds, sounds[1:] + [""])):
        ipa = part_ipa(part, sound, following, accent)
        first, last = beat_of_letter[read], beat_of_letter[read + len(part.letters) - 1]
        read += len(part.letters)
        if part.stress:
            first.stress = first.stress or STRESS_MARKS[part.stress]
            first.own += ipa
            if last is not first and "ɹ" in ipa:
                last.lent_before = "ɹ"
        else:
            last.own += ipa
            if last is not first and parts[i - 1].stress != "0" and sounds[i - 1] not in LONG_VOWELS:
                first.lent_after = ipa
    return spoken


def part_ipa(part, sound, following, accent):
    if part.stress != "0":
        return "(ɹ)" if sound == "r" and accent != "US" else SOUNDS[sound][accent]
    if sound in ("uh", "u"):
        return weak_vowel(part.letters, following, accent)
    if sound == "er":
        return "ɚ" if accent == "US" else "ə(ɹ)"
    if sound == "ee":
        return "i"
    # In Australia rabbit rhymes with carrot.
    if sound == "i" and accent == "AUS" and following in ("t", "d", "n", "s", "z", "p", "m"):
        return "ə"
    return SOUNDS[sound][accent]


def weak_vowel(letters, following, accent):
    """The dictionary's is American. The British keep a short i in rocket and cabbage, Australians only in cabbage."""
    if accent == "US":
        return "ə"
    if following in ("j", "ch") and letters != "y":
        return "ɪ"
    if accent == "AUS" or following in ("", "l", "r"):
        return "ə"
    short_i = letters == "i" or (letters == "e" and following != "n") or (letters == "ai" and following == "n")
    return "ɪ" if short_i else "ə"
