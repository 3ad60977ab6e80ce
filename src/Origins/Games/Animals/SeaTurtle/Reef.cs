using Corvanta.Look.Classic.BunnyGarden;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>The sea: what is drawn, where it stands, and how deep it is.</summary>
static class Reef
{
    /// <summary>Orders, back to front.</summary>
    public const int Far = 2;
    public const int Giants = 4;
    public const int Middle = 6;
    public const int Octopus = 8;
    public const int Sand = 10;
    public const int Clam = 12;
    public const int Weeds = 20;
    public const int Fish = 22;
    public const int Turtle = 30;
    public const int Bubbles = 40;
    public const int Counter = 60;

    /// <summary>The sheets of the ground repeat themselves after so many units.</summary>
    public const float Period = 16;

    const string Shallow = "#BFE0B2";

    public static readonly Sheet Sheet = new("turtle reef");

    public static readonly Sprite Water = Sheet.Add("water", DrawWater, area: Sheet.WholeScreen);
    public static readonly Sprite FarHills = Sheet.Add("far hills", DrawFarHills, area: new(-70, 690, 1990, 1200));
    public static readonly Sprite NearHills = Sheet.Add("near hills", DrawNearHills, area: new(-70, 700, 1990, 1200));
    public static readonly Sprite[] Ground =
    [
        Sheet.Add("sand 1", c => DrawSand(c, isSecond: false), area: new(-70, 820, 1990, 1200)),
        Sheet.Add("sand 2", c => DrawSand(c, isSecond: true), area: new(-70, 820, 1990, 1200)),
    ];

    public static readonly Sprite Lid = Sheet.Add("lid", DrawLid, lift: 8);
    public static readonly Sprite Shell = Sheet.Add("clam", DrawClam, lift: 9);
    public static readonly Sprite Bubble = Sheet.Add("bubble", DrawBubble, lift: 7);
    public static readonly Sprite Glow = Sheet.Add("glow", c => GardenParts.Halo(c, 0, 0, 168, "#F7CF7E", 5));
    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -1250, 0));

    public static readonly Sprite Weed = Sheet.Add("weed", DrawWeed, lift: 5);
    public static readonly Sprite Stalk = Sheet.Add("stalk", c => DrawPlant(c, 0, 0, .74f, "#5E8F3C", .8f), lift: 3);

    /// <summary>For the party, with two kinds of filling.</summary>
    public static readonly Sprite[] Rolls =
    [
        Sheet.Add("roll", c => DrawRoll(c, Colour.Coral, Colour.Marigold), lift: 5),
        Sheet.Add("second roll", c => DrawRoll(c, Colour.Lilac, Colour.Rose), lift: 5),
    ];
    public static readonly Sprite Basket = Sheet.Add("basket", DrawBasket, lift: 9);

    public static readonly Sprite Puffer = Sheet.Add("puffer", c => DrawPuffer(c, spikes: .3f), lift: 5);
    public static readonly Sprite Puffed = Sheet.Add("puffed", c => DrawPuffer(c, spikes: 1), lift: 7);
    public static readonly Sprite Star = Sheet.Add("star", DrawStar, lift: 5);
    public static readonly Sprite[] Shoal =
    [
        Sheet.Add("red fish", c => Zoo.Fish(c, 0, 0, .62f, Colour.Coral, Colour.Cream, "long"), lift: 4),
        Sheet.Add("yellow fish", c => Zoo.Fish(c, 0, 0, .62f, Colour.Marigold, Colour.Coral, "round"), lift: 4),
    ];
    public static readonly Sprite Ray = Sheet.Add("ray", c => Look.Worlds.ReefWorld.MantaRay(c, 0, 0, 1.5f), lift: 14);
    public static readonly Sprite Lantern = Sheet.Add("lantern fish", DrawLantern, lift: 5);
    public static readonly Sprite[] SeaHorses =
    [
        Sheet.Add("rose sea horse", c => DrawSeaHorse(c, Colour.Rose), lift: 6),
        Sheet.Add("teal sea horse", c => DrawSeaHorse(c, "#5FB3A8"), lift: 6),
        Sheet.Add("yellow sea horse", c => DrawSeaHorse(c, Colour.Marigold), lift: 6),
    ];
    public static readonly Sprite Whale = Sheet.Add("whale", DrawWhale, lift: 12);
    public static readonly Sprite Fluke = Sheet.Add("fluke", DrawFluke, lift: 10);

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Start = new(-2.9f, 0.1f);
    public static readonly Vector2 CounterPlace = Screen.Spot(330, 108);

    /// <summary>Where the clam stands when she has come to it.</summary>
    public static readonly Vector2 ClamPlace = Screen.Spot(1560, 1140);

    /// <summary>Far from each other, and within her reach.</summary>
    public static readonly Vector2[] BubblePlaces =
    [
        Screen.Spot(1010, 262),
        Screen.Spot(1236, 540),
        Screen.Spot(992, 812),
    ];

    /// <summary>The heights at which weeds float, from the top.</summary>
    public static readonly float[] Rows = [3.1f, 1.95f, 0.8f, -0.36f, -1.5f];

    /// <summary>Plants stand there, and she reaches their tips from as low as she can swim.</summary>
    public static readonly float Bed = Screen.Spot(0, 1135).Y;
    public const float Tips = -2.8f;

    /// <summary>Each dive leads deeper, and the last one up again.</summary>
    public static readonly Rgba[] Light = ["#FFFFFF", "#E6F3EC", "#C6DFE6", "#7688BC", "#A3B4DA", "#D3E6EA"];

    static void DrawWater(SKCanvas c) =>
        Backdrop.Sky(
            c,
            Shallow,
            "#2F8A72",
            1000,
            (canvas, _) =>
            {
                for (var beam = 0; beam < 7; beam++)
                {
                    var x = 290 * beam;
                    canvas.Fill(
                        D($"M{120 + x} -40 L{300 + x} -40 L{40 + .9f * x} 1240 L{-160 + .9f * x} 1240Z"),
                        "#F3F2C4",
                        .16f,
                        12
                    );
                }
            }
        );

    static void DrawFarHills(SKCanvas c) =>
        Backdrop.Hills(c, "#4FA081", 8, 6, null, 850, 850, 780, 860, 740, 800, 730, 850, 850);

    static void DrawNearHills(SKCanvas c)
    {
        Backdrop.Hills(c, "#3A8571", 10, 6, Dots("#4FA081", 6, 50, .5f), 960, 960, 920, 980, 900, 950, 890, 960, 960);
        DrawCoral(c, 310, 1010, 1, "#E79A8E");
        DrawCoral(c, 1180, 1000, .8f, "#D98A92", isMirrored: true);
        DrawCoral(c, 1660, 1000, 1.1f, "#E79A8E", isMirrored: true);
    }

    static void DrawSand(SKCanvas c, bool isSecond)
    {
        Backdrop.Hills(
            c,
            "#E8C88F",
            14,
            8,
            Dots("#CFA468", 4, 40, .5f),
            1070,
            1070,
            1090,
            1050,
            1080,
            1050,
            1090,
            1070,
            1070
        );
        if (isSecond)
        {
            DrawPlant(c, 240, 1150, .9f, "#76A845", 1.4f);
            Props.Rocks(c, 820, 1130, .6f);
            DrawPlant(c, 900, 1150, 1.1f, "#5E8F3C", .4f);
            DrawStar(c, 1420, 1130, .8f, Colour.Lilac);
        }
        else
        {
            DrawPlant(c, 150, 1150, 1.1f, "#5E8F3C", 0);
            DrawStar(c, 620, 1136, .8f, Colour.Coral);
            DrawPlant(c, 1130, 1146, .9f, "#76A845", 2.4f);
            DrawPlant(c, 1240, 1150, 1.1f, "#5E8F3C", 1.2f);
            Props.Rocks(c, 1700, 1136, .5f);
        }
    }

    static void DrawCoral(SKCanvas c, float x, float y, float size, string colour, bool isMirrored = false)
    {
        using var _ = c.At(x, y, isMirrored ? -size : size);
        c.Cut(
            Join(
                Strip(D("M0 10 C-6 -60 10 -120 -10 -200"), 40),
                Strip(D("M0 -60 C50 -80 60 -120 56 -166"), 32),
                Strip(D("M-4 -100 C-56 -110 -70 -150 -66 -186"), 30),
                Strip(D("M50 -110 C84 -110 100 -130 98 -150"), 24)
            ),
            colour,
            8,
            Dots(Tone(colour, .3f), 6, 22, .6f)
        );
    }

    static void DrawPlant(SKCanvas c, float x, float y, float size, string colour, float sway)
    {
        using var _ = c.At(x, y, size);
        for (var leaf = 0; leaf < 6; leaf++)
        {
            var (foot, lean, reach) = (-26 - leaf * 44, 12 * MathF.Sin(1.1f * leaf + sway), 58 - 5 * leaf);
            foreach (var side in (int[])[-1, 1])
                c.Cut(
                    D(
                        $"M{lean} {foot + 16} Q{lean + side * 20} {foot - 34} {lean + side * reach} {foot - 36} Q{lean + side * (reach - 8)} {foot + 8} {lean} {foot + 16}Z"
                    ),
                    Tone(colour, leaf % 2 * .14f),
                    4
                );
        }
        c.Cut(
            Strip(D($"M0 8 Q{20 * MathF.Sin(sway)} -120 {12 * MathF.Sin(6.6f + sway)} -264"), 10),
            Tone(colour, -.2f),
            3
        );
    }

    static void DrawStar(SKCanvas c) => DrawStar(c, 0, 0, 1, Colour.Coral);

    static void DrawStar(SKCanvas c, float x, float y, float size, string colour)
    {
        using var _ = c.At(x, y, size);
        c.Cut(Craft.Star(0, 0, 70, 5, .5f, -90, 18), colour, 6, Dots(Tone(colour, .35f), 5, 18, .8f));
        Faces.Face(c, 0, -4, 9, new Pose { Eyes = "happy" }, 1.5f, 1.8f);
    }

    // Open, it stands on its hinge behind the picture.
    static void DrawLid(SKCanvas c)
    {
        c.Scale(1.2f);
        c.Cut(
            D(
                "M-170 20 C-240 -120 -190 -270 -120 -262 Q-96 -320 -44 -292 Q0 -340 44 -292 Q96 -320 120 -262 C190 -270 240 -120 170 20 Q0 50 -170 20Z"
            ),
            Colour.Lilac,
            0,
            (canvas, _) =>
            {
                for (var rib = -3; rib <= 3; rib++)
                    canvas.Ink(
                        D($"M{rib * 14} 20 Q{rib * 40} -140 {rib * 52} -280"),
                        Tone(Colour.Lilac, -.18f),
                        7,
                        .5f
                    );
            }
        );
        c.Cut(
            D(
                "M-136 14 C-186 -100 -150 -212 -104 -212 Q-80 -250 -38 -234 Q0 -264 38 -234 Q80 -250 104 -212 C150 -212 186 -100 136 14 Q0 34 -136 14Z"
            ),
            Tone(Colour.Lilac, .6f),
            3
        );
    }

    static void DrawClam(SKCanvas c)
    {
        c.Scale(1.2f);
        c.Ground(0, 2, 400);
        c.Cut(
            D("M-196 -84 Q-100 -58 0 -58 Q100 -58 196 -84 Q206 -10 120 2 Q0 22 -120 2 Q-206 -10 -196 -84Z"),
            Tone(Colour.Lilac, -.08f),
            0,
            (canvas, _) =>
            {
                for (var rib = -4; rib <= 4; rib++)
                    canvas.Ink(D($"M{rib * 44} -80 Q{rib * 30} -30 {rib * 20} 10"), Tone(Colour.Lilac, -.3f), 7, .5f);
            }
        );
        for (var lip = -2; lip <= 2; lip++)
            c.Cut(Oval(lip * 70, -74 - 3 * Math.Abs(lip), 40, 15), Tone(Colour.Lilac, .35f), 4);
    }

    static void DrawBubble(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 140), "#BFE6DC", 0, Prints.Ripples(Colour.Cream, 60, .5f));
        c.Cut(Oval(0, 0, 121), Colour.Cream, 2);
        c.Fill(Move(D("M-20 4 Q-12 -22 16 -26 Q4 -10 -4 8 Q-12 14 -20 4Z"), -82, -82, 1.75f), "#FFFFFF", .75f);
    }

    static void DrawWeed(SKCanvas c)
    {
        const string green = "#7DB043";
        c.Scale(1.25f);
        foreach (var (turn, reach) in new[] { (-64f, 50f), (-20f, 62f), (26f, 58f), (70f, 46f) })
            c.Cut(
                Move(
                    D($"M0 8 Q{-reach * .34f} {-reach * .5f} 0 {-reach} Q{reach * .34f} {-reach * .5f} 0 8Z"),
                    0,
                    20,
                    1,
                    turn
                ),
                Tone(green, turn > 0 ? .16f : -.06f),
                4
            );
        c.Cut(Oval(0, 22, 11), Colour.Marigold, 3);
    }

    static void DrawRoll(SKCanvas c, string filling, string other)
    {
        c.Cut(Oval(0, 0, 46), "#41703B", 0, Stripes("#5E8F3C", 4, 12, 30, .5f));
        c.Cut(Oval(0, 0, 35), Colour.Cream, 3);
        c.Cut(Oval(-8, 4, 13), filling, 2);
        c.Cut(Oval(11, -6, 11), other, 2);
        c.Cut(Oval(9, 13, 8), Colour.Leaf, 2);
    }

    static void DrawBasket(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 84, 14, .05f), Colour.Cream, 0);
        c.Cut(Oval(0, 0, 70), Colour.Rose, 3, Dots(Tone(Colour.Rose, .3f), 4, 22, .6f));
    }

    static void DrawPuffer(SKCanvas c, float spikes)
    {
        var size = 1 + .5f * spikes;
        c.Cut(Craft.Star(0, 0, 92 * size, 15, 1 - .25f * spikes, 4, 3), Colour.Marigold, 0);
        c.Cut(Oval(0, 0, 72 * size), Tone(Colour.Marigold, .22f), 4, Dots(Colour.Coral, 6, 30, .4f));
        c.Cut(Move(Poly(6, 0, -8, 48, -34, 40, 0, 48, 34, 0, 10), 74 * size, 0), Colour.Coral, 5);
        var look = spikes < 1 ? new Pose { Eyes = "open" } : new Pose { Eyes = "wide", Mouth = "o" };
        Faces.Face(c, -14, -14, 15 * size, look, 1.8f, 2, .8f);
        c.Cut(Move(D("M0 0 Q34 -14 42 14 Q20 26 0 0Z"), 34 * size, 26), Colour.Coral, 4);
    }

    // The only lamps down there.
    static void DrawLantern(SKCanvas c)
    {
        GardenParts.Halo(c, 96, -92, 62, "#F7CF7E", 4);
        c.Cut(Strip(D("M20 -44 Q40 -116 92 -98"), 7), Colour.Plum, 2);
        c.Cut(Oval(96, -92, 19), "#FFE79A", 3);
        c.Cut(D("M-52 0 Q-92 -44 -114 -36 Q-100 0 -112 38 Q-88 42 -52 0Z"), Tone(Colour.Plum, -.1f), 4);
        c.Cut(
            Blob(-66, 0, -30, -52, 34, -50, 74, -4, 60, 36, 10, 54, -40, 44),
            Colour.Plum,
            0,
            Dots(Colour.Lilac, 5, 26, .6f)
        );
        c.Cut(D("M74 4 Q52 26 22 20 Q44 36 66 26Z"), Colour.Cream, 2);
        Faces.Eye(c, 34, -16, 13, "open");
        Faces.Blush(c, 14, 8, 9);
    }

    static void DrawSeaHorse(SKCanvas c, string colour)
    {
        c.Cut(D("M-30 -70 Q-92 -60 -84 -4 Q-58 -14 -28 -12Z"), Tone(colour, .35f), 3, Stripes(colour, 4, 13, 20, .7f));
        c.Cut(Strip(D("M4 -104 C-40 -80 -46 -20 -12 18 C14 48 6 92 -28 88 C-48 84 -42 58 -24 62"), 46), colour, 0);
        c.Cut(
            Strip(D("M8 -62 C-14 -30 -12 2 8 26"), 22),
            Tone(colour, .5f),
            2,
            Stripes(Tone(colour, .1f), 4, 13, 0, .6f)
        );
        foreach (var (x, y) in new[] { (-20f, -146f), (4f, -156f), (-38f, -122f) })
            c.Cut(Oval(x, y, 13), Tone(colour, -.18f), 3);
        c.Cut(Join(Oval(8, -112, 39, 36), Strip(Line(30, -104, 76, -92), 21)), colour, 5);
        Faces.Eye(c, 18, -118, 12, "open");
        Faces.Blush(c, 4, -98, 8);
    }

    static void DrawWhale(SKCanvas c)
    {
        const string back = "#4C6E93";
        c.Cut(
            D(
                "M-560 20 C-520 -190 -160 -300 180 -270 C420 -250 560 -140 560 -10 C560 120 380 200 60 200 C-240 200 -480 120 -560 20Z"
            ),
            back,
            0,
            Dots(Tone(back, .2f), 9, 74, .5f)
        );
        var belly = D("M-330 120 C-60 80 300 90 556 20 C540 130 380 200 60 200 C-120 200 -250 170 -330 120Z");
        c.Cut(belly, Colour.Cream, 4, Stripes(Tone(back, .45f), 6, 34, 6, .7f));
        c.Cut(D("M-20 110 C-80 190 -70 290 20 340 C90 290 110 190 90 110Z"), Tone(back, -.14f), 9);
        Faces.Eye(c, 372, -46, 24, "happy");
        Faces.Blush(c, 330, 8, 26);
        c.Ink(D("M430 40 Q500 50 548 6"), Colour.Ink, 8);
    }

    static void DrawFluke(SKCanvas c) =>
        c.Cut(
            D("M60 0 C0 -40 -60 -150 -170 -160 C-150 -90 -130 -40 -90 0 C-130 40 -150 90 -170 160 C-60 150 0 40 60 0Z"),
            "#41607F",
            0
        );
}
