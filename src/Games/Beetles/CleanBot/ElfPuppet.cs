using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>Juni the elf, in striped socks and a cap that never hangs still.</summary>
static class ElfPuppet
{
    const string Suit = Colour.Leaf;
    const string Skin = "#B77B56";

    static readonly Sheet sheet = Puppet.NewSheet("Juni", zoom: 1.5f);

    public static readonly Puppet Front = new Puppet("Juni", sheet)
        .Ground(180)
        .Part("root")
        .Part("legL", "root", (-27, -72), -2, (c, _) => DrawLeg(c, -1))
        .Part("legR", "root", (27, -72), -2, (c, _) => DrawLeg(c, 1))
        .Part("body", "root", (0, -56), 0, DrawBody, lift: 6)
        .Pair("arm", "body", (54, -108), 2, DrawArm, rest: 30, late: .05f)
        .Part("head", "body", (0, -142), 3, DrawHead, lift: 6)
        .Part("face", "head", (0, -50), 4, limit: (-9, 9))
        .Part("eyes", "face", (0, 0), 5, Faces.Pair(30, 14, 1.75f, 1.5f), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, 24), 5, Faces.Mouth(12), Faces.Mouths, lift: 0)
        .Part("hat", "head", (0, -74), 6, DrawCap, lift: 6, late: .08f, loose: .5f, sway: 2)
        .Knowing(
            """
            sweep .6s loop
              root.y       0:0 .15:-24^ .3:0v .45:-24^ .6:0v
              body         0:-5 .3:5 .6:-5
              legL         0:26 .3:-20 .6:26
              legR         0:-20 .3:26 .6:-20
              arms         0:20 .3:60 .6:20
              eyes         0:happy
              mouth        0:open

            ask 1.8s
              body         .2:4! 1.5:3 1.8:0
              body.squash  .12:.93 .3:1.05 .6:1
              armR         .14:-8 .4:124! 1.4:118 1.8:0
              armL         .14:-8 .46:70! 1.4:64 1.8:0
              head         .3:-6! 1.4:-5 1.8:0
              eyes         .2:wide 1:open
              mouth        .1:talk 1.5:smile

            reach .3s hold
              arms         .3:118!
              eyes         .1:wide

            puzzled 1.1s
              head         .12:-12! .4:12! .8:10 1.1:0
              armR         .2:134! .36:122 .5:136 .64:122 1.1:0
              eyes         .06:wide .9:open
              mouth        .06:o .9:smile

            clap .5s loop
              root.y       0:0 .12:-14^ .25:0v .5:0
              arms         0:96 .12:52 .25:96 .37:52 .5:96
              head         0:-4 .25:4 .5:-4
              eyes         0:happy
              mouth        0:open

            lookup 1.4s hold
              body         .3:-4
              head         .3:-10!
              head.y       .3:-6
              arms         .4:40
              eyes         .2:wide
              mouth        .2:o

            """
        );

    static void DrawLeg(SKCanvas c, int side)
    {
        c.Cut(Strip(Line(0, 0, side, 50), 26), Colour.Cream, 3, Stripes(Colour.Coral, 8, 20, 90, .9f));
        var shoe =
            side > 0
                ? D("M-24 72 Q-24 42 0 42 Q12 44 42 54 Q60 38 48 30 Q70 46 56 72Z")
                : D("M24 72 Q24 42 0 42 Q-12 44 -42 54 Q-60 38 -48 30 Q-70 46 -56 72Z");
        c.Cut(shoe, Suit, 4);
    }

    static void DrawBody(SKCanvas c, string look)
    {
        using var _ = new SKAutoCanvasRestore(c);
        c.Translate(0, 56);
        var coat = D(
            "M-52 -186 Q0 -200 52 -186 L82 -62 Q60 -40 40 -58 Q20 -36 0 -56 Q-20 -36 -40 -58 Q-60 -40 -82 -62Z"
        );
        c.Cut(coat, Suit, 6);
        c.Cut(Box(-66, -120, 132, 20, 5), Colour.Bark, 3);
        c.Cut(Box(-15, -125, 30, 30, 5), Colour.Marigold, 3);
        for (var i = -2; i <= 2; i++)
            c.Cut(Move(Faces.Feather(50, 20), 0, -190, 1, i * 34), Colour.Coral, 3);
    }

    static void DrawArm(SKCanvas c, string look)
    {
        c.Cut(Strip(D("M0 0 Q4 32 0 60"), 25), Tone(Suit, -.1f), 4);
        c.Cut(Oval(0, 72, 16), Colour.Coral, 3);
        c.Brad(0, 0, 5);
    }

    static void DrawHead(SKCanvas c, string look)
    {
        using var _ = new SKAutoCanvasRestore(c);
        c.Translate(0, -56);
        foreach (var side in new[] { -1, 1 })
            c.Cut(D($"M{side * 62} -14 Q{side * 112} -50 {side * 126} -48 Q{side * 112} 14 {side * 62} 24Z"), Skin, 4);
        c.Cut(Blob(0, -70, 58, -54, 76, 4, 54, 50, 0, 62, -54, 50, -76, 4, -58, -54), Skin, 6);
    }

    static void DrawCap(SKCanvas c, string look)
    {
        using var _ = new SKAutoCanvasRestore(c);
        c.Translate(0, 18);
        var cap = D("M-82 -18 Q-70 -120 40 -176 Q96 -196 130 -150 Q84 -150 84 -18 Q0 -58 -82 -18Z");
        c.Cut(cap, Suit, 6, Stripes(Tone(Suit, .25f), 8, 30, 0, .4f));
        c.Cut(Blob(-90, -22, 0, -60, 92, -24, 92, 4, 0, -28, -90, 6), Colour.Coral, 4);
        c.Cut(Oval(134, -142, 22), Colour.Marigold, 5);
    }
}
