using Corvanta.Games.Empty;

namespace Corvanta.Game.Tests;

public sealed class EndingTests
{
    [Theory]
    [InlineData(4.3f, -3, true)]
    [InlineData(-3, 3.5f, false)]
    public void A_game_waits_for_whoever_plays_on_but_not_for_whoever_only_taps_the_scenery(
        float x,
        float y,
        bool waits
    )
    {
        using var bench = new GameRehearsal();
        bench.Open("_Empty");
        var (game, isLeaving) = (Find.First<EmptyGame>()!, false);
        game.Back.Leaving += () => isLeaving = true;
        var child = PretendChild.Start(Temper.Clever, Scenes.Active);
        bench.Show.PlayUntil(() => game.Guide.HasSaid(Moment.Done), atMost: 300);
        child.Object.DestroyNow();

        var finger = new Finger(bench.Show);
        for (var second = 0; second < 20; second++)
        {
            finger.Tap(Aim.World(x, y));
            bench.Show.Play(1);
        }

        Assert.Equal(waits, !isLeaving);
    }

    [Theory]
    [InlineData(4.3f, -3, 1)]
    [InlineData(-3, 3.5f, 0)]
    public void What_can_be_seen_once_more_is_over_for_whoever_taps_the_scenery(float x, float y, int timesSeen)
    {
        using var bench = new GameRehearsal();
        bench.Open("_Empty");
        bench.Show.Play(3);
        var times = 0;
        var encore = Find.First<EmptyGame>()!.StartRoutine(Encore.Repeats(See, Find.Named("Bot")!));

        new Finger(bench.Show).Tap(Aim.World(x, y));
        bench.Show.Play(1);

        Assert.Equal((timesSeen, timesSeen == 0), (times, encore.IsOver));

        Story See()
        {
            times++;
            yield return Wait.Seconds(0.5f);
        }
    }

    [Fact]
    public void Who_taps_the_scenery_while_something_happens_once_more_sees_what_comes_next()
    {
        using var bench = new GameRehearsal();
        bench.Open("_Empty");
        bench.Show.Play(3);
        var (bot, finger, times) = (Find.Named("Bot")!, new Finger(bench.Show), 0);
        var encore = Find.First<EmptyGame>()!.StartRoutine(Encore.Repeats(See, bot));

        // A hand that comes to rest there starts nothing.
        finger.Press(Aim.World(-3, 3.5f));
        bench.Show.Play(2);
        finger.Release();
        bench.Show.Play(0.5f);
        Assert.Equal(0, times);

        finger.Tap(bot);
        for (var tap = 0; tap < 5; tap++)
        {
            bench.Show.Play(0.6f);
            finger.Tap(Aim.World(-3, 3.5f));
        }

        Assert.True(encore.IsOver);
        Assert.Equal(1, times);

        Story See()
        {
            times++;
            yield return Wait.Seconds(2);
        }
    }

    [Fact]
    public void Who_hammers_on_where_its_toy_has_only_flown_by_sees_what_comes_next()
    {
        using var bench = new GameRehearsal();
        bench.Open("_Empty");
        bench.Show.Play(3);
        var (bot, finger) = (Find.Named("Bot")!, new Finger(bench.Show));
        var home = bot.Position.AsVector2();
        var encore = Find.First<EmptyGame>()!.StartRoutine(Encore.Repeats(FlyRound, bot));

        finger.Tap(bot);
        bench.Show.Play(1.2f);
        for (var tap = 0; tap < 30; tap++)
        {
            finger.Tap(Aim.World(-3, 3.5f));
            bench.Show.Play(0.6f);
        }

        Assert.True(encore.IsOver);

        Story FlyRound()
        {
            yield return bot.MoveTo(new Vector2(-3, 3.5f), 1);
            yield return bot.MoveTo(home, 1);
        }
    }

    [Fact]
    public void A_hand_that_comes_to_rest_beside_the_toys_or_taps_in_the_pause_takes_none_away()
    {
        using var bench = new GameRehearsal();
        bench.Open("_Empty");
        bench.Show.Play(3);
        var finger = new Finger(bench.Show);
        var encore = Find.First<EmptyGame>()!.StartRoutine(PlayOn());

        finger.Press(Aim.World(-3, 3.5f));
        bench.Show.Play(2);
        finger.Release();
        finger.Strike(Key.Escape);
        bench.Show.Play(2);
        finger.Tap(Aim.World(7, -4));
        bench.Show.Play(1);
        finger.Strike(Key.Escape);
        bench.Show.Play(2);
        Assert.False(encore.IsOver);

        // Who taps there after all wants to go on.
        finger.Press(Aim.World(-3, 3.5f));
        bench.Show.Play(1.3f);
        finger.Release();
        finger.Tap(Aim.World(-3, 3.5f));
        bench.Show.Play(0.5f);
        Assert.True(encore.IsOver);

        static Story PlayOn()
        {
            yield return Encore.IsOver(Find.Named("Bot")!);
        }
    }

    [Fact]
    public void Who_plays_on_after_the_victory_does_so_with_music()
    {
        using var bench = new GameRehearsal();
        bench.Open("_Empty");
        bench.Show.Play(3);
        EmptyGameAudioDB.Music.FadeOut(0.5f);
        bench.Show.Play(1);
        Assert.False(EmptyGameAudioDB.Music.IsPlaying());

        Find.First<EmptyGame>()!.StartRoutine(PlayOn());
        bench.Show.Play(3);

        Assert.True(EmptyGameAudioDB.Music.IsPlaying());
        Assert.Equal(EmptyGameAudioDB.Music.GetVolume() / 2, EmptyGameAudioDB.Music.GetSourceVolume(), 0.01);

        static Story PlayOn()
        {
            yield return Encore.IsOver(Find.Named("Bot")!);
        }
    }

    [Fact]
    public void Who_taps_where_its_toy_has_just_been_plays_on_and_who_taps_beside_its_way_does_not()
    {
        using var bench = new GameRehearsal();
        bench.Open("_Empty");
        bench.Show.Play(3);
        var (bot, finger) = (Find.Named("Bot")!, new Finger(bench.Show));
        var place = bot.Position.AsVector2();
        var balloon = new StageObject("Balloon") { Position = new(3, 3.5f, 0) }.Add(new BoxCollider(1, 1));
        var encore = Find.First<EmptyGame>()!.StartRoutine(PlayOn());
        bench.Show.Play(0.5f);
        bot.MoveBy(new Vector2(0, 12), 0.5f);
        bench.Show.Play(1);

        Tap(place);
        Tap(place + new Vector2(0, 3));
        balloon.Object.IsOn = false;
        bench.Show.Play(5);
        Tap(new Vector2(3, 3.5f));
        Assert.False(encore.IsOver);

        Tap(new Vector2(-3, 3.5f));
        Assert.True(encore.IsOver);

        Story PlayOn()
        {
            yield return Encore.IsOver(bot, balloon);
        }

        void Tap(Vector2 at)
        {
            finger.Tap(Aim.World(at.X, at.Y));
            bench.Show.Play(1);
        }
    }

    [Fact]
    public void Who_hammers_on_after_its_last_answer_or_slips_beside_its_toy_is_not_led_on()
    {
        using var bench = new GameRehearsal();
        bench.Open("_Empty");
        bench.Show.Play(3);
        var (bot, finger, answer) = (Find.Named("Bot")!, new Finger(bench.Show), Aim.World(-3, 3.5f));
        finger.Tap(answer);
        var encore = Find.First<EmptyGame>()!.StartRoutine(PlayOn());

        for (var tap = 0; tap < 10; tap++)
        {
            finger.Tap(answer);
            bench.Show.Play(0.2f);
        }
        bench.Show.Play(2);
        var toy = Sight.Extent(bot);
        finger.Tap(new Vector2(toy.Min.X - 70, toy.Centre.Y));
        bench.Show.Play(2);
        Assert.False(encore.IsOver);

        finger.Tap(answer);
        bench.Show.Play(1);
        Assert.True(encore.IsOver);

        Story PlayOn()
        {
            yield return Encore.IsOver(bot);
        }
    }

    [Fact]
    public void Who_was_helped_with_the_last_step_is_praised_for_all_others()
    {
        using var bench = new GameRehearsal();
        EveryChildTests.Open(bench, "Clean Bot", 0);
        var game = Find.First<PlayedGame>()!;
        var praise = SoundTable.Named("CleanbotAudioDB")["ProgrammeComplete"].Takes.Select(take => take.Text!).ToList();

        bench.Show.LetPlay(Temper.Clever, until: () => game.Done.Count == game.Taught.Count() - 1);
        bench.Show.LetPlay(Temper.Watching);

        Assert.Contains(bench.Show.Take(Severity.Info), line => praise.Exists(line.EndsWith));
    }
}
