using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Magic.Tracing;

// What hangs in the tree. Each is drawn from its hook, at (0, 0).
static partial class Treetops
{
    static void DrawVine(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q-76 220 -56 450"), 14), Colour.Moss, 6);
        foreach (var (x, y, turn) in new[] { (-40f, 140f, 60f), (-54f, 240f, -70f), (-58f, 415f, 60f) })
            c.Cut(Move(Faces.Feather(44, 13), x, y, 1, turn), Colour.Leaf, 3);
    }

    // A ring of twigs around a cream sheet, on two vines from the bough.
    static void DrawHoop(SKCanvas c)
    {
        const float r = HoopRadius;
        const float y = 500;
        HangOnVines(c, r * 0.62f, y - r * 0.8f);
        c.Cut(Oval(0, y, r * 1.07f), Colour.Bark, 14, null, 2);
        c.Cut(Oval(0, y, r * 0.93f), Colour.Cream, 2);
        for (var twig = 0; twig < 4; twig++)
        {
            var ring = Enumerable
                .Range(0, 40)
                .Select(i => i * MathF.Tau / 40)
                .Select(turn => (Turn: turn, Far: r * (1 + 0.045f * MathF.Sin(turn * 7 + twig * 1.57f))))
                .SelectMany(each => new[] { MathF.Cos(each.Turn) * each.Far, y + MathF.Sin(each.Turn) * each.Far });
            var brown = Tone(twig % 2 == 0 ? Colour.Kraft : Colour.Bark, twig * 0.07f);
            c.Cut(Strip(Blob([.. ring]), r * 0.05f), brown, 4, null, 1.4f);
        }
        foreach (
            var (turn, lean) in new[] { (200, -30), (232, 34), (262, -30), (290, 34), (322, -30), (20, 34), (160, -30) }
        )
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
            var leaf = Move(Faces.Feather(92, 28), r * cos, y + r * sin, 1, turn - 90 + lean);
            c.Cut(leaf, Tone(Colour.Leaf, lean > 0 ? 0.1f : -0.1f), 6);
        }
    }

    static void DrawBoard(SKCanvas c)
    {
        HangOnVines(c, 230, 190);
        c.Cut(Box(-330, 180, 660, 630, 26), Colour.Kraft, 12, Wood(Colour.Bark, 12, 0.4f));
        c.Cut(Box(-296, 214, 592, 562, 16), Colour.Cream, 4);
        foreach (var (x, y) in new[] { (-312, 198), (312, 198), (-312, 792), (312, 792) })
            c.Brad(x, y, 7);
    }

    static void HangOnVines(SKCanvas c, float apart, float length)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(
                Strip(
                    D($"M{side * apart * 0.8f} -60 Q{side * apart + 26} {length / 2} {side * apart} {length + 20}"),
                    13
                ),
                Colour.Moss,
                6
            );
            for (var y = 20f; y < length; y += 62)
                c.Cut(
                    Move(Faces.Feather(40, 12), side * apart * 0.95f + 6, y, 1, y % 124 < 62 ? 70 : -70),
                    Colour.Leaf,
                    3
                );
        }
    }

    // It hangs on its outer edge, at (0, 0).
    static void DrawLeaf(SKCanvas c, int side, string green)
    {
        const float r = HollowRadius;
        c.Scale(side, 1);
        var leaf = D(
            $"M{-r * 0.1f} {r * 1.2f} C{r * 1.2f} {r * 1.1f} {r * 1.5f} {r * 0.1f} {r * 0.9f} {-r * 1.3f} "
                + $"C{r * 0.2f} {-r * 1.1f} {-r * 0.2f} {-r * 0.2f} {-r * 0.1f} {r * 1.2f}Z"
        );
        c.Cut(leaf, green, 10);
        var veins = D(
            $"M0 {r * 1.1f} Q{r * 0.4f} {r * 0.2f} {r * 0.84f} {-r * 1.2f} M{r * 0.2f} {r * 0.5f} L{r * 0.8f} {r * 0.3f} "
                + $"M{r * 0.36f} 0 L{r * 0.95f} {-r * 0.2f} M{r * 0.54f} {-r * 0.5f} L{r * 0.95f} {-r * 0.7f}"
        );
        c.Ink(veins, Tone(green, 0.4f), 5, 0.7f);
    }
}
