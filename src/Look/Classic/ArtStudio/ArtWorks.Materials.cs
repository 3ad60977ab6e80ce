namespace Corvanta.Look.Classic.ArtStudio;

public static partial class ArtWorks
{
    /// <summary>One dot of thick paint.</summary>
    public static void Dot(SKCanvas c, float x, float y, float r, string col)
    {
        c.Fill(Oval(x + r * .14f, y + r * .2f, r), "#23163A", .3f);
        c.Fill(Oval(x, y, r), col);
        c.Fill(Oval(x - r * .3f, y - r * .34f, r * .34f, r * .26f), Colour.Cream, .55f);
    }

    /// <summary>See-through tissue paper: where two sheets cross the colour deepens.</summary>
    public static void Tissue(SKCanvas c, SKPath p, string col, float a = .78f)
    {
        using var q = Wobble(p, 2, 7);
        c.Fill(Move(q, 3, 5), "#23163A", .16f, 4);
        c.Fill(q, col, a);
        c.Save();
        c.ClipPath(q, SKClipOperation.Intersect, true);
        var b = p.Bounds;
        var r = new Random((int)b.Width);
        for (int i = 0; i < 9; i++)
        {
            float x = b.Left + r.NextSingle() * b.Width;
            float y = b.Top + r.NextSingle() * b.Height;
            c.Ink(
                D($"M{x} {y} l{r.Next(-70, 70)} {r.Next(-70, 70)} l{r.Next(-50, 50)} {r.Next(-50, 50)}"),
                i % 2 == 0 ? Colour.Cream : Tone(col, -.4f),
                2,
                .28f
            );
        }
        c.Fibre(5, 1.1f);
        c.Ink(q, Tone(col, .5f), 3, .7f);
        c.Restore();
    }

    /// <summary>Outline of a maple leaf.</summary>
    public static SKPath Maple(float x, float y, float s, float rot = 0)
    {
        float[] h =
        [
            0,
            -100,
            16,
            -64,
            40,
            -76,
            34,
            -34,
            62,
            -58,
            70,
            -40,
            96,
            -42,
            84,
            -10,
            98,
            4,
            52,
            36,
            56,
            54,
            6,
            46,
            6,
            92,
        ];
        var a = new List<float>(h);
        for (int i = h.Length / 2 - 1; i > 0; i--)
        {
            a.Add(-h[2 * i]);
            a.Add(h[2 * i + 1]);
        }
        return Move(Poly(3, a.ToArray()), x, y, s, rot);
    }

    static void Piece(SKCanvas c, SKPath p, string col, bool on, float lift = 3) =>
        c.Cut(p, on ? col : "#FFF6E6", lift, null, .5f, .7f);

    /// <summary>One found thing: button, cork, key, shell and others. 80 × 80.</summary>
    public static void Found(SKCanvas c, int kind, float x, float y, float s, string col, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        switch (kind)
        {
            case 0:
                c.Cut(Oval(0, 0, 40), col, 5);
                c.Cut(Minus(Oval(0, 0, 31), Oval(0, 0, 27)), Tone(col, -.25f), .8f, null, 0);
                foreach (var (a, b) in new[] { (-9f, -9f), (9f, -9f), (-9f, 9f), (9f, 9f) })
                    c.Fill(Oval(a, b, 5), Colour.Ink, .8f);
                break; // button
            case 1:
                c.Cut(
                    Join(
                        Minus(Oval(0, -34, 26), Oval(0, -34, 13)),
                        Box(-6, -12, 12, 74, 3),
                        Box(4, 34, 18, 9, 2),
                        Box(4, 50, 14, 9, 2)
                    ),
                    col,
                    5
                );
                break; // key
            case 2:
                c.Cut(Faces.Feather(96, 25), col, 5, Stripes(Tone(col, .3f), 3, 12, 28, .5f));
                c.Ink(D("M0 -14 V88"), Tone(col, -.4f), 3.4f);
                break; // feather, tip down
            case 3:
                using (c.At(0, 46))
                {
                    c.Cut(Backdrop.LeafShape(98, 35), col, 5);
                    c.Ink(
                        D("M0 6 V-84 M0 -26 L18 -46 M0 -26 L-18 -46 M0 -50 L14 -66 M0 -50 L-14 -66"),
                        Tone(col, .4f),
                        3,
                        .7f
                    );
                }
                break; // leaf
            case 4:
                c.Cut(Scallop(0, 0, 38, 16, .06f), col, 5);
                c.Cut(Oval(0, 0, 28), Tone(col, .22f), 2);
                c.Cut(Star(0, 0, 17), Colour.Cream, 1);
                break; // bottle top
            case 5:
                c.Cut(
                    D("M0 40 C-60 20 -56 -36 0 -42 C56 -36 60 20 0 40Z"),
                    col,
                    5,
                    (k, b) =>
                    {
                        for (int i = -3; i < 4; i++)
                            k.Ink(D($"M0 40 L{i * 17} -44"), Tone(col, -.3f), 3.4f, .5f);
                    }
                );
                break; // shell
            case 6:
                c.Cut(Box(-36, -44, 72, 88, 2), Colour.Cream, 5);
                for (int i = 0; i < 6; i++)
                    foreach (int k in new[] { -1, 1 })
                        c.Fill(Oval(k * 36, -37 + i * 15, 4.4f), "#7C8A74");
                c.Cut(Box(-27, -35, 54, 70, 2), col, 1);
                c.Cut(Oval(0, -4, 17), Colour.Cream, 1);
                break; // stamp
            case 7:
                c.Cut(
                    Join(Strip(D("M0 60 Q6 0 0 -60"), 12), Strip(D("M2 0 L24 -26"), 8)),
                    col,
                    4,
                    Wood(Colour.Ink, 5, .3f, true)
                );
                break; // twig
            default:
                c.Cut(Blob(-40, 6, -20, -28, 24, -30, 42, 0, 20, 26, -22, 28), col, 5, Flecks(Tone(col, .4f), 18, 4));
                break;
        }
    } // pebble

    /// <summary>A smear of mud.</summary>
    public static void Mud(SKCanvas c, SKPath p, string col = Clay)
    {
        using var q = Wobble(p, 2.4f, 9, 18);
        c.Fill(Move(q, 3, 5), "#2A1622", .35f, 2);
        c.Fill(q, col);
        c.Save();
        c.ClipPath(q, SKClipOperation.Intersect, true);
        c.Fibre(9);
        c.Ink(Move(q, 3, 4), Tone(col, .3f), 5, .5f);
        c.Restore();
    }

    /// <summary>Tracks: 0 hand, 1 fist, 2 fork, 3 paw, 4 boot, 5 splat, 6 bird. 110 × 120.</summary>
    public static void Track(SKCanvas c, int kind, float x, float y, float s, float rot = 0, string col = Clay)
    {
        using var _ = c.At(x, y, s, rot);
        switch (kind)
        {
            case 0:
                Mud(
                    c,
                    Join(
                        Oval(0, 16, 34, 32),
                        Strip(D("M-26 -4 L-36 -44"), 15),
                        Strip(D("M-9 -12 L-12 -62"), 15),
                        Strip(D("M9 -12 L13 -62"), 15),
                        Strip(D("M25 -4 L36 -44"), 14),
                        Strip(D("M30 24 L58 4"), 16)
                    ),
                    col
                );
                break;
            case 1:
                Mud(
                    c,
                    Join(
                        Box(-42, -14, 84, 48, 22),
                        Oval(-30, -18, 14, 17),
                        Oval(-10, -22, 14, 17),
                        Oval(11, -22, 14, 17),
                        Oval(31, -18, 14, 17)
                    ),
                    col
                );
                break;
            case 2:
                for (int i = -2; i < 2; i++)
                    Mud(c, Strip(D($"M{i * 17 + 8} 52 Q{i * 17 + 14} 0 {i * 17 + 8} -52"), 9), col);
                break;
            case 3:
                Mud(c, Join(Blob(0, 40, -34, 34, -30, 8, 0, -6, 30, 8, 34, 34)), col);
                foreach (var (a, b) in new[] { (-40f, -10f), (-16f, -34f), (16f, -34f), (40f, -10f) })
                    Mud(c, Oval(a, b, 13, 16), col);
                break;
            case 4:
                Mud(c, D("M-24 -64 Q0 -78 24 -64 Q34 -30 20 10 H-20 Q-34 -30 -24 -64Z"), col);
                Mud(c, Box(-20, 22, 40, 36, 10), col);
                for (int i = 0; i < 3; i++)
                    c.Fill(Box(-18, -50 + i * 20, 36, 7, 3), "#D9C7A8", .8f);
                break;
            case 5:
                Mud(
                    c,
                    Join(
                        Leafy(0, 0, 44, 40, 9, 3, .16f),
                        Oval(66, -30, 10),
                        Oval(-62, 26, 12),
                        Oval(-30, -62, 8),
                        Oval(46, 54, 9)
                    ),
                    col
                );
                break;
            default:
                Mud(c, Join(Strip(D("M0 34 V-36"), 9), Strip(D("M0 4 L-30 -26"), 9), Strip(D("M0 4 L30 -26"), 9)), col);
                break;
        }
    }

    /// <summary>Sprayed colour with a soft edge.</summary>
    public static void Spray(SKCanvas c, SKPath p, string col, int seed = 3, float soft = 9)
    {
        c.Fill(p, col, .55f, soft);
        c.Fill(p, col, .92f);
        var r = new Random(seed);
        using var m = new SKPathMeasure(p, true);
        for (int i = 0; i < m.Length / 7; i++)
        {
            m.GetPositionAndTangent(r.NextSingle() * m.Length, out var q, out var t);
            float d = r.NextSingle() * r.NextSingle() * 40;
            c.Fill(Oval(q.X + t.Y * d, q.Y - t.X * d, 1 + r.NextSingle() * 3), col, .7f);
            c.Fill(Oval(q.X - t.Y * d, q.Y + t.X * d, 1 + r.NextSingle() * 3), col, .7f);
        }
        c.Save();
        c.ClipPath(p, SKClipOperation.Intersect, true);
        c.Fibre(12, 1.2f);
        c.Restore();
    }

    /// <summary>A drip of spray paint.</summary>
    public static void Drip(SKCanvas c, float x, float y, float l, string col) =>
        c.Fill(Join(Strip(D($"M{x} {y} v{l}"), 10), Oval(x, y + l, 8, 11)), col, .95f);

    /// <summary>One bead, round or long.</summary>
    public static void Bead(SKCanvas c, float x, float y, float r, string col, int shape = 0, float lift = 3)
    {
        var p =
            shape == 0 ? Oval(x, y, r)
            : shape == 1 ? Box(x - r * .86f, y - r, r * 1.72f, r * 2, r * .34f)
            : Poly(r * .2f, x, y - r * 1.15f, x + r, y, x, y + r * 1.15f, x - r, y);
        c.Cut(p, col, lift, null, .2f);
        c.Fill(Oval(x - r * .3f, y - r * .36f, r * .26f, r * .2f), Colour.Cream, .7f);
    }

    /// <summary>A blossom of five petals. 95 × 95.</summary>
    public static void Blossom(SKCanvas c, float x, float y, float s, string col)
    {
        using var _ = c.At(x, y, s);
        for (int i = 0; i < 5; i++)
            using (c.At(0, 0, rot: i * 72))
                c.Fill(Oval(0, -27, 20, 23), col, .9f);
        c.Fill(Oval(0, 0, 12), Colour.Marigold);
    }
}
