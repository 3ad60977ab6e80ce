using Corvanta.Look;
using Corvanta.Look.Paper;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>What only the first trip shows.</summary>
static class MeadowPictures
{
    public static Sheet Sheet { get; } = new("first meadow");

    /// <summary>Large enough for a bot to stand behind, but for its feet. 250 × 250, with its stalk on the pivot.</summary>
    public static Sprite Leaf { get; } = Sheet.Add("leaf", DrawLeaf, lift: 9);

    static void DrawLeaf(SKCanvas c)
    {
        c.Cut(Strip(D("M0 12 Q6 -20 0 -60"), 13), Colour.Moss, 4);
        var blade = D(
            "M0 -30 C-40 2 -112 -6 -126 -70 C-138 -130 -90 -196 -8 -246 C84 -204 140 -136 126 -66 C110 -4 40 2 0 -30Z"
        );
        c.Cut(blade, Colour.Leaf, 8, Leaves(Colour.Moss, 40, .3f));
        c.Cut(Strip(D("M0 -26 Q4 -120 -6 -226"), 8), Tone(Colour.Leaf, .45f), 2);
        foreach (var (x, y, up) in new[] { (-92, -96, -58), (96, -92, -56), (-80, -152, -118), (82, -150, -116) })
            c.Cut(Strip(D($"M0 {up} Q{x / 2} {y + 14} {x} {y}"), 6), Tone(Colour.Leaf, .45f), 2);
    }
}
