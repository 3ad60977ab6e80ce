using Corvanta.Look.Strokes;

namespace Corvanta.Kit;

/// <summary>How everything is written that a child can be asked for, and what could be taken for it.</summary>
static class Copybook
{
    const int PointsOfALine = 33;
    const float GapBetweenDigits = 0.15f;

    // Without help lines nobody can tell these apart. Each is right where another was asked for.
    static readonly string[] twins = ["cC", "kK", "oO0", "pP", "sS", "uU", "vV", "wW", "xX", "zZ", "lI1"];
    static readonly string[][] twinShapes =
    [
        ["circle", "oval"],
        ["square", "rectangle"],
    ];

    static readonly Lazy<Dictionary<string, Pattern>> patterns = new(() =>
        Letter
            .All.Values.Concat(Letter.Variants)
            .Select(letter => (Text: $"{letter.Character}", Lines: letter.Pattern()))
            .Concat(Shape.All.Values.Select(shape => (Text: shape.Name, Lines: shape.Pattern())))
            .GroupBy(way => way.Text, way => way.Lines)
            .ToDictionary(ways => ways.Key, ways => new Pattern(ways.Key, ways))
    );

    /// <summary>A letter, a shape or a number of several digits; none if nobody knows how it goes.</summary>
    public static Pattern? Find(string text) =>
        patterns.Value.GetValueOrDefault(text)
        ?? (text.Length > 1 && text.All(char.IsAsciiDigit) ? NumberOf(text) : null);

    /// <summary>What else of its kind could have been written. Of long numbers, those that differ in one digit.</summary>
    public static IEnumerable<Pattern> Near(string text) =>
        (Shape.All.ContainsKey(text) ? Shape.All.Keys : Slips(text))
            .Where(other => other != text)
            .Select(other => Find(other)!);

    public static bool AreTwins(string one, string other) =>
        Array.Exists(twinShapes, pair => pair.Contains(one) && pair.Contains(other))
        || one.Length == other.Length && one.Zip(other).All(pair => AreTwins(pair.First, pair.Second));

    static bool AreTwins(char one, char other) =>
        one == other || Array.Exists(twins, set => set.Contains(one) && set.Contains(other));

    static IEnumerable<string> Slips(string text)
    {
        for (var i = 0; i < text.Length; i++)
            foreach (var other in Letter.All.Keys)
                if (char.IsDigit(other) == char.IsDigit(text[i]) || AreTwins(other, text[i]) && text.Length == 1)
                    yield return $"{text[..i]}{other}{text[(i + 1)..]}";
        if (text.Length > 1)
            yield return string.Concat(text.Reverse());
    }

    static Pattern NumberOf(string digits)
    {
        Vector2[][] lines = [.. SideBySide(digits)];
        return new Pattern(digits, [lines], isEverMirrored: false);
    }

    static IEnumerable<Vector2[]> SideBySide(string digits)
    {
        var right = 0f;
        foreach (var digit in digits)
        {
            var lines = Letter.All[digit].Strokes.Select(stroke => stroke.Points(PointsOfALine)).ToList();
            var shift = new Vector2(right - lines.Min(line => line.Min(place => place.X)), 0);
            foreach (var line in lines)
                yield return Array.ConvertAll(line, place => place + shift);
            right = shift.X + GapBetweenDigits + lines.Max(line => line.Max(place => place.X));
        }
    }
}
