using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Corvanta.Backend.Hearing;

/// <summary>Reads a recording as the recogniser wants it: the voice alone, with some silence around it.</summary>
static class Voice
{
    public const int Rate = 16000;

    const int Header = 44;
    const int Frame = Rate / 50;
    const int Before = Rate * 3 / 10;
    const int After = Rate / 2;

    // Consonants are much softer than the vowel beside them.
    const int Margin = Rate / 8;
    const float ShareOfLoudest = .05f;
    const float Faintest = .002f;
    const int Longest = 12 * Rate;

    /// <summary>None if the file is no recording of this kind; empty if there is nothing to be heard.</summary>
    public static float[]? Read(ReadOnlySpan<byte> wav)
    {
        if (
            wav.Length < Header
            || !wav[..4].SequenceEqual("RIFF"u8)
            || !wav[8..16].SequenceEqual("WAVEfmt "u8)
            || BinaryPrimitives.ReadInt16LittleEndian(wav[22..]) != 1
            || BinaryPrimitives.ReadInt32LittleEndian(wav[24..]) != Rate
            || BinaryPrimitives.ReadInt16LittleEndian(wav[34..]) != 16
        )
            return null;
        var heard = MemoryMarshal.Cast<byte, short>(wav[Header..]);
        var samples = new float[heard.Length];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = heard[i] / (float)short.MaxValue;
        return Alone(samples);
    }

    static float[] Alone(float[] samples)
    {
        var loudness = samples
            .Chunk(Frame)
            .Select(frame => MathF.Sqrt(frame.Average(sample => sample * sample)))
            .ToList();
        var least = Math.Max(Faintest, ShareOfLoudest * loudness.DefaultIfEmpty().Max());
        var first = loudness.FindIndex(frame => frame >= least);
        if (first < 0)
            return [];
        var start = Math.Max(0, first * Frame - Margin);
        var end = Math.Min(samples.Length, (loudness.FindLastIndex(frame => frame >= least) + 1) * Frame + Margin);
        return [.. new float[Before], .. samples[start..Math.Min(end, start + Longest)], .. new float[After]];
    }
}
