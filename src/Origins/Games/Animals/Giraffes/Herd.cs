using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>The giraffes, in two puppets with a neck between them, and the monkey.</summary>
static class Herd
{
    const string Coat = Treetop.Coat;
    const string Spots = Treetop.Spots;
    const string Hoof = "#8A4F3A";
    const string Muzzle = "#FBE3B4";
    const string Fur = "#9A5B45";

    static readonly Sheet sheet = Puppet.NewSheet("giraffes-herd");

    /// <summary>Its middle is where the neck ends.</summary>
    public static readonly Puppet Head = new Puppet("GiraffeHead", sheet)
        .Part("root")
        .Pair("ear", "root", (62, -74), 0, Ear, rest: 76, limit: (40, 120), late: .08f)
        .Part("head", "root", (0, 0), 1, Skull, lift: 6)
        .Part("face", "head", (0, -36), 2, limit: (-7, 7), soft: true)
        .Part("eyes", "face", (0, 0), 3, Faces.Pair(44, 17, 1.4f, 2), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 68), 3, Faces.Mouth(18), Faces.Mouths, lift: 0, soft: true)
        .Part("hat", "head", (0, 0), 4, Hat, "bow glasses cap flower scarf party", lift: 3)
        .Knowing(
            """
            idle 3s loop
              head.squash  0:1 1.5:.98 3:1
              ears         0:0 .2:14 .4:0 3:0
            munch .9s
              head.squash  .1:.92 .25:1.05 .4:.93 .55:1.05 .9:1
              mouth        0:open .2:smile .35:open .5:smile .65:open .8:smile
              eyes         .05:happy .8:open
              ears         .1:20 .3:-10 .5:20 .9:0
            bump .6s
              head.squash  .06:.78 .2:1.12! .6:1
              ears         .1:40! .6:0
              eyes         0:shut .35:open
              mouth        0:o .45:smile
            yuck 1.1s
              head         .12:-14 .3:14 .48:-12 .66:10 .9:0
              ears         .1:30 .9:0
              eyes         0:shut .8:open
              mouth        0:o .8:smile
            glad 1.2s
              head         .15:-8 .4:8 .65:-8 1.2:0
              head.squash  .12:.88 .28:1.1! .8:1
              ears         .1:30! .6:-10 1.2:0
              eyes         .1:happy 1:open
              mouth        .1:open 1:smile
            """
        );

    public static readonly Puppet Body = new Puppet("GiraffeBody", sheet)
        .Ground(300)
        .Part("root")
        .Part("far", "root", (22, -110))
        .Pair("foot", "far", (88, 0), -2, (c, _) => Leg(c, -.18f), limit: (-60, 60))
        .Part("near", "root", (60, -110))
        .Part("body", "root", (50, -110), 0, Trunk, lift: 6)
        .Part("shoulder", "body", (-56, -104))
        .Part("tail", "body", (142, -78), -1, Tail, sway: 4, loose: .6f)
        .Pair("leg", "near", (90, 0), 1, (c, _) => Leg(c, 0), limit: (-60, 60))
        .Knowing(
            """
            trot .44s loop
              root.y       0:0 .11:-16^ .22:0v .33:-16^ .44:0v
              body         0:2 .22:-2 .44:2
              legs         0:22 .22:-22 .44:22
              feet         0:-18 .22:22 .44:-18
            spin .9s
              root.y       .12:0 .4:-90^ .7:0v
              body.squash  .12:.82 .3:1.1^ .7:.86 .9:1!
              legs         .12:0 .4:26 .7:0
              feet         .12:0 .4:26 .7:0
            """
        );

    public static readonly Puppet Monkey = new Puppet("SwingingMonkey", sheet)
        .Part("root")
        .Part("tail", "root", (30, -40), -3, MonkeyTail, sway: 6, loose: .6f)
        .Pair("leg", "root", (30, -46), -1, MonkeyLeg, limit: (-30, 40))
        .Part("body", "root", (0, -30), 0, MonkeyBody, lift: 6)
        .Pair("arm", "body", (44, -86), 3, MonkeyArm, rest: 22, limit: (-40, 170), late: .04f)
        .Part("head", "body", (0, -100), 5, MonkeyHead, lift: 6, late: .03f)
        .Part("face", "head", (0, -58), 6, limit: (-6, 6), soft: true)
        .Part("eyes", "face", (0, 0), 7, Faces.Pair(29, 14), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 26), 7, Faces.Mouth(16), Faces.Mouths, lift: 0, soft: true)
        .Knowing(
            """
            throw .5s
              body         .12:9 .28:-10! .5:0
              armR         .12:150! .28:40! .5:0
              armL         .12:60 .28:120! .5:0
              eyes         0:happy .45:open
              mouth        0:open .45:smile
            """
        );

    static void Ear(SKCanvas c, string look)
    {
        c.Cut(Faces.Feather(70, 22), Tone(Coat, -.06f), 4);
        c.Cut(Move(Faces.Feather(48, 12), 0, 8), Colour.Rose, 1.5f);
    }

    static void Skull(SKCanvas c, string look)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Strip(D($"M{side * 30} -90 L{side * 38} -142"), 15), Tone(Coat, -.12f), 3);
            c.Cut(Oval(side * 39, -148, 15), Hoof, 3);
        }
        c.Cut(Blob("0 -116, 54 -104, 82 -56, 70 10, 58 52, 0 74, -58 52, -70 10, -82 -56, -54 -104"), Coat, 8);
        foreach (var (x, y, r) in ((float, float, float)[])[(-30, -92, 12), (34, -96, 9), (4, -78, 11)])
            Spot(c, x, y, r);
        c.Cut(Blob("0 -8, 46 0, 66 32, 44 64, 0 74, -44 64, -66 32, -46 0"), Muzzle, 3);
        foreach (var x in (int[])[-17, 17])
            c.Fill(Oval(x, 16, 5, 6), Hoof);
    }

    static void Hat(SKCanvas c, string look)
    {
        switch (look)
        {
            case "bow":
                foreach (var side in (int[])[-1, 1])
                    c.Cut(
                        D($"M0 -112 Q{side * 30} -150 {side * 58} -136 Q{side * 62} -100 {side * 50} -88 L0 -112Z"),
                        Colour.Coral,
                        4,
                        Dots(Colour.Cream, 3, 15, .8f)
                    );
                c.Cut(Oval(0, -112, 13), Tone(Colour.Coral, -.2f), 3);
                break;
            case "flower":
                c.Cut(Scallop(56, -96, 30, 7, .2f), Colour.Lilac, 4);
                c.Cut(Oval(56, -96, 11), Colour.Marigold, 2);
                break;
            case "glasses":
                foreach (var side in (int[])[-1, 1])
                    c.Cut(Minus(Oval(side * 44, -36, 34), Oval(side * 44, -36, 25)), Colour.Teal, 4);
                c.Cut(Strip(D("M-14 -40 Q0 -48 14 -40"), 8), Colour.Teal, 3);
                break;
            case "cap":
                c.Cut(D("M-58 -92 Q-52 -150 0 -152 Q54 -150 58 -92 Q0 -110 -58 -92Z"), Colour.Teal, 5);
                c.Cut(D("M6 -100 Q60 -112 92 -86 Q50 -80 10 -84Z"), Tone(Colour.Teal, -.25f), 4);
                break;
            case "scarf":
                c.Cut(Box(-56, 62, 112, 34, 14), Colour.Coral, 5, Stripes(Colour.Cream, 8, 22, 0, .7f));
                break;
            case "party":
                c.Cut(Poly(5, -38, -96, 0, -186, 38, -96), Colour.Lilac, 5, Stripes(Colour.Cream, 9, 24, 60));
                c.Cut(Star(0, -190, 18, 7), Colour.Coral, 3);
                break;
        }
    }

    static void Leg(SKCanvas c, float tone)
    {
        c.Cut(Strip(D("M0 -10 V92"), 34), Tone(Coat, tone), 5);
        c.Cut(Box(-20, 86, 40, 26, 8), Hoof, 3);
    }

    static void Trunk(SKCanvas c, string look)
    {
        c.Cut(Blob("-120 -120, -30 -126, 100 -104, 150 -46, 120 18, -10 32, -112 14, -142 -50"), Coat, 8);
        foreach (
            var (x, y, r) in ((float, float, float)[])
                [
                    (-90, -60, 24),
                    (-26, -86, 26),
                    (40, -58, 30),
                    (-20, -14, 26),
                    (100, -40, 24),
                    (54, 2, 19),
                    (-86, -2, 19),
                ]
        )
            Spot(c, x, y, r);
    }

    static void Spot(SKCanvas c, float x, float y, float r) =>
        c.Cut(
            Poly(r * .25f, x - r, y - r * .7f, x + r * .4f, y - r, x + r, y + r * .4f, x - r * .3f, y + r),
            Spots,
            1.5f,
            null,
            .4f
        );

    static void Tail(SKCanvas c, string look)
    {
        c.Cut(Strip(D("M0 0 Q44 38 34 104"), 9), Coat, 3);
        c.Cut(Oval(33, 114, 13, 20), Hoof, 3);
    }

    static void MonkeyTail(SKCanvas c, string look) =>
        c.Cut(Strip(D("M0 0 C70 20 120 -30 96 -84 C78 -112 44 -94 56 -70"), 16), Tone(Fur, -.2f), 4);

    static void MonkeyLeg(SKCanvas c, string look)
    {
        c.Cut(Strip(D("M0 0 Q-36 6 -26 40"), 26), Tone(Fur, -.15f), 4);
        c.Cut(Oval(-32, 42, 26, 14), Colour.Sand, 3);
    }

    static void MonkeyBody(SKCanvas c, string look)
    {
        c.Cut(Blob("0 -118, 48 -100, 58 -30, 40 12, 0 18, -40 12, -58 -30, -48 -100"), Fur, 6);
        c.Cut(Oval(0, -36, 34, 42), Colour.Sand, 3);
    }

    static void MonkeyArm(SKCanvas c, string look)
    {
        c.Cut(Strip(D("M0 0 Q10 40 0 88"), 24), Tone(Fur, -.1f), 4);
        c.Cut(Oval(0, 98, 18, 19), Colour.Sand, 3);
        c.Brad(0, 0, 5);
    }

    static void MonkeyHead(SKCanvas c, string look)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Oval(side * 84, -58, 28), Fur, 4);
            c.Cut(Oval(side * 84, -58, 17), Colour.Rose, 2);
        }
        c.Cut(Blob("0 -132, 54 -120, 84 -62, 60 -2, 0 10, -60 -2, -84 -62, -54 -120"), Fur, 7);
        foreach (var tuft in (int[])[-1, 0, 1])
            c.Cut(Strip(D($"M{tuft * 8} -122 Q{tuft * 16} -150 {tuft * 24 + 6} -154"), 9), Tone(Fur, -.2f), 2);
        c.Cut(Blob("0 -82, 32 -100, 62 -72, 54 -22, 0 -2, -54 -22, -62 -72, -32 -100"), Colour.Sand, 3);
    }
}
