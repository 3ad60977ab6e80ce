using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>The drumstick. It stands on its handle, and leans over to strike.</summary>
static class Tock
{
    const string Motions = """
        strike .5s
          body         .07:-30! .2:-26 .5:0
          body.squash  .07:1.06 .12:.94 .3:1
          arms         .07:70 .5:0
          eyes         .02:happy .4:open

        sweep 1s
          body         .2:34! .45:34 .8:-20! 1:0
          arms         .2:100 .8:60 1:0
          eyes         .1:happy .9:open
          mouth        .1:open .9:smile
        """;

    static readonly Sheet sheet = Puppet.NewSheet("Tock");

    public static readonly Puppet Front = new Puppet("Tock", sheet)
        .Knowing(Motions)
        .Ground(90)
        .Part("root")
        .Part("body", "root", (0, 0), 0, (c, _) => DrawHandle(c), lift: 8)
        .Pair("arm", "body", (16, -268), 1, (c, _) => DrawArm(c), lift: 4, rest: 40, limit: (-30, 150), late: .05f)
        .Part(
            "curl",
            "body",
            (-8, -476),
            -1,
            (c, _) => Faces.Curl(c, Tone(Colour.Rose, -.2f), 1.1f),
            loose: .9f,
            sway: 3
        )
        .Part("head", "body", (0, -380), 2, (c, _) => DrawFelt(c), lift: 9)
        .Part("face", "head", (0, -8), 3, limit: (-9, 9), soft: true)
        .Part("eyes", "face", (0, 0), 3, Faces.Pair(33, 17), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 22), 3, Faces.Mouth(15), Faces.Mouths, lift: 0, soft: true);

    static void DrawHandle(SKCanvas c)
    {
        c.Cut(Poly(12, -18, -330, 18, -330, 14, 0, -14, 0), Colour.Kraft, 8, Wood(Colour.Bark, 8, .4f, true));
        c.Cut(Box(-23, -90, 46, 70, 12), Colour.Coral, 4, Stripes(Colour.Cream, 7, 20, 45, .8f));
    }

    static void DrawArm(SKCanvas c)
    {
        c.Cut(Strip(D("M0 0 Q6 26 0 50"), 14), Tone(Colour.Rose, -.2f), 3);
        c.Cut(Oval(0, 58, 15), Colour.Cream, 3);
        c.Brad(0, 0, 5);
    }

    static void DrawFelt(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 108, 18, .02f), Colour.Rose, 9, Flecks(Tone(Colour.Rose, .4f), 60, 4));
        c.Cut(D("M-70 78 Q0 116 70 78 L76 104 Q0 148 -76 104Z"), Colour.Teal, 4, Dots(Colour.Cream, 5, 22, .8f));
        c.Cut(Oval(0, 4, 78, 72), Tone(Colour.Rose, .55f), 3);
    }
}
