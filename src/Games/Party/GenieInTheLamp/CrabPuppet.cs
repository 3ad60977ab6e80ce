using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>A big crab who wears what he is looking for on his shell. His feet are on the sand.</summary>
static class CrabPuppet
{
    const string Shell = Colour.Coral;

    static readonly Sheet sheet = Puppet.NewSheet("Pinch", zoom: 1.15f);

    public static readonly Puppet Front = new Puppet("Pinch", sheet)
        .Ground(420)
        .Part("root")
        .Pair("legs", "root", (150, -92), -1, (c, _) => DrawLegs(c))
        .Part("body", "root", (0, -40), 0, (c, _) => DrawShell(c), lift: 11)
        .Pair("arm", "body", (186, -110), 1, (c, _) => DrawArm(c), rest: 128, late: .05f)
        .Part("stalks", "body", (0, -206), -1, (c, _) => DrawStalks(c), lift: 6, late: .05f, loose: .3f)
        .Part("face", "stalks", (0, -84), 3, limit: (-9, 9))
        .Part("eyes", "face", (0, 0), 4, DrawEyes, Faces.Eyes, lift: 0)
        .Part("mouth", "body", (0, -206), 4, Faces.Mouth(34), Faces.Mouths, lift: 0)
        .Part("plate", "body", (0, -70), 2, (c, _) => DrawPlate(c), lift: 5)
        .Knowing(
            """
            idle 2.6s loop
              body.squash  0:1 1.3:.965 2.6:1
              arms         0:0 .7:9 1.3:0 2:9 2.6:0
              stalks       0:-3 1.3:3 2.6:-3

            scuttle .4s loop
              root.y       0:0 .1:-12^ .2:0v .3:-12^ .4:0v
              body         0:-4 .2:4 .4:-4
              legL         0:-16 .2:16 .4:-16
              legR         0:16 .2:-16 .4:16
              arms         0:-14 .2:10 .4:-14
              eyes         0:happy

            blow 1.5s
              body.squash  .35:1.12! .5:1.12 .75:.88 1.5:1
              arms         .3:-40 .75:22! 1.5:0
              stalks       .35:-6 .75:6 1.5:0
              eyes         .1:wide .45:shut 1.2:open
              mouth        .1:o 1.3:smile

            hold .5s
              body.squash  .12:.9 .3:1.05! .5:1
              arms         .1:10 .3:40! .5:38
              eyes         .05:wide

            reachUp 1.2s loop
              body.squash  0:1.06 .6:1.03 1.2:1.06
              arms         0:56 .3:44 .6:58 .9:44 1.2:56
              eyes         0:wide
              mouth        0:open

            reachLeft 1.2s loop
              body         0:-8 .6:-11 1.2:-8
              armL         0:14 .3:2 .6:16 .9:2 1.2:14
              armR         0:74 .3:62 .6:76 .9:62 1.2:74
              eyes         0:wide
              mouth        0:open

            reachRight 1.2s loop
              body         0:8 .6:11 1.2:8
              armL         0:74 .3:62 .6:76 .9:62 1.2:74
              armR         0:14 .3:2 .6:16 .9:2 1.2:14
              eyes         0:wide
              mouth        0:open

            hiccup .7s
              body.squash  .06:.8 .16:1.24! .36:.94 .7:1
              arms         .05:0 .16:64! .45:0
              stalks       .05:0 .16:16! .4:-8 .6:0
              legs         .08:0 .2:30 .4:0
              eyes         .03:wide .6:open
              mouth        .05:o .6:smile

            poke .8s
              body.squash  .14:.84 .34:1.14^ .8:1
              arms         0:38 .14:-20 .36:52! .8:0
              eyes         .1:shut .4:happy .75:open
              mouth        .3:open .75:smile

            joy 1.9s
              body.squash  .14:.78 .28:1.14^ .55:1 .7:.8 .84:1.12^ 1.1:1 1.24:.82 1.6:1!
              root.y       .2:0 .46:-150^ .7:0v .76:0 1.0:-120^ 1.24:0v
              root         .2:0 .46:7 .7:0 1:-7 1.24:0
              arms         .14:-30 .4:48! .7:0 1:48! 1.3:10 1.9:0
              legs         .2:0 .46:30 .7:0 1:30 1.24:0
              eyes         .1:happy 1.7:open
              mouth        .1:open 1.7:smile

            puzzled 1.4s
              body         .2:-6! .7:6 1.1:-3 1.4:0
              arms         .2:-50! 1:-46 1.4:0
              stalks       .2:-10 .7:10 1.4:0
              eyes         .1:wide 1.1:open
              mouth        .1:o 1.1:smile

            tickled .8s
              body         .1:-5 .24:5 .38:-4 .52:3 .8:0
              body.squash  .1:.92 .3:1.05 .8:1
              arms         .12:30 .28:-10 .44:30 .8:0
              eyes         .04:happy .7:open
              mouth        .04:open .7:smile
            """
        );

    static void DrawLegs(SKCanvas c)
    {
        for (var leg = 0; leg < 3; leg++)
            c.Cut(
                Strip(D($"M-30 {leg * 8 - 4} Q{78 - leg * 6} {leg * 26 - 58} {112 - leg * 34} {92 - leg * 2}"), 27),
                Tone(Shell, -.25f),
                5
            );
    }

    static void DrawShell(SKCanvas c)
    {
        var edge = "M-212 -84 Q-190 -214 0 -222 Q190 -214 212 -84 Q170 20 0 26 Q-170 20 -212 -84Z";
        c.Cut(D(edge), Shell, 11, Dots(Tone(Shell, .3f), 8, 54, .5f));
        c.Cut(And(D(edge), D("M-230 -30 Q0 34 230 -30 V60 H-230Z")), Tone(Shell, -.16f), 3);
        Faces.Blush(c, -146, -136, 24);
        Faces.Blush(c, 146, -136, 24);
    }

    static void DrawPlate(SKCanvas c)
    {
        c.Cut(Box(-146, -80, 292, 160, 60), Colour.Marigold, 5);
        c.Cut(Box(-132, -67, 264, 134, 50), Colour.Cream, 2);
    }

    // His cheeks are on his shell.
    static void DrawEyes(SKCanvas c, string mood)
    {
        Faces.Eye(c, -66, 0, 25, mood);
        Faces.Eye(c, 66, 0, 25, mood);
    }

    static void DrawStalks(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Strip(D($"M{side * 54} 24 Q{side * 60} -30 {side * 66} -74"), 24), Tone(Shell, -.12f), 5);
            c.Cut(Oval(side * 66, -84, 43), Colour.Cream, 5);
        }
    }

    // Hanging down, with the claw open at its end.
    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q18 54 0 108"), 42), Tone(Shell, -.1f), 6);
        c.Cut(
            Minus(Oval(0, 160, 74, 70), D("M-6 150 L-34 260 L40 260Z")),
            Shell,
            9,
            Dots(Tone(Shell, .3f), 6, 40, .5f)
        );
        c.Brad(0, 0, 10);
    }
}
