namespace Corvanta.Look.Screens;

/// <summary>Banks of paper clouds, which cover a change of scene. Each is wider than the screen.</summary>
public static class CloudCoverParts
{
    /// <summary>Of a bank's flat middle. Its puffs reach beyond that, upwards most.</summary>
    public const float Height = 250;

    /// <summary>How far its ends, and their shadows, reach beyond the screen.</summary>
    public const float EndWidth = 260;

    const float Puffs = 170;

    public static Sheet Sheet { get; } = new("cloud cover");

    /// <summary>From the back, which is highest, to the front. The pivot is at the left of the screen, in the middle of the bank.</summary>
    public static IReadOnlyList<Sprite> Banks { get; } =
    [
        Bank("lilac", "#D9CFE2", 3),
        Bank("egg", "#CFE6DF", 8),
        Bank("sand", "#F6E5C6", 5),
        Bank("cream", Colour.Cream, 11),
    ];

    static Sprite Bank(string name, string colour, int seed) =>
        Sheet.Add(
            $"{name} bank",
            c => Draw(c, colour, seed),
            area: new SKRect(-EndWidth, -Height / 2 - Puffs, Screen.Width + EndWidth, Height / 2 + Puffs)
        );

    static void Draw(SKCanvas c, string colour, int seed)
    {
        var chance = new Random(seed);
        List<SKPath> puffs = [Box(-90, -Height / 2, Screen.Width + 180, Height, 110)];
        for (var x = -60f; x < Screen.Width + 20; x += 190 + chance.Next(70))
        {
            puffs.Add(Oval(x, -Height / 2 + 24, 120 + chance.Next(50), 90 + chance.Next(60)));
            puffs.Add(Oval(x + 40, Height / 2 - 20, 130 + chance.Next(40), 60 + chance.Next(30)));
        }
        var bank = Join([.. puffs]);
        c.Cut(bank, colour, 14);
        // A second, smaller sheet on each, so that it looks soft.
        for (var x = 120f; x < Screen.Width; x += 420 + chance.Next(160))
            c.Cut(
                Join(Oval(x, 20, 120, 46), Oval(x + 70, -14, 74, 50), Oval(x - 60, 4, 60, 36)),
                Tone(colour, .45f),
                4
            );
    }
}
