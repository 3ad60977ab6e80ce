using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "savanna" and everything in it. Colours: honey, wine.</summary>
public static class SavannaWorld
{
    /// <summary>An umbrella acacia. 550 × 440.</summary>
    public static void Acacia(SKCanvas c, float x, float y, float s, string leaf, string bark)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 150);
        c.Cut(
            Join(
                Strip(D("M0 0 Q-10 -120 4 -200"), 34),
                Strip(D("M0 -150 Q-60 -230 -150 -270 M2 -190 Q-10 -250 -40 -300 M4 -170 Q60 -240 160 -280"), 20)
            ),
            bark,
            7,
            Wood(Colour.Ink, 10, .3f, true)
        );
        Crown(-130, -284, 130, -.12f);
        Crown(140, -296, 140, -.05f);
        Crown(0, -330, 170, .06f);

        void Crown(float left, float top, float width, float light) =>
            c.Cut(
                And(Leafy(left, top, width, 56, 11, (int)width), Box(left - 220, top - 100, 440, 120, 10)),
                Tone(leaf, light),
                7,
                Leaves(Tone(leaf, .25f), 36, .5f)
            );
    }

    static void DrawEvening(SKCanvas c)
    {
        c.Thread(760, -40, 200);
        c.Thread(1160, -40, 200);
        c.Cut(Oval(960, 470, 330), "#FBE3A0", 12, AreaParts.Rings(Colour.Cream, 960, 470, 330, 330, 5, .6f));
        Props.Cloud(c, 1420, 230, .9f, -40, "#F7CBA0");
        Props.Cloud(c, 430, 210, .8f, -40, "#F7CBA0");
        c.TornWide(
            Poly(
                20,
                "-80 690, 120 600, 420 596, 470 660, 900 680, 1300 650, 1360 560, 1660 560, "
                    + "1720 640, 2000 660, 2000 1000, -80 1000"
            ),
            "#B96A6E",
            9,
            7
        );
        c.TornWide(
            Blob(-80, 740, 300, 700, 800, 720, 1300, 700, 2000, 730, 2000, 1320, -80, 1320),
            "#D98A4E",
            10,
            8,
            Stripes("#E9A963", 5, 30, 90, .4f)
        );
        Acacia(c, 620, 742, .36f, "#8A4A50", "#6B3A50");
        Acacia(c, 1300, 742, .42f, "#8A4A50", "#6B3A50");
    }

    static void DrawZebras(SKCanvas c, float t)
    {
        Zoo.Stand(c, 330, 770, .58f, Zoo.Zebra, t);
        Zoo.Stand(c, 150, 790, .66f, Zoo.Zebra, t * .6f);
    }

    static void DrawPlain(SKCanvas c) =>
        c.TornWide(
            Blob(-80, 900, 300, 880, 700, 900, 1100, 930, 1500, 880, 2000, 860, 2000, 1320, -80, 1320),
            "#C2703F",
            12,
            8,
            Stripes("#D98A4E", 5, 32, 90, .4f)
        );

    static void DrawGiraffe(SKCanvas c, float t)
    {
        PlaySign(c, 1480, 560, 1, 330, t, 6);
        Zoo.Stand(c, 1240, 990, 1.3f, Zoo.Giraffe, 2 * t, 250, 170);
    }

    // It stands beyond the right edge, and its branch comes in.
    static void DrawNearTree(SKCanvas c)
    {
        c.Cut(
            Join(
                Strip(D("M2000 700 Q1900 560 1890 300 Q1886 170 1800 70"), 60),
                Strip(D("M1890 340 Q1800 280 1600 300"), 30)
            ),
            "#5A3348",
            10,
            Wood(Colour.Ink, 14, .35f, true)
        );
        Crown(1800, 90, 240);
        Crown(1640, 270, 130);

        void Crown(float left, float top, float width) =>
            c.Cut(
                And(Leafy(left, top, width, 70, 12, (int)width), Box(left - 300, top - 120, 600, 142, 12)),
                "#6B6A48",
                9,
                Leaves("#94904F", 44, .5f)
            );
    }

    /// <summary>They hang from a branch; one bird always looks out, the others when t rises. 220 × 220.</summary>
    static void DrawWeaverNests(SKCanvas c, float x, float y, float s, float t)
    {
        using var _ = c.At(x, y, s);
        Nest(-76, 60, t, swing: 0);
        Nest(0, 112, MathF.Max(.7f, t), swing: 1);
        Nest(78, 46, t, swing: 2);

        void Nest(float left, float thread, float birdUp, float swing)
        {
            using var _ = c.At(left, 0, rot: 8 * MathF.Sin(t * 6 + swing));
            c.Ink(Line(0, 0, 0, thread), Colour.Bark, 4);
            c.Cut(
                D(
                    $"M0 {thread - 6} C54 {thread + 6} 56 {thread + 100} 0 {thread + 104} C-56 {thread + 100} -54 {thread + 6} 0 {thread - 6}Z"
                ),
                "#D9A860",
                6,
                (nest, _) =>
                {
                    for (var straw = 0; straw < 9; straw++)
                        nest.Ink(D($"M-50 {thread + straw * 13} q50 {straw % 2 * 26 - 12} 100 0"), Colour.Bark, 3, .4f);
                }
            );
            using var hole = c.InHole(Oval(0, thread + 62, 24), "#3A2540", 5);
            if (birdUp > 0)
                WeaverBird(c, thread + 92 - 24 * birdUp);
        }
    }

    static void WeaverBird(SKCanvas c, float y)
    {
        c.Cut(Oval(0, y, 22, 24), Colour.Marigold, 2);
        Faces.Eye(c, -8, y - 6, 5, "open");
        Faces.Eye(c, 8, y - 6, 5, "open");
        c.Cut(Poly(2, -5, y, 5, y, 0, y + 8), Colour.Ink, 1);
    }

    static void DrawLion(SKCanvas c, float t)
    {
        Zoo.Stand(c, 340, 1090, 1.26f, Zoo.Lion, t, 0, 54);
        if (t <= .3f)
            return;
        // Below its nose.
        using var _ = c.At(462, 909, 1.2f, 14 * t);
        c.Cut(Oval(0, 24 + 6 * t, 26, 4 + 16 * t), "#7A2B3C", 2);
        c.Cut(Oval(0, 28 + 12 * t, 15, 1 + 6 * t), Colour.Rose, 1);
    }

    // The middle one always stands.
    static void DrawMeerkats(SKCanvas c, float t)
    {
        const float ground = 1080;
        c.Save();
        c.ClipRect(new SKRect(0, 0, W, ground));
        Meerkat(800, .88f, up: .62f + .38f * t, 0, look: -.6f);
        Meerkat(910, .98f, up: 1, t, look: 0);
        Meerkat(1020, .88f, up: .62f + .38f * t, 0, look: .6f);
        c.Restore();
        c.TornWide(
            Blob(620, 1320, 660, 1120, 760, 1060, 910, 1050, 1060, 1064, 1150, 1130, 1200, 1320),
            "#A85A3C",
            10,
            7,
            Flecks(Colour.Marigold, 60, 6)
        );

        void Meerkat(float x, float size, float up, float nod, float look) =>
            Zoo.Sit(c, x, ground + 130 * (1 - up), size, Zoo.Meerkat, nod, look);
    }

    static void DrawPennyWhistle(SKCanvas c, float t)
    {
        using var _ = c.At(1570, 1088, 1.62f, -8);
        c.Ground(0, 6, 220);
        c.Cut(Box(-120, -14, 240, 28, 9), Colour.Marigold, 6);
        c.Cut(Box(-126, -16, 40, 32, 6), Colour.Coral, 3);
        for (var hole = 0; hole < 6; hole++)
            c.Fill(Oval(-56 + hole * 28, -1, 7, 6), Colour.Ink, .85f);
        Notes(c, 100, -30, t);
    }

    static void DrawNearGrass(SKCanvas c)
    {
        for (var tuft = 0; tuft < 9; tuft++)
        {
            Props.Grass(c, 20 + tuft * 66, 1230 + tuft % 2 * 16, 1.5f, "#5A2F4A", 4);
            Props.Grass(c, 1380 + tuft * 66, 1240 + tuft % 2 * 16, 1.6f, "#5A2F4A", 4);
        }
    }

    public static WorldScene Scene =>
        new(
            "SouthAfrica",
            "South African plains",
            "honey and wine evening behind one huge sun",
            [
                Sky("#F5C26B", "#F0906A", 760),
                Sheet(DrawEvening),
                Tap("zebras", "nod", DrawZebras),
                Tap("elephant", "trumpets", (c, t) => Zoo.Stand(c, 780, 850, 1.2f, Zoo.Elephant, t, 0, 66)),
                Sheet(DrawPlain),
                Game("giraffe", "bends down to you", DrawGiraffe),
                Sheet(DrawNearTree),
                Tap("weaver nests", "birds look out", (c, t) => DrawWeaverNests(c, 1650, 300, 1.06f, t)),
                Tap("lion", "yawns", DrawLion),
                Tap("meerkats", "stand up one by one", DrawMeerkats),
                Tap("penny whistle", "plays a tune", DrawPennyWhistle),
                Fact(1290, 1110, 160, 90),
                Fact(1790, 930, 130, 80, 3),
                Sheet(DrawNearGrass),
            ],
            .5f,
            .34f,
            .8f
        );
}
