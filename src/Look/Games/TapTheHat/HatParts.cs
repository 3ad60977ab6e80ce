namespace Corvanta.Look.Games.TapTheHat;

/// <summary>Hats: home, magic show and ocean.</summary>
public static class HatParts
{
    /// <summary>
    /// A hat with somebody in it; y = brim, 260 wide. kind 0 top hat, 1 bowler, 2 sun hat, 3 bobble hat, 4
    /// wizard, 5 cook. 270 × 240.
    /// </summary>
    public static void Hat(
        SKCanvas c,
        float x,
        float y,
        float s,
        int kind,
        string col,
        string band,
        Pose? p = null,
        float rot = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        string d = Tone(col, -.2f);
        float fy = -66;
        float g = 30;
        switch (kind)
        {
            case 0:
                c.Cut(
                    D("M-84 2 Q-74 -90 -92 -196 Q0 -214 92 -196 Q74 -90 84 2Z"),
                    col,
                    8,
                    Stripes(Tone(col, .16f), 5, 26, 0, .5f)
                );
                c.Cut(D("M-82 -26 Q0 -4 82 -26 L84 6 Q0 30 -84 6Z"), band, 3, Dots(Colour.Cream, 5, 24, .8f));
                c.Cut(D("M-136 -2 Q-140 -26 -98 -16 Q0 14 98 -16 Q140 -26 136 -2 Q70 38 0 38 Q-70 38 -136 -2Z"), d, 6);
                fy = -108;
                break;
            case 1:
                c.Cut(D("M-100 0 Q-106 -138 0 -142 Q106 -138 100 0Z"), col, 8, Check(Tone(col, .3f), 34, .3f));
                c.Cut(D("M-100 -26 Q0 0 100 -26 L101 4 Q0 30 -101 4Z"), band, 3);
                c.Cut(
                    D("M-140 -10 Q-124 -34 -96 -10 Q0 18 96 -10 Q124 -34 140 -10 Q100 34 0 36 Q-100 34 -140 -10Z"),
                    d,
                    6
                );
                fy = -76;
                break;
            case 2:
                c.Cut(Oval(0, 0, 172, 38), col, 7, Stripes(d, 4, 22, 0, .35f));
                c.Cut(D("M-92 4 Q-92 -128 0 -132 Q92 -128 92 4 Q0 30 -92 4Z"), Tone(col, .14f), 6, Check(d, 24, .3f));
                c.Cut(D("M-93 -22 Q0 6 93 -22 L93 6 Q0 34 -93 6Z"), band, 3);
                c.Cut(Scallop(78, -22, 27, 6, .2f), Colour.Cream, 4);
                c.Cut(Oval(78, -22, 10), Colour.Marigold, 1.5f, null, 0);
                fy = -72;
                break;
            case 3:
                c.Cut(Leafy(0, -166, 44, 42, 10, 5), Colour.Cream, 6);
                c.Cut(D("M-104 0 Q-108 -146 0 -150 Q108 -146 104 0Z"), col, 7, Both(Stripes(band, 15, 46, 90, .8f)));
                c.Cut(Box(-118, -30, 236, 62, 28), Tone(col, .2f), 6, Stripes(d, 5, 17, 0, .5f));
                fy = -78;
                break;
            case 4:
                c.Cut(
                    D("M-92 2 Q-58 -110 -18 -226 Q26 -262 66 -222 Q28 -214 34 -176 Q64 -80 92 2Z"),
                    col,
                    8,
                    Dots(Colour.Marigold, 6, 44, .6f)
                );
                c.Cut(
                    D("M-148 -2 Q-120 -30 -90 -16 Q0 14 90 -16 Q120 -30 148 -2 Q80 40 0 40 Q-80 40 -148 -2Z"),
                    band,
                    6
                );
                fy = -74;
                g = 25;
                break;
            default:
                c.Cut(Join(Oval(-60, -120, 56), Oval(0, -142, 62), Oval(62, -118, 56), Oval(0, -96, 92, 44)), col, 8);
                c.Cut(
                    D("M-88 -70 Q0 -50 88 -70 L84 10 Q0 34 -84 10Z"),
                    Tone(col, -.08f),
                    4,
                    Stripes(band, 8, 28, 0, .7f)
                );
                fy = -112;
                break;
        }
        if (p != null)
        {
            if (kind != 2 && kind != 5)
                c.Cut(Join(Oval(-g, fy, g * .92f, g), Oval(g, fy, g * .92f, g)), Colour.Cream, 3);
            Faces.WideFace(c, 0, fy, 14, p, g, kind is 0 or 5 ? 2.5f : 2.3f, .85f);
        }
    }

    /// <summary>A magic wand. 80 × 260.</summary>
    public static void Wand(SKCanvas c, float x, float y, float s, float rot)
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Box(-9, -150, 18, 190, 7), "#3A2C50", 6);
        c.Cut(Box(-10, -150, 20, 40, 7), Colour.Cream, 2);
        c.Cut(Box(-10, 6, 20, 34, 7), Colour.Cream, 2);
        c.Cut(Star(0, -172, 44, 5, .5f), Colour.Marigold, 6);
    }

    /// <summary>Rabbit that looks out of a hat (ears up); y = edge it looks over. 160 × 270.</summary>
    public static void Rabbit(SKCanvas c, float x, float y, float s, Pose p, string col = Colour.Cream)
    {
        using var _ = c.At(x, y, s);
        foreach (int k in new[] { -1, 1 })
        {
            c.Cut(Move(Faces.Feather(150, 40), k * 30, -120, 1, 180 + k * 12), col, 5);
            c.Cut(Move(Faces.Feather(106, 22), k * 33, -134, 1, 180 + k * 12), Colour.Rose, 2);
        }
        c.Cut(Blob(0, -160, 60, -142, 78, -84, 60, -20, 0, 6, -60, -20, -78, -84, -60, -142), col, 7);
        Faces.WideFace(c, 0, -92, 14, p, 29, 2.7f, .9f);
        c.Cut(D("M-11 -74 Q0 -82 11 -74 Q6 -62 0 -60 Q-6 -62 -11 -74Z"), Colour.Coral, 1.5f, null, 0);
    }
}
