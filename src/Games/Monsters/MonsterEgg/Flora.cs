/*
 * Builds the fairy as one shared puppet of jointed paper parts. Each part names its parent and its
 * offset from it, and its draw method works around its own joint at (0, 0), with y growing
 * downwards. The motion text addresses parts by name, so a part renamed in the puppet must be
 * renamed there too. Wings beat four times in each idle loop of 2.4 seconds, and the loop ends on
 * the values it began with, so it repeats without a jump.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>The fairy of the numbers: dragonfly wings, and a flower for a hat.</summary>
static class Flora
{
    const string Skin = "#D79C74";
    const string Hair = "#5B3C66";

    // She does what all do here, but on the wing.
    const string Flying = """
        idle 2.4s loop
          root.y       0:0 1.2:-22 2.4:0
          body         0:-2 1.2:2 2.4:-2
          upperWingL   0:0 .3:18 .6:0 .9:18 1.2:0 1.5:18 1.8:0 2.1:18 2.4:0
          upperWingR   0:0 .3:18 .6:0 .9:18 1.2:0 1.5:18 1.8:0 2.1:18 2.4:0
          lowerWingL   0:0 .3:-14 .6:0 .9:-14 1.2:0 1.5:-14 1.8:0 2.1:-14 2.4:0
          lowerWingR   0:0 .3:-14 .6:0 .9:-14 1.2:0 1.5:-14 1.8:0 2.1:-14 2.4:0
          shoes        0:6 1.2:-6 2.4:6
          arms         0:0 1.2:12 2.4:0

        """;

    /// <summary>
    /// Has to stay above the puppet: static fields are set in the order of the text, and the puppet
    /// would otherwise be given null.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Flora", zoom: 1.3f);

    /// <summary>
    /// The number after each offset is the layer: wings at -5 and -4 are behind the body at 0, the
    /// hat at 8 is over the fringe at 7. The blank last line of the motion text leaves a line break
    /// at its end, without which the first line of Acts.Motions would run into the one for the
    /// arms.
    /// </summary>
    public static readonly Puppet Front = new Puppet("Flora", sheet)
        .Part("root")
        .Part("body", "root", (0, -50), 0, (c, _) => DrawDress(c), lift: 6)
        .Part("shoes", "body", (0, 0), -2, (c, _) => DrawLegs(c), lift: 4, late: .06f)
        .Pair("upperWing", "body", (14, -74), -5, (c, _) => DrawWing(c), lift: 5, rest: 118)
        .Pair("lowerWing", "body", (12, -66), -4, (c, _) => DrawWing(c), lift: 5, rest: 76)
        .Pair("arm", "body", (22, -84), 3, (c, _) => DrawArm(c), lift: 3, rest: 34, late: .04f)
        .Part("head", "body", (0, -88), 5, (c, _) => DrawHead(c), lift: 6)
        .Part("face", "head", (0, -46), 6, limit: (-6, 6))
        .Part("eyes", "face", (0, 0), 6, Faces.Pair(23, 12), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, 20), 6, Faces.Mouth(12), Faces.Mouths, lift: 0)
        .Part("fringe", "head", (0, -46), 7, (c, _) => DrawFringe(c), lift: 3)
        .Part("hat", "head", (0, -104), 8, (c, _) => DrawHat(c), lift: 5, hop: true, late: .05f)
        .Knowing(Flying + Acts.Motions);

    /// <summary>
    /// Serves the upper and the lower pair alike; only their resting angles, 118 and 76, set them
    /// apart.
    /// </summary>
    static void DrawWing(SKCanvas c) =>
        c.Cut(
            Faces.Feather(176, 40),
            Tone(Colour.Egg, .3f),
            5,
            (k, _) =>
                k.Ink(D("M0 0 V150 M0 50 L22 90 M0 50 L-22 90 M0 90 L18 126 M0 90 L-18 126"), Colour.Teal, 2.4f, .5f)
        );

    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q5 26 0 52"), 16), Skin, 3);
        c.Cut(Oval(0, 58, 11), Skin, 2);
        c.Brad(0, 0, 4);
    }

    static void DrawLegs(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // Legs begin at -10, under the skirt, whose middle petal hangs from -56 down to about
            // 16.
            c.Cut(Strip(D($"M{side * 14} -10 Q{side * 20} 14 {side * 14} 34"), 14), Skin, 3);
            c.Cut(Oval(side * 18, 40, 17, 11), Colour.Moss, 3);
        }
    }

    static void DrawDress(SKCanvas c)
    {
        c.Cut(D("M-20 -92 Q0 -100 20 -92 L30 -44 H-30Z"), Colour.Moss, 3);
        // Outer petals come first and the middle one last, so that each lies over its darker
        // neighbours.
        foreach (var (turn, tone) in new[] { (44f, -.14f), (-44f, -.14f), (22f, 0f), (-22f, 0f), (0f, .14f) })
            c.Cut(Move(Faces.Feather(72, 24), 0, -56, 1, turn), Tone(Colour.Coral, tone), 4);
    }

    static void DrawHead(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
            c.Cut(Oval(side * 58, -56, 26, 29), Hair, 4);
        // Hair goes under the face and reaches up to -118, the face only to about -104, which
        // leaves a rim of hair.
        c.Cut(Oval(0, -56, 68, 62), Hair, 5);
        c.Cut(Blob(0, -104, 42, -94, 58, -52, 44, -12, 0, 2, -44, -12, -58, -52, -42, -94), Skin, 4);
    }

    static void DrawFringe(SKCanvas c) =>
        c.Cut(D("M-58 -8 Q-54 -62 0 -64 Q54 -62 58 -8 Q36 -36 6 -40 Q-20 -28 -58 -8Z"), Hair, 3);

    static void DrawHat(SKCanvas c)
    {
        foreach (var (turn, tone) in new[] { (-62f, -.1f), (62f, -.1f), (-32f, 0f), (32f, 0f), (0f, .12f) })
            c.Cut(Move(Faces.Feather(48, 17), 0, -36, 1, turn), Tone(Colour.Coral, tone), 3);
        c.Cut(Strip(D("M0 -34 Q-2 -52 12 -58"), 8), Colour.Moss, 3);
    }
}
