using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>A heap seen from afar: pale and round, with a hint of what it is made of.</summary>
static class HeapDrawings
{
    const int Bits = 26;

    public static void Draw(SKCanvas c, float x, float y, float width, float height, string paper, int seed, float lift)
    {
        var (left, right, top) = (x - width / 2, x + width / 2, y - height);
        var shape = D(
            $"M{left} {y} Q{x - width * .36f} {y - height * .8f} {x - width * .1f} {top} Q{x + width * .24f} {y - height * 1.04f} {right} {y}Z"
        );
        c.Cut(shape, paper, lift, (print, area) => Scatter(print, area, paper, seed));
    }

    static void Scatter(SKCanvas c, SKRect area, string paper, int seed)
    {
        for (var i = 0; i < Bits; i++)
        {
            var x = area.Left + (i * 61 + seed * 37) % 100 / 100f * area.Width;
            var y = area.Top + (i * 29 + seed * 53) % 100 / 100f * area.Height;
            var size = 18 + (i * 17 + seed) % 26;
            var bit = (i % 4) switch
            {
                0 => Box(x, y, size * 1.5f, size, 5),
                1 => Oval(x, y, size * .7f),
                2 => Poly(4, x, y, x + size, y + size * .3f, x + size * .4f, y + size * 1.2f),
                _ => Box(x, y, size * .6f, size * 1.5f, 8),
            };
            c.Fill(bit, Tone(paper, ((float[])[.3f, -.12f, .12f])[i % 3]), .8f);
        }
    }
}
