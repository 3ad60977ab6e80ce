using Corvanta.Look.Areas;

namespace Corvanta.Look.Screens;

/// <summary>What the theme song sings of. Its sky, its meadow and its house are those of the front door.</summary>
public static class ThemeSongScenery
{
    public static Sheet Sheet { get; } = new("theme-song");

    /// <summary>For the words.</summary>
    public static Sprite Banner { get; } = Sheet.Add("banner", DrawBanner, area: new(-780, -80, 790, 90));
    public static Sprite Valance { get; } =
        Sheet.Add("valance", c => Props.Valance(c, 1920), area: new(0, 0, 1920, 124));

    /// <summary>Wider than the screen, so that it can rock. The pivot is the middle of its crest.</summary>
    public static Sprite Wave { get; } = Sheet.Add("wave", DrawWave, area: new(-1250, -60, 1250, 300));
    public static Sprite Boat { get; } = Sheet.Add("boat", DrawBoat, lift: 7);
    public static Sprite Tree { get; } = Sheet.Add("tree", DrawTree, area: new(-400, -870, 420, 50));
    public static Sprite Stair { get; } = Sheet.Add("stair", DrawStair, area: new(-330, -480, 350, 50));

    /// <summary>The pivot is the middle of its lower edge.</summary>
    public static Sprite Paper { get; } =
        Sheet.Add(
            "paper",
            c => c.Cut(Poly(5, -330, 0, -316, -330, 322, -344, 334, 0), Colour.Rose, 4, Dots(Colour.Cream, 13, 64)),
            lift: 9,
            area: new(-350, -360, 360, 20)
        );
    public static Sprite Blackboard { get; } = Sheet.Add("blackboard", DrawBlackboard, area: new(-250, -420, 270, 40));

    /// <summary>A, B and C, each on a flag that hangs from the upper end of its thread.</summary>
    public static IReadOnlyList<Sprite> Letters { get; } =
    [AddLetter("A", Colour.Marigold), AddLetter("B", Colour.Teal), AddLetter("C", Colour.Lilac)];

    /// <summary>What stands along the way, pale and far off.</summary>
    public static IReadOnlyList<Sprite> FarOff { get; } =
    [
        Sheet.Add("cottage", c => DrawCottage(c, "#F3E3C6", "#DE9884")),
        Sheet.Add("firs", DrawFirs),
        Sheet.Add("tent", c => Props.Tent(c, 0, 0, .42f)),
        Sheet.Add("blue cottage", c => DrawCottage(c, "#E4EBDD", "#8FB3C4")),
        Sheet.Add("round tree", c => Props.Tree(c, 0, 0, .62f, "#A6C48C")),
    ];

    /// <summary>What grows beside it, close by.</summary>
    public static IReadOnlyList<Sprite> CloseBy { get; } =
    [
        Sheet.Add("flowers", c => DrawFlowers(c, Colour.Coral, Colour.Cream)),
        Sheet.Add("mushroom", c => Props.Mushroom(c, 0, 0, .4f)),
        Sheet.Add("more flowers", c => DrawFlowers(c, Colour.Marigold, Colour.Lilac)),
        FrontDoorScenery.SmallBush,
    ];

    static Sprite AddLetter(string letter, string colour) =>
        Sheet.Add(
            $"letter {letter}",
            c =>
            {
                c.Thread(0, 0, 240);
                c.Cut(Scallop(0, 340, 122, 14, .06f), colour, 9);
                c.Cut(Oval(0, 340, 96), Colour.Cream, 2);
                c.Word(letter, 0, 392, 150, Colour.Coral);
            },
            area: new(-140, 0, 160, 500)
        );

    static void DrawCottage(SKCanvas c, string wall, string roof)
    {
        c.Ground(0, 0, 170);
        c.Cut(Box(32, -152, 22, 60, 3), Tone(roof, -.15f), 4);
        c.Cut(Poly(5, -66, 4, -66, -74, 0, -142, 66, -74, 66, 4), wall, 6);
        c.Cut(Strip(D("M-82 -62 L0 -146 L82 -62"), 20), roof, 5);
        c.Cut(Arch(-26, 4, 34, 62), Tone(roof, -.2f), 2);
        c.Hole(Box(12, -58, 32, 30, 4), "#FFE9B0", 3);
    }

    static void DrawFirs(SKCanvas c)
    {
        Props.Tree(c, -60, 0, .44f, "#93BBA4", 1);
        Props.Tree(c, 40, 6, .58f, "#84AF9A", 1);
    }

    static void DrawFlowers(SKCanvas c, string tall, string small)
    {
        Props.Grass(c, 0, 0, .8f);
        Props.Flower(c, -34, 2, 1.1f, small);
        Props.Flower(c, 6, 6, 1.5f, tall);
        Props.Flower(c, 46, 4, 1, small);
    }

    static void DrawBanner(SKCanvas c)
    {
        c.BothSides(() => c.Cut(Poly(4, 640, -34, 764, -34, 730, 16, 764, 66, 640, 66), Colour.Coral, 6));
        c.Cut(Poly(8, -690, -58, 690, -56, 686, 54, -688, 56), Colour.Cream, 9);
    }

    static void DrawWave(SKCanvas c)
    {
        // It is seen to leave: at both ends it runs out like a beach.
        var crests = string.Concat(Enumerable.Repeat("q75 64 150 0 ", 14));
        c.Cut(
            D($"M-1050 -30 {crests} q130 40 190 370 H-1240 q60 -330 190 -370Z"),
            Tone(Colour.Teal, .3f),
            8,
            Dots(Colour.Egg, 5, 70)
        );
    }

    static void DrawBoat(SKCanvas c)
    {
        c.Cut(Strip(Line(60, 0, 60, -300), 10), Colour.Bark, 2);
        c.Cut(Poly(5, 70, -290, 220, -80, 70, -70), Colour.Cream, 4, Stripes(Colour.Coral, 16, 44, 90));
        c.Cut(Poly(10, -190, -50, 210, -50, 140, 70, -130, 70), Colour.Marigold, 5, Wood(Colour.Bark, 18));
    }

    static void DrawTree(SKCanvas c)
    {
        c.Ground(0, 0, 420);
        c.Cut(D("M-150 0 Q-96 -60 -104 -460 H104 Q96 -60 156 0Z"), Colour.Bark, 9, Wood(Colour.Ink, 22, .25f, true));
        c.Cut(Leafy(0, -570, 330, 180, 12, 4), Colour.Moss, 11, Leaves(Colour.Leaf, 54, .5f));
        c.Cut(Leafy(-130, -500, 170, 96, 9, 7), Colour.Leaf, 6);
        foreach (var (x, y) in ((int, int)[])[(-200, -610), (40, -670), (190, -540), (-90, -490)])
            c.Cut(Oval(x, y, 24), Colour.Coral, 3);
    }

    static void DrawStair(SKCanvas c)
    {
        c.Ground(0, 0, 620);
        c.Cut(D("M-300 0 V-110 H-180 V-220 H-60 V-330 H60 V-440 H300 V0Z"), Colour.Kraft, 10, Wood(Colour.Bark, 22));
        for (var step = 0; step < 4; step++)
            c.Cut(Box(-312 + step * 120, -122 - step * 110, step == 3 ? 264 : 140, 26, 8), Colour.Coral, 4);
        c.Hole(Arch(130, 0, 270, 340), Colour.Plum, 12);
    }

    static void DrawBlackboard(SKCanvas c)
    {
        c.Ground(0, 0, 360);
        c.BothSides(() => c.Cut(Strip(Line(140, 0, 90, -390), 20), Colour.Bark, 6));
        c.Cut(Box(-220, -360, 440, 230, 10), Colour.Kraft, 9, Wood(Colour.Bark, 9, .35f));
        c.Hole(Box(-198, -338, 396, 186, 6), "#2C4A4C", 6);
    }
}
