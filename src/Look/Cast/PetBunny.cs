using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

/// <summary>
/// The eight bunnies. Feet at (x, y), about 330 high and 170 wide at s = 1. One order everywhere: room,
/// catch game, home.
/// </summary>
public static class PetBunny
{
    public static readonly string[] Names = ["Mop", "Fizz", "Fern", "Dusk", "Puff", "Berry", "Twirl", "Patch"];
    public static readonly string[] Coat =
    [
        "#F7E6C8",
        Colour.Marigold,
        Colour.Leaf,
        "#6E4E7C",
        "#D9CDE6",
        Colour.Coral,
        Colour.Teal,
        "#D9A06C",
    ];
    static readonly string[] Second =
    [
        Colour.Kraft,
        Tone(Colour.Coral, .12f),
        Colour.Moss,
        Colour.Lilac,
        Colour.Lilac,
        "#FFE0A6",
        Colour.Egg,
        Colour.Teal,
    ];

    static int KindOf(Pose p) => int.TryParse(p.Shell, out var k) ? k : 0;

    /// <summary>Pose of bunny number k.</summary>
    public static Pose Mood(int k, string eyes = "open", string mouth = "smile", float lx = 0, float ly = 0) =>
        new()
        {
            Shell = k.ToString(),
            Eyes = eyes,
            Mouth = mouth,
            Lx = lx,
            Ly = ly,
        };

    static Print? Fur(int k, bool head = false) =>
        k switch
        {
            1 => Stripes(Second[1], 11, 40, head ? 0 : 90, head ? .0f : .55f),
            2 => Leaves(Colour.Moss, 34, .4f),
            3 => Flecks(Colour.Marigold, 34, 5),
            4 => Dots(Colour.Cream, 4, 24, .6f),
            5 => Seeds("#FFE3B0"),
            6 => Stripes(Colour.Egg, 3.4f, 26, 76, .0f),
            _ => null,
        };

    static Print Seeds(string col) =>
        (c, b) =>
        {
            int j = 0;
            for (float y = b.Top + 8; y < b.Bottom; y += 21, j++)
            for (float x = b.Left + 6 + j % 2 * 14; x < b.Right; x += 28)
            {
                using var s = D($"M{x} {y - 5} Q{x + 4.6f} {y + 3} {x} {y + 5} Q{x - 4.6f} {y + 3} {x} {y - 5}Z");
                c.Fill(s, col, .85f);
            }
        };

    internal static void Ear(SKCanvas c, Pose p, int side)
    {
        int k = KindOf(p);
        string a = Coat[k];
        string b = Second[k];
        string pink = Tone(Colour.Rose, .1f);
        c.Save();
        c.Scale(side, 1);
        switch (k)
        {
            case 0:
                c.Cut(
                    D(
                        "M-14 12 C-22 -46 22 -74 54 -46 C90 -12 98 76 84 138 C72 158 44 150 40 120 C38 74 36 14 20 4 C8 0 0 8 -14 12Z"
                    ),
                    side < 0 ? b : a,
                    5,
                    side < 0 ? Dots(Tone(b, .3f), 3, 16, .5f) : null
                );
                c.Cut(D("M46 -12 C70 24 78 84 70 126 C58 132 54 112 54 92 C54 50 50 16 46 -12Z"), pink, 1.5f);
                break;
            case 1:
                c.Cut(
                    D("M-22 10 C-34 -44 -26 -122 2 -138 C32 -120 36 -42 22 10Z"),
                    a,
                    5,
                    (q, r) =>
                    {
                        for (int i = 0; i < 3; i++)
                            q.Fill(Box(-50, -112 + i * 34, 100, 16, 0), b, .9f);
                    }
                );
                break;
            case 2:
                c.Cut(
                    D("M0 12 C-52 -14 -50 -96 4 -136 C50 -92 50 -16 0 12Z"),
                    a,
                    5,
                    (q, r) =>
                        q.Ink(
                            D("M0 8 Q4 -60 4 -122 M2 -24 L-26 -52 M2 -24 L28 -50 M3 -56 L-26 -86 M3 -56 L28 -84"),
                            b,
                            4.4f,
                            .8f
                        )
                );
                break;
            case 3:
                if (side < 0)
                {
                    c.Cut(D("M-20 10 C-32 -30 -32 -62 -22 -82 H26 C34 -56 30 -24 20 10Z"), a, 5);
                    c.Cut(
                        D("M-24 -84 C-6 -96 16 -94 28 -82 C44 -58 40 -28 26 -20 C4 -34 -18 -56 -24 -84Z"),
                        Tone(a, .22f),
                        4,
                        Flecks(Colour.Marigold, 8, 5)
                    );
                }
                else
                {
                    c.Cut(
                        D("M-20 10 C-32 -44 -26 -114 2 -128 C30 -112 34 -42 20 10Z"),
                        a,
                        5,
                        Flecks(Colour.Marigold, 12, 5)
                    );
                    c.Cut(D("M-9 -4 C-16 -44 -14 -88 2 -100 C16 -86 18 -44 9 -4Z"), Colour.Lilac, 1.5f);
                }
                break;
            case 4:
                c.Cut(Join(Leafy(4, -66, 33, 76, 12, 5), Oval(2, -50, 25, 56)), a, 5);
                c.Cut(Leafy(4, -62, 16, 50, 9, 3), pink, 2);
                break;
            case 5:
                c.Cut(D("M-22 12 C-46 -34 -34 -96 2 -112 C38 -96 48 -34 24 12Z"), a, 5, Seeds("#FFE3B0"));
                c.Cut(D("M-8 -4 C-22 -40 -16 -76 3 -88 C22 -76 26 -40 12 -4Z"), Tone(Colour.Rose, .2f), 2);
                break;
            case 6:
                c.Cut(
                    Join(
                        Strip(D("M0 10 C-8 -40 -6 -84 16 -104 C42 -126 70 -100 54 -80 C42 -68 26 -78 34 -90"), 21),
                        Strip(D("M0 12 C-6 -20 -6 -50 2 -72"), 36)
                    ),
                    a,
                    5
                );
                c.Cut(Strip(D("M1 0 C-4 -24 -3 -48 4 -68"), 15), b, 1.5f);
                break;
            default:
                c.Cut(
                    D("M-23 10 C-36 -44 -28 -116 0 -132 C32 -116 36 -42 22 10Z"),
                    side < 0 ? Colour.Rose : a,
                    5,
                    side < 0 ? Check(Colour.Coral, 22, .4f) : null
                );
                c.Cut(D("M-10 -2 C-16 -44 -14 -86 0 -100 C16 -86 18 -44 10 -2Z"), side < 0 ? Colour.Cream : pink, 1.5f);
                if (side < 0)
                    c.Ink(D("M-18 -18 l12 5 M-22 -40 l12 3 M-20 -62 l12 2"), Colour.Cream, 3.4f);
                break;
        }
        c.Restore();
    }

    internal static void Arm(SKCanvas c, Pose p)
    {
        int k = KindOf(p);
        c.Cut(Strip(D("M0 0 Q5 22 1 44"), 24), Tone(Coat[k], -.1f), 3);
        c.Cut(Oval(1, 50, 16, 15), k is 0 or 4 ? Colour.Cream : Tone(Coat[k], .36f), 2.5f);
        c.Brad(0, 0, 4.5f);
    }

    internal static void Foot(SKCanvas c, Pose p)
    {
        int k = KindOf(p);
        c.Cut(
            D("M-32 2 Q-38 -26 -6 -30 Q32 -32 34 0 Q0 6 -32 2Z"),
            k is 0 or 4 ? Colour.Cream : Tone(Coat[k], .22f),
            4
        );
        c.Ink(D("M-9 -6 v-10 M7 -6 v-10"), Tone(Coat[k], -.4f), 3, .55f);
    }

    /// <summary>What is printed on its forehead and around an eye.</summary>
    static void Marks(SKCanvas c, int k)
    {
        if (k == 7)
        {
            c.Cut(Poly(8, 18, -118, 74, -106, 80, -52, 24, -62), Colour.Teal, 1.5f, Dots(Colour.Cream, 3.4f, 18));
            c.Ink(D("M14 -98 l10 1 M16 -80 l10 1 M40 -120 l-1 9 M58 -116 l-1 9"), Colour.Cream, 3.4f, .9f);
        }
        if (k == 0)
            c.Cut(Blob(-16, -122, -70, -108, -82, -60, -52, -40, -18, -60), Second[0], 1.5f);
        if (k == 3)
            c.Cut(Minus(Oval(0, -104, 14), Oval(6, -109, 12)), Colour.Marigold, 1.5f);
        if (k == 6)
            c.Cut(D("M0 -128 C-26 -100 -22 -70 0 -58 C22 -70 26 -100 0 -128Z"), Colour.Egg, 1.5f);
        if (k == 1)
            c.Cut(D("M0 -128 C-18 -104 -14 -76 0 -66 C14 -76 18 -104 0 -128Z"), Second[1], 1.5f);
        if (k == 4)
            c.Cut(Leafy(0, -122, 30, 20, 8, 2), Colour.Cream, 3);
        if (k == 5)
            c.Cut(Star(0, -118, 32, 6, .46f, -90, 5), Colour.Leaf, 3);
    }

    /// <summary>What moves when it looks somewhere, but for eyes, mouth and nose.</summary>
    internal static void Muzzle(SKCanvas c, int k)
    {
        c.Cut(Join(Oval(-17, -30, 25, 20), Oval(17, -30, 25, 20)), IsPale(k) ? "#FFF9EC" : Tone(Coat[k], .66f), 2);
        Blush(c, -58, -36, 12);
        Blush(c, 58, -36, 12);
        if (k == 3)
            foreach (int u in new[] { -1, 1 })
                c.Cut(Oval(u * 38, -62, 22, 24), Colour.Lilac, 1, null, .3f);
    }

    /// <summary>Its upper lip at a height.</summary>
    internal static void OpenMouth(SKCanvas c, float lip)
    {
        using var _ = c.At(0, lip + 28);
        var m = D("M-14 -32 Q0 -26 14 -32 Q14 -4 0 -4 Q-14 -4 -14 -32Z");
        c.Cut(m, "#7A2B3C", 1, null, 0);
        c.Fill(And(m, Oval(0, -4, 9, 8)), Colour.Coral);
        c.Cut(Box(-7, -31, 14, 10, 3), Colour.Cream, .8f, null, 0);
    }

    /// <summary>With its middle at the origin.</summary>
    internal static void Nose(SKCanvas c)
    {
        c.Cut(D("M-11 -7 Q0 -14 11 -7 Q7 5 0 7 Q-7 5 -11 -7Z"), Colour.Coral, 1.5f, null, .2f);
        c.Fill(Oval(-3, -6, 3, 2), Colour.Cream, .8f);
    }

    internal static void Paw(SKCanvas c, int k) =>
        c.Cut(Join(Oval(0, 0, 21, 17), Oval(-11, -11, 9), Oval(0, -14, 9), Oval(11, -11, 9)), PawOf(k), 4);

    static bool IsPale(int k) => k is 0 or 4;

    static string PawOf(int k) => IsPale(k) ? Colour.Cream : Tone(Coat[k], .36f);

    /// <summary>Eyes, nose and mouth, moved by Lx and Ly.</summary>
    static void FacePart(SKCanvas c, Pose p)
    {
        int k = KindOf(p);
        c.Save();
        c.Translate(p.Lx * 8, p.Ly * 6);
        Muzzle(c, k);
        Faces.Eye(c, -38, -61, 14.5f, p.Eyes);
        Faces.Eye(c, 38, -61, 14.5f, p.Eyes);
        if (p.Mouth == "cross")
            c.Ink(D("M-12 -20 Q0 -32 12 -20"), Colour.Ink, 4.2f);
        else if (p.Mouth == "open")
            OpenMouth(c, -28);
        else
            c.Ink(D("M-16 -28 Q-8 -18 0 -29 Q8 -18 16 -28"), Colour.Ink, 3.8f);
        if (p.Eyes == "open" && p.Mouth == "cross")
            c.Ink(D("M-56 -88 L-26 -80 M56 -88 L26 -80"), Colour.Ink, 5);
        using (c.At(0, -38))
            Nose(c);
        c.Restore();
    }

    /// <summary>Without a face.</summary>
    internal static void Head(SKCanvas c, Pose p)
    {
        int k = KindOf(p);
        var h =
            k == 4
                ? Join(Leafy(0, -56, 90, 68, 12, 4), Oval(0, -60, 74, 62))
                : Blob(0, -130, 56, -120, 86, -64, 68, -10, 0, 3, -68, -10, -86, -64, -56, -120);
        c.Cut(h, Coat[k], 6, Fur(k, true));
        Marks(c, k);
    }

    static void HeadWithFace(SKCanvas c, Pose p)
    {
        Head(c, p);
        FacePart(c, p);
    }

    internal static void Body(SKCanvas c, Pose p)
    {
        int k = KindOf(p);
        c.Cut(Blob(0, -112, 40, -96, 62, -40, 50, -2, 0, 6, -50, -2, -62, -40, -40, -96), Coat[k], 5, Fur(k));
        c.Cut(
            Blob(2, -78, 26, -62, 34, -28, 22, -4, 0, 0, -22, -4, -32, -28, -24, -62),
            IsPale(k) ? "#FFF9EC" : Tone(Coat[k], .62f),
            2
        );
    }

    internal static void Tail(SKCanvas c) => c.Cut(Leafy(0, 0, 27, 25, 8, 6), Colour.Cream, 4);

    internal static readonly float[] EarX = [46, 32, 34, 32, 36, 44, 30, 32];
    internal static readonly float[] EarTilt = [0, 9, 16, 10, 14, 20, 8, 10];

    /// <summary>Joints: body, head, earL, earR, armL, armR, footL, footR, tail.</summary>
    public static readonly Figure Puppet = new Figure()
        .Add("root", null, 0, 0, 0, (c, p) => { })
        .Add("footL", "root", -32, 0, 2, Foot)
        .Add("footR", "root", 34, 0, 2, Foot)
        .Add("tail", "body", 58, -22, -2, (c, p) => Tail(c))
        .Add("body", "root", 0, -8, 0, Body)
        .Add("armL", "body", -44, -80, 3, Arm, 22)
        .Add("armR", "body", 44, -80, 3, Arm, -22)
        .Add(
            "earL",
            "head",
            0,
            -112,
            -1,
            (c, p) =>
            {
                int k = KindOf(p);
                c.Translate(-EarX[k], 0);
                c.RotateDegrees(-EarTilt[k]);
                Ear(c, p, -1);
            }
        )
        .Add(
            "earR",
            "head",
            0,
            -112,
            -1,
            (c, p) =>
            {
                int k = KindOf(p);
                c.Translate(EarX[k], 0);
                c.RotateDegrees(EarTilt[k]);
                Ear(c, p, 1);
            }
        )
        .Add("head", "body", 0, -88, 4, HeadWithFace);

    /// <summary>Asleep, curled up like a bun; ears over the back. 250 × 130.</summary>
    public static void Asleep(SKCanvas c, float x, float y, float s, int k, bool flip = false)
    {
        using var _ = c.At(x, y, flip ? -s : s);
        var p = Mood(k, "shut", "smile");
        c.Ground(0, 0, 210);
        c.Cut(Leafy(100, -40, 27, 25, 8, 6), Colour.Cream, 4);
        c.Cut(Blob(-60, -84, 20, -108, 86, -84, 104, -30, 76, 0, -40, 4, -86, -20), Coat[k], 6, Fur(k));
        using (c.At(30, -104, .74f, 84))
            Ear(c, p, 1);
        using (c.At(-2, -108, .74f, 72))
            Ear(c, p, 1);
        using (c.At(-42, 4, .86f, -7))
            HeadWithFace(c, p);
        using (c.At(22, -2, .8f))
            Foot(c, p);
    }
}
