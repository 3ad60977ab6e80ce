using Corvanta.EyeRobot;
using Corvanta.EyeRobot.Impl;
using Corvanta.Origins.Tests.Children;
using Corvanta.WorldScreens;
using Zadarid.GameData.EyeRobot;

namespace Corvanta.Origins.Tests.Worlds;

public sealed class EyeRobotTests : ClassicTest
{
    static IWorldScreenController World => ModuleRegistry.Instance.GetModule<IWorldScreenController>();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Eyes_rest_after_some_minutes_of_play_if_the_parents_want_it(bool isWanted)
    {
        LoadChild();
        var records = ModuleRegistry.Instance.GetModule<IGameDataService>();
        var record = records.GetGameData<EyeRobotData>();
        record.Status = isWanted;
        records.Save(record);
        var breaks = new List<string>();
        var robot = (EyeRobotService)EyeRobotService.Find();
        robot.MaxGameplayTime = 40;
        robot.EyeRobotSceneShown += () => breaks.Add("shown");
        robot.EyeRobotSceneHidden += () => breaks.Add("hidden");
        Game.Open("WorldMoon");

        Game.Show.Play(75);

        Assert.Equal(isWanted ? ["shown", "hidden"] : [], breaks);
        Game.Show.PlayUntil(() => World.CanLoadGame, atMost: 15);
    }
}
