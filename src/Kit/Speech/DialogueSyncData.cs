namespace Corvanta;

/// <summary>How loud a source is in the band of the voice.</summary>
public sealed class DialogueSyncData
{
    float[]? samples;

    /// <summary>What the top of the spectrum stands for, in hertz.</summary>
    public float maxFrequency { get; set; } = 24000;

    public float fLow { get; set; } = 200;

    public float fHigh { get; set; } = 800;

    /// <summary>The first bin of the band.</summary>
    public int n1 { get; private set; }

    /// <summary>The last bin of the band.</summary>
    public int n2 { get; private set; }

    /// <summary>Fixes the band; later calls do nothing.</summary>
    public void InitalizeAudioVariables()
    {
        if (samples == null)
            (samples, n1, n2) = (new float[Spectrum.Bins], BinOf(fLow), BinOf(fHigh));
    }

    /// <summary>The mean of the band.</summary>
    public float CalculateInstantaneousAmplitude(SoundSource source) =>
        CalculateAmplitude(source) / Math.Max(1, n2 - n1 + 1);

    /// <summary>The sum of the band.</summary>
    public float CalculateAmplitude(SoundSource source)
    {
        InitalizeAudioVariables();
        source.ReadSpectrum(samples);
        var sum = 0f;
        for (var bin = n1; bin <= n2; bin++)
            sum += samples![bin];
        return sum;
    }

    int BinOf(float frequency) => Math.Clamp((int)(frequency * Spectrum.Bins / maxFrequency), 0, Spectrum.Bins - 1);
}
