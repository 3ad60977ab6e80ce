namespace Corvanta.Stage;

/// <summary>Finds the polygons around a picture's paper. Holes are ignored: a finger in a ring is on the ring.</summary>
static class OutlineTracer
{
    const int MostSamples = 160;
    const float Tolerance = 1.1f;

    // Anticlockwise with y up; and for each, the cell ahead and to the left of a corner that is left that way.
    static readonly (int X, int Y)[] ways = [(1, 0), (0, 1), (-1, 0), (0, -1)];
    static readonly (int X, int Y)[] aheadLeft = [(0, 0), (-1, 0), (-1, -1), (0, -1)];

    public static Vector2[][] Trace(Cutout cutout)
    {
        var texels = new Vector2(cutout.Source.Width, cutout.Source.Height);
        var samples = Vector2.Max(
            Vector2.Round(texels * Math.Min(1, MostSamples / Math.Max(texels.X, texels.Y))),
            Vector2.One
        );
        var step = cutout.Bounds.Size / samples;
        var paper = new bool[(int)samples.X + 2, (int)samples.Y + 2];
        for (var x = 1; x <= samples.X; x++)
        for (var y = 1; y <= samples.Y; y++)
            paper[x, y] = cutout.AlphaAt(ToUnits(new Vector2(x + 0.5f, y + 0.5f))) >= Sprite.PaperAlpha;
        return
        [
            .. Rims(paper)
                .Select(Simplified)
                .Where(rim => Area(rim) > 0)
                .OrderByDescending(Area)
                .Select(rim => rim.Select(ToUnits).ToArray()),
        ];

        Vector2 ToUnits(Vector2 corner) => cutout.Bounds.Min + (corner - Vector2.One) * step;
    }

    static IEnumerable<List<Vector2>> Rims(bool[,] paper)
    {
        var walked = new HashSet<(int, int)>();
        for (var y = 1; y < paper.GetLength(1); y++)
        for (var x = 1; x < paper.GetLength(0); x++)
            if (paper[x, y] && !paper[x, y - 1] && !walked.Contains((x, y)))
                yield return Walk(paper, (x, y), walked);
    }

    // Along the edges of the cells, with the paper on the left hand, until it is back.
    static List<Vector2> Walk(bool[,] paper, (int X, int Y) start, HashSet<(int, int)> walked)
    {
        var rim = new List<Vector2>();
        var (at, way) = (start, 0);
        do
        {
            rim.Add(new Vector2(at.X, at.Y));
            if (way == 0)
                walked.Add(at);
            at = (at.X + ways[way].X, at.Y + ways[way].Y);
            if (!IsPaper(way))
                way = (way + 1) % 4;
            else if (IsPaper((way + 3) % 4))
                way = (way + 3) % 4;
        } while (at != start || way != 0);
        return rim;

        bool IsPaper(int towards) => paper[at.X + aheadLeft[towards].X, at.Y + aheadLeft[towards].Y];
    }

    // Douglas and Peucker's way: keep the point farthest from the chord, and go on at both sides of it.
    static List<Vector2> Simplified(List<Vector2> rim)
    {
        var kept = new List<Vector2>();
        Keep(0, rim.Count);
        return kept;

        void Keep(int from, int to)
        {
            var (start, chord) = (rim[from], rim[to % rim.Count] - rim[from]);
            var (farthest, distance) = (from, Tolerance);
            for (var i = from + 1; i < to; i++)
            {
                var away = rim[i] - start;
                var off = chord == Vector2.Zero ? away.Length() : Math.Abs(Cross(chord, away)) / chord.Length();
                if (off > distance)
                    (farthest, distance) = (i, off);
            }
            if (farthest == from)
            {
                kept.Add(start);
                return;
            }
            Keep(from, farthest);
            Keep(farthest, to);
        }
    }

    static float Area(List<Vector2> rim) => rim.Select((point, i) => Cross(point, rim[(i + 1) % rim.Count])).Sum() / 2;

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
