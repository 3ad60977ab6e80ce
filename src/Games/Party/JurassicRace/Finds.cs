using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.JurassicRace;

/// <summary>What the runners meet on their way. All of it stands on the ground.</summary>
static class Finds
{
    /// <summary>The middle of the plate on a rock, and its room for a word.</summary>
    public static readonly Vector2 Plate = new(0, 0.76f);
    public static readonly Vector2 PlateSize = new(2.15f, 0.95f);

    /// <summary>The heights of the steps: first, second, third.</summary>
    public static readonly Vector2[] Steps = [new(0, 1.62f), new(-2.75f, 1.1f), new(2.75f, 0.72f)];

    public static readonly Sheet Sheet = new("jurassic-finds");

    public static readonly Sprite Rock = Sheet.Add("rock", DrawRock);
    public static readonly Sprite Glow = Sheet.Add(
        "glow",
        c => c.Cut(Star(0, -112, 236, 18, .84f, -84, 8), Colour.Marigold, 6)
    );
    public static readonly Sprite Log = Sheet.Add("log", DrawLog);
    public static readonly Sprite Arrow = Sheet.Add("arrow", DrawArrow);
    public static readonly Sprite Line = Sheet.Add("line", DrawLine);
    public static readonly Sprite Gate = Sheet.Add("gate", DrawGate);
    public static readonly Sprite Streak = Sheet.Add(
        "streak",
        c => c.Cut(Box(-130, -6, 260, 12, 6), Colour.Cream, 2),
        lift: 3
    );
    public static readonly Sprite Podium = Sheet.Add("podium", DrawPodium);
    public static readonly Sprite Trophy = Sheet.Add("trophy", DrawTrophy, lift: 8);

    static readonly Sprite[] signs =
    [
        .. new[] { Colour.Leaf, Colour.Marigold, Colour.Coral }.Select(
            (colour, i) => Sheet.Add($"sign {i + 1}", c => DrawSign(c, $"{i + 1}", colour), lift: 12)
        ),
    ];

    /// <summary>Of the countdown.</summary>
    public static Sprite Sign(int number) => signs[number - 1];

    static void DrawSign(SKCanvas c, string number, string colour)
    {
        c.Cut(Scallop(0, 0, 190, 18, .04f), colour, 10, Dots(Tone(colour, .4f), 8, 40, .6f));
        c.Cut(Oval(0, 0, 150), Colour.Cream, 4);
        c.Word(number, 0, 82, 230);
    }

    static void DrawRock(SKCanvas c)
    {
        const string stone = "#8F86A8";
        c.Ground(0, 0, 360);
        c.Cut(
            Poly(38, -168, 4, -156, -130, -84, -216, 40, -226, 146, -158, 172, 4),
            stone,
            11,
            Flecks(Tone(stone, .35f), 70, 7)
        );
        c.Cut(Poly(26, -84, -214, 40, -224, 100, -186, -10, -166, -120, -170), Tone(stone, .22f), 4);
        c.Cut(Blob(-170, -22, -130, -60, -84, -28, -60, 4, -166, 6), Colour.Leaf, 4);
        c.Cut(Poly(16, -140, -150, 142, -154, 138, -32, -136, -28), Colour.Cream, 4);
    }

    static void DrawLog(SKCanvas c)
    {
        c.Ground(0, 0, 330);
        c.Cut(Box(-150, -92, 300, 96, 44), Colour.Bark, 10, Wood(Colour.Ink, 14, .35f));
        c.Cut(Oval(124, -44, 36, 48), Colour.Kraft, 4);
        c.Ink(Oval(124, -44, 20, 28), Colour.Bark, 4, .6f);
        c.Ink(Oval(124, -44, 8, 12), Colour.Bark, 4, .6f);
        c.Cut(Strip(D("M-50 -84 Q-56 -120 -30 -134"), 18), Colour.Bark, 4);
        c.Cut(Move(Faces.Feather(46, 18), -30, -132, 1, -120), Colour.Leaf, 3);
    }

    static void DrawArrow(SKCanvas c)
    {
        for (var i = 0; i < 3; i++)
        {
            var x = i * 84;
            c.Cut(
                Poly(6, x - 130, -46, x - 74, -46, x - 10, 0, x - 74, 46, x - 130, 46, x - 70, 0),
                Tone(Colour.Coral, .5f - i * .25f),
                4
            );
        }
    }

    // Across all lanes, from the foot of the gate behind them.
    static void DrawLine(SKCanvas c) => c.Cut(Box(-42, -140, 84, 640, 4), Colour.Cream, 3, Check(Colour.Ink, 42, .8f));

    static void DrawGate(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Box(side * 250 - 15, -440, 30, 306, 10), Colour.Bark, 7, Wood(Colour.Ink, 8, .35f, true));
            c.Cut(Move(D("M0 0 L90 26 L0 56Z"), side * 250, -520, 1), Colour.Marigold, 4);
            c.Cut(Box(side * 250 - 5, -524, 10, 100, 4), Colour.Bark, 3);
        }
        c.Cut(Box(-290, -432, 580, 112, 16), Colour.Coral, 9);
        c.Cut(Box(-270, -414, 540, 76, 6), Colour.Cream, 3, Check(Colour.Ink, 38, .8f));
    }

    static void DrawPodium(SKCanvas c)
    {
        c.Ground(0, 0, 1050);
        foreach (var (i, colour) in new[] { (2, Colour.Teal), (1, Colour.Lilac), (0, Colour.Marigold) })
        {
            var (x, height) = (Steps[i].X * 120, Steps[i].Y * 120);
            c.Cut(Box(x - 165, -height, 330, height + 6, 16), colour, 10, Stripes(Tone(colour, .3f), 10, 44, 0, .4f));
            c.Cut(Box(x - 178, -height - 12, 356, 34, 14), Tone(colour, .3f), 5);
            GameParts.LetterDisc(c, $"{i + 1}", x, -height / 2 + 12, 40);
        }
    }

    static void DrawTrophy(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                Strip(
                    D($"M{side * 66} -196 Q{side * 124} -190 {side * 108} -130 Q{side * 94} -96 {side * 52} -100"),
                    17
                ),
                Tone(Colour.Marigold, -.15f),
                4
            );
        c.Cut(
            D("M-80 -216 H80 Q82 -110 20 -84 V-44 H54 V0 H-54 V-44 H-20 V-84 Q-82 -110 -80 -216Z"),
            Colour.Marigold,
            8,
            Stripes(Tone(Colour.Marigold, .35f), 8, 34, 0, .4f)
        );
        c.Cut(Star(0, -154, 46), Colour.Cream, 3);
    }
}
