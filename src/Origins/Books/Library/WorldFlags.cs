using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>Little flags on the edge of a shelf: from which country the book above comes.</summary>
static class WorldFlags
{
    const float Width = 88;
    const float Height = 56;

    static readonly string[] worlds =
    [
        "Australia",
        "Brazil",
        "Canada",
        "China",
        "Egypt",
        "India",
        "Mexico",
        "SouthAfrica",
        "Underground",
        "UK",
        "USA",
    ];

    public static readonly Sheet Sheet = new("book-flags");

    static readonly Dictionary<string, Sprite> flags = worlds.ToDictionary(
        world => world,
        world => Sheet.Add($"flag {world}", c => Draw(c, world), lift: 4)
    );

    /// <summary>It hangs from its place. None for a country without a flag.</summary>
    public static Sprite? Of(string world) => flags.GetValueOrDefault(world);

    static void Draw(SKCanvas c, string world)
    {
        c.Cut(
            D(
                $"M{-Width / 2} 0 H{Width / 2} V{Height - 4} Q{Width / 4} {Height + 4} 0 {Height - 4} T{-Width / 2} {Height - 4}Z"
            ),
            Colour.Cream,
            4,
            (paper, _) =>
            {
                using (paper.At(-Width / 2, 0))
                    Paint(paper, world);
            },
            1
        );
        foreach (var x in new[] { -Width / 2 + 7, Width / 2 - 7 })
            c.Fill(Oval(x, 7, 4), Colour.Marigold);
    }

    // From (0, 0) to its width and height.
    static void Paint(SKCanvas c, string world)
    {
        switch (world)
        {
            case "Australia":
                c.Fill(Whole, Colour.Lapis);
                Cross(c, Width / 2, Height / 2);
                c.Fill(Star(22, 43, 9), Colour.Cream);
                foreach (var (x, y) in new[] { (66f, 12f), (56f, 27f), (77f, 25f), (66f, 44f) })
                    c.Fill(Star(x, y, 6), Colour.Cream);
                break;
            case "Brazil":
                c.Fill(Whole, Colour.Moss);
                c.Fill(Poly(0, 44, 5, 82, 28, 44, 51, 6, 28), Colour.Marigold);
                c.Fill(Oval(44, 28, 13), Colour.Lapis);
                break;
            case "Canada":
                c.Fill(Box(0, 0, 22, Height + 9, 0), Colour.Coral);
                c.Fill(Box(66, 0, 22, Height + 9, 0), Colour.Coral);
                using (c.At(44, 28, .17f))
                    c.Fill(Look.Classic.ArtStudio.ArtWorks.Maple(0, 0, 1.25f), Colour.Coral);
                break;
            case "China":
                c.Fill(Whole, Colour.Coral);
                c.Fill(Star(21, 21, 14), Colour.Marigold);
                foreach (var (x, y) in new[] { (42f, 8f), (50f, 18f), (49f, 31f), (41f, 41f) })
                    c.Fill(Star(x, y, 5), Colour.Marigold);
                break;
            case "Egypt":
                Bars(c, Colour.Coral, Colour.Cream, Colour.Ink);
                c.Fill(Oval(44, 28, 7), Colour.Marigold);
                break;
            case "India":
                Bars(c, "#F08A3C", Colour.Cream, Colour.Moss);
                c.Fill(Minus(Oval(44, 28, 8), Oval(44, 28, 5)), Colour.Lapis);
                c.Fill(Oval(44, 28, 2), Colour.Lapis);
                break;
            case "Mexico":
                c.Fill(Box(0, 0, 30, Height + 9, 0), Colour.Moss);
                c.Fill(Box(58, 0, 30, Height + 9, 0), Colour.Coral);
                c.Fill(Oval(44, 28, 8), Colour.Bark);
                break;
            case "SouthAfrica":
                c.Fill(Box(0, 0, Width, 28, 0), Colour.Coral);
                c.Fill(Box(0, 28, Width, 40, 0), Colour.Lapis);
                c.Ink(D($"M-8 -8 L40 28 H{Width + 9} M-8 64 L40 28"), Colour.Cream, 22);
                c.Ink(D($"M-8 -8 L40 28 H{Width + 9} M-8 64 L40 28"), Colour.Moss, 13);
                c.Fill(Poly(0, -2, 8, 22, 28, -2, 48), Colour.Marigold);
                c.Fill(Poly(0, -2, 14, 15, 28, -2, 42), Colour.Ink);
                break;
            case "UK":
                c.Fill(Whole, Colour.Lapis);
                Cross(c, Width, Height);
                break;
            case "USA":
                for (var bar = 0; bar < 4; bar++)
                    c.Fill(Box(0, 16 * bar, Width, 8, 0), Colour.Coral);
                c.Fill(Box(0, 0, 40, 32, 0), Colour.Lapis);
                for (var star = 0; star < 6; star++)
                    c.Fill(Star(8 + star % 3 * 12, 10 + star / 3 * 13, 5), Colour.Cream);
                break;
            // Of the land below, where nobody has ever sewn one: its earth, and somebody who lives there.
            default:
                c.Fill(Whole, "#8A5A52");
                c.Fill(Box(0, 0, Width, 14, 0), Colour.Leaf);
                c.Ink(D("M18 42 Q30 20 42 36 T68 32"), Colour.Rose, 10);
                break;
        }
    }

    static SKPath Whole => Box(0, 0, Width, Height + 9, 0);

    static void Bars(SKCanvas c, params string[] colours)
    {
        foreach (var (i, colour) in colours.Index())
            c.Fill(Box(0, 19 * i, Width, i == 2 ? 30 : 19, 0), colour);
    }

    static void Cross(SKCanvas c, float width, float height)
    {
        c.Save();
        c.ClipRect(new SKRect(0, 0, width, height));
        var (slanted, upright) = (
            D($"M0 0 L{width} {height} M{width} 0 L0 {height}"),
            D($"M{width / 2} 0 V{height} M0 {height / 2} H{width}")
        );
        c.Ink(slanted, Colour.Cream, height * .2f);
        c.Ink(slanted, Colour.Coral, height * .08f);
        c.Ink(upright, Colour.Cream, height * .34f);
        c.Ink(upright, Colour.Coral, height * .2f);
        c.Restore();
    }
}
