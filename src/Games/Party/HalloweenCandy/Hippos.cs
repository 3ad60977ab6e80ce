/*
 * Builds two hippos that differ only in skin and in what is drawn on top of the head. Build stacks
 * the parts, and the motions move them by name, so the two have to change together. The closed jaw
 * lies hidden behind the snout and is pushed down to open the mouth, while the painted mouth on
 * the snout is switched to "none".
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>Two hungry hippos. They stand in the water, which hides all below.</summary>
static class Hippos
{
    /// <summary>
    /// Comes before the two puppets because static fields are set in the order of the text and
    /// Build needs the sheet.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Hungry hippos", zoom: 1.1f);

    public static readonly Puppet He = Build("Hippo", Colour.Lilac, DrawTuft);
    public static readonly Puppet She = Build("Hippo with bow", Colour.Rose, DrawBow);

    /// <summary>
    /// Some motions take over where others stop. "eat" starts with the jaw at 92 and the head at
    /// -16, just where "open" holds them, and "rise" starts at the 600 to which "duck" sinks and at
    /// which it is held. If one of these numbers changes without its partner, the puppet jumps.
    /// </summary>
    const string Motions = """
        idle 3s loop
          body.squash  0:1 1.5:.97 3:1
          head.y       0:0 1.5:7 3:0
          earL         0:0 .4:0 .5:20 .6:0 .7:16 .8:0 3:0
          earR         0:0 .4:0 .5:20 .6:0 .7:16 .8:0 3:0

        open .9s loop
          jaw.y        0:92 .45:98 .9:92
          jaw.size     0:1.08 .9:1.08
          head.y       0:-16 .45:-20 .9:-16
          head         0:-3 .45:3 .9:-3
          mouth        0:none
          eyes         0:wide

        eat 1.5s
          jaw.y        0:92 .16:0! .34:36 .52:0 .7:32 .88:0
          head.y       0:-16 .16:8 .34:-6 .52:8 .7:-6 .88:6 1.5:0
          body.squash  .16:.94 .34:1.03 .52:.95 .7:1.03 .9:1
          mouth        0:none .9:smile
          eyes         0:shut .9:happy 1.4:open

        happy 1.7s
          root.y       .16:0 .36:-64^ .56:0v .64:0 .84:-50^ 1.04:0v
          head         .3:8 .84:-8 1.4:0
          earL         .2:30 .4:-10 .6:30 .8:-10 1.2:0
          earR         .2:30 .4:-10 .6:30 .8:-10 1.2:0
          eyes         .1:happy 1.5:open
          mouth        .1:open 1.5:smile

        wonder 1.4s
          head         .2:-10! .6:10 .95:-8 1.4:0
          eyes         .1:wide 1.2:open
          mouth        .1:o 1.2:smile

        duck .9s hold
          body.squash  .14:.9 .5:1.04
          root.y       .16:0 .8:600v
          eyes         .1:shut

        rise .9s
          root.y       0:600 .55:-30! .9:0
          eyes         0:happy .8:open
          mouth        0:open .8:smile

        dance 1.4s loop
          root.y       0:0 .17:-30^ .35:0v .7:0 .87:-30^ 1.05:0v 1.4:0
          root         0:-6 .35:6 .7:6 1.05:-6 1.4:-6
          head         0:8 .35:-8 .7:-8 1.05:8 1.4:8
          earL         0:20 .35:-10 .7:20 1.05:-10 1.4:20
          earR         0:20 .35:-10 .7:20 1.05:-10 1.4:20
          eyes         0:happy
          mouth        0:open

        nap 4s loop
          root.y       0:250 2:262 4:250
          head.y       0:0 2:8 4:0
          eyes         0:shut
          mouth        0:sleep

        tickled .8s
          body         .1:-4 .24:4 .38:-3 .8:0
          earL         .1:30 .3:-10 .5:30 .8:0
          earR         .1:30 .3:-10 .5:30 .8:0
          eyes         .04:happy .7:open
          mouth        .04:open .7:smile
        """;

    // The jaw waits behind the snout.
    static Puppet Build(string name, string skin, Action<SKCanvas> drawHead) =>
        new Puppet(name, sheet)
            .Part("root")
            .Part("body", "root", (0, 0), 0, (c, _) => DrawBody(c, skin), lift: 8)
            .Part("head", "body", (0, -250), 1, (c, _) => DrawSkull(c, skin, drawHead), lift: 8)
            .Pair("ear", "head", (92, -166), 0, (c, _) => DrawEar(c, skin), lift: 5, rest: 150, late: .05f)
            .Part("jaw", "head", (0, -98), 2, (c, _) => DrawJaw(c, skin), lift: 6)
            .Part("snout", "head", (0, -30), 3, (c, _) => DrawSnout(c, skin), lift: 7)
            .Part("mouth", "snout", (0, 18), 4, Faces.Mouth(30), Faces.Mouths + " none", lift: 0)
            .Part("face", "head", (0, -138), 4, limit: (-9, 9))
            .Part("eyes", "face", (0, 0), 4, Faces.Pair(52, 19, 2.1f, 2.5f), Faces.Eyes, lift: 0)
            .Knowing(Motions);

    /// <summary>
    /// Reaches from -250, where Build sets the head, down to 60. A slightly darker skin sets it off
    /// from the head.
    /// </summary>
    static void DrawBody(SKCanvas c, string skin) =>
        c.Cut(
            Blob(0, -250, 130, -200, 186, -60, 186, 60, -186, 60, -186, -60, -130, -200),
            Tone(skin, -.12f),
            8,
            Dots(Tone(skin, .1f), 8, 50, .4f)
        );

    static void DrawEar(SKCanvas c, string skin)
    {
        c.Cut(Oval(0, 26, 34), skin, 5);
        c.Cut(Oval(0, 28, 18), Colour.Rose, 2);
    }

    /// <summary>
    /// The tuft or bow is drawn after the skull and so lies on it. Both are placed near -220, the
    /// top of the skull's outline.
    /// </summary>
    static void DrawSkull(SKCanvas c, string skin, Action<SKCanvas> drawHead)
    {
        c.Cut(Blob(0, -220, 98, -196, 134, -100, 120, -10, 0, 20, -120, -10, -134, -100, -98, -196), skin, 9);
        drawHead(c);
    }

    static void DrawJaw(SKCanvas c, string skin)
    {
        // Drawn from back to front: the jaw, the dark inside, the tongue and then the teeth. The
        // inside keeps within the jaw's outline, so a rim of skin remains.
        c.Cut(Blob(0, 8, 116, 26, 156, 82, 104, 150, 0, 166, -104, 150, -156, 82, -116, 26), Tone(skin, -.05f), 7);
        c.Cut(Blob(0, 8, 98, 28, 126, 76, 84, 128, 0, 142, -84, 128, -126, 76, -98, 28), "#7A2B3C", 2);
        c.Cut(Oval(0, 112, 66, 30), Colour.Coral, 2);
        // The teeth mirror each other: 30 wide, they cover -81 to -51 and 51 to 81.
        foreach (var side in new[] { -1, 1 })
            c.Cut(Box(side * 66 - 15, 102, 30, 38, 8), Colour.Cream, 3);
    }

    static void DrawSnout(SKCanvas c, string skin)
    {
        // Wide enough to cover the upper part of the jaw behind it, and lighter than the skin so
        // that it stands out from the skull.
        c.Cut(Blob(0, -70, 126, -54, 172, 0, 132, 54, 0, 68, -132, 54, -172, 0, -126, -54), Tone(skin, .18f), 7);
        foreach (var side in new[] { -1, 1 })
            c.Fill(Oval(side * 52, -24, 13, 16), Tone(skin, -.42f), .9f);
    }

    static void DrawBow(SKCanvas c)
    {
        // The loop is drawn to the right of the middle, and the left one is the same shape turned
        // by 180. The knot comes last to cover where they meet.
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                Move(D("M0 0 L64 -36 L64 36Z"), 0, -220, 1, side < 0 ? 180 : 0),
                Colour.Coral,
                5,
                Dots(Colour.Cream, 5, 22, .8f)
            );
        c.Cut(Oval(0, -220, 18), Tone(Colour.Coral, -.2f), 3);
    }

    static void DrawTuft(SKCanvas c)
    {
        // A feather hangs down by itself, so 180 turns it up. The three stand at -8, 0 and 8 and
        // fan out at 148, 180 and 212.
        for (var i = -1; i <= 1; i++)
            c.Cut(Move(Faces.Feather(52, 14), i * 8, -212, 1, 180 + i * 32), Colour.Plum, 3);
    }
}
