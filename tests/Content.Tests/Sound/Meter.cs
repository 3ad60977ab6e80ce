/*
 * Feed sends each sample through its channel's head and ear filters and adds the squares of all
 * channels into one running energy, which is stored and reset every tenth of a second. Read joins
 * each four neighbouring steps into a block and averages the blocks that pass two gates. It alters
 * no state, and sound may be fed in pieces of any number of whole frames.
 */
namespace Corvanta.Content.Tests.Sound;

/// <summary>Measures loudness as ITU-R BS.1770 says, and peaks, while samples are fed to it.</summary>
sealed class Meter(int rate, int channels)
{
    const int StepsASecond = 10;
    const int StepsABlock = 4;
    const double Silence = -70;

    readonly Biquad[] heads = [.. Enumerable.Repeat(Biquad.Head(rate), channels)];
    readonly Biquad[] ears = [.. Enumerable.Repeat(Biquad.Ear(rate), channels)];
    readonly List<double> stepEnergies = [];
    readonly int stepSize = rate / StepsASecond;
    double energy;
    long frames;
    float peak;

    /// <summary>Takes whole frames, their channels interleaved.</summary>
    public void Feed(ReadOnlySpan<float> samples)
    {
        for (var first = 0; first < samples.Length; first += channels)
        {
            for (var channel = 0; channel < channels; channel++)
                Hear(channel, samples[first + channel]);
            if (++frames % stepSize == 0)
            {
                stepEnergies.Add(energy);
                energy = 0;
            }
        }
    }

    public Reading Read()
    {
        var blocks = Blocks();
        // If no block is audible, a single power of 0 stands in, so Average does not throw and the
        // whole reads as minus infinity.
        var audible = blocks.Where(power => Lufs(power) > Silence).DefaultIfEmpty().ToList();
        // A tenth of the mean power lies 10 LU below it; quieter blocks are left out of the whole.
        var gate = audible.Average() / 10;
        return new(
            channels,
            Seconds: (double)frames / rate,
            Whole: Lufs(audible.Where(power => power >= gate).Average()),
            Loudest: Lufs(blocks.Max()),
            Peak: 20 * Math.Log10(peak)
        );
    }

    void Hear(int channel, float sample)
    {
        var heard = ears[channel].Pass(heads[channel].Pass(sample));
        energy += heard * heard;
        peak = Math.Max(peak, Math.Abs(sample));
    }

    /// <summary>The power of every 0.4 s. A shorter sound counts as followed by silence.</summary>
    double[] Blocks()
    {
        // The unfinished step counts only when there are fewer than four full ones; a longer sound
        // loses its last part-step here.
        List<double> steps = stepEnergies.Count < StepsABlock ? [.. stepEnergies, energy] : stepEnergies;
        // Seven steps give four overlapping blocks. The divisor is a full block even when steps
        // are lacking, which is what counts the rest as silence.
        return
        [
            .. Enumerable
                .Range(0, Math.Max(1, steps.Count - StepsABlock + 1))
                .Select(first => steps.Skip(first).Take(StepsABlock).Sum() / (StepsABlock * stepSize)),
        ];
    }

    static double Lufs(double power) => -0.691 + 10 * Math.Log10(power);
}
