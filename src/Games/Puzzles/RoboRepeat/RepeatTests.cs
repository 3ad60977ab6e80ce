using Corvanta.Game.Tests;

namespace Corvanta.Dovodizudud.RoboRepeat;

public sealed class RepeatTests : IDisposable
{
    readonly GameRehearsal game = new();

    Finger Finger => field ??= new(game.Show);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whoever_knows_what_rhymes_needs_two_tries_for_each_pair()
    {
        game.OpenLesson("Nest Repeat", row => row.Competency == "Rhyming1");

        game.Show.LetPlay(Temper.Clever);

        var questions = Find.First<RepeatGame>()!.Analytics.Questions;
        Assert.Equal(5, questions.Count);
        Assert.All(questions, question => Assert.Equal(("1", 2), (question.Accuracy, question.Attempts)));
    }

    [Fact]
    public void After_three_wrong_pairs_only_the_right_one_is_left_and_goes_by_itself()
    {
        game.Open("Robo Repeat");
        game.Show.PlayUntil(IsOpen);
        var (left, right) = (Side(isLeft: true), Side(isLeft: false));
        var waiting = left.Waiting.First();
        Finger.Drag(waiting, left.Stand);

        for (var i = 0; i < 3; i++)
        {
            game.Show.PlayUntil(IsOpen);
            Finger.Drag(right.Waiting.First(each => !each.SaysTheSameAs(waiting)), right.Stand);
            game.Show.PlayUntil(() => right.Placed != null);
            game.Show.PlayUntil(() => right.Placed == null);
        }

        game.Show.PlayUntil(IsOpen);
        Assert.True(Assert.Single(right.Waiting).SaysTheSameAs(waiting));
        game.Show.PlayUntil(() => right.Placed != null);
        game.Show.PlayUntil(() => left.Placed == null);
        Assert.Equal(
            "0",
            Find.First<RepeatGame>()!.Analytics.Questions.Single(each => each.QuestionCompleted == 1).Accuracy
        );
        game.Show.PlayUntil(() => right.Waiting.Any());
    }

    [Fact]
    public void For_a_child_that_has_gone_one_is_carried_up_and_the_other_one_is_left_to_it()
    {
        game.Open("Robo Repeat");

        game.Show.PlayUntil(() => Clock.Scale == 0, atMost: 400);

        Assert.Single(Find.All<Side>(), side => side.Placed != null);
    }

    static bool IsOpen() => InputController.InputAvailable && Side(isLeft: true).Chatterers.Count > 0;

    static Side Side(bool isLeft) => Find.All<Side>().Single(side => side.IsLeft == isLeft);
}
