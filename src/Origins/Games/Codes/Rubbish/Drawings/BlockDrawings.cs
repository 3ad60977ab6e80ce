using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Zovo's language: words of his own on coloured paper; things, colours and numbers on cream. 170 × 150.</summary>
static class BlockDrawings
{
    static readonly Dictionary<string, (string Paper, Action<SKCanvas> Sign)> words = new()
    {
        [ZovoTask.Loop] = ("#8A5AA0", DrawLoop),
        [ZovoTask.Count] = (Colour.Teal, DrawBeads),
        [ZovoTask.Into] = (Colour.Coral, DrawInto),
        [ZovoTask.Find] = ("#E09A2C", DrawLens),
        [ZovoTask.Same] = (Colour.Moss, DrawLines),
        [ZovoTask.Pile] = ("#5D76B4", DrawPile),
    };

    static readonly Dictionary<string, string> colours = new()
    {
        ["red"] = Crayon.Red,
        ["green"] = Crayon.Green,
        ["blue"] = Crayon.Blue,
        ["purple"] = Crayon.Purple,
    };

    public static void Draw(SKCanvas c, string code)
    {
        var word = words.GetValueOrDefault(code, (Colour.Cream, _ => { }));
        var isWord = words.ContainsKey(code);
        var piece = Minus(Join(Box(-74, -74, 148, 148, 24), Oval(78, 0, 17)), Oval(-72, 0, 18));
        c.Cut(piece, word.Paper, 8, isWord ? Dots(Tone(word.Paper, .22f), 4, 26, .5f) : null);
        word.Sign(c);
        if (isWord)
            return;
        c.Cut(Box(-54, -64, 118, 128, 17), colours.ContainsKey(code) ? "#F3E4CC" : "#DDEBE6", 1.5f);
        if (colours.TryGetValue(code, out var colour))
            c.Cut(
                Move(
                    D(
                        "M0 -110 C40 -50 74 -14 74 30 C74 74 40 100 0 100 C-40 100 -74 74 -74 30 C-74 -14 -40 -50 0 -110Z"
                    ),
                    5,
                    2,
                    .46f
                ),
                colour,
                4
            );
        else if (TrashDrawings.Has(code))
            TrashDrawings.Draw(c, code, 4, 46, .82f);
        else
            c.Word(code, 4, 38, 108, lift: 3);
    }

    // An arrow that comes back to where it began.
    static void DrawLoop(SKCanvas c)
    {
        c.Cut(Minus(Oval(2, 0, 46), Join(Oval(2, 0, 27), Poly(1, 2, 0, 70, -60, 70, 0))), Colour.Cream, 3);
        c.Cut(Poly(4, 14, -6, 66, -6, 40, 30), Colour.Cream, 3);
    }

    static void DrawBeads(SKCanvas c)
    {
        for (var row = 0; row < 3; row++)
        {
            var y = -34 + row * 34;
            c.Cut(Strip(Line(-44, y, 52, y), 5), Colour.Cream, 1);
            for (var bead = 0; bead <= row; bead++)
                c.Cut(Oval(-32 + bead * 30, y, 13), bead == row ? Colour.Marigold : Colour.Cream, 2);
        }
    }

    static void DrawInto(SKCanvas c)
    {
        c.Cut(Poly(5, -13, -54, 19, -54, 19, -22, 38, -22, 3, 12, -32, -22, -13, -22), Colour.Cream, 3);
        c.Cut(D("M-44 14 L-34 52 H40 L50 14 H34 L28 34 H-22 L-28 14Z"), Colour.Cream, 3);
    }

    static void DrawLens(SKCanvas c)
    {
        c.Cut(Strip(D("M20 18 L46 46"), 19), Colour.Cream, 3);
        c.Cut(Minus(Oval(-4, -8, 42), Oval(-4, -8, 26)), Colour.Cream, 3);
    }

    static void DrawLines(SKCanvas c)
    {
        foreach (var y in (int[])[-28, 8])
            c.Cut(Box(-42, y, 90, 20, 8), Colour.Cream, 3);
    }

    static void DrawPile(SKCanvas c)
    {
        for (var row = 0; row < 3; row++)
        for (var i = 0; i <= row; i++)
            c.Cut(Oval(6 - row * 18 + i * 36, -28 + row * 28, 17), row == 0 ? Colour.Marigold : Colour.Cream, 2);
    }
}
