namespace Corvanta.Look.Screens;

/// <summary>Autumn hills and the viaduct on which the players' train stands. Pivots at the screen's upper left.</summary>
public static class ProfileScenery
{
    /// <summary>The height at which wheels stand.</summary>
    public const float Rails = 900;

    public static Sheet Sheet { get; } = new("profiles");

    public static Sprite Valley { get; } = Sheet.Add("valley", DrawValley, area: Sheet.WholeScreen);

    internal static void DrawValley(SKCanvas c)
    {
        Backdrop.Sky(c, "#F4C98A", "#FDEDC6", 640);
        Props.Sun(c, 1740, 170, 76);
        DrawHills(c);
        c.Torn(
            Backdrop.HillShape(300, 1120, 900, 1100, 1500, 1124),
            Colour.Teal,
            6,
            6,
            (water, _) => DrawRipples(water)
        );
        DrawRailway(c);
        DrawLeaves(c);
    }

    static void DrawHills(SKCanvas c)
    {
        var far = Backdrop.HillShape(200, 470, 520, 380, 860, 470, 1200, 390, 1560, 480, 1850, 400);
        var middle = Backdrop.HillShape(160, 600, 500, 560, 900, 610, 1300, 540, 1700, 600);
        c.Torn(far, "#E8B98E", 8, 9);
        c.Torn(middle, "#E09A5C", 9, 8, Leaves(Colour.Coral, 64, .2f));
        Tree(70, 640, .66f, Colour.Coral, 0);
        Tree(196, 624, .5f, Colour.Marigold, 2);
        Tree(620, 640, .56f, Tone(Colour.Coral, .2f), 2);
        Tree(980, 630, .5f, Tone(Colour.Bark, .1f), 0);
        Tree(1290, 606, .6f, Colour.Coral, 2);
        c.Torn(Backdrop.HillShape(300, 800, 900, 780, 1500, 800), "#C9813F", 10, 8, Leaves(Colour.Bark, 60, .2f));

        void Tree(float x, float y, float size, string colour, int kind) =>
            Props.Tree(c, x, y, size, Mix(colour, Colour.Sand, .25f), kind);
    }

    static void DrawRipples(SKCanvas c)
    {
        for (var i = 0; i < 30; i++)
            c.Ink(D($"M{i * 68 - 20} {1150 + i % 3 * 18} q14 -9 28 0 q14 9 28 0"), Colour.Egg, 4, .6f);
    }

    static void DrawRailway(SKCanvas c)
    {
        ProfileScreen.Viaduct(c, Rails + 26, "#B98872");
        for (var sleeper = 0; sleeper < 34; sleeper++)
            c.Cut(Box(-10 + sleeper * 58, Rails + 6, 34, 12, 3), Colour.Bark, 2);
        c.Cut(Box(-40, Rails - 1, 2000, 9, 3), Colour.Ink, 3);
    }

    static void DrawLeaves(SKCanvas c)
    {
        var fallen = D("M0 14 C-18 0 -16 -24 0 -34 C16 -24 18 0 0 14Z");
        c.Cut(Move(fallen, 250, 1090, 1, 30), Colour.Coral, 4);
        c.Cut(Move(fallen, 640, 1130, 1, -20), Colour.Marigold, 4);
        c.Cut(Move(fallen, 1010, 1080, 1, 60), Colour.Coral, 4);
        c.Cut(Move(fallen, 1320, 1150, 1, 10), Colour.Marigold, 4);
        Props.BigLeaf(c, -20, 1250, .8f, 36, "#3B2A45");
        Props.Fern(c, 110, 1290, .7f, 14, "#2A2A4C", 12);
        Props.BigLeaf(c, 1945, 1250, .8f, -36, "#3B2A45");
        Props.Fern(c, 1815, 1290, .7f, -14, "#2A2A4C", 12);
    }
}
