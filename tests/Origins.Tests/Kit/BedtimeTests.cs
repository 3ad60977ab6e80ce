using Corvanta.Origins.Tests.Children;
using Corvanta.WorldScreens;

namespace Corvanta.Origins.Tests.Kit;

public sealed class BedtimeTests : ClassicTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_day_ends_in_a_quiet_world_and_leads_to_the_selection(bool isAgain)
    {
        var end = BuiltIn.Find<IEndOfPlay>(Constants.PLATFORM_ORIGIN)!;
        Game.Show.Write("GamePond", () => { });
        Game.Show.Write("WorldPond", () => { });

        Game.Show.Open("GamePond");
        Assert.False(end.TryToEnd(isAgain));
        Game.Show.Open("WorldPond");
        // Its points are about to be shown.
        Constants.IS_CURRENT_GAME_COMPLETED = true;
        Assert.False(end.TryToEnd(isAgain));
        Constants.IS_CURRENT_GAME_COMPLETED = false;
        Game.Show.PlayUntil(() => end.TryToEnd(isAgain), atMost: 5);

        Game.Show.PlayUntil(() => Scenes.Active.Name == "VadavizezaToOriginTransition", atMost: 40);
        Assert.Contains(Game.Show.Lines, line => line.Text.Contains("Pellix:"));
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
