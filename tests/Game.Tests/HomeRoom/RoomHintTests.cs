using Corvanta.Dovodizudud.HomeRoom;
using static Corvanta.Game.Tests.AtHome;

namespace Corvanta.Game.Tests;

public sealed class RoomHintTests
{
    [Fact]
    public void Robin_names_the_way_out_soon_falls_silent_after_three_remarks_and_answers_the_next_touch()
    {
        using var home = new AtHome();
        home.ComeIn();

        Assert.InRange(home.Show.PlayUntil(() => home.Said.Count == 2) / 60f, 7.9f, 9);
        Assert.Equal("RobinHint", home.Said[1]);
        home.Show.PlayUntil(IsTableGlowing, atMost: 15);
        Assert.Equal("RobinScatterbotHint", home.Said[^1]);
        Assert.True(Find.First<FUEHand>()!.IsShowing);
        home.Show.Play(120);
        Assert.Equal(4, home.Said.Count);

        home.Tap(Find.Named("Blocks")!);
        home.Show.PlayUntil(() => home.Said.Count > 4, atMost: 40);

        static bool IsTableGlowing() => Room.TableAnimator.StateName == RobinsTable.TapOnMe;
    }

    [Fact]
    public void Robin_tells_where_the_bots_are_that_were_brought_home_the_day_before()
    {
        using var home = new AtHome();
        Win("Polly");

        home.ComeIn();

        home.Show.PlayUntil(() => home.Said.Count == 2, atMost: 1);
        Assert.Equal("RobinHidingAgain", home.Said[^1]);
    }

    [Fact]
    public void A_tap_ends_a_spoken_hint_at_once()
    {
        using var home = new AtHome();
        home.ComeIn();
        home.Show.PlayUntil(() => home.Heard.Count == 2, atMost: 90);

        home.Tap(Find.Named("Blocks")!);
        Assert.False(Room.Voice.IsTalking);
        home.Show.Play(6);

        Assert.Equal(2, home.Heard.Count);
    }

    [Fact]
    public void A_countdown_begins_anew_when_the_gate_has_been_closed()
    {
        using var show = new Rehearsal();
        var rang = 0;
        new StageObject("Bell").FixedTimeout(2, () => rang++).Start();

        show.Play(1.5f);
        InputController.DisableInput();
        show.Play(5);
        InputController.EnableInput();
        show.Play(1.5f);
        Assert.Equal(0, rang);
        show.Play(5);

        Assert.Equal(1, rang);
    }

    [Theory]
    [InlineData(true, "board cupboard")]
    [InlineData(false, "cupboard")]
    public void The_reveal_takes_the_board_first_and_does_not_wait_for_one_that_is_off(bool hasBoard, string order)
    {
        using var show = new Rehearsal();
        List<string> appeared = [];
        var handler = new StageObject("Features").Add(
            new HomeRoomFeatureHandler(new()) { blackBoardEnabled = hasBoard }
        );
        (handler.blackBoardFeature, handler.clockCalendarFeature) = (Put("board"), Put("cupboard"));
        HomeRoomFeatureHandler.OnFeaturesInitialized += _ => appeared.Add("ready");

        handler.SetActiveFeatures(warmUp: false);
        Assert.Empty(appeared);
        handler.RevealFeatures().Start();
        show.Play(2);

        Assert.Equal($"{order} ready", string.Join(' ', appeared));

        Feature Put(string name)
        {
            var feature = new StageObject(name).Add(new Feature { featureAnimator = new Animator() });
            feature.OnFeatureInitalized += () => appeared.Add(name);
            return feature;
        }
    }

    sealed class Feature : HomeRoomFeature;
}
