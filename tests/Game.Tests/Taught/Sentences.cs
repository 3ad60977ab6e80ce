using System.Text.RegularExpressions;

namespace Corvanta.Game.Tests;

/// <summary>Hears where the guide breaks off without being interrupted by the child, or says too much.</summary>
sealed partial class Sentences(Guide guide)
{
    const int MostInARow = 3;

    // Nobody says three words sooner.
    const int LeastWords = 3;
    const double LeastSeconds = 1;

    const double NowAndThen = 10;

    // A voice that gives way to another fades for a moment.
    const float LeftOut = 0.25f;

    SoundClip? line;
    float said;
    bool isTouched;

    public List<string> Faults { get; } = [];

    /// <summary>What is heard again and again.</summary>
    public static IEnumerable<string> Repeated(IEnumerable<string> log) =>
        Repeated(log, MostInARow, double.MaxValue, 0);

    /// <summary>
    /// The same for who goes on touching one thing: it may cry each time, and explain itself now and then, also if somebody has
    /// just done so.
    /// </summary>
    public static IEnumerable<string> RepeatedSoon(IEnumerable<string> log) =>
        Repeated(log, MostInARow + 1, NowAndThen, LeastWords);

    static IEnumerable<string> Repeated(IEnumerable<string> log, int most, double within, int leastWords)
    {
        var (line, times, last) = ("", 0, 0d);
        foreach (var (spoken, at) in Spoken(log))
        {
            (line, times, last) = (spoken, spoken == line && at < last + within ? times + 1 : 1, at);
            if (times == most + 1 && line.Split(' ').Length > leastWords)
                yield return $"\"{line}\" is said more than {most} times in a row.";
        }
    }

    /// <summary>What begins anew at each tap is never heard to its end. A name or a cry is.</summary>
    public static IEnumerable<string> BegunAnew(IEnumerable<string> log)
    {
        var (line, begun) = ("", 0d);
        foreach (var (spoken, at) in Spoken(log))
        {
            if (spoken == line && at < begun + LeastSeconds && line.Split(' ').Length > LeastWords)
                yield return $"\"{line}\" begins anew.";
            (line, begun) = (spoken, at);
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

    static IEnumerable<(string Line, double At)> Spoken(IEnumerable<string> log) =>
        log.Select(static entry => SpokenLine().Match(entry))
            .Where(static match => match.Success)
            .Select(static match => (match.Groups[2].Value, double.Parse(match.Groups[1].Value)));

    // 12.3 s Pellix: Hello! What is being learned may be said as often as it is asked for.
    [GeneratedRegex(@"^([\d.]+) s ((?!Curriculum)[^:]+: .+)")]
    private static partial Regex SpokenLine();
}
