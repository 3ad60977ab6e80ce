using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

public static partial class Zoo
{
    /// <summary>A bird from the side, beak to the right; opens its wings when tapped. 260 × 150.</summary>
    public static void Bird(SKCanvas c, float x, float y, float s, Plume p, float t = 0)
    {
        using var _ = c.At(x, y, s);
        float l = -p.Legs;
        float hx = p.Neck > 0 ? 52 : 34;
        float hy = l - 92 - p.Neck;
        c.Ground(0, 0, 80);
        if (p.Legs > 0)
            foreach (int k in new[] { -1, 1 })
                c.Cut(
                    Join(Strip(D($"M{k * 13} {l - 8} V-4"), 7), Strip(D($"M{k * 13 - 8} -2 H{k * 13 + 14}"), 7)),
                    p.Leg,
                    2
                );
        for (int i = 0; i < 3; i++)
            using (c.At(-42, l - 40, rot: -26 + i * 15 - 10 * t))
                c.Cut(
                    D(
                        $"M0 -12 C{-p.Tail * .4f} -18 {-p.Tail} -14 {-p.Tail - 14} 2 C{-p.Tail * .8f} 14 {-p.Tail * .3f} 14 0 10Z"
                    ),
                    i == 1 ? p.Belly : Tone(p.Wing, i * .1f),
                    3
                );
        if (p.Neck > 0)
            c.Cut(Strip(D($"M30 {l - 50} Q{hx + 16} {l - 70 - p.Neck * .4f} {hx - 6} {hy}"), 25), p.Body, 4);
        c.Cut(Blob(-60, l - 44, -30, l - 84, 20, l - 90, 54, l - 58, 40, l - 12, 0, l, -36, l - 10), p.Body, 5);
        c.Cut(Blob(-4, l - 26, 30, l - 64, 52, l - 54, 38, l - 14, 8, l - 3), p.Belly, 2);
        if (p.Crest == "fan")
            for (int i = 0; i < 4; i++)
                using (c.At(hx - 12, hy - 20, rot: -52 + i * 26))
                    c.Cut(D("M-6 4 Q-14 -30 0 -46 Q14 -30 6 4Z"), i % 2 == 0 ? p.Wing : p.Beak, 2);
        if (p.Crest == "crown")
            for (int i = 0; i < 5; i++)
                using (c.At(hx - 4, hy - 24, rot: -44 + i * 20))
                {
                    c.Cut(Strip(D("M0 4 V-36"), 4), Colour.Marigold, 2);
                    c.Cut(Oval(0, -38, 5), Colour.Marigold, 1);
                }
        c.Cut(Oval(hx, hy, 38, 36), p.Body, 4);
        float bx = hx + 28;
        float by = hy + 4;
        string bk = p.Beak;
        switch (p.Bill)
        {
            case "toucan":
                c.Cut(
                    D(
                        $"M{bx - 8} {by - 20} Q{bx + 60} {by - 36} {bx + 92} {by + 8} Q{bx + 96} {by + 28} {bx + 84} {by + 30} Q{bx + 50} {by + 12} {bx - 4} {by + 18}Z"
                    ),
                    bk,
                    4
                );
                c.Cut(
                    D(
                        $"M{bx + 62} {by - 16} Q{bx + 82} {by - 4} {bx + 92} {by + 8} Q{bx + 96} {by + 28} {bx + 84} {by + 30} Q{bx + 74} {by + 16} {bx + 60} {by + 10}Z"
                    ),
                    Colour.Ink,
                    1
                );
                c.Ink(D($"M{bx} {by + 4} Q{bx + 50} {by - 4} {bx + 84} {by + 22}"), Tone(bk, -.35f), 3);
                c.Cut(Oval(hx + 6, hy - 2, 21, 20), Colour.Egg, 1);
                break;
            case "parrot":
                c.Cut(
                    D(
                        $"M{bx - 8} {by - 20} Q{bx + 32} {by - 16} {bx + 22} {by + 26} Q{bx + 12} {by + 12} {bx - 6} {by + 14}Z"
                    ),
                    bk,
                    3
                );
                c.Cut(Oval(hx + 10, hy, 20, 19), Colour.Cream, 1);
                break;
            case "long":
                c.Cut(D($"M{bx - 2} {by - 9} L{bx + 78} {by + 6} L{bx - 2} {by + 12}Z"), bk, 3);
                break;
            case "curve":
                c.Cut(
                    D(
                        $"M{bx - 2} {by - 9} Q{bx + 50} {by - 6} {bx + 62} {by + 44} Q{bx + 34} {by + 12} {bx - 2} {by + 11}Z"
                    ),
                    bk,
                    3
                );
                break;
            case "duck":
                c.Cut(
                    D(
                        $"M{bx - 4} {by - 8} Q{bx + 18} {by - 2} {bx + 38} {by + 2} Q{bx + 42} {by + 14} {bx + 26} {by + 15} Q{bx + 8} {by + 16} {bx - 4} {by + 12}Z"
                    ),
                    bk,
                    3
                );
                break;
            default:
                c.Cut(Poly(4, bx - 2, by - 12, bx + 28, by + 3, bx - 2, by + 13), bk, 3);
                break;
        }
        Blush(c, hx + 2, hy + 19, 8);
        Faces.Eye(c, hx + 9, hy - 3, 10.5f, t > .5f ? "happy" : "open");
        using (c.At(-4, l - 62, rot: 4 + 64 * t))
        {
            for (int i = 2; i >= 0; i--)
                c.Cut(
                    D($"M14 -8 C-10 -22 {-50 - i * 12} -8 {-62 - i * 14} {22 + i * 9} C-36 {34 + i * 7} 4 30 18 10Z"),
                    Tone(p.Wing, .16f * (2 - i)),
                    3
                );
            c.Brad(6, 2, 4);
        }
    }
}
