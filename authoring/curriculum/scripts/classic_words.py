"""The word tables of the classic games: what is asked for in each grade, and what goes with each word."""

import functools
import random
import re

import files
from accents import SOUNDS
from spelling import FIRST_SOUND, clip_of

ACCENTS = {"US": "us", "GB": "uk", "AU": "aus"}
WORDS_OF_A_GRADE = 6
GRADES_WITH_FAR_WORDS = 4
GRADES_OF_GIRAFFES = 30
DISTRACTORS = 6
VOWELS = set("aeiouy")
LOOK_ALIKES = "bdpq mnhur iljtf vwyx ceoa gjqy sz".split()
# A letter and a wrong end must never make one of these.
UNWANTED = set(
    """arse ass bum butt cock coon crap cum damn dead dick die fag fanny fart fat feck fum git gun hate hell hoe
    homo kill nig niger piss poo poof puke rape sex shit shity slag slut snot tit twat ugly wank whore willy""".split()
)
# The same, found later. As they are asked after the shuffle, one more changes only the rows that spell it.
FOUND_LATER = set(
    "bitch crack cuck cunt dope fuck hash nigger oral pee randy shart shat shite sod taint tard tart wop".split()
)
# A gap in a word is read as these, however wide it is: f__k.
READ_INTO_GAPS = "bitch", "cunt", "fuck", "shit"


def classic_word_tables(curriculum):
    accents = {name: {row["Word"]: row for row in curriculum[f"CurriculumData/curriculumdata_{key}"]}
               for name, key in ACCENTS.items()}
    grades = grades_of("grades")
    shared = [word for word in accents["US"] if all(word in rows for rows in accents.values())]
    check(grades, accents, shared)
    tables = {
        "Asset": [{"wordListTable": "WrittenToSemantics"}, {"wordListTable": "ScienceCategoryWordPairs"}],
        "WrittenToSemantics_V3": questions(grades, accents["US"]),
        "ScienceCategoryWordPairs": cards(shared),
        "Stamper": stamps(accents),
        "VedudWords": spoken_words(shared),
        "WorldStoryBooks": story_books(),
        **{f"Words_{name}": [word_row(word, rows, shared, grades) for word in rows] for name, rows in accents.items()},
    }
    return {f"GameTables/{name}": rows for name, rows in tables.items()} | {
        "Common/Json/DistractorForBlendingApp": log_distractors(accents["US"])
    }


def grades_of(name):
    """The words of a file in classic/, one grade a line."""
    return [line.split() for line in files.lines(f"classic/{name}")]


def check(grades, accents, shared):
    for number, words in enumerate(grades, 1):
        for word in words:
            if word not in shared:
                raise files.Mistake(f"classic/grades.txt: not every accent has a picture of {word}.")
            for rows in accents.values():
                sounds = rows[word]["grapheme breakdown"].split("/")
                if not 2 <= len(sounds) <= 5 or max(map(len, sounds)) > 4 or len(word) > 9:
                    raise files.Mistake(f"classic/grades.txt: {word} does not fit the beaver's logs.")
        if len(set(words)) != WORDS_OF_A_GRADE:
            raise files.Mistake(f"classic/grades.txt: grade {number} needs six different words.")
        if twins := [word for word in words if set(twins_of(accents["US"][word])) & set(words)]:
            raise files.Mistake(f"classic/grades.txt: grade {number} has look-alikes: {' '.join(twins)}.")


def questions(grades, rows):
    """The right word and two others. Young children tell them apart at a glance, older ones must read to the end."""
    known = list(dict.fromkeys(word for words in grades for word in words))
    table = []
    for number, words in enumerate(grades, 1):
        for place, word in enumerate(words):
            if number <= GRADES_WITH_FAR_WORDS:
                others = [words[place - 2], words[place - 4]]
            else:
                others = sorted(
                    (other for other in known if other not in words and other not in twins_of(rows[word])),
                    key=lambda other: (abs(len(other) - len(word)), -letters_in_common(word, other)),
                )[:2]
            ids = {f"WordId{i}": word_id(each) for i, each in enumerate([word, *others], 1)}
            table.append({"WPID": f"WPID_WTS_{len(table) + 1}", "LP": f"LP{number}"} | ids)
    return table


def stamps(accents):
    """Words that lack a group of letters, each with another word that it would spoil."""
    table = []
    for row in files.table("classic/stamps"):
        others = [other.split(":") for other in row["others"].split()]
        words = row["words"].split()
        for word, letters in [*((word, row["letters"]) for word in words), *others]:
            for rows in accents.values():
                if word not in rows or rows[word]["grapheme breakdown"].split("/").count(letters) != 1:
                    raise files.Mistake(f"classic/stamps.txt: not every accent has one {letters} in {word}.")
            if any(re.fullmatch(word.replace(letters, ".{1,2}"), unwanted) for unwanted in READ_INTO_GAPS):
                raise files.Mistake(f"classic/stamps.txt: without its {letters}, {word} is read as another word.")
        for word, letters in others:
            if (spoilt := word.replace(letters, row["letters"])) in accents["US"] or spoilt in UNWANTED | FOUND_LATER:
                raise files.Mistake(f"classic/stamps.txt: {row['letters']} makes a word of {word}, which is {spoilt}.")
        if len(set(words)) != WORDS_OF_A_GRADE:
            raise files.Mistake(f"classic/stamps.txt: {row['letters']} needs six different words.")
        for place, word in enumerate(words):
            other, letters = others[place % len(others)]
            ids = {"WordId1": word_id(word), "WordId2": word_id(other)}
            table.append({"WPID": f"WPID_ST_{len(table) + 1}"} | ids | {"Letters": row["letters"], "OtherLetters": letters})
    return table


def word_row(word, rows, shared, grades):
    chance = random.Random(word)
    sounds, clips = (rows[word][f"{kind} breakdown"].split("/") for kind in ("grapheme", "phoneme"))
    first, rest = sounds[0], word.removeprefix(sounds[0])
    return {
        "WordID": word_id(word),
        "Text": word,
        "Image": word,
        "Sound": word,
        "Grapheme": "|".join(sounds),
        "Phoneme": "|".join(clips),
        "ADWord": word if is_heard_twice(word, grades) else nearest_in_sound(word, rows, shared),
        "Alphabet": first,
        "CorrectOption": rest,
        **dict(zip(("FirstOption", "SecondOption"), other_rests(first, rest, rows, chance))),
        "ChallengeSentence": "|".join(sentences_for(word, chance)),
    }


def is_heard_twice(word, grades):
    """The frogs say the same word in half of a grade's questions."""
    return word in heard_twice(tuple(map(tuple, grades)))


@functools.cache
def heard_twice(grades):
    known, twice = set(), set()
    for number, words in enumerate(grades):
        new = [word for word in words if word not in known]
        missing = max(0, WORDS_OF_A_GRADE // 2 - len(twice & set(words)))
        twice |= set(random.Random(number).sample(new, missing))
        known |= set(words)
    return twice


def nearest_in_sound(word, rows, shared):
    clips = rows[word]["phoneme breakdown"].split("/")

    def distance(other):
        others = rows[other]["phoneme breakdown"].split("/")
        same = sum(a == b for a, b in zip(clips, others))
        return abs(len(clips) - len(others)), -same, other

    return min((other for other in shared if other != word and other not in twins_of(rows[word])), key=distance)


def other_rests(first, rest, rows, chance):
    """The ends of two other words, which look as if they could fit."""
    ends = {other.removeprefix(rows[other]["grapheme breakdown"].split("/")[0]) for other in rows} - {"", rest}
    fitting = [
        end
        for end in sorted(ends)
        if (end[0] in VOWELS) == (rest[:1] in VOWELS) and first + end not in rows and first + end not in UNWANTED
    ]
    chance.shuffle(fitting)
    fitting = [end for end in fitting if not {end, first + end} & FOUND_LATER]
    return sorted(fitting, key=lambda end: abs(len(end) - len(rest)))[:2]


def sentences_for(word, chance):
    own = {row["id"] for row in files.table("classic/categories") if word in row["words"].split()}
    rows = files.table("classic/sentences")
    fitting = [row["sentence"] for row in rows if own & set(row["categories"].split())]
    plain = [row["sentence"] for row in rows if not row["categories"] and word not in row["unless"].split()]
    return [text.removesuffix(".") for text in fitting + chance.sample(plain, 3 - min(1, len(fitting)))]


def spoken_pieces():
    """Every word of the sentences, and every run of words between two gaps."""
    for row in files.table("classic/sentences"):
        runs = [run.split() for run in row["sentence"].lower().rstrip(".").split("~")]
        for run in filter(None, runs):
            yield from run
            yield "-".join(run)


def cards(shared):
    categories = {row["id"]: row | {"words": row["words"].split()} for row in files.table("classic/categories")}
    if missing := {word for row in categories.values() for word in row["words"]} - set(shared):
        raise files.Mistake(f"classic/categories.txt: not every accent has a picture of {' '.join(sorted(missing))}.")
    table, taken = [], dict.fromkeys(categories, 0)
    levels = files.table("classic/giraffes")
    if len(levels) != GRADES_OF_GIRAFFES:
        raise files.Mistake(f"classic/giraffes.txt needs {GRADES_OF_GIRAFFES} levels.")
    for level in levels:
        first, second = (categories[level[place]] for place in ("first", "second"))
        if both := set(first["words"]) & set(second["words"]):
            raise files.Mistake(f"classic/giraffes.txt: {' '.join(both)} would fit both boxes.")
        counts = int(level["cards"]), WORDS_OF_A_GRADE - int(level["cards"])
        for category, count in zip((first, second), counts):
            for _ in range(count):
                words = category["words"]
                word = words[taken[category["id"]] % len(words)]
                taken[category["id"]] += 1
                table.append(
                    {
                        "WPID": f"WPID_SC_{len(table) + 1}",
                        "WordId1": word_id(word),
                        "Category": category["id"],
                        "CategoryName": category["name"],
                    }
                )
    return table


def log_distractors(rows):
    """For each piece of a word the wrong logs that float by: at level 3 they look nearly right."""
    pieces = sorted({letters for row in rows.values() for letters in row["grapheme breakdown"].split("/")})
    regular = {letters: clip_of(letters, FIRST_SOUND[letters]) for letters in pieces if letters in FIRST_SOUND}
    table = []
    for piece in pieces:
        chance = random.Random(piece)
        alike = [other for other in regular if other != piece and sound_alike(piece, other)]
        others = [other for other in regular if regular[other] != regular.get(piece) and other not in alike]
        chance.shuffle(others)
        far = [other for other in others if len(other) == 1 and other not in f"a{piece}" and not look_alike(piece, other)]
        similar = sorted(others, key=lambda other: abs(len(other) - len(piece)))
        near = sorted(similar, key=lambda other: (len(other) != len(piece), not look_alike(piece, other)))
        record = {"WordChunk": piece, "SoundAlike": "/".join(alike)}
        for level, choice in enumerate((far, similar, near), 1):
            record[f"DistractorGrapheme{level}"] = "/".join(choice[:DISTRACTORS])
            record[f"DistractorPhoneme{level}"] = "/".join(regular[letters] for letters in choice[:DISTRACTORS])
        table.append(record)
    return table


def sound_alike(piece, other):
    """In some accent, nobody hears which of them is meant: c or k, er or ir."""
    if piece not in FIRST_SOUND:
        return False
    one, two = SOUNDS[FIRST_SOUND[piece]], SOUNDS[FIRST_SOUND[other]]
    return any(one[accent].replace("(ɹ)", "") == two[accent].replace("(ɹ)", "") for accent in ("US", "UK", "AUS"))


def look_alike(piece, other):
    return any(a == b or any({a, b} <= set(group) for group in LOOK_ALIKES) for a, b in zip(piece, other))


def spoken_words(shared):
    rows = files.table("classic/vedud")
    if missing := {word for row in rows for word in row["words"].split()} - set(shared):
        raise files.Mistake(f"classic/vedud.txt: not every accent has a picture of {' '.join(sorted(missing))}.")
    return [{"Challenge": row["challenge"], "Words": "|".join(row["words"].split())} for row in rows]


def story_books():
    worlds = {}
    for row in files.table("classic/books"):
        world = worlds.setdefault(row["world"], {"storybook": [], "storybookname": [], "storybooklevel": []})
        for key, value in (
            ("", f"{row['world']}_{row['folder']}"),
            ("name", row["name"].replace("/", "|")),
            ("level", row["level"]),
        ):
            world[f"storybook{key}"].append(value)
    return [{"worldName": name} | world for name, world in sorted(worlds.items())]


def word_id(word):
    """Games that know no word table cut off the first four characters."""
    return f"WID_{word}"


def twins_of(row):
    return row["Look-alikes"].split(",")


def letters_in_common(word, other):
    return sum(a == b for a, b in zip(word, other))
