"""As much of MIDI files as abc2midi writes and FluidSynth needs."""
import io
import struct

TICKS_A_SECOND = 1920
NOTE_OFF, NOTE_ON, CONTROL, PROGRAM, PRESSURE = 0x80, 0x90, 0xB0, 0xC0, 0xD0
META, TEMPO, END_OF_TRACK = 0xFF, 0x51, 0x2F


def packed(number):
    """Seven bits a byte; the top bit says that more follow."""
    groups = [number & 127]
    while number := number >> 7:
        groups.append(number & 127 | 128)
    return bytes(reversed(groups))


def unpacked(stream):
    number = 0
    while True:
        byte = stream.read(1)[0]
        number = number << 7 | byte & 127
        if byte < 128:
            return number


def key_moves(notes):
    """(tick, status, pitch, velocity) in order. A string struck again ends its old note first."""
    moves, struck_again = [], {}
    for pitch, start, length, velocity in sorted(notes, key=lambda note: -note[1]):
        length = min(length, struck_again.get(pitch, 1e9) - start - 0.002)
        struck_again[pitch] = start
        moves.append((round(start * TICKS_A_SECOND), NOTE_ON, pitch, int(min(127, max(1, velocity)))))
        moves.append((round((start + max(length, 0.02)) * TICKS_A_SECOND), NOTE_OFF, pitch, 0))
    return sorted(moves)


def midi_file(bank, program, notes, seconds):
    """One player's notes: (pitch, start, length, velocity), in seconds."""
    track = bytearray([0, META, TEMPO, 3]) + (500_000).to_bytes(3, "big")
    track += bytes([0, CONTROL, 0, bank, 0, CONTROL, 32, 0, 0, PROGRAM, program])
    track += bytes([0, CONTROL, 7, 100, 0, CONTROL, 10, 64])
    now = 0
    for tick, *message in key_moves(notes):
        track += packed(tick - now) + bytes(message)
        now = tick
    track += packed(max(0, round(seconds * TICKS_A_SECOND) - now)) + bytes([META, END_OF_TRACK, 0])
    return (
        b"MThd" + struct.pack(">IHHH", 6, 0, 1, TICKS_A_SECOND // 2) + b"MTrk" + struct.pack(">I", len(track)) + track
    )


def events(track):
    """(tick, status, data) of one track; a meta event's data begins with its type."""
    stream, tick, status = io.BytesIO(track), 0, 0
    while stream.tell() < len(track):
        tick += unpacked(stream)
        if track[stream.tell()] & 128:
            status = stream.read(1)[0]
        if status == META:
            yield tick, status, stream.read(1) + stream.read(unpacked(stream))
        elif status >= 0xF0:
            stream.read(unpacked(stream))
        else:
            yield tick, status, stream.read(1 if status & 0xF0 in (PROGRAM, PRESSURE) else 2)


def read_midi(data):
    """Notes (channel, pitch, start, length, velocity) and tempos (start, seconds a quarter), counted in quarters."""
    stream = io.BytesIO(data)
    tracks, quarter = struct.unpack(">10xHH", stream.read(14))
    notes, tempos = [], []

    def on_grid(ticks):
        return round(ticks / quarter * 48) / 48

    for _ in range(tracks):
        (size,) = struct.unpack(">4xI", stream.read(8))
        held = {}
        for tick, status, values in events(stream.read(size)):
            kind, key = status & 0xF0, (status & 15, values[0])
            if status == META and values[0] == TEMPO:
                tempos.append((round(tick / quarter, 1), int.from_bytes(values[1:], "big") / 1e6))
            elif kind == NOTE_ON and values[1]:
                held[key] = tick, values[1]
            elif kind in (NOTE_ON, NOTE_OFF) and key in held:
                start, velocity = held.pop(key)
                notes.append((*key, on_grid(start), max(1 / 48, on_grid(tick - start)), velocity))
    return notes, sorted(tempos)
