using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>Zooming: rocket and penguin.</summary>
static class ZoomParts
{
    /// <summary>The way that the child's finger follows: a paper ribbon with a dashed line.</summary>
    public static void Track(
        SKCanvas c,
        SKPath way,
        string col,
        float w = 74,
        string dash = Colour.Cream,
        float lift = 6
    )
    {
        c.Cut(Strip(way, w), col, lift);
        c.Stitch(way, dash, w * .1f, w * .34f, w * .36f, .85f);
    }

    /// <summary>A sound on the way. state 0 waits, 1 is next (rays), 2 was collected (empty ring).</summary>
    public static void Sound(SKCanvas c, float x, float y, float r, string t, string col, int state = 0)
    {
        if (state == 2)
        {
            c.Cut(Minus(Scallop(x, y, r * .8f, 16, .04f), Oval(x, y, r * .58f)), Tone(col, .3f), 3);
            return;
        }
        if (state == 1)
            c.Cut(Star(x, y, r * 1.42f, 14, .8f, -84, 6), Colour.Marigold, 7);
        c.Cut(Oval(x, y, r * 1.1f), col, 6, Dots(Tone(col, .3f), 4, 24, .5f));
        GameParts.LetterDisc(c, t, x, y, r * .9f, state == 1, 3);
    }

    /// <summary>
    /// Small ship with a bot on board; flies to the right at rot 0. (x, y) = its middle, 330 long. 400 × 250.
    /// </summary>
    public static void Ship(
        SKCanvas c,
        float x,
        float y,
        float s,
        float rot,
        string col,
        string trim,
        Pose crew,
        float fire = 1,
        bool upright = false
    )
    {
        using var _ = c.At(x, y, s, rot);
        if (upright)
            c.Scale(1, -1);
        if (fire > 0)
        {
            c.Cut(Star(-158, 0, 78 * fire, 9, .6f, 180, 8), Colour.Marigold, 4);
            c.Cut(Star(-152, 0, 46 * fire, 8, .6f, 170, 6), Colour.Coral, 2);
        }
        foreach (int k in new[] { -1, 1 })
            c.Cut(
                D($"M-30 {k * 50} Q-90 {k * 130} -168 {k * 124} Q-130 {k * 70} -124 {k * 30}Z"),
                trim,
                7,
                Stripes(Tone(trim, -.25f), 4, 20, 30, .4f)
            );
        c.Cut(Box(-160, -34, 44, 68, 10), Colour.Plum, 4);
        c.Cut(
            D("M-136 -50 C-100 -104 40 -110 170 0 C40 110 -100 104 -136 50 Q-146 0 -136 -50Z"),
            col,
            11,
            Dots(Tone(col, .35f), 5, 40, .4f)
        );
        c.Cut(
            And(
                D("M-136 -50 C-100 -104 40 -110 170 0 C40 110 -100 104 -136 50 Q-146 0 -136 -50Z"),
                D("M82 -130 Q62 0 82 130 H230 V-130Z")
            ),
            trim,
            3
        );
        c.Cut(Oval(-22, 0, 71), trim, 4);
        for (int i = 0; i < 8; i++)
            c.Brad(-22 + 63 * MathF.Cos(i * .785f), 63 * MathF.Sin(i * .785f), 4);
        using (c.InHole(Oval(-22, 0, 54), "#FFE7B4", 7))
        {
            c.Save();
            c.Translate(-22, 0);
            if (upright)
                c.Scale(1, -1);
            c.RotateDegrees(upright ? rot : -rot);
            Bots.Front.Draw(c, 0, 68, .74f, crew);
            c.Restore();
        }
    }

    /// <summary>One moon per finished word; lit shows the picture.</summary>
    public static void WordMoon(SKCanvas c, float x, float y, float r, string? pic, float top = -40)
    {
        c.Thread(x, top, y - r);
        c.Cut(Oval(x, y, r * 1.1f), pic == null ? "#6F789A" : Colour.Marigold, 6);
        if (pic == null)
            using (c.InHole(Oval(x, y, r * .9f), "#2C4562", 6))
                c.Fill(Minus(Oval(x, y, r * .5f), Oval(x + r * .26f, y - r * .14f, r * .44f)), Colour.Egg, .35f);
        else
        {
            c.Cut(Oval(x, y, r * .95f), Colour.Cream, 3);
            c.Sticker(pic, x, y, r * 1.3f, 0, 4);
        }
    }

    /// <summary>
    /// Penguin; slide = on its belly (head to the right), else standing. Middle of the belly / feet at (x, y).
    /// 380 × 220.
    /// </summary>
    public static void Penguin(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        float rot = 0,
        bool slide = true,
        string coat = "#3A4A6B",
        string scarf = Colour.Coral,
        float flap = 0,
        bool flip = false
    )
    {
        using var _ = c.At(x, y, flip ? -s : s, rot);
        if (slide)
        {
            foreach (int k in new[] { -1, 1 })
                c.Cut(
                    Join(
                        Strip(D($"M-110 {-30 + k * 14} L-164 {-40 + k * 22}"), 20),
                        Strip(D($"M-110 {-30 + k * 14} L-158 {-56 + k * 24}"), 17)
                    ),
                    Colour.Marigold,
                    4
                );
            using (c.At(-6, -76, rot: 146 + flap))
            {
                c.Cut(Faces.Feather(118, 34), Tone(coat, -.12f), 4);
            }
            c.Cut(Blob(-128, -30, -100, -86, -10, -112, 84, -92, 112, -36, 70, -4, -60, 0), coat, 8);
            c.Cut(Blob(-112, -18, -40, -50, 60, -44, 98, -24, 66, 0, -56, 4), Colour.Cream, 3);
            using (c.At(4, -62, rot: 96 + flap))
            {
                c.Cut(Faces.Feather(112, 36), Tone(coat, .1f), 5);
                c.Brad(0, 0, 5);
            }
        }
        else
        {
            foreach (int k in new[] { -1, 1 })
            {
                c.Cut(
                    D($"M{k * 34 - 32} 2 Q{k * 34 - 30} -24 {k * 34} -24 Q{k * 34 + 32} -22 {k * 34 + 34} 2Z"),
                    Colour.Marigold,
                    4
                );
                using (c.At(k * 74, -134, rot: k * -(30 + flap)))
                {
                    c.Cut(Faces.Feather(100, 32), Tone(coat, -.1f), 5);
                    c.Brad(0, 0, 5);
                }
            }
            c.Cut(Blob(0, -190, 64, -160, 90, -80, 64, -12, 0, -4, -64, -12, -90, -80, -64, -160), coat, 8);
            c.Cut(Blob(0, -160, 46, -130, 62, -74, 42, -20, 0, -12, -42, -20, -62, -74, -46, -130), Colour.Cream, 3);
        }
        float hx = slide ? 118 : 0;
        float hy = slide ? -92 : -166;
        using (c.At(hx, hy, rot: slide ? -rot * .6f : 0))
        {
            c.Cut(
                Blob(-70, 34, 0, 58, 70, 34, 66, 66, 0, 86, -64, 64),
                scarf,
                5,
                Stripes(Colour.Cream, 8, 24, 10, .8f)
            );
            c.Cut(
                slide ? D("M-60 44 L-150 24 L-146 62 L-58 72Z") : D("M30 60 L64 56 L70 128 L36 130Z"),
                Tone(scarf, -.12f),
                4,
                Stripes(Colour.Cream, 8, 24, 90, .8f)
            );
            c.Cut(Blob(0, -88, 66, -70, 88, -12, 64, 42, 0, 58, -64, 42, -88, -12, -66, -70), coat, 7);
            c.Cut(Join(Oval(-30, -4, 40, 44), Oval(30, -4, 40, 44), Oval(0, 24, 48, 28)), Colour.Cream, 3);
            Faces.WideFace(c, 0, -8, 14, p, 29, 0, 0);
            c.Cut(D("M-15 14 Q0 2 15 14 Q8 34 0 36 Q-8 34 -15 14Z"), Colour.Marigold, 3);
            c.Save();
            c.Translate(-6, -84);
            Faces.Curl(c, coat, .7f);
            c.Restore();
        }
    }
}
