/*
 * Makes three gingerbread puppets from one skeleton, all on one sheet. Build hangs the parts
 * together and takes what differs as arguments: a function for the dress, one for the hat, and
 * whether legs and arms are a pirate's. DrawBody cuts the dough and then hands its outline to the
 * dress, so that clothes can be trimmed to the body. The part names have to stay those that
 * Running.Motions moves.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Children of gingerbread: Ginger in the kitchen, the same as a baker, and the pirate Captain Crumb.</summary>
static class Cookie
{
    const string Dough = "#C98B4E";

    /// <summary>
    /// Has to stay above the puppets: static fields are set in the order of the text, and Build
    /// reads this one while they are made.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Cookies", zoom: 1.5f);

    public static readonly Puppet Ginger = Build("Ginger", DrawButtons, DrawCherry);
    public static readonly Puppet Baker = Build("Ginger the baker", DrawButtons, DrawBakersHat);
    public static readonly Puppet Captain = Build("Captain Crumb", DrawSailorsShirt, DrawHeadscarf, isPirate: true);

    /// <summary>
    /// The numbers after the offsets stack the parts: legs at -2 behind the body, arms at 4 before
    /// it, then head, face and features, and the hat at 8 over them all. Eyes and mouth hang on the
    /// face, which moves within its own limit on the head.
    /// </summary>
    static Puppet Build(string name, Action<SKCanvas, SKPath> dress, Action<SKCanvas> hat, bool isPirate = false) =>
        new Puppet(name, sheet)
            .Ground(190)
            .Part("root")
            .Part("body", "root", (0, -86), 0, (c, _) => DrawBody(c, dress), lift: 6, limit: (-400, 400))
            .Pair("leg", "body", (34, -4), -2, (c, _) => DrawLeg(c, isPirate), lift: 5)
            .Pair("arm", "body", (62, -108), 4, (c, _) => DrawArm(c, isPirate), lift: 5, rest: 40, late: .04f)
            .Part("head", "body", (0, -132), 5, (c, _) => DrawHead(c), lift: 7, late: .03f)
            .Part("face", "head", (0, -78), 6, limit: (-11, 11))
            .Part("eyes", "face", (0, 0), 7, Faces.Pair(38, 18, 1.9f), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, 26), 7, Faces.Mouth(19), Faces.Mouths, lift: 0)
            .Part("hat", "head", (0, -124), 8, (c, _) => hat(c), lift: 5, late: .05f, hop: true)
            .Knowing(Running.Motions);

    /// <summary>
    /// The count goes with the size of the piece, from 12 on an arm to 40 on the head, so that the
    /// dough looks alike all over.
    /// </summary>
    static Print Crumbs(int count) => Flecks(Tone(Dough, -.2f), count, 4);

    /// <summary>A wavy line of icing, its middle at (x, y).</summary>
    static SKPath Icing(float x, float y, float width)
    {
        // Four curves of a quarter of the width each, bent up and down in turn. At x 0 and width
        // 44 they start at -22, go on by 11 each and end at 22. The control points lie 14 off the
        // line, which makes waves 7 high.
        var (half, step) = (width / 8, width / 4);
        return Strip(
            D(
                $"M{x - width / 2} {y} q{half} -14 {step} 0 q{half} 14 {step} 0 q{half} -14 {step} 0 q{half} 14 {step} 0"
            ),
            7
        );
    }

    /// <summary>
    /// Both kinds share the dough. A pirate's boot begins at y 54 and covers its lower end, where
    /// the others have a line of icing.
    /// </summary>
    static void DrawLeg(SKCanvas c, bool isPirate)
    {
        c.Cut(Strip(D("M0 0 Q2 40 0 66"), 50), Dough, 5, Crumbs(14));
        if (isPirate)
            c.Cut(D("M-27 54 H25 L27 92 Q0 100 -27 92Z"), Colour.Plum, 4);
        else
            c.Cut(Icing(0, 66, 44), Colour.Cream, 2, null, .2f);
    }

    /// <summary>
    /// The sleeve is 44 wide over an arm of 42, so no dough shows beside it, and it ends at y 34 to
    /// leave the hand bare.
    /// </summary>
    static void DrawArm(SKCanvas c, bool isPirate)
    {
        c.Cut(Strip(D("M0 0 Q4 36 0 64"), 42), Dough, 5, Crumbs(12));
        if (isPirate)
            c.Cut(Strip(D("M0 0 Q3 20 1 34"), 44), Colour.Cream, 3, Stripes(Colour.Coral, 9, 20, 90, .8f));
        else
            c.Cut(Icing(0, 58, 36), Colour.Cream, 2, null, .2f);
    }

    static void DrawBody(SKCanvas c, Action<SKCanvas, SKPath> dress)
    {
        var shape = Blob(0, -150, 52, -134, 72, -74, 62, 0, 0, 16, -62, 0, -72, -74, -52, -134);
        c.Cut(shape, Dough, 6, Crumbs(34));
        dress(c, shape);
    }

    /// <summary>
    /// Needs no outline, but takes one to fit the dress that Build asks for.
    /// </summary>
    static void DrawButtons(SKCanvas c, SKPath shape)
    {
        c.Cut(GameParts.SymbolShape("heart", 0, -92, 21), Colour.Coral, 3);
        c.Cut(Oval(0, -50, 11), Colour.Teal, 3, null, .2f);
        c.Cut(Oval(0, -16, 11), Colour.Marigold, 3, null, .2f);
        foreach (var side in new[] { -1, 1 })
        {
            // The side turns both the start and the bends round, so the two lines mirror each
            // other. Three bends of 28 lead from y -106 down to -22.
            var wave = D($"M{side * 52} -106 q{-side * 12} 14 0 28 q{side * 12} 14 0 28 q{-side * 12} 14 0 28");
            c.Cut(Strip(wave, 6), Colour.Cream, 2, null, .2f);
        }
    }

    /// <summary>
    /// Box and trousers are drawn wider than the body and cut down to what they share with its
    /// outline. If the body changes its shape, the clothes follow.
    /// </summary>
    static void DrawSailorsShirt(SKCanvas c, SKPath shape)
    {
        c.Cut(And(shape, Box(-90, -160, 180, 200, 0)), Colour.Cream, 3, Stripes(Colour.Coral, 12, 28, 90, .8f));
        c.Cut(And(shape, D("M-90 -24 Q0 -10 90 -24 V40 H-90Z")), Colour.Plum, 4);
        c.Cut(Box(-17, -28, 34, 24, 5), Colour.Marigold, 3);
    }

    static void DrawHead(SKCanvas c)
    {
        const string hair =
            "M-84 -100 Q-78 -130 -54 -122 Q-34 -114 -40 -134 Q-30 -154 -6 -140 "
            + "Q14 -126 20 -146 Q50 -146 54 -124 Q78 -128 86 -100";
        c.Cut(Blob(0, -158, 66, -144, 104, -76, 78, -12, 0, 6, -78, -12, -104, -76, -66, -144), Dough, 7, Crumbs(40));
        c.Cut(Strip(D(hair), 12), Colour.Cream, 3, null, .3f);
    }

    static void DrawCherry(SKCanvas c)
    {
        c.Cut(Oval(8, -34, 20, 19), Colour.Coral, 5);
        c.Fill(Oval(2, -41, 6, 4), Colour.Cream, .8f);
        c.Cut(Strip(D("M10 -50 Q12 -68 28 -74"), 6), Colour.Moss, 2);
    }

    /// <summary>
    /// The ovals are joined before they are cut, so the puffs make one piece with one outline. The
    /// band comes last, over their lower edge.
    /// </summary>
    static void DrawBakersHat(SKCanvas c)
    {
        c.Cut(Join(Oval(-40, -40, 32), Oval(2, -56, 36), Oval(42, -40, 30), Oval(0, -26, 50, 26)), Colour.Cream, 5);
        c.Cut(
            D("M-52 -18 Q0 4 54 -19 L50 16 Q0 36 -49 17Z"),
            Tone(Colour.Cream, -.06f),
            3,
            Stripes(Colour.Coral, 5, 17)
        );
    }

    /// <summary>
    /// The two loose ends come first, so that the knot at (96, -6) covers where they start. The
    /// earring belongs to the hat's drawing and moves with it: y 70 below a hat at -124 is -54 on
    /// the head, beside the cheek.
    /// </summary>
    static void DrawHeadscarf(SKCanvas c)
    {
        var ends = Join(Move(Faces.Feather(66, 19), 92, -4, 1, -56), Move(Faces.Feather(58, 17), 92, -2, 1, -92));
        c.Cut(ends, Tone(Colour.Teal, -.2f), 4);
        c.Cut(D("M-104 6 Q-88 -56 0 -60 Q88 -56 104 2 Q0 -36 -104 6Z"), Colour.Teal, 5, Dots(Colour.Cream, 5, 25, .9f));
        c.Cut(Oval(96, -6, 13), Colour.Teal, 3);
        c.Cut(Oval(-92, 70, 12), Colour.Marigold, 3);
    }
}
