/*
 * Feeds the meter sine tones whose loudness can be worked out beforehand, and compares its
 * readings within a small tolerance. Tone builds the interleaved samples.
 */
namespace Corvanta.Content.Tests.Sound;

public sealed class MeterTests
{
    [Theory]
    [InlineData(48000, 1, 997, -3.01)] // the standard's own example
    [InlineData(44100, 2, 997, 0)]
    [InlineData(24000, 1, 997, -3.01)]
    [InlineData(48000, 1, 10000, .35)]
    [InlineData(48000, 1, 100, -4.83)]
    public void A_tone_at_full_height_reads_as_the_standard_says(int rate, int channels, int hertz, double lufs)
    {
        var meter = new Meter(rate, channels);
        meter.Feed(Tone(rate, channels, hertz, decibels: 0, seconds: 2));

        var reading = meter.Read();

        Assert.Equal(lufs, reading.Whole, tolerance: .05);
        Assert.Equal(lufs, reading.Loudest, tolerance: .05);
        Assert.Equal(0, reading.Peak, tolerance: .01);
        Assert.Equal(2, reading.Seconds);
    }

    [Fact]
    public void Pauses_and_murmurs_do_not_lower_the_whole()
    {
        var meter = new Meter(48000, 2);
        // The first tone falls under the fixed gate of -70. The others average about -24.7, which
        // puts the second gate near -34.7, so the tones at -40 drop out and only -23 is left.
        foreach (var (decibels, seconds) in new[] { (-200, 5), (-40, 5), (-23, 20), (-40, 5) })
            meter.Feed(Tone(48000, 2, 997, decibels, seconds));

        Assert.Equal(-23, meter.Read().Whole, tolerance: .1);
    }

    [Fact]
    public void A_sound_a_tenth_as_long_as_the_window_reads_ten_less()
    {
        var meter = new Meter(48000, 2);
        // These 1920 frames do not fill one step of 4800, so they count only as the unfinished
        // step: 1920 of a block's 19200 frames is a tenth of the power, or 10 less.
        meter.Feed(Tone(48000, 2, 997, decibels: -20, seconds: .04));

        Assert.Equal(-30, meter.Read().Loudest, tolerance: .1);
    }

    /// <summary>
    /// Whole division of index by channels gives the frame, so all channels of a frame carry the
    /// same sample.
    /// </summary>
    static float[] Tone(int rate, int channels, int hertz, double decibels, double seconds) =>
        [
            .. Enumerable
                .Range(0, (int)(rate * seconds) * channels)
                .Select(index =>
                    (float)(Math.Pow(10, decibels / 20) * Math.Sin(Math.Tau * hertz * (index / channels) / rate))
                ),
        ];
}
