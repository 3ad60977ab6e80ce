/*
 * Builds the puppet of Nettle. On hangs feet, body, arms, head and face from one another on the
 * given sheet, and each drawing counts from its own joint at (0, 0), not from the ground. A change
 * to a joint's offset therefore moves the part with all that hangs from it.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>Nettle, who keeps the nest. His beard is older than most trees.</summary>
static class Gnome
{
    const string Skin = "#F0C39A";

    /// <summary>
    /// The head's joint is at -126 in the body and its oval reaches from -90 to 10 around that. The
    /// chin thus lies at -116, below the body's top edge at -138, and the overlap leaves the head
    /// room to turn.
    /// </summary>
    public static Puppet On(Sheet sheet) =>
        new Puppet("Nettle", sheet)
            .Ground(180)
            .Part("root")
            .Pair("foot", "root", (36, -12), -1, (c, _) => c.Cut(Oval(6, 0, 40, 20), Colour.Bark, 4), "rest")
            .Part("body", "root", (0, -10), 0, (c, _) => DrawBody(c), "rest", lift: 6)
            .Pair("arm", "body", (62, -118), 1, (c, _) => DrawArm(c), "rest", rest: 24, late: .06f)
            .Part("head", "body", (0, -126), 2, (c, _) => c.Cut(Oval(0, -40, 58, 50), Skin, 4), "rest")
            .Part("beard", "head", (0, -30), 3, (c, _) => DrawBeard(c), "rest", lift: 5, loose: .5f)
            .Part("hat", "head", (0, -64), 4, (c, _) => DrawHat(c), "rest", lift: 6, hop: true, sway: 1.5f)
            .Part("face", "head", (0, -44), 5, limit: (-6, 6), soft: true)
            .Part("eyes", "face", (0, 0), 5, Faces.Pair(24, 9.5f), Faces.Eyes, lift: 0, soft: true)
            .Part("mouth", "face", (0, 34), 5, Faces.Mouth(11), Faces.Mouths, lift: 0, soft: true)
            .Part("nose", "face", (0, 14), 6, (c, _) => c.Cut(Oval(0, 0, 17, 14), Colour.Rose, 3), "rest", soft: true);

    static void DrawBody(SKCanvas c)
    {
        c.Cut(
            D("M-84 0 Q-100 -90 -58 -138 H58 Q100 -90 84 0 Q0 16 -84 0Z"),
            Colour.Moss,
            6,
            Check(Colour.Leaf, 34, .3f)
        );
        c.Cut(Strip(D("M-88 -36 Q0 -18 88 -36"), 20), Colour.Bark, 3);
        // The buckle is centred at -28, close to the lowest point of the belt's curve at -27.
        c.Cut(Box(-17, -44, 34, 32, 6), Colour.Marigold, 3);
    }

    static void DrawArm(SKCanvas c)
    {
        // The sleeve ends at 50 and the hand begins at 48, so they overlap; the brad marks the
        // joint the arm hangs from.
        c.Cut(Strip(D("M0 0 Q6 26 0 50"), 28), Tone(Colour.Moss, -.16f), 3);
        c.Cut(Oval(0, 66, 18), Skin, 3);
        c.Brad(0, 0, 5);
    }

    static void DrawBeard(SKCanvas c) =>
        c.Cut(
            D("M-62 -22 Q-78 52 -30 84 Q-8 112 12 92 Q66 74 62 -22 Q40 4 22 -4 Q0 10 -22 -4 Q-40 4 -62 -22Z"),
            Colour.Cream,
            5,
            Stripes(Colour.Sand, 5, 22, 80, .6f)
        );

    static void DrawHat(SKCanvas c)
    {
        c.Cut(D("M-72 8 Q-40 -70 8 -158 Q44 -150 40 -126 Q34 -104 50 -60 L72 8 Q0 -18 -72 8Z"), Colour.Coral, 6);
        c.Cut(Strip(D("M-74 6 Q0 -22 74 6"), 24), Tone(Colour.Coral, -.2f), 4);
        c.Cut(Move(Faces.Feather(56, 17), 34, -14, 1, 200), Colour.Leaf, 3);
    }
}
