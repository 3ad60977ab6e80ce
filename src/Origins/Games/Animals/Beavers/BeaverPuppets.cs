/*
 * Defines the three puppets of the beaver games and draws the skunk out of cut paper. All three
 * share one sheet and one script of motions, which actors play by name, such as "slap". Barbara
 * and Frank get their bodies from Beaver.Dressed, while the skunk is put together here from parts,
 * each with its own drawing method. Those methods draw around the part's own origin, and later
 * cuts lie over earlier ones.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>Barbara, who has the list; Frank, who has the teeth; and the skunk, who tests dams.</summary>
static class BeaverPuppets
{
    const string Fur = "#3A3150";

    static readonly string lightFur = Tone(Fur, .25f);

    /// <summary>
    /// Must stand above the puppets: static fields are initialised in the order of the text, and a
    /// puppet made earlier would be given null.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("beavers at work", zoom: 1.4f);

    /// <summary>
    /// Each motion begins with its name and length, followed by a line for each part with keys of
    /// time and value. In "gnaw" the head goes to 18 at .2, .4 and .6 and is back at 0 by .9, which
    /// makes three bites. Eyes and mouth take the names of faces instead of numbers. A part named
    /// here has to exist under that name in the puppets that play the motion, so renaming one means
    /// changing both places.
    /// </summary>
    const string Motions = """
        gnaw .9s
          head         .1:10 .2:18! .3:10 .4:18! .5:10 .6:18! .9:0
          head.y       .1:8 .9:0
          body         .1:8 .7:8 .9:0
          eyes         .1:shut .8:open
          mouth        .1:open .7:none
        throw 1s
          body.squash  .16:.8 .34:1.14! .6:.96 1:1
          body         .16:9 .36:-13! .8:-3 1:0
          arms         .16:-16 .36:158! .62:120 1:0
          tail         .16:-14 .36:18! 1:0
          head         .16:8 .36:-8! 1:0
          eyes         .36:happy .9:open
          mouth        .3:open .8:none
        slap 1.5s
          root.y       .1:0 .26:-36^ .42:0v .62:0 .78:-36^ .94:0v
          body.squash  .1:.84 .26:1.1^ .46:.86 .62:.84 .78:1.1^ .98:.86 1.3:1!
          tail         .26:44! .42:-16v .78:44! .94:-16v 1.3:0
          arms         .1:-10 .26:118! .6:96 .8:124 1.5:0
          eyes         .1:happy 1.3:open
          mouth        .1:open 1.3:none
        whistle 1.2s
          armR         .1:-14 .3:146! .9:146 1.2:0
          head         .3:-7! .9:-6 1.2:0
          body.squash  .2:.94 .4:1.06! 1.2:1
          eyes         .3:shut 1:open
          mouth        .26:o .95:none
        splash 1.1s loop
          root.y       0:0 .28:-12^ .55:0v .83:-9^ 1.1:0v
          body         0:-5 .55:5 1.1:-5
          armL         0:60 .28:118 .55:60 .83:96 1.1:60
          armR         0:96 .28:60 .55:118 .83:60 1.1:96
          eyes         0:happy
          mouth        0:open
        lift 1s hold
          body         .2:6 .5:-10! 1:-8
          body.squash  .2:.84 .5:1.06! 1:1
          tail         .2:12 .5:-28! .7:-20 .85:-27 1:-22
          head         .4:10! 1:8
          eyes         .2:shut .6:happy
          mouth        .3:o
        """;

    public static readonly Puppet Barbara = Beaver.Dressed("Barbara at work", sheet, "barbara").Knowing(Motions);

    public static readonly Puppet Frank = Beaver.Dressed("Frank", sheet, "frank").Knowing(Motions);

    /// <summary>
    /// The second name is the parent. Arms and head hang on the body and follow when it leans; the
    /// tail hangs on the root, so it follows the root's jumps but not the body's lean. Eyes and
    /// mouth sit on the face, which sits on the head.
    /// </summary>
    public static readonly Puppet Skunk = new Puppet("Skunk", sheet)
        .Ground(130)
        .Knowing(Motions)
        .Part("root")
        .Part("tail", "root", (34, -30), -3, (c, _) => DrawTail(c), lift: 7, late: .08f)
        .Part("body", "root", (0, -6), 0, (c, _) => DrawBody(c), lift: 6)
        .Pair("arm", "body", (40, -66), 3, (c, _) => DrawArm(c), rest: 24, late: .05f)
        .Part("head", "body", (0, -78), 4, (c, _) => DrawHead(c), lift: 6)
        .Part("face", "head", (0, 0), 5, limit: (-5, 5), soft: true)
        .Part("eyes", "face", (0, -36), 5, Faces.Pair(31, 13, 1.8f, 1.7f), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, -8), 5, Faces.Mouth(9), Faces.Mouths, lift: 0);

    /// <summary>
    /// The cream stripe comes second, so that it lies on the fur. Up is negative: the tail climbs
    /// from about 20 to beyond -200.
    /// </summary>
    static void DrawTail(SKCanvas c)
    {
        c.Cut(
            D(
                "M-20 20 C60 30 130 -20 120 -130 C114 -210 30 -240 -6 -190 C20 -196 50 -170 44 -120 C38 -70 10 -40 -30 -20Z"
            ),
            Fur,
            7,
            Leaves(lightFur, 26, .4f)
        );
        c.Cut(
            D("M10 2 C70 0 104 -40 96 -126 C90 -184 50 -206 22 -200 C60 -190 74 -160 68 -116 C62 -62 40 -30 -6 -10Z"),
            Colour.Cream,
            3
        );
    }

    static void DrawBody(SKCanvas c)
    {
        // The feet come before the body, which covers their upper edge. The side mirrors them: -1
        // puts one at x -26, 1 the other at 26.
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 26, -2, 22, 12), Tone(Fur, .1f), 3);
        c.Cut(Blob(0, -96, 40, -84, 54, -34, 44, 0, 0, 6, -44, 0, -54, -34, -40, -84), Fur, 6);
        c.Cut(Oval(0, -34, 30, 36), lightFur, 2);
    }

    /// <summary>
    /// One drawing serves both arms. It hangs down from 0,0, the point joined to the body, and the
    /// paw at 42 covers the end of the strip at 36.
    /// </summary>
    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(Line(0, 0, 2, 36), 19), Fur, 3);
        c.Cut(Oval(2, 42, 12), lightFur, 2);
    }

    static void DrawHead(SKCanvas c)
    {
        // Ears first, so that the head hides where they are joined.
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Oval(side * 54, -78, 20), Fur, 4);
            c.Cut(Oval(side * 54, -77, 10), Colour.Rose, 1.5f);
        }
        c.Cut(Blob(0, -98, 52, -88, 76, -44, 72, -10, 30, 8, 0, 12, -30, 8, -72, -10, -76, -44, -52, -88), Fur, 6);
        c.Cut(D("M-14 -98 Q0 -106 14 -98 L9 -46 Q0 -30 -9 -46Z"), Colour.Cream, 2);
        // These patches are centred at height -36, where the eyes part hangs, and at 33 to each
        // side, close to the 31 given to the eyes. Moving one means moving the other.
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 33, -36, 23, 25), Colour.Cream, 2);
        // The muzzle reaches around height -8, where the mouth is hung, and the nose goes on top
        // of it.
        c.Cut(Oval(0, -14, 22, 15), Colour.Cream, 2);
        c.Cut(Oval(0, -22, 9, 7), Colour.Coral, 2, null, .2f);
    }
}
