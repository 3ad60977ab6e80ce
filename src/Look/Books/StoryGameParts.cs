namespace Corvanta.Look.Books;

/// <summary>Parts of the talking storybook game: word slips, gaps, sentence lines, answer bars.</summary>
public static class StoryGameParts
{
    /// <summary>Width of a word slip in this size.</summary>
    public static float Wide(string t, float size)
    {
        using var f = Font(size);
        return f.MeasureText(t) + size * .7f;
    }

    /// <summary>A word on a paper slip; on = lies in the right place.</summary>
    public static void Word(
        SKCanvas c,
        string t,
        float x,
        float y,
        float size,
        float rot = 0,
        bool on = false,
        float lift = 8,
        string col = Colour.Cream
    ) =>
        At(
            c,
            x,
            y,
            1,
            rot,
            () =>
            {
                float w = Wide(t, size);
                float h = size * 1.36f;
                Cut(
                    c,
                    Poly(size * .16f, -w / 2, -h / 2, w / 2, -h / 2 + 2, w / 2 - 2, h / 2, -w / 2 + 2, h / 2 - 2),
                    on ? Tone(Colour.Marigold, .5f) : col,
                    lift
                );
                Craft.Word(c, t, 0, size * .32f, size, on ? Colour.Coral : Colour.Ink);
            }
        );

    /// <summary>A picture card, 190 wide at s = 1. 190 × 190.</summary>
    public static void Pic(SKCanvas c, string pic, float x, float y, float s, string back, float rot = 0) =>
        GameParts.PictureCard(c, pic, x, y, 190 * s, rot, back, 9);

    /// <summary>The empty place for a word or picture.</summary>
    public static void Gap(SKCanvas c, SKPath p, string col = "#DDBFA0", bool now = false)
    {
        if (now)
            Cut(c, Join(Strip(p, 20), p), Colour.Marigold, 3);
        Hole(c, p, col, 6);
        using var d = new SKPaint
        {
            Color = Faint(Colour.Plum, .55f),
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 4,
            IsAntialias = true,
            StrokeCap = SKStrokeCap.Round,
            PathEffect = SKPathEffect.CreateDash([11, 12], 0),
        };
        using var q = Move(p, 0, 0);
        c.DrawPath(q, d);
    }

    /// <summary>One sentence, centred at x; "_" is the gap, "*word" a word just set in.</summary>
    public static void Line(SKCanvas c, string s, float x, float y, float size, bool now = false)
    {
        using var f = Font(size);
        var ws = s.Split(' ');
        float sp = size * .3f;
        float W(string w) =>
            w == "_" ? size * 2.1f
            : w[0] == '*' ? Wide(w[1..], size)
            : f.MeasureText(w);
        float px = x - (ws.Sum(W) + sp * (ws.Length - 1)) / 2;
        foreach (var w in ws)
        {
            float ww = W(w);
            if (w == "_")
                Gap(c, Box(px, y - size * 1.02f, ww, size * 1.36f, 14), "#E6CBA8", now);
            else if (w[0] == '*')
                Word(c, w[1..], px + ww / 2, y - size * .34f, size, 0, true, 3);
            else
                Craft.Word(c, w, px, y, size, center: false);
            px += ww + sp;
        }
    }

    /// <summary>Three children of the book; they pop up behind its edge. up 0..1. 280 × 590.</summary>
    public static void PopUp(SKCanvas c, float x, float y, float s, int who, Pose p, float rot = 0) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                Cut(c, Box(-13, -20, 26, 320, 6), Colour.Kraft, 5, Wood(Colour.Bark, 6, .4f, true));
                Folk.Bust(c, 0, 0, 1.25f, new[] { 2, 4, 11 }[who], p);
            }
        );
}
