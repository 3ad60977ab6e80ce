"""Where things lie."""
import os
from pathlib import Path

SOUND = Path(__file__).resolve().parent.parent
AUTHORING = SOUND.parent
CONTENT = AUTHORING.parent / "content"
SKETCHES = AUTHORING / "out" / "sound"
SOUNDFONT = os.environ.get("SOUNDFONT", "/usr/share/sounds/sf3/MuseScore_General_Lite.sf3")
VOICE_MODEL = AUTHORING / "voice" / "model"


def table_lines(name):
    """The lines of one of our tables, without blank lines and comments."""
    lines = (SOUND / name).read_text(encoding="utf-8").splitlines()
    return [line.strip() for line in lines if line.strip() and not line.startswith("#")]
