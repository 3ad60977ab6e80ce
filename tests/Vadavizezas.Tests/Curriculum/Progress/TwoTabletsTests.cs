using Corvanta.Dovodizudud.Scatterbots;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Vadavizezas.Tests.Curriculum;

public sealed class TwoTabletsTests : IDisposable
{
    readonly Household home = new();

    public void Dispose() => home.Dispose();

    /// <summary>
    /// "A3" is a sitting at tablet A with three games. After it, "x" cuts the whole line, "p" only the calls about
    /// progress, "k" only those of the profile's records, and "h" breaks every answer off.
    /// </summary>
    [Theory]
    [InlineData("A2 B3 A1", 0, 6)]
    [InlineData("A1 A5x B2", 0, 6)]
    [InlineData("A1 B0 A5 B2x", 0, 6)]
    [InlineData("A1 B0 A5x B2x", 0, 6)]
    [InlineData("A1 B0 A2x B2x", 0, 3)]
    [InlineData("A1 B0 A5p B2x B0p A0p", 0, 6)]
    [InlineData("A2k B3k A1h B1", 0, 6)]
    [InlineData("A2k B3k A1k", -48, 6)]
    [InlineData("A1 B1k A5x B1k", 48, 6)]
    public void The_further_progress_wins_and_no_bot_is_lost(string sittings, int hoursWrong, int gamesCompleted)
    {
        home.ClockError = TimeSpan.FromHours(hoursWrong);
        var completedAt = new Dictionary<char, int>();
        var botsCollected = 0;
        foreach (var sitting in sittings.Split(' '))
        {
            var (name, games) = (sitting[0], sitting[1] - '0');
            using var tablet = home.SwitchOn(name);
            Spoil(tablet.Wire, sitting[2..]);
            tablet.Enter();
            Assert.True(
                DataSystem.TotalGamesCompleted >= completedAt.GetValueOrDefault(name),
                $"{sitting} has fallen back."
            );
            tablet.Play(games, goesHome: sitting == sittings.Split(' ')[^1]);
            completedAt[name] = DataSystem.TotalGamesCompleted;
            botsCollected += games;
        }

        var seen = "ABAB".Select(Look).ToList();

        Assert.Equal((gamesCompleted, botsCollected), (seen[2].Games, seen[2].Bots));
        Assert.Equal(seen[2], seen[3]);
    }

    [Fact]
    public void Bots_of_several_trips_count_once()
    {
        using (var tablet = home.SwitchOn('A'))
        {
            tablet.Enter();
            tablet.Play(3, goesHome: true);
            tablet.Play(2);
            tablet.Play(0, goesHome: true);
        }

        Assert.Equal(5, Look('A').Bots);
    }

    [Fact]
    public void An_opening_that_was_completed_on_either_tablet_is_not_shown_again()
    {
        using (var tablet = home.SwitchOn('A'))
        {
            Spoil(tablet.Wire, "x");
            tablet.Enter();
            Store.Save(new OpeningExperienceSaveData { checkPoint = 43 });
        }
        using (var tablet = home.SwitchOn('B'))
        {
            Spoil(tablet.Wire, "x");
            tablet.Enter();
            Store.Save(new OpeningExperienceSaveData { checkPoint = 41 });
        }

        var seen = "ABAB".Select(Look).ToList();

        Assert.True(seen[2].HasOpened && seen[3].HasOpened);
    }

    [Theory]
    [InlineData("progresssynctime", "<html>")]
    [InlineData("vadavizezas/progress", "500")]
    [InlineData("vadavizezas/progress", """{"timestamp":{"timestamp":"2099-01-01T00:00:00Z"}}""")]
    public void Nonsense_from_the_server_changes_nothing(string path, string answer)
    {
        using (var before = home.SwitchOn('A'))
        {
            before.Enter();
            before.Play(2);
        }
        using var tablet = home.SwitchOn('A');
        tablet.Wire.Spoil(path, answer);

        tablet.Enter();

        Assert.Equal(2, DataSystem.TotalGamesCompleted);
    }

    static void Spoil(Wire wire, string how)
    {
        if (how != "")
            wire.Spoil(
                how switch
                {
                    "p" => "vadavizezas/",
                    "k" => "GameData",
                    _ => "",
                },
                how == "h" ? Wire.HalfAnAnswer : Wire.NoAnswer
            );
    }

    (int Games, int Bots, bool HasOpened, string State) Look(char name)
    {
        using var tablet = home.SwitchOn(name);
        tablet.Enter();
        return (
            DataSystem.TotalGamesCompleted,
            Tablet.Bots,
            !OpeningExperienceSaveData.GetInstance().IsInOpeningExperience(),
            RecordJson.Write(DataUtility.CurriculumState)
        );
    }
}
