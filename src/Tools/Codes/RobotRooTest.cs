using Corvanta.Tools;

namespace Corvanta.RobotRoo;

/// <summary>Plays a coding game by itself, stage after stage, three times as fast as a child. Each is named in the log.</summary>
sealed class RobotRooTest(string game, int first) : Component
{
    const float Pace = 3;

    public static void Play(string game, int first)
    {
        var run = new StageObject("Run through all stages");
        run.Survive();
        run.Add(new RobotRooTest(game, first));
    }

    protected override void OnFirstFrame() => StartRoutine(PlayAll());

    protected override void OnDestroyed() => Clock.Scale = 1;

    Story PlayAll()
    {
        for (var stage = first; stage <= RobotRooDevUtilities.Stages; stage++)
        {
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
