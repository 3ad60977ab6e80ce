namespace Corvanta.Look.Screens;

/// <summary>The sheet that covers a change of scene. It is cream, to be dyed; its stars and the hearts of its torn edges are not.</summary>
public static class CoverParts
{
    /// <summary>How far an edge and its shadow reach beyond the screen.</summary>
    public const float EdgeWidth = 230;

    const float Overlap = 24;

    public static Sheet Sheet { get; } = new("cover");

    /// <summary>Its pivot is the screen's upper left.</summary>
    public static Sprite Middle { get; } = Sheet.Add("middle", DrawMiddle, area: Sheet.WholeScreen);

    public static Sprite Windmill { get; } = Sheet.Add("windmill", c => Controls.Windmill(c, 0, 0, 130), lift: 10);

    public static IReadOnlyList<Sprite> Stars { get; } =
    [
        PinnedStar(Colour.Marigold, 58),
        PinnedStar(Colour.Egg, 34),
        PinnedStar(Colour.Marigold, 30),
        PinnedStar(Colour.Rose, 44),
        PinnedStar(Colour.Lilac, 32),
    ];

    /// <summary>Left and right, each with its pivot at the top of the screen, at X.</summary>
    public static IReadOnlyList<(Sprite Heart, Sprite Edge, float X)> Edges { get; } =
    [Side("left", -1, 0), Side("right", 1, Screen.Width)];

    static (Sprite, Sprite, float) Side(string name, int side, float x)
    {
        var area = new SKRect(-Overlap * side, 0, EdgeWidth * side, Screen.Height).Standardized;
        return (
            Sheet.Add($"{name} heart", c => c.Cut(Tear(side, 128, 5, 7), Colour.Cream, 16), area: area),
            Sheet.Add($"{name} edge", c => c.Cut(Tear(side, 104, 11, 4.5f), Colour.Cream, 0), area: area),
            x
        );
    }

    static SKPath Tear(int side, float reach, int seed, float roughness)
    {
        var shape = D($"M-90 -120 H{reach} q-70 230 -14 420 t10 330 t-34 340 t52 350 H-90Z");
        return Wobble(Wobble(Move(shape, 0, 0, flip: side < 0), 2 * roughness, seed, 70), roughness, seed + 1, 13);
    }

    static void DrawMiddle(SKCanvas c) =>
        c.Cut(Box(-60, -60, Screen.Width + 120, Screen.Height + 120, 0), Colour.Cream, 0);

    static Sprite PinnedStar(string colour, float size) =>
        Sheet.Add(
            $"star {colour} {size}",
            c =>
            {
                c.Cut(Star(0, 0, size), colour, 0);
                c.Cut(Star(0, 0, size * .55f, rot: -54), Tone(colour, .45f), 2);
                c.Brad(0, 0, size / 8);
            },
            lift: 5
        );
}
