using Corvanta.Kit;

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

    const int PicturesWhenQuiet = 6;
    const int PicturesAfterLong = 1;

    long disturbedAt;
    long shownAt;

    /// <summary>Whether this frame need not be shown. On a slow machine, not every frame is asked about.</summary>
    public bool Skips(bool isDisturbed)
    {
        if (isDisturbed || Input.Touches.Count > 0 || Ducking.IsAnyoneHeard())
            disturbedAt = Clock.Frame;
        var quietSeconds = (Clock.Frame - disturbedAt) / Clock.FramesPerSecond;
        var pictures =
            quietSeconds < QuietSeconds ? Clock.FramesPerSecond
            : quietSeconds < LongSeconds ? PicturesWhenQuiet
            : PicturesAfterLong;
        if (Clock.Frame - shownAt < Clock.FramesPerSecond / pictures)
            return true;
        shownAt = Clock.Frame;
        return false;
    }
}
