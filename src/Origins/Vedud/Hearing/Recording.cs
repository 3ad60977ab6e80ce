/*
 * Keeps what the microphone caught and turns the samples into a playable clip, a pitch and a WAV
 * file, which Response sends to the server. Tone takes its stretch of sound from LoudestPart and
 * compares it with itself. No result is kept, so each read of Tone searches the samples anew.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Corvanta.Origin.VedudRedo;

/// <summary>What a child has said.</summary>
/// <param name="HasVoice">If not, only the room was heard.</param>
public sealed record Recording(float[] Samples, bool HasVoice)
{
    const int Header = 44;
    const int LowestTone = 150;
    const int HighestTone = 550;

    static readonly float[] nothing = [];

    public static Recording Silence { get; } = new(nothing, false);

    /// <summary>The voice alone, for whoever says it after the child.</summary>
    public SoundClip Clip => new("voice", Samples, Microphone.Rate);

    /// <summary>How high it was spoken, in Hertz.</summary>
    public float Tone
    {
        get
        {
            var loudest = LoudestPart();
            // Stands when no shift scores above zero, as with Silence: the answer is then about
            // 300 Hertz.
            var (best, likeness) = (Microphone.Rate / 300, 0f);
            // A voice repeats itself once per period, so the shift at which the samples match best
            // gives the pitch. At 16000 samples a second, the shifts would run from 29 to 106.
            for (var period = Microphone.Rate / HighestTone; period <= Microphone.Rate / LowestTone; period++)
            {
                var alike = 0f;
                for (var i = period; i < loudest.Length; i++)
                    alike += loudest[i] * loudest[i - period];
                if (alike > likeness)
                    (best, likeness) = (period, alike);
            }
            return (float)Microphone.Rate / best;
        }
    }

    /// <summary>RIFF, 16 bits, one channel.</summary>
    public byte[] ToWav()
    {
        var wav = new byte[Header + sizeof(short) * Samples.Length];
        "RIFF"u8.CopyTo(wav);
        Write(4, wav.Length - 8);
        "WAVEfmt "u8.CopyTo(wav.AsSpan(8));
        Write(16, 16);
        // Two 16-bit fields in one number, the lower half first: plain samples, then one channel.
        Write(20, 1 | 1 << 16);
        Write(24, Microphone.Rate);
        Write(28, Microphone.Rate * sizeof(short));
        Write(32, sizeof(short) | 8 * sizeof(short) << 16);
        "data"u8.CopyTo(wav.AsSpan(36));
        Write(40, wav.Length - Header);
        var sound = MemoryMarshal.Cast<byte, short>(wav.AsSpan(Header));
        for (var i = 0; i < Samples.Length; i++)
            sound[i] = (short)MathF.Round(Math.Clamp(Samples[i], -1, 1) * short.MaxValue);
        return wav;

        void Write(int at, int number) => BinaryPrimitives.WriteInt32LittleEndian(wav.AsSpan(at), number);
    }

    ReadOnlySpan<float> LoudestPart()
    {
        const int length = Microphone.Rate / 12;
        var (start, most) = (0, 0f);
        // Windows overlap by half, so that a loud spot cut by one lies nearer the middle of the
        // next. A recording shorter than one window skips the loop and is returned whole.
        for (var from = 0; from + length <= Samples.Length; from += length / 2)
            if (Samples.AsSpan(from, length).ToArray().Sum(MathF.Abs) is var loudness && loudness > most)
                (start, most) = (from, loudness);
        return Samples.AsSpan(start, Math.Min(length, Samples.Length - start));
    }
}
