"""What an engineer would listen for, measured. Loudness and clipping are held by the content check of ./test."""
import subprocess
from concurrent.futures import ProcessPoolExecutor

import numpy as np

from studio.audio import RATE, audible, gain_of, stereo
from studio.effects import effect_book
from studio.meter import loudest, loudness, lufs, powers, true_peak
from studio.orchestra.cue import Cue
from studio.orchestra.performance import Performance
from studio.orchestra.proofreading import remarks


def read_exactly(path):
    """ffmpeg loses the last samples of a short file, which would look like a click in a loop."""
    wave = subprocess.run(["oggdec", "-Q", "-o", "-", path], check=True, capture_output=True).stdout
    channels, start = wave[22], wave.index(b"data") + 8
    return stereo(np.frombuffer(wave[start:], "<i2").reshape(-1, channels) / 32768)


def share(sound, low, high):
    """Per cent of the power that lies between so many hertz."""
    power = np.abs(np.fft.rfft(sound.mean(1))) ** 2
    hertz = np.fft.rfftfreq(len(sound), 1 / RATE)
    return 100 * power[(hertz >= low) & (hertz < high)].sum() / power.sum()


def clicks_at_seam(sound):
    """Whether the wave bends more sharply where the loop joins than it does elsewhere, and enough to be heard."""
    half = min(RATE, len(sound) // 2)
    bends = np.abs(np.diff(np.concatenate((sound[-half:], sound[:half])).mean(1), 3))
    return bends[half - 4 : half + 2].max() > max(np.percentile(bends, 99.9), 2 * gain_of(-60))


def edge_faults(sound, loops, patience):
    first, last = audible(sound, -50)
    return {
        "clicks at its seam": loops and clicks_at_seam(sound),
        "starts late": not loops and first > patience * RATE,
        "ends in silence": not loops and len(sound) - last > 0.3 * RATE,
    }


def band_drowns_tune(cue):
    """In any four bars in which a tune plays."""
    performance = Performance(cue)
    once, size = round(performance.seconds * RATE), int(4 * performance.seconds / len(cue.bars) * 10)

    def passages(sound):
        blocks = powers(sound[:once])
        return lufs([blocks[start : start + size].mean() for start in range(0, max(1, len(blocks) - size // 2), size)])

    tunes, band = passages(sum(performance.tunes.values())), passages(performance.band)
    return any((band > tunes + 0.05) & (tunes > tunes.max() - 12))


def cue_faults(cue, sound):
    under_speech = cue.loudness <= -22
    return (
        edge_faults(sound, cue.loops, 0.06)
        | dict.fromkeys(remarks(cue), True)
        | {
            "is no whole number of bars": cue.loops and abs(len(sound) / RATE - cue.second(cue.length)) > 0.002,
            "is shrill": share(sound, 4000, 16000) > 4,
            "gets in the way of speech": under_speech and share(sound, 1000, 4000) > 30,
            "is too uneven to talk over": under_speech and np.ptp(lufs(powers(sound, 3, 1))) > 9,
            "has a band louder than its tune": band_drowns_tune(cue),
        }
    )


def examine(job):
    """A line of the report, and the faults."""
    sound = read_exactly(job.paths[0])
    if effect := effect_book().get(job.name):
        level = loudest(sound)
        faults = edge_faults(sound, effect.kind.plays != "once", 0.012) | {"is shrill": share(sound, 4000, 16000) > 45}
    else:
        level = loudness(sound)
        faults = cue_faults(Cue(job.name.partition(".")[0]), sound)
    line = f"{job.name:24}{len(sound) / RATE:7.2f} s{level:7.1f} LUFS{true_peak(sound):7.1f} dB"
    return line, [fault for fault, found in faults.items() if found]


def check(jobs):
    with ProcessPoolExecutor() as pool:
        reports = list(pool.map(examine, jobs))
    for line, faults in reports:
        print(line, *(f"  * {fault}" for fault in faults), sep="\n")
    count = sum(len(faults) for _, faults in reports)
    print(f"{len(jobs)} sounds, {count} faults")
    return count
