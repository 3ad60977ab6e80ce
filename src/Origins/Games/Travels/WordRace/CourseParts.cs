using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>What both courses have, each in its own colours. Drawings count 120 pixels to the unit.</summary>
static class CourseParts
{
    public const float Lane = 120 * Course.LaneWidth;
    public const float Width = 3 * Lane + 40;

    /// <summary>Drawn beyond the screen's edge, where the next stretch lies on it.</summary>
    public static readonly SKRect Stretch = new(0, -3, 1920, 1203);

    static readonly float[] middles = [-Lane, 0, Lane];

    /// <summary>A wavy edge, of which the waves come to rest where two stretches meet.</summary>
    /// <param name="from">So far beside the middle the sheet ends; without it, it reaches below the course.</param>
    public static SKPath Verge(int side, float from = 0)
    {
        var points = new List<float> { 960 + side * from, 1500, 960 + side * from, -300 };
        for (float y = -300; y <= 1500; y += 60)
        {
            var wave = 14 * MathF.Cos(MathF.Tau * y / 600) + 8 * MathF.Cos(MathF.Tau * y / 240);
            points.AddRange([960 + side * (Width / 2 + 46 + wave), y]);
        }
        return Poly(6, [.. points]);
    }

    public static void DrawWall(SKCanvas c, string stone, string joints)
    {
        c.Cut(Minus(Box(-1000, -520, 2000, 520, 8), Openings(0)), stone, 10, Prints.Bricks(joints, 104, 50, .6f));
        for (var x = -990; x < 1000; x += 144)
            c.Cut(Box(x, -566, 92, 64, 6), Tone(stone, .12f), 7);
        c.Cut(Box(-1000, -512, 2000, 24, 6), Tone(stone, .4f), 5);
        c.Cut(Minus(Openings(44), Openings(0)), Tone(stone, .35f), 6);
    }

    public static void DrawInside(SKCanvas c, string depth, string floor)
    {
        c.Fill(Openings(12), depth);
        foreach (var x in middles)
            c.Cut(Poly(4, x - 150, 0, x + 150, 0, x + 104, -96, x - 104, -96), floor, 0);
    }

    public static void DrawFinish(SKCanvas c, string dark, string light)
    {
        const int Squares = 24;
        const float Square = Width / Squares;
        for (var row = 0; row < 3; row++)
        for (var place = 0; place < Squares; place++)
            c.Cut(
                Box(-Width / 2 + place * Square, -row * Square, Square, Square, 2),
                (row + place) % 2 == 0 ? dark : light,
                1
            );
    }

    /// <summary>Lamps all round one opening.</summary>
    public static void DrawLamps(SKCanvas c) =>
        c.Cut(Minus(Arch(0, 4, 382, 350), Arch(0, 4, 306, 312)), Colour.Cream, 4, Dots(Colour.Marigold, 11, 38, 1));

    static SKPath Openings(float wider) => Join([.. middles.Select(x => Arch(x, 4, 306 + wider, 312 + wider / 2))]);
}
