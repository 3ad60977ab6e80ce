"""The game table, the opening games, and the page that lists all scenes."""

import files

COLUMNS = [
    "Game Name", "Group name", "Pillar", "Subject", "Stage", "Competency", "Skill", "Colour code",
    "Colour Code Requirement", "Game Function", "Number of Questions", "Template", "Curriculum units per question",
    "Letter Case", "Vocabulary", "Vocabulary Difficulty", "Vocabulary  max number of letters",
    "Vocabulary No. of Sounds", "Syllables No. of Sounds", "Number limit (maths)", "Distractors",
    "Distractor Number per question", "Distractor Difficulty", "Curriculum Difficulty", "GamePlay Difficulty",
    "Natural Pause Time", "Themes", "Content", "Distractors per question",
]
FURTHER_CELLS = {
    "difficulty": "Vocabulary Difficulty",
    "letters": "Vocabulary  max number of letters",
    "sounds": "Vocabulary No. of Sounds",
    "syllables": "Syllables No. of Sounds",
    "limit": "Number limit (maths)",
    "distractors": "Distractor Number per question",
    "each": "Distractors per question",
    "content": "Content",
    "case": "Letter Case",
    "function": "Game Function",
}
# Practice, test and review.
ALL_FUNCTIONS = "P,T,R"
DIFFICULTY = dict(A="Easy", B="Easy", C="Medium", D="Medium", E="Hard", F="Hard", G="Hard")
# In the tracing games Xtra is the most guidance.
TRACING_DIFFICULTY = dict(A="Xtra", B="Xtra", C="Easy", D="Medium", E="Hard", F="Hard", G="Hard")

SCENES_HEADING = """\
# Game scenes

Written by `make` from `teaching/games.txt`, `teaching/plays.txt`, and the `curriculum.txt` of each game that has one.

A scene's name is its `Game` in the tables, its entry in "SceneDB", its icon and its colour row. "PuzzleBotGame" is
the second scene of PuzzleBot: it has a colour row and no game row. Code depends on the names "Frog Choir",
"Bug Drive Space", "Monster's Egg F&F2", "Polly Arctic", "Canopy Trace", "Canopy Trace Cities", "BeetleBots",
"PuzzleBot" and "PuzzleBotGame".

| scene | group | theme | what the child does | competencies |
|---|---|---|---|---|
"""

GAMES = {game["game"]: game for game in files.table_with_games("teaching/games")}


def game_table():
    plays = files.table_with_games("teaching/plays")
    return [
        game_row(play, name, stage) for play in plays for name in play["games"].split(";") for stage in play["stages"]
    ]


def game_row(play, name, stage):
    further = dict(cell.strip().partition("=")[::2] for cell in play["further cells"].split(";") if cell.strip())
    for kind, given, known in ("game", [name], GAMES), ("stage", [stage], DIFFICULTY), ("cell", further, FURTHER_CELLS):
        if unknown := [one for one in given if one not in known]:
            raise files.Mistake(f'There is no {kind} "{unknown[0]}", of which {play["games"]} ({play["competency"]}) speaks.')
    game = GAMES[name]
    has_distractors = "distractors" in further
    return {
        **dict.fromkeys(COLUMNS, ""),
        "Game Name": name,
        "Group name": game["group"],
        "Themes": game["theme"],
        "Stage": stage,
        "Pillar": play["pillar"],
        "Subject": play["subject"],
        "Competency": play["competency"],
        "Skill": play["skill"],
        "Template": play["template"],
        "Vocabulary": play["vocabulary"],
        "Number of Questions": play["questions"],
        "Curriculum units per question": play["units"],
        "Colour code": "on",
        "Game Function": ALL_FUNCTIONS,
        "Distractors": "yes" if has_distractors else "no",
        "Distractor Difficulty": DIFFICULTY[stage] if has_distractors else "",
        "Curriculum Difficulty": (TRACING_DIFFICULTY if game["group"] == "Tracing" else DIFFICULTY)[stage],
        "GamePlay Difficulty": DIFFICULTY[stage],
        **{FURTHER_CELLS[short]: value for short, value in further.items()},
    }


def opening_table(game_rows):
    rows = {(row["Game Name"], row["Competency"], row["Skill"], row["Stage"]): row for row in game_rows}
    return [opening_row(opening, rows) for opening in files.table("teaching/opening")]


def opening_row(opening, rows):
    wanted = opening["game"], *(opening[f"{cell} of the row"] for cell in ("competency", "skill", "stage"))
    if wanted not in rows:
        raise files.Mistake(f"teaching/opening.txt: plays.txt has no row {'|'.join(wanted)}.")
    row = rows[wanted]
    return row | {
        "Game Function": ALL_FUNCTIONS,
        "Number of Questions": opening["questions"],
        "Curriculum units per question": opening["units"] or row["Curriculum units per question"],
        "Game Order": opening["order"],
        "Set": opening["set"],
        "Sub Set": opening["sub set"],
        "Distractor Set": opening["distractor set"],
        "Bucket": opening["bucket"],
    }


def scenes_page(game_rows):
    page = SCENES_HEADING
    for name, game in GAMES.items():
        competencies = ", ".join(sorted({row["Competency"] for row in game_rows if row["Game Name"] == name}))
        page += f"| {name} | {game['group']} | {game['theme']} | {game['what the child does']} | {competencies} |\n"
    return page
