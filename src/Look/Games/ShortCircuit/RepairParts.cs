namespace Corvanta.Look.Games.ShortCircuit;

/// <summary>The patient, its spare parts and the cabinet.</summary>
public static class RepairParts
{
    static void Spring(SKCanvas c, float x, float y, float l, float rot) =>
        At(
            c,
            x,
            y,
            1,
            rot,
            () =>
            {
                var p = new SKPath();
                p.MoveTo(0, 0);
                for (int i = 1; i <= 7; i++)
                    p.LineTo(i % 2 == 0 ? -11 : 11, l * i / 8);
                p.LineTo(0, l);
                c.Save();
                c.Translate(4, 6);
                Ink(c, p, "#23163A", 6, .25f);
                c.Restore();
                Ink(c, p, Tone(Colour.Kraft, .2f), 6);
            }
        );

    static void Plaster(SKCanvas c, float x, float y, float rot, float s = 1) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Move(Box(-34, -11, 68, 22, 10), 0, 0, 1, k * 42), Colour.Rose, 2.5f);
                Cut(c, Box(-9, -9, 18, 18, 3), Colour.Cream, 1);
            }
        );

    /// <summary>
    /// The patient, 650 high, feet at (x, y). mended 0..5: ear, left arm, right arm, left leg, right leg. screen
    /// = picture on the chest, null = sound waves. 450 × 760.
    /// </summary>
    public static void Patient(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        int mended,
        string? screen = null,
        string col = Colour.Teal,
        string trim = Colour.Coral
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 420);
                void Leg(int k, bool ok)
                {
                    if (!ok)
                        Spring(c, k * 70, -176, 62, k * 8);
                    At(
                        c,
                        k * (ok ? 66 : 84),
                        ok ? -170 : -112,
                        1,
                        ok ? 0 : k * -4,
                        () =>
                        {
                            Cut(
                                c,
                                Box(-25, 0, 50, ok ? 132 : 84, 10),
                                Tone(col, -.2f),
                                5,
                                Stripes(Tone(col, -.4f), 4, 22, 90, .5f)
                            );
                            Cut(
                                c,
                                D(
                                    $"M-52 {(ok ? 170 : 112)} Q-54 {(ok ? 122 : 64)} 0 {(ok ? 120 : 62)} Q56 {(ok ? 122 : 64)} 56 {(ok ? 170 : 112)}Z"
                                ),
                                trim,
                                6
                            );
                            if (ok && mended > 0)
                                Plaster(c, 0, 60, 0, .8f);
                        }
                    );
                }
                void Arm(int k, bool ok) =>
                    At(
                        c,
                        k * 158,
                        -424,
                        1,
                        ok ? k * -138 : k * -6,
                        () =>
                        {
                            if (!ok)
                            {
                                Spring(c, 0, 0, 66, 0);
                                c.Translate(k * 4, 58);
                            }
                            Cut(c, Strip(D($"M0 0 Q{k * 16} 70 0 130"), 38), Tone(col, -.12f), 5);
                            Cut(c, Minus(Oval(0, 158, 38), D("M-14 164 L14 164 L20 220 L-20 220Z")), Colour.Cream, 5);
                            if (ok)
                                Brad(c, 0, 0, 9);
                            if (ok)
                                Plaster(c, 4, 70, 10, .8f);
                        }
                    );
                Leg(-1, mended > 3);
                Leg(1, mended > 4);
                Cut(
                    c,
                    D("M-150 -466 H150 Q170 -300 164 -176 Q0 -128 -164 -176 Q-170 -300 -150 -466Z"),
                    col,
                    11,
                    Dots(Tone(col, .22f), 5, 38, .35f)
                );
                Cut(c, D("M-166 -236 Q0 -190 166 -236 L164 -176 Q0 -128 -164 -176Z"), Tone(col, -.28f), 3);
                for (int i = -2; i <= 2; i++)
                    Brad(c, i * 56, -196 + (4 - i * i) * 4, 7);
                Cut(c, Box(-104, -440, 208, 188, 34), Colour.Cream, 5);
                Hole(
                    c,
                    Box(-88, -424, 176, 156, 24),
                    screen == null ? "#3D3357" : "#FFE7B4",
                    8,
                    () =>
                    {
                        if (screen != null)
                            Sticker(c, screen, 0, -346, 138, 0, 5);
                        else
                            for (int i = -3; i <= 3; i++)
                                Cut(
                                    c,
                                    Box(
                                        i * 23 - 7,
                                        -346 - (58 - Math.Abs(i) * 13 + i % 2 * 10),
                                        14,
                                        2 * (58 - Math.Abs(i) * 13 + i % 2 * 10),
                                        7
                                    ),
                                    i == 0 ? Colour.Coral : Colour.Marigold,
                                    2,
                                    null,
                                    0
                                );
                    }
                );
                Arm(-1, mended > 1);
                Arm(1, mended > 2);
                Cut(c, Box(-44, -496, 88, 40, 10), Tone(col, -.34f), 4, Stripes(Tone(col, -.1f), 5, 15, 90, .6f));
                At(
                    c,
                    0,
                    -486,
                    1,
                    p["head"].Rot,
                    () =>
                    {
                        c.Save();
                        c.Translate(-6, -196);
                        Faces.Curl(c, trim, 1.5f);
                        c.Restore();
                        foreach (int k in new[] { -1, 1 })
                            if (k > 0 && mended < 1)
                            {
                                Spring(c, 118, -92, 70, -52);
                                At(
                                    c,
                                    186,
                                    -52,
                                    1,
                                    40,
                                    () => Cut(c, D("M-20 -34 Q30 -34 30 0 Q30 34 -20 34Z"), trim, 6)
                                );
                            }
                            else
                            {
                                Cut(
                                    c,
                                    D($"M{k * 112} -136 Q{k * 164} -132 {k * 164} -94 Q{k * 164} -56 {k * 112} -52Z"),
                                    trim,
                                    6
                                );
                                if (k > 0)
                                    Plaster(c, 138, -94, 0, .6f);
                            }
                        Cut(
                            c,
                            Blob(0, -206, 92, -192, 134, -100, 100, -6, 0, 8, -100, -6, -134, -100, -92, -192),
                            col,
                            10
                        );
                        Cut(
                            c,
                            D("M-122 -132 Q-106 -206 0 -208 Q106 -206 122 -132 Q0 -172 -122 -132Z"),
                            Tone(col, -.2f),
                            3
                        );
                        Cut(c, Oval(0, -88, 98, 84), Colour.Cream, 3);
                        Hole(
                            c,
                            Oval(0, -88, 88, 74),
                            Tone(Colour.Cream, .2f),
                            7,
                            () => Faces.WideFace(c, 0, -98, 19, p, 36)
                        );
                    }
                );
            }
        );

    /// <summary>Cog with a letter on its plate; r = tip radius (use 92 or more).</summary>
    public static void LetterCog(
        SKCanvas c,
        float x,
        float y,
        float r,
        string t,
        string col,
        float rot = 0,
        bool hi = false,
        float lift = 8,
        int n = 12
    )
    {
        At(
            c,
            x,
            y,
            1,
            rot,
            () => Cut(c, GameParts.CogShape(0, 0, r, n, .17f), col, lift, Dots(Tone(col, .28f), 4, 26, .4f))
        );
        Cut(c, Oval(x, y, r * .74f), Tone(col, -.22f), 2);
        GameParts.LetterDisc(c, t, x, y, r * .62f, hi, 3);
    }

    /// <summary>
    /// Cupboard with six places (3 x 2), each 214 wide; `fill(i, x, y)` draws what lies in place i. open 0..1 =
    /// doors.
    /// </summary>
    public static void Cabinet(
        SKCanvas c,
        float x,
        float y,
        float s,
        Action<int, float, float> fill,
        float open = 1,
        string col = Colour.Bark,
        string door = Colour.Coral
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                float w = 690;
                float h = 500;
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(
                        c,
                        Poly(8, k * 290 - 16, -20, k * 290 + 16, -20, k * 290 + 10, 62, k * 290 - 10, 62),
                        Colour.Marigold,
                        5
                    );
                    Brad(c, k * 290, 44, 7);
                }
                Cut(c, Box(-w / 2, -h, w, h, 18), col, 12, Wood(Colour.Ink, 18, .25f));
                Cut(
                    c,
                    D($"M{-w / 2 - 26} {-h + 14} Q0 {-h - 84} {w / 2 + 26} {-h + 14} V{-h + 30} H{-w / 2 - 26}Z"),
                    Tone(col, .16f),
                    8,
                    Wood(Colour.Ink, 14, .2f)
                );
                for (int i = 0; i < 6; i++)
                {
                    float a = (i % 3 - 1) * 218;
                    float b = -h + 142 + i / 3 * 224;
                    Hole(
                        c,
                        Box(a - 102, b - 102, 204, 204, 16),
                        "#4A2E3E",
                        10,
                        () =>
                        {
                            Fill(c, Box(a - 102, b + 72, 204, 40, 0), Colour.Kraft, .25f);
                            fill(i, a, b);
                        }
                    );
                }
                foreach (int k in new[] { -1, 1 })
                {
                    float d = 18 + 84 * open;
                    Cut(
                        c,
                        Poly(6, k * w / 2, -h + 20, k * (w / 2 + d), -h + 58, k * (w / 2 + d), 16, k * w / 2, -6),
                        door,
                        9,
                        Stripes(Tone(door, -.2f), 4, 24, 0, .4f)
                    );
                    Brad(c, k * (w / 2 + d - 20), -h / 2 + 20, 10);
                }
            }
        );

    /// <summary>Beam with n pegs that waits for a word; peg i stands at x + (i - (n - 1) / 2) * gap.</summary>
    public static void PegBeam(SKCanvas c, float x, float y, int n, float gap, int now = -1, string col = Colour.Kraft)
    {
        float w = n * gap + 90;
        Cut(c, Box(x - w / 2, y - 36, w, 84, 30), col, 10, Wood(Colour.Bark, 14, .4f));
        for (int i = 0; i < n; i++)
        {
            float a = x + (i - (n - 1) / 2f) * gap;
            if (i == now)
            {
                At(
                    c,
                    a,
                    y,
                    1,
                    () =>
                    {
                        Cut(c, GameParts.CogShape(0, 0, 112, 12, .17f), Colour.Coral, 3);
                        Hole(c, GameParts.CogShape(0, 0, 100, 12, .17f), "#5B3340", 7);
                    }
                );
            }
            Cut(c, Oval(a, y, 25), Colour.Bark, 4);
            Brad(c, a, y, 15);
        }
    }
}
