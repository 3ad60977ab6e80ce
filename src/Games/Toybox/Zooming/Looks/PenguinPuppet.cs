using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>On its belly, head to the right. The root lies on the ice.</summary>
static class PenguinPuppet
{
    const string Coat = "#3A4A6B";

    static readonly Sheet sheet = Puppet.NewSheet("ZoomPenguin", zoom: 1.1f);

    public static readonly Puppet Side = new Puppet("ZoomPenguin", sheet)
        .Part("root")
        .Part("body", "root")
        .Part("feet", "body", (-104, -24), -3, (c, _) => DrawFeet(c))
        .Part("wingL", "body", (-6, -76), -2, (c, _) => DrawWing(c, -.12f), rest: -146, late: .05f)
        .Part("belly", "body", (0, 0), 0, (c, _) => DrawBelly(c), lift: 8)
        .Part("wingR", "body", (4, -62), 1, (c, _) => DrawWing(c, .1f), rest: 96, late: .05f)
        .Part("head", "body", (104, -60), 3, (c, _) => DrawHead(c), lift: 7)
        .Part("face", "head", (14, -40), 4, limit: (-6, 6))
        .Part("eyes", "face", (0, 0), 4, Faces.Pair(29, 14), Faces.Eyes, lift: 0)
        .Part("beak", "face", (0, 22), 5, (c, _) => DrawBeak(c), lift: 3)
        .Knowing(
            """
            idle 2.2s loop
              body.squash  0:1 1.1:.96 2.2:1
              head         0:0 1.1:4 2.2:0
              wingR        0:0 1.1:10 2.2:0
              feet         0:0 .4:12 .8:0 1.2:12 1.6:0

            fly .5s loop
              body.squash  0:.93 .25:.97 .5:.93
              head         0:-10 .25:-5 .5:-10
              wingR        0:46 .12:62 .25:46 .37:62 .5:46
              wingL        0:30 .25:10 .5:30
              feet         0:-18 .12:18 .25:-18 .37:18 .5:-18
              eyes         0:happy

            wiggle 1s
              body         .1:-7 .28:7 .46:-6 .64:5 1:0
              head         .2:-14 .6:10 1:0
              wingR        .15:60 .3:0 .45:60 .6:0 .75:60 1:0
              eyes         .1:happy .9:open

            shake .7s
              body         .1:-6 .3:6 .7:0
              eyes         .05:wide .6:open

            power .7s
              root.y       .1:0 .3:-50^ .5:0v
              head         .1:12 .3:-16 .7:0
              wingR        .1:20 .3:80 .7:0
              beak.size    .1:1 .2:1.3 .6:1
              eyes         .05:happy .65:open
            """
        );

    static void DrawFeet(SKCanvas c)
    {
        foreach (var side in new[] { -14, 14 })
        {
            var toes = Join(
                Strip(D($"M0 {side} L-54 {side * 1.6f - 12}"), 20),
                Strip(D($"M0 {side} L-48 {side * 1.8f - 28}"), 17)
            );
            c.Cut(toes, Colour.Marigold, 4);
        }
    }

    static void DrawWing(SKCanvas c, float tone)
    {
        c.Cut(Faces.Feather(114, 35), Tone(Coat, tone), 5);
        c.Brad(0, 0, 5);
    }

    static void DrawBelly(SKCanvas c)
    {
        c.Cut(Blob(-128, -30, -100, -86, -10, -112, 84, -92, 112, -36, 70, -4, -60, 0), Coat, 8);
        c.Cut(Blob(-112, -18, -40, -50, 60, -44, 98, -24, 66, 0, -56, 4), Colour.Cream, 3);
    }

    static void DrawHead(SKCanvas c)
    {
        c.Translate(14, -32);
        var stripes = Stripes(Colour.Cream, 8, 24, 10);
        c.Cut(D("M-60 44 L-150 24 L-146 62 L-58 72Z"), Tone(Colour.Coral, -.12f), 4, stripes);
        c.Cut(Blob(-70, 34, 0, 58, 70, 34, 66, 66, 0, 86, -64, 64), Colour.Coral, 5, stripes);
        c.Cut(Blob(0, -88, 66, -70, 88, -12, 64, 42, 0, 58, -64, 42, -88, -12, -66, -70), Coat, 7);
        c.Cut(Join(Oval(-30, -4, 40, 44), Oval(30, -4, 40, 44), Oval(0, 24, 48, 28)), Colour.Cream, 3);
        c.Translate(-6, -84);
        Faces.Curl(c, Coat, .7f);
    }

    static void DrawBeak(SKCanvas c) => c.Cut(D("M-15 0 Q0 -12 15 0 Q8 20 0 22 Q-8 20 -15 0Z"), Colour.Marigold, 3);
}
