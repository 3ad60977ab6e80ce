/*
 * Builds the two guests from one skeleton and one set of motions, so that Guest can play "idle",
 * "dance" or "tickled" on either. Only the skin and the drawings of wing and head differ. Both
 * must keep the part "feet", where Guest pins its treat.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>They come at the end, each with a treat in its feet.</summary>
static class Guests
{
    /// <summary>
    /// Has to stand above Bat and Parrot: static fields are set in the order of the text, and Build
    /// reads the sheet.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Candy guests");

    public static readonly Puppet Bat = Build("Bat", "#5A3D74", DrawBatWing, DrawBatHead);
    public static readonly Puppet Parrot = Build("Treat parrot", Colour.Coral, DrawFeathers, DrawParrotHead);

    /// <summary>
    /// The lines name the parts made in Build, so a part renamed there has to be renamed here. In
    /// the dance the arms beat four times and the body rises twice in each loop.
    /// </summary>
    const string Motions = """
        idle .5s loop
          root.y       0:0 .13:10 .36:-10 .5:0
          arms         0:-30 .14:34 .36:-30 .5:-30

        dance .9s loop
          root         0:-14 .45:14 .9:-14
          root.y       0:0 .22:-34 .45:0 .67:-34 .9:0
          arms         0:-30 .11:34 .22:-30 .33:34 .45:-30 .56:34 .67:-30 .78:34 .9:-30
          eyes         0:happy
          mouth        0:open

        tickled .8s
          root         .2:-20 .4:340 .8:360
          eyes         .04:happy .7:open
          mouth        .04:open .7:smile
        """;

    static Puppet Build(
        string name,
        string skin,
        Action<SKCanvas, string> drawWing,
        Action<SKCanvas, string> drawHead
    ) =>
        new Puppet(name, sheet)
            .Part("root")
            .Pair("arm", "root", (30, 0), -1, (c, _) => drawWing(c, skin), lift: 6, rest: 92)
            .Part("body", "root", (0, 0), 0, (c, _) => drawHead(c, skin), lift: 7)
            .Part("face", "body", (0, -4), 2, limit: (-5, 5))
            .Part("eyes", "face", (0, 0), 2, Faces.Pair(18, 10, 1.4f, 1.6f), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, 17), 2, Faces.Mouth(10), Faces.Mouths, lift: 0)
            .Part("feet", "root", (0, 62))
            .Knowing(Motions);

    // Hanging down.
    static void DrawBatWing(SKCanvas c, string skin) =>
        c.Cut(D("M-18 0 Q-70 60 -40 138 Q-14 116 20 120 Q2 92 30 76 Q8 52 34 30 Q24 10 20 0Z"), Tone(skin, .1f), 6);

    static void DrawBatHead(SKCanvas c, string skin)
    {
        foreach (var side in new[] { -1, 1 })
            c.Cut(Poly(6, [side * 10, -40, side * 40, -76, side * 46, -24]), skin, 4);
        c.Cut(Oval(0, 0, 54, 50), skin, 7);
        c.Cut(Oval(0, 8, 40, 33), Tone(skin, .5f), 2);
    }

    /// <summary>
    /// Each feather is 26 shorter than the last and turned 12 further: 132 at -12, 106 at 0, 80 at
    /// 12. The one in the skin's colour comes last and lies on top.
    /// </summary>
    static void DrawFeathers(SKCanvas c, string skin)
    {
        foreach (var (i, colour) in new[] { Colour.Teal, Colour.Marigold, skin }.Index())
            c.Cut(Move(Faces.Feather(132 - i * 26, 26), i * 7 - 6, 0, 1, i * 12 - 12), colour, 4);
    }

    static void DrawParrotHead(SKCanvas c, string skin)
    {
        // Turned by about 180, the feathers point up as a crest, and the head drawn next covers
        // their roots.
        foreach (var side in new[] { -1, 0, 1 })
            c.Cut(Move(Faces.Feather(40, 12), side * 6, -44, 1, 180 + side * 26), Colour.Marigold, 3);
        c.Cut(Oval(0, 4, 52, 56), skin, 7);
        c.Cut(Oval(0, 8, 40, 33), Colour.Cream, 2);
    }
}
