using System.Text.RegularExpressions;

namespace Corvanta.Game.Tests;

/// <summary>Counts along. Where a game counts aloud, it gets as far as the number that it asks, and shows as many.</summary>
sealed partial class Counting(PlayedGame game)
{
    // By then, what comes with a number is there.
    const double AfterNumber = 0.4;

    readonly HashSet<Playback> heard = [];

    // With each number of the count that goes on.
    readonly List<Dictionary<string, int>> seen = [];
    readonly HashSet<int> said = [];
    List<Item> numbers = [];
    Dictionary<string, int> before = [];
    Question? asked;
    double lookAt = double.MaxValue;
    int latest;
    bool? isShown;
    bool goesOn;

    /// <summary>In every frame.</summary>
    public void Look()
    {
        if (game.AskedNow != asked)
        {
            Judge();
            Begin(game.AskedNow);
        }
        foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
            if (numbers.Count > 0 && heard.Add(playback))
                Hear(1 + numbers.FindIndex(number => number.Audio != null && number.Audio == playback.Clip));
        if (Clock.Time < lookAt)
            return;
        lookAt = double.MaxValue;
        seen.Add(Things());
        if (seen.Count == numbers.Count)
            isShown = isShown == true || IsRight();
    }

    void Judge()
    {
        if (said.Count > 0 && said.Max() < numbers.Count)
            Attendance.Complain($"\"{asked}\" is asked, and is counted only to {said.Max()}.");
        // The last one is also the question. Who was called away goes on counting.
        if (said.Count > 0 && said.Min() is > 1 and var first && first < numbers.Count && !goesOn)
            Attendance.Complain($"\"{asked}\" is asked, and is counted from {first}.");
        if (isShown == false)
            Attendance.Complain($"It is counted to {asked}, and something else is seen.");
    }

    void Begin(Question? question)
    {
        asked = question;
        numbers = asked is { Parts: var parts } && IsCount(parts, asked.Wanted) ? [.. parts] : [];
        before = numbers.Count > 0 ? Things() : [];
        (latest, isShown, lookAt, goesOn) = (0, null, double.MaxValue, game.GoesOn);
        seen.Clear();
        said.Clear();
    }

    static bool IsCount(IReadOnlyList<Item> parts, Item wanted) =>
        parts.Count > 1
        && parts[^1].Text == wanted.Text
        && parts.Index().All(part => part.Item.Text == $"{part.Index + 1}");

    void Hear(int number)
    {
        if (number == 0)
            return;
        // The last one may only have been the question, said once more.
        if (number == latest && seen.Count == number)
            seen.RemoveAt(number - 1);
        else if (number != latest + 1 || seen.Count != latest)
        {
            // Of a count that was broken off, nothing can be said.
            seen.Clear();
            isShown = isShown == true ? true : null;
        }
        latest = number;
        said.Add(number);
        if (seen.Count == number - 1)
            lookAt = Clock.Time + AfterNumber;
    }

    // Of something there is one more with each number, or all have come before. Who was called away finds some of them, and
    // those of other questions as well. Who finds too many loses them, and counts from one again.
    bool IsRight() =>
        seen[^1]
            .Keys.Any(name =>
            {
                var found = before.GetValueOrDefault(name);
                var many = seen.Select(things => things.GetValueOrDefault(name) - found);
                return many.All(each => each == seen.Count)
                    || seen.TrueForAll(things => things.GetValueOrDefault(name) == seen.Count)
                    || seen.Index().All(each => each.Item.GetValueOrDefault(name) == each.Index + 1)
                    || Enumerable
                        .Range(0, Math.Min(found + 1, seen.Count))
                        .Any(own => many.Index().All(each => each.Item == Math.Max(0, each.Index + 1 - own)));
            });

    static Dictionary<string, int> Things() =>
        Seen.All<SpriteRenderer>()
            .Where(paper => Seen.Shows(paper.Object))
            .CountBy(paper => Digits().Replace($"{paper.Object.Parent?.Name}/{paper.Object.Name}", ""))
            .ToDictionary();

    [GeneratedRegex(@"\d+")]
    private static partial Regex Digits();
}
