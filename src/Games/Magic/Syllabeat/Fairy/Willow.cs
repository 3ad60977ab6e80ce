using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>The fairy of the birch wood. Her wand sends lights.</summary>
static class Willow
{
    const string Skin = "#B77B56";
    const string Hair = Colour.Coral;
    const string Dress = Colour.Marigold;
    const string Motions = """
        idle 2.4s loop
          body.squash  0:1 1.2:.975 2.4:1
          wings        0:0 .3:14 .6:0 .9:14 1.2:0 1.5:14 1.8:0 2.1:14 2.4:0
          head         0:-2 1.2:2 2.4:-2
          armR         0:0 1.2:8 2.4:0

        wand .6s
          body         .08:-5 .24:7! .6:0
          body.squash  .08:.94 .24:1.05 .6:1
          armR         .08:50 .24:-46! .6:0
          wings        .1:30 .2:0 .3:30 .4:0
          eyes         .06:happy .5:open
          mouth        .06:open .5:smile

        flutter 1.2s
          root.y       .3:-60^ .9:-60 1.2:0v
          wings        .1:34 .2:0 .3:34 .4:0 .5:34 .6:0 .7:34 .8:0 .9:34 1:0
          arms         .2:30 1:30 1.2:0
          eyes         .1:happy 1.1:open
          mouth        .1:open 1.1:smile
        """;

    static readonly Sheet sheet = Puppet.NewSheet("Willow", zoom: 1.3f);

    public static readonly Puppet Front = new Puppet("Willow", sheet)
        .Knowing(Motions)
        .Part("root")
        .Pair("leg", "root", (16, -62), -1, (c, _) => DrawLeg(c), lift: 3)
        .Part("body", "root", (0, -60), 0, (c, _) => DrawDress(c), lift: 6)
        .Part(
            "wingL",
            "body",
            (-12, -90),
            -3,
            (c, _) =>
            {
                using (c.At(0, 0, -1))
                    DrawWing(c);
            },
            lift: 5
        )
        .Part("wingR", "body", (12, -90), -3, (c, _) => DrawWing(c), lift: 5)
        .Part("armL", "body", (-28, -104), 1, (c, _) => DrawArm(c), lift: 3, rest: 42, late: .05f)
        .Part("armR", "body", (28, -104), 1, (c, _) => DrawWandArm(c), lift: 4, rest: 100, late: .03f)
        .Part("head", "body", (0, -122), 2, (c, _) => DrawHead(c), lift: 6)
        .Part("face", "head", (0, -46), 3, limit: (-6, 6), soft: true)
        .Part("eyes", "face", (0, 0), 3, Faces.Pair(26, 12.5f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 22), 3, Faces.Mouth(11), Faces.Mouths, lift: 0, soft: true);

    static void DrawLeg(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 L2 46"), 14), Skin, 3);
        c.Cut(D("M-16 62 Q-16 40 4 40 Q26 42 30 62Z"), Colour.Coral, 3);
    }

    static void DrawDress(SKCanvas c)
    {
        for (var petal = -2; petal <= 2; petal++)
            c.Cut(
                Move(Faces.Feather(112, 38), 0, -88, 1, petal * -19),
                Tone(Dress, -.06f * Math.Abs(petal)),
                4,
                Stripes(Tone(Dress, -.2f), 2.4f, 13, 0, .3f)
            );
        c.Cut(Blob(-26, -118, 26, -118, 32, -80, 0, -66, -32, -80), Tone(Dress, -.2f), 3);
    }

    static void DrawWing(SKCanvas c)
    {
        c.Cut(Move(Faces.Feather(150, 56), 0, 0, 1, -118), Tone(Colour.Egg, .45f), 5, Leaves(Colour.Egg, 34, .6f));
        c.Cut(Move(Faces.Feather(112, 46), 0, 0, 1, -62), Tone(Colour.Lilac, .4f), 4, Leaves(Colour.Lilac, 30, .7f));
    }

    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q-4 24 0 48"), 14), Skin, 3);
        c.Cut(Oval(0, 54, 11), Skin, 2);
        c.Brad(0, 0, 4.5f);
    }

    static void DrawWandArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 54 L16 96"), 7), Colour.Kraft, 3);
        c.Cut(Star(19, 106, 29, 5, .5f, 36), Colour.Marigold, 4);
        DrawArm(c);
    }

    static void DrawHead(SKCanvas c)
    {
        using var _ = c.At(0, -50);
        c.Cut(Oval(4, -78, 34, 30), Tone(Hair, -.12f), 5, Stripes(Tone(Hair, -.35f), 3, 11, 20, .4f));
        c.Cut(
            Blob(0, -78, 70, -60, 84, 0, 66, 48, 0, 40, -66, 48, -84, 0, -70, -60),
            Hair,
            5,
            Stripes(Tone(Hair, -.25f), 3, 14, 0, .3f)
        );
        c.BothSides(() => c.Cut(D("M60 -4 Q104 -30 108 -40 Q102 8 62 22Z"), Skin, 3));
        c.Cut(Blob(0, -58, 50, -46, 66, 2, 46, 44, 0, 54, -46, 44, -66, 2, -50, -46), Skin, 5);
        c.Cut(
            D("M-70 0 Q-66 -74 0 -74 Q66 -74 70 0 Q44 -30 6 -42 Q-30 -20 -70 0Z"),
            Hair,
            4,
            Stripes(Tone(Hair, -.25f), 3, 14, 30, .3f)
        );
        for (var blossom = -2; blossom <= 2; blossom++)
        {
            var (x, y) = (blossom * 24, blossom * blossom * 5 - 66);
            c.Cut(Scallop(x, y, 13, 5, .2f), blossom % 2 == 0 ? Colour.Cream : Colour.Rose, 3);
            c.Cut(Oval(x, y, 4.4f), Colour.Marigold, 1, null, 0);
        }
    }
}
