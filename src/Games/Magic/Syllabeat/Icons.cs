using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>The badges of the three looks.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Syllable Drum.png")]
    public static GameIcon SyllableDrum { get; } = new("Syllable Drum", Colour.Coral, "#F7DC9A", DrawDrum);

    [BuiltIn("Game Icons/Fairy Sounds.png")]
    public static GameIcon FairySounds { get; } = new("Fairy Sounds", Colour.Lilac, "#CFE6C4", DrawFairy);

    [BuiltIn("Game Icons/Cloud Count.png")]
    public static GameIcon CloudCount { get; } = new("Cloud Count", Colour.Egg, "#6E7FB8", DrawCloud);

    static void DrawDrum(SKCanvas c)
    {
        Tock.Front.Draw(c, -10, 240, .76f, Faces.Mood("happy", "open"), tilt: -18);
        DrumParts.Drum(c, 44, 96, 84, "pumpkin");
    }

    static void DrawFairy(SKCanvas c)
    {
        Willow.Front.Draw(c, -22, 176, .92f, Faces.Mood("happy", "open"));
        FairyParts.SoundBud(c, 88, 70, 44, "", Colour.Coral, 200);
    }

    static void DrawCloud(SKCanvas c)
    {
        foreach (var (x, y, r) in new[] { (-96, -96, 26), (-8, -128, 20), (84, -100, 28) })
            c.Cut(Star(x, y, r), Colour.Marigold, 3);
        CloudParts.NumberCloud(c, 0, 40, .44f, "3", Faces.Mood("happy", "open"));
    }
}
