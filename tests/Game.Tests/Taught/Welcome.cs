using System.Text.RegularExpressions;

namespace Corvanta.Game.Tests;

/// <summary>Whether somebody who comes back is also told what it was asked, and not only "There you are!"</summary>
static partial class Welcome
{
    const double LongestPause = 1;

    public static IEnumerable<string> Faults(List<string> log)
    {
        var greetings = Nap.Greeting.Takes.Select(static take => take.Text).ToList();
        double? greetedAt = null;
        foreach (var spoken in log.Select(entry => Spoken().Match(entry)).Where(match => match.Success))
        {
            var at = double.Parse(spoken.Groups[1].Value);
            if (at > greetedAt + LongestPause)
                yield return $"Who comes back at {greetedAt} s is not told what it was asked.";
            greetedAt = greetings.Contains(spoken.Groups[2].Value) ? at : null;
        }
    }

    [GeneratedRegex(@"^([\d.]+) s [^:]+: (.+)")]
    private static partial Regex Spoken();
}
