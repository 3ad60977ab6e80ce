namespace Corvanta.Game.Tests;

/// <summary>A place to tap, in virtual pixels.</summary>
/// <param name="Name">Tells it from the other places of the same moment, wherever it has moved.</param>
/// <param name="IsThing">The child sees something there that it could tap.</param>
sealed record Spot(Vector2 At, string What, string Name, bool IsThing)
{
    /// <summary>
    /// The middles of so many columns and rows, and one of each kind of thing that is in sight. What may lead away from
    /// the scene comes last.
    /// </summary>
    public static List<Spot> InSight(int columns, int rows)
    {
        var things = Sighting
            .All()
            .OrderBy(seen => seen.Cue.Role != CueRole.Toy)
            .Select(seen => new Spot(seen.OnScreen, $"{seen}", $"{seen}", seen.Cue.Gesture is Gesture.Press))
            .DistinctBy(spot => spot.What);
        var others =
            from x in Enumerable.Range(0, columns)
            from y in Enumerable.Range(0, rows)
            select Beside(Screen.Size * new Vector2((x + 0.5f) / columns, (y + 0.5f) / rows));
        return [.. others.Concat(things).Where(spot => !spot.IsBeingWrittenIn)];
    }

    // Its answer is the caret, and that stands there already.
    bool IsBeingWrittenIn =>
        Control.Focused is TextField written && Picking.Front(At)?.Object.IsWithin(written.Object) == true;

    public override string ToString() => $"{What} at ({At.X:0}, {At.Y:0})";

    static Spot Beside(Vector2 at) => new(at, Picking.Front(at)?.Object.Path ?? "nothing", $"{at}", IsThing: false);
}
