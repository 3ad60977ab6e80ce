namespace Corvanta.Kit;

// From strokes to dots.
sealed partial class Ink
{
    // As shares of the whole drawing: how large the point of an i may be, and how far it stands off at least.
    const float LargestPoint = 0.25f;
    const float LeastGap = 0.1f;

    // What was written over twice counts once. In shares of the drawing's spread.
    const float SameSpot = 0.07f;

    const float MostSqueezed = 2;

    // Of a letter that fills its square: so it is as large here as any that is fitted.
    const float UsualSpread = 0.4f;

    void Lay(List<MeasuredLine> lines)
    {
        var length = Math.Max(lines.Sum(line => line.Length), 1e-6f);
        var whole = length * (1 + LeastShare * lines.Count);
        var (begun, first) = (0f, 0);
        var ends = new List<int>();
        foreach (var line in lines)
        {
            begun += line.Length + length * LeastShare;
            var end = (int)MathF.Round(Dots * begun / whole);
            for (var dot = first; dot < end; dot++)
                Lay(dot, line, line.Length * (dot - first + 0.5f) / (end - first), length * Piece / 2);
            ends.Add(first = end);
        }
        FindPoint(lines, ends);
    }

    void Lay(int dot, MeasuredLine line, float distance, float around)
    {
        places[dot] = line.At(distance);
        var way = line.At(distance + around) - line.At(distance - around);
        if (way != default)
            (cos[dot], sin[dot]) = (
                (way.X * way.X - way.Y * way.Y) / way.LengthSquared(),
                2 * way.X * way.Y / way.LengthSquared()
            );
    }

    // A small stroke that stands by itself, as above an i and a j. It may be a tap, a dash or a curl.
    void FindPoint(List<MeasuredLine> lines, List<int> ends)
    {
        var all = places.Aggregate(Vector2.Max) - places.Aggregate(Vector2.Min);
        var size = Math.Max(all.X, all.Y);
        for (var line = 0; line < lines.Count; line++)
        {
            var (from, to) = (line == 0 ? 0 : ends[line - 1], ends[line]);
            if (Math.Max(lines[line].Size.X, lines[line].Size.Y) > LargestPoint * size || !StandsApart(from, to, size))
                continue;
            hasPoint = true;
            Array.Clear(cos, from, to - from);
            Array.Clear(sin, from, to - from);
        }
    }

    bool StandsApart(int from, int to, float size)
    {
        for (var dot = from; dot < to; dot++)
        for (var other = 0; other < Dots; other++)
            if ((other < from || other >= to) && Vector2.Distance(places[dot], places[other]) < LeastGap * size)
                return false;
        return to - from is > 0 and < Dots;
    }

    void Weigh()
    {
        var middle = places.Aggregate(Vector2.Add) / Dots;
        var near = SameSpot * SameSpot * places.Average(place => Vector2.DistanceSquared(place, middle));
        for (var dot = 0; dot < Dots; dot++)
        {
            var neighbours = 0;
            foreach (var place in places)
                neighbours += Vector2.DistanceSquared(place, places[dot]) <= near ? 1 : 0;
            weights[dot] = 1f / neighbours;
        }
        var sum = weights.Sum();
        for (var dot = 0; dot < Dots; dot++)
            weights[dot] /= sum;
    }

    void Stay()
    {
        for (var dot = 0; dot < Dots; dot++)
            (x[dot], y[dot]) = ((places[dot].X - 0.5f) / UsualSpread, (places[dot].Y - 0.5f) / UsualSpread);
    }

    // Wide and narrow writings are brought half-way together, but a stick stays a stick.
    void Fit()
    {
        var (middle, spread) = (Vector2.Zero, Vector2.Zero);
        for (var dot = 0; dot < Dots; dot++)
            middle += places[dot] * weights[dot];
        for (var dot = 0; dot < Dots; dot++)
            spread += (places[dot] - middle) * (places[dot] - middle) * weights[dot];
        var size = MathF.Max(MathF.Sqrt(spread.X + spread.Y), 1e-6f);
        var slenderness = MathF.Sqrt(spread.Y / MathF.Max(spread.X, 1e-12f));
        var squeeze = MathF.Sqrt(MathF.Sqrt(Math.Clamp(slenderness, 1 / MostSqueezed, MostSqueezed)));
        for (var dot = 0; dot < Dots; dot++)
            (x[dot], y[dot]) = (
                (places[dot].X - middle.X) / size * squeeze,
                (places[dot].Y - middle.Y) / size / squeeze
            );
    }
}
