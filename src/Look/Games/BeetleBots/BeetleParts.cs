namespace Corvanta.Look.Games.BeetleBots;

/// <summary>Flying beetles and their airfield.</summary>
public static class BeetleParts
{
    /// <summary>
    /// Beetle bot with a propeller; hangs on a thread or stands. (x, y) = middle of its face, about 330 wide
    /// with open covers. 370 × 300.
    /// </summary>
    public static void FlyingBeetle(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        Pose p,
        float open = 1,
        float spin = 0,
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
                string d = Tone(col, -.26f);
                string l = Tone(col, .25f);
                foreach (int k in new[] { -1, 1 })
                    At(
                        c,
                        k * 30,
                        -76,
                        1,
                        k * -open * 34,
                        () =>
                        {
                            Cut(
                                c,
                                Move(Faces.Feather(150, 44), 0, 0, 1, k * -92),
                                Tone(Colour.Egg, .55f),
                                4,
                                Leaves(Colour.Egg, 34, .5f)
                            );
                            Cut(
                                c,
                                D($"M0 -16 C{k * 80} -50 {k * 150} 10 {k * 128} 92 C{k * 100} 130 {k * 30} 90 0 30Z"),
                                col,
                                8,
                                Dots(Tone(col, -.35f), 11, 48, .5f)
                            );
                        }
                    );
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Strip(Line(k * 34, 84, k * 38, 112), 18), d, 3);
                    Cut(
                        c,
                        D($"M{k * 40 - 28} 134 Q{k * 40 - 26} 106 {k * 40} 106 Q{k * 40 + 28} 106 {k * 40 + 28} 134Z"),
                        Colour.Marigold,
                        4
                    );
                    At(
                        c,
                        k * 86,
                        26,
                        1,
                        k * -42,
                        () =>
                        {
                            Cut(c, Strip(D("M0 0 Q4 22 0 40"), 15), d, 3);
                            Cut(c, Oval(0, 50, 15), Colour.Cream, 3);
                            Brad(c, 0, 0, 5);
                        }
                    );
                }
                Cut(c, Box(-8, -148, 16, 56, 4), Colour.Kraft, 3);
                Cut(
                    c,
                    Join(
                        Move(Faces.Feather(92, 20), 0, -146, 1, 82 + spin),
                        Move(Faces.Feather(92, 20), 0, -146, 1, -98 + spin)
                    ),
                    Colour.Cream,
                    5
                );
                Brad(c, 0, -146, 9);
                Cut(
                    c,
                    Blob(0, -104, 76, -84, 104, 0, 76, 82, 0, 100, -76, 82, -104, 0, -76, -84),
                    col,
                    9,
                    Stripes(l, 7, 34, 90, .4f)
                );
                Cut(c, Oval(0, 0, 82, 78), l, 3);
                Hole(c, Oval(0, 0, 70, 66), Tone(Colour.Cream, .2f), 7, () => Faces.WideFace(c, 0, -10, 16, p, 29));
            }
        );

    /// <summary>
    /// Landing place: ellipse with rings, arrows and lamps. glow = a colour that was called (null = none).
    /// </summary>
    public static void Helipad(SKCanvas c, float x, float y, float w, string col, string? glow = null, int lamps = 14)
    {
        float h = w * .26f;
        Cut(
            c,
            D($"M{x - w / 2} {y} V{y + 44} A{w / 2} {h / 2} 0 0 0 {x + w / 2} {y + 44} V{y}Z"),
            Tone(col, -.35f),
            13,
            Stripes(Tone(col, -.1f), 12, 44, 0, .4f)
        );
        Cut(c, Oval(x, y, w / 2, h / 2), col, 4);
        Cut(c, Minus(Oval(x, y, w * .44f, h * .44f), Oval(x, y, w * .39f, h * .385f)), Colour.Cream, 1.5f, null, .4f);
        Cut(
            c,
            Minus(Oval(x, y, w * .24f, h * .24f), Oval(x, y, w * .185f, h * .175f)),
            glow ?? Colour.Cream,
            1.5f,
            null,
            .4f
        );
        foreach (int k in new[] { -1, 1 })
            Cut(
                c,
                Poly(3, x + k * w * .36f, y - h * .1f, x + k * w * .27f, y, x + k * w * .36f, y + h * .1f),
                Colour.Cream,
                1.5f,
                null,
                .3f
            );
        for (int i = 0; i < lamps; i++)
        {
            float t = (i + .5f) * MathF.Tau / lamps;
            Cut(c, Oval(x + w * .468f * MathF.Cos(t), y + h * .468f * MathF.Sin(t), 12, 8), Colour.Marigold, 2);
        }
    }

    /// <summary>A hangar, w × h; inside draws what stands in it.</summary>
    public static void Hangar(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string wall,
        string trim,
        Action? inside = null
    )
    {
        SKPath A(float k) =>
            D(
                $"M{x - w / 2 * k} {y} V{y - h * .36f * k} Q{x - w / 2 * k} {y - h * k} {x} {y - h * k} Q{x + w / 2 * k} {y - h * k} {x + w / 2 * k} {y - h * .36f * k} V{y}Z"
            );
        Cut(c, A(1), wall, 11, Stripes(Tone(wall, -.14f), 6, 60, 0, .5f));
        Cut(c, Minus(A(1), A(.93f)), trim, 5, null, .4f);
        Hole(
            c,
            A(.76f),
            "#54506E",
            14,
            () =>
            {
                for (int i = 0; i < 5; i++)
                    Fill(c, Box(x - w, y - h * .14f * i - 40, 2 * w, 4, 0), Colour.Cream, .1f);
                inside?.Invoke();
            }
        );
    }

    /// <summary>A windsock; blow lifts it. 190 × 320.</summary>
    public static void Windsock(SKCanvas c, float x, float y, float s, float blow = 0) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 70);
                Cut(c, Box(-7, -300, 14, 304, 5), Colour.Cream, 5);
                At(
                    c,
                    4,
                    -284,
                    1,
                    10 + blow,
                    () =>
                    {
                        Cut(c, D("M0 -30 L170 -16 V26 L0 34Z"), Colour.Coral, 6, Stripes(Colour.Cream, 26, 62, 0, .9f));
                    }
                );
                Cut(c, Oval(0, -304, 13), Colour.Marigold, 3);
            }
        );
}
