namespace Corvanta.Game.Tests;

/// <summary>
/// Whatever a child goes on touching, it gets somewhere, or is shown the way. What counts is its own time, in which nobody
/// speaks and nothing is shown.
/// </summary>
sealed class Guidance(PlayedGame game)
{
    const float LongestWait = 90;

    // In less time, nobody sees what is meant.
    const float Glimpse = 0.5f;

    (int, int, int?, int?, int?, int?) done;
    float waited;
    float shown;
    double longestAt;

    public float Longest { get; private set; }

    public IEnumerable<string> Faults =>
        Longest > LongestWait ? [$"At {longestAt:0} s, nothing has come of anything for {Longest:0} s."] : [];

    /// <summary>In every frame.</summary>
    public void Look()
    {
        if (game.IsComplete)
            return;
        var (before, mark, open) = (done, game.Bookmark, game.Bookmark.Notes.Open);
        done = (
            mark.Answered.Count,
            mark.Notes.Deeds.Count,
            open?.DoneByChild,
            open?.DoneByHand,
            open?.StepsByChild,
            open?.StepsByHand
        );
        // By the hand, or by what calls.
        shown = IsSomethingMeant() ? shown + Clock.Delta : 0;
        if (done != before || shown > Glimpse)
            waited = 0;
        else if (shown == 0 && !Ducking.IsAnyoneHeard())
            waited += Clock.Delta;
        if (waited > Longest)
            (Longest, longestAt) = (waited, Clock.Time);

        static bool IsSomethingMeant()
        {
            foreach (var cue in Cue.All)
                if (cue is { Hinted: not null, IsShown: true })
                    return true;
            return false;
        }
    }
}
