using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.Shop;

/// <summary>The money of a country, as children know it from home.</summary>
sealed class Currency
{
    const string Gold = "#E3B85A";
    const string Silver = "#C6CAD0";

    readonly Dictionary<int, Sprite> pictures = [];

    readonly int firstNote;

    Currency(string name, string symbol, int firstNote, Action<SKCanvas, int> draw, params int[] halves)
    {
        (Name, Symbol, this.firstNote) = (name, symbol, firstNote);
        Sheet = new Sheet($"{name} money") { Zoom = 1.2f };
        foreach (var value in halves)
            pictures[value] = Sheet.Add(Amount.Show(value), c => draw(c, value), lift: 7);
    }

    public static Currency Pounds { get; } = new("UK", "£", 5 * Amount.One, DrawPounds, 1, 2, 4, 10, 20, 40);

    public static Currency Dollars { get; } = new("US", "$", Amount.One, DrawDollars, 1, 2, 10, 20, 40);

    /// <summary>As in its words, "UK more" and the like.</summary>
    public string Name { get; }

    public string Symbol { get; }

    public Sheet Sheet { get; }

    public Sprite this[int value] => pictures[value];

    public bool IsCoin(int value) => value < firstNote;

    /// <summary>The pieces of "three pounds, fifty pence", by their names in its table.</summary>
    public IEnumerable<string> Spoken(int amount)
    {
        var whole = amount / Amount.One;
        string[] pounds = whole > 0 ? [$"{whole}", $"{Name} {(whole == 1 ? "one" : "more")}"] : [];
        return amount % Amount.One == 0 ? pounds : [.. pounds, "50", $"{Name} parts"];
    }

    // Gold around silver is a pound, silver in gold two, and fifty pence have seven corners.
    static void DrawPounds(SKCanvas c, int value)
    {
        switch (value)
        {
            case 1:
                c.Cut(Star(0, 0, 56, 7, .93f, -90, 10), Silver, 7);
                c.Cut(Star(0, 0, 47, 7, .93f, -90, 9), Tone(Silver, .25f), 2);
                c.Word("50p", 0, 17, 46, Tone(Silver, -.6f), lift: 2);
                break;
            case 2:
                DrawCoin(c, 56, Scallop(0, 0, 56, 12, .03f), Gold, Silver, "£1");
                break;
            case 4:
                DrawCoin(c, 66, Oval(0, 0, 66), Gold, Silver, "£2");
                break;
            default:
                // The more it is worth, the larger it is.
                var (paper, size) = value switch
                {
                    10 => ("#7FB7C4", .9f),
                    20 => ("#E59A5E", .95f),
                    _ => ("#A98BC9", 1f),
                };
                using (c.At(0, 0, size))
                    DrawNote(c, paper, $"£{value / Amount.One}", "#F6EBD2");
                break;
        }
    }

    // Every note is green, and fifty cents are two quarters.
    static void DrawDollars(SKCanvas c, int value)
    {
        if (value > 1)
        {
            DrawNote(c, "#A9C79B", $"${value / Amount.One}", "#E9EFD8");
            return;
        }
        foreach (var (x, y) in ((int, int)[])[(-26, -10), (26, 12)])
            using (c.At(x, y))
                DrawCoin(c, 46, Oval(0, 0, 46), Silver, Tone(Silver, .25f), "25¢");
    }

    static void DrawCoin(SKCanvas c, float radius, SKPath edge, string rim, string middle, string value)
    {
        c.Cut(edge, rim, 7);
        c.Cut(Oval(0, 0, radius * .74f), middle, 2);
        c.Word(value, 0, radius * .28f, radius * .78f, Tone(middle, -.65f), lift: 2);
    }

    static void DrawNote(SKCanvas c, string paper, string value, string oval)
    {
        c.Cut(Box(-104, -52, 208, 104, 6), Tone(paper, .6f), 7);
        c.Cut(Box(-95, -43, 190, 86, 5), paper, 1.5f, Stripes(Tone(paper, .25f), 3, 13, 45, .5f));
        c.Cut(Oval(44, 0, 34, 38), oval, 2);
        // Nobody's face: a crown of leaves.
        for (var leaf = -3; leaf <= 3; leaf++)
            using (c.At(44 + leaf * 7, 14 - MathF.Abs(leaf) * 5, rot: leaf * 24))
                c.Cut(Backdrop.LeafShape(26, 8), Tone(paper, -.3f), 1);
        c.Word(value, -38, 22, 62, Tone(paper, -.65f), lift: 2);
    }
}
