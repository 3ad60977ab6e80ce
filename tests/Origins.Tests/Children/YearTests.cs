using Corvanta.ProgressionSystem.Impl;

namespace Corvanta.Origins.Tests.Children;

/// <summary>A child who finishes two activities a day, played by numbers alone.</summary>
public sealed class YearTests : ClassicTest
{
    const int DaysAtMost = 365;
    const int ActivitiesOfADay = 2;
    const int Levels = 24;

    readonly List<string> rewards = [];
    readonly Random dice = new(1);

    [Fact]
    public void Two_devices_and_a_silent_server_lose_no_level_and_give_no_reward_twice()
    {
        var days = 0;
        LoadChild();
        Progression.SetStarted();
        for (; days < DaysAtMost && !Progression.HasFinishedAllLevels; days++)
        {
            Game.Show.Step(days % 30 == 29 ? 20 : 2);
            if (days % 30 == 29)
                MoveToDevice(days % 60 == 29 ? "tablet" : "first");
            // Some days nobody answers, but never on the last before the other device is taken.
            if (days % 10 is 2 or 6)
                Wire.Spoil("", Wire.NoAnswer);
            else
                Wire.Mend();
            var (level, grade) = (Progression.CurrentLevel, Child.level);
            LoadChild();
            Assert.Equal((level, grade), (Progression.CurrentLevel, Child.level));
            for (var activity = 0; activity < ActivitiesOfADay; activity++)
                PlaySomething();
        }

        Assert.InRange(days, 100, DaysAtMost);
        Assert.Equal(Levels, Progression.CurrentLevel);
        Assert.Equal(1 + Levels, Child.level);
        Assert.Equal(GameConstantsTrainer.COUNTRY_ORDER.Count - 1, Rewards.Locations.UnlockedLocations.Count);
        string[] all = [.. Numbered("Story", 8), .. Numbered("Pet", 8), .. Numbered("Location", 13)];
        Assert.Equal(all.Order(), rewards.Order());
    }

    static IEnumerable<string> Numbered(string kind, int count) =>
        Enumerable.Range(1, count).Select(number => $"{kind}({number})");

    void PlaySomething()
    {
        var open = Rewards.Locations.UnlockedLocations.Count;
        var game = DataSystemUtility.GetGamesList()[dice.Next(open)].Name;
        DataSystem.SetCurrentGameData(game);
        DataSystem.SaveGameSession();
        ActivityProgressRecorder.RecordMinigameCompletion(game);
        if (Progression.EventCheck() is not PointCollectionWithLevelUpResponse reached)
            return;
        LevelUp.ProcessRewards(reached.LevelUpRewards);
        rewards.AddRange(reached.LevelUpRewards.Where(reward => reward.Level > 0).Select(reward => $"{reward}"));
    }
}
