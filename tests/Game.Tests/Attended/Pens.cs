using Corvanta.PerfectTracingTool;

namespace Corvanta.Game.Tests;

/// <summary>Reads what the child is to trace, to paint or to write: it belongs to what is asked.</summary>
sealed class Pens(PlayedGame game)
{
    /// <summary>Twice a second.</summary>
    public void Look()
    {
        if (game.AskedNow is not { } asked)
            return;
        foreach (var text in Letters())
            if (!Belongs(text, asked))
                Attendance.Complain($"\"{text}\" is to be written where \"{asked}\" is asked.");
    }

    static IEnumerable<string> Letters() =>
        [
            .. Seen.All<BrushableTextHandler>().Where(letter => letter.Draw).Select(letter => letter.SiteText.Plain),
            .. Seen.All<PerfectTracingMain>().Where(word => word.Segment != null).Select(word => word.Text),
            .. Seen.All<WritingSheet>().Where(sheet => sheet.IsOpen).Select(sheet => sheet.Expected),
        ];

    // A word is written letter by letter, and some numbers digit by digit.
    static bool Belongs(string text, Question asked) =>
        asked.Parts.Prepend(asked.Wanted).Any(item => item.Text.Equals(text, StringComparison.OrdinalIgnoreCase))
        || asked.Wanted.Text.Contains(text, StringComparison.OrdinalIgnoreCase);
}
