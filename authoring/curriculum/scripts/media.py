"""media.csv: every clip and picture that the tables can ask for, with the IPA that is to be spoken."""

import csv
import io
from collections import Counter
from string import ascii_lowercase
from typing import NamedTuple

import files
from accents import ACCENTS
from classic_words import spoken_pieces
from speaker import Speaker
from spelling import sound_of
from tables import spelt
from word_tables import NOTHING

HEADINGS = ["folder", "file name", "kind", "what it says or shows", "accent", "ipa", "hold"]
# Sentences and coins have one folder for all countries, so one accent must serve.
SHARED_ACCENT = "US"
NUMBERS_AS_WORDS = range(1, 21)
NUMBERS_AS_AMOUNTS = range(1, 31)


class Medium(NamedTuple):
    folder: str
    name: str
    kind: str
    meaning: str
    accent: str = ""
    ipa: str = ""
    hold: str = ""


def media_list(words, tables):
    data = {address.removeprefix("CurriculumData/"): rows for address, rows in tables.items()}
    media = {*shared_clips(Speaker(SHARED_ACCENT, words), data), *noises(), *pictures(words, data)}
    for accent in ACCENTS:
        for folder, name, meaning, *spoken in accent_clips(Speaker(accent, words), data):
            media.add(Medium(f"Curriculum{accent}/{folder}", name, "sound", meaning, accent, *spoken))
    addresses = Counter(f"{medium.folder}/{medium.name}".lower() for medium in media)
    if twice := [address for address, count in addresses.items() if count > 1]:
        raise files.Mistake(f"One file would have to say two things: {', '.join(sorted(twice))}.")
    text = io.StringIO()
    csv.writer(text, lineterminator="\n").writerows([HEADINGS, *sorted(media)])
    return text.getvalue()


def accent_clips(speaker, data):
    """Each as (folder, name, meaning, IPA), and with a hold if it is a single sound."""
    words = data[f"curriculumdata_{speaker.accent.lower()}"]
    yield from single_sounds(speaker, words)
    yield from letter_names(speaker)
    for word in words:
        yield from blends(speaker, word)
        yield from growing_chunks(speaker, word)
        yield from beats(speaker, word)
    for folder, name, text in whole_words(words, data):
        yield folder, name, text, speaker.text(text)
    for piece in spoken_pieces():
        text = piece.replace("-", " ")
        yield "Literacy/Sentence Pieces", piece, text, speaker.sentence(text)


def single_sounds(speaker, words):
    """The sounds of all words, and one for every letter."""
    examples = dict.fromkeys(ascii_lowercase)
    for word in sorted(words, key=lambda word: len(word["Word"])):
        for clip in word["phoneme breakdown"].split("/"):
            examples[clip] = examples.get(clip) or word["Word"]
    for clip, example in examples.items():
        folder = "Literacy/Phonemes" if len(clip) == 1 else "Literacy/Letter Blends"
        meaning = f"only the sound, as in {example}" if example else "only the sound"
        yield folder, clip, meaning, *speaker.alone(sound_of(clip))


def letter_names(speaker):
    for row in files.table("phonics/letter-names"):
        sounds = row["sounds"] if speaker.accent == "US" else row["sounds UK and AUS"] or row["sounds"]
        meaning = f"the letter's name, {row['letter'].upper()}"
        yield "Literacy/Alphabets", row["letter"], meaning, speaker.blend(sounds.split())


def blends(speaker, word):
    if word["2 letter blends"] != NOTHING:
        for blend in word["2 letter blends"].split(","):
            yield "Literacy/Letter Blends", blend, "blended", speaker.blend(map(sound_of, blend))


def growing_chunks(speaker, word):
    """All but the last, which is the word itself."""
    folder = "Literacy/Growing Word Chunks"
    sounds = [sound_of(clip) for clip in word["phoneme breakdown"].split("/")]
    for count, chunk in enumerate(word["Growing words"].split("/")[:-1], 1):
        if count == 1:
            yield folder, chunk, "only the sound", *speaker.alone(sounds[0])
        else:
            yield folder, chunk, "blended", speaker.blend(sounds[:count])


def beats(speaker, word):
    text, chunks = word["Word"], word["syllable chunks"].split("/")
    if len(chunks) > 1:
        for number, (chunk, ipa) in enumerate(zip(chunks, speaker.clapped(text)), 1):
            yield "Literacy/Syllables", f"{text}{number}", f"'{chunk}' of {text}", ipa


def whole_words(words, data):
    rhymes = [word for row in data["rhymes"]["RhymeData"] for word in row["RhymingWords"].split("/")]
    folders = {
        "Literacy/Whole Words": [word["Word"] for word in words] + rhymes,
        "Literacy/Sight Words/Normal": [row["Sight Word"] for row in data["sightwords"]],
        "Maths/Numbers/Normal": map(spelt, NUMBERS_AS_WORDS),
        "Maths/Shapes": [row["Audio"] for row in data["shapes"]],
        "Maths/Colors": [row["AudioName"] for row in data["colors"]["colors"]],
    }
    yield from ((folder, text, text) for folder, texts in folders.items() for text in texts)
    yield from (("Maths/Numbers/Normal", row["Number"], row["Word"]) for row in data["numbers"]["NumberData"])


def shared_clips(speaker, data):
    for row in data["coins"]["coins"]:
        text = spelt(int(row["Coin"]))
        yield Medium("Curriculum/Coins", row["Coin"], "sound", text, speaker.accent, speaker.text(text))
    for row in data["sentences"]:
        text = row["Sentence"]
        folder = f"CurriculumSentences/{row['Groups']}/{text}"
        yield Medium(folder, text, "sound", text, speaker.accent, speaker.sentence(text))
        for word in text.split():
            yield Medium(folder, word, "sound", word, speaker.accent, speaker.text(word))


def noises():
    for row in files.table("teaching/noises"):
        for game in row["games"].split(";"):
            for name in row["clips"].split(","):
                yield Medium(f"CurriculumSound/{row['skill']}/{game}", name, "sound", f"noise: {name}")


def pictures(words, data):
    folders = {
        "Flashcards": {word.text: word.text for word in words if word.is_taught},
        "Numbers": {str(number): f"{number} things to count" for number in NUMBERS_AS_AMOUNTS}
        | {spelt(number): f"the word {spelt(number)}" for number in NUMBERS_AS_WORDS},
        "Special/Shapes": {row["Shape"]: row["Shape"] for row in data["shapes"]},
        "Special/Coins": {row["Coin"]: f"coin {row['Coin']}" for row in data["coins"]["coins"]},
    }
    for folder, shown in folders.items():
        yield from (Medium(f"CurriculumImages/{folder}", name, "picture", shown[name]) for name in shown)
