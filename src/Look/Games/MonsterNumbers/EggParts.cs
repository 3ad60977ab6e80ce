namespace Corvanta.Look.Games.MonsterNumbers;

/// <summary>Eggs, nests and flower cups, and the fairy.</summary>
public static class EggParts
{
    public static readonly Figure Fairy = MakeFairy();

    /// <summary>
    /// Look "monster" (fur tuft, horns) or "fairy" (leaf cap). (x, y) = foot; 168 wide, 210 high. 170 × 220.
    /// </summary>
    public static void Egg(
        SKCanvas c,
        float x,
        float y,
        float s,
        string look,
        string t,
        string col,
        float rot = 0,
        bool hi = false,
        float lift = 8,
        int kind = 0
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                var e = D(
                    "M0 -214 C56 -212 86 -128 84 -78 C82 -24 46 0 0 0 C-46 0 -82 -24 -84 -78 C-86 -128 -56 -212 0 -214Z"
                );
                if (look == "monster")
                {
                    foreach (int k in new[] { -1, 1 })
                        Cut(
                            c,
                            D($"M{k * 26} -192 Q{k * 66} -200 {k * 58} -246 Q{k * 34} -222 {k * 8} -208Z"),
                            Colour.Marigold,
                            4
                        );
                }
                Cut(
                    c,
                    e,
                    col,
                    lift,
                    kind switch
                    {
                        0 => Dots(Tone(col, .35f), 9, 44, .7f),
                        1 => Stripes(Tone(col, .35f), 13, 40, 90, .6f),
                        _ => Leaves(Tone(col, .4f), 40, .7f),
                    }
                );
                if (look == "fairy")
                {
                    Cut(
                        c,
                        And(
                            e,
                            D(
                                "M-100 -230 H100 V-150 L74 -120 L50 -150 L26 -116 L0 -150 L-26 -116 L-50 -150 L-74 -120 L-100 -150Z"
                            )
                        ),
                        Colour.Moss,
                        3,
                        null,
                        .4f
                    );
                    Cut(c, Strip(D("M0 -210 Q2 -232 18 -238"), 9), Colour.Moss, 3);
                }
                if (t != "")
                    GameParts.LetterDisc(c, t, 0, -82, 60, hi, 4);
            }
        );

    /// <summary>The empty place of an egg. 180 × 220.</summary>
    public static void EggPlace(
        SKCanvas c,
        float x,
        float y,
        float s,
        string look,
        string deep,
        bool glow = false,
        string rim = "#FFE9B0"
    ) =>
        GameParts.Ghost(
            c,
            x,
            y,
            200 * s + 60,
            270 * s + 150,
            deep,
            k => Egg(k, 0, 0, s, look, "", Colour.Coral),
            glow ? 9 : 0,
            rim
        );

    /// <summary>A nest of twigs; `eggs` draws between its back and its front. w = width.</summary>
    public static void Nest(
        SKCanvas c,
        float x,
        float y,
        float w,
        Action? eggs,
        string col = Colour.Bark,
        int seed = 1
    ) =>
        At(
            c,
            x,
            y,
            w / 400,
            () =>
            {
                Cut(c, Oval(0, -74, 196, 46), Tone(col, -.35f), 8);
                Cut(c, Oval(0, -70, 172, 34), "#3A2540", 2);
                c.Save();
                c.Scale(400 / w);
                eggs?.Invoke();
                c.Restore();
                var r = new Random(seed);
                Cut(c, D("M-204 -78 Q0 -20 204 -78 Q186 12 90 24 H-90 Q-186 12 -204 -78Z"), col, 10);
                for (int i = 0; i < 15; i++)
                {
                    float a = -200 + r.Next(120);
                    float yy = -66 + i * 5.4f;
                    float e = 60 + r.Next(150);
                    Cut(
                        c,
                        Strip(D($"M{a} {yy - 14} Q{(a + e) / 2} {yy + 34} {e} {yy - 10 + r.Next(14)}"), 13),
                        Tone(i % 3 == 0 ? Colour.Kraft : col, (i % 4) * .08f - .04f),
                        4,
                        null,
                        1.4f
                    );
                }
                foreach (var (a, b, q) in new[] { (-150f, -50f, -60f), (120f, -40f, 50f), (40f, 10f, 20f) })
                    Cut(c, Move(Faces.Feather(52, 14), a, b, 1, q), Colour.Leaf, 4);
            }
        );

    /// <summary>Fairy: dragonfly wings, flower hat. Shell = petal dress, Costume = wing colour.</summary>
    static Figure MakeFairy()
    {
        const string skin = "#D79C74";
        const string hair = "#5B3C66";
        void Wing(SKCanvas c, Pose p)
        {
            Cut(
                c,
                Faces.Feather(176, 40),
                Tone(p.Costume == "" ? Colour.Egg : p.Costume, .3f),
                5,
                (k, b) =>
                    Ink(
                        k,
                        D("M0 0 V150 M0 50 L22 90 M0 50 L-22 90 M0 90 L18 126 M0 90 L-18 126"),
                        Colour.Teal,
                        2.4f,
                        .5f
                    )
            );
        }
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q5 26 0 52"), 16), skin, 3);
            Cut(c, Oval(0, 58, 11), skin, 2);
            Brad(c, 0, 0, 4);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add("w1", "body", -14, -74, -5, Wing, 118)
            .Add("w2", "body", 14, -74, -5, Wing, -118)
            .Add("w3", "body", -12, -66, -4, Wing, 76)
            .Add("w4", "body", 12, -66, -4, Wing, -76)
            .Add(
                "legs",
                "body",
                0,
                0,
                -2,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Strip(D($"M{k * 14} -10 Q{k * 20} 14 {k * 14} 34"), 14), skin, 3);
                        Cut(c, Oval(k * 18, 40, 17, 11), Colour.Moss, 3);
                    }
                }
            )
            .Add(
                "body",
                "root",
                0,
                -50,
                0,
                (c, p) =>
                {
                    Cut(c, D("M-20 -92 Q0 -100 20 -92 L30 -44 H-30Z"), Colour.Moss, 3);
                    foreach (var (a, k) in new[] { (44f, -.14f), (-44f, -.14f), (22f, 0f), (-22f, 0f), (0f, .14f) })
                        Cut(c, Move(Faces.Feather(72, 24), 0, -56, 1, a), Tone(p.Shell, k), 4);
                }
            )
            .Add("armL", "body", -22, -84, 3, Arm, 34)
            .Add("armR", "body", 22, -84, 4, Arm, -34)
            .Add(
                "head",
                "body",
                0,
                -88,
                5,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                        Cut(c, Oval(k * 58, -56, 26, 29), hair, 4);
                    Cut(c, Oval(0, -56, 68, 62), hair, 5);
                    Cut(c, Blob(0, -104, 42, -94, 58, -52, 44, -12, 0, 2, -44, -12, -58, -52, -42, -94), skin, 4);
                    Faces.Face(c, 0, -46, 12, p, 1.95f, 1.9f, 1f);
                    Cut(c, D("M-58 -54 Q-54 -108 0 -110 Q54 -108 58 -54 Q36 -82 6 -86 Q-20 -74 -58 -54Z"), hair, 3);
                }
            )
            .Add(
                "hat",
                "head",
                0,
                -104,
                6,
                (c, p) =>
                {
                    foreach (var (a, k) in new[] { (-62f, -.1f), (62f, -.1f), (-32f, 0f), (32f, 0f), (0f, .12f) })
                        Cut(c, Move(Faces.Feather(48, 17), 0, -36, 1, a), Tone(p.Shell, k), 3);
                    Cut(c, Strip(D("M0 -34 Q-2 -52 12 -58"), 8), Colour.Moss, 3);
                }
            );
    }

    /// <summary>Tall flower that serves as an egg cup; (x, y) = foot, h = height of the cup's rim.</summary>
    public static void FlowerCup(SKCanvas c, float x, float y, float h, string petal, Action? egg, float lean = 0)
    {
        Cut(c, Strip(D($"M{x} {y} Q{x + lean * 2} {y - h * .5f} {x + lean} {y - h + 40}"), 17), Colour.Moss, 6);
        foreach (int k in new[] { -1, 1 })
            Cut(
                c,
                Move(Faces.Feather(130, 30), x + lean * .7f, y - h * (k < 0 ? .3f : .42f), 1, k * 118),
                k < 0 ? Colour.Leaf : Tone(Colour.Moss, .1f),
                6,
                (q, b) => { }
            );
        At(
            c,
            x + lean,
            y - h,
            1,
            () =>
            {
                foreach (var (a, k) in new[] { (-126f, -.2f), (126f, -.2f), (-150f, -.12f), (150f, -.12f) })
                    Cut(c, Move(Faces.Feather(124, 38), 0, 72, 1, a), Tone(petal, k), 5);
                egg?.Invoke();
                foreach (var (a, k) in new[] { (-118f, .06f), (118f, .06f), (-146f, .16f), (146f, .16f) })
                    Cut(
                        c,
                        Move(Faces.Feather(84, 32), 0, 96, 1, a),
                        Tone(petal, k),
                        6,
                        Stripes(Tone(petal, .35f), 3, 16, 0, .3f)
                    );
                Cut(c, Oval(0, 96, 34, 22), Colour.Moss, 4);
            }
        );
    }
}
