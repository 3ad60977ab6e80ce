namespace Corvanta.Game.Tests;

/// <summary>Does a child learn with the course? Judged by beginners, as whoever knows something has it easier.</summary>
public sealed class LearnersTests(ITestOutputHelper output)
{
    const int FirstDays = 40;

    [Theory]
    [InlineData("A", 5, 60)]
    [InlineData("A", 15, 20)]
    [InlineData("C", 5, 60)]
    [InlineData("C", 15, 20)]
    [InlineData("E", 5, 60)]
    [InlineData("E", 15, 20)]
    public void Beginners_meet_letters_before_their_words_and_are_mostly_right(string door, int gamesADay, int days)
    {
        var attempts = Learn(door, children: 3, days, gamesADay).SelectMany(each => each).ToList();

        Assert.InRange(WordsWithNewLetters(attempts), 0, .06);
        Assert.All(RightInTenDays(attempts), right => Assert.InRange(right, .6, .9));
    }

    /// <summary>Prints the table of authoring/curriculum/README.md.</summary>
    [Fact(Explicit = true)]
    public void The_whole_course_from_each_age()
    {
        output.WriteLine(
            "| age | games a day | words before their letters | a letter before its first word | right, in ten days each | "
                + "a letter comes | the rarest |"
        );
        output.WriteLine("|---|---|---|---|---|---|---|");
        foreach (var (age, door) in new[] { ("3", "A"), ("4 and 5", "C"), ("6 and older", "E") })
        foreach (var gamesADay in new[] { 5, 15 })
        {
            var children = Learn(door, children: 8, days: 365, gamesADay);
            var attempts = children.SelectMany(each => each).ToList();
            var right = string.Join(' ', RightInTenDays(attempts).Select(share => $"{100 * share:0}"));
            var times = children.SelectMany(TimesOfLetters).Order().ToList();
            output.WriteLine(
                $"| {age} | {gamesADay} | {WordsWithNewLetters(attempts):0.0 %} | "
                    + $"{children.SelectMany(TimesBeforeWords).Average():0.0} times | {right} % | "
                    + $"{times[times.Count / 2]} times | {times[times.Count / 10]} times |"
            );
        }
    }

    static List<List<Attempt>> Learn(string door, int children, int days, int gamesADay)
    {
        using var school = new School(App.Game.Repertoire.Contains);
        return
        [
            .. Enumerable
                .Range(1, children)
                .Select(child => new Beginner(school, $"{child}", door, gamesADay).Learn(days)),
        ];
    }

    /// <summary>Of all words in the first forty days.</summary>
    static double WordsWithNewLetters(List<Attempt> attempts) =>
        attempts
            .Where(attempt => attempt.Spellings != null && attempt.Day <= FirstDays)
            .Select(attempt => attempt.HasNewLetter ? 1 : 0)
            .DefaultIfEmpty()
            .Average();

    static IEnumerable<double> RightInTenDays(List<Attempt> attempts) =>
        from attempt in attempts
        where attempt.Day > 0
        group attempt.Chance by (attempt.Day - 1) / 10 into chances
        orderby chances.Key
        select (double)chances.Average();

    /// <summary>In how many lessons each letter is asked for before the first word that has it.</summary>
    static IEnumerable<int> TimesBeforeWords(List<Attempt> attempts) =>
        from letter in "abcdefghijklmnopqrstuvwxyz"
        let word = attempts.FindIndex(attempt => attempt.Spellings?.Contains($"{letter}") ?? false)
        where word >= 0
        select attempts.Take(word).Count(attempt => attempt.Letter == $"{letter}");

    /// <summary>How often each small letter comes in the sixty days from its first time on.</summary>
    static IEnumerable<int> TimesOfLetters(List<Attempt> attempts) =>
        from letter in "abcdefghijklmnopqrstuvwxyz"
        let days = attempts.FindAll(attempt => attempt.Letter == $"{letter}").ConvertAll(attempt => attempt.Day)
        select days.Count(day => day <= days[0] + 60);
}
