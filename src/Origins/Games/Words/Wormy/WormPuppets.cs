using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Words.Wormy;

/// <summary>The worm's head, seen from above, and the ants. Their middle is on their object.</summary>
static class WormPuppets
{
    static readonly Sheet sheet = Puppet.NewSheet("worm");

    public static readonly Puppet Head = new Puppet("Worm", sheet)
        .Knowing(
            """
            chew 1s
              body.squash  .12:1.15 .3:.84v .46:1.1 .62:.9 .78:1.04 1:1
              eyes         0:happy .8:open
              mouth        0:open .3:smile .46:open .62:smile
            spit .8s
              body.squash  .15:.8 .3:1.17! .8:1
              eyes         .1:shut .5:open
              mouth        .2:o .5:smile
            bump 1.4s
              body.squash  .06:.76! .3:1.1 .5:.96 .8:1
              body         .1:-9! .4:7 .7:-4 1:0
              eyes         0:wide 1.3:open
              mouth        0:o 1.2:smile
            doze 3s loop
              body.squash  0:.96 1.5:1.05 3:.96
              eyes         0:shut
              mouth        0:sleep
            idle 2.4s loop
              body.squash  0:1 1.2:.97 2.4:1
            """
        )
        .Part("root")
        .Part("body", "root", (0, 0), 1, DrawHead, lift: 9)
        .Pair("feeler", "body", (28, -60), 0, DrawFeeler, rest: 150, late: .12f)
        .Part("face", "body", (0, -4), 2, limit: (-15, 15), soft: true)
        .Part("eyes", "face", (0, -8), 3, Faces.Pair(34, 19), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 22), 3, Faces.Mouth(17), Faces.Mouths, lift: 0, soft: true);

    public static readonly Puppet Ant = new Puppet("Ant", sheet)
        .Ground(70)
        .Part("root")
        .Pair("leg", "root", (12, -24), -1, DrawLeg)
        .Part("body", "root", (0, -20), 0, DrawAnt)
        .Pair("arm", "body", (18, -26), 1, DrawLeg, rest: 30)
        .Part("head", "body", (0, -44), 2, DrawAntHead)
        .Part("face", "head", (0, -26), 3, limit: (-5, 5), soft: true)
        .Part("eyes", "face", (0, -4), 3, Faces.Pair(14, 8), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 8), 3, Faces.Mouth(8), Faces.Mouths, lift: 0, soft: true);

    static void DrawHead(SKCanvas c, string look) =>
        c.Cut(
            Blob(0, -70, 62, -56, 86, 4, 66, 62, 0, 84, -66, 62, -86, 4, -62, -56),
            Colour.Coral,
            0,
            Stripes(Tone(Colour.Coral, .16f), 6, 24, 90, .35f)
        );

    static void DrawFeeler(SKCanvas c, string look)
    {
        c.Cut(Strip(D("M0 -6 Q6 24 0 44"), 10), Tone(Colour.Coral, -.2f), 3);
        c.Cut(Oval(0, 50, 13), Colour.Marigold, 3);
    }

    static void DrawLeg(SKCanvas c, string look) => c.Cut(Strip(D("M0 0 Q5 12 0 24"), 8), Tone(Colour.Plum, -.2f), 2);

    static void DrawAnt(SKCanvas c, string look)
    {
        c.Cut(Oval(0, 4, 25, 22), Colour.Plum, 4, Dots(Tone(Colour.Plum, .3f), 3, 14, .6f));
        c.Cut(Oval(0, -24, 17, 18), Tone(Colour.Plum, .1f), 4);
    }

    static void DrawAntHead(SKCanvas c, string look)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Strip(D($"M{side * 9} -44 Q{side * 14} -66 {side * 27} -66"), 5), Tone(Colour.Plum, -.2f), 2);
            c.Cut(Oval(side * 28, -66, 6), Colour.Marigold, 2);
        }
        c.Cut(Oval(0, -24, 31, 28), Colour.Plum, 5);
        c.Cut(Oval(0, -18, 25, 19), Tone(Colour.Plum, .55f), 1.5f);
    }
}
