using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>The hungry panda. It sits beside the board, and climbs what the child has built.</summary>
static class PandaPuppet
{
    const string Dark = "#40335A";
    const string Fur = "#FFF6E6";

    static readonly Sheet sheet = Puppet.NewSheet("hungry-panda", zoom: 1.3f);

    public static readonly Puppet Front = new Puppet("HungryPanda", sheet)
        .Ground(200)
        .Part("root")
        .Pair("leg", "root", (48, -34), 1, Leg, limit: (-40, 50))
        .Part("body", "root", (0, -26), 0, Body, lift: 7)
        .Pair("arm", "body", (76, -104), 3, Arm, rest: 26, limit: (-40, 170), late: .05f)
        .Part("head", "body", (0, -112), 5, Head, lift: 8, late: .03f)
        .Part("face", "head", (0, -68), 6, Patches, limit: (-8, 8), lift: 1, soft: true)
        .Part("eyes", "face", (0, 0), 7, Faces.Pair(43, 17, 1.8f, 2), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 42), 7, Faces.Mouth(15), Faces.Mouths, lift: 0, soft: true)
        .Knowing(
            """
            climb .5s loop
              root.y       0:0 .12:-10^ .25:0v .37:-10^ .5:0v
              body         0:5 .25:-5 .5:5
              armL         0:150 .25:95 .5:150
              armR         0:95 .25:150 .5:95
              legL         0:10 .25:34 .5:10
              legR         0:34 .25:10 .5:34
              eyes         0:open
            munch .7s loop
              armL         0:104 .35:112 .7:104
              armR         0:112 .35:104 .7:112
              head.squash  0:1 .17:.95 .35:1.02 .52:.95 .7:1
              eyes         0:happy
              mouth        0:open .17:smile .35:open .52:smile
            stretch 1.6s
              body.squash  .15:.84 .4:1.15^ 1.2:1.13 1.5:1
              arms         .15:20 .4:165! 1.2:160 1.5:0
              eyes         0:wide 1.2:open
              mouth        0:o 1.2:smile
            dizzy 1.6s
              body         .2:9 .5:-9 .8:8 1.1:-6 1.6:0
              head         .1:16 .4:-16 .7:14 1:-12 1.3:6 1.6:0
              arms         .1:50 .5:30 1:50 1.6:0
              eyes         0:shut 1.2:open
              mouth        0:o .9:smile
            bonk 1.2s
              body.squash  .06:.8 .22:1.08! .6:1
              head         .1:4 .3:-4 .5:2 .8:0
              arms         .06:60 .5:40 1.1:0
              eyes         0:shut .5:wide 1.1:open
              mouth        0:o .8:smile
            oops 1.5s
              arms         .1:10 .3:125! 1:120 1.5:0
              head         .2:-8 .5:8 .8:-6 1.5:0
              body.squash  .1:.86 .3:1.06! 1.5:1
              eyes         0:wide .7:happy 1.4:open
              mouth        0:o .7:open 1.4:smile
            """
        );

    /// <summary>Curled up, about its middle.</summary>
    public static readonly Sprite Ball = sheet.Add("ball", DrawBall, lift: 8);

    static void DrawBall(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Oval(side * 82, -108, 32, 31), Dark, 5);
            c.Cut(Oval(side * 81, -104, 16), Colour.Plum, 2);
        }
        c.Cut(Oval(0, 0, 132), Fur, 8);
        c.Cut(D("M-130 14 Q-96 70 0 66 Q96 70 130 14 Q128 78 84 102 Q0 76 -84 102 Q-128 78 -130 14Z"), Dark, 4);
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Oval(side * 50, 98, 36, 30), Tone(Dark, .06f), 5);
            c.Cut(Oval(side * 50, 102, 19, 15), Colour.Rose, 2);
            c.Cut(Move(Oval(0, 0, 29, 34), side * 46, -34, 1, side * 24), "#A491BC", 2);
            c.Cut(Strip(D($"M{side * 46 - 16} -32 Q{side * 46} -50 {side * 46 + 16} -32"), 8), Colour.Ink, 0);
            c.Cut(Oval(side * 86, 2, 15, 10), Colour.Rose, 0);
        }
        c.Cut(Oval(0, 2, 34, 24), Tone(Fur, -.05f), 2);
        c.Cut(Blob("-15 -12, 0 -18, 15 -12, 0 0"), Colour.Ink, 2, null, .2f);
        c.Cut(Strip(D("M-16 8 Q0 24 16 8"), 6), Colour.Ink, 0);
    }

    static void Leg(SKCanvas c, string look)
    {
        c.Cut(Strip(D("M0 0 V18"), 58), Tone(Dark, .06f), 5);
        c.Cut(Oval(0, 22, 20, 15), Colour.Rose, 2);
    }

    static void Body(SKCanvas c, string look)
    {
        c.Cut(Blob("0 -140, 62 -122, 92 -54, 62 10, 0 20, -62 10, -92 -54, -62 -122"), Fur, 7);
        c.Cut(D("M-72 -108 Q0 -70 72 -108 Q84 -136 50 -146 H-50 Q-84 -136 -72 -108Z"), Dark, 4);
        c.Cut(Poly(6, -40, -104, 40, -104, 14, -62, 0, -44, -14, -62), Colour.Coral, 4, Dots(Colour.Cream, 3, 15, .7f));
    }

    static void Arm(SKCanvas c, string look)
    {
        c.Cut(Strip(D("M0 0 Q6 34 0 66"), 44), Dark, 4);
        c.Cut(Oval(0, 74, 15, 12), Colour.Rose, 1.5f);
        c.Brad(0, 0, 5);
    }

    static void Head(SKCanvas c, string look)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Oval(side * 80, -136, 34, 33), Dark, 5);
            c.Cut(Oval(side * 79, -132, 17), Colour.Plum, 2);
        }
        c.Cut(Blob("0 -156, 74 -142, 118 -70, 82 -4, 0 10, -82 -4, -118 -70, -74 -142"), Fur, 8);
    }

    static void Patches(SKCanvas c, string look)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(Move(Oval(0, 0, 29, 35), side * 46, 0, 1, side * 24), "#A491BC", 2);
        c.Cut(Oval(0, 34, 34, 25), Tone(Fur, -.05f), 2);
        c.Cut(Blob("-15 20, 0 14, 15 20, 0 32"), Colour.Ink, 2, null, .2f);
    }
}
