using Corvanta.Look.Areas;
using Corvanta.Look.Screens;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds.Travel;

/// <summary>The flight between worlds, and the gate that keeps small children in.</summary>
public static class JourneyPictures
{
    const string Flex = "M520 372 Q800 500 1070 250 Q1340 500 1620 372";

    /// <summary>Where the lights hang over the fort.</summary>
    internal static IEnumerable<SKPoint> Bulbs
    {
        get
        {
            using var flex = new SKPathMeasure(D(Flex));
            for (var i = 0; i < 15; i++)
                yield return flex.GetPosition(flex.Length * (i + .5f) / 15);
        }
    }

    internal static void Fort(SKCanvas c, Action guests)
    {
        c.Cut(
            Box(-20, -20, 1960, 1240, 0),
            "#5E7F74",
            0,
            Both(Shade("#35524F", "#86A08A", 0, 1100), Stripes("#9CB49C", 20, 90, 0, .13f)),
            0
        );
        c.Cut(Box(-40, 960, 2000, 300, 0), "#A86A4E", 10, Wood(Colour.Ink, 26, .2f));
        c.Cut(Box(-40, 940, 2000, 30, 4), Colour.Cream, 5);
        // a tall grown-up has to stay outside: only boots and umbrella are seen
        c.Cut(Poly(6, 96, -40, 190, -40, 182, 900, 112, 900), "#4A5A78", 7, Stripes("#5E7090", 5, 24, 0, .5f));
        c.Cut(Poly(6, 206, -40, 300, -40, 284, 900, 214, 900), "#4A5A78", 7, Stripes("#5E7090", 5, 24, 0, .5f));
        foreach (float x in new[] { 148f, 250f })
        {
            c.Ground(x, 1000, 150);
            c.Cut(D($"M{x - 44} 880 H{x + 38} V950 Q{x + 96} 960 {x + 98} 1000 H{x - 46}Z"), Colour.Bark, 8);
            c.Cut(Box(x - 48, 990, 150, 16, 6), Colour.Ink, 3);
        }
        c.Ground(1060, 1080, 1380);
        foreach (float x in new[] { 520f, 1620f })
        {
            c.Cut(Box(x - 15, 330, 30, 750, 8), Colour.Kraft, 8, Wood(Colour.Bark, 7, .4f, true));
            c.Cut(Oval(x, 326, 27), Colour.Marigold, 5);
        }
        string[] k = ["#D9566A", Colour.Cream, "#EFA79C", Colour.Marigold, "#D9566A", "#F6E3BE"];
        var tent = D(
            "M470 1090 C500 800 500 560 520 360 Q800 470 1070 220 Q1340 470 1620 360 C1640 560 1650 800 1690 1090Z"
        );
        c.Cut(
            tent,
            "#D9566A",
            14,
            (q, b) =>
            {
                for (int i = 0; i < 11; i++)
                for (int j = 0; j < 8; j++)
                {
                    string f = k[(i * 5 + j * 2) % 6];
                    var p = Box(470 + i * 118, 200 + j * 118, 112, 112, 6);
                    q.Fill(p, f);
                    q.Save();
                    q.ClipPath(p);
                    switch ((i + j * 3) % 4)
                    {
                        case 0:
                            Dots(Tone(f, f == Colour.Cream ? -.22f : .4f), 7, 34, .8f)(q, p.Bounds);
                            break;
                        case 1:
                            Stripes(Tone(f, f == Colour.Cream ? -.14f : .3f), 9, 26, 45, .6f)(q, p.Bounds);
                            break;
                        case 2:
                            q.Fill(
                                Star(526 + i * 118, 256 + j * 118, 34),
                                Tone(f, f == Colour.Cream ? -.2f : .4f),
                                .8f
                            );
                            break;
                    }
                    q.Restore();
                }
            }
        );
        using (c.InHole(D("M770 1092 C790 860 880 640 1070 596 C1260 640 1350 860 1370 1092Z"), "#FFD98C", 18))
        {
            c.Fill(Oval(1070, 860, 240, 260), "#FFF3C4", .8f, 50);
            c.Cut(Oval(940, 1080, 170, 70), Colour.Teal, 6, Dots(Colour.Egg, 6, 34));
            c.Cut(Oval(1210, 1084, 170, 66), Colour.Lilac, 6, Stripes(Colour.Cream, 10, 34, 0, .5f));
            guests();
        }
        foreach (int m in new[] { -1, 1 })
            using (c.At(1070 + m * 330, 1094))
            {
                c.Cut(
                    D(
                        $"M0 0 C{-m * 20} -240 {-m * 90} -430 {-m * 322} -500 C{-m * 150} -380 {-m * 120} -200 {-m * 130} -150 C{-m * 80} -100 {-m * 60} -40 {m * 4} 0Z"
                    ),
                    Colour.Cream,
                    9,
                    Stripes("#EFA79C", 12, 40, 0, .7f)
                );
                c.Cut(Scallop(-m * 118, -158, 25, 8, .1f), Colour.Marigold, 5);
            }
        c.Ink(D(Flex), Colour.Ink, 4);
        // sign: for children
        c.Thread(1000, 250, 400);
        c.Thread(1140, 250, 400);
        c.Cut(Box(890, 392, 360, 176, 30), Colour.Cream, 11);
        c.Cut(Box(904, 406, 332, 148, 20), Colour.Teal, 2, Dots(Colour.Egg, 5, 32, .4f));
        for (int i = 0; i < 3; i++)
            Folk.Avatar(c, 968 + i * 102, 480, 46, i * 2 + 1, i == 1 ? Colour.Marigold : Colour.Cream);
        Props.Valance(c, W, 50, "#2C2A4C");
    }
}
