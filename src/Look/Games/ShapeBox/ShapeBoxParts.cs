namespace Corvanta.Look.Games.ShapeBox;

/// <summary>Gems and the box that eats them.</summary>
public static class ShapeBoxParts
{
    /// <summary>Outline of the four shapes (also star, heart): square, circle, triangle, diamond.</summary>
    public static SKPath GemShape(string k, float x, float y, float r) =>
        k switch
        {
            "square" => Box(x - r * .86f, y - r * .86f, r * 1.72f, r * 1.72f, r * .1f),
            "circle" => Oval(x, y, r),
            "triangle" => Poly(r * .12f, x, y - r * 1.02f, x + r * 1.08f, y + r * .82f, x - r * 1.08f, y + r * .82f),
            "diamond" => Poly(r * .1f, x, y - r * 1.2f, x + r * .84f, y, x, y + r * 1.2f, x - r * .84f, y),
            _ => Star(x, y, r * 1.1f, 5, .5f, -90, r * .08f),
        };

    /// <summary>A gem folded from paper; dark = it was the wrong one.</summary>
    public static void Gem(
        SKCanvas c,
        float x,
        float y,
        float r,
        string kind,
        string col,
        bool dark = false,
        float rot = 0,
        float lift = 10
    )
    {
        void Go() =>
            At(
                c,
                x,
                y,
                1,
                rot,
                () =>
                {
                    float[] v = kind switch
                    {
                        "square" => [-1, -1, 0, -1, 1, -1, 1, 0, 1, 1, 0, 1, -1, 1, -1, 0],
                        "triangle" => [0, -1.24f, .7f, -.1f, 1.3f, .98f, 0, .98f, -1.3f, .98f, -.7f, -.1f],
                        "diamond" => [0, -1.4f, .5f, -.7f, 1, 0, .5f, .7f, 0, 1.4f, -.5f, .7f, -1, 0, -.5f, -.7f],
                        _ => Enumerable
                            .Range(0, 20)
                            .Select(i =>
                                i % 2 == 0 ? 1.16f * MathF.Cos(i * .31416f) : 1.16f * MathF.Sin((i - 1) * .31416f)
                            )
                            .ToArray(),
                    };
                    int n = v.Length / 2;
                    float cy = kind == "triangle" ? .18f : 0;
                    Cut(c, GemShape(kind, 0, 0, r * 1.12f), Colour.Cream, lift);
                    Cut(
                        c,
                        GemShape(kind, 0, 0, r),
                        col,
                        2,
                        (q, b) =>
                        {
                            for (int i = 0; i < n; i++)
                            {
                                int j = (i + 1) % n;
                                float ax = v[2 * i] * r;
                                float ay = v[2 * i + 1] * r;
                                float bx = v[2 * j] * r;
                                float by = v[2 * j + 1] * r;
                                float m = (-(ax + bx) * .52f - (ay + by - 2 * cy * r) * .85f) / (2 * r);
                                using var f = new SKPath();
                                f.MoveTo(0, cy * r);
                                f.LineTo(ax, ay);
                                f.LineTo(bx, by);
                                f.Close();
                                Fill(q, f, Tone(col, m * (m < 0 ? .34f : .5f) + (i % 2 == 0 ? .05f : -.05f)));
                            }
                        }
                    );
                    Cut(c, GemShape(kind, 0, cy * r * .7f, r * .52f), Tone(col, .22f), 3);
                    Fill(c, Oval(-r * .2f, cy * r * .7f - r * .16f, r * .12f, r * .07f), Colour.Cream, .85f);
                }
            );
        if (dark)
            GameParts.Faded(c, Go, "#5A4C74", .5f);
        else
            Go();
    }

    /// <summary>
    /// The hungry box: its mouth is the shape it wants. 560 x 560 at s = 1, feet at y. burst = colours that fly
    /// out.
    /// </summary>
    public static void HungryBox(
        SKCanvas c,
        float x,
        float y,
        float s,
        string shape,
        Pose p,
        string col = Colour.Teal,
        string[]? burst = null,
        float rot = 0,
        float arm = 50
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                if (rot == 0)
                    Ground(c, 0, 0, 640);
                if (burst != null)
                    for (int i = 0; i < 11; i++)
                    {
                        float t = (-90 + (i - 5) * 15) / 57.3f;
                        var k = burst[i % burst.Length];
                        Cut(
                            c,
                            Move(
                                Faces.Feather(190, 40),
                                MathF.Cos(t) * 215,
                                -548 + MathF.Sin(t) * 30,
                                1,
                                t * 57.3f - 90
                            ),
                            k,
                            6,
                            i % 2 == 0 ? Dots(Tone(k, .4f), 5, 26, .7f) : null
                        );
                    }
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Box(k * 190 - 46, -30, 92, 52, 18), Tone(col, -.35f), 6);
                    At(
                        c,
                        k * 284,
                        -250,
                        1,
                        k < 0 ? arm : -50,
                        () =>
                        {
                            Cut(c, Strip(D("M0 0 Q10 50 0 104"), 36), Tone(col, -.15f), 5);
                            Cut(c, Oval(0, 124, 34), Colour.Cream, 5);
                            Brad(c, 0, 0, 9);
                        }
                    );
                }
                Cut(c, Box(-290, -580, 580, 570, 56), Colour.Kraft, 13, Wood(Colour.Bark, 17, .4f));
                Cut(c, Box(-254, -544, 508, 498, 40), col, 5, Dots(Tone(col, .2f), 6, 48, .35f));
                foreach (int i in new[] { -1, 1 })
                foreach (int j in new[] { -1, 1 })
                    Brad(c, i * 268, -295 + j * 262, 10);
                Faces.Eye(c, -96 + p.Lx * 10, -458 + p.Ly * 8, 28, p.Eyes);
                Faces.Eye(c, 96 + p.Lx * 10, -458 + p.Ly * 8, 28, p.Eyes);
                Faces.Blush(c, -190, -410, 26);
                Faces.Blush(c, 190, -410, 26);
                float r = 132;
                float cy = shape == "triangle" ? -222 : -226;
                Cut(c, Join(GemShape(shape, 0, cy, r), Strip(GemShape(shape, 0, cy, r), 62)), Colour.Cream, 5);
                Cut(
                    c,
                    Join(GemShape(shape, 0, cy, r), Strip(GemShape(shape, 0, cy, r), 30)),
                    Colour.Coral,
                    2,
                    Stripes(Tone(Colour.Coral, .3f), 8, 24, 45, .5f)
                );
                Hole(
                    c,
                    GemShape(shape, 0, cy, r),
                    "#4A2440",
                    15,
                    () => Fill(c, Oval(0, cy + r * 1.1f, r * .9f, r * .55f), Colour.Coral, .5f)
                );
            }
        );

    /// <summary>Building block used as a step; a big shape is printed on it.</summary>
    public static void Step(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string col,
        string? mark = null,
        bool check = false
    )
    {
        Cut(
            c,
            Box(x - w / 2, y, w, h, 14),
            col,
            11,
            check ? Check(Tone(col, .4f), 50, .3f) : Wood(Tone(col, -.4f), 18, .3f)
        );
        Cut(c, Box(x - w / 2 - 8, y - 10, w + 16, 36, 12), Tone(col, .25f), 5);
    }
}
