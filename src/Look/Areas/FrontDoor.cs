using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>The house where Robin lives, seen from outside.</summary>
public static class FrontDoor
{
    /// <summary>Front door: open 0 … 1, knock = the ring lifts. Origin: middle of the sill. 500 × 650.</summary>
    public static void Door(
        SKCanvas c,
        float x,
        float y,
        float s = 1,
        float open = 0,
        float knock = 0,
        string col = Colour.Coral
    ) =>
        Turn(
            c,
            x,
            y,
            0,
            () =>
            {
                Cut(c, Arch(0, 0, 372, 600), Colour.Cream, 10, Stripes(Colour.Sand, 5, 26, 90, .6f));
                Hole(
                    c,
                    Arch(0, 0, 306, 562),
                    "#FFE2A0",
                    16,
                    () =>
                    {
                        if (open <= 0)
                            return;
                        Stripes("#F7CF88", 26, 58, 0, .5f)(c, new SKRect(-160, -570, 160, 0));
                        Thread(c, -74, -570, -440, -74);
                        Cut(
                            c,
                            D("M-116 -370 Q-112 -436 -74 -440 Q-36 -436 -32 -370 Q-74 -386 -116 -370Z"),
                            Colour.Marigold,
                            6,
                            Stripes(Colour.Coral, 6, 22, 0, .5f)
                        );
                        Cut(c, Oval(-74, -370, 14), Colour.Cream, 1);
                        Cut(c, Box(-170, -70, 340, 90, 0), "#B57A5C", 4, Wood(Colour.Bark, 18, .3f));
                        foreach (int m in new[] { -1, 1 })
                            Cut(c, Box(26 + m * 74 - 7, -110, 14, 84, 3), Colour.Bark, 4);
                        Cut(c, Box(-74, -122, 200, 20, 7), Colour.Kraft, 6, Wood(Colour.Bark, 7));
                        Robin.Front.Draw(
                            c,
                            26,
                            -120,
                            .64f,
                            new Pose
                            {
                                Eyes = "happy",
                                Mouth = "open",
                                Lx = -.5f,
                            }
                                .Turn("armL", 74)
                                .Turn("foreL", 70)
                                .Turn("head", -4)
                        );
                    }
                );
                if (open > 0)
                    Shine(c, Arch(0, 0, 300, 558), .9f);
                if (open > .05f)
                {
                    float u = -153 - 104 * open;
                    Cut(
                        c,
                        Poly(7, -155, 0, -155, -462, u, -462 - 46 * open, u, 44 * open),
                        col,
                        14,
                        Stripes(Tone(col, -.25f), 5, 26, 0, .55f)
                    );
                    Brad(c, u + 20, -210, 10);
                }
                else
                {
                    Cut(c, Arch(0, 0, 306, 562), col, 5, Stripes(Tone(col, -.25f), 5, 61, 0, .55f));
                    Cut(c, Scallop(0, -404, 76, 14, .05f), Colour.Cream, 6);
                    Hole(c, Oval(0, -404, 56), GlowColour("#FFE2A0"), 6);
                    Cut(c, Join(Box(-4, -460, 8, 112, 1), Box(-56, -408, 112, 8, 1)), Colour.Cream, 2);
                    Cut(c, Scallop(0, -222, 84, 12, .07f), Colour.Marigold, 7);
                    Cut(c, Oval(0, -222, 66), Tone(Colour.Marigold, .35f), 2);
                    Turn(
                        c,
                        0,
                        -262,
                        -22 * knock,
                        () =>
                        {
                            Cut(
                                c,
                                Minus(Oval(0, 46, 46), Oval(0, 46, 27)),
                                Colour.Teal,
                                7 + 8 * knock,
                                Dots(Colour.Egg, 3, 16)
                            );
                            Brad(c, 0, 2, 13);
                        }
                    );
                    Cut(c, Box(-100, -84, 200, 44, 8), Tone(col, -.18f), 3);
                    Cut(c, Box(-46, -70, 92, 15, 6), Colour.Marigold, 3);
                }
                Cut(c, Box(-216, -8, 432, 26, 7), Colour.Kraft, 8, Wood(Colour.Bark, 8));
                Cut(c, Box(-250, 14, 500, 30, 8), Tone(Colour.Kraft, -.14f), 8, Wood(Colour.Bark, 9));
            },
            s,
            s
        );

    /// <summary>Porch lamp on its bracket; on = turned on. 140 × 160.</summary>
    public static void Lamp(SKCanvas c, float x, float y, float s, bool on) =>
        Turn(
            c,
            x,
            y,
            0,
            () =>
            {
                Cut(c, Box(-15, -34, 30, 74, 9), "#3F5560", 5);
                Cut(c, Strip(D("M0 0 Q40 -40 66 -8"), 11), "#3F5560", 4);
                if (on)
                {
                    Fill(c, Oval(66, 74, 128), "#FFE9B0", .13f);
                    Fill(c, Oval(66, 74, 92), "#FFE9B0", .16f);
                }
                Cut(c, Poly(5, 24, 26, 108, 26, 94, 122, 38, 122), "#3F5560", 7);
                var p = Poly(4, 34, 34, 98, 34, 86, 114, 46, 114);
                if (on)
                    Lit(c, p, "#FFE9B0");
                else
                    Cut(c, p, "#BFCBBB", 1.5f);
                Cut(c, Box(63, 34, 6, 82, 1), "#3F5560", 1);
                Cut(c, D("M12 30 Q46 14 54 -8 H78 Q86 14 120 30Z"), "#3F5560", 6);
                Cut(c, Oval(66, -10, 8), Colour.Marigold, 2);
            },
            s,
            s
        );

    /// <summary>The bush beside the door: shake 0 … 1, somebody may sit in it. 380 × 230.</summary>
    public static HidingPlace Bush(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null) =>
        Make(
            c,
            x,
            y,
            s,
            q,
            [0, 20, 0, -92, .9f],
            k =>
            {
                float t = MathF.Sin(k.T * 7) * 4;
                Ground(c, 0, 0, 330);
                Turn(
                    c,
                    0,
                    0,
                    t,
                    () =>
                        Cut(
                            c,
                            And(Leafy(0, -70, 160, 116, 10, 4), Box(-200, -400, 400, 404, 30)),
                            Tone(k.A(Colour.Moss), -.16f),
                            7,
                            Leaves(Colour.Moss, 36, .5f)
                        )
                );
                k.Hide();
                Turn(
                    c,
                    0,
                    0,
                    -t,
                    () =>
                    {
                        Cut(
                            c,
                            And(Leafy(-74, -28, 104, 78, 9, 8), Box(-220, -400, 260, 406, 30)),
                            k.A(Colour.Moss),
                            8,
                            Leaves(Colour.Leaf, 38, .5f)
                        );
                        Cut(
                            c,
                            And(Leafy(82, -22, 100, 70, 8, 12), Box(-30, -400, 260, 408, 30)),
                            Tone(k.A(Colour.Moss), .15f),
                            8,
                            Leaves(Colour.Pine, 38, .35f)
                        );
                        for (int i = 0; i < 7; i++)
                        {
                            float u = -136 + i * 45;
                            float v = -34 - i * 37 % 46;
                            Cut(c, Scallop(u, v, 14, 6, .2f), i % 2 == 0 ? Colour.Cream : k.B(Colour.Rose), 3);
                            Cut(c, Oval(u, v, 5), Colour.Marigold, 1, null, 0);
                        }
                    }
                );
            }
        );

    /// <summary>Round window with curtains, as in the room behind it. 280 × 300.</summary>
    public static void Window(SKCanvas c, float x, float y, float s, Action<SKCanvas>? inside = null) =>
        Turn(
            c,
            x,
            y,
            0,
            () =>
            {
                Cut(c, Oval(0, 0, 142), Colour.Bark, 8, Wood(Colour.Ink, 13, .3f));
                Cut(c, Oval(0, 0, 130), Colour.Cream, 4);
                Hole(
                    c,
                    Oval(0, 0, 112),
                    GlowColour("#FFE2A0", .95f),
                    10,
                    () =>
                    {
                        inside?.Invoke(c);
                        foreach (int m in new[] { -1, 1 })
                        {
                            c.Save();
                            c.Scale(m, 1);
                            Cut(
                                c,
                                D("M-120 -120 H-14 Q-26 -40 -74 -4 Q-62 50 -78 120 H-124Z"),
                                Colour.Coral,
                                6,
                                Stripes(Tone(Colour.Coral, -.25f), 6, 19, 4, .4f)
                            );
                            c.Restore();
                        }
                    }
                );
                Cut(c, Box(-112, 116, 224, 40, 7), Colour.Kraft, 8, Wood(Colour.Bark, 9));
                Cut(c, Leafy(0, 108, 104, 20, 10, 3), Colour.Moss, 4, Leaves(Colour.Leaf, 22, .5f));
                for (int i = 0; i < 7; i++)
                    Cut(
                        c,
                        Scallop(-84 + i * 28, 100 - i % 2 * 12, 14, 6, .2f),
                        i % 3 == 0 ? Colour.Cream
                            : i % 3 == 1 ? Colour.Marigold
                            : Colour.Lilac,
                        3
                    );
            },
            s,
            s
        );

    /// <summary>The house by day or night; open swings the door.</summary>
    public static void Picture(SKCanvas c, float open)
    {
        float W = 1920;
        float H = 1200;
        SkyPaper(c, W, "#A9D8D0", "#F8EBCB", "#4A549C", "#9A93C8", null, 700);
        if (Night)
        {
            NightStars(c, 0, W, 19);
            FullMoon(c, 250, 240, 78);
        }
        else
        {
            Props.Sun(c, 250, 240, 72);
            Props.Cloud(c, 60, 420, .8f);
        }
        Props.Cloud(c, 1760, 260, .9f, -40, Night ? Colour.Lilac : Colour.Cream);
        TornWide(
            c,
            Blob(
                "-80 640, 160 560, 380 620, 700 560, 1200 600, 1560 560, 1800 590, 2000 540, 2000 1300, " + "-80 1300"
            ),
            "#B9CFC6",
            9,
            8
        );
        TornWide(
            c,
            Blob(-80, 730, 200, 690, 460, 720, 900, 700, 1500, 720, 1760, 680, 2000, 700, 2000, 1300, -80, 1300),
            "#93BC9C",
            10,
            8,
            Leaves("#7FAE8C", 50, .4f)
        );
        Props.Tree(c, 120, 800, .86f, Tone(Colour.Moss, .16f), 2);
        Props.Tree(c, 250, 810, .66f, Tone(Colour.Leaf, -.06f), 0);
        Props.Tree(c, 1800, 800, 1f, Tone(Colour.Moss, .12f), 1);
        TornWide(
            c,
            Blob(-80, 850, 300, 820, 900, 830, 1500, 820, 2000, 840, 2000, 1300, -80, 1300),
            Tone(Colour.Leaf, .08f),
            12,
            8,
            Leaves(Colour.Moss, 50, .35f)
        );
        // the house: egg blue boards under a teal roof
        Cut(c, Box(1290, 70, 92, 250, 6), "#C98A72", 9, SmallBricks(Colour.Sand, 34, 20, .6f));
        Cut(c, Box(1276, 56, 120, 26, 7), Colour.Cream, 5);
        Turn(c, 1336, 58, 0, () => Faces.Curl(c, Colour.Cream, 1.9f));
        Ground(c, 1000, 986, 1180, .3f);
        Cut(
            c,
            Poly(8, 440, 984, 440, 470, 1000, 40, 1560, 470, 1560, 984),
            "#F4DDB2",
            16,
            (k, b) =>
            {
                for (float v = 60; v < 990; v += 44)
                {
                    Fill(k, Box(400, v, 1200, 4, 0), Colour.Kraft, .34f);
                }
            }
        );
        Cut(c, Box(440, 906, 1120, 80, 4), "#B9A4BE", 6, SmallBricks(Colour.Cream, 74, 36, .45f));
        Cut(c, Strip(D("M356 520 L1000 26 L1644 520"), 88), Colour.Teal, 14, RoofTiles(Tone(Colour.Teal, -.35f), 36));
        Cut(c, Strip(D("M384 566 L1000 94 L1616 566"), 13), Colour.Cream, 5);
        Cut(c, Scallop(1000, 232, 66, 14, .05f), Colour.Coral, 6);
        Hole(c, Oval(1000, 232, 48), GlowColour("#FFE2A0"), 6, () => Cut(c, Star(1000, 233, 36), Colour.Marigold, 2));
        Window(c, 640, 700, .88f);
        Window(c, 1384, 700, .88f);
        Door(c, 1008, 960, 1f, open * .92f, open > 0 ? 0 : .5f);
        Lamp(c, 1218, 440, .96f, Night);
        // path of stepping stones
        foreach (
            var (x, y, r) in new[]
            {
                (1014f, 1030f, 100f),
                (950f, 1074f, 112f),
                (1050f, 1118f, 126f),
                (940f, 1172f, 150f),
            }
        )
        {
            Cut(
                c,
                Blob(
                    $"{x - r} {y}, {x - r * .6f} {y - r * .17f}, {x + r * .2f} {y - r * .2f}, "
                        + $"{x + r} {y - r * .04f}, {x + r * .7f} {y + r * .17f}, {x - r * .3f} {y + r * .2f}"
                ),
                "#E5D3C2",
                5,
                Flecks(Colour.Kraft, 24, 3)
            );
        }
        if (open > 0)
        {
            Fill(c, D("M880 1000 L820 1210 H1330 L1150 1000Z"), "#FFE9B0", .4f, 6);
            Shine(c, D("M880 1000 L820 1210 H1330 L1150 1000Z"), .32f);
        }
        Bush(
            c,
            1450,
            1040,
            1.16f,
            Peek(Colour.Lilac, -.8f, Night ? "happy" : "wide", Night ? "smile" : "o", "leafhat", .92f)
        );
        Bush(c, 640, 1024, .7f, new PieceLook(A: Colour.Leaf, B: Colour.Coral));
        Props.PostBox(c, 1730, 1060, 1.1f);
        Pot(c, 1268, 1012, 1.35f, Colour.Teal, Colour.Coral);
        Ground(c, 390, 1128, 240);
        Pellix.Front.Draw(
            c,
            390,
            1130,
            1.36f,
            new Pose
            {
                Lx = .9f,
                Ly = -.2f,
                Eyes = open > 0 ? "happy" : "open",
                Mouth = open > 0 ? "open" : "smile",
            }
                .Turn("armR", open > 0 ? -120 : -74)
                .Turn("head", 4)
                .Turn("armL", open > 0 ? 40 : 8)
        );
        foreach (
            var (x, y, k) in new[]
            {
                (150f, 1050f, Colour.Rose),
                (190f, 1070f, Colour.Cream),
                (640f, 1130f, Colour.Marigold),
                (1580f, 1130f, Colour.Cream),
                (1616f, 1118f, Colour.Rose),
            }
        )
            Props.Flower(c, x, y, 1.05f, k);
        LeafFrame(c, W, "#1F3F4A", "#2A2A4C", true);
        AreaLight(c, W, H, .4f, .3f);
    }
}
