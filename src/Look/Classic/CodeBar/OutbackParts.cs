namespace Corvanta.Look.Classic.CodeBar;

/// <summary>Code bar game: kangaroo, bilby, their robots, dance blocks.</summary>
public static partial class OutbackParts
{
    public static readonly Figure Roo = MakeRoo(false);
    public static readonly Figure Bilby = MakeRoo(true);
    public static readonly Figure Robot = MakeRobot();

    /// <summary>
    /// A code block: t = "" shows dance step k, else the number. state 0 free, 1 locked in (right), 2 wrong. 170
    /// × 180.
    /// </summary>
    public static void Block(
        SKCanvas c,
        float x,
        float y,
        float s,
        int k,
        string col,
        string t = "",
        int state = 0,
        float rot = 0,
        float lift = 8
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                if (state == 1)
                    Cut(c, Star(0, 0, 124, 20, .86f, -84, 5), "#FFE6A8", 4);
                Cut(
                    c,
                    Poly(15, -84, -84, 84, -84, 84, 84, 26, 84, 26, 96, -26, 96, -26, 84, -84, 84),
                    state == 2 ? "#A99BB0" : col,
                    lift,
                    Wood(Tone(col, -.3f), 16, .25f)
                );
                Cut(c, Poly(12, -68, -68, 68, -67, 68, 68, -68, 67), Colour.Cream, 3);
                if (t != "")
                    Word(c, t, 0, 44, 128, state == 1 ? Colour.Coral : Colour.Ink);
                else
                {
                    Fill(c, Oval(4, 62, 44, 6), "#23163A", .3f, 3);
                    if (k == 7)
                        Cut(c, Minus(Oval(0, 14, 64, 27), Oval(0, 9, 51, 17)), Colour.Marigold, 2);
                    c.Save();
                    c.ClipPath(Box(-82, -100, 164, 178, 20), SKClipOperation.Intersect, true);
                    Roo.Draw(
                        c,
                        k is 3 ? 20
                            : k is 5 ? -30
                            : -2,
                        62 - (k is 1 ? 16 : 0),
                        .3f,
                        Dance(k)
                    );
                    c.Restore();
                    if (k == 7)
                    {
                        Cut(
                            c,
                            And(Minus(Oval(0, 14, 64, 27), Oval(0, 9, 51, 17)), Box(-80, 16, 160, 60, 0)),
                            Colour.Marigold,
                            3
                        );
                        Cut(c, Poly(3, 50, 2, 78, 4, 62, 28), Colour.Marigold, 3);
                    }
                }
            }
        );

    /// <summary>
    /// The bar: a plank with n places. `glass` = covered while the robot performs. Returns the middles of the
    /// places.
    /// </summary>
    public static float[] DanceBar(
        SKCanvas c,
        float x,
        float y,
        float w,
        int n,
        string col = Colour.Bark,
        int hot = -1,
        bool glass = false,
        float g = 190,
        float size = 172
    )
    {
        foreach (int k in new[] { -1, 1 })
            Cut(c, Box(x + k * w * .42f - 24, y - 30, 48, 300, 8), Tone(col, -.3f), 6, Wood(Colour.Ink, 10, .3f, true));
        Cut(
            c,
            Poly(
                26,
                $"{x - w / 2} {y - size * .71f}, {x + w / 2} {y - size * .68f}, "
                    + $"{x + w / 2 - 8} {y + size * .69f}, {x - w / 2 + 6} {y + size * .71f}"
            ),
            col,
            14,
            Wood(Colour.Ink, 22, .28f)
        );
        Cut(c, Strip(D($"M{x - w / 2 + 30} {y - size * .62f} H{x + w / 2 - 30}"), 5), Tone(col, .3f), 1);
        var r = new float[n];
        for (int i = 0; i < n; i++)
        {
            r[i] = x + (i - (n - 1) / 2f) * g;
            GameParts.Slot(c, r[i], y, size, size, Tone(col, -.55f), i == hot);
            if (glass)
            {
                Fill(c, Box(r[i] - size * .49f, y - size * .49f, size * .98f, size * .98f, 14), "#E8FFF4", .4f);
                Ink(c, Line(r[i] - 50, y + 30, r[i] + 20, y - 50), Colour.Cream, 9, .5f);
            }
        }
        foreach (int k in new[] { -1, 1 })
        {
            Brad(c, x + k * (w / 2 - 30), y - 84, 9);
            Brad(c, x + k * (w / 2 - 30), y + 84, 9);
        }
        return r;
    }

    /// <summary>Table mountain with printed layers. (x, y) = middle of the foot.</summary>
    public static void Mesa(SKCanvas c, float x, float y, float w, float h, string col, float lift = 10)
    {
        var p = Poly(
            16,
            $"{x - w * .5f} {y}, {x - w * .42f} {y - h * .5f}, {x - w * .36f} {y - h * .96f}, "
                + $"{x - w * .1f} {y - h}, {x + w * .3f} {y - h * .94f}, {x + w * .38f} {y - h * .44f}, "
                + $"{x + w * .5f} {y}"
        );
        Cut(
            c,
            p,
            col,
            lift,
            (k, b) =>
            {
                for (int i = 1; i < 6; i++)
                    Ink(
                        k,
                        Line(
                            $"{x - w} {y - h * i / 6}, {x - w * .2f} {y - h * i / 6 - 8}, "
                                + $"{x + w * .2f} {y - h * i / 6 + 7}, {x + w} {y - h * i / 6}"
                        ),
                        i % 2 == 0 ? Tone(col, .3f) : Tone(col, -.22f),
                        7 + i % 3 * 4,
                        .5f
                    );
            }
        );
    }

    /// <summary>A gum tree. 370 × 520.</summary>
    public static void Gum(
        SKCanvas c,
        float x,
        float y,
        float s,
        string leaf,
        string trunk = Colour.Cream,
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
                Ground(c, 0, 0, 120);
                Cut(
                    c,
                    D(
                        "M-22 6 Q-6 -120 -34 -250 L-70 -330 L-48 -336 L-14 -276 L16 -372 L36 -366 L12 -240 Q16 -110 28 6 Q4 -2 -22 6Z"
                    ),
                    trunk,
                    7,
                    Flecks(Colour.Kraft, 26, 9)
                );
                Cut(c, Leafy(-96, -360, 96, 52, 8, 3), Tone(leaf, -.16f), 7, Leaves(Tone(leaf, .25f), 30, .6f));
                Cut(c, Leafy(40, -420, 122, 66, 9, 6), leaf, 8, Leaves(Tone(leaf, .35f), 32, .6f));
                Cut(c, Leafy(88, -338, 66, 34, 7, 8), Tone(leaf, .12f), 5, Leaves(Tone(leaf, -.2f), 30, .5f));
            }
        );

    /// <summary>A tuft of dry grass. 180 × 75.</summary>
    public static void Tuft(SKCanvas c, float x, float y, float s, string col) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                for (int i = -5; i <= 5; i++)
                    Cut(
                        c,
                        D(
                            $"M{i * 5 - 5} 4 Q{i * 9} -40 {i * 19} {-74 + MathF.Abs(i) * 7} Q{i * 12 + 6} -30 {i * 5 + 5} 4Z"
                        ),
                        Tone(col, (i + 5) % 3 * .14f - .1f),
                        3,
                        null,
                        .4f
                    );
            }
        );
}
