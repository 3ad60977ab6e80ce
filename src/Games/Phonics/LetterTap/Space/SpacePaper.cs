/*
 * Draws the moon scene and the rockets on one sheet. Rocket turns a kind, two colours and a size
 * into a RocketPaper, with hull and hatch as separate sprites so that the hatch can move by
 * itself. The static fields depend on their order: C# sets them from top to bottom, so Sheet has
 * to come before whatever is added to it, and flame before the rockets that use it.
 */
using Corvanta.Look.Games.SpaceRockets;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The moon, and rockets whose hatches are the doors.</summary>
static class SpacePaper
{
    public static readonly Sheet Sheet = new("letter-tap-space");

    public static readonly Sprite Moon = Sheet.Add("moon", DrawMoon, area: Sheet.WholeScreen);
    public static readonly Sprite RosePlanet = Sheet.Add(
        "rose",
        c => RocketParts.Planet(c, 0, 200, 66, Colour.Rose, Colour.Marigold, 0),
        lift: 9
    );
    public static readonly Sprite BluePlanet = Sheet.Add(
        "blue",
        c => RocketParts.Planet(c, 0, 170, 44, Colour.Egg, Colour.Cream, 0, 18),
        lift: 9
    );
    public static readonly Sprite Helmet = Sheet.Add("helmet", c => RocketParts.Helmet(c, 0, -90, 1));

    static readonly Sprite flame = Sheet.Add("flame", c => Flame(c, 1));

    /// <summary>
    /// All eight hulls differ. Hatch sprites are named by hull and width only, so a further rocket
    /// of this width needs a hull colour of its own to keep the names distinct.
    /// </summary>
    public static readonly RocketPaper[] Rockets =
    [
        Rocket(2, Colour.Teal, Colour.Marigold),
        Rocket(1, Colour.Lilac, Colour.Coral),
        Rocket(0, Colour.Cream, Colour.Coral),
        Rocket(0, Colour.Marigold, Colour.Teal),
        Rocket(1, Colour.Egg, Colour.Rose),
        Rocket(2, Colour.Rose, Colour.Teal),
        Rocket(0, Colour.Leaf, Colour.Marigold),
        Rocket(2, Colour.Coral, Colour.Egg),
    ];

    /// <summary>
    /// It shares its Teal hull with the first small rocket, but the width of 900 keeps the sprite
    /// names apart. Plate and flame are replaced by larger ones to suit the hatch of 384.
    /// </summary>
    public static readonly RocketPaper BigRocket = Rocket(2, Colour.Teal, Colour.Coral, 900, 1090, 384) with
    {
        Plate = Sheet.Add("big plate", c => c.Cut(Oval(0, 0, 360), Colour.Cream, 3)),
        Flame = Sheet.Add("big flame", c => Flame(c, 2.2f)),
        Pot = new Vector2(3.2f, 0.05f),
        PicturesTogether = 0.9f,
    };

    static RocketPaper Rocket(int kind, string hull, string trim, float w = 290, float h = 580, float hatch = 124)
    {
        // The big one stands so near that its feet are below the edge of the stage.
        var legs = w < 500 ? h * .11f : 0;
        // Height of the hatch's centre in pixels. A small rocket of kind 0 has legs of 63.8 and
        // its middle at 63.8 + 243.6 = 307.4; the big one has no legs and comes to 457.8.
        var middle = legs + h * (kind == 1 ? .4f : .42f);
        return new(
            Sheet.Add($"rocket {kind} {hull} {trim} {w}", Body),
            Sheet.Add($"hatch {hull} {w}", Hatch, lift: 5),
            CommonPaper.Plate,
            Middle: new Vector2(0, middle) / Screen.PixelsPerUnit,
            Opening: new Vector2(2 * hatch) / Screen.PixelsPerUnit,
            flame
        )
        {
            PictureShare = 0.86f,
            Approach = 0.1f,
        };

        // The canvas counts y downwards and the stage upwards, so middle is negated here. The
        // opening's radius is 2 pixels less than the hatch's, so the closed hatch covers its edge.
        void Body(SKCanvas c)
        {
            RocketParts.Rocket(c, 0, -legs, w, h, kind, hull, trim, "");
            CommonPaper.Opening(c, Oval(0, -middle, hatch - 2), -middle);
        }

        void Hatch(SKCanvas c)
        {
            c.Cut(Oval(0, 0, hatch), Tone(hull, -.22f), 3, Stripes(Tone(hull, -.4f), 4, 22, 0, .4f));
            c.Brad(hatch - 11, 0, 7);
        }
    }

    static void Flame(SKCanvas c, float size)
    {
        // Cut from the largest to the smallest, so that each colour leaves a rim of the one
        // before.
        foreach (var (colour, share) in new[] { (Colour.Coral, 1f), (Colour.Marigold, .72f), (Colour.Cream, .42f) })
            c.Cut(Move(Blob(-62, -24, 0, -40, 62, -24, 58, 70, 0, 230, -58, 70), 0, 0, size * share), colour, 3);
    }

    /// <summary>
    /// Painted from back to front, as later shapes cover earlier ones: sky, disc, stars, hills,
    /// craters, and the dark shapes in the corners.
    /// </summary>
    static void DrawMoon(SKCanvas c)
    {
        Backdrop.Sky(c, "#2B2348", "#8A5C86", 980, Flecks(Colour.Sand, 120, 6, 5));
        c.Thread(800, -40, 250);
        c.Thread(1120, -40, 250);
        c.Cut(
            Oval(960, 610, 476),
            "#76558A",
            12,
            Both(Stripes(Colour.Lilac, 70, 170, 86, .2f), Flecks(Colour.Rose, 60, 6, 4))
        );
        // Each thread ends at y - r, the top of its star: the first runs from -40 to 365.
        foreach (var (x, y, r) in new[] { (90f, 380f, 15f), (620f, 110f, 20f), (1330f, 130f, 14f), (1830f, 400f, 18f) })
        {
            c.Thread(x, -40, y - r);
            c.Cut(Star(x, y, r), Colour.Cream, 5);
        }
        Backdrop.Hills(
            c,
            "#CDB9B4",
            14,
            9,
            Flecks(Tone("#CDB9B4", -.2f), 160, 7, 9),
            900,
            840,
            805,
            795,
            805,
            840,
            900
        );
        foreach (
            var (x, y, w) in new[]
            {
                (560f, 1120f, 170f),
                (960f, 1080f, 110f),
                (1330f, 1140f, 200f),
                (520f, 880f, 80f),
                (1400f, 880f, 90f),
            }
        )
            RocketParts.Crater(c, x, y, w, "#B39FA6");
        foreach (var x in new[] { 10, 1930 })
            c.Cut(
                Blob(x - 130, 1240, x - 100, 1120, x - 26, 1070, x + 50, 1100, x + 130, 1240),
                "#2A2A4C",
                14,
                Flecks(Colour.Lilac, 30, 6, x)
            );
        c.LampGlow(1920, 1200, .4f, .3f);
    }
}
