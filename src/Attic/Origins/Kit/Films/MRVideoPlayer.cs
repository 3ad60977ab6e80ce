namespace Corvanta.Zadarid;

/// <summary>Shows a film in a scene of its own, which goes when the film is over.</summary>
public sealed class MRVideoPlayer(FilmPlayer videoPlayer) : Component
{
    /// <summary>Almost at the film's end, so that what follows can be made ready behind its last pictures.</summary>
    public event Action? playCompleteCallback;

    public bool playOnAwake { get; init; }

    /// <summary>The share of the film after which it calls back.</summary>
    public float callbackCompletePercentage { get; init; } = 0.99f;

    public Routine Play() => StartRoutine(Show());

    protected override void OnFirstFrame()
    {
        if (playOnAwake)
            Play();
    }

    // A film that cannot be played is over at once.
    Story Show()
    {
        var film = videoPlayer.Play();
        yield return Wait.Until(() =>
            film.IsOver || videoPlayer.IsPrepared && videoPlayer.Time >= callbackCompletePercentage * videoPlayer.Length
        );
        Guard.Raise(playCompleteCallback, this);
        yield return film;
        Scenes.Unload(Object.Scene);
    }
}
