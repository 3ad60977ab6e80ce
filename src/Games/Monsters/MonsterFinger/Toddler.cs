/*
 * Builds two puppets of one shape, which differ in skin, nails and the back of the hand. Build
 * names each part, hangs it on a parent and gives it a method that draws it around its own joint.
 * Motions moves the parts by those names, so a part and its lines must be renamed together. The
 * static fields are set in the order they stand in, so the sheet must come before the puppets that
 * use it.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>A hand that walks on two fingers, in boots and with a hat on its wrist.</summary>
static class Toddler
{
    /// <summary>
    /// Each line names a part, or one property of it, and then its keys as time:value. In the
    /// loops, each track that moves ends on the value it began with, as legL does at 34 in march,
    /// so that the repeat does not jump. The legs march in opposite phase. In cancan the left one
    /// kicks at .25 and .75, and the right one a second later.
    /// </summary>
    const string Motions = """
        idle 2s loop
          body.squash  0:1 1:.97 2:1

        march 1s loop
          root.y       0:0 .25:-18^ .5:0v .75:-18^ 1:0v
          body         0:-5 .5:5 1:-5
          legL         0:34 .5:-34 1:34
          legR         0:-34 .5:34 1:-34
          armL         0:20 .5:60 1:20
          armR         0:60 .5:20 1:60

        cancan 2s loop
          root.y       0:0 .25:-30^ .5:0v .75:-30^ 1:0v 1.25:-30^ 1.5:0v 1.75:-30^ 2:0v
          body         0:0 .25:8 .5:0 .75:8 1:0 1.25:-8 1.5:0 1.75:-8 2:0
          legL         0:0 .25:112 .5:0 .75:112 1:0 2:0
          legR         0:0 1:0 1.25:112 1.5:0 1.75:112 2:0
          arms         0:90 .5:100 1:90 1.5:100 2:90
          hat.y        0:0 .25:-14^ .5:0v .75:-14^ 1:0v 1.25:-14^ 1.5:0v 1.75:-14^ 2:0v
          eyes         0:happy
          mouth        0:open

        bow 1.6s
          body.squash  .3:.78 1:.78 1.3:1.05 1.6:1
          hat.y        .3:-70^ .9:-70 1.2:0v
          eyes         .2:shut 1.2:happy

        giggle 1s
          body         .08:-8 .24:8 .4:-8 .56:6 1:0
          hat.y        .2:-30^ .45:0v
          eyes         .03:happy .9:open
          mouth        .03:open .9:smile
        """;

    static readonly Sheet sheet = Puppet.NewSheet("Toddler", zoom: 1.2f);

    public static readonly Puppet Furry = Build("Furry toddler", "#B89BDB", Colour.Marigold, isFurry: true);
    public static readonly Puppet Stalky = Build("Stalky toddler", Colour.Leaf, Colour.Cream, isFurry: false);

    /// <summary>
    /// Places count from the joint of the parent. The leg hangs at -128 and its boot is drawn down
    /// to 128, so the sole meets the root at zero. The hat sits at -190, where the wrist in
    /// DrawBody ends.
    /// </summary>
    static Puppet Build(string name, string skin, string nail, bool isFurry) =>
        new Puppet(name, sheet)
            .Ground(170)
            .Part("root")
            .Pair("leg", "root", (34, -128), -1, (c, _) => DrawLeg(c, skin), lift: 6)
            .Part("body", "root", (0, -120), 0, (c, _) => DrawBody(c, skin, nail, isFurry), lift: 8)
            .Pair("arm", "body", (80, -90), -1, (c, _) => DrawArm(c, skin, nail), lift: 5, rest: 70, late: .04f)
            .Part("face", "body", (0, -72), 1, limit: (-8, 8))
            .Part("eyes", "face", (0, 0), 2, Faces.Pair(30, 16), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, 24), 2, Faces.Mouth(15), Faces.Mouths, lift: 0)
            .Part("hat", "body", (0, -190), 3, (c, _) => DrawHat(c), lift: 6, hop: true, late: .06f)
            .Knowing(Motions);

    // A finger that stands on its tip.
    static void DrawLeg(SKCanvas c, string skin)
    {
        // The finger ends at 90, inside the boot that begins at 76, and the cuff from 66 to 86
        // hides the boot's upper edge.
        c.Cut(Strip(Line(0, 0, 0, 90), 46), Tone(skin, -.1f), 6);
        c.Cut(D("M-30 128 Q-34 84 -24 76 H24 Q30 96 54 104 Q62 112 58 128Z"), Colour.Coral, 6);
        c.Cut(Box(-29, 66, 58, 20, 9), Colour.Cream, 3);
    }

    // The back of the hand; the two fingers that are left are bent.
    static void DrawBody(SKCanvas c, string skin, string nail, bool isFurry)
    {
        var dark = Tone(skin, -.2f);
        // The wrist is cut first, so that the back of the hand covers its lower end.
        c.Cut(Strip(Line(0, -120, 0, -190), 92), dark, 6);
        var back = isFurry
            ? Shaggy.Fur(0, -70, 96, 92, 15, .07f)
            : Blob(0, -160, 76, -140, 92, -60, 62, 14, 0, 24, -62, 14, -92, -60, -76, -140);
        c.Cut(back, skin, 8, isFurry ? Leaves(dark, 40, .35f) : Dots(Tone(skin, .3f), 5, 30, .5f));
        foreach (var x in new[] { -74, 74 })
        {
            c.Cut(Box(x - 21, -44, 42, 68, 20), Tone(skin, .08f), 5);
            c.Cut(Oval(x, 10, 13, 11), nail, 2);
        }
    }

    static void DrawArm(SKCanvas c, string skin, string nail)
    {
        c.Cut(Strip(Line(0, 0, 0, 54), 36), Tone(skin, -.14f), 5);
        c.Cut(Oval(0, 62, 11, 10), nail, 2);
    }

    // A knitted cuff with a small top hat on it.
    static void DrawHat(SKCanvas c)
    {
        // Later pieces lie on earlier ones: the brim, from -38 to -23, comes last and hides the
        // lower edges of the crown at -28 and of the band at -36.
        c.Cut(Box(-62, -30, 124, 62, 16), Colour.Teal, 6, Stripes(Colour.Cream, 9, 26, 0, .8f));
        c.Cut(Box(-30, -92, 60, 64, 6), Colour.Plum, 5, Stripes(Tone(Colour.Plum, .2f), 4, 16, 0, .5f));
        c.Cut(Box(-30, -50, 60, 14, 2), Colour.Marigold, 2);
        c.Cut(Box(-52, -38, 104, 15, 7), Colour.Plum, 4);
    }
}
