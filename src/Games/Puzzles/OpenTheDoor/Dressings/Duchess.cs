/*
 * Builds the jointed paper figure of a unicorn from the chest up, with her own looping motion. On
 * names the parts, their parents, joints and limits, and hands each one a drawing method that
 * works around its own joint at (0, 0). Hat and right arm have several looks, and the look's name
 * reaches DrawHat and DrawHandy as a string. Those names have to match in three places: the lists
 * in On, the comparisons in the drawing methods, and the words that a caller asks her to wear.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>A very proper unicorn, who lives behind some of the doors and expects no visitors.</summary>
static class Duchess
{
    const string Coat = Colour.Cream;

    /// <summary>
    /// The last key repeats the first, so the loop closes without a jump. The arm's swing from -14
    /// to 12 stays within the limit of -16 to 14 that On gives to armR.
    /// </summary>
    const string Busy = """
        busy 1.3s loop
          armR  0:-14 .65:12 1.3:-14
          head  0:-4 .65:5 1.3:-4
          eyes  0:happy
          mouth 0:smile
        """;

    /// <summary>Down to her chest; she sits behind something. "cap" is for the shower, "curlers" are for naps.</summary>
    public static Puppet On(Sheet sheet) =>
        new Puppet("Duchess", sheet)
            .Knowing(Busy)
            .Part("root")
            .Part("body", "root", (0, 0), 0, (c, _) => DrawChest(c), "rest", lift: 5)
            .Part("head", "body", (0, -190), 3, (c, _) => DrawHead(c), "rest", lift: 7, sway: 1.2f)
            .Part("face", "head", (0, -14), 4, limit: (-7, 7), soft: true)
            .Part("eyes", "face", (0, 0), 4, Faces.Pair(36, 15, 1.5f), Faces.Eyes, lift: 0, soft: true)
            .Part("mouth", "face", (0, 70), 4, Faces.Mouth(11), Faces.Mouths, lift: 0, soft: true)
            .Part("hat", "head", (0, -84), 5, DrawHat, "none cap curlers", lift: 5, hop: true)
            .Part(
                "armL",
                "body",
                (-72, -70),
                5,
                (c, _) => DrawArm(c),
                "rest",
                lift: 4,
                rest: 30,
                limit: (-20, 24),
                late: .06f
            )
            .Part(
                "armR",
                "body",
                (72, -70),
                5,
                DrawHandy,
                "rest brush comb",
                lift: 4,
                rest: 152,
                limit: (-16, 14),
                late: .06f
            );

    /// <summary>
    /// The four mane feathers come first, so the chest covers their roots. Each sits 48 lower and 6
    /// further right than the one before, from (58, -220) to (76, -76).
    /// </summary>
    static void DrawChest(SKCanvas c)
    {
        for (var i = 0; i < 4; i++)
            c.Cut(
                Move(Faces.Feather(96, 34), 58 + i * 6, -220 + i * 48, 1, -58 + i * 8),
                Tone(Colour.Rose, i % 2 * .2f),
                4
            );
        c.Cut(
            D("M-96 40 Q-104 -70 -52 -130 L-44 -200 H44 L52 -130 Q104 -70 96 40Z"),
            Coat,
            0,
            Dots("#EBD9BE", 5, 40, .5f)
        );
    }

    /// <summary>
    /// The arm hangs straight down from its joint at (0, 0), and the rest angle in On turns it into
    /// its pose. The brad comes last because it pins the arm on top.
    /// </summary>
    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q6 40 0 76"), 36), Tone(Coat, -.06f), 4);
        c.Cut(D("M-23 70 H22 L26 104 H-26Z"), Tone(Colour.Rose, -.2f), 3);
        c.Brad(0, 0, 6);
    }

    /// <summary>
    /// The tool is drawn before the arm, so the hoof, which ends at 104, covers the start of the
    /// handle at 96. Every look other than "rest" gets a tool, and every one of these other than
    /// "brush" gets the lilac one.
    /// </summary>
    static void DrawHandy(SKCanvas c, string tool)
    {
        if (tool != "rest")
        {
            c.Cut(Strip(D("M0 96 V170"), 14), Colour.Bark, 3);
            c.Cut(
                Box(-40, 160, 80, 44, 14),
                tool == "brush" ? Colour.Teal : Colour.Lilac,
                4,
                Stripes(Colour.Cream, 4, 12, 90, .6f)
            );
        }
        DrawArm(c);
    }

    /// <summary>
    /// Ears go behind the head, and the forelock goes over the foot of the horn to hide where it is
    /// joined. In the loops, side mirrors x alone, so both halves match.
    /// </summary>
    static void DrawHead(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(D($"M{side * 24} -74 Q{side * 34} -136 {side * 68} -138 Q{side * 84} -96 {side * 68} -58Z"), Coat, 3);
            c.Cut(
                D($"M{side * 40} -78 Q{side * 46} -114 {side * 64} -118 Q{side * 70} -94 {side * 62} -70Z"),
                Colour.Rose,
                1
            );
        }
        c.Cut(Blob(0, -98, 58, -84, 80, -30, 62, 26, 66, 64, 0, 88, -66, 64, -62, 26, -80, -30, -58, -84), Coat, 0);
        c.Cut(Blob(0, 24, 54, 28, 66, 62, 0, 86, -66, 62, -54, 28), "#FBE9DA", 3);
        foreach (var side in new[] { -1, 1 })
            c.Fill(Oval(side * 24, 40, 5, 6), Colour.Kraft, .8f);
        c.Cut(D("M-18 -84 L-4 -196 L20 -84Z"), Colour.Marigold, 5, Stripes(Colour.Cream, 8, 22, 66, .8f));
        c.Cut(
            Join(Move(Faces.Feather(62, 24), -10, -96, 1, 26), Move(Faces.Feather(68, 24), 12, -98, 1, -18)),
            Colour.Rose,
            4
        );
    }

    /// <summary>
    /// "none" matches neither test and leaves her head bare.
    /// </summary>
    static void DrawHat(SKCanvas c, string kind)
    {
        if (kind == "cap")
            c.Cut(Scallop(0, -30, 72, 12, .06f), Colour.Egg, 5, Dots(Colour.Cream, 9, 34));
        // The kind is part of the loop's condition, so other looks run it zero times. The curlers
        // follow the round of the head: i = -2, 0, 2 gives x = -68, 0, 68, y = 18, -10, 18 and a
        // tilt of -32, 0, 32.
        for (var i = -2; kind == "curlers" && i <= 2; i++)
            c.Cut(
                Move(Box(-24, -13, 48, 26, 11), i * 34, -10 + i * i * 7, 1, i * 16),
                i % 2 == 0 ? Colour.Coral : Colour.Teal,
                4,
                Stripes(Colour.Cream, 3, 12, 90, .5f)
            );
    }
}
