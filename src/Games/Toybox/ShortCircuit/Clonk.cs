using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ShortCircuitGame;

/// <summary>A robot that has come apart. Each part hangs on a spring until it "holds" again.</summary>
static class Clonk
{
    /// <summary>In the order in which they are mended. Each but the last has a motion of the same name, which tries it out.</summary>
    public static readonly string[] Parts = ["earR", "armL", "armR", "legL", "legR"];

    /// <summary>The middle of his chest, from his feet, in units.</summary>
    public static readonly Vector2 Chest = new(0, 346 / 120f);

    const string States = "loose holds";

    // What is mended can whirl round.
    static readonly (float, float) whirling = (-2000, 2000);

    static readonly Sheet sheet = Puppet.NewSheet("Clonk", zoom: 1.2f);

    public static readonly Puppet Front = new Puppet("Clonk", sheet)
        .Ground(360)
        .Part("root")
        .Pair("leg", "root", (66, -170), -2, DrawLeg, States, lift: 5)
        .Part("body", "root", (0, -150), 0, (c, _) => DrawBody(c), lift: 11)
        .Part("screen", "body", (0, -196), 1, DrawScreen, "waves lit", lift: 2)
        .Pair("arm", "body", (158, -274), 3, DrawArm, States, lift: 5, rest: 10, limit: whirling, late: .06f)
        .Part("head", "body", (0, -336), 5, (c, _) => DrawHead(c), lift: 10)
        .Part("earL", "head", (-112, -94), 4, (c, _) => DrawEar(c, -1), lift: 6)
        .Part("earR", "head", (112, -94), 4, DrawRightEar, States, lift: 6, limit: whirling)
        .Part("curl", "head", (-6, -196), 4, (c, _) => Faces.Curl(c, Colour.Coral, 1.5f), loose: 1, sway: 3)
        .Part("face", "head", (0, -98), 6, limit: (-12, 12))
        .Part("eyes", "face", (0, 0), 7, Faces.Pair(36, 19), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, 32), 7, Faces.Mouth(16), Faces.Mouths, lift: 0)
        .Knowing(
            """
            lookdown 1.7s
              head         .3:12 1.2:12 1.7:0
              face.y       .3:10 1.2:10 1.6:0
              arms         .3:24 .6:16 .9:24 1.2:16 1.7:0
              eyes         .2:wide 1.4:open
              mouth        .2:o 1.4:smile

            yes .9s
              head.y       .1:8 .25:-16^ .42:6 .58:-8^ .9:0
              body.squash  .1:.94 .28:1.05! .9:1
              arms         .1:0 .3:60! .9:0
              eyes         .08:happy .85:open
              mouth        .08:open .85:smile

            no 1s
              head         .12:-10 .3:10 .48:-8 .66:6 1:0
              eyes         .1:shut .7:open
              mouth        .1:o .9:smile

            earR 3s
              earR         .2:0 2.3:2160/ 2.305:0/
              root.y       .5:0 1.2:-100^ 1.7:-84 2.2:-100 2.6:0v
              root         .5:0 1:-7 1.6:7 2.2:-4 2.6:0
              legs         .6:0 1:24 1.3:-18 1.6:24 1.9:-18 2.2:24 2.6:0
              arms         .4:0 1:64 1.6:40 2.2:64 2.7:0
              body.squash  .3:.94 .6:1.03 2.55:1 2.68:.84 3:1!
              eyes         .1:wide 1:happy 2.9:open
              mouth        .3:o 1:open 2.9:smile

            armL 2.5s
              armL         .2:0 1.9:1440/ 1.905:0/
              body         .3:6 .7:-5 1.1:6 1.5:-5 2:0
              root.x       .3:0 1:-40 1.9:30 2.4:0
              eyes         .1:wide .8:happy 2.4:open
              mouth        .2:o .8:open 2.4:smile

            armR 2.5s
              armL         .2:0 1.9:1080/ 1.905:0/
              armR         .2:0 1.9:1080/ 1.905:0/
              body.squash  .2:.95 .6:1.05 1:.95 1.4:1.05 1.9:1
              root.y       .4:0 .7:-50^ 1:0v 1.3:-50^ 1.6:0v
              eyes         .1:happy 2.4:open
              mouth        .2:open 2.4:smile

            legL 2.6s
              legL         .2:-24 .45:96! .8:0 1:-24 1.25:96! 1.6:0 1.8:-24 2.05:96! 2.5:0
              root         .2:4 .45:-9! .8:2 1:4 1.25:-9! 1.6:2 1.8:4 2.05:-9! 2.5:0
              arms         .3:50 2:50 2.5:0
              eyes         .1:happy 2.5:open
              mouth        .3:open 2.5:smile

            dance 1.04s loop
              body.squash  0:.93 .26:1.05 .52:.93 .78:1.05 1.04:.93
              root.y       0:0 .26:-40^ .52:0v .78:-40^ 1.04:0v
              root         0:-4 .52:4 1.04:-4
              head         0:10 .52:-10 1.04:10
              armL         0:20 .26:140 .52:20 .78:70 1.04:20
              armR         0:70 .26:20 .52:140 .78:20 1.04:70
              legs         0:0 .26:16 .52:0 .78:16 1.04:0
              eyes         0:happy
              mouth        0:open
            """
        );

    static void DrawLeg(SKCanvas c, string state)
    {
        var gap = state == "loose" ? 56 : 0;
        if (gap > 0)
            DrawSpring(c, 64);
        var shin = Tone(Colour.Teal, -.2f);
        c.Cut(Box(-25, gap, 50, 132 - gap, 10), shin, 5, Stripes(Tone(Colour.Teal, -.4f), 4, 22, 90, .5f));
        c.Cut(D("M-52 170 Q-54 122 0 120 Q56 122 56 170Z"), Colour.Coral, 6);
        if (gap == 0)
            DrawPlaster(c, 0, 60);
    }

    static void DrawArm(SKCanvas c, string state)
    {
        var gap = state == "loose" ? 58 : 0;
        if (gap > 0)
            DrawSpring(c, 66);
        c.Translate(0, gap);
        c.Cut(Strip(D("M0 0 Q6 70 0 130"), 38), Tone(Colour.Teal, -.12f), 5);
        c.Cut(Minus(Oval(0, 158, 38), D("M-14 164 L14 164 L20 220 L-20 220Z")), Colour.Cream, 5);
        if (gap > 0)
            return;
        c.Brad(0, 0, 9);
        DrawPlaster(c, 4, 70);
    }

    static void DrawRightEar(SKCanvas c, string state)
    {
        if (state == "holds")
        {
            DrawEar(c, 1);
            DrawPlaster(c, 26, 0);
            return;
        }
        c.RotateDegrees(-60);
        DrawSpring(c, 66);
        c.Translate(0, 74);
        c.RotateDegrees(80);
        DrawEar(c, 1);
    }

    static void DrawEar(SKCanvas c, int side) =>
        c.Cut(D($"M0 -42 Q{side * 52} -38 {side * 52} 0 Q{side * 52} 38 0 42Z"), Colour.Coral, 6);

    static void DrawBody(SKCanvas c)
    {
        // Counted from the hips.
        c.Translate(0, 150);
        c.Cut(
            D("M-150 -466 H150 Q170 -300 164 -176 Q0 -128 -164 -176 Q-170 -300 -150 -466Z"),
            Colour.Teal,
            11,
            Dots(Tone(Colour.Teal, .22f), 5, 38, .35f)
        );
        c.Cut(D("M-166 -236 Q0 -190 166 -236 L164 -176 Q0 -128 -164 -176Z"), Tone(Colour.Teal, -.28f), 3);
        for (var brad = -2; brad <= 2; brad++)
            c.Brad(brad * 56, -196 + (4 - brad * brad) * 4, 7);
        c.Cut(Box(-104, -440, 208, 188, 34), Colour.Cream, 5);
        c.Cut(Box(-44, -496, 88, 40, 10), Tone(Colour.Teal, -.34f), 4, Stripes(Tone(Colour.Teal, -.1f), 5, 15, 90));
    }

    static void DrawScreen(SKCanvas c, string shows)
    {
        var isLit = shows == "lit";
        using var _ = c.InHole(Box(-88, -78, 176, 156, 24), isLit ? "#FFE7B4" : "#3D3357", 8);
        if (!isLit)
            DrawWaves(c);
    }

    static void DrawWaves(SKCanvas c)
    {
        for (var wave = -3; wave <= 3; wave++)
        {
            var height = 58 - Math.Abs(wave) * 13 + wave % 2 * 10;
            var colour = wave == 0 ? Colour.Coral : Colour.Marigold;
            c.Cut(Box(wave * 23 - 7, -height, 14, 2 * height, 7), colour, 2);
        }
    }

    static void DrawHead(SKCanvas c)
    {
        c.Cut(Blob(0, -206, 92, -192, 134, -100, 100, -6, 0, 8, -100, -6, -134, -100, -92, -192), Colour.Teal, 10);
        c.Cut(D("M-122 -132 Q-106 -206 0 -208 Q106 -206 122 -132 Q0 -172 -122 -132Z"), Tone(Colour.Teal, -.2f), 3);
        c.Cut(Oval(0, -88, 98, 84), Colour.Cream, 3);
        c.Hole(Oval(0, -88, 88, 74), Tone(Colour.Cream, .2f), 7);
    }

    static void DrawSpring(SKCanvas c, float length)
    {
        var coils = string.Concat(
            Enumerable.Range(1, 7).Select(i => $" L{(i % 2 == 0 ? -11 : 11)} {(int)(length * i / 8)}")
        );
        c.Ink(D($"M0 0{coils} L0 {(int)length}"), Colour.Plum, 8);
    }

    static void DrawPlaster(SKCanvas c, float x, float y)
    {
        foreach (var turn in new[] { -42, 42 })
            c.Cut(Move(Box(-27, -9, 54, 18, 8), x, y, 1, turn), Colour.Rose, 2.5f);
        c.Cut(Box(x - 7, y - 7, 14, 14, 3), Colour.Cream, 1);
    }
}
