using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "kerala" and everything in it. Colours: lime, lagoon.</summary>
public static class KeralaWorld
{
    /// <summary>Cantilevered net: dips and comes up with fish. 590 × 480.</summary>
    public static void FishingNet(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        foreach (int k in new[] { -60, 60 })
            c.Cut(Box(k - 8, -120, 16, 150, 4), Colour.Bark, 5);
        c.Cut(Box(-100, -130, 200, 20, 5), Colour.Kraft, 5, Wood(Colour.Bark, 7));
        using (c.At(0, -130, rot: 16 * MathF.Sin(t * 3.14f)))
        {
            c.Cut(Join(Strip(Line(-20, 0, 250, -310), 14), Strip(Line(20, 0, -210, -160), 14)), Colour.Bark, 5);
            c.Ink(Line(-210, -160, 0, -250), Colour.Cream, 3);
            c.Ink(Line(0, -250, 250, -310), Colour.Cream, 3);
            c.Cut(Strip(Line(0, 0, 0, -256), 12), Colour.Bark, 4);
            for (int i = 0; i < 3; i++)
                c.Cut(Oval(-190 + i * 16, -120 + i * 22, 13), "#A99CB4", 3);
            var n = D("M130 -170 Q250 -330 370 -170 Q350 -90 250 -76 Q150 -90 130 -170Z");
            c.Save();
            c.ClipPath(n);
            for (int i = -14; i < 22; i++)
            {
                c.Ink(Line(100 + i * 22, -340, 200 + i * 22, -60), Colour.Cream, 2.4f, .8f);
                c.Ink(Line(200 + i * 22, -340, 100 + i * 22, -60), Colour.Cream, 2.4f, .8f);
            }
            c.Restore();
            c.Ink(n, Colour.Kraft, 8);
            if (t > .4f)
                foreach (int i in new[] { 0, 1, 2 })
                    Zoo.Fish(
                        c,
                        210 + i * 40,
                        -110 - i % 2 * 24,
                        .42f,
                        i % 2 == 0 ? Colour.Coral : Colour.Marigold,
                        Colour.Cream
                    );
        }
    }

    /// <summary>Houseboat of the window game: its woven shutters open on pictures. 950 × 510.</summary>
    public static void Houseboat(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s, 1.6f * MathF.Sin(t * 6));
        c.Cut(
            D("M-470 -150 Q-440 -60 -300 -44 H300 Q440 -60 480 -170 Q460 40 300 60 H-290 Q-440 50 -470 -150Z"),
            "#6B4350",
            10,
            Stripes("#8A5C64", 4, 22, 90, .5f)
        );
        c.Cut(Box(-300, -250, 600, 216, 6), "#E9C48A", 7, Check(Colour.Kraft, 20, .5f));
        string[] pic = ["fish", "sun", "boat", "cat"];
        for (int i = 0; i < 4; i++)
        {
            float u = -222 + i * 148;
            c.Cut(Box(u - 60, -220, 120, 150, 8), Colour.Cream, 4);
            using (c.InHole(Box(u - 48, -208, 96, 126, 5), "#FFE9B8", 6))
                c.Sticker(pic[i], u, -144, 76, 0, 3);
            float z = 1 - .8f * (i % 2 == 0 ? t : t * .7f);
            using (c.At(u, -208))
            {
                c.Scale(1, z);
                c.Cut(
                    Box(-48, 0, 96, 126, 5),
                    new[] { Colour.Coral, Colour.Teal, Colour.Marigold, Colour.Plum }[i],
                    5,
                    Stripes(
                        Tone(new[] { Colour.Coral, Colour.Teal, Colour.Marigold, Colour.Plum }[i], .35f),
                        6,
                        20,
                        90,
                        .6f
                    )
                );
            }
        }
        c.Cut(
            D(
                "M-350 -236 C-340 -420 -200 -450 0 -452 C200 -450 340 -420 350 -236 Q280 -262 210 -238 Q140 -262 70 -238 Q0 -262 -70 -238 Q-140 -262 -210 -238 Q-280 -262 -350 -236Z"
            ),
            "#C98F4E",
            10,
            (k, b) =>
            {
                for (int i = 1; i < 7; i++)
                    k.Ink(D($"M-360 {-230 - i * 32} Q0 {-262 - i * 34} 360 {-230 - i * 32}"), Colour.Bark, 4, .45f);
                for (int i = -8; i <= 8; i++)
                    k.Ink(D($"M{i * 44} -230 Q{i * 40} -360 {i * 26} -452"), Colour.Bark, 3, .35f);
            }
        );
        c.Cut(Craft.Arch(0, -330, 110, 90), Tone("#C98F4E", -.3f), 4);
        c.Cut(Star(0, -366, 22, 8, .6f), Colour.Marigold, 3);
    }

    public static WorldScene Scene =>
        new(
            "IndiaKerala",
            "Kerala backwaters",
            "bright lime and lagoon blue morning, saffron and brick red",
            [
                Sky("#D9F0D2", "#F9F0B8", 560),
                Sheet(c =>
                {
                    Props.Sun(c, 1370, 190, 70);
                    c.TornWide(
                        Blob(-80, 520, 300, 470, 700, 500, 1100, 480, 1500, 500, 2000, 470, 2000, 1320, -80, 1320),
                        "#B5D784",
                        8,
                        7,
                        Leaves("#9CC56E", 44, .4f)
                    );
                    for (int i = 0; i < 9; i++)
                        Palm(
                            c,
                            330 + i * 158,
                            540 + i * 13 % 22,
                            .36f + i * 7 % 4 * .04f,
                            0,
                            "#8CBF6A",
                            i % 2 == 0 ? 40 : -40
                        );
                    Waves(c, 560, "#8AD0BC", 30, 170, 12);
                    Waves(c, 660, "#5DBDB2", 110, 190, 16);
                }),
                Tap("fishing net", "comes up with fish", (c, t) => FishingNet(c, 250, 740, 1.04f, t)),
                Game(
                    "houseboat",
                    "its windows open",
                    (c, t) =>
                    {
                        Houseboat(c, 1100, 880, 1.06f, t);
                        PlaySign(c, 610, 730, .95f, 120, t, -6);
                    }
                ),
                Sheet(c =>
                {
                    Waves(c, 900, "#37A0A0", 60, 200, 22);
                }),
                Tap(
                    "snake boat",
                    "races",
                    (c, t) =>
                    {
                        using var _ = c.At(790 + 24 * t, 986, .7f);
                        for (int i = 0; i < 5; i++)
                            c.Cut(
                                Strip(Line(-120 + i * 60, -20, -150 + i * 60 + 30 * MathF.Sin(t * 9), 56), 7),
                                Colour.Kraft,
                                3
                            );
                        c.Cut(
                            D(
                                "M-290 -110 Q-270 -10 -180 0 H190 Q300 -8 330 -190 Q350 40 200 40 H-190 Q-290 30 -290 -110Z"
                            ),
                            Colour.Ink,
                            7,
                            Dots(Colour.Marigold, 5, 34, .9f)
                        );
                        c.Cut(Oval(330, -190, 17), Colour.Marigold, 4);
                    }
                ),
                Tap(
                    "otter",
                    "dives up",
                    (c, t) =>
                    {
                        c.Save();
                        c.ClipRect(new SKRect(0, 0, W, 1006));
                        Zoo.Sit(c, 1130, 1090 - 60 * t, .9f, Zoo.Otter, t);
                        c.Restore();
                    }
                ),
                Sheet(c =>
                {
                    Waves(c, 1000, "#278A90", 120, 220, 24);
                    c.TornWide(
                        Blob(-80, 1020, 160, 1010, 380, 1070, 520, 1180, 560, 1320, -80, 1320),
                        "#6FAE54",
                        11,
                        8,
                        Leaves("#4E8F48", 44, .5f)
                    );
                    c.TornWide(
                        Blob(1180, 1320, 1240, 1150, 1420, 1070, 1700, 1030, 2000, 1010, 2000, 1320),
                        "#6FAE54",
                        11,
                        8,
                        Leaves("#4E8F48", 44, .5f)
                    );
                }),
                Sheet(c =>
                {
                    Palm(c, 1840, 1070, 1.56f, 0, "#3F8A4E", -110);
                    Props.BigLeaf(c, -20, 1260, 1.2f, 26, "#2F6E48");
                    Props.BigLeaf(c, 120, 1290, .9f, 48, "#2C4A58");
                }),
                Sheet(c => c.Cut(Box(1316, 1010, 18, 200, 4), Colour.Bark, 5)),
                Tap("kingfisher", "flashes its wings", (c, t) => Zoo.Bird(c, 1326, 1014, 1.1f, Zoo.Kingfisher, t)),
                Tap(
                    "meal on a banana leaf",
                    "steams",
                    (c, t) =>
                    {
                        using var _ = c.At(1560, 1130, 1.1f);
                        c.Fill(Oval(6, 8, 190, 30), "#23163A", .3f, 7);
                        c.Cut(
                            D("M-200 0 Q-100 -52 40 -48 Q170 -44 210 -4 Q120 40 -40 36 Q-150 34 -200 0Z"),
                            Colour.Moss,
                            5,
                            (k, b) =>
                            {
                                k.Ink(D("M-196 0 Q0 -16 206 -4"), Colour.Leaf, 5);
                                for (int i = 0; i < 12; i++)
                                    k.Ink(
                                        Line(-160 + i * 30, -2, -140 + i * 30, -40 + i % 2 * 70),
                                        Colour.Leaf,
                                        2.4f,
                                        .6f
                                    );
                            }
                        );
                        c.Cut(Leafy(-10, -22, 62, 30, 10, 3, .04f), Colour.Cream, 5, Dots(Colour.Sand, 2, 9, .8f));
                        if (t > .4f)
                            AreaParts.Face(c, -10, -24, 8, "happy", "open", 2);
                        c.Cut(Oval(84, -14, 30, 17), Colour.Marigold, 4);
                        c.Cut(Oval(140, -8, 24, 14), Colour.Coral, 4);
                        c.Cut(Oval(-98, -8, 30, 16), Colour.Leaf, 4);
                        Steam(c, -10, -70, .8f, t);
                    }
                ),
                Tap(
                    "chenda drum",
                    "beats",
                    (c, t) => Drum(c, 390, 1160, 1.2f, Colour.Coral, Colour.Marigold, t, 150, 60)
                ),
                Fact(1800, 1120, 130, 80),
                Fact(250, 1060, 110, 60, 3),
            ],
            .56f,
            .1f
        );
}
