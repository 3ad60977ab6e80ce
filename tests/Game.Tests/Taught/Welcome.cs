using System.Text.RegularExpressions;

namespace Corvanta.Game.Tests;

/// <summary>Whether somebody who comes back is also told what it was asked, and not only "There you are!"</summary>
static partial class Welcome
{
    const double LongestPause = 1;

    public static IEnumerable<string> Faults(List<string> log)
    {
        var greetings = Nap.Greeting.Takes.ToDictionary(static take => take.Text!, static take => take.Clip.Length);
        double? greetedTill = null;
        foreach (var spoken in log.Select(entry => Spoken().Match(entry)).Where(match => match.Success))
        {
            var at = double.Parse(spoken.Groups[1].Value);
            if (at > greetedTill + LongestPause)
                yield return $"Who comes back is greeted until {greetedTill:0.0} s, and not told what it was asked.";
            greetedTill = greetings.TryGetValue(spoken.Groups[2].Value, out var length) ? at + length : null;
        }
    }

    [GeneratedRegex(@"^([\d.]+) s [^:]+: (.+)")]
    private static partial Regex Spoken();
}
