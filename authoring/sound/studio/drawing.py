"""Sounds on paper: sheets of spectrograms under their envelopes, and a piano roll for each cue."""
import numpy as np
from matplotlib import colormaps
from matplotlib.figure import Figure
from matplotlib.patches import Patch
from scipy.signal import stft

from studio.audio import RATE, read_audio
from studio.effects import effect_book
from studio.orchestra.band import DRUMMER, Band
from studio.orchestra.cue import Cue
from studio.places import SKETCHES

COLUMNS, ROWS = 5, 6


def draw(jobs):
    SKETCHES.mkdir(parents=True, exist_ok=True)
    for number, first in enumerate(range(0, len(jobs), COLUMNS * ROWS), 1):
        save(sheet(jobs[first : first + COLUMNS * ROWS]), f"sheet-{number}")
    for name in sorted({job.name.partition(".")[0] for job in jobs if job.name not in effect_book()}):
        save(piano_roll(Cue(name)), name)


def save(figure, name):
    figure.savefig(SKETCHES / f"{name}.png", dpi=80)
    print("drew", SKETCHES / f"{name}.png")


def sheet(jobs):
    columns = min(COLUMNS, int(np.ceil(np.sqrt(len(jobs)))))
    rows = -(-len(jobs) // columns)
    figure = Figure((24, 16), layout="constrained")
    for index, job in enumerate(jobs, 1):
        axes = figure.add_subplot(rows, columns, index, title=job.name)
        spectrogram(axes, read_audio(job.paths[0]).mean(1))
    return figure


def spectrogram(axes, sound):
    """Up to 6 kHz, 60 dB deep, with the envelope as a band above it."""
    seconds = len(sound) / RATE
    size = 2048 if seconds > 6 else 768
    hertz, _, spectrum = stft(sound, RATE, nperseg=size, noverlap=size * 3 // 4)
    decibels = 20 * np.log10(np.abs(spectrum[hertz <= 6000]) + 1e-9)
    axes.imshow(decibels, "magma", origin="lower", aspect="auto", extent=(0, seconds, 0, 6), vmin=decibels.max() - 60)
    envelope = np.array([part.max() for part in np.array_split(np.abs(sound), 500)])
    axes.fill_between(np.linspace(0, seconds, 500), 6, 6 + 1.5 * envelope / envelope.max(), linewidth=0)
    axes.set_ylim(0, 7.5)


def piano_roll(cue):
    notes = [note for note in cue.tunes + Band(cue).notes() if not note.player.startswith(DRUMMER)]
    colours = dict(zip(sorted({note.player for note in notes}), colormaps["tab10"].colors * 2))
    figure = Figure((min(60, 3 + cue.length * 0.34), 7), layout="constrained")
    axes = figure.add_subplot(title=cue.name, xlim=(0, cue.length), ylim=(34, 110))
    for note in notes:
        alpha = 0.95 if note.player in cue.soloists else 0.45
        axes.barh(note.pitch, note.length * 0.93, 0.9, note.start, color=colours[note.player], alpha=alpha)
    for chord in cue.chords:
        axes.text(chord.start, 106, chord.name)
    axes.set_xticks(np.arange(len(cue.bars)) * cue.bar_length, range(1, len(cue.bars) + 1))
    axes.set_yticks(range(36, 108, 12), [f"C{octave}" for octave in range(2, 8)])
    axes.grid(alpha=0.4)
    axes.legend(
        handles=[Patch(color=colour, label=name) for name, colour in colours.items()], loc="lower left", ncols=9
    )
    return figure
