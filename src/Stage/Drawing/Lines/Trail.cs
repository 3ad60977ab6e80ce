namespace Corvanta.Stage;

/// <summary>A ribbon of paper that whatever moves draws behind it, and that runs to a point.</summary>
/// <param name="width">In units of the world, at its object.</param>
/// <param name="seconds">How long ago the object was where the trail ends.</param>
public sealed class Trail(float width = 0.3f, float seconds = 0.6f) : Renderer
{
    const float ClosestPoints = 0.2f;

    readonly Queue<(Vector2 At, double Time)> places = new();
    readonly Ribbon ribbon = new();
    Vector2 last;

    public float Width { get; set; } = width;

    public float Seconds { get; set; } = seconds;

    /// <summary>How high it floats and so casts a shadow.</summary>
    public float Lift { get; set; } = 0.08f;

    /// <summary>Switched off, what there is of it runs out.</summary>
    public bool IsDrawing { get; set; } = true;

    public override Box LocalBounds =>
        places.Count > 0 && Matrix3x2.Invert(Object.LocalToPlane, out var back)
            ? ribbon.Bounds.Transformed(back)
            : default;

    /// <summary>Cuts it off, as before a leap to another place.</summary>
    public void Clear() => places.Clear();

    protected internal override void Draw(Batch batch)
    {
        if (places.Count > 1)
            batch.Ribbons([ribbon], Width, Matrix3x2.Identity, Colour, Lift);
    }

    protected override void LateUpdate()
    {
        while (places.TryPeek(out var oldest) && oldest.Time < Clock.Time - Seconds)
            places.Dequeue();
        var here = Object.Position.AsVector2();
        if (IsDrawing && (places.Count == 0 || Vector2.Distance(last, here) >= ClosestPoints * Width))
            places.Enqueue((last = here, Clock.Time));
        if (places.Count > 0)
            Cut(here);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Clear();
    }

    void Cut(Vector2 here)
    {
        Vector2? before = null;
        foreach (var (at, time) in places)
        {
            var wide = Width * (float)Math.Clamp(1 - (Clock.Time - time) / Seconds, 0, 1);
            if (before is { } bend)
                ribbon.CurveTo(bend, (bend + at) / 2, wide);
            else
                ribbon.Begin(at, wide);
            before = at;
        }
        if (IsDrawing)
            ribbon.CurveTo(before!.Value, here, Width);
        ribbon.RoundEnd();
    }
}
