using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>Seen from above, looking to the right. It crawls along the letters.</summary>
static class Ladybug
{
    const string Crawling = """
        idle 2.4s loop
          stepA        0:0 1.2:3 2.4:0
          stepB        0:0 1.2:-3 2.4:0
          head         0:-5 .6:6 1.5:-7 2.4:-5

        walk .26s loop
          stepA        0:-9 .13:9 .26:-9
          stepB        0:9 .13:-9 .26:9
          shell        0:-2 .13:2 .26:-2
          head         0:3 .13:-3 .26:3
        """;

    public static Puppet Puppet { get; } =
        new Puppet("Ladybug", Puppet.NewSheet("Ladybug", zoom: 1.1f))
            .Knowing(Crawling)
            .Part("root")
            .Part("stepA", "root", (0, 0), 0, (c, _) => DrawLegs(c, 1, -1, 1), lift: 3)
            .Part("stepB", "root", (0, 0), 0, (c, _) => DrawLegs(c, -1, 1, -1), lift: 3)
            .Part("head", "root", (24, 0), 1, (c, _) => DrawHead(c), lift: 6)
            .Part("shell", "root", (0, 0), 2, (c, _) => DrawShell(c), lift: 8);

    // Three of the six: an insect always stands on the others.
    static void DrawLegs(SKCanvas c, params int[] sides)
    {
        foreach (var (i, side) in sides.Index())
            c.Cut(Strip(D($"M{28 * (i - 1)} {side * 34} L{34 * (i - 1)} {side * 68}"), 9), Colour.Ink, 3);
    }

    static void DrawHead(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Strip(D($"M22 {side * 16} Q48 {side * 22} 54 {side * 40}"), 6), Colour.Ink, 2);
            c.Cut(Oval(55, side * 42, 7), Colour.Ink, 2);
        }
        c.Cut(Oval(10, 0, 40, 38), Colour.Ink, 6);
        foreach (var side in (int[])[-1, 1])
        {
            c.Fill(Oval(32, side * 17, 9, 10), Colour.Cream);
            c.Fill(Oval(35, side * 16, 4.5f), Colour.Ink);
        }
    }

    static void DrawShell(SKCanvas c)
    {
        c.Cut(Blob(-66, 0, -48, -46, 0, -58, 34, -44, 42, 0, 34, 44, 0, 58, -48, 46), Colour.Marigold, 8);
        foreach (var (x, y, r) in new[] { (-34f, 26f, 11f), (4f, 34f, 12f), (22f, 12f, 7f) })
            c.Fill(Join(Oval(x, y, r), Oval(x, -y, r)), Colour.Ink, 0.9f);
        c.Ink(D("M-64 0 H40"), Colour.Ink, 4, 0.8f);
    }
}
