namespace Corvanta.Look.Games.LetterDoor;

/// <summary>A large door with a letter to paint, and the painter's things.</summary>
public static class LetterDoorParts
{
    /// <summary>Stroke skeletons of a letter, 600 high, centred on 0; more letters = more entries.</summary>
    public static SKPath[] Strokes(string t) =>
        t switch
        {
            "b" =>
            [
                D("M-118 -262 V232"),
                D(
                    "M-118 22 C-92 -60 -40 -84 20 -84 C110 -84 158 -16 158 74 C158 166 108 236 16 236 C-46 236 -96 206 -118 150"
                ),
            ],
            "a" =>
            [
                D(
                    "M128 -40 C110 -110 60 -140 0 -140 C-100 -140 -150 -70 -150 20 C-150 120 -100 180 -10 180 C60 180 110 130 128 60"
                ),
                D("M128 -130 V180"),
            ],
            _ => [D("M0 -262 V232")],
        };

    static SKPath Part(SKPath l, float a, float b, float off = 0)
    {
        using var m = new SKPathMeasure(l);
        var q = new SKPath();
        int n = 60;
        for (int i = 0; i <= n; i++)
        {
            m.GetPositionAndTangent(m.Length * (a + (b - a) * i / n), out var p, out var t);
            var o = new SKPoint(p.X - t.Y * off, p.Y + t.X * off);
            if (i == 0)
                q.MoveTo(o);
            else
                q.LineTo(o);
        }
        return q;
    }

    /// <summary>
    /// Groove, dots, paint, stroke numbers and arrow. at = finished strokes + part of the present one (1.5 =
    /// half of the second). 380 × 420.
    /// </summary>
    public static SKPoint Draw(
        SKCanvas c,
        string letter,
        float x,
        float y,
        float s,
        float at,
        float w = 104,
        string paint = Colour.Coral,
        string groove = "#DDB27C"
    )
    {
        var ls = Strokes(letter);
        var tip = new SKPoint();
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Hole(c, Join(ls.Select(l => Strip(l, w)).ToArray()), groove, 9);
                for (int i = 0; i < ls.Length; i++)
                {
                    float k = Math.Clamp(at - i, 0, 1);
                    using var m = new SKPathMeasure(ls[i]);
                    int n = (int)(m.Length / 62);
                    for (int j = 0; j <= n - (i > 0 ? 2 : 0); j++)
                        if ((float)j / n > k + .03f || k == 0)
                        {
                            m.GetPosition(m.Length * j / n, out var p);
                            Cut(c, Oval(p.X, p.Y, 15), Colour.Cream, 3, null, .2f);
                            Cut(c, Oval(p.X, p.Y, 8), Colour.Teal, 1, null, .2f);
                        }
                }
                var done = new List<SKPath>();
                for (int i = 0; i < ls.Length; i++)
                {
                    float k = Math.Clamp(at - i, 0, 1);
                    if (k > 0)
                        done.Add(Strip(Part(ls[i], 0, k), w * .9f));
                }
                if (done.Count > 0)
                {
                    var all = Join(done.ToArray());
                    Cut(c, all, paint, 3, null, 1.6f);
                    c.Save();
                    c.ClipPath(all, SKClipOperation.Intersect, true);
                    for (int i = 0; i < ls.Length; i++)
                    {
                        float k = Math.Clamp(at - i, 0, 1);
                        if (k > 0)
                            for (int j = -4; j <= 4; j++)
                                Ink(
                                    c,
                                    Part(
                                        ls[i],
                                        .02f + (j + 9) % 3 * .03f,
                                        MathF.Max(.05f, k - (j * j + 3) % 5 * .03f),
                                        j * w * .095f
                                    ),
                                    Tone(paint, j % 2 == 0 ? .3f : -.16f),
                                    3.4f,
                                    .5f
                                );
                    }
                    c.Restore();
                }
                int now = Math.Min((int)at, ls.Length - 1);
                float f = at - now;
                using (var m = new SKPathMeasure(ls[now]))
                    m.GetPosition(m.Length * Math.Clamp(f, 0, 1), out tip);
                if (f < .9f)
                {
                    var a = Part(ls[now], MathF.Min(f + .1f, .8f), MathF.Min(f + .34f, .97f), -w * .86f);
                    Cut(c, Strip(a, 20), Colour.Teal, 5);
                    using var m = new SKPathMeasure(a);
                    m.GetPositionAndTangent(m.Length, out var p, out var t);
                    At(
                        c,
                        p.X,
                        p.Y,
                        1,
                        MathF.Atan2(t.Y, t.X) * 57.3f,
                        () => Cut(c, Poly(5, -4, -33, 44, 0, -4, 33), Colour.Teal, 5)
                    );
                }
                for (int i = 0; i < ls.Length; i++)
                {
                    using var m = new SKPathMeasure(ls[i]);
                    m.GetPositionAndTangent(0, out var p, out var t);
                    float ox = i == 0 ? -w * .98f : -w * 1.02f;
                    Cut(
                        c,
                        Scallop(p.X + ox, p.Y + (i == 0 ? 6 : 4), 39, 10, .05f),
                        i < (int)at ? Colour.Marigold : Colour.Teal,
                        5
                    );
                    Word(c, (i + 1).ToString(), p.X + ox, p.Y + (i == 0 ? 6 : 4) + 17, 50, Colour.Cream, lift: 1);
                }
            }
        );
        return new SKPoint(x + tip.X * s, y + tip.Y * s);
    }

    /// <summary>Paint brush, tip at (x, y). 85 × 530.</summary>
    public static void Brush(
        SKCanvas c,
        float x,
        float y,
        float s,
        float rot,
        string paint = Colour.Coral,
        string wood = Colour.Teal
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                Cut(
                    c,
                    D("M-17 -150 L-22 -470 Q-20 -520 0 -524 Q20 -520 22 -470 L17 -150Z"),
                    wood,
                    13,
                    Stripes(Colour.Cream, 16, 200, 90, .8f)
                );
                Cut(c, Oval(0, -494, 7), Tone(wood, -.4f), 0);
                Cut(
                    c,
                    Poly(4, -33, -152, 33, -152, 27, -96, -27, -96),
                    Colour.Marigold,
                    9,
                    Stripes(Tone(Colour.Marigold, -.3f), 4, 16, 90, .6f)
                );
                Cut(
                    c,
                    D("M-30 -98 H30 C48 -60 40 -26 6 6 Q-2 12 -8 4 C-40 -24 -48 -60 -30 -98Z"),
                    Colour.Bark,
                    8,
                    Stripes(Colour.Ink, 2.4f, 9, 0, .4f)
                );
                Cut(
                    c,
                    D(
                        "M-42 -52 Q-26 -40 -14 -54 Q0 -38 16 -54 Q28 -42 42 -54 C40 -26 30 -14 6 6 Q-2 12 -8 4 C-32 -16 -40 -34 -42 -52Z"
                    ),
                    paint,
                    2
                );
            }
        );

    /// <summary>A pot of paint. 140 × 130.</summary>
    public static void Pot(SKCanvas c, float x, float y, float s, string paint, string tin = "#BFB3C4") =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 150);
                Cut(c, Oval(0, -112, 64, 14), Tone(paint, -.1f), 3);
                Cut(c, Poly(6, -66, -112, 66, -112, 60, 0, -60, 0), tin, 7, Stripes(Colour.Cream, 6, 40, 0, .4f));
                Cut(c, Box(-64, -84, 128, 50, 4), Colour.Cream, 2);
                Cut(c, Oval(0, -59, 17), paint, 1);
                Cut(
                    c,
                    D(
                        "M-68 -116 Q0 -100 68 -116 V-96 Q58 -92 54 -70 Q46 -60 40 -72 Q36 -92 20 -90 Q10 -88 8 -50 Q0 -40 -8 -52 Q-10 -90 -30 -90 Q-64 -88 -68 -98Z"
                    ),
                    paint,
                    3
                );
            }
        );

    /// <summary>The tracing door: w x h of the leaf, standing on y.</summary>
    public static void Door(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string col = Colour.Marigold,
        string frame = Colour.Cream
    ) =>
        At(
            c,
            x,
            y,
            1,
            () =>
            {
                SKPath Arch(float a, float b, float d = 0) =>
                    D(
                        $"M{-a / 2} {-d} V{-b + a * .32f} Q{-a / 2} {-b} 0 {-b} Q{a / 2} {-b} {a / 2} {-b + a * .32f} V{-d}Z"
                    );
                Ground(c, 0, 0, w * 1.3f);
                Cut(c, Arch(w + 96, h + 52), frame, 15, Stripes(Colour.Sand, 5, 30, 90, .5f));
                Cut(c, Arch(w, h), col, 6, Wood(Tone(col, -.4f), 30, .26f, true));
                Cut(c, Arch(w - 96, h - 100, 60), Tone(col, .3f), 4);
                Cut(c, Arch(w - 128, h - 134, 78), Colour.Cream, 3);
                foreach (float k in new[] { .15f, .64f })
                {
                    Cut(
                        c,
                        D(
                            $"M{-w / 2 - 22} {-h * k - 22} H{-w / 2 + 70} Q{-w / 2 + 108} {-h * k} {-w / 2 + 70} {-h * k + 22} H{-w / 2 - 22}Z"
                        ),
                        Colour.Plum,
                        6
                    );
                    Brad(c, -w / 2 + 6, -h * k, 7);
                    Brad(c, -w / 2 + 58, -h * k, 7);
                }
                Cut(c, Oval(w / 2 - 24, -h * .42f, 25), Colour.Plum, 6);
                Cut(c, Oval(w / 2 - 24, -h * .42f, 17), Tone(Colour.Coral, .1f), 6);
                Cut(c, Box(-w / 2 - 90, -14, w + 180, 36, 10), Colour.Kraft, 12, Wood(Colour.Bark, 9, .45f));
            }
        );

    /// <summary>A ladder of height h.</summary>
    public static void Ladder(SKCanvas c, float x, float y, float h, float w = 130, string col = Colour.Kraft) =>
        At(
            c,
            x,
            y,
            1,
            () =>
            {
                Ground(c, 0, 2, w * 1.6f);
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Strip(D($"M{k * w * .62f + 24} 0 L{k * w * .4f + 18} {-h * .98f}"), 13), Tone(col, -.3f), 4);
                for (float t = 60; t < h; t += 74)
                    Cut(c, Box(-w / 2 * (1 - t / h * .24f), -t, w * (1 - t / h * .24f), 17, 4), Tone(col, .1f), 4);
                foreach (int k in new[] { -1, 1 })
                    Cut(
                        c,
                        Strip(D($"M{k * w * .56f} 0 L{k * w * .38f} {-h}"), 18),
                        col,
                        7,
                        Wood(Colour.Bark, 6, .4f, true)
                    );
                Cut(c, Box(-w * .5f, -h - 14, w, 24, 6), Tone(col, .15f), 6);
            }
        );
}
