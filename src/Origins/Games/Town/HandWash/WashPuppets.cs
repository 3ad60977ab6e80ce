/*
 * Builds two puppets from paper parts on one shared sheet. Gale takes its parts from
 * WashParts.Gale and gets eyes and mouth laid over them, while Vizi is put together here from the
 * root upwards, with its own drawings for drop and arms.
 */
using Corvanta.Look.Classic.HandWash;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.HandWash;

/// <summary>Gale, a bar of soap who knows everything about bubbles, and Vizi, a drop of water who does not.</summary>
static class WashPuppets
{
    const string Water = "#7FC4D8";

    /// <summary>
    /// Static fields are set in the order they are written, so the sheet and the faceless pose must
    /// stay above the puppets that use them.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("soap and water", zoom: 1.2f);

    /// <summary>
    /// Without a face of its own, the drawing does not show a second one under the separate eyes
    /// and mouth.
    /// </summary>
    static readonly Pose faceless = new()
    {
        Eyes = "none",
        Mouth = "none",
        Shell = Colour.Rose,
    };

    public static readonly Puppet Gale = new Puppet("Gale", sheet)
        .Ground(230)
        .WithPartsOf(WashParts.Gale, faceless)
        .Part("eyes", "body", (0, -84), 4, Faces.Pair(38, 18, 1.6f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "body", (0, -56), 4, Faces.Mouth(19), Faces.Mouths, lift: 0, soft: true);

    public static readonly Puppet Vizi = new Puppet("Vizi", sheet)
        .Ground(130)
        .Part("root")
        .Pair("foot", "root", (28, -12), -1, (c, _) => c.Cut(Oval(0, 4, 22, 12), Tone(Water, -.25f), 3))
        .Part("body", "root", (0, -12), 0, (c, _) => DrawDrop(c), lift: 6)
        .Pair("arm", "body", (68, -64), 3, (c, _) => DrawArm(c), rest: 30, late: .05f)
        .Part("face", "body", (0, -78), 1, limit: (-7, 7), soft: true)
        .Part("eyes", "face", (0, 0), 2, Faces.Pair(25, 14, 1.65f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 22), 2, Faces.Mouth(12), Faces.Mouths, lift: 0, soft: true);

    static void DrawDrop(SKCanvas c)
    {
        c.Cut(
            D("M6 -212 C20 -172 78 -130 80 -66 C82 -18 44 4 0 4 C-44 4 -82 -18 -80 -66 C-78 -128 -14 -160 6 -212Z"),
            Water,
            6,
            Prints.Ripples("#BFE4EA", 44, .7f)
        );
        c.Cut(Blob(0, -116, 46, -98, 56, -60, 34, -24, 0, -16, -34, -24, -56, -60, -46, -98), "#DDF1F2", 2);
    }

    /// <summary>
    /// Hangs down from its joint at (0, 0): the strip ends at 38, and the round hand covers its end
    /// from 31 to 57.
    /// </summary>
    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(Line(0, 0, 3, 38), 17), Tone(Water, -.1f), 3);
        c.Cut(Oval(3, 44, 13), "#DDF1F2", 2);
    }
}
