using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.LoadingScreens;

/// <summary>Hats that fit over Pellix's own. Their pivot is where that one sits.</summary>
static class HatScenery
{
    public static readonly Sheet Sheet = new("journey-hats");

    public static readonly Sprite Bobble = Sheet.Add("bobble hat", DrawBobble, lift: 5);
    public static readonly Sprite Straw = Sheet.Add("straw hat", DrawStraw, lift: 5);
    public static readonly Sprite IceCream = Sheet.Add("ice cream", DrawIceCream, lift: 5);
    public static readonly Sprite Nightcap = Sheet.Add("nightcap", DrawNightcap, lift: 5);
    public static readonly Sprite Lamp = Sheet.Add("miner's lamp", DrawLamp, lift: 5);
    public static readonly Sprite Bone = Sheet.Add("bone", c => DrawBone(c, 0, -14, 1.35f, -8), lift: 5);
    public static readonly Sprite Crown = Sheet.Add("crown", DrawCrown, lift: 5);
    public static readonly Sprite Mouse = Sheet.Add("mouse", DrawMouse, lift: 5);

    public static void DrawBone(SKCanvas c, float x, float y, float size, float turn)
    {
        using var _ = c.At(x, y, size, turn);
        c.Cut(
            Join(
                Craft.Box(-80, -12, 160, 24, 8),
                Oval(-84, -15, 21),
                Oval(-84, 15, 21),
                Oval(84, -15, 21),
                Oval(84, 15, 21)
            ),
            Colour.Cream,
            5
        );
    }

    static void DrawBobble(SKCanvas c)
    {
        c.Cut(D("M-96 20 Q-100 -96 0 -104 Q100 -96 96 20Z"), Colour.Teal, 6, Stripes(Colour.Egg, 14, 40));
        c.Cut(Craft.Box(-112, -2, 224, 42, 20), Colour.Cream, 5, Stripes(Colour.Sand, 5, 18, 90, .7f));
        c.Cut(Scallop(6, -116, 40, 13, .12f), Colour.Cream, 6);
    }

    static void DrawStraw(SKCanvas c)
    {
        c.Cut(Oval(0, 14, 178, 38), Tone(Colour.Marigold, .2f), 7, Check(Colour.Kraft, 16, .3f));
        c.Cut(
            D("M-82 10 Q-86 -88 0 -92 Q86 -88 82 10 Q0 34 -82 10Z"),
            Tone(Colour.Marigold, .3f),
            5,
            Check(Colour.Kraft, 16, .3f)
        );
        c.Cut(D("M-84 -14 Q0 14 84 -14 L82 12 Q0 38 -82 12Z"), Colour.Coral, 3);
    }

    static void DrawIceCream(SKCanvas c)
    {
        c.Cut(Poly(8, -62, -60, 62, -60, 10, -230, -6, -230), "#E0A866", 6, Check(Colour.Bark, 22, .3f));
        c.Cut(Leafy(0, -24, 104, 62, 8, 3, .08f), "#F4B5C4", 7, Dots(Colour.Cream, 5, 30));
        foreach (var (x, length) in new[] { (-76f, 50f), (-18f, 26f), (64f, 66f) })
            c.Cut(Strip(Line(x, 0, x, length), 26), "#F4B5C4", 3);
    }

    static void DrawNightcap(SKCanvas c)
    {
        c.Cut(
            D("M-92 14 Q-70 -120 60 -136 Q170 -130 184 -20 Q140 -80 92 -60 Q100 -20 92 14Z"),
            Colour.Lilac,
            6,
            Dots(Colour.Cream, 7, 40)
        );
        c.Cut(Craft.Box(-108, -6, 216, 38, 18), Colour.Cream, 5);
        c.Cut(Craft.Star(184, -4, 34), Colour.Marigold, 5);
    }

    static void DrawLamp(SKCanvas c)
    {
        c.Cut(D("M-100 18 Q-104 -90 0 -96 Q104 -90 100 18Z"), Colour.Marigold, 6);
        c.Cut(Craft.Box(-122, 0, 244, 28, 13), Tone(Colour.Marigold, -.15f), 4);
        c.Cut(Oval(6, -34, 34), Colour.Kraft, 5);
        c.Cut(Oval(6, -34, 24), "#FFF3C4", 2);
    }

    static void DrawCrown(SKCanvas c)
    {
        foreach (
            var (x, height, paper) in new[]
            {
                (-66f, 90f, Colour.Lilac),
                (66f, 96f, Colour.Egg),
                (0f, 140f, Colour.Rose),
            }
        )
            c.Cut(Poly(4, x - 34, 16, x - 38, -height * .6f, x, -height, x + 38, -height * .6f, x + 34, 16), paper, 5);
        c.Cut(Craft.Box(-106, -4, 212, 34, 12), Colour.Marigold, 5);
    }

    static void DrawMouse(SKCanvas c)
    {
        c.Cut(Strip(D("M-60 6 Q-130 20 -136 -36"), 9), Colour.Rose, 3);
        c.Cut(Blob(-80, 14, -70, -40, 0, -66, 60, -40, 96, 4, 50, 22), "#B7AEC4", 6);
        foreach (var x in new[] { 6f, 54f })
        {
            c.Cut(Oval(x, -64, 29), "#B7AEC4", 4);
            c.Cut(Oval(x, -62, 17), Colour.Rose, 2);
        }
        Look.Areas.AreaParts.Face(c, 46, -22, 8, "happy", "open");
    }
}
