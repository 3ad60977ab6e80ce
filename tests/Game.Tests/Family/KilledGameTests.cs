using System.Text.RegularExpressions;

namespace Corvanta.Game.Tests;

/// <summary>The real program, started again and again by one family, and killed at any moment of a child's play.</summary>
public sealed class KilledGameTests : IDisposable
{
    // The last line may tell of a record that did not reach the disk any more.
    const int Candidates = 2;

    readonly ScratchFolder folder = new();
    readonly Dictionary<string, int> before = [];

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_few_kills_cost_a_family_nothing() => Kill(times: 2, family: 0);

    [Theory(Explicit = true)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_hundred_kills_cost_each_family_nothing_and_its_child_gets_beyond_the_opening(int family) =>
        Assert.InRange(Kill(times: 100, family), OpeningExperienceSaveData.Bots + 1, int.MaxValue);

    /// <summary>Answers how many games the child has won in spite of it.</summary>
    int Kill(int times, int family)
    {
        var won = 0;
        var dice = new Random(family);
        for (var day = 0; day < times; day++)
        {
            var morning = new DateTime(2027, 1, 4, 10, 0, 0).AddDays(day);
            var game = Launched.Game([
                .. "--headless --child clumsy --seconds 100000 --seed".Split(' '),
                $"{1000 * family + day}",
                .. $"--clock {morning:s} --data {folder.Path}".Split(' '),
            ]);
            using (game)
            {
                // It takes some 400 lines to come home and win a game. Every fourth kill comes early, while the program starts
                // or the parent signs up.
                game.HearLines(dice.Next(day % 4 == 0 ? 60 : 600));
                Thread.Sleep(dice.Next(50));
            }
            won = ComeBackAfter(game.Lines, morning.AddHours(12));
        }
        return won;
    }

    int ComeBackAfter(string[] told, DateTime time)
    {
        using var home = new FamilyHome(new(time, PulledPlug.Copy(folder.Path)));
        if (Scenes.Active.Name == "SignupLoginScn")
        {
            Assert.Empty(before);
            return 0;
        }
        home.LetPlay(Temper.Clever, until: () => FamilyHome.IsInARoom);
        AssertKept("TotalGamesCompleted", DataSystem.TotalGamesCompleted);
        AssertKept("CurrentIndex", DataSystem.CurriculumIndex);
        AssertKept("checkPoint", OpeningExperienceSaveData.GetInstance().checkPoint);
        if (!OpeningExperienceSaveData.GetInstance().IsInOpeningExperience())
        {
            home.LetPlay(Temper.Clever, until: () => FamilyHome.IsAtHome);
            Assert.Equal(FamilyHome.Standing.Games, FamilyHome.Standing.Bots);
        }
        Assert.Empty(home.Show.Take(Severity.Warning));
        return FamilyHome.Standing.Games;

        void AssertKept(string member, int found)
        {
            var lines = told.Select(line => Regex.Match(line, $"\"{member}\":(-?\\d+)")).Where(match => match.Success);
            var values = lines.Select(match => int.Parse(match.Groups[1].Value));
            if (before.TryGetValue(member, out var kept))
                values = values.Prepend(kept);
            var last = values.DefaultIfEmpty(found).TakeLast(Candidates).ToList();
            // Or the program was killed before it could tell of one more that did reach it.
            Assert.Contains(found, last.Append(last[^1] + 1));
            before[member] = found;
        }
    }
}
