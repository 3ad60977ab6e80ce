using System.Globalization;

namespace Corvanta.Stage.Tests;

public sealed class TimeTests
{
    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(0.25, 25, false)]
    [InlineData(1, 100, true)]
    [InlineData(9, 500, true)]
    public void The_scale_drives_game_time_only(float scale, int fixedSteps, bool secondPasses)
    {
        using var show = new Rehearsal();
        var probe = Probe.OnStage();
        show.Step();
        Clock.Scale = scale;
        var (game, real, before) = (Wait.Seconds(1), Wait.RealSeconds(1), Clock.Now);
        probe.CallAfter(nameof(Probe.Knock), 1, unscaled: true);

        show.Play(2);

        Assert.Equal((fixedSteps, secondPasses), (probe.FixedSteps, game.IsOver));
        Assert.Equal((true, 1), (real.IsOver, probe.Knocks));
        Assert.Equal(2, (Clock.Now - before).TotalSeconds, 3);
    }

    [Fact]
    public void Game_time_stands_until_the_last_who_holds_it_has_let_go_or_is_gone()
    {
        using var show = new Rehearsal();
        var (pause, question) = (Probe.OnStage(), Probe.OnStage());
        Clock.Scale = 2;
        Clock.Hold(pause);
        Clock.Hold(question);

        Clock.LetGo(pause);
        Assert.Equal(0, Clock.Scale);
        question.Object.Destroy();
        Assert.Equal(2, Clock.Scale);
    }

    [Theory]
    [InlineData(30, 2)]
    [InlineData(59.94, 2)]
    [InlineData(60, 1)]
    [InlineData(75, 1)]
    [InlineData(144, 1)]
    public void Every_display_gets_sixty_updates_a_second_evenly(double hertz, int mostAtOnce)
    {
        var pacer = new Pacer();
        var updates = Enumerable
            .Range(0, (int)(hertz * 100))
            .Select(picture => pacer.UpdatesAfter(1 / hertz + (picture % 2 == 0 ? 0.002 : -0.002)))
            .ToList();

        Assert.InRange(updates.Sum(), 5998, 6001);
        Assert.InRange(updates.Max(), 1, mostAtOnce);
    }

    [Fact]
    public void After_a_stall_five_missed_updates_are_played_and_the_rest_dropped()
    {
        var pacer = new Pacer();
        Assert.Equal((6, 1), (pacer.UpdatesAfter(3), pacer.UpdatesAfter(1 / 60.0)));
    }

    [Fact]
    public void Tasks_go_on_on_the_game_thread_and_a_failure_nobody_awaits_is_logged()
    {
        using var show = new Rehearsal();
        async Task<(bool, bool, long)> Errand()
        {
            var workedHere = await Workers.Run(() => Theatre.Current.IsGameThread);
            await Wait.Seconds(0.5f);
            return (workedHere, Theatre.Current.IsGameThread, Clock.Frame);
        }
        Workers.Run(() => int.Parse("frog")).Forget();

        Assert.Equal((false, true, 31), show.Finish(Errand()));
        Assert.StartsWith("FormatException", Assert.Single(show.Take(Severity.Error)));
    }

    [Fact]
    public void The_same_seed_throws_the_same_dice_whoever_else_rolls()
    {
        static int[] Throws(int seed, bool withSparks)
        {
            using var show = new Rehearsal(seed: seed);
            if (withSparks)
                Chance.NewGenerator().Next();
            return [.. Enumerable.Range(0, 40).Select(_ => Chance.Range(1, 4))];
        }

        Assert.Equal(Throws(7, false), Throws(7, true));
        Assert.NotEqual(Throws(7, false), Throws(8, false));
        Assert.Equal([1, 2, 3], Throws(7, false).Distinct().Order());
    }

    [Fact]
    public void Numbers_are_written_with_a_point_whatever_the_machine_speaks()
    {
        var german = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        german.NumberFormat.NumberDecimalSeparator = ",";
        CultureInfo.CurrentCulture = german;
        Assert.Equal("0,75", $"{0.75}");

        using var show = new Rehearsal();

        Assert.Equal(("0.75", "0.75"), ($"{0.75}", show.Finish(Workers.Run(() => $"{0.75}"))));
    }
}
