"""The order of learning: which row of practice comes when, and the rules that name the stages."""

import files

STAGES = "ABCDEFG"
# Where a child of three, of four or of six begins: what it meets first is the teacher's choice, whatever stands before.
BEGINNINGS = "ACE"
# Plain advancing steps over these positions, so only repeats stand there.
NEVER_OFFERED = {0, 4, 6, 7, 12, 27, 34, 68, 71, 72, 83, 264, 275, 284}
# The last stage never ends.
LAST_INDEX = 9999

# The order is made for these. A game that brings its own curriculum.txt moves no row under a child.
GAMES_OF_THE_ORDER = {game["game"] for game in files.table("teaching/games")}

LOOK_AHEAD = 12
COST_OF_JUMPING_A_PLACE = 0.06
# What it costs to share games with the last, second last and third last row.
COSTS_OF_SHARING = (1, 0.6, 0.3)


def platform_flow(game_rows):
    """The rows, and the stage rules."""
    all_strands = files.table("teaching/flow")
    flow, rules = [], []
    for stage in STAGES:
        strands = [strand for strand in all_strands if strand["stage"] == stage]
        # Row 0 stands before the first stage.
        first = max(len(flow), 1)
        last = first + sum(int(strand["rows"]) for strand in strands) - 1
        repeats = sum(first <= index <= last for index in NEVER_OFFERED)
        rows = reviewing(varied(spread(strands, repeats), [] if stage in BEGINNINGS else flow, game_rows))
        while len(flow) <= last:
            if len(flow) in NEVER_OFFERED:
                flow.append((flow[-1] if flow else rows[0]) | {"GameFunction": "R"})
            else:
                flow.append(rows.pop(0))
        rules.append(stage_rule(stage, first, LAST_INDEX if stage == STAGES[-1] else last))
    return [{"Index": index} | row for index, row in enumerate(flow)], rules


def puzzle_flow():
    """The rows and stage rules of the puzzle bots: a jigsaw and a shape puzzle in turn."""
    flow, rules = [], []
    for stage in STAGES:
        first = len(flow)
        for competency, function in zip(("Jigsaw", "Shape Puzzle") * 2, "PTRT"):
            flow.append(
                {"Index": len(flow), "Competency": competency, "Stage": stage, "Skill": "", "Game Function": function}
            )
        rules.append(stage_rule(stage, first, len(flow) - 1))
    return flow, rules


def stage_rule(stage, first, last):
    return {"stage": "Extra" if stage == STAGES[-1] else stage, "startIndex": first, "endIndex": last}


def spread(strands, repeats):
    """
    The rows of a stage, each strand spread evenly over its part, and each with the place before which its strand may not
    begin. The longest give up a row for each repeat.
    """
    counts = [int(strand["rows"]) for strand in strands]
    for _ in range(repeats):
        counts[counts.index(max(counts))] -= 1
    placed = []
    for order, (strand, count) in enumerate(zip(strands, counts)):
        begin, end = map(int, (strand["part of the stage"] or "0-100").split("-"))
        for i, row in enumerate(strand_rows(strand, count)):
            placed.append((begin + (end - begin) * (i + 0.5) / count + order / 1000, sum(counts) * begin / 100, row))
    return [(first, row) for _, first, row in sorted(placed, key=lambda each: each[0])]


def strand_rows(strand, count):
    for number, function in turns(strand["sets in order"].split() or [""], count):
        yield {
            "Pillar": strand["pillar"],
            "Stage": strand["stage"],
            "Competency": strand["competency"],
            "Skill": strand["skill"],
            "GameFunction": function,
            "Set": number,
            "LetterCase": strand["case"],
            "Door": strand["doors"],
        }


def turns(sets, count):
    """
    The sets begin one after the other, and each comes back after 1 turn, then after 2, 4, 8 and so on: first it is
    practised (P), then tested (T), and from then on reviewed (R).
    """
    gaps, last = [], []
    for turn in range(count):
        if len(gaps) < len(sets) and turn >= count * len(gaps) / (len(sets) + 1):
            place, function = len(gaps), "P"
            gaps.append(1)
            last.append(turn)
        else:
            # The one whose time has come, or is nearest.
            place = max(range(len(gaps)), key=lambda one: (turn - last[one]) / gaps[one])
            function = "T" if gaps[place] == 1 else "R"
            if turn - last[place] >= gaps[place]:
                gaps[place] *= 2
            last[place] = turn
        yield sets[place], function


def reviewing(rows):
    """Whatever goes back to an earlier set than its stage has come to, for some who get it, is a review."""
    reached = {}
    for row in rows:
        taught = [(door, row["Competency"], row["Skill"]) for door in row["Door"] or BEGINNINGS]
        if any(row["Set"] < reached.get(each, "") for each in taught):
            row["GameFunction"] = "R"
        reached |= {each: max(row["Set"], reached.get(each, "")) for each in taught}
    return rows


def varied(rows, earlier, game_rows):
    """
    Reorders the rows so that neighbours share as few games as they can, for all who get them. The order inside a strand
    stays.
    """
    ordered = [(row, groups_serving(row, game_rows)) for row in earlier]
    waiting = [(row, groups_serving(row, game_rows), first + len(earlier)) for first, row in rows]
    while waiting:
        strands = [(row["Competency"], row["Skill"], row["Door"]) for row, *_ in waiting[:LOOK_AHEAD]]
        places = [
            place
            for place, strand in enumerate(strands)
            if strand not in strands[:place] and (place == 0 or waiting[place][2] <= len(ordered))
        ]
        best = min(places, key=lambda place: cost(*waiting[place][:2], ordered) + place * COST_OF_JUMPING_A_PLACE)
        ordered.append(waiting.pop(best)[:2])
    return [row for row, _ in ordered[len(earlier) :]]


def cost(row, groups, ordered):
    """For the door whose children have just had the most of these games."""
    return max(
        sum(len(groups & others) / len(groups) * weight for weight, others in zip(COSTS_OF_SHARING, latest(door, ordered)))
        for door in row["Door"] or BEGINNINGS
    )


def latest(door, ordered):
    """The games of the rows that its children have had, the last first."""
    return (groups for row, groups in reversed(ordered) if door in (row["Door"] or BEGINNINGS))


def groups_serving(row, game_rows):
    serving = [
        game
        for game in game_rows
        if all(game[column] == row[column] for column in ("Pillar", "Stage", "Competency"))
        and row["Skill"] in ("", game["Skill"])
    ]
    if not serving:
        raise files.Mistake(f"teaching/flow.txt: no game of plays.txt teaches {row['Competency']} in {row['Stage']}.")
    older = [game for game in serving if game["Game Name"] in GAMES_OF_THE_ORDER]
    return {game["Group name"] for game in older or serving}
