namespace Corvanta.Look.Paper;

public static partial class GameParts
{
    /// <summary>The big button that starts the child's program. ready = all places filled.</summary>
    public static void PlayButton(
        SKCanvas c,
        float x,
        float y,
        float r,
        bool ready = true,
        string col = Colour.Coral
    ) =>
        c.Button(
            x,
            y,
            r,
            ready ? col : "#B9AABF",
            k => k.Cut(Poly(r * .14f, -r * .3f, -r * .46f, r * .52f, 0, -r * .3f, r * .46f), Colour.Cream, 4),
            10
        );

    /// <summary>The round plate that carries a letter; hi = the letter sounds now.</summary>
    public static void LetterDisc(
        SKCanvas c,
        string t,
        float x,
        float y,
        float r,
        bool hi = false,
        float lift = 5,
        string col = Colour.Cream
    )
    {
        c.Cut(Scallop(x, y, r, 16, .03f), col, lift);
        float z = r * (t.Length > 1 ? 1.2f : 1.62f);
        c.Word(t, x, y + z * .27f, z, hi ? Colour.Coral : Colour.Ink);
    }

    /// <summary>A word picture on a card of its own.</summary>
    public static void PictureCard(
        SKCanvas c,
        string pic,
        float x,
        float y,
        float size,
        float rot = 0,
        string back = "#FBE3B8",
        float lift = 9
    )
    {
        using var _ = c.At(x, y, rot: rot);
        float h = size / 2;
        c.Cut(Poly(size * .09f, -h, -h, h, -h + 3, h - 2, h, -h + 3, h - 2), Colour.Cream, lift);
        c.Cut(
            Poly(
                size * .06f,
                $"{-h * .87f} {-h * .87f}, {h * .87f} {-h * .86f}, {h * .86f} {h * .86f}, " + $"{-h * .86f} {h * .85f}"
            ),
            back,
            1.5f
        );
        if (pic != "")
            c.Sticker(pic, 0, 0, size * .7f, -rot * .5f, 5);
    }

    /// <summary>A note on a thread: somebody sings below it. 55 × 70.</summary>
    public static void Note(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col = Colour.Ink,
        int kind = 0,
        float top = -40
    )
    {
        c.Thread(x + 14 * s, top, y - 58 * s);
        using var _ = c.At(x, y, s, kind == 0 ? 8 : -5);
        c.Cut(
            kind == 0
                ? Join(Oval(0, 0, 17, 13), Strip(D("M14 -2 V-56"), 7), D("M11 -60 Q38 -48 34 -18 Q28 -36 11 -36Z"))
                : Join(
                    Oval(-22, 4, 16, 12),
                    Oval(28, -4, 16, 12),
                    Strip(D("M-9 0 V-52"), 7),
                    Strip(D("M41 -8 V-60"), 7),
                    Poly(2, -12, -58, 44, -68, 44, -50, -12, -40)
                ),
            col,
            4,
            null,
            .3f
        );
    }

    /// <summary>Round plate whose text always fits (letter, number or word).</summary>
    public static void WordTag(SKCanvas c, string t, float x, float y, float r, bool hi = false, float lift = 4)
    {
        if (t.Length < 3)
        {
            LetterDisc(c, t, x, y, r, hi, lift);
            return;
        }
        c.Cut(Scallop(x, y, r, 16, .03f), Colour.Cream, lift);
        using var f = Font(r);
        float z = MathF.Min(r * 1.2f, r * r * 1.62f / f.MeasureText(t));
        c.Word(t, x, y + z * .3f, z, hi ? Colour.Coral : Colour.Ink);
    }
}
