namespace Corvanta.Look.Cast;

/// <summary>
/// The beavers of the dam: "barbara" in a dotted scarf, with a pencil behind her ear, and "frank" in a woollen hat and a
/// check shirt.
/// </summary>
public static class Beaver
{
    const string Fur = "#9A6442";
    const string Belly = "#D9A878";
    const string Leather = "#6B4638";
    const string Scales = "#8A604B";

    static readonly string darkFur = Tone(Fur, -.2f);

    public static readonly Figure Body = new Figure()
        .Add("root", null, 0, 0, 0, (c, p) => { })
        .Add("tail", "body", 54, -10, -3, DrawTail)
        .Add("legs", "root", 0, 0, 1, DrawLegs)
        .Add("body", "root", 0, -14, 0, DrawBody)
        .Add("armL", "body", -64, -104, 4, DrawArm, 20)
        .Add("armR", "body", 64, -104, 5, DrawArm, -20)
        .Add("head", "body", 0, -122, 6, DrawHead);

    /// <summary>As a puppet, with a face that moves.</summary>
    public static Puppet Dressed(string name, Sheet sheet, string costume) =>
        new Puppet(name, sheet)
            .Ground(210)
            .WithPartsOf(Body, Faces.Mood("none", "none", costume: costume))
            .Part("eyes", "head", (0, -70), 7, Faces.Pair(42, 17, 1.85f, 2.1f), Faces.Eyes, lift: 0)
            .Part("mouth", "head", (0, 0), 7, DrawMouth, "none open o talk sleep", lift: 0);

    /// <summary>Below the nose, with the two teeth in it.</summary>
    static void DrawMouth(SKCanvas c, string look)
    {
        var (width, depth) = look switch
        {
            "o" => (17, 22),
            "sleep" => (10, 15),
            _ => (27, 28),
        };
        c.Cut(
            D($"M{-width} -7 Q0 -15 {width} -7 Q{width + 2} {depth} 0 {depth + 2} Q{-width - 2} {depth} {-width} -7Z"),
            "#7A2B3C",
            1,
            null,
            0
        );
        if (look is "open" or "talk")
            c.Fill(Oval(0, depth - 7, 13, 6), Colour.Coral);
        DrawTeeth(c);
    }

    static void DrawTeeth(SKCanvas c)
    {
        c.Cut(Poly(4, -15, -16, 15, -16, 14, 10, -14, 10), Colour.Cream, 2, null, .2f);
        c.Ink(Line(0, -10, 0, 8), Colour.Kraft, 2.4f);
    }

    static void DrawTail(SKCanvas c, Pose p) =>
        c.Cut(
            D("M-10 14 C40 30 90 20 132 -30 C170 -80 130 -128 92 -104 C50 -76 30 -30 -10 -14Z"),
            Leather,
            6,
            Both(Stripes(Scales, 4, 20, 36, .7f), Stripes(Scales, 4, 20, -44, .7f))
        );

    static void DrawLegs(SKCanvas c, Pose p)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(Join(Oval(side * 42, -12, 38, 18), Oval(side * 68, -8, 14, 12)), darkFur, 4);
    }

    static void DrawBody(SKCanvas c, Pose p)
    {
        var trunk = Blob(0, -142, 54, -126, 82, -58, 70, -4, 0, 10, -70, -4, -82, -58, -54, -126);
        if (p.Costume != "frank")
        {
            c.Cut(trunk, Fur, 6, Leaves(darkFur, 28, .3f));
            c.Cut(Oval(0, -52, 52, 56), Belly, 3);
            return;
        }
        c.Cut(trunk, Colour.Coral, 6, Check(Colour.Plum, 32, .42f));
        foreach (var side in (int[])[-1, 1])
            c.Cut(Strip(Line(side * 34, -132, side * 40, -40), 13), Colour.Marigold, 3);
        c.Cut(And(trunk, Box(-120, -58, 240, 90, 0)), Colour.Teal, 4, Stripes(Tone(Colour.Teal, .2f), 3, 14, 0, .4f));
    }

    static void DrawArm(SKCanvas c, Pose p)
    {
        var isFrank = p.Costume == "frank";
        c.Cut(
            Strip(D("M0 0 Q10 28 2 54"), 30),
            isFrank ? Colour.Coral : Fur,
            4,
            isFrank ? Check(Colour.Plum, 16, .45f) : null
        );
        c.Cut(Join(Oval(2, 66, 18, 18), Strip(D("M6 60 L20 70"), 11)), darkFur, 3);
        c.Brad(0, 0, 5);
    }

    static void DrawHead(SKCanvas c, Pose p)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Oval(side * 76, -114, 29), Fur, 5);
            c.Cut(Oval(side * 77, -112, 16), Colour.Rose, 2);
        }
        c.Cut(
            Blob("0 -142, 64 -130, 100 -72, 106 -22, 60 6, 0 12, -60 6, -106 -22, -100 -72, -64 -130"),
            Fur,
            6,
            Leaves(darkFur, 30, .25f)
        );
        DrawTeeth(c);
        c.Cut(Join(Oval(-24, -28, 32, 22), Oval(24, -28, 32, 22)), Belly, 3);
        c.Cut(Blob(0, -32, 22, -46, 0, -56, -22, -46), Colour.Ink, 3, null, .2f);
        c.Fill(Oval(-7, -49, 6, 4), Colour.Cream, .7f);
        if (p.Costume == "barbara")
            DrawScarf(c);
        else
            DrawHat(c);
    }

    static void DrawScarf(SKCanvas c)
    {
        var dark = Tone(Colour.Marigold, -.12f);
        c.Cut(
            D("M-96 -84 Q-70 -158 0 -160 Q70 -158 96 -84 Q50 -124 0 -124 Q-50 -124 -96 -84Z"),
            Colour.Marigold,
            5,
            Dots(Colour.Cream, 6, 26)
        );
        c.Cut(Blob(-8, -158, -44, -196, -58, -160, -26, -146), Colour.Marigold, 4, Dots(Colour.Cream, 5, 20));
        c.Cut(Blob(8, -158, 40, -200, 58, -164, 26, -146), dark, 4, Dots(Colour.Cream, 5, 20));
        c.Cut(Oval(0, -154, 15), Colour.Marigold, 3);
        using var _ = c.At(96, -98, rot: -34);
        DrawPencil(c);
    }

    static void DrawPencil(SKCanvas c)
    {
        c.Cut(Box(-14, -8, 74, 15, 3), Colour.Teal, 3);
        c.Cut(Poly(1, 60, -8, 60, 7, 80, 0), Colour.Cream, 1);
        c.Cut(Box(-18, -8, 14, 15, 3), Colour.Coral, 1);
    }

    static void DrawHat(SKCanvas c)
    {
        c.Cut(
            D("M-88 -84 Q-80 -170 0 -172 Q80 -170 88 -84 Q0 -116 -88 -84Z"),
            Colour.Teal,
            5,
            Stripes(Tone(Colour.Teal, .25f), 7, 20, 0, .5f)
        );
        c.Cut(
            D("M-94 -74 Q0 -112 94 -74 L92 -102 Q0 -140 -92 -102Z"),
            Tone(Colour.Teal, -.2f),
            4,
            Stripes(Tone(Colour.Teal, .1f), 5, 13, 0, .5f)
        );
        c.Cut(Leafy(0, -178, 24, 22, 9, 3), Colour.Cream, 4);
    }
}
