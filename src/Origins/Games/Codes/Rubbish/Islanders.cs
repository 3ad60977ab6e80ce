using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Rerorore, who likes order, and the flying vacuum.</summary>
static class Islanders
{
    const string Ink = "#3E3560";
    const string Red = "#D9573F";

    static readonly Sheet sheet = Puppet.NewSheet("islanders", zoom: 1.4f);

    const string Motions = """
        Vacuum.idle 1.2s loop
          rotor        0:wide .1:narrow .2:wide .3:narrow .4:wide .5:narrow .6:wide .7:narrow .8:wide .9:narrow 1:wide 1.1:narrow
          root.y       0:0 .6:-12 1.2:0
          body         0:-2 .6:2 1.2:-2
        Vacuum.shoot .4s loop
          rotor        0:wide .1:narrow .2:wide .3:narrow
          body.squash  0:1 .1:.9 .22:1.08 .4:1
          hose.squash  0:1 .12:1.24 .26:.9 .4:1
          eyes         0:happy
          mouth        0:o
        Vacuum.suck .4s loop
          rotor        0:wide .1:narrow .2:wide .3:narrow
          body         0:-3 .1:3 .2:-3 .3:3 .4:-3
          hose.squash  0:1 .2:1.16 .4:1
          eyes         0:wide
          mouth        0:o
        Vacuum.tickle 1.6s loop
          rotor        0:wide .1:narrow .2:wide .3:narrow .4:wide .5:narrow .6:wide .7:narrow .8:wide .9:narrow 1:wide 1.1:narrow 1.2:wide 1.3:narrow 1.4:wide 1.5:narrow
          body         0:0 .5:-10 1.1:-16 1.6:0
          body.squash  0:1 1.1:1.12 1.6:1
          eyes         0:shut
          mouth        0:o
        Vacuum.sneeze 1.4s
          body         0:-16 .12:-20 .22:18! .7:6 1.4:0
          body.squash  0:1.12 .12:1.16 .22:.74! .6:1.06 1.4:1
          eyes         0:shut .6:wide 1.1:open
          mouth        0:open .5:o 1:smile
        """;

    public static readonly Puppet Rerorore = new Puppet("Rerorore", sheet)
        .Ground(200)
        .Part("root")
        .Part("legs", "root", (0, 0), -1, (c, _) => DrawLegs(c))
        .Part("body", "root", (0, -26), 0, (c, _) => DrawBody(c), lift: 7)
        .Part("tail", "body", (40, -10), -3, (c, _) => DrawTail(c), late: .06f)
        .Pair("arm", "body", (74, -120), 3, (c, _) => DrawWing(c), rest: 16, late: .05f)
        .Part("head", "body", (0, -150), 5, (c, _) => DrawHead(c), lift: 7)
        .Part("face", "head", (0, 0), 6, limit: (-6, 6), soft: true)
        .Part("eyes", "face", (0, -74), 6, Faces.Pair(37, 16), Faces.Eyes, lift: 0)
        .Part("mouth", "head", (4, -38), 7, DrawJaw, Faces.Mouths)
        .Part("beak", "head", (4, -38), 8, (c, _) => DrawBeak(c), lift: 6);

    public static readonly Puppet Vacuum = new Puppet("Vacuum", sheet)
        .Knowing(Motions)
        .Part("root")
        .Part("rotor", "root", (0, -146), 0, DrawRotor, "wide narrow")
        .Part("body", "root", (0, 0), 2, (c, _) => DrawVacuum(c), lift: 9)
        .Part("hose", "body", (0, 56), 1, (c, _) => DrawHose(c), lift: 5)
        .Part("face", "body", (0, 0), 4, limit: (-10, 10), soft: true)
        .Part("eyes", "face", (0, -26), 4, Faces.Pair(32, 16), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, -2), 4, Faces.Mouth(16), Faces.Mouths, lift: 0);

    static void DrawLegs(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var foot = Strip(D($"M{side * 26 - 20} 0 H{side * 26 + 20}"), 13);
            c.Cut(Join(Strip(D($"M{side * 26} -40 V-4"), 12), foot), "#6FA3B8", 3);
        }
    }

    static void DrawTail(SKCanvas c)
    {
        foreach (var (turn, tone) in ((float, float)[])[(-92, 0), (-78, .12f)])
            c.Cut(Move(Faces.Feather(130, 28), 0, 0, 1, turn), Tone(Ink, tone), 4);
    }

    // In a safety waistcoat.
    static void DrawBody(SKCanvas c)
    {
        c.Cut(Blob(0, -180, 56, -164, 86, -84, 60, -8, 0, 8, -60, -8, -86, -84, -56, -164), Ink, 8);
        foreach (var side in (int[])[-1, 1])
        {
            var half = D($"M{side * 14} -160 L{side * 62} -168 Q{side * 92} -90 {side * 70} -22 L{side * 22} -12Z");
            c.Cut(half, "#F08A3C", 5);
        }
        c.Cut(Strip(D("M-84 -70 L-20 -64 M20 -64 L84 -70"), 15), "#FBE9B0", 2);
    }

    static void DrawWing(SKCanvas c)
    {
        c.Cut(Move(Faces.Feather(126, 32), 0, 0, 1, 12), "#332B52", 3);
        c.Cut(Move(Faces.Feather(124, 32), 0, 0, 1, -8), Tone(Ink, .1f), 3);
        c.Cut(Move(Faces.Feather(84, 34), 0, -6, 1, 2), Tone(Ink, .2f), 3, Leaves(Ink, 22, .5f));
        c.Brad(0, 0, 5);
    }

    static void DrawHead(SKCanvas c)
    {
        for (var tuft = -1; tuft <= 1; tuft++)
            c.Cut(Move(Faces.Feather(50, 14), tuft * 14, -136, 1, 180 + tuft * 28), Ink, 3);
        c.Cut(Blob(0, -150, 66, -134, 96, -70, 74, -8, 0, 8, -74, -8, -96, -70, -66, -134), Ink, 8);
        c.Cut(Blob(-66, -82, -34, -112, 20, -112, 62, -84, 60, -34, 20, -2, -34, -2, -66, -34), Colour.Cream, 3);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 37, -74, 25), "#7CC3D0", 2);
    }

    static void DrawJaw(SKCanvas c, string look)
    {
        c.Save();
        c.RotateDegrees(look is "open" or "talk" or "o" ? -13 : 0);
        c.Cut(D("M14 2 Q-90 36 -176 4 Q-150 46 -60 46 Q0 42 14 2Z"), "#D9652E", 4);
        c.Restore();
    }

    static void DrawBeak(SKCanvas c)
    {
        var beak = D("M26 -12 Q20 -58 -60 -62 Q-180 -62 -214 14 Q-216 30 -198 26 Q-120 6 10 12 Q26 8 26 -12Z");
        c.Cut(beak, "#F5B13D", 7);
        c.Save();
        c.ClipPath(beak, SKClipOperation.Intersect, true);
        c.Cut(D("M-150 -80 Q-130 -20 -160 40 H-240 V-80Z"), Colour.Coral, 1.5f);
        c.Cut(D("M-186 -80 Q-170 -10 -188 40 H-240 V-80Z"), Colour.Ink, 1.5f);
        c.Restore();
    }

    static void DrawRotor(SKCanvas c, string look)
    {
        var width = look == "wide" ? 66 : 30;
        c.Cut(Box(-8, 0, 16, 44, 4), Colour.Kraft, 3);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * width * 1.1f, 0, width, 13), Colour.Cream, 4);
        c.Brad(0, 0, 9);
    }

    static void DrawVacuum(SKCanvas c)
    {
        c.Cut(
            Blob(0, -104, 90, -92, 130, -20, 92, 58, 0, 76, -92, 58, -130, -20, -90, -92),
            Red,
            10,
            Stripes(Tone(Red, -.15f), 5, 30, 90, .4f)
        );
        c.Hole(Oval(0, -16, 82, 62), Colour.Cream, 7);
    }

    static void DrawHose(SKCanvas c)
    {
        c.Cut(Strip(D("M0 4 Q4 34 0 64"), 62), "#5B5478", 5, Stripes("#7A7398", 7, 17, 90, .8f));
        c.Cut(D("M-44 60 H44 L84 134 H-84Z"), "#F0B040", 7, Stripes(Tone("#F0B040", -.2f), 4, 22, 0, .5f));
    }
}
