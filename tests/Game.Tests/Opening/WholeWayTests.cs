using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Dovodizudud.Scatterbots;

namespace Corvanta.Game.Tests;

/// <summary>From the choice of a new child to the usual front door, with whatever may happen to its tablet.</summary>
public sealed class WholeWayTests
{
    readonly Random dice = new(1);

    public static TheoryData<Temper, int> Children =>
        [.. from age in (int[])[2, 3, 4] from temper in PretendPlay.FiveChildren select (temper, age)];

    [Fact]
    public void A_tablet_that_is_switched_off_again_and_again_forgets_neither_door_nor_pouch_nor_game_nor_bot()
    {
        using var child = new Newcomer(Temper.Clever, 4, isQuick: true);
        child.PlayUntil(() => Find.First<DoorInteractable>() is { IsKnocked: true });
        child.Show.Play(0.5f);
        child.PullPlug();
        Assert.Equal(1, child.Progress.checkPoint);
        foreach (var checkpoint in (int[])[5, 3, 8, 9, 14, 23, 39, 41])
        {
            child.PlayUntil(() => child.Progress.checkPoint == checkpoint);
            child.Play(frames: dice.Next(10));
            child.PullPlug();
        }
        child.PlayUntil(() => false);
        AssertHasAll(child);
    }

    // By the clock of the play. A quiet child waits for every hint, and each age has six games of its own.
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(6)]
    public void Even_a_quiet_child_is_home_within_twenty_minutes(int age)
    {
        using var child = new Newcomer(Temper.Quiet, age);
        child.PlayUntil(() => child.Progress.checkPoint >= (int)OpeningExperienceEventType.HRWrapUpSequence);
        Assert.InRange(Clock.Time, 0, 20 * 60);
    }

    [Theory(Explicit = true)]
    [MemberData(nameof(Children))]
    public void Every_child_of_every_age_takes_six_bots_home(Temper temper, int age)
    {
        using var child = new Newcomer(temper, age);
        child.PlayUntil(() => false);
        AssertHasAll(child);
    }

    [Theory(Explicit = true)]
    [InlineData(Temper.Clever, 2)]
    [InlineData(Temper.Clumsy, 3)]
    [InlineData(Temper.Quiet, 4)]
    public void The_plug_may_be_pulled_at_every_checkpoint(Temper temper, int age)
    {
        using var child = new Newcomer(temper, age);
        while (!child.IsOver)
        {
            var before = child.Progress.checkPoint;
            child.PlayUntil(() => child.Progress.checkPoint != before);
            // Now and then a part of what is saved is still on its way to the disk.
            child.Play(frames: dice.Next(10));
            child.PullPlug();
        }
        AssertHasAll(child);
    }

    [Theory(Explicit = true)]
    [InlineData(Temper.Clever, 4)]
    [InlineData(Temper.Clumsy, 2)]
    [InlineData(Temper.Quiet, 3)]
    public void The_plug_may_be_pulled_at_any_moment(Temper temper, int age)
    {
        using var child = new Newcomer(temper, age);
        // Now and then the power must last for a whole game, and a quiet child takes its time.
        while (!child.IsOver)
        {
            child.Play(frames: dice.Next(10 * 60 * Clock.FramesPerSecond));
            child.PullPlug();
        }
        AssertHasAll(child);
    }

    /// <summary>At its next visit it comes to the usual front door.</summary>
    static void AssertHasAll(Newcomer child)
    {
        child.ComeAgain();
        child.Show.PlayUntil(() => Scenes.IsLoaded("FrontDoor"));
        Assert.Equal([0, 1, 2, 3, 4, 5], child.Progress.BotsCollected);
        Assert.Equal([1, 2, 3, 4, 5, 6], child.Progress.GamesCompleted);
        Assert.Equal(6, VadavizezasProgressionDataUtility.Load<CollectedScatterbotsData>().Count);
    }
}
