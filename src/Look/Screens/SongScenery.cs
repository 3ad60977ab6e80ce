namespace Corvanta.Look.Screens;

/// <summary>A stage for the alphabet: four washing lines, one for each line of the song, above a choir.</summary>
public static class SongScenery
{
    public const float BarLength = 1100;

    const float FlagsApart = 196;

    static readonly int[] firstOfLine = [0, 7, 14, 20, 26];

    public static Sheet Sheet { get; } = new("alphabet-song");

    public static Sprite Stage { get; } = Sheet.Add("stage", DrawStage, area: Sheet.WholeScreen);

    /// <summary>It hangs from its pivot.</summary>
    public static Sprite PaleFlag { get; } = Sheet.Add("pale flag", c => DrawFlag(c, "#B5A6C8", "#DDD2E0"), lift: 7);

    public static IReadOnlyList<Sprite> Flags { get; } =
    [
        .. ((string[])[Colour.Marigold, Colour.Teal, Colour.Rose, Colour.Leaf, Colour.Egg]).Select(colour =>
            Sheet.Add($"flag {colour}", c => DrawFlag(c, colour, Colour.Cream), lift: 7)
        ),
    ];

    public static Sprite Groove { get; } = Sheet.Add("groove", c => c.Cut(Band(14), Tone(Colour.Bark, -.3f), 1));
    public static Sprite Ribbon { get; } =
        Sheet.Add("ribbon", c => c.Cut(Band(9), Colour.Marigold, 0, Stripes(Colour.Cream, 10, 28, 40, .6f)));
    public static Sprite Star { get; } =
        Sheet.Add("star", c => c.Cut(Craft.Star(0, 0, 32, 5, .55f, -90, 5), Colour.Cream, 2), lift: 5);

    public static Vector2 Middle { get; } = Screen.Spot(960, 1108);

    public static IReadOnlyList<Vector2> Choir { get; } =
    [.. ((float[])[310, 520, 730, 1190, 1400, 1610]).Select(x => Screen.Spot(x, 1100))];

    /// <summary>Where a letter hangs, counted from 0.</summary>
    public static Vector2 PegOf(int letter)
    {
        var line = Array.FindLastIndex(firstOfLine, first => first <= letter);
        var x = Screen.Width / 2f + FlagsApart * (letter - (firstOfLine[line] + firstOfLine[line + 1] - 1) / 2f);
        return Screen.Spot(x, HeightOf(line, x));
    }

    static float HeightOf(int line, float x) => 108 + 182 * line - 44 * MathF.Pow(x / 960 - 1, 2);

    static SKPath Band(float half) => Box(-BarLength / 2 - half, -half, BarLength + 2 * half, 2 * half, half);

    static void DrawStage(SKCanvas c)
    {
        Backdrop.Wall(c, "#7E68A0", Prints.Sunburst(960, 1100, "#9480B4", 18, .4f));
        for (var line = 0; line < firstOfLine.Length - 1; line++)
            c.Ink(
                D(
                    $"M0 {HeightOf(line, 0)} Q960 {2 * HeightOf(line, 960) - HeightOf(line, 0)} 1920 {HeightOf(line, 0)}"
                ),
                Colour.Cream,
                3,
                .9f
            );
        c.Cut(Box(-20, 1010, 1960, 220, 0), Colour.Kraft, 10, Wood(Colour.Bark, 22, .35f));
        c.Cut(Box(-20, 1122, 1960, 110, 0), Colour.Bark, 8, Wood(Colour.Ink, 16, .25f));
        var cloth = Mix(Colour.Coral, Colour.Plum, .36f);
        PauseScreen.Curtain(c, false, 220, cloth, 760);
        PauseScreen.Curtain(c, true, 220, cloth, 760);
        Props.Valance(c, Screen.Width, 30, n: 21);
        c.LampGlow(Screen.Width, Screen.Height);
    }

    static void DrawFlag(SKCanvas c, string border, string face)
    {
        c.Cut(Poly(10, -80, 0, 80, 0, 80, 146, 0, 166, -80, 146), border, 2);
        c.Cut(Box(-67, 18, 134, 122, 16), face, 2);
        c.Cut(Box(-8, -14, 16, 36, 5), Colour.Kraft, 3);
    }
}
