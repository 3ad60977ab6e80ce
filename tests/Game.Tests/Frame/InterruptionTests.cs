using Corvanta.Bundles;
using Corvanta.Games.Empty;
using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Game.Tests;

public sealed class InterruptionTests
{
    enum Interruption
    {
        Pause,
        LostFocus,
        Restart,
        Back,
        Home,
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Fifty_interruptions_at_random_moments_leave_everything_as_it_was(int seed)
    {
        using var bench = new FrameBench();
        var (dice, show) = (new Random(seed), bench.Show);
        Settings.SetInt(PauseMenuController.GetChildSpecificPref(PauseMenuController.BGMPref), seed % 2);
        var game = bench.Begin();
        var levels = FrameBench.Levels;

        for (var round = 0; round < 50; round++)
        {
            var child = PretendChild.Start(Temper.Clumsy, game);
            var moment = Wait.Seconds(dice.NextSingle() * 12);
            show.PlayUntil(() => moment.IsOver || FrameBench.Back.IsLeaving);
            child.Object.Destroy();
            var (held, kind) = (bench.Held, (Interruption)(round % 5));
            var leaves = FrameBench.Back.IsLeaving || kind is Interruption.Back or Interruption.Home;
            using (!leaves && dice.Next(2) == 0 ? InputController.Disabled : null)
                Interrupt(bench, kind, dice);

            if (leaves)
                show.PlayUntil(() => !game.IsLoaded, atMost: 5);
            show.Play(2.2f);
            Assert.Equal(levels, FrameBench.Levels);
            Assert.Equal((1, false, true), (Clock.Scale, PauseMenuController.Pause, InputController.InputAvailable));
            Assert.DoesNotContain(Find.All<SoundSource>(), source => source.IsPaused);
            Assert.True(Scenes.IsLoaded(FrameBench.Helper));
            if (game.IsLoaded || kind == Interruption.Restart && !leaves)
                Assert.Equal((held, true, false), (bench.Held, held!.IsHeld, held.IsOver));
            game = Scenes.Named("_Empty") ?? bench.Begin();
        }

        show.LetPlay(Temper.Clever, game);
        Assert.Empty(show.Take(Severity.Warning));
    }

    [Fact]
    public void A_restart_replaces_the_game_alone_and_hands_it_the_same_lesson()
    {
        using var bench = new FrameBench();
        DataHandler.Instance.SetData(null, null, null, new GameData { Game = "_Empty", Template = "GameOnly" });
        var first = bench.Begin();
        var lesson = DataHandler.Instance.game;
        InputController.DisableInput();
        bench.Pause();

        bench.Tap("again");
        bench.Show.Play(3);

        Assert.Equal([FrameBench.Helper, "PauseMenu", "_Empty"], Scenes.All.Select(scene => scene.Name));
        Assert.NotSame(first, Scenes.Active);
        Assert.Same(Find.First<EmptyGame>()!.Object.Scene, Scenes.Active);
        Assert.Equal((lesson, 0), (DataHandler.Instance.game, Settings.GetInt(DataHandler.RestartingKey)));
        Assert.True(InputController.InputAvailable);
        Assert.True(EmptyGameAudioDB.Music.IsPlaying());
    }

    [Fact]
    public void A_child_whose_game_cannot_begin_again_is_led_to_the_profiles()
    {
        using var bench = new FrameBench(game: GameRehearsal.WithFamily());
        bench.Begin();
        bench.Show.Write("_Empty", () => throw new InvalidOperationException("Its scenery is lost."));
        bench.Pause();

        bench.Tap("again");
        bench.Show.PlayUntil(() => Scenes.Active.Name == ChildProfileSelectionStateController.SceneName);

        Assert.Contains("Its scenery is lost.", Assert.Single(bench.Show.Take(Severity.Error)));
    }

    [Fact]
    public void Testers_read_how_long_the_pause_menu_took_to_load()
    {
        using var bench = new FrameBench();
        var timing = new StageObject("Timing").Add(new BundleAnalytics());

        bench.Begin();

        Assert.Single(timing.Analytics.bundleLoadTime, each => each.scene == PauseMenu.SceneName);
    }

    static void Interrupt(FrameBench bench, Interruption kind, Random dice)
    {
        if (FrameBench.Back.IsLeaving)
        {
            bench.Finger.Strike(Key.Escape);
            return;
        }
        if (kind == Interruption.Back)
        {
            bench.Tap("back");
            bench.Show.Step(dice.Next(60));
            LoseFocus(bench);
            return;
        }
        var gate = InputController.InputAvailable;
        if (kind == Interruption.LostFocus)
            LoseFocus(bench);
        else
            bench.Finger.Strike(Key.Escape);
        Assert.True(PauseMenuController.Pause);
        bench.Show.Step(dice.Next(kind == Interruption.Pause ? 0 : 40, 200));
        if (kind == Interruption.Pause)
            FrameBench.Back.OnBackToMissionArea();
        else
            bench.Tap(
                kind switch
                {
                    Interruption.Restart => "again",
                    Interruption.Home => "back",
                    _ => "play",
                }
            );
        bench.Show.PlayUntil(() => !PauseMenuController.Pause, atMost: 2);
        if (kind != Interruption.Restart)
            Assert.Equal(gate, InputController.InputAvailable);
    }

    static void LoseFocus(FrameBench bench)
    {
        Input.Feed(new FocusChange(false));
        Input.Feed(new FocusChange(true));
        bench.Show.Step(3);
    }
}
