/*
 * Gathers a run's sound in step with its frames and turns it into one WAV file at the end. Listen
 * draws one frame's worth from the loudspeaker and keeps it as 16-bit samples with the channels
 * interleaved. ToWav puts a header before what has been gathered so far and changes nothing, so
 * the length of the file follows from how often Listen was called, not from the time that passed.
 */
using System.Runtime.InteropServices;

namespace Corvanta.App;

/// <summary>All that a run without a window would have been heard to play, as a WAV file.</summary>
sealed class SoundRecorder
{
    const int SamplesAFrame = Loudspeaker.Rate / Clock.FramesPerSecond * Loudspeaker.Channels;

    readonly Loudspeaker loudspeaker = Loudspeaker.Connect();
    readonly List<short> samples = [];

    /// <summary>To be called once a frame.</summary>
    public void Listen()
    {
        Span<float> heard = stackalloc float[SamplesAFrame];
        loudspeaker.Fill(heard);
        foreach (var sample in heard)
            samples.Add((short)(sample * short.MaxValue));
    }

    public byte[] ToWav()
    {
        // What follows the RIFF size field before the first sample: 8 for "WAVEfmt ", 4 + 16 for
        // the format block, 8 for "data" and its length.
        const int headerSize = 36;
        const int frameSize = Loudspeaker.Channels * sizeof(short);
        var sound = MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(samples));
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write("RIFF"u8);
        writer.Write(headerSize + sound.Length);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)Loudspeaker.Channels);
        writer.Write(Loudspeaker.Rate);
        writer.Write(Loudspeaker.Rate * frameSize);
        writer.Write((short)frameSize);
        writer.Write((short)(8 * sizeof(short)));
        writer.Write("data"u8);
        writer.Write(sound.Length);
        writer.Write(sound);
        return file.ToArray();
    }
}
