namespace Corvanta.Look.Classic.WordPop;

public static partial class PopParts
{
    /// <summary>
    /// Word thrower, 260 high. Costume "space" (helmet), "rain" (hood), "park" (cap). Joints: body, head, earL,
    /// earR, armL, armR, footL, footR.
    /// </summary>
    static Figure MakeBunny()
    {
        string F(Pose p) => p.Shell == Colour.Marigold ? Tone(Colour.Cream, -.03f) : p.Shell;
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q4 24 0 48"), 24), Tone(F(p), -.1f), 4);
            Cut(c, Oval(0, 56, 16), F(p), 3);
            Brad(c, 0, 0, 4.5f);
        }
        string Suit(Pose p) =>
            p.Costume switch
            {
                "space" => "#6F7FC0",
                "rain" => Colour.Marigold,
                _ => Colour.Coral,
            };
        void Foot(SKCanvas c, Pose p) => Cut(c, Oval(0, -10, 27, 15), F(p), 4);
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add("footL", "root", -28, 0, 1, Foot)
            .Add("footR", "root", 28, 0, 2, Foot)
            .Add("tail", "body", 50, -16, -3, (c, p) => Cut(c, Scallop(0, 0, 22, 9, .12f), Colour.Cream, 3))
            .Add(
                "body",
                "root",
                0,
                -14,
                0,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -98, 36, -88, 58, -34, 46, 6, 0, 12, -46, 6, -58, -34, -36, -88),
                        Suit(p),
                        6,
                        p.Costume == "park"
                            ? Stripes(Colour.Cream, 9, 26, 90, .8f)
                            : Dots(Tone(Suit(p), .3f), 4, 24, .6f)
                    );
                    Cut(c, Oval(0, -40, 17), Colour.Cream, 2);
                    Cut(c, Star(0, -39, 12), Colour.Marigold, 1.5f);
                }
            )
            .Add("armL", "body", -42, -74, 3, Arm, 24)
            .Add("armR", "body", 42, -74, 4, Arm, -24)
            .Add(
                "earL",
                "head",
                -28,
                -100,
                4,
                (c, p) =>
                {
                    Cut(c, Move(Faces.Feather(104, 23), 0, 0, 1, 180), F(p), 4);
                    Cut(c, Move(Faces.Feather(76, 12), 0, -8, 1, 180), Colour.Rose, 2);
                },
                -12
            )
            .Add(
                "earR",
                "head",
                28,
                -100,
                4,
                (c, p) =>
                {
                    Cut(c, Move(Faces.Feather(104, 23), 0, 0, 1, 180), F(p), 4);
                    Cut(c, Move(Faces.Feather(76, 12), 0, -8, 1, 180), Colour.Rose, 2);
                },
                14
            )
            .Add(
                "head",
                "body",
                0,
                -80,
                5,
                (c, p) =>
                {
                    if (p.Costume == "rain")
                        Cut(
                            c,
                            Blob(0, -134, 66, -118, 88, -56, 62, 6, 0, 18, -62, 6, -88, -56, -66, -118),
                            Colour.Marigold,
                            6
                        );
                    Cut(c, Blob(0, -118, 52, -108, 78, -54, 58, -4, 0, 8, -58, -4, -78, -54, -52, -108), F(p), 6);
                    float x = p.Lx * 6;
                    float y = p.Ly * 5;
                    Faces.Blush(c, x - 52, y - 34, 11);
                    Faces.Blush(c, x + 52, y - 34, 11);
                    Faces.Eye(c, x - 32, y - 58, 14, p.Eyes);
                    Faces.Eye(c, x + 32, y - 58, 14, p.Eyes);
                    Faces.Lips(c, x, y - 26, 13, p.Mouth);
                    Cut(c, Poly(4, x - 9, y - 42, x + 9, y - 42, x, y - 32), Colour.Coral, 2, null, .2f);
                    if (p.Costume == "space")
                    {
                        Fill(c, Oval(0, -56, 96, 88), Colour.Cream, .12f);
                        Ink(c, Oval(0, -56, 96, 88), Colour.Cream, 6, .9f);
                        Fill(c, Blob(-72, -70, -56, -106, -30, -122, -38, -98, -56, -72), Colour.Cream, .6f);
                        Cut(c, Box(-54, 20, 108, 18, 8), "#C9C3D2", 4);
                    }
                    if (p.Costume == "park")
                    {
                        Cut(c, D("M-50 -98 Q-44 -140 4 -140 Q50 -138 52 -96 Q0 -112 -50 -98Z"), Colour.Teal, 4);
                        Cut(c, D("M-54 -96 Q-80 -98 -92 -82 Q-70 -78 -20 -100Z"), Tone(Colour.Teal, -.2f), 3);
                    }
                }
            );
    }

    /// <summary>
    /// Hedgehog in her paper balloon; wants to land. (0, 0) = foot of the basket, 520 high. Joints: balloon,
    /// basket, head, armL, armR.
    /// </summary>
    static Figure MakeVodo()
    {
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 V42"), 22), Colour.Sand, 4);
            Cut(c, Oval(0, 50, 14), Colour.Sand, 3);
            Brad(c, 0, 0, 4.5f);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "balloon",
                "root",
                0,
                -210,
                -3,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                        Cut(c, Strip(D($"M{k * 58} 110 L{k * 92} -60"), 6), Colour.Kraft, 3);
                    var b = D(
                        "M-62 0 C-110 -60 -170 -120 -170 -200 A170 164 0 0 1 170 -200 C170 -120 110 -60 62 0 Q0 16 -62 0Z"
                    );
                    Cut(c, b, p.Shell, 11);
                    c.Save();
                    c.ClipPath(b, SKClipOperation.Intersect, true);
                    Cut(
                        c,
                        D("M-30 10 C-70 -100 -80 -260 -40 -380 H40 C80 -260 70 -100 30 10Z"),
                        Colour.Cream,
                        3,
                        Dots(Colour.Coral, 7, 36, .7f)
                    );
                    foreach (int k in new[] { -1, 1 })
                        Cut(
                            c,
                            D($"M{k * 62} 10 C{k * 130} -100 {k * 140} -240 {k * 96} -380 H{k * 240} V10Z"),
                            Tone(p.Shell, -.16f),
                            3
                        );
                    c.Restore();
                    Cut(c, Box(-66, -10, 132, 24, 9), Colour.Teal, 5);
                }
            )
            .Add(
                "spines",
                "root",
                0,
                -150,
                -1,
                (c, p) => Cut(c, Star(0, -20, 96, 15, .8f, -90, 3), "#7A5148", 5, Stripes(Colour.Bark, 4, 16, 80, .5f))
            )
            .Add(
                "head",
                "root",
                0,
                -122,
                1,
                (c, p) =>
                {
                    Cut(c, Blob(0, -104, 46, -92, 66, -44, 40, 6, 0, 18, -40, 6, -66, -44, -46, -92), Colour.Sand, 5);
                    Cut(
                        c,
                        D("M-62 -50 Q-56 -112 0 -114 Q56 -112 62 -50 L44 -78 L26 -56 L0 -84 L-26 -56 L-44 -78Z"),
                        "#7A5148",
                        3
                    );
                    foreach (int k in new[] { -1, 1 })
                        Cut(c, Oval(k * 56, -84, 16), "#9A6A58", 3);
                    Faces.WideFace(c, 0, -36, 13, p, 26, 2f, 1f);
                    Cut(c, Oval(p.Lx * 8, -22 + p.Ly * 6, 10, 8), Colour.Ink, 2, null, .2f);
                }
            )
            .Add("armL", "root", -52, -98, 2, Arm, 30)
            .Add("armR", "root", 52, -98, 2, Arm, -30)
            .Add(
                "basket",
                "root",
                0,
                0,
                3,
                (c, p) =>
                {
                    Cut(c, D("M-86 -88 H86 L70 0 Q0 10 -70 0Z"), Colour.Kraft, 8, Check(Colour.Bark, 22, .45f));
                    Cut(
                        c,
                        Box(-94, -100, 188, 24, 11),
                        Tone(Colour.Kraft, .2f),
                        5,
                        Stripes(Colour.Bark, 4, 14, 24, .5f)
                    );
                    foreach (int k in new[] { -1, 1 })
                        Cut(c, Oval(k * 92, -44, 17, 24), Colour.Teal, 4);
                }
            );
    }
}
