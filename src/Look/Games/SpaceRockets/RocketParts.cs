namespace Corvanta.Look.Games.SpaceRockets;

/// <summary>Letter doors of the "space" dressing.</summary>
public static class RocketParts
{
    static SKPath Hull(int kind, float w, float h) =>
        kind switch
        {
            0 => D(
                $"M{-w * .36f} 0 C{-w * .62f} {-h * .3f} {-w * .56f} {-h * .72f} 0 {-h} C{w * .56f} {-h * .72f} {w * .62f} {-h * .3f} {w * .36f} 0Z"
            ), // pear
            1 => D(
                $"M{-w * .5f} 0 V{-h * .58f} C{-w * .5f} {-h * .8f} {-w * .24f} {-h * .95f} 0 {-h} C{w * .24f} {-h * .95f} {w * .5f} {-h * .8f} {w * .5f} {-h * .58f} V0Z"
            ), // tower
            _ => D(
                $"M{-w * .5f} 0 C{-w * .66f} {-h * .26f} {-w * .6f} {-h * .62f} {-w * .3f} {-h * .84f} Q0 {-h * 1.1f} {w * .3f} {-h * .84f} C{w * .6f} {-h * .62f} {w * .66f} {-h * .26f} {w * .5f} 0Z"
            ),
        }; // egg

    /// <summary>
    /// Kind 0 pear, 1 tower, 2 egg. The hatch stays level when the rocket leans. pic != null: hatch open.
    /// </summary>
    public static void Rocket(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        int kind,
        string col,
        string trim,
        string letter,
        float rot = 0,
        string? pic = null,
        bool hi = false
    )
    {
        using var _ = c.At(x, y, rot: rot);
        float hy = -h * (kind == 1 ? .4f : .42f);
        float r = w * .37f;
        string dark = Tone(trim, -.25f);
        foreach (int k in new[] { -1, 1 })
        {
            c.Cut(Strip(D($"M{k * w * .3f} {-h * .1f} L{k * w * .5f} {h * .1f}"), 15), Colour.Kraft, 4);
            c.Cut(Oval(k * w * .52f, h * .11f, 27, 9), Colour.Bark, 3);
        }
        c.Cut(
            D($"M{-w * .2f} -6 H{w * .2f} L{w * .27f} {h * .075f} H{-w * .27f}Z"),
            Colour.Plum,
            4,
            Stripes(Colour.Ink, 4, 14, 0, .5f)
        );
        foreach (int k in new[] { -1, 1 })
            c.Cut(
                kind == 1
                    ? D(
                        $"M{k * w * .4f} {-h * .34f} Q{k * w * .78f} {-h * .3f} {k * w * .78f} {h * .04f} L{k * w * .4f} -4Z"
                    )
                    : D(
                        $"M{k * w * .38f} {-h * .32f} Q{k * w * .86f} {-h * .16f} {k * w * .72f} {h * .06f} Q{k * w * .56f} {-h * .06f} {k * w * .34f} -6Z"
                    ),
                trim,
                7,
                Stripes(dark, 4, 18, k * 20, .35f)
            );
        var b = Hull(kind, w, h);
        c.Cut(b, col, 12, kind == 1 ? Stripes(Tone(col, .3f), 7, 36, 0, .5f) : Dots(Tone(col, .35f), 4, 36, .45f));
        c.Cut(
            And(
                b,
                kind == 2
                    ? D($"M{-w} {-h * .72f} Q0 {-h * .62f} {w} {-h * .72f} V{-h * 2} H{-w}Z")
                    : D($"M{-w} {-h * .76f} Q0 {-h * .7f} {w} {-h * .76f} V{-h * 2} H{-w}Z")
            ),
            trim,
            4,
            null,
            .4f
        );
        c.Cut(And(b, D($"M{-w} {-h * .1f} Q0 {-h * .04f} {w} {-h * .1f} V{h} H{-w}Z")), dark, 4, null, .4f);
        for (int i = -2; i <= 2; i++)
            c.Brad(i * w * .15f, -h * (kind == 2 ? .655f : .7f) + MathF.Abs(i) * 1.5f, 4.5f);
        if (kind == 1)
        {
            c.Cut(Strip(D($"M0 {-h} V{-h - 40}"), 7), Colour.Kraft, 3);
            c.Cut(Star(0, -h - 50, 20), Colour.Marigold, 4);
        }
        else
            using (c.At(0, -h * .985f, .9f))
                Faces.Curl(c, Tone(trim, .15f));
        using (c.At(0, hy, rot: -rot))
        {
            c.Cut(Oval(0, 0, r * 1.3f), Tone(trim, -.1f), 5);
            c.Cut(Oval(0, 0, r * 1.18f), Colour.Cream, 2, Stripes(Colour.Sand, 4, 18, 90, .5f));
            if (pic == null)
            {
                c.Cut(Oval(0, 0, r * 1.02f), Tone(col, -.22f), 3, Stripes(Tone(col, -.4f), 4, 22, 0, .4f));
                GameParts.LetterDisc(c, letter, 0, 0, r * .84f, hi);
                c.Brad(r * 1.1f, 0, 7);
            }
            else
            {
                using (c.InHole(Oval(0, 0, r * 1.04f), "#FFE2A0", 12))
                    Prints.Sunburst(0, 0, Colour.Marigold, 14, .3f)(c, default);
                c.Cut(
                    D(
                        $"M{-r * 1.1f} {-r * .92f} Q{-r * 1.95f} {-r * .6f} {-r * 1.95f} 0 Q{-r * 1.95f} {r * .7f} {-r * 1.1f} {r * .94f}Z"
                    ),
                    Tone(col, -.22f),
                    10,
                    Stripes(Tone(col, -.4f), 4, 22, 0, .4f)
                );
                c.Brad(-r * 1.13f, -r * .5f, 7);
                c.Brad(-r * 1.13f, r * .5f, 7);
                c.Sticker(pic, 0, 2, r * 1.62f, -4, 12);
            }
        }
    }

    /// <summary>Ground of the moon: a huge torn arc with craters.</summary>
    public static void Moon(SKCanvas c, float x, float y, float r, string col = "#E9DCC6")
    {
        c.Torn(Oval(x, y, r), col, 14, 9, Flecks(Tone(col, -.2f), 260, 7, 9));
    }

    /// <summary>Bubble of tracing paper round a bot. 200 × 210.</summary>
    public static void Helmet(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        c.Ink(Oval(0, 0, 98, 104), Colour.Cream, 5, .85f);
        c.Fill(Oval(0, 0, 98, 104), Colour.Cream, .12f);
        c.Fill(Blob(-68, -16, -56, -60, -28, -82, -34, -56, -50, -26), Colour.Cream, .6f);
    }

    /// <summary>A crater, w wide.</summary>
    public static void Crater(SKCanvas c, float x, float y, float w, string col = "#CDB9B4", float rot = 0)
    {
        using var _ = c.At(x, y, rot: rot);
        c.Scale(1, .3f);
        c.Cut(Oval(0, 0, w * .58f), Tone(col, .4f), 5);
        c.Hole(Oval(0, 0, w * .5f), col, 10);
    }

    /// <summary>A ringed planet on a thread.</summary>
    public static void Planet(
        SKCanvas c,
        float x,
        float y,
        float r,
        string col,
        string ring,
        float top = -40,
        float tilt = -16
    )
    {
        c.Thread(x, top, y - r);
        using var _ = c.At(x, y, rot: tilt);
        var o = Minus(Oval(0, 0, r * 1.85f, r * .5f), Oval(0, 0, r * 1.4f, r * .28f));
        c.Cut(o, Tone(ring, -.15f), 5);
        c.Cut(Oval(0, 0, r), col, 8, Stripes(Tone(col, .3f), r * .17f, r * .5f, 90, .5f));
        c.Cut(And(o, Box(-r * 3, 2, r * 6, r, 0)), ring, 5);
    }
}
