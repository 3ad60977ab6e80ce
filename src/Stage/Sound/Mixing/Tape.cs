namespace Corvanta.Stage;

/// <summary>The frames of a clip, read by number. This kind has them all in memory and can be shared.</summary>
class Tape(SoundFormat format, short[] samples)
{
    public SoundFormat Format => format;

    protected short[] Samples => samples;

    /// <summary>Left and right; silence beyond the ends.</summary>
    public virtual Vector2 this[int frame] => frame >= 0 && frame < format.Frames ? Stored(frame) : default;

    public static short[] ToShorts(ReadOnlySpan<float> from)
    {
        var shorts = new short[from.Length];
        Convert(from, shorts);
        return shorts;
    }

    protected static void Convert(ReadOnlySpan<float> from, Span<short> to)
    {
        for (var i = 0; i < from.Length; i++)
            to[i] = (short)(Math.Clamp(from[i], -1, 1) * short.MaxValue);
    }

    protected Vector2 Stored(int index)
    {
        var left = index * format.Channels;
        return new Vector2(samples[left], samples[left + format.Channels - 1]) / short.MaxValue;
    }
}
