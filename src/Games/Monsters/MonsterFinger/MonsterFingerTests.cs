using Corvanta.Game.Tests;

namespace Corvanta.Games.Monsters.FingerGame;

public sealed class MonsterFingerTests
{
    [Theory]
    [InlineData("Monster Finger", "Phoneme Segmentation", Temper.Clever)]
    [InlineData("Monster Finger", "Letter Blends 1", Temper.Clumsy)]
    [InlineData("Monster Finger", "Letter Blends 2", Temper.Quiet)]
    [InlineData("Alien Finger", "Counting Out", Temper.Clumsy)]
    [InlineData("Alien Finger", "Counting Out", Temper.Quiet)]
    public void Every_child_wakes_all_hands(string scene, string competency, Temper temper)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene, row => row.Competency == competency);

        game.Show.LetPlay(temper);

        var questions = Find.First<MonsterFinger>()!.Analytics.Questions;
        Assert.Equal(
            Find.First<MonsterFinger>()!.Lesson.Wanted.Select(item => item.Text),
            questions.Select(question => question.QuestionText)
        );
        Assert.All(questions, question => Assert.Equal(1, question.QuestionCompleted));
    }
}
