namespace Corvanta.Look.Screens;

/// <summary>The room with Robin's table, and a cupboard with a curtain for Rurizu to hide behind.</summary>
public static class HomeRoomScenery
{
    const float kx = 1402;
    const float ky = 986;

    /// <summary>Back to front: room, curtain, table, leaves, valance. All have their pivot at the screen's upper left.</summary>
    public static readonly Sheet Sheet = Make();

    static Sheet Make()
    {
        var s = new Sheet("home-room");
        s.Add("room", Room, area: Sheet.WholeScreen);
        s.Add(
            "curtain",
            c =>
            {
                Cut(
                    c,
                    D(
                        $"M{kx - 12} {ky - 212} H{kx + 134} L{kx + 136} {ky - 44} Q{kx + 100} {ky - 34} {kx + 66} {ky - 44} Q{kx + 34} {ky - 34} {kx + 14} {ky - 46} Q{kx + 24} {ky - 120} {kx - 12} {ky - 212}Z"
                    ),
                    Colour.Rose,
                    7,
                    Both(Stripes(Colour.Coral, 5, 30, 3, .3f), Dots(Colour.Cream, 4, 26))
                );
                Cut(c, Strip(D($"M{kx - 138} {ky - 212} H{kx + 138}"), 9), Colour.Marigold, 3);
            },
            area: SKRect.Create(kx - 160, ky - 230, 330, 210)
        );
        s.Add("table", Table, area: new(690, 740, 1300, 1110));
        s.Add(
            "leaves",
            c =>
            {
                Props.BigLeaf(c, 1900, 1260, .9f, -30, "#2A2A4C");
                Props.Fern(c, 1800, 1280, .8f, -12, "#1F3F4A", 12);
                Props.BigLeaf(c, 1690, 1300, .5f, -52, "#2A2A4C");
            },
            area: new(1520, 940, 1920, 1200)
        );
        s.Add("valance", c => Props.Valance(c, 1920), area: new(0, 0, 1920, 124));
        return s;
    }

    [Picture("screens/home-room")]
    internal static void Still(SKCanvas c)
    {
        var still = new Tableau(c, Sheet, seconds: 5);
        still.Prop("room");
        still.Actor(Rurizu.Front, kx + 64, ky - 26, .74f);
        still.Prop("curtain");
        still.Prop("table");
        still.Actor(Robin.Front, 985, 830, 1.04f, "wake", from: 3);
        still.Actor(Animals.Cat, 640, 1092, .86f, "surprise", from: 3);
        still.Actor(Pellix.Front, 350, 1312, 1.5f, "wave", from: 2.3f, shadow: false);
        still.Prop("leaves");
        still.Prop("valance");
        FarCorner(c, 1920, 1200);
    }

    static void Room(SKCanvas c)
    {
        const float W = 1920;
        const float H = 1200;
        // wall and floor
        Cut(
            c,
            Box(-20, -20, W + 40, H + 40, 0),
            "#EBC596",
            0,
            Both(Stripes("#F5D9AE", 40, 92, 0, .55f), Leaves(Colour.Kraft, 92, .3f)),
            0,
            .4f
        );
        using (
            var g = SKShader.CreateRadialGradient(
                new(214, 330),
                640,
                [new SKColor(255, 238, 190, 190), new SKColor(255, 238, 190, 0)],
                SKShaderTileMode.Clamp
            )
        )
        using (var gp = new SKPaint { Shader = g })
            c.DrawRect(0, 0, W, H, gp);
        Cut(c, Box(-20, 830, W + 40, 110, 0), "#B98A78", 8, Stripes(Colour.Bark, 4, 62, 0, .35f));
        Cut(c, Box(-20, 818, W + 40, 22, 4), Colour.Cream, 6);
        Cut(
            c,
            Box(-20, 930, W + 40, 300, 0),
            "#965A4C",
            8,
            (k, b) =>
            {
                for (int i = -14; i <= 14; i++)
                    Ink(k, D($"M{960 + i * 110} 920 L{960 + i * 250} 1220"), Colour.Ink, 3, .3f);
                Wood(Colour.Ink, 22, .12f)(k, b);
            }
        );
        // round window
        float wx = 985;
        float wy = 440;
        Cut(c, Oval(wx, wy, 252), Colour.Bark, 10, Wood(Colour.Ink, 14, .3f));
        Cut(c, Oval(wx, wy, 236), Colour.Cream, 4);
        Hole(
            c,
            Oval(wx, wy, 214),
            "#F7C3A6",
            16,
            () =>
            {
                using (
                    var sk = SKShader.CreateLinearGradient(
                        new(0, wy - 210),
                        new(0, wy + 80),
                        [Rgb("#EFAE9C"), Rgb("#FDE3B4")],
                        SKShaderTileMode.Clamp
                    )
                )
                using (var sp = new SKPaint { Shader = sk })
                    c.DrawPaint(sp);
                Fibre(c, 44);
                Props.Sun(c, wx - 110, wy - 96, 44, wy - 300);
                Props.Cloud(c, wx + 96, wy - 110, .66f, wy - 300);
                Torn(
                    c,
                    Blob(
                        $"{wx - 300} {wy + 50}, {wx - 140} {wy + 6}, {wx + 20} {wy + 60}, {wx + 150} {wy + 0}, "
                            + $"{wx + 300} {wy + 50}, {wx + 300} {wy + 300}, {wx - 300} {wy + 300}"
                    ),
                    "#A9CDBD",
                    6,
                    5
                );
                Torn(
                    c,
                    Blob(
                        $"{wx - 300} {wy + 110}, {wx - 60} {wy + 96}, {wx + 120} {wy + 120}, "
                            + $"{wx + 300} {wy + 84}, {wx + 300} {wy + 300}, {wx - 300} {wy + 300}"
                    ),
                    Tone(Colour.Leaf, .2f),
                    7,
                    5
                );
                Props.Tree(c, wx + 150, wy + 120, .42f, Tone(Colour.Moss, .15f), 1);
                Props.Tree(c, wx - 158, wy + 118, .38f, Tone(Colour.Moss, .1f), 0);
            }
        );
        foreach (int k in new[] { -1, 1 })
        {
            c.Save();
            c.Translate(wx, wy);
            c.Scale(k, 1);
            Cut(
                c,
                D("M-292 -276 Q-190 -262 -120 -270 Q-150 -130 -232 -60 Q-212 60 -236 250 L-300 256 Q-282 0 -292 -276Z"),
                Colour.Coral,
                10,
                Stripes(Tone(Colour.Coral, -.25f), 9, 26, 4, .4f)
            );
            Cut(c, Strip(D("M-286 -48 Q-258 -30 -222 -52"), 17), Colour.Marigold, 4);
            c.Restore();
        }
        Cut(c, Strip(D($"M{wx - 318} {wy - 276} H{wx + 318}"), 17), Colour.Kraft, 8, Wood(Colour.Bark, 5, .4f));
        foreach (int k in new[] { -1, 1 })
            Cut(c, Oval(wx + k * 326, wy - 276, 17), Colour.Marigold, 5);
        // chalk board
        c.Save();
        c.Translate(500, 400);
        c.RotateDegrees(-1.5f);
        Thread(c, -120, -420, -122);
        Thread(c, 120, -420, -122);
        Cut(c, Poly(8, -186, -130, 186, -130, 184, 132, -185, 130), Colour.Kraft, 10, Wood(Colour.Bark, 9, .35f));
        Hole(
            c,
            Poly(5, -164, -108, 164, -108, 162, 110, -163, 108),
            "#2C4A4C",
            6,
            () => Fill(c, Blob(-150, -60, 0, -90, 150, -20, 90, 90, -120, 80), Colour.Cream, .07f, 20)
        );
        using (var f = Font(106, false))
        {
            using var t = f.GetTextPath("abc", new SKPoint(-132, 30));
            Ink(c, t, Colour.Cream, 3, .5f);
            Fill(c, t, Colour.Cream, .86f);
        }
        Ink(c, D("M-128 66 Q-40 58 40 68 T128 62"), Colour.Rose, 6, .9f);
        Cut(c, Box(-176, 122, 352, 17, 5), Tone(Colour.Kraft, -.15f), 5);
        Cut(c, Box(40, 112, 40, 11, 4), Colour.Cream, 2);
        Cut(c, Box(92, 112, 28, 11, 4), Colour.Rose, 2);
        c.Restore();
        // hammock
        Cut(c, Strip(D("M-30 560 Q10 600 54 640"), 9), Colour.Cream, 4);
        Cut(c, Strip(D("M640 596 Q590 620 552 650"), 9), Colour.Cream, 4);
        Brad(c, 642, 594, 12);
        Cut(c, D("M40 622 Q300 716 566 634 Q520 700 300 740 Q120 716 40 622Z"), Tone(Colour.Teal, -.35f), 6);
        Cut(
            c,
            Blob(92, 640, 130, 588, 210, 596, 250, 650, 200, 694, 120, 680),
            Colour.Cream,
            5,
            Dots(Colour.Rose, 6, 26)
        );
        Cut(
            c,
            D("M30 620 Q290 750 576 632 Q540 800 300 822 Q80 800 30 620Z"),
            Colour.Teal,
            12,
            Stripes(Colour.Cream, 16, 46, 0, .85f)
        );
        Cut(c, Strip(D("M30 622 Q290 752 576 634"), 10), Tone(Colour.Teal, -.2f), 3);
        // cupboard with calendar and clock
        Ground(c, kx, ky, 330);
        Cut(
            c,
            Poly(10, kx - 152, ky - 470, kx + 152, ky - 470, kx + 148, ky, kx - 148, ky),
            Tone(Colour.Teal, -.16f),
            14,
            Wood(Colour.Ink, 18, .22f, true)
        );
        Cut(c, Box(kx - 168, ky - 488, 336, 28, 8), Tone(Colour.Teal, .12f), 7, Wood(Colour.Ink, 8, .2f));
        Cut(c, Box(kx - 136, ky - 448, 272, 216, 8), Colour.Teal, 4, Wood(Colour.Ink, 15, .16f, true));
        Hole(c, Box(kx - 136, ky - 218, 272, 200, 8), "#2A2044", 12);
        c.Save();
        c.Translate(kx - 4, ky - 338);
        c.RotateDegrees(2);
        Cut(c, Poly(4, -76, -84, 76, -84, 74, 86, -75, 84), Colour.Cream, 6);
        Cut(c, Poly(4, -76, -84, 76, -84, 76, -42, -76, -42), Colour.Coral, 2);
        Word(c, "May", 0, -52, 32, Colour.Cream, lift: 1);
        Word(c, "12", 0, 52, 86);
        Brad(c, 0, -82, 6);
        c.Restore();
        Ground(c, kx - 48, ky - 488, 110);
        foreach (int k in new[] { -1, 1 })
            Cut(c, Strip(D($"M{kx - 48 + k * 34} {ky - 520} L{kx - 48 + k * 46} {ky - 494}"), 13), Colour.Bark, 3);
        Cut(c, Oval(kx - 48, ky - 564, 66), Colour.Marigold, 8);
        Hole(
            c,
            Oval(kx - 48, ky - 564, 52),
            Colour.Cream,
            5,
            () =>
            {
                for (int i = 0; i < 12; i++)
                {
                    float t = i * MathF.Tau / 12;
                    Fill(
                        c,
                        Oval(kx - 48 + 41 * MathF.Cos(t), ky - 564 + 41 * MathF.Sin(t), i % 3 == 0 ? 4.4f : 2.4f),
                        Colour.Ink
                    );
                }
            }
        );
        Cut(c, Strip(Line(kx - 48, ky - 564, kx - 48, ky - 598), 6), Colour.Ink, 2, null, 0);
        Cut(c, Strip(Line(kx - 48, ky - 564, kx - 24, ky - 556), 7), Colour.Coral, 2, null, 0);
        Brad(c, kx - 48, ky - 564, 5);
        Ground(c, kx + 84, ky - 488, 80);
        Props.Fern(c, kx + 84, ky - 540, .3f, -24, Colour.Leaf, 6, 7);
        Props.Fern(c, kx + 84, ky - 540, .34f, 18, Colour.Moss, 6, 7);
        Cut(
            c,
            Poly(5, kx + 50, ky - 548, kx + 118, ky - 548, kx + 108, ky - 490, kx + 60, ky - 490),
            Colour.Coral,
            5,
            Dots(Colour.Cream, 4, 18)
        );
        // door to the mission area
        float dx = 1744;
        float dy = 986;
        SKPath Arch(float w, float h) =>
            D(
                $"M{dx - w / 2} {dy} V{dy - h + w * .5f} Q{dx - w / 2} {dy - h} {dx} {dy - h} Q{dx + w / 2} {dy - h} {dx + w / 2} {dy - h + w * .5f} V{dy}Z"
            );
        Cut(c, Arch(312, 640), Colour.Cream, 10, Stripes(Colour.Sand, 5, 26, 90, .5f));
        Hole(
            c,
            Arch(252, 606),
            "#CBE6DA",
            18,
            () =>
            {
                Props.Cloud(c, dx - 10, dy - 470, .6f, dy - 640);
                Torn(
                    c,
                    Blob(
                        $"{dx - 200} {dy - 300}, {dx - 40} {dy - 350}, {dx + 160} {dy - 290}, "
                            + $"{dx + 200} {dy + 40}, {dx - 200} {dy + 40}"
                    ),
                    "#A9CDBD",
                    6,
                    5
                );
                Props.Tree(c, dx - 66, dy - 206, .62f, Colour.Moss, 1);
                Torn(
                    c,
                    Blob(dx - 200, dy - 190, dx, dy - 230, dx + 200, dy - 180, dx + 200, dy + 60, dx - 200, dy + 60),
                    Colour.Leaf,
                    8,
                    6
                );
                Cut(
                    c,
                    D(
                        $"M{dx - 20} {dy - 222} Q{dx + 50} {dy - 150} {dx - 30} {dy - 90} Q{dx - 80} {dy - 40} {dx - 70} {dy + 20} H{dx + 90} Q{dx + 50} {dy - 60} {dx + 60} {dy - 110} Q{dx + 84} {dy - 170} {dx} {dy - 224}Z"
                    ),
                    Colour.Sand,
                    3
                );
            }
        );
        Cut(
            c,
            Poly(8, dx + 128, dy - 2, dx + 128, dy - 500, dx + 60, dy - 560, dx + 52, dy + 40),
            Colour.Moss,
            14,
            Stripes(Colour.Pine, 4, 24, 0, .5f)
        );
        Brad(c, dx + 68, dy - 236, 10);
        c.Save();
        c.Translate(dx - 6, dy - 690);
        Thread(c, -60, -400, -30);
        Thread(c, 60, -400, -30);
        Cut(c, Poly(10, -104, -36, 78, -36, 118, 2, 78, 40, -104, 38), Colour.Marigold, 8, Wood(Colour.Bark, 10, .2f));
        foreach (var x in new[] { -58f, -4f, 50f })
            Cut(c, Star(x, 2, 24), Colour.Cream, 3);
        c.Restore();
        // rug, lamp
        c.Save();
        c.Translate(985, 1086);
        c.Scale(1, .2f);
        Cut(c, Oval(0, 0, 440), Colour.Cream, 10);
        Cut(c, Oval(0, 0, 414), Colour.Teal, 3, Dots(Colour.Cream, 11, 62, .7f));
        Cut(c, Oval(0, 0, 330), Tone(Colour.Teal, .5f), 3);
        Cut(c, Oval(0, 0, 230), Tone(Colour.Teal, .3f), 3);
        c.Restore();
        Props.Blocks(c, 1620, 1090, .8f);
        Thread(c, 190, -20, 120);
        Fill(c, D("M110 238 L-160 900 H640 L272 238Z"), "#FFE6A8", .16f, 30);
        Fill(c, Oval(190, 244, 120, 60), "#FFE9B0", .75f, 34);
        Cut(c, Oval(190, 238, 84, 15), Tone(Colour.Marigold, .75f), 0, null, 0);
        Cut(c, Oval(190, 240, 24), Colour.Cream, 0, null, 0, 0, 0);
        Cut(
            c,
            D("M100 236 Q110 112 190 106 Q272 112 282 236 Q190 214 100 236Z"),
            Colour.Marigold,
            14,
            Stripes(Colour.Coral, 7, 30, 0, .55f)
        );
        Cut(c, Box(174, 94, 34, 20, 6), Colour.Bark, 3);
        LampGlow(c, W, H, .26f, .24f);
    }

    static void Table(SKCanvas c)
    {
        float tx = 985;
        float ty = 838;
        foreach (int k in new[] { -1, 1 })
            Cut(
                c,
                Poly(5, tx + k * 206 - 17, ty, tx + k * 206 + 17, ty, tx + k * 226 + 13, 1092, tx + k * 226 - 13, 1092),
                Colour.Bark,
                9,
                Wood(Colour.Ink, 8, .3f, true)
            );
        Ground(c, tx - 224, 1094, 70);
        Ground(c, tx + 228, 1094, 70);
        Cut(c, Box(tx - 232, ty + 14, 464, 56, 8), Tone(Colour.Kraft, -.25f), 8, Wood(Colour.Bark, 12, .35f));
        Cut(c, Box(tx - 274, ty - 12, 548, 38, 12), Colour.Kraft, 12, Wood(Colour.Bark, 8, .45f));
        Cut(
            c,
            D(
                $"M{tx - 120} {ty - 12} H{tx + 120} L{tx + 112} {ty + 62} L{tx + 84} {ty + 92} L{tx + 56} {ty + 62} L{tx + 28} {ty + 94} L{tx} {ty + 64} L{tx - 28} {ty + 94} L{tx - 56} {ty + 62} L{tx - 84} {ty + 92} L{tx - 112} {ty + 60}Z"
            ),
            Colour.Cream,
            6,
            Dots(Colour.Coral, 5, 28, .7f)
        );
        Ground(c, tx - 196, ty - 12, 70);
        foreach (var (a, col) in new[] { (-16f, Colour.Coral), (2f, Colour.Leaf), (17f, Colour.Lapis) })
        {
            c.Save();
            c.Translate(tx - 196, ty - 40);
            c.RotateDegrees(a);
            Cut(c, Poly(1, -6, 0, -6, -52, 0, -66, 6, -52, 6, 0), col, 3);
            c.Restore();
        }
        Cut(c, Box(tx - 226, ty - 62, 60, 52, 8), Colour.Teal, 5, Stripes(Colour.Cream, 7, 20, 90, .7f));
    }
}
