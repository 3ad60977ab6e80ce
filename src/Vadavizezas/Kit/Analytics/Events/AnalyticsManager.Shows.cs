/*
 * Turns calls about videos and songs into events and keeps a clock running for each show. Both
 * public methods hand their flags to Report, which starts the clock through Begin, reads it for
 * the durations and stops it at the end or on a skip. In between, the manager's Update drives the
 * tracker, which calls back ReportProgress. The keys hold the child's id, so another child's show
 * of the same name has its own clock.
 */
using System.Globalization;
using Mirolune.AnalyticsSystem.Utilities;
using Codes = Corvanta.Dovodizudud.AnalyticsSystem.AnalyticsEventCodes;
using Keys = Corvanta.Dovodizudud.AnalyticsSystem.AnalyticsKeyConstants;

namespace Corvanta.Dovodizudud.AnalyticsSystem;

// Videos and songs report every few seconds from their start until they end or are skipped.
public sealed partial class AnalyticsManager
{
    const float VideoProgressEventInterval = 5;

    static readonly Show video = new(Keys.Video, Codes.VideoStarted, Codes.VideoProgress, Codes.VideoEnded);
    static readonly Show song = new(Keys.Song, Codes.SongStarted, Codes.SongNotCompleted, Codes.SongEnded);

    readonly EventProgressTracker playing = new(VideoProgressEventInterval);

    static float Now => (float)Clock.Time;

    /// <summary>With no flag set, the video has started. "theme_song" is reported as "ThemeSong".</summary>
    public void AnalyticsEventVideos(
        string videoName,
        bool ended = false,
        bool skipButtonShown = false,
        bool skipButtonPressed = false
    )
    {
        Property[] start = [Who.Profile, Identity.Platform, Who.Grade, Who.Age, Identity.Session, Identity.DeviceType];
        var name = string.Concat(
            videoName.Split(['_', ' '], StringSplitOptions.RemoveEmptyEntries).Select(Capitalised)
        );
        Report(video, name, start, ended, skipButtonShown, skipButtonPressed);
    }

    /// <summary>With no flag set, the song has started.</summary>
    public void AnalyticsSystemSongEvent(
        string songName,
        bool ended = false,
        bool skipButtonShown = false,
        bool skipButtonPressed = false
    )
    {
        Property[] start = [(Keys.Song, songName), .. Who.Usual, Identity.DeviceType];
        Report(song, songName, start, ended, skipButtonShown, skipButtonPressed);
    }

    /// <summary>The child has left in the middle of a song or video, which reports no more.</summary>
    public void ForgetShow(string name) => playing.StopTrackingEvent(Own(Who, name));

    /// <summary>
    /// ToTitleCase would lower the inner capital of "ThemeSong", so a word that begins with a
    /// capital is left alone. The caller drops empty words, so word[0] exists.
    /// </summary>
    static string Capitalised(string word) =>
        char.IsUpper(word[0]) ? word : CultureInfo.InvariantCulture.TextInfo.ToTitleCase(word);

    /// <summary>
    /// The ended flag outranks the others, and isSkipPressed counts only along with isSkipShown.
    /// </summary>
    void Report(Show show, string name, Property[] start, bool ended, bool isSkipShown, bool isSkipPressed)
    {
        // For a video this holds the joined name, so ForgetShow stops it by "ThemeSong", not by
        // "theme_song".
        var key = Own(Who, name);
        var seconds = playing.IsTracking(key) ? playing.GetElapsedTime(key, Now) : 0;
        Property[] timed = [.. start, (Keys.Duration, seconds)];
        if (ended)
            Send(Who, show.Ended, [.. timed, (show.Key, name), (Keys.Completed, 1)]);
        else if (!isSkipShown)
            Begin(show, key, [.. start, (Keys.Duration, 0), (show.Key, name)]);
        else if (!isSkipPressed)
            Send(Who, Codes.SkipButtonShown, [.. timed, (Keys.Song, name)]);
        else
            Send(Who, Codes.SkipButtonPressed, [.. timed, (Keys.Song, name), (Keys.Completed, 0)]);
        // Merely showing the skip button leaves the clock running. The time is read above, before
        // the clock goes.
        if (ended || (isSkipShown && isSkipPressed))
            playing.StopTrackingEvent(key);
    }

    void Begin(Show show, string key, Property[] about)
    {
        // Kept from the start, so that each report can compare the child who began the show with
        // the one playing now. Once they differ, the next report stops the clock and sends
        // nothing.
        var viewer = Who;
        playing.TrackEvent(key, Now, ReportProgress);
        Send(viewer, show.Started, about);

        void ReportProgress(float seconds)
        {
            if (viewer == Who)
                Send(viewer, show.GoesOn, [.. about, (Keys.Duration, seconds)]);
            else
                playing.StopTrackingEvent(key);
        }
    }

    sealed record Show(string Key, string Started, string GoesOn, string Ended);
}
