namespace Corvanta.Look.Screens;

/// <summary>The door that Robin brings into the home room. Its parts have their pivot on the threshold.</summary>
public static class DoorwayScenery
{
    const float Width = 252;
    const float Height = 606;

    static readonly SKRect around = new(-184, -690, 196, 40);

    public static Sheet Sheet { get; } = new("home-doorway") { Zoom = 1.5f };

    public static Sprite Frame { get; } = Sheet.Add("frame", DrawFrame, area: around);

    /// <summary>A path over the hills. Its shape is that of the opening.</summary>
    public static Sprite Outside { get; } = Sheet.Add("outside", DrawOutside, area: around);

    public static Sprite Leaf { get; } = Sheet.Add("leaf", DrawLeaf, area: around);

    /// <summary>It hangs above the door; its pivot is where its threads are tied.</summary>
    public static Sprite Sign { get; } = Sheet.Add("sign", DrawSign, area: new(-130, -10, 150, 340));

    public static Vector2 Threshold => Screen.Spot(1744, 986);

    public static Vector2 SignHook => Screen.Spot(1738, 0);

    /// <summary>Of the opening, in units.</summary>
    public static Vector2 Size => new Vector2(Width, Height) / Screen.PixelsPerUnit;

    static SKPath Arch(float w, float h) =>
        D($"M{-w / 2} 0 V{w / 2 - h} Q{-w / 2} {-h} 0 {-h} Q{w / 2} {-h} {w / 2} {w / 2 - h} V0Z");

    // Wide enough at the shoulders to hide the corners of what is seen through the door.
    static void DrawFrame(SKCanvas c)
    {
        c.Cut(
            Arch(324, 662).Op(Move(Arch(Width - 8, Height + 10), 0, 14), SKPathOp.Difference),
            Colour.Cream,
            10,
            Stripes(Colour.Sand, 5, 26, 90, .5f)
        );
        c.Cut(Box(-168, -8, 336, 24, 8), Colour.Kraft, 6, Wood(Colour.Bark, 8, .4f));
        c.Cut(Poly(5, -30, -674, 30, -674, 20, -598, -20, -598), Colour.Coral, 5);
        c.Brad(0, -640, 7);
    }

    static void DrawLeaf(SKCanvas c)
    {
        c.Cut(Arch(Width + 8, Height + 4), Colour.Moss, 8, Stripes(Colour.Pine, 4, 42, 0, .5f));
        foreach (var y in (float[])[-130, -330])
            c.Cut(Box(-126, y, 252, 26, 4), Tone(Colour.Moss, .2f), 3);
        c.Cut(Star(0, -462, 56), Colour.Marigold, 4);
        c.Brad(78, -220, 15);
    }

    static void DrawSign(SKCanvas c)
    {
        c.Thread(-60, -10, 250);
        c.Thread(60, -10, 250);
        c.Cut(
            Poly(10, -104, 236, 104, 236, 104, 290, 0, 318, -104, 290),
            Colour.Marigold,
            8,
            Wood(Colour.Bark, 10, .2f)
        );
        foreach (var x in (float[])[-56, 0, 56])
            c.Cut(Star(x, x == 0 ? 276 : 268, 23), Colour.Cream, 3);
    }

    static void DrawOutside(SKCanvas c)
    {
        using var _ = c.InHole(Arch(Width, Height), "#CBE6DA", 18);
        Props.Cloud(c, -10, -470, .6f, -640);
        c.Torn(Blob("-200 -300, -40 -350, 160 -290, " + "200 40, -200 40"), "#A9CDBD", 6, 5);
        Props.Tree(c, -66, -206, .62f, Colour.Moss, 1);
        c.Torn(Blob(-200, -190, 0, -230, 200, -180, 200, 60, -200, 60), Colour.Leaf, 8, 6);
        c.Cut(D("M-20 -222 Q50 -150 -30 -90 Q-80 -40 -70 20 H90 Q50 -60 60 -110 Q84 -170 0 -224Z"), Colour.Sand, 3);
    }
}
