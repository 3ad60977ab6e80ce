using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.JurassicRace;

/// <summary>She flies beside the race and calls the words. Her place is between her feet.</summary>
static class Tilda
{
    const string Skin = Colour.Plum;

    static readonly Sheet sheet = Puppet.NewSheet("Tilda", zoom: 1.1f);

    public static readonly Puppet Puppet = new Puppet("Tilda", sheet)
        .Part("root")
        .Pair("arm", "root", (40, -100), -1, (c, _) => DrawWing(c), lift: 7, rest: 96, late: .03f)
        .Pair("leg", "root", (22, -36), -1, (c, _) => DrawLeg(c), lift: 3, late: .06f)
        .Part("body", "root", (0, -40), 0, (c, _) => DrawBody(c), lift: 8)
        .Part("head", "body", (0, -84), 2, (c, _) => DrawHead(c), lift: 8)
        .Part("face", "head", (0, -66), 4, limit: (-7, 7))
        .Part("eyes", "face", (0, 0), 4, Faces.Pair(31, 15, 1.5f, 1.5f), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (-4, 24), 5, DrawJaw, Faces.Mouths, lift: 2)
        .Part("beak", "face", (0, 20), 6, (c, _) => DrawBeak(c), lift: 4)
        .Knowing(
            """
            idle .7s loop
              root.y       0:0 .18:14 .5:-14 .7:0
              arms         0:-34 .2:44 .5:-44 .7:-34
              legs         0:10 .35:24 .7:10
              body.squash  0:1 .2:1.03 .5:.97 .7:1

            listen 1.7s loop
              root.y       0:0 .4:9 .85:0 1.25:-9 1.7:0
              armR         0:70 .2:64 .4:70 .6:64 .8:70 1:64 1.2:70 1.7:70
              armL         0:-30 .2:36 .42:-30 .64:36 .85:-30 1.07:36 1.28:-30 1.5:36 1.7:-30
              head         0:11 .85:15 1.7:11
              eyes         0:wide

            point 1.6s
              body         .2:-8 .4:10! 1.3:10 1.6:0
              armR         .2:30 .4:-14! 1.3:-14 1.6:0
              head         .4:8 1.3:8 1.6:0
              eyes         .2:happy 1.3:open

            cheer 1.4s
              root         .2:-12 .5:12 .8:-12 1.1:12 1.4:0
              root.y       .2:-40 .5:0 .8:-40 1.1:0 1.4:0
              arms         .15:60 .3:-20 .45:60 .6:-20 .75:60 .9:-20 1.05:60 1.4:0
              eyes         .1:happy 1.2:open
              mouth        .1:open 1.2:smile
            """
        );

    // Hanging down, so that level is a turn of 90.
    static void DrawWing(SKCanvas c)
    {
        c.Cut(
            D("M-26 0 Q-96 90 -78 214 Q-46 176 2 168 Q-18 126 30 108 Q6 66 52 40 Q40 10 30 0Z"),
            Tone(Skin, .14f),
            7,
            Stripes(Tone(Skin, .4f), 4, 30, 20, .4f)
        );
        c.Brad(2, 14, 7);
    }

    static void DrawLeg(SKCanvas c) =>
        c.Cut(Join(Strip(D("M0 0 V34"), 12), Strip(D("M-10 36 H16"), 11)), Colour.Marigold, 3);

    static void DrawBody(SKCanvas c)
    {
        c.Translate(0, 40);
        c.Cut(Blob(0, -130, 50, -110, 62, -56, 36, -8, 0, 0, -36, -8, -62, -56, -50, -110), Skin, 8);
        c.Cut(Blob(0, -90, 32, -74, 36, -40, 0, -10, -36, -40, -32, -74), Tone(Skin, .55f), 3);
    }

    static void DrawHead(SKCanvas c)
    {
        c.Cut(D("M-30 -94 Q-110 -144 -150 -134 Q-110 -94 -52 -58Z"), Colour.Coral, 5);
        c.Cut(Blob(0, -114, 56, -98, 74, -52, 54, -10, 0, 2, -54, -10, -74, -52, -56, -98), Skin, 8);
    }

    static void DrawJaw(SKCanvas c, string mouth)
    {
        if (mouth is "open" or "talk" or "o")
            c.Cut(D("M-14 0 Q34 50 104 30 L14 -2Z"), Tone(Colour.Marigold, -.2f), 2);
    }

    static void DrawBeak(SKCanvas c) => c.Cut(D("M-28 4 Q-2 -18 24 -6 L126 20 Q40 24 -16 18Z"), Colour.Marigold, 4);
}
