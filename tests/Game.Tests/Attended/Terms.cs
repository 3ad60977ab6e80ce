using System.Text.RegularExpressions;

namespace Corvanta.Game.Tests;

/// <summary>Knows a number from a letter: what a voice speaks of is of the kind that is taught.</summary>
sealed class Terms(PlayedGame game)
{
    // An egg or a seal has one in any lesson.
    const string AnyThing = "shape";

    static readonly Regex one = new(@"\b(number|shape|coin|letter)\b");

    // By the name of the recording.
    static readonly Lazy<ILookup<string, string>> lines = new(() =>
        Directory
            .EnumerateFiles(ContentFolder.PathOf("SoundTables"))
            .SelectMany(file => SoundTable.Named(Path.GetFileNameWithoutExtension(file)).Entries)
            .SelectMany(entry => entry.Takes)
            .Where(take => take is { Kind: TakeKind.Speech, Address: not null, Text: not null })
            .ToLookup(take => Path.GetFileNameWithoutExtension(take.Address!), take => take.Text!.ToLowerInvariant())
    );

    // None in a lesson of another kind.
    readonly string taught = one.Match((game as MiniGame)?.Lesson.Game.Competency.ToLowerInvariant() ?? "").Value;

    /// <summary>Twice a second.</summary>
    public void Look()
    {
        if (taught == "" || game.AskedNow == null)
            return;
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
        {
            var line = lines.Value[playback.Clip?.Name ?? ""].FirstOrDefault("");
            if (!line.Contains(taught) && one.Matches(line).FirstOrDefault(word => word.Value != AnyThing) is { } other)
                Attendance.Complain($"a {other} is spoken of, and {taught}s are taught: {line}");
        }
    }
}
