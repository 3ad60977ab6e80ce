namespace Corvanta.Look.Screens;

/// <summary>
/// Controls. x, y is the middle of round ones and buttons, the upper left corner of fields, lists and pages.
/// </summary>
public static partial class Controls
{
    static string Pale(string col) => Mix(Mix(col, "#CDBBA6", .72f), Colour.Sand, .25f);

    /// <summary>Width of a text.</summary>
    public static float Width(string s, float size, bool bold = true)
    {
        using var f = Font(size, bold);
        return f.MeasureText(s);
    }

    /// <summary>Reading text for grown-ups: flat, dark, never rotated.</summary>
    public static void Text(
        SKCanvas c,
        string s,
        float x,
        float y,
        float size = 40,
        string col = Colour.Ink,
        bool bold = false,
        bool center = false
    ) => c.Word(s, x, y, size, col, lift: .35f, center: center, bold: bold);

    /// <summary>Oblong with a scalloped edge: the cream plate of wide buttons and signs.</summary>
    public static SKPath Plate(float x, float y, float w, float h, float r = 40, float bump = 27, float deep = 3.4f)
    {
        using var rr = Box(x - w / 2, y - h / 2, w, h, r);
        using var m = new SKPathMeasure(rr, true);
        int n = Math.Max(8, (int)MathF.Round(m.Length / bump));
        var a = new float[n * 8];
        for (int i = 0; i < n * 4; i++)
        {
            m.GetPositionAndTangent(m.Length * i / (n * 4), out var p, out var t);
            float k = deep * MathF.Cos(i * MathF.PI / 2);
            a[2 * i] = p.X + t.Y * k;
            a[2 * i + 1] = p.Y - t.X * k;
        }
        return Blob(a);
    }

    /// <summary>Keyboard focus: an ink ribbon with a marigold running stitch, laid around any shape.</summary>
    public static void Focus(SKCanvas c, SKPath shape, float gap = 9, float w = 15)
    {
        SKPath Grow(float g) => Join(Strip(shape, 2 * g), shape);
        c.Cut(Minus(Grow(gap + w), Grow(gap)), Colour.Ink, 4, null, .4f);
        using var mid = Grow(gap + w / 2);
        c.Stitch(mid, Colour.Marigold, w * .36f, w * 1.05f, w * 1.15f);
    }

    /// <summary>Round button in all states. The sign is made for radius 74.</summary>
    public static void Round(
        SKCanvas c,
        float x,
        float y,
        float r,
        string col,
        Action<SKCanvas> sign,
        ControlState st = ControlState.Normal
    )
    {
        if (st == ControlState.Focus)
            Focus(c, Oval(x, y, r * 1.02f));
        if (st == ControlState.Chosen)
            c.Cut(Scallop(x, y, r * 1.2f, 18, .04f), Colour.Marigold, 9, Dots(Colour.Cream, r * .04f, r * .2f, .7f));
        if (st == ControlState.Pressed)
            c.Fill(Oval(x, y, r * 1.07f), "#23163A", .16f, 5);
        using var _ = c.At(x, y, st == ControlState.Pressed ? .96f : 1);
        c.Button(
            0,
            0,
            r,
            st == ControlState.Off ? Pale(col)
                : st == ControlState.Pressed ? Tone(col, -.14f)
                : col,
            k =>
            {
                k.Scale(r / 74);
                sign(k);
            },
            st == ControlState.Pressed ? 2
                : st == ControlState.Off ? 1
                : 9
        );
    }

    /// <summary>Text field: a slot in the sheet. Error = coral rim and a note with an exclamation mark.</summary>
    public static void Field(
        SKCanvas c,
        float x,
        float y,
        float w,
        string label,
        string text,
        bool caret = false,
        string? error = null,
        ControlState st = ControlState.Normal,
        float h = 92
    )
    {
        if (label != "")
            Text(c, label, x + 4, y - 27, 40, Colour.Ink, true);
        var b = Box(x, y, w, h, 18);
        if (st == ControlState.Focus)
            Focus(c, b, 4, 12);
        if (error != null)
            c.Cut(
                Box(x - 8, y - 8, w + 16, h + 16, 24),
                Colour.Coral,
                3,
                Stripes(Tone(Colour.Coral, -.2f), 5, 18, 45, .5f)
            );
        else
            c.Cut(Box(x - 5, y - 5, w + 10, h + 10, 22), st == ControlState.Off ? Colour.Sand : Colour.Kraft, 2);
        c.Hole(b, st == ControlState.Off ? "#EAD6B4" : "#FFF9EC", 5);
        float tw = Width(text, 46, false);
        Text(c, text, x + 26, y + h / 2 + 16, 46, st == ControlState.Off ? "#A08C7C" : Colour.Ink);
        if (caret)
            c.Cut(Box(x + 31 + tw, y + h * .2f, 6, h * .6f, 3), Colour.Coral, 1.5f, null, 0);
        if (error != null)
        {
            c.Cut(Oval(x + 26, y + h + 40, 23), Colour.Coral, 3);
            c.Cut(Join(Box(x + 22.5f, y + h + 26, 7, 17, 3), Oval(x + 26, y + h + 51, 4)), Colour.Cream, 1, null, 0);
            Text(c, error, x + 62, y + h + 54, 40, "#A9331F", true);
        }
    }

    static void Chevron(SKCanvas c, float x, float y, float s, bool up = false)
    {
        using var _ = c.At(x, y, s, up ? 180 : 0);
        c.Cut(Strip(D("M-16 -8 L0 9 L16 -8"), 10), Colour.Cream, 1.5f);
    }

    /// <summary>Drop-down. Open: the answers unfold below like an accordion.</summary>
    public static void Drop(
        SKCanvas c,
        float x,
        float y,
        float w,
        string label,
        string[] items,
        int chosen,
        bool open = false,
        ControlState st = ControlState.Normal,
        float h = 92
    )
    {
        if (label != "")
            Text(c, label, x + 4, y - 27, 40, Colour.Ink, true);
        if (st == ControlState.Focus)
            Focus(c, Box(x, y, w, h, 18), 4, 12);
        if (open)
            for (int i = items.Length - 1; i >= 0; i--)
            {
                float yy = y + h + 6 + i * 80;
                bool on = i == chosen;
                c.Cut(
                    Poly(
                        7,
                        x + 12,
                        yy - 8,
                        x + w - 12,
                        yy - 8,
                        x + w - (i % 2 == 0 ? 18 : 8),
                        yy + 80,
                        x + (i % 2 == 0 ? 18 : 8),
                        yy + 80
                    ),
                    on ? Colour.Marigold
                        : i % 2 == 0 ? Colour.Cream
                        : Tone(Colour.Cream, -.07f),
                    7
                );
                Text(c, items[i], x + 42, yy + 52, 42, Colour.Ink, on);
            }
        c.Cut(Box(x - 5, y - 5, w + 10, h + 10, 22), st == ControlState.Off ? Colour.Sand : Colour.Kraft, 5);
        c.Cut(Box(x, y, w, h, 18), "#FFF9EC", 1);
        c.Cut(
            D(
                $"M{x + w - h} {y} H{x + w - 18} Q{x + w} {y} {x + w} {y + 18} V{y + h - 18} Q{x + w} {y + h} {x + w - 18} {y + h} H{x + w - h}Z"
            ),
            st == ControlState.Off ? Pale(Colour.Teal) : Colour.Teal,
            2
        );
        Chevron(c, x + w - h / 2, y + h / 2, 1.2f, open);
        Text(c, items[chosen], x + 26, y + h / 2 + 16, 46);
    }
}
