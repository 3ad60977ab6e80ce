namespace Corvanta.Look.Paper;

public static partial class Craft
{
    static readonly Lazy<SKTypeface> boldFace = Typeface("Andika-Bold");
    static readonly Lazy<SKTypeface> regularFace = Typeface("Andika-Regular");

    /// <summary>The typeface for everything a child reads.</summary>
    public static SKFont Font(float size, bool bold = true) =>
        new((bold ? boldFace : regularFace).Value, size) { Subpixel = true };

    static Lazy<SKTypeface> Typeface(string name) =>
        new(() => SKTypeface.FromFile(ContentFolder.PathOf($"Fonts/{name}.ttf")));

    /// <summary>Letters are cut from paper too. hi = how many first letters take the highlight colour.</summary>
    public static void Word(
        this SKCanvas c,
        string s,
        float x,
        float y,
        float size,
        string col = Colour.Ink,
        int hi = 0,
        string hiCol = Colour.Coral,
        float lift = 1.5f,
        bool center = true,
        bool bold = true
    )
    {
        using var f = Font(size, bold);
        float w = f.MeasureText(s);
        if (center)
            x -= w / 2;
        if (hi > 0)
        {
            using var a = f.GetTextPath(s[..hi], new SKPoint(x, y));
            c.Cut(a, hiCol, lift, null, 0, .3f, .7f);
            x += f.MeasureText(s[..hi]);
            s = s[hi..];
        }
        using var p = f.GetTextPath(s, new SKPoint(x, y));
        c.Cut(p, col, lift, null, 0, .3f, .7f);
    }

    /// <summary>Round game button: scalloped cream plate, coloured disc, sticker or sign on top.</summary>
    public static void Button(
        this SKCanvas c,
        float x,
        float y,
        float r,
        string col,
        Action<SKCanvas> sign,
        float lift = 8
    )
    {
        c.Cut(Scallop(x, y, r, 14, .035f), Colour.Cream, lift);
        c.Cut(Oval(x, y, r * .84f), col, 2, Dots(Tone(col, .25f), r * .05f, r * .26f, .5f));
        c.Save();
        c.Translate(x, y);
        sign(c);
        c.Restore();
    }

    /// <summary>A word on a cream card.</summary>
    public static void Label(
        this SKCanvas c,
        string s,
        float x,
        float y,
        float size,
        int hi = 0,
        float rot = 0,
        float lift = 5
    )
    {
        using var f = Font(size);
        float w = f.MeasureText(s) + size * 1.1f;
        float h = size * 1.42f;
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(rot);
        c.Cut(
            Poly(
                size * .2f,
                $"{-w / 2} {-h / 2}, {w / 2} {-h / 2 + 3}, {w / 2 - size * .04f} {h / 2}, "
                    + $"{-w / 2 + size * .05f} {h / 2 - 2}"
            ),
            Colour.Cream,
            lift
        );
        c.Word(s, 0, size * .32f, size, hi: hi);
        c.Restore();
    }
}
