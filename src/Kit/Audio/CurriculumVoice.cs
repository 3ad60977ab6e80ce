namespace Corvanta.Kit;

/// <summary>
/// Says letters, words and numbers when their turn has come, so that nobody talks into a sentence. What answers a touch
/// beside the task lets everybody finish, and is forgotten if that takes long.
/// </summary>
sealed class CurriculumVoice
{
    const float DuckedDecibels = 10;

    // Before what has waited for others.
    const float Breath = 0.4f;
    const float Patience = 2.5f;

    // A "t" is over before the second tap has come.
    const float ShortestWord = 0.35f;

    // What is left of a word that may as well begin anew.
    const float Tail = 0.1f;

    readonly Dictionary<SoundClip, double> saidAt = [];
    readonly List<Beat> readings = [];
    Word? waiting;
    Word? latest;
    double othersHeardAt = double.NegativeInfinity;
    double patienceEndsAt;
    double latestEndsAt;

    /// <summary>It gives way to a word that waits.</summary>
    public SoundSource? Guide { get; set; }

    /// <summary>A word of the game itself. No line begins before it.</summary>
    public bool IsAwaited => waiting is { IsAside: false, Source.IsRunning: true };

    /// <summary>So many words it was to say, whether anybody has heard them or not.</summary>
    public int Asked { get; private set; }

    /// <summary>Answers in how many seconds it has been said; 0 if it never will be.</summary>
    public float Say(Word word)
    {
        Asked++;
        // Who goes on touching the same has heard that, and hears the help to its end.
        if (Earshot.IsSpared && !Kit.Guide.MayRead)
            return 0;
        if (IsSaying(word))
        {
            Forget(other => other.IsAside || !word.IsAside);
            if (!word.IsAside)
                (latest, saidAt[word.Clip]) = (word, Clock.Time);
            return (float)(latestEndsAt - Clock.UnscaledTime);
        }
        var rest = SecondsUntil(word);
        if (word.IsAside && (IsAwaited || rest > Patience))
            return 0;
        (waiting, patienceEndsAt) = (word, Clock.Time + Patience);
        if (rest == 0)
            Begin(word);
        return rest + word.Clip.Length / word.Pitch;
    }

    /// <summary>Whoever asks for it once more hears it to its end.</summary>
    public bool IsSaying(Word word) =>
        latest is { } now && word == now with { IsAside = word.IsAside } && latestEndsAt - Clock.UnscaledTime > Tail;

    /// <summary>Not as an answer to a touch, which may have been anything's.</summary>
    public bool HasSaid(SoundClip clip, double since) => saidAt.TryGetValue(clip, out var at) && at >= since;

    /// <summary>Until this is over, its rests belong to it like its words.</summary>
    public void Read(Beat reading) => readings.Add(reading);

    public void Forget(Predicate<Word> which)
    {
        if (waiting != null && which(waiting))
            waiting = null;
    }

    public void FallSilent(Predicate<Word> which)
    {
        Forget(which);
        if (latest == null || !which(latest))
            return;
        latest.Source.Stop();
        latestEndsAt = 0;
    }

    public void Step()
    {
        readings.RemoveAll(static reading => reading.IsOver);
        if (OthersLeft(waiting) > 0)
            othersHeardAt = Clock.Time;
        if (waiting is not { } word || Clock.Scale <= 0)
            return;
        if (!word.Source.IsRunning || (word.IsAside && Clock.Time > patienceEndsAt))
            waiting = null;
        else if (SecondsUntil(word) == 0)
            Begin(word);
    }

    float SecondsUntil(Word word) =>
        !word.IsAside
            ? Math.Max(Ducking.SecondsLeft(word.Source, Guide), Guide is { IsPlaying: true } ? Kit.Guide.GivingWay : 0)
        : OthersLeft(word) is > 0 and var left ? left + Breath
        : word == waiting ? (float)Math.Max(0, othersHeardAt + Breath - Clock.Time)
        : 0;

    // One answer to a touch makes way for the next, but not for itself: whoever pounds on one thing would keep everybody
    // else from speaking. How long a reading still takes nobody knows: at least a frame.
    float OthersLeft(Word? next) =>
        Math.Max(
            readings.Exists(static reading => !reading.IsOver) ? Clock.UnscaledDelta : 0,
            Ducking.SecondsLeft(latest is { IsAside: true } answer && answer.Clip != next?.Clip ? answer.Source : null)
        );

    void Begin(Word word)
    {
        (waiting, latest) = (null, word);
        var (clip, source) = (word.Clip, word.Source);
        latestEndsAt = Clock.UnscaledTime + Math.Max(ShortestWord, clip.Length / word.Pitch);
        if (!word.IsAside)
            saidAt[clip] = Clock.Time;
        (source.Volume, source.Pitch) = (word.Volume, word.Pitch);
        var playback = source.Play(clip);
        Log.Info($"{Clock.Time:0.0} s {AudioHandler.CurriculumSpeaker}: {clip.Name}");
        Speakers.GiveVoice(AudioHandler.CurriculumSpeaker, source);
        Ducking.Under(source, playback, DuckedDecibels, DuckedDecibels);
    }

    /// <param name="IsAside">It answers a touch beside the task.</param>
    public sealed record Word(
        SoundClip Clip,
        SoundSource Source,
        float Volume = 1,
        float Pitch = 1,
        bool IsAside = false
    );
}
