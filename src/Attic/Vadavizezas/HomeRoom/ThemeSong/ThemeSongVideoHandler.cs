/*
 * Plays the theme song film when ThemeSongHandler's start event comes, and raises that class's
 * began and ended events itself. The film's end, its failure and the skip button all lead to
 * OnVideoEnded, which closes up only once.
 */
using Corvanta.Dovodizudud.ThemeSong;

namespace Corvanta.Dovodizudud;

/// <summary>The theme song as a film, in place of a <see cref="ThemeSongHandler"/>: it hears the same start and tells the same end.</summary>
public sealed class ThemeSongVideoHandler(
    FilmPlayer video,
    TextRenderer childsName,
    Button skipButton,
    PaperCover fadeScreen
) : Component
{
    /// <summary>
    /// Never set back, so one handler tells of only one end.
    /// </summary>
    bool hasEnded;

    /// <summary>What plays along with the film.</summary>
    public TimelinePlayer? VideoPlaybackControls { get; init; }

    public void OnStartThemeSongVideo(bool showSkip)
    {
        skipButton.Object.IsOn = showSkip;
        PlayThemeSongVideo();
    }

    public void PlayThemeSongVideo()
    {
        ThemeSongHandler.Events.Raise(nameof(ThemeSongHandler.OnThemeSongBegan), this);
        PlayThemeSongVideoForOpeningExperience();
    }

    /// <summary>
    /// The same showing without the began event.
    /// </summary>
    public void PlayThemeSongVideoForOpeningExperience()
    {
        childsName.Text = DataSystem.Name;
        VideoPlaybackControls?.Play();
        video.Play();
    }

    public void OnSkipButtonPressed()
    {
        skipButton.Interactable = false;
        // The sheet closes over the same span as the rest below, so the film goes on behind it
        // until it is covered.
        fadeScreen.Close(1);
        Tween.Rest(this, 1).Then(OnVideoEnded);
    }

    public void OnVideoEnded()
    {
        // The film may run out while the sheet is still closing after a skip; the second call then
        // finds the end already told.
        if (hasEnded)
            return;
        hasEnded = true;
        video.Stop();
        fadeScreen.Shut();
        ThemeSongHandler.Events.Raise(nameof(ThemeSongHandler.OnThemeSongEnded), this);
    }

    protected override void OnCreated()
    {
        video.Ended += OnVideoEnded;
        skipButton.Clicked.Add(OnSkipButtonPressed);
    }

    protected override void OnEnabled() => ThemeSongHandler.StartThemeSong += OnStartThemeSongVideo;

    protected override void OnDisabled() => ThemeSongHandler.StartThemeSong -= OnStartThemeSongVideo;
}
