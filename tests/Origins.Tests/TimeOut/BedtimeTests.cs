using Corvanta.Origins.Tests.Children;
using Corvanta.WorldScreens;
using Corvanta.Zadarid.TimeOut;

namespace Corvanta.Origins.Tests.TimeOut;

public sealed class BedtimeTests : ClassicTest
{
    [Theory]
    [InlineData("WorldChina")]
    [InlineData("HQ-3in1")]
    [InlineData("HQ MapRoom")]
    [InlineData("HQ MapRoom", true)]
    [InlineData("Memories")]
    [InlineData("ArtAppWorldMenu")]
    [InlineData("AUS_Dot")]
    [InlineData("GameStoryBook")]
    [InlineData("PetRoomTransition")]
    public void The_day_ends_in_every_room_as_soon_as_that_is_quiet_and_leads_to_the_selection(
        string room,
        bool isStoneComing = false
    )
    {
        Game.Show.Finish(Scenes.Prepare(room));
        Rewards.ShouldTriggerRevoVer = isStoneComing;
        Game.Show.Open(room);
        var end = BuiltIn.Find<IEndOfPlay>(Constants.PLATFORM_ORIGIN)!;

        Game.Show.PlayUntil(() => end.TryToEnd(), atMost: 120);

        Game.Show.PlayUntil(() => Scenes.Active.Name == "VadavizezaToOriginTransition", atMost: 40);
        Assert.Contains(Game.Show.Lines, line => line.Text.Contains("Pellix:"));
    }

    [Fact]
    public void Night_does_not_fall_on_a_hand_that_is_painting()
    {
        Game.Open("AUS_Dot");
        var end = BuiltIn.Find<IEndOfPlay>(Constants.PLATFORM_ORIGIN)!;
        var finger = new Finger(Game.Show);
        for (var frame = 0; frame < 1800; frame++)
        {
            if (frame % 120 == 0)
                finger.Press(new Vector2(600 + frame / 10f, 500));
            else if (frame % 120 == 10)
                finger.Release();
            Assert.False(end.TryToEnd());
            Game.Show.Step(1);
        }
    }

    [Fact]
    public void The_screen_may_go_dark_when_nobody_has_touched_it_for_five_minutes()
    {
        Game.Show.Play(280);
        Assert.True(Device.StaysAwake);
        Game.Show.Play(30);
        Assert.False(Device.StaysAwake);
        new Finger(Game.Show).Tap(new Vector2(600, 500));
        Assert.True(Device.StaysAwake);
        Input.Feed(new FocusChange(false));
        Game.Show.Step(1);
        Assert.False(Device.StaysAwake);
    }

    [Theory]
    [InlineData("WorldAustraliaReef_OX")]
    [InlineData("WorldBunnyIsland")]
    public void Night_falls_neither_on_a_story_nor_on_the_way(string scene)
    {
        LoadChild();
        var end = BuiltIn.Find<IEndOfPlay>(Constants.PLATFORM_ORIGIN)!;
        Game.Show.Write("GameDaderIravi", () => { });
        Game.Show.Open(scene);
        for (var frame = 0; frame < 300 && Scenes.Active.Name == scene; frame++)
        {
            Assert.False(end.TryToEnd());
            Game.Show.Step(1);
        }
    }

    [Fact]
    public void At_bedtime_no_button_leads_out_of_a_world_and_nobody_calls_to_play()
    {
        LoadChild();
        Game.Open("WorldChina");
        var end = BuiltIn.Find<IEndOfPlay>(Constants.PLATFORM_ORIGIN)!;
        Game.Show.PlayUntil(() => end.TryToEnd());
        Game.Show.Play(1);
        var linesBefore = Game.Show.Lines.Count;

        Assert.False(Sight.Shows(Find.First<WorldScreenMenu>()!.Object));
        Game.Show.PlayUntil(() => Scenes.Active.Name == "VadavizezaToOriginTransition", atMost: 40);
        Assert.All(
            Game.Show.Lines.Skip(linesBefore).Where(line => line.Text.Contains("Pellix:")),
            line => Assert.Matches("Haaaah|rest|zzz|Zzz|dreaming", line.Text)
        );
    }

    [Fact]
    public void Who_comes_in_late_sees_the_night_and_no_room_that_invites_it()
    {
        Child.timeOut = 0;

        Assert.Contains("Thank you", ComeIn());
        Assert.DoesNotContain("Thank you", ComeIn());

        string ComeIn()
        {
            var before = Game.Show.Lines.Count;
            LoadChild();
            ModuleRegistry.Instance.GetModule<ProfileToGameFlow.IClassicHalf>().LaunchProfileScene();
            Game.Show.PlayUntil(() => Scenes.IsLoaded(LateVisit.SceneName));
            Game.Show.PlayUntil(() => Scenes.Active.Name == "VadavizezaToOriginTransition", atMost: 40);
            return string.Join('\n', Game.Show.Lines.Skip(before).Select(line => line.Text));
        }
    }
}
