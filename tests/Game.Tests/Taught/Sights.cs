namespace Corvanta.Game.Tests;

/// <summary>
/// Whether a child sees what it is asked for, and where that belongs: on the screen, and hardly covered. Of several that are
/// right, one is enough, and what only passes by is no trouble.
/// </summary>
sealed class Sights(PlayedGame game)
{
    // By then, a small child has looked round.
    const float LongEnough = 4;
    const float Least = 1 / 3f;
    const int SpotsAcross = 5;

    double lastSeen;

    public HashSet<string> Faults { get; } = [];

    /// <summary>Once a second: it takes long.</summary>
    public void Look()
    {
        if (!IsChildLooking || TroubleWithAll() is not { } trouble)
            lastSeen = Clock.Time;
        else if (Clock.Time > lastSeen + LongEnough)
            Faults.Add(trouble);
    }

    bool IsChildLooking => game.Guide.IsHelpClimbing && !game.Hand.IsShowing && !Input.IsPressed;

    static string? TroubleWithAll()
    {
        string? trouble = null;
        foreach (var cue in Cue.All)
            if (cue is { IsAsked: true, IsShown: true })
            {
                trouble = TroubleWith(cue.Object) ?? TroubleWith((cue.Gesture as Gesture.Drag)?.To);
                if (trouble == null)
                    return null;
            }
        return trouble;
    }

    // A place may be mere air.
    static string? TroubleWith(StageObject? thing)
    {
        if (thing == null || Sight.Drawn(thing) is not { } box || DrawOrder.ViewOf(thing) is not { } view)
            return null;
        var papers = thing.AllInChildren<Renderer>().FindAll(static paper => paper.IsRunning);
        Matrix3x2.Invert(view, out var toWorld);
        var (drawn, onScreen) = (0, 0);
        List<Renderer> covers = [];
        for (var i = 0; i < SpotsAcross * SpotsAcross; i++)
        {
            var share = (new Vector2(i % SpotsAcross, i / SpotsAcross) + new Vector2(0.5f)) / SpotsAcross;
            var spot = box.Min + share * box.Size;
            var there = papers.FindAll(paper => HasPaperAt(paper, Vector2.Transform(spot, toWorld)));
            if (there.Count == 0)
                continue;
            drawn++;
            if (!Screen.Bounds.Contains(spot))
                continue;
            onScreen++;
            if (
                Painter.Search(spot).Of is { } front
                && !front.Object.IsWithin(thing)
                && there.TrueForAll(paper => DrawOrder.Compare(front.Object, paper.Object) > 0)
            )
                covers.Add(front);
        }
        return onScreen < Least * drawn ? $"{thing.Path} is asked for, and off the screen."
            : covers.Count > Least * onScreen ? $"{thing.Path} is asked for, and lies under {covers[0].Object.Path}."
            : null;
    }

    static bool HasPaperAt(Renderer paper, Vector2 place) =>
        !DrawOrder.IsClipped(paper.Object, place)
        && paper switch
        {
            SpriteRenderer sprite => sprite.HasPaperAt(place),
            Look.Actor actor => actor.HasPaperAt(place),
            _ => paper.Bounds.Contains(place),
        };
}
