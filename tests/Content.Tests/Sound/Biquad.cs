/*
 * Filters one channel of sound, one sample at a time. Head and Ear work out the coefficients for a
 * sample rate, and Pass then carries two sums from each sample to the next. Samples must therefore
 * come in order, and each channel needs a filter of its own. Call Pass on the stored struct
 * itself, since a copy would keep its own sums.
 */
namespace Corvanta.Content.Tests.Sound;

/// <summary>A filter of second order. The standard's two are worked out here for any sample rate.</summary>
struct Biquad(double b0, double b1, double b2, double a1, double a2)
{
    double next;
    double afterNext;

    /// <summary>The head lifts the highs by 4 dB.</summary>
    public static Biquad Head(int rate)
    {
        var (turn, damping) = Warp(1681.974450955533, .7071752369554196, rate);
        var lift = Math.Pow(10, 3.999843853973347 / 20);
        var slope = Math.Pow(lift, .4996667741545416) * damping;
        var scale = 1 + damping + turn;
        return new(
            (lift + slope + turn) / scale,
            2 * (turn - lift) / scale,
            (lift - slope + turn) / scale,
            2 * (turn - 1) / scale,
            (1 - damping + turn) / scale
        );
    }

    /// <summary>The ear ignores rumble.</summary>
    public static Biquad Ear(int rate)
    {
        var (turn, damping) = Warp(38.13547087602444, .5003270373238773, rate);
        var scale = 1 + damping + turn;
        return new(1, -2, 1, 2 * (turn - 1) / scale, (1 - damping + turn) / scale);
    }

    public double Pass(double sample)
    {
        var passed = b0 * sample + next;
        next = b1 * sample - a1 * passed + afterNext;
        afterNext = b2 * sample - a2 * passed;
        return passed;
    }

    static (double Turn, double Damping) Warp(double hertz, double sharpness, int rate)
    {
        // The tangent makes up for the way a digital filter squeezes high frequencies, so the
        // corner stays at the same hertz at any rate.
        var tangent = Math.Tan(Math.PI * hertz / rate);
        return (tangent * tangent, tangent / sharpness);
    }
}
