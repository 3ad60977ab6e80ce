namespace Corvanta.Look.Games.LetterChoir;

public static partial class ChoirParts
{
    /// <summary>A leaning palm. 620 × 700.</summary>
    public static void Palm(SKCanvas c, float x, float y, float s, float lean = 1)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 170);
        c.Cut(
            D($"M-30 4 Q{lean * 60 - 26} -260 {lean * 150 - 16} -520 H{lean * 150 + 18} Q{lean * 60 + 26} -260 34 4Z"),
            Colour.Kraft,
            8,
            Stripes(Colour.Bark, 7, 34, 82, .5f)
        );
        using (c.At(lean * 150, -520))
        {
            foreach (
                var (r, l, k) in new[]
                {
                    (-140f, 230f, -.2f),
                    (140f, 220f, -.25f),
                    (-112f, 330f, -.05f),
                    (108f, 330f, -.1f),
                    (-70f, 280f, .1f),
                    (66f, 280f, .06f),
                    (178f, 130f, .14f),
                }
            )
                using (c.At(0, 0, rot: r))
                    c.Cut(
                        D(
                            $"M-10 0 Q{-l * .26f} {l * .4f} {-l * .06f} {l} L{l * .02f} {l * .86f} L{l * .05f} {l * .96f} L{l * .08f} {l * .76f} L{l * .13f} {l * .84f} L{l * .13f} {l * .6f} L{l * .17f} {l * .66f} Q{l * .14f} {l * .24f} 10 0Z"
                        ),
                        Tone(Colour.Moss, k),
                        7,
                        (q, b) =>
                            q.Ink(
                                D($"M0 10 Q{-l * .06f} {l * .5f} {-l * .04f} {l * .92f}"),
                                Tone(Colour.Leaf, .2f),
                                4,
                                .6f
                            )
                    );
            c.Cut(Oval(-18, 14, 26), Colour.Bark, 5);
            c.Cut(Oval(24, 20, 25), Tone(Colour.Bark, -.2f), 5);
        }
    }

    /// <summary>A pirate ship far away. 450 × 450.</summary>
    public static void Ship(SKCanvas c, float x, float y, float s, string hull = Colour.Bark)
    {
        using var _ = c.At(x, y, s);
        foreach (var (m, h) in new[] { (-90f, 330f), (60f, 400f) })
        {
            c.Cut(Strip(D($"M{m} -60 V{-h}"), 10), Colour.Kraft, 4);
            c.Cut(
                D(
                    $"M{m - 78} {-h + 70} Q{m} {-h + 44} {m + 78} {-h + 70} Q{m + 110} {-h + 170} {m + 84} {-h + 262} Q{m} {-h + 226} {m - 84} {-h + 262} Q{m - 50} {-h + 160} {m - 78} {-h + 70}Z"
                ),
                Colour.Cream,
                7,
                Stripes(Colour.Coral, 15, 46, 90, .65f)
            );
            c.Cut(Poly(2, m, -h - 6, m + 58, -h + 12, m, -h + 30), Colour.Plum, 3);
        }
        c.Cut(
            D("M-210 -110 L-150 -96 Q20 -60 190 -100 L236 -140 Q220 10 150 40 H-130 Q-200 0 -210 -110Z"),
            hull,
            9,
            Wood(Colour.Ink, 13, .35f)
        );
        for (int i = 0; i < 4; i++)
        {
            c.Cut(Oval(-110 + i * 74, -34, 16), Colour.Marigold, 2);
            c.Hole(Oval(-110 + i * 74, -34, 10), "#3A2540", 3);
        }
    }
}
