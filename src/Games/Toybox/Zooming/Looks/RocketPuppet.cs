using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>It flies to the right, with a bot at its window. The root is its middle.</summary>
static class RocketPuppet
{
    static readonly Sheet sheet = Puppet.NewSheet("ZoomRocket", zoom: 1.1f);

    public static readonly Puppet Side = new Puppet("ZoomRocket", sheet)
        .Part("root")
        .Part("body", "root")
        .Part("fire", "body", (-140, 0), -1, (c, _) => DrawFire(c))
        .Part("hull", "body", (0, 0), 0, (c, _) => DrawHull(c), lift: 11)
        .Part("face", "body", (-22, -1), 1, limit: (-4, 4))
        .Part("eyes", "face", (0, 0), 2, Faces.Pair(14, 9), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (1, 12), 2, Faces.Mouth(7), Faces.Mouths, lift: 0)
        .Knowing(
            """
            idle 1.8s loop
              root.y       0:0 .9:-6 1.8:0
              fire.size    0:.45 .45:.55 .9:.45 1.35:.55 1.8:.45

            fly .3s loop
              root.y       0:0 .08:3 .2:-3 .3:0
              fire.size    0:1.1 .1:1.4 .2:1 .3:1.1
              fire         0:-5 .15:5 .3:-5
              eyes         0:happy
              mouth        0:open

            wiggle 1s
              body         .1:-9 .28:9 .46:-8 .64:6 1:0
              fire.size    0:.5 .3:1 .6:.6 1:.5
              eyes         .1:wide .9:open

            shake .9s
              body         .06:-14 .16:14 .26:-12 .36:10 .46:-8 .56:6 .7:-3 .9:0
              fire.size    0:1 .1:.2 .9:.5
              eyes         .04:wide .8:open
              mouth        .04:o .8:smile

            power .7s
              body.squash  .1:.86 .3:1.12! .7:1
              fire.size    .1:.4 .3:1.5! .7:.6
              eyes         .05:happy .65:open
              mouth        .05:open .65:smile
            """
        );

    static void DrawHull(SKCanvas c) =>
        ZoomParts.Ship(c, 0, 0, 1, 0, Colour.Cream, Colour.Coral, Faces.Mood("none", "none"), fire: 0);

    static void DrawFire(SKCanvas c)
    {
        c.Cut(Star(-18, 0, 78, 9, .6f, 180, 8), Colour.Marigold, 4);
        c.Cut(Star(-12, 0, 46, 8, .6f, 170, 6), Colour.Coral, 2);
    }
}
