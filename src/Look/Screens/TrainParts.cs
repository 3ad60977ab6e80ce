namespace Corvanta.Look.Screens;

/// <summary>The players' train in pieces, with pivots on the rail, and what hangs above it, with pivots on top.</summary>
public static class TrainParts
{
    public const float SmallRadius = 34;
    public const float LargeRadius = 50;

    /// <summary>From the top of a bird's thread to its feet.</summary>
    public const float BirdsThread = 420;

    public static Sheet Sheet { get; } = new("train") { Zoom = 1.35f };

    public static IReadOnlyList<Sprite> Wagons { get; } =
    [
        Wagon("crate", Colour.Coral),
        Wagon("cup", Colour.Teal),
        Wagon("basket", Colour.Marigold),
        Wagon("boat", Colour.Plum),
    ];

    public static Sprite FlatWagon { get; } = Sheet.Add("flat", DrawFlatWagon);
    public static Sprite Engine { get; } = Sheet.Add("engine", DrawEngine);
    public static Sprite SmallWheel { get; } = Wheel(SmallRadius);
    public static Sprite LargeWheel { get; } = Wheel(LargeRadius);
    public static Sprite Rod { get; } = Sheet.Add("rod", DrawRod);
    public static Sprite Puff { get; } = Sheet.Add("puff", DrawPuff);

    public static Sprite NamePlate { get; } =
        Sheet.Add("name", c => c.Cut(Controls.Plate(0, 0, 232, 80, 30, 26, 3), Colour.Cream, 5));

    /// <summary>Stands behind a rider.</summary>
    public static Sprite Glow { get; } = Sheet.Add("glow", DrawGlow);

    /// <summary>A short thread, from its top.</summary>
    public static Sprite Tie { get; } = Sheet.Add("tie", c => c.Thread(0, 0, 100));

    public static Sprite Bin { get; } = Sheet.Add("bin", DrawBin);
    public static Sprite Star { get; } = Sheet.Add("star", c => c.Cut(Craft.Star(0, 2, 48), Colour.Cream, 3));

    /// <summary>Its pivot is its middle.</summary>
    public static Sprite Signboard { get; } = Sheet.Add("signboard", DrawSignboard);

    /// <summary>Its pivot is its middle.</summary>
    public static Sprite Cloud { get; } = Sheet.Add("cloud", c => Props.Cloud(c, 0, 0, 1, top: -420));

    public static IReadOnlyList<Sprite> Birds { get; } =
    [Bird(Colour.Plum, 1), Bird(Colour.Teal, 2), Bird(Colour.Coral, 3)];

    static Sprite Wagon(string kind, string colour) =>
        Sheet.Add(
            $"{kind} {colour}",
            c => ProfileScreen.Wagon(c, 0, 0, 1, kind, colour, "", () => { }, hasWheels: false)
        );

    static Sprite Wheel(float radius) =>
        Sheet.Add(
            $"wheel {radius}",
            c =>
            {
                using var _ = c.At(0, radius);
                ProfileScreen.Axle(c, 0, radius, Colour.Marigold, 0);
            },
            lift: 5
        );

    static Sprite Bird(string colour, int crest) =>
        Sheet.Add(
            $"bird {colour}",
            c =>
            {
                c.Thread(0, 0, BirdsThread - 70);
                Folk.Bird(c, 0, BirdsThread, .66f, colour, "fly", Tone(Colour.Plum, .1f), crest, false, 4, .8f);
            }
        );

    static void DrawFlatWagon(SKCanvas c)
    {
        c.Cut(Box(-12, -220, 24, 120, 5), Colour.Kraft, 5, Wood(Colour.Bark, 6, .4f, true));
        ProfileScreen.Wagon(c, 0, 0, 1, "flat", Colour.Kraft, "", () => { }, hasWheels: false);
    }

    static void DrawEngine(SKCanvas c) =>
        ProfileScreen.Loco(
            c,
            0,
            0,
            1,
            Colour.Moss,
            () => Robin.Front.Draw(c, 0, 96, .56f, new Pose { Lx = -.4f }),
            hasWheels: false
        );

    static void DrawRod(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 H134"), 12), Colour.Cream, 4);
        c.Brad(0, 0, 7);
        c.Brad(134, 0, 7);
    }

    static void DrawPuff(SKCanvas c)
    {
        c.Cut(Leafy(9, 3, 63, 40, 7, 3), Tone(Colour.Cream, -.1f), 6);
        c.Cut(Leafy(-12, 12, 42, 27, 6, 5), Colour.Cream, 3);
    }

    static void DrawGlow(SKCanvas c)
    {
        c.Cut(Craft.Star(0, 0, 205, 16, .8f, -84, 6), Colour.Marigold, 6);
        c.Cut(Scallop(0, 0, 156, 16, .04f), "#FFF0B8", 3);
    }

    static void DrawBin(SKCanvas c)
    {
        c.Cut(Poly(6, -27, -16, 27, -16, 21, 42, -21, 42), Colour.Cream, 3, Stripes(Colour.Plum, 4, 15, 0, .45f));
        c.Cut(Join(Box(-35, -34, 70, 13, 6), Box(-12, -45, 24, 16, 6)), Colour.Cream, 3);
    }

    static void DrawSignboard(SKCanvas c)
    {
        c.Thread(-230, -200, -40);
        c.Thread(230, -200, -40);
        c.Cut(Controls.Plate(0, 0, 660, 140, 50, 32, 4), Colour.Coral, 12, Dots(Colour.Rose, 4, 26, .5f));
        c.Cut(Box(-312, -52, 624, 104, 36), Colour.Cream, 3);
        c.Brad(-230, -60, 7);
        c.Brad(230, -60, 7);
    }
}
