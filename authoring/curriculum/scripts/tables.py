"""Every table of the curriculum, by its address."""

import files
import flow
import games
from accents import ACCENTS
from classic import classic_tables
from classic_shopping import shopping_levels
from classic_words import classic_word_tables
from word_tables import word_table

INK, CREAM, TEAL, CORAL = "#2B2340", "#FFF4DF", "#2F8B8B", "#E25A3E"
HIGHLIGHTS = [CORAL, "#3450A6", "#46825A", "#85523B", "#5B3C66"]
LIGHT_COLOURS = ("Yellow", "Green", "Pink", "White")

ONES = """zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen
seventeen eighteen nineteen""".split()
TENS = "twenty thirty forty fifty sixty seventy eighty ninety".split()
COINS = (1, 2, 5, 10, 20, 50)
LETTERS_OF_A_SIGHT_WORD = 4
WORDS_OF_A_SENTENCE = 4


def all_tables(words):
    game_rows = games.game_table()
    flow_rows, flow_rules = flow.platform_flow(game_rows)
    puzzle_rows, puzzle_rules = flow.puzzle_flow()
    data = {
        "games": game_rows,
        "openingexperiencegames": games.opening_table(game_rows),
        "sets": each("sets", set_row),
        "platformflow": {"CurriculumFlowData": flow_rows},
        "puzzlebotflow": {"PuzzleBotFlowData": puzzle_rows},
        "colorcodes": {"ColorCodeData": letter_colours()},
        "coloroutline": {"ColorOutlineData": outlines()},
        "colors": {"colors": each("colours", colour_row)},
        **{f"curriculumdata_{accent.lower()}": word_table(words, accent) for accent in ACCENTS},
        "numbers": {"NumberData": [number_row(number) for number in range(1, 101)]},
        "rhymes": {"RhymeData": each("rhymes", rhyme_row)},
        "sightwords": sight_words(),
        "sentences": each("sentences", sentence_row),
        "shapes": each("shapes", shape_row),
        "coins": {"coins": [{"Coin": str(coin)} for coin in COINS]},
        "puzzlebackgrounds": {"puzzleBackgrounds": puzzle_backgrounds()},
    }
    made = {f"CurriculumData/{name}": rows for name, rows in data.items()} | {
        "FlowRulesNormal": {"stageData": flow_rules},
        "FlowRulesPB": {"stageData": puzzle_rules},
        "TemplateDB": {"template": each("templates", template_row)},
    }
    return made | classic_tables() | classic_word_tables(made) | shopping_levels()


def each(name, make_row):
    return [make_row(row) for row in files.table(f"teaching/{name}")]


def set_row(row):
    return {"Competency": row["competency"], "Skill": row["skill"]} | {f"Set {i}": row[f"set {i}"] for i in "1234"}


def letter_colours():
    """The same in every game: ink for text, teal for what is heard, coral for what is taught."""
    colours = {
        "BaseColor": INK,
        "AudioHighlightColor": TEAL,
        **{f"SkillHighlightColor{i}": colour for i, colour in enumerate(HIGHLIGHTS, 1)},
        "BaseOutlineColor": CREAM,
        "AudioHighlightOutlineColor": CREAM,
    }
    themes = {name: game["theme"] for name, game in games.GAMES.items()} | {"PuzzleBotGame": "Puzzles"}
    return [{"Game": name, "Theme": theme} | colours for name, theme in themes.items()]


def outlines():
    dark = [{"Color": colour, "Outline": CREAM} for colour in (INK, TEAL, *HIGHLIGHTS)]
    light = [row["hex"] for row in files.table("teaching/colours") if row["name"] in LIGHT_COLOURS]
    return dark + [{"Color": colour, "Outline": INK} for colour in light]


def colour_row(row):
    return {"ColorName": row["name"], "Hexcode": row["hex"], "AudioName": row["name"].lower()}


def number_row(number):
    kind = "Ones" if number < 10 else "Teens" if number < 20 else "Tens"
    return {"Number": str(number), "Word": spelt(number), "Type": kind}


def spelt(number):
    if number < 20:
        return ONES[number]
    if number == 100:
        return "one hundred"
    tens, ones = divmod(number, 10)
    return f"{TENS[tens - 2]}-{ONES[ones]}" if ones else TENS[tens - 2]


def rhyme_row(row):
    return {"RhymingWords": row["family"], "Difficulty": row["difficulty"]}


def sight_words():
    return [
        {"Sight Word": word, "Sight Words Difficulty": row["difficulty"], "Sight Words No. of Letters": str(len(word))}
        for row in files.table("teaching/sight-words")
        for word in row["words"].split()
        if len(word) <= LETTERS_OF_A_SIGHT_WORD and word.isalpha()
    ]


def sentence_row(row):
    words = row["words"].split()
    return {
        "Sentence": row["words"],
        "Difficulty": "Easy" if len(words) < WORDS_OF_A_SENTENCE else "Medium",
        **{f"Word {i + 1}": words[i] if i < len(words) else "" for i in range(WORDS_OF_A_SENTENCE)},
        "Groups": row["group"],
    }


def shape_row(row):
    return {
        "Shape": row["shape"],
        "Difficulty": row["difficulty"],
        "Even": row["even"],
        "Shape Drawing": row["drawing"],
        "Audio": row["shape"],
    }


def puzzle_backgrounds():
    return [
        {"Name": word, "Difficulty": row["difficulty"], "Source": "Flashcards", "BackgroundGenerated": ""}
        for row in files.table("teaching/puzzles")
        for word in row["words"].split()
    ]


def template_row(row):
    return {"name": row["template"], "file": "\n".join(f"List_{key}" for key in row["keys"].split())}
