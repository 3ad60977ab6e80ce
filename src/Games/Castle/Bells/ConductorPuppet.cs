/*
 * Builds the conductor's puppet once, as a tree of parts with a script of motions. Each part after
 * the root names its parent, so the signal hangs on the right arm and the hat on the head. Part
 * supplies the cut-out drawings and DrawEyes the eyes of the face. The script addresses parts by
 * the names given in the tree, so a part can't be renamed in one place alone.
 */
namespace Corvanta.Games.Castle.BellsGame;

/// <summary>Ollo has three eyes, a whistle and a signal, and sees off every saucer.</summary>
static class ConductorPuppet
{
    /// <summary>
    /// Stands above Front, whose initialiser uses it.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("Ollo", zoom: 1.1f);

    /// <summary>
    /// In idle armR starts and ends at 118, and worry, whistle and cheer do the same, so the signal
    /// doesn't jump when one follows another. Float is a loop that holds both arms high instead.
    /// </summary>
    public static readonly Puppet Front = new Puppet("Ollo", sheet)
        .Ground(190)
        .Part("root")
        .Part("feet", "root", (0, 0), -3, Part("feet"))
        .Part("body", "root", (0, -28), 0, Part("body"), lift: 7)
        .Pair("arm", "body", (64, -150), 3, Part("armL"), lift: 4, rest: 22, late: .05f)
        .Part("signal", "armR", (0, 94), 4, (c, _) => CastleBellParts.Signal(c, 0, 0, 1, 0), rest: 162, late: .06f)
        .Part("head", "body", (0, -184), 5, Part("head"), lift: 6)
        .Part("hat", "head", (0, -150), 6, Part("hat"), lift: 5, hop: true)
        .WithFace("head", (0, -76), DrawEyes, mouthBelow: 52, mouthWidth: 11)
        .Knowing(
            """
            idle 3s loop
              body.squash  0:1 1.5:.975 3:1
              head         0:-2 1.5:2 3:-2
              armR         0:118 1.5:124 3:118
              armL         0:0 1.5:6 3:0

            worry 1.8s
              head         .2:-8! .6:7 1:-7 1.4:6 1.8:0
              body         .2:-3 1.4:3 1.8:0
              armL         .2:50! 1.3:44 1.8:0
              armR         0:118 1.8:118
              eyes         .1:wide 1.5:open
              mouth        .1:o 1.6:smile

            whistle 1.9s
              body.squash  .3:1.08 .5:1.1 .62:.9! 1.4:.92 1.9:1
              head         .3:-7 .62:5! 1.4:4 1.9:0
              armL         .3:20 .5:146! 1.4:144 1.9:0
              armR         0:118 .62:134! 1.4:130 1.9:118
              eyes         .2:shut 1.5:happy 1.8:open
              mouth        .3:o 1.5:smile

            float 1.2s loop
              body         0:-6 .6:6 1.2:-6
              feet         0:10 .6:-10 1.2:10
              head         0:6 .6:-6 1.2:6
              armL         0:150 .6:126 1.2:150
              armR         0:142 .6:160 1.2:142
              eyes         0:wide
              mouth        0:open

            cheer 1.7s
              root.y       .16:0 .4:-60^ .62:0v .7:0 .92:-44^ 1.14:0v
              body.squash  .12:.84 .26:1.1^ .62:.9 .76:1.07^ 1.14:.9 1.4:1
              armL         .14:-10 .4:140! .7:110 .95:142 1.7:0
              armR         0:118 .4:140! .7:112 .95:140 1.7:118
              eyes         .12:happy 1.5:open
              mouth        .1:open 1.5:smile
            """
        );

    static Action<SkiaSharp.SKCanvas, string> Part(string name) => CastleBellParts.Guard.Cut(name, Colour.Leaf);

    static void DrawEyes(SkiaSharp.SKCanvas c, string mood)
    {
        // Cutting.Eyes draws the outer pair, and the third eye is added in the middle. Both calls
        // get the same mood, so all three change together.
        Cutting.Eyes(40, 13.5f)(c, mood);
        Faces.Eye(c, 0, -8, 16, mood);
    }
}
