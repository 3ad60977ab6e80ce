using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.MoonCode;

/// <summary>A hamster in a space suit, who looks after the rockets.</summary>
static class Astronaut
{
    const string Suit = "#F7EFE2";
    const string Visor = "#4D6C8F";

    static readonly string fur = Tone(Colour.Kraft, .08f);

    static readonly Sheet sheet = Puppet.NewSheet("moon hamster", zoom: 1.4f);

    const string Motions = """
        float 3.4s loop
          root.y       0:0 .85:-26 1.7:-6 2.55:-30 3.4:0
          body         0:-4 1.7:5 3.4:-4
          armL         0:30 1.7:62 3.4:30
          armR         0:58 1.7:26 3.4:58
          legs         0:6 1.7:18 3.4:6
        salute 1.5s
          armR         .12:-12 .34:152! 1.1:150 1.5:0
          body.squash  .12:.9 .34:1.06! .6:1
          head         .34:-5! 1.1:-4 1.5:0
          eyes         .3:happy 1.2:open
        count 2.2s
          armL         .1:130! .5:60 .7:130! 1.1:60 1.3:150! 2:140 2.2:0
          head         .1:8 .7:-8 1.3:0
          body.squash  .1:1.05 .4:.94 .7:1.05 1:.94 1.4:1.1! 2.2:1
          mouth        .1:o .5:open .7:o 1.1:open 1.3:o 2:smile
        """;

    public static readonly Puppet Front = new Puppet("Moon hamster", sheet)
        .Ground(150)
        .Knowing(Motions)
        .Part("root")
        .Pair("leg", "root", (37, 0), -2, (c, _) => DrawLeg(c))
        .Part("body", "root", (0, -46), 0, (c, _) => DrawBody(c), lift: 7)
        .Part("pack", "body", (0, 0), -3, (c, _) => DrawPack(c), lift: 5)
        .Pair("arm", "body", (68, -108), 3, (c, _) => DrawArm(c), rest: 26, late: .05f)
        .Part("head", "body", (0, -122), 5, (c, _) => DrawHelmet(c), lift: 8)
        .Part("aerial", "head", (78, -150), 4, (c, _) => DrawAerial(c), late: .08f, loose: .5f)
        .Part("face", "head", (0, 0), 6, (c, _) => DrawMuzzle(c), limit: (-7, 7), soft: true)
        .Part("eyes", "face", (0, -66), 7, Faces.Pair(33, 14, 2.2f, 1f), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, -34), 8, Faces.Mouth(11), Faces.Mouths, lift: 0, soft: true);

    static void DrawLeg(SKCanvas c)
    {
        c.Cut(Strip(D("M0 -60 V-18"), 46), Tone(Suit, -.1f), 4);
        c.Cut(D("M-34 2 Q-36 -32 0 -34 Q38 -32 37 2Z"), Colour.Coral, 4);
        c.Cut(Box(-35, -6, 73, 11, 5), Colour.Ink, 2);
    }

    static void DrawPack(SKCanvas c) =>
        c.Cut(
            Box(-84, -130, 168, 130, 26),
            Tone(Colour.Coral, -.25f),
            5,
            Stripes(Tone(Colour.Coral, .1f), 5, 24, 90, .5f)
        );

    static void DrawBody(SKCanvas c)
    {
        c.Cut(Blob(0, -136, 56, -126, 74, -64, 64, 6, 0, 16, -64, 6, -74, -64, -56, -126), Suit, 7);
        c.Cut(Box(-40, -84, 80, 58, 10), Colour.Coral, 3);
        foreach (var (x, light) in new[] { (-20f, Colour.Marigold), (2f, Colour.Cream), (24f, Colour.Teal) })
            c.Cut(Oval(x, -68, 8), light, 2);
        c.Cut(Box(-30, -50, 60, 12, 5), Colour.Cream, 1.5f);
    }

    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q6 32 0 64"), 36), Tone(Suit, -.06f), 4, Stripes(Tone(Suit, -.2f), 4, 15, 90, .4f));
        c.Cut(Strip(D("M-16 62 H16"), 14), Colour.Coral, 2);
        c.Cut(Join(Oval(0, 86, 20), Strip(D("M0 80 L20 70"), 14)), Colour.Coral, 3);
        c.Brad(0, 0, 5);
    }

    static void DrawAerial(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q18 -46 6 -70"), 7), Colour.Kraft, 3);
        c.Cut(Oval(6, -76, 13), Colour.Coral, 3);
    }

    static void DrawHelmet(SKCanvas c)
    {
        c.Cut(Oval(0, -70, 124, 112), Suit, 8);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 122, -70, 20, 30), Colour.Coral, 4);
        using (c.InHole(Oval(0, -66, 102, 90), Visor, 9))
            DrawHead(c);
        c.Ink(Oval(0, -66, 102, 90), Colour.Cream, 5, .8f);
    }

    static void DrawHead(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Oval(side * 52, -122, 24), Tone(Colour.Kraft, -.05f), 3);
            c.Cut(Oval(side * 51, -118, 13), Colour.Rose, 1.5f);
        }
        c.Cut(Blob(0, -132, 56, -120, 82, -60, 60, 6, 0, 20, -60, 6, -82, -60, -56, -120), fur, 5);
    }

    static void DrawMuzzle(SKCanvas c)
    {
        c.Cut(Blob(0, -84, 26, -76, 62, -50, 52, 0, 0, 8, -52, 0, -62, -50, -26, -76), Colour.Cream, 2);
        c.Cut(Oval(0, -50, 9, 7), Colour.Coral, 2, null, .2f);
    }
}
