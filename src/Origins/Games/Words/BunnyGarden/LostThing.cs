/*
 * Pairs each of eight odd things with its drawing and the sound that names it. The initialiser of
 * All calls New for each, which adds the drawing to the sheet and keeps the sprite; the sheet
 * therefore has to be declared before the list. The drawings share a convention: they are centred
 * near x 0 and rise from about y 0 into negative numbers, so a thing's place is its lower rim,
 * whether it stands in the soil or on a head.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>
/// Somebody has lost it in the soil, and it comes up among the plants. The bunny that eats there wears it on its head from
/// then on: its place is where that is.
/// </summary>
/// <param name="Name">Pellix is surprised.</param>
sealed record LostThing(Sprite Look, Sounds Name)
{
    public static readonly Sheet Sheet = new("bunny-lost-things");

    public static readonly IReadOnlyList<LostThing> All =
    [
        New("boot", DrawBoot, Sounds.Boot),
        New("crown", DrawCrown, Sounds.Crown),
        New("flower pot", DrawFlowerPot, Sounds.FlowerPot),
        New("snail", DrawSnail, Sounds.Snail),
        New("pan", DrawPan, Sounds.Pan),
        New("umbrella", DrawUmbrella, Sounds.Umbrella),
        New("ice cream", DrawIceCream, Sounds.IceCream),
        New("cake", DrawCake, Sounds.Cake),
    ];

    /// <summary>
    /// The lift of 6 is set here for the whole list; name is what the sprite is called on the
    /// sheet, words the sound that ends up in Name.
    /// </summary>
    static LostThing New(string name, Action<SKCanvas> draw, Sounds words) =>
        new(Sheet.Add(name, draw, lift: 6), words);

    static void DrawBoot(SKCanvas c)
    {
        c.Cut(D("M-40 -124 H18 L22 -50 Q72 -46 82 -12 V0 H-42 Q-50 -60 -40 -124Z"), Colour.Coral, 0);
        c.Cut(Box(-48, -12, 134, 20, 8), Colour.Plum, 3);
        // The cuff spans y -134 to -110 and so covers the boot's upper edge at -124.
        c.Cut(Box(-46, -134, 72, 24, 8), Colour.Cream, 3, Dots(Colour.Coral, 4, 18, .7f));
    }

    static void DrawCrown(SKCanvas c)
    {
        c.Cut(
            Poly(4, -66, 4, -78, -84, -40, -52, 0, -108, 40, -52, 78, -84, 66, 4),
            Colour.Marigold,
            0,
            Stripes(Tone(Colour.Marigold, .25f), 5, 20, 0, .5f)
        );
        c.Cut(Box(-70, -20, 140, 24, 8), Tone(Colour.Marigold, -.14f), 3);
        // Each ball sits 2 above a tip of the crown, such as 0 -110 over 0 -108, so they must move
        // together.
        foreach (
            var (x, y, colour) in new[]
            {
                (-78f, -86f, Colour.Coral),
                (0f, -110f, Colour.Teal),
                (78f, -86f, Colour.Coral),
            }
        )
            c.Cut(Oval(x, y, 12), colour, 3);
    }

    static void DrawFlowerPot(SKCanvas c)
    {
        // The flower comes first: its place at y -66 then vanishes behind the rim, which spans -86
        // to -62.
        Props.Flower(c, 0, -66, 1.7f, Colour.Rose);
        c.Cut(
            Poly(6, -50, -74, 50, -74, 36, 4, -36, 4),
            Colour.Coral,
            4,
            Stripes(Tone(Colour.Coral, .3f), 8, 24, 90, .5f)
        );
        c.Cut(Box(-58, -86, 116, 24, 7), Tone(Colour.Coral, .14f), 4);
    }

    static void DrawSnail(SKCanvas c)
    {
        c.Cut(
            D("M-74 4 Q-64 -16 -20 -18 L44 -20 Q50 -66 72 -66 Q92 -62 86 -30 Q80 4 50 4Z"),
            Tone(Colour.Kraft, .3f),
            0
        );
        foreach (var x in (int[])[66, 84])
            c.Cut(Strip(Line(x, -60, x + 4, -88), 6), Tone(Colour.Kraft, .1f), 2);
        c.Cut(Oval(-6, -54, 50, 47), Colour.Lilac, 5, Dots(Tone(Colour.Lilac, .35f), 5, 22, .6f));
        c.Ink(D("M-6 -50 q16 -14 22 6 q0 24 -28 20 q-30 -10 -18 -42 q18 -28 50 -10"), Colour.Plum, 6, .6f);
        Faces.Eye(c, 74, -44, 6, "open");
    }

    static void DrawPan(SKCanvas c)
    {
        // The handle starts at x 58, inside the pan, whose side is at about 72 there; the pan
        // covers the joint.
        c.Cut(Strip(Line(58, -40, 150, -62), 17), Colour.Bark, 4, Wood(Colour.Ink, 7, .3f));
        c.Cut(Poly(12, -78, -66, 78, -66, 62, 4, -62, 4), "#8F86A8", 0, Stripes("#A79FBD", 6, 30, 90, .5f));
        c.Cut(Box(-84, -76, 168, 18, 8), "#756C90", 4);
    }

    static void DrawUmbrella(SKCanvas c)
    {
        // The canopy hides the stick down to about y -96, the middle of its lower edge.
        c.Cut(Strip(Line(0, -170, 0, 4), 9), Colour.Bark, 2);
        c.Cut(
            D("M-118 -84 Q-108 -178 0 -186 Q108 -178 118 -84 Q78 -108 40 -84 Q0 -108 -40 -84 Q-78 -108 -118 -84Z"),
            Colour.Teal,
            0,
            Dots(Colour.Cream, 8, 40, .8f)
        );
        c.Cut(Oval(0, -190, 9), Colour.Marigold, 3);
    }

    // Upside down.
    static void DrawIceCream(SKCanvas c)
    {
        // The wide end, 88 across, is below at y -44, and the cone narrows to 8 at -164.
        c.Cut(Poly(5, -44, -44, 44, -44, 4, -164, -4, -164), Colour.Kraft, 0, Check(Colour.Bark, 17, .35f));
        c.Cut(Leafy(0, -22, 60, 40, 9, 3, .1f), Colour.Rose, 5, Dots(Colour.Coral, 4, 20, .7f));
    }

    static void DrawCake(SKCanvas c)
    {
        // The icing covers the candle's foot at y -70, and the flame's lowest point meets its top
        // at -116.
        c.Cut(Strip(Line(0, -70, 0, -116), 11), Colour.Teal, 3, Stripes(Colour.Cream, 5, 14, 60, .8f));
        c.Cut(D("M0 -154 Q16 -130 0 -116 Q-16 -130 0 -154Z"), Colour.Marigold, 3);
        c.Cut(Box(-70, -56, 140, 60, 12), Tone(Colour.Kraft, .2f), 0, Stripes(Colour.Coral, 9, 28, 90, .6f));
        c.Cut(
            D("M-76 -60 Q-70 -84 0 -84 Q70 -84 76 -60 Q70 -34 52 -46 Q34 -24 14 -44 Q-8 -22 -28 -44 Q-54 -26 -76 -60Z"),
            Colour.Cream,
            4
        );
    }
}
