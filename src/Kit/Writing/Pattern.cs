namespace Corvanta.Kit;

/// <summary>How a text is written, to be compared with.</summary>
/// <param name="ways">One for each way to write it, each with its lines.</param>
/// <param name="isEverMirrored">Small children turn single characters round, but never a whole number.</param>
sealed class Pattern(string text, IEnumerable<IReadOnlyList<Vector2[]>> ways, bool isEverMirrored = true)
{
    const float FeeForMirrors = 0.01f;

    // So much nearer must a piece be to what was drawn than the whole.
    const float Doubt = 0.7f;

    // Of each line.
    const int Parts = 5;

    /// <summary>So near are two that nobody would take for anything else.</summary>
    public const float Alike = 0.05f;

    readonly (Ink Ink, float Fee)[] inks =
    [
        .. ways.SelectMany(lines => isEverMirrored ? [Plain(lines), Mirrored(lines)] : new[] { Plain(lines) }),
    ];

    readonly Lazy<Ink[]> pieces = new(() => [.. ways.SelectMany(Pieces).Select(lines => new Ink(lines))]);

    readonly Lazy<Ink[]> beginnings = new(() => [.. ways.SelectMany(Beginnings).Select(line => new Ink([line]))]);

    readonly Lazy<Ink[]> inPlace = new(() => [.. ways.Select(lines => new Ink(Framed(lines), isInPlace: true))]);

    public string Text => text;

    /// <inheritdoc cref="Ink.Length"/>
    public float Length => inks.Min(way => way.Ink.Length);

    /// <summary>As <see cref="Ink.DistanceTo"/>, between the two that are most alike.</summary>
    public float DistanceTo(Ink[] drawn)
    {
        var least = float.MaxValue;
        foreach (var (ink, fee) in inks)
        foreach (var attempt in drawn)
            least = Math.Min(least, attempt.DistanceTo(ink) + fee);
        return least;
    }

    /// <summary>It looks much more like this with a stroke left out.</summary>
    public bool LacksStroke(Ink[] drawn)
    {
        var whole = DistanceTo(drawn);
        return Array.Exists(pieces.Value, piece => Array.Exists(drawn, ink => ink.DistanceTo(piece) < Doubt * whole));
    }

    /// <summary>It could become this: so far it is one or some of its strokes, or a part of one.</summary>
    public bool IsBegunBy(Ink[] drawn, float alike = Alike) =>
        pieces.Value.Concat(beginnings.Value).Any(piece => Array.Exists(drawn, ink => ink.DistanceTo(piece) < alike));

    /// <summary>The same, where also place and size count.</summary>
    public float DistanceInPlace(Ink drawn) => inPlace.Value.Min(drawn.DistanceTo);

    // Whoever writes begins with any of the strokes.
    static IEnumerable<IEnumerable<Vector2[]>> Pieces(IReadOnlyList<Vector2[]> lines)
    {
        for (var some = 1; some < (1 << lines.Count) - 1; some++)
            yield return lines.Where((_, line) => (some >> line & 1) == 1);
    }

    // Many lift the finger in the middle of a 3.
    static IEnumerable<Vector2[]> Beginnings(IReadOnlyList<Vector2[]> lines) =>
        from line in lines
        from part in Enumerable.Range(1, Parts - 1)
        let end = line.Length * part / Parts
        from piece in (Vector2[][])[line[..(end + 1)], line[end..]]
        select piece;

    // As large as fits the square from 0 to 1, in its middle.
    static IEnumerable<Vector2[]> Framed(IReadOnlyList<Vector2[]> lines)
    {
        var all = lines.SelectMany(line => line).ToList();
        var (low, high) = (all.Aggregate(Vector2.Min), all.Aggregate(Vector2.Max));
        var side = MathF.Max(high.X - low.X, high.Y - low.Y);
        var corner = (low + high - new Vector2(side)) / 2;
        return lines.Select(line => Array.ConvertAll(line, place => (place - corner) / side));
    }

    static (Ink Ink, float Fee) Plain(IEnumerable<Vector2[]> lines) => (new Ink(lines), 0);

    static (Ink Ink, float Fee) Mirrored(IEnumerable<Vector2[]> lines) =>
        (new Ink(lines.Select(line => Array.ConvertAll(line, place => place with { X = -place.X }))), FeeForMirrors);
}
