using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>The garden in which the key hangs, and the little door that it will open.</summary>
static class KeyHangerScenery
{
    const float DoorSize = 1.7f;

    public static readonly Vector2 Key = Screen.Spot(815, 415);

    /// <summary>From the key to the beam.</summary>
    public static readonly Vector2 RibbonAbove = new(0, 2.4f);

    /// <summary>The middle of its threshold.</summary>
    public static readonly Vector2 Door = Screen.Spot(1700, 1090);

    public static readonly Vector2 Pellix = Screen.Spot(140, 1185);

    public static readonly Sheet Sheet = new("key hanger");

    public static readonly Sprite Garden = Sheet.Add("garden", c => DrawGarden(c, true), area: Sheet.WholeScreen);

    /// <summary>The garden without the key and its beam, for a closer look.</summary>
    public static readonly Sprite Hedge = Sheet.Add("hedge", c => DrawGarden(c, false), area: Sheet.WholeScreen);

    public static readonly Sprite Frame = Sheet.Add("frame", DrawFrame);

    /// <summary>It hangs on its left edge.</summary>
    public static readonly Sprite Leaf = Sheet.Add("leaf", DrawLeaf, lift: 5);

    public static readonly Sprite Ribbon = Sheet.Add("ribbon", DrawRibbon, lift: 4);
    public static readonly Sprite Bush = Sheet.Add("bush", DrawBush, lift: 14);

    public static readonly Sprite[] Butterflies =
    [
        .. new[] { Colour.Marigold, Colour.Rose, Colour.Cream }.Select(paper =>
            Sheet.Add($"butterfly {paper}", c => DrawButterfly(c, paper), lift: 10)
        ),
    ];

    public static float LeafHinge => -90 * DoorSize / Screen.PixelsPerUnit;

    static void DrawGarden(SKCanvas c, bool hasKey)
    {
        HeadquartersPictures.KeyGarden(c, hasKey);
        c.LampGlow(Screen.Width, Screen.Height, .42f, .3f);
    }

    static void DrawFrame(SKCanvas c)
    {
        c.Scale(DoorSize);
        HeadquartersPictures.StarDoorFrame(c);
        using var _ = c.InHole(Arch(0, 0, 180, 284), "#FFE9B0", 12);
        DrawBehind(c);
    }

    // A staircase of light, and a star at its end.
    static void DrawBehind(SKCanvas c)
    {
        for (var step = 0; step < 5; step++)
            c.Cut(Box(-80 + step * 12, -26 - step * 26, 160 - step * 24, 30, 4), Tone(Colour.Marigold, .1f * step), 4);
        c.Cut(Star(0, -204, 34), Colour.Coral, 4);
    }

    static void DrawLeaf(SKCanvas c)
    {
        c.Scale(DoorSize);
        c.Translate(90, 0);
        HeadquartersPictures.StarDoor(c);
    }

    static void DrawRibbon(SKCanvas c)
    {
        c.Cut(Strip(Line(0, 0, -16, 150), 17), Colour.Coral, 4);
        c.Cut(Strip(Line(0, 0, 16, 150), 17), Tone(Colour.Coral, .2f), 4);
        c.Brad(0, -4, 17);
    }

    // Its wings are petals of the flowers in the hedge.
    static void DrawButterfly(SKCanvas c, string paper)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Oval(side * 26, 16, 22, 20), Tone(paper, -.14f), 3);
            c.Cut(Oval(side * 30, -16, 29, 26), paper, 4, Dots(Colour.Coral, 3, 18, .5f));
        }
        c.Cut(Strip(D("M-2 -34 Q-14 -54 -24 -50 M2 -34 Q14 -54 24 -50"), 5), Colour.Ink, 1);
        c.Cut(Oval(0, 0, 8, 36), Colour.Plum, 3);
    }

    static void DrawBush(SKCanvas c)
    {
        c.Cut(Leafy(0, 0, 420, 330, 13, 4), Colour.Moss, 14, Leaves(Colour.Leaf, 52, .5f));
        c.Cut(Leafy(40, 60, 300, 220, 11, 7), Tone(Colour.Moss, -.16f), 8, Leaves(Colour.Moss, 46, .5f));
        for (var i = 0; i < 5; i++)
            c.Cut(Scallop(-220 + i * 110, -90 + i * 61 % 200, 24, 6, .2f), i % 2 == 0 ? Colour.Cream : Colour.Rose, 4);
    }
}
