namespace Corvanta.Look.Classic.WordPop;

/// <summary>Word popping: hold the target, press the matching word. Space, sky, park.</summary>
public static partial class PopParts
{
    public static readonly Figure Bunny = MakeBunny();
    public static readonly Figure Hedgehog = MakeVodo();

    /// <summary>Hits 0..2 cracks it.</summary>
    public static void Asteroid(
        SKCanvas c,
        float x,
        float y,
        float r,
        string col = "#8E7BA8",
        int hits = 0,
        float top = -40,
        float rot = 0,
        string eyes = ""
    )
    {
        if (top < y)
            Thread(c, x, top, y - r);
        At(
            c,
            x,
            y,
            1,
            rot,
            () =>
            {
                Cut(
                    c,
                    Blob(
                        $"0 {-r}, {r * .72f} {-r * .8f}, {r} {-r * .1f}, {r * .7f} {r * .74f}, {-r * .1f} {r}, "
                            + $"{-r * .8f} {r * .6f}, {-r * 1.04f} {-r * .2f}, {-r * .66f} {-r * .8f}"
                    ),
                    col,
                    8,
                    Flecks(Tone(col, .35f), 16, r * .08f)
                );
                foreach (var (a, b, q) in new[] { (-.5f, -.5f, .2f), (.62f, -.3f, .14f), (-.5f, .6f, .14f) })
                    Hole(c, Oval(a * r, b * r, q * r, q * r * .86f), Tone(col, -.28f), 4);
                if (eyes != "")
                {
                    Faces.Eye(c, -r * .3f, r * .06f, r * .2f, eyes);
                    Faces.Eye(c, r * .3f, r * .06f, r * .2f, eyes);
                    Faces.Lips(c, 0, r * .44f, r * .18f, "o");
                }
                for (int i = 0; i < hits; i++)
                    Cut(
                        c,
                        D(
                            $"M{r * (.04f + i * .3f)} {-r * .98f} l{r * .2f} 0 l{-r * .08f} {r * .24f} l{r * .12f} {r * .1f} l{-r * .2f} {r * .34f} l0 {-r * .26f} l{-r * .12f} {-r * .1f}Z"
                        ),
                        Tone(col, -.5f),
                        1
                    );
            }
        );
    }

    /// <summary>A crow; flap moves its wings. 280 × 180.</summary>
    public static void Crow(
        SKCanvas c,
        float x,
        float y,
        float s,
        float flap = 0,
        string eyes = "open",
        bool flip = false
    ) =>
        At(
            c,
            x,
            y,
            s,
            0,
            flip,
            () =>
            {
                Cut(c, Move(Faces.Feather(96, 26), -60, -6, 1, 76), "#4A3E6E", 4);
                foreach (var (a, k) in new[] { (150f, -.1f), (170f, 0f), (190f, .12f) })
                    Cut(c, Move(Faces.Feather(104, 26), -4, -24, 1, a + flap), Tone("#4A3E6E", k), 4);
                Cut(
                    c,
                    Blob(-66, -6, -30, -46, 30, -50, 66, -16, 40, 26, -20, 30),
                    "#5A4C80",
                    7,
                    Leaves("#4A3E6E", 24, .5f)
                );
                Cut(c, Oval(52, -36, 38, 36), "#5A4C80", 5);
                Cut(c, Poly(6, 80, -46, 126, -28, 82, -20), Colour.Marigold, 4);
                Cut(c, Oval(58, -42, 17), Colour.Cream, 2);
                Faces.Eye(c, 60, -42, 10, eyes);
                foreach (int k in new[] { -8, 12 })
                    Cut(c, Strip(D($"M{k} 26 v22 h12"), 6), Colour.Marigold, 2);
            }
        );

    /// <summary>
    /// Bosses: "rock" (space), "cloud" (sky), "crow" (park). hurt 0..1. Grumpy, never frightening. About 460
    /// wide. 700 × 490.
    /// </summary>
    public static void Boss(SKCanvas c, string kind, float x, float y, float s, float hurt = 0) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                string e = hurt > .6f ? "shut" : "open";
                void Brow(float bx, float by, float w, string col)
                {
                    foreach (int k in new[] { -1, 1 })
                        At(
                            c,
                            k * bx,
                            by,
                            1,
                            hurt > .4f ? k * 17 : -k * 9,
                            () => Cut(c, Box(-w / 2, -9, w, 18, 9), col, 3)
                        );
                }
                if (kind == "rock")
                {
                    Cut(
                        c,
                        Blob(
                            "-30 -206, 60 -226, 150 -170, 206 -110, 232 0, 196 110, 120 170, 20 216, -100 196, "
                                + "-176 150, -232 40, -214 -70, -150 -130, -120 -196"
                        ),
                        "#A0688C",
                        14,
                        Flecks("#C492AC", 60, 12)
                    );
                    foreach (
                        var (a, b, r) in new[]
                        {
                            (-130f, -110f, 40f),
                            (140f, -116f, 32f),
                            (150f, 100f, 40f),
                            (-150f, 90f, 28f),
                        }
                    )
                        Hole(c, Oval(a, b, r, r * .85f), "#7C4A70", 6);
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Oval(k * 66, -24, 48), Colour.Cream, 4);
                        Faces.Eye(c, k * 60, -18, 27, e);
                        Faces.Blush(c, k * 122, 42, 22);
                    }
                    Brow(68, -82, 104, "#5C3458");
                    Cut(c, Strip(D("M-44 96 Q0 58 44 96"), 15), "#5C3458", 2);
                    for (int i = 0; i < (int)(hurt * 5); i++)
                    {
                        c.Save();
                        c.RotateDegrees(38 + i * 96 % 250);
                        Cut(c, D("M-16 -222 L14 -216 L4 -176 L24 -160 L2 -118 L-4 -156 L-22 -170Z"), "#4E2A4C", 1);
                        c.Restore();
                    }
                }
                else if (kind == "cloud")
                {
                    Cut(
                        c,
                        Join(
                            Oval(-130, 20, 110, 96),
                            Oval(130, 20, 112, 98),
                            Oval(0, -60, 150, 130),
                            Oval(-60, 70, 120, 84),
                            Oval(70, 74, 120, 84)
                        ),
                        "#7D86B4",
                        14,
                        Dots("#959DC8", 7, 46, .6f)
                    );
                    Cut(c, Join(Oval(-90, 70, 96, 60), Oval(80, 74, 100, 58), Oval(0, 90, 90, 56)), "#9CA6D0", 5);
                    foreach (int k in new[] { -1, 1 })
                    {
                        Faces.Eye(c, k * 60, -22, 28, e);
                        Faces.Blush(c, k * 112, 26, 20);
                    }
                    Brow(62, -78, 90, "#4B5288");
                    Cut(c, Strip(D("M-34 60 Q0 32 34 60"), 13), "#4B5288", 2);
                    foreach (int k in new[] { -1, 1 })
                        Cut(
                            c,
                            Poly(
                                4,
                                $"{k * 90} 128, {k * 124} 128, {k * 108} 176, {k * 140} 176, {k * 84} 250, "
                                    + $"{k * 100} 194, {k * 72} 194"
                            ),
                            Colour.Marigold,
                            6
                        );
                }
                else
                {
                    foreach (var (a, k) in new[] { (96f, -.12f), (74f, 0f), (52f, .1f) })
                    foreach (int j in new[] { -1, 1 })
                        Cut(c, Move(Faces.Feather(250, 56), j * 100, -60, 1, -j * a), Tone("#4A3E6E", k), 7);
                    foreach (int k in new[] { -1, 1 })
                        Cut(
                            c,
                            Join(
                                Strip(D($"M{k * 50} 150 V206"), 18),
                                Strip(D($"M{k * 50 - 34} 212 H{k * 50 + 34}"), 17)
                            ),
                            Colour.Marigold,
                            4
                        );
                    Cut(
                        c,
                        Blob(0, -210, 110, -180, 168, -40, 140, 120, 0, 172, -140, 120, -168, -40, -110, -180),
                        "#5A4C80",
                        13,
                        Leaves("#4A3E6E", 44, .5f)
                    );
                    Cut(
                        c,
                        Blob(0, 10, 84, 30, 90, 110, 0, 146, -90, 110, -84, 30),
                        "#8476AA",
                        4,
                        Leaves("#6D5F96", 40, .5f)
                    );
                    for (int i = -1; i <= 1; i++)
                        Cut(c, Move(Faces.Feather(80, 19), i * 16, -190, 1, 180 + i * 26), "#4A3E6E", 4);
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Oval(k * 62, -82, 50), Colour.Cream, 4);
                        Faces.Eye(c, k * 56, -76, 27, e);
                        Faces.Blush(c, k * 120, -30, 20);
                    }
                    Brow(66, -142, 104, "#332A54");
                    Cut(c, Poly(14, -52, -54, 52, -54, 0, 36), Colour.Marigold, 7);
                    Cut(c, Strip(D("M-44 -34 Q0 -14 44 -34"), 6), Tone(Colour.Marigold, -.35f), 1);
                }
            }
        );

    /// <summary>
    /// One player's board: a target to hold and three answers. key = which computer key is this finger. held,
    /// pressed: -1 none.
    /// </summary>
    public static void Panel(
        SKCanvas c,
        float x,
        float y,
        float s,
        string target,
        string[] answers,
        string[] keys,
        bool held = false,
        int pressed = -1,
        string col = Colour.Teal,
        bool pics = true
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(c, Box(-400, -118, 800, 236, 46), col, 14, Dots(Tone(col, .2f), 5, 40, .4f));
                if (held)
                    Cut(c, Scallop(-276, 0, 122, 20, .06f), "#FFE6A8", 4);
                Cut(c, Oval(-276, 0, 106), held ? Colour.Coral : Colour.Cream, held ? 3 : 9);
                Cut(c, Oval(-276, 0, 88), Colour.Cream, 2);
                using (var f = Font(70))
                {
                    float z = MathF.Min(84, 70 * 150 / f.MeasureText(target));
                    Word(c, target, -276, z * .32f, z, held ? Colour.Coral : Colour.Ink, lift: 2);
                }
                for (int i = 0; i < answers.Length; i++)
                {
                    float ax = -66 + i * 182;
                    bool on = i == pressed;
                    if (on)
                        Cut(c, Box(ax - 92, -92, 184, 184, 40), "#FFE6A8", 4);
                    Cut(c, Box(ax - 80, -80, 160, 160, 30), Colour.Cream, on ? 3 : 9);
                    if (pics)
                        Sticker(c, answers[i], ax, 0, 118, i * 5 - 5, 4);
                    else
                        Word(c, answers[i], ax, 18, 52, lift: 2);
                }
                for (int i = 0; i < keys.Length; i++)
                {
                    float kx = i == 0 ? -276 : -66 + (i - 1) * 182;
                    Cut(c, Box(kx - 27, 82, 54, 50, 11), Tone(Colour.Plum, .1f), 5);
                    Cut(c, Box(kx - 21, 84, 42, 38, 8), Colour.Sand, 2);
                    Word(c, keys[i], kx, 115, 34, lift: .8f);
                }
            }
        );

    /// <summary>Word on its way through the air. 270 × 110.</summary>
    public static void Flying(
        SKCanvas c,
        string t,
        float x,
        float y,
        float s,
        float rot,
        string col = Colour.Marigold
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                for (int i = 0; i < 3; i++)
                    Cut(c, Strip(D($"M{-120 - i % 2 * 26} {-26 + i * 26} h-64"), 9), Colour.Cream, 3);
                using var f = Font(64);
                float w = f.MeasureText(t) + 70;
                Cut(c, Box(-w / 2, -52, w, 104, 30), col, 12);
                Cut(c, Box(-w / 2 + 10, -42, w - 20, 84, 22), Colour.Cream, 2);
                Word(c, t, 0, 22, 64, lift: 2);
            }
        );
}
