using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>A nest in two halves, with room for eggs between them. Its foot is at (0, 0).</summary>
sealed class Twigs(Sheet sheet, string name, float width, string bark, int seed)
{
    // Its drawing is so wide.
    const float Drawn = 400;

    public Sprite Back { get; } = sheet.Add($"{name} back", c => DrawBack(c, width / Drawn, bark), lift: 8);

    public Sprite Front { get; } = sheet.Add($"{name} front", c => DrawFront(c, width / Drawn, bark, seed), lift: 10);

    static void DrawBack(SKCanvas c, float size, string bark)
    {
        c.Scale(size);
        c.Cut(Oval(0, -74, 196, 46), Tone(bark, -.35f), 8);
        c.Cut(Oval(0, -70, 172, 34), "#3A2540", 2);
    }

    static void DrawFront(SKCanvas c, float size, string bark, int seed)
    {
        c.Scale(size);
        var chance = new Random(seed);
        c.Cut(D("M-204 -78 Q0 -20 204 -78 Q186 12 90 24 H-90 Q-186 12 -204 -78Z"), bark, 10);
        for (var i = 0; i < 15; i++)
        {
            var (from, to, y) = (-200 + chance.Next(120), 60 + chance.Next(150), -66 + i * 5.4f);
            var twig = Line(from, y - 14, (from + to) / 2f, y + 10, to, y - 10 + chance.Next(14));
            c.Cut(Strip(twig, 13), Tone(i % 3 == 0 ? Colour.Kraft : bark, i % 4 * .08f - .04f), 4, null, 1.4f);
        }
        foreach (var (x, y, turn) in new[] { (-150, -50, -60), (120, -40, 50), (40, 10, 20) })
            c.Cut(Move(Faces.Feather(52, 14), x, y, 1, turn), Colour.Leaf, 4);
    }
}
