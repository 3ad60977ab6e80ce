using Corvanta.Look.Games.GenieLamp;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>The badges of the three looks.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Canopy Trace.png")]
    public static GameIcon CanopyTrace { get; } = new("Canopy Trace", Colour.Moss, "#D6E8B2", DrawMonkey);

    [BuiltIn("Game Icons/Canopy Trace Cities.png")]
    public static GameIcon CanopyTraceCities { get; } =
        new(
            "Canopy Trace Cities",
            Colour.Coral,
            "#F6DDA6",
            c => Pinsel.Puppet.Draw(c, -26, 178, .9f, Faces.Mood("happy", "open").Turn("armR", 100))
        );

    [BuiltIn("Game Icons/Carpet Trace.png")]
    public static GameIcon CarpetTrace { get; } = new("Carpet Trace", Colour.Marigold, "#3D3A74", DrawFox);

    static void DrawMonkey(SKCanvas c)
    {
        c.Cut(Strip(D("M-110 -200 Q-96 0 -120 220"), 16), Colour.Moss, 4);
        Koko.Puppet.Draw(c, 6, 176, .88f, Faces.Mood("happy", "open").Turn("armL", 126).Turn("armR", -30));
    }

    static void DrawFox(SKCanvas c)
    {
        foreach (var (x, y, r) in new[] { (-118, -54, 15), (112, -84, 13), (126, 10, 9) })
            c.Cut(Star(x, y, r), Colour.Marigold, 3);
        GenieParts.Carpet(c, 0, 104, 290, Colour.Coral, Colour.Marigold, -200);
        Saffi.Puppet.Draw(c, -8, 112, .64f, Faces.Mood("happy", "open"));
    }
}
