using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.BellsGame;

/// <summary>A brass bell that hangs by its ring. A bow in a castle's colours tells where it lives.</summary>
static class BellPuppet
{
    const string Brass = Colour.Marigold;
    const int ClapperAt = 186;

    static readonly Sheet sheet = Puppet.NewSheet("Castle bells");

    public static readonly Puppet Front = new Puppet("Castle bell", sheet)
        .Part("root")
        .Part("body", "root", (0, 0), 0, (c, _) => CastleBellParts.BellBody(c, Brass), lift: 8)
        .Part("clap", "body", (0, ClapperAt), -1, DrawClapper, late: .1f, loose: .8f)
        .Part("bow", "body", (0, 46), 3, DrawBow, $"none {string.Join(' ', Castles.Roofs)}", lift: 4)
        .WithFace("body", (0, 82), Cutting.Eyes(23, 13), mouthBelow: 20, mouthWidth: 10)
        .Knowing(
            """
            idle 3.4s loop
              body         0:-1.6 1.7:1.6 3.4:-1.6

            say 1.1s
              body         .12:-20! .34:18 .56:-13 .78:9 1.1:0
              clap         .12:26 .34:-26 .56:20 .78:-14 1.1:0
              eyes         .1:happy 1:open
              mouth        .05:open .85:smile

            joy 1.5s
              body         .14:-24! .36:24 .58:-22 .8:20 1:-12 1.25:6 1.5:0
              body.squash  .1:.9 .3:1.08 .6:1
              clap         .14:30 .36:-30 .58:28 .8:-26 1.2:0
              eyes         .1:happy 1.4:open
              mouth        .1:open 1.4:smile

            puzzled 1.2s
              body         .2:8! .9:7 1.2:0
              eyes         .1:wide 1:open
              mouth        .1:o 1:smile

            peal .9s loop
              body         0:-18 .45:18 .9:-18
              clap         0:24 .45:-24 .9:24
              eyes         0:happy
              mouth        0:open
            """
        );

    static void DrawClapper(SKCanvas c, string look)
    {
        c.Translate(0, -ClapperAt);
        CastleBellParts.BellClapper(c, Brass);
    }

    static void DrawBow(SKCanvas c, string roof)
    {
        var ribbon = Castles.Ribbon(roof);
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(D($"M0 0 L{side * 20} 46 L{side * 34} 34 Z"), Tone(ribbon, -.15f), 2);
            c.Cut(
                D($"M0 0 C{side * 14} -34 {side * 62} -32 {side * 56} 2 C{side * 52} 26 {side * 18} 20 0 0Z"),
                ribbon,
                4
            );
        }
        c.Cut(Oval(0, 0, 12, 13), Tone(ribbon, .2f), 3);
    }
}
