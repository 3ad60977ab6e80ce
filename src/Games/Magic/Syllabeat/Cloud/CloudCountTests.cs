using Corvanta.Game.Tests;

namespace Corvanta.Dovodizudud.Syllabeat;

public sealed class CloudCountTests : IDisposable
{
    readonly GameRehearsal game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Counting Out", "A", Temper.Quiet)]
    [InlineData("Counting Out", "A", Temper.Tapping)]
    [InlineData("Counting Out", "A", Temper.Watching)]
    [InlineData("Counting Out", "C", Temper.Clumsy)]
    [InlineData("Number Writing", "B", Temper.Clever)]
    public void Every_child_counts_the_stars_out_of_the_clouds(string competency, string stage, Temper temper)
    {
        game.OpenLesson("Cloud Count", row => row.Competency == competency && row.Stage == stage);

        game.Show.LetPlay(temper);

        var cloud = Find.First<CloudCount>()!;
        Assert.NotEmpty(cloud.Words);
        Assert.All(cloud.Analytics.Questions, question => Assert.Equal(1, question.QuestionCompleted));
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Fact]
    public void Every_tap_frees_one_star_however_fast_and_none_comes_after_the_last()
    {
        game.OpenLesson("Cloud Count", row => row.Stage == "C", set: ["8", "9"]);
        var cloud = Find.First<Cloud>()!;
        var goal = int.Parse(Find.First<CloudCount>()!.Words[0].Wanted.Text);
        game.Show.PlayUntil(() => cloud.IsAwaited);
        var finger = new Finger(game.Show);

        for (var tap = 1; tap <= goal + 2; tap++)
        {
            finger.Tap(cloud);
            game.Show.Step(3);
            Assert.Equal(Math.Min(tap, goal), Find.All<CountedStar>().Count);
        }
    }
}
