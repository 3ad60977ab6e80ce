/*
 * Builds Zovo's puppet from drawn parts and a table of motions; Zovo wraps Front in an Actor.
 * Parts hang from one another, so a turn of the head takes the face, eyes and mouth along, and
 * each Draw method works from its own part's pivot. Several places in Workshop repeat measures
 * from these drawings by hand and have to follow when a part is moved.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>The robot that does what its blocks say. Its display and its lever are things of their own.</summary>
static class ZovoPuppet
{
    const string Orange = "#F08A4B";

    /// <summary>
    /// This and sheet stand before Front, whose initialiser uses sheet at once and whose drawings
    /// use dark.
    /// </summary>
    static readonly string dark = Tone(Orange, -.28f);
    static readonly Sheet sheet = Puppet.NewSheet("zovo");

    /// <summary>
    /// Tracks go by the part names given in Front, so renaming a part means renaming it here. Loops
    /// end on the values they began with, or they would jump at the seam; the other two bring head
    /// and hose back to 0.
    /// </summary>
    const string Motions = """
        idle 3s loop
          head         0:-1.5 1.5:1.5 3:-1.5
          hose         0:0 1.5:4 3:0
        suck .36s loop
          head         0:-3 .18:1 .36:-3
          hose         0:-5 .18:6 .36:-5
          eyes         0:wide
          mouth        0:o
        recycle .4s loop
          head         0:-5 .1:5 .2:-5 .3:5 .4:-5
          head.y       0:0 .1:-14 .2:0 .3:-14 .4:0
          eyes         0:shut
          mouth        0:smile
        confused 2s
          head         .25:-13! .6:-13 .85:13! 1.3:13 2:0
          hose         .3:18! .8:-14 1.3:10 2:0
          eyes         .1:wide 1.7:open
          mouth        .1:o 1.7:smile
        glad 1.5s
          head.y       .15:10 .35:-36^ .55:0v .75:-24^ .95:0v
          head         .35:-7 .75:7 1.2:0
          hose         .35:24! .75:-6 1.5:0
          eyes         .1:happy 1.4:open
          mouth        .1:open 1.4:smile
        """;

    /// <summary>
    /// Pivots count from the parent: the face lies at -556 - 174 = -730 from the feet, which is
    /// Workshop.Face, where the touch area sits.
    /// </summary>
    public static readonly Puppet Front = new Puppet("Zovo", sheet)
        .Ground(380)
        .Knowing(Motions)
        .Part("root")
        .Part("body", "root", (0, 0), 0, (c, _) => DrawBody(c), lift: 12)
        .Part("hose", "root", (-320, -340), 1, (c, _) => DrawHose(c), lift: 8)
        .Part("head", "root", (0, -556), 2, (c, _) => DrawHead(c), lift: 11)
        .Part("face", "head", (0, -174), 3, limit: (-18, 18), soft: true)
        .Part("eyes", "face", (0, -12), 3, Faces.Pair(46, 26, 1.8f, 1.6f), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, 32), 3, Faces.Mouth(24), Faces.Mouths, lift: 0);

    static void DrawBody(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Box(side * 190 - 110, -64, 220, 68, 30), "#4A4468", 8);
            for (var wheel = -1; wheel <= 1; wheel++)
                c.Cut(Oval(side * 190 + wheel * 62, -30, 21), Colour.Cream, 3);
        }
        c.Cut(
            Poly(60, -330, -560, 330, -560, 380, -50, -380, -50),
            Orange,
            14,
            Stripes(Tone(Orange, .16f), 8, 70, 0, .4f)
        );
        c.Cut(Poly(40, -340, -230, 340, -230, 372, -50, -372, -50), dark, 6);
        // The drawer in which toys appear.
        c.Hole(Box(-150, -200, 300, 122, 18), "#3A2A4E", 10);
        // Workshop.Drawer, at -84, is level with the top of this ledge.
        c.Cut(Box(-170, -86, 340, 30, 12), Colour.Marigold, 7);
        // The lever's slot. Its centre, (400, -325), is Workshop.LeverFoot.
        c.Cut(Box(372, -420, 56, 190, 26), dark, 7);
    }

    static void DrawHose(SKCanvas c)
    {
        c.Cut(Strip(D("M10 20 C-40 -130 -170 -130 -180 -20"), 58), "#5B5478", 9, Stripes("#7A7398", 9, 24, 20, .8f));
        // The nozzle's lower edge has its middle at (-180, 36), from the feet (-500, -304): close
        // to Workshop.Nozzle, to which Swallow draws things.
        c.Cut(
            D("M-224 -40 H-136 L-94 36 H-266Z"),
            Colour.Marigold,
            8,
            Stripes(Tone(Colour.Marigold, -.2f), 4, 22, 0, .5f)
        );
    }

    static void DrawHead(SKCanvas c)
    {
        c.Cut(Box(-60, -54, 120, 70, 16), dark, 6, Stripes(Tone(dark, .2f), 6, 17, 90, .5f));
        // Only the curl is shifted and enlarged. It comes before the head, which covers its root.
        using (c.At(20, -312, 1.5f))
            Faces.Curl(c, dark);
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Box(side * 206 - 22, -224, 44, 100, 18), dark, 6);
            c.Cut(Oval(side * 214, -174, 17), Colour.Marigold, 3);
        }
        c.Cut(Box(-190, -316, 380, 280, 90), Orange, 12, Stripes(Tone(Orange, .16f), 8, 70, 0, .3f));
        c.Cut(Oval(0, -174, 142, 118), Tone(Orange, .35f), 4);
        // Centred on -174 like the face's pivot, so that eyes and mouth sit within the opening.
        c.Hole(Oval(0, -174, 124, 100), Colour.Cream, 9);
    }
}
