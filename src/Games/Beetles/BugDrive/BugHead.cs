using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>The head of a bug. However the bug is turned, its face stays upright.</summary>
static class BugHead
{
    static readonly Sheet sheet = Puppet.NewSheet("BugHead", zoom: 1.3f);

    public static readonly Puppet Front = new Puppet("BugHead", sheet)
        .Part("root")
        .Part("body", "root", (0, 54), 0, DrawHead, string.Join(' ', Enum.GetNames<BugKind>()), lift: 6)
        .Part("face", "body", (0, -60), 1, limit: (-9, 9), soft: true)
        .Part("eyes", "face", (0, 0), 2, Faces.Pair(22, 13, 1.8f, 1.6f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 20), 2, Faces.Mouth(11), Faces.Mouths, lift: 0, soft: true)
        .Knowing(
            """
            idle 2.4s loop
              body.squash  0:1 1.2:.96 2.4:1

            munch 1s
              body.squash  .1:1.1! .25:.88 .4:1.08 .55:.88 .7:1.06 1:1
              mouth        .02:open .25:smile .4:open .55:smile .7:open .9:smile
              eyes         .1:happy .95:open

            bump .9s
              body         .06:-14! .3:10 .5:-6 .9:0
              body.squash  .06:.86 .26:1.06 .9:1
              eyes         .04:shut .5:wide .85:open
              mouth        .04:o .8:smile

            hello 1.4s
              body         .2:-10 .5:10 .8:-10 1.1:8 1.4:0
              eyes         .1:happy 1.3:open
              mouth        .1:open 1.3:smile

            """
        );

    static void DrawHead(SKCanvas c, string look)
    {
        var colour = BugProps.ColourOf(Enum.Parse<BugKind>(look));
        c.Cut(Oval(0, -54, 64, 59), Tone(colour, -.45f), 6);
        c.Cut(Oval(0, -51, 51, 46), Tone(Colour.Cream, -.02f), 3);
    }
}
