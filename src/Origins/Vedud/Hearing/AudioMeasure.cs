namespace Corvanta.Origin.VedudRedo;

/// <summary>Hears whether somebody speaks, in this room and with this microphone, and how high the voice is.</summary>
public sealed class AudioMeasure
{
    /// <summary>How long the room is listened to, before anybody is asked to speak.</summary>
    public const float SecondsOfNoise = 1;

    // With it a child reads about 10, from across a table.
    const float sensitivity = 60_000;
    const float AboveNoise = 2;
    const float PeakOfPitch = 0.0002f;
    const int ChildsLeast = 600;
    const int AdultsMost = 400;
    const int LowestOfChild = 200;

    readonly float[] clipSampleData = new float[Spectrum.Bins];
    readonly List<float> volume = [];
    readonly List<float> listPitch = [];
    float noiseThreshold = -1;
    float silence;

    /// <summary>The silence that a speaker is allowed, before the first word and after the last.</summary>
    public float SilentTimerAtStart { get; init; } = 5;

    /// <inheritdoc cref="SilentTimerAtStart"/>
    public float SilentTimer { get; init; } = 1.2f;

    public bool HasNoiseAnalysed => noiseThreshold > 0;

    /// <summary>How loud it is now.</summary>
    public float Volume { get; private set; }

    public bool IsSpeaking { get; private set; }

    public bool HasSaidSomething { get; private set; }

    /// <summary>Nobody has said anything for so long that nothing more will come.</summary>
    public bool IsOver => silence > (HasSaidSomething ? SilentTimer : SilentTimerAtStart);

    /// <summary>Somebody is asked to speak.</summary>
    public void StartAnalysing()
    {
        listPitch.Clear();
        (HasSaidSomething, IsSpeaking, silence) = (false, false, 0);
    }

    /// <param name="latest">As many samples as a <see cref="Spectrum"/> takes.</param>
    public void Listen(ReadOnlySpan<float> latest, float seconds)
    {
        Spectrum.Of(latest, clipSampleData);
        Volume = clipSampleData.Average() * sensitivity;
        if (!HasNoiseAnalysed)
            return;
        IsSpeaking = Volume > noiseThreshold;
        HasSaidSomething |= IsSpeaking;
        silence = IsSpeaking ? 0 : silence + seconds;
        if (IsSpeaking && Pitch() is > 0 and var pitch)
            listPitch.Add(pitch);
    }

    /// <summary>For as long as nobody is asked to speak: what is heard is the room.</summary>
    public void NoteNoise() => volume.Add(Volume);

    public void EndPreAnalysing() => noiseThreshold = volume.DefaultIfEmpty().Average() + AboveNoise;

    /// <summary>Whether a child has spoken, and not a grown-up.</summary>
    public bool CalculateResult()
    {
        var average = listPitch.DefaultIfEmpty().Average();
        return average > ChildsLeast || average >= AdultsMost && listPitch.Min() < LowestOfChild;
    }

    // Its neighbours tell between which two bins the peak lies.
    float Pitch()
    {
        var peak = clipSampleData.AsSpan().IndexOf(clipSampleData.Max());
        if (clipSampleData[peak] < PeakOfPitch)
            return 0;
        var place = (float)peak;
        if (peak is > 0 and < Spectrum.Bins - 1)
        {
            var (left, right) = (clipSampleData[peak - 1], clipSampleData[peak + 1]);
            var middle = clipSampleData[peak];
            place += 0.5f * (right * right - left * left) / (middle * middle);
        }
        return place * Microphone.Rate / 2 / Spectrum.Bins;
    }
}
