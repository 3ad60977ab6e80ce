namespace Corvanta.Dovodizudud;

// Following the finger that paints.
public sealed partial class BrushableTextHandler
{
    Touch? finger;

    /// <summary>Whether the child can paint. A closed gate or a pause lifts the brush too.</summary>
    public bool Draw
    {
        get;
        set
        {
            var ends = field && !value;
            field = value;
            if (ends)
                EndStroke();
        }
    }

    /// <summary>Where in the world the finger is, while it paints.</summary>
    public Vector2? Tip { get; private set; }

    bool TakesStrokes => Draw && InputController.InputAvailable && Clock.Scale > 0;

    /// <summary>As if the child's finger were at this point of the world.</summary>
    public void PerformRidavAtPosition(Vector2 point) => BrushAlong(point, point, begins: false);

    protected override void Update()
    {
        var next = TakesStrokes ? Input.Follow(finger, FromText, reach: 0.5f) : null;
        if (finger != null && finger != next)
            EndStroke();
        if (next == null || !Draw)
            return;
        var begins = finger == null;
        finger = next;
        if (begins)
            Guard.Raise(Listeners.Started, this);
        var before = TotalSegmentsCompleted;
        Follow(next.Path, begins);
        // What is being shown is seen to its end by who only passes.
        if (TotalSegmentsCompleted > before)
            StopDemonstration();
        if (finger is { Phase: TouchPhase.Ended })
            EndStroke();
    }

    protected override void OnDisabled()
    {
        StopDemonstration();
        if (finger != null)
            EndStroke();
    }

    float FromText(Vector2 pixel) => Picking.ToWorld(pixel, Object) is { } place && IsOnText(place) ? 0 : 1;

    void Follow(IReadOnlyList<Vector2> path, bool begins)
    {
        for (var i = Math.Min(1, path.Count - 1); i < path.Count && finger != null; i++)
            if (
                Picking.ToWorld(path[Math.Max(0, i - 1)], Object) is { } from
                && Picking.ToWorld(path[i], Object) is { } to
            )
                BrushAlong(from, to, begins && i <= 1);
    }

    void EndStroke()
    {
        (finger, Tip) = (null, null);
        PointOutNextStroke();
        Guard.Raise(Listeners.Ended, this);
    }

    void BrushAlong(Vector2 from, Vector2 to, bool begins)
    {
        var isInside = IsOnText(to);
        Tip = isInside && finger != null ? to : null;
        if (begins && !IsOnText(from))
            Guard.Raise(Listeners.StartedOutside, this);
        Guard.Raise(isInside ? Listeners.Inside : Listeners.Outside, this);

        var steps = Math.Max(1, (int)MathF.Ceiling(Vector2.Distance(from, to) * RidavBlendSmoothness));
        for (var step = begins ? 0 : 1; step <= steps; step++)
            Dab(Vector2.Lerp(from, to, (float)step / steps));
        if (isComplete || Segments.Count == 0 || TotalSegmentsCompleted < Segments.Count)
            return;
        isComplete = true;
        brushableMaterialDrawer.ClearDrawingArea();
        Guard.Raise(Listeners.Complete, this);
    }

    bool IsOnText(Vector2 point)
    {
        foreach (var dot in Segments)
            if (dot.IsWithin(SegmentValidationCheckSize, point))
                return true;
        return false;
    }

    void Dab(Vector2 point)
    {
        if (!IsOnText(point))
            return;
        PaintNearestStroke(point);
        for (var i = 0; i < Segments.Count; i++)
            if (Segments[i] is { Completed: false } dot && dot.IsWithin(SegmentValidationCheckSize, point))
                Take(dot);
    }

    // The brush keeps to the middle of the groove, so that a wobbly finger still fills it from edge to edge.
    void PaintNearestStroke(Vector2 point)
    {
        var nearest = new Vector2(float.PositiveInfinity);
        foreach (var set in ActiveSegmentSets)
        foreach (var line in set.Lines)
            if (set.NearestOn(line, point) is var middle && middle.FastDistance(point) < nearest.FastDistance(point))
                nearest = middle;
        brushableMaterialDrawer.AddPoint(nearest);
    }

    void Take(BrushingSegment dot)
    {
        dot.Completed = true;
        if (dot.Object.Position.AsVector2() is var at && !brushableMaterialDrawer.HasPaintAt(at))
            brushableMaterialDrawer.AddPoint(at);
        Listeners.Brushed?.Invoke((float)TotalSegmentsCompleted / Segments.Count, dot);
    }
}
