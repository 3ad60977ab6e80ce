namespace Corvanta.Look.Classic.GiraffeCards;

/// <summary>Giraffe game: the neck grows through a maze to word cards.</summary>
public static class GiraffeParts
{
    public static readonly Figure Monkey = MakeMonkey();

    static void Patches(SKCanvas c, SKPath l, float w, string col)
    {
        using var m = new SKPathMeasure(l);
        int i = 0;
        for (float t = w * .3f; t < m.Length; t += w * .62f, i++)
        {
            m.GetPositionAndTangent(t, out var p, out var d);
            float o = (i % 2 * 2 - 1) * w * .2f;
            float q = w * (.24f + i * 37 % 10 * .008f);
            Cut(
                c,
                Poly(
                    w * .1f,
                    $"{p.X - d.Y * o - q} {p.Y + d.X * o - q * .5f}, "
                        + $"{p.X - d.Y * o + q * .4f} {p.Y + d.X * o - q}, "
                        + $"{p.X - d.Y * o + q} {p.Y + d.X * o + q * .4f}, "
                        + $"{p.X - d.Y * o - q * .3f} {p.Y + d.X * o + q}"
                ),
                col,
                1,
                null,
                .3f
            );
        }
    }

    /// <summary>The neck along grid points; corners are rounded. Ends where the head begins.</summary>
    public static void Neck(SKCanvas c, float[] pts, float w, string col = "#F2BE5C", string spot = "#C9793F")
    {
        int n = pts.Length / 2;
        var l = new SKPath();
        l.MoveTo(pts[0], pts[1]);
        for (int i = 1; i < n - 1; i++)
        {
            var a = new SKPoint(pts[2 * i - 2], pts[2 * i - 1]);
            var b = new SKPoint(pts[2 * i], pts[2 * i + 1]);
            var d = new SKPoint(pts[2 * i + 2], pts[2 * i + 3]);
            float r = MathF.Min(w * .95f, MathF.Min(SKPoint.Distance(a, b), SKPoint.Distance(b, d)) / 2);
            var u = a - b;
            var v = d - b;
            l.LineTo(b.X + u.X / u.Length * r, b.Y + u.Y / u.Length * r);
            l.QuadTo(b, new(b.X + v.X / v.Length * r, b.Y + v.Y / v.Length * r));
        }
        l.LineTo(pts[2 * n - 2], pts[2 * n - 1]);
        Cut(c, Strip(l, w), col, 9);
        Patches(c, l, w, spot);
    }

    /// <summary>
    /// Giraffe head, middle of the neck's end at (0, 0). item 0 none, 1 bow, 2 flower, 3 glasses, 4 cap, 5
    /// scarf, 6 crown, 7 party hat. 280 × 240.
    /// </summary>
    public static void Head(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        int item = 0,
        string col = "#F2BE5C",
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
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Strip(D($"M{k * 30} -90 L{k * 38} -142"), 15), Tone(col, -.12f), 3);
                    Cut(c, Oval(k * 39, -148, 15), "#8A4F3A", 3);
                    Cut(c, Move(Faces.Feather(76, 23), k * 66, -72, 1, k * -104), Tone(col, -.06f), 4);
                    Cut(c, Move(Faces.Feather(52, 13), k * 72, -73, 1, k * -104), Colour.Rose, 1.5f);
                }
                Cut(
                    c,
                    Blob(0, -116, 54, -104, 82, -56, 70, 10, 58, 52, 0, 74, -58, 52, -70, 10, -82, -56, -54, -104),
                    col,
                    8
                );
                foreach (var (a, b, r) in new[] { (-30f, -92f, 12f), (34f, -96f, 9f), (4f, -78f, 11f) })
                    Cut(
                        c,
                        Poly(4, a - r, b - r * .6f, a + r * .5f, b - r, a + r, b + r * .5f, a - r * .4f, b + r),
                        "#C9793F",
                        1,
                        null,
                        .3f
                    );
                Cut(c, Blob(0, -8, 46, 0, 66, 32, 44, 64, 0, 74, -44, 64, -66, 32, -46, 0), "#FBE3B4", 3);
                float ex = p.Lx * 7;
                float ey = p.Ly * 6;
                Faces.Blush(c, -60 + ex, 0 + ey, 12);
                Faces.Blush(c, 60 + ex, 0 + ey, 12);
                Faces.Eye(c, -44 + ex, -36 + ey, 17, p.Eyes);
                Faces.Eye(c, 44 + ex, -36 + ey, 17, p.Eyes);
                foreach (int k in new[] { -17, 17 })
                    Fill(c, Oval(k + ex, 16 + ey, 5, 6), "#8A4F3A");
                Faces.Lips(c, ex, 38 + ey, 18, p.Mouth);
                Accessory(c, item);
            }
        );

    static void Accessory(SKCanvas c, int i)
    {
        switch (i)
        {
            case 1:
                foreach (int k in new[] { -1, 1 })
                    Cut(
                        c,
                        D($"M0 -112 Q{k * 30} -150 {k * 58} -136 Q{k * 62} -100 {k * 50} -88 Q{k * 26} -88 0 -112Z"),
                        Colour.Coral,
                        4,
                        Dots(Colour.Cream, 3, 15, .8f)
                    );
                Cut(c, Oval(0, -112, 13), Tone(Colour.Coral, -.2f), 3);
                break;
            case 2:
                Cut(c, Scallop(56, -96, 30, 7, .2f), Colour.Lilac, 4);
                Cut(c, Oval(56, -96, 11), Colour.Marigold, 2);
                break;
            case 3:
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Minus(Oval(k * 44, -36, 34), Oval(k * 44, -36, 25)), Colour.Teal, 4);
                Cut(c, Strip(D("M-14 -40 Q0 -48 14 -40"), 8), Colour.Teal, 3);
                break;
            case 4:
                Cut(
                    c,
                    D("M-58 -92 Q-52 -150 0 -152 Q54 -150 58 -92 Q0 -110 -58 -92Z"),
                    Colour.Teal,
                    5,
                    Stripes(Colour.Cream, 6, 24, 0, .6f)
                );
                Cut(c, D("M6 -100 Q60 -112 92 -86 Q50 -80 10 -84Z"), Tone(Colour.Teal, -.25f), 4);
                break;
            case 5:
                Cut(c, Craft.Box(-56, 66, 112, 34, 14), Colour.Coral, 5, Stripes(Colour.Cream, 8, 22, 0, .7f));
                break;
            case 6:
                Cut(
                    c,
                    Poly(4, -50, -98, -58, -156, -26, -126, 0, -168, 26, -126, 58, -156, 50, -98),
                    Colour.Marigold,
                    5
                );
                for (int k = -1; k <= 1; k++)
                    Cut(c, Oval(k * 26, -112, 7), k == 0 ? Colour.Coral : Colour.Teal, 2);
                break;
            case 7:
                Cut(c, Poly(5, -38, -96, 0, -186, 38, -96), Colour.Lilac, 5, Stripes(Colour.Cream, 9, 24, 60));
                Cut(c, Star(0, -190, 18, 7), Colour.Coral, 3);
                break;
        }
    }

    /// <summary>Body at the foot of the maze; the neck begins at (x, y - 250 s). 330 × 250.</summary>
    public static void Body(SKCanvas c, float x, float y, float s, string col = "#F2BE5C") =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 20, 0, 330);
                foreach (var (a, k) in new[] { (-66f, -.18f), (110f, -.18f), (-30f, 0f), (150f, 0f) })
                {
                    Cut(c, Strip(D($"M{a} -120 V-18"), 34), Tone(col, k), 5);
                    Cut(c, Craft.Box(a - 20, -24, 40, 28, 8), "#8A4F3A", 3);
                }
                Cut(c, Strip(D("M190 -190 Q234 -150 224 -84"), 9), col, 3);
                Cut(c, Oval(223, -74, 13, 20), "#8A4F3A", 3);
                var b = Blob(-70, -230, 20, -236, 150, -214, 200, -156, 170, -92, 40, -78, -62, -96, -92, -160);
                Cut(c, b, col, 8);
                foreach (
                    var (px, py, r) in new[]
                    {
                        (-40f, -170f, 24f),
                        (24f, -196f, 26f),
                        (90f, -168f, 30f),
                        (30f, -124f, 26f),
                        (150f, -150f, 24f),
                        (104f, -108f, 19f),
                        (-36f, -112f, 19f),
                    }
                )
                    Cut(
                        c,
                        Poly(7, px - r, py - r * .7f, px + r * .4f, py - r, px + r, py + r * .4f, px - r * .3f, py + r),
                        "#C9793F",
                        1.5f,
                        null,
                        .4f
                    );
            }
        );

    /// <summary>Word card; sign says what state it is in: 0 lying, 1 highlighted, 2 wrong. 0 × 0.</summary>
    public static void WordPicture(
        SKCanvas c,
        string pic,
        float x,
        float y,
        float s = 150,
        int state = 0,
        float rot = 0
    )
    {
        if (state == 1)
            Cut(c, Star(x, y, s * .86f, 20, .86f, -84, 5), "#FFF6D8", 5);
        GameParts.PictureCard(c, pic, x, y, s, rot, state == 2 ? "#CFC4D4" : "#FBE3B8", 9);
    }

    /// <summary>
    /// Box for one category: open lid, sign with a picture in front; `inside` draws what it holds. Talks through
    /// its slot when pose is given. 460 × 240.
    /// </summary>
    public static void Box(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        string pic,
        Action? inside = null,
        Pose? p = null
    ) =>
        At(
            c,
            x,
            y,
            s,
            0,
            () =>
            {
                Ground(c, 0, 0, 300);
                Cut(c, Poly(8, -138, -210, 138, -210, 120, -130, -120, -130), Tone(col, -.5f), 5);
                inside?.Invoke();
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Poly(8, k * 134, -176, k * 214, -234, k * 232, -196, k * 134, -120), Tone(col, .1f), 7);
                Cut(
                    c,
                    Poly(12, -140, -176, 140, -176, 126, 0, -126, 0),
                    col,
                    10,
                    Stripes(Tone(col, .2f), 10, 44, 0, .45f)
                );
                Cut(c, Scallop(0, -88, 80, 14, .04f), Colour.Cream, 5);
                Sticker(c, pic, 0, -88, 112, -3, 4);
            }
        );

    static Figure MakeMonkey()
    {
        string F(Pose p) => p.Shell == Colour.Marigold ? "#9A5B45" : p.Shell;
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q10 40 0 88"), 24), Tone(F(p), -.1f), 4);
            Cut(c, Oval(0, 98, 18, 19), Colour.Sand, 3);
            Brad(c, 0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "tail",
                "body",
                30,
                -10,
                -3,
                (c, p) => Cut(c, Strip(D("M0 0 C70 20 120 -30 96 -84 C78 -112 44 -94 56 -70"), 16), Tone(F(p), -.2f), 4)
            )
            .Add(
                "legs",
                "root",
                0,
                0,
                -1,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Strip(D($"M{k * 26} -46 Q{k * 62} -40 {k * 54} -8"), 26), Tone(F(p), -.15f), 4);
                        Cut(c, Oval(k * 62, -6, 26, 14), Colour.Sand, 3);
                    }
                }
            )
            .Add(
                "body",
                "root",
                0,
                -30,
                0,
                (c, p) =>
                {
                    Cut(c, Blob(0, -118, 48, -100, 58, -30, 40, 12, 0, 18, -40, 12, -58, -30, -48, -100), F(p), 6);
                    Cut(c, Oval(0, -36, 34, 42), Colour.Sand, 3);
                }
            )
            .Add("armL", "body", -44, -86, 3, Arm, 24)
            .Add("armR", "body", 44, -86, 4, Arm, -24)
            .Add(
                "head",
                "body",
                0,
                -100,
                5,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Oval(k * 84, -58, 28), F(p), 4);
                        Cut(c, Oval(k * 84, -58, 17), Colour.Rose, 2);
                    }
                    Cut(c, Blob(0, -132, 54, -120, 84, -62, 60, -2, 0, 10, -60, -2, -84, -62, -54, -120), F(p), 7);
                    for (int i = -1; i <= 1; i++)
                        Cut(c, Strip(D($"M{i * 8} -122 Q{i * 16} -150 {i * 24 + 6} -154"), 9), Tone(F(p), -.2f), 2);
                    Cut(
                        c,
                        Blob(0, -82, 32, -100, 62, -72, 54, -22, 0, -2, -54, -22, -62, -72, -32, -100),
                        Colour.Sand,
                        3
                    );
                    Faces.WideFace(c, 0, -58, 14, p, 29, 2f, 1.2f);
                    foreach (int k in new[] { -5, 5 })
                        Fill(c, Oval(k + p.Lx * 8, -42 + p.Ly * 7, 3), F(p));
                }
            );
    }
}
