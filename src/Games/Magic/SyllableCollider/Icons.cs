using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>The badges of both looks.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Syllable Lab.png")]
    public static GameIcon SyllableLab { get; } = new("Syllable Lab", Colour.Teal, "#BFE3D4", DrawRobin);

    [BuiltIn("Game Icons/Syllable Runes.png")]
    public static GameIcon SyllableRunes { get; } = new("Syllable Runes", Colour.Moss, "#33305E", DrawRunes);

    static void DrawRobin(SKCanvas c)
    {
        Robin.Front.Draw(c, -24, 218, .72f, Faces.Mood("happy", "open"));
        LabParts.Battery(c, 84, 132, .54f, "", Colour.Marigold, lit: true, rot: 10);
    }

    static void DrawRunes(SKCanvas c)
    {
        c.Cut(Oval(0, -40, 96), "#F7E2A8", 4);
        c.Torn(Box(-220, 96, 440, 200, 0), Colour.Moss, 4, 4);
        LabParts.Rune(c, -62, 118, .6f, "a", lit: true, rot: -8);
        LabParts.Rune(c, 62, 122, .6f, "b", lit: true, rot: 8, seed: 2);
    }
}
