using System.Text.RegularExpressions;
using Corvanta.Stage;

namespace Corvanta.Content.Tests.Sound;

/// <summary>What the tables and scores in authoring/sound say about the effects, noises and music made from them.</summary>
static class SoundRules
{
    static readonly string Folder = Checkout.PathOf("authoring/sound");

    /// <summary>The loudness that each score asks for.</summary>
    public static IReadOnlyDictionary<string, double> Cues { get; } =
        Directory
            .GetFiles(Path.Combine(Folder, "music"), "*.abc")
            .ToDictionary(path => Path.GetFileNameWithoutExtension(path), path => LoudnessOf(File.ReadAllText(path)));

    /// <summary>Every effect and noise by its name.</summary>
    public static IReadOnlyDictionary<string, (string Kind, Aim Aim)> Effects { get; } = ReadEffects();

    /// <summary>Null for a file that nothing here makes. A song's other words and its voices are as loud as its cue.</summary>
    public static Aim? AimOf(string address)
    {
        var name = Path.GetFileName(address).Split('.')[0];
        if (address.StartsWith("Music/"))
            return Cues.TryGetValue(name, out var loudness) ? Aim.Music(loudness) : null;
        return Effects.TryGetValue(name, out var effect) ? effect.Aim : null;
    }

    static double LoudnessOf(string score) =>
        Regex.Match(score, @"^%%loudness +(\S+)", RegexOptions.Multiline) is { Success: true } match
            ? double.Parse(match.Groups[1].Value)
            : -24;

    static Dictionary<string, (string, Aim)> ReadEffects()
    {
        var kinds = Rows("kinds.txt")
            .ToDictionary(row => row[0], row => Aim.Effect(row[0], double.Parse(row[1]), double.Parse(row[2])));
        return Rows("effects.txt")
            .SelectMany(NamesOf, (row, name) => (name, kind: row[1]))
            .ToDictionary(effect => effect.name, effect => (effect.kind, kinds[effect.kind]));
    }

    /// <summary>"name-# kind [a b c] recipe" is name-1 to name-3.</summary>
    static IEnumerable<string> NamesOf(string[] row)
    {
        var count = row[0].Contains('#') ? Array.FindIndex(row, word => word.EndsWith(']')) - 1 : 1;
        return Enumerable.Range(1, count).Select(number => row[0].Replace("#", $"{number}"));
    }

    static IEnumerable<string[]> Rows(string table) =>
        File.ReadLines(Path.Combine(Folder, table))
            .Where(line => line.Trim() is [not '#', ..])
            .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
}
