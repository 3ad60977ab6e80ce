namespace Corvanta.Kit;

/// <summary>One thing that the <see cref="Guide"/> wants to say, from the wish to the last word.</summary>
sealed class GuideLine(SoundEntry entry, Moment moment, double latest, Func<bool>? holds) : Beat
{
    Playback? playback;
    bool isDropped;

    public Moment Moment => moment;

    /// <summary>By then it must have begun.</summary>
    public double Latest => latest;

    /// <summary>What it says is so, at this moment.</summary>
    public bool Holds => holds?.Invoke() != false;

    public bool IsHeard => playback != null;

    public override bool IsOver => isDropped || playback is { IsOver: true };

    public void Begin(SoundSource voice)
    {
        voice.Volume = 1;
        playback = voice.Play(entry);
    }

    public void Drop() => isDropped = true;
}
