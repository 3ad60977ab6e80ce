namespace Corvanta.Look.Classic.PetRoom;

/// <summary>Hiding places of the catch game. `hide` draws the bunny between back and front leaves.</summary>
public static class HidingVegetables
{
    /// <summary>A cabbage; hide draws who sits inside. 380 × 190.</summary>
    public static void Cabbage(SKCanvas c, float x, float y, float s, string col, Action? hide = null) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 260);
                void L(float px, float r, float k, float z) =>
                    At(
                        c,
                        px,
                        -10,
                        z,
                        r,
                        () =>
                            Cut(
                                c,
                                Leafy(0, -74, 54, 74, 9, 5),
                                Tone(col, k),
                                6,
                                (q, b) =>
                                    Ink(
                                        q,
                                        D("M0 0 V-128 M0 -40 L-30 -70 M0 -40 L30 -72 M0 -76 L-24 -104 M0 -76 L26 -104"),
                                        Tone(col, .55f),
                                        4,
                                        .7f
                                    )
                            )
                    );
                L(-34, -22, -.22f, 1.1f);
                L(34, 22, -.16f, 1.1f);
                if (hide == null)
                    Cut(
                        c,
                        Oval(0, -66, 62, 58),
                        Tone(col, .3f),
                        5,
                        (q, b) => Ink(q, D("M-40 -90 Q0 -40 44 -94 M-50 -60 Q0 -20 52 -60"), Tone(col, -.1f), 4, .5f)
                    );
                hide?.Invoke();
                L(-70, -56, .04f, .86f);
                L(70, 56, -.04f, .86f);
                At(
                    c,
                    -28,
                    0,
                    1,
                    -4,
                    () =>
                        Cut(
                            c,
                            D("M-64 0 C-66 -56 -8 -74 22 -40 Q40 -16 34 4 Q-20 10 -64 0Z"),
                            Tone(col, .1f),
                            5,
                            Leaves(Tone(col, .4f), 34, .5f)
                        )
                );
                Cut(
                    c,
                    D("M-14 4 C-14 -46 40 -66 78 -34 Q98 -14 92 2 Q40 12 -14 4Z"),
                    Tone(col, .2f),
                    5,
                    Leaves(Tone(col, -.2f), 34, .35f)
                );
            }
        );

    /// <summary>A pumpkin; hide draws who sits behind. 270 × 200.</summary>
    public static void Pumpkin(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col = Colour.Marigold,
        Action? hide = null
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 270);
                hide?.Invoke();
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Oval(k * 78, -70, 54, 66), Tone(col, -.2f), 6);
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Oval(k * 42, -72, 54, 74), Tone(col, -.08f), 5);
                Cut(c, Oval(0, -72, 46, 78), col, 5, Dots(Tone(col, .3f), 3, 24, .5f));
                Cut(c, Strip(D("M0 -142 Q2 -172 24 -180"), 19), Colour.Moss, 4);
                At(c, 6, -146, 1, -78, () => Cut(c, Backdrop.LeafShape(76, 24), Colour.Leaf, 4));
            }
        );

    /// <summary>A row of carrot tops; hide draws who sits behind. 360 × 170.</summary>
    public static void Carrots(SKCanvas c, float x, float y, float s, Action? hide = null) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 300);
                hide?.Invoke();
                for (int i = 0; i < 3; i++)
                {
                    float a = (i - 1) * 92;
                    for (int j = -2; j < 3; j++)
                        At(
                            c,
                            a,
                            -34,
                            .44f,
                            j * 19,
                            () => Props.Fern(c, 0, 30, .9f, 0, j % 2 == 0 ? Colour.Moss : Colour.Leaf, 6, 6)
                        );
                    Cut(
                        c,
                        D($"M{a - 32} 2 Q{a - 34} -42 {a} -46 Q{a + 34} -42 {a + 32} 2 Q{a} 12 {a - 32} 2Z"),
                        Tone(Colour.Coral, .14f),
                        5
                    );
                    Ink(c, D($"M{a - 22} -18 h16 M{a + 6} -8 h16"), Tone(Colour.Coral, -.2f), 3.4f, .6f);
                }
            }
        );

    /// <summary>An upturned pot; hide draws who sits under it. 210 × 160.</summary>
    public static void Pot(SKCanvas c, float x, float y, float s, string col, Action? hide = null) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 230);
                hide?.Invoke();
                Cut(c, Poly(8, -64, -150, 64, -150, 92, 0, -92, 0), col, 8, Stripes(Tone(col, .35f), 12, 36, 90, .5f));
                Cut(c, Box(-102, -34, 204, 38, 8), Tone(col, -.14f), 6);
                Cut(c, Oval(0, -150, 20, 6), "#432B45", 1);
            }
        );

    /// <summary>Somebody moves in here. 350 × 110.</summary>
    public static void ShakeMarks(SKCanvas c, float x, float y, float s) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                    for (int i = 0; i < 2; i++)
                        Cut(
                            c,
                            Strip(
                                D(
                                    $"M{k * (120 + i * 34)} {10 - i * 14} Q{k * (146 + i * 34)} 44 {k * (124 + i * 34)} {82 + i * 10}"
                                ),
                                9
                            ),
                            Colour.Cream,
                            3
                        );
            }
        );
}
