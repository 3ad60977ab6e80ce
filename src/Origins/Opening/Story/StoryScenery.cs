/*
 * Paints the story's sprites from paper shapes and thins out two ready-made worlds for it. Static
 * fields hold the results: Without makes the two world pictures, and Sheet.Add ties a name to the
 * code that draws a sprite. StoryScene lists the sheet among its needs, and TravelBox stacks the
 * box, the wings and the carrot string into one object. Static fields are filled from top to
 * bottom, so the actors have to stand above the worlds, and the sheet above its sprites.
 */
using Corvanta.Look.Classic.BunnyGarden;
using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Zadarid.Platform.OX;

/// <summary>What the story needs besides the two islands.</summary>
static class StoryScenery
{
    // Whoever is in the story himself does not stand about in the picture.
    static readonly string[] actors = ["bunny with a drum", "cabbages", "travel box"];

    /// <summary>Where both comics play.</summary>
    public static readonly WorldPicture BunnyIsland = Without(BunnyIslandWorld.Scene);

    /// <summary>
    /// Goes through the same filter, so an item of the reef named like one of the actors would be
    /// left out as well.
    /// </summary>
    public static readonly WorldPicture ReefIsland = Without(ReefIslandWorld.Scene);

    public static readonly Sheet Sheet = new("classic-opening");

    public static readonly Sprite HighSky = Sheet.Add("high sky", DrawHighSky, area: Sheet.WholeScreen);
    public static readonly Sprite Cloud = Sheet.Add("cloud", c => Props.Cloud(c, 0, 0, 1.5f, top: -900));
    public static readonly Sprite CloudBank = Sheet.Add("cloud bank", DrawCloudBank);
    public static readonly Sprite Bush = Sheet.Add("bush", c => Props.Bush(c, 0, 0, 1.35f));
    public static readonly Sprite Hole = Sheet.Add("hole", c => c.Cut(Oval(0, -6, 170, 34), "#6E4450", 2));
    public static readonly Sprite Heap = Sheet.Add("heap", DrawHeap);
    public static readonly Sprite BoxInside = Sheet.Add("box inside", DrawInside);
    public static readonly Sprite BoxFront = Sheet.Add("box front", DrawFront, lift: 9);
    /// <summary>
    /// Reaches to the right from its hinge. TravelBox mirrors this one drawing for the left side.
    /// </summary>
    public static readonly Sprite Wing = Sheet.Add("wing", DrawWing, lift: 5);
    public static readonly Sprite CarrotString = Sheet.Add("carrot string", DrawCarrotString, lift: 4);

    /// <summary>
    /// Works on a copy, so the scene it is given keeps its items. Names are compared letter by
    /// letter: an actor renamed in its world would stand in the picture again.
    /// </summary>
    static WorldPicture Without(WorldScene scene) =>
        new(
            scene with
            {
                Items = [.. scene.Items.Where(item => !actors.Contains(item.Name)).Select(WithoutSign)],
            },
            " story"
        );

    // No game can be begun yet.
    static WorldItem WithoutSign(WorldItem item) =>
        item.Name == "garden gate" ? item with { Draw = BunnyIslandWorld.GardenGate } : item;

    static void DrawHighSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#8FC3CB", "#F7CFD0", 1200);
        Props.Sun(c, 1560, 250, 96, top: -40);
        // The size shrinks the shape but not its place: the second cloud is cut with 240 and 48 in
        // place of 300 and 60.
        foreach (var (x, y, size) in new[] { (300f, 860f, 1f), (1180f, 980f, .8f) })
            c.Cut(Leafy(x, y, 300 * size, 60 * size, 9, 3, .1f), "#FBE3DA", 3);
        c.LampGlow(Screen.Width, Screen.Height, .3f, .16f, .8f);
    }

    // Hides where the sky above ends.
    static void DrawCloudBank(SKCanvas c)
    {
        // Nine pieces, 250 apart, from -1000 to 1000. The remainder keeps the sign of i, so odd
        // pieces sit 26 higher on the left and 26 lower on the right, and the fourth number runs
        // from 56 at i = -2 to 112 at i = 2.
        for (var i = -4; i <= 4; i++)
            c.Cut(
                Leafy(i * 250, i % 2 * 26, 220, 84 + i % 3 * 14, 9, i + 9, .12f),
                i % 2 == 0 ? "#FBE3DA" : "#F9EBDD",
                5
            );
    }

    static void DrawHeap(SKCanvas c) =>
        c.Torn(
            Blob(-230, 40, -170, -36, -60, -62, 70, -58, 180, -30, 236, 40, 0, 70),
            "#A97C62",
            7,
            7,
            Flecks("#7F5948", 60, 7)
        );

    // The box is drawn with the middle of its foot on its object, and its passenger stands between these two.
    static void DrawInside(SKCanvas c) =>
        c.Cut(Poly(4, -132, -144, 132, -144, 115, -188, -115, -188), Tone(Colour.Kraft, -.45f), 2);

    static void DrawFront(SKCanvas c)
    {
        // The upper edge at -161 overlaps the lower edge of the inside at -144, so no gap shows
        // between the two. Whoever moves one has to move the other.
        c.Cut(Poly(6, -139, -161, 139, -161, 130, 5, -130, 5), Colour.Kraft, 9, Wood(Colour.Bark, 20, .16f));
        c.Cut(Box(-22, -161, 44, 166, 2), Tone(Colour.Kraft, .3f), 2);
        c.Cut(Star(-79, -79, 36), Colour.Coral, 3);
        c.Cut(Poly(4, 48, -115, 113, -118, 113, -67, 50, -65), Colour.Cream, 2);
        c.Ink(D("M60 -101 q10 -10 20 0 t22 0 M60 -84 q10 -10 20 0 t22 0"), Colour.Teal, 4);
    }

    // Hinged at its left end.
    static void DrawWing(SKCanvas c)
    {
        c.Cut(
            Poly(6, -6, -14, 96, -58, 150, -46, 122, 2, 0, 20),
            Tone(Colour.Kraft, .12f),
            5,
            Wood(Colour.Bark, 18, .14f)
        );
        c.Cut(Strip(D("M30 -18 Q74 -34 118 -32"), 12), Colour.Coral, 2, Stripes(Colour.Cream, 5, 16, 0, .7f));
    }

    static void DrawCarrotString(SKCanvas c)
    {
        c.Cut(Strip(D("M-142 -92 Q0 -58 142 -92"), 9), Colour.Leaf, 3);
        // The carrots follow the sag of the string: the middle one hangs at -72, its neighbours at
        // -75.6 and the outer two at -86.4.
        for (var i = -2; i <= 2; i++)
            using (c.At(i * 54, -72 + 4 * i * i * -.9f))
            {
                c.Cut(D("M-13 0 Q0 -8 13 0 Q8 30 0 46 Q-8 30 -13 0Z"), Colour.Coral, 3);
                c.Cut(Leafy(0, -8, 11, 9, 5, i + 3), Colour.Moss, 2);
            }
    }
}
