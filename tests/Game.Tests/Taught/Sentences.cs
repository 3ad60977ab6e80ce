using System.Text.RegularExpressions;

namespace Corvanta.Game.Tests;

/// <summary>Hears where the guide breaks off without being interrupted by the child, or says too much.</summary>
sealed partial class Sentences(Guide guide)
{
    const int MostInARow = 3;

    // Nobody says three words sooner.
    const int LeastWords = 3;
    const double LeastSeconds = 1;

    // A voice that gives way to another fades for a moment.
    const float LeftOut = 0.25f;

    SoundClip? line;
    float said;
    bool isTouched;

    public List<string> Faults { get; } = [];

    /// <summary>What is heard again and again.</summary>
    public static IEnumerable<string> Repeated(IEnumerable<string> log)
    {
        var (line, times) = ("", 0);
        foreach (var spoken in log.Select(entry => Spoken().Match(entry)).Where(match => match.Success))
        {
            (line, times) = spoken.Value == line ? (line, times + 1) : (spoken.Value, 1);
            if (times == MostInARow + 1)
                yield return $"\"{line}\" is said more than {MostInARow} times in a row.";
        }
    }

    /// <summary>What begins anew at each tap is never heard to its end. A name or a cry is.</summary>
    public static IEnumerable<string> BegunAnew(IEnumerable<string> log)
    {
        var (line, begun) = ("", 0d);
        foreach (var (entry, spoken) in log.Select(entry => (entry, Spoken().Match(entry))))
        {
            if (!spoken.Success)
                continue;
            var at = double.Parse(entry.Split(' ')[0]);
            if (spoken.Value == line && at < begun + LeastSeconds && line.Split(' ').Length > LeastWords)
                yield return $"\"{line}\" begins anew.";
            (line, begun) = (spoken.Value, at);
        }
    }

    /// <summary>In every frame.</summary>
    public void Listen()
    {
        var voice = guide.Object.Need<SoundSource>();
        if (line != null && !voice.IsPlaying && !isTouched && said < line.Length - LeftOut)
            Faults.Add($"At {Clock.Time:0.0} s {line.Name} breaks off after {said:0.0} s.");
        line = voice.IsPlaying ? voice.Clip : null;
        isTouched = line != null && (isTouched || Input.IsPressed);
        said = voice.Time;
    }

    // 12.3 s Pellix: Hello! What is being learned may be said as often as it is asked for.
    [GeneratedRegex(@"(?<=^[\d.]+ s )(?!Curriculum)[^:]+: .+")]
    private static partial Regex Spoken();
}
