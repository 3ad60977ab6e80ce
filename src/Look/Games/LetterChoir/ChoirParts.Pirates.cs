namespace Corvanta.Look.Games.LetterChoir;

public static partial class ChoirParts
{
    /// <summary>A leaning palm. 620 × 700.</summary>
    public static void Palm(SKCanvas c, float x, float y, float s, float lean = 1) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 170);
                Cut(
                    c,
                    D(
                        $"M-30 4 Q{lean * 60 - 26} -260 {lean * 150 - 16} -520 H{lean * 150 + 18} Q{lean * 60 + 26} -260 34 4Z"
                    ),
                    Colour.Kraft,
                    8,
                    Stripes(Colour.Bark, 7, 34, 82, .5f)
                );
                At(
                    c,
                    lean * 150,
                    -520,
                    1,
                    () =>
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
                            At(
                                c,
                                0,
                                0,
                                1,
                                r,
                                () =>
                                    Cut(
                                        c,
                                        D(
                                            $"M-10 0 Q{-l * .26f} {l * .4f} {-l * .06f} {l} L{l * .02f} {l * .86f} L{l * .05f} {l * .96f} L{l * .08f} {l * .76f} L{l * .13f} {l * .84f} L{l * .13f} {l * .6f} L{l * .17f} {l * .66f} Q{l * .14f} {l * .24f} 10 0Z"
                                        ),
                                        Tone(Colour.Moss, k),
                                        7,
                                        (q, b) =>
                                            Ink(
                                                q,
                                                D($"M0 10 Q{-l * .06f} {l * .5f} {-l * .04f} {l * .92f}"),
                                                Tone(Colour.Leaf, .2f),
                                                4,
                                                .6f
                                            )
                                    )
                            );
                        Cut(c, Oval(-18, 14, 26), Colour.Bark, 5);
                        Cut(c, Oval(24, 20, 25), Tone(Colour.Bark, -.2f), 5);
                    }
                );
            }
        );

    /// <summary>A pirate ship far away. 450 × 450.</summary>
    public static void Ship(SKCanvas c, float x, float y, float s, string hull = Colour.Bark) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                foreach (var (m, h) in new[] { (-90f, 330f), (60f, 400f) })
                {
                    Cut(c, Strip(D($"M{m} -60 V{-h}"), 10), Colour.Kraft, 4);
                    Cut(
                        c,
                        D(
                            $"M{m - 78} {-h + 70} Q{m} {-h + 44} {m + 78} {-h + 70} Q{m + 110} {-h + 170} {m + 84} {-h + 262} Q{m} {-h + 226} {m - 84} {-h + 262} Q{m - 50} {-h + 160} {m - 78} {-h + 70}Z"
                        ),
                        Colour.Cream,
                        7,
                        Stripes(Colour.Coral, 15, 46, 90, .65f)
                    );
                    Cut(c, Poly(2, m, -h - 6, m + 58, -h + 12, m, -h + 30), Colour.Plum, 3);
                }
                Cut(
                    c,
                    D("M-210 -110 L-150 -96 Q20 -60 190 -100 L236 -140 Q220 10 150 40 H-130 Q-200 0 -210 -110Z"),
                    hull,
                    9,
                    Wood(Colour.Ink, 13, .35f)
                );
                for (int i = 0; i < 4; i++)
                {
                    Cut(c, Oval(-110 + i * 74, -34, 16), Colour.Marigold, 2);
                    Hole(c, Oval(-110 + i * 74, -34, 10), "#3A2540", 3);
                }
            }
        );
}
