"""What a teacher would mark in a score."""
from itertools import combinations

from studio.orchestra.band import DRUMMER, Band
from studio.orchestra.harmony import name_of
from studio.orchestra.players import player_named

DOUBLERS = "whistle", "bells", "ooh"


def remarks(cue):
    notes = cue.tunes + Band(cue).notes()
    found = [*out_of_range(notes), *against_chords(cue), *rubs(cue)]
    if cue.option("parallels", "no") == "no":
        found += parallels(cue, notes)
    return cue.complaints + [
        f"bar {int(time // cue.bar_length) + 1} beat {time % cue.bar_length + 1:g}: {remark}" for time, remark in found
    ]


def out_of_range(notes):
    for note in notes:
        if not note.player.startswith(DRUMMER):
            player = player_named(note.player)
            if not player.low <= note.pitch <= player.high:
                yield note.start, f"{note.player} {name_of(note.pitch)} out of range"


def against_chords(cue):
    for note in cue.tunes:
        chord = cue.chord_at(note.start)
        if not chord or note.end > cue.length + 1e-3:
            yield note.start, f"{note.player} plays where there is no chord"
        elif clashes(cue, note, chord):
            yield note.start, f"{note.player} {name_of(note.pitch)} against {chord.name}"


def clashes(cue, note, chord):
    """A stressed note outside the chord must pass on by a step, or be a mild colour."""
    stressed = note.start % cue.beat < 1e-3 and note.length >= cue.beat * 0.45
    if not stressed or note.pitch % 12 in chord.tones:
        return False
    later = [other for other in cue.tunes if other.player == note.player and other.start > note.start + 1e-3]
    following = min(later, key=lambda other: other.start, default=None)
    passes = (
        following and abs(following.pitch - note.pitch) <= 2 and following.start - note.start <= cue.beat * 2 + 1e-3
    )
    if any((note.pitch - tone) % 12 == 1 for tone in chord.tones):
        return note.length > cue.beat / 2 or not passes
    return not passes and (note.pitch - chord.root) % 12 not in (2, 9)


def rubs(cue):
    for one, other in combinations(cue.tunes, 2):
        if one.player != other.player and abs(one.pitch - other.pitch) % 12 in (1, 11):
            start = max(one.start, other.start)
            if min(one.end, other.end) - start >= cue.beat * 0.9 and start % cue.beat < 1e-3:
                yield start, f"{one.player} {name_of(one.pitch)} rubs {other.player} {name_of(other.pitch)}"


def parallels(cue, notes):
    """Octaves and fifths that move together from beat to beat, unless a whole bar is doubled on purpose."""
    players = [player for player in cue.soloists if player not in DOUBLERS]
    lines = {player: on_beats(cue, cue.tunes, player) for player in players} | {"bass": on_beats(cue, notes, "bass")}
    for (upper, highs), (lower, lows) in combinations(lines.items(), 2):
        gaps = [None if None in pair else (pair[0] - pair[1]) % 12 for pair in zip(highs, lows)]
        for beat, (gap, next_gap) in enumerate(zip(gaps, gaps[1:])):
            doubled = set(gaps[max(0, beat - 3) : beat + 1]) == {0} or set(gaps[beat : beat + 4]) == {0}
            if gap == next_gap and gap in (0, 7) and not doubled:
                if (highs[beat + 1] - highs[beat]) * (lows[beat + 1] - lows[beat]) > 0:
                    yield beat * cue.beat, f"parallel {'fifths' if gap else 'octaves'} of {upper} and {lower}"


def on_beats(cue, notes, player):
    own = [note for note in notes if note.player == player]
    beats = [index * cue.beat + 1e-3 for index in range(int(cue.length / cue.beat))]
    return [next((note.pitch for note in own if note.start <= time < note.end), None) for time in beats]
