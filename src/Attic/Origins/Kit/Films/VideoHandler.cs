namespace Corvanta.Zadarid;

/// <summary>Shows films one after the other. A child may stop them with a tap, and let them go on with the next.</summary>
/// <param name="videoNames">Their addresses.</param>
public sealed class VideoHandler(FilmPlayer vPlayer, params IReadOnlyList<string> videoNames) : Component
{
    bool waits;

    /// <summary>For each film the moment at which it stops until it is tapped, in seconds; 0 for none.</summary>
    public IReadOnlyList<float> pauseAfterDelay { get; init; } = [];

    /// <summary>Taps count at any time, not only where it has stopped by itself.</summary>
    public bool isInteractable { get; init; } = true;

    public bool HasEnded { get; private set; }

    protected override void OnFirstFrame() => StartRoutine(Show());

    protected override void Update()
    {
        if (!Input.PressEnded || !(isInteractable || waits))
            return;
        waits = false;
        if (vPlayer.IsPlaying)
            vPlayer.Pause();
        else
            vPlayer.Play();
    }

    Story Show()
    {
        foreach (var (clip, address) in videoNames.Index())
        {
            vPlayer.Stop();
            vPlayer.Address = address;
            var film = vPlayer.Play();
            if (pauseAfterDelay.ElementAtOrDefault(clip) is > 0 and var moment)
            {
                yield return Wait.Until(() => film.IsOver || vPlayer.Time >= moment);
                waits = !film.IsOver;
                if (waits)
                    vPlayer.Pause();
            }
            yield return film;
        }
        HasEnded = true;
    }
}
