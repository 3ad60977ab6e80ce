/*
 * Puts a paper leprechaun together, once, as a puppet that can be shared. Each part hangs on a
 * parent at an offset from it, so a turn of the head takes face and hat along. The Draw methods
 * draw round their part's own zero point, with y growing downwards, and a later cut lies over an
 * earlier one. Running.Motions moves the parts by their names, so a renamed part would no longer
 * match its tracks.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A leprechaun with a red beard. His shoes are older than he is.</summary>
static class Clover
{
    const string Cloth = "#3F8A52";
    const string Skin = "#F3C39B";
    const string Beard = "#E07A35";

    /// <summary>
    /// Stands above the puppet because static fields are set in the order of the text, and the
    /// drawings of body and hat need it.
    /// </summary>
    static readonly Print tweed = Dots(Tone(Cloth, .2f), 4, 26, .5f);

    public static readonly Puppet Front = new Puppet("Clover", Puppet.NewSheet("Clover", zoom: 1.3f))
        .Ground(180)
        .Part("root")
        .Part("body", "root", (0, -78), 0, (c, _) => DrawBody(c), lift: 6, limit: (-400, 400))
        .Pair("leg", "body", (28, -2), -2, (c, _) => DrawLeg(c), lift: 5)
        .Pair("arm", "body", (58, -98), 4, (c, _) => DrawArm(c), lift: 4, rest: 34, late: .04f, zR: -1)
        .Part("head", "body", (0, -112), 5, (c, _) => DrawHead(c), lift: 6, late: .03f)
        .Part("face", "head", (0, -74), 6, limit: (-8, 8))
        .Part("eyes", "face", (0, 0), 7, Faces.Pair(31, 15.5f, 1.8f), Faces.Eyes, lift: 0)
        .Part("nose", "face", (0, 16), 8, (c, _) => c.Cut(Oval(0, 0, 11, 9), Tone(Skin, -.12f), 2, null, .3f))
        .Part("mouth", "face", (0, 28), 7, Faces.Mouth(16), Faces.Mouths, lift: 0)
        .Part("hat", "head", (0, -112), 9, (c, _) => DrawHat(c), lift: 6, late: .05f, hop: true)
        .Knowing(Running.Motions);

    /// <summary>
    /// The length fits the offsets above it: body -78, leg -2 and sole 84 add up to 4, so the feet
    /// stand about at the root's zero.
    /// </summary>
    static void DrawLeg(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 V50"), 26), Colour.Cream, 3, Stripes(Cloth, 8, 20, 90, .9f));
        c.Cut(D("M-18 44 H18 L19 62 Q50 60 54 84 H-20Z"), Colour.Plum, 4);
        c.Cut(Box(-4, 50, 20, 17, 4), Colour.Marigold, 2);
    }

    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q6 32 0 60"), 31), Cloth, 4);
        c.Cut(Strip(D("M-14 60 H14"), 12), Colour.Cream, 2);
        c.Cut(Oval(0, 78, 17), Skin, 3);
        c.Brad(0, 0, 5);
    }

    static void DrawBody(SKCanvas c)
    {
        c.Cut(Blob(0, -130, 48, -118, 70, -60, 66, 0, 0, 16, -66, 0, -70, -60, -48, -118), Cloth, 6, tweed);
        c.Cut(Box(-70, -42, 140, 22, 6), Colour.Bark, 3);
        c.Cut(Box(-20, -48, 40, 34, 6), Colour.Marigold, 3);
    }

    /// <summary>
    /// The beard comes first and is wider than the jaw, so the face covers its middle and leaves a
    /// rim round the chin.
    /// </summary>
    static void DrawHead(SKCanvas c)
    {
        c.Cut(Leafy(0, -34, 96, 62, 11, 4), Beard, 5, Stripes(Tone(Beard, -.18f), 3, 14, 0, .4f));
        c.Cut(Blob(0, -130, 56, -118, 82, -70, 62, -24, 0, -12, -62, -24, -82, -70, -56, -118), Skin, 4);
    }

    public static void DrawHat(SKCanvas c)
    {
        // The brim is cut after crown and band, and hides their lower edges.
        c.Cut(Poly(8, -58, 4, -68, -92, 68, -92, 58, 4), Cloth, 5, tweed);
        c.Cut(D("M-62 -22 H62 L59 4 H-59Z"), Colour.Marigold, 3);
        c.Cut(D("M-104 6 Q0 -18 104 6 Q60 26 0 26 Q-60 26 -104 6Z"), Tone(Cloth, -.14f), 5);
        // Three hearts, turned by 0, 120 and 240 degrees about one point, make a clover leaf. Each
        // turn is counted from upright, so the canvas has to be set back after each heart, which
        // the using does.
        for (var leaf = 0; leaf < 3; leaf++)
            using (c.At(0, -46, rot: leaf * 120))
                c.Cut(GameParts.SymbolShape("heart", 0, -17, 15), Tone(Cloth, .45f), 2, null, .3f);
    }
}
