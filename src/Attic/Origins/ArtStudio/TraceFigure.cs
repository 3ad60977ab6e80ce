namespace Corvanta.ArtApp;

/// <summary>
/// A figure that is traced stroke by stroke, from point to point. A finger that leaves the way, or leaves out a point, has to
/// begin again where it was.
/// </summary>
/// <param name="paths">Its strokes, in the page's pixels.</param>
public sealed class TraceFigure(PaintLayer page, IReadOnlyList<Vector2[]> paths, IPaint chalk) : Component, IPressed
{
    const float Reach = 60;

    readonly Hands hands = new(page);
    readonly Stack<(int Path, int Point)> before = [];

    public int CurrentPath { get; private set; }

    /// <summary>The last one that was reached on the path.</summary>
    public int CurrentPoint { get; private set; }

    public bool IsComplete => CurrentPath == paths.Count;

    /// <summary>Where the finger has to come down, for a marker or a helping hand.</summary>
    public Vector2? Source => IsComplete ? null : paths[CurrentPath][CurrentPoint];

    /// <summary>From there to the end of that stroke.</summary>
    public IReadOnlyList<Vector2> WayAhead => IsComplete ? [] : paths[CurrentPath][CurrentPoint..];

    /// <summary>The figure turns twice, and for so long its trails are gone.</summary>
    public Story PlayEndAnimation()
    {
        page.FadeTo(0, 0.5f);
        yield return this.TurnBy(720, 3);
        yield return page.FadeTo(1, 0.5f);
    }

    /// <summary>The last trail goes, and the figure is where that began.</summary>
    public void Undo()
    {
        if (page.TakeBack())
            (CurrentPath, CurrentPoint) = before.Pop();
    }

    public void OnPressed(Pointer pointer)
    {
        if (pointer.Touch is not { } finger || hands.AreBusy || Source is not { } source)
            return;
        if (Vector2.Distance(hands.PixelAt(finger.Start), source) > Reach)
        {
            pointer.Sparkle();
            return;
        }
        page.Remember();
        before.Push((CurrentPath, CurrentPoint));
        hands.Begin(finger, new Trailing(this, new BrushStroke(chalk, page.Paint)));
    }

    protected override void Update() => hands.Follow();

    // Answers whether the finger is still on the way to the next point.
    bool Follow(Vector2 place)
    {
        var path = paths[CurrentPath];
        if (Vector2.Distance(place, path[CurrentPoint + 1]) <= Reach)
            CurrentPoint++;
        else
        {
            var (from, to) = (path[CurrentPoint], path[CurrentPoint + 1]);
            var share = Vector2.Dot(place - from, to - from) / (to - from).LengthSquared();
            return Vector2.Distance(place, Vector2.Lerp(from, to, Math.Clamp(share, 0, 1))) <= Reach;
        }
        if (CurrentPoint < path.Length - 1)
            return true;
        (CurrentPath, CurrentPoint) = (CurrentPath + 1, 0);
        return false;
    }

    sealed class Trailing(TraceFigure figure, BrushStroke trail) : Stroke
    {
        bool isOver;

        public override void MoveTo(Vector2 place)
        {
            if (isOver)
                return;
            trail.MoveTo(place);
            isOver = !figure.Follow(place);
            if (isOver)
                trail.End(place);
        }

        public override void Rest()
        {
            if (!isOver)
                trail.Rest();
        }

        public override void End(Vector2 place)
        {
            if (!isOver)
                trail.End(place);
        }
    }
}
