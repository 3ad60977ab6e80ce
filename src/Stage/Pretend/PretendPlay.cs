namespace Corvanta.Stage;

/// <summary>The pretend child in a test.</summary>
public static class PretendPlay
{
    /// <summary>Has the active scene, or the given one, played to its end. Answers how many seconds that took.</summary>
    /// <exception cref="TimeoutException">The child got stuck; the message says where.</exception>
    public static float LetPlay(this Rehearsal show, Temper temper, Scene? scene = null)
    {
        var child = PretendChild.Start(temper, scene ?? Scenes.Active);
        var frames = show.PlayUntil(() => child.IsDestroyed, atMost: 2 * child.LongestPlay);
        return child.IsDone
            ? frames * Clock.UnscaledDelta
            : throw new TimeoutException(child.Stuck ?? "The scene destroyed the pretend child.");
    }
}
