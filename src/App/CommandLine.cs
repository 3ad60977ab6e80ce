using System.Globalization;

namespace Corvanta.App;

/// <summary>A word on the command line that means nothing here.</summary>
sealed class UsageException(string message) : Exception(message);

/// <summary>The options. Scripts rely on these words, so they stay as they are.</summary>
static class CommandLine
{
    const int ColumnWidth = 32;

    static readonly Option[] options =
    [
        new("--list", null, "the name of every scene, one a line", (it, _) => it with { WantsList = true }),
        new("--scene", "NAME", "opens that scene", (it, name) => it with { Scene = SceneNamed(name) }),
        new(
            "--child",
            string.Join('|', Tempers),
            "the pretend child plays, to the scene's end or for --seconds",
            (it, word) => it with { Child = TemperOf(word) }
        ),
        new(
            "--voice",
            "FILE",
            "what the microphone hears when a game listens, as Ogg Vorbis",
            (it, file) => it with { Voice = Path.GetFullPath(file) }
        ),
        new(
            "--camera",
            "FILE",
            "what the camera sees when a child is photographed, as PNG, JPG or WebP",
            (it, file) => it with { Camera = Path.GetFullPath(file) }
        ),
        new("--seed", "N", "fixes chance", (it, word) => it with { Seed = int.Parse(word) }),
        new(
            "--clock",
            "2027-01-04T07:59",
            "fixes the date and the time of day",
            (it, word) => it with { StartsAt = DateTime.Parse(word, CultureInfo.InvariantCulture) }
        ),
        new("--headless", null, "no window and no waiting", (it, _) => it with { IsHeadless = true }),
        new(
            "--seconds",
            "N",
            "stops after so many seconds of play",
            (it, word) => it with { Seconds = SecondsOf(word) }
        ),
        new("--shot", "FILE", "writes the last frame as a PNG", (it, file) => it with { Shot = file }),
        new("--strip", "FILE", "writes twelve frames of the run as one PNG", (it, file) => it with { Strip = file }),
        new("--from", "N", "the strip begins after so many seconds", (it, word) => it with { From = SecondsOf(word) }),
        new(
            "--sound",
            "FILE",
            "writes all that would be heard as a WAV; no window plays it",
            (it, file) => it with { Sound = file, IsHeadless = true }
        ),
        new(
            "--measure",
            null,
            "ends with the times to open, frame times and memory",
            (it, _) => it with { Measures = true }
        ),
        new(
            "--data",
            "DIR",
            "all state lies in that folder",
            (it, folder) => it with { DataFolder = Path.GetFullPath(folder) }
        ),
        new("--help", null, "tells this", (it, _) => it with { WantsHelp = true }),
    ];

    public static string Help =>
        string.Join(
            '\n',
            options
                .Select(option => $"{Column($"  {option.Word} {option.Value}")}{option.Meaning}")
                .Prepend("Without options: the game in its window.")
        );

    /// <exception cref="UsageException" />
    public static string SceneNamed(string name) => OneOf(Game.Repertoire.Names, name, "scene");

    // Whatever is too long for it has a line of its own.
    static string Column(string words) =>
        words.Length < ColumnWidth ? words.PadRight(ColumnWidth) : $"{words}\n{"", ColumnWidth}";

    static string[] Tempers => [.. Enum.GetNames<Temper>().Select(name => name.ToLower())];

    /// <exception cref="UsageException" />
    public static Request Parse(string[] words)
    {
        var request = new Request();
        for (var next = 0; next < words.Length; )
        {
            var word = OneOf([.. options.Select(option => option.Word)], words[next++], "option");
            var option = Array.Find(options, option => option.Word == word)!;
            try
            {
                request = option.Apply(
                    request,
                    option.Value == null ? "" : words.ElementAtOrDefault(next++) ?? throw new FormatException()
                );
            }
            catch (Exception error) when (error is FormatException or OverflowException or ArgumentException)
            {
                throw new UsageException($"{option.Word} wants a value, as in: {option.Word} {option.Value}");
            }
        }
        return request;
    }

    static Temper TemperOf(string word) => Enum.Parse<Temper>(OneOf(Tempers, word, "child"), ignoreCase: true);

    static float SecondsOf(string word) =>
        float.Parse(word) is > 0 and < float.MaxValue and var seconds ? seconds : throw new FormatException();

    static string OneOf(IReadOnlyCollection<string> known, string word, string kind) =>
        known.Contains(word)
            ? word
            : throw new UsageException($"There is no {kind} \"{word}\". The nearest is \"{Nearest(known, word)}\".");

    // Whoever knows a part of the name means the one that has it.
    static string? Nearest(IEnumerable<string> known, string word) =>
        known
            .OrderBy(each => !each.Contains(word, StringComparison.OrdinalIgnoreCase))
            .ThenBy(each => Distance(each.ToLower(), word.ToLower()))
            .FirstOrDefault();

    // How many letters must be added, dropped or changed.
    static int Distance(string from, string to)
    {
        var costs = Enumerable.Range(0, to.Length + 1).ToArray();
        foreach (var letter in from)
        {
            var diagonal = costs[0]++;
            for (var i = 1; i <= to.Length; i++)
                (diagonal, costs[i]) = (
                    costs[i],
                    Math.Min(Math.Min(costs[i], costs[i - 1]) + 1, diagonal + (letter == to[i - 1] ? 0 : 1))
                );
        }
        return costs[^1];
    }

    sealed record Option(string Word, string? Value, string Meaning, Func<Request, string, Request> Apply);
}
