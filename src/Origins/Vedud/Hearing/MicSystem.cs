using Corvanta.MicPermission;

namespace Corvanta.Origin.VedudRedo;

/// <summary>
/// The microphone, open only while somebody is asked to speak. The last recording lies in the data folder, and goes with
/// the scene.
/// </summary>
public sealed class MicSystem : Component
{
    // Some microphones are there, and deliver nothing.
    const float SecondsToFirstSample = 3;

    // Less may be a chair, or a cough.
    const float SecondsOfVoice = 0.4f;
    const int Margin = Microphone.Rate / 5;

    readonly List<float> heard = [];
    readonly float[] latest = new float[Spectrum.Samples];
    IRecording? open;
    float waited;
    bool isKept;
    (int First, int Last) spoken;

    public AudioMeasure Measure { get; } = new();

    public bool IsOpen => open != null;

    /// <summary>What is said now becomes the <see cref="Last"/> recording.</summary>
    public bool IsRecording => IsOpen && isKept;

    /// <summary>A pause came between: what was said before it is no answer, and the child is to be asked again.</summary>
    public bool IsInterrupted { get; private set; }

    /// <summary>What was said last.</summary>
    public Recording Last { get; private set; } = Recording.Silence;

    /// <summary>There is no microphone, or no grown-up has allowed it.</summary>
    public bool IsDeaf { get; private set; }

    /// <summary>Listens to the room, while nobody speaks.</summary>
    public Beat StartMicPre() => StartRoutine(ListenToRoom());

    /// <summary>
    /// Hears only whether somebody speaks, and keeps nothing of it. Over then, after some silence, or when it is to record.
    /// </summary>
    public Story AwaitVoice(Action answer)
    {
        Open();
        for (var left = SecondsOfVoice; left > 0; )
        {
            yield return Wait.Frame;
            if (isKept)
                yield break;
            if (!IsOpen || Measure.IsOver)
            {
                Close();
                yield break;
            }
            // It would also hear what comes out of the loudspeaker.
            if (Measure.IsSpeaking && !Ducking.IsAnyoneHeard())
                left -= Clock.Delta;
        }
        Close();
        answer();
    }

    /// <summary>Nobody is asked to speak.</summary>
    public void Forget() => Last = Recording.Silence;

    public void StartMic()
    {
        Forget();
        Open();
        isKept = true;
    }

    public void StopMic()
    {
        if (!IsRecording)
            return;
        Close();
        var hasVoice = Measure.HasSaidSomething;
        var start = hasVoice ? Math.Max(0, spoken.First - Spectrum.Samples - Margin) : 0;
        var end = hasVoice ? Math.Min(heard.Count, spoken.Last + Margin) : heard.Count;
        Last = new Recording([.. heard[start..end]], hasVoice);
        Files.Save(MicPermissionHandler.LastRecording, Last.ToWav()).Forget(this);
    }

    protected override void OnCreated()
    {
        if (MicPermissionHandler.HasUserAuthorization)
            Microphone.Permission = Permission.Granted;
        IsDeaf = Microphone.Permission != Permission.Granted || Microphone.Names.Count == 0;
    }

    protected override void Update()
    {
        if (open == null)
            return;
        if (Microphone.IsResting)
        {
            BeginAnew();
            IsInterrupted = true;
        }
        else if (IsInterrupted && isKept)
            Close();
        else
            Hear(open);
    }

    protected override void OnDestroyed()
    {
        Close();
        Files.Delete(MicPermissionHandler.LastRecording);
    }

    void Hear(IRecording open)
    {
        Span<float> news = stackalloc float[Spectrum.Samples];
        var before = heard.Count;
        while (open.Read(news) is > 0 and var count)
            heard.AddRange(news[..count]);
        waited = heard.Count > before ? 0 : waited + Clock.UnscaledDelta;
        if (waited > SecondsToFirstSample)
        {
            IsDeaf = true;
            Close();
        }
        if (heard.Count < Spectrum.Samples || heard.Count == before)
            return;
        heard.CopyTo(heard.Count - Spectrum.Samples, latest, 0, Spectrum.Samples);
        Measure.Listen(latest, (heard.Count - before) / (float)Microphone.Rate);
        if (!isKept)
            heard.RemoveRange(0, heard.Count - Spectrum.Samples);
        else if (Measure.IsSpeaking)
            spoken = (spoken.First == 0 ? heard.Count : spoken.First, heard.Count);
    }

    Story ListenToRoom()
    {
        Open();
        for (var left = AudioMeasure.SecondsOfNoise; left > 0 && !IsDeaf; )
        {
            yield return Wait.Frame;
            if (heard.Count < Spectrum.Samples)
                continue;
            Measure.NoteNoise();
            left -= Clock.Delta;
        }
        Close();
        Measure.EndPreAnalysing();
    }

    void Open()
    {
        BeginAnew();
        IsInterrupted = false;
        open ??= IsDeaf ? null : Microphone.Listen();
        IsDeaf |= open == null;
    }

    void BeginAnew()
    {
        heard.Clear();
        (waited, spoken) = (0, default);
        Measure.StartAnalysing();
    }

    void Close()
    {
        open?.Dispose();
        (open, isKept) = (null, false);
    }
}
