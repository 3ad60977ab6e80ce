/*
 * Builds a jointed paper bird, the puppet Front, out of small drawings and a table of motions.
 * Front hangs the parts on one another, so that turning the body also carries wings, head and
 * plumes; the Draw methods paint each part around its own joint at (0, 0). Motions moves the parts
 * by name, so a part renamed in one place has to be renamed in the other.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>The keeper of the temple. Whatever flies out of a wrong stone lands on him, or on his long tail.</summary>
static class Quetzal
{
    /// <summary>
    /// The plumage colour; other greens are toned from it, so changing it recolours body, head,
    /// plumes and crest together.
    /// </summary>
    const string Green = "#2E9A76";

    /// <summary>
    /// Has to stand above Front: static fields are set in the order of the text, and Front takes
    /// this sheet while it is being built.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("quetzal", zoom: 1.3f);

    /// <summary>
    /// A motion has a name, a length and perhaps loop, then a line of time:value keys for each
    /// part. In show, the left wing is at 96 after .2 seconds, 92 at .7 and back at 0 at .9. Moving
    /// tracks of a loop close on the value they began with, or the bird would jerk at each turn.
    /// Motions without loop bring turns back to 0, sizes to 1 and the face to open eyes and a
    /// smile, so that nothing stays bent.
    /// </summary>
    const string Motions = """
        fly-in .4s loop
          wingL        0:60 .2:124 .4:60
          wingR        0:60 .2:124 .4:60
          long         0:-14 .4:-14
          short        0:-20 .4:-20
        show .9s
          wingL        .2:96! .7:92 .9:0
          head         .2:-8 .7:-8 .9:0
          mouth        .1:open .8:smile
        flinch 1.4s
          body.squash  .1:.74! .4:.8 .7:1.08! 1.4:1
          head         .1:12! .4:14 .6:-14 .74:14 .88:-10 1.1:0
          wingL        .1:-20 .6:70! .74:30 .88:66 1.4:0
          wingR        .1:-20 .6:70! .74:30 .88:66 1.4:0
          crest.size   .1:1.5! .9:1.4 1.2:1
          eyes         0:shut .5:wide 1.1:open
          mouth        0:o 1.1:smile
        snooze 1.6s
          head         .3:16 1:18 1.2:-8! 1.6:0
          head.y       .3:10 1:12 1.2:0
          body.squash  .4:.92 1:.95 1.2:1.08! 1.6:1
          eyes         .1:shut 1.16:wide 1.5:open
          mouth        .2:sleep 1.16:o 1.5:smile
        tickled 1.4s
          body         .1:9 .24:-9 .38:9 .52:-9 .66:9 .8:-6 1.1:0
          body.squash  .1:.92 .24:1.05 .38:.92 .52:1.05 .66:.92 1.1:1
          wingL        .1:50 .24:10 .38:50 .52:10 .66:50 1:0
          wingR        .1:10 .24:50 .38:10 .52:50 .66:10 1:0
          eyes         0:happy 1.3:open
          mouth        0:open 1.3:smile
        juggle .56s loop
          wingL        0:98! .28:52 .56:98
          wingR        0:52 .28:98! .56:52
          head         0:-7 .28:7 .56:-7
          body.squash  0:1 .14:.95 .28:1 .42:.95 .56:1
          eyes         0:wide
          mouth        0:o
        balance 1s loop
          wingL        0:84 .5:66 1:84
          wingR        0:66 .5:84 1:66
          body         0:-5 .5:5 1:-5
          head         0:4 .5:-4 1:4
          eyes         0:wide
          mouth        0:smile
        dance .7s loop
          root.y       0:0 .12:-24^ .24:0v .35:0 .47:-24^ .59:0v
          body         0:-8 .35:8 .7:-8
          wingL        0:110 .35:40 .7:110
          wingR        0:40 .35:110 .7:40
          long         0:10 .35:-10 .7:10
          short        0:-8 .35:8 .7:-8
          eyes         0:happy
          mouth        0:open
        """;

    /// <summary>
    /// Places are relative to the parent, with up negative: body -18, head -150 and eyes -64 put
    /// the eyes 232 above the root. The number after the place is the layer: plumes and tail lie
    /// below the body's 0, and the crest at 4 behind the head at 5, although it hangs on it. The
    /// face draws nothing itself; it moves eyes and beak together.
    /// </summary>
    public static readonly Puppet Front = new Puppet("Quetzal", sheet)
        .Ground(120)
        .Knowing(Motions)
        .Part("root")
        .Part("body", "root", (0, -18), 0, (c, _) => DrawBody(c), lift: 8)
        .Part(
            "long",
            "body",
            (16, -10),
            -4,
            (c, _) => DrawPlume(c, 360, 26, 1),
            late: .1f,
            loose: .5f,
            sway: 2,
            lift: 6
        )
        .Part(
            "short",
            "body",
            (-14, -10),
            -5,
            (c, _) => DrawPlume(c, 300, 25, -1),
            late: .12f,
            loose: .5f,
            sway: 2,
            lift: 6
        )
        .Part("tail", "body", (0, -8), -3, (c, _) => DrawTail(c), lift: 4)
        .Part("feet", "root", (0, 0), 1, (c, _) => DrawFeet(c), lift: 2)
        .Pair("wing", "body", (72, -128), 3, (c, _) => DrawWing(c), rest: 14)
        .Part("head", "body", (0, -150), 5, (c, _) => DrawHead(c), lift: 7)
        .Part("crest", "head", (0, -122), 4, (c, _) => DrawCrest(c), late: .06f, loose: .5f)
        .Part("face", "head", (0, 0), 6, limit: (-9, 9), soft: true)
        .Part("eyes", "face", (0, -64), 7, Faces.Pair(38, 16, 1.48f, 1.6f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, -46), 8, DrawBeak, Faces.Mouths, lift: 2, soft: true);

    static void DrawBody(SKCanvas c)
    {
        // The outline rises to -196, beyond the neck joint at -150, so the head can tilt without
        // baring a gap.
        var body = Blob(0, -196, 56, -176, 84, -92, 54, -10, 0, 8, -54, -10, -84, -92, -56, -176);
        c.Cut(body, Green, 8, Leaves(Tone(Green, -.25f), 30, .35f));
        var breast = Blob(0, -110, 52, -96, 60, -44, 34, -4, 0, 4, -34, -4, -60, -44, -52, -96);
        c.Cut(breast, Colour.Coral, 4, Leaves(Tone(Colour.Coral, -.25f), 28, .5f));
    }

    static void DrawPlume(SKCanvas c, float length, float width, int side)
    {
        // side mirrors the bend: the long plume ends near x = 20, the short one near -40, so the
        // two swing apart. Both start only 18 wide, from -8 to 10, where the body covers them.
        var plume = D(
            $"M-8 0 C{side * 50 - width} {length * .3f} {-side * 50 - width} {length * .6f} {side * 30 - width * .4f} {length} Q{side * 44} {length + 26} {side * 40 + width * .3f} {length - 20} C{-side * 36 + width} {length * .62f} {side * 66 + width} {length * .3f} 10 0Z"
        );
        c.Cut(plume, side > 0 ? Green : Tone(Green, -.18f), 6, Stripes(Tone(Green, .3f), 3, 20, 62 * side, .4f));
    }

    static void DrawTail(SKCanvas c)
    {
        // The dark feather comes last to lie over the two cream ones, which are turned 14 to
        // either side.
        foreach (var (turn, colour) in new[] { (-14f, Colour.Cream), (14, Colour.Cream), (0, Colour.Ink) })
            c.Cut(Move(Faces.Feather(150, 26), 0, 0, 1, turn), colour, 4);
    }

    static void DrawFeet(SKCanvas c)
    {
        // Three toes around each foot: strips at -34, -24 and -14, and at 14, 24 and 34.
        foreach (var foot in (int[])[-24, 24])
        foreach (var toe in (int[])[-10, 0, 10])
            c.Cut(Strip(D($"M{foot + toe} -8 v14"), 10), Colour.Marigold, 2);
    }

    static void DrawWing(SKCanvas c)
    {
        foreach (
            var (turn, length, colour) in new[]
            {
                (22f, 126f, Colour.Pine),
                (8, 134, Tone(Colour.Pine, .12f)),
                (-8, 122, Colour.Teal),
            }
        )
            c.Cut(Move(Faces.Feather(length, 27), 0, 0, 1, turn), colour, 3);
        // This short feather comes after the three long ones to cover their roots; the brad then
        // sits at (0, 0), where the wing turns.
        c.Cut(Move(Faces.Feather(86, 34), 0, -6, 1, 4), Tone(Green, .14f), 4, Leaves(Tone(Green, -.25f), 24, .4f));
        c.Brad(0, 0, 5);
    }

    static void DrawCrest(SKCanvas c)
    {
        // Seven plumes, from 74 long in the middle to 74 - 3 * 6 = 56 at the sides. A feather
        // hangs down by itself, as in the tail, so 180 sets it upright and 19 for each step
        // spreads the fan from 123 to 237. Even plumes are lighter.
        for (var plume = -3; plume <= 3; plume++)
            c.Cut(
                Move(Faces.Feather(74 - Math.Abs(plume) * 6, 15), 0, 24, 1, 180 + plume * 19),
                Tone(Green, plume % 2 == 0 ? .22f : 0),
                3
            );
    }

    static void DrawHead(SKCanvas c)
    {
        var skull = Blob(0, -134, 62, -120, 96, -66, 74, -6, 0, 10, -74, -6, -96, -66, -62, -120);
        c.Cut(skull, Green, 7, Leaves(Tone(Green, -.25f), 32, .25f));
        // The pale mask goes over the skull, and eyes and beak come to lie on it.
        c.Cut(
            Blob("0 -92, 34 -110, 74 -90, 76 -46, 34 -10, 0 -4, -34 -10, -76 -46, -74 -90, -34 -110"),
            Tone(Green, .56f),
            2
        );
    }

    static void DrawBeak(SKCanvas c, string look)
    {
        // These three looks get an open mouth, dark within; others, such as smile and sleep, show
        // just the closed beak. The opening is drawn first so that the beak covers its upper edge.
        if (look is "open" or "talk" or "o")
        {
            c.Cut(D("M-19 4 Q0 64 19 4Z"), Tone(Colour.Marigold, -.2f), 2, null, 0);
            c.Cut(D("M-13 4 Q0 52 13 4Z"), "#7A2B3C", 1, null, 0);
        }
        c.Cut(D("M-21 2 Q-8 -18 0 -20 Q8 -18 21 2 Q0 18 -21 2Z"), Colour.Marigold, 3, null, .2f);
    }
}
