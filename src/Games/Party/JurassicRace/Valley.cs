using Corvanta.Games.Party;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.JurassicRace;

/// <summary>The country of the race, from the volcano to the ferns before the child's nose.</summary>
static class Valley
{
    /// <summary>The width of the pictures whose edges meet, and of the rest of the rows, in units.</summary>
    public const float Wide = 16;
    public const float CloudPitch = 15;
    public const float PalmPitch = 12.5f;
    public const float BushPitch = 11;
    public const float FernPitch = 19;

    public static readonly Sheet Sheet = new("jurassic-valley");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: new SKRect(0, 0, 1920, 760));
    public static readonly Sprite Volcano = Sheet.Add("volcano", DrawVolcano);
    public static readonly Sprite Clouds = Sheet.Add("clouds", DrawClouds, area: new SKRect(0, 0, 1800, 360));
    public static readonly Sprite Hills = Sheet.Add("hills", DrawHills, area: new SKRect(-1, 360, 1921, 760));
    public static readonly Sprite Palms = Sheet.Add("palms", DrawPalms, area: new SKRect(-200, 120, 1700, 640));
    public static readonly Sprite Bushes = Sheet.Add("bushes", DrawBushes, area: new SKRect(-200, 340, 1600, 700));
    public static readonly Sprite Ground = Sheet.Add("ground", DrawGround, area: new SKRect(-1, 500, 1921, 1200));
    public static readonly Sprite Ferns = Sheet.Add("ferns", DrawFerns, area: new SKRect(-200, 940, 1500, 1200));

    // Far to near.
    static readonly string[] earth = ["#E9E79A", "#CFDC74", "#AFC75C"];

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#CFE3B4", "#F4EDBE", 760);
        c.LampGlow(1920, 1200);
    }

    static void DrawClouds(SKCanvas c)
    {
        foreach (
            var (x, y, size, colour) in new[]
            {
                (240, 150, .62f, Colour.Rose),
                (760, 230, .86f, Colour.Cream),
                (1180, 110, .5f, Colour.Rose),
                (1580, 190, .74f, Colour.Cream),
            }
        )
            Props.Cloud(c, x, y, size, -40, colour);
    }

    static void DrawVolcano(SKCanvas c)
    {
        var rock = Tone(Colour.Plum, .16f);
        c.Cut(
            D("M-350 20 Q-158 -60 -100 -346 Q0 -374 100 -346 Q158 -60 358 20Z"),
            rock,
            9,
            Flecks(Tone(rock, .25f), 90, 8)
        );
        c.Cut(
            D(
                "M-104 -332 Q0 -400 104 -332 Q96 -262 78 -275 Q60 -290 52 -220 Q42 -158 20 -226 Q10 -275 -16 -252 "
                    + "Q-36 -136 -56 -248 Q-70 -304 -86 -275 Q-100 -262 -104 -332Z"
            ),
            Colour.Coral,
            4,
            Dots(Colour.Marigold, 7, 36, .5f)
        );
    }

    static void DrawHills(SKCanvas c)
    {
        c.TornWide(
            Backdrop.HillShape(0, 452, 160, 440, 480, 486, 820, 430, 1180, 478, 1500, 436, 1760, 452, 1920, 452),
            "#B7D09A",
            8,
            7,
            Leaves("#9DBF8E", 66, .4f)
        );
        c.TornWide(
            Backdrop.HillShape(0, 540, 260, 520, 620, 556, 1000, 516, 1400, 552, 1760, 530, 1920, 530),
            "#9DBF8E",
            8,
            7,
            Leaves("#7FA878", 60, .4f)
        );
    }

    static void DrawPalms(SKCanvas c)
    {
        foreach (var (x, y, size) in new[] { (180, 610, .62f), (620, 590, .44f), (1230, 620, .74f) })
            Props.Palm(c, x, y, size, Tone(Colour.Moss, .1f));
    }

    static void DrawBushes(SKCanvas c)
    {
        foreach (
            var (x, width, height, tone) in new[]
            {
                (60, 210, 120, 0f),
                (330, 170, 84, .16f),
                (620, 230, 130, .06f),
                (900, 160, 76, .18f),
                (1130, 200, 108, .1f),
            }
        )
            c.Cut(Leafy(x, 640, width, height, 11, x), Tone(Colour.Moss, tone), 7, Leaves(Colour.Leaf, 40, .4f));
    }

    static void DrawGround(SKCanvas c)
    {
        foreach (var (i, lane) in Places.Lanes.Index())
        {
            var edge = 600 - lane * Screen.PixelsPerUnit - 150;
            c.TornWide(
                Backdrop.HillShape(0, edge, 480, edge + 6, 960, edge - 6, 1440, edge + 6, 1920, edge),
                earth[i],
                9,
                7,
                Flecks(Tone(earth[i], -.25f), 110, 7, i + 4)
            );
            DrawMarks(c, edge, earth[i]);
        }
    }

    // What tells how fast it goes.
    static void DrawMarks(SKCanvas c, float edge, string soil)
    {
        for (var step = 0; step < 12; step++)
            DrawFootprint(c, 80 + step * 160, edge + (step % 2 == 0 ? 88 : 124), Tone(soil, -.2f));
        for (var i = 0; i < 6; i++)
            c.Cut(Box(100 + i * 320, edge + 20, 130, 17, 8), Colour.Cream, 2);
        foreach (var (x, y, size) in new[] { (230, 160, .6f), (820, 64, .5f), (1370, 168, .55f), (1700, 60, .45f) })
            Props.Grass(c, x + edge % 120, edge + y, size, Tone(Colour.Moss, .12f));
        foreach (
            var (x, y, colour) in new[] { (520, 166, Colour.Rose), (1120, 60, Colour.Cream), (1590, 170, Colour.Lilac) }
        )
            Props.Flower(c, x - edge % 130, edge + y, .62f, colour);
    }

    // Many have run here before.
    static void DrawFootprint(SKCanvas c, float x, float y, string colour)
    {
        c.Fill(Oval(x, y, 15, 9), colour, .5f);
        for (var toe = -1; toe <= 1; toe++)
            c.Fill(Oval(x + 22 - Math.Abs(toe) * 4, y + toe * 9, 8, 4), colour, .5f);
    }

    static void DrawFerns(SKCanvas c)
    {
        foreach (
            var (x, size, turn, colour) in new[]
            {
                (160, .44f, -46, "#1F3F4A"),
                (230, .52f, 4, "#2A4A50"),
                (300, .42f, 50, "#1F3F4A"),
                (1120, .4f, -34, "#2A4A50"),
                (1180, .46f, 30, "#1F3F4A"),
            }
        )
            Props.Fern(c, x, 1290, size, turn, colour);
    }
}
