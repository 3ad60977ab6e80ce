"""American pronunciations. Our share of the dictionary is kept, so that only a new word needs the whole."""

import re
from functools import cache

import files

HEADING = """\
# Written by make: the words we use of the CMU Pronouncing Dictionary (../LICENSE.txt). Mend one in overrides.txt.
word|pronunciations
"""

overrides = {row["word"]: row["phones"] for row in files.table("phonics/overrides")}
kept = {row["word"]: row["pronunciations"].split(", ") for row in files.table("phonics/dictionary")}
used = {}


def pronunciations(word):
    """Each way to say the word, as a list of phones: [["K", "AE1", "T"]]."""
    if word in overrides:
        return [overrides[word].split()]
    used[word] = kept.get(word) or whole_dictionary().get(word)
    if not used[word]:
        raise files.Mistake(f'The dictionary lacks "{word}": give its phones in phonics/overrides.txt.')
    return [phones.split() for phones in used[word]]


@cache
def whole_dictionary():
    words = {}
    text = files.read_package_file("cmu-pronouncing-dictionary/index.js")
    for word, phones in re.findall(r'^  "?([a-z\']+)(?:\(\d\))?"?: "([A-Z0-9 ]+)', text, re.MULTILINE):
        words.setdefault(word, []).append(phones.strip())
    return words


def keep_what_was_used():
    rows = [f"{word}|{', '.join(used[word])}\n" for word in sorted(used)]
    files.write(files.HERE / "phonics/dictionary.txt", HEADING + "".join(rows))
