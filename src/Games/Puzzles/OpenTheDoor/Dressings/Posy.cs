/*
 * Builds the puppet of a winged figure with a wand out of cut paper. On chains the parts onto a
 * new Puppet, hanging them on earlier ones by name, and the Draw methods paint them in pixels from
 * the part's own joint, with y growing downwards. A part's name ties it to its children and to the
 * tracks in Flutter, so these have to be renamed together.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>The fairy whose door is stuck.</summary>
static class Posy
{
    const string Skin = "#F0CBA0";
    const string Hair = "#5B3340";

    /// <summary>
    /// Wings and root share one beat: at .35 the wings stand at 16 while root.y is at -7. The
    /// tracks end at .7 on the value they began with, so the loop closes without a jump.
    /// </summary>
    const string Flutter = """
        idle .7s loop
          wingL  0:0 .35:16 .7:0
          wingR  0:0 .35:16 .7:0
          root.y 0:0 .35:-7 .7:0
        """;

    public static Puppet On(Sheet sheet) =>
        new Puppet("Posy", sheet)
            .Knowing(Flutter)
            .Ground(170)
            .Part("root")
            .Pair("leg", "root", (17, -62), -1, (c, _) => DrawLeg(c), "rest")
            .Part("body", "root", (0, -60), 0, (c, _) => DrawDress(c), "rest", lift: 5)
            .Pair("wing", "body", (10, -90), -4, (c, _) => DrawWing(c, 150, 56, Colour.Egg), "rest", rest: 118)
            .Pair("tip", "body", (10, -88), -3, (c, _) => DrawWing(c, 112, 46, Colour.Lilac), "rest", rest: 62)
            .Part("armR", "body", (30, -104), 2, (c, _) => DrawWand(c), "rest", rest: 128, limit: (-70, 40), late: .08f)
            .Part("armL", "body", (-28, -104), 2, (c, _) => DrawArm(c), "rest", rest: 36, late: .06f)
            .Part("head", "body", (0, -172), 4, (c, _) => DrawHead(c), "rest", lift: 6, sway: 1)
            .Part("face", "head", (0, 4), 5, limit: (-8, 8), soft: true)
            .Part("eyes", "face", (0, 0), 5, Faces.Pair(26, 12.5f, 1.6f), Faces.Eyes, lift: 0, soft: true)
            .Part("mouth", "face", (0, 26), 5, Faces.Mouth(9), Faces.Mouths, lift: 0, soft: true);

    static void DrawLeg(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 L0 46"), 14), Skin, 3);
        // The shoe reaches up to 40 and so covers the leg's end at 46.
        c.Cut(D("M-19 62 Q-19 40 0 40 Q20 42 24 62Z"), Colour.Coral, 3);
    }

    static void DrawWing(SKCanvas c, float length, float width, string colour) =>
        c.Cut(Faces.Feather(length, width), Tone(colour, .42f), 4, Leaves(colour, 32, .6f));

    static void DrawDress(SKCanvas c)
    {
        // The outer petals come first and the middle one last, so that it lies on top. For i = 2
        // the turn is -38 and the tone -.12, for 0 both are nought.
        foreach (var i in new[] { -2, 2, -1, 1, 0 })
            c.Cut(
                Move(Faces.Feather(112, 38), 0, -88, 1, i * -19),
                Tone(Colour.Coral, -.06f * Math.Abs(i)),
                4,
                Stripes(Tone(Colour.Coral, -.2f), 2.4f, 13, 0, .3f)
            );
        // Covers the upper ends of the petals, which hang from -88.
        c.Cut(Blob(-26, -118, 26, -118, 32, -80, 0, -66, -32, -80), Tone(Colour.Coral, -.2f), 3);
    }

    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q-3 24 0 48"), 14), Skin, 3);
        c.Cut(Oval(0, 54, 11), Skin, 2);
        c.Brad(0, 0, 4.5f);
    }

    static void DrawWand(SKCanvas c)
    {
        // The stick starts at (0, 54), the middle of the hand, which DrawArm lays over it
        // afterwards.
        c.Cut(Strip(D("M0 54 L30 96"), 7), Colour.Kraft, 3);
        c.Cut(Star(34, 104, 29, 5, .5f, 36), Colour.Marigold, 4);
        DrawArm(c);
    }

    static void DrawHead(SKCanvas c)
    {
        c.Cut(Oval(4, -78, 34, 30), Tone(Hair, -.12f), 4, Stripes(Tone(Hair, -.35f), 3, 11, 20, .4f));
        c.Cut(Blob(0, -78, 70, -60, 84, 0, 66, 48, 0, 40, -66, 48, -84, 0, -70, -60), Hair, 0);
        foreach (var side in new[] { -1, 1 })
            c.Cut(D($"M{side * 60} -4 Q{side * 104} -30 {side * 108} -40 Q{side * 102} 8 {side * 62} 22Z"), Skin, 3);
        c.Cut(Blob(0, -58, 50, -46, 66, 2, 46, 44, 0, 54, -46, 44, -66, 2, -50, -46), Skin, 4);
        c.Cut(
            D("M-70 0 Q-66 -74 0 -74 Q66 -74 70 0 Q44 -30 6 -42 Q-30 -20 -70 0Z"),
            Hair,
            4,
            Stripes(Tone(Hair, -.25f), 3, 14, 30, .3f)
        );
        // The flowers follow an arch: i * i * 5 lowers them from -66 in the middle to -61 and then
        // to -46 at the ends.
        for (var i = -2; i <= 2; i++)
        {
            c.Cut(Scallop(i * 24, -66 + i * i * 5, 13, 5, .2f), i % 2 == 0 ? Colour.Cream : Colour.Rose, 3);
            c.Cut(Oval(i * 24, -66 + i * i * 5, 4.4f), Colour.Marigold, 1, null, 0);
        }
    }
}
