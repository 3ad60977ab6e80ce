namespace Corvanta.Look.Classic.WordShop;

public static partial class ShopParts
{
    /// <summary>
    /// The child's companion: a small dog with a shoulder bag. 250 high. Joints: body, tail, pawL, pawR, head,
    /// earL, earR.
    /// </summary>
    static Figure MakeDog()
    {
        string F(Pose p) => p.Shell == Colour.Marigold ? Tone(Colour.Cream, -.02f) : p.Shell;
        const string spot = "#B8734E";
        void Paw(SKCanvas c, Pose p)
        {
            c.Cut(Strip(D("M0 0 V54"), 32), Tone(F(p), -.1f), 4);
            c.Cut(Oval(2, 62, 22, 15), F(p), 3);
            c.Brad(0, 0, 5);
        }
        void Ear(SKCanvas c, int k) =>
            c.Cut(
                D($"M{-k * 10} -8 Q{k * 34} -22 {k * 46} 24 Q{k * 54} 82 {k * 18} 84 Q{-k * 8} 60 {-k * 10} -8Z"),
                spot,
                5,
                Leaves(Tone(spot, -.25f), 26, .3f)
            );
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "tail",
                "body",
                62,
                -20,
                -3,
                (c, p) => c.Cut(D("M-12 10 Q50 10 70 -58 Q80 -76 62 -78 Q30 -40 -10 -26Z"), spot, 4)
            )
            .Add(
                "feet",
                "root",
                0,
                0,
                1,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                        c.Cut(Oval(k * 50, -14, 34, 18), F(p), 4);
                }
            )
            .Add(
                "body",
                "root",
                0,
                -10,
                0,
                (c, p) =>
                {
                    c.Cut(Blob(0, -120, 42, -106, 74, -40, 60, 8, 0, 14, -60, 8, -74, -40, -42, -106), F(p), 7);
                    c.Cut(Blob(30, -100, 56, -66, 60, -30, 24, -40), spot, 2);
                    c.Cut(D("M-52 -104 Q0 -74 52 -104 L50 -84 Q0 -52 -50 -84Z"), Colour.Coral, 4);
                    c.Cut(Oval(0, -64, 13), Colour.Marigold, 3);
                }
            )
            .Add("pawL", "body", -38, -74, 3, Paw, 10)
            .Add("pawR", "body", 38, -74, 4, Paw, -10)
            .Add(
                "head",
                "body",
                0,
                -96,
                5,
                (c, p) =>
                {
                    c.Cut(Blob(0, -132, 62, -120, 92, -62, 66, -4, 0, 8, -66, -4, -92, -62, -62, -120), F(p), 7);
                    c.Cut(Blob(20, -122, 66, -106, 78, -62, 48, -36, 18, -60), spot, 2);
                    float x = p.Lx * 7;
                    float y = p.Ly * 6;
                    c.Cut(Oval(x, y - 26, 37, 28), Tone(Colour.Cream, .3f), 3);
                    Faces.Blush(c, x - 62, y - 34, 12);
                    Faces.Blush(c, x + 62, y - 34, 12);
                    Faces.Eye(c, x - 38, y - 66, 16, p.Eyes);
                    Faces.Eye(c, x + 38, y - 66, 16, p.Eyes);
                    Faces.Lips(c, x, y - 22, 16, p.Mouth);
                    c.Cut(Blob(x - 17, y - 44, x, y - 50, x + 17, y - 44, x, y - 28), Colour.Ink, 3, null, .2f);
                    c.Fill(Oval(x - 5, y - 43, 5, 3), Colour.Cream, .8f);
                }
            )
            .Add("earL", "head", -70, -104, 6, (c, p) => Ear(c, -1))
            .Add("earR", "head", 70, -104, 6, (c, p) => Ear(c, 1));
    }

    /// <summary>
    /// Elephant behind the counter: apron, spectacles, trunk as third hand. Shell = skin; (0, 0) = counter line.
    /// </summary>
    static Figure MakeKeeper()
    {
        string F(Pose p) => p.Shell == Colour.Marigold ? "#8E9CC0" : p.Shell;
        void Arm(SKCanvas c, Pose p)
        {
            c.Cut(
                Strip(D("M0 0 Q10 56 0 108"), 54),
                Tone(Colour.Cream, -.06f),
                5,
                Stripes(Colour.Coral, 6, 22, 90, .5f)
            );
            c.Cut(Oval(0, 128, 31, 32), F(p), 4);
            c.Brad(0, 0, 6);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "body",
                "root",
                0,
                0,
                0,
                (c, p) =>
                {
                    c.Cut(
                        D("M-150 60 Q-168 -130 -90 -190 Q0 -214 90 -190 Q168 -130 150 60Z"),
                        Tone(Colour.Cream, -.03f),
                        9,
                        Stripes(Colour.Coral, 7, 30, 0, .5f)
                    );
                    c.Cut(D("M-92 60 L-74 -110 H74 L92 60Z"), Colour.Moss, 5);
                    c.Cut(Strip(D("M-70 -106 L-60 -190 M70 -106 L60 -190"), 15), Colour.Moss, 3);
                    c.Cut(Scallop(0, -40, 34, 8, .14f), Colour.Marigold, 3);
                }
            )
            .Add("armL", "body", -130, -136, 3, Arm, 16)
            .Add("armR", "body", 130, -136, 4, Arm, -16)
            .Add(
                "earL",
                "head",
                -92,
                -150,
                4,
                (c, p) =>
                {
                    c.Cut(Blob(10, -70, -70, -100, -150, -60, -156, 30, -90, 90, 0, 60), Tone(F(p), -.1f), 7);
                    c.Cut(Blob(-10, -46, -66, -70, -122, -40, -124, 24, -74, 64, -10, 40), Colour.Rose, 3);
                }
            )
            .Add(
                "earR",
                "head",
                92,
                -150,
                4,
                (c, p) =>
                {
                    c.Cut(Blob(-10, -70, 70, -100, 150, -60, 156, 30, 90, 90, 0, 60), Tone(F(p), -.1f), 7);
                    c.Cut(Blob(10, -46, 66, -70, 122, -40, 124, 24, 74, 64, 10, 40), Colour.Rose, 3);
                }
            )
            .Add(
                "head",
                "body",
                0,
                -170,
                5,
                (c, p) =>
                {
                    c.Cut(
                        Blob(
                            "0 -260, 86 -240, 130 -150, 110 -50, 56 -8, 0 4, -56 -8, -110 -50, -130 -150, " + "-86 -240"
                        ),
                        F(p),
                        9,
                        Leaves(Tone(F(p), -.15f), 46, .25f)
                    );
                    float x = p.Lx * 9;
                    float y = p.Ly * 7;
                    Faces.Blush(c, x - 92, y - 92, 18);
                    Faces.Blush(c, x + 92, y - 92, 18);
                    foreach (int k in new[] { -1, 1 })
                    {
                        Faces.Eye(c, x + k * 56, y - 138, 21, p.Eyes);
                        c.Cut(
                            Minus(Oval(x + k * 56, y - 136, 44), Oval(x + k * 56, y - 136, 35)),
                            Colour.Marigold,
                            4,
                            null,
                            .3f
                        );
                    }
                    c.Cut(Strip(D($"M{x - 14} {y - 142} Q{x} {y - 152} {x + 14} {y - 142}"), 8), Colour.Marigold, 3);
                    Faces.Lips(c, x + 4, y - 34, 22, p.Mouth);
                }
            )
            .Add(
                "trunk",
                "head",
                0,
                -104,
                7,
                (c, p) =>
                {
                    c.Translate(p.Lx * 9, p.Ly * 7);
                    c.Cut(
                        D(
                            "M-34 -14 Q-40 40 -30 84 Q-24 140 30 146 Q78 146 80 110 Q62 100 52 112 Q26 116 24 78 Q36 30 34 -14 Q0 -30 -34 -14Z"
                        ),
                        Tone(F(p), .08f),
                        5,
                        Stripes(Tone(F(p), -.2f), 4, 21, 90, .5f)
                    );
                }
            )
            .Add(
                "cap",
                "head",
                0,
                -250,
                8,
                (c, p) =>
                {
                    c.Cut(
                        D("M-82 14 Q-80 -60 0 -64 Q80 -60 82 14 Q0 -10 -82 14Z"),
                        Colour.Moss,
                        6,
                        Stripes(Tone(Colour.Moss, .25f), 7, 34, 0, .5f)
                    );
                    c.Cut(D("M-90 10 Q0 -18 90 10 L86 30 Q0 4 -86 30Z"), Colour.Marigold, 4);
                }
            );
    }
}
