using System.Text.RegularExpressions;

namespace Corvanta.App;

/// <summary>Prints the current theatre's log, and remembers what went wrong.</summary>
sealed partial class Transcript
{
    readonly TroubleBook troubles = new();

    public Transcript()
    {
        Log.Written += Print;
        // These come on the collector's thread, which belongs to no theatre.
        TaskScheduler.UnobservedTaskException += (_, failure) =>
            Print(
                new LogLine(Severity.Error, failure.Exception.GetBaseException().Message, "A task", failure.Exception)
            );
    }

    /// <summary>On one line.</summary>
    public string? FirstError { get; private set; }

    void Print(LogLine line)
    {
        troubles.Note(line);
        var text = line.ToString();
        if (text.Contains("color"))
            text = ColourTag().Replace(text, tag => Console.IsOutputRedirected ? "" : Escape(tag.Groups[1].Value));
        Console.WriteLine(line.Severity == Severity.Info ? text : $"{line.Severity}: {text}");
        if (line.Error?.StackTrace is { } trace)
            Console.WriteLine(trace);
        if (line.Severity == Severity.Error)
            FirstError ??= $"An error was logged: {text.ReplaceLineEndings(" ")}";
    }

    // What a terminal takes for a colour, or for the end of one.
    static string Escape(string name) =>
        Rgba.TryParse(name, out var colour)
            ? $"\e[38;2;{colour.R * 255:0};{colour.G * 255:0};{colour.B * 255:0}m"
            : "\e[39m";

    [GeneratedRegex("<color=\"?([#\\w]+)\"?>|</color>")]
    private static partial Regex ColourTag();
}
