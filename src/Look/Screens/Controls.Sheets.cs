namespace Corvanta.Look.Screens;

public static partial class Controls
{
    /// <summary>Pages with index tabs. Draws the page; returns nothing, put the contents on top.</summary>
    public static void Tabs(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string[] names,
        int chosen,
        Action<SKCanvas>[]? signs = null,
        string[]? cols = null
    )
    {
        cols ??= [Colour.Rose, Colour.Marigold, Colour.Egg, Colour.Lilac];
        float tw = (w - 60) / names.Length;
        SKPath Ear(int i, float up)
        {
            float a = x + 30 + i * tw;
            return D(
                $"M{a - 6} {y + 40} L{a + 12} {y - up + 26} Q{a + 16} {y - up} {a + 44} {y - up} H{a + tw - 44} Q{a + tw - 16} {y - up} {a + tw - 12} {y - up + 26} L{a + tw + 6} {y + 40}Z"
            );
        }
        for (int i = names.Length - 1; i >= 0; i--)
            if (i != chosen)
                Cut(
                    c,
                    Ear(i, 92),
                    cols[i % cols.Length],
                    6,
                    Stripes(Tone(cols[i % cols.Length], .3f), 8, 26, 45, .35f)
                );
        Cut(c, Join(Box(x, y, w, h, 26), Ear(chosen, 108)), Colour.Cream, 12);
        for (int i = 0; i < names.Length; i++)
        {
            float a = x + 30 + i * tw;
            float size = 40;
            float t = Width(names[i], size);
            float sw = signs == null ? 0 : 66;
            float x0 = a + tw / 2 - (t + sw) / 2;
            string k = i == chosen ? Colour.Coral : Tone(cols[i % cols.Length], -.42f);
            if (signs != null)
                At(
                    c,
                    x0 + 26,
                    y - 42,
                    .6f,
                    () =>
                    {
                        Cut(c, Oval(0, 0, 52), k, 2);
                        signs[i](c);
                    }
                );
            Text(c, names[i], x0 + sw, y - 28, size, Colour.Ink, true);
        }
    }

    /// <summary>Popup: a framed board let down on two threads.</summary>
    public static void Popup(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string frame,
        Action inside,
        float top = -40,
        Print? pr = null
    )
    {
        Thread(c, x - w * .34f, top, y - h / 2 + 12);
        Thread(c, x + w * .34f, top, y - h / 2 + 12);
        Cut(c, Plate(x, y, w, h, 54, 34, 4), frame, 16, pr ?? Dots(Tone(frame, .3f), 4, 30, .5f));
        Cut(c, Box(x - w / 2 + 28, y - h / 2 + 28, w - 56, h - 56, 34), Colour.Cream, 4);
        Brad(c, x - w * .34f, y - h / 2 + 14, 8);
        Brad(c, x + w * .34f, y - h / 2 + 14, 8);
        At(c, x, y, 1, inside);
    }

    /// <summary>Waiting: a paper windmill. Turn it 60 degrees a quarter second.</summary>
    public static void Windmill(SKCanvas c, float x, float y, float r, float turn = 0, float stick = 0)
    {
        if (stick > 0)
            Cut(c, Box(x - r * .06f, y, r * .12f, stick, 4), Colour.Kraft, 5, Wood(Colour.Bark, 5, .4f, true));
        string[] k = [Colour.Coral, Colour.Cream, Colour.Teal, Colour.Marigold, Colour.Cream, Colour.Lilac];
        for (int i = 0; i < 6; i++)
            At(
                c,
                x,
                y,
                r / 100,
                turn + i * 60,
                () =>
                {
                    Cut(
                        c,
                        D("M0 0 Q-18 -64 12 -98 Q58 -84 66 -52 Q34 -40 0 0Z"),
                        k[i],
                        5,
                        i % 2 == 1 ? Dots(Colour.Rose, 5, 22, .6f) : null
                    );
                    Cut(c, D("M0 0 Q34 -40 66 -52 Q44 -16 0 0Z"), Tone(k[i], -.22f), 2);
                }
            );
        Brad(c, x, y, r * .11f);
    }

    /// <summary>Tooltip for grown-ups: a luggage tag on a string, tied to what it explains.</summary>
    public static void Tip(SKCanvas c, float x, float y, string text, float toX, float toY, string col = "#F7E3B8")
    {
        float w = Width(text, 40, false) + 108;
        bool left = toX < x;
        float e = left ? x - w / 2 : x + w / 2;
        float k = left ? 1 : -1;
        var l = D($"M{toX} {toY} Q{(toX + e) / 2} {MathF.Max(toY, y) + 26} {e + k * 26} {y}");
        c.Save();
        c.Translate(3, 5);
        Ink(c, l, "#23163A", 3, .2f);
        c.Restore();
        Cut(
            c,
            left
                ? Poly(
                    7,
                    $"{x - w / 2} {y - 14}, {x - w / 2 + 26} {y - 38}, {x + w / 2} {y - 38}, "
                        + $"{x + w / 2} {y + 38}, {x - w / 2 + 26} {y + 38}, {x - w / 2} {y + 14}"
                )
                : Poly(
                    7,
                    $"{x + w / 2} {y - 14}, {x + w / 2 - 26} {y - 38}, {x - w / 2} {y - 38}, "
                        + $"{x - w / 2} {y + 38}, {x + w / 2 - 26} {y + 38}, {x + w / 2} {y + 14}"
                ),
            col,
            9
        );
        Cut(c, Oval(e + k * 28, y, 12), Colour.Coral, 1.5f);
        Fill(c, Oval(e + k * 28, y, 5), Colour.Ink);
        Ink(c, l, Colour.Coral, 4);
        Cut(c, Oval(toX, toY, 9), Colour.Coral, 2);
        Text(c, text, x - w / 2 + (left ? 62 : 34), y + 14, 40);
    }

    /// <summary>
    /// Scroll list: real paper on two rollers; the bead on the cord shows the place. `row(i)` draws at its upper
    /// left corner.
    /// </summary>
    public static void Scroll(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        float rowH,
        int n,
        float pos,
        Action<int> row,
        ControlState st = ControlState.Normal
    )
    {
        Cut(c, Box(x + 14, y, w - 28, h, 4), Tone(Colour.Cream, -.03f), 6);
        c.Save();
        c.ClipRect(new SKRect(x + 14, y, x + w - 14, y + h));
        float off = pos * (n * rowH - h + 40) - 20;
        for (int i = 0; i < n; i++)
        {
            float yy = y + i * rowH - off;
            if (yy > y - rowH && yy < y + h)
            {
                if (i % 2 == 0)
                    Fill(c, Box(x + 14, yy, w - 28, rowH, 0), Colour.Sand, .55f);
                At(c, x + 14, yy, 1, () => row(i));
            }
        }
        using (
            var g = SKShader.CreateLinearGradient(
                new(0, y),
                new(0, y + h),
                [Faint("#23163A", .34f), Faint("#23163A", 0), Faint("#23163A", 0), Faint("#23163A", .3f)],
                [0, 56 / h, 1 - 46 / h, 1],
                SKShaderTileMode.Clamp
            )
        )
        using (var p = new SKPaint { Shader = g })
            c.DrawRect(x, y, w, h, p);
        c.Restore();
        foreach (float yy in new[] { y, y + h })
        {
            Cut(c, Box(x - 26, yy - 11, w + 52, 22, 10), Colour.Marigold, 4);
            Cut(c, Box(x, yy - 22, w, 44, 16), Colour.Kraft, 8, Wood(Colour.Bark, 9, .4f));
        }
        float bx = x + w + 44;
        Thread(c, bx, y - 4, y + h + 4);
        Cut(
            c,
            Oval(bx, y + 46 + (h - 92) * pos, 34, 40),
            Colour.Coral,
            7,
            Stripes(Tone(Colour.Coral, -.25f), 5, 16, 90, .6f)
        );
        if (st == ControlState.Focus)
            Focus(c, Oval(bx, y + 46 + (h - 92) * pos, 34, 40), 5, 10);
    }

    /// <summary>Hold to enter: twelve petals unfold one after another while the finger stays; t = 0..1.</summary>
    public static void Hold(SKCanvas c, float x, float y, float r, float t, string col, Action<SKCanvas> sign)
    {
        for (int i = 0; i < 12; i++)
        {
            bool on = i < t * 12;
            At(
                c,
                x,
                y,
                r / 100,
                i * 30 + 15,
                () =>
                    Cut(
                        c,
                        D("M-20 -96 Q-30 -150 0 -166 Q30 -150 20 -96Z"),
                        on
                            ? i % 2 == 0
                                ? Colour.Marigold
                                : Tone(Colour.Marigold, .25f)
                            : "#8B6A58",
                        on ? 6 : 1.5f,
                        on ? null : null
                    )
            );
        }
        Round(c, x, y, r * 1.04f, col, sign, t > 0 ? ControlState.Pressed : ControlState.Normal);
    }
}
