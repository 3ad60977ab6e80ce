/*
 * Draws the evening street for GameBarrio: sky, houses, ground, the two pillows and their
 * feathers. Static fields register drawing callbacks with the one Sheet, which must stay the first
 * field because the initialisers below it use it in textual order. The scenery is drawn in screen
 * pixels, the pillows about their own middle, so that they spin in place.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Words.Windows;

/// <summary>A plum-coloured evening, and brick houses like big dressers.</summary>
static class NightStreet
{
    public static readonly Sheet Sheet = new("night-street");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    /// <summary>
    /// GameBarrio.HouseAt indexes this list directly, so it must hold an entry for every house
    /// number in use.
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Houses = [House("brick", "#B4564A"), House("teal", "#3F7F86")];
    public static readonly Sprite Ground = Sheet.Add("ground", DrawGround, area: new SKRect(0, 980, 1920, 1200));

    /// <summary>So many times as large is the one that flies into the child's face.</summary>
    public const float Great = 7;

    public static readonly Sprite Pillow = Sheet.Add("pillow", DrawPillow, lift: 8);
    public static readonly Sprite GreatPillow = Sheet.Add(
        "great pillow",
        c =>
        {
            // The scale lasts until the lambda ends and so covers DrawPillow. Drawing the pillow
            // large spares enlarging the small sprite sevenfold when it fills the view.
            using var _ = c.At(0, 0, Great);
            DrawPillow(c);
        }
    );

    public static readonly ParticleKind Feathers = ParticleKind.Leaves with
    {
        Colours = [Colour.Cream, Colour.Sand],
        Burst = 14,
    };

    static Sprite House(string name, string colour) =>
        Sheet.Add($"{name} house", c => DrawHouse(c, colour), area: Sheet.WholeScreen);

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#2C2450", "#7A4A72", 1000, Flecks(Colour.Sand, 90, 5));
        c.Thread(1728, -40, 194);
        // The second oval is shifted by 24 and -14, about 28 in all. 28 + 42 is more than 50, so
        // it breaks through the rim at the upper right and leaves a crescent, not a ring.
        c.Cut(Minus(Oval(1728, 240, 50), Oval(1752, 226, 42)), Colour.Marigold, 8);
        foreach (var (x, y, r) in new[] { (330f, 120f, 17f), (1480f, 60f, 15f), (960f, 40f, 12f) })
        {
            // The thread ends at the star's centre and is drawn first, so the star hides its end.
            c.Thread(x, -40, y);
            c.Cut(Star(x, y, r), Colour.Sand, 4);
        }
        foreach (var (x, w, h, kind) in new[] { (90f, 330f, 560f, 1), (1800f, 360f, 620f, 0), (960f, 420f, 480f, 1) })
            DrawNeighboursHouse(c, x, w, h, kind);
    }

    static void DrawNeighboursHouse(SKCanvas c, float x, float w, float h, int kind)
    {
        Props.House(c, x, 1060, w, h, "#51406F", "#3B2E5C", kind, Stripes("#5F4C7E", 8, 40, 90, .4f));
        foreach (var floor in (int[])[0, 1])
        {
            // Floor 0 is the upper one: with h 560 the windows start at 630 and 840. The lower one
            // ends at 460 below the roof line, so a house should be higher than that.
            var y = 1060 - h + 130 + floor * 210;
            c.Cut(Box(x - 52, y, 104, 120, 12), "#6C5688", 4);
            // The bars are longer than the opening, so they must be drawn before the hole is
            // closed, which trims them to it.
            using (c.InHole(Box(x - 40, y + 12, 80, 96, 8), floor == 0 ? "#E9A95B" : "#3A2D58", 5))
                DrawBars();

            void DrawBars()
            {
                c.Ink(Line(x, y, x, y + 130), "#6C5688", 7);
                c.Ink(Line(x - 60, y + 58, x + 60, y + 58), "#6C5688", 7);
            }
        }
    }

    static void DrawHouse(SKCanvas c, string colour)
    {
        c.Cut(
            D("M250 1080 V330 Q260 220 400 204 Q560 76 960 72 Q1360 76 1520 204 Q1660 220 1670 330 V1080Z"),
            colour,
            18,
            Both(Prints.Bricks(Tone(colour, .16f), 96, 46, .55f), Stripes(Tone(colour, -.12f), 4, 46, 90, .3f))
        );
        // The roof band follows nearly the same curve as the wall and covers its upper edge, so
        // change both paths together.
        c.Cut(
            Strip(D("M230 336 Q250 222 392 198 Q560 64 960 60 Q1360 64 1528 198 Q1670 222 1690 336"), 44),
            Colour.Plum,
            10,
            Dots(Colour.Marigold, 6, 38, .7f)
        );
        c.Cut(Box(260, 618, 1400, 24, 6), Tone(colour, .35f), 6);
    }

    static void DrawPillow(SKCanvas c) =>
        c.Cut(
            D("M-92 -56 Q0 -38 92 -56 Q76 0 92 56 Q0 38 -92 56 Q-76 0 -92 -56Z"),
            Colour.Cream,
            0,
            Stripes(Colour.Rose, 9, 34, 0, .7f)
        );

    static void DrawGround(SKCanvas c)
    {
        // The shape runs 120 past both sides and down to 1300, so of its torn edge only the top is
        // seen.
        c.TornWide(
            Blob(-120, 1070, 600, 1056, 1300, 1072, 2040, 1058, 2040, 1300, -120, 1300),
            "#4A3A66",
            12,
            6,
            Stripes("#5A4978", 8, 70, 8, .4f)
        );
        var bushes = new[] { (60f, 1180f, 120f), (250f, 1220f, 84f), (1880f, 1184f, 130f), (1690f, 1224f, 90f) };
        // The bushes are wider than high: r 120 gives 144 by 84. They come after the ground and
        // stand in its two lower corners.
        foreach (var (index, (x, y, r)) in bushes.Index())
            c.Cut(Leafy(x, y, r * 1.2f, r * .7f, 9, index + 1), Colour.Pine, 12, Leaves(Colour.Teal, 44, .3f));
    }
}
