"""What the classic half knows: its worlds and games, and what its levels cost and give."""

import files

# As the reports count them, too (AnalyticsActivityPsPointTracker).
POINTS = {"minigames": [2, 1, 1], "artapps": [1, 1], "books": [1, 1], "factoids": [2]}
FIRST_GRADE = 2


def classic_tables():
    worlds, levels = files.table("classic/worlds"), files.table("classic/levels")
    grade_at = {0: 1} | {
        number: FIRST_GRADE + int(row["level"])
        for row in levels
        for kind, number in rewards(row)
        if kind == "Location"
    }
    places = {}
    for row in worlds:
        if row["world"]:
            places.setdefault(row["opens"], []).append(row["world"])
    tables = {
        "Games": [{"Name": row["game"], "Subject": row["subject"]} for row in worlds],
        "Worlds": [
            {"Name": f"World{row['world']}", "UnlockAt": grade_at[int(row["opens"])], "Game": row["game"]}
            for row in worlds
            if row["world"]
        ],
        "Locations": dict(sorted(places.items(), key=lambda place: int(place[0]))),
        "Progression": {
            "levels": [level(row) for row in levels],
            "point_distribution_rules": [
                {
                    "type": "SpecificActivityPointDistribution",
                    "activity_classification_name": name,
                    "distribution": points,
                }
                for name, points in POINTS.items()
            ],
        },
    }
    return {f"OriginsDataSystem/{name}": rows for name, rows in tables.items()}


def level(row):
    return {
        "number": int(row["level"]),
        "level_up_condition": {"type": "PointLevelUpCondition", "point_requirement": int(row["points"])},
        "rewards": [{"name": "GradeUpgrade"}]
        + [{"name": kind} | ({"level": number} if number else {}) for kind, number in rewards(row)],
    }


def rewards(row):
    for reward in row["reward"].split(", "):
        kind, _, number = reward.partition(" ")
        yield kind, int(number or 0)
