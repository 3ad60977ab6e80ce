using Corvanta.Core;

namespace Corvanta.App;

/// <summary>
/// Without a graphics card the processors paint each picture. While nobody plays and nobody speaks, a few pictures a
/// second are enough for what only breathes, and in the end a single one: the machine stays quiet all evening.
/// </summary>
sealed class Repose
{
    // Paintings and finales go on for a while after the last touch.
    const int QuietSeconds = 20;
    const int LongSeconds = 120;

    const int PicturesWhenQuiet = 10;
    const int PicturesAfterLong = 1;

    int frames;

    /// <summary>Whether this frame need not be shown. Asked once in each.</summary>
    public bool Skips(bool isDisturbed)
    {
        frames = isDisturbed || Input.Touches.Count > 0 || Ducking.IsAnyoneHeard() ? 0 : frames + 1;
        var pictures =
            frames < QuietSeconds * Clock.FramesPerSecond ? Clock.FramesPerSecond
            : frames < LongSeconds * Clock.FramesPerSecond ? PicturesWhenQuiet
            : PicturesAfterLong;
        return frames % (Clock.FramesPerSecond / pictures) != 0;
    }
}
