namespace Corvanta.Look.Classic.WordShop;

/// <summary>Everything between the shop door and the full bag.</summary>
public static partial class ShopParts
{
    public static readonly Figure Dog = MakeDog();
    public static readonly Figure Keeper = MakeKeeper();

    /// <summary>
    /// Cabinet with rows of goods. rows[i] = names; prices alike. Wide enough for 140 px per good.
    /// </summary>
    public static void Cabinet(
        SKCanvas c,
        float x,
        float foot,
        float w,
        string[][] rows,
        string[][]? price,
        string col,
        string sign,
        string awn = Colour.Coral,
        string hot = "",
        float s = 1.16f
    )
    {
        float h = 226;
        float H = rows.Length * h + 40;
        Ground(c, x, foot, w * 1.05f);
        Cut(c, Box(x - w / 2 - 30, foot - H - 26, w + 60, H + 22, 16), col, 14, Wood(Tone(col, -.4f), 24, .18f, true));
        foreach (int k in new[] { -1, 1 })
            Cut(c, Box(x + k * w * .42f - 26, foot - 12, 52, 26, 8), Tone(col, -.35f), 4);
        for (int r = 0; r < rows.Length; r++)
        {
            float t = foot - H + r * h;
            Hole(
                c,
                Box(x - w / 2, t, w, h - 20, 10),
                Tone(col, .62f),
                10,
                () => Stripes(Tone(col, .45f), 8, 34, 0, .5f)(c, new SKRect(x - w / 2, t, x + w / 2, t + h))
            );
            float g = w / rows[r].Length;
            for (int i = 0; i < rows[r].Length; i++)
            {
                if (rows[r][i] == "")
                    continue;
                float gx = x - w / 2 + (i + .5f) * g;
                Fill(c, Oval(gx + 8, t + h - 24, 62, 7), "#23163A", .4f, 4);
                Goods.Draw(c, rows[r][i], gx, t + h - 24, s, 0, rows[r][i] == hot ? 1 : 0);
            }
            Cut(c, Box(x - w / 2 - 18, t + h - 24, w + 36, 22, 6), Tone(col, .22f), 7, Wood(Tone(col, -.3f), 8, .3f));
        }
        if (price != null)
            for (int r = 0; r < rows.Length; r++)
            for (int i = 0; i < rows[r].Length; i++)
                if (rows[r][i] != "")
                {
                    var t = price[r][i].Split('/');
                    Goods.Price(
                        c,
                        t[0],
                        x - w / 2 + (i + .5f) * w / rows[r].Length - 34,
                        foot - H + (r + 1) * h - 10,
                        .94f,
                        t.Length > 1 ? t[1] : "",
                        2
                    );
                }
        float a = x - w / 2 - 60;
        float b = w + 120;
        float top = foot - H - 120;
        var p = new SKPath();
        p.MoveTo(a + 40, top);
        p.LineTo(a + b - 40, top);
        p.LineTo(a + b, top + 96);
        int n = (int)(b / 92);
        float st = b / n;
        for (int i = 0; i < n; i++)
            p.QuadTo(a + b - (i + .5f) * st, top + 146, a + b - (i + 1) * st, top + 96);
        p.Close();
        Cut(
            c,
            p,
            awn,
            13,
            (k, q) =>
            {
                for (int i = 0; i < n; i += 2)
                    Fill(
                        k,
                        D(
                            $"M{a + 40 + (b - 80) * i / n} {top} L{a + i * st} {top + 150} H{a + (i + 1) * st} L{a + 40 + (b - 80) * (i + 1) / n} {top}Z"
                        ),
                        Colour.Cream,
                        .92f
                    );
            }
        );
        if (sign != "")
        {
            Cut(c, Scallop(x, top + 18, 74, 14, .04f), Colour.Cream, 8);
            Sticker(c, sign, x, top + 18, 100, -3, 4);
        }
    }

    /// <summary>Shopping list on a clip: (good, wanted, got). Sheet is 250 wide.</summary>
    public static void List(
        SKCanvas c,
        float x,
        float y,
        float s,
        (string g, int want, int got)[] rows,
        float rot = -2,
        float top = -40
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                float h = 96 + rows.Length * 132;
                Thread(c, 0, (top - y) / s, -20);
                Cut(
                    c,
                    Box(-132, 0, 264, h, 6),
                    Colour.Cream,
                    11,
                    (k, b) =>
                    {
                        for (int i = 0; i < 12; i++)
                            Ink(k, Line(-140, 70 + i * 44, 140, 70 + i * 44), Colour.Egg, 2.4f, .5f);
                    }
                );
                for (int i = 0; i < rows.Length; i++)
                {
                    float yy = 118 + i * 132;
                    Goods.Draw(c, rows[i].g, -66, yy + 50, .78f);
                    for (int j = 0; j < rows[i].want; j++)
                    {
                        float bx = 22 + j * 52;
                        float by = yy + 4;
                        Hole(c, Box(bx - 21, by - 21, 42, 42, 9), Colour.Sand, 4);
                        if (j < rows[i].got)
                            Cut(
                                c,
                                Strip(D($"M{bx - 13} {by} L{bx - 3} {by + 13} L{bx + 18} {by - 18}"), 10),
                                Colour.Leaf,
                                3
                            );
                    }
                }
                Cut(c, Box(-58, -24, 116, 44, 10), Colour.Coral, 6);
                Cut(c, Oval(0, -18, 15), Colour.Marigold, 3);
            }
        );

    public static readonly Dictionary<string, (string Col, string Pic)> Money = new()
    {
        ["20"] = (Colour.Lilac, "whale"),
        ["10"] = (Colour.Rose, "butterfly"),
        ["5"] = (Colour.Egg, "turtle"),
        ["2"] = (Colour.Marigold, "bee"),
        ["1"] = ("#D9A36A", "snail"),
        ["0.50"] = ("#C9C3D2", "mouse"),
    };

    /// <summary>Bank note: 20, 10 or 5. 240 wide.</summary>
    public static void Note(SKCanvas c, string v, float x, float y, float s = 1, float rot = 0, float lift = 7) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                var (col, pic) = Money[v];
                Cut(c, Box(-120, -62, 240, 124, 10), Colour.Cream, lift);
                Cut(c, Box(-108, -50, 216, 100, 7), col, 1.5f, Stripes(Tone(col, .3f), 4, 17, 45, .5f));
                Cut(c, Scallop(50, 0, 46, 14, .04f), Colour.Cream, 2.5f);
                Sticker(c, pic, 50, 0, 62, 0, 2);
                Word(c, v, -44, 30, 84, Tone(col, -.62f));
            }
        );

    /// <summary>Coin: 2, 1 or 0.50. 130 wide.</summary>
    public static void Coin(SKCanvas c, string v, float x, float y, float s = 1, float lift = 7) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                var (col, _) = Money[v];
                Cut(c, Scallop(0, 0, 64, 28, .02f), Tone(col, -.14f), lift);
                Cut(c, Oval(0, 0, 52), Tone(col, .14f), 2);
                Word(c, v == "0.50" ? "½" : v, 0, 29, 84, Tone(col, -.62f), lift: 2);
            }
        );

    /// <summary>Purse with the budget bar: left / all. Notes look out of it.</summary>
    public static void Wallet(
        SKCanvas c,
        float x,
        float y,
        float s,
        float left,
        string sum,
        string col = "#8C3F58",
        params string[] notes
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 90, 380);
                for (int i = 0; i < notes.Length; i++)
                    Note(c, notes[i], -70 + i * 80, -98 + i * 14, .9f, -6 + i * 11);
                Cut(c, Box(-180, -74, 360, 164, 36), col, 11, Dots(Tone(col, .25f), 4, 30, .5f));
                Cut(
                    c,
                    D("M-180 -30 V-46 Q-180 -74 -150 -74 H150 Q180 -74 180 -46 V-30 Q0 22 -180 -30Z"),
                    Tone(col, .14f),
                    6
                );
                Cut(c, Oval(0, 0, 19), Colour.Marigold, 4);
                Hole(
                    c,
                    Box(-146, 30, 292, 36, 17),
                    Tone(col, -.5f),
                    5,
                    () => Cut(c, Box(-146, 30, 292 * left, 36, 17), left > .3f ? Colour.Leaf : Colour.Coral, 2)
                );
                Cut(c, Scallop(166, -70, 52, 14, .04f), Colour.Cream, 6);
                Word(c, sum, 166, -70 + (sum.Length > 2 ? 12 : 21), sum.Length > 2 ? 36 : 60);
            }
        );

    /// <summary>Scanner gate on a belt; lit = reading now. 380 × 360.</summary>
    public static void Scanner(SKCanvas c, float x, float y, float s, bool lit, string col = Colour.Plum) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                if (lit)
                {
                    Fill(c, D("M-96 -290 L-170 0 H170 L96 -290Z"), "#FF9C7C", .3f, 10);
                    Cut(c, Box(-172, -8, 344, 12, 5), Colour.Coral, 2);
                }
                Cut(c, Box(-190, -360, 380, 92, 30), col, 11, Stripes(Tone(col, .2f), 6, 30, 90, .4f));
                Cut(c, Box(-120, -282, 240, 22, 9), lit ? "#FFB79A" : Tone(col, -.4f), 3);
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Box(k * 172 - 19, -300, 38, 300, 8), Tone(col, -.12f), 9);
                Cut(c, Oval(0, -318, 22), lit ? Colour.Leaf : Colour.Coral, 3);
            }
        );

    /// <summary>Till with display and bill. 330 × 410.</summary>
    public static void Till(SKCanvas c, float x, float y, float s, string sum, string col = Colour.Coral) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 330);
                Cut(
                    c,
                    D("M60 -250 L52 -394 q10 -10 20 0 q10 10 20 0 q10 -10 20 0 L120 -250Z"),
                    Colour.Cream,
                    5,
                    (k, b) =>
                    {
                        for (int i = 0; i < 6; i++)
                            Ink(k, Line(66, -370 + i * 20, 106, -370 + i * 20), Colour.Plum, 4, .5f);
                    }
                );
                Cut(
                    c,
                    Poly(16, -140, -230, 140, -230, 168, 0, -168, 0),
                    col,
                    11,
                    Stripes(Tone(col, -.14f), 5, 40, 90, .4f)
                );
                Cut(c, Box(-150, -300, 230, 96, 16), Tone(col, -.3f), 8);
                Hole(c, Box(-134, -286, 198, 68, 8), "#234B4A", 5);
                Word(c, sum, -35, -232, 58, "#BFF0C8", lift: 0);
                for (int i = 0; i < 12; i++)
                    Cut(
                        c,
                        Box(-116 + i % 4 * 60, -180 + i / 4 * 42, 48, 32, 8),
                        i == 3 ? Colour.Leaf
                            : i == 7 ? Colour.Marigold
                            : Colour.Cream,
                        3
                    );
                Cut(c, Box(-150, -44, 300, 38, 8), Tone(col, .1f), 4);
                Cut(c, Oval(0, -26, 8), Colour.Marigold, 2);
            }
        );

    /// <summary>An empty tray, w × h.</summary>
    public static void Tray(SKCanvas c, float x, float y, float w, float h, string col = "#5B3C66", bool glow = false)
    {
        if (glow)
            Cut(c, Box(x - w / 2 - 12, y - h / 2 - 12, w + 24, h + 24, 50), "#FFE6A8", 4);
        Cut(c, Box(x - w / 2, y - h / 2, w, h, 42), Tone(col, .2f), 11);
        Hole(
            c,
            Box(x - w / 2 + 20, y - h / 2 + 20, w - 40, h - 40, 28),
            col,
            8,
            () => Dots(Tone(col, .14f), 4, 26, .6f)(c, new SKRect(x - w / 2, y - h / 2, x + w / 2, y + h / 2))
        );
    }

    /// <summary>Paper bag; goods look out of it. 200 × 240.</summary>
    public static void Bag(SKCanvas c, float x, float y, float s, Action? goods = null) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 250);
                Cut(c, Poly(4, -96, -230, 96, -230, 90, -150, -90, -150), Tone(Colour.Kraft, -.35f), 4);
                goods?.Invoke();
                Cut(
                    c,
                    Poly(
                        5,
                        "-100 -216, -74 -204, -50 -216, -24 -204, 0 -216, 24 -204, 50 -216, 74 -204, 100 -216, "
                            + "88 0, -88 0"
                    ),
                    Tone(Colour.Kraft, .12f),
                    9,
                    Stripes(Colour.Kraft, 5, 40, 0, .4f)
                );
                Cut(
                    c,
                    Move(
                        D(
                            "M0 88 C-60 40 -104 6 -100 -40 C-96 -92 -28 -100 0 -46 C28 -100 96 -92 100 -40 C104 6 60 40 0 88Z"
                        ),
                        0,
                        -104,
                        .4f
                    ),
                    Colour.Coral,
                    3
                );
            }
        );
}
