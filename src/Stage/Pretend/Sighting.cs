namespace Corvanta.Stage;

/// <summary>A cue that can be perceived, with the point of its object on which a finger would come down.</summary>
readonly record struct Sighting(Cue Cue, Vector2 Spot)
{
    /// <summary>Where that point is now, in virtual pixels.</summary>
    public Vector2 OnScreen => Sight.PointOf(Cue.Object, Spot);

    public bool StillHolds => Cue.IsShown && Sight.Touches(OnScreen, Cue.Object);

    /// <param name="matters">Looking costs time: the other cues are passed over.</param>
    public static List<Sighting> All(Predicate<Cue>? matters = null)
    {
        var seen = new List<Sighting>();
        foreach (var cue in Cue.All)
            if (cue is { Gesture: not null, IsShown: true } && matters?.Invoke(cue) != false && Of(cue) is { } sighting)
                seen.Add(sighting);
        return seen;
    }

    /// <summary>What keeps a child from following a cue, if anything does.</summary>
    public static string? Obstacle(Cue cue) => Obstacle(cue, out _);

    public static string Describe(Cue cue) => $"{cue.Object.Path} ({cue.Gesture}, {cue.Role.ToString().ToLower()})";

    public override string ToString() => Describe(Cue);

    static string? Obstacle(Cue cue, out Vector2? spot)
    {
        spot = null;
        if (Sight.Drawn(cue.Object) is not { } drawn)
            return "is not drawn";
        if (!drawn.Overlaps(Screen.Bounds))
            return "is off the screen";
        if (cue.Gesture is Gesture.Drag { To: var place } && !Sight.IsInView(place))
            return "has nowhere to go";
        if ((spot = PlaceOf(cue)) != null)
            return null;
        var at = cue.Gesture is Gesture.Trace trace ? StartOf(cue, trace) : Sight.Centre(cue.Object);
        return Picking.Front(at) is { } hit ? $"is covered by {hit.Object.Path}" : "cannot be touched";
    }

    static Sighting? Of(Cue cue) =>
        Obstacle(cue, out var spot) == null && Picking.ToWorld(spot!.Value, cue.Object) is { } place
            ? new Sighting(cue, cue.Object.ToLocal(new Vector3(place, cue.Object.Position.Z)).AsVector2())
            : null;

    static Vector2? PlaceOf(Cue cue) =>
        cue.Gesture is not Gesture.Trace trace ? Sight.Reach(cue.Object)
        : Sight.Touches(StartOf(cue, trace), cue.Object) ? StartOf(cue, trace)
        : null;

    static Vector2 StartOf(Cue cue, Gesture.Trace trace) => Sight.PointOf(cue.Object, trace.Points[0]);
}
