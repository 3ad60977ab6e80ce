using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>The monkey of the treetops. It hangs on a vine by its left hand.</summary>
static class Koko
{
    const string Fur = "#B5764C";
    const string Vine = """
        idle 2.6s loop
          armL         0:126 1.3:129 2.6:126
          armR         0:-30 1.3:-10 2.6:-30
          legs         0:16 .7:30 1.9:-4 2.6:16
          head         0:-3 1.3:4 2.6:-3

        cheer 1.6s
          armL         0:126 1.6:126
          armR         .1:-20 .3:120! .55:80 .8:124 1.05:84 1.6:-30
          legs         .1:0 .3:50! .55:10 .8:52 1.05:14 1.6:16
          head         .2:-8 .5:8 .8:-8 1.1:8 1.6:0
          eyes         .1:happy 1.4:open
          mouth        .1:open 1.4:smile

        point 1.8s
          armL         0:126 1.8:126
          armR         .14:-10 .42:96! 1.4:92 1.8:-30
          head         .2:-4 .5:7! 1.4:7 1.8:0
          mouth        .3:open 1.4:smile
        """;

    public static Puppet Puppet { get; } =
        new Puppet("Koko", Puppet.NewSheet("Koko", zoom: 1.2f))
            .Knowing(Vine)
            .Part("root")
            .Part("body", "root", (0, -70), 0, (c, _) => DrawBody(c), lift: 6)
            .Part("tail", "body", (34, -22), -4, (c, _) => DrawTail(c), loose: 0.6f, sway: 6)
            .Pair("leg", "body", (31, -14), -2, (c, _) => DrawLeg(c), lift: 4)
            .Pair("arm", "body", (48, -96), 3, (c, _) => DrawArm(c), lift: 4, late: 0.05f)
            .Part("head", "body", (0, -112), 5, (c, _) => DrawHead(c), lift: 6)
            .Part("scarf", "body", (0, -106), 6, (c, _) => DrawScarf(c), lift: 4)
            .Part("face", "head", (0, -72), 7, limit: (-6, 6))
            .Part("eyes", "face", (0, 0), 7, Faces.Pair(31, 15.5f), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, 34), 7, Faces.Mouth(17), Faces.Mouths, lift: 0);

    static void DrawBody(SKCanvas c)
    {
        var body = Blob(0, -128, 44, -112, 64, -52, 52, 2, 0, 16, -52, 2, -64, -52, -44, -112);
        c.Cut(body, Fur, 6, Stripes(Tone(Fur, 0.18f), 3, 15, 0, 0.3f));
        c.Cut(Oval(4, -46, 38, 46), Colour.Sand, 2.5f);
    }

    static void DrawTail(SKCanvas c)
    {
        var curl = D("M0 0 C80 26 140 -20 122 -84 C108 -128 54 -120 60 -82 C64 -62 86 -62 90 -78");
        c.Cut(Strip(curl, 17), Tone(Fur, -0.22f), 4);
    }

    static void DrawLeg(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q-6 30 2 56"), 28), Tone(Fur, -0.2f), 4);
        c.Cut(Oval(7, 64, 29, 15), Colour.Sand, 3);
    }

    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q14 66 0 140"), 25), Tone(Fur, -0.1f), 4);
        c.Cut(Join(Oval(0, 150, 18, 20), Strip(D("M6 144 L22 154"), 12)), Colour.Sand, 3);
        c.Brad(0, 0);
    }

    static void DrawHead(SKCanvas c)
    {
        c.BothSides(() =>
        {
            c.Cut(Oval(100, -62, 36, 38), Fur, 4);
            c.Cut(Oval(102, -60, 21, 23), Colour.Rose, 2);
        });
        var skull = Blob(0, -146, 62, -132, 98, -76, 84, -18, 0, 6, -84, -18, -98, -76, -62, -132);
        c.Cut(skull, Fur, 6, Stripes(Tone(Fur, 0.18f), 3, 15, 0, 0.25f));
        c.Cut(Join(Oval(-34, -70, 42, 40), Oval(34, -70, 42, 40), Oval(0, -34, 68, 36)), Colour.Sand, 3);
        c.Fill(Join(Oval(-7, -48, 3.6f, 3), Oval(7, -48, 3.6f, 3)), Colour.Bark);
        var tuft = Join(
            Strip(D("M-6 -138 Q-26 -170 -40 -160"), 10),
            Strip(D("M0 -138 Q-2 -176 14 -182"), 10),
            Strip(D("M8 -138 Q26 -164 40 -156"), 10)
        );
        c.Cut(tuft, Tone(Fur, -0.16f), 3);
    }

    static void DrawScarf(SKCanvas c)
    {
        c.Cut(Poly(5, 14, 2, 48, 62, 16, 52, 4, 72, -10, 6), Tone(Colour.Coral, -0.12f), 4);
        var knot = Blob(-52, -8, 0, 12, 54, -8, 46, 16, 0, 30, -46, 16);
        c.Cut(knot, Colour.Coral, 4, Dots(Colour.Cream, 3.4f, 17, 0.9f));
    }
}
