using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>Flying beetles and their airfield.</summary>
static class BeetleParts
{
    /// <summary>A hangar, w × h; inside draws what stands in it.</summary>
    public static void Hangar(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string wall,
        string trim,
        Action? inside = null
    )
    {
        SKPath A(float k) =>
            D(
                $"M{x - w / 2 * k} {y} V{y - h * .36f * k} Q{x - w / 2 * k} {y - h * k} {x} {y - h * k} Q{x + w / 2 * k} {y - h * k} {x + w / 2 * k} {y - h * .36f * k} V{y}Z"
            );
        c.Cut(A(1), wall, 11, Stripes(Tone(wall, -.14f), 6, 60, 0, .5f));
        c.Cut(Minus(A(1), A(.93f)), trim, 5, null, .4f);
        using var _ = c.InHole(A(.76f), "#54506E", 14);
        for (int i = 0; i < 5; i++)
            c.Fill(Box(x - w, y - h * .14f * i - 40, 2 * w, 4, 0), Colour.Cream, .1f);
        inside?.Invoke();
    }

    /// <summary>A windsock; blow lifts it. 190 × 320.</summary>
    public static void Windsock(SKCanvas c, float x, float y, float s, float blow = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 70);
        c.Cut(Box(-7, -300, 14, 304, 5), Colour.Cream, 5);
        using (c.At(4, -284, rot: 10 + blow))
        {
            c.Cut(D("M0 -30 L170 -16 V26 L0 34Z"), Colour.Coral, 6, Stripes(Colour.Cream, 26, 62, 0, .9f));
        }
        c.Cut(Oval(0, -304, 13), Colour.Marigold, 3);
    }
}
