using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>What is carved on the stamps.</summary>
static class UmbrellaStamps
{
    public static IReadOnlyList<string> Names { get; } = ["Plum", "Fish", "Bamboo", "Waves"];

    public static void Draw(SKCanvas c, string name, string colour)
    {
        switch (name)
        {
            case "Fish":
                c.Fill(D("M0 -84 C40 -70 40 16 8 66 L34 98 H-34 L-8 66 C-40 16 -40 -70 0 -84Z"), colour, .92f);
                foreach (var y in new[] { -30f, 0f, 30f })
                    c.Ink(D($"M-22 {y} Q0 {y + 16} 22 {y}"), Colour.Cream, 5, .8f);
                c.BothSides(() => c.Fill(Oval(12, -58, 5), Colour.Ink));
                break;
            case "Bamboo":
                c.Ink(D("M0 90 V20 M0 10 V-60"), Colour.Moss, 13, .9f);
                foreach (var (y, r) in new[] { (-56f, -40f), (-56f, 20f), (-10f, 52f), (0f, -66f), (30f, 72f) })
                    c.Fill(Move(Backdrop.LeafShape(80, 15), 0, y, 1, r), colour, .9f);
                break;
            case "Waves":
                for (var i = 0; i < 3; i++)
                    c.Ink(
                        D($"M{-84 + i * 10} {-30 + i * 34} q21 -42 42 0 q21 -42 42 0 q21 -42 42 0 q21 -42 38 0"),
                        colour,
                        10,
                        .9f
                    );
                break;
            default:
                ArtWorks.Blossom(c, 0, 0, 1.7f, colour);
                break;
        }
    }
}
