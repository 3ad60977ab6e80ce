namespace Corvanta.Look.Books;

/// <summary>Books: covers, shelves, the turning page.</summary>
public static class BookParts
{
    public static readonly string[] Titles =
    [
        "The Lost o",
        "Bun Bus",
        "Moon Soup",
        "A Sock for Sam",
        "The Big Hat",
        "Hush, Whale!",
    ];
    static readonly string[] Cloth = [Colour.Teal, Colour.Marigold, "#3B3F7E", "#E98A72", Colour.Moss, "#5FA9B0"];

    /// <summary>
    /// A closed book seen from the front, 250 x 320 round (x, y). state: 0 here, 1 on the other shore (not
    /// loaded), 2 read.
    /// </summary>
    public static void Cover(
        SKCanvas c,
        float x,
        float y,
        float s,
        int id,
        int state = 0,
        float rot = 0,
        float lift = 10
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                string k = Cloth[id];
                Cut(c, Box(-122, -156, 252, 318, 8), Tone(k, -.34f), lift);
                for (int i = 0; i < 3; i++)
                    Cut(
                        c,
                        Box(-116, -152, 242 - i * 3, 308 - i * 2, 4),
                        i % 2 == 0 ? Colour.Cream : Colour.Sand,
                        1.2f,
                        null,
                        .4f
                    );
                var b = Box(-126, -162, 246, 316, 12);
                Cut(c, b, k, 4, Back(id), .8f);
                c.Save();
                c.ClipPath(b, SKClipOperation.Intersect, true);
                Art(c, id);
                c.Restore();
                using (
                    var g = SKShader.CreateLinearGradient(
                        new(-126, 0),
                        new(-88, 0),
                        [Faint("#23163A", .34f), Faint("#23163A", .05f), Faint("#23163A", .3f), Faint("#23163A", 0)],
                        [0, .3f, .72f, 1],
                        SKShaderTileMode.Clamp
                    )
                )
                using (var gp = new SKPaint { Shader = g, IsAntialias = true })
                {
                    c.Save();
                    c.ClipPath(b, SKClipOperation.Intersect, true);
                    c.DrawRect(-130, -170, 50, 340, gp);
                    c.Restore();
                }
                if (state == 1)
                {
                    Cut(c, Join(Oval(84, 122, 34, 24), Oval(112, 128, 24, 19), Oval(60, 130, 24, 17)), Colour.Cream, 6);
                    Cut(c, Join(Strip(D("M86 104 V134"), 9), Poly(2, 70, 130, 102, 130, 86, 148)), Colour.Coral, 2);
                }
                if (state == 2)
                {
                    Cut(c, Scallop(98, 126, 34, 12, .06f), Colour.Marigold, 6);
                    Cut(c, Star(98, 125, 20), Colour.Cream, 2);
                }
            }
        );

    static Print? Back(int id) =>
        id switch
        {
            1 => Stripes(Tone(Colour.Marigold, .3f), 22, 50, 30, .6f),
            2 => Flecks(Colour.Sand, 40, 4),
            3 => Dots(Tone("#E98A72", .35f), 6, 36, .6f),
            4 => Leaves(Tone(Colour.Moss, .25f), 40, .5f),
            _ => null,
        };

    static void Head(SKCanvas c, string a, string b, float y, float size, string col = Colour.Cream)
    {
        Word(c, a, 0, y, size, col, lift: 2);
        if (b != "")
            Word(c, b, 0, y + size * .92f, size, col, lift: 2);
    }

    static void Art(SKCanvas c, int id)
    {
        switch (id)
        {
            case 0:
                Torn(c, Blob(-200, 92, -60, 70, 80, 96, 200, 74, 200, 260, -200, 260), Colour.Pine, 5, 4);
                BeetleBakeryTale.LetterO(c, 2, 20, 98, 12, 6);
                Pip.Draw(
                    c,
                    2,
                    72,
                    .5f,
                    new Pose
                    {
                        Eyes = "open",
                        Mouth = "open",
                        Lx = .4f,
                    }
                        .Turn("wingL", 60)
                        .Turn("wingR", -60),
                    false,
                    0,
                    false
                );
                Head(c, "The Lost", "", -98, 46);
                break;
            case 1:
                Cut(c, Box(-140, 96, 300, 90, 0), Colour.Plum, 4);
                for (int i = 0; i < 3; i++)
                    At(
                        c,
                        -66 + i * 66,
                        34,
                        .34f,
                        () =>
                            PetBunny.Puppet.Draw(
                                c,
                                0,
                                90,
                                1,
                                PetBunny.Mood(new[] { 0, 5, 2 }[i], i == 1 ? "happy" : "open", "open")
                            )
                    );
                Cut(c, D("M-108 104 V20 Q-108 2 -88 2 H84 Q110 2 112 50 V104Z"), Colour.Coral, 6);
                Cut(c, Box(-108, 52, 220, 12, 2), Colour.Cream, 2);
                for (int i = 0; i < 3; i++)
                    Hole(c, Box(-94 + i * 66, 12, 52, 34, 8), "#FFE7B4", 4);
                foreach (float w in new[] { -62f, 66f })
                {
                    Cut(c, Oval(w, 106, 25), Colour.Ink, 4);
                    Cut(c, Oval(w, 106, 12), Colour.Marigold, 2);
                }
                Head(c, "Bun", "Bus", -108, 56, Colour.Ink);
                break;
            case 2:
                c.Translate(0, 12);
                Cut(c, Minus(Oval(8, -26, 58), Oval(32, -40, 48)), Colour.Marigold, 5, Dots(Colour.Cream, 4, 18, .5f));
                foreach (float a in new[] { -52f, 66f })
                    Cut(c, Star(a, -54 + a * .2f, 10), Colour.Cream, 3);
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Minus(Oval(k * 94, 58, 22, 17), Oval(k * 94, 58, 10, 7)), Tone(Colour.Coral, -.1f), 4);
                Cut(
                    c,
                    D("M-94 26 H98 Q104 134 60 140 H-56 Q-100 134 -94 26Z"),
                    Colour.Coral,
                    7,
                    Dots(Colour.Cream, 6, 30, .7f)
                );
                Cut(c, Oval(2, 26, 98, 17), Tone(Colour.Egg, .4f), 3);
                Cut(
                    c,
                    And(Minus(Oval(8, -10, 58), Oval(32, -24, 48)), Box(-100, -80, 200, 106, 0)),
                    Colour.Marigold,
                    2
                );
                Head(c, "Moon", "Soup", -126, 46);
                break;
            case 3:
            {
                var l = D("M-66 -6 C-20 -36 88 -30 82 10 C76 50 -74 32 -72 80 C-70 122 20 126 64 108");
                Cut(c, Strip(l, 42), Colour.Moss, 6, Dots(Colour.Leaf, 6, 24, .8f));
                using var m = new SKPathMeasure(l);
                using var q = new SKPath();
                m.GetSegment(m.Length * .36f, m.Length, q, true);
                Cut(c, Strip(q, 52), Colour.Cream, 5, Stripes(Colour.Teal, 14, 34, 60, .9f));
                Cut(c, Oval(-64, -8, 34, 27), Colour.Moss, 5);
                Faces.Eye(c, -76, -14, 7.5f, "open");
                Faces.Eye(c, -52, -15, 7.5f, "open");
                Faces.Lips(c, -64, 0, 8, "smile");
                Head(c, "A Sock", "for Sam", -114, 42, Colour.Ink);
                break;
            }
            case 4:
                Torn(c, Blob(-200, 112, 0, 96, 200, 116, 200, 260, -200, 260), Colour.Pine, 4, 4);
                Folk.Bust(
                    c,
                    6,
                    158,
                    .86f,
                    12,
                    new Pose
                    {
                        Eyes = "open",
                        Mouth = "smile",
                        Ly = -.6f,
                    }
                );
                Cut(
                    c,
                    D("M-70 20 Q0 44 82 18 L70 2 L52 -62 Q0 -46 -40 -60 L-56 4Z"),
                    Colour.Coral,
                    6,
                    Stripes(Tone(Colour.Coral, -.25f), 4, 16, 0, .5f)
                );
                Cut(c, Strip(D("M-54 -4 Q4 14 68 -4"), 12), Colour.Marigold, 3);
                Cut(c, Strip(D("M-88 22 Q0 50 98 18"), 15), Tone(Colour.Coral, -.2f), 4);
                Head(c, "The Big", "Hat", -116, 46);
                break;
            default:
                Backdrop.WaveEdge(c, 66, "#2F7F8C", 80, 7, 20, 5, null, -160, 180, 230);
                Cut(
                    c,
                    D("M-84 92 Q-96 -2 10 0 Q92 4 96 60 L118 28 L128 66 L108 98Z"),
                    "#3B4A8C",
                    6,
                    Dots("#7F8FC4", 4, 26, .6f)
                );
                Cut(c, D("M-84 70 Q0 104 84 76 L80 104 H-80Z"), Colour.Cream, 2, Stripes("#B8C4E0", 3, 13, 0, .7f));
                Faces.Eye(c, -46, 42, 9, "shut");
                Faces.Lips(c, -70, 62, 9, "smile");
                Faces.Blush(c, -30, 60, 9);
                Cut(
                    c,
                    D("M-70 14 C-60 -30 0 -40 40 -18 C10 -22 0 -4 -4 4 Q-40 0 -70 14Z"),
                    Colour.Coral,
                    4,
                    Stripes(Colour.Cream, 7, 19, 30, .7f)
                );
                Cut(c, Oval(44, -16, 10), Colour.Cream, 3);
                Backdrop.WaveEdge(c, 100, "#24707E", 90, 7, 50, 5, null, -160, 180, 230);
                Head(c, "Hush,", "Whale!", -112, 46, Colour.Ink);
                break;
        }
    }

    /// <summary>Shelf board across the wall on brackets.</summary>
    public static void Shelf(SKCanvas c, float x0, float x1, float y, string col = Colour.Kraft)
    {
        foreach (float x in new[] { x0 + 90, x1 - 90 })
            Cut(c, D($"M{x - 12} {y + 10} H{x + 12} V{y + 66} Q{x} {y + 78} {x - 12} {y + 66}Z"), Tone(col, -.35f), 5);
        Cut(c, Box(x0, y, x1 - x0, 34, 8), col, 12, Wood(Colour.Bark, 9, .45f));
    }

    /// <summary>World divider: a wooden bookend with the world's picture. 130 × 220.</summary>
    public static void Divider(SKCanvas c, float x, float y, float s, string col, Action pic) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(
                    c,
                    D("M-50 0 V-150 Q-50 -212 0 -212 Q50 -212 50 -150 V0Z"),
                    col,
                    8,
                    Stripes(Tone(col, .22f), 8, 24, 0, .4f)
                );
                Cut(c, Oval(0, -146, 42), Colour.Cream, 4);
                At(c, 0, -146, 1, pic);
                Cut(c, Box(-62, -16, 124, 18, 6), Tone(col, -.25f), 5);
            }
        );

    /// <summary>
    /// The opened book while a leaf turns. Spreads are 1920 x 1200 pictures; t 0..1; x, y = upper left corner, w
    /// = width of the spread.
    /// </summary>
    public static void Turn(
        SKCanvas c,
        SKImage now,
        SKImage next,
        float x,
        float y,
        float w,
        float t,
        string cloth = Colour.Teal
    )
    {
        float h = w * .625f;
        float W = w / 2;
        float m = x + W;
        var o = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        Fill(c, Box(x - 30, y + 10, w + 90, h + 50, 20), "#23163A", .38f, 22);
        Cut(c, Box(x - 30, y - 22, w + 60, h + 48, 20), cloth, 12, Leaves(Tone(cloth, .2f), 50, .4f));
        for (int i = 4; i > 0; i--)
            foreach (int k in new[] { -1, 1 })
                Cut(
                    c,
                    Box(k < 0 ? x - i * 4.5f : m, y + i * 3, W + i * 4.5f, h, 5),
                    i % 2 == 0 ? Colour.Cream : Colour.Sand,
                    1.5f,
                    null,
                    .4f
                );
        c.DrawImage(now, new SKRect(0, 0, 960, 1200), new SKRect(x, y, m, y + h), o);
        c.DrawImage(next, new SKRect(960, 0, 1920, 1200), new SKRect(m, y, x + w, y + h), o);
        void Gutter(int k, float a)
        {
            using var g = SKShader.CreateLinearGradient(
                new(m, 0),
                new(m + k * W * .2f, 0),
                [Faint("#3B2148", a), Faint("#3B2148", a * .25f), Faint("#3B2148", 0)],
                [0, .35f, 1],
                SKShaderTileMode.Clamp
            );
            using var p = new SKPaint { Shader = g };
            c.DrawRect(k < 0 ? x : m, y, W, h, p);
        }
        Gutter(-1, .45f);
        Gutter(1, .5f);
        if (t <= 0 || t >= 1)
            return;
        int n = 260;
        float a0 = 180 * MathF.Pow(t, 1.7f);
        float a1 = MathF.Min(184, 400 * t);
        var px = new float[n + 1];
        var pz = new float[n + 1];
        var an = new float[n + 1];
        px[0] = m;
        for (int i = 0; i <= n; i++)
        {
            float u = i / (float)n;
            an[i] = (a0 + (a1 - a0) * MathF.Pow(u, 1.3f)) / 57.3f;
            if (i > 0)
            {
                px[i] = px[i - 1] + MathF.Cos(an[i]) * W / n;
                pz[i] = pz[i - 1] + MathF.Sin(an[i]) * W / n;
            }
        }
        float far = px.Max();
        float tip = px[n];
        Fill(c, Poly(8, m, y + 8, far + 40, y + 18, far + 60, y + h + 8, m, y + h + 4), "#23163A", .34f, 24);
        if (tip < m)
            Fill(c, Box(tip - 26, y + 22, m - tip + 20, h - 8, 4), "#23163A", .34f, 22);
        for (int i = 0; i < n; i++)
        {
            float u0 = i / (float)n;
            float u1 = (i + 1f) / n;
            float xa = px[i];
            float xb = px[i + 1];
            float up = pz[i] * .09f;
            float gr = pz[i] * .05f;
            bool front = xb >= xa;
            if (MathF.Abs(xb - xa) < .02f)
                continue;
            var src = front
                ? new SKRect(960 + u0 * 960, 0, 960 + u1 * 960, 1200)
                : new SKRect(960 - u1 * 960, 0, 960 - u0 * 960, 1200);
            var dst = new SKRect(MathF.Min(xa, xb) - .6f, y - up - gr, MathF.Max(xa, xb) + .6f, y + h - up + gr);
            c.DrawImage(front ? now : next, src, dst, o);
            float s = MathF.Max(0, MathF.Sin(an[i]));
            float cs = MathF.Cos(an[i]);
            float dark = front ? s * s * .5f : s * .34f;
            float light = front ? 0 : MathF.Max(0, -cs * s) * .4f;
            using var p = new SKPaint { Color = Faint("#3B2148", dark) };
            c.DrawRect(dst, p);
            if (light > 0)
            {
                using var q = new SKPaint { Color = Faint(Colour.Cream, light) };
                c.DrawRect(dst, q);
            }
        }
    }

    /// <summary>
    /// The reader's own way of turning: the finger at (fx, fy) pulls the lower right corner; the leaf folds over
    /// without bending.
    /// </summary>
    public static void Peel(
        SKCanvas c,
        SKImage now,
        SKImage next,
        float x,
        float y,
        float w,
        float fx,
        float fy,
        string cloth = Colour.Teal
    )
    {
        Turn(c, now, now, x, y, w, 0, cloth);
        float h = w * .625f;
        float W = w / 2;
        float m = x + W;
        var o = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        SKPoint C = new(x + w, y + h);
        SKPoint P = new(fx, fy);
        SKPoint M = new((C.X + P.X) / 2, (C.Y + P.Y) / 2);
        SKPoint n = new(C.X - P.X, C.Y - P.Y);
        float L = n.Length;
        n = new(n.X / L, n.Y / L);
        SKPoint t = new(-n.Y, n.X);
        SKPath Half(float off, float far) =>
            Poly(
                1,
                $"{M.X + n.X * off - t.X * 3000} {M.Y + n.Y * off - t.Y * 3000}, "
                    + $"{M.X + n.X * off + t.X * 3000} {M.Y + n.Y * off + t.Y * 3000}, "
                    + $"{M.X + n.X * far + t.X * 3000} {M.Y + n.Y * far + t.Y * 3000}, "
                    + $"{M.X + n.X * far - t.X * 3000} {M.Y + n.Y * far - t.Y * 3000}"
            );
        using var page = Box(m, y, W, h, 3);
        using var gone = And(page, Half(0, 3000));
        c.Save();
        c.ClipPath(gone, SKClipOperation.Intersect, true);
        c.DrawImage(next, new SKRect(960, 0, 1920, 1200), new SKRect(m, y, x + w, y + h), o);
        using (
            var g = SKShader.CreateLinearGradient(
                M,
                new(M.X + n.X * 130, M.Y + n.Y * 130),
                [Faint("#23163A", .55f), Faint("#23163A", 0)],
                SKShaderTileMode.Clamp
            )
        )
        using (var p = new SKPaint { Shader = g })
            c.DrawPaint(p);
        c.Restore();
        var R = new SKMatrix(
            1 - 2 * n.X * n.X,
            -2 * n.X * n.Y,
            2 * n.X * (M.X * n.X + M.Y * n.Y),
            -2 * n.X * n.Y,
            1 - 2 * n.Y * n.Y,
            2 * n.Y * (M.X * n.X + M.Y * n.Y),
            0,
            0,
            1
        );
        var S = new SKMatrix(-1, 0, 2 * m, 0, 1, 0, 0, 0, 1);
        using var flap = new SKPath(gone);
        flap.Transform(R);
        Fill(c, Move(flap, -10, 14), "#23163A", .45f, 20);
        c.Save();
        c.ClipPath(flap, SKClipOperation.Intersect, true);
        c.DrawColor(Rgb(Colour.Cream));
        c.Save();
        c.Concat(in R);
        c.Concat(in S);
        c.DrawImage(next, new SKRect(0, 0, 960, 1200), new SKRect(x, y, m, y + h), o);
        c.Restore();
        using (
            var g = SKShader.CreateLinearGradient(
                M,
                new(M.X - n.X * L * .5f, M.Y - n.Y * L * .5f),
                [Faint("#3B2148", .4f), Faint(Colour.Cream, .55f), Faint(Colour.Cream, .16f), Faint("#3B2148", .16f)],
                [0, .14f, .34f, 1],
                SKShaderTileMode.Clamp
            )
        )
        using (var p = new SKPaint { Shader = g })
            c.DrawPaint(p);
        Fibre(c, 5);
        c.Restore();
        Ink(c, flap, Colour.Cream, 2.4f, .8f);
    }

    /// <summary>Bakes a page into an image for Turn and Peel.</summary>
    public static SKImage Spread(Action<SKCanvas> page)
    {
        using var s = SKSurface.Create(new SKImageInfo(1920, 1200, SKColorType.Rgba8888, SKAlphaType.Premul));
        page(s.Canvas);
        return s.Snapshot();
    }
}
