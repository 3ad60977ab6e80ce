using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>The toys that stay: each made of what others have thrown away, about 230 wide, on its foot.</summary>
static class ToyDrawings
{
    const string Tin = "#C9C3D2";

    /// <summary>By their numbers in what is stored of a family.</summary>
    public static readonly IReadOnlyList<(string Name, Action<SKCanvas> Draw)> All =
    [
        ("castle", DrawCastle),
        ("rocket", DrawRocket),
        ("caterpillar", DrawCaterpillar),
        ("dog", DrawDog),
        ("balloon", DrawBalloon),
        ("flowers", DrawFlowers),
        ("boat", DrawBoat),
    ];

    // Cardboard.
    static void DrawCastle(SKCanvas c)
    {
        foreach (var side in (int[])[-74, 74])
        {
            c.Cut(
                Box(side - 30, -170, 60, 170, 4),
                Colour.Kraft,
                6,
                Stripes(Tone(Colour.Kraft, -.15f), 4, 17, 90, .5f)
            );
            c.Cut(
                Poly(4, side - 42, -166, side, -236, side + 42, -166),
                Colour.Coral,
                5,
                Dots(Colour.Cream, 4, 22, .8f)
            );
        }
        c.Cut(
            Poly(
                3,
                "-80 0, -80 -120, -54 -120, -54 -104, -28 -104, -28 -120, 0 -120, 0 -104, 28 -104, 28 -120, 54 -120, 54 -104, 80 -104, 80 0"
            ),
            Tone(Colour.Kraft, .2f),
            7
        );
        c.Cut(D("M-26 0 V-40 Q-26 -70 0 -70 Q26 -70 26 -40 V0Z"), Colour.Bark, 3);
    }

    // A plastic bottle.
    static void DrawRocket(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(D($"M{side * 30} -90 Q{side * 100} -60 {side * 92} 0 L{side * 34} -26Z"), Colour.Coral, 5);
        TrashDrawings.Draw(c, "water bottle", 0, -14, 1.7f);
        c.Cut(Oval(0, -110, 23), Colour.Marigold, 4);
        c.Cut(Oval(0, -110, 14), Colour.Cream, 2);
        foreach (var x in (int[])[-5, 6])
            Faces.Eye(c, x, -112, 4, "open");
        c.Cut(D("M-24 -12 Q-20 16 0 30 Q20 16 24 -12Z"), "#F0B040", 3);
    }

    // An egg box.
    static void DrawCaterpillar(SKCanvas c)
    {
        for (var i = 4; i >= 0; i--)
        {
            var (x, y) = (-92 + i * 44, -40 - MathF.Abs(MathF.Sin(i * 1.1f)) * 24);
            c.Cut(Strip(Line(x, y + 20, x, -2), 8), Colour.Bark, 2);
            c.Cut(Oval(x, y, 34), i % 2 == 0 ? "#A9C46A" : "#8FB35A", 5, Flecks(Colour.Cream, 12, 5, i));
        }
        c.Cut(Oval(-98, -76, 44), "#BBD07C", 6);
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Strip(D($"M{-98 + side * 15} -112 q{side * 5} -26 {side * 17} -32"), 6), Colour.Bark, 2);
            c.Cut(Oval(-98 + side * 33, -146, 9), Colour.Coral, 2);
        }
        Faces.WideFace(c, -98, -82, 10, Faces.Mood("open", "smile"), 17, 2f, 1f);
    }

    // Two tins.
    static void DrawDog(SKCanvas c)
    {
        foreach (var leg in (int[])[-60, -26, 36, 70])
            c.Cut(Box(leg - 10, -46, 20, 46, 6), "#A59CB8", 4);
        c.Cut(Strip(D("M84 -84 q30 -10 26 -48"), 9), Tin, 3);
        c.Cut(Box(-76, -110, 164, 76, 12), Colour.Teal, 6, Stripes(Colour.Cream, 7, 150, 90));
        foreach (var rim in (int[])[-80, 76])
            c.Cut(Box(rim, -104, 15, 64, 5), Tin, 3);
        c.Cut(Box(-122, -182, 96, 84, 16), "#D5D0DC", 7, Stripes(Colour.Cream, 3, 13, 0, .6f));
        foreach (var ear in (int[])[-128, -20])
            c.Cut(Oval(ear, -160, 17, 32), Colour.Coral, 4);
        Faces.WideFace(c, -74, -148, 10, Faces.Mood("open", "open"), 18, 2.2f, 1.1f);
    }

    // A light bulb.
    static void DrawBalloon(SKCanvas c)
    {
        c.Cut(Strip(D("M-26 -100 L-20 -44 M26 -100 L20 -44"), 4), Colour.Bark, 2);
        var bulb = Move(D("M-18 0 Q-46 -30 -46 -62 A46 46 0 0 1 46 -62 Q46 -30 18 0Z"), 0, -92, 1.5f);
        c.Cut(bulb, "#FBE0A0", 7, Stripes(Colour.Coral, 15, 46, 0, .55f));
        c.Cut(Poly(7, -34, -48, 34, -48, 25, 0, -25, 0), Colour.Kraft, 5, Check(Colour.Bark, 15, .5f));
    }

    // Bottle caps.
    static void DrawFlowers(SKCanvas c)
    {
        TrashDrawings.Draw(c, "green bottle", 0, 0, 1.05f);
        foreach (
            var (turn, length, cap) in ((float, float, string)[])
                [(-34, 70, Colour.Marigold), (0, 77, Colour.Coral), (34, 70, Colour.Lilac)]
        )
            using (c.At(0, -120, rot: turn))
            {
                c.Cut(Strip(Line(0, 10, 0, -length), 7), Tin, 3);
                c.Cut(Scallop(0, -length * 1.2f, 33, 9, .14f), cap, 4);
                c.Cut(Oval(0, -length * 1.2f, 12), Colour.Cream, 2);
            }
    }

    // A milk carton.
    static void DrawBoat(SKCanvas c)
    {
        c.Cut(Strip(Line(0, -60, 0, -230), 9), Colour.Coral, 4, Stripes(Colour.Cream, 6, 14, 20, .9f));
        c.Cut(D("M8 -222 Q98 -170 92 -82 H8Z"), Colour.Cream, 5, Dots(Colour.Teal, 6, 30, .7f));
        c.Cut(D("M-8 -200 Q-72 -150 -70 -82 H-8Z"), Tone(Colour.Rose, .2f), 5);
        c.Cut(D("M-110 -66 H110 L76 0 H-76Z"), Colour.Teal, 8, Stripes(Tone(Colour.Teal, .3f), 8, 30, 90, .6f));
        c.Cut(Oval(0, -34, 17), Colour.Marigold, 3);
    }
}
