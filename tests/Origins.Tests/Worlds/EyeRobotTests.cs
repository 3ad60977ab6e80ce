using System.Text.RegularExpressions;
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

    /// <summary>The child's eyes follow it.</summary>
    [Fact]
    public void The_ball_goes_where_the_robot_says()
    {
        const int Exercises = 6;
        Game.Show.Write("Break", () => { }, EyeRobotNew.Needs);
        Game.Open("Break");
        var robot = new StageObject("Break").Add(new EyeRobotNew());
        var ball = Find.Named("Ball")!;
        var told = 0;
        List<(string Told, List<string> Seen)> lines = [];
        for (var exercise = 0; exercise < Exercises; exercise++)
        {
            var playing = robot.StartRoutine(robot.StartEyeRobot());
            var last = "";
            Game.Show.PlayUntil(() =>
            {
                foreach (var line in Game.Show.Lines.Skip(told).Where(line => line.Text.Contains("Eye Robot: ")))
                    lines.Add((Directions(line.Text), []));
                told = Game.Show.Lines.Count;
                var place = PlaceOf(ball.LocalPosition.AsVector2());
                if (place != last && place != "" && lines.Count > 0)
                    lines[^1].Seen.Add(place);
                last = place;
                return playing.IsOver;
            });
        }

        lines.RemoveAll(line => line.Told == "");
        Assert.Equal(9, lines.Count);
        Assert.All(lines, line => Assert.Equal(line.Told, string.Join(' ', line.Seen)));

        // A thumb is held up, too.
        static string Directions(string text) =>
            string.Join(
                ' ',
                Regex
                    .Matches(text.ToLowerInvariant(), @"(?<!hold |keep )\b(left|right|up|down)\b")
                    .Select(word => word.Value)
            );

        // In pixels from the middle of the screen. Near that, it is nowhere.
        static string PlaceOf(Vector2 ball) =>
            ball.Y > 380 ? "up"
            : ball.Y < -420 ? "down"
            : ball.X < -640 ? "left"
            : ball.X > 640 ? "right"
            : "";
    }
}
