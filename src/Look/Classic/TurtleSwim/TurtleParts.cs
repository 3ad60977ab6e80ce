using Corvanta.Look.Classic.BunnyGarden;

namespace Corvanta.Look.Classic.TurtleSwim;

/// <summary>
/// Turtle swim: patchwork turtle, clam with its picture, octopus and word bubbles, seaweed, puffer fish;
/// babies on the shore.
/// </summary>
public static class TurtleParts
{
    static readonly string[] patch =
    [
        Colour.Coral,
        Colour.Marigold,
        Colour.Rose,
        Colour.Cream,
        Colour.Teal,
        Tone(Colour.Marigold, -.2f),
    ];

    /// <summary>
    /// Swims to the right; joints: head, flip1, flip2 (near), flip3, flip4 (far). Middle of the shell at (0, 0),
    /// 420 wide.
    /// </summary>
    public static readonly Figure Turtle = MakeTurtle();

    static Figure MakeTurtle()
    {
        const string skin = "#9CBF5A";
        void Flip(SKCanvas c, float l, float k)
        {
            Cut(
                c,
                D($"M-22 -8 C-70 {l * .4f} -66 {l * .9f} -38 {l} C0 {l * .86f} 26 {l * .4f} 24 -4Z"),
                Tone(skin, k),
                6,
                Dots(Tone(skin, k - .18f), 7, 26, .5f)
            );
            Brad(c, 0, 4, 6);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add("flip3", "root", 84, 30, -4, (c, p) => Flip(c, 130, -.26f), -14)
            .Add("flip4", "root", -96, 36, -4, (c, p) => Flip(c, 90, -.26f), 20)
            .Add("tail", "root", -166, 34, -3, (c, p) => Cut(c, Poly(5, 14, -14, -40, 10, 14, 16), Tone(skin, -.1f), 3))
            .Add(
                "shell",
                "root",
                0,
                0,
                0,
                (c, p) =>
                {
                    Cut(c, D("M-176 44 Q0 92 170 44 Q150 84 0 88 Q-150 84 -176 44Z"), Tone(Colour.Sand, -.05f), 5);
                    var s = D("M-178 46 C-170 -70 -90 -132 0 -134 C92 -132 162 -70 172 46 Q0 84 -178 46Z");
                    Cut(c, s, Colour.Bark, 9);
                    float[][] q =
                    [
                        [-150, 34, -136, -28, -78, -36, -60, 48],
                        [-48, 52, -66, -38, 6, -50, 24, 54],
                        [36, 53, 18, -50, 92, -40, 104, 46],
                        [116, 42, 106, -34, 140, -14, 156, 34],
                        [-126, -44, -88, -94, -34, -112, -12, -60, -74, -48],
                        [-22, -116, 0, -122, 62, -112, 86, -52, 12, -60, 0, -66],
                        [74, -106, 116, -72, 134, -36, 98, -48],
                    ];
                    for (int i = 0; i < q.Length; i++)
                    {
                        var k = patch[i % 6];
                        Cut(
                            c,
                            And(s, Poly(9, q[i])),
                            k,
                            3,
                            i % 3 == 0 ? Dots(Tone(k, .4f), 5, 22, .7f)
                                : i % 3 == 1 ? Check(Tone(k, -.3f), 22, .3f)
                                : Stripes(Tone(k, .35f), 5, 18, 30, .6f)
                        );
                    }
                    Cut(
                        c,
                        Strip(D("M-178 46 Q0 86 172 46"), 17),
                        Colour.Cream,
                        4,
                        Stripes(Colour.Coral, 7, 24, 0, .7f)
                    );
                }
            )
            .Add("flip2", "root", -104, 52, 2, (c, p) => Flip(c, 100, -.04f), 26)
            .Add("flip1", "root", 88, 50, 3, (c, p) => Flip(c, 150, 0), -6)
            .Add(
                "head",
                "root",
                158,
                26,
                -1,
                (c, p) =>
                {
                    Cut(c, Strip(D("M-40 14 Q10 20 46 -16"), 62), Tone(skin, -.08f), 5);
                    Cut(
                        c,
                        Blob(70, -112, 126, -96, 152, -46, 134, 4, 74, 22, 14, 4, -4, -46, 18, -96),
                        skin,
                        7,
                        Dots(Tone(skin, -.18f), 6, 34, .4f)
                    );
                    Faces.Face(c, 76, -46, 17, p, 1.95f, 1.8f, 1.15f);
                    Cut(
                        c,
                        D("M4 -78 Q24 -132 76 -134 Q130 -132 146 -78 Q76 -106 4 -78Z"),
                        Colour.Teal,
                        5,
                        Stripes(Colour.Cream, 8, 26, 0, .7f)
                    );
                    Cut(c, Oval(76, -134, 11), Colour.Marigold, 3);
                }
            );
    }

    /// <summary>Baby turtle seen from the front; hatch 0..1: in its egg shell. 210 × 130.</summary>
    public static void Baby(SKCanvas c, float x, float y, float s, int i, Pose p, float hatch = 1) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 130);
                string skin = i % 2 == 0 ? "#9CBF5A" : "#7FB08A";
                string k = patch[i % 6];
                if (hatch >= 1)
                {
                    foreach (int u in new[] { -1, 1 })
                        Cut(c, Move(Oval(0, 0, 34, 15), u * 74, -12, 1, u * 14), Tone(skin, -.1f), 4);
                    Cut(
                        c,
                        D("M-80 -6 C-82 -98 -42 -126 0 -126 C42 -126 82 -98 80 -6 Q0 18 -80 -6Z"),
                        k,
                        6,
                        i % 2 == 0 ? Dots(Tone(k, .4f), 6, 26, .7f) : Check(Tone(k, -.3f), 24, .3f)
                    );
                }
                Cut(c, Blob(0, -90, 40, -78, 52, -42, 38, -8, 0, 2, -38, -8, -52, -42, -40, -78), skin, 6);
                Faces.Face(c, 0, -50, 13, p, 1.7f, 1.7f);
                if (hatch < 1)
                {
                    Cut(
                        c,
                        Poly(
                            3,
                            "-62 -44, -44 -26, -28 -44, -10 -24, 8 -42, 26 -24, 44 -44, 62 -28, 56 2, 30 18, "
                                + "-30 18, -56 2"
                        ),
                        Colour.Cream,
                        6,
                        Dots(k, 6, 26, .7f)
                    );
                    Cut(
                        c,
                        Poly(
                            3,
                            "-44 -84, -30 -72, -14 -86, 4 -72, 20 -86, 36 -74, 46 -88, 30 -116, 0 -126, " + "-30 -114"
                        ),
                        Colour.Cream,
                        5,
                        Dots(k, 6, 26, .7f)
                    );
                }
            }
        );

    /// <summary>Open clam; its picture lies on the pearl cushion. lid 0..1. 410 × 400.</summary>
    public static void Clam(
        SKCanvas c,
        float x,
        float y,
        float s,
        string pic,
        float lid = 1,
        string col = Colour.Rose
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 400);
                At(
                    c,
                    0,
                    -70,
                    1,
                    () =>
                    {
                        c.Scale(1, .25f + .75f * lid);
                        Cut(
                            c,
                            D(
                                "M-170 20 C-240 -120 -190 -270 -120 -262 Q-96 -320 -44 -292 Q0 -340 44 -292 Q96 -320 120 -262 C190 -270 240 -120 170 20 Q0 50 -170 20Z"
                            ),
                            col,
                            11,
                            (k, b) =>
                            {
                                for (int i = -3; i <= 3; i++)
                                    Ink(k, D($"M{i * 14} 20 Q{i * 40} -140 {i * 52} -280"), Tone(col, -.18f), 7, .5f);
                            }
                        );
                        Cut(
                            c,
                            D(
                                "M-136 14 C-186 -100 -150 -212 -104 -212 Q-80 -250 -38 -234 Q0 -264 38 -234 Q80 -250 104 -212 C150 -212 186 -100 136 14 Q0 34 -136 14Z"
                            ),
                            Tone(col, .6f),
                            3
                        );
                    }
                );
                if (lid > .5f)
                    Sticker(c, pic, 0, -176, 186, 0, 8);
                Cut(
                    c,
                    D("M-196 -84 Q-100 -58 0 -58 Q100 -58 196 -84 Q206 -10 120 2 Q0 22 -120 2 Q-206 -10 -196 -84Z"),
                    Tone(col, -.08f),
                    11,
                    (k, b) =>
                    {
                        for (int i = -4; i <= 4; i++)
                            Ink(k, D($"M{i * 44} -80 Q{i * 30} -30 {i * 20} 10"), Tone(col, -.3f), 7, .5f);
                    }
                );
                foreach (var i in new[] { -2, -1, 0, 1, 2 })
                    Cut(c, Oval(i * 70, -74 + MathF.Abs(i) * -3, 40, 15), Tone(col, .35f), 4);
            }
        );

    /// <summary>Word bubble. state 0 waiting, 1 lit, 2 grey and dead. Touch target 2r.</summary>
    public static void Bubble(SKCanvas c, string t, float x, float y, float r, int state = 0)
    {
        if (state == 1)
            GardenParts.Halo(c, x, y, r * 1.32f, Colour.Marigold, 6);
        Cut(
            c,
            Oval(x, y, r),
            state == 2 ? "#8FA6A0" : "#BFE6DC",
            9,
            Prints.Ripples(Colour.Cream, 60, state == 2 ? .2f : .5f)
        );
        Cut(c, Oval(x, y, r * .86f), state == 2 ? "#B7C0B8" : Colour.Cream, 2);
        Fill(
            c,
            Move(D("M-20 4 Q-12 -22 16 -26 Q4 -10 -4 8 Q-12 14 -20 4Z"), x - r * .58f, y - r * .58f, r / 80),
            "#FFFFFF",
            .75f
        );
        if (t == "")
            return;
        using var f = Font(r * .8f);
        float z = MathF.Min(r * .8f, r * .8f * r * 1.5f / f.MeasureText(t));
        Word(
            c,
            t,
            x,
            y + z * .32f,
            z,
            state == 2 ? "#7A7A80"
                : state == 1 ? Colour.Coral
                : Colour.Ink,
            lift: 2
        );
    }

    /// <summary>Octopus behind the clam; puff 0..1 = cheeks full, it blows. 430 × 320.</summary>
    public static void Octopus(SKCanvas c, float x, float y, float s, Pose p, float puff = 0, string col = "#B4556A") =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                for (int i = -3; i <= 3; i++)
                    if (i != 0)
                    {
                        Cut(
                            c,
                            Strip(D($"M{i * 22} -40 Q{i * 62} -10 {i * 66} 26 Q{i * 66} 54 {i * 48} 50"), 30),
                            Tone(col, i % 2 == 0 ? -.14f : -.04f),
                            5
                        );
                        foreach (float t in new[] { 4f, 26f })
                            Cut(c, Oval(i * 65, t, 6), Colour.Rose, 1.5f, null, .2f);
                    }
                Cut(
                    c,
                    Blob(
                        "0 -236, 78 -210, 108 -136, 92 -52, 40 -24, 0 -20, -40 -24, -92 -52, -108 -136, " + "-78 -210"
                    ),
                    col,
                    9,
                    Dots(Tone(col, .2f), 9, 48, .45f)
                );
                foreach (int k in new[] { -1, 1 })
                    if (puff > 0)
                        Cut(c, Oval(k * 52, -78, 25 + 12 * puff), Tone(col, .2f), 4);
                Faces.Face(c, 0, -122, 19, p, 1.9f, 2.2f, puff > 0 ? .8f : 1.1f);
                Cut(
                    c,
                    D("M-82 -198 Q-60 -252 0 -258 Q60 -252 82 -198 Q0 -226 -82 -198Z"),
                    Colour.Marigold,
                    5,
                    Dots(Colour.Cream, 6, 26, .8f)
                );
                Cut(c, Scallop(62, -216, 24, 6, .2f), Colour.Cream, 4);
                Cut(c, Oval(62, -216, 8), Colour.Coral, 2);
            }
        );

    /// <summary>Seaweed that the turtle eats; eaten 0..1. 120 × 300.</summary>
    public static void Weed(SKCanvas c, float x, float y, float s, string col, float sway = 0, float eaten = 0) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                int n = (int)(6 * (1 - eaten));
                for (int i = 0; i < n; i++)
                {
                    float u = -26 - i * 44;
                    float dx = MathF.Sin(i * 1.1f + sway) * 12;
                    foreach (int k in new[] { -1, 1 })
                        Cut(
                            c,
                            D(
                                $"M{dx} {u + 16} Q{dx + k * 20} {u - 34} {dx + k * (58 - i * 5)} {u - 36} Q{dx + k * (50 - i * 5)} {u + 8} {dx} {u + 16}Z"
                            ),
                            Tone(col, i % 2 * .14f),
                            4
                        );
                }
                if (n > 0)
                    Cut(
                        c,
                        Strip(
                            D($"M0 8 Q{MathF.Sin(sway) * 20} {-n * 20} {MathF.Sin(n * 1.1f + sway) * 12} {-n * 44}"),
                            10
                        ),
                        Tone(col, -.2f),
                        3
                    );
            }
        );

    /// <summary>A puffer fish. 210 × 180.</summary>
    public static void Puffer(SKCanvas c, float x, float y, float s, Pose p, bool flip = false) =>
        At(
            c,
            x,
            y,
            s,
            0,
            flip,
            () =>
            {
                Cut(c, Star(0, 0, 92, 15, .8f, 4, 3), Colour.Marigold, 7);
                Cut(c, Oval(0, 0, 72), Tone(Colour.Marigold, .22f), 4, Dots(Colour.Coral, 6, 30, .4f));
                Cut(c, Poly(6, 76, -8, 124, -34, 116, 0, 124, 34, 76, 10), Colour.Coral, 5);
                Faces.Face(c, -14, -14, 15, p, 1.8f, 2f, .8f);
                Cut(c, Move(D("M0 0 Q34 -14 42 14 Q20 26 0 0Z"), 34, 26), Colour.Coral, 4);
            }
        );

    /// <summary>A starfish. 120 × 110.</summary>
    public static void StarFish(SKCanvas c, float x, float y, float s, string col = Colour.Coral) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(c, Star(0, 0, 70, 5, .5f, -90, 18), col, 6, Dots(Tone(col, .35f), 5, 18, .8f));
                Faces.Face(c, 0, -4, 9, new Pose { Eyes = "happy" }, 1.5f, 1.8f);
            }
        );

    /// <summary>A branching coral. 190 × 250.</summary>
    public static void Coral(SKCanvas c, float x, float y, float s, string col, bool flip = false) =>
        At(
            c,
            x,
            y,
            s,
            0,
            flip,
            () =>
                Cut(
                    c,
                    Join(
                        Strip(D("M0 10 C-6 -60 10 -120 -10 -200"), 40),
                        Strip(D("M0 -60 C50 -80 60 -120 56 -166"), 32),
                        Strip(D("M-4 -100 C-56 -110 -70 -150 -66 -186"), 30),
                        Strip(D("M50 -110 C84 -110 100 -130 98 -150"), 24)
                    ),
                    col,
                    8,
                    Dots(Tone(col, .3f), 6, 22, .6f)
                )
        );
}
