namespace Corvanta.Look.Screens;

/// <summary>A bird's place on the bough, and its three pictures.</summary>
public sealed record Songbird(SKPoint Perch, Sprite Sitting, Sprite Singing, Sprite Flying);

/// <summary>A rose dawn with a bough across it and a stump to conduct from. Pivots at the screen's upper left.</summary>
public static class WelcomeScenery
{
    public static Sheet Sheet { get; } = new("welcome");

    public static Sprite Dawn { get; } = Sheet.Add("dawn", DrawDawn, area: Sheet.WholeScreen);

    /// <summary>A hanging sign of 430 × 460 around its pivot, with room for a word below its picture.</summary>
    public static Sprite NewHere { get; } = AddSign("new here", Colour.Teal, c => WelcomeScreen.Hatch(c, 0, 4, 1.32f));

    /// <inheritdoc cref="NewHere"/>
    public static Sprite AtHome { get; } =
        AddSign(
            "at home",
            Colour.Plum,
            c => WelcomeScreen.BirdHome(c, 0, 4, 1.3f, Colour.Egg, Colour.Marigold, Colour.Rose)
        );

    public static Sprite Baton { get; } = Sheet.Add("baton", DrawBaton, lift: 5);

    /// <summary>The birds of the bough, from left to right. Their pivots are their feet.</summary>
    public static IReadOnlyList<Songbird> Chorus { get; } =
    [
        AddBird(150, .98f, Colour.Teal, 1),
        AddBird(318, .7f, Colour.Cream, 0),
        AddBird(716, .86f, Colour.Lilac, 3),
        AddBird(856, .62f, Colour.Egg, 0),
        AddBird(1072, .72f, Colour.Marigold, 1),
        AddBird(1226, 1.02f, Colour.Egg, 2),
        AddBird(1650, .7f, Colour.Rose, 1),
        AddBird(1786, 1.04f, Colour.Teal, 3),
    ];

    /// <summary>The top of the stump.</summary>
    public static SKPoint Stump => new(960, 1076);

    /// <summary>The line along which birds sit and signs hang.</summary>
    public static SKPath Bough => D("M-40 236 C260 330 560 300 900 246 S1560 250 1960 312");

    internal static void DrawDawn(SKCanvas c)
    {
        DrawSunrise(c);
        DrawHills(c);
        WelcomeScreen.Bough(c, Bough, 30, Tone(Colour.Plum, -.1f), Colour.Rose);
        DrawFlowers(c);
        DrawStump(c);
        DrawLeaves(c);
    }

    static Sprite AddSign(string name, string colour, Action<SKCanvas> picture) =>
        Sheet.Add(
            name,
            c => WelcomeScreen.PictureSign(c, 0, 0, 430, 460, colour, "", () => picture(c), top: -350),
            area: new SKRect(-240, -360, 270, 290)
        );

    static Songbird AddBird(float x, float size, string colour, int crest)
    {
        return new(WelcomeScreen.OnLine(Bough, x) - new SKPoint(0, 14), Add("sit"), Add("sing"), Add("fly"));

        Sprite Add(string doing) =>
            Sheet.Add(
                $"bird {x} {doing}",
                c => Folk.Bird(c, 0, 0, size, colour, doing, Colour.Plum, crest, flip: x > 960)
            );
    }

    static void DrawBaton(SKCanvas c)
    {
        c.Cut(Strip(Line(0, 0, 0, 150), 8), Colour.Cream, 0);
        c.Cut(Oval(0, 0, 12), Colour.Marigold, 2);
    }

    static void DrawSunrise(SKCanvas c)
    {
        Backdrop.Sky(c, "#E99A92", "#FBDDAF", 760);
        for (var ray = 0; ray <= 16; ray++)
            c.Fill(Move(D("M0 0 L-1500 0 L-1493 -141Z"), 960, 860, 1, ray * 11.25f), Colour.Cream, .13f);
        c.Cut(Scallop(960, 850, 372, 34, .022f), Tone(Colour.Marigold, .62f), 8);
        c.Cut(Oval(960, 850, 300), Tone(Colour.Marigold, .38f), 5);
        c.Cut(Oval(960, 850, 226), Tone(Colour.Marigold, .14f), 4);
    }

    static void DrawHills(SKCanvas c)
    {
        var far = Backdrop.HillShape(200, 800, 480, 880, 760, 850, 1060, 890, 1380, 830, 1700, 780);
        var middle = Backdrop.HillShape(160, 930, 480, 950, 820, 920, 1160, 950, 1500, 910, 1800, 930);
        var near = Backdrop.HillShape(240, 1090, 620, 1060, 960, 1040, 1300, 1062, 1700, 1096);
        c.Torn(far, "#E3A08F", 9, 9);
        c.Torn(middle, "#C9776F", 10, 8, Leaves(Colour.Coral, 60, .2f));
        Props.Tree(c, 90, 925, .62f, "#A8636B", 1, Colour.Plum);
        Props.Tree(c, 176, 940, .46f, "#A8636B", 2, Colour.Plum);
        Props.Tree(c, 1820, 920, .66f, "#A8636B", 0, Colour.Plum);
        Props.Tree(c, 1730, 935, .44f, "#A8636B", 1, Colour.Plum);
        c.Torn(near, "#9A4D5C", 13, 9, Leaves(Colour.Rose, 64, .16f));
    }

    static void DrawFlowers(SKCanvas c)
    {
        Props.Flower(c, 250, 1130, 1.1f, Colour.Rose);
        Props.Flower(c, 292, 1152, .85f, Colour.Cream);
        Props.Flower(c, 560, 1120, .9f, Colour.Marigold);
        Props.Flower(c, 606, 1140, 1.1f, Colour.Rose);
        Props.Flower(c, 1330, 1128, 1.05f, Colour.Cream);
        Props.Flower(c, 1372, 1146, .85f, Colour.Rose);
        Props.Flower(c, 1610, 1140, 1.1f, Colour.Marigold);
    }

    static void DrawStump(SKCanvas c)
    {
        c.Ground(960, 1150, 330);
        var trunk = D("M820 1168 Q842 1130 838 1082 H1082 Q1080 1130 1104 1168 Q960 1184 820 1168Z");
        c.Cut(trunk, Colour.Bark, 9, Wood(Colour.Ink, 14, .3f, true));
        c.Cut(Oval(960, 1082, 124, 22), Colour.Kraft, 3);
        for (var ring = 1; ring < 4; ring++)
            c.Ink(Oval(960, 1082, ring * 30, ring * 5.2f), Colour.Bark, 3, .5f);
    }

    static void DrawLeaves(SKCanvas c)
    {
        const string plum = "#3A2A55";
        const string night = "#2A2A4C";
        Props.BigLeaf(c, -20, 1250, .9f, 34, plum);
        Props.Fern(c, 90, 1270, .8f, 12, night, 12);
        Props.BigLeaf(c, 1945, 1240, .95f, -36, plum);
        Props.Fern(c, 1820, 1275, .8f, -12, night, 12);
        Props.BigLeaf(c, -40, -70, .8f, 140, night);
        Props.BigLeaf(c, 1985, -90, .72f, 222, night);
    }
}
