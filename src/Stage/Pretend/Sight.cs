namespace Corvanta.Stage;

/// <summary>What eyes can tell of an object. Places are virtual pixels.</summary>
public static class Sight
{
    const float FaintestAlpha = 0.05f;
    const int SpotsFromCentre = 4;

    /// <summary>Shares of a box, from its centre outwards.</summary>
    static readonly Vector2[] spots =
    [
        .. Enumerable
            .Range(-SpotsFromCentre, 2 * SpotsFromCentre + 1)
            .SelectMany(x => Enumerable.Range(-SpotsFromCentre, 2 * SpotsFromCentre + 1).Select(y => new Vector2(x, y)))
            .Select(spot => spot / (2 * SpotsFromCentre + 1))
            .OrderBy(spot => spot.LengthSquared()),
    ];

    /// <summary>The box around all that is drawn of it and below it, on the screen or beyond; none if nothing is.</summary>
    public static Box? Drawn(StageObject target) =>
        Around(target.AllInChildren<Renderer>().Where(IsSeen).Select(each => OnScreen(each.Bounds, each.Object)));

    public static bool Shows(StageObject target) => Drawn(target)?.Overlaps(Screen.Bounds) == true;

    /// <summary>A place to put something may be mere air.</summary>
    public static bool IsInView(StageObject place) =>
        place.IsActive && DrawOrder.ViewOf(place) != null && Extent(place).Overlaps(Screen.Bounds);

    /// <summary>Of as much of it as is on the screen, if any is.</summary>
    public static Vector2 Centre(StageObject target) => Cropped(Extent(target)).Centre;

    /// <summary>The place nearest to its centre where a press would reach it.</summary>
    public static Vector2? Reach(StageObject target)
    {
        var box = Cropped(Extent(target));
        foreach (var spot in spots)
            if (Touches(box.Centre + spot * box.Size, target))
                return box.Centre + spot * box.Size;
        return null;
    }

    /// <summary>Whether a press would reach it, and not something in front or a part with a cue of its own.</summary>
    public static bool Touches(Vector2 at, StageObject target)
    {
        var hit = Screen.Bounds.Contains(at) ? Picking.Front(at)?.Object : null;
        while (hit != null && hit != target && hit.Get<Cue>() is not { Gesture: not null, IsShown: true })
            hit = hit.Parent;
        return hit == target;
    }

    /// <summary>Of a point in its own units.</summary>
    public static Vector2 PointOf(StageObject target, Vector2 local) =>
        Vector2.Transform(local, target.LocalToPlane * (DrawOrder.ViewOf(target) ?? default));

    /// <summary>The box around what of it can be touched, or else seen.</summary>
    public static Box Extent(StageObject target) =>
        Around(
            target
                .AllInChildren<Collider>()
                .Where(each => each.IsRunning)
                .Select(each => OnScreen(each.Bounds, each.Object))
        )
        ?? Drawn(target)
        ?? Box.Around(PointOf(target, default), default);

    static bool IsSeen(Renderer picture)
    {
        var alpha = picture.Colour.A;
        for (var group = SortingGroup.Around(picture.Object); group != null; group = group.Outer)
            alpha *= group.Colour.A;
        return picture is { IsRunning: true, Bounds: { Width: > 0, Height: > 0 } } && alpha >= FaintestAlpha;
    }

    static Box? OnScreen(Box bounds, StageObject seen) =>
        DrawOrder.ViewOf(seen) is { } view ? bounds.Transformed(view) : null;

    static Box? Around(IEnumerable<Box?> boxes) =>
        boxes.OfType<Box>().Aggregate((Box?)null, (all, box) => all?.Including(box) ?? box);

    static Box Cropped(Box box) =>
        box.Overlaps(Screen.Bounds) ? new Box(Screen.Bounds.Closest(box.Min), Screen.Bounds.Closest(box.Max)) : box;
}
