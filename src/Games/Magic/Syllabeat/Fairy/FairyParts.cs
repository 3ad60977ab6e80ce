using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>Fairy, sound buds and birches.</summary>
static class FairyParts
{
    /// <summary>
    /// A sound in full bloom: lantern flower on a long stem. (x, y) = middle of the orb, foot = where the stem
    /// stands.
    /// </summary>
    public static void SoundBud(
        SKCanvas c,
        float x,
        float y,
        float r,
        string text,
        string col,
        float foot,
        bool lit = true,
        float lean = 0
    )
    {
        var st = D(
            $"M{x - lean} {foot} C{x - lean * 1.6f} {(foot * 2 + y) / 3} {x + lean} {(foot + y) / 2} {x} {y + r * .8f}"
        );
        c.Cut(Strip(st, 15), Tone(Colour.Moss, lit ? .1f : -.1f), 5);
        float m = (foot + y + r) / 2;
        c.Cut(Move(Faces.Feather(r * .95f, r * .28f), x, m + 30, 1, -118), Colour.Moss, 4);
        c.Cut(Move(Faces.Feather(r * .8f, r * .26f), x, m + 70, 1, 122), Tone(Colour.Moss, .15f), 4);
        if (!lit)
        {
            foreach (int k in new[] { -1, 1, 0 })
                c.Cut(
                    Move(Faces.Feather(r * 1.5f, r * .5f), x + k * r * .3f, y + r * .86f, 1, 180 + k * 14),
                    Tone(col, k == 0 ? .1f : -.16f),
                    5,
                    Stripes(Tone(col, -.3f), 3, 16, 0, .3f)
                );
            foreach (int k in new[] { -1, 1, 0 })
                c.Cut(
                    Move(Faces.Feather(r * .8f, r * .36f), x + k * r * .26f, y + r * .9f, 1, 180 + k * 24),
                    Tone(Colour.Moss, k * .1f),
                    4
                );
            return;
        }
        c.Fill(Oval(x, y, r * 1.5f), "#FFE9B8", .3f, r * .3f);
        for (int i = 0; i < 9; i++)
            c.Cut(
                Move(
                    Faces.Feather(r * .78f, r * .3f),
                    x + MathF.Cos(i * .698f) * r * .62f,
                    y + MathF.Sin(i * .698f) * r * .62f,
                    1,
                    i * 40 - 90
                ),
                Tone(col, i % 2 * .16f),
                4
            );
        c.Cut(Oval(x, y, r * .96f), Tone(col, .3f), 5);
        GameParts.LetterDisc(c, text, x, y, r * .76f, true, 3);
    }

    /// <summary>Slim birch trunk across the whole height.</summary>
    public static void Birch(
        SKCanvas c,
        float x,
        float w,
        string col,
        string mark,
        float lean = 0,
        float lift = 10,
        float y1 = 1230
    )
    {
        var t = D(
            $"M{x - w / 2} {y1} Q{x - w * .36f + lean * .5f} 600 {x - w * .34f + lean} -40 H{x + w * .34f + lean} Q{x + w * .4f + lean * .5f} 600 {x + w * .56f} {y1}Z"
        );
        c.Cut(
            t,
            col,
            lift,
            (k, b) =>
            {
                var r = new Random((int)x + 7);
                for (float y = 20; y < y1; y += 50 + r.Next(60))
                {
                    float a = x + lean * (1 - y / y1) + (r.NextSingle() - .5f) * w * .6f;
                    k.Fill(Oval(a, y, w * (.1f + r.NextSingle() * .16f), 5), mark, .5f);
                }
            }
        );
    }
}
