using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>A dinosaur who plays ball, seen from the left. His feet are on the floor.</summary>
static class DinoPuppet
{
    static readonly Sheet sheet = Puppet.NewSheet("Ball dinos", zoom: 1.3f);

    public static readonly Puppet Spiky = Build("Rory", Colour.Leaf, Colour.Marigold);
    public static readonly Puppet Shy = Build("Dot", Colour.Teal, Colour.Coral);

    const string Motions = """
        idle 2.4s loop
          body.squash  0:1 1.2:.97 2.4:1
          head         0:-2 1.2:2 2.4:-2
          tail         0:-5 1.2:5 2.4:-5
          arms         0:0 1.2:-8 2.4:0

        throw 1.1s
          body         .2:-10! .45:9! 1.1:0
          arms         .2:40 .42:-120! .7:-100 1.1:0
          head         .2:-8 .45:6 1.1:0
          tail         .2:14 .5:-12 1.1:0
          eyes         .3:happy 1:open
          mouth        .3:open 1:smile

        watch 1.4s
          head         .2:-14! 1.1:-12 1.4:0
          arms         .2:-40! 1.1:-36 1.4:0
          eyes         .1:wide 1.2:open
          mouth        .1:o 1.2:smile

        cheer 1.9s
          root.y       .18:0 .4:-90^ .6:0v .68:0 .88:-70^ 1.08:0v 1.2:0 1.4:-50^ 1.6:0v
          body.squash  .12:.84 .26:1.1^ .6:.88 .76:1.08^ 1.08:.9 1.3:1.05^ 1.9:1
          arms         .1:20 .36:-140! .6:-100 .86:-140 1.1:-100 1.4:-140 1.9:0
          tail         .2:20 .5:-20 .8:20 1.1:-20 1.4:20 1.9:0
          eyes         .1:happy 1.7:open
          mouth        .1:open 1.7:smile

        tickled .8s
          body         .1:-6 .24:6 .38:-4 .8:0
          arms         .12:-60 .3:-20 .45:-60 .8:0
          eyes         .04:happy .7:open
          mouth        .04:open .7:smile
        """;

    static Puppet Build(string name, string skin, string trim) =>
        new Puppet(name, sheet)
            .Ground(330)
            .Part("root")
            .Part("tail", "root", (-34, -148), -3, (c, _) => DrawTail(c, skin, trim), lift: 7, late: .06f)
            .Part("legL", "root", (46, -104), -2, (c, _) => DrawLeg(c, Tone(skin, -.22f)), lift: 5)
            .Part("body", "root", (0, -84), 0, (c, _) => DrawBody(c, skin, trim), lift: 9)
            .Part("armL", "body", (66, -102), -1, (c, _) => DrawArm(c, Tone(skin, -.22f)), lift: 4, late: .04f)
            .Part("legR", "root", (-36, -104), 1, (c, _) => DrawLeg(c, skin), lift: 5)
            .Part("armR", "body", (20, -100), 2, (c, _) => DrawArm(c, Tone(skin, .08f)), lift: 5, late: .04f)
            .Part("head", "body", (48, -160), 3, (c, _) => DrawHead(c, skin, trim), lift: 9)
            .Part("face", "head", (10, -100), 4, limit: (-8, 8))
            .Part("eyes", "face", (0, 0), 4, Faces.Pair(42, 18, 1.6f, 1.6f), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (4, 50), 4, Faces.Mouth(22), Faces.Mouths, lift: 0)
            .Knowing(Motions);

    static void DrawTail(SKCanvas c, string skin, string trim)
    {
        c.Translate(34, 148);
        Cut(
            c,
            D("M-40 -210 C-130 -200 -180 -210 -268 -276 C-236 -160 -150 -76 -30 -84Z"),
            skin,
            7,
            Stripes(Tone(skin, -.22f), 9, 38, 20, .35f)
        );
        for (var i = 0; i < 4; i++)
            Cut(c, Move(Spike(), -222 + i * 50, -246 + i * 17, 1 - i * .04f, -32 + i * 8), trim, 4);
    }

    static void DrawLeg(SKCanvas c, string skin)
    {
        Cut(c, Join(Oval(0, -4, 48, 52), Strip(D("M4 20 L0 80"), 36)), skin, 5);
        Cut(c, D("M-30 104 Q-32 72 0 70 Q54 72 60 104Z"), Tone(skin, .08f), 4);
        for (var toe = 0; toe < 3; toe++)
            Cut(c, Oval(20 + toe * 16, 98, 7.5f), Colour.Cream, 1.5f, null, 0);
    }

    static void DrawBody(SKCanvas c, string skin, string trim)
    {
        c.Translate(0, 84);
        for (var i = 0; i < 3; i++)
            Cut(c, Move(Spike(), -96 + i * 30, -206 - i * 24, 1.1f, -46 + i * 16), trim, 4);
        Cut(
            c,
            Blob(-6, -256, 64, -238, 100, -160, 70, -76, -10, -60, -80, -84, -106, -160, -72, -236),
            skin,
            9,
            Dots(Tone(skin, .3f), 7, 48, .45f)
        );
        Cut(c, Blob(44, -220, 88, -160, 68, -88, 10, -72, -14, -130, 4, -196), Tone(skin, .55f), 3);
    }

    static void DrawArm(SKCanvas c, string skin)
    {
        Cut(c, Strip(D("M0 0 Q14 30 46 40"), 30), skin, 5);
        Cut(c, Oval(56, 42, 20), Tone(skin, .1f), 4);
        Brad(c, 0, 0, 6);
    }

    static void DrawHead(SKCanvas c, string skin, string trim)
    {
        c.Translate(10, -56);
        for (var i = 0; i < 3; i++)
            Cut(c, Move(Spike(), -66 + i * 50, i == 1 ? -116 : -102, 1.15f, -32 + i * 30), trim, 4);
        Cut(c, Blob(0, -116, 66, -100, 92, -44, 112, 8, 86, 50, 0, 62, -76, 46, -100, 0, -88, -52, -62, -100), skin, 9);
        Cut(c, Blob(6, -8, 78, -6, 108, 14, 82, 48, 4, 58, -66, 44, -82, 12, -56, -8), Tone(skin, .55f), 3);
        Cut(c, D("M-86 -74 Q0 -108 88 -74 L92 -48 Q0 -84 -92 -48Z"), trim, 4, Stripes(Colour.Cream, 7, 22, 0, .8f));
    }

    static SKPath Spike() => Poly(5, -24, 8, 0, -42, 24, 8);
}
