using Corvanta.Dovodizudud.OpeningExperience;

namespace Corvanta.Game.Tests;

public sealed class CheckpointSelectTests : IDisposable
{
    readonly GameRehearsal game = new();

    public CheckpointSelectTests() => game.Open("OpeningExperienceCheckpoints");

    static OpeningExperienceSaveData Progress => OpeningExperienceSaveData.GetInstance();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("6  ", 0, -1, false)]
    [InlineData("8  ", 0, 1, false)]
    [InlineData("11  ", 1, -1, false)]
    [InlineData("27  ", 3, 4, true)]
    [InlineData("41  ", 6, -1, false)]
    public void The_child_stands_there_as_if_it_had_played_so_far(string number, int collected, int game, bool isWon)
    {
        Choose("Checkpoint", number);
        Play();

        Assert.Equal(int.Parse(number), Progress.checkPoint);
        Assert.Equal(Enumerable.Range(0, collected), Progress.BotsCollected);
        Assert.Equal(Enumerable.Range(1, collected), Progress.GamesCompleted);
        Assert.Equal((game, isWon), (Progress.LastPickedGame, Progress.WasLastGameCompleted));
    }

    [Fact]
    public void From_the_last_checkpoint_only_the_level_changes_until_the_start_is_asked_for()
    {
        OEDataUtility.Change(progress => (progress.checkPoint, progress.BotsCollected) = (14, [0]));
        Choose("Level", "3");
        Play();
        Assert.Equal((14, 3, 1), (Progress.checkPoint, Progress.bucket, Progress.BotsCollected.Count));
        Assert.All(OEGameDataController.GameData, row => Assert.Equal(3, row.Bucket.GetCurrentDataNumeric()));

        game.Open("OpeningExperienceCheckpoints");
        Choose("Play", "From the start");
        Play();
        Assert.Equal((0, 1, 0), (Progress.checkPoint, Progress.bucket, Progress.BotsCollected.Count));
    }

    static void Choose(string list, string option)
    {
        var chooser = Find.All<DropDown>().Single(each => each.Object.Name == list);
        chooser.Index = chooser.Options.ToList().FindIndex(each => each.StartsWith(option));
    }

    /// <summary>It is told to, and the room is not awaited.</summary>
    void Play()
    {
        game.Show.Play(1);
        new Finger(game.Show).Tap(Find.All<Button>().Single(each => each.Object.Name == "Play"));
    }
}
