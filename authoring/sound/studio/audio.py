"""Samples, and the files they are kept in. A sound is an array, with a column for each side if it has two."""
import subprocess

import numpy as np

RATE = 44100


def gain_of(decibels):
    return 10 ** (decibels / 20)


def times(seconds):
    """The second at which each sample lies."""
    return np.arange(int(seconds * RATE)) / RATE


def stereo(sound):
    """One channel plays on both sides."""
    return sound if sound.ndim == 2 and sound.shape[1] == 2 else np.repeat(sound.reshape(-1, 1), 2, 1)


def fitted(sound, samples):
    """Cut off or filled up with silence."""
    padding = [(0, max(0, samples - len(sound)))] + [(0, 0)] * (sound.ndim - 1)
    return np.pad(sound, padding)[:samples]


def faded_out(sound, samples):
    result = sound.copy()
    result[-samples:] *= (0.5 + 0.5 * np.cos(np.linspace(0, np.pi, samples)))[:, None]
    return result


def audible(sound, decibels=-46):
    """The first and the last sample within so many decibels of the peak."""
    height = np.abs(sound).max(1)
    heard = np.nonzero(height > height.max() * gain_of(decibels))[0]
    return heard[0], heard[-1]


def panned(sound, place):
    """Puts one channel between left (-1) and right (1)."""
    angle = (place + 1) * np.pi / 4
    return np.outer(sound, [np.cos(angle), np.sin(angle)])


def read_audio(path):
    """Any sound file, in stereo."""
    command = ["ffmpeg", "-v", "error", "-i", path, "-f", "wav", "-c:a", "pcm_f32le", "-ar", str(RATE), "-"]
    wave = subprocess.run(command, check=True, capture_output=True).stdout
    channels, start = wave[22], wave.index(b"data") + 8
    return stereo(np.frombuffer(wave[start:], "<f4").reshape(-1, channels).astype(float))


def write_ogg(path, sound, quality, tags=()):
    """Equal samples give equal bytes."""
    if not np.isfinite(sound).all():
        raise ValueError("the sound is silent or has run away")
    path.parent.mkdir(parents=True, exist_ok=True)
    channels = 1 if sound.ndim == 1 else sound.shape[1]
    command = ["ffmpeg", "-v", "error", "-y", "-f", "f32le", "-ar", str(RATE), "-ac", str(channels), "-i", "-"]
    command += ["-c:a", "libvorbis", "-q:a", str(quality)]
    command += ["-fflags", "+bitexact", "-flags:a", "+bitexact", "-map_metadata", "-1"]
    for tag in tags:
        command += ["-metadata", tag]
    subprocess.run([*command, path], input=sound.astype("<f4").tobytes(), check=True)
