namespace Corvanta.Kit.Tests;

/// <summary>
/// Writes as small children do: askew, shakily, the strokes in any order and direction, lifting the finger on the way or
/// not at all, and now and then as in a mirror. It knows nothing of whoever reads it.
/// </summary>
/// <param name="shakiness">1 is a usual hand, 2 one that trembles, slips and bends twice as far.</param>
sealed class SmallHand(int seed, float shakiness = 1)
{
    // Written in a mirror, these turn into another character, or nearly so.
    const string NotForMirrors = "bdpqgasSzZPJLjr25";

    readonly Random chance = new(seed);

    /// <param name="name">A letter, a digit or a shape.</param>
    /// <param name="pattern">Its lines, in a square from 0 to 1.</param>
    public List<List<Vector2>> Write(string name, Vector2[][] pattern)
    {
        var strokes = pattern.Select(line => line.ToList()).ToList();
        if (Happens(0.4f))
            strokes = WithoutLifting(strokes);
        strokes = [.. strokes.SelectMany(BeginAnywhere)];
        if (Happens(0.25f))
            LiftOnTheWay(strokes);
        if (Happens(0.3f))
            Shuffle(strokes);
        foreach (var stroke in strokes.Where(_ => Happens(0.25f)))
            stroke.Reverse();
        strokes = strokes.ConvertAll(stroke => Misplace(IsDot(stroke) ? Dot(stroke[0]) : stroke));
        var bend = Bend();
        var slope = Slope(mirrored: Happens(0.1f) && !NotForMirrors.Contains(name));
        return strokes.ConvertAll(stroke => Shake(stroke).ConvertAll(point => Vector2.Transform(bend(point), slope)));
    }

    bool Happens(float share) => chance.NextSingle() < share;

    float Between(float low, float high) => low + (high - low) * chance.NextSingle();

    Vector2 Anywhere(float far) => new(Between(-far, far), Between(-far, far));

    void Shuffle(List<List<Vector2>> strokes)
    {
        var order = strokes.ToArray();
        chance.Shuffle(order);
        strokes.Clear();
        strokes.AddRange(order);
    }

    // Back along what is written already, as up the stem of an h.
    static List<List<Vector2>> WithoutLifting(List<List<Vector2>> strokes)
    {
        List<List<Vector2>> joined = [strokes[0]];
        foreach (var stroke in strokes.Skip(1))
        {
            var last = joined[^1];
            var way = Enumerable.Range(1, 9).Select(i => Vector2.Lerp(last[^1], stroke[0], i / 10f)).ToList();
            if (
                way.TrueForAll(point =>
                    joined.Concat([stroke]).SelectMany(line => line).Any(ink => Vector2.Distance(ink, point) < 0.05f)
                )
            )
                last.AddRange([.. way, .. stroke]);
            else
                joined.Add(stroke);
        }
        return joined;
    }

    // A loop can be begun at any place, and ends too early or too late.
    IEnumerable<List<Vector2>> BeginAnywhere(List<Vector2> stroke)
    {
        if (Vector2.Distance(stroke[0], stroke[^1]) > 0.02f || stroke.Count < 4)
            return [stroke];
        var loop = stroke.Skip(1).ToList();
        var start = Happens(0.5f) ? 0 : chance.Next(loop.Count);
        var length = (int)(loop.Count * Between(0.88f, 1.08f));
        return
        [
            [.. Enumerable.Range(start, length).Select(i => loop[i % loop.Count])],
        ];
    }

    void LiftOnTheWay(List<List<Vector2>> strokes)
    {
        var at = chance.Next(strokes.Count);
        if (strokes[at].Count < 12 || IsDot(strokes[at]))
            return;
        var middle = chance.Next(5, strokes[at].Count - 5);
        var rest = strokes[at][middle..];
        strokes[at] = strokes[at][..middle];
        var slip = Anywhere(0.04f);
        strokes.Insert(at + 1, rest.ConvertAll(point => point + slip));
    }

    static bool IsDot(List<Vector2> stroke) =>
        Vector2.Distance(stroke[0], stroke[^1]) < 0.1f
        && stroke.TrueForAll(point => Vector2.Distance(point, stroke[0]) < 0.1f);

    // A tap, a dash, or a little curl.
    List<Vector2> Dot(Vector2 at)
    {
        var (count, size, turn) = (chance.Next(1, 15), Between(0.01f, 0.04f), Between(0, 6.3f));
        return
        [
            .. Enumerable
                .Range(0, count)
                .Select(i => at + size * new Vector2(MathF.Sin(turn + 0.6f * i), MathF.Cos(turn + 0.6f * i))),
        ];
    }

    List<Vector2> Misplace(List<Vector2> stroke)
    {
        var middle = stroke.Aggregate(Vector2.Add) / stroke.Count;
        var (slip, size, turn) = (
            Anywhere(0.05f * shakiness),
            Between(0.9f, 1.1f),
            Matrix3x2.CreateRotation(Between(-0.1f, 0.1f))
        );
        return stroke.ConvertAll(point => middle + slip + Vector2.Transform(point - middle, turn) * size);
    }

    // Straight lines sag and round ones get corners.
    Func<Vector2, Vector2> Bend()
    {
        var waves = Enumerable
            .Range(0, 3)
            .Select(_ => (Way: Anywhere(7), Start: Between(0, 6.3f), By: Anywhere(0.035f * shakiness)))
            .ToArray();
        return point =>
            waves.Aggregate(
                point,
                (bent, wave) => bent + wave.By * MathF.Sin(Vector2.Dot(point, wave.Way) + wave.Start)
            );
    }

    Matrix3x2 Slope(bool mirrored)
    {
        var size = Between(60, 400);
        return Matrix3x2.CreateScale(mirrored ? -1 : 1, 1)
            * Matrix3x2.CreateSkew(Between(-0.1f, 0.35f), 0)
            * Matrix3x2.CreateScale(size * Between(0.8f, 1.25f), size)
            * Matrix3x2.CreateRotation(Between(-0.15f, 0.15f))
            * Matrix3x2.CreateTranslation(Anywhere(500));
    }

    // The hand trembles a little, and comes back to its way.
    List<Vector2> Shake(List<Vector2> stroke)
    {
        var off = Vector2.Zero;
        return stroke.ConvertAll(point => point + (off = off * 0.6f + Anywhere(0.016f * shakiness)));
    }
}
