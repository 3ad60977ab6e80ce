namespace Corvanta.Look.Games.CloudCount;

/// <summary>Number clouds, counting stars and the winged horse.</summary>
public static class CloudParts
{
    static SKPath Puffs(float k) =>
        Join(
            Oval(-230, 40, 130 * k, 112 * k),
            Oval(-120, -90, 150 * k, 142 * k),
            Oval(60, -130, 170 * k, 158 * k),
            Oval(210, -20, 150 * k, 128 * k),
            Oval(270, 80, 90 * k, 78 * k),
            Oval(10, 20, 230, 140),
            Box(-330, 30, 670, 150, 74)
        );

    /// <summary>
    /// The cloud that wants to be tapped `num` times; (x, y) = middle, 700 wide. It shrinks to .8 with the last
    /// tap. 750 × 490.
    /// </summary>
    public static void NumberCloud(
        SKCanvas c,
        float x,
        float y,
        float s,
        string num,
        Pose p,
        string col = Colour.Cream,
        float top = -40
    )
    {
        Thread(c, x - 150 * s, top, y - 190 * s);
        Thread(c, x + 130 * s, top, y - 240 * s);
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(c, Move(Puffs(1.04f), 26, -16), Tone(Colour.Lilac, .45f), 13);
                Cut(c, Puffs(.97f), col, 9, Dots(Tone(Colour.Egg, .3f), 7, 60, .3f));
                Cut(
                    c,
                    Join(
                        Oval(-190, 96, 104, 66),
                        Oval(-60, 84, 100, 62),
                        Oval(90, 100, 120, 66),
                        Oval(230, 106, 92, 56),
                        Oval(20, 110, 220, 50),
                        Box(-280, 102, 590, 64, 32)
                    ),
                    Tone(col, .4f),
                    4
                );
                Word(c, num, 10, 48, 330, Colour.Coral, lift: 7);
                Faces.WideFace(c, 6, 98, 17, p, 62, 1.1f, 1);
            }
        );
    }

    /// <summary>A counted star: lit with its number, or an empty place in the sky.</summary>
    public static void CountStar(
        SKCanvas c,
        float x,
        float y,
        float r,
        string num,
        bool lit = true,
        float top = -40,
        string hole = "#8FB7C0"
    )
    {
        if (top < y)
            Thread(c, x, top, y - r * .8f);
        if (!lit)
        {
            Cut(c, Star(x, y, r * 1.12f, 5, .56f, -90, 12), Colour.Cream, 4);
            Hole(c, Star(x, y, r * .92f, 5, .56f, -90, 9), hole, 6);
            return;
        }
        Cut(c, Star(x, y, r * 1.2f, 5, .58f, -84, 14), Colour.Cream, 7);
        Cut(c, Star(x, y, r, 5, .58f, -84, 12), Colour.Marigold, 4, Dots(Tone(Colour.Marigold, .4f), 4, 20, .5f));
        Word(c, num, x, y + r * .32f, r * .86f);
    }

    /// <summary>
    /// Winged horse or (horn) unicorn, looks to the left; hooves on y. flap = turn of the wings. wings = false:
    /// an ordinary horse. 480 × 470.
    /// </summary>
    public static void WingedHorse(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        string mane,
        Pose p,
        float flap = 0,
        bool wings = true,
        bool horn = false,
        float step = 0,
        float rot = 0,
        bool flip = false
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            flip,
            () =>
            {
                void Leg(float a, float r, string k) =>
                    At(
                        c,
                        a,
                        -134,
                        1,
                        r,
                        () =>
                        {
                            Cut(c, Strip(D("M0 0 Q5 50 0 104"), 34), k, 4);
                            Cut(c, D("M-22 98 H21 L24 134 H-25Z"), Tone(mane, -.25f), 3);
                        }
                    );
                void Wing(float r, float k) =>
                    At(
                        c,
                        34,
                        -226,
                        1,
                        r + flap,
                        () =>
                        {
                            foreach (
                                var (l, w, q) in new[]
                                {
                                    (196f, 44f, 34f),
                                    (214f, 46f, 12f),
                                    (196f, 46f, -10f),
                                    (150f, 44f, -32f),
                                }
                            )
                                Cut(
                                    c,
                                    Move(Faces.Feather(l, w), 0, 0, 1, q + 180),
                                    Tone(Colour.Cream, -k),
                                    5,
                                    Stripes(Tone(Colour.Lilac, .2f), 3, 20, 0, .2f)
                                );
                            Cut(c, Move(Faces.Feather(104, 50), 0, 6, 1, 182), Tone(mane, .3f), 4);
                            Brad(c, 0, 0, 8);
                        }
                    );
                foreach (var (l, q, k) in new[] { (150f, -70f, -.2f), (170f, -48f, 0f), (140f, -28f, .2f) })
                    Cut(c, Move(Faces.Feather(l, 32), 118, -226, 1, q), Tone(mane, k), 5);
                Leg(-58, 10 - step, Tone(col, -.2f));
                Leg(92, -12 + step, Tone(col, -.2f));
                if (wings)
                    Wing(38, .16f);
                Cut(
                    c,
                    Blob(
                        "-106 -236, -40 -262, 50 -258, 118 -236, 138 -176, 104 -116, 0 -104, -86 -116, " + "-128 -168"
                    ),
                    col,
                    9,
                    Dots(Tone(col, .35f), 6, 42, .4f)
                );
                Leg(-82, -8 + step, col);
                Leg(70, 10 - step, col);
                Cut(c, Blob(-132, -300, -64, -310, -34, -240, -66, -180, -130, -190), col, 5);
                for (int i = 0; i < 4; i++)
                    Cut(
                        c,
                        Move(Faces.Feather(74, 26), -86 + i * 13, -372 + i * 44, 1, -68 + i * 8),
                        Tone(mane, i % 2 * .2f - .06f),
                        4
                    );
                if (wings)
                    Wing(6, 0);
                At(
                    c,
                    -138,
                    -330,
                    1,
                    () =>
                    {
                        foreach (int k in new[] { -1, 1 })
                        {
                            Cut(
                                c,
                                D($"M{k * 24} -74 Q{k * 34} -136 {k * 68} -138 Q{k * 84} -96 {k * 68} -58Z"),
                                col,
                                4
                            );
                            Cut(
                                c,
                                D($"M{k * 40} -78 Q{k * 46} -114 {k * 64} -118 Q{k * 70} -94 {k * 62} -70Z"),
                                Colour.Rose,
                                1.5f
                            );
                        }
                        Cut(
                            c,
                            Blob(0, -98, 58, -84, 80, -30, 62, 26, 66, 64, 0, 88, -66, 64, -62, 26, -80, -30, -58, -84),
                            col,
                            8
                        );
                        Cut(c, Blob(0, 24, 54, 28, 66, 62, 0, 86, -66, 62, -54, 28), Tone(col, .5f), 3);
                        Faces.WideFace(c, 0, -14, 15, p, 36, 4.6f, 1.1f);
                        foreach (int k in new[] { -1, 1 })
                            Fill(c, Oval(k * 24 + p.Lx * 6, 40, 5, 6), Tone(col, -.45f), .8f);
                        if (horn)
                            Cut(
                                c,
                                D("M-18 -84 L-4 -196 L20 -84Z"),
                                Colour.Marigold,
                                5,
                                Stripes(Colour.Cream, 8, 22, 66, .8f)
                            );
                        Cut(
                            c,
                            Join(
                                Move(Faces.Feather(62, 24), -10, -96, 1, 26),
                                Move(Faces.Feather(68, 24), 12, -98, 1, -18)
                            ),
                            mane,
                            4
                        );
                    }
                );
            }
        );
}
