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
    public void Whoever_has_tapped_one_while_all_come_in_still_hears_what_there_is_to_do()
    {
        game.Open("Nest Repeat");
        game.Show.PlayUntil(IsOpen);
        var duckling = Side(isLeft: true).Waiting.First();

        foreach (var pause in (float[])[0.2f, 4])
        {
            Finger.Tap(duckling);
            game.Show.Play(pause);
        }

        Assert.Contains(game.Show.Lines, line => line.Text.Contains("Drag two that say the same thing"));
    }

    [Fact]
    public void Whoever_is_pulled_only_a_little_goes_home_and_whoever_is_let_go_beside_the_nest_gets_in()
    {
        game.Open("Nest Repeat");
        game.Show.LetPlay(Temper.Clever, until: () => IsOpen() && Side(isLeft: true).Waiting.Count() == 3);

        foreach (var side in Find.All<Side>())
        foreach (var one in side.Waiting.ToList())
        {
            var place = Sight.Centre(one.Object);
            Finger.Drag(place, place + new Vector2(side.IsLeft ? 110 : -110, 0));
            game.Show.Play(1);
            Assert.Null(side.Placed);
        }

        var left = Side(isLeft: true);
        var outer = left.Waiting.MinBy(each => each.Object.Position.X)!;
        var from = Sight.Centre(outer.Object);
        Finger.Drag(from, from + new Vector2(Screen.PixelsPerUnit * (-4 - outer.Object.Position.X), 0));
        Assert.Same(outer, left.Placed);
    }

    [Theory]
    [InlineData("Colour Recognition", 2)]
    [InlineData("Rhyming1", 0)]
    public void What_two_have_said_is_written_on_them_unless_it_is_about_sounds(string competency, int cards)
    {
        game.OpenLesson("Robo Repeat", row => row.Competency == competency);
        game.Show.PlayUntil(IsOpen);
        var (left, right) = (Side(isLeft: true), Side(isLeft: false));
        var waiting = left.Waiting.First();

        Finger.Drag(waiting, left.Stand);
        Finger.Drag(right.Waiting.First(each => !each.SaysTheSameAs(waiting)), right.Stand);
        game.Show.PlayUntil(() => right.Placed is { IsSettled: true });
        var seen = 0;
        for (; right.Placed != null; game.Show.Step())
            seen = Math.Max(seen, Find.All<Chatterer>().Count(HasOpened));

        Assert.Equal(cards, seen);

        static bool HasOpened(Chatterer one) =>
            one.Object.AllInChildren<TextRenderer>().TrueForAll(text => text.Object.Scale.X > 0.5f);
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
        // Nor does it stay for a child that is quick enough to pull at it.
        var leaving = right.Chatterers.First(each => each.IsAway);
        Finger.Press(leaving);
        Finger.MoveTo(right.Stand, frames: 90);
        Finger.Release();
        game.Show.Play(1);
        Assert.False(Sight.Shows(leaving.Object));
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
