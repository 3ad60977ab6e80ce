using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle;

/// <summary>Martians are bells: they hop on their clappers. Each has another colour, and one, two or three eyes.</summary>
static class MartianPuppet
{
    const string Motions = """
        idle 1.9s loop
          root.y       0:0 .5:-10^ .95:0v 1.45:-7^ 1.9:0v
          body         0:-2 .95:2 1.9:-2
          clap         0:10 .95:-10 1.9:10
          feelerL      0:-3 .95:3 1.9:-3
          feelerR      0:-3 .95:3 1.9:-3
          arms         0:0 .95:8 1.9:0

        say .9s
          body.squash  .1:.9 .26:1.1! .5:1
          arms         .1:-10 .3:52! .6:40 .9:0
          clap         .1:20 .25:-20 .4:16 .55:-12 .7:6 .9:0
          eyes         .1:happy .8:open
          mouth        .05:open .7:smile

        joy 1.6s
          root.y       .14:0 .38:-110^ .62:0v .7:0 .92:-80^ 1.16:0v
          body.squash  .12:.78 .26:1.14^ .62:.84 .76:1.1^ 1.16:.86 1.4:1
          body         .3:-8 .62:0 .9:8 1.16:0
          arms         .12:-20 .36:74! .6:40 .9:76! 1.2:40 1.6:0
          clap         .2:20 .4:-24 .6:20 .8:-24 1:18 1.3:0
          eyes         .1:happy 1.5:open
          mouth        .1:open 1.5:smile

        puzzled 1.4s
          body         .2:-9! .7:9 1.1:-4 1.4:0
          feelerL      .2:-26! 1:-20 1.4:0
          feelerR      .2:20! 1:14 1.4:0
          arms         .2:20 1:16 1.4:0
          eyes         .1:wide 1.2:open
          mouth        .1:o 1.2:smile

        wave 1.7s
          armR         .15:70! .4:44 .65:74 .9:46 1.15:72 1.7:0
          body         .2:5 1.3:5 1.7:0
          eyes         .15:happy 1.4:open
          mouth        .15:open 1.4:smile
        """;

    static readonly Sheet sheet = Puppet.NewSheet("Martians", zoom: 1.2f);

    public static readonly Puppet[] All =
    [
        Make("Pim", Colour.Marigold, 2),
        Make("Pam", Colour.Lilac, 1),
        Make("Pom", Colour.Teal, 2),
        Make("Pum", Colour.Leaf, 1),
        Make("Pem", Colour.Rose, 3),
    ];

    /// <summary>The captain of a saucer, with a voice of his own.</summary>
    public static readonly Puppet Captain = Make("Zeff", Tone(Colour.Leaf, -.1f), 3);

    static Puppet Make(string name, string colour, int eyes)
    {
        Action<SKCanvas, string> Part(string part) => MartianParts.Martian.Cut(part, colour, $"{eyes}");
        return new Puppet(name, sheet)
            .Ground(150)
            .Part("root")
            .Part("body", "root", (0, -34), 0, Part("body"), lift: 7)
            .Part("clap", "body", (0, -22), -2, Part("clap"), lift: 3)
            .Pair("arm", "body", (60, -92), -1, Part("armL"), rest: 54, late: .05f)
            .Pair("feeler", "body", (20, -168), -1, Part("antL"), rest: -22, late: .08f)
            .WithFace("body", (0, -128), (c, mood) => DrawEyes(c, mood, eyes), eyes == 1 ? 38 : 22, 10)
            .Knowing(Motions);
    }

    static void DrawEyes(SKCanvas c, string mood, int eyes)
    {
        if (eyes == 1)
            Faces.Eye(c, 0, 2, 20, mood);
        else
            Cutting.Eyes(eyes == 2 ? 24.5f : 32, eyes == 2 ? 14 : 12)(c, mood);
        if (eyes == 3)
            Faces.Eye(c, 0, -20, 12, mood);
    }
}
