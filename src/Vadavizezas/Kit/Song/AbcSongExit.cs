using Corvanta.Dovodizudud.AnalyticsSystem;

namespace Corvanta.Dovodizudud.ABCSong;

/// <summary>Reports how a song goes, and leaves when it is over or skipped.</summary>
public sealed class AbcSongExit(
    BackButton backButton,
    TimelinePlayer song,
    AnalyticsSystem.AnalyticsHandler analytics,
    string songName = "abc_song"
) : Component
{
    AnalyticsManager? manager;

    [Operation]
    public void SkipButtonShown() => Report(shown: true);

    /// <summary>That counts as no question and no completed game.</summary>
    [Operation]
    public void SongSkipped()
    {
        if (backButton.IsLeaving)
            return;
        StopAllRoutines();
        Report(shown: true, pressed: true);
        backButton.IsGameSkipped = OpeningExperienceSaveData.GetInstance().IsInOpeningExperience();
        BackToMissionArea();
    }

    [Operation]
    public void BackToMissionArea() => backButton.OnBackToMissionArea();

    /// <summary>Records the song as one answered question.</summary>
    public void CreateDummyQuestionForAnalytics()
    {
        analytics.CreateQuestion(songName, "", 0, "song");
        analytics.CompleteQuestion(0, "");
    }

    protected override void OnFirstFrame()
    {
        Report();
        StartRoutine(ExitGame());
    }

    protected override void OnDestroyed() => manager.OrNone()?.ForgetShow(songName);

    Story ExitGame()
    {
        yield return Wait.Seconds(song.Duration);
        while (PauseMenuController.Pause)
            yield return Wait.Frame;
        if (backButton.IsLeaving)
            yield break;
        Report(ended: true);
        CreateDummyQuestionForAnalytics();
        analytics.CompleteGame();
        BackToMissionArea();
    }

    void Report(bool ended = false, bool shown = false, bool pressed = false) =>
        (manager ??= AnalyticsManager.Instance).AnalyticsSystemSongEvent(songName, ended, shown, pressed);
}
