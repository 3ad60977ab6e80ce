namespace Corvanta.Zadarid;

/// <summary>A film on a page, with buttons beside it.</summary>
/// <param name="goPlay">The button that shows while it is stopped.</param>
public sealed class VideoOnUI(FilmPlayer videoPlayer, StageObject goPlay) : Component
{
    public bool isPaused { get; private set; }

    /// <summary>Not while it is playing.</summary>
    [Operation]
    public void Restart()
    {
        if (videoPlayer.IsPlaying)
            return;
        videoPlayer.Stop();
        Resume();
    }

    [Operation]
    public void Resume()
    {
        (isPaused, goPlay.IsOn) = (false, false);
        if (!videoPlayer.IsPlaying)
            videoPlayer.Play();
    }

    [Operation]
    public void Pause()
    {
        (isPaused, goPlay.IsOn) = (true, true);
        videoPlayer.Pause();
    }
}
