namespace Corvanta.Look.Screens;

/// <summary>The home room's chalkboard, from afar and from near, and what the hour changes.</summary>
public static class FeatureScenery
{
    const string Slate = "#2C4A4C";
    const string Lamplight = "#FFE9B0";

    public static Sheet Sheet { get; } = new("home-features");

    public static IReadOnlyList<string> ChalkColours { get; } =
    [Colour.Cream, "#F8CB62", "#F58A6E", "#F7B9C8", "#CDB4F0", "#8FD8E8", "#B4DC7C"];

    /// <summary>It hides the room behind a close-up.</summary>
    public static Sprite Backdrop { get; } =
        Sheet.Add(
            "backdrop",
            c => c.Cut(Box(-980, -620, 1960, 1240, 0), "#7F9CC4", 0, Dots(Colour.Cream, 9, 96, .22f)),
            area: new(-960, -600, 960, 600)
        );

    public static Sprite SmallBoard { get; } =
        Sheet.Add("small board", DrawSmallBoard, area: new(-210, -360, 220, 170));
    public static Sprite BoardRim { get; } =
        Sheet.Add("board rim", c => c.Cut(Box(-198, -142, 396, 292, 18), Lamplight, 0));

    /// <summary>The pivot is the middle of its slate, which is 10.8 by 7.2 units.</summary>
    public static Sprite Board { get; } = Sheet.Add("board", DrawBoard, area: new(-760, -560, 780, 660));

    public static IReadOnlyList<Sprite> Chalks { get; } =
    [.. ChalkColours.Select(colour => Sheet.Add($"chalk {colour}", c => DrawChalk(c, colour), lift: 7))];

    public static Sprite Duster { get; } = Sheet.Add("duster", DrawDuster, lift: 7);

    public static Sprite NightView { get; } = Sheet.Add("night view", DrawNightView, area: new(-220, -220, 220, 220));

    /// <summary>It reaches to the left of its pivot.</summary>
    public static Sprite Branch { get; } = Sheet.Add("branch", DrawBranch, lift: 4);
    public static Sprite PoolOfLight { get; } =
        Sheet.Add(
            "pool of light",
            c => c.Fill(D("M-80 290 L-330 1000 H520 L82 290Z"), Lamplight, .24f, 22),
            area: new(-250, 240, 580, 1060)
        );

    static void DrawSmallBoard(SKCanvas c)
    {
        c.Thread(-120, -420, -122);
        c.Thread(120, -420, -122);
        c.Cut(Poly(8, -186, -130, 186, -130, 184, 132, -185, 130), Colour.Kraft, 10, Wood(Colour.Bark, 9, .35f));
        using (c.InHole(Box(-165, -110, 330, 220, 5), Slate, 6))
            c.Fill(Blob(-150, -60, 0, -90, 150, -20, 90, 90, -120, 80), Colour.Cream, .07f, 20);
        c.Cut(Box(-176, 122, 352, 17, 5), Tone(Colour.Kraft, -.15f), 5);
        c.Cut(Box(40, 112, 40, 11, 4), Colour.Cream, 2);
        c.Cut(Box(92, 112, 28, 11, 4), Colour.Rose, 2);
    }

    static void DrawBoard(SKCanvas c)
    {
        c.Thread(-460, -560, -460);
        c.Thread(460, -560, -460);
        c.Cut(Box(-694, -476, 1388, 960, 22), Colour.Kraft, 14, Wood(Colour.Bark, 14, .35f));
        using (c.InHole(Box(-652, -436, 1304, 872, 10), Slate, 9))
            c.Fill(Blob(-560, -220, 0, -340, 560, -80, 340, 330, -460, 300), Colour.Cream, .05f, 50);
        c.Cut(Box(-736, 470, 1472, 160, 20), Tone(Colour.Bark, -.05f), 12, Wood(Colour.Ink, 16, .2f));
        c.BothSides(() => c.Brad(672, -456, 10));
    }

    static void DrawChalk(SKCanvas c, string colour)
    {
        c.Cut(Poly(10, -34, 92, -34, -62, -12, -100, 34, -78, 34, 92), colour, 2, Flecks(Colour.Cream, 30, 2));
        c.Cut(Box(-38, 0, 76, 66, 5), Tone(colour, -.25f), 2, Stripes(Colour.Cream, 5, 20, 90, .6f));
    }

    static void DrawDuster(SKCanvas c)
    {
        c.Cut(Box(-104, -6, 208, 70, 14), Colour.Sand, 2, Stripes(Colour.Plum, 7, 22, 90, .45f));
        c.Cut(Box(-112, -58, 224, 66, 26), Colour.Coral, 4, Dots(Colour.Cream, 5, 30));
    }

    static void DrawNightView(SKCanvas c)
    {
        using var _ = c.InHole(Oval(0, 0, 214), "#4A549C", 16);
        c.Fibre(44);
        Paper.Backdrop.HangingStars(c, 5, 7, -190, -170, 190, -10, -300);
        Paper.Backdrop.CrescentMoon(c, -116, -70, 46, -300, Colour.Cream);
        c.Torn(Blob("-300 50, -140 6, 20 60, 150 0, 300 50, 300 300, -300 300"), "#56689C", 6, 5);
        c.Torn(Blob("-300 110, -60 96, 120 120, 300 84, 300 300, -300 300"), "#3C6470", 7, 5);
        Props.Tree(c, -158, 118, .38f, Colour.Pine, 0);
    }

    static void DrawBranch(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q-50 -6 -104 -52"), 11), Colour.Bark, 2);
        foreach (
            var (x, y, turn) in ((int, int, int)[])
                [(-30, -4, -100), (-46, -10, 150), (-70, -24, -80), (-84, -34, 170), (-102, -50, -130)]
        )
            c.Cut(Move(D("M0 0 Q20 -18 46 0 Q20 18 0 0Z"), x, y, 1, turn), turn > 0 ? Colour.Moss : Colour.Leaf, 2);
        c.Cut(Oval(-56, 8, 12), Colour.Coral, 2);
    }
}
