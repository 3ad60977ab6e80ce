namespace Corvanta.Look.Games.FairySounds;

/// <summary>Fairy, sound buds and birches.</summary>
public static class FairyParts
{
    /// <summary>
    /// Fairy with two pairs of wings; feet at (x, y), 330 high. Let her sit, stand or hang on a thread. 290 ×
    /// 340.
    /// </summary>
    public static void Fairy(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        string dress = Colour.Marigold,
        string hair = Colour.Coral,
        string skin = "#B77B56",
        float flap = 0,
        float wand = -128,
        bool flip = false,
        float rot = 0
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            flip,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                {
                    At(
                        c,
                        k * 12,
                        -150,
                        1,
                        k * flap,
                        () =>
                        {
                            Cut(
                                c,
                                Move(Faces.Feather(150, 56), 0, 0, 1, k * -118),
                                Tone(Colour.Egg, .45f),
                                5,
                                Leaves(Colour.Egg, 34, .6f)
                            );
                            Cut(
                                c,
                                Move(Faces.Feather(112, 46), 0, 0, 1, k * -62),
                                Tone(Colour.Lilac, .4f),
                                4,
                                Leaves(Colour.Lilac, 30, .7f)
                            );
                        }
                    );
                    Cut(c, Strip(D($"M{k * 16} -60 L{k * 18} -14"), 14), skin, 3);
                    Cut(
                        c,
                        D(
                            $"M{k * 20 - 18} 0 Q{k * 20 - 18} -22 {k * 20} -22 Q{k * 20 + 20} -20 {k * 20 + 20 + k * 8} 0Z"
                        ),
                        Colour.Coral,
                        3
                    );
                }
                foreach (int i in new[] { -2, 2, -1, 1, 0 })
                    Cut(
                        c,
                        Move(Faces.Feather(112, 38), 0, -148, 1, i * -19),
                        Tone(dress, -.06f * Math.Abs(i)),
                        4,
                        Stripes(Tone(dress, -.2f), 2.4f, 13, 0, .3f)
                    );
                Cut(c, Blob(-26, -178, 26, -178, 32, -140, 0, -126, -32, -140), Tone(dress, -.2f), 3);
                At(
                    c,
                    -28,
                    -164,
                    1,
                    42,
                    () =>
                    {
                        Cut(c, Strip(D("M0 0 Q-4 24 0 48"), 14), skin, 3);
                        Cut(c, Oval(0, 54, 11), skin, 2);
                        Brad(c, 0, 0, 4.5f);
                    }
                );
                At(
                    c,
                    28,
                    -164,
                    1,
                    wand,
                    () =>
                    {
                        Cut(c, Strip(D("M0 54 L30 96"), 7), Colour.Kraft, 3);
                        Cut(c, Star(34, 104, 29, 5, .5f, 36), Colour.Marigold, 4);
                        Cut(c, Strip(D("M0 0 Q4 24 0 48"), 14), skin, 3);
                        Cut(c, Oval(0, 54, 11), skin, 2);
                        Brad(c, 0, 0, 4.5f);
                    }
                );
                At(
                    c,
                    0,
                    -232,
                    1,
                    () =>
                    {
                        Cut(c, Oval(4, -78, 34, 30), Tone(hair, -.12f), 5, Stripes(Tone(hair, -.35f), 3, 11, 20, .4f));
                        Cut(
                            c,
                            Blob(0, -78, 70, -60, 84, 0, 66, 48, 0, 40, -66, 48, -84, 0, -70, -60),
                            hair,
                            5,
                            Stripes(Tone(hair, -.25f), 3, 14, 0, .3f)
                        );
                        foreach (int k in new[] { -1, 1 })
                            Cut(c, D($"M{k * 60} -4 Q{k * 104} -30 {k * 108} -40 Q{k * 102} 8 {k * 62} 22Z"), skin, 3);
                        Cut(c, Blob(0, -58, 50, -46, 66, 2, 46, 44, 0, 54, -46, 44, -66, 2, -50, -46), skin, 5);
                        Cut(
                            c,
                            D("M-70 0 Q-66 -74 0 -74 Q66 -74 70 0 Q44 -30 6 -42 Q-30 -20 -70 0Z"),
                            hair,
                            4,
                            Stripes(Tone(hair, -.25f), 3, 14, 30, .3f)
                        );
                        Faces.WideFace(c, 0, 4, 12.5f, p, 26, 2.1f, .95f);
                        for (int i = -2; i <= 2; i++)
                        {
                            Cut(
                                c,
                                Scallop(i * 24, -66 + i * i * 5, 13, 5, .2f),
                                i % 2 == 0 ? Colour.Cream : Colour.Rose,
                                3
                            );
                            Cut(c, Oval(i * 24, -66 + i * i * 5, 4.4f), Colour.Marigold, 1, null, 0);
                        }
                    }
                );
            }
        );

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
        Cut(c, Strip(st, 15), Tone(Colour.Moss, lit ? .1f : -.1f), 5);
        float m = (foot + y + r) / 2;
        Cut(c, Move(Faces.Feather(r * .95f, r * .28f), x, m + 30, 1, -118), Colour.Moss, 4);
        Cut(c, Move(Faces.Feather(r * .8f, r * .26f), x, m + 70, 1, 122), Tone(Colour.Moss, .15f), 4);
        if (!lit)
        {
            foreach (int k in new[] { -1, 1, 0 })
                Cut(
                    c,
                    Move(Faces.Feather(r * 1.5f, r * .5f), x + k * r * .3f, y + r * .86f, 1, 180 + k * 14),
                    Tone(col, k == 0 ? .1f : -.16f),
                    5,
                    Stripes(Tone(col, -.3f), 3, 16, 0, .3f)
                );
            foreach (int k in new[] { -1, 1, 0 })
                Cut(
                    c,
                    Move(Faces.Feather(r * .8f, r * .36f), x + k * r * .26f, y + r * .9f, 1, 180 + k * 24),
                    Tone(Colour.Moss, k * .1f),
                    4
                );
            return;
        }
        Fill(c, Oval(x, y, r * 1.5f), "#FFE9B8", .3f, r * .3f);
        for (int i = 0; i < 9; i++)
            Cut(
                c,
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
        Cut(c, Oval(x, y, r * .96f), Tone(col, .3f), 5);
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
        Cut(
            c,
            t,
            col,
            lift,
            (k, b) =>
            {
                var r = new Random((int)x + 7);
                for (float y = 20; y < y1; y += 50 + r.Next(60))
                {
                    float a = x + lean * (1 - y / y1) + (r.NextSingle() - .5f) * w * .6f;
                    Fill(k, Oval(a, y, w * (.1f + r.NextSingle() * .16f), 5), mark, .5f);
                }
            }
        );
    }
}
