namespace Corvanta.Look.Screens;

/// <summary>A hammock of any length is a row of pockets on a striped cloth, with a rope at each end.</summary>
public static class HammockParts
{
    /// <summary>From one pocket to the next, in units.</summary>
    public const float Spacing = 1.45f;

    public static Sheet Sheet { get; } = new("hammock");

    public static Sprite Cloth { get; } =
        Sheet.Add(
            "cloth",
            c =>
                c.Cut(
                    Poly(8, -90, -70, 0, -62, 90, -70, 90, 44, 0, 56, -90, 44),
                    Colour.Teal,
                    8,
                    Stripes(Colour.Cream, 10, 29, 0, .8f)
                )
        );

    public static Sprite Rope { get; } = Sheet.Add("rope", DrawRope, area: new(-30, -520, 40, 40));

    public static Sprite Inside { get; } = Sheet.Add("inside", c => c.Cut(Oval(0, -24, 74, 20), Colour.Pine, 2));

    /// <summary>Of cream paper, to be dyed.</summary>
    public static Sprite Pocket { get; } = Sheet.Add("pocket", DrawPocket, lift: 6);

    /// <summary>The whole hammock, rolled up. Its string goes up from the pivot.</summary>
    public static Sprite Bundle { get; } = Sheet.Add("bundle", DrawBundle, lift: 10, area: new(-200, -1000, 200, 140));

    static void DrawBundle(SKCanvas c)
    {
        c.Ink(Line(0, -1000, 0, -50), Colour.Cream, 5);
        c.Cut(Box(-160, -62, 320, 124, 56), Colour.Teal, 8, Stripes(Colour.Cream, 10, 29, 0, .8f));
        c.BothSides(() =>
        {
            c.Cut(Oval(142, 0, 30, 60), Colour.Pine, 3);
            c.Cut(Oval(142, 0, 16, 34), Colour.Teal, 2);
        });
        c.Cut(Box(-17, -68, 34, 136, 6), Colour.Coral, 4);
        c.BothSides(() => c.Cut(D("M0 -62 C30 -138 110 -126 84 -78 C70 -54 30 -56 0 -62Z"), Colour.Coral, 4));
        c.Cut(Oval(0, -64, 18, 16), Colour.Coral, 3);
    }

    static void DrawRope(SKCanvas c)
    {
        c.Cut(Strip(Line(0, -530, 0, 0), 9), Colour.Cream, 4);
        c.Brad(0, 0, 13);
    }

    static void DrawPocket(SKCanvas c)
    {
        c.Cut(D("M-76 -24 Q0 -4 76 -24 Q86 116 0 120 Q-86 116 -76 -24Z"), Colour.Cream, 6);
        c.Cut(Strip(D("M-74 -20 Q0 0 74 -20"), 16), Colour.Sand, 2, Dots(Colour.Bark, 2, 14, .5f));
    }
}
