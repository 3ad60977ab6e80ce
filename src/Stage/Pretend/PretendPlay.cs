namespace Corvanta.Stage;

/// <summary>The pretend child in a test.</summary>
public static class PretendPlay
{
    /// <summary>They show how a game is for every kind of child. The others are for finding what nobody thought of.</summary>
    public static Temper[] FiveChildren =>
        [Temper.Clever, Temper.Clumsy, Temper.Quiet, Temper.Tapping, Temper.Watching];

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

    /// <summary>Has it go from scene to scene until something holds, and then leave.</summary>
    /// <param name="atMost">So many seconds.</param>
    /// <param name="longestWait">As <see cref="PretendChild.LongestWait"/>.</param>
    /// <exception cref="TimeoutException">The child got stuck; the message says where.</exception>
    public static void LetPlay(
        this Rehearsal show,
        Temper temper,
        Func<bool> until,
        float atMost = 600,
        float? longestWait = null
    )
    {
        var child = PretendChild.Start(temper, scene: null);
        child.LongestWait = longestWait ?? child.LongestWait;
        show.PlayUntil(() => until() || child.IsDestroyed, atMost);
        if (child.Stuck != null)
            throw new TimeoutException(child.Stuck);
        child.Object.DestroyNow();
    }
}
