using Corvanta.Look.Strokes;

namespace Corvanta.Dovodizudud;

// What is to be painted next: for the child, for the hand, and for the pretend child.
public sealed partial class BrushableTextHandler
{
    Cue? cue;
    Routine? demonstration;

    BrushingSegment? NextDot => Segments.Find(static dot => !dot.Completed);

    /// <summary>In the world: from the first open dot along its stroke, as far as so many dots. Empty when all is painted.</summary>
    public List<Vector2> NextStroke(int dots = int.MaxValue) =>
        NextWay(dots).ConvertAll(point => Vector2.Transform(point, Object.LocalToPlane));

    /// <summary>
    /// The hand paints the beginning of the next stroke, with paint of its own that dries away: it takes no dot and
    /// raises no event. It stays away while the child's finger is down, and gives way to it. A hand that acts paints the
    /// whole stroke in the child's place.
    /// </summary>
    public Beat Demonstrate(FUEHand hand, int dots = 5) =>
        hand.Acts && finger == null && NextStroke() is [_, ..] stroke
            ? hand.Trace(this, stroke)
            : Demonstrate(hand, NextStroke(dots) is [_, ..] way ? paint => hand.Trace(this, way, paint) : null);

    /// <summary>In the same way the hand writes all of it, from where and in which direction each stroke goes.</summary>
    public Beat DemonstrateWriting(FUEHand hand)
    {
        List<IEnumerable<Vector2>> strokes = [.. ActiveSegmentSets.SelectMany(set => set.Strokes)];
        return Demonstrate(hand, strokes.Count > 0 ? paint => hand.Write(this, strokes, paint) : null);
    }

    /// <summary>The next open dots swell one after another, until the child paints.</summary>
    /// <param name="pulsed">Called for each, as for a sound.</param>
    public Beat PulseDots(int dots = 5, Action? pulsed = null)
    {
        StopDemonstration();
        return demonstration = StartRoutine(Pulse([.. Segments.Where(dot => !dot.Completed).Take(dots)], pulsed));
    }

    List<Vector2> NextWay(int dots = int.MaxValue) =>
        NextDot is { } dot ? dot.Object.Parent!.Need<BrushingSegmentSet>().WayFrom(dot, dots) : [];

    Beat Demonstrate(FUEHand hand, Func<Action<Vector2>, Beat>? show)
    {
        StopDemonstration();
        if (finger is { HasOnlyRested: false } || show == null)
            return Wait.Frame;
        return demonstration = StartRoutine(PaintForShow(hand, show));
    }

    void StopDemonstration() => demonstration?.Stop();

    Story Pulse(List<BrushingSegment> dots, Action? pulsed)
    {
        var hint = Object.Add(Cue.Hint());
        try
        {
            foreach (var dot in dots)
            {
                pulsed?.Invoke();
                Tweens.Of(dot).Complete();
                yield return dot.ScaleBy(1.5f, 0.2f).ThereAndBack();
            }
        }
        finally
        {
            hint.Destroy();
        }
    }

    Story PaintForShow(FUEHand hand, Func<Action<Vector2>, Beat> show)
    {
        var wet = Object.Put("Demonstration", SiteText.Lookalike(SiteText.Text));
        wet.Order = 100;
        var drawer = wet.Object.Add(new BrushableMaterialDrawer());
        drawer.Initialize(wet, wet.LocalBounds, RidavSize * wet.Size / 2);
        var shown = show(drawer.AddPoint);
        try
        {
            yield return shown;
        }
        finally
        {
            if (!shown.IsOver && !hand.IsDestroyed)
                hand.Hide();
            if (!wet.IsDestroyed)
                wet.FadeTo(0, shown.IsOver && finger == null ? 0.5f : 0.15f).Finally(wet.Object.Destroy);
        }
    }

    void PointOutNextStroke()
    {
        cue?.Destroy();
        if (IsDestroyed || Object.IsDestroyed)
            return;
        var next = NextDot;
        foreach (var dot in Segments)
            if (!dot.Completed)
                dot.Sprite.Sprite = dot == next ? TracingDots.Start : TracingDots.Dot;
        if (next != null)
            cue = Object.Add(Cue.Trace(NextWay()).While(() => TakesStrokes));
    }
}
