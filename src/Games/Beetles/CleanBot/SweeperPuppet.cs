using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>A robot with a skirt of bristles and a feather duster. The lamps on its belly light up, one for each sound.</summary>
static class SweeperPuppet
{
    const string Shell = Colour.Coral;
    const int Bristles = 15;

    static readonly Sheet sheet = Puppet.NewSheet("Sweeper", zoom: 1.1f);

    public static readonly Puppet Front = new Puppet("Sweeper", sheet)
        .Ground(330)
        .Part("root")
        .Part("skirt", "root", (0, -90), -1, DrawSkirt, late: .08f)
        .Part("body", "root", (0, -70), 0, DrawBody, lift: 11)
        .Part("face", "body", (0, -214), 1, limit: (-15, 15), soft: true)
        .Part("eyes", "face", (0, 0), 2, Faces.Pair(42, 20, 1.85f, 1.6f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 32), 2, Faces.Mouth(17), Faces.Mouths, lift: 0, soft: true)
        .Part("curl", "body", (-4, -362), 1, (c, _) => Faces.Curl(c, Tone(Shell, -.24f), 1.25f), loose: 1, sway: 3)
        .Part("armL", "body", (-138, -200), 3, DrawArm, rest: 26, late: .05f)
        .Part("armR", "body", (138, -200), 2, DrawArmWithDuster, rest: 34, late: .05f, loose: .4f)
        .Knowing(
            """
            sweep .7s loop
              body         0:-4 .35:4 .7:-4
              body.squash  0:.97 .175:1.03 .35:.97 .525:1.03 .7:.97
              skirt        0:9 .35:-9 .7:9
              root.y       0:0 .175:-8^ .35:0v .525:-8^ .7:0v
              armR         0:-18 .35:30 .7:-18
              armL         0:16 .35:-8 .7:16

            ask 1.8s
              body         .2:5! 1.5:4 1.8:0
              body.squash  .12:.95 .3:1.03 .6:1
              armL         .14:-8 .4:112! 1.4:106 1.8:0
              armR         .3:10 1.5:10 1.8:0
              eyes         .2:wide 1:open
              mouth        .1:talk 1.5:smile

            scrub 1.7s
              body         .12:-6 .28:7 .44:-7 .6:7 .76:-7 .92:7 1.08:-5 1.3:0
              body.squash  .1:.92 .28:1.04 .44:.96 .6:1.04 .76:.96 .92:1.04 1.1:.96 1.4:1
              skirt        .2:-10 .36:10 .52:-10 .68:10 .84:-10 1:10 1.3:0
              armR         .14:128! .3:88 .46:134 .62:88 .78:134 .94:88 1.1:130 1.6:0
              armL         .14:96! .3:120 .46:92 .62:120 .78:92 .94:120 1.1:92 1.6:0
              eyes         .1:shut 1.1:happy 1.65:open
              mouth        .1:open 1.6:smile

            reach .3s hold
              armL         .3:128!
              armR         .3:108!
              eyes         .1:wide

            puzzled 1.1s
              body         .12:-7 .4:6! .8:5 1.1:0
              armL         .2:124! .36:112 .5:126 .64:112 1.1:0
              eyes         .06:wide .9:open
              mouth        .06:o .9:smile

            dance 1.04s loop
              root.y       0:0 .13:-40^ .26:0v .52:0 .65:-40^ .78:0v 1.04:0
              body         0:-9 .52:9 1.04:-9
              body.squash  0:.9 .13:1.06 .26:.88 .4:1 .52:.9 .65:1.06 .78:.88 1.04:.9
              skirt        0:14 .52:-14 1.04:14
              armL         0:130 .26:60 .52:20 .78:70 1.04:130
              armR         0:20 .26:70 .52:130 .78:60 1.04:20
              eyes         0:happy
              mouth        0:open

            """
        );

    static void DrawSkirt(SKCanvas c, string look)
    {
        for (var i = 0; i < Bristles; i++)
        {
            var x = (i - Bristles / 2) * 21f;
            var bristle = Strip(Line(x * .86f, 6, x * 1.08f, 86 - MathF.Abs(i - Bristles / 2)), 17);
            c.Cut(bristle, i % 2 == 0 ? Colour.Marigold : Tone(Colour.Marigold, -.14f), 3);
        }
    }

    static void DrawBody(SKCanvas c, string look)
    {
        using var _ = new SKAutoCanvasRestore(c);
        c.Translate(0, 70);
        var dark = Tone(Shell, -.24f);
        var shell = D(
            "M-164 -76 Q-176 -300 -120 -372 Q-70 -432 0 -434 Q70 -432 120 -372 Q176 -300 164 -76 Q0 -40 -164 -76Z"
        );
        var cap = D("M-122 -366 Q-70 -436 0 -438 Q70 -436 122 -366 Q0 -410 -122 -366Z");
        c.Cut(shell, Shell, 11, Dots(Tone(Shell, .25f), 6, 46, .35f));
        c.Cut(D("M-166 -110 Q0 -72 166 -110 L166 -70 Q0 -32 -166 -70Z"), dark, 4);
        c.Cut(cap, Colour.Cream, 4, Stripes(Tone(Shell, .2f), 12, 36, 0, .7f));
        c.Cut(Oval(0, -270, 112, 100), Colour.Cream, 4);
        c.Hole(Oval(0, -270, 98, 86), Tone(Colour.Cream, .2f), 8);
    }

    static void DrawArmWithDuster(SKCanvas c, string look)
    {
        c.Cut(Box(-8, 60, 16, 170, 5), Colour.Kraft, 4, Wood(Colour.Bark, 5, .3f, true));
        for (var i = 0; i < 7; i++)
            c.Cut(
                Move(Faces.Feather(96, 28), 0, 216, 1, -66 + i * 22),
                i % 2 == 0 ? Colour.Rose : Tone(Colour.Rose, .3f),
                4
            );
        c.Cut(Oval(0, 220, 17), Colour.Plum, 3);
        DrawArm(c, look);
    }

    static void DrawArm(SKCanvas c, string look)
    {
        c.Cut(Strip(D("M0 0 Q6 44 0 84"), 28), Tone(Shell, -.24f), 5);
        c.Cut(Oval(0, 98, 26), Colour.Cream, 4);
        c.Brad(0, 0, 8);
    }
}
