using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>The carpet's pilot: a jerboa with ears like sails. Its right hand holds the spool.</summary>
static class Saffi
{
    const string Fur = "#D9A46A";
    const string Aloft = """
        idle 3s loop
          body.squash  0:1 1.4:.97 3:1
          armR         0:96 1.5:100 3:96
          armL         0:10 1.7:18 3:10
          earL         0:0 .8:7 1.7:-4 3:0
          earR         0:0 1:7 1.9:-4 3:0
          head         0:0 .9:2 2.4:-2 3:0

        fly .5s loop
          body         0:-7 .25:-4 .5:-7
          armR         0:100 .25:106 .5:100
          armL         0:70 .25:80 .5:70
          earL         0:44 .12:54 .25:42 .37:54 .5:44
          earR         0:-40 .12:-50 .25:-38 .37:-50 .5:-40
          eyes         0:happy
          mouth        0:open

        cheer 1.5s
          body.squash  .12:.84 .28:1.1^ .5:1 .66:.88 1:1!
          root.y       .16:0 .36:-50^ .56:0v
          armL         .1:-10 .34:128! .6:96 .86:128 1.5:10
          armR         0:96 1.5:96
          earL         .1:0 .3:-16 .5:18 .8:-8 1.2:0
          earR         .1:0 .3:-16 .5:18 .8:-8 1.2:0
          eyes         .1:happy 1.2:open
          mouth        .1:open 1.2:smile
        """;

    public static Puppet Puppet { get; } =
        new Puppet("Saffi", Puppet.NewSheet("Saffi", zoom: 1.2f))
            .Knowing(Aloft)
            .Part("root")
            .Part("tail", "root", (40, -20), -3, (c, _) => DrawTail(c), loose: 0.8f, sway: 5)
            .Part("feet", "root", (0, 0), 2, (c, _) => DrawFeet(c), lift: 4)
            .Part("body", "root", (0, 0), 0, (c, _) => DrawBody(c), lift: 6)
            .Pair("arm", "body", (46, -88), 3, (c, _) => DrawArm(c), rest: 0, late: 0.05f, zR: 4)
            .Part("head", "body", (0, -104), 5, (c, _) => DrawHead(c), lift: 6)
            .Pair("ear", "head", (44, -104), 4, (c, _) => DrawEar(c), rest: -24, lift: 5, late: 0.08f)
            .Part("hat", "head", (0, -112), 6, (c, _) => DrawGoggles(c), lift: 5, hop: true)
            .Part("face", "head", (0, -64), 7, limit: (-7, 7))
            .Part("eyes", "face", (0, 0), 7, Faces.Pair(36, 17), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, 38), 7, Faces.Mouth(14), Faces.Mouths, lift: 0);

    static void DrawEar(SKCanvas c)
    {
        c.Cut(D("M-16 6 C-56 -60 -46 -170 2 -206 C48 -168 54 -56 18 8Z"), Fur, 5);
        var inside = D("M-6 -6 C-32 -60 -26 -140 2 -172 C30 -138 32 -56 10 -4Z");
        c.Cut(inside, Colour.Rose, 2.5f, Stripes(Tone(Colour.Rose, 0.25f), 3, 14, 0, 0.5f));
    }

    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q6 26 0 50"), 19), Tone(Fur, -0.1f), 3);
        c.Cut(Oval(0, 56, 13), Tone(Fur, 0.4f), 3);
        c.Brad(0, 0, 4.5f);
    }

    static void DrawTail(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 C60 30 120 0 130 -60"), 9), Fur, 3);
        c.Cut(Move(Faces.Feather(70, 20), 130, -50, 1, 186), Colour.Plum, 3);
        c.Cut(Move(Faces.Feather(36, 12), 130, -90, 1, 186), Colour.Cream, 2);
    }

    static void DrawFeet(SKCanvas c) => c.BothSides(() => c.Cut(Oval(38, -8, 34, 15), Tone(Fur, 0.25f), 4));

    static void DrawBody(SKCanvas c)
    {
        c.Cut(Blob(0, -122, 40, -106, 58, -50, 48, -6, 0, 2, -48, -6, -58, -50, -40, -106), Fur, 6);
        c.Cut(Oval(3, -48, 34, 44), Colour.Cream, 2.5f);
        var dots = Dots(Colour.Marigold, 3, 17, 0.9f);
        c.Cut(D("M-56 -60 Q-60 -110 -28 -116 L-14 -8 Q-46 -2 -54 -22Z"), Colour.Teal, 4, dots);
        c.Cut(D("M56 -60 Q60 -110 28 -116 L18 -8 Q48 -2 54 -22Z"), Colour.Teal, 4, dots);
    }

    static void DrawHead(SKCanvas c)
    {
        var skull = Blob(0, -124, 56, -112, 92, -62, 74, -14, 0, 6, -74, -14, -92, -62, -56, -112);
        c.Cut(skull, Fur, 6, Dots(Tone(Fur, 0.25f), 3, 24, 0.5f));
        c.Cut(Join(Oval(-20, -26, 32, 25), Oval(20, -26, 32, 25)), Colour.Cream, 2);
        c.Cut(D("M-9 -44 Q0 -50 9 -44 Q7 -33 0 -32 Q-7 -33 -9 -44Z"), Colour.Coral, 1.5f, null, 0);
        c.BothSides(() => c.Ink(D("M34 -30 Q62 -36 88 -28 M34 -24 Q60 -22 84 -10"), Colour.Bark, 2.2f, 0.7f));
    }

    static void DrawGoggles(SKCanvas c)
    {
        c.Cut(Strip(D("M-60 4 Q0 -24 60 4"), 19), Colour.Bark, 3);
        c.BothSides(() => c.Cut(Oval(27, -14, 27), Colour.Marigold, 5));
        c.BothSides(() => c.Cut(Oval(27, -14, 17), Colour.Egg, 1));
    }
}
