/*
 * Draws what the ending above the street is made of: night sky, houses, sign and balloons, besides
 * the dusk on the way up. Each sprite is a static field, added to one sheet together with its
 * drawing code. Sheet has to stay above the others, as C# sets static fields in the order in which
 * they are written.
 */
using Corvanta.Look.Games.GameEndings;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The night above the street.</summary>
static class RoofPaper
{
    /// <summary>
    /// Used in both Dusk and Night, so that the two skies share a colour where they meet.
    /// </summary>
    const string Low = "#3E7F86";

    public static readonly Sheet Sheet = new("letter-tap-roofs");

    /// <summary>Rushes by between street and night, so it may be stretched.</summary>
    public static readonly Sprite Dusk = Sheet.Add(
        "dusk",
        c => Backdrop.Sky(c, Low, StreetPaper.Zenith, 200),
        area: new SKRect(0, 0, 200, 200)
    );
    public static readonly Sprite Night = Sheet.Add("night", DrawNight, area: Sheet.WholeScreen);
    public static readonly Sprite Houses = Sheet.Add("houses", DrawHouses, area: new SKRect(0, 880, 1920, 1440));
    public static readonly Sprite Sign = Sheet.Add("sign", DrawSign, lift: 8);
    public static readonly Sprite[] Balloons =
    [
        .. new[] { Colour.Coral, Colour.Cream, Colour.Lilac, Colour.Marigold }.Select(colour =>
            Sheet.Add($"balloon {colour}", c => PartyParts.Balloon(c, 0, -190, .8f, colour, 0, -40), lift: 8)
        ),
    ];

    static void DrawNight(SKCanvas c)
    {
        Backdrop.Sky(c, "#1F3F4A", Low, 1100, Flecks(Colour.Sand, 110, 4, 5));
        c.Thread(250, -40, 260);
        // A disc less a smaller one, shifted 42 to the right and 24 up, leaves a crescent.
        c.Cut(Minus(Oval(250, 340, 88), Oval(292, 316, 76)), Colour.Marigold, 8, Dots(Colour.Cream, 3, 20, .5f));
        foreach (var (x, y, r) in new[] { (110f, 560f, 20f), (1640f, 300f, 26f), (1800f, 480f, 18f) })
        {
            c.Thread(x, -40, y - r);
            c.Cut(Star(x, y, r), Colour.Cream, 5);
        }
        // The product is taken before the remainder, so the heights are 330, 383, 346, 399 and so
        // on: uneven, but the same at each drawing.
        for (var i = 0; i < 8; i++)
            Props.House(c, 110 + i * 245, 1200, 210, 330 + i * 53 % 90, "#2F6470", "#2A5361", i % 2);
    }

    static void DrawHouses(SKCanvas c)
    {
        string[] roofs = [Colour.Plum, "#B5483F", Tone(Colour.Plum, .12f), Colour.Bark];
        foreach (var (i, roof) in roofs.Index())
        {
            // Centres fall at 240, 720, 1200 and 1680. Wall and chimney are cut before the roof,
            // which hides the wall's top and the chimney's foot.
            var x = 240 + i * 480;
            c.Cut(Box(x - 218, 1070, 436, 240, 4), Tone(i % 2 == 0 ? Colour.Lilac : Colour.Rose, -.35f), 10);
            c.Cut(Box(x + 110, 905, 52, 90, 5), Tone(roof, -.2f), 6, Check(Colour.Cream, 16, .16f));
            c.Cut(
                Poly(8, x - 250, 1100, x - 216, 964, x + 216, 964, x + 250, 1100),
                roof,
                12,
                Stripes(Tone(roof, -.35f), 4, 26, 90, .5f)
            );
            foreach (var window in new[] { x - 110, x + 50 })
                c.Hole(Box(window, 1124, 64, 70, 10), "#FFDD92", 6);
        }
        // Nine bushes from edge to edge, the darker ones at multiples of 480.
        for (var x = 0; x <= 1920; x += 240)
            c.Cut(Leafy(x, 1325, 190, 92, 9, x), Tone(Colour.Cream, x % 480 == 0 ? -.06f : 0), 6);
    }

    /// <summary>
    /// The origin is the middle of the disc. The post runs 560 down from there and is cut first, so
    /// that the disc covers its top.
    /// </summary>
    static void DrawSign(SKCanvas c)
    {
        c.Cut(Box(-10, 0, 20, 560, 4), Colour.Kraft, 4, Wood(Colour.Bark, 6, .4f, true));
        c.Cut(Scallop(0, 0, 132, 14, .05f), Colour.Marigold, 6);
        c.Cut(Oval(0, 0, 108), Colour.Cream, 3);
    }
}
