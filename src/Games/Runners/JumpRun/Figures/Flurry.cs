/*
 * Puts a paper snowman together, once, as a puppet that can be shared. Parts hang on one another
 * by name and offset, and their order numbers decide what covers what. The scarf lies over the
 * head but hangs on the body, so it stays in place when the head turns. Movement comes from
 * Running.Motions, which finds root, body, limbs, head, eyes and mouth by these names.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A snowman in boots, with ear muffs and mittens.</summary>
static class Flurry
{
    const string Snow = "#F4F3EE";
    const string Carrot = "#EE8A3C";

    /// <summary>
    /// Body and head share these flakes. They are set before the puppet, as static fields follow
    /// the order of the text.
    /// </summary>
    static readonly Print flakes = Flecks("#C9D8E2", 28, 7);

    public static readonly Puppet Front = new Puppet("Flurry", Puppet.NewSheet("Flurry", zoom: 1.3f))
        .Ground(210)
        .Part("root")
        .Part("body", "root", (0, -70), 0, (c, _) => DrawBody(c), lift: 7, limit: (-400, 400))
        .Pair("leg", "body", (40, -4), -2, (c, _) => DrawLeg(c), lift: 5)
        .Pair("arm", "body", (88, -104), 4, (c, _) => DrawArm(c), lift: 4, rest: 46, late: .04f, zR: -1)
        .Part("tail", "body", (-40, -128), 5, (c, _) => DrawScarfEnd(c), lift: 4, loose: .8f)
        .Part("head", "body", (0, -136), 6, (c, _) => DrawHead(c), lift: 7, late: .03f)
        .Part("scarf", "body", (0, -140), 7, (c, _) => DrawScarf(c), lift: 5)
        .Part("face", "head", (0, -78), 8, limit: (-10, 10))
        .Part("eyes", "face", (0, 0), 9, Faces.Pair(34, 17, 2, 2), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, 40), 9, Faces.Mouth(15), Faces.Mouths, lift: 0)
        .Part("nose", "face", (0, 22), 10, (c, _) => DrawNose(c), lift: 4)
        .Part("muffs", "head", (0, -120), 11, (c, _) => DrawMuffs(c), lift: 5)
        .Knowing(Running.Motions);

    /// <summary>
    /// Body -70, leg -4 and sole 78 add up to 4, so the boots stand about at the root's zero. The
    /// cuff comes last and hides where the stick goes into the boot.
    /// </summary>
    static void DrawLeg(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 V30"), 24), Tone(Snow, -.16f), 3);
        var boot = Tone(Colour.Teal, -.2f);
        c.Cut(D("M-22 20 H20 L21 54 Q48 56 48 78 H-24Z"), Colour.Teal, 5, Stripes(boot, 4, 17, 90, .4f));
        c.Cut(Box(-27, 12, 52, 18, 8), Colour.Cream, 3);
    }

    /// <summary>
    /// The twig ends at y 70 and the mitten starts at 63, so no gap shows between them. Arm and
    /// thumb are joined first to make one piece.
    /// </summary>
    static void DrawArm(SKCanvas c)
    {
        c.Cut(Join(Strip(D("M0 0 Q8 34 0 70"), 12), Strip(D("M3 30 L22 44"), 9)), Colour.Bark, 4);
        var mitten = Join(Oval(0, 86, 22, 23), Strip(D("M6 78 L26 72"), 15));
        c.Cut(mitten, Colour.Coral, 4, Dots(Colour.Cream, 3, 15, .8f));
    }

    static void DrawBody(SKCanvas c)
    {
        c.Cut(Blob(0, -158, 78, -138, 108, -70, 84, 2, 0, 20, -84, 2, -108, -70, -78, -138), Snow, 7, flakes);
        // The buttons sit at y -96, -58 and -20, and the middle one has the other colour.
        for (var i = 0; i < 3; i++)
            c.Cut(Oval(4, -96 + i * 38, 12), i == 1 ? Colour.Marigold : Colour.Teal, 3, null, .2f);
    }

    static void DrawHead(SKCanvas c) =>
        c.Cut(Blob(0, -152, 64, -138, 94, -74, 72, -10, 0, 6, -72, -10, -94, -74, -64, -138), Snow, 7, flakes);

    /// <summary>
    /// It points to the right, 70 from its zero point, and lies over eyes and mouth.
    /// </summary>
    static void DrawNose(SKCanvas c) =>
        c.Cut(
            D("M-12 -10 Q10 -24 70 2 Q16 14 -8 12 Q-20 2 -12 -10Z"),
            Carrot,
            4,
            Stripes(Tone(Carrot, -.2f), 3, 15, 12, .5f)
        );

    /// <summary>
    /// The band ends at x -94 and 94, under the pads at -96 and 96, which are therefore cut after
    /// it.
    /// </summary>
    static void DrawMuffs(SKCanvas c)
    {
        c.Cut(Strip(D("M-94 44 Q-100 -44 0 -48 Q100 -44 94 44"), 17), Colour.Coral, 4);
        foreach (var side in new[] { -1, 1 })
            c.Cut(Scallop(side * 96, 46, 34, 12, .1f), Colour.Marigold, 5);
    }

    static void DrawScarf(SKCanvas c) =>
        c.Cut(
            Blob(-78, -16, -36, 8, 36, 10, 78, -16, 72, 20, 0, 40, -72, 20),
            Colour.Coral,
            5,
            Stripes(Colour.Cream, 11, 30, 12, .85f)
        );

    /// <summary>
    /// It runs to the left from a point that the scarf covers, being two layers below it, so it
    /// seems to come out of the knot.
    /// </summary>
    static void DrawScarfEnd(SKCanvas c) =>
        c.Cut(
            D("M0 -4 Q-70 -2 -110 32 L-96 64 Q-50 34 6 28Z"),
            Tone(Colour.Coral, -.14f),
            4,
            Stripes(Colour.Cream, 11, 32, 16, .85f)
        );
}
