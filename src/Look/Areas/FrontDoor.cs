using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>The house where Robin lives, seen from outside.</summary>
public static partial class FrontDoor
{
    /// <summary>Porch lamp on its bracket; on = turned on. 140 × 160.</summary>
    public static void Lamp(SKCanvas c, float x, float y, float s, bool on)
    {
        using var _ = c.At(x, y, s);
        c.Cut(Box(-15, -34, 30, 74, 9), "#3F5560", 5);
        c.Cut(Strip(D("M0 0 Q40 -40 66 -8"), 11), "#3F5560", 4);
        if (on)
        {
            c.Fill(Oval(66, 74, 128), "#FFE9B0", .13f);
            c.Fill(Oval(66, 74, 92), "#FFE9B0", .16f);
        }
        c.Cut(Poly(5, 24, 26, 108, 26, 94, 122, 38, 122), "#3F5560", 7);
        var p = Poly(4, 34, 34, 98, 34, 86, 114, 46, 114);
        if (on)
            Lit(c, p, "#FFE9B0");
        else
            c.Cut(p, "#BFCBBB", 1.5f);
        c.Cut(Box(63, 34, 6, 82, 1), "#3F5560", 1);
        c.Cut(D("M12 30 Q46 14 54 -8 H78 Q86 14 120 30Z"), "#3F5560", 6);
        c.Cut(Oval(66, -10, 8), Colour.Marigold, 2);
    }

    /// <summary>The bush beside the door: shake 0 … 1, somebody may sit in it. 380 × 230.</summary>
    public static HidingPlace Bush(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 20, 0, -92, .9f]);
        float t = MathF.Sin(k.T * 7) * 4;
        c.Ground(0, 0, 330);
        using (c.At(0, 0, rot: t))
            c.Cut(
                And(Leafy(0, -70, 160, 116, 10, 4), Box(-200, -400, 400, 404, 30)),
                Tone(k.A(Colour.Moss), -.16f),
                7,
                Leaves(Colour.Moss, 36, .5f)
            );
        k.Hide();
        using (c.At(0, 0, rot: -t))
        {
            c.Cut(
                And(Leafy(-74, -28, 104, 78, 9, 8), Box(-220, -400, 260, 406, 30)),
                k.A(Colour.Moss),
                8,
                Leaves(Colour.Leaf, 38, .5f)
            );
            c.Cut(
                And(Leafy(82, -22, 100, 70, 8, 12), Box(-30, -400, 260, 408, 30)),
                Tone(k.A(Colour.Moss), .15f),
                8,
                Leaves(Colour.Pine, 38, .35f)
            );
            for (int i = 0; i < 7; i++)
            {
                float u = -136 + i * 45;
                float v = -34 - i * 37 % 46;
                c.Cut(Scallop(u, v, 14, 6, .2f), i % 2 == 0 ? Colour.Cream : k.B(Colour.Rose), 3);
                c.Cut(Oval(u, v, 5), Colour.Marigold, 1, null, 0);
            }
        }
        return k.Report();
    }

    /// <summary>Round window with curtains, as in the room behind it. 280 × 300.</summary>
    public static void Window(SKCanvas c, float x, float y, float s, Action<SKCanvas>? inside = null)
    {
        using var _ = c.At(x, y, s);
        c.Cut(Oval(0, 0, 142), Colour.Bark, 8, Wood(Colour.Ink, 13, .3f));
        c.Cut(Oval(0, 0, 130), Colour.Cream, 4);
        using (c.InHole(Oval(0, 0, 112), GlowColour("#FFE2A0", .95f), 10))
        {
            inside?.Invoke(c);
            foreach (int m in new[] { -1, 1 })
            {
                c.Save();
                c.Scale(m, 1);
                c.Cut(
                    D("M-120 -120 H-14 Q-26 -40 -74 -4 Q-62 50 -78 120 H-124Z"),
                    Colour.Coral,
                    6,
                    Stripes(Tone(Colour.Coral, -.25f), 6, 19, 4, .4f)
                );
                c.Restore();
            }
        }
        c.Cut(Box(-112, 116, 224, 40, 7), Colour.Kraft, 8, Wood(Colour.Bark, 9));
        c.Cut(Leafy(0, 108, 104, 20, 10, 3), Colour.Moss, 4, Leaves(Colour.Leaf, 22, .5f));
        for (int i = 0; i < 7; i++)
            c.Cut(
                Scallop(-84 + i * 28, 100 - i % 2 * 12, 14, 6, .2f),
                i % 3 == 0 ? Colour.Cream
                    : i % 3 == 1 ? Colour.Marigold
                    : Colour.Lilac,
                3
            );
    }
}
