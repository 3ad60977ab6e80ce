namespace Corvanta.Look.Classic.BeaverDam;

/// <summary>
/// Dam game: Barbara, Frank and the skunk; logs that carry pieces of a word and the gaps they fit; six dams
/// to choose from.
/// </summary>
public static partial class DamParts
{
    /// <summary>
    /// Costume "barbara" (dotted scarf, pencil) or "frank" (woollen hat, check shirt). `Hold` is drawn in the
    /// right hand.
    /// </summary>
    public static readonly Figure Beaver = MakeBeaver();
    public static readonly Figure Skunk = MakeSkunk();

    /// <summary>
    /// Outline of a log for n letters. kind: s starts the word, m stands between, e ends it, r is a whole word.
    /// Ends: s|m have a tongue on the right, m|e a socket on the left.
    /// </summary>
    public static SKPath LogShape(float x, float y, int n, char kind, float h = 118)
    {
        float w = 110 + 62 * n;
        var p = Box(x - w / 2, y - h / 2, w, h, kind is 's' or 'e' or 'r' ? h * .36f : h * .12f);
        if (kind == 's')
            p = Join(p, Box(x, y - h / 2, w / 2, h, h * .12f));
        if (kind == 'e')
            p = Join(p, Box(x - w / 2, y - h / 2, w / 2, h, h * .12f));
        if (kind is 's' or 'm')
            p = Join(p, Oval(x + w / 2 + 6, y, h * .17f));
        if (kind is 'm' or 'e')
            p = Minus(p, Oval(x - w / 2 + 5, y, h * .19f));
        return p;
    }

    /// <summary>Width of a log with n letters.</summary>
    public static float LogWidth(int n) => 110 + 62 * n;

    /// <summary>The log itself; hi = its sound is heard. Touch target at least 172 x 118.</summary>
    public static void Log(
        SKCanvas c,
        string t,
        float x,
        float y,
        char kind = 'm',
        bool hi = false,
        float rot = 0,
        string bark = "#A8734C",
        float s = 1
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                int n = Math.Clamp(t.Length, 1, 4);
                var f = LogShape(0, 0, n, kind);
                if (hi)
                    Cut(c, Strip(f, 20), Colour.Marigold, 8);
                Cut(c, f, bark, 9, Both(Wood("#6B4638", 13, .55f), Stripes(Tone(bark, .2f), 3, 31, 90, .35f)));
                float w = LogWidth(n);
                if (kind is 's' or 'r')
                {
                    Cut(c, Oval(-w / 2 + 21, 0, 17, 42), Colour.Sand, 3);
                    Ink(c, Oval(-w / 2 + 21, 0, 9, 25), Colour.Kraft, 3);
                }
                if (kind is 'e' or 'r')
                    Cut(c, Blob(w / 2 - 26, -48, w / 2 - 4, -72, w / 2 + 8, -50, w / 2 - 10, -40), Colour.Leaf, 4);
                Cut(c, Box(-w / 2 + 42, -46, w - 76, 92, 20), Colour.Cream, 3);
                Word(c, t, 4, 22, 82, hi ? Colour.Coral : Colour.Ink, lift: 2);
            }
        );

    /// <summary>The empty place of a log; lit = the next piece belongs here.</summary>
    public static void Gap(SKCanvas c, int n, float x, float y, char kind = 'm', bool lit = false)
    {
        var f = LogShape(x, y, n, kind, 124);
        if (lit)
            Cut(c, Strip(f, 22), Colour.Marigold, 5, Dots(Colour.Cream, 4, 18, .8f));
        Hole(
            c,
            f,
            lit ? "#5C7F80" : "#4A5560",
            12,
            () =>
            {
                if (lit)
                    Prints.Ripples(Colour.Egg, 44, .5f)(c, f.Bounds);
            }
        );
    }

    /// <summary>Picture of dam 1..6 in its round plate; done = tick. Touch target 2r.</summary>
    public static void Icon(SKCanvas c, int d, float x, float y, float r, bool done = false, bool lit = false)
    {
        string[] sky = [Colour.Egg, Tone(Colour.Rose, .25f), "#F7DDA0", Tone(Colour.Lilac, .2f), "#CFE0B0", "#F2C9A0"];
        if (lit)
            Cut(c, Scallop(x, y, r * 1.2f, 18, .04f), Colour.Marigold, 9, Dots(Colour.Cream, 6, 30, .8f));
        Cut(c, Scallop(x, y, r * 1.07f, 18, .03f), Colour.Cream, 12);
        Hole(
            c,
            Oval(x, y, r * .92f),
            sky[d - 1],
            10,
            () =>
                At(
                    c,
                    x,
                    y,
                    r / 150,
                    () =>
                    {
                        Cut(
                            c,
                            Blob(-220, -10, -60, -50, 80, -20, 220, -50, 220, 200, -220, 200),
                            Tone(Colour.Moss, .25f),
                            4
                        );
                        Cut(
                            c,
                            Blob(-220, 50, -100, 42, 0, 52, 110, 44, 220, 52, 220, 220, -220, 220),
                            Colour.Teal,
                            4,
                            Prints.Ripples(Colour.Egg, 50, .6f)
                        );
                        void L(float a, float b, float w, float q = 0)
                        {
                            At(
                                c,
                                a,
                                b,
                                1,
                                q,
                                () =>
                                {
                                    Cut(c, Box(-w / 2, -15, w, 30, 13), "#A8734C", 5, Wood("#6B4638", 9, .5f));
                                    Cut(c, Oval(-w / 2 + 10, 0, 9, 13), Colour.Sand, 2);
                                }
                            );
                        }
                        switch (d)
                        {
                            case 1:
                                L(0, 66, 210);
                                L(10, 36, 200, -2);
                                L(-6, 6, 190, 2);
                                break;
                            case 2:
                                for (int i = 0; i < 3; i++)
                                for (int j = 0; j <= i; j++)
                                {
                                    Cut(c, Oval(-i * 34 + j * 68, -30 + i * 48, 33), "#A8734C", 6);
                                    Cut(c, Oval(-i * 34 + j * 68, -30 + i * 48, 23), Colour.Sand, 2);
                                    Ink(c, Oval(-i * 34 + j * 68, -30 + i * 48, 12), Colour.Kraft, 3);
                                }
                                break;
                            case 3:
                                Cut(
                                    c,
                                    D("M-120 84 Q-100 -50 0 -62 Q100 -50 120 84Z"),
                                    "#8A604B",
                                    6,
                                    Both(Stripes("#C99B7E", 6, 26, 50, .6f), Stripes("#5C3C33", 6, 26, -50, .5f))
                                );
                                Cut(c, Arch(0, 84, 54, 66), Colour.Ink, 2);
                                break;
                            case 4:
                                foreach (
                                    var (a, b, q) in new[]
                                    {
                                        (-74f, 54f, 40f),
                                        (0f, 60f, 44f),
                                        (76f, 54f, 38f),
                                        (-38f, 4f, 38f),
                                        (40f, 6f, 40f),
                                        (0f, -44f, 32f),
                                    }
                                )
                                    Cut(
                                        c,
                                        Blob(
                                            $"{a - q} {b}, {a - q * .5f} {b - q * .8f}, "
                                                + $"{a + q * .5f} {b - q * .7f}, {a + q} {b}, "
                                                + $"{a + q * .4f} {b + q * .7f}, {a - q * .5f} {b + q * .7f}"
                                        ),
                                        "#9A8FB2",
                                        6,
                                        Flecks(Colour.Cream, 8, 4)
                                    );
                                break;
                            case 5:
                                for (int i = -3; i <= 3; i++)
                                    Cut(
                                        c,
                                        Poly(
                                            5,
                                            $"{i * 34 - 15} 92, {i * 34 - 15} {-26 - i * 29 % 17}, "
                                                + $"{i * 34} {-44 - i * 29 % 17}, {i * 34 + 15} {-26 - i * 29 % 17}, "
                                                + $"{i * 34 + 15} 92"
                                        ),
                                        i % 2 == 0 ? Colour.Kraft : Tone(Colour.Kraft, -.16f),
                                        5,
                                        Wood(Colour.Bark, 9, .4f, true)
                                    );
                                L(0, 34, 250);
                                break;
                            default:
                                Cut(
                                    c,
                                    Minus(
                                        Box(-140, -20, 280, 110, 14),
                                        Join(Arch(-62, 96, 76, 76), Arch(62, 96, 76, 76))
                                    ),
                                    "#B3574A",
                                    7,
                                    Prints.Bricks("#CC7763", 44, 24, .7f)
                                );
                                L(0, -28, 290);
                                break;
                        }
                    }
                )
        );
        Cut(c, Scallop(x - r * .72f, y + r * .78f, r * .34f, 12, .04f), Colour.Coral, 8);
        Word(c, d.ToString(), x - r * .72f, y + r * .93f, r * .44f, Colour.Cream, lift: 2);
        if (done)
        {
            Cut(c, Scallop(x + r * .72f, y + r * .72f, r * .38f, 12, .04f), Colour.Moss, 9);
            Cut(
                c,
                Strip(
                    Line(x + r * .55f, y + r * .73f, x + r * .68f, y + r * .87f, x + r * .91f, y + r * .58f),
                    r * .09f
                ),
                Colour.Cream,
                3
            );
        }
    }

    /// <summary>A birch trunk from top to bottom.</summary>
    public static void Birch(SKCanvas c, float x, float w, float h, string col = Colour.Cream)
    {
        Cut(
            c,
            D(
                $"M{x - w * .5f} {h} Q{x - w * .34f} {h * .5f} {x - w * .42f} -40 H{x + w * .42f} Q{x + w * .36f} {h * .5f} {x + w * .56f} {h}Z"
            ),
            col,
            11,
            (k, b) =>
            {
                int i = 0;
                for (float y = 30; y < h; y += 76, i++)
                {
                    float l = w * (.3f + i * 37 % 5 * .07f);
                    Fill(k, Box(i % 2 == 0 ? x - w * .5f : x + w * .5f - l, y + i * 53 % 40, l, 13, 6), "#6A5868", .7f);
                }
            }
        );
    }

    /// <summary>Barbara's list: one line for each dam. 130 × 180.</summary>
    public static void TickList(SKCanvas c, float x, float y, float s, int done = 1, float rot = 0) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                Cut(c, Box(-64, -90, 128, 170, 8), Colour.Kraft, 6, Wood(Colour.Bark, 10, .3f));
                Cut(c, Poly(3, -54, -76, 54, -78, 52, 72, -55, 70), Colour.Cream, 3);
                Cut(c, Box(-22, -100, 44, 24, 7), Colour.Marigold, 4);
                for (int i = 0; i < 3; i++)
                {
                    Cut(c, Box(-42, -52 + i * 40, 26, 26, 5), i < done ? Colour.Moss : Colour.Sand, 1.5f);
                    if (i < done)
                        Ink(c, Line(-36, -39 + i * 40, -30, -33 + i * 40, -20, -46 + i * 40), Colour.Cream, 5);
                    Cut(c, Box(-6, -44 + i * 40, 46, 10, 5), Colour.Bark, 1);
                }
            }
        );
}
