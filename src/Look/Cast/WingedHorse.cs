namespace Corvanta.Look.Cast;

/// <summary>Feather, the winged horse. She always flies to the left.</summary>
public static class WingedHorse
{
    const string Coat = Colour.Rose;
    const string Mane = Colour.Plum;
    const string Motions = """
        fly .6s loop
          root.y       0:0 .3:-16 .6:0
          wing         0:34 .3:-38 .6:34
          legs         0:14 .3:24 .6:14
          tail         0:-8 .3:10 .6:-8
          head         0:0 .3:3 .6:0

        catch .5s
          head         .1:-14! .5:0
          eyes         .05:happy .45:open
          mouth        .05:open .45:smile
        """;

    static readonly Sheet sheet = Puppet.NewSheet("Feather");

    public static readonly Puppet Front = new Puppet("Feather", sheet)
        .Knowing(Motions)
        .Part("root")
        .Part("body", "root", (0, -180), 0, (c, _) => DrawBody(c), lift: 9)
        .Part("tail", "body", (118, -46), -2, (c, _) => DrawTail(c), lift: 5, loose: .6f, sway: 3)
        .Part("legL", "body", (-58, 46), -1, (c, _) => DrawLeg(c, Tone(Coat, -.2f)), lift: 4, late: .05f)
        .Part("legR", "body", (70, 46), 1, (c, _) => DrawLeg(c, Coat), lift: 4, late: .08f)
        .Part("footL", "body", (-82, 46), 1, (c, _) => DrawLeg(c, Coat), lift: 4, sway: 4)
        .Part("footR", "body", (92, 46), -1, (c, _) => DrawLeg(c, Tone(Coat, -.2f)), lift: 4, sway: 5)
        .Part("wing", "body", (34, -46), 3, (c, _) => DrawWing(c), lift: 8)
        .Part("head", "body", (-110, -110), 2, (c, _) => DrawHead(c), lift: 8)
        .Part("face", "head", (-28, -54), 3, limit: (-7, 7), soft: true)
        .Part("eyes", "face", (0, 0), 3, Faces.Pair(36, 15, 1.6f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 62), 3, Faces.Mouth(15), Faces.Mouths, lift: 0, soft: true);

    static void DrawBody(SKCanvas c)
    {
        c.Cut(
            Move(
                Blob("-106 -236, -40 -262, 50 -258, 118 -236, 138 -176, 104 -116, 0 -104, -86 -116, -128 -168"),
                0,
                180
            ),
            Coat,
            0,
            Dots(Tone(Coat, .35f), 6, 42, .4f)
        );
        c.Cut(Move(Blob(-132, -300, -64, -310, -34, -240, -66, -180, -130, -190), 0, 180), Coat, 5);
    }

    static void DrawTail(SKCanvas c)
    {
        foreach (var (length, angle, tone) in new[] { (150f, -70f, -.2f), (170f, -48f, 0f), (140f, -28f, .2f) })
            c.Cut(Move(Faces.Feather(length, 32), 0, 0, 1, angle), Tone(Mane, tone), 5);
    }

    static void DrawLeg(SKCanvas c, string coat)
    {
        c.Cut(Strip(D("M0 0 Q5 50 0 104"), 34), coat, 0);
        c.Cut(D("M-22 98 H21 L24 134 H-25Z"), Tone(Mane, -.25f), 3);
    }

    static void DrawWing(SKCanvas c)
    {
        foreach (var (length, angle) in new[] { (196f, 214f), (214f, 192f), (196f, 170f), (150f, 148f) })
            c.Cut(
                Move(Faces.Feather(length, 46), 0, 0, 1, angle),
                Colour.Cream,
                5,
                Stripes(Tone(Colour.Lilac, .2f), 3, 20, 0, .2f)
            );
        c.Cut(Move(Faces.Feather(104, 50), 0, 6, 1, 182), Tone(Mane, .3f), 4);
        c.Brad(0, 0, 8);
    }

    // Its pivot is at the nape; the middle of the head lies before it.
    static void DrawHead(SKCanvas c)
    {
        for (var lock_ = 0; lock_ < 4; lock_++)
            c.Cut(
                Move(Faces.Feather(74, 26), 24 + lock_ * 13, -82 + lock_ * 44, 1, -68 + lock_ * 8),
                Tone(Mane, lock_ % 2 * .2f - .06f),
                4
            );
        using var _ = c.At(-28, -40);
        c.BothSides(() => DrawEar(c));
        c.Cut(Blob(0, -98, 58, -84, 80, -30, 62, 26, 66, 64, 0, 88, -66, 64, -62, 26, -80, -30, -58, -84), Coat, 8);
        c.Cut(Blob(0, 24, 54, 28, 66, 62, 0, 86, -66, 62, -54, 28), Tone(Coat, .5f), 3);
        c.Cut(
            Join(Move(Faces.Feather(62, 24), -10, -96, 1, 26), Move(Faces.Feather(68, 24), 12, -98, 1, -18)),
            Mane,
            4
        );
    }

    static void DrawEar(SKCanvas c)
    {
        c.Cut(D("M24 -74 Q34 -136 68 -138 Q84 -96 68 -58Z"), Coat, 4);
        c.Cut(D("M40 -78 Q46 -114 64 -118 Q70 -94 62 -70Z"), Tone(Coat, -.2f), 1.5f);
    }
}
