/*
 * Builds the puppet of a suit of armour, whose name and coat colour the caller chooses. On hangs
 * the parts on one another by name, and the Draw methods paint them in pixels from the part's own
 * joint. The body alone has a second look, "burst", which reaches DrawCoat as a string and decides
 * what is drawn at the heights in Buttons.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>A kind suit of armour, who has locked himself out.</summary>
static class SirButton
{
    /// <summary>
    /// The parts are told apart by shifting this one colour with Tone, from -.2 for the legs to .2
    /// for the visor.
    /// </summary>
    const string Steel = "#A9AFC4";

    /// <summary>How high they sit on his coat, in pixels. A good meal bursts them off.</summary>
    public static readonly int[] Buttons = [-104, -70, -36];

    /// <param name="plume">The colour of his feathers and his coat.</param>
    public static Puppet On(Sheet sheet, string name, string plume) =>
        new Puppet(name, sheet)
            .Ground(210)
            .Part("root")
            .Pair("leg", "root", (38, -90), -1, (c, _) => DrawLeg(c), "rest")
            .Part("body", "root", (0, -70), 0, (c, look) => DrawCoat(c, plume, look), "rest burst", lift: 6)
            .Pair("arm", "body", (84, -140), 2, (c, _) => DrawArm(c), "rest", lift: 4, rest: 22, late: .06f)
            .Part("plume", "body", (0, -318), 3, (c, _) => DrawPlume(c, plume), "rest", loose: 1, sway: 3)
            .Part("head", "body", (0, -150), 4, (c, _) => DrawHelmet(c), "rest", lift: 6)
            .Part("face", "head", (0, -86), 5, limit: (-8, 8), soft: true)
            .Part("eyes", "face", (0, 0), 5, Faces.Pair(27, 13, 1.6f), Faces.Eyes, lift: 0, soft: true)
            .Part("mouth", "face", (0, 26), 5, Faces.Mouth(9), Faces.Mouths, lift: 0, soft: true)
            .Part("visor", "head", (0, -116), 6, (c, _) => DrawVisor(c), "rest", lift: 4, hop: true);

    static void DrawLeg(SKCanvas c)
    {
        c.Cut(Box(-21, 0, 42, 74, 12), Tone(Steel, -.2f), 3);
        c.Cut(D("M-34 90 Q-34 60 0 60 Q36 62 38 90Z"), Tone(Steel, -.06f), 4);
    }

    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q6 40 0 82"), 30), Tone(Steel, -.12f), 3);
        c.Cut(Oval(0, 96, 22), Colour.Cream, 4);
        // The shoulder plate comes after the sleeve, so it hides its upper end, and the brad sits
        // on the joint itself.
        c.Cut(Oval(0, 0, 31), Steel, 4);
        c.Brad(0, 0, 6);
    }

    static void DrawCoat(SKCanvas c, string colour, string look)
    {
        c.Cut(Blob(0, -170, 70, -156, 92, -100, 72, -16, 0, 0, -72, -16, -92, -100, -70, -156), Steel, 0);
        c.Cut(
            D("M-58 -134 Q0 -114 58 -134 L50 -14 Q0 4 -50 -14Z"),
            colour,
            4,
            Stripes(Tone(colour, .3f), 10, 30, 0, .4f)
        );
        // Any look but "rest" leaves a short thread in place of the button, at the same height, so
        // both move together when Buttons changes.
        foreach (var height in Buttons)
            if (look == "rest")
                c.Cut(Oval(0, height, 11), Colour.Marigold, 3);
            else
                c.Ink(Line(-7, height, 7, height), Tone(colour, -.3f), 4, 1);
    }

    static void DrawPlume(SKCanvas c, string colour)
    {
        // The feather at 172 keeps the plain colour. The one at 150 gets -.11 and the one at 196
        // gets .12, so they stand out from each other.
        foreach (var (turn, length) in new[] { (150f, 96f), (172f, 112f), (196f, 104f) })
            c.Cut(Move(Faces.Feather(length, 30), 0, 0, 1, turn), Tone(colour, (turn - 172) / 200), 4);
    }

    static void DrawHelmet(SKCanvas c)
    {
        c.Cut(D("M-92 -12 Q-110 -178 0 -182 Q110 -178 92 -12 Q0 14 -92 -12Z"), Steel, 0);
        // The opening runs from -122 to -34. The face hangs at -86 in the head, with its mouth 26
        // lower, so both lie inside it and have to move with it.
        c.Hole(Box(-70, -122, 140, 88, 40), Colour.Cream, 6);
    }

    static void DrawVisor(SKCanvas c)
    {
        // In the middle the lower edge rises to -21. With the joint at -116 that is -137 in the
        // head, above the opening, so the raised visor leaves the face free.
        c.Cut(D("M-100 -2 Q-84 -74 0 -76 Q84 -74 100 -2 Q0 -40 -100 -2Z"), Tone(Steel, .2f), 0);
        c.Brad(-92, 2, 7);
        c.Brad(92, 2, 7);
    }
}
