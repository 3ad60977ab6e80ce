namespace Corvanta.Look.Classic.TrashSorting;

/// <summary>
/// Coding robot of the rubbish land: screen with sockets, lever, funnels, code blocks, toys; gifts made of
/// rubbish.
/// </summary>
public static class CoderParts
{
    /// <summary>
    /// Code blocks: loop, count, into, find, equals, pile, a number, a colour ("red", "green", "blue", "purple")
    /// or a piece of rubbish. state 1 read now, 2 does not fit. 170 × 150.
    /// </summary>
    public static void Block(
        SKCanvas c,
        string t,
        float x,
        float y,
        float s = 1,
        int state = 0,
        float rot = 0,
        float lift = 8
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                var cols = new Dictionary<string, string>
                {
                    ["red"] = Colour.Coral,
                    ["green"] = "#7FB04A",
                    ["blue"] = "#3E86B8",
                    ["purple"] = "#8A5AA0",
                };
                bool word = t is "loop" or "count" or "into" or "find" or "equals" or "pile";
                string col = t switch
                {
                    "loop" => "#8A5AA0",
                    "count" => Colour.Teal,
                    "into" => Colour.Coral,
                    "find" => "#E09A2C",
                    "equals" => Colour.Moss,
                    "pile" => "#5D76B4",
                    _ => Colour.Cream,
                };
                if (state == 2)
                    col = "#B9AFC0";
                if (state == 1)
                    Cut(c, Star(0, 0, 116, 20, .86f, -84, 5), "#FFF1C4", 4);
                var b = Join(Box(-74, -74, 148, 148, 24), Oval(78, 0, 17));
                Cut(c, Minus(b, Oval(-72, 0, 18)), col, lift, word ? Dots(Tone(col, .22f), 4, 26, .5f) : null);
                if (!word)
                    Cut(c, Box(-54, -64, 118, 128, 17), cols.ContainsKey(t) ? "#F3E4CC" : "#DDEBE6", 1.5f);
                switch (t)
                {
                    case "loop":
                        Cut(
                            c,
                            Minus(Oval(2, 0, 46), Join(Oval(2, 0, 27), Poly(1, 2, 0, 70, -60, 70, 0))),
                            Colour.Cream,
                            3
                        );
                        Cut(c, Poly(4, 14, -6, 66, -6, 40, 30), Colour.Cream, 3);
                        break;
                    case "count":
                        for (int i = 0; i < 3; i++)
                        {
                            Cut(c, Strip(Line(-44, -34 + i * 34, 52, -34 + i * 34), 5), Colour.Cream, 1);
                            for (int j = 0; j <= i; j++)
                                Cut(
                                    c,
                                    Oval(-32 + j * 30, -34 + i * 34, 13),
                                    j == i ? Colour.Marigold : Colour.Cream,
                                    2
                                );
                        }
                        break;
                    case "into":
                        Cut(
                            c,
                            Poly(5, -13, -54, 19, -54, 19, -22, 38, -22, 3, 12, -32, -22, -13, -22),
                            Colour.Cream,
                            3
                        );
                        Cut(c, D("M-44 14 L-34 52 H40 L50 14 H34 L28 34 H-22 L-28 14Z"), Colour.Cream, 3);
                        break;
                    case "find":
                        Cut(c, Strip(D("M20 18 L46 46"), 19), Colour.Cream, 3);
                        Cut(c, Minus(Oval(-4, -8, 42), Oval(-4, -8, 26)), Colour.Cream, 3);
                        break;
                    case "equals":
                        foreach (int k in new[] { -18, 18 })
                            Cut(c, Box(-42, k - 10, 90, 20, 8), Colour.Cream, 3);
                        break;
                    case "pile":
                        foreach (
                            var (a, q) in new[]
                            {
                                (-30f, 28f),
                                (6f, 28f),
                                (42f, 28f),
                                (-12f, 0f),
                                (24f, 0f),
                                (6f, -28f),
                            }
                        )
                            Cut(c, Oval(a, q, 17), q < -20 ? Colour.Marigold : Colour.Cream, 2);
                        break;
                    default:
                        if (cols.TryGetValue(t, out var k2))
                            Cut(
                                c,
                                Move(
                                    D(
                                        "M0 -110 C40 -50 74 -14 74 30 C74 74 40 100 0 100 C-40 100 -74 74 -74 30 C-74 -14 -40 -50 0 -110Z"
                                    ),
                                    5,
                                    2,
                                    .46f
                                ),
                                k2,
                                4
                            );
                        else if (Rubbish.All.ContainsKey(t))
                            Rubbish.Draw(c, t, 4, 46, .82f);
                        else
                            Word(c, t, 4, 38, 108, lift: 3);
                        break;
                }
            }
        );

    /// <summary>A funnel for coding blocks; it can shake. 250 × 230.</summary>
    public static void Funnel(SKCanvas c, float x, float y, float s, string col, float shake = 0) =>
        At(
            c,
            x,
            y,
            s,
            shake,
            () =>
            {
                Cut(c, Box(-26, 90, 52, 120, 10), Tone(col, -.25f), 5, Stripes(Tone(col, .1f), 6, 20, 90, .5f));
                Cut(c, D("M-110 0 H110 L30 110 H-30Z"), col, 8, Stripes(Tone(col, .2f), 9, 36, 0, .4f));
                Cut(c, Box(-122, -18, 244, 32, 14), Tone(col, .2f), 6);
            }
        );

    /// <summary>
    /// The robot; (0, 0) = middle between its feet, 900 high, 760 wide. Returns nothing; sockets are Place(i).
    /// lever 0 up .. 1 down. arm = end of the suction hose, relative. lamps = blocks read so far. 1010 × 960.
    /// </summary>
    public static void Zovo(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        int sockets,
        float lever,
        SKPoint arm,
        int hot = -1,
        Action? tray = null,
        string col = "#F08A4B"
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                string d = Tone(col, -.28f);
                Ground(c, 0, 4, 760);
                Cut(
                    c,
                    Strip(
                        D(
                            $"M-330 -330 C-470 -420 -520 -260 {arm.X} {arm.Y - 120} Q{arm.X} {arm.Y - 70} {arm.X} {arm.Y - 40}"
                        ),
                        62
                    ),
                    "#5B5478",
                    9,
                    Stripes("#7A7398", 9, 24, 20, .8f)
                );
                Cut(
                    c,
                    D($"M{arm.X - 44} {arm.Y - 60} H{arm.X + 44} L{arm.X + 86} {arm.Y + 10} H{arm.X - 86}Z"),
                    Colour.Marigold,
                    8,
                    Stripes(Tone(Colour.Marigold, -.2f), 4, 22, 0, .5f)
                );
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Box(k * 190 - 110, -64, 220, 68, 30), "#4A4468", 8);
                    for (int i = -1; i <= 1; i++)
                        Cut(c, Oval(k * 190 + i * 62, -30, 21), Colour.Cream, 3);
                }
                Cut(
                    c,
                    Poly(60, -330, -560, 330, -560, 380, -50, -380, -50),
                    col,
                    14,
                    Stripes(Tone(col, .16f), 8, 70, 0, .4f)
                );
                Cut(c, Poly(40, -340, -230, 340, -230, 372, -50, -372, -50), d, 6);
                // drawer for the toy
                Hole(c, Box(-150, -186, 300, 110, 18), "#3A2A4E", 10, tray);
                Cut(c, Box(-170, -84, 340, 28, 12), Colour.Marigold, 7);
                // lever
                Cut(c, Box(372, -420, 56, 190, 26), d, 7);
                Hole(c, Box(392, -404, 16, 158, 8), "#3A2A4E", 5);
                float ly = -396 + lever * 140;
                Cut(c, Strip(Line(400, -325, 470, ly - 30), 21), "#C9C3D2", 5);
                Cut(c, Oval(480, ly - 40, 74), Colour.Coral, 9);
                Cut(c, Oval(480, ly - 40, 50), Tone(Colour.Coral, .2f), 2);
                Fill(c, Oval(458, ly - 64, 15, 11), Colour.Cream, .8f);
                // screen
                float w = sockets * 178 + 50;
                Cut(c, Box(-w / 2 - 26, -530, w + 52, 268, 40), Colour.Cream, 11);
                Hole(
                    c,
                    Box(-w / 2, -506, w, 220, 24),
                    "#1F4350",
                    10,
                    () =>
                    {
                        for (int i = 0; i < 12; i++)
                            Ink(c, Line(-w, -500 + i * 20, w, -500 + i * 20), "#3A6A74", 2, .5f);
                    }
                );
                for (int i = 0; i < sockets; i++)
                {
                    var q = Place(i, sockets);
                    if (i == hot)
                        Cut(c, Box(q.X - 86, q.Y - 86, 172, 172, 28), "#FFE6A8", 2);
                    Hole(c, Join(Box(q.X - 76, q.Y - 76, 152, 152, 24)), "#0F2A38", 5);
                }
                // head
                Cut(c, Box(-60, -610, 120, 70, 16), d, 6, Stripes(Tone(d, .2f), 6, 17, 90, .5f));
                At(c, 20, -868, 1.5f, () => Faces.Curl(c, d));
                Cut(c, Box(-190, -872, 380, 280, 90), col, 12, Stripes(Tone(col, .16f), 8, 70, 0, .3f));
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Box(k * 206 - 22, -780, 44, 100, 18), d, 6);
                    Cut(c, Oval(k * 214, -730, 17), Colour.Marigold, 3);
                }
                Cut(c, Oval(0, -730, 142, 118), Tone(col, .35f), 4);
                Hole(
                    c,
                    Oval(0, -730, 124, 100),
                    Colour.Cream,
                    9,
                    () =>
                    {
                        float fx = p.Lx * 20;
                        float fy = p.Ly * 14 - 730;
                        Faces.Blush(c, fx - 82, fy + 30, 19);
                        Faces.Blush(c, fx + 82, fy + 30, 19);
                        Faces.Eye(c, fx - 46, fy - 12, 27, p.Eyes);
                        Faces.Eye(c, fx + 46, fy - 12, 27, p.Eyes);
                        Faces.Lips(c, fx, fy + 38, 23, p.Mouth);
                    }
                );
            }
        );

    /// <summary>Middle of a socket, in the robot's own space.</summary>
    public static SKPoint Place(int i, int n) => new((i - (n - 1) / 2f) * 178, -396);

    public static readonly string[] Toys = ["boat", "car", "flower", "icecream"];

    /// <summary>Seven works of art made from rubbish, on (x, y); about 230 wide. 230 × 240.</summary>
    public static void Gift(SKCanvas c, int k, float x, float y, float s = 1) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                void R(string n, float a, float b, float z, float r, string? col = null) =>
                    Rubbish.Draw(c, n, a, b, z, r, col);
                switch (k)
                {
                    case 0:
                        foreach (int j in new[] { -1, 1 })
                        {
                            Cut(
                                c,
                                Box(j * 74 - 30, -170, 60, 170, 4),
                                Colour.Kraft,
                                6,
                                Stripes(Tone(Colour.Kraft, -.15f), 4, 17, 90, .5f)
                            );
                            Cut(
                                c,
                                Poly(4, j * 74 - 42, -166, j * 74, -236, j * 74 + 42, -166),
                                Colour.Coral,
                                5,
                                Dots(Colour.Cream, 4, 22, .8f)
                            );
                        }
                        Cut(
                            c,
                            Poly(
                                3,
                                "-80 0, -80 -120, -54 -120, -54 -104, -28 -104, -28 -120, 0 -120, 0 -104, "
                                    + "28 -104, 28 -120, 54 -120, 54 -104, 80 -104, 80 0"
                            ),
                            Tone(Colour.Kraft, .2f),
                            7
                        );
                        Cut(c, D("M-26 0 V-40 Q-26 -70 0 -70 Q26 -70 26 -40 V0Z"), Colour.Bark, 3);
                        break; // cardboard castle
                    case 1:
                        foreach (int j in new[] { -1, 1 })
                            Cut(c, D($"M{j * 30} -90 Q{j * 100} -60 {j * 92} 0 L{j * 34} -26Z"), Colour.Coral, 5);
                        R("water bottle", 0, -14, 1.7f, 0);
                        Cut(c, Oval(0, -110, 23), Colour.Marigold, 4);
                        Cut(c, Oval(0, -110, 14), Colour.Cream, 2);
                        Faces.Eye(c, -5, -112, 4, "open");
                        Faces.Eye(c, 6, -112, 4, "open");
                        Cut(c, D("M-24 -12 Q-20 16 0 30 Q20 16 24 -12Z"), "#F0B040", 3);
                        break; // bottle rocket
                    case 2:
                        for (int i = 4; i >= 0; i--)
                        {
                            float a = -92 + i * 44;
                            float b = -40 - MathF.Abs(MathF.Sin(i * 1.1f)) * 24;
                            Cut(c, Strip(Line(a, b + 20, a, -2), 8), Colour.Bark, 2);
                            Cut(
                                c,
                                Oval(a, b, 34),
                                i % 2 == 0 ? "#A9C46A" : "#8FB35A",
                                5,
                                Flecks(Colour.Cream, 12, 5, i)
                            );
                        }
                        Cut(c, Oval(-98, -76, 44), "#BBD07C", 6);
                        foreach (int j in new[] { -1, 1 })
                        {
                            Cut(c, Strip(D($"M{-98 + j * 15} -112 q{j * 5} -26 {j * 17} -32"), 6), Colour.Bark, 2);
                            Cut(c, Oval(-98 + j * 33, -146, 9), Colour.Coral, 2);
                        }
                        Faces.WideFace(c, -98, -82, 10, Faces.Mood("open", "smile"), 17, 2f, 1f);
                        break; // egg box caterpillar
                    case 3:
                        foreach (int j in new[] { -60, -26, 36, 70 })
                            Cut(c, Box(j - 10, -46, 20, 46, 6), "#A59CB8", 4);
                        Cut(c, Strip(D("M84 -84 q30 -10 26 -48"), 9), "#C9C3D2", 3);
                        Cut(c, Box(-76, -110, 164, 76, 12), Colour.Teal, 6, Stripes(Colour.Cream, 7, 150, 90));
                        Cut(c, Box(-80, -104, 15, 64, 5), "#C9C3D2", 3);
                        Cut(c, Box(76, -104, 15, 64, 5), "#C9C3D2", 3);
                        Cut(c, Box(-122, -182, 96, 84, 16), "#D5D0DC", 7, Stripes(Colour.Cream, 3, 13, 0, .6f));
                        foreach (int j in new[] { -1, 1 })
                            Cut(c, Oval(-74 + j * 54, -160, 17, 32), Colour.Coral, 4);
                        Faces.WideFace(c, -74, -148, 10, Faces.Mood("open", "open"), 18, 2.2f, 1.1f);
                        break; // tin dog
                    case 4:
                        Cut(c, Strip(D("M-26 -100 L-20 -44 M26 -100 L20 -44"), 4), Colour.Bark, 2);
                        At(
                            c,
                            0,
                            -92,
                            1.5f,
                            () =>
                            {
                                Cut(
                                    c,
                                    D("M-18 0 Q-46 -30 -46 -62 A46 46 0 0 1 46 -62 Q46 -30 18 0Z"),
                                    "#FBE0A0",
                                    7,
                                    Stripes(Colour.Coral, 10, 31, 0, .55f)
                                );
                            }
                        );
                        Cut(c, Poly(7, -34, -48, 34, -48, 25, 0, -25, 0), Colour.Kraft, 5, Check(Colour.Bark, 15, .5f));
                        break; // light bulb balloon
                    case 5:
                        R("green bottle", 0, 0, 1.05f, 0);
                        foreach (var (a, l) in new[] { (-34f, 1f), (0f, 1.1f), (34f, 1f) })
                        {
                            c.Save();
                            c.Translate(0, -120);
                            c.RotateDegrees(a);
                            Cut(c, Strip(D($"M0 10 V{-70 * l}"), 7), "#C9C3D2", 3);
                            Cut(
                                c,
                                Scallop(0, -84 * l, 33, 9, .14f),
                                a == 0 ? Colour.Coral
                                    : a < 0 ? Colour.Marigold
                                    : Colour.Lilac,
                                4
                            );
                            Cut(c, Oval(0, -84 * l, 12), Colour.Cream, 2);
                            c.Restore();
                        }
                        break; // flowers of crown caps
                    default:
                        Cut(c, Strip(Line(0, -60, 0, -230), 9), Colour.Coral, 4, Stripes(Colour.Cream, 6, 14, 20, .9f));
                        Cut(c, D("M8 -222 Q98 -170 92 -82 H8Z"), Colour.Cream, 5, Dots(Colour.Teal, 6, 30, .7f));
                        Cut(c, D("M-8 -200 Q-72 -150 -70 -82 H-8Z"), Tone(Colour.Rose, .2f), 5);
                        Cut(
                            c,
                            D("M-110 -66 H110 L76 0 H-76Z"),
                            Colour.Teal,
                            8,
                            Stripes(Tone(Colour.Teal, .3f), 8, 30, 90, .6f)
                        );
                        Cut(c, Oval(0, -34, 17), Colour.Marigold, 3);
                        break;
                }
            }
        ); // carton boat

    /// <summary>Pedestal with its gift; got = false shows an empty place.</summary>
    public static void Stand(
        SKCanvas c,
        float x,
        float foot,
        float h,
        int gift,
        bool got,
        string col = "#E7D9C4",
        float s = 1
    )
    {
        Ground(c, x, foot, 230);
        Cut(
            c,
            Poly(6, x - 74, foot - h, x + 74, foot - h, x + 84, foot, x - 84, foot),
            col,
            10,
            Stripes(Tone(col, -.12f), 5, 30, 0, .5f)
        );
        Cut(c, Box(x - 98, foot - h - 16, 196, 34, 9), Tone(col, .2f), 7);
        Cut(c, Box(x - 98, foot - 20, 196, 26, 7), Tone(col, -.1f), 5);
        if (got)
        {
            Ground(c, x, foot - h - 14, 160);
            Gift(c, gift, x, foot - h - 16, s);
        }
        else
        {
            Cut(c, Box(x - 40, foot - h - 96, 80, 80, 14), Tone(col, -.32f), 5);
            Word(c, "?", x, foot - h - 34, 68, Tone(col, .3f), lift: 2);
        }
        Cut(c, Scallop(x, foot - h * .5f, 34, 10, .06f), got ? Colour.Marigold : Tone(col, -.2f), 4);
        if (got)
            Cut(c, Star(x, foot - h * .5f + 1, 20), Colour.Cream, 2);
    }
}
