"""The band: turns a cue's chords and the patterns of patterns.txt into notes."""
import re
from functools import cache
from statistics import fmean

from studio.orchestra.harmony import WHITE_KEYS, Note
from studio.orchestra.players import player_named
from studio.places import table_lines

DRUMMER = "paper"
BASS_STEPS = "rfotn"
STRUMMERS = "uke", "guitar", "harp"


@cache
def pattern_book():
    return {(name, metre): steps for name, metre, steps in map(str.split, table_lines("music/patterns.txt"))}


def together(one, other):
    return abs(one - other) < 1e-6


class Band:
    """Each player remembers where their hand lies, and moves it as little as they can."""

    def __init__(self, cue):
        self.cue = cue
        self.last_bass, self.last_grip = {}, {}

    def notes(self):
        notes = []
        for number, bar in enumerate(self.cue.bars):
            start = number * self.cue.bar_length
            for name, pattern in bar.patterns.items():
                steps = self.steps(pattern, bar.has_fill)
                notes += (
                    self.drum(steps, start) if name == DRUMMER else self.accompany(player_named(name), steps, start)
                )
        return notes

    def steps(self, pattern, has_fill):
        book, metre = pattern_book(), self.cue.metre
        if (pattern, metre) not in book:
            raise ValueError(f"no pattern {pattern} in {metre}")
        return has_fill and book.get((pattern + "+", metre)) or book[pattern, metre]

    def drum(self, steps, bar_start):
        stopped = self.cue.chord_at(bar_start).mark
        for part in steps.split("+"):
            piece, hits = part.split(":")
            width = self.cue.bar_length / len(hits)
            for index, hit in enumerate(hits):
                if hit == "!" or hit in "xX" and not (stopped and index):
                    yield Note(f"{DRUMMER}:{piece}", 0, bar_start + index * width, width, 74 if hit == "x" else 100)

    def accompany(self, player, steps, bar_start):
        width = self.cue.bar_length / len(steps)
        for held in re.finditer(r".-*", steps):
            step, time, length = held[0][0], bar_start + held.start() * width, len(held[0]) * width
            chord = self.cue.chord_at(time)
            if chord.mark:
                if not together(time, chord.start):
                    continue
                step = "r" if step in BASS_STEPS else "D" if player.name in STRUMMERS else "B"
                length = 0.45 if chord.mark == "!" else chord.length * 0.98
            elif step in "HB":
                length = min(length, chord.start + chord.length - time)

            if step in BASS_STEPS:
                yield self.bass_note(player, "r" if together(time, chord.start) else step, chord, time, length)
            elif step != ".":
                accent = 6 if together(time, bar_start) else 0
                yield from self.chord_notes(player, step, chord, time, length, width, accent)

    def chord_notes(self, player, step, chord, time, length, width, accent):
        grip = self.grip(player, chord)
        if step in "DU":
            strings, velocity = (grip, 78) if step == "D" else (grip[:0:-1], 62)
            ring = length if chord.mark else max(length, 0.5)
            for index, pitch in enumerate(strings):
                yield Note(player.name, pitch, time + index * 0.022, ring, velocity + accent - 2 * index)
        elif step in "BH":
            for pitch in grip:
                yield Note(player.name, pitch, time, length if step == "H" or chord.mark else length / 2, 74 + accent)
        else:
            octave, string = divmod(int(step) - 1, len(grip))
            pitch = grip[string] + 12 * octave
            yield Note(
                player.name, pitch if pitch <= player.high else pitch - 12, time, max(length, width * 1.6), 74 + accent
            )

    def bass_note(self, player, step, chord, time, length):
        before = self.last_bass.get(player.name, player.low + 7)
        if step == "n":
            following = next((later for later in self.cue.chords if later.start > time + 1e-6), self.cue.chords[0])
            pitch = leading_to(following, player, before)
        else:
            pitch = bass_pitch(step, chord, player, before)
        self.last_bass[player.name] = pitch
        return Note(player.name, pitch, time, length * 0.92, 88 if step == "r" else 76)

    def grip(self, player, chord):
        """The pitches on which a player takes a chord: near the last ones, and under the tunes."""
        last_chord, last = self.last_grip.get(player.name, (None, []))
        if last_chord is chord:
            return last
        tones = chord.tones
        if len(tones) > max(3, player.chord_size):  # a rich chord may lose its fifth
            tones = [tone for tone in tones if (tone - chord.root) % 12 != 7]
        pitches = player.pitches(tones[:3] if player.chord_size == 3 else tones)
        size = max(1, min(player.chord_size, len(pitches)))
        centre = player.low + 0.3 * (player.high - player.low)

        def effort(grip):
            return sum(abs(new - old) for new, old in zip(grip, last)) + 0.6 * abs(fmean(grip) - centre)

        best = min((pitches[index : index + size] for index in range(len(pitches) - size + 1)), key=effort)
        self.last_grip[player.name] = chord, best
        return best


def bass_pitch(step, chord, player, before):
    fifth = next((tone for tone in chord.tones if (tone - chord.root) % 12 in (6, 7)), chord.root)
    tone = dict(f=fifth, t=chord.tones[1]).get(step, chord.bass)
    if step in "ft" and tone == chord.bass:
        tone = chord.root

    def effort(pitch):
        return abs(pitch - before) + 0.45 * abs(pitch - player.low - 8) + (9 if step == "f" and pitch == before else 0)

    pitch = min(player.pitches([tone]), key=effort)
    return pitch + 12 if step == "o" and pitch + 12 <= player.high else pitch


def leading_to(chord, player, before):
    """The white key from which the bass steps into a chord."""
    white = WHITE_KEYS.values()
    goal = min(player.pitches([chord.bass]), key=lambda pitch: abs(pitch - before))
    if goal == before:
        return goal - 5 if (goal - 5) % 12 in white and goal - 5 >= player.low else goal
    neighbours = (goal - 1, goal - 2) if before < goal else (goal + 2, goal + 1)
    return max(player.low, next(pitch for pitch in neighbours if pitch % 12 in white))
