namespace Corvanta.Look.Screens;

/// <summary>The front curtain: pleats, a pelmet, and the game's name on two threads. All hang from their pivots.</summary>
public static class CurtainParts
{
    public const float PleatWidth = 132;

    /// <summary>From the upper end of the sign's threads to where its friends stand.</summary>
    public const float SignTop = 539;

    const float Hem = Screen.Height - 34;

    static readonly string cloth = Mix(Colour.Plum, Colour.Coral, .5f);
    static readonly string gold = Tone(Colour.Marigold, -.06f);

    public static Sheet Sheet { get; } = new("front-curtain");

    public static Sprite Pelmet { get; } = Sheet.Add("pelmet", DrawPelmet, area: new(0, -40, Screen.Width, 230));

    public static Sprite Sign { get; } = Sheet.Add("sign", DrawSign, area: new(-560, -20, 580, 880));

    /// <summary>Three friends in a row, with their feet on their pivots. What they stand behind hides their toes.</summary>
    public static IReadOnlyList<(float X, Sprite Awake, Sprite Blinking, Sprite Cheering)> Friends { get; } =
    [
        AddFriend(-220, Bots.Front, Colour.Leaf, "cap"),
        AddFriend(0, Rurizu.Front, "", ""),
        AddFriend(222, Bots.Front, Colour.Egg, "sailor"),
    ];

    static readonly Sprite light = Sheet.Add(
        "light pleat",
        c => DrawPleat(c, cloth, Dots(gold, 3.4f, 44, .55f)),
        area: PleatArea
    );
    static readonly Sprite dark = Sheet.Add("dark pleat", c => DrawPleat(c, Tone(cloth, -.22f), null), area: PleatArea);

    static SKRect PleatArea => new(-PleatWidth / 2 - 12, -30, PleatWidth / 2 + 30, Screen.Height + 50);

    /// <summary>Light and dark ones take turns.</summary>
    public static Sprite Pleat(int place) => place % 2 == 0 ? light : dark;

    static (float, Sprite, Sprite, Sprite) AddFriend(float x, Puppet puppet, string shell, string costume)
    {
        return (x, Add("open", "smile", 40), Add("shut", "smile", 40), Add("happy", "open", 125));

        Sprite Add(string eyes, string mouth, float arms) =>
            Sheet.Add(
                $"{puppet.Name} {costume} {eyes}",
                c =>
                    puppet.Draw(
                        c,
                        0,
                        0,
                        1.05f,
                        new Pose
                        {
                            Eyes = eyes,
                            Mouth = mouth,
                            Shell = shell,
                            Costume = costume,
                        }
                            .Turn("armL", arms)
                            .Turn("armR", -arms)
                    )
            );
    }

    static void DrawPleat(SKCanvas c, string colour, Print? print)
    {
        const float half = PleatWidth / 2;
        Card(c, Box(-half, -60, PleatWidth, Screen.Height + 140, 0), colour, 7, print);
        Card(c, D($"M{half - 12} -60 H{half} V{Hem} H{half - 34}Z"), Tone(colour, -.16f), 0);
        Card(c, Box(-half, Hem, PleatWidth, 110, 0), gold, 2, Stripes(Tone(gold, -.35f), 3, 11, 0, .7f));
        Card(
            c,
            D($"M{-half} {Hem - 30} Q0 {Hem - 8} {half} {Hem - 30} v30 Q0 {Hem + 22} {-half} {Hem}Z"),
            Colour.Teal,
            3
        );
    }

    static void DrawPelmet(SKCanvas c)
    {
        const int swags = 6;
        const float width = (float)Screen.Width / swags;
        SKPath Band(float down) =>
            D($"M0 -80 V{down} {string.Concat(Enumerable.Repeat($"q{width / 2} 130 {width} 0 ", swags))} V-80Z");
        Card(c, Band(104), gold, 14);
        Card(c, Band(88), Colour.Pine, 2, Dots(gold, 3.4f, 44, .5f));
        Card(c, Band(16), Colour.Teal, 5);
        for (var x = 0f; x <= Screen.Width; x += width)
        {
            Card(c, Strip(D($"M{x} 30 v110"), 6), gold, 3);
            Card(
                c,
                Poly(3, x - 9, 146, x + 9, 146, x + 18, 204, x - 18, 204),
                gold,
                6,
                Stripes(Tone(gold, -.35f), 2, 7, 0, .7f)
            );
            Card(c, Oval(x, 142, 13), Colour.Sand, 3);
            Card(c, Scallop(x, 30, 26, 8, .1f), Colour.Coral, 4);
        }
    }

    static void DrawSign(SKCanvas c)
    {
        const float y = SignTop + 141;
        foreach (var x in (float[])[-380, 380])
            c.Thread(x, -20, y - 130);
        Card(c, Controls.Plate(0, y, 1060, 300, 90, 52, 7), gold, 14);
        Card(c, Box(-500, y - 120, 1000, 240, 70), Colour.Cream, 4);
        c.Word("Corvanta", 0, y + 58, 168, hi: 1, lift: 3);
        foreach (var x in (float[])[-1, 1])
        {
            Card(c, Star(x * 440, y + 4, 34), Colour.Teal, 3);
            c.Brad(x * 380, y - 134, 9);
        }
    }

    static void Card(SKCanvas c, SKPath shape, string colour, float lift, Print? print = null) =>
        c.Cut(shape, colour, lift, print, wob: .5f);
}
