"""A cue with singers. songs/NAME.txt says who sings which line; songs/NAME.OTHER.txt gives the same cue other words."""
from typing import NamedTuple

import numpy as np

from studio.audio import RATE, faded_out, fitted, gain_of, panned, write_ogg
from studio.meter import brought_to, loudness
from studio.orchestra.cue import Cue
from studio.orchestra.performance import Performance, write_words
from studio.orchestra.players import player_named
from studio.places import SOUND
from studio.singing.singer import sing_line, syllables_in
from studio.singing.voices import awake_voices
from studio.theatre import in_theatre, paper_tone

ON_TOP = 6  # decibels that the voices stand above the instruments
STEP_BACK = 9  # decibels that a player gives way while their tune is sung
BREATH = 0.2  # seconds between two lines


class Singer(NamedTuple):
    voice: str
    body: float
    octave: float
    place: float
    level: float
    count: float


class Line(NamedTuple):
    player: str
    singers: list
    words: str


def read_sheet(name):
    """The singers by name, and the verses."""
    singers, verses = {}, [[]]
    for text in (SOUND / "songs" / f"{name}.txt").read_text(encoding="utf-8").splitlines():
        if text.startswith("#"):
            continue
        head, _, words = text.strip().partition(":")
        if words:
            player, *names = head.split()
            verses[-1].append(Line(player, names, words.strip()))
        elif head:
            singer, voice, *numbers = head.split()
            singers[singer] = Singer(voice, *map(float, numbers))
        else:
            verses.append([])
    return singers, [verse for verse in verses if verse]


def notes_with_words(cue, player):
    sung, shift = dict(cue.syllables(player)), player_named(player).shift
    notes = sorted(
        (note for note in cue.tunes if note.player == player and note.start in sung), key=lambda note: note.start
    )
    return [(cue.second(note.start), cue.second(note.end), note.pitch - shift) for note in notes]


def third_above(pitch):
    """The white key after next."""
    return pitch + (4 if pitch % 12 in (0, 5, 7) else 3)


def add_singer(sound, voices, verse, number, notes, name, singer):
    """Several of a kind are never quite together, in tune or of one size."""
    for copy in range(int(singer.count)):
        chance = np.random.default_rng([copy, number, *name.encode()])
        late, sharp, smaller = chance.normal(0, [0.012, 0.05, 0.012]) * (singer.count > 1)
        tune = [
            (start, end, (third_above(pitch) if "^" in name else pitch) + 12 * singer.octave + sharp)
            for start, end, pitch in notes
        ]
        audio, begins = sing_line(
            voices, [line.words for line in verse], number, tune, singer.voice, singer.body + smaller, chance
        )
        at, place = int((begins + late) * RATE), np.clip(singer.place + 0.25 * copy, -1, 1)
        sound[at : at + len(audio)] += panned(audio, place) * gain_of(singer.level) / singer.count**0.5


def choir(cue, name, samples):
    """All the voices, and for each sample how far somebody is singing, from 0 to 1."""
    singers, verses = read_sheet(name)
    unsung = {player: notes_with_words(cue, player) for player in cue.soloists}
    sound, singing = np.zeros((samples, 2)), np.zeros(samples)
    with awake_voices() as voices:
        for verse in verses:
            for number, line in enumerate(verse):
                count = len(syllables_in(line.words))
                notes, unsung[line.player] = unsung[line.player][:count], unsung[line.player][count:]
                start, end, pitch = notes[-1]
                notes[-1] = start, end - min(BREATH, (end - start) / 4), pitch
                singing[int(notes[0][0] * RATE) : int(notes[-1][1] * RATE)] = 1
                for who in line.singers:
                    add_singer(sound, voices, verse, number, notes, who, singers[who.strip("^")])
    return sound, np.convolve(singing, np.hanning(RATE // 5) / (RATE // 10), "same")


def render_song(name, paths):
    """The song, and its voices alone for moving mouths; both as long as the cue without singers."""
    cue = Cue(name.partition(".")[0])
    performance = Performance(cue)
    voices, singing = choir(cue, name, len(performance.band))
    giving_way = gain_of(-STEP_BACK * singing[:, None])
    tunes = sum(stem * (giving_way if cue.syllables(player) else 1) for player, stem in performance.tunes.items())
    instruments = performance.band + tunes
    voices *= gain_of(loudness(instruments) + ON_TOP - loudness(voices))

    samples = len(performance.heard())
    for path, dry in zip(paths, (instruments + voices, voices)):
        sound = faded_out(fitted(paper_tone(in_theatre(dry, cue.room)), samples), int(0.18 * RATE))
        write_ogg(path, brought_to(sound, cue.loudness), 3, [f"title={cue.name}"])
    write_words(cue, paths[0])
