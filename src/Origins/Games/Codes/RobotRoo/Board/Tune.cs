namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>
/// Plays sounds in time, and tells the story when a moment has been heard. What is to be seen follows the sound, and not the
/// other way round.
/// </summary>
sealed class Tune : Component
{
    readonly SoundSource source = new();
    Playback? playing;

    /// <param name="notes">With their moments, in seconds.</param>
    /// <param name="group">In the mixer; words belong to the master.</param>
    public void Play(IEnumerable<(SoundClip? Clip, double At)> notes, string group = Mixer.Effects)
    {
        source.Group = group;
        playing = source.Play(SoundClip.Of(nameof(Tune), notes));
    }

    /// <summary>A single sound, at once.</summary>
    public void Overlay(SoundClip? clip) => source.Overlay(clip);

    /// <summary>Until so many seconds have been heard; also when it has ended before, or was stopped.</summary>
    public Beat Reaches(double seconds)
    {
        var mine = playing;
        return Wait.Until(() => mine is null or { IsOver: true } || mine.Time >= seconds);
    }

    public void Stop() => playing?.Stop();

    protected override void OnCreated() => Object.Add(source);

    protected override void Update()
    {
        if (PauseMenuController.Pause)
            source.Pause();
        else
            source.Resume();
    }
}
