"""Debian has no runtime for the speech model, so we borrow the one that the spoken lines are made with."""
import json
import subprocess
from base64 import b64decode, b64encode
from pathlib import Path

import numpy as np


class Network:
    """Call it with its inputs by name; it gives all its outputs in order."""

    def __init__(self, model):
        command = ["node", Path(__file__).with_suffix(".mjs"), model]
        self.node = subprocess.Popen(command, stdin=subprocess.PIPE, stdout=subprocess.PIPE, text=True)

    def __enter__(self):
        return self

    def __exit__(self, *_):
        self.node.communicate()

    def __call__(self, **inputs):
        tensors = {
            name: dict(type=array.dtype.name, dims=array.shape, data=b64encode(array.tobytes()).decode())
            for name, array in inputs.items()
        }
        print(json.dumps(tensors), file=self.node.stdin, flush=True)
        answer = self.node.stdout.readline()
        if not answer:
            raise RuntimeError("the speech model did not answer")
        return [
            np.frombuffer(b64decode(each["data"]), each["type"]).reshape(each["dims"]) for each in json.loads(answer)
        ]
