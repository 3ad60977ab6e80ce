using SkiaSharp;

namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>The badges of both looks.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Clean Bot.png")]
    public static GameIcon CleanBot { get; } =
        new(
            "Clean Bot",
            Colour.Teal,
            "#F3DFB4",
            c => SweeperPuppet.Front.Draw(c, -20, 176, .66f, Faces.Mood("happy", "open"))
        );

    [BuiltIn("Game Icons/Holiday Bot.png")]
    public static GameIcon HolidayBot { get; } = new("Holiday Bot", Colour.Coral, "#BFE0D2", DrawElf);

    static void DrawElf(SKCanvas c)
    {
        ElfPuppet.Front.Draw(c, -24, 226, .84f, Faces.Mood("happy", "open"));
        CleaningParts.Bauble(c, 96, 84, 46, "", Colour.Marigold);
    }
}
