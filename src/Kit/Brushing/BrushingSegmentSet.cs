using Corvanta.Look.Strokes;

namespace Corvanta.Dovodizudud;

/// <summary>The strokes of one character, and the dots on them in the order of writing. It stands in its middle.</summary>
public sealed class BrushingSegmentSet : Component
{
    const float DotSpacing = 0.1f;
    const float LineSpacing = 0.01f;
    const int PointsPerStep = 8;

    readonly List<Vector2[]> lines = [];
    readonly List<int> lineOfDot = [];

    BrushingSegmentSet(char character) => SetText = character.ToString();

    public string SetText { get; }

    public List<BrushingSegment> CompletionSegments { get; } = [];

    /// <summary>The middle line of each stroke, in the units of its object.</summary>
    internal List<Vector2[]> Lines => lines;

    /// <summary>The same in the world, in the order of writing, with as many points as a hand needs.</summary>
    internal IEnumerable<IEnumerable<Vector2>> Strokes =>
        lines.Select(line =>
            line.Where((_, i) => i % PointsPerStep == 0)
                .Append(line[^1])
                .Select(point => Vector2.Transform(point, Object.LocalToPlane))
        );

    /// <summary>
    /// So many are still to be painted. Who only crosses one takes up to two thirds of its dots, as of the bar of an A.
    /// </summary>
    internal int StrokesLeft =>
        CompletionSegments
            .Zip(lineOfDot)
            .GroupBy(static dot => dot.Second, static dot => dot.First.Completed)
            .Count(static stroke => 3 * stroke.Count(static isDone => isDone) <= 2 * stroke.Count());

    internal static BrushingSegmentSet Put(StageObject parent, Letter letter, PlacedCharacter place, float fontSize)
    {
        var set = parent.Put(letter.Character.ToString(), new BrushingSegmentSet(letter.Character), place.Ink.Centre);
        foreach (var stroke in letter.Strokes)
            set.Lay(stroke, place.Origin - place.Ink.Centre, fontSize);
        return set;
    }

    /// <summary>In the units of its parent: from a dot to the end of its stroke, or as far as so many dots.</summary>
    internal List<Vector2> WayFrom(BrushingSegment dot, int dots)
    {
        var first = CompletionSegments.IndexOf(dot);
        var line = lines[lineOfDot[first]];
        var from = Nearest(line, dot.Object.LocalPosition.AsVector2());
        var count = (int)Math.Min(line.Length, 1 + (dots - 1L) * DotSpacing / LineSpacing);
        return [.. line.Skip(from).Take(count).Select(point => point + Object.LocalPosition.AsVector2())];
    }

    /// <summary>In the world: the point of a stroke that is nearest to another.</summary>
    internal Vector2 NearestOn(Vector2[] line, Vector2 world) =>
        Vector2.Transform(line[Nearest(line, Object.ToLocal(new Vector3(world, 0)).AsVector2())], Object.LocalToPlane);

    static int Nearest(Vector2[] line, Vector2 point)
    {
        var best = 0;
        for (var i = 1; i < line.Length; i++)
            if (Vector2.DistanceSquared(line[i], point) < Vector2.DistanceSquared(line[best], point))
                best = i;
        return best;
    }

    void Lay(Stroke stroke, Vector2 origin, float fontSize)
    {
        lines.Add([.. stroke.Points(2 + (int)(stroke.Length / LineSpacing)).Select(Placed)]);
        var starts = true;
        foreach (var at in stroke.Dots(DotSpacing).Select(Placed))
        {
            // Where strokes meet, one dot serves both.
            if (CompletionSegments.Exists(other => Crowds(other, at)))
                continue;
            CompletionSegments.Add(BrushingSegment.Put(Object, at, fontSize, starts));
            lineOfDot.Add(lines.Count - 1);
            starts = false;
        }

        Vector2 Placed(Vector2 point) => origin + point * fontSize;

        bool Crowds(BrushingSegment other, Vector2 at) =>
            Vector2.Distance(other.Object.LocalPosition.AsVector2(), at) < 0.68f * DotSpacing * fontSize;
    }
}
