namespace Corvanta.ArtApp;

/// <summary>
/// The places where dots can lie, like the cells of a honeycomb, and the patterns that a stamp leaves there. In units from the
/// picture's middle.
/// </summary>
public static class GridSystem
{
    public const float Size = 0.58f;

    const float Half = Size / 2;
    const float DotBreadth = 0.48f;
    const float Overlap = 0.2f;

    public enum STICKER_TYPE
    {
        DOT_1,
        DOT_4_1,
        DOT_4_2,
        DOT_5,
        DOT_6,
        DOT_7,
        DOT_9,
    }

    /// <summary>All of them on a picture.</summary>
    public static IEnumerable<Vector2> Nodes { get; } =
    [
        .. from y in Enumerable.Range(-7, 15)
        from x in Enumerable.Range(-8, 17)
        select new Vector2(x + (y % 2 == 0 ? 0 : 0.5f), y) * Size,
    ];

    public static Vector2 Nearest(Vector2 place)
    {
        var row = MathF.Round(place.Y / Size);
        return new[] { row - 1, row, row + 1 }
            .Select(y =>
            {
                var shift = y % 2 == 0 ? 0 : Half;
                return new Vector2(MathF.Round((place.X - shift) / Size) * Size + shift, y * Size);
            })
            .MinBy(node => Vector2.DistanceSquared(node, place));
    }

    /// <summary>The dots that a stamp leaves around the nearest place, each with its size.</summary>
    public static IEnumerable<(Vector2 Place, float Scale)> SnapToNode(Vector2 place, STICKER_TYPE type)
    {
        var node = Nearest(place);
        return Pattern(type).Select(dot => (node + new Vector2(dot.X, dot.Y), dot.Scale));
    }

    /// <summary>So far apart, large dots lie beside each other.</summary>
    public static float BreadthOf(STICKER_TYPE type) => DotBreadth * Pattern(type).Max(dot => dot.Scale);

    /// <summary>A dot that comes to lie on a smaller one takes its place.</summary>
    public static bool Hides(DotsData dot, DotsData other) =>
        new Vector2(dot.pos.x - other.pos.x, dot.pos.y - other.pos.y).Length() is var away
        && (away < 0.01f || other.scale.x <= dot.scale.x && away < Overlap * (dot.scale.x + other.scale.x));

    static (float X, float Y, float Scale)[] Pattern(STICKER_TYPE type) =>
        type switch
        {
            STICKER_TYPE.DOT_1 => [(0, 0, 1)],
            STICKER_TYPE.DOT_6 => [(0, 0, 2.25f)],
            STICKER_TYPE.DOT_4_1 => [(-2 * Size, 0, 1.2f), (-Size, 0, 0.75f), (0, 0, 0.75f), (Size, 0, 1.2f)],
            STICKER_TYPE.DOT_4_2 => [(-Half, -Size, 1), (0, 0, 0.85f), (Half, Size, 0.7f), (Size, 2 * Size, 0.55f)],
            STICKER_TYPE.DOT_7 => Flower,
            STICKER_TYPE.DOT_5 =>
            [
                .. Flower,
                (-Size, -2 * Size, 0.5f),
                (Size, -2 * Size, 0.5f),
                (2 * Size, 0, 0.5f),
                (Size, 2 * Size, 0.5f),
                (-Size, 2 * Size, 0.5f),
                (-2 * Size, 0, 0.5f),
            ],
            STICKER_TYPE.DOT_9 =>
            [
                .. Flower,
                (0, -2 * Size, 1),
                (-Half, -Size, 0.75f),
                (-Size, 0, 1),
                (0, 0, 0.5f),
                (Size, 0, 1),
                (Half, Size, 0.75f),
                (0, 2 * Size, 1),
            ],
            _ => [],
        };

    static (float X, float Y, float Scale)[] Flower { get; } =
    [
        (-Half, -Size, 0.75f),
        (Half, -Size, 0.75f),
        (-Half, Size, 0.75f),
        (Half, Size, 0.75f),
        (-Size, 0, 0.75f),
        (Size, 0, 0.75f),
        (0, 0, 1.5f),
    ];
}
