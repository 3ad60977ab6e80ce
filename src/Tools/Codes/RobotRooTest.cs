using Corvanta.Dovodizudud;
using Corvanta.Look.Widgets;
using Corvanta.Tools;

namespace Corvanta.RobotRoo;

/// <summary>
/// Plays a coding game by itself, stage after stage, three times as fast as a child. A sign and the log tell which one it
/// is at. Its errors are read in the log: nothing pops up in front of the game meanwhile.
/// </summary>
sealed class RobotRooTest(string game, TextRenderer sign) : Component
{
    /// <summary>The setting that holds the stage to be played next.</summary>
    const string PrefAutomatorLevel = "Corvanta.RobotRoo.Base.AutomatorLevel";

    const float Pace = 3;

    public static void Play(string game, int first)
    {
        Settings.SetInt(PrefAutomatorLevel, first);
        var run = new StageObject("Run through all stages");
        run.Survive();
        run.Add(new Canvas { TakesInput = false });
        var place = new Panel(360, 100) { Anchor = Anchor.Top };
        var paper = run.Put("Sign", place, new Image { Colour = Colour.Cream }, new(0, -20));
        run.Add(new RobotRooTest(game, paper.PutLabel("", size: 60)));
    }

    protected override void OnFirstFrame() => StartRoutine(PlayAll());

    protected override void OnDestroyed() => Clock.Scale = 1;

    Story PlayAll()
    {
        using var quiet = Find.First<BugReporter>()?.Disabled;
        while (Settings.GetInt(PrefAutomatorLevel, 1) is var stage and <= RobotRooDevUtilities.Stages)
        {
            Settings.SetInt(PrefAutomatorLevel, stage + 1);
            sign.Text = $"Stage {stage}";
            Log.Info($"{game}, stage {stage}");
            yield return ClassicLevel.Open(game, stage);
            Clock.Scale = Pace;
            var child = PretendChild.Start(Temper.Clever, Scenes.Named(game));
            yield return Wait.Until(() => child.IsDestroyed);
            if (child.Stuck is { } reason)
            {
                Log.Error(reason);
                break;
            }
            // The game leads back to its world first.
            yield return Wait.While(() => Scenes.IsLoaded(game) || Scenes.IsOpeningAnother || Intermission.IsOn);
        }
        Object.Destroy();
    }
}
