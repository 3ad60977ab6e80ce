namespace Corvanta.Look.Classic.MoonCode;

/// <summary>Moon code game: astronaut, loudspeaker, code display, writing slate.</summary>
public static class MoonParts
{
    public static readonly Figure Astro = MakeAstro();

    /// <summary>
    /// Hamster in a space suit, 330 high. Shell = trim. Joints: body, legL, legR, armL, armR, head.
    /// </summary>
    static Figure MakeAstro()
    {
        const string suit = "#F7EFE2";
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q6 32 0 64"), 36), Tone(suit, -.06f), 4, Stripes(Tone(suit, -.2f), 4, 15, 90, .4f));
            Cut(c, Strip(D("M-16 62 H16"), 14), p.Shell, 2);
            Cut(c, Join(Oval(0, 86, 20), Strip(D("M0 80 L20 70"), 14)), p.Shell, 3);
            Brad(c, 0, 0, 5);
        }
        void Leg(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 -60 V-18"), 46), Tone(suit, -.1f), 4);
            Cut(c, D("M-34 2 Q-36 -32 0 -34 Q38 -32 37 2Z"), p.Shell, 4);
            Cut(c, Box(-35, -6, 73, 11, 5), Colour.Ink, 2);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add("legL", "root", -36, 0, -2, Leg)
            .Add("legR", "root", 38, 0, -1, Leg)
            .Add(
                "pack",
                "body",
                0,
                0,
                -3,
                (c, p) =>
                    Cut(
                        c,
                        Box(-84, -130, 168, 130, 26),
                        Tone(p.Shell, -.25f),
                        5,
                        Stripes(Tone(p.Shell, .1f), 5, 24, 90, .5f)
                    )
            )
            .Add(
                "body",
                "root",
                0,
                -46,
                0,
                (c, p) =>
                {
                    Cut(c, Blob(0, -136, 56, -126, 74, -64, 64, 6, 0, 16, -64, 6, -74, -64, -56, -126), suit, 7);
                    Cut(c, Box(-40, -84, 80, 58, 10), p.Shell, 3);
                    foreach (var (x, k) in new[] { (-20f, Colour.Marigold), (2f, Colour.Coral), (24f, Colour.Teal) })
                        Cut(c, Oval(x, -68, 8), k, 2);
                    Cut(c, Box(-30, -50, 60, 12, 5), Colour.Cream, 1.5f);
                }
            )
            .Add("armL", "body", -68, -108, 3, Arm, 28)
            .Add("armR", "body", 68, -108, 4, Arm, -28)
            .Add(
                "head",
                "body",
                0,
                -122,
                5,
                (c, p) =>
                {
                    Cut(c, Oval(0, -70, 124, 112), suit, 8);
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Oval(k * 122, -70, 20, 30), p.Shell, 4);
                    }
                    Cut(c, Strip(D("M78 -150 Q96 -196 84 -220"), 7), Colour.Kraft, 3);
                    Cut(c, Oval(84, -226, 13), Colour.Coral, 3);
                    Hole(
                        c,
                        Oval(0, -66, 102, 90),
                        "#4D6C8F",
                        9,
                        () =>
                        {
                            foreach (int k in new[] { -1, 1 })
                            {
                                Cut(c, Oval(k * 52, -122, 24), Tone(Colour.Kraft, -.05f), 3);
                                Cut(c, Oval(k * 51, -118, 13), Colour.Rose, 1.5f);
                            }
                            Cut(
                                c,
                                Blob(0, -132, 56, -120, 82, -60, 60, 6, 0, 20, -60, 6, -82, -60, -56, -120),
                                Tone(Colour.Kraft, .08f),
                                5
                            );
                            Cut(
                                c,
                                Blob(0, -84, 26, -76, 66, -50, 56, 6, 0, 14, -56, 6, -66, -50, -26, -76),
                                Colour.Cream,
                                2
                            );
                            Faces.WideFace(c, 0, -66, 14, p, 33, 2.2f, 1f);
                            Cut(c, Oval(p.Lx * 8, -50 + p.Ly * 7, 9, 7), Colour.Coral, 2, null, .2f);
                        }
                    );
                    Fill(
                        c,
                        D("M-84 -90 C-78 -134 -40 -154 0 -154 C-30 -140 -54 -116 -62 -84 C-68 -70 -86 -76 -84 -90Z"),
                        Colour.Cream,
                        .5f
                    );
                    Ink(c, Oval(0, -66, 102, 90), Colour.Cream, 5, .8f);
                }
            );
    }

    /// <summary>Loudspeaker on a mast; light "", "green" or "red"; talk 0..1 opens the cone.</summary>
    public static void Speaker(
        SKCanvas c,
        float x,
        float y,
        float h,
        string light = "",
        float talk = 1,
        string col = Colour.Teal
    )
    {
        Ground(c, x, y, 150);
        Cut(c, Poly(6, x - 70, y, x - 40, y - 34, x + 40, y - 34, x + 70, y), Tone(col, -.3f), 6);
        Cut(c, Box(x - 12, y - h, 24, h - 20, 4), Colour.Kraft, 6, Wood(Colour.Bark, 7, .4f, true));
        At(
            c,
            x,
            y - h,
            1,
            () =>
            {
                Cut(c, Box(-112, -120, 224, 218, 40), col, 11, Dots(Tone(col, .25f), 4, 28, .4f));
                Cut(c, Oval(0, 4, 84), Colour.Cream, 4);
                Hole(
                    c,
                    Oval(0, 4, 70),
                    "#2A3550",
                    8,
                    () =>
                    {
                        for (int i = 3; i > 0; i--)
                            Ink(c, Oval(0, 4, i * 17 + talk * 5), Colour.Egg, 4, .45f);
                    }
                );
                Cut(c, Oval(0, 4, 20 + talk * 8), Colour.Coral, 5);
                foreach (
                    var (k, on, lit) in new[] { (-1, light == "red", Colour.Coral), (1, light == "green", Colour.Leaf) }
                )
                {
                    if (on)
                        Backdrop.Glow(c, k * 70, -92, 80, .6f);
                    Cut(c, Oval(k * 70, -92, 17), on ? Tone(lit, .25f) : Tone(lit, -.4f), 3);
                }
                if (talk > 0)
                    foreach (int k in new[] { -1, 1 })
                        for (int i = 0; i < 2; i++)
                            Cut(
                                c,
                                Strip(
                                    D(
                                        $"M{k * (136 + i * 30)} {-30 - i * 14} Q{k * (158 + i * 34)} 4 {k * (136 + i * 30)} {38 + i * 14}"
                                    ),
                                    11
                                ),
                                Colour.Cream,
                                4
                            );
            }
        );
    }

    /// <summary>Code display: one window per digit. state[i]: 0 empty, 1 written, 2 right, 3 wrong.</summary>
    public static void Display(
        SKCanvas c,
        float x,
        float y,
        string code,
        int[] state,
        int hot = -1,
        float g = 190,
        string col = Colour.Plum
    )
    {
        int n = state.Length;
        Cut(
            c,
            Box(x - n * g / 2 - 36, y - 122, n * g + 72, 244, 36),
            col,
            13,
            Stripes(Tone(col, .16f), 5, 44, 0, .35f)
        );
        for (int i = 0; i < n; i++)
        {
            float sx = x + (i - (n - 1) / 2f) * g;
            GameParts.Slot(c, sx, y, 160, 186, state[i] == 2 ? "#FFE6A8" : "#241B40", i == hot, 22);
            if (state[i] > 0)
                Word(
                    c,
                    code[i].ToString(),
                    sx,
                    y + 62,
                    174,
                    state[i] == 2 ? Colour.Coral
                        : state[i] == 3 ? "#A99BB0"
                        : Colour.Cream,
                    lift: 3
                );
        }
        foreach (int k in new[] { -1, 1 })
            for (int j = -1; j < 2; j += 2)
                Brad(c, x + k * (n * g / 2 + 16), y + j * 96, 8);
    }

    /// <summary>Slate for the finger; inside draws round its middle.</summary>
    public static void Slate(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        Action inside,
        string frame = Colour.Marigold,
        string slate = "#27404F"
    )
    {
        Cut(
            c,
            Poly(
                40,
                $"{x - w / 2 - 40} {y - h / 2 - 40}, {x + w / 2 + 40} {y - h / 2 - 36}, "
                    + $"{x + w / 2 + 34} {y + h / 2 + 40}, {x - w / 2 - 36} {y + h / 2 + 36}"
            ),
            frame,
            15,
            Dots(Tone(frame, .3f), 5, 40, .5f)
        );
        Hole(
            c,
            Box(x - w / 2, y - h / 2, w, h, 30),
            slate,
            10,
            () =>
            {
                Fill(
                    c,
                    Blob(x - w * .4f, y - h * .2f, x, y - h * .4f, x + w * .4f, y, x, y + h * .3f),
                    Colour.Cream,
                    .06f,
                    26
                );
                c.Save();
                c.Translate(x, y);
                inside();
                c.Restore();
            }
        );
        foreach (int k in new[] { -1, 1 })
            for (int j = -1; j < 2; j += 2)
                Brad(c, x + k * (w / 2 + 18), y + j * (h / 2 + 18), 9);
    }

    /// <summary>Rocket on its pad; fire &gt; 0 = taking off. 230 × 420.</summary>
    public static void Booster(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        string trim,
        float fire = 0,
        bool ready = false
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                if (fire == 0)
                {
                    Ground(c, 0, 0, 240);
                    foreach (int k in new[] { -1, 1 })
                        Cut(c, Strip(D($"M{k * 44} -70 L{k * 92} -4"), 15), Colour.Kraft, 5);
                }
                else
                {
                    Cut(c, D($"M-52 -50 Q-70 {60 * fire} 0 {190 * fire} Q70 {60 * fire} 52 -50Z"), Colour.Coral, 6);
                    Cut(c, D($"M-32 -50 Q-40 {40 * fire} 0 {120 * fire} Q40 {40 * fire} 32 -50Z"), Colour.Marigold, 4);
                }
                foreach (int k in new[] { -1, 1 })
                    Cut(
                        c,
                        D($"M{k * 50} -190 Q{k * 118} -150 {k * 112} -28 Q{k * 80} -60 {k * 46} -60Z"),
                        trim,
                        6,
                        Stripes(Tone(trim, -.25f), 4, 18, 0, .4f)
                    );
                Cut(c, D("M-46 -66 L-58 -32 H58 L46 -66Z"), Colour.Plum, 5);
                Cut(
                    c,
                    D("M-56 -62 C-96 -170 -88 -320 0 -420 C88 -320 96 -170 56 -62Z"),
                    col,
                    9,
                    Stripes(Tone(col, -.1f), 4, 34, 0, .4f)
                );
                Cut(
                    c,
                    And(
                        D("M-56 -62 C-96 -170 -88 -320 0 -420 C88 -320 96 -170 56 -62Z"),
                        D("M-120 -318 Q0 -290 120 -318 V-500 H-120Z")
                    ),
                    trim,
                    4,
                    null,
                    .3f
                );
                Cut(c, Oval(0, -222, 48), trim, 4);
                Hole(
                    c,
                    Oval(0, -222, 36),
                    ready ? "#FFE7A8" : "#35365E",
                    6,
                    ready
                        ? () =>
                        {
                            Faces.Eye(c, -12, -226, 7, "happy");
                            Faces.Eye(c, 14, -226, 7, "happy");
                            Faces.Lips(c, 1, -212, 7, "open");
                        }
                        : null
                );
                for (int i = -1; i <= 1; i++)
                    Brad(c, i * 26, -112, 5);
            }
        );
}
