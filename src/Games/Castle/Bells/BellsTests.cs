using Corvanta.Game.Tests;

namespace Corvanta.Games.Castle.BellsGame;

public sealed class BellsTests
{
    [Fact]
    public void A_stranger_on_board_is_sent_back_once_the_saucer_is_full_and_the_others_may_stay()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Martian Bells", change: row => row.GameFunction.SetCurrentData("T"));
        var played = Find.First<MartianBells>()!;
        game.Show.PlayUntil(() => played.Guide.HasSaid(Moment.Task) && InputController.InputAvailable);
        var word = played.Lesson.Questions[0].Wanted;
        var saucer = Find.First<Saucer>()!;
        List<WordBell> free = [.. Find.All<WordBell>().Where(bell => bell.Place == null)];
        var (right, stranger) = (free.Find(bell => bell.Says(word))!, free.Find(bell => !bell.Says(word))!);

        Seat(right);
        Assert.True(InputController.InputAvailable);
        Seat(stranger);
        game.Show.PlayUntil(() => stranger.Place == null && InputController.InputAvailable);

        Assert.NotNull(right.Place);
        Assert.Equal(0, played.Analytics.Questions[0].QuestionCompleted);
        Seat(free.Find(bell => bell.Says(word) && bell != right)!);
        game.Show.PlayUntil(() => played.Analytics.Questions[0].QuestionCompleted == 1);
        Assert.Equal("0.5", played.Analytics.Questions[0].Accuracy);

        void Seat(WordBell bell)
        {
            new Finger(game.Show).Drag(bell.Object, saucer.FreeSeat!.Object);
            game.Show.PlayUntil(() => bell.Place != null);
        }
    }

    [Theory]
    [InlineData("Martian Bells", "Passenger")]
    [InlineData("Castle Bells", "Bell ")]
    public void Who_belongs_together_is_heard_and_only_read_once_that_is_known(string scene, string name)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var played = Find.First<MiniGame>()!;
        game.Show.PlayUntil(() => played.Guide.HasSaid(Moment.Task) && InputController.InputAvailable);
        var bells = Find.All<WordBell>().FindAll(bell => bell.Object.Name.StartsWith(name));

        Assert.All(bells, bell => Assert.Equal("", TextOn(bell)));
        game.Show.LetPlay(Temper.Clever, until: () => played.Done.Count == 1);
        game.Show.Play(1);

        Assert.All(bells, bell => Assert.Equal(bell.Item.Text, TextOn(bell)));

        static string TextOn(WordBell bell) => bell.Object.AllInChildren<TextRenderer>().Single().Plain;
    }

    [Theory]
    [InlineData("k")]
    [InlineData("x")]
    public void No_three_signs_in_a_row_are_read_as_something_else(string letter)
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Martian Bells", row => row.Competency == "Letter Sounds", set: ["f", "l", letter]);

        game.Show.LetPlay(Temper.Clever, until: () => Find.First<MartianBells>()!.Done.Count == 3);

        Assert.DoesNotContain(
            Find.All<Saucer>(),
            saucer => saucer.Riders.Count(rider => rider.Item.Text == letter) == 3
        );
    }

    [Fact]
    public void After_three_mistakes_the_hand_seats_one_and_leaves_the_next_to_the_child()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Martian Bells", change: row => row.GameFunction.SetCurrentData("T"));
        var played = Find.First<MartianBells>()!;
        game.Show.PlayUntil(() => played.Guide.HasSaid(Moment.Task) && InputController.InputAvailable);
        var (saucer, word) = (Find.First<Saucer>()!, played.Lesson.Questions[0].Wanted);
        var strangers = Find.All<WordBell>().FindAll(bell => !bell.Says(word));
        for (var miss = 0; miss < 3; miss++)
        {
            foreach (var stranger in strangers)
            {
                new Finger(game.Show).Drag(stranger.Object, saucer.FreeSeat!.Object);
                game.Show.PlayUntil(() => stranger.Place != null);
            }
            game.Show.PlayUntil(() => strangers[0].Place == null && InputController.InputAvailable);
        }

        game.Show.PlayUntil(() => saucer.Riders.Count() == 2, atMost: 40);
        game.Show.Play(40);

        Assert.All(saucer.Riders, rider => Assert.True(rider.Says(word)));
        var last = Find.All<WordBell>().Find(bell => bell.Place == null && bell.Says(word))!;
        new Finger(game.Show).Drag(last.Object, saucer.FreeSeat!.Object);
        game.Show.PlayUntil(() => played.Analytics.Questions[0].QuestionCompleted == 1);
    }

    [Fact]
    public void Who_mixes_up_a_castle_three_times_has_only_that_one_to_fill()
    {
        using var game = new GameRehearsal();
        game.Open("Castle Bells");
        var played = Find.First<CastleBells>()!;
        game.Show.PlayUntil(() => played.Guide.HasSaid(Moment.Task) && InputController.InputAvailable);
        // What was mixed up before that is no mistake.
        game.Show.PlayUntil(() => !played.IsExplaining);
        var towers = Find.All<BellTower>();
        var mixed = towers[0];
        var word = played.Lesson.Questions[0].Wanted;

        for (var miss = 0; miss < 3; miss++)
        {
            while (mixed.FreeHook is { } hook)
            {
                var isFirst = !mixed.Bells.Any();
                var bell = Find.All<WordBell>()
                    .Find(bell => bell.Place == null && bell.Says(mixed.Word ?? word) == isFirst)!;
                new Finger(game.Show).Drag(bell.Object, hook.Object);
                game.Show.PlayUntil(() => bell.Place != null);
            }
            game.Show.PlayUntil(() => mixed.FreeHook != null && InputController.InputAvailable);
            if (miss == 0)
                continue;
            // From the second time on it hears once more what belongs there.
            game.Show.Play(7);
            var said = game.Show.Take(Severity.Info).Last(line => line.Contains(" s Curriculum: "));
            Assert.EndsWith(mixed.Word!.Audio!.Name, said);
        }

        Assert.All(towers.Where(tower => tower != mixed), tower => Assert.Null(tower.FreeHook));
        var free = Find.All<WordBell>().FindAll(bell => bell.Place == null);
        Assert.All(free, bell => Assert.Equal(bell.Says(mixed.Word!), bell.Draggable));
        game.Show.PlayUntil(() => mixed.IsDone, atMost: 60);
        Assert.All(towers, tower => Assert.True(tower.IsDone || tower.FreeHook != null));
        Assert.All(free, bell => Assert.True(bell.Draggable || bell.Place != null));
    }

    [Fact]
    public void Who_begins_at_once_is_not_told_how_to_afterwards_and_can_err_from_the_second_castles_on()
    {
        using var game = new GameRehearsal();
        game.Open("Castle Bells");
        var played = Find.First<CastleBells>()!;

        Assert.False(IsToldHow(game, strangers: 0));
        Assert.Equal(0, played.Errors);
        game.Show.LetPlay(Temper.Clever, until: () => played.Done.Count == 1);
        Assert.False(IsToldHow(game, strangers: 1));
        Assert.Equal(1, played.Errors);
    }

    [Fact]
    public void Who_mixes_the_first_bells_up_at_once_is_told_what_belongs_together()
    {
        using var game = new GameRehearsal();
        game.Open("Castle Bells");

        Assert.True(IsToldHow(game, strangers: 1));
    }

    // As it fills a castle, with so many bells of the other word.
    static bool IsToldHow(GameRehearsal game, int strangers)
    {
        game.Show.PlayUntil(() => InputController.InputAvailable && Free().Count > 0);
        game.Show.Take(Severity.Info);
        var (tower, word) = (Find.First<BellTower>()!, Free()[0].Item);
        foreach (var (i, hook) in tower.Hooks.Index())
        {
            var bell = Free().Find(bell => bell.Says(word) == i >= strangers)!;
            new Finger(game.Show).Drag(bell.Object, hook.Object);
            game.Show.PlayUntil(() => bell.Place != null);
        }
        game.Show.PlayUntil(() => tower.IsDone || !tower.IsFull);
        return game.Show.Take(Severity.Info).Exists(line => line.Contains("Wanda: "));

        static List<WordBell> Free() => Find.All<WordBell>().FindAll(bell => bell is { Place: null, Draggable: true });
    }

    [Fact]
    public void Who_has_filled_one_castle_is_helped_with_the_word_of_the_other()
    {
        using var game = new GameRehearsal();
        game.Open("Castle Bells");
        var played = Find.First<CastleBells>()!;
        game.Show.PlayUntil(() => played.Guide.HasSaid(Moment.Task) && InputController.InputAvailable);
        var (tower, word) = (Find.First<BellTower>()!, played.Lesson.Questions[0].Wanted);
        foreach (var bell in Find.All<WordBell>().FindAll(bell => bell.Says(word)))
        {
            new Finger(game.Show).Drag(bell.Object, tower.FreeHook!.Object);
            game.Show.PlayUntil(() => bell.Place != null);
        }
        game.Show.PlayUntil(() => tower.IsDone && InputController.InputAvailable);
        var left = Find.All<WordBell>().Find(bell => bell.Place == null)!;
        new Finger(game.Show).Tap(left.Object);
        game.Show.Play(1);
        game.Show.Take(Severity.Info);

        game.Show.Play(60);

        var said = game.Show.Take(Severity.Info).Where(line => line.Contains(" s Curriculum: ")).ToList();
        Assert.NotEmpty(said);
        Assert.All(said, line => Assert.EndsWith($": {left.Item.Audio!.Name}", line));
    }

    [Fact]
    public void Whoever_has_jumped_with_a_castle_sits_on_it_when_that_walks_off()
    {
        using var game = new GameRehearsal();
        game.Open("Castle Bells");
        var played = Find.First<CastleBells>()!;

        game.Show.LetPlay(Temper.Clever, until: () => played.Guide.HasSaid(Moment.Done));
        game.Show.Play(1);

        var seat = (Castles.Banner + Castles.OnBanner).Y;
        Assert.All((string[])["Hugo", "Wanda"], owl => Assert.Equal(seat, Find.Named(owl)!.LocalPosition.Y, 0.1f));
    }

    [Fact]
    public void The_bell_that_hung_first_stays_and_the_stranger_flies_back()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Castle Bells", change: row => row.CurriculumDifficulty.SetCurrentData("Easy"));
        var played = Find.First<CastleBells>()!;
        game.Show.PlayUntil(() => played.Guide.HasSaid(Moment.Task) && InputController.InputAvailable);
        var hooks = Find.First<BellTower>()!.Hooks;
        var first = Find.First<WordBell>()!;
        var stranger = Find.All<WordBell>().Find(bell => !bell.Says(first.Item))!;

        foreach (var (bell, hook) in new[] { (first, hooks[^1]), (stranger, hooks[0]) })
        {
            new Finger(game.Show).Drag(bell.Object, hook.Object);
            game.Show.PlayUntil(() => bell.Place == hook);
        }
        game.Show.PlayUntil(() => hooks.Exists(hook => hook.IsFree) && InputController.InputAvailable);

        Assert.Equal(2, hooks.Count);
        // It had not yet heard what belongs together.
        Assert.Equal(0, played.Errors);
        Assert.NotNull(first.Place);
        Assert.Null(stranger.Place);
    }

    [Fact]
    public void The_first_bells_decide_which_word_a_castle_gets()
    {
        using var game = new GameRehearsal();
        game.Open("Castle Bells");
        game.Show.PlayUntil(() =>
            Find.First<CastleBells>()!.Guide.HasSaid(Moment.Task) && InputController.InputAvailable
        );
        var towers = Find.All<BellTower>();
        var second = Find.First<CastleBells>()!.Lesson.Questions[1].Wanted;

        // The second word goes into the first castle.
        foreach (var bell in Find.All<WordBell>().FindAll(bell => bell.Says(second)))
        {
            new Finger(game.Show).Drag(bell.Object, towers[0].FreeHook!.Object);
            game.Show.PlayUntil(() => bell.Place != null);
        }
        game.Show.PlayUntil(() => towers[0].IsDone);

        var said = game.Show.Take(Severity.Info).Last(line => line.Contains("Curriculum: "));
        Assert.EndsWith($": {second.Audio!.Name}", said);
        Assert.Equal(second, towers[0].Word);
        Assert.NotEqual(second, towers[1].Word);
    }
}
