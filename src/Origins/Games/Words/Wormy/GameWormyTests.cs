using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Words.Wormy;

public sealed class GameWormyTests
{
    [Theory]
    [InlineData(Temper.Clever, false)]
    [InlineData(Temper.Clumsy, true)]
    [InlineData(Temper.Quiet, false)]
    [InlineData(Temper.Thinking, true)]
    public void Every_child_feeds_the_worm_to_the_end(Temper temper, bool isNew)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: isNew ? null : "GameSavedDataWormy.xml");
        Assert.Equal(isNew, InGame.IsFirstVisit);

        game.Show.LetPlay(temper);

        Assert.Equal(
            (true, 6, false),
            (Constants.IS_CURRENT_GAME_COMPLETED, Constants.CORRECT_ANSWER, InGame.IsFirstVisit)
        );
    }

    [Fact]
    public void The_word_of_the_lesson_stands_for_no_other_and_each_is_read_in_its_sounds()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", grade: 2);

        game.Show.LetPlay(Temper.Clever);

        var heard = string.Join(
            ' ',
            game.Show.Lines.Where(line => line.Text.Contains("Curriculum: ")).Select(line => line.Text.Split(": ")[1])
        );
        Assert.Contains("b a t bat", heard);
        Assert.Contains("b e d bed", heard);
        Assert.Contains("ar m arm", heard);
    }

    [Fact]
    public void Where_a_word_has_a_letter_twice_either_will_do()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", saved: "GameSavedDataWormy.xml", grade: 2);
        game.Show.LetPlay(Temper.Clever, until: () => Letters() == "gg");
        game.Show.Play(2);
        var second = Find.All<Stone>()[1];

        new Finger(game.Show).Drag(Find.First<Worm>()!, second);
        game.Show.PlayUntil(() => Find.All<Stone>().Count == 1, atMost: 20);

        Assert.True(second.IsDestroyed);
        Assert.Equal(0, Constants.WRONG_ANSWER);

        static string Letters() => string.Concat(Find.All<Stone>().Select(stone => stone.Letter));
    }

    [Fact]
    public void What_lies_beside_the_way_is_not_eaten_while_the_finger_still_pulls()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        game.Show.Play(1.5f);
        var worm = Find.First<Worm>()!;
        worm.Stop();
        var stones = Find.All<Stone>();
        var (next, beside) = (stones[0], stones[1]);
        var inwards = -MathF.Sign(worm.Place.X);
        next.Object.Position = worm.Object.Position + new Vector3(4 * inwards, 2, 0);
        beside.Object.Position = worm.Object.Position + new Vector3(1.5f * inwards, 0.7f, 0);

        var finger = new Finger(game.Show);
        finger.Press(worm);
        finger.MoveTo(next, frames: 90);
        finger.Release();
        game.Show.PlayUntil(() => Find.All<Stone>().Count < stones.Count, atMost: 20);

        Assert.Equal((true, 0), (next.IsDestroyed, Constants.WRONG_ANSWER));
    }

    [Fact]
    public void Nobody_is_to_blame_for_where_the_worm_crawls_by_itself()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");

        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        game.Show.Play(60);

        Assert.Equal(0, Constants.WRONG_ANSWER);
    }

    [Fact]
    public void A_quick_child_may_eat_the_next_letter_while_the_worm_still_speaks_of_it()
    {
        using var game = new GameRehearsal();
        var scene = game.Open("GameWormy");
        var child = PretendChild.Start(Temper.Clever, scene);
        game.Show.PlayUntil(() => Find.All<Stone>().Count == 3, atMost: 200);
        game.Show.PlayUntil(() => Find.All<Stone>().Count == 2, atMost: 100);
        child.Object.DestroyNow();

        // The a lies above the worm, and the t below.
        while (Find.All<Stone>().Count > 1 && Clock.Time < 100)
            Swipe(up: 200);
        while (Find.All<Stone>().Count > 0 && Clock.Time < 100)
            Swipe(up: -200);

        game.Show.LetPlay(Temper.Clever, scene);
        Assert.True(InGame.IsWon);

        void Swipe(float up)
        {
            game.Show.Play(0.2f);
            new Finger(game.Show).Drag(new Vector2(900, 500), new Vector2(900, 500 + up));
        }
    }

    [Fact]
    public void A_letter_under_the_worms_head_comes_out()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        game.Show.Play(1.5f);
        var worm = Find.First<Worm>()!;
        worm.Stop();
        var next = Find.All<Stone>()[0];

        next.Object.Position = worm.Object.Position;
        game.Show.Play(1);

        Assert.True(Vector2.Distance(next.Place, worm.Place) > 2);
    }

    [Fact]
    public void A_finger_that_turns_steers_without_being_lifted()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.First<Worm>()!.Place.X > -4 && Find.First<Worm>()!.IsCrawling);
        var worm = Find.First<Worm>()!;

        var finger = new Vector2(900, 500);
        Input.Feed(new PointerDown(finger));
        Drag(0, 150);
        Assert.Equal(Vector2.UnitY, worm.Heading);
        Drag(150, 0);
        Assert.Equal(Vector2.UnitX, worm.Heading);
        Drag(0, -150);
        Assert.Equal(-Vector2.UnitY, worm.Heading);
        Input.Feed(new PointerUp(finger));
        game.Show.Step();

        // The next letter may lie just beside its head.
        Input.Feed(new PointerDown(finger));
        Drag(-60, 0);
        Input.Feed(new PointerUp(finger));
        game.Show.Play(0.1f);
        Assert.Equal(-Vector2.UnitX, worm.Heading);

        void Drag(float x, float y)
        {
            var from = finger;
            finger += new Vector2(x, y);
            for (var step = 1; step <= 5; step++)
            {
                Input.Feed(new PointerMove(from + new Vector2(x, y) * step / 5));
                game.Show.Step();
            }
        }
    }
}
