namespace Corvanta.Look.Games.DinoBall;

/// <summary>Word hoops, balls and their players.</summary>
public static class BallParts
{
    /// <summary>
    /// Hoop with a board that shows and says the item; (x, y) = middle of the ring. glow = right now hit. 500 ×
    /// 540.
    /// </summary>
    public static void Hoop(
        SKCanvas c,
        float x,
        float y,
        float s,
        string text,
        string? pic = null,
        string board = Colour.Teal,
        bool glow = false
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                if (glow)
                    Cut(c, Star(0, -190, 330, 20, .82f, -84, 8), Colour.Marigold, 6);
                Cut(c, Box(-250, -380, 500, 350, 40), board, 12, Stripes(Tone(board, .2f), 18, 60, 45, .35f));
                Cut(c, Box(-216, -346, 432, 282, 26), Colour.Cream, 4);
                if (pic != null)
                    Sticker(c, pic, 0, -206, 230, 0, 5);
                else
                {
                    using var f = Font(150);
                    float z = MathF.Min(220, 150 * 360 / f.MeasureText(text));
                    Word(c, text, 0, -206 + z * .33f, z, Colour.Coral);
                }
                foreach (int i in new[] { -1, 1 })
                foreach (int j in new[] { -1, 1 })
                    Brad(c, i * 232, -205 + j * 156, 7);
                Cut(c, Box(-40, -50, 80, 56, 10), Tone(board, -.3f), 5);
                Cut(c, Oval(0, 10, 134, 32), Tone(Colour.Coral, -.3f), 6);
                Cut(c, Oval(0, 8, 108, 19), "#5B3340", 1);
                for (int i = -3; i <= 3; i++)
                {
                    Cut(c, Strip(D($"M{i * 36} 26 Q{i * 34 + 12} 86 {i * 22 + 12} 150"), 8), Colour.Cream, 2);
                    Cut(
                        c,
                        Strip(D($"M{i * 36} 26 Q{i * 34 - 12} 86 {i * 22 - 12} 150"), 8),
                        Tone(Colour.Cream, -.08f),
                        2
                    );
                }
                Cut(
                    c,
                    Minus(And(Oval(0, 10, 136, 34), Box(-200, 8, 400, 60, 0)), Oval(0, 4, 112, 22)),
                    Colour.Coral,
                    5
                );
            }
        );

    /// <summary>A ball with a word or number.</summary>
    public static void Ball(
        SKCanvas c,
        float x,
        float y,
        float r,
        string text,
        string col,
        float rot = 0,
        bool hi = false,
        float lift = 10
    )
    {
        At(
            c,
            x,
            y,
            1,
            rot,
            () =>
                Cut(
                    c,
                    Oval(0, 0, r),
                    col,
                    lift,
                    (k, b) =>
                    {
                        string d = Tone(col, -.35f);
                        Ink(k, Line(-r, 0, r, 0), d, r * .06f, .7f);
                        Ink(k, Line(0, -r, 0, r), d, r * .06f, .7f);
                        Ink(k, Oval(-r * 1.12f, 0, r * .8f), d, r * .06f, .7f);
                        Ink(k, Oval(r * 1.12f, 0, r * .8f), d, r * .06f, .7f);
                    }
                )
        );
        if (text != "")
            GameParts.WordTag(c, text, x, y, r * .68f, hi, 3);
    }

    /// <summary>Nursery rhyme team: cow, dish and spoon; feet on y. 380 × 450.</summary>
    public static void Cow(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        float arms = 130,
        string col = Colour.Cream,
        string spot = Colour.Plum
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 240);
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Strip(Line(k * 44, -90, k * 46, -22), 42), Tone(col, -.08f), 4);
                    Cut(
                        c,
                        D($"M{k * 46 - 32} 0 Q{k * 46 - 30} -32 {k * 46} -32 Q{k * 46 + 32} -32 {k * 46 + 32} 0Z"),
                        spot,
                        4
                    );
                    At(
                        c,
                        k * 92,
                        -212,
                        1,
                        k * -arms,
                        () =>
                        {
                            Cut(c, Strip(D("M0 0 Q8 44 0 84"), 36), Tone(col, -.06f), 5);
                            Cut(c, Oval(0, 96, 24), spot, 4);
                            Brad(c, 0, 0, 7);
                        }
                    );
                }
                Cut(
                    c,
                    Blob(0, -262, 80, -236, 114, -140, 80, -56, 0, -40, -80, -56, -114, -140, -80, -236),
                    col,
                    9,
                    (k, b) =>
                    {
                        Fill(k, Blob(-110, -190, -50, -210, -40, -150, -90, -120), spot);
                        Fill(k, Blob(60, -110, 116, -130, 110, -60, 70, -60), spot);
                    }
                );
                Cut(c, Oval(0, -84, 46, 32), Colour.Rose, 3);
                Cut(c, Oval(0, -232, 34, 12), Colour.Coral, 3);
                Cut(c, D("M-20 -224 H20 L28 -178 H-28Z"), Colour.Marigold, 4);
                At(
                    c,
                    0,
                    -268,
                    1,
                    () =>
                    {
                        foreach (int k in new[] { -1, 1 })
                        {
                            Cut(
                                c,
                                D($"M{k * 44} -132 Q{k * 60} -176 {k * 92} -174 Q{k * 88} -138 {k * 66} -116Z"),
                                Colour.Kraft,
                                4
                            );
                            Cut(c, Move(Faces.Feather(76, 26), k * 76, -104, 1, k * -74), spot, 4);
                        }
                        Cut(
                            c,
                            Blob(0, -146, 74, -128, 94, -60, 64, 0, 0, 14, -64, 0, -94, -60, -74, -128),
                            col,
                            8,
                            (k, b) => Fill(k, Blob(10, -150, 100, -150, 100, -60, 40, -50), spot)
                        );
                        Cut(c, Blob(0, -42, 70, -34, 82, 4, 44, 32, 0, 36, -44, 32, -82, 4, -70, -34), Colour.Rose, 4);
                        foreach (int k in new[] { -1, 1 })
                        {
                            Cut(c, Oval(k * 38, -76, 25, 28), Colour.Cream, 2);
                            Fill(c, Oval(k * 24, -14, 6, 8), Tone(Colour.Rose, -.5f));
                        }
                        Faces.WideFace(c, 0, -74, 15, p, 38, 5.3f, 1.2f);
                    }
                );
            }
        );

    /// <summary>The dish that plays. 380 × 340.</summary>
    public static void Dish(SKCanvas c, float x, float y, float s, Pose p, string col = Colour.Egg, float arms = 60) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 160);
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Strip(Line(k * 34, -60, k * 38, -14), 15), Colour.Kraft, 3);
                    Cut(
                        c,
                        D($"M{k * 42 - 28} 0 Q{k * 42 - 26} -24 {k * 42} -24 Q{k * 42 + 28} -22 {k * 42 + 28} 0Z"),
                        Colour.Coral,
                        4
                    );
                    At(
                        c,
                        k * 116,
                        -170,
                        1,
                        k * -arms,
                        () =>
                        {
                            Cut(c, Strip(D("M0 0 Q6 30 0 56"), 15), Tone(col, -.2f), 3);
                            Cut(c, Oval(0, 66, 17), Colour.Cream, 3);
                            Brad(c, 0, 0, 5);
                        }
                    );
                }
                Cut(c, Scallop(0, -170, 134, 18, .02f), Colour.Cream, 9);
                Cut(c, Oval(0, -170, 116), col, 2, Dots(Colour.Cream, 7, 32, .7f));
                Hole(c, Oval(0, -170, 82), Colour.Cream, 5, () => Faces.WideFace(c, 0, -182, 17, p, 32));
                c.Save();
                c.Translate(0, -296);
                Faces.Curl(c, col, .8f);
                c.Restore();
            }
        );

    /// <summary>The spoon that plays. 180 × 420.</summary>
    public static void Spoon(SKCanvas c, float x, float y, float s, Pose p, string col = "#B4B4CC", float arms = 60) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 110);
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(
                        c,
                        D($"M{k * 26 - 24} 0 Q{k * 26 - 22} -22 {k * 26} -22 Q{k * 26 + 24} -20 {k * 26 + 24} 0Z"),
                        Colour.Marigold,
                        4
                    );
                    At(
                        c,
                        k * 20,
                        -130,
                        1,
                        k * -arms,
                        () =>
                        {
                            Cut(c, Strip(D("M0 0 Q6 28 0 54"), 14), Tone(col, -.2f), 3);
                            Cut(c, Oval(0, 62, 15), Colour.Cream, 3);
                        }
                    );
                }
                Cut(
                    c,
                    D("M-24 -18 L-17 -210 H17 L24 -18 Q0 -6 -24 -18Z"),
                    col,
                    6,
                    Stripes(Tone(col, .3f), 6, 22, 0, .5f)
                );
                Brad(c, 0, -130, 6);
                Cut(c, Blob(0, -390, 58, -370, 80, -290, 54, -216, 0, -196, -54, -216, -80, -290, -58, -370), col, 8);
                Hole(
                    c,
                    Blob(0, -368, 42, -352, 58, -290, 38, -236, 0, -220, -38, -236, -58, -290, -42, -352),
                    Colour.Cream,
                    5,
                    () => Faces.WideFace(c, 0, -304, 14.5f, p, 25)
                );
                c.Save();
                c.Translate(0, -386);
                Faces.Curl(c, Tone(col, -.2f), .7f);
                c.Restore();
            }
        );
}
