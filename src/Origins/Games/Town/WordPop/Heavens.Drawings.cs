using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.WordPop;

static partial class Heavens
{
    const string Night = "#2A2150";
    const string Day = "#8CC4D6";
    const string Haze = "#CFE8DC";

    static void DrawSpace(SKCanvas c)
    {
        c.Cut(Box(-80, -130, 2080, 1420, 0), Night, 0, Flecks(Colour.Sand, 170, 6, 5), 0);
        c.Fill(
            Blob("-100 300, 400 130, 900 260, 1400 60, 2000 160, 2000 420, 1400 420, 900 560, 400 440, -100 620"),
            "#5E3D84",
            .7f,
            40
        );
        c.Fill(Blob(300, 700, 800, 560, 1500, 640, 1900, 520, 1900, 760, 1300, 860, 700, 800), "#8A4A78", .5f, 44);
        for (var ring = 0; ring < 3; ring++)
            c.Ink(Oval(960, 500, 560 + ring * 180, 250 + ring * 96), "#8C78C0", 5, .4f - ring * .1f);
        c.Cut(Oval(1560, 1010, 150), "#E6B9B4", 9, Flecks("#C98F98", 30, 9));
        c.Ink(Move(Oval(0, 0, 240, 46), 1560, 1010, 1, -14), Colour.Marigold, 13, .8f);
        c.Cut(Oval(330, 1060, 96), "#9DB7C8", 7, Stripes("#7E9CB4", 14, 40, 12, .6f));
        c.LampGlow(Screen.Width, Screen.Height);
    }

    // Its upper edge is a bank of clouds, through which one comes down from space.
    static void DrawSky(SKCanvas c)
    {
        Backdrop.Hills(c, "#B9A0D3", 10, 7, null, -50, -84, -40, -90, -52, -86, -46);
        Backdrop.Hills(c, Day, 10, 7, null, 10, -22, 24, -14, 20, -26, 12);
        using (
            var air = SKShader.CreateLinearGradient(
                new(0, 60),
                new(0, 1100),
                [Faint(Haze, 0), Rgb(Haze)],
                SKShaderTileMode.Clamp
            )
        )
        using (var paint = new SKPaint { Shader = air })
            c.DrawRect(-80, 60, 2080, 1220, paint);
        Props.Sun(c, 960, 430, 128, 10);
        foreach (
            var (x, y, size) in new[]
            {
                (250f, 960f, 1.5f),
                (1640f, 1010f, 1.7f),
                (1180f, 860f, .9f),
                (620f, 1080f, 1.1f),
            }
        )
            Props.Cloud(c, x, y, size, 10, "#E9F3EA");
        c.LampGlow(Screen.Width, Screen.Height);
    }

    // Its upper edge is torn, too: it looks in below the sky.
    static void DrawPark(SKCanvas c)
    {
        Backdrop.Hills(c, Haze, 10, 7, null, -40, -66, -30, -70, -44, -50, -30);
        Props.Sun(c, 1420, 330, 84, -8);
        Props.Cloud(c, 520, 380, .9f, -8, "#EEF6E8");
        Props.Cloud(c, 1120, 470, .7f, -8, "#EEF6E8");
        Backdrop.Hills(c, "#B9DC9C", 8, 7, Leaves("#A5CC86", 54, .5f), 640, 590, 620, 600, 640, 610, 600);
        foreach (
            var (x, y, size, isOak) in new[]
            {
                (420f, 664f, .56f, false),
                (700f, 650f, .66f, true),
                (1240f, 652f, .6f, false),
                (1500f, 660f, .7f, true),
            }
        )
            Props.Tree(c, x, y, size, isOak ? "#8CC07C" : "#A9CF76", isOak ? 0 : 2, "#A98A70");
        Backdrop.Hills(c, "#8CC465", 12, 8, Leaves("#79B254", 50, .5f), 780, 770, 700, 690, 700, 770, 780);
        foreach (
            var (x, y, colour) in new[]
            {
                (380f, 1010f, Colour.Coral),
                (700f, 1120f, Colour.Cream),
                (1330f, 1040f, Colour.Marigold),
                (1560f, 1150f, Colour.Cream),
                (300f, 1160f, Colour.Lilac),
            }
        )
            Props.Flower(c, x, y, .8f, colour);
        c.LampGlow(Screen.Width, Screen.Height);
    }

    // Between two poles hang the lines on which the crows sit.
    static void DrawLines(SKCanvas c)
    {
        for (var row = 0; row < 3; row++)
            c.Ink(D($"M232 {LineAt(row) - 6} Q960 {LineAt(row) + 16} 1688 {LineAt(row) - 6}"), Colour.Cream, 6);
        foreach (var x in (int[])[232, 1688])
        {
            c.Ground(x, 952, 120, .3f);
            c.Cut(Box(x - 15, 170, 30, 784, 10), "#A87850", 8, Wood(Colour.Bark, 9, .4f, true));
            c.Cut(Oval(x, 166, 24), Colour.Coral, 4);
        }
    }

    static void DrawSwing(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            c.Ink(Line(side * 74, -SwingLength * Screen.PixelsPerUnit, side * 74, 0), Colour.Sand, 6);
        c.Cut(Box(-96, -10, 192, 30, 12), Colour.Marigold, 7, Wood(Colour.Bark, 9, .4f));
        foreach (var side in (int[])[-1, 1])
            c.Brad(side * 74, 4, 7);
    }

    // It grows to the right from the shoulder.
    static void DrawWing(SKCanvas c)
    {
        foreach (var (angle, tone) in new[] { (-118f, .2f), (-98f, 0f), (-76f, -.16f) })
            c.Cut(Move(Faces.Feather(150, 34), 0, 0, 1, angle), Tone(Colour.Egg, tone), 4);
        c.Brad(6, 0, 7);
    }

    static void DrawRock(SKCanvas c, float r, string colour, int cracks, string eyes)
    {
        var outline = new[]
        {
            (0f, -1f),
            (.72f, -.8f),
            (1, -.1f),
            (.7f, .74f),
            (-.1f, 1),
            (-.8f, .6f),
            (-1.04f, -.2f),
            (-.66f, -.8f),
        };
        c.Cut(
            Blob([.. outline.SelectMany(point => (float[])[r * point.Item1, r * point.Item2])]),
            colour,
            8,
            Flecks(Tone(colour, .35f), 16, r * .08f)
        );
        foreach (var (x, y, size) in new[] { (-.5f, -.5f, .2f), (.62f, -.34f, .14f), (-.5f, .64f, .14f) })
            c.Hole(Oval(x * r, y * r, size * r, size * r * .86f), Tone(colour, -.28f), 4);
        foreach (var side in (int[])[-1, 1])
            Faces.Eye(c, side * r * .3f, r * .04f, r * .19f, eyes);
        Faces.Lips(c, 0, r * .44f, r * .17f, cracks > 0 ? "o" : "smile");
        for (var crack = 0; crack < cracks; crack++)
            c.Cut(
                Move(D("M4 -98 l20 0 l-8 24 l12 10 l-20 34 l0 -26 l-12 -10Z"), crack * 30 - 10, 0, r / 100),
                Tone(colour, -.5f),
                1
            );
    }

    static void DrawCloud(SKCanvas c, string colour, string eyes)
    {
        c.Cut(
            Join(
                Oval(-66, 14, 58, 44),
                Oval(-18, -22, 66, 56),
                Oval(52, -8, 62, 52),
                Oval(82, 22, 40, 32),
                Box(-108, 10, 224, 46, 23)
            ),
            Tone(colour, -.12f),
            8
        );
        c.Cut(
            Join(Oval(-74, 26, 42, 28), Oval(-20, 8, 56, 40), Oval(40, 16, 52, 36), Box(-104, 22, 190, 32, 16)),
            colour,
            3
        );
        foreach (var side in (int[])[-1, 1])
        {
            Faces.Eye(c, side * 28, 4, 13, eyes);
            Faces.Blush(c, side * 54, 22, 11);
        }
        Faces.Lips(c, 0, 26, 10, eyes == "wide" ? "o" : "smile");
    }

    static void DrawCrow(SKCanvas c, float flap, string eyes)
    {
        using var _ = c.At(0, 0, .86f);
        c.Cut(Move(Faces.Feather(96, 26), -60, -6, 1, 76), "#4A3E6E", 4);
        foreach (var side in (int[])[-8, 12])
            c.Cut(Strip(D($"M{side} 22 v24 h12"), 6), Colour.Marigold, 2);
        c.Cut(Blob(-66, -6, -30, -46, 30, -50, 66, -16, 40, 26, -20, 30), "#5A4C80", 7, Leaves("#4A3E6E", 24, .5f));
        c.Cut(Oval(52, -36, 38, 36), "#5A4C80", 5);
        c.Cut(Poly(6, 80, -46, 126, -28, 82, -20), Colour.Marigold, 4);
        c.Cut(Oval(58, -42, 17), Colour.Cream, 2);
        Faces.Eye(c, 60, -42, 10, eyes);
        foreach (var (angle, tone) in new[] { (58f, -.1f), (74f, 0f), (90f, .12f) })
            c.Cut(Move(Faces.Feather(104, 26), 6, -22, 1, angle - flap * 1.3f), Tone("#4A3E6E", tone), 4);
    }

    static void DrawRainbow(SKCanvas c)
    {
        string[] bands = [Colour.Coral, Colour.Marigold, "#F6DD8C", Colour.Leaf, Colour.Teal, Colour.Lilac];
        foreach (var (number, colour) in bands.Index())
        {
            var r = 700 - 44 * number;
            c.Cut(Strip(D($"M{-r} 0 A{r} {r * .8f} 0 0 1 {r} 0"), 46, false), colour, 3);
        }
    }

    static void DrawLittleStar(SKCanvas c)
    {
        c.Cut(Star(0, 0, 62, 5, .56f, -90, 14), Colour.Marigold, 6);
        foreach (var side in (int[])[-1, 1])
            Faces.Eye(c, side * 15, 0, 8, "happy");
        Faces.Lips(c, 0, 14, 7, "smile");
    }

    static void DrawParachute(SKCanvas c)
    {
        foreach (var x in (int[])[-86, -30, 30, 86])
            c.Ink(Line(x, -150, x * .5f, -64), Colour.Cream, 4);
        c.Cut(
            D("M-96 -146 A96 84 0 0 1 96 -146 Q64 -164 32 -146 Q0 -164 -32 -146 Q-64 -164 -96 -146Z"),
            Colour.Coral,
            5,
            Stripes(Colour.Cream, 14, 44, 90, .8f)
        );
    }
}
