using System.Text.RegularExpressions;

namespace Corvanta.Game.Tests;

/// <summary>Whether somebody who has only said "I'm here" hears that it has done something: "You found them all!"</summary>
static class Credit
{
    // "You need" is no deed.
    const string Done =
        "(?!need)(\\w+ed|brought|built|caught|did|drew|fed|flew|found|gave|heard|let|made|put|ran|sent|slid|took|woke|won|wrote)";

    // What has turned into something did so by itself.
    static readonly Regex deed = new(
        $@"\b(you( all| both)? {Done}|your \w+ (?!turned into){Done})\b(?!.*\?)",
        RegexOptions.IgnoreCase
    );

    public static IEnumerable<string> Faults(List<string> log) =>
        log.Where(line => deed.IsMatch(line)).Select(line => $"The hand did it, and the child is praised: {line}");
}
