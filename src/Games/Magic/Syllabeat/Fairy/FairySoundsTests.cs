using Corvanta.Game.Tests;

namespace Corvanta.Dovodizudud.Syllabeat;

public sealed class FairySoundsTests : IDisposable
{
    readonly GameRehearsal game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Short Vowels", Temper.Quiet)]
    [InlineData("Short Vowels", Temper.Tapping)]
    [InlineData("Short Vowels", Temper.Watching)]
    [InlineData("Vowel Teams", Temper.Clumsy)]
    [InlineData("Magic E", Temper.Clever)]
    [InlineData("", Temper.Clever)]
    public void Every_child_brings_the_colours_back(string skill, Temper temper)
    {
        game.OpenLesson("Fairy Sounds", row => skill == "" ? row.Competency == "Simple Sentences" : row.Skill == skill);

        game.Show.LetPlay(temper);

        var fairy = Find.First<FairySounds>()!;
        Assert.NotEmpty(fairy.Words);
        Assert.All(fairy.Analytics.Questions, question => Assert.Equal(1, question.QuestionCompleted));
        Assert.Empty(game.Show.Take(Severity.Warning));
    }
}
