using Corvanta.Look.Games.TapTheHat;

namespace Corvanta.Look.Games.HalloweenCandy;

/// <summary>Candy conveyor, Halloween and jungle.</summary>
public static class CandyParts
{
    /// <summary>
    /// Sweet with a letter or word; about 210 wide. kind 0 wrapped ball, 1 lollipop, 2 bonbon bar, 3 gummy star,
    /// 4 cupcake. 300 × 190.
    /// </summary>
    public static void Candy(
        SKCanvas c,
        float x,
        float y,
        float s,
        int kind,
        string col,
        string text,
        float rot = 0,
        float lift = 9
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                string l = Tone(col, .4f);
                float r = 78;
                float py = 0;
                switch (kind)
                {
                    case 0:
                        foreach (int k in new[] { -1, 1 })
                            Cut(
                                c,
                                Poly(7, k * 70, 0, k * 142, -58, k * 130, -22, k * 152, 0, k * 130, 22, k * 142, 58),
                                Tone(col, .14f),
                                5,
                                Stripes(l, 6, 18, 90, .6f)
                            );
                        Cut(c, Oval(0, 0, 98, 92), col, lift, Stripes(l, 16, 44, 35, .6f));
                        break;
                    case 1:
                        Cut(c, Box(-10, 70, 20, 140, 8), Colour.Cream, 5);
                        Cut(
                            c,
                            Scallop(0, 0, 104, 16, .02f),
                            col,
                            lift,
                            (k, b) =>
                            {
                                for (int i = 0; i < 8; i++)
                                    Fill(
                                        k,
                                        D(
                                            $"M0 0 Q{60 * MathF.Cos(i * .785f)} {60 * MathF.Sin(i * .785f)} {130 * MathF.Cos(i * .785f + .5f)} {130 * MathF.Sin(i * .785f + .5f)} L{130 * MathF.Cos(i * .785f + .9f)} {130 * MathF.Sin(i * .785f + .9f)} Q{60 * MathF.Cos(i * .785f + .4f)} {60 * MathF.Sin(i * .785f + .4f)} 0 0Z"
                                        ),
                                        l,
                                        .7f
                                    );
                            }
                        );
                        break;
                    case 2:
                        Cut(
                            c,
                            Poly(
                                4,
                                "-118 -78, -104 -70, -92 -80, 92 -80, 104 -70, 118 -78, 118 78, 104 70, 92 80, "
                                    + "-92 80, -104 70, -118 78"
                            ),
                            col,
                            lift,
                            Dots(l, 8, 40, .6f)
                        );
                        break;
                    case 3:
                        Cut(c, Star(0, 4, 130, 5, .64f, -90, 26), col, lift, Flecks(Colour.Cream, 60, 6));
                        py = 8;
                        r = 70;
                        break;
                    default:
                        Cut(
                            c,
                            Poly(8, -72, 0, 72, 0, 54, 96, -54, 96),
                            Colour.Kraft,
                            6,
                            Stripes(Colour.Bark, 6, 20, 0, .5f)
                        );
                        Cut(
                            c,
                            Join(
                                Oval(-50, -8, 46, 38),
                                Oval(52, -8, 46, 38),
                                Oval(0, -18, 60, 46),
                                Oval(-20, -56, 46, 38),
                                Oval(26, -58, 40, 36),
                                Oval(2, -90, 30, 26)
                            ),
                            col,
                            lift,
                            Flecks(Colour.Marigold, 30, 8)
                        );
                        py = -28;
                        r = 60;
                        break;
                }
                if (text != "")
                    GameParts.WordTag(c, text, 0, py, r, false, 3);
            }
        );

    /// <summary>
    /// Child behind the belt in a costume; (x, y) = lower edge, 480 high. costume 0 pumpkin, 1 witch, 2 ghost, 3
    /// cat. id = Folk child. arms = turn. 490 × 600.
    /// </summary>
    public static void Kid(
        SKCanvas c,
        float x,
        float y,
        float s,
        int id,
        int costume,
        Pose p,
        float armL = 60,
        float armR = 60
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                string col = costume switch
                {
                    0 => "#E8823C",
                    1 => Colour.Plum,
                    2 => Colour.Cream,
                    _ => Colour.Teal,
                };
                if (costume == 1)
                    Cut(
                        c,
                        D("M-60 -220 Q-190 -100 -196 10 H196 Q190 -100 60 -220Z"),
                        Tone(col, -.25f),
                        6,
                        Stripes(Tone(col, .1f), 8, 40, 0, .4f)
                    );
                if (costume == 2)
                    Cut(
                        c,
                        D(
                            "M-142 -340 Q-150 -600 0 -606 Q150 -600 142 -340 Q186 -200 184 16 Q140 -16 104 14 Q60 -16 20 14 Q-30 -16 -70 14 Q-120 -16 -184 16 Q-186 -200 -142 -340Z"
                        ),
                        Tone(col, -.1f),
                        9
                    );
                At(c, 0, -176, 1.6f, () => Folk.Bust(c, 0, 0, 1, id, p));
                if (costume == 2)
                {
                    Cut(
                        c,
                        Minus(
                            D(
                                "M-142 -320 Q-150 -600 0 -606 Q150 -600 142 -320 Q190 -180 190 20 Q150 -14 110 14 Q60 -16 20 14 Q-30 -16 -70 14 Q-120 -14 -190 20 Q-190 -180 -142 -320Z"
                            ),
                            Blob(0, -436, 66, -424, 96, -362, 78, -296, 0, -274, -78, -296, -96, -362, -66, -424)
                        ),
                        col,
                        8,
                        Dots(Colour.Lilac, 5, 54, .3f)
                    );
                    foreach (int k in new[] { -1, 1 })
                        Cut(c, Oval(k * 42, -512, 17, 26), Colour.Ink, 2, null, 0);
                    Cut(c, Oval(0, -470, 14, 18), Colour.Ink, 2, null, 0);
                }
                if (costume == 0)
                {
                    foreach (var (a, w) in new[] { (-122f, 62f), (122f, 62f), (-66f, 78f), (66f, 78f), (0f, 76f) })
                        Cut(
                            c,
                            Oval(a, -70, w, 126),
                            Tone(
                                col,
                                MathF.Abs(a) < 10 ? .14f
                                    : MathF.Abs(a) < 80 ? 0
                                    : -.1f
                            ),
                            5,
                            Stripes(Tone(col, -.2f), 3, 26, 0, .25f)
                        );
                    for (int i = 0; i < 7; i++)
                        Cut(
                            c,
                            Move(Faces.Feather(66, 28), 0, -196, 1, -96 + i * 32),
                            i % 2 == 0 ? Colour.Leaf : Colour.Moss,
                            4
                        );
                    Cut(
                        c,
                        D("M-66 -424 Q-96 -486 0 -494 Q96 -486 66 -424 Q0 -452 -66 -424Z"),
                        col,
                        6,
                        Stripes(Tone(col, -.25f), 5, 30, 0, .5f)
                    );
                    Cut(c, Strip(D("M0 -486 Q0 -520 26 -530"), 19), Colour.Moss, 4);
                }
                if (costume == 1)
                {
                    HatParts.Hat(c, 0, -440, 1.06f, 4, col, Colour.Coral, null, -5);
                    Cut(c, D("M-84 -176 Q0 -140 84 -176 L120 10 H-120Z"), col, 5, Dots(Colour.Marigold, 6, 44, .6f));
                }
                if (costume == 3)
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Poly(10, k * 112, -500, k * 30, -462, k * 96, -398), col, 6);
                        Cut(c, Poly(7, k * 100, -478, k * 50, -456, k * 90, -418), Colour.Rose, 2);
                    }
                    Cut(
                        c,
                        D("M-120 -176 Q0 -130 120 -176 L140 10 H-140Z"),
                        col,
                        5,
                        Stripes(Tone(col, .3f), 12, 40, 90, .5f)
                    );
                }
                foreach (int k in new[] { -1, 1 })
                    Folk.Arm(
                        c,
                        k * 120,
                        -158,
                        1.5f,
                        k * -(k < 0 ? armL : armR),
                        costume == 2 ? Tone(col, -.06f) : Tone(col, -.14f),
                        new[]
                        {
                            Tone(Colour.Bark, -.08f),
                            "#F0CBA0",
                            "#F8DCC0",
                            Tone(Colour.Kraft, .12f),
                            Tone(Colour.Bark, -.34f),
                            "#F3C9AC",
                            Tone(Colour.Kraft, -.14f),
                            Tone(Colour.Kraft, -.3f),
                        }[id],
                        66
                    );
            }
        );

    /// <summary>What a child wants: a cream board on a stick. 270 × 370.</summary>
    public static void Wish(
        SKCanvas c,
        float x,
        float y,
        float s,
        Action inside,
        float stick = 160,
        string rim = Colour.Marigold,
        float rot = 0
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                Cut(c, Box(-10, 80, 20, stick, 6), Colour.Kraft, 5, Wood(Colour.Bark, 5, .4f, true));
                Cut(c, Scallop(0, 0, 128, 18, .04f), rim, 9, Dots(Tone(rim, .4f), 5, 26, .6f));
                Cut(c, Oval(0, 0, 104), Colour.Cream, 3);
                inside();
            }
        );

    /// <summary>A little bat; flap moves its wings. 340 × 120.</summary>
    public static void Bat(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        float flap = 0,
        string col = "#3B2750",
        float top = -40
    )
    {
        if (top < y)
            Thread(c, x, top, y - 40 * s);
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                    At(
                        c,
                        k * 30,
                        0,
                        1,
                        k * flap,
                        () =>
                            Cut(
                                c,
                                D(
                                    $"M0 -18 Q{k * 60} -70 {k * 138} -40 Q{k * 116} -14 {k * 120} 20 Q{k * 92} 2 {k * 76} 30 Q{k * 52} 8 {k * 30} 34 Q{k * 10} 24 0 20Z"
                                ),
                                Tone(col, .1f),
                                6
                            )
                    );
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Poly(6, k * 10, -40, k * 40, -74, k * 46, -24), col, 4);
                Cut(c, Oval(0, 0, 54, 50), col, 7);
                Cut(c, Oval(0, 6, 40, 34), Tone(col, .5f), 2);
                Faces.WideFace(c, 0, -2, 9.5f, p, 17, 1.9f);
            }
        );
    }

    /// <summary>A carved pumpkin, lit or dark. 240 × 210.</summary>
    public static void Pumpkin(SKCanvas c, float x, float y, float s, bool lit = true, string col = "#E8823C") =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 210);
                Cut(c, Strip(D("M0 -150 Q-2 -186 30 -196"), 22), Colour.Moss, 5);
                foreach (var (a, w) in new[] { (-78f, 42f), (78f, 42f), (-42f, 52f), (42f, 52f), (0f, 54f) })
                    Cut(
                        c,
                        Oval(a, -80, w, 82),
                        Tone(
                            col,
                            MathF.Abs(a) < 10 ? .12f
                                : MathF.Abs(a) < 50 ? 0
                                : -.12f
                        ),
                        5
                    );
                if (lit)
                {
                    foreach (int k in new[] { -1, 1 })
                        Hole(c, Oval(k * 38, -96, 17, 20), "#FFE08A", 4);
                    Hole(c, D("M-50 -58 Q0 -40 50 -58 Q40 -16 0 -16 Q-40 -16 -50 -58Z"), "#FFE08A", 4);
                }
            }
        );

    /// <summary>
    /// Jungle version of a hungry child; (x, y) = lower edge, 470 high. Mouth "open" shows teeth. 430 × 550.
    /// </summary>
    public static void Hippo(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        string col = Colour.Lilac,
        string bow = Colour.Coral
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Oval(k * 98, -438, 36), col, 5);
                    Cut(c, Oval(k * 98, -436, 19), Colour.Rose, 2);
                }
                Cut(
                    c,
                    Blob(0, -250, 130, -200, 186, -60, 186, 30, -186, 30, -186, -60, -130, -200),
                    Tone(col, -.12f),
                    8,
                    Dots(Tone(col, .1f), 8, 50, .4f)
                );
                Cut(
                    c,
                    Blob(0, -470, 98, -446, 134, -350, 120, -260, 0, -230, -120, -260, -134, -350, -98, -446),
                    col,
                    9
                );
                bool o = p.Mouth == "open";
                if (o)
                {
                    Cut(
                        c,
                        Blob(0, -262, 140, -250, 156, -180, 104, -112, 0, -96, -104, -112, -156, -180, -140, -250),
                        Tone(col, -.05f),
                        7
                    );
                    Cut(
                        c,
                        Blob(0, -262, 118, -244, 126, -186, 84, -134, 0, -120, -84, -134, -126, -186, -118, -244),
                        "#7A2B3C",
                        2
                    );
                    Cut(c, Oval(0, -150, 66, 30), Colour.Coral, 2);
                    foreach (int k in new[] { -1, 1 })
                        Cut(c, Box(k * 66 - 15, -160, 30, 38, 8), Colour.Cream, 3);
                }
                Cut(
                    c,
                    Blob(0, -350, 126, -334, 172, -280, 132, -226, 0, -212, -132, -226, -172, -280, -126, -334),
                    Tone(col, .18f),
                    7
                );
                foreach (int k in new[] { -1, 1 })
                    Fill(c, Oval(k * 52, -304, 13, 16), Tone(col, -.42f), .9f);
                if (!o)
                    Faces.Lips(c, 0, -254, 30, p.Mouth);
                Faces.Eye(c, -52 + p.Lx * 10, -388 + p.Ly * 8, 19, p.Eyes);
                Faces.Eye(c, 52 + p.Lx * 10, -388 + p.Ly * 8, 19, p.Eyes);
                Faces.Blush(c, -112, -340, 17);
                Faces.Blush(c, 112, -340, 17);
                if (bow != "")
                {
                    foreach (int k in new[] { -1, 1 })
                        Cut(
                            c,
                            Move(D("M0 0 L64 -36 L64 36Z"), 0, -470, 1, k < 0 ? 180 : 0),
                            bow,
                            5,
                            Dots(Colour.Cream, 5, 22, .8f)
                        );
                    Cut(c, Oval(0, -470, 18), Tone(bow, -.2f), 3);
                }
            }
        );
}
