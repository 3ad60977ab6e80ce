using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>The dish and the spoon from the rhyme. They dance whenever a ball flies over the moon.</summary>
static class DishAndSpoon
{
    const string Silver = "#B4B4CC";

    static readonly Sheet sheet = Puppet.NewSheet("Dish and spoon", zoom: 1.45f);

    public static readonly Puppet Dish = new Puppet("Dish", sheet)
        .Ground(210)
        .Part("root")
        .Pair("leg", "root", (36, -64), -1, (c, _) => DrawLeg(c, Colour.Coral))
        .Part("body", "root", (0, -44), 0, (c, _) => DrawDish(c), lift: 9)
        .Pair("arm", "body", (118, -124), 1, (c, _) => DrawArm(c, Tone(Colour.Egg, -.2f)), rest: 36, late: .05f)
        .Part("face", "body", (0, -140), 2, limit: (-9, 9))
        .Part("eyes", "face", (0, 0), 3, Faces.Pair(33, 17, 1.7f, 1.6f), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, 26), 3, Faces.Mouth(17), Faces.Mouths, lift: 0)
        .Part("curl", "body", (0, -250), 1, (c, _) => Faces.Curl(c, Colour.Egg, .8f), loose: .5f, late: .08f)
        .Knowing(Motions);

    public static readonly Puppet Spoon = new Puppet("Spoon", sheet)
        .Ground(150)
        .Part("root")
        .Pair("leg", "root", (24, -40), -1, (c, _) => DrawLeg(c, Colour.Marigold))
        .Part("body", "root", (0, -24), 0, (c, _) => DrawSpoon(c), lift: 8)
        .Pair("arm", "body", (20, -116), 1, (c, _) => DrawArm(c, Tone(Silver, -.2f)), rest: 40, late: .05f)
        .Part("face", "body", (0, -282), 2, limit: (-6, 6))
        .Part("eyes", "face", (0, 0), 3, Faces.Pair(26, 15, 1.5f, 1.7f), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, 24), 3, Faces.Mouth(14), Faces.Mouths, lift: 0)
        .Part("curl", "body", (0, -364), 1, (c, _) => Faces.Curl(c, Tone(Silver, -.2f), .7f), loose: .5f, late: .08f)
        .Knowing(Motions);

    static string Motions =>
        """
            idle 2.8s loop
              body         0:-3 1.4:3 2.8:-3
              body.squash  0:1 .7:.97 1.4:1 2.1:.97 2.8:1
              arms         0:0 1.4:10 2.8:0

            throw 1.1s
              body         .2:-12! .45:10! 1.1:0
              arms         .2:-20 .42:104! .7:90 1.1:0
              eyes         .3:happy 1:open
              mouth        .3:open 1:smile

            watch 1.4s
              body         .2:-8! 1.1:-6 1.4:0
              arms         .2:60! 1.1:54 1.4:0
              eyes         .1:wide 1.2:open
              mouth        .1:o 1.2:smile

            cheer 2.4s
              root         0:0 .3:-12 .6:0 .9:12 1.2:0 1.5:-12 1.8:0 2.1:12 2.4:0
              root.y       0:0 .3:-60^ .6:0v .9:-60^ 1.2:0v 1.5:-60^ 1.8:0v 2.1:-60^ 2.4:0v
              arms         .1:0 .3:110! .6:60 .9:110 1.2:60 1.5:110 1.8:60 2.1:110 2.4:0
              legs         .3:24 .6:0 .9:24 1.2:0 1.5:24 1.8:0 2.1:24 2.4:0
              eyes         .1:happy 2.2:open
              mouth        .1:open 2.2:smile

            prance 2s
              root.x       .25:-40 .5:0 .75:40 1:0 1.25:-40 1.5:0 1.75:40 2:0
              root.y       0:0 .12:-36^ .25:0v .37:-36^ .5:0v .62:-36^ .75:0v .87:-36^ 1:0v 1.12:-36^ 1.25:0v 1.5:0
              root         .25:-10 .75:10 1.25:-10 1.75:10 2:0
              armL         .25:110! .6:30 1:110 1.4:30 1.75:110 2:0
              armR         .25:30 .6:110! 1:30 1.4:110 1.75:30 2:0
              eyes         .1:happy 1.8:open
              mouth        .1:open 1.8:smile

            shout 1.9s
              body.squash  .2:.8! .45:1.14! .8:1.04 1.1:1.12 1.9:1
              arms         .2:-20 .45:96! .7:80 .9:100 1.1:80 1.4:96 1.9:0
              eyes         .1:shut .45:happy 1.7:open
              mouth        .4:open 1.5:smile

            tickled .8s
              body         .1:-8 .24:8 .38:-5 .8:0
              arms         .12:70 .3:20 .45:70 .8:0
              eyes         .04:happy .7:open
              mouth        .04:open .7:smile
            """;

    static void DrawLeg(SKCanvas c, string shoe)
    {
        c.Cut(Strip(Line(0, 0, 2, 46), 16), Colour.Kraft, 3);
        c.Cut(D("M-28 64 Q-26 38 2 38 Q30 40 32 64Z"), shoe, 4);
    }

    static void DrawArm(SKCanvas c, string colour)
    {
        c.Cut(Strip(D("M0 0 Q6 30 0 58"), 16), colour, 3);
        c.Cut(Oval(0, 70, 19), Colour.Cream, 3);
        c.Brad(0, 0, 5);
    }

    static void DrawDish(SKCanvas c)
    {
        c.Cut(Scallop(0, -126, 136, 18, .02f), Colour.Cream, 9);
        c.Cut(Oval(0, -126, 117), Colour.Egg, 2, Dots(Colour.Cream, 7, 32, .7f));
        c.Cut(Oval(0, -126, 84), Colour.Cream, 3);
    }

    static void DrawSpoon(SKCanvas c)
    {
        c.Cut(D("M-24 6 L-17 -190 H17 L24 6 Q0 18 -24 6Z"), Silver, 6, Stripes(Tone(Silver, .3f), 6, 22, 0, .5f));
        c.Cut(Blob(0, -368, 60, -346, 82, -266, 56, -192, 0, -172, -56, -192, -82, -266, -60, -346), Silver, 8);
        c.Cut(Blob(0, -346, 44, -328, 60, -266, 40, -212, 0, -196, -40, -212, -60, -266, -44, -328), Colour.Cream, 3);
    }
}
