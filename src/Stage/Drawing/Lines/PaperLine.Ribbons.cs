namespace Corvanta.Stage;

// The paper it is cut from: one ribbon for every so many points.
public sealed partial class PaperLine
{
    const int PointsInRibbon = 64;

    readonly List<Ribbon> ribbons = [];
    int whole;

    List<Ribbon> Ribbons
    {
        get
        {
            var needed = points.Count == 1 ? 1 : (points.Count + PointsInRibbon - 2) / PointsInRibbon;
            ribbons.RemoveRange(Math.Min(needed, ribbons.Count), Math.Max(0, ribbons.Count - needed));
            while (ribbons.Count < needed)
                ribbons.Add(new Ribbon());
            for (; whole < needed; whole++)
                Cut(whole);
            return ribbons;
        }
    }

    // A point bends the line on both sides of it, so the ribbon that ends before it changes too.
    void Recut(int point) => whole = Math.Min(whole, Math.Max(0, (point - 2) / PointsInRibbon));

    void Cut(int index)
    {
        var (ribbon, first) = (ribbons[index], index * PointsInRibbon);
        var last = Math.Min(first + PointsInRibbon, points.Count - 1);
        if (first == 0)
            ribbon.Begin(points[0], Width);
        else
            ribbon.Begin(CornerOf(first, first + 1), Width, DirectionFrom(first), ribbons[index - 1].Along);
        for (var i = first + 1; i <= last; i++)
        {
            ribbon.LineTo(CornerOf(i, i - 1), Width);
            if (i < points.Count - 1)
                ribbon.CurveTo(points[i], CornerOf(i, i + 1), Width);
        }
        if (last == points.Count - 1)
            ribbon.RoundEnd();
        else
            ribbon.EndOnSeam(DirectionFrom(last));
        if (first == 0)
            ribbon.RoundStart();
    }

    /// <summary>Where the line, on its way between two points, begins or ends to be bent by the first.</summary>
    Vector2 CornerOf(int bent, int other)
    {
        if (bent == 0 || bent == points.Count - 1)
            return points[bent];
        var way = points[other] - points[bent];
        return points[bent] + way * Math.Min(0.5f, RoundestCorner * Width / way.Length());
    }

    Vector2 DirectionFrom(int point) => Vector2.Normalize(points[point + 1] - points[point]);
}
