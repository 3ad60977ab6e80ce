namespace Corvanta.Look.Classic.HandWash;

/// <summary>Hand washing: hands in eight poses, germs, soap and stars.</summary>
public static class WashParts
{
    public static readonly Figure Gale = MakeGale();

    /// <summary>
    /// Open hand, wrist at (0, 0), fingers up; 420 high. spread 0 closed .. 1 wide. right = thumb on the right
    /// side. back = nails instead of lines.
    /// </summary>
    public static void Hand(
        SKCanvas c,
        float x,
        float y,
        float s,
        float rot,
        string skin,
        string sleeve,
        float spread = .6f,
        bool right = true,
        bool back = false,
        float curl = 0,
        bool arm = true
    )
    {
        using var _ = c.At(x, y, !right ? -s : s, rot);
        string d = Tone(skin, -.1f);
        string n = Tone(skin, .35f);
        if (arm)
        {
            c.Cut(Strip(D("M0 60 V-30"), 118), d, 7);
            c.Cut(
                Poly(14, -92, 40, 92, 40, 130, 700, -130, 700),
                sleeve,
                9,
                Stripes(Tone(sleeve, .35f), 16, 50, 90, .7f)
            );
            c.Cut(Box(-100, 24, 200, 50, 22), Tone(sleeve, .2f), 5);
        }
        c.Cut(Strip(D($"M52 -70 Q{118 + spread * 30} -110 {136 + spread * 44} {-186 - spread * 4}"), 58), d, 6);
        if (back)
            c.Cut(Oval(136 + spread * 44, -196, 15, 20), n, 1.5f);
        (float x, float l)[] f = [(-78, 152), (-28, 196), (26, 206), (76, 178)];
        for (int i = 0; i < 4; i++)
        {
            float a = (i - 1.5f) * 12 * spread;
            float l = f[i].l * (1 - curl * .55f);
            using (c.At(f[i].x, -186, rot: a))
            {
                c.Cut(Strip(D($"M0 60 V{-l}"), 52), i % 2 == 0 ? skin : Tone(skin, .05f), 6);
                if (back)
                    c.Cut(Box(-14, -l - 16, 28, 32, 13), n, 1.5f);
                else
                {
                    c.Ink(D($"M-14 {-l * .42f} q14 6 28 0 M-12 {-l * .74f} q12 5 24 0"), Tone(skin, -.3f), 4, .5f);
                }
            }
        }
        c.Cut(Blob(-96, -196, 0, -214, 92, -200, 106, -110, 72, -10, 0, 8, -72, -10, -108, -110), skin, 5);
        if (!back)
        {
            c.Ink(D("M60 -60 Q6 -96 20 -176 M-84 -120 Q-10 -150 70 -134"), Tone(skin, -.3f), 5, .5f);
        }
        else
            for (int i = 0; i < 4; i++)
                c.Ink(D($"M{f[i].x - 12} -180 q12 -8 24 0"), Tone(skin, -.3f), 4, .5f);
    }

    /// <summary>
    /// Germ: 0 round with feelers, 1 star, 2 long. mood "open", "wide" (rubbed), "shut" (going). left 1..0
    /// shrinks it. 170 × 170.
    /// </summary>
    public static void Germ(
        SKCanvas c,
        float x,
        float y,
        float s,
        int kind,
        string col,
        string mood = "open",
        float left = 1,
        float rot = 0
    )
    {
        using var _ = c.At(x, y, s * (.4f + .6f * left), rot);
        if (kind == 0)
        {
            for (int i = 0; i < 9; i++)
            {
                float t = i * MathF.Tau / 9 + .2f;
                c.Cut(Strip(Line(0, 0, MathF.Cos(t) * 74, MathF.Sin(t) * 74), 9), Tone(col, -.2f), 3);
                c.Cut(Oval(MathF.Cos(t) * 76, MathF.Sin(t) * 76, 11), Tone(col, .25f), 3);
            }
            c.Cut(Oval(0, 0, 54), col, 5, Dots(Tone(col, .35f), 5, 26, .7f));
        }
        else if (kind == 1)
            c.Cut(Star(0, 0, 78, 11, .72f, -80, 9), col, 6, Dots(Tone(col, .35f), 5, 28, .6f));
        else
        {
            for (int i = -2; i <= 2; i++)
                foreach (int k in new[] { -1, 1 })
                    c.Cut(Strip(Line(i * 28, 0, i * 32, k * 62), 8), Tone(col, -.2f), 3);
            c.Cut(Box(-84, -42, 168, 84, 40), col, 5, Stripes(Tone(col, .3f), 9, 30, 0, .5f));
        }
        Faces.Eye(c, -20, -8, 13, mood);
        Faces.Eye(c, 20, -8, 13, mood);
        Faces.Lips(
            c,
            0,
            18,
            13,
            mood == "wide" ? "o"
                : mood == "shut" ? "shy"
                : "smile"
        );
        foreach (int k in new[] { -1, 1 })
            c.Fill(Oval(k * 36, 12, 8, 6), Colour.Coral, .4f, 1);
    }

    /// <summary>A heap of foam, w wide.</summary>
    public static void Foam(SKCanvas c, float x, float y, float w, int seed = 1)
    {
        var r = new Random(seed);
        for (int i = 0; i < (int)(w / 14); i++)
        {
            float t = r.NextSingle() * MathF.Tau;
            float q = MathF.Sqrt(r.NextSingle());
            float b = 16 + r.Next(30);
            c.Cut(
                Oval(x + MathF.Cos(t) * q * w * .5f, y + MathF.Sin(t) * q * w * .24f, b),
                i % 5 == 0 ? "#DDEFF2" : "#FFFBF2",
                3,
                null,
                .3f
            );
        }
    }

    /// <summary>A soap bubble, perhaps on a thread.</summary>
    public static void Bubble(SKCanvas c, float x, float y, float r, float top = float.NaN)
    {
        if (!float.IsNaN(top))
            c.Thread(x, top, y - r);
        c.Cut(Oval(x, y, r), "#D8EEF0", 6);
        c.Cut(Oval(x + r * .08f, y + r * .08f, r * .84f), "#EAF7F4", 1);
        c.Fill(
            Blob(
                $"{x - r * .6f} {y - r * .1f}, {x - r * .5f} {y - r * .5f}, {x - r * .14f} {y - r * .66f}, "
                    + $"{x - r * .24f} {y - r * .36f}"
            ),
            "#FFFDF6",
            .95f
        );
    }

    /// <summary>A tap; water sets how much runs. 620 × 600.</summary>
    public static void Tap(SKCanvas c, float x, float y, float s, float water = 1, string col = "#B9C3D6")
    {
        using var _ = c.At(x, y, s);
        if (water > 0)
        {
            c.Cut(
                D($"M-26 0 Q-30 {160 * water} -44 {330 * water} H44 Q30 {160 * water} 26 0Z"),
                "#8FCBDA",
                5,
                Stripes("#C9E9EC", 8, 20, 0, .8f)
            );
        }
        c.Cut(
            Minus(D("M-46 0 V-70 Q-46 -160 60 -160 H560 V-60 H76 Q46 -60 46 -30 V0Z"), new SKPath()),
            col,
            11,
            Stripes(Tone(col, .3f), 8, 60, 90, .5f)
        );
        c.Cut(Box(-56, -18, 112, 32, 12), Tone(col, -.14f), 5);
        c.Cut(Box(150, -226, 44, 74, 10), Tone(col, -.1f), 5);
        foreach (int k in new[] { -1, 1 })
            c.Cut(Oval(172 + k * 50, -238, 36, 26), k < 0 ? Colour.Coral : "#5C8FC8", 5);
        c.Cut(Oval(172, -238, 25), Colour.Cream, 4);
    }

    /// <summary>Bar of soap character who explains: 240 high. Shell = soap.</summary>
    static Figure MakeGale()
    {
        void Arm(SKCanvas c, Pose p)
        {
            c.Cut(Strip(D("M0 0 Q4 24 0 46"), 18), Tone(p.Shell, -.2f), 4);
            c.Cut(Oval(0, 54, 16), Colour.Cream, 3);
            c.Brad(0, 0, 4.5f);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "feet",
                "root",
                0,
                0,
                -1,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                        c.Cut(
                            D($"M{k * 40 - 30} 2 Q{k * 40 - 32} -30 {k * 40} -31 Q{k * 40 + 32} -30 {k * 40 + 30} 2Z"),
                            Tone(p.Shell, -.3f),
                            4
                        );
                }
            )
            .Add(
                "body",
                "root",
                0,
                -22,
                0,
                (c, p) =>
                {
                    c.Cut(Box(-104, -168, 208, 172, 60), p.Shell, 9);
                    c.Cut(Box(-88, -154, 176, 142, 50), Tone(p.Shell, .25f), 2);
                    Faces.WideFace(c, 0, -84, 18, p, 38, 2f, 1.1f);
                    c.Cut(
                        Join(
                            Oval(-52, -176, 36),
                            Oval(0, -196, 46),
                            Oval(52, -178, 38),
                            Oval(24, -170, 34),
                            Oval(-20, -168, 34)
                        ),
                        "#FFFBF2",
                        6
                    );
                    c.Cut(Oval(-34, -186, 20), "#DDEFF2", 2);
                    c.Cut(Oval(30, -200, 15), "#DDEFF2", 2);
                }
            )
            .Add("armL", "body", -98, -74, 3, Arm, 30)
            .Add("armR", "body", 98, -74, 3, Arm, -30);
    }

    /// <summary>
    /// The eight washing poses, drawn with two hands round (x, y): 0 palms, 1 back, 2 between fingers, 3
    /// knuckles, 4 thumb, 5 tips, 6 wrist, 7 clean.
    /// </summary>
    public static void WashingStep(
        SKCanvas c,
        int k,
        float x,
        float y,
        float s,
        string skin = "#C98A64",
        string a = Colour.Coral,
        string b = Colour.Teal
    )
    {
        using var _ = c.At(x, y, s);
        switch (k)
        {
            case 0:
                Hand(c, -120, 250, 1, 24, skin, a, .1f, false);
                Hand(c, 130, 250, 1, -24, skin, b, .1f, true, true);
                break;
            case 1:
                Hand(c, -60, 260, 1, 8, skin, a, .3f, false, true);
                Hand(c, 250, 60, .96f, -78, Tone(skin, .05f), b, .2f, true, true);
                break;
            case 2:
                Hand(c, -150, 230, 1, 32, skin, a, .9f, false, true);
                Hand(c, 150, 230, 1, -32, Tone(skin, .05f), b, .9f, true, true);
                break;
            case 3:
                Hand(c, -200, 200, 1, 58, skin, a, 0, false);
                Hand(c, 200, 130, 1, -70, Tone(skin, .05f), b, 0, true, true, .9f);
                break;
            case 4:
                Hand(c, -60, 250, 1, 0, skin, a, 1, true);
                Hand(c, 300, 40, .9f, -84, Tone(skin, .05f), b, 0, true, true, .8f);
                break;
            case 5:
                Hand(c, -230, 180, 1, 70, skin, a, .2f, false);
                Hand(c, 150, -190, .9f, 204, Tone(skin, .05f), b, 0, true, true, .2f);
                break;
            case 6:
                Hand(c, -70, 130, .92f, 0, skin, a, .4f, false, true);
                Hand(c, 300, 130, .9f, -88, Tone(skin, .05f), b, 0, true, true, .5f);
                break;
            default:
                Hand(c, -180, 250, 1, -8, skin, a, 1, true);
                Hand(c, 180, 250, 1, 8, skin, b, 1, false);
                break;
        }
    }
}
