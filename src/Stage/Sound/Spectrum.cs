namespace Corvanta.Stage;

/// <summary>How strong each frequency is in a stretch of sound, seen through a Blackman-Harris window.</summary>
public static class Spectrum
{
    /// <summary>Spread evenly from 0 to half the rate: at the loudspeaker's, 23.4 Hz each.</summary>
    public const int Bins = 1024;
    public const int Samples = 2 * Bins;

    static readonly float[] window = [.. Enumerable.Range(0, Samples).Select(BlackmanHarris)];
    static readonly Vector2[] turns =
    [
        .. Enumerable.Range(0, Bins).Select(step => Angles.Direction(-360f * step / Samples)),
    ];

    /// <summary>A sine at full level gives a peak of about 0.18.</summary>
    public static void Of(ReadOnlySpan<float> samples, Span<float> bins)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(samples.Length, Samples);
        ArgumentOutOfRangeException.ThrowIfNotEqual(bins.Length, Bins);
        Span<Vector2> waves = stackalloc Vector2[Samples];
        for (int i = 0, reversed = 0; i < Samples; i++)
        {
            waves[reversed] = new Vector2(samples[i] * window[i], 0);
            // Counts up with the bits in reverse order.
            for (var bit = Bins; bit > 0 && ((reversed ^= bit) & bit) == 0; )
                bit >>= 1;
        }
        Transform(waves);
        for (var bin = 0; bin < Bins; bin++)
            bins[bin] = waves[bin].Length() / Samples;
    }

    // The fast Fourier transform, in place, on complex numbers in bit-reversed order.
    static void Transform(Span<Vector2> waves)
    {
        for (var half = 1; half < Samples; half *= 2)
        for (var start = 0; start < Samples; start += 2 * half)
        for (var i = 0; i < half; i++)
        {
            var (turn, even, odd) = (turns[i * (Bins / half)], waves[start + i], waves[start + i + half]);
            var turned = new Vector2(odd.X * turn.X - odd.Y * turn.Y, odd.X * turn.Y + odd.Y * turn.X);
            (waves[start + i], waves[start + i + half]) = (even + turned, even - turned);
        }
    }

    static float BlackmanHarris(int index)
    {
        var angle = MathF.Tau * index / (Samples - 1);
        return 0.35875f
            - 0.48829f * MathF.Cos(angle)
            + 0.14128f * MathF.Cos(2 * angle)
            - 0.01168f * MathF.Cos(3 * angle);
    }
}
