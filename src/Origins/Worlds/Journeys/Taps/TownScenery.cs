using Corvanta.Look.Areas;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.LoadingScreens;

/// <summary>A town on a feast night.</summary>
static class TownScenery
{
    public static readonly Sheet Sheet = new("journey-town");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite Town = Sheet.Add("town", DrawTown, area: new(0, 560, Screen.Width, Screen.Height));
    public static readonly Sprite Roofs = Sheet.Add("roofs", DrawRoofs, area: new(0, 860, Screen.Width, Screen.Height));

    public static readonly Sprite[] Rockets =
    [
        .. new[] { Colour.Coral, Colour.Marigold, Colour.Egg }.Select(paper =>
            Sheet.Add($"rocket {paper}", c => DrawRocket(c, paper), lift: 7)
        ),
    ];

    /// <summary>Drawn with lights, as fireworks are.</summary>
    public static readonly Sprite[] Drawings =
    [
        Add(
            "cat",
            Colour.Marigold,
            "M-130 60 Q-160 -60 -130 -170 L-60 -110 Q0 -130 60 -110 L130 -170 Q160 -60 130 60 Q80 130 0 130 Q-80 130 -130 60Z",
            "M-60 -20 l1 34",
            "M60 -20 l-1 34",
            "M-34 60 Q0 90 34 60"
        ),
        Add("heart", Colour.Rose, "M0 140 C-250 -20 -130 -180 0 -70 C130 -180 250 -20 0 140Z"),
        Add("fish", Colour.Egg, "M-60 0 Q20 -130 150 0 Q20 130 -60 0 L-160 -80 L-140 0 L-160 80Z", "M80 -30 l1 12"),
        Add(
            "flower",
            Colour.Lilac,
            "M0 -50 C-60 -190 60 -190 0 -50 C130 -140 180 -40 50 0 C180 60 110 160 20 50 C40 190 -80 180 -30 50 C-150 130 -180 20 -50 0 C-170 -60 -110 -150 0 -50Z"
        ),
        Add(
            "smile",
            "#FFE59A",
            "M0 -140 A140 140 0 1 0 .1 -140Z",
            "M-46 -50 l1 40",
            "M46 -50 l-1 40",
            "M-74 40 Q0 120 74 40"
        ),
    ];

    static Sprite Add(string name, string paper, params string[] lines) =>
        Sheet.Add(
            name,
            c =>
            {
                c.Fill(Oval(0, 0, 190), paper, .22f, 46);
                foreach (var line in lines)
                    DrawLights(c, D(line), paper);
            }
        );

    static void DrawLights(SKCanvas c, SKPath line, string paper)
    {
        const float gap = 30;
        using var measure = new SKPathMeasure(line);
        var count = Math.Max(2, (int)(measure.Length / gap));
        for (var i = 0; i < count; i++)
        {
            var at = measure.GetPosition(measure.Length * i / count);
            c.Cut(Oval(at.X, at.Y, 11), i % 3 == 0 ? Colour.Cream : paper, 2);
        }
    }

    static void DrawSky(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#3A2A5C", "#A8577A", end: 1100);
        for (var i = 0; i < 30; i++)
            c.Cut(Craft.Star(i * 257 % 1900 + 10, i * 149 % 640 + 30, 5 + i % 3 * 3), "#F2D9C8", 1);
        c.LampGlow(Screen.Width, Screen.Height, .5f, .5f, .5f);
    }

    static void DrawTown(SKCanvas c)
    {
        string[] walls = ["#6A3E70", "#7C4773", "#5C3A6C"];
        for (var i = 0; i < 10; i++)
        {
            var (x, height) = (60 + i * 204, 250 + i * 83 % 160);
            c.Cut(Box(x - 92, 1160 - height, 184, 600, 5), walls[i % 3], 6);
            c.Cut(
                Poly(6, x - 112, 1166 - height, x, 1080 - height, x + 112, 1166 - height),
                Tone(walls[i % 3], -.2f),
                6
            );
            foreach (var side in new[] { -38, 38 })
                c.Fill(Box(x + side - 20, 1210 - height, 40, 54, 14), "#FFD58C");
        }
        Props.Bunting(c, -20, 800, 960, 790, 90, 12, 1);
        Props.Bunting(c, 960, 790, 1940, 800, 90, 12, 1);
    }

    static void DrawRoofs(SKCanvas c)
    {
        foreach (
            var (x, width, paper) in new[]
            {
                (250f, 720f, "#4A2E5E"),
                (1660f, 700f, "#52335F"),
                (930f, 860f, "#3C2752"),
            }
        )
        {
            c.Cut(
                Poly(10, x - width / 2, 1260, x - width * .4f, 1030, x + width * .4f, 1030, x + width / 2, 1260),
                paper,
                12,
                AreaParts.RoofTiles("#7A5284", 46, .4f)
            );
            c.Cut(Box(x - width * .42f, 1014, width * .84f, 28, 12), Tone(paper, .16f), 6);
        }
    }

    static void DrawRocket(SKCanvas c, string paper)
    {
        c.Cut(D("M-22 70 Q0 170 0 170 Q0 170 22 70Z"), Colour.Marigold, 3);
        c.Cut(D("M-11 70 Q0 130 0 130 Q0 130 11 70Z"), Colour.Cream, 2);
        foreach (var side in new[] { -1, 1 })
            c.Cut(Poly(5, side * 30, 10, side * 70, 80, side * 30, 66), Tone(paper, -.25f), 4);
        c.Cut(Box(-42, -56, 84, 132, 14), paper, 7, Stripes(Tone(paper, .35f), 10, 34, 25, .6f));
        c.Cut(Poly(8, -54, -50, 0, -130, 54, -50), Tone(paper, -.2f), 6);
        AreaParts.Face(c, 0, -6, 9, "open", "o");
    }
}
