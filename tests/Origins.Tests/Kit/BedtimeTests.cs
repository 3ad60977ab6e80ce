using Corvanta.Origins.Tests.Children;
using Corvanta.WorldScreens;

namespace Corvanta.Origins.Tests.Kit;

public sealed class BedtimeTests : ClassicTest
{
    [Theory]
    [InlineData("WorldChina", false)]
    [InlineData("WorldChina", true)]
    [InlineData("HQ-3in1", false)]
    [InlineData("HQ MapRoom", false)]
    [InlineData("Memories", false)]
    [InlineData("ArtAppWorldMenu", false)]
    [InlineData("AUS_Dot", false)]
    [InlineData("GameStoryBook", false)]
    [InlineData("PetRoomTransition", false)]
    public void The_day_ends_in_every_room_as_soon_as_that_is_quiet_and_leads_to_the_selection(
        string room,
        bool isAgain
    )
    {
        Game.Open(room);
        var end = BuiltIn.Find<IEndOfPlay>(Constants.PLATFORM_ORIGIN)!;

        Game.Show.PlayUntil(() => end.TryToEnd(isAgain), atMost: 120);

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
            Assert.False(end.TryToEnd(isAgain: false));
            Game.Show.Step(1);
        }
    }

    [Fact]
    public void The_screen_may_go_dark_when_nobody_has_touched_it_for_five_minutes()
    {
        LoadChild();
        Game.Show.Play(290);
        Assert.True(Device.StaysAwake);
        Game.Show.Play(20);
        Assert.False(Device.StaysAwake);
        new Finger(Game.Show).Tap(new Vector2(600, 500));
        Assert.True(Device.StaysAwake);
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
            Assert.False(end.TryToEnd(isAgain: false));
            Game.Show.Step(1);
        }
    }

    [Fact]
    public void At_bedtime_no_button_leads_out_of_a_world_and_nobody_calls_to_play()
    {
        LoadChild();
        Game.Open("WorldChina");
        var end = BuiltIn.Find<IEndOfPlay>(Constants.PLATFORM_ORIGIN)!;
        Game.Show.PlayUntil(() => end.TryToEnd(isAgain: true));
        Game.Show.Play(1);
        var linesBefore = Game.Show.Lines.Count;

        Assert.False(Sight.Shows(Find.First<WorldScreenMenu>()!.Object));
        Game.Show.PlayUntil(() => Scenes.Active.Name == "VadavizezaToOriginTransition", atMost: 40);
        Assert.Single(Game.Show.Lines.Skip(linesBefore), line => line.Text.Contains("Pellix:"));
    }
}
