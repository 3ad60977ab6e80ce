"""A speaking voice that sings: it says the words, then holds the vowels and follows the tune."""
import json
import re
import tempfile
from contextlib import ExitStack, contextmanager
from functools import cache
from pathlib import Path
from typing import NamedTuple

import numpy as np
import onnx
from onnx.helper import make_tensor_value_info

from studio.places import VOICE_MODEL
from studio.singing.network import Network
from studio.singing.phonemes import VOICELESS, find_phonemes

VOICE_RATE = 24000
COLUMN = 1 / 80  # seconds that a column of the picture lasts
PICTURE = "/decoder/decoder/decode.3/Div_4_output_0"  # what the decoder has in mind just before it makes waves
BREATHING = 8  # hertz at which the voice makes no tone
PACE, FRAMES_A_SYLLABLE = 0.75, 10


class Speech(NamedTuple):
    picture: np.ndarray
    averages: list
    style: np.ndarray
    voiced: np.ndarray
    phonemes: list


class Voices:
    """The decoder cut in two. Its averages come from the spoken words: taken from long notes they spoil the timbre."""

    def __init__(self, encoder, speaker, singer, inner_names):
        self.encoder, self.speaker, self.singer, self.inner_names = encoder, speaker, singer, inner_names
        self.letters = json.loads((VOICE_MODEL / "letters.json").read_text(encoding="utf-8"))
        self.say = cache(self.say)

    def say(self, words, voice):
        """Slowly and evenly."""
        letters = words.replace("-", "")
        tokens = np.array([[0, *(self.letters[letter] for letter in letters), 0]], np.int64)
        styles = np.fromfile(VOICE_MODEL / "voices" / f"{voice}.bin", "<f4").reshape(-1, 1, 256)
        style = styles[min(len(letters), len(styles) - 1)]
        sounds, melody, energy, frames = self.encoder(tokens=tokens, style=style, speed=self.pace(words, tokens, style))
        audio, picture, *averages = self.speaker(sounds=sounds, melody=melody, energy=energy, style=style)
        phonemes = find_phonemes(audio.ravel(), VOICE_RATE, letters, frames.ravel() / 40)
        voiced = np.zeros(melody.shape[1], bool)
        for letter, start, end in phonemes:
            voiced[round(start / COLUMN) : round(end / COLUMN)] = letter not in VOICELESS
        return Speech(picture[0], averages, style, voiced, phonemes)

    def pace(self, words, tokens, style):
        """Slower where a syllable would be too short to hold."""
        pace = np.full(tokens.shape[1], PACE, np.float32)
        frames, first = self.encoder(tokens=tokens, style=style, speed=pace)[-1].ravel(), 1
        for syllable in re.findall(r"[^- ]+[- ]?", words):
            here = slice(first, first + len(syllable.replace("-", "")))
            pace[here] *= min(1, sum(frames[here]) / FRAMES_A_SYLLABLE)
            first = here.stop
        return pace

    def sing(self, speech, places, hertz):
        """For each column: the second of the speech at which the singer is, and the pitch."""
        columns = np.clip(places / COLUMN - 0.5, 0, speech.picture.shape[1] - 1.001)
        left, part = columns.astype(int), columns % 1
        picture = speech.picture[:, left] * (1 - part) + speech.picture[:, left + 1] * part
        melody = np.where(speech.voiced[np.round(columns).astype(int)], hertz, BREATHING)
        inner = dict(zip(self.inner_names, [picture[None].astype(np.float32), *speech.averages]))
        return self.singer(**inner, melody=melody[None].astype(np.float32), style=speech.style)[0].ravel()


@contextmanager
def awake_voices():
    speaker, singer = (onnx.load(str(VOICE_MODEL / "decoder.onnx")) for _ in range(2))
    means = [node.output[0] for node in speaker.graph.node if node.op_type == "ReduceMean"]
    inner_names = [PICTURE, *(name for name in means if "/generator/" in name)]
    speaker.graph.output.extend(make_tensor_value_info(name, onnx.TensorProto.FLOAT, None) for name in inner_names)
    take_as_inputs(singer.graph, inner_names)
    with tempfile.TemporaryDirectory() as folder, ExitStack() as running:
        models = [VOICE_MODEL / "encoder.onnx", Path(folder, "speaker.onnx"), Path(folder, "singer.onnx")]
        models[1].write_bytes(speaker.SerializeToString())
        models[2].write_bytes(singer.SerializeToString())
        yield Voices(*(running.enter_context(Network(model)) for model in models), inner_names)


def take_as_inputs(graph, names):
    """The graph is handed these values, and loses all that served only to work them out."""
    graph.input.extend(
        make_tensor_value_info(name, onnx.TensorProto.FLOAT, [1, f"rows{index}", f"columns{index}"])
        for index, name in enumerate(names)
    )
    needed = {output.name for output in graph.output}
    for index in reversed(range(len(graph.node))):
        if needed.intersection(graph.node[index].output).difference(names):
            needed.update(graph.node[index].input)
        else:
            del graph.node[index]
    for values in graph.input, graph.initializer:
        for index in reversed(range(len(values))):
            if values[index].name not in needed:
                del values[index]
